import type { EntryItem, ResumeSection } from "../contract/resume";
import { sentencesIn } from "../text/words";

interface EntryHead {
  /** The field that stands in bold; none where nobody has written any. */
  key: "title" | "org" | "location" | null;
  title: string;
  /** What stands in the smaller line below it. */
  below: string[];
  dates: string;
}

/** By it a head knows whether somebody has changed it. */
export const headKeyOf = ({ title, org, location, dates }: Omit<EntryItem, "lines">) =>
  [title, org, location, dates].join("\n");

/** The fields of a head as every page and file prints them: in its owner's own words until somebody changes one. */
export function printedFields(
  entry: Omit<EntryItem, "lines">,
): Pick<EntryItem, "title" | "org" | "location" | "dates"> {
  const { title, org, location, dates, written } = entry;
  return written && written.of === headKeyOf(entry)
    ? { title: written.title, org: written.below, location: "", dates: written.dates }
    : { title, org, location, dates };
}

/** Of a school there is often nothing but its name: what there is takes the place of the title. */
export function entryHead(entry: Omit<EntryItem, "lines">): EntryHead {
  const { dates, ...fields } = printedFields(entry);
  const [key = null, ...others] = (["title", "org", "location"] as const).filter((field) => fields[field].trim());
  return { key, title: key ? fields[key] : "", below: others.map((field) => fields[field]), dates };
}

const ENDS_SENTENCE = /(?: \S+){4}[.!?]$/;

/** "Trustee of a small garden since 2024." */
export const isRemark = (head: string) => sentencesIn(head).length > 1 || ENDS_SENTENCE.test(head);

const isLone = (entry: EntryItem) => !entryHead(entry).below.length && !entry.lines.some((line) => line.trim());

/**
 * Bold sets a title off from what stands below it. A time at home among jobs, a remark, and the lines of a section that has
 * nothing but lines are no titles.
 */
export function isPlainHead(entry: EntryItem, { role, items }: Extract<ResumeSection, { type: "entries" }>): boolean {
  const { title, below } = entryHead(entry);
  return !below.length && (isRemark(title) || (isLone(entry) && (role === "experience" || items.every(isLone))));
}
