// @vitest-environment jsdom
import { expect, test } from "vitest";
import { rtSampleDoc } from "../pages/catalogue/sample-document";
import { cvOfDoc } from "./cv-of-document";
import { cvPage } from "./cv-page";
import { extractCvFromHtml } from "./read-cv-page";

/**
 * Without labels, only the headings that the reader knows by itself are found.
 */
const read = (html: string, labels = {}) =>
  extractCvFromHtml(new DOMParser().parseFromString(html, "text/html"), labels);

test("a résumé survives the way through its plain record and its page", () => {
  const cv = cvOfDoc(rtSampleDoc());
  expect(cv.experience).toHaveLength(4);
  expect(cv.labels?.projects).toBe("Things I am proud of");
  expect(cvPage(cv).match(/Things I am proud of/g)).toHaveLength(1);
  const back = read(cvPage(cv), cv.labels);
  // The sample has no highlights, so its page has no section for them and the key is missing after
  // reading. `toEqual` takes a missing key and `undefined` as the same.
  expect(back).toEqual({ ...cv, highlights: undefined });
});

test("a role that was never filled in has no place in the record, and a table keeps its heads", () => {
  const blank = { title: "", org: "", location: "", dates: "", lines: [""] };
  const shared = { id: "", column: "main" } as const;
  const cv = cvOfDoc({
    ...rtSampleDoc(),
    sections: [
      { ...shared, type: "entries", role: "experience", title: "Work", items: [blank] },
      {
        ...shared,
        type: "table",
        role: "other",
        title: "Courses",
        items: [],
        columns: ["Name", "Year"],
        rows: [["SAP", "2020"]],
      },
    ],
  });
  // Empty fields and one empty line do not make a role, although the section itself is visible.
  expect(cv.experience).toEqual([]);
  // The role "other" has no key of its own, so the table lands among the projects, with its heads
  // as the first bullet.
  expect(cv.projects?.[0]?.bullets).toEqual(["Name, Year", "SAP, 2020"]);
});

test("German headings are known by their labels", () => {
  const labels = { experience: "Berufserfahrung", highlights: "Besondere Erfolge" };
  const cv = {
    name: "Jonas",
    headline: "",
    contact: "",
    highlights: ["Umzug ohne Ausfall"],
    experience: [{ title: "Leiter", company: "Werk", location: "Bremen", dates: "2019", bullets: ["Plante."] }],
    labels,
  };
  // The language only sets the page's `lang`; it is the labels that tell the reader which section
  // "Berufserfahrung" is.
  expect(read(cvPage(cv, "de"), labels)).toEqual(cv);
  // Read without labels, both sections are passed over, and what remains comes from the head of
  // the page.
  expect(read(cvPage(cv, "de"))).toEqual({ name: "Jonas", headline: "", contact: "" });
});

/**
 * The least that the reader takes for a résumé here is a name; each case below adds one section to
 * it.
 */
const page = (inner: string) => `<div class="page"><h1 class="name">Ada</h1>${inner}</div>`;

test.each([
  [
    "skills and tools are tools",
    '<section><h2>Skills & Tools</h2><p class="tags">Loom • SAP</p></section>',
    { tools: ["Loom", "SAP"] },
  ],
  [
    "the first dash parts title and school",
    '<section><h2>Education</h2><div class="erow"><span class="co">BA — Bath — Uni</span></div></section>',
    { education: [{ title: "BA", org: "Bath — Uni", dates: "" }], certifications: [] },
  ],
  [
    "joined sentences part again",
    '<section><h2>Work Experience</h2><div class="role"><ul><li>Planned.Led</li></ul></div></section>',
    { experience: [{ title: "", company: "", location: "", dates: "", bullets: ["Planned. Led"] }] },
  ],
])("%s", (_what, section, expected) => {
  // Matches in part, so a case lists only the fields it is about and not the name that they share.
  expect(read(page(section))).toMatchObject(expected);
});

test("a page without name and summary is no résumé", () => {
  // The answer is null and not an empty record, so a caller can tell a foreign page from a sparse
  // résumé.
  expect(read("<p>Hello</p>")).toBeNull();
});
