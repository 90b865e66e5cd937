// Whether somebody tells of their work. Only that is read back and offered for saving; all else stays in the conversation.

import { countsIn } from "../evidence/amounts";
import { languageNamed } from "../reading/words/languages";
import { tellsDeed } from "../text/deeds";
import type { LanguageCode } from "../text/language";
import { isSmallWord, sentencesIn, wordsIn } from "../text/words";
import { titleAmong } from "../trades/marks";
import { skillsNamedIn } from "../trades/skills/vocabulary";
import { verbOf } from "../wording/english/verbs";
import { BEGINS_ANEW } from "./as-said";
import { asksHer, asksHowMany, asksWhen } from "./asking";
import { isList } from "./clauses";
import { chanceOf, meaningOf } from "./intents";
import { numbersIn, withDigits, withoutNumbers } from "./numbers";
import { datesIn } from "./periods";

const TELLING = ["answer", "correction"] as const;

/** Pay, health, numbers of papers, and why somebody left: none of it belongs into a résumé. */
const SURELY_PRIVATE = 0.35;
/** Fewer words with a figure than of pay nobody says: "two hundred and ten" sounds like it, and answers "how many". */
const MONEY =
  /[€$£฿]|(?<!\p{L})(?:pounds?|quid|grand|euros?|dollars?|francs?|franken|lakhs?|rupees?|an hour|the hour|a month|die stunde|im monat|brutto|netto|salary|wages?|paid|pay|lohn|gehalt|verdien\p{L}*)(?!\p{L})|บาท|เงินเดือน|ค่าแรง/iu;
export const isPrivate = (text: string, language: LanguageCode): boolean =>
  !isBareFigure(text) &&
  chanceOf(text, language, ["private"]) >= Math.max(SURELY_PRIVATE, chanceOf(text, language, TELLING));

/** "Two hundred and ten", "in the week rather six or seven": a figure says something only with the thing that it counts. */
const TIME_OR_MEASURE =
  /(?<!\p{L})(?:(?:mon|tues|wednes|thurs|fri|satur|sun)days?|weeks?|weekdays?|weekends?|months?|years?|days?|hours?|times?|daily|weekly|give|take|so|far|like|be|ll|what|january|february|march|april|june|july|august|september|october|november|december|januar|februar|märz|juni|juli|oktober|dezember|only|just|at most|nur|höchstens|people|of them|mostly|usually|maybe|spring|summer|autumn|winter|frühling|frühjahr|sommer|herbst|vielleicht|manchmal|miles|km|kilometer|neue|\p{L}+tags?|woche\p{L}*|tage?n?|monate?n?|jahre?n?|stunden?|mal|unter|eher|meistens|etwa|stück|leute|davon)(?!\p{L})|(?:คน|ครั้ง|วัน|เดือน|ปี|อาทิตย์|ประมาณ|ตอนนี้|แล้ว|กว่า|ราวๆ|สัก)/giu;
export const saysOnlyHowMany = (text: string): boolean =>
  numbersIn(text).length > 0 &&
  wordsIn(withoutNumbers(text).replace(TIME_OR_MEASURE, " ")).every((word) => isSmallWord(word));

const MOST_BEFORE_A_COUNT = 1;
/** "Thirty dogs, more in winter". "Double deckers, three routes" tells of something else. */
export const countsFirst = (text: string): boolean => {
  const [first] = numbersIn(text);
  const before = first ? text.slice(0, first.index).replace(TIME_OR_MEASURE, " ") : "";
  return first !== undefined && wordsIn(before).filter((word) => !isSmallWord(word)).length <= MOST_BEFORE_A_COUNT;
};

/** "Two hundred and ten. More on a Friday." */
export const isBareFigure = (text: string): boolean => !MONEY.test(text) && saysOnlyHowMany(sentencesIn(text)[0] ?? "");

/** "My English is not so good": what people think little of they leave out. */
const THINKS_LITTLE =
  /(?<!\p{L})(?:(?:is|are|am|['’]m|['’]s) not (?:so |very |that |too |really )?(?:good|great)|(?:rubbish|terrible|useless|no good) (?:at|with)|nicht (?:so |besonders |sehr )gut)(?!\p{L})|ไม่ค่อย(?:เก่ง|ดี)/iu;
