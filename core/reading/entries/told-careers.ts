// A career told in paragraphs: "I started out as a postman. Royal Mail took me on in 1999, and until 2011 I …"
import { anyOf } from "../../text/plain";
import { isThai } from "../../text/thai";
import { SENTENCE_GAP } from "../../text/words";
import { isJobTitle } from "../../trades/titles";
import { datesIn, isSince, lasts } from "../dates";
import { type Cell, type Field, type Line, withText, wordsOf } from "../lines/line";
import { BULLET } from "../lines/marks";
import { wordsFor } from "../patterns/patterns";
import { couldBeTown, isPlace } from "../place";
import { isEmployer } from "../words/organisations";

/** Words with a blank on each side; Thai has none. */
const words = (some: readonly string[]) =>
  `(?:(?<![\\p{L}'’])(?:${anyOf(some.filter((word) => !isThai(word)))}) |${anyOf(some.filter(isThai))})`;
const ARTICLE = `(?:(?:${anyOf(wordsFor("articles"))}) )`;
const IN = [...wordsFor("worksFor"), ...wordsFor("tellsEmployer")];

const AS = `${words([...wordsFor("worksAs"), ...wordsFor("tellsTitle")])}(?:\\|+ )?${ARTICLE}?`;
const OPENS_TITLE = new RegExp(`${AS}|(?<!\\p{L})${ARTICLE}`, "giu");
/** "was" in "was employed as a cook" */
const BEFORE_AS = new RegExp(`^.*${AS}`, "iu");
const ENDS_TITLE = new RegExp(
  `[,.;:()|]| (?:${anyOf([...IN, ...wordsFor("tellsMore")])}) |${anyOf(wordsFor("worksFor").filter(isThai))}`,
  "iu",
);
const LONGEST_TITLE = 60;

const CAPITALISED = "\\p{Lu}[^\\s,.;:()|]*";
const NAME = `(?:${CAPITALISED}(?: (?:(?:&|of|of the|and|und|for|für|the) )?${CAPITALISED}){0,7}|[\\u0e00-\\u0e7f][^\\s|]*(?:(?: [^\\s|]+){1,4}? จำกัด)?)`;
const EMPLOYERS = [
  new RegExp(`${words(IN)}${ARTICLE}?(?<name>${NAME})`, "gu"),
  new RegExp(`(?<name>${NAME}) (?:${anyOf(wordsFor("employed"))})(?!\\p{L})`, "gu"),
];

interface Part {
  text: string;
  at: number;
  end: number;
}

const partAt = (text: string, at: number): Part => ({ text, at, end: at + text.length });

function titleIn(text: string): Part | undefined {
  for (const { 0: opening, index } of text.matchAll(OPENS_TITLE)) {
    const start = index + opening.length;
    const given = text.slice(start, start + LONGEST_TITLE);
    const [before = ""] = BEFORE_AS.exec(given.slice(0, ENDS_TITLE.exec(given)?.index)) ?? [];
    const at = start + before.length;
    const behind = given.slice(before.length);
    const phrase = behind.slice(0, ENDS_TITLE.exec(behind)?.index).trimEnd();
    // "a loom supervisor and looked after the ovens", "a carpenter and joiner"
    const [first = "", ...more] = phrase.split(AND);
    const title = more.length && isJobTitle(more.join(" ")) ? phrase : first;
    if (isJobTitle(title)) return partAt(title, at);
  }
  return undefined;
}
const AND = new RegExp(` (?:${anyOf(wordsFor("and"))}) `);

function employerIn(text: string, title: Part | undefined): Part | undefined {
  const names = EMPLOYERS.flatMap((pattern) =>
    [...text.matchAll(pattern)].map(({ 0: all, index, groups }) =>
      partAt(groups?.name ?? "", index + all.indexOf(groups?.name ?? "")),
    ),
  ).filter(({ text, at }) => !isPlace(text) && !isJobTitle(text) && at !== title?.at);
  return names.find(({ text }) => isEmployer(text)) ?? names[0];
}

/** "Parcel Pony in Purley" */
function placeBehind(text: string, employer: Part | undefined): Part | undefined {
  const [all = "", town = ""] = (employer && IN_TOWN.exec(text.slice(employer.end))) ?? [];
  return employer && couldBeTown(town) ? partAt(town, employer.end + all.length - town.length) : undefined;
}
const IN_TOWN = new RegExp(`^,? (?:${anyOf(wordsFor("worksFor"))}) (${CAPITALISED}(?: ${CAPITALISED})?)`, "u");

const UNTIL = new RegExp(`(?:${anyOf([...wordsFor("until"), ...wordsFor("tellsEnd")])}) $`, "iu");

