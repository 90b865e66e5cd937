// not translated: the texts of a file

import type { Content, TDocumentDefinitions } from "pdfmake/interfaces";
import type { CvRecord, CvSectionKey } from "../../../core/contract/resume";
import { cvHeading, filled, projectsShown } from "../../../core/resume/cv-page";
import { CV_PDF } from "../../access/tailoring-pdf";
import { FONT, fitsOnePage, keepHeadingsWithContent, mixed, NO_CONTENT, rule, text } from "./nodes";

const { P, S, MUT, ACC, RULE, CW } = CV_PDF;
const STRONG = { bold: true, color: P };
const GROUP_WIDTH = 150;

/**
 * Contact details may be divided by a bar, a bullet or a middle dot; all three end up as the same
 * wide bar. "Leeds · 0123|a@b" gives three items.
 */
export const spacedContact = (contact: string) =>
  contact
    .split(/[|•·]/)
    .map((item) => item.trim())
    .join("     |     ");

/**
 * Returns a list of nodes, empty when there is nothing to print, so that callers can spread it and
 * buildCvPdfDoc can tell an empty section by its length. The second parameter is the space above
 * the list in points.
 */
function bullets(items: readonly string[] | undefined, above = 1): Content[] {
  const ul = filled(items).map((item) => text(item));
  return ul.length ? [{ ul, lineHeight: 1.22, markerColor: ACC, margin: [2, above, 0, 0] }] : [];
}

function tagLine(items: readonly string[] | undefined): Content[] {
  const line = filled(items).join("     •     ");
  return line ? [text(line, { lineHeight: 1.35 })] : [];
}

/**
 * The dates take just the width they need and the left side gets the rest, so a long company name
 * wraps instead of running into the dates.
 */
const withDates = (left: Content, dates: string) => ({
  columns: [left, { ...text(dates, { fontSize: 9.5, color: MUT, alignment: "right" }), width: "auto" }],
  columnGap: 12,
});

/**
 * Groups win over the flat list: as soon as there is one group, coreSkills is not printed. The
 * fixed width of the first column lines up the skills of all groups.
 */
function competencies({ skillGroups, coreSkills }: CvRecord): Content[] {
  if (!skillGroups?.length) return tagLine(coreSkills);
  return skillGroups.map(({ group, items }, at) => ({
    columns: [{ ...text(group, STRONG), width: GROUP_WIDTH }, text(filled(items).join("   •   "))],
    marginTop: at ? 4 : 0,
  }));
}

function experience({ experience: roles = [] }: CvRecord): Content[] {
  return roles.map(({ title, company, location, dates, bullets: lines }, at) => {
    // The bar stands only between two values. A location without a company is printed alone, still
    // in the muted colour.
    const place = mixed([
      [company, { bold: true }],
      [company && location ? `   |   ${location}` : location, { color: MUT }],
    ]);
    // A role is kept on one page only when its estimated lines allow it. Ninety short bullets are
    // far above the limit of 32, so such a role may break across pages and loses nothing.
    return {
      stack: [
        text(title, { ...STRONG, fontSize: 13, marginBottom: 1 }),
        { ...withDates(place, dates), marginBottom: 3 },
        ...bullets(lines),
      ],
      unbreakable: fitsOnePage([title, company, ...lines]),
      marginTop: at ? 11 : 2,
    };
  });
}

function projects(cv: CvRecord): Content[] {
  return projectsShown(cv).map(({ name, desc, technologies, bullets: lines }, at) => {
    const used = filled(technologies).join(", ");
    // Label and value differ in style within one paragraph, so they go through mixed, which sets
    // the style on each run.
    const usedLine = [
      ["Technologies: ", STRONG],
      [used, { color: MUT }],
    ] as const;
    return {
      stack: [
        ...(name ? [text(name, { ...STRONG, fontSize: 12, marginBottom: 1 })] : []),
        ...(desc ? [text(desc, { fontSize: 10, italics: true, marginBottom: 2 })] : []),
        ...(used ? [mixed(usedLine, { fontSize: 9.5, marginBottom: 2 })] : []),
        ...bullets(lines),
      ],
      unbreakable: fitsOnePage([name, desc, used, ...lines]),
      marginTop: at ? 12 : 2,
    };
  });
}

function education({ education: rows = [], certifications }: CvRecord): Content[] {
  const entries = rows.map(({ title, org, dates }, at) => ({
    ...withDates(mixed([[title, STRONG], [title && org ? `   —   ${org}` : org]]), dates),
    marginTop: at ? 4 : 0,
  }));
  // Certifications keep a distance of 6 points from the entries above them, and none when they are
  // the first thing under the heading.
  return [...entries, ...bullets(certifications, entries.length ? 6 : 0)];
}

/**
 * The order here is the order on the page. Each function returns an empty list when the résumé has
 * nothing for its section.
 */
const SECTIONS: readonly (readonly [key: CvSectionKey, content: (cv: CvRecord) => Content[]])[] = [
  ["summary", ({ profile }) => (profile ? [text(profile, { alignment: "justify", lineHeight: 1.32 })] : [])],
  ["highlights", ({ highlights }) => bullets(highlights)],
  ["competencies", competencies],
  ["experience", experience],
  ["projects", projects],
  ["tools", ({ tools }) => tagLine(tools)],
  ["education", education],
  ["languages", ({ languages }) => tagLine(languages)],
];

/** A table of one cell, because its line cannot part from its text at the end of a page. */
function heading(title: string): Content {
  // The cell is marked as no content because keepHeadingsWithContent would otherwise count the
  // heading's own text as something that follows it, and leave the heading alone at the foot of a
  // page.
  const cell = text(title.toUpperCase(), { ...STRONG, ...NO_CONTENT, fontSize: 12, characterSpacing: 0.8 });
  return {
    table: { widths: [CW], body: [[cell]] },
    layout: {
      // A table of one row has two horizontal lines, 0 above and 1 below; only the lower one is
      // drawn.
      hLineWidth: (line) => (line ? 0.75 : 0),
      hLineColor: () => RULE,
      vLineWidth: () => 0,
      paddingLeft: () => 0,
      paddingRight: () => 0,
      paddingTop: () => 0,
      paddingBottom: () => 3,
    },
    headlineLevel: 1,
    margin: [0, 14, 0, 6],
  };
}

/** The plain PDF of a résumé that has no design. */
export function buildCvPdfDoc(cv: CvRecord): TDocumentDefinitions {
  const { name = "", headline, contact } = cv;
  // A section gets its heading only after its content is known, so an empty section leaves no
  // trace. The heading's wording may depend on the résumé, which is why cvHeading receives it too.
  const sections = SECTIONS.flatMap(([key, contentOf]) => {
    const content = contentOf(cv);
    return content.length ? [heading(cvHeading(cv, key)), ...content] : [];
  });
  return {
    pageSize: "A4",
    pageMargins: [51, 57, 51, 57],
    defaultStyle: { font: FONT, fontSize: 10.5, color: S, lineHeight: 1.25 },
    info: { title: name || "CV", author: name },
    content: [
      text(name, { ...STRONG, fontSize: 26, alignment: "center", marginBottom: 2 }),
      ...(headline ? [text(headline, { fontSize: 13.5, alignment: "center", marginBottom: 3 })] : []),
      ...(contact ? [text(spacedContact(contact), { fontSize: 9.5, color: MUT, alignment: "center" })] : []),
      rule(CW, { lineWidth: 1, lineColor: ACC }, [0, 8, 0, 0]),
      ...sections,
    ],
    pageBreakBefore: keepHeadingsWithContent,
  };
}
