// A page that was edited by hand, taken back into its document. What was not touched keeps its form and its design.

import type { CvRecord, CvSectionKey, EntryItem, ResumeDoc, ResumeSection } from "../contract/resume";
import { cvOfDoc } from "../resume/cv-of-document";
import { CV_HEADINGS, cvHeading } from "../resume/cv-page";
import { drawableDoc } from "../resume/drawable";
import { withEntryLines } from "../resume/entry-lines";
import { extractCvFromHtml, type HtmlPart } from "../resume/read-cv-page";
import { isSameDoc } from "../resume/same-doc";
import { isShown } from "../resume/sections";
import { writtenSection } from "../resume/written-section";
import { wordsIn } from "../text/words";
import { plainTextOf } from "./document";

type Field = Exclude<keyof CvRecord, "name" | "headline" | "labels" | "skillGroups" | "tools">;
type Items<Of extends Field> = NonNullable<CvRecord[Of]>;

const cvOf = (doc: ResumeDoc, sections: ResumeSection[]) => cvOfDoc(drawableDoc({ ...doc, sections }));
const typed = (texts: readonly string[]) => texts.filter((text) => text.trim());

/** A section with other texts, in its own form where that can hold them. */
function withTexts(section: ResumeSection, texts: readonly string[]): ResumeSection {
  const items = typed(texts);
  if (section.type === "text" || section.type === "list" || section.type === "contact") return { ...section, items };
  if (section.type !== "pairs" || section.role === "contact") {
    const { id, title, role, column } = section;
    const type = role === "contact" ? "contact" : ["tags", "levels"].includes(section.type) ? "tags" : "list";
    return { id, title, role, column, type, items };
  }
  const pairs = items.map((text) => {
    const [label = "", ...value] = text.split(": ");
    return value.length ? { label, value: value.join(": ") } : { label: "", value: text };
  });
  return { ...section, items: pairs };
}

const withEntries = ({ id, title, role, column }: ResumeSection, items: EntryItem[]): ResumeSection => ({
  id,
  title,
  role,
  column,
  type: "entries",
  items: items.map((entry) => withEntryLines(entry, typed(entry.lines))),
});

/** The page shows employer, place and more as one text; the place stays apart while that text is as it was. */
function placeIn(text: string, shown: string | undefined, entry: EntryItem | undefined) {
  return entry && text === shown ? entry : { org: text, location: "", dates: "", lines: [] };
}

/** Counted as on the page, which leaves out the empty ones. */
function entryAt(section: ResumeSection, at: number): EntryItem | undefined {
  const written = writtenSection(section);
  return written.type === "entries" ? written.items[at] : undefined;
}

const BLANK: EntryItem = { title: "", org: "", location: "", dates: "", lines: [] };

const headOf = ({ title, company, location, dates }: Items<"experience">[number]) =>
  evened([title, company, location, dates]);

/** How each field of the plain record goes back into a section. `shown` is what the page showed of that section. */
const WRITERS: { [Of in Field]: (section: ResumeSection, items: Items<Of>, shown: Items<Of>) => ResumeSection } = {
  contact: (section, line) => withTexts(section, line.split(" | ")),
  profile: (section, text) => withTexts(section, text.split("\n")),
  highlights: withTexts,
  coreSkills: withTexts,
  certifications: withTexts,
  languages: withTexts,
  experience: (section, roles, shown) =>
    withEntries(
      section,
      roles.map((role, at) => {
        // The page may show a head in other words than its fields have, which hold while nobody changes these.
        const same = shown.findIndex((one) => headOf(one) === headOf(role));
        const isRetitled = same < 0 && roles.length === shown.length;
        const entry = entryAt(section, isRetitled ? at : same) ?? BLANK;
        const { written, ...own } = entry;
        const { title, company: org, location, dates, bullets } = role;
        return withEntryLines(same < 0 ? { ...own, title, org, location, dates } : entry, bullets);
      }),
    ),
  education: (section, rows, shown) =>
    withEntries(
      section,
      rows.map(({ title, org, dates }, at) => ({
        ...placeIn(org, shown[at]?.org, entryAt(section, at)),
        title,
        dates,
      })),
    ),
  projects(section, projects, shown) {
    const [only, second] = projects;
    if (section.type !== "entries" && only && !second && !only.desc)
      return { ...withTexts(section, only.bullets), title: only.name };
    return withEntries(
      section,
      projects.map(({ name, desc, bullets }, at) =>
        withEntryLines({ ...placeIn(desc, shown[at]?.desc, entryAt(section, at)), title: name }, bullets),
      ),
    );
  },
};

const NOTHING: { [Of in Field]: Items<Of> } = {
  contact: "",
  profile: "",
  highlights: [],
  coreSkills: [],
  certifications: [],
  languages: [],
  experience: [],
  education: [],
  projects: [],
};

