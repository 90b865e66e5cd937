// What somebody's notes tell of their work, where it can be published in their own words.
import { statesAmount } from "../../evidence/amounts";
import type { Facts, Statement } from "../../evidence/facts";
import type { LanguageCode } from "../../text/language";
import { isThai } from "../../text/thai";
import { anyWord, sentencesIn } from "../../text/words";
import { weighed } from "../lines";
import { asParagraph, withoutStop } from "../sentences";
import { isTalked } from "./as-talked";
import { isPublicIn } from "./publishable";
import type { ShownLine } from "./shown";

const LONGEST_STORY = 420;

/** "Frau Öztürk", "Mrs. D": somebody else, whom nobody has asked. */
const NAMES_OTHERS = /(?<!\p{L})(?:Frau|Herrn?|Mrs?|Ms|Miss|Dr)\.? \p{Lu}|คุณ(?!ภาพ|สมบัติ|ค่า|ธรรม|วุฒิ)[\u0e01-\u0e2e]/u;

/** Whoever was cared for or taught is known there, name or no name. */
const TELLS_OF_ONE =
  /(?<!\p{L})(?:an?|one|the|new) (?:(?:old|young|new|little) )?(?:man|woman|lady|boy|girl|resident|patient|pupil|child)(?!\p{L})|(?<!\p{L})eine?[mnrs]? (?:(?:alte|junge|kleine)[mnrs]? )?(?:Bewohner|Patient|Schüler|Klient|Kind|Junge|Mädchen|Mann|Frau|Dame)/iu;

/** As people say it; written, it has its ending. */
const SAID: readonly [RegExp, string][] = [
  [/(?<!\p{L})([Hh])ab (?=\S)/gu, "$1abe "],
  [/(?<= )like (?=\d)/gu, "about "],
  [/(?<!\p{L})(\d+)ish(?!\p{L})/gu, "about $1"],
];

const written = (text: string) => SAID.reduce((told, [said, full]) => told.replace(said, full), text);

/** Whoever tells what came of it may add what they thought of it. */
const publishable = (text: string, language: LanguageCode) =>
  (isThai(text) ? text.split(" ") : sentencesIn(text)).filter((piece) => !isTalked(piece, language)).join(" ");

/** Nobody publishes what they are not sure of. */
const DOUBT = new RegExp(
  `${anyWord("must_be maybe probably (?:I|we)_think (?:I|we)_heard not_sure glaube? vielleicht angeblich wohl vermutlich")}|\\?|น่าจะ|ไม่แน่ใจ|มั้ง`,
  "iu",
);

/** "Schimmel.", "Brunch.": a heading that the next sentence does not need. */
const HEADING = /^[^.!?:]{2,24}[.:] (?!(?:That|This|It|They|He|She|Das|Da|Es|Sie|Er)(?!\p{L}))(?=\p{Lu})/u;
const MOST_WORDS_OF_HEADING = 3;
const withoutHeading = (text: string) =>
  text.replace(HEADING, (heading) =>
    heading.trim().split(" ").length > MOST_WORDS_OF_HEADING || /\d/.test(heading) ? heading : "",
  );

const YEAR = /(?<!\d)(?:19|20|25)\d\d(?!\d)/g;
/** "From 60 to under 10" tells what came of it, wherever it stands. */
const FEWEST_FIGURES = 2;
const isCounted = (text: string) => (text.replace(YEAR, "").match(/\d[\d.,]*/g)?.length ?? 0) >= FEWEST_FIGURES;

function storyIn({ context, claim, result, story, of }: Statement, language: LanguageCode): string {
  const outcome = publishable(written(result), language);
  const told = [story === "parted" ? written(context) : "", written(claim), outcome].filter(Boolean);
  const whole = language === "th" ? told.join(" ") : asParagraph(told);
  const text = withoutStop(withoutHeading(whole));
  // Without its job a note may tell of anything: of an evening with friends, too.
  const hasOutcome = of ? outcome !== "" || isCounted(text) : statesAmount(outcome);
  const isFit = text.length <= LONGEST_STORY && ![DOUBT, NAMES_OTHERS, TELLS_OF_ONE].some((sign) => sign.test(whole));
  return hasOutcome && isFit && !isTalked(text, language) ? text : "";
}

/** By the note, the strongest first. */
export function storiesOf(facts: Facts): Map<Statement, ShownLine> {
  const notes = facts.further.filter((note) => note.story !== undefined && isPublicIn(facts)(note));
  const told = notes.flatMap((note) => {
    const text = storyIn(note, facts.language);
    const line = { ...weighed(text), hasResult: true, isAnswer: true, isTalked: false };
    return text ? [[note, line] as const] : [];
  });
  return new Map(told.sort(([, one], [, other]) => other.strength - one.strength));
}
