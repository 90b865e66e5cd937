// A career told in paragraphs: "I started out as a postman. Royal Mail took me on in 1999, and until 2011 I …"
import { anyOf } from "../../text/plain";
import { isThai } from "../../text/thai";
import { SENTENCE_GAP } from "../../text/words";
import { isJobTitle, SELF_EMPLOYED } from "../../trades/titles";
import { datesIn, type FoundPeriod, isSince, lasts } from "../dates";
import { type Cell, type Field, type Line, withText, wordsOf } from "../lines/line";
import { BULLET } from "../lines/marks";
import { PATTERNS, wordsFor } from "../patterns/patterns";
import { couldBeTown, isPlace } from "../place";
import { isEmployer, isSchool } from "../words/organisations";

/** Words with a blank on each side; Thai has none. */
const words = (some: readonly string[]) =>
  `(?:(?<![\\p{L}'’])(?:${anyOf(some.filter((word) => !isThai(word)))}) |${anyOf(some.filter(isThai))})`;
const ARTICLE = `(?:(?:${anyOf(wordsFor("articles"))}) )`;
const IN = [...wordsFor("worksFor"), ...wordsFor("tellsEmployer")];

const THERE = `(?:(?:${anyOf(wordsFor("there"))}) )`;
const AS = `${words([...wordsFor("worksAs"), ...wordsFor("tellsTitle")])}${THERE}?(?:\\|+ )?${ARTICLE}?`;
/** Behind the time may stand a title alone: "and from 1998 to 2007 baker at …". */
const OPENS_TITLE = new RegExp(`${AS}|(?<!\\p{L})${ARTICLE}|(?<=\\|) ${ARTICLE}?`, "giu");
/** "was" in "was employed as a cook" */
const BEFORE_AS = new RegExp(`^.*${AS}`, "iu");
const ENDS_TITLE = new RegExp(
  `[,.;:()|]| (?:${anyOf([...IN, ...wordsFor("tellsMore"), ...wordsFor("goesOnAs"), ...wordsFor("ofWorking"), ...wordsFor("there")])})(?![\\p{L}-])|${anyOf(wordsFor("worksFor").filter(isThai))}`,
  "iu",
);
const LONGEST_TITLE = 60;

const CAPITALISED = "\\p{Lu}[^\\s,.;:()|]*";
const LINKS = `(?:(?:${anyOf(wordsFor("endsNoName"))}) ){0,2}`;
const THAI_FIRM = `(?:(?: [^\\s|]+){0,4}? (?:${anyOf(wordsFor("legalForms").filter(isThai))}))`;
const NAME = `(?:${CAPITALISED}(?: ${LINKS}${CAPITALISED}){0,7}|[\\u0e00-\\u0e7f][^\\s|]*${THAI_FIRM}?)`;
/** "in" stands before towns as often. */
const EMPLOYERS = [
  new RegExp(`${words([...wordsFor("opensEmployer"), ...wordsFor("tellsEmployer")])}${ARTICLE}?(?<name>${NAME})`, "gu"),
  new RegExp(`(?<name>${NAME})(?: in ${CAPITALISED})? (?:${anyOf(wordsFor("employed"))})(?!\\p{L})`, "gu"),
  new RegExp(`${words(wordsFor("worksFor"))}${ARTICLE}?(?<name>${NAME})`, "gu"),
];
const OPENS_WITH_ARTICLE = new RegExp(`^${ARTICLE}`, "i");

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
    [...text.matchAll(pattern)].map(({ 0: all, index, groups }) => {
      const given = groups?.name ?? "";
      // "The Anchor" is called so, unless a sentence begins with it.
      const name = index + all.indexOf(given) === 0 ? given.replace(OPENS_WITH_ARTICLE, "") : given;
      return partAt(name, index + all.indexOf(name));
    }),
  ).filter(({ text, at }) => !isPlace(text) && (text.includes(" ") || !isJobTitle(text)) && at !== title?.at);
  const [first] = names;
  const ofTitle = names.filter((name) => title && !SENTENCE_GAP.test(text.slice(...between(title, name))));
  return ofTitle.find(({ text }) => isEmployer(text)) ?? ofTitle[0] ?? first;
}
const between = (one: Part, other: Part): [number, number] =>
  one.at < other.at ? [one.end - 2, other.at + 1] : [Math.max(0, other.end - 2), one.at + 1];

