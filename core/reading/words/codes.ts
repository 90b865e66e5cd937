const LETTERS = [..."ABCDEFGHIJKLMNOPQRSTUVWXYZ"];

/** "AA" to "ZZ": every code that a country or a language can have. The platform knows which of them exist. */
export function twoLetterCodes(): string[] {
  return LETTERS.flatMap((first) => LETTERS.map((second) => first + second));
}
