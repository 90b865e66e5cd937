// Whether somebody tells of their work. Only that is read back and offered for saving; all else stays in the conversation.

import { tellsDeed } from "../text/deeds";
import type { LanguageCode } from "../text/language";
import { wordsIn } from "../text/words";
import { titleAmong } from "../trades/marks";
import { skillsNamedIn } from "../trades/skills/vocabulary";
import { verbOf } from "../wording/english/verbs";
import { BEGINS_ANEW } from "./as-said";
import { asksHer, asksHowMany, asksWhen } from "./asking";
import { chanceOf } from "./intents";
import { numbersIn } from "./numbers";
import { datesIn } from "./periods";

/** Pay, health, numbers of papers, and why somebody left: none of it belongs into a résumé. */
const SURELY_PRIVATE = 0.35;
export const isPrivate = (text: string, language: LanguageCode): boolean =>
  chanceOf(text, language, ["private"]) >= SURELY_PRIVATE;

const ENGLISH_DEED =
  /(?<!\p{L})(?:i|we|i've|we've|i have|we have)(?: (?:also|always|just|then|mostly|usually|even|used to|had to|did))* (\p{L}+)/giu;
const GERMAN_DEED =
  /(?<!\p{L})(?:ich|wir) (?:hab\p{L}*|hatten?|war|mach\p{L}*)(?!\p{L})|(?<!\p{L})hab\p{L}* (?:ich|wir)(?!\p{L})/iu;

const namesDeed: Readonly<Record<LanguageCode, (text: string) => boolean>> = {
  en: (text) =>
    [...text.matchAll(ENGLISH_DEED)].some(([, verb = ""]) => verbOf(verb, "past") ?? verbOf(verb, "base")) ||
    (verbOf(wordsIn(text)[0] ?? "", "past") ?? verbOf(wordsIn(text)[0] ?? "", "gerund")) !== undefined,
  de: (text) => GERMAN_DEED.test(text) || tellsDeed(text),
  th: (text) => text.split(/\s+|ผม|ฉัน|เคย|ก็/).some(tellsDeed),
};

/** "Since 2012, seven years": that says when, and not what. */
const ONLY_WHEN = /(?<!\p{L})(?:since|till|until|seit|bis)(?!\p{L})|ตั้งแต่|จนถึง/iu;
export const tellsOnlyWhen = (text: string, language: LanguageCode): boolean =>
  ONLY_WHEN.test(text) && numbersIn(text).length > 0 && !namesDeed[language](text);

/** "No, sixty is the peak", "that was wrong": something that was said or written before is to be another. */
const OF_BEFORE =
  /^\P{L}*(?:no|nope|naw|nah|nee|nein|nei|ne|nö)(?!\p{L})|\bthat['’]?s (?:wrong|not right|not what i said)|\bi (?:said|told you) (?:it )?wrong|(?<!\p{L})(?:stimmt nicht|da steht noch|hab ich falsch gesagt)(?!\p{L})|บอกผิด|พูดผิด|^ไม่ใช่/iu;
const CORRECTS_NOTHING = /^\P{L}*no (?!no |i |we |it|that|there|they|the )\p{L}+/iu;
export const isOfBefore = (text: string): boolean =>
  OF_BEFORE.test(text) && (text.replace(BEGINS_ANEW, "") !== text || !CORRECTS_NOTHING.test(text));

const TELLING = ["answer", "correction"] as const;
/** What joins an answer only has to sound like one. */
const PERHAPS = 0.25;
export const mayTell = (text: string, language: LanguageCode): boolean =>
  !asksHer(text, language) && chanceOf(text, language, [...TELLING, "edit", "remove", "replace"]) >= PERHAPS;

const MOST_WORDS_READ = 60;
const namesWork = (text: string, language: LanguageCode): boolean =>
  namesDeed[language](text) ||
  skillsNamedIn(text).length > 0 ||
  titleAmong(wordsIn(text).slice(0, MOST_WORDS_READ)) !== undefined;

/** So sure must the examples make her: the less, the more else speaks for it. */
const SURE = { alone: 0.6, asked: 0.4, ofWork: 0.2 };
const OF_WORK_ALONE = 0.45;
const HARDLY = 0.15;

/** "perhaps" asks whether it is the answer. */
export function tellsOfWork(said: string, question: string, language: LanguageCode): "yes" | "perhaps" | "no" {
  const text = said.trim().replace(/[.!]+$/, "");
  if (asksHer(text, language)) return "no";
  const chance = chanceOf(text, language, TELLING);
  const fits =
    (asksHowMany(question) && numbersIn(text).length > 0) || (asksWhen(question) && datesIn(text).length > 0);
  const [plain, ofWork] = question ? [SURE.asked, SURE.ofWork] : [SURE.alone, OF_WORK_ALONE];
  if (chance >= (fits || namesWork(text, language) ? ofWork : plain)) return "yes";
  return question && chance >= HARDLY ? "perhaps" : "no";
}
