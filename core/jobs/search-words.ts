import { atsNorm } from "../text/plain";

const ACCENTS = /(\p{Script=Latin})\p{M}+/gu;

/** The words that a text is found by, without accents. Thai vowels are marks too, but they belong to the word. */
export function searchWords(text: string): string[] {
  const plain = atsNorm(text).normalize("NFD").replace(ACCENTS, "$1").normalize("NFC");
  return [...new Set(plain.match(/[\p{L}\p{M}\p{N}+#]+/gu))];
}
