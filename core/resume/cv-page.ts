/*
 * Prints the plain record as a complete HTML page with its styles inside. `cvPage` goes through
 * `SECTIONS` in order and asks each content function for its markup; an empty string means that
 * there is nothing to show, and the heading is left out too. Texts pass through `rtEsc` once, in
 * `element`, in `bullets` or in the page frame, so the helpers expect plain text and give back
 * markup. Class names tie the markup to the style sheet.
 */
import type { CvRecord, CvSectionKey } from "../contract/resume";
import { rtEsc } from "../text/html";

/**
 * The headings for a record that brings none of its own. The type asks for one for every key.
 */
export const CV_HEADINGS: Readonly<Record<CvSectionKey, string>> = {
  summary: "Professional Summary",
  highlights: "Selected Highlights",
  competencies: "Core Competencies",
  experience: "Experience",
  projects: "Projects",
  tools: "Tools & Technologies",
  education: "Education / Certifications",
  languages: "Languages",
};

/**
 * An empty label counts as none, hence `||` and not `??`.
 */
export const cvHeading = ({ labels }: CvRecord, key: CvSectionKey) => labels?.[key] || CV_HEADINGS[key];

/** A section of the person's own stands among the projects under its title; as their heading it is said once. */
export function projectsShown(cv: CvRecord): NonNullable<CvRecord["projects"]> {
  const heading = cvHeading(cv, "projects");
  return (cv.projects ?? []).map((project, at) =>
    !at && project.name === heading ? { ...project, name: "" } : project,
  );
}

/**
 * Browsers choose a font for each character, so Thai letters that the first font lacks can come
 * from the second.
 */
const FONTS = `font-family:"Source Sans 3","Noto Sans Thai","Segoe UI",Arial,sans-serif`;

/** Word processors open this page too. They know no flex layout, few selectors and short forms, and no inherited font. */
const STYLE = `@page{size:A4;margin:18mm}
body{margin:0;background:#fff;color:#374151;${FONTS};font-size:10.5pt}
.page{line-height:1.45;max-width:210mm;box-sizing:border-box;margin:0 auto;padding:18mm}
p{margin-top:0;margin-bottom:0}
h1{margin:0;${FONTS};font-size:26pt;line-height:1.1;color:#111827;text-align:center}
p.headline{margin-top:1.5mm;text-align:center}
p.contact{margin-top:1.5mm;padding-bottom:4mm;border-bottom:1pt solid #b45309;font-size:9.5pt;color:#6b7280;text-align:center}
h2{margin-top:6mm;margin-bottom:2.5mm;padding-bottom:1mm;border-bottom:0.75pt solid #e5e7eb;${FONTS};font-size:12pt;letter-spacing:0.06em;text-transform:uppercase;color:#111827;break-after:avoid}
h3{margin-top:4mm;margin-bottom:0;${FONTS};font-size:10.5pt;color:#111827}
ul{margin:1mm 0 0;padding-left:5mm}
li::marker{color:#b45309}
.role{break-inside:avoid}
.sglabel,.erow .co{font-weight:600;color:#111827}
.rmeta,.erow{display:flex;justify-content:space-between;gap:6mm}
.rmeta>.apart,.erow>.apart{display:none}
.loc,.dt{color:#6b7280}
.dt{white-space:nowrap}
.pdesc{font-style:italic}
.sgrp{display:grid;grid-template-columns:42mm 1fr;margin-bottom:1.5mm}
@media print{.page{padding:0}}`;

/** A list without its blank items. */
export const filled = (items: readonly string[] | undefined) => (items ?? []).filter((item) => item.trim());

/**
 * Blank text gives an empty string and no empty element; the check for empty sections in `cvPage`
 * depends on that. Markup must not be passed as text, or it would be escaped and shown as code.
 */
const element = (tag: string, className: string, text: string | undefined) =>
  text?.trim() ? `<${tag} class="${className}">${rtEsc(text)}</${tag}>` : "";

