// Who jots something down writes as they talk. True as it is, nobody would publish it under their name.
import type { LanguageCode } from "./language";
import { anyWord } from "./words";

/** Clipped words and those of a chat. */
const TALK: Record<LanguageCode, RegExp> = {
  en: new RegExp(
    `${anyWord("lol haha idk tbh btw gonna wanna gotta kinda sorta dunno ppl thx pls cuz coz tho u ur wks yeah nah nowt owt summat")}|(?<!\\p{L})(?:w/|i (?=\\p{Ll})|way \\p{Ll}+er(?!\\p{L}))`,
    "u",
  ),
  de: new RegExp(
    `${anyWord("[hH]ab n nen nem ne nix grad glaub haha bissl std ich_(?:lass|mach|sag|geh|komm|denk|find|nehm|brauch|hätt)")}| halt(?=[.,!]|$)`,
    "u",
  ),
  th: /555|(?:(?<!ย)อะ|มั้ง|เนี่ย|ว่ะ|วะ|อ่ะ|ง่ะ)(?=[\s.!?]|$)|ซัก(?:คน|ที|อย่าง)|โคตร/u,
};
const UNFINISHED = /\p{Extended_Pictographic}|[!?]{2}|\?\)|_{3}|(?:\.{3}|…)$/u;

/** So many words of German without a noun are nouns without capitals. */
const FEWEST_WORDS = 10;
const hasSmallNouns = (text: string) =>
  text.split(" ").length >= FEWEST_WORDS && !/(?<![.!?:] |^)(?<!\p{L})\p{Lu}\p{Ll}/u.test(text);

export const isTalked = (text: string, language: LanguageCode): boolean =>
  UNFINISHED.test(text) || TALK[language].test(text) || (language === "de" && hasSmallNouns(text));
