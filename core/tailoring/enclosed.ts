// Whom an employer may ask about somebody, and which papers come with the letter: an advert asks for both, and only the
// person knows them.
import type { ImprovementItem } from "../contract/tailoring";
import { saysNo, saysNothing, YES } from "../evidence/denial";
import { LANGUAGE_CODES, type LanguageCode } from "../text/language";
import { withoutPoliteEnding } from "../text/thai";
import { sentencesIn } from "../text/words";
import type { Material } from "./material";
import { WORDS } from "./words/all";
import type { Words } from "./words/words";

type Enclosed = keyof Words["enclosed"];

/** In what an advert wants to be sent. */
const NAMES: Record<Enclosed, RegExp> = {
  references: /(?<!\p{L})(?:references|referees|referenzen)(?!\p{L})|บุคคลอ้างอิง/iu,
  documents:
    /(?<!\p{L})(?:certificates|transcripts?|diplomas|work samples|portfolio|\p{L}*zeugnissen?|zertifikaten?|nachweisen?|arbeitsproben)(?!\p{L})|สำเนา|ใบรับรอง|(?:ตัวอย่าง|แฟ้ม)ผลงาน/iu,
};
const SENDS =
  /(?<!\p{L})(?:send|submit|apply|provide|enclose|attach|include|e-?mail|bewerb\p{L}*|bewirb|send\p{L}*|schick\p{L}*|unterlagen)(?!\p{L})|ส่ง|แนบ/iu;
/** "Certificates will be asked for at the interview only.", "Zeugnisse kannst du später nachreichen." */
const LATER =
  /interview|gespräch|on request|auf (?:nachfrage|anfrage|wunsch)|(?<!\p{L})(?:later(?! than)|später(?! als)|nach(?:zu)?reichen)(?!\p{L})|สัมภาษณ์|ภายหลัง/iu;
const ALL = Object.keys(NAMES) as Enclosed[];

/** "three professional referees" */
const HOW_MANY = /(?<!\p{L})(two|zwei|2|three|drei|3)(?!\p{L}) (?:\p{L}+ ){0,2}(?:references|referees|referenzen)/iu;
const BELOW_HEADING = /^(?:references|referees|referenzen|บุคคลอ้างอิง)[^\n]*\n((?:[^\n]*\n?){1,8})/imu;

function referencesWanted(lines: readonly string[]): number {
  const [, number = ""] = HOW_MANY.exec(lines.join("\n")) ?? [];
  if (!number) return 1;
  return /^(?:two|zwei|2)$/i.test(number) ? 2 : 3;
}

/** Names with a number or an address below such a heading go out with the résumé. */
const referencesIn = (resume: string) =>
  (BELOW_HEADING.exec(resume)?.[1] ?? "").split("\n").filter((line) => /@|\d{3}/.test(line)).length;

const answerFor = (what: Enclosed, improvements: readonly ImprovementItem[]) =>
  improvements.find(
    ({ suggestion_text, selected, answer }) =>
      selected &&
      answer &&
      LANGUAGE_CODES.some((language) => WORDS[language].enclosed[what].question === suggestion_text),
  );

/** One that was answered stays in its words. */
export function questionsForEnclosed({ job, original, improvements, reader }: Material): string[] {
  const wanted = job.desc
    .split("\n")
    .filter((line) => SENDS.test(line))
    .flatMap(sentencesIn)
    .filter((sentence) => !LATER.test(sentence));
  return ALL.filter((what) => wanted.some((line) => NAMES[what].test(line)))
    .filter((what) => what !== "references" || referencesIn(original.text) < referencesWanted(wanted))
    .map((what) => answerFor(what, improvements)?.suggestion_text ?? WORDS[reader].enclosed[what].question);
}

/** "My certificates" */
const MY = /^\s*(?:ich lege |I (?:will |['’]ll )?enclose )?(?:my|meine?n?) /i;

/** As the letter lists them, a block each. */
export const enclosedIn = (
  improvements: readonly ImprovementItem[],
  language: LanguageCode,
  country: string,
): string[] =>
  ALL.flatMap((what) => {
    const answer = answerFor(what, improvements)?.answer.trim() ?? "";
    if (!answer || saysNo(answer) || saysNothing(answer)) return [];
    const { heading } = WORDS[language].enclosed[what];
    return `${country === "Switzerland" ? heading.replace("Anlagen", "Beilagen") : heading}: ${withoutPoliteEnding(answer.replace(YES, "").replace(MY, "")).trim().replace(/\.$/, "")}`;
  });
