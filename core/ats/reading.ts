import type { AtsLayout, AtsSectionKey } from "../contract/ats";
import type { Print } from "../contract/print";
import { damagedThaiIn } from "../reading/lines/thai-signs";
import { readResume as readCareer } from "../reading/read";
import type { Reading as Career, Entry } from "../reading/reading";
import { isInOwnWords } from "../reading/sections/heading-words";
import { contactOnlyAtEdges, emailIn, phoneIn } from "../text/contact";
import { atsWords, linesOf, textOf } from "../text/plain";
import { ATS_HEADINGS, atsSections, headedSections, type SectionMap, sectionOfKind } from "./headings";
import { type RangeStyle, rangeStyle } from "./range-style";
import { deedsTold, jobsTold, skillsListed, skillsTold } from "./told";

export interface ResumeInput {
  text: string;
  /** Only for a text that came from a PDF. */
  layout?: Partial<AtsLayout> | null;
  /** Of a PDF: where its words stand. What the résumé says is read from it. */
  print?: Print | null | undefined;
}

/** What the checks and the parse map both look at, taken from the text once. */
export interface Reading {
  raw: string;
  lines: string[];
  words: number;
  sections: SectionMap;
  /** The sections that hold at least one line. */
  found: AtsSectionKey[];
  /** The sections that have a heading, whatever follows it. */
  headed: ReadonlySet<AtsSectionKey>;
  email: string | null;
  phone: string | null;
  /** What it says, read as the profile is. Whatever is counted or named comes from here; the rest is about the file. */
  career: Career;
  jobs: Entry[];
  ranges: RangeStyle;
  /** What is told under the jobs, a statement each. */
  deeds: string[];
  skillItems: string[];
  layout: AtsLayout | null;
  /** A word that shows that Thai text came out wrong, or "". */
  damagedThai: string;
  contactOnlyAtEdges: boolean;
}

/** Layout records made elsewhere may lack counters; what was not counted was not found. */
const NOTHING_FOUND: AtsLayout = {
  pages: 0,
  emptyPages: 0,
  columnPages: 0,
  tableLines: 0,
  headerFooterLines: [],
  privateGlyphs: 0,
  iconFonts: 0,
  chars: 0,
};

export function readResume(input: ResumeInput): Reading {
  const raw = textOf(input.text);
  const lines = linesOf(raw);
  const sections = atsSections(lines);
  const layout = input.layout ? { ...NOTHING_FOUND, ...input.layout } : null;
  const career = readCareer(input.print?.length ? input.print : raw);
  const usual = career.headings.filter(({ text }) => !isInOwnWords(text));
  const jobs = jobsTold(career);
  const entries = [career, ...career.sections].flatMap((one) =>
    "entries" in one ? one.entries : [...one.roles, ...one.education],
  );
  return {
    raw,
    lines,
    words: atsWords(raw).length,
    sections,
    found: ATS_HEADINGS.map(({ key }) => key).filter((key) => sections[key]?.length),
    headed: new Set([...headedSections(lines), ...usual.flatMap(({ kind }) => sectionOfKind(kind) ?? [])]),
    // A narrow column breaks long addresses; who reads the page sees it whole.
    email: emailIn(raw) ?? career.person.details.find(({ kind }) => kind === "email")?.text ?? null,
    phone: phoneIn(raw),
    career,
    jobs,
    ranges: rangeStyle(
      raw,
      entries.flatMap(({ period }) => period ?? []),
    ),
    deeds: deedsTold(career),
    skillItems: skillsListed(career).length ? skillsTold(career) : [],
    layout,
    damagedThai: damagedThaiIn(raw),
    contactOnlyAtEdges: layout !== null && contactOnlyAtEdges(lines, layout.headerFooterLines),
  };
}

const ITEM_BREAK = /[,;|•·▪\n]|\s{3,}|\s[-–]\s/;

/** The entries of a section that lists things, however they are separated. */
export function listItems(lines: readonly string[]): string[] {
  return lines
    .join(", ")
    .split(ITEM_BREAK)
    .map((item) => item.trim())
    .filter((item) => item.length >= 2 && item.length <= 40);
}
