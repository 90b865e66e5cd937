/*
 * Makes the refusals that reading a PDF can end in, and lets a text of up to 200,000 characters
 * through unchanged.
 */
import { Refusal } from "../../http/refusal";

/** Some sixty full pages. */
const LONGEST_TEXT = 200_000;

export const notJustNow = () => new Refusal(503, "The pages could not be read just now. Try again in a moment.");

export const tooHeavy = () =>
  new Refusal(422, "This PDF is too long or too complex to read. Save it as a new PDF, or paste its text.");

export function ofBearableLength(text: string): string {
  if (text.length > LONGEST_TEXT) throw tooHeavy();
  return text;
}
