// Everything that somebody has learnt and may do, as a letter names it in one line: nobody minds a licence too many, and
// everybody the missing one.
import type { ResumeContent } from "../../contract/deliverable";
import type { EntryItem, ResumeDoc, ResumeSection } from "../../contract/resume";
import { isSamePaper } from "../../evidence/told-already";
import { YES } from "../../evidence/topics";
import { isPaper } from "../../jobs/match/posting-asks";
import { stepOfStudy, subjectOf } from "../../jobs/match/schooling";
import { sharedWords, tellingWordsOf } from "../../jobs/match/tellers";
import { knownHeading } from "../../reading/sections/heading-words";
import { isSchool } from "../../reading/words/organisations";
import { isShown } from "../../resume/sections";
import { isNotHeld } from "../../text/not-held";
import { isThai } from "../../text/thai";
import { sentencesIn } from "../../text/words";
import { capitalised } from "../../wording/rule";
import { coverageOf } from "../../writing/lines";
import { textsOfDoc, textsOfSection } from "../../writing/resume/texts";
import { withoutStop } from "../../writing/sentences";
import { entriesIn, headOf } from "../document";

export interface Telling {
  /** Those that the copy was written with. */
  answers: ResumeContent["answers"];
  today: Date;
}

const LONGEST_PAPER = 110;
const LONGEST_IN_ALL = 320;
/** Of a paper's words. */
const ASKED = 0.3;
const SCHOOL = 0;

/** It recommends few, and stands in the résumé. */
const MARK = /,? ?(?:เกรด(?:เฉลี่ย)?|GPAX?|Note)[ :]*\d(?:[\d.,]*\d)?/giu;
/** "2024 HPLC Troubleshooting", "… 2558 – 2562" */
const YEARS = /^(?:\d\d?\/)?(?:19|20)\d\d(?: ?[–-] ?(?:19|20)\d\d)? (?=\p{L}{2})|,? \(?\d{4} ?[–-] ?\d{4}\)?$/gu;
const LAST_YEAR = /, ((?:19|20|25)\d\d)$/;

const named = (paper: string) =>
  withoutStop(paper.replace(MARK, "").replace(YEARS, "").trim()).replace(LAST_YEAR, " ($1)");

/** "Diploma" alone says nothing. */
const GENERAL = /^(?:certificat\p{L}*|diploma?|degree|bachelor|master|ausbildung|lehre|studium|ปริญญาตรี)$/iu;

/** Many list it as their first job. */
const APPRENTICESHIP = /^(?:(?:berufs)?ausbildung|lehre|umschulung|apprenticeship)(?!\p{L})/iu;

/** Many count it among their schools. */
const SERVICE =
  /(?:wehr|präsenz|zivil)dienst|freiwillige\p{L}* soziale\p{L}* jahr|military service|national service|เกณฑ์ทหาร/iu;
const UNFINISHED = /ohne abschluss|without (?:a )?degree|not (?:completed|finished)|did ?n[o'’]?t finish|ไม่จบ/iu;

const yearIn = (study: string) => Number(/\d{4}(?!.*\d{4})/.exec(study)?.[0] ?? 0);

/** Whether somebody has gone on in the same subject. */
function isPassedBy(study: string, other: string): boolean {
  const [step, next] = [stepOfStudy(study), stepOfStudy(other)];
  const isNext = next > step || (next === step && yearIn(other) > yearIn(study));
  return step >= SCHOOL && isNext && sharedWords(subjectOf(study), subjectOf(other)).length > 0;
}

/** What is still being studied for is not held. */
function isOver(entry: EntryItem, today: Date): boolean {
  const { period } = headOf(entry);
  if (!period || period.end.present) return !period;
  return period.end.y * 12 + (period.end.m ?? 12) <= today.getUTCFullYear() * 12 + today.getUTCMonth();
}

function studiesOf(doc: ResumeDoc, today: Date): string[] {
  const learnt = entriesIn(doc, ["experience"]).filter(({ title }) => APPRENTICESHIP.test(title));
  const studies = [...entriesIn(doc, ["education"]), ...learnt].flatMap((entry) => {
    // "Lorain College" names nothing that was learnt there.
    const title =
      GENERAL.test(entry.title) || (isSchool(entry.title) && !entry.title.includes(","))
        ? [entry.title, entry.org].filter(Boolean).join(", ")
        : entry.title;
    return title && !SERVICE.test(title) && isOver(entry, today) ? { title, dated: `${title} ${entry.dates}` } : [];
  });
  return studies.flatMap(({ title, dated }) => (studies.some((other) => isPassedBy(dated, other.dated)) ? [] : title));
}

/** "ขับรถยนต์ได้ มีใบขับขี่": Thai parts its sentences by spaces alone. */
function fromPaperOn(text: string): string {
  const pieces = text.split(" ");
  return isThai(text) ? pieces.slice(Math.max(0, pieces.findIndex(isPaper))).join(" ") : text;
}

/** "Diploma in Tuning, Maintenance and Repair" is one paper; only a long row is taken apart. */
const namesIn = (text: string) =>
  text.length <= LONGEST_PAPER ? [text] : text.split(/, (?=\p{Lu}\p{L}{2})(?![^()]*\))/u);