/** "The master's certificate I don't have": nobody writes that down, unless they were asked for it. */
const HAS_NOT: Readonly<Record<LanguageCode, RegExp>> = {
  en: /(?<!\p{L})(?:i|we)(?: (?:do not|don['’]?t|haven['’]?t|have not|didn['’]?t|can['’]?t|cannot)(?: \p{L}+)? (?:have|got|do|done|know|held|use|used|drive|speak)| have no(?! idea| clue)|['’]ve no(?! idea| clue)|['’]ve not got)(?!\p{L})/iu,
  de: /(?<!\p{L})(?:(?:hab|habe|hatte|kann) ich|ich (?:hab|habe|hatte|kann)) (?:\p{L}+ ){0,3}(?:nichts?|keine?[nsr]?)(?!\p{L})/iu,
  th: /(?<!แต่)ไม่มี(?!ปัญหา)|ไม่ได้(?:ทำ|เรียน)/,
};
const BUT = /(?<!\p{L})(?:but|only|just|aber|sondern|nur|dafür)(?!\p{L})|แต่/iu;
export const deniesWork = (text: string, language: LanguageCode): boolean => HAS_NOT[language].test(text);
export const hasNot = (text: string, language: LanguageCode): boolean => {
  const found = HAS_NOT[language].exec(text) ?? (sentencesIn(text).length === 1 ? THINKS_LITTLE.exec(text) : null);
  return found !== null && !BUT.test(text.slice(found.index + found[0].length));
};

