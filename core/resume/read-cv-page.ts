import type { CvRecord, CvSectionKey } from "../contract/resume";

/** What the reader needs of a parsed page: the browser's document has it, and so have the parsers of a server. */
export interface HtmlPart {
  textContent: string | null;
  querySelector(selector: string): HtmlPart | null;
  querySelectorAll(selector: string): Iterable<HtmlPart>;
}

const textOf = (part: HtmlPart | null) => part?.textContent?.trim() ?? "";
const textIn = (part: HtmlPart, selector: string) => textOf(part.querySelector(selector));
const split = (text: string, separator: string) =>
  text
    .split(separator)
    .map((item) => item.trim())
    .filter(Boolean);

/** Editing by hand joins sentences: a full stop between a small and a capital letter gets its space back. */
const spaced = (text: string) => text.replace(/([a-z])\.(?=[A-Z])/g, "$1. ");

const itemsOf = (part: HtmlPart) => [...part.querySelectorAll("li")].map((item) => spaced(textOf(item)));
/** The Enter key makes a second paragraph of the same kind. */
const paragraphsIn = (part: HtmlPart, selector: string) =>
  [...part.querySelectorAll(selector)].map(textOf).filter(Boolean);
const tagsOf = (part: HtmlPart) => paragraphsIn(part, ".tags").flatMap((text) => split(text, "•"));

function competencies(section: HtmlPart): CvRecord {
  const groups = [...section.querySelectorAll(".sgrp")];
  if (!groups.length) return { coreSkills: tagsOf(section) };
  return { skillGroups: groups.map((group) => ({ group: textIn(group, ".sglabel"), items: tagsOf(group) })) };
}

/** The page has a bar between employer and place. People type one too, or a place into the employer's text. */
function role(entry: HtmlPart) {
  const [company = "", ...place] = textIn(entry, ".co").split("|");
  return {
    title: textIn(entry, ".rtitle"),
    company: company.trim(),
    location: [...place, ...textIn(entry, ".loc").split("|")]
      .map((part) => part.trim())
      .filter(Boolean)
      .join(", "),
    dates: textIn(entry, ".dt"),
    bullets: itemsOf(entry),
  };
}

/** The first may go by the section's heading. */
function projects(section: HtmlPart): CvRecord {
  const entries = [...section.querySelectorAll(".role")];
  return { projects: entries.map((entry, at) => project(entry, at ? "" : textIn(section, "h2"))) };
}

function project(entry: HtmlPart, heading: string) {
  return {
    name: entry.querySelector(".rtitle") ? textIn(entry, ".rtitle") : heading,
    desc: spaced(textIn(entry, ".pdesc")),
    technologies: split(textIn(entry, ".ptech").replace(/^technologies:\s*/i, ""), ","),
    bullets: itemsOf(entry),
  };
}

function educationRow(row: HtmlPart) {
  const [title = "", ...org] = textIn(row, ".co").split(" — ");
  return { title: title.trim(), org: org.join(" — ").trim(), dates: textIn(row, ".dt") };
}

type Reader = readonly [key: CvSectionKey, heading: (text: string) => boolean, read: (section: HtmlPart) => CvRecord];

/** A section may be several of these; a later one of the same kind replaces the earlier. */
const READERS: readonly Reader[] = [
  [
    "summary",
    (text) => text.includes("summary"),
    (section) => ({ profile: paragraphsIn(section, ".profile, p").join("\n") }),
  ],
  ["highlights", (text) => text.includes("highlights"), (section) => ({ highlights: itemsOf(section) })],
  [
    "competencies",
    (text) => text.includes("competencies") || (text.includes("skills") && !text.includes("tools")),
    competencies,
  ],
  [
    "experience",
    (text) => text.includes("experience"),
    (section) => ({ experience: [...section.querySelectorAll(".role")].map(role) }),
  ],
  ["projects", (text) => text.includes("project"), projects],
  ["tools", (text) => text.includes("tools"), (section) => ({ tools: tagsOf(section) })],
  [
    "education",
    (text) => /education|certif/.test(text),
    (section) => ({
      education: [...section.querySelectorAll(".erow")].map(educationRow),
      certifications: [...section.querySelectorAll(".certs li")].map(textOf),
    }),
  ],
  ["languages", (text) => text.includes("language"), (section) => ({ languages: tagsOf(section) })],
];

/**
 * The record in a résumé page, also after it was edited by hand; nothing without a name and a summary. The labels of
 * the record it was made from tell its sections apart in any language.
 */
export function extractCvFromHtml(html: HtmlPart, labels: CvRecord["labels"] = {}): CvRecord | null {
  const page = html.querySelector(".page") ?? html.querySelector("body");
  if (!page) return null;
  const cv: CvRecord = {
    name: textIn(page, ".name"),
    headline: textIn(page, ".headline"),
    contact: textIn(page, ".contact").replaceAll("\u00a0", " "),
  };
  for (const section of page.querySelectorAll("section")) {
    const heading = textIn(section, "h2").toLowerCase();
    const labelled = READERS.filter(([key]) => labels[key]?.trim().toLowerCase() === heading);
    const readers = labelled.length ? labelled : READERS.filter(([, fits]) => fits(heading));
    for (const [, , read] of readers) Object.assign(cv, read(section));
  }
  if (Object.keys(labels).length) cv.labels = labels;
  return cv.name || cv.profile ? cv : null;
}