/** "Parcel Pony in Purley" */
function placeBehind(text: string, employer: Part | undefined): Part | undefined {
  const [all = "", town = ""] = (employer && IN_TOWN.exec(text.slice(employer.end))) ?? [];
  return employer && couldBeTown(town) ? partAt(town, employer.end + all.length - town.length) : undefined;
}
const IN_TOWN = new RegExp(`^,? (?:${anyOf(wordsFor("worksFor"))}) (${CAPITALISED}(?: ${CAPITALISED})?)`, "u");

const UNTIL = new RegExp(`(?:${anyOf([...wordsFor("until"), ...wordsFor("tellsEnd")])}) $`, "iu");

const OPENS_WITH_END = new RegExp(`^(?:${anyOf(wordsFor("until"))}) `, "i");
/** "then until 2010" */
const saysEnd = ({ at, period }: FoundPeriod, text: string) =>
  UNTIL.test(text.slice(0, at)) || OPENS_WITH_END.test(period.written);

/** "in 1999, and for twelve years, until 2011" */
function timeIn(
  text: string,
  { since, until }: Known,
): { written: string; isWhole: boolean; parts: Part[] } | undefined {
  const dates = datesIn(text);
  const whole = dates.find(({ isRange, period }) => isRange || lasts(period) || isSince(period.written));
  const partOf = ({ at, end }: { at: number; end: number }) => ({ text: text.slice(at, end), at, end });
  if (whole) return { written: whole.period.written, isWhole: true, parts: [partOf(whole)] };
  const [start] = dates;
  if (!start) return undefined;
  const wholeAs = (written: string) => ({ written, isWhole: true, parts: [partOf(start)] });
  const language = languageOf("stillThere", text);
  if (dates.length === 1 && language) return wholeAs(`${language.since[0]} ${start.period.written}`);
  const end = dates.find(({ at }) => UNTIL.test(text.slice(0, at)));
  if (since && saysEnd(start, text)) return wholeAs(`${since} – ${start.period.end.y}`);
  if (until && dates.length === 1 && end !== start) return wholeAs(`${start.period.written} – ${until}`);
  return end && end !== start
    ? { written: `${start.period.written} – ${end.period.written}`, isWhole: true, parts: [partOf(start), partOf(end)] }
    : { written: start.period.written, isWhole: false, parts: [partOf(start)] };
}

interface Told {
  title: string;
  employer: string;
  place: string;
  written: string;
  isTimeWhole: boolean;
  isWhole: boolean;
  isSure: boolean;
  /** "until the mill closed" */
  aside: string;
  points: string[];
}

const LONGEST_TOLD = 1500;
const DOING = /, (?=\p{Ll}{3,}ing )/u;
const LONG_WORD = /\p{L}{4,}/gu;
const MOST_JOINING = 5;
const SHORTEST_POINT = 12;
/** "and I am still there" */
const LONGEST_ASIDE = 30;
const LONGEST_NOTE = 60;

/** Which language says one of these. */
const languageOf = (which: "stillThere" | "sinceThen", text: string) =>
  PATTERNS.find((patterns) => patterns[which].some((words) => text.toLowerCase().includes(` ${words}`)));

const LINK = new RegExp(`^(?:${anyOf([...wordsFor("and"), ...wordsFor("goesOnAs")])}) `, "i");
const IS_CLAUSE = new RegExp(`^(?:${anyOf(wordsFor("tellsMore"))}) `, "i");

const behindNames = (sentence: string, end: number) =>
  sentence
    .slice(end)
    .replace(ENDS_VERB, "")
    .replace(/^[\s,.;:)|–-]+/, "");
const ENDS_VERB = new RegExp(`^ (?:${anyOf([...wordsFor("ofWorking"), ...wordsFor("there")])})(?!\\p{L})`, "iu");

/** It only adds when or why. */
const isClause = (told: string) => IS_CLAUSE.test(told.replace(LINK, ""));

/** What somebody did, as it stands behind the names and the dates of a job. */
const deedsIn = (told: string): string[] =>
  told.split(DOING).flatMap((part) => {
    const text = part.replace(LINK, "").replace(/\.$/, "");
    return text.length < SHORTEST_POINT || (text.length < LONGEST_ASIDE && languageOf("stillThere", ` ${part}`))
      ? []
      : [`${text.slice(0, 1).toUpperCase()}${text.slice(1)}`];
  });

/** What other sentences say of a job: who rose somewhere names the employer once. */
interface Known {
  employer?: string;
  place?: string;
  /** The year in which the job told before ended, where this one says only its own end. */
  since?: number | null;
  /** The year of the next post there. */
  until?: number | null;
  isUnsure?: boolean;
}

