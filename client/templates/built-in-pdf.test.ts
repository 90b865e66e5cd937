// @vitest-environment node
import { getDocument } from "pdfjs-dist/legacy/build/pdf.mjs";
import pdfmake from "pdfmake";
import { beforeAll, expect, test, vi } from "vitest";
import type { ResumeDoc, ResumeSection, ResumeTheme } from "../../core/contract/resume";
import { installPdfFonts } from "./testing/pdf-fonts";

/**
 * Stands in each résumé that does not bring its own identity, so the ATS cases below, which expect
 * no Figure, show that the photo is left out and not merely absent.
 */
const PHOTO =
  "data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8BQDwAEhQGAhKmMIQAAAABJRU5ErkJggg==";
const UID = "0b0f6f0e-1111-4222-8333-444455556666";

// The generator takes a simulated page for a browser, so these tests run without one.
vi.stubGlobal("window", globalThis);
/**
 * These three are imported dynamically because static imports are hoisted: they would be evaluated
 * before the stub above has put window in place.
 */
const { buildDocPdf } = await import("./built-in-pdf");
const { docPdfBytes } = await import("./pdf/doc-bytes");
const { docRuns } = await import("./pdf/runs");

beforeAll(installPdfFonts);

/**
 * Fills in the fields a case does not care about; the given ones are spread last and win. The cast
 * hides gaps from the type checker, so a type that needs a further field must get it from its
 * caller.
 */
function section(section: Partial<ResumeSection> & Pick<ResumeSection, "type">): ResumeSection {
  const shared = { id: "s", title: "", role: "other", column: "main", items: [], columns: [], rows: [] };
  return { ...shared, ...section } as ResumeSection;
}

/**
 * The entries of doc are spread last and replace whole fields. A case that passes an identity
 * therefore loses the photo and the headline as well, unless it names them again.
 */
function resume(sections: ResumeSection[], theme: ResumeTheme = {}, doc: Partial<ResumeDoc> = {}): ResumeDoc {
  const identity = { name: "Mara Ellison", headline: "Baker", photo: PHOTO };
  return { variant: "recruiter", language: "en", identity, theme, sections, template: null, ...doc };
}

/**
 * Writes without a closer value, so the pages come out at their first spacing. The buffer is
 * copied into a plain Uint8Array because pdf.js refuses a Node Buffer.
 */
async function written(doc: ResumeDoc) {
  const bytes = await pdfmake.createPdf(buildDocPdf(doc, { resumeUid: UID })).getBuffer();
  return getDocument({ data: new Uint8Array(bytes), verbosity: 0 }).promise;
}

interface Branch {
  role?: string;
  children?: Branch[];
  type?: string;
  id?: string;
}

/** What a page says to somebody who hears it, each text after its role; texts outside the structure come last. */
async function readAloud(file: Awaited<ReturnType<typeof written>>, number: number): Promise<string[]> {
  const page = await file.getPage(number);
  const { items } = await page.getTextContent({ includeMarkedContent: true });
  // Texts are gathered by the id of the marked content they stand in, since the structure tree
  // further down refers to its texts by that id and holds no letters itself.
  const texts = new Map<string, string>();
  // Marked content can be nested, so the open ids form a stack and a text belongs to the innermost
  // one. Content without properties has no id and goes under "decoration"; a text outside any mark
  // goes under "unmarked".
  const open: string[] = [];
  for (const item of items) {
    if ("str" in item) {
      const id = open.at(-1) ?? "unmarked";
      // One marked content may arrive in several items, for example one for each line, so the text
      // is added to and not replaced.
      texts.set(id, (texts.get(id) ?? "") + item.str);
    } else if (item.type === "endMarkedContent") open.pop();
    else open.push(item.type === "beginMarkedContentProps" ? item.id : "decoration");
  }
  const said: string[] = [];
  const say = ({ role = "", children = [] }: Branch) => {
    // An id without text gives an empty string, not a gap. A figure or an empty table cell is thus
    // still reported, as "Figure: " or "TD: ".
    const own = children.filter(({ type }) => type === "content").map(({ id = "" }) => texts.get(id) ?? "");
    if (own.length) said.push(`${role}: ${own.join("").trim()}`);
    // Nodes with a type are content, already read above; those without one are elements with a
    // role of their own. An element's own text comes before that of its children.
    for (const child of children) if (!child.type) say(child);
  };
  say((await page.getStructTree()) as Branch);
  // Ids with _mc in them belong to the structure and were read through the tree. What remains are
  // the collected keys such as "decoration", set at the end so that tests can find them with
  // at(-1).
  return [...said, ...[...texts].filter(([id]) => !/_mc/.test(id)).map(([id, text]) => `${id}: ${text}`)];
}
const contact = section({
  type: "pairs",
  role: "contact",
  column: "side",
  items: [{ label: "Phone", value: "0117 496 0182" }],
});
const place = section({ type: "contact", role: "contact", items: ["", "Bath"] });
/**
 * The blank item must vanish: the expected texts hold Oven and Scale with nothing between them.
 */
