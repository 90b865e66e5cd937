import type { AtsLayout, AtsSectionKey } from "../contract/ats";
import { damagedThaiIn } from "../reading/lines/thai-signs";
import { contactOnlyAtEdges, emailIn, phoneIn } from "../text/contact";
import { atsWords, linesOf, textOf } from "../text/plain";
import { ATS_HEADINGS, atsSections, headedSections, type SectionMap } from "./headings";

export interface ResumeInput {
  text: string;
  /** Only for a text that came from a PDF. */
  layout?: Partial<AtsLayout> | null;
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
  return {
    raw,
    lines,
    words: atsWords(raw).length,
    sections,
    found: ATS_HEADINGS.map(({ key }) => key).filter((key) => sections[key]?.length),
    headed: headedSections(lines),
    email: emailIn(raw),
    phone: phoneIn(raw),
    skillItems: listItems(sections.skills ?? []),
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
