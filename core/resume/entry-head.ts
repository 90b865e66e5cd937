import type { EntryItem } from "../contract/resume";

interface EntryHead {
  /** The field that stands in bold; none where nobody has written any. */
  key: "title" | "org" | "location" | null;
  title: string;
  /** What stands in the smaller line below it. */
  below: string[];
}

/** Of a school there is often nothing but its name: what there is takes the place of the title. */
export function entryHead({ title, org, location }: Pick<EntryItem, "title" | "org" | "location">): EntryHead {
  const fields = { title, org, location };
  const [key = null, ...others] = (["title", "org", "location"] as const).filter((field) => fields[field].trim());
  return { key, title: key ? fields[key] : "", below: others.map((field) => fields[field]) };
}
