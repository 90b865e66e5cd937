/*
 * Cuts a text into groups of lines, each under the heading that opened it, and tells bullets from
 * other lines. zmBuilderGroups asks zmBuilderHeading about each line: a known heading starts a new
 * group, and anything else joins the group opened last. The bullet helpers work on single lines
 * and keep no state.
 */
import { atsHeadingOf } from "../../ats/headings";
import { linesOf } from "../../text/plain";

/** The headings beyond those that hiring software knows, by their role. */
// biome-ignore format: lists to read
const EXTRA_HEADINGS = {
  contact: ["contact", "contact details", "contact information", "kontaktdaten"],
  results: ["achievements", "awards", "honors", "honours", "auszeichnungen", "erfolge"],
  skills: ["technologies", "technology", "tech stack", "technical skills", "technologien", "kenntnisse"],
  links: ["links", "websites", "online profiles", "profile links", "links & profiles"],
  interests: ["interests", "hobbies", "hobbys"],
  references: ["references", "referenzen"],
  other: [
    "volunteer experience", "volunteering", "ehrenamt", "ehrenamtliche tätigkeit", "publications", "publikationen",
    "patents", "patente", "professional development", "courses", "kurse", "additional information",
    "weitere informationen",
  ],
};

/**
 * Turned round from role to text, so that a line finds its role in one lookup. The texts must be
 * lower case, because the line is lowered before it is looked up.
 */
export const ZM_BUILDER_EXTRA_HEADINGS: ReadonlyMap<string, string> = new Map(
  Object.entries(EXTRA_HEADINGS).flatMap(([role, texts]) => texts.map((text) => [text, role] as const)),
);

export interface Group {
  role: string;
  title: string;
  lines: string[];
}

export function zmBuilderHeading(line: string): Omit<Group, "lines"> | undefined {
  const title = line.trim();
  const role =
    atsHeadingOf(line) ?? ZM_BUILDER_EXTRA_HEADINGS.get(title.toLowerCase().replace(/(?<![:\s])[:\s]+$/, ""));
  return role ? { role, title } : undefined;
}

/** The lines under their headings. The first group is what stands before any. */
export function zmBuilderGroups(text: string): [header: Group, ...others: Group[]] {
  const groups: [Group, ...Group[]] = [{ role: "header", title: "", lines: [] }];
  for (const line of linesOf(text)) {
    const heading = zmBuilderHeading(line);
    // A heading that comes twice opens two groups, and one with nothing under it stays without
    // lines.
    if (heading) groups.push({ ...heading, lines: [] });
    else groups.at(-1)?.lines.push(line);
  }
  return groups;
}

const BULLET = /^\s*[-–—•▪◾●*·‣]/;

export const zmBuilderIsBullet = (line: string) => BULLET.test(line);

export const zmBuilderCleanBullet = (line: string) => line.replace(BULLET, "").trim();

export const withoutBullets = (lines: readonly string[]) => lines.map(zmBuilderCleanBullet).filter(Boolean);

/** Short, and no sentence: a headline, a job's title, an employer. */
export const isTitleLike = (line: string) => line.length <= LONGEST_TITLE && !/[.!?]$/.test(line);

const LONGEST_TITLE = 90;
