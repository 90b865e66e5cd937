import { Refusal } from "../http/refusal";

/** Also for somebody else's: nobody learns that it exists. */
export const documentIsGone = () => new Refusal(404, "This resume is not there any more. Reload the page.");
