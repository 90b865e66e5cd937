// Holds a written text against what is known to be true, and names what it says beyond that.

import type { Facts } from "../../evidence/facts";
import { datesIn, type FoundPeriod } from "../../reading/dates";
import type { DateValue } from "../../text/dates";
import type { LanguageCode } from "../../text/language";
import { atsStem, atsTokens } from "../../text/terms";
import { isThai } from "../../text/thai";
import { occupationOf } from "../../trades/occupations";
import { type Mention, mentionsIn, type Skill, skillOf, skillsNamedIn } from "../../trades/skills/vocabulary";
import { figuresIn, inFigures, isSameAmount } from "./figures";
import { type Name, namesIn } from "./names";
import { textsOfFacts } from "./true-texts";

/** Something that a text says and the facts do not. */
export interface Unsupported {
  kind: "figure" | "date" | "skill" | Name["kind"];
  /** In the words of the text. */
  written: string;
}

interface Options {
  /** Of the text, when it is not that of the facts. */
  language?: LanguageCode;
  /** True as well: the posting that a letter answers, the years that the writer counted. */
  alsoTrue?: readonly string[];
}

const knownOfFacts = new WeakMap<Facts, Known>();

/** The figures, dates, employers, titles, schools, certificates and skills of a text that the facts lack. */
export function unsupported(text: string, facts: Facts, { language, alsoTrue = [] }: Options = {}): Unsupported[] {
  const known = knownOfFacts.get(facts) ?? knownFrom(textsOfFacts(facts), facts.language);
  knownOfFacts.set(facts, known);
  return beyond(text, language ?? facts.language, [known, knownFrom(alsoTrue, language ?? facts.language)]);
}

/** The same against a few texts: a line that is worded anew may not borrow the figure of another. */
export function unsupportedBy(
  text: string,
  sources: readonly string[],
  { from, to = from }: { from: LanguageCode; to?: LanguageCode },
): Unsupported[] {
  return beyond(text, to, [knownFrom(sources, from)]);
}

interface Known {
  language: LanguageCode;
  text: string;
  /** All words in their order, one space before and behind each. */
  words: string;
  stems: ReadonlySet<string>;
  amounts: ReadonlySet<string>;
  dates: ReadonlySet<string>;
  skills: ReadonlySet<Skill>;
  occupations: () => unknown[];
}

/** Words that tell a count without being one. */
const COUNTS: readonly [amount: string, told: RegExp][] = [
  ["1", /\b(?:one|once|single|first|einmal|ein|eine[mnrs]?|erste[mnrs]?)\b|หนึ่ง|นึง|แรก/i],
  ["2", /\b(?:both|beiden?)\b|ทั้งคู่/i],
  ["0.5×", /\bhalf\b|hälfte|halbier|\b50 ?%|ครึ่ง/i],
  ["2×", /\b(?:twice|100 ?%)|doppel/i],
  ["50%", /\bhal(?:f|v)|hälfte|halbier|ครึ่ง/i],
  ["25%", /\bquarter\b|viertel\b/i],
  ["75%", /three[- ]quarters|dreiviertel|drei viertel/i],
  ["20%", /\bfifth\b|fünftel/i],
  ["10%", /\btenth\b|zehntel/i],
  ["100", /(?:ละ|กว่า|เกือบ|ราว)ร้อย(?!ละ)/],
  ["24", /round[- ]the[- ]clock|rund[- ]um[- ]die[- ]uhr/i],
];
/** Claims that need no name, each in all its languages. */
const CREDENTIALS = [
  /certifi\w*|zertifi\w*|(?:gesellen|meister)brief|ใบรับรอง|การรับรอง/i,
  /licen[sc]es?\b|führerschein|fahrerlaubnis|lizenz\b|ใบขับขี่|ใบอนุญาต/i,
  /licensed|chartered|lizenziert|zulassung|zugelassen/i,
  /doctorate|\bph\.?d\b|promoviert\w*|\bdr\.|ปริญญาเอก|ดุษฎีบัณฑิต/i,
];

/** "With 3 others" is in a team of four. */
const WITH_OTHERS =
  /(?<!\p{L})(?:with|mit) (?:(?:\p{L}+ )?(\d{1,2})|an?|my|one|eine[mr]|meine[mr])(?= (?:\p{L}+ )?(?:other|more|colleague|co-?worker|friend|people|ander|weiter|kolleg|freund|leute))/giu;
const ALL_TOGETHER =
  /(?<!\p{L})(?:(?:team|group|crew) (?:of|von|aus) (?:\p{L}+ )?(\d{1,2})(?!\d)|zu (?:(zweit)|(dritt)|(viert)|(fünft))(?!\p{L})|(?<!\d)(\d{1,2})(?=köpfig))/giu;
function companyIn(text: string): string[] {
  const said = inFigures(text);
  const others = [...said.matchAll(WITH_OTHERS)].map(([, many]) => Number(many ?? 1) + 1);
  const all = [...said.matchAll(ALL_TOGETHER)].flatMap(([, many, ...together]) => {
    const told = Number(many ?? together.at(-1)) || together.findIndex(Boolean) + 2;
    return [told, told - 1];
  });
  return [...others, ...all].map(String);
}

