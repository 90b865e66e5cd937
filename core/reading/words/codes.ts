/** The postal codes of the states of the USA, as a part of a pattern. */
export const US_STATE_CODE =
  "A[KLRZ]|C[AOT]|D[CE]|FL|GA|HI|I[ADLN]|K[SY]|LA|M[ADEINOST]|N[CDEHJMVY]|O[HKR]|PA|RI|S[CD]|T[NX]|UT|V[AT]|W[AIVY]";

const LETTERS = [..."ABCDEFGHIJKLMNOPQRSTUVWXYZ"];

/** "AA" to "ZZ": every code that a country or a language can have. The platform knows which of them exist. */
export function twoLetterCodes(): string[] {
  return LETTERS.flatMap((first) => LETTERS.map((second) => first + second));
}
