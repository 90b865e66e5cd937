import { rtEsc } from "../../text/html";

/**
 * A text that a design may set in capitals. Browsers write "SS" for a "ß" there, also into a PDF, and whoever searches
 * it for the name finds nothing: the letter stays as it is written.
 */
export function inCapitals(text: string): string {
  return rtEsc(text).replaceAll("ß", '<span class="rt-as-written">ß</span>');
}
