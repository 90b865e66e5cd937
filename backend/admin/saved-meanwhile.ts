import { Refusal } from "../http/refusal";

/** `more` says what is kept now, so that a second press replaces it knowingly. */
export const savedMeanwhile = (more: Record<string, unknown>) =>
  new Refusal(
    409,
    "Another administrator has saved other settings meanwhile. Save again to replace them with yours.",
    more,
  );
