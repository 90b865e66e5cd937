// How people say what they did, as a résumé has it: "I've trained six starters" is "Trained six starters".
import type { LanguageCode } from "../../text/language";
import { capitalised } from "../rule";
import { languageOf } from "../tidy";
import { english } from "./english";
import { german } from "./german";
import type { Said, Speech } from "./speech";
import { thai } from "./thai";

const SPEECH: Record<LanguageCode, Speech> = { en: english, de: german, th: thai };

/** One sentence of speech, without fillers and the person. It keeps every fact and figure. */
export interface Written {
  text: string;
  /** Talk is left in it that only the person can put otherwise. */
  isTalk: boolean;
  /** It says something only behind its question or another line. */
  pointsBack: boolean;
  tellsWork: boolean;
}

const tidy = (text: string) => capitalised(text.replace(/\s+/g, " ").trim());
const withoutStop = (sentence: string) => sentence.trim().replace(/[.!]+$/, "");

/** "…, not hospital standard", and a second sentence that begins small. */
const ASIDE =
  /[,;.] (?:not|never|nicht|nie)(?!\p{L})(?! only| nur)|(?<!\p{L}(?:inkl|incl|bzw|ggf|approx|max|min|evtl|etc|ca))(?<=\p{L}{3})[.!?] (?=\p{Ll}{2})/iu;

export function asWritten(sentence: string, { language, year }: Said): Written {
  const { plain, withoutPerson, talk, pointsBack, tellsWork } = SPEECH[languageOf(sentence, language)];
  const text = tidy(withoutPerson(plain(withoutStop(sentence), year)));
  return {
    text,
    isTalk: talk.test(text) || ASIDE.test(text),
    pointsBack: pointsBack.test(text),
    tellsWork: tellsWork(text),
  };
}

export const isLine = ({ isTalk, pointsBack, tellsWork }: Written) => tellsWork && !isTalk && !pointsBack;

const FIGURE =
  /\d|(?<!\p{L})(?:two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|twenty|thirty|dozens?|hundreds?|zwei|drei|vier|fünf|sechs|sieben|acht|neun|zehn|elf|zwölf|zwanzig|dreißig|hundert)(?!\p{L})|สอง|สาม|สี่|ห้า|หก|เจ็ด|แปด|เก้า|สิบ|ร้อย|พัน/iu;
/** Without it the rest would say more than is so: "did the course, but it ran out". */
export const TAKES_BACK =
  /(?<!\p{L})(?:but|though|although|except|only|not|never|until|expired|ran out|aber|obwohl|nur|nicht|bis|außer|abgelaufen|so|dadurch|deshalb|seitdem)(?!\p{L})|แต่|ไม่|ยกเว้น|หมดอายุ|ทำให้|เป็นคน/iu;
/** "We use Nextcloud": what somebody works with, and in German any thing at all. */
const NAME = /(?<=\S )\p{Lu}[\p{L}]|\p{Lu}{2}/u;

/**
 * The clauses of a sentence that stand for themselves, "Make the rota", where the others only talk, "nobody else wants to";
 * nothing where a figure or a "but" would be lost with them.
 */
export function tellingPartOf(sentence: string, { language, year }: Said): string | undefined {
  const { plain, withoutPerson, joint, tellsWork, talk, pointsBack } = SPEECH[languageOf(sentence, language)];
  const pieces = plain(withoutStop(sentence), year).split(new RegExp(`(${joint.source})`, joint.flags));
  const clauses = pieces.flatMap((clause, at) => {
    if (at % 2) return [];
    const text = withoutPerson(clause).trim();
    const isTelling = !talk.test(text) && !pointsBack.test(text) && (text !== clause.trim() || tellsWork(text));
    return { said: `${pieces[at - 1] ?? ""}${clause}`, text, isTelling };
  });
  const telling = clauses.filter(({ isTelling }) => isTelling);
  // What stands first may name what the rest is about: "It's hand trucks here, I move 60 a day".
  if (!clauses[0]?.isTelling) return undefined;
  const isSafe = clauses.every(
    ({ isTelling, said }) => isTelling || ![FIGURE, TAKES_BACK, NAME].some((sign) => sign.test(said)),
  );
  return isSafe ? tidy(telling.map(({ text }) => text).join(", ")) : undefined;
}

/** For a sentence that is no line yet: all that it says, without the person. What to leave out only they can tell. */
export function draftOf(sentence: string, { language, year }: Said): string {
  const { plain, withoutPerson, joint } = SPEECH[languageOf(sentence, language)];
  // Every second piece is what joins the two beside it.
  const pieces = plain(withoutStop(sentence), year).split(new RegExp(`(${joint.source})`, joint.flags));
  return tidy(pieces.map((piece, at) => (at % 2 ? piece : withoutPerson(piece))).join(""));
}