const bullets = (items: readonly string[] | undefined) => {
  // Blank items are dropped before the list is built, so a list of nothing but blanks yields no
  // `ul` at all.
  const lines = filled(items).map((item) => `<li>${rtEsc(item)}</li>`);
  return lines.length ? `<ul>${lines.join("")}</ul>` : "";
};

/** Where the dates cannot stand at the end of their line, a dot keeps them from running into the words before. */
const datesOf = (dates: string) => dates.trim() && `<span class="apart"> · </span>${element("span", "dt", dates)}`;

/**
 * The reader parts the tags at this dot again, so the two have to agree on it.
 */
const tags = (items: readonly string[] | undefined) => element("p", "tags", filled(items).join(" • "));

function competencies({ skillGroups, coreSkills }: CvRecord): string {
  // Groups take precedence: as soon as there is one, `coreSkills` is not printed.
  if (!skillGroups?.length) return tags(coreSkills);
  return skillGroups
    .map(({ group, items }) => `<div class="sgrp">${element("span", "sglabel", group)}${tags(items)}</div>`)
    .join("");
}

function experience({ experience: roles = [] }: CvRecord): string {
  return roles
    .map(({ title, company, location, dates, bullets: lines }) => {
      // The bar belongs to the location and goes away with it. The outer span stays even when it
      // is empty: as the only item in the flex row, the dates would move to the left edge.
      const place = `<span>${element("span", "co", company)} ${element("span", "loc", location && `| ${location}`)}</span>`;
      return `<div class="role">${element("h3", "rtitle", title)}<div class="rmeta">${place}${datesOf(dates)}</div>${bullets(lines)}</div>`;
    })
    .join("");
}

function projects(cv: CvRecord): string {
  return projectsShown(cv)
    .map(({ name, desc, technologies, bullets: lines }) => {
      // Tested before the label is put in front, or a project without technologies would show a
      // bare "Technologies:".
      const built = filled(technologies).join(", ");
      const used = element("p", "ptech", built && `Technologies: ${built}`);
      return `<div class="role">${element("h3", "rtitle", name)}${element("p", "pdesc", desc)}${used}${bullets(lines)}</div>`;
    })
    .join("");
}

function education({ education: rows = [], certifications }: CvRecord): string {
  const entries = rows.map(({ title, org, dates }) => {
    // The dash is set only between two filled parts: "BA" and "Bath" give "BA — Bath", "BA" alone
    // stays "BA". On the way back, the first dash parts title and school.
    const text = [title, org].filter((part) => part.trim()).join(" — ");
    return `<div class="erow">${element("span", "co", text)}${datesOf(dates)}</div>`;
  });
  // The wrapper appears only around a real list; an empty one would count as content and print the
  // heading over nothing.
  const certificates = bullets(certifications);
  return entries.join("") + (certificates && `<div class="certs">${certificates}</div>`);
}

/**
 * The order here is the order on the page. The type does not ask for every key, so a new one needs
 * its row here as well as its heading, or it is never printed.
 */
const SECTIONS: readonly (readonly [key: CvSectionKey, content: (cv: CvRecord) => string])[] = [
  ["summary", ({ profile }) => element("p", "profile", profile)],
  ["highlights", ({ highlights }) => bullets(highlights)],
  ["competencies", competencies],
  ["experience", experience],
  ["projects", projects],
  ["tools", ({ tools }) => tags(tools)],
  ["education", education],
  ["languages", ({ languages }) => tags(languages)],
];

/** A plain résumé as a page of its own, which people may edit by hand and `extractCvFromHtml` reads back. */
export function cvPage(cv: CvRecord, language = "en"): string {
  const sections = SECTIONS.map(([key, content]) => {
    const html = content(cv);
    return html && `<section><h2>${rtEsc(cvHeading(cv, key))}</h2>${html}</section>`;
  });
  const head =
    element("h1", "name", cv.name) + element("p", "headline", cv.headline) + element("p", "contact", cv.contact);
  return `<!DOCTYPE html>
<html lang="${rtEsc(language)}">
<head><meta charset="utf-8"><title>${rtEsc(cv.name || "Resume")}</title><style>${STYLE}</style></head>
<body><div class="page">${head}${sections.join("")}</div></body>
</html>`;
}
