// Whether a copy says what the person's résumé says, each thing whole and in one place. A head that was misread, a line
// under the wrong job and a table without its columns look odd in it, or some of their words are nowhere together.
import type { EntryItem, ResumeDoc, ResumeSection } from "../contract/resume";
import { datesIn } from "../reading/dates";
import { CELL_GAP } from "../reading/lines/line";
import { BULLET } from "../reading/lines/marks";
import { isLabel, WANTED_JOB } from "../reading/person/details";
import { isPlace } from "../reading/place";
import { knownHeading } from "../reading/sections/heading-words";
import { phoneIn } from "../text/contact";
import { monthsOf } from "../text/dates";
import { isSmallWord, sentencesIn, wordsIn } from "../text/words";
import { TIME_OFF } from "../trades/titles";
import { textsOfSection } from "../writing/resume/texts";

const LONGEST_PLACE = 5;
/** Time off has no employer; several jobs without one were not understood. */
const MOST_WITHOUT_EMPLOYER = 1;

/** Above a heading stand two empty lines. */
const ABOVE_HEADING = "\n\n\n";
const BETWEEN_ITEMS = / [|·] /;

/** What the original says. Headings, and the names of what stands in a form, the copy has in words of its own. */
function textsIn(original: string): string[] {
  const [introduction = "", ...sections] = original.split(ABOVE_HEADING);
  return [introduction, ...sections.map((section) => section.trim().replace(/^.*\n?/, ""))]
    .flatMap((section) => section.split("\n"))
    .flatMap((line) => line.replace(BULLET, "").split(CELL_GAP))
    .flatMap((cell) => cell.split(BETWEEN_ITEMS))
    .filter((text) => !knownHeading(text) && !WANTED_JOB.test(text.split(/ *:/)[0] ?? ""))
    .flatMap(sentencesIn);
}
const tellingWordsIn = (text: string) =>
  wordsIn(
    text
      .split(/[ :]+/)
      .filter((word) => !isLabel(word.replace(/\.$/, "")))
      .join(" "),
  ).filter((word) => !isSmallWord(word));

const isCut = (text: string) => text.split("(").length !== text.split(")").length;
const beginsAsName = (text: string) => !text || /^["“„'‚«]?[\p{L}\p{N}]/u.test(text);

/** "Stolzenau · since August 2021", "520 cows": what stands beside an employer is where it is. */
const isNoPlace = (text: string) =>
  text !== "" &&
  !isPlace(text) &&
  (wordsIn(text).length > LONGEST_PLACE || /^\d{1,3} \p{Ll}/u.test(text) || datesIn(text).length > 0);

/** "Date of birth", "0171 555 0126": a form above the jobs was read as one of them. */
const isOfPerson = (text: string) => isLabel(text) || phoneIn(text) !== null;

/** "Wolf Druck (bankrupt in 2008)" */
const IN_BRACKETS = /\([^()]*\)/g;

function isOddHead({ title, org, location, dates }: EntryItem): boolean {
  const texts = [title, org, location];
  return (
    !(title || org) ||
    /^\p{Ll}/u.test(title) ||
    isNoPlace(location) ||
    texts.some((text) => isCut(text) || !beginsAsName(text) || isOfPerson(text)) ||
    (dates !== "" && [title, org].some((name) => datesIn(name.replace(IN_BRACKETS, "")).length > 0))
  );
}

/** Nobody writes a point that is a date, a remark in brackets or the name of a section. */
const isOddPoint = (line: string) =>
  isCut(line) ||
  /^[([][^()]*[)\]]$/.test(line) ||
  !/[\p{L}\p{N}]/u.test(line) ||
  datesIn(line)[0]?.period.written === line;

/** "Night porter, Hotel Okapi (2014 – 2016)" among what somebody did from 2018 on is a job of its own. */
function tellsEarlierJob({ dates, lines }: EntryItem): boolean {
  const [own] = datesIn(dates);
  if (!own) return false;
  const start = monthsOf(own.period.start, 1);
  return lines.some((line) =>
    datesIn(line).some(({ isRange, period }) => isRange && !period.end.present && monthsOf(period.end, 12) < start),
  );
}

/** "licence, clean record", alone among items that begin large, is the end of one of them. */
const hasTornItem = (items: readonly string[]) =>
  items.filter((text) => !/^\p{Lu}/u.test(text)).length === 1 &&
  items.slice(1).some((text) => /^\p{Ll}{2,}[ ,]/u.test(text));

/** "northern BC and Alberta" among points that begin large belongs to the head above them. */
const beginsUnlike = (lines: readonly string[]) =>
  lines.length > 1 && lines.filter((line) => /^\p{Ll}/u.test(line)).length === 1;

/** "Cross Valley School 2007 – 2013. Hill School 2000 – 2006." is a list whose heading was not seen. */
const listsYears = (texts: readonly string[]) =>
  texts.flatMap((text) => datesIn(text).filter(({ isRange }) => isRange)).length > 1;

/**
 * Whether the copy can stand for the original without anybody looking for slips. `tidied`: the lines of the original that it
 * says in other words.
 */
export function isFaithful(doc: ResumeDoc, original: string, tidied: readonly string[]): boolean {
  // Personal details stand in pairs.
  const shown = doc.sections.filter(({ role, type }) => role !== "contact" && type !== "pairs");
  const entriesOf = (section: ResumeSection) => (section.type === "entries" ? section.items : []);
  const entries = shown.flatMap(entriesOf);
  const listed = shown.flatMap((section) => (section.type === "entries" ? [] : textsOfSection(section)));
  const points = [...entries.flatMap(({ lines }) => lines), ...listed].filter(Boolean);
  const nameless = shown
    .filter(({ role }) => role === "experience")
    .flatMap(entriesOf)
    .filter(({ title, org }) => !org && !TIME_OFF.test(title));
  if (
    nameless.length > MOST_WITHOUT_EMPLOYER ||
    entries.some((entry) => isOddHead(entry) || tellsEarlierJob(entry) || beginsUnlike(entry.lines)) ||
    shown.some((section) => section.role === "summary" && listsYears(textsOfSection(section))) ||
    shown.some((section) => section.type === "list" && hasTornItem(textsOfSection(section))) ||
    points.some(isOddPoint) ||
    // "EDV: Frau Holt, 027 555 61 09" is no program.
    shown.some((section) => section.role === "skills" && textsOfSection(section).some(phoneIn)) ||
    listed.some((text) => knownHeading(text))
  )
    return false;

  const { identity, sections } = doc;
  const aboutPerson = sections.filter((section) => !shown.includes(section)).flatMap(textsOfSection);
  const places = [
    [identity.name, identity.headline, ...aboutPerson],
    ...entries.map(({ title, org, location, dates, lines }) => [title, org, location, dates, ...lines]),
    ...shown.flatMap((section) => (section.type === "entries" ? [] : [textsOfSection(section)])),
  ].map((texts) => new Set(wordsIn(texts.join("\n"))));
  const isTogether = (text: string) => {
    const words = tellingWordsIn(text);
    return places.some((said) => words.every((word) => said.has(word)));
  };
  return textsIn(original).every((text) => isTogether(text) || tidied.some((line) => line.includes(text)));
}