const tools = section({ type: "tags", title: "Tools", column: "side", items: ["Oven", " ", "Scale"] });
/**
 * The empty middle line must not leave a bullet behind, so LINES below has two labels for three
 * lines.
 */
const work = section({
  type: "entries",
  title: "Work",
  items: [{ title: "Baker", org: "Old Mill", location: "Bath", dates: "2020 – today", lines: ["Baked", "", "Sold"] }],
});
/**
 * Neither entry has a title. The first has a school to take its place, the second only a date, and
 * the expected H3 texts show which one steps in.
 */
const schools = section({
  type: "entries",
  items: [
    { title: "", org: "Hill School", location: "Bath", dates: "2012", lines: [] },
    { title: "", org: "", location: "", dates: "2011", lines: ["Sold"] },
  ],
});
const hidden = section({ type: "text", title: "Secret", visible: false, items: ["Not for everybody"] });

/**
 * Sections that have a title but only blank contents. If one of them were kept, its heading would
 * turn up among the expected texts.
 */
const untouched = [
  section({ type: "text", title: "Summary", items: [""] }),
  section({
    type: "entries",
    title: "Education",
    items: [{ title: "", org: "", location: "", dates: "", lines: [""] }],
  }),
  section({ type: "tags", title: "Languages", column: "side", items: [" "] }),
];

/**
 * The expected texts in reading order, each with its role in front. They are shared by the cases
 * below, which differ mainly in the order of these blocks and in what the ATS variant leaves out.
 */
const LINES = ["Lbl: •", "LBody: Baked", "Lbl: •", "LBody: Sold"];
const WORK = ["H2: Work", "H3: Baker", "P: 2020 – today", "P: Old Mill | Bath", ...LINES];
const NAME = ["H1: Mara Ellison", "P: Baker"];
const SIDE = ["Lbl: Phone", "LBody: 0117 496 0182", "H2: Tools", "LBody: Oven", "LBody: Scale"];

// In the first case the two contact sections, one from each column, become a single line without
// the label "Phone", and the sidebar layout has no effect because the variant is "ats". The tags
// are one paragraph there, but list items in the sidebar cases.
test.each<[string, ResumeDoc, string[]]>([
  [
    "an ATS résumé in one column without photo, its contact details in one line and no section left empty",
    resume([contact, ...untouched, work, place, hidden, tools], { layout: "sidebar-left" }, { variant: "ats" }),
    [...NAME, "P: 0117 496 0182 | Bath", ...WORK, "H2: Tools", "P: Oven, Scale"],
  ],
  [
    "a school without a degree in the place of a title, and a year alone as one",
    resume([schools], {}, { variant: "ats" }),
    [...NAME, "H3: Hill School", "P: 2012", "P: Bath", "H3: 2011", "Lbl: •", "LBody: Sold"],
  ],
  [
    "the sidebar after the main column",
    resume([contact, work, tools], { layout: "sidebar-left", photoPosition: "sidebar" }),
    [...NAME, ...WORK, "Figure: ", ...SIDE],
  ],
  [
    "the sidebar first when it holds the name",
    resume([contact, work, tools], { layout: "sidebar-right", nameInSidebar: true }),
    [...NAME, ...SIDE, ...WORK],
  ],
])("reads aloud %s", async (_what, doc, expected) => {
  expect(await readAloud(await written(doc), 1)).toEqual(expected);
});

test("running texts and the heads that a table repeats are not read again", async () => {
  // Sixty rows are enough to carry the table on to a second page. Each row has one cell for two
  // columns, which is where the empty "TD: " in the expected texts comes from.
  const rows = Array.from({ length: 60 }, (_, row) => [`Course ${row}`]);
  const courses = section({ type: "table", columns: ["Name", "Year"], rows });
  const footer = { show: true, left: "{name}", center: "", right: "{page} / {pages}" };
  const file = await written(resume([courses], {}, { footer }));
  const [first, second] = [await readAloud(file, 1), await readAloud(file, 2)];
  expect(first.slice(3, 7)).toEqual(["TH: Name", "TH: Year", "TD: Course 0", "TD: "]);
  expect(first.at(-1)).toBe("decoration: Mara Ellison 1 / 2");
  expect(second.filter((text) => /^TH/.test(text))).toEqual([]);
  // The repeated head and the footer are both decoration, so they are joined under one key, the
  // head first.
  expect(second.at(-1)).toMatch(/Name.*Year.*Mara Ellison 2 \/ 2/);
});

/**
 * A word of 150 letters with no place to break, wider than a column.
 */