function toldIn(text: string, known: Known = {}): Told {
  const time = timeIn(text, known);
  const bare = datesIn(text).reduce(
    (rest, { at, end }) => `${rest.slice(0, at)}${"|".repeat(end - at)}${rest.slice(end)}`,
    text,
  );
  const title = titleIn(bare);
  const employer = employerIn(bare, title);
  const town = placeBehind(text, employer);
  const named = [title, employer, town, ...(time?.parts ?? [])].flatMap((part) => part ?? []);
  const isEmployed = employer || known.employer || SELF_EMPLOYED.test(title?.text ?? "");
  const isWhole = Boolean(title && isEmployed && time?.isWhole);
  const isSure =
    isWhole && !known.isUnsure && !(employer && IS_IN.test(text.slice(0, employer.at)) && !isEmployer(employer.text));
  let at = 0;
  let aside = "";
  const points = text.split(SENTENCE_GAP).flatMap((sentence) => {
    const [from, to] = [at, at + sentence.length];
    at = to + 1;
    const end = Math.max(from, ...named.filter((part) => part.at >= from && part.at < to).map((part) => part.end));
    // What more than joins the names is worth keeping.
    const joining = named.reduce((rest, part) => rest.replace(part.text, ""), sentence.slice(0, end - from));
    const isTelling = (joining.match(LONG_WORD)?.length ?? 0) > MOST_JOINING;
    if (!isSure || end === from || isTelling) return [sentence];
    const told = behindNames(sentence, end - from);
    if (!isClause(told)) return deedsIn(told);
    if (aside || told.length >= LONGEST_NOTE) return [sentence];
    aside = told.replace(/\.$/, "");
    return [];
  });
  return {
    title: title?.text ?? "",
    employer: employer?.text ?? known.employer ?? "",
    place: employer ? (town?.text ?? "") : (known.place ?? ""),
    written: time?.written ?? "",
    isTimeWhole: time?.isWhole ?? false,
    isWhole,
    isSure,
    aside,
    points,
  };
}

const isNamed = ({ title, employer, written }: Told) => Boolean(title && employer && written);

/** "a small hotel in Deal": it may be a town that no list has. */
const IS_IN = / in $/i;

/** "… bei Okapi. 2005 wurde ich …" */
const sentencesIn = (paragraph: string) =>
  paragraph.split(SENTENCE_GAP).flatMap((text) => text.split(/(?<=\p{Ll}{3}\.) (?=(?:19|20)\d\d \p{Ll})/u));

const NEXT_POST = new RegExp(` (?=(?:${anyOf([...wordsFor("and"), ...wordsFor("opensNextTitle")])}) )`, "giu");
const MOST_LINKS = 12;

/** "From 1991 to 1998 I was a packer at Okapi, and from 1998 to 2007 a driver at Heron." */
function postsApart(sentence: string): string[] {
  if (datesIn(sentence).length < 2) return [sentence];
  for (const { index } of [...sentence.matchAll(NEXT_POST)].slice(0, MOST_LINKS)) {
    const [before, behind] = [sentence.slice(0, index), sentence.slice(index + 1)];
    const next = toldIn(behind);
    if (isNamed(toldIn(before)) && next.title && next.written && (next.employer || next.isTimeWhole))
      return [before, ...postsApart(behind)];
  }
  return [sentence];
}

function yearsOf({ written }: Told): { start: number | null; end: number | null } {
  const [date] = datesIn(written);
  return { start: date?.period.start.y ?? null, end: date?.period.end.y ?? null };
}

/** "Since 2022 I have also been a buddy driver", told by somebody who is still a driver there, is no second job. */
function isAfter(told: Told, above: Told): boolean {
  const [{ start }, { end }] = [yearsOf(told), yearsOf(above)];
  return !above.isTimeWhole || (start !== null && end !== null && end <= start);
}

const OF_LIFE = new RegExp(`(?<![\\p{L}])(?:${anyOf(wordsFor("ofLife"))})(?!\\p{L})`, "iu");

interface Story {
  jobs: Told[];
  /** Birth, moving and hobbies are no work. */
  ofLife: string[];
}

/** "I got my certificate at Leeds College in 1994": who worked there says as what, or from when to when. */
const isOfSchool = ({ title, employer, isTimeWhole }: Told) => !title && !isTimeWhole && isSchool(employer);

