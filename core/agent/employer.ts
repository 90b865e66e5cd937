import { jobNoted } from "../evidence/note-place";
import type { Setting } from "./state";

/** The employer of whom a text speaks; null for none, or several. */
export const employerIn = (text: string, { employers }: Pick<Setting, "employers">): string | null =>
  jobNoted(
    text,
    employers.map((organisation) => ({ organisation, title: "", period: null })),
  )?.organisation ?? null;