const ENDLESS = "z".repeat(150);
/**
 * Gives count words with one z in each: prose(900) repeats the three words 300 times. The count
 * must be a multiple of three, as repeat drops a fraction.
 */
const prose = (count: number) => "zinc size quiz ".repeat(count / 3);
const job = { title: "Baker", org: "", location: "", dates: "2020", lines: [] };

test.each<[string, Partial<ResumeSection> & Pick<ResumeSection, "type">]>([
  ["a paragraph of several pages", { type: "text", items: [prose(1_200), ENDLESS] }],
  ["an entry of one long line", { type: "entries", items: [{ ...job, lines: [prose(900)] }] }],
  [
    "an endless title and a story for dates",
    { type: "entries", items: [{ ...job, title: ENDLESS, dates: prose(60) }] },
  ],
  ["an endless skill and note", { type: "levels", items: [{ label: ENDLESS, level: 50, note: ENDLESS }] }],
  ["a table with endless cells", { type: "table", columns: [], rows: [[ENDLESS, ENDLESS, prose(3)]] }],
  ["a table's head of more than a page", { type: "table", columns: [prose(1_200)], rows: [[prose(3)]] }],
])("%s is written to its last letter, in both columns", async (_what, changes) => {
  // The same contents go into the main column and the sidebar, so the narrow column has to cope
  // with them too.
  const sections = [section(changes), section({ ...changes, column: "side" })];
  const file = await written(resume(sections, { layout: "sidebar-right" }));
  let text = "";
  // Counts over all pages, decoration included. In the first case a column holds 1200 + 150 = 1350
  // z, both hold 2700, and each split gives 2701 pieces. One lost letter or one read twice breaks
  // the equality.
  for (let page = 1; page <= file.numPages; page++) text += (await readAloud(file, page)).join();
  // One letter stands for all: no name of a field or a role has it.
  expect(text.split("z")).toHaveLength(JSON.stringify(sections).split("z").length);
});

test("a contact section that holds more than details is written as a section", async () => {
  // The role says contact but the type is entries, so the contents do not fit into a line of
  // contact details and must not be dropped for that.
  const doc = resume([section({ type: "entries", role: "contact", items: [{ ...job, title: "Old Mill" }] })]);
  expect((await readAloud(await written(doc), 1)).join()).toContain("Old Mill");
});

test("a long footer gets the room it needs; what cannot have room is refused", async () => {
  // "End" closes the long text, so finding it at the end of the footer shows that nothing was cut
  // off.
  const footer = { show: true, left: `${prose(45)}End`, center: "", right: "" };
  expect((await readAloud(await written(resume([work], {}, { footer })), 1)).at(-1)).toMatch(/End$/);
  // Refused while the description is being built, hence the synchronous check. The table below
  // goes through written, which is async, so its error arrives as a rejection wherever it is
  // thrown.
  expect(() => buildDocPdf(resume([], {}, { footer: { ...footer, left: prose(900) } }))).toThrow("no room");
  const wide = section({ type: "table", rows: [Array(200).fill("x")] });
  await expect(written(resume([wide]))).rejects.toThrow("no room");
});

test("Thai lines end between words", async () => {
  // Thai puts no spaces between words, so the 120 joined words offer no visible place to break.
  const words = ["ประสบการณ์", "ทำงาน", "บัญชี", "และ", "การ", "เงิน"];
  const text = words.join("").repeat(20);
  const file = await written(
    resume([section({ type: "text", items: [text] })], {}, { variant: "ats", language: "th" }),
  );
  const { items } = await (await file.getPage(1)).getTextContent();
  // Only items with a Thai letter count, which keeps out the Latin name and headline. Each such
  // item is taken as one line.
  const lines = items.flatMap((item) => ("str" in item && /[\u0e00-\u0e7f]/.test(item.str) ? [item.str] : []));
  // Without several lines the check of their starts would prove little, as the first line begins
  // with a word in any case.
  expect(lines.length).toBeGreaterThan(3);
  // Three characters are enough to tell the beginnings of these words apart, and the shortest word
  // has just three.
  const starts = words.map((word) => word.slice(0, 3));
  for (const line of lines) expect(starts).toContain(line.slice(0, 3));
});

test("a Thai name is found in the file as it is written", async () => {
  const identity = { name: "อำพล น้ำทอง", headline: "ทำขนมปัง" };
  const [name, headline] = await readAloud(await written(resume([], {}, { variant: "ats", identity })), 1);
  // The comparison is by code point. A vowel such as ำ, which Unicode can also spell as two signs,
  // has to come back from the file as the one sign that went in.
  expect([name, headline]).toEqual([`H1: ${identity.name}`, `P: ${identity.headline}`]);
});