/** "Allergenschulung 2024" among further particulars */
const COURSE =
  /(?:\p{L}{3}prüfung|schulung|lehrgang|kurs|sachkunde)(?!\p{L})|(?<!\p{L})(?:course|diploma|first aid|erste hilfe)(?!\p{L})|อบรม/iu;

/** "Full clean licence. References on request." */
const withoutRemarks = (text: string) =>
  sentencesIn(text)
    .filter((sentence, at) => at === 0 || isPaper(sentence))
    .join(" ");

/** "Führerschein: B" below "Personal details", "Full clean driving licence" among the skills */
function papersElsewhere(section: ResumeSection): string[] {
  if (section.type === "pairs")
    return section.items.map(({ label, value }) => withoutRemarks(`${label} ${value}`.trim())).filter(isPaper);
  const texts = textsOfSection(section).flatMap(sentencesIn);
  if (isPaper(section.title))
    return [`${section.title} ${texts.map((text) => text.replace(section.title, "").replace(/^: /, "")).join(", ")}`];
  const isHeld = (text: string) => isPaper(text) || (section.role === "other" && COURSE.test(text));
  // A row of skills may have one paper among them.
  const names = section.role === "other" ? texts : texts.flatMap((text) => text.split(/, (?![^()]*\))/));
  return names.filter(isHeld).map(fromPaperOn);
}

/** "Training: crane course" and "Computer: Excel" may stand below one heading. */
function withoutHeading(text: string): string {
  const [heading = "", ...held] = text.split(": ");
  const kind = held.length && !isPaper(heading) ? knownHeading(heading) : null;
  if (!kind) return text;
  return kind === "certificates" || isPaper(text) ? held.join(": ") : "";
}

function papersListed(doc: ResumeDoc): string[] {
  const shown = doc.sections.filter(isShown);
  const of = (...roles: string[]) => shown.filter(({ role }) => roles.includes(role));
  return [
    ...of("certifications").flatMap(textsOfSection).map(withoutHeading).map(withoutRemarks),
    ...of("education").flatMap((section) => (section.type === "entries" ? [] : textsOfSection(section))),
    ...of("other", "skills", "languages").flatMap((section) =>
      section.type === "entries" ? [] : papersElsewhere(section),
    ),
  ];
}

/** Those that somebody named when they were asked, and that the copy has no place for. */
function papersTold(doc: ResumeDoc, answers: ResumeContent["answers"]): string[] {
  const isThere = coverageOf(textsOfDoc(doc).join("\n"));
  return answers
    .map(({ answer }) => capitalised(answer.replace(YES, "").trim()))
    .filter((paper) => isPaper(paper) && !isThere(paper));
}

/** Those whose words stand in the advert first, and of the others as many as have room. */
export function papersHeld(doc: ResumeDoc, advert: string, { answers, today }: Telling): string[] {
  const asked = tellingWordsOf(advert);
  const isAsked = (paper: string) => {
    const words = tellingWordsOf(paper);
    return sharedWords(words, asked).length >= ASKED * words.length;
  };
  const held = [...papersTold(doc, answers), ...studiesOf(doc, today), ...papersListed(doc)]
    .flatMap(namesIn)
    .filter((paper) => paper && paper.length <= LONGEST_PAPER && !isNotHeld(paper) && !UNFINISHED.test(paper))
    .map(named)
    .filter((paper, at, all) => !all.slice(0, at).some((other) => isSamePaper(paper, other)));
  const beyondSchool = held.filter((paper) => stepOfStudy(paper) !== SCHOOL);
  const papers = beyondSchool.length ? beyondSchool : held;
  let length = 0;
  return [...papers.filter(isAsked), ...papers.filter((paper) => !isAsked(paper))].filter((paper) => {
    length += paper.length;
    return length <= LONGEST_IN_ALL;
  });
}
