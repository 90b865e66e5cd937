// Whether what somebody has learnt reaches what a demand names: a degree, a school, a class or a level.
import { anyWord } from "../../text/words";
import { asksForMarks } from "./school-marks";
import { sharedWords, tellingWordsOf } from "./tellers";

/** The lowest first. Whoever has reached one has been through those before it. */
const LADDER: readonly RegExp[] = [
  `${anyWord(`(?:high|secondary)_school ged gcses? cses? [on][ -]grades? [on][ -]levels? junior_cert(?:ificate)? leaving_cert(?:ificate)? matric year_1[0-3] grade_1[0-2]
    \\p{L}*(?:hauptschul|realschul|volksschul|grundschul|sekundarschul|schulabschluss|hochschulreife)\\p{L}* mittlere_reife pflichtschule polytechnische_schule abitur matura [ao]-levels? [ao]_levels ncea`)}|มัธยม|(?<![\\u0e00-\\u0e7f])ม\\.? ?[3-6](?!\\d)|ม\\. ?(?:ต้น|ปลาย)|วิทย์-คณิต|ศิลป์-`,
  `${anyWord(`associate(?:['’]s)? apprenticeship vocational ausbildung lehre lehrabschluss efz eba gesellenbrief gesellenprüfung`)}|อนุปริญญา|ปว[ชส]`,
  `${anyWord(`bachelor(?:['’]s)? b\\.?sc b\\.?a b\\.?eng b\\.?s bsn bba b\\.?com b\\.?tech degree studium hochschulabschluss`)}|ปริญญาตรี|(?<!มหา|ดุษฎี)บัณฑิต|(?<![\\u0e00-\\u0e7f])[\\u0e00-\\u0e7f]{1,4}\\. ?บ\\.`,
  `${anyWord(`master(?:['’]s)? m\\.?sc m\\.?a m\\.?eng msn mba diplom magister staatsexamen`)}|ปริญญาโท|มหาบัณฑิต|(?<![\\u0e00-\\u0e7f])[\\u0e00-\\u0e7f]{1,4}\\. ?ม\\.`,
].map((words) => new RegExp(words, "iu"));

const SCHOOL = 0;
const DEGREE = 2;
const stepsIn = (text: string) => LADDER.flatMap((step, at) => (step.test(text) ? at : []));
/** "Associate degree" */
const OF_TWO_YEARS = /(?<!\p{L})associate(?:['’]s)? (?:degree|of)(?!\p{L})/iu;
const highestIn = (text: string) => (OF_TWO_YEARS.test(text) ? 1 : Math.max(-1, ...stepsIn(text)));

/** From 0 for a school that everybody leaves to 3 for a master's; -1 for what is no such step, as a course is none. */
export const stepOfStudy = highestIn;
const lowestIn = (text: string) => Math.min(LADDER.length, ...stepsIn(text));

/** Whether a demand is for one, and no school or training before it would do. */
export const namesDegree = (asked: string) => [DEGREE, DEGREE + 1].includes(lowestIn(asked));

/** What every subject is called, and what parts one demand from the next. */
const ANY_SUBJECT =
  /(?<!\p{L})any (?:subject|field|discipline)|(?:related|similar|relevant|technical) (?:field|subject|discipline)|equivalent combination|ทุกสาขา|ที่เกี่ยวข้อง/iu;
const IN_A_SUBJECT = /(?<!\p{L})(?:in|of|im|in der|als|zum|zur)\s+\p{L}|สาขา/iu;

const OF_ANY_STUDY = new RegExp(
  `${anyWord(`abgeschlossene?[nrs]? anerkannte?[nrs]? completed recogni[sz]ed required preferred minimum school schule college
    university universität hochschule`)}|วุฒิ|สาขา|ขึ้นไป|จบ|หรือ`,
  "giu",
);

/** The words that say what is studied, and not how far. */
export const subjectOf = (study: string): readonly string[] =>
  tellingWordsOf(
    LADDER.reduce((text, words) => text.replace(new RegExp(words, "giu"), " "), study.replace(OF_ANY_STUDY, " ")),
  );

/** "Associate degree in accounting": whether one of the `studies` is that, or more in the same subject. */
function reachesStudies(asked: string, studies: readonly string[]): boolean {
  const step = lowestIn(asked);
  if (step === LADDER.length) return false;
  if (step === SCHOOL) return studies.some((study) => highestIn(study) >= SCHOOL);
  const isOfAny = ANY_SUBJECT.test(asked) || !IN_A_SUBJECT.test(asked);
  const subject = subjectOf(asked);
  return studies.some(
    (study) => highestIn(study) >= step && (isOfAny || sharedWords(subject, tellingWordsOf(study)).length > 0),
  );
}

const CODE = "(?:[A-Z]{1,2}\\d?E?|[IV]{1,4}|\\d)(?![\\p{L}\\d%.])";
/** "Class III", "category D and C1", "Level 5 / 6" */
const CLASSES = new RegExp(
  `(?<!\\p{L})(?:[Cc]lass|[Cc]ategory|[Cc]at\\.?|[Ll]evel|[Kk]lassen?|[Kk]at(?:egorien?|\\.)|[Ss]tufe|ระดับ|ประเภท(?:ที่)?) ?(${CODE}(?:(?:, ?| ?/ ?| and | or | und | oder | & )${CODE})*)`,
  "gu",
);
const ROMAN = ["", "I", "II", "III", "IV", "V"];
const classesIn = (text: string) =>
  [...text.matchAll(CLASSES)].flatMap(([, codes = ""]) => codes.match(/[A-Z]+\d?E?|\d/g) ?? []);
const levelOf = (code: string) => Number(code) || ROMAN.indexOf(code);

/**
 * Of a paper with a class or a level: whether a line names that one, or a higher level. Nothing where no line names such a
 * paper at all, for then other words may tell.
 */
export function reachesClass(asked: string, lines: readonly string[]): boolean | undefined {
  const [wanted] = classesIn(asked).toSorted((one, other) => levelOf(one) - levelOf(other));
  if (!wanted) return undefined;
  const words = tellingWordsOf(asked.replace(CLASSES, " "));
  const level = levelOf(wanted);
  const own = lines.flatMap((line) => {
    const isOfKind = level < 1 || sharedWords(words, tellingWordsOf(line.replace(CLASSES, " "))).length > 0;
    return isOfKind ? classesIn(line) : [];
  });
  if (level < 1) return own.includes(wanted) || undefined;
  const levels = own.map(levelOf).filter((one) => one > 0);
  return levels.length ? Math.max(...levels) >= level : undefined;
}

export const hasLearnt = (asked: string, studies: readonly string[], lines: readonly string[]): boolean =>
  reachesClass(asked, lines) ?? (!asksForMarks(asked) && reachesStudies(asked, studies));