// A space stays with the run before it, so "SAP " is Roboto and "และ " is Thai. An undefined text
// still gives one run, an empty one.
test.each([
  ["Baker", [["Baker", "Roboto"]]],
  [undefined, [["", "Roboto"]]],
  [
    "ทำ baker",
    [
      ["ทำ ", "NotoSansThai"],
      ["baker", "Roboto"],
    ],
  ],
  [
    "SAP และ Excel",
    [
      ["SAP ", "Roboto"],
      ["และ ", "NotoSansThai"],
      ["Excel", "Roboto"],
    ],
  ],
])("%s is written in the fonts that have its letters", (text, runs) => {
  expect(docRuns(text, "Roboto").map(({ text, font }) => [text, font])).toEqual(runs);
});

test("the file is an archive file: it names its standard and brings its colour profile and every font", async () => {
  const file = await written(resume([work], {}, { variant: "ats" }));
  const { metadata } = await file.getMetadata();
  expect([metadata?.get("pdfaid:part"), metadata?.get("pdfaid:conformance")]).toEqual(["3", "A"]);
  // Latin-1 turns each byte into one character, so the binary file can be searched as text without
  // bytes being lost.
  const objects = Buffer.from(await file.getData()).toString("latin1");
  expect(objects).toMatch(/\/S \/GTS_PDFA1[^>]*\/DestOutputProfile/);
  // Splitting gives one piece more than there are descriptors, hence the minus one. Equal counts
  // mean that each font described has its font file inside.
  expect(objects.match(/\/FontFile2 /g)).toHaveLength(objects.split("/Type /FontDescriptor").length - 1);
});

test("a name with signs of the metadata's own language leaves the metadata readable", async () => {
  // The ampersand and the angle brackets have a meaning in XML, in which the metadata is written.
  // The title must come back unchanged from there and from the info entries alike.
  const identity = { name: "Smith & <Sons>", headline: "" };
  const file = await written(resume([], {}, { identity, language: "de" }));
  const { info, metadata } = await file.getMetadata();
  expect(info).toMatchObject({ Title: "Smith & <Sons> - Resume", Language: "de-DE", Custom: { ZelmoraResumeId: UID } });
  expect(metadata?.get("dc:title")).toBe("Smith & <Sons> - Resume");
});

test("spacing set for every page acts on margins, sections and lines; a header keeps its room", () => {
  const header = { show: true, left: "CV", center: "", right: "" };
  const margins = (theme: ResumeTheme, doc?: Partial<ResumeDoc>) => buildDocPdf(resume([], theme, doc)).pageMargins;
  // The order is left, top, right, bottom. A shown header raises only the top, from 46 to 58.
  expect(margins({})).toEqual([48, 46, 48, 44]);
  expect(margins({}, { header })).toEqual([48, 58, 48, 44]);
  // Page margins are given in millimetres: 10 mm is 10 × 72 / 25.4, about 28.35 points. That is
  // less than a header needs, so with one the top stays at 58.
  const narrow = 10 * (72 / 25.4);
  expect(margins({ pageMargin: 10 })).toEqual([narrow, narrow, narrow, narrow]);
  expect(margins({ pageMargin: 10 }, { header })).toEqual([narrow, 58, narrow, narrow]);
  const apart = (theme: ResumeTheme) => JSON.stringify(buildDocPdf(resume([tools, work], theme)).content);
  expect(apart({ sectionGap: 10 })).toContain(`"marginTop":${10 * (72 / 25.4)}`);
  // 1.3 draws the same as no value at all, yet it counts as chosen: the last case of the next test
  // relies on that.
  expect(apart({ lineHeight: 1.3 })).toBe(apart({}));
  expect(apart({ lineHeight: 1.6 })).not.toBe(apart({}));
});

// The columns are the number of lines, the theme and the pages expected from docPdfBytes. The
// plain build gives two pages in all three cases, so a single page can only come from docPdfBytes
// closing up the spacing.
test.each<[string, number, ResumeTheme, number]>([
  ["a few lines on a second page are taken in", 45, {}, 1],
  ["half a page is a page in its own right", 66, {}, 2],
  ["spacing that a person chose stays", 45, { lineHeight: 1.3 }, 2],
])("%s", async (_what, count, theme, pages) => {
  const lines = Array.from({ length: count }, (_, at) => `Loaf number ${at + 1}`);
  const doc = resume([section({ type: "list", title: "Bread", items: lines })], theme, { variant: "ats" });
  expect((await written(doc)).numPages).toBe(2);
  const file = await getDocument({ data: await docPdfBytes(pdfmake, doc), verbosity: 0 }).promise;
  expect(file.numPages).toBe(pages);
  // The last line must stand on the last page, so a page was not saved by dropping lines.
  expect((await readAloud(file, pages)).join()).toContain(`Loaf number ${count}`);
});