/** One job a paragraph, or a sentence where each names one whole; who rose somewhere names the employer once. */
function storyIn(paragraph: string): Story {
  const posts: { text: string; known: Known }[] = [];
  const ofLife: string[] = [];
  for (const text of sentencesIn(paragraph).flatMap(postsApart)) {
    const told = toldIn(text);
    const post = posts.at(-1);
    const above = post && toldIn(post.text, post.known);
    if (OF_LIFE.test(text) && !isNamed(told)) ofLife.push(text);
    else if (!post || !above) posts.push({ text, known: {} });
    else if (isNamed(above) && isNamed(told)) posts.push({ text, known: { since: yearsOf(above).end } });
    else if (isNamed(above) && told.title && !told.employer && told.isTimeWhole && isAfter(told, above)) {
      const { employer, place } = above;
      post.known.until = yearsOf(told).start;
      posts.push({ text, known: { employer, place } });
    } else {
      // "In 2013 I became a supervisor" leaves open how long.
      if (isNamed(above) && told.title && told.written) post.known.isUnsure = true;
      post.text = `${post.text} ${text}`;
    }
  }
  const jobs = posts.map(({ text, known }) => toldIn(text, known));
  const isOnlyLife =
    (ofLife.length > 0 && !jobs.some(({ title, employer }) => title && employer)) || jobs.every(isOfSchool);
  return isOnlyLife ? { jobs: [], ofLife: [paragraph] } : { jobs, ofLife };
}

const SHORTEST_PARAGRAPH = 40;
const isSentence = ({ mark, cells: [cell, ...beside] }: Line) =>
  !mark && !beside.length && (/[.!?]$/.test(cell?.text ?? "") || isThai(cell?.text ?? ""));

/** One whole sentence or several. */
export const isParagraph = (line: Line) => isSentence(line) && wordsOf(line).length > SHORTEST_PARAGRAPH;

interface Paragraph extends Story {
  line: Line;
}

/** "Since then I have been a …" began when the job told before it ended. */
function withEndsBefore(paragraphs: readonly Paragraph[]): Paragraph[] {
  let above = "";
  return paragraphs.map(({ line, jobs, ofLife }) => ({
    line,
    ofLife,
    jobs: jobs.map((job) => {
      const language = languageOf("sinceThen", ` ${wordsOf(line).slice(0, LONGEST_ASIDE)}`);
      const year = datesIn(above)[0]?.period.end.y;
      const isNext = !job.written && job.title && job.employer && language && year;
      above = job.written;
      if (!isNext) return job;
      const time = `${language.since[0]} ${year} `;
      const whole = toldIn(`${time}${wordsOf(line)}`);
      return { ...whole, points: whole.points.map((point) => point.replace(time, "")) };
    }),
  }));
}

/** What is no work first, then the jobs with their names and dates in cells; nothing where the paragraphs tell of few jobs whole. */
export function careerTold(lines: readonly Line[]): Line[] | undefined {
  const isTold = (line: Line) => isSentence(line) && wordsOf(line).length < LONGEST_TOLD;
  if (!lines.every(isTold) || 2 * lines.filter(isParagraph).length <= lines.length) return undefined;
  const told = withEndsBefore(lines.map((line) => ({ line, ...storyIn(wordsOf(line)) })));
  const jobs = told.flatMap(({ jobs }) => jobs);
  const named = jobs.filter(({ title, employer, isWhole }) => isWhole || (title && employer));
  if (2 * named.length <= jobs.filter((job) => job.written || named.includes(job)).length) return undefined;
  return [
    ...told.flatMap(({ line, ofLife }) => ofLife.map((text) => pointOf(line, text, true))),
    ...told.flatMap(({ line, jobs }) => jobs.flatMap((job) => linesOf(line, job))),
  ];
}

const cellsOf = (line: Line, field: Field, text: string): Cell[] =>
  text ? line.cells.map((cell) => ({ ...withText(cell, text), field })) : [];

const pointOf = (line: Line, text: string, isSure: boolean): Line => ({
  ...line,
  mark: BULLET,
  gap: 0,
  cells: cellsOf(line, "points", text),
  isUnsure: !isSure,
});

function linesOf(line: Line, { title, employer, place, written, aside, isSure, points }: Told): Line[] {
  const names = [
    ...cellsOf(line, "title", title),
    ...cellsOf(line, "organisation", employer),
    ...cellsOf(line, "place", place),
  ];
  const cells = [...names, ...cellsOf(line, "dates", written), ...cellsOf(line, "other", aside)];
  const below = points.map((text) => pointOf(line, text, isSure));
  const isJob = title ? employer || written : employer && written;
  return isJob ? [{ ...line, mark: "", cells, opensEntry: true }, ...below] : below;
}