/** "in 1999, and for twelve years, until 2011" */
function timeIn(text: string): { written: string; isWhole: boolean; parts: Part[] } | undefined {
  const dates = datesIn(text);
  const whole = dates.find(({ isRange, period }) => isRange || lasts(period) || isSince(period.written));
  const partOf = ({ at, end }: { at: number; end: number }) => ({ text: text.slice(at, end), at, end });
  if (whole) return { written: whole.period.written, isWhole: true, parts: [partOf(whole)] };
  const [start] = dates;
  const end = dates.find(({ at }) => UNTIL.test(text.slice(0, at)));
  if (!start) return undefined;
  return end && end !== start
    ? { written: `${start.period.written} – ${end.period.written}`, isWhole: true, parts: [partOf(start), partOf(end)] }
    : { written: start.period.written, isWhole: false, parts: [partOf(start)] };
}

interface Told {
  title: string;
  employer: string;
  place: string;
  written: string;
  isWhole: boolean;
  points: string[];
}

const LONGEST_TOLD = 1500;
const DOING = /, (?=\p{Ll}{3,}ing )/u;
const SHORTEST_POINT = 12;
const LINK = new RegExp(`^[\\s,.;:)|–-]+|^(?:${anyOf([...wordsFor("and"), ...wordsFor("tellsMore")])}) `, "i");
function asPoint(text: string): string[] {
  const told = text.replace(LINK, "").replace(LINK, "");
  return told.length < SHORTEST_POINT ? [] : [`${told.slice(0, 1).toUpperCase()}${told.slice(1)}`];
}

function toldIn(written: string): Told {
  const text = written.slice(0, LONGEST_TOLD);
  const time = timeIn(text);
  const bare = datesIn(text).reduce(
    (rest, { at, end }) => `${rest.slice(0, at)}${"|".repeat(end - at)}${rest.slice(end)}`,
    text,
  );
  const title = titleIn(bare);
  const employer = employerIn(bare, title);
  const town = placeBehind(text, employer);
  const named = [title, employer, town, ...(time?.parts ?? [])].flatMap((part) => part ?? []);
  const isWhole = Boolean(title && employer && time?.isWhole);
  let at = 0;
  const points = written.split(SENTENCE_GAP).flatMap((sentence) => {
    const [from, to] = [at, at + sentence.length];
    at = to + 1;
    const end = Math.max(from, ...named.filter((part) => part.at >= from && part.at < to).map((part) => part.end));
    if (!isWhole || end === from) return [sentence];
    return sentence.slice(end - from).split(DOING).flatMap(asPoint);
  });
  return {
    title: title?.text ?? "",
    employer: employer?.text ?? "",
    place: town?.text ?? "",
    written: time?.written ?? "",
    isWhole,
    points,
  };
}

/** One job a paragraph, or a sentence where each names one whole. */
function jobsToldIn(paragraph: string): Told[] {
  const jobs: string[] = [];
  for (const sentence of paragraph.split(SENTENCE_GAP)) {
    const above = jobs.at(-1);
    if (above !== undefined && !(toldIn(above).isWhole && toldIn(sentence).isWhole)) jobs.splice(-1, 1, `${above} ${sentence}`);
    else jobs.push(sentence);
  }
  return jobs.map(toldIn);
}

const SHORTEST_PARAGRAPH = 40;
/** One whole sentence or several. */
export const isParagraph = ({ mark, cells: [cell, ...beside] }: Line) =>
  !mark &&
  !beside.length &&
  (/[.!?]$/.test(cell?.text ?? "") || isThai(cell?.text ?? "")) &&
  (cell?.text.length ?? 0) > SHORTEST_PARAGRAPH;

/** The jobs with their names and dates in cells; nothing where the paragraphs tell of few jobs whole. */
export function careerTold(lines: readonly Line[]): Line[] | undefined {
  if (!lines.length || !lines.every(isParagraph)) return undefined;
  const told = lines.map((line) => ({ line, jobs: jobsToldIn(wordsOf(line)) }));
  const dated = told.flatMap(({ jobs }) => jobs).filter(({ written }) => written);
  if (2 * dated.filter(({ title, employer }) => title && employer).length <= dated.length) return undefined;
  return told.flatMap(({ line, jobs }) => jobs.flatMap((job) => linesOf(line, job)));
}

function linesOf(line: Line, { title, employer, place, written, isWhole, points }: Told): Line[] {
  const part = (field: Field, text: string): Cell[] => (text ? line.cells.map((cell) => ({ ...withText(cell, text), field })) : []);
  const names = [...part("title", title), ...part("organisation", employer), ...part("place", place)];
  const head = [...names, ...part("dates", written)];
  const below = points.map(
    (text): Line => ({ ...line, mark: BULLET, gap: 0, cells: part("points", text), isUnsure: !isWhole }),
  );
  return title || employer ? [{ ...line, mark: "", cells: head }, ...below] : below;
}