/** Blanks and line ends do not survive a page. */
const evened = (value: unknown) => JSON.stringify(value).replace(/\\n|\s/g, "");

/** Several sections may show in one field. Each gets its own items back while their number is the same. */
function withField<Of extends Field>(doc: ResumeDoc, field: Of, read: Partial<typeof NOTHING>): ResumeDoc {
  const itemsIn = (cv: Partial<typeof NOTHING>): Items<Of> => cv[field] ?? NOTHING[field];
  const shownOf = (section: ResumeSection) => itemsIn(cvOf(doc, [section]));
  const [edited, before] = [itemsIn(read), itemsIn(cvOf(doc, doc.sections))];
  const own = doc.sections.filter((section) => shownOf(section).length);
  if (evened(edited) === evened(before)) return doc;

  const isOneEach = typeof edited !== "string" && edited.length === before.length;
  let taken = 0;
  const sections = doc.sections.flatMap((section) => {
    if (!own.includes(section)) return section;
    const shown = shownOf(section);
    const [from, to] = [taken, isOneEach ? taken + shown.length : edited.length];
    taken = to;
    // A piece of a text is a text, and of a list a list; the compiler cannot follow that through `Of`.
    const items = edited.slice(from, to) as Items<Of>;
    if (evened(items) === evened(shown)) return section;
    return items.length ? WRITERS[field](section, items, shown) : [];
  });
  return { ...doc, sections };
}

const FIELDS = Object.keys(WRITERS).filter((key): key is Field => key in NOTHING);
const KEYS = Object.keys(CV_HEADINGS).filter((key): key is CvSectionKey => key in CV_HEADINGS);

/** A heading may have been edited too: while none was removed, its place tells which it is. */
function labelsIn(page: HtmlPart, cv: CvRecord): NonNullable<CvRecord["labels"]> {
  const headings = [...page.querySelectorAll("h2")].map(({ textContent }) => textContent?.trim() ?? "");
  const before = keysShownBy(cv);
  return Object.fromEntries(
    before.map((key, at) => [key, (headings.length === before.length && headings[at]) || cvHeading(cv, key)]),
  );
}

function keysShownBy(cv: CvRecord): CvSectionKey[] {
  const { profile, highlights, coreSkills, experience, projects, tools, education, certifications, languages } = cv;
  const learnt = education?.length ? education : certifications;
  const parts = {
    summary: profile,
    highlights,
    competencies: coreSkills,
    experience,
    projects,
    tools,
    education: learnt,
    languages,
  };
  return KEYS.filter((key) => parts[key]?.length);
}

const countsIn = (text: string) => {
  const counts = new Map<string, number>();
  for (const word of wordsIn(text)) counts.set(word, (counts.get(word) ?? 0) + 1);
  return counts;
};

/** The words that came to stand in the second of two texts, and how often. */
function addedWords(before: string, after: string): Map<string, number> {
  const known = countsIn(before);
  const added = [...countsIn(after)].map(([word, count]) => [word, count - (known.get(word) ?? 0)] as const);
  return new Map(added.filter(([, count]) => count > 0));
}

const bodyText = (page: HtmlPart) => page.querySelector("body")?.textContent ?? "";

/**
 * `untouched`: the document's page before the edit. What reads as it does there was not edited, though the page may show
 * it in other fields than the document has. `lost`: words of the page that have no place in the document, as those typed
 * between two sections.
 */
export function withHandEdit(
  start: ResumeDoc,
  page: HtmlPart,
  untouched: HtmlPart,
): { doc: ResumeDoc; lost: string[] } | undefined {
  const cv = cvOf(start, start.sections);
  const labels = labelsIn(page, cv);
  const read = extractCvFromHtml(page, labels);
  if (!read) return undefined;

  const readBefore = extractCvFromHtml(untouched, labelsIn(untouched, cv));
  const isEdited = (field: Field) => evened(read[field] ?? null) !== evened(readBefore?.[field] ?? null);
  const edited = FIELDS.filter(isEdited).reduce((doc, field) => withField(doc, field, read), start);
  const renamed = new Map(KEYS.map((key) => [cv.labels?.[key], labels[key]]));
  const sections = edited.sections.map((section) => {
    const title = isShown(section) && renamed.get(section.title);
    return title && title !== section.title ? { ...section, title } : section;
  });
  const identity = { ...start.identity, name: read.name ?? "", headline: read.headline ?? "" };
  const doc = { ...edited, identity, sections };
  const textOf = (one: ResumeDoc, names: typeof labels) => [plainTextOf(one), ...Object.values(names)].join("\n");
  const kept = addedWords(textOf(start, labelsIn(untouched, cv)), textOf(doc, labels));
  const written = addedWords(bodyText(untouched), bodyText(page));
  const lost = [...written].filter(([word, count]) => count > (kept.get(word) ?? 0)).map(([word]) => word);
  return { doc: isSameDoc(doc, start) ? start : doc, lost };
}