const wordsOf = (text: string) => ` ${atsTokens(text).join(" ")} `;
const dateKey = ({ y, m }: DateValue) => (m ? `${m}/${y}` : String(y));
const endsOf = ({ period }: FoundPeriod) => [period.start, period.end].filter(({ present }) => !present);

function without(text: string, dates: readonly FoundPeriod[]): string {
  const starts = [0, ...dates.map(({ end }) => end)];
  return starts.map((start, at) => text.slice(start, dates[at]?.at)).join("; ");
}

/** "ปี 65" is 2565, but "2 ปี 10 เดือน" is a time. */
const SHORT_THAI_YEAR = /(?<=(?<!\d ?)(?:ปี|พ\.ศ\.) ?(?:\d{2,4} ?(?:-|–|ถึง) ?(?:ปี ?)?)?)\d{2}(?!\d| ?(?:วัน|เดือน|คน|%))/g;
/** "Im Sommer 22", "since '08" */
const SHORT_YEAR =
  /(?<=\b(?:sommer|winter|herbst|frühjahr|frühling|summer|spring|autumn) |(?<![\p{L}\d])['’])\d\d(?![.,:]?\d|\p{L}| ?%)/giu;
const CENTURY_TURN = 50;
const withWholeYears = (text: string) =>
  text
    .replace(SHORT_THAI_YEAR, "25$&")
    .replace(SHORT_YEAR, (year) => (Number(year) < CENTURY_TURN ? `20${year}` : `19${year}`));

/** The figures alone are left to count. */
export function withoutDates(text: string): string {
  const whole = withWholeYears(text);
  return without(whole, datesIn(whole));
}

function knownFrom(texts: readonly string[], language: LanguageCode): Known {
  const text = withWholeYears(texts.join("\n"));
  const found = datesIn(text);
  const dates = found.flatMap(endsOf);
  // A month's number is no figure, but "2000" may be a count.
  const withMonths = found.filter((date) => endsOf(date).some(({ m }) => m));
  const amounts = figuresIn(without(text, withMonths)).map(({ amount }) => amount);
  return {
    language,
    text,
    words: wordsOf(text),
    stems: new Set(atsTokens(text).map(atsStem)),
    amounts: new Set([
      ...amounts,
      ...COUNTS.flatMap(([amount, told]) => (told.test(text) ? amount : [])),
      ...companyIn(text),
    ]),
    dates: new Set([...dates.map(dateKey), ...dates.map(({ y }) => String(y)), ...amounts]),
    skills: new Set(skillsNamedIn(text)),
    occupations: () => texts.map(occupationOf),
  };
}

/** "Trained 25 managers" shows training, though it does not name it. */
function shows({ skills, stems }: Known, skill: Skill): boolean {
  const isShown = (spelling: string) => {
    const words = atsTokens(spelling);
    return words.length > 0 && words.every((word) => stems.has(atsStem(word)));
  };
  return skills.has(skill) || skill.spellings.some(isShown);
}

/** "ดูแลแผล" tells of work, as "cared for wounds" does, and names no skill. */
const tellsWork = ({ written, skill }: Mention) => isThai(written) && !skill.names.th.includes(written);

function holds(known: Known, { written, kind }: Name, language: LanguageCode): boolean {
  const has = (name: string) => known.words.includes(wordsOf(name)) || known.text.includes(name);
  const skill = skillOf(written);
  if (has(written) || (skill && shows(known, skill))) return true;
  // A title has other words in another language, but is the same work.
  if (kind === "title" && language !== known.language) {
    const occupation = occupationOf(written);
    return !occupation || known.occupations().includes(occupation);
  }
  return kind !== "school" && written.includes(" of ") && written.split(" of ").every(has);
}

function beyond(written: string, language: LanguageCode, sources: readonly Known[]): Unsupported[] {
  const text = withWholeYears(written);
  const lacks = (isKnown: (known: Known) => boolean) => !sources.some(isKnown);
  const dates = datesIn(text);
  const found: Unsupported[] = [
    ...dates
      .filter((date) => endsOf(date).some((end) => lacks((known) => known.dates.has(dateKey(end)))))
      .map(({ period }) => ({ kind: "date" as const, written: period.written })),
    ...figuresIn(without(text, dates))
      .filter(({ amount }) => lacks(({ amounts }) => [...amounts].some((one) => isSameAmount(one, amount))))
      .map(({ written }) => ({ kind: "figure" as const, written })),
    ...mentionsIn(text)
      .filter((mention) => !tellsWork(mention) && lacks((known) => shows(known, mention.skill)))
      .map(({ written }) => ({ kind: "skill" as const, written })),
    ...namesIn(text, language).filter((name) => lacks((known) => holds(known, name, language))),
    ...CREDENTIALS.filter((claim) => lacks((known) => claim.test(known.text)))
      .flatMap((claim) => claim.exec(text) ?? [])
      .map((written) => ({ kind: "certificate" as const, written })),
  ];
  const named = new Set<string>();
  return found.filter(({ written }) => !named.has(written) && named.add(written));
}