const DENIALS = /(?<!\p{L})(?:not|never|nicht|nie|niemals|kein\p{L}*)(?!\p{L})|n['’]t(?!\p{L})|ไม่(?!ใช่)/giu;
const denialsIn = (text: string) => (text.match(DENIALS) ?? []).length;
/** A "not" that got lost turns a sentence round. */
export const isTurned = (written: string, said: string): boolean =>
  denialsIn(written) < denialsIn(said.replace(BEGINS_ANEW, ""));

const ENGLISH_DEED =
  /(?<!\p{L})(?:i|we|i've|we've|i have|we have)(?: (?:also|always|just|then|mostly|usually|even|used to|had to|did|can))* (?!(?:have|need|want|got) to )(\p{L}+)/giu;
const GERMAN_DEED =
  /(?<!\p{L})ich (?!habe|hätte|würde|werde|suche|brauche|möchte|glaube|denke|hoffe|meine|komme|gehe|heiße|frage|wäre)\p{L}{3,}e(?!\p{L})|(?<!\p{L})(?:ich|wir) (?:war|mach\p{L}*)(?!\p{L})|(?<!\p{L})(?:(?:ich|wir) (?:hab\p{L}*|hatten?)|hab\p{L}* (?:ich|wir))(?!\p{L})[^.;!?]* (?:\p{L}*ge|be|ver|er|ent|zer|über|unter)\p{L}{2,}(?:t|en)(?!\p{L})/iu;

/** "Die Lieferungen nehm ich an", "ich bin seit 2018 Schichtleiter". */
const GERMAN_OWN =
  /(?<!\p{L})(?!hab|hatt|hätt|glaub|denk|dach|sag|weiß|wuss|find|mein|will|woll|muss|soll|möcht|kann|könnt|konnt|würd|wär|bin|war|geh|komm|schau|guck|nehme ich an)\p{Ll}{3,} ich(?!\p{L})|(?<!\p{L})[Ii]ch (?:bin|war)(?: (?:\p{Ll}+|\d+))* (?!Urlaub)\p{Lu}\p{Ll}{3,}|^\P{L}*\p{Lu}\p{Ll}{4,} (?:war|bin) ich(?!\p{L})/u;

const namesDeed: Readonly<Record<LanguageCode, (text: string) => boolean>> = {
  en: (text) =>
    [...text.matchAll(ENGLISH_DEED)].some(([, verb = ""]) => verbOf(verb, "past") ?? verbOf(verb, "base")) ||
    (verbOf(wordsIn(text)[0] ?? "", "past") ?? verbOf(wordsIn(text)[0] ?? "", "gerund")) !== undefined,
  de: (text) => GERMAN_DEED.test(text) || GERMAN_OWN.test(text) || tellsDeed(text),
  th: (text) => text.split(/\s+|ผม|ฉัน|เคย|ก็/).some(tellsDeed),
};

/** "I worked at the docks in Hull" */
export const tellsDeedOf = (text: string, language: LanguageCode): boolean => namesDeed[language](text);

/** "Since 2012, seven years": that says when, and not what. "Since 2017 at Larkspur Labs" says where. */
const FROM_OR_TO = /(?<!\p{L})(?:since|till|until|seit|bis)(?!\p{L})|ตั้งแต่|จนถึง/giu;
export const tellsOnlyWhen = (text: string): boolean => {
  const rest = text.replace(FROM_OR_TO, " ");
  return rest !== text && saysOnlyHowMany(rest);
};

/** "No, sixty is the peak", "that was wrong": something that was said or written before is to be another. */
const OF_BEFORE =
  /^\P{L}*(?:no|nope|naw|nah|nee|nein|nei|ne|nö)(?!\p{L})|\bthat['’]?s (?:wrong|not (?:quite |really )?(?:right|it|what i said))|\bi (?:said|told you) (?:it )?wrong|(?<!\p{L})(?:stimmt nicht|da steht noch|hab ich falsch gesagt)(?!\p{L})|บอกผิด|พูดผิด|^ไม่ใช่|ตรงที่(?:บอก|เขียน)/iu;
const CORRECTS_NOTHING = /^\P{L}*no (?!no |i |we |it|that|there|they|the )\p{L}+/iu;
export const isOfBefore = (text: string): boolean =>
  OF_BEFORE.test(text) && (text.replace(BEGINS_ANEW, "") !== text || !CORRECTS_NOTHING.test(text));

/** What joins an answer only has to sound like one. */
const PERHAPS = 0.25;
export const mayTell = (text: string, language: LanguageCode): boolean =>
  !asksHer(text, language) &&
  (chanceOfTelling(text, language) >= PERHAPS ||
    chanceOf(text, language, [...TELLING, "edit", "remove", "replace"]) >= PERHAPS);

const MOST_WORDS_READ = 60;
export const namesWork = (text: string, language: LanguageCode): boolean =>
  namesDeed[language](text) ||
  wordsIn(text).some((word) => languageNamed(word) !== undefined) ||
  skillsNamedIn(text).length > 0 ||
  titleAmong(wordsIn(text).slice(0, MOST_WORDS_READ)) !== undefined;

/** "In 2019, I set up the shop" dates what follows. "2019, and then we closed" answers a question that nobody has asked. */
const DATES_THE_REST =
  /^\P{L}*(?:in|since|from|every|each|for|after|seit|ab|im|jede\p{L}*|nach)(?!\p{L})|^(?:ใน|ตั้งแต่|ทุก)/iu;
const opensWithFigure = (text: string): boolean => {
  const opening = text.split(/[,.;!?]\s/)[0] ?? "";
  return !DATES_THE_REST.test(text) && saysOnlyHowMany(opening);
};

const MOST_IN_A_LIST = 3;
/** "Foreman since 2018" */
const NAMED_SINCE = /^\P{L}*\p{L}{4,} (?:since|seit) \d|^[^\s]{4,} ?ตั้งแต่/u;
/** "Not one accident in ten years" counts no years. */
const WITHIN =
  /(?<!\p{L})(?:in|after|within|nach|innerhalb von) \d+ (?:years?|months?|weeks?|days?|jahren?|monaten?|wochen|tagen)(?!\p{L})/giu;
/** Whoever reads it without her question knows what was done, learnt or counted: "six at Christmas" does not say of what. */
export const standsAlone = (text: string, language: LanguageCode): boolean =>
  !opensWithFigure(text) &&
  (NAMED_SINCE.test(text) ||
    namesWork(withoutNumbers(text).replace(TIME_OR_MEASURE, " ").replace(/\s+/g, " "), language) ||
    countsIn(withDigits(text)).some((count) => !saysOnlyHowMany(count)) ||
    sentencesIn(text).some((sentence) => isList(sentence, language, MOST_IN_A_LIST) && !numbersIn(sentence).length) ||
    (!numbersIn(withDigits(text).replace(WITHIN, " ")).length && chanceOfTelling(text, language) >= SURE.beyondDoubt));

/** So sure must the examples make her: the less, the more else speaks for it. */
const SURE = { beyondDoubt: 0.8, alone: 0.6, asked: 0.4, ofWork: 0.2 };
const OF_WORK_ALONE = 0.45;
const HARDLY = 0.3;
/** So likely must something else be to count against it. */
const OF_ELSE = 0.25;
/** Whoever says what they do is at least asked. */
const LEAST = 0.05;

/** "Registered since 2005, I'll find the number": one part that tells is enough. */
export const chanceOfTelling = (text: string, language: LanguageCode): number =>
  Math.max(
    ...[text, ...text.split(/[,.;]\s+/).filter((part) => wordsIn(part).length > 2)].map((part) =>
      chanceOf(part, language, TELLING),
    ),
  );

/** "Because I'm tired of it", when she has asked nothing. */
const REASON = /^\P{L}*(?:because|cause|weil)(?!\p{L})|^เพราะ/iu;
/** "Something easier on the knees". "Etwas Buchhaltung" is work. */
const WISH =
  /^\P{L}*(?:it['’]?s for an? |es (?:ist|geht um) (?:für )?eine stelle|(?:something|anything) (?!like|around|about|over)|irgendwas (?!wie|über|um)|(?:et)?was \p{L}+eres(?!\p{L}))|^อะไรที่|ก็ได้(?: |$)|(?<!\p{L})(?:wär\p{L}* (?:was|auch was|schön|gut)|would do(?: too)?|auch gut)(?!\p{L})/iu;
/** "Now I need a CV", whatever else is told with it. */
const NEEDS_RESUME =
  /(?<!\p{L})(?:need|want|do with|brauch\p{L}*) (?:\p{L}+ ){0,4}(?:cvs?|resumes?|résumés?|lebenslauf)(?!\p{L})/iu;
export const needsResume = (text: string): boolean => NEEDS_RESUME.test(text);
/** "I have to be at the school by three": where somebody is expected today. */
const EXPECTED =
  /(?<!\p{L})(?:i have to|i need to|i['’]ve got to|i gotta) (?:be (?:at|in|there|back|home)|leave|run|get (?:back|home))(?!\p{L})|(?<!\p{L})(?:ich muss|muss ich) (?:jetzt|gleich|los|weg)(?!\p{L})|ต้อง(?:รีบไป|กลับบ้าน)/iu;

/** "perhaps" asks whether it is the answer. */
export function tellsOfWork(said: string, question: string, language: LanguageCode): "yes" | "perhaps" | "no" {
  const text = said.trim().replace(/[.!]+$/, "");
  const isNone = EXPECTED.test(text) || WISH.test(text) || needsResume(text) || (!question && REASON.test(text));
  if (isNone || asksHer(text, language)) return "no";
  const chance = chanceOfTelling(text, language);
  // Few examples can hold a bare figure.
  if (asksHowMany(question) && (isBareFigure(text) || countsFirst(text))) return "yes";
  const fits = asksWhen(question) && datesIn(text).length > 0;
  // What sounds more like something else is no fact about their work.
  const { kind, own } = meaningOf(text, language);
  if (!fits && kind !== "answer" && own > Math.max(chance, OF_ELSE)) return "no";
  const [plain, ofWork] = question ? [SURE.asked, SURE.ofWork] : [SURE.alone, OF_WORK_ALONE];
  if (chance >= (fits || namesWork(text, language) ? ofWork : plain)) return "yes";
  return chance >= (namesWork(text, language) ? LEAST : HARDLY) ? "perhaps" : "no";
}
