// A résumé in a design, drawn as the app does it: in a sandboxed frame under the product's own rules.
import { createServer } from "node:http";
import type { Frame, Page } from "playwright-core";
import { describe, expect, test } from "vitest";
import type { ResumeDoc, ResumeSection } from "../core/contract/resume";
import { RT_CATALOG } from "../core/pages/catalogue/catalogue";
import { rtSampleDoc } from "../core/pages/catalogue/sample-document";
import { rtContrast } from "../core/pages/colour";
import { type PageOptions, rtBuildHtml } from "../core/pages/page-document";
import { openBrowser } from "./testing/browser";
import { longCareer, resumeOf, section, tooMuchOfEverything } from "./testing/long-resumes";
import { laidOut } from "./testing/resume-pages";

const { visit } = openBrowser();

const atelier = RT_CATALOG[0];

/**
 * The handles a test needs on a drawn résumé: the app page around it, the frame itself, and the
 * two directions of messages between them.
 */
interface Shown {
  page: Page;
  frame: Frame;
  /** What the page told the app, without its frame id. */
  told: (type: string) => Promise<Record<string, unknown>[]>;
  /** Waits until so many messages of a type have arrived. */
  heard: (type: string, count: number) => Promise<unknown>;
  /**
   * Sends a message into the frame, as the app would.
   */
  tell: (message: object) => Promise<void>;
}

/**
 * Builds the document, puts it into a sandboxed frame on a page of the app and returns when the
 * layout has settled, so callers can measure at once. Options are spread after the id, so a test
 * could replace even that; told would then stay empty, as it listens for "rt1".
 */
async function show(doc: ResumeDoc, design: unknown = atelier, options: PageOptions = {}): Promise<Shown> {
  const page = await visit("/zelmora/privacy-and-data/");
  const html = rtBuildHtml(doc, design, { id: "rt1", ...options });
  await page.evaluate((srcdoc) => {
    // The list lives on the window of the app page, because the messages arrive there; told and
    // heard read it from the test later.
    const told: unknown[] = [];
    Object.assign(window, { told });
    // Messages without the id of this frame are passed over. The listener is in place before the
    // frame is added, so not even the first message is missed.
    window.addEventListener("message", ({ data }) => data.rt === "rt1" && told.push(data));
    const frame = document.createElement("iframe");
    frame.id = "page";
    // Without allow-same-origin the frame has an origin of its own: it cannot reach into the app
    // page, and messages are the way between the two.
    frame.setAttribute("sandbox", "allow-scripts allow-modals");
    frame.style.cssText = "position:fixed;inset:0;z-index:9999;width:794px;height:3000px;border:0";
    frame.srcdoc = srcdoc;
    document.body.append(frame);
  }, html);
  const frame = await (await page.waitForSelector("#page")).contentFrame();
  if (!frame) throw new Error("The frame has no page.");
  await laidOut(frame);
  return {
    page,
    frame,
    told: (type) =>
      page.evaluate((wanted) => {
        // TypeScript knows no such property on window, hence Reflect.get. The copies made below
        // are what travels back to the test.
        const told: { type: string }[] = Reflect.get(window, "told");
        return told.filter((message) => message.type === wanted).map((message) => ({ ...message }));
      }, type),
    heard: (type, count) =>
      page.waitForFunction(
        ({ type, count }) => {
          const told: { type: string }[] = Reflect.get(window, "told");
          // At least so many: a page may lay itself out more than once and report each time.
          return told.filter((message) => message.type === type).length >= count;
        },
        { type, count },
      ),
    tell: (message) =>
      page.evaluate((sent) => {
        // The sandboxed frame has an opaque origin that no address can name, so "*" is the target
        // that reaches it.
        document.querySelector<HTMLIFrameElement>("#page")?.contentWindow?.postMessage(sent, "*");
      }, message),
  };
}

/**
 * A section with one short line unless the changes say otherwise; it keeps cases about page breaks
 * free of breaks caused by length.
 */
const text = (changes: Partial<ResumeSection>) => Object.assign(section({ items: ["Some words."] }), changes);

/**
 * An unknown id gives undefined, and show then falls back to its default design, atelier.
 */
const designOf = (wanted: string) => RT_CATALOG.find(({ id }) => id === wanted);

describe("pages", () => {
  test.each(["atelier", "granite"])(
    "keep their text clear of a header and a footer of many lines in %s",
    async (id) => {
      // Eight repetitions make the text wrap over several lines, so the bars grow taller than
      // usual and push against the text.
      const bar = { show: true, left: "I agree that my details are stored. ".repeat(8), center: "", right: "" };
      const design = { ...designOf(id), running: { top: "rule", bottom: "rule" } };
      const { frame } = await show({ ...rtSampleDoc(), header: bar, footer: bar }, design);
      // Two distances for each page: from the upper bar to the first text, and from the end of the
      // text column to the lower bar. A negative number is an overlap.
      const room = await frame.locator(".rt-page").evaluateAll((pages) =>
        pages.flatMap((page) => {
          const box = (selector: string) => page.querySelector(selector)?.getBoundingClientRect() ?? new DOMRect();
          return [
            box(".rt-name, .rt-main .rt-sec").top - box(".rt-run-top").bottom,
            box(".rt-run-bottom").top - box(".rt-main > .rt-flow").bottom,
          ];
        }),
      );
      // The smallest distance decides for all pages; up to one pixel of overlap is put down to
      // rounding.
      expect(Math.min(...room)).toBeGreaterThan(-1);
    },
  );

  test.each([
    ["a section that starts a page", resumeOf(text({}), text({ breakBefore: true })), 2],
    ["a start on an empty page adds none", resumeOf(text({ breakAfter: true }), text({ breakBefore: true })), 2],
    ["the end of the last section adds none", resumeOf(text({ breakAfter: true })), 1],
    [
      "what finds no page beside the text stands below it",
      resumeOf(text({}), text({ column: "side", breakAfter: true }), text({ column: "side" })),
      1,
      "atelier",
    ],
  ])("%s", async (_what, doc, pages, design = "poster") => {
    // A row without a fifth entry is drawn in poster; the case about the side column names
    // atelier.
    const { frame } = await show(doc, designOf(design));
    expect(await frame.locator(".rt-page").count()).toBe(pages);
    // Two pages read "1 / 2" and "2 / 2", while a single page keeps its number element but leaves
    // it empty.
    expect(await frame.locator(".rt-pn").allTextContents()).toEqual(
      pages > 1 ? Array.from({ length: pages }, (_, index) => `${index + 1} / ${pages}`) : [""],
    );
  });

  test("nothing is cut off, the design's fonts are there, and the first page alone can be shown", async () => {
    const { frame, told, heard } = await show(rtSampleDoc());
    await heard("ready", 1);
    expect(await frame.locator(".rt-page").count()).toBe(2);
    // The last report counts, since earlier ones may describe a layout that was still changing.
    expect((await told("ready")).at(-1)).toMatchObject({ pages: 2 });
    const { cut, fonts } = await frame.evaluate(() => ({
      cut: [...document.querySelectorAll(".rt-flow")].filter((flow) => flow.scrollHeight > flow.clientHeight + 1)
        .length,
      fonts: [...document.fonts].filter(({ status }) => status === "loaded").map(({ family }) => family),
    }));
    expect(cut).toBe(0);
    expect(fonts.join()).toContain("rt-cormorant-garamond");
    // The same document needs two pages, so one page here shows that the limit works, and that the
    // sidebar is filled already on the first.
    const alone = (await show(rtSampleDoc(), atelier, { maxPages: 1 })).frame;
    expect(await alone.locator(".rt-page").count()).toBe(1);
    expect(await alone.locator(".rt-side").textContent()).toContain("Skills");
  });

  test.each(["meridian", "fjord"])(
    "a word or a skill that is longer than its column goes on below, in %s",
    async (id) => {
      // The first item is a single word of forty letters without a place to break; the second is
      // long but has spaces.
      const items = [
        "Grundstücksverkehrsgenehmigungsverordnung",
        "Planning of shifts, routes and holidays; ".repeat(4),
      ];
      const skills = text({ type: "tags", role: "skills", title: "Zusatzqualifikationsnachweise", items });
      const { frame } = await show(resumeOf(skills), designOf(id));
      const beyond = await frame
        .locator(".rt-flow")
        .evaluateAll((flows) => flows.map((flow) => flow.scrollWidth - flow.clientWidth));
      // Zero means that nothing sticks out sideways. The two entries also fix the number of text
      // columns at two.
      expect(beyond).toEqual([0, 0]);
    },
  );
});

describe("a piece that is taller than its column", () => {
  // Joined without spaces, as Thai is written, so a division at a space is impossible and the
  // words themselves must be recognised.
  const THAI = ["ประสบการณ์", "ทำงาน", "บัญชี", "และ", "การ", "เงิน"];

  test.each([
    ["words", "Planned the shifts. ".repeat(600), /^(Planned|the|shifts\.) /],
    ["Thai words", THAI.join("").repeat(500), new RegExp(`^(${THAI.join("|")})`)],
    ["the letters of one endless word", "e\u0301\u0323".repeat(9_000), /^e/],
  ])("is divided between %s, and its parts add up to it", async (_what, paragraph, start) => {
    const { frame } = await show(resumeOf(text({ items: [paragraph] })));
    // The parts keep the section and item number of the text they were cut from, which is how they
    // are found again.
    const parts = await frame.locator("[data-rt-s='0'] .rt-text[data-rt-i='0']").allTextContents();
    expect(parts.length).toBeGreaterThan(2);
    // Joined without a separator the parts must give the original, so no letter and no space may
    // be lost or doubled at a cut.
    expect(parts.join("")).toBe(paragraph);
    // Each part has to begin at a permitted place. In the last case that is the letter e: a part
    // that began with one of its two accents would have torn a character apart.
    for (const part of parts) expect(part).toMatch(start);
  });

  test("leaves no heading and no head of an entry alone at the foot, wherever it begins", async () => {
    // Fifty lines make sure that the entry runs past the foot of its column and has to be divided.
    const job = { title: "Baker", org: "Old Mill", location: "", dates: "2020", lines: Array(50).fill("Baked") };
    // One line more before each, so that the entry begins at every height near the foot.
    const sections = Array.from({ length: 14 }, (_, more) => [
      text({ column: "side", breakBefore: true, items: Array(27 + more).fill("Line") }),
      section({ column: "side", type: "entries", items: [job] }),
    ]);
    // Fourteen pairs of filler and entry, with 27 to 40 filler lines, need many pages; the high
    // limit keeps the last pairs from being left out.
    const { frame } = await show(resumeOf(...sections.flat()), atelier, { maxPages: 99 });
    const parts = await frame.locator(".rt-type-entries").evaluateAll((all) =>
      all.map((part) => ({
        heads: part.querySelectorAll(".rt-h, .rt-entry-title, .rt-entry-org").length,
        lines: part.querySelectorAll("li").length,
        beginsPage: !part.previousSibling,
      })),
    );
    // Parts without a heading are continuations on a later page; the others are the beginnings.
    const first = parts.filter(({ heads }) => heads);
    // Fourteen entries give fourteen beginnings, each with section heading, job title and employer
    // together. A heading separated from its entry would show up as a further part or a smaller
    // number.
    expect(first.map(({ heads }) => heads)).toEqual(Array(14).fill(3));
    // A minimum of one says two things: no heading stands without a line below it, and the
    // tightest case really occurred among the fourteen.
    expect(Math.min(...first.map(({ lines }) => lines))).toBe(1);
    // At least one entry found too little room and moved to the next page as a whole, so that side
    // of the decision is covered as well.
    expect(first.some(({ beginsPage }) => beginsPage)).toBe(true);
  });

  test("is one passage to the editor, whichever part is clicked", async () => {
    // The opening words occur nowhere else, so they show whether a click on a later part reports
    // the passage from its beginning.
    const paragraph = `At first. ${"Planned the shifts. ".repeat(300)}`;
    const doc = resumeOf(text({}), text({ items: [paragraph] }));
    const { frame, told, heard, tell } = await show(doc, atelier, { locate: true, assist: true });
    const parts = frame.locator("[data-rt-s='1'] .rt-text");
    await parts.nth(1).dispatchEvent("click");
    // With Control the click picks the passage for the assistant. It must not count as a second
    // locate, which is why one such message is expected below.
    await parts.nth(1).dispatchEvent("click", { ctrlKey: true });
    await heard("assist-multi", 1);
    // The text sent along stops after 400 characters, although the passage has about 6,000.
    const passage = { path: "sections.1.items.0", text: paragraph.slice(0, 400) };
    expect(await told("locate")).toMatchObject([{ s: 1, i: "0" }]);
    expect(await told("assist-multi")).toMatchObject([{ items: [passage] }]);

    await tell({ type: "assist-restore", paths: [passage.path], flash: [] });
    await heard("assist-picked", 1);
    // After restoring, every part of the divided passage carries the same number, 1.
    expect(await frame.locator(".rt-pick[data-rt-n='1']").count()).toBe(await parts.count());
  });

  test.each(["main", "side"] as const)("shows every line whole in the %s column", async (column) => {
    const { frame } = await show(tooMuchOfEverything(column), atelier, { maxPages: 99 });
    const hidden = await frame
      .locator(".rt-flow")
      .evaluateAll((flows) => flows.map((flow) => flow.scrollHeight - flow.clientHeight));
    expect(Math.max(...hidden)).toBeLessThanOrEqual(1);
  });

  test("beyond the last page of a preview is reported", async () => {
    const { told, heard } = await show(longCareer());
    await heard("ready", 1);
    // The preview stops at eight pages and says with "limit" that more would follow.
    expect((await told("ready")).at(-1)).toMatchObject({ pages: 8, cut: "limit" });
  });
});

test("a long word, an address and a Thai surname stay on one line, and dates leave a long title its own", async () => {
  const details = ["anna-lena.brandmeier@post.example", "linkedin.com/in/anna-lena-brandmeier"];
  const job = { title: "Leiterin Verkehrsinfrastrukturfinanzierung", org: "Stadt Hof", location: "", lines: [] };
  const doc = resumeOf(
    section({ type: "contact", role: "contact", column: "side", items: details }),
    section({ type: "tags", role: "skills", column: "side", items: ["Haushaltsmittelbewirtschaftung"] }),
    section({ type: "entries", role: "experience", items: [{ ...job, dates: "04/2016 – heute" }] }),
  );
  doc.identity.name = "ณัฐธิดา ศรีสุวรรณพิพัฒน์";
  const { frame } = await show(doc, designOf("aurora"));
  // These are the pieces that must not wrap: the words of the name, the unbreakable parts of
  // addresses, the entries of the sidebar and the job title.
  const wholes = frame.locator(".rt-name span, .rt-whole, .rt-side li, .rt-side .rt-tag, .rt-main .rt-entry-title");
  const lines = await wholes.evaluateAll((texts) =>
    texts.map((text) => {
      const letters = document.createRange();
      letters.selectNodeContents(text);
      // Letters on one line can have boxes of different heights, so their middles are compared in
      // steps of eight pixels: 100 and 103 both give 13 and count as one line, while 116 gives 15.
      const tops = [...letters.getClientRects()].map(({ top, height }) => Math.round((top + height / 2) / 8));
      return { text: text.textContent, lines: new Set(tops).size };
    }),
  );
  // The name is held together word by word, and the long profile address may break after its
  // slashes, so it appears as three pieces. The e-mail address has to stay in one.
  const parts = ["ณัฐธิดา", "ศรีสุวรรณพิพัฒน์", details[0], job.title, "linkedin.com/", "in/", "anna-lena-brandmeier"];
  expect(lines).toEqual([...parts, "Haushaltsmittelbewirtschaftung"].map((text) => ({ text, lines: 1 })));
});

test("what a sidebar has no room for goes on below the text, and a long e-mail address stands whole in the head", async () => {
  const address = "maximiliane.wittgenstein-hohenberg@post.example";
  // Ninety entries are far more than the sidebar can hold beside the text.
  const skills = Array.from({ length: 90 }, (_, index) => `Skill number ${index}`);
  const doc = resumeOf(
    section({ type: "contact", role: "contact", column: "side", items: ["0117 496 0182", address] }),
    section({ type: "tags", role: "skills", column: "side", items: ["Planning"] }),
    section({ type: "list", column: "side", title: "Courses", items: skills }),
    text({}),
  );
  const { frame } = await show(doc, designOf("meridian"));
  const columns = await frame.locator(".rt-main > .rt-flow").allTextContents();
  expect(columns.length).toBeGreaterThan(1);
  // Every column of the main part carries some of the overflow, including the first, where it
  // follows the person's own text.
  for (const column of columns) expect(column).toContain("Skill number");
  expect(await frame.locator(".rt-side").first().textContent()).toContain("Planning");
  const whole = frame.locator(".rt-head-contact", { hasText: address });
  // Less than 30 pixels high means that the address stands on one line.
  expect((await whole.boundingBox())?.height).toBeLessThan(30);
});

test.each([
  ["closes up to save a short last page", {}, 2],
  ["stays as the person has set it", { lineHeight: 1.5 }, 3],
])("the spacing %s", async (_what, theme, pages) => {
  // The same document is drawn twice. Left alone, the design tightens its spacing and needs two
  // pages; with a line height chosen by the person it must not, and takes three.
  const { frame } = await show({ ...rtSampleDoc(), theme }, designOf("fjord"));
  expect(await frame.locator(".rt-page").count()).toBe(pages);
});

describe("what tells the parts of a page apart", () => {
  test("every design marks the lines of a job", () => {
    // Comparing the ids, not a count, makes a failure name the designs concerned.
    expect(RT_CATALOG.filter(({ bullets }) => bullets === "none").map(({ id }) => id)).toEqual([]);
  });

  test.each(["atelier", "chronicle", "scholar"])("the lines of a job and of a list stand evenly in %s", async (id) => {
    const lines = Array(9).fill("Baked");
    const job = { title: "Baker", org: "Old Mill", location: "", dates: "2020", lines };
    // A job and a plain list get the same nine lines, so any difference comes from how each kind
    // is set.
    for (const long of [section({ type: "entries", items: [job] }), section({ type: "list", items: lines })]) {
      const { frame } = await show(resumeOf(long), designOf(id));
      const tops = await frame.locator("li").evaluateAll((all) => all.map((one) => one.getBoundingClientRect().top));
      // From line to line, the distance between the upper edges: nine lines give eight steps,
      // which may differ by less than three pixels.
      const steps = tops.slice(1).map((top, at) => top - (tops[at] ?? 0));
      expect(Math.max(...steps) - Math.min(...steps)).toBeLessThan(3);
    }
  });

  test("a long word in scholar's narrow headings is not broken", async () => {
    const { frame } = await show(resumeOf(text({ title: "Veröffentlichungen" })), designOf("scholar"));
    expect((await frame.locator(".rt-h-t").boundingBox())?.height).toBeLessThan(20);
  });

  test("granite's narrow job titles are set well above its text", async () => {
    const { frame } = await show(rtSampleDoc("short"), designOf("granite"));
    // The matches come in the order of the page, so the first is a job title and the second a line
    // below it.
    const [title = 0, line = 0] = await frame
      .locator(".rt-entry-title, .rt-entry li")
      .evaluateAll((texts) => texts.map((one) => Number.parseFloat(getComputedStyle(one).fontSize)));
    expect(title / line).toBeGreaterThan(1.2);
  });

  test("loom's highlighter stands out from its sidebar", async () => {
    const loom = designOf("loom");
    const { frame } = await show(rtSampleDoc("short"), loom);
    const heading = frame.locator(".rt-side .rt-h-t").first();
    const stroke = await heading.evaluate((words) => getComputedStyle(words).getPropertyValue("--stroke"));
    expect(stroke).toMatch(/^#\w{6}$/);
    // If the design had no sidebar colour, the stroke would be compared with itself, which gives
    // no contrast and fails.
    expect(rtContrast(stroke, loom?.tokens.sideBg ?? stroke)).toBeGreaterThan(1.5);
  });
});

test("a click names the text it hit; marks are kept, restored and numbered", async () => {
  const { frame, told, heard, tell } = await show(rtSampleDoc(), atelier, { locate: true, assist: true });
  await frame.locator(".rt-entry-title").first().click();
  await heard("locate", 1);
  // The position in full: third section, first entry, no line, and the title as the part that was
  // hit. The section is a number, the entry a string.
  expect(await told("locate")).toMatchObject([{ f: null, s: 2, i: "0", l: null, k: "title" }]);

  await frame.locator(".rt-name").click({ modifiers: ["Control"] });
  await frame
    .locator(".rt-list li")
    .first()
    .click({ modifiers: ["Control"] });
  await heard("assist-multi", 2);
  // Still one: the two clicks with Control picked texts and did not move the editor.
  expect(await told("locate")).toHaveLength(1);
  expect((await told("assist-multi")).at(-1)).toMatchObject({
    items: [{ path: "identity.name" }, { path: "sections.2.items.0.lines.0" }],
  });
  // The numbers follow the order of picking, so the second text picked carries a 2.
  expect(await frame.locator("[data-rt-n='2']").textContent()).toContain("Lead 46 people");

  // The short path "name" is accepted and comes back as identity.name. A section that does not
  // exist is dropped without an error, and the headline is highlighted but not picked.
  await tell({ type: "assist-restore", paths: ["name", "sections.99.title"], flash: ["headline"] });
  await heard("assist-picked", 1);
  expect(await told("assist-picked")).toMatchObject([{ items: [{ path: "identity.name", text: "Mara\nEllison" }] }]);
  expect(await frame.locator(".rt-headline.rt-hit").count()).toBe(1);
});

test("a hostile design and hostile texts load nothing, run nothing and leave the page as it was", async () => {
  // Every request that reaches the small server is noted here, so an empty list means that nothing
  // was fetched from it.
  const asked: unknown[] = [];
  const outside = createServer(({ url }, response) => {
    asked.push(url);
    response.end();
  });
  // Port 0 lets the system choose a free one, which is read back for the address below.
  await new Promise<void>((listening) => outside.listen(0, listening));
  const server = outside.address();
  const address = `http://localhost:${typeof server === "object" && server?.port}/x`;
  // Closing tags come first, to end whatever element the text might be placed in. After them
  // follow a picture with a script and a redirect.
  const markup = `</script></style></template><img src="${address}" onerror="parent.postMessage('ran','*')"><meta http-equiv="refresh" content="0;url=${address}">`;
  // The text goes into names, tokens, style rules and ornaments, since each of them ends up at a
  // different place of the document. In the style rule, the backslash before the r is a CSS
  // escape, so a browser still reads url.
  const design = {
    ...atelier,
    nameType: {},
    name: markup,
    description: markup,
    tokens: { fontBody: markup, ink: `red;}</style>${markup}` },
    css: `.rt-name{background:u\\rl(${address})}.rt-main{background:image-set("${address}" 1x)}</style>${markup}`,
    ornaments: [{ id: markup, slot: markup, color: markup }],
  };
  const doc = rtSampleDoc();
  doc.identity = { name: markup, headline: markup, photo: address };
  doc.language = markup;
  doc.footer = { show: true, left: markup, center: "", right: "", workModelNote: true };
  // Title, role and id of every section are replaced too, because a role or an id may land in an
  // attribute and not in visible text.
  for (const part of doc.sections) Object.assign(part, { title: markup, role: markup, id: markup });

  const { page, frame } = await show(doc, design, { title: markup });
  outside.close();
  expect(asked).toEqual([]);
  // The text must appear letter for letter, not vanish: it is shown as words instead of being read
  // as markup.
  expect(await frame.locator("h1.rt-name").textContent()).toBe(markup);
  // A picture outside the place for the photo could only have come from the inserted text.
  expect(await frame.locator("img:not(.rt-photo img)").count()).toBe(0);
  // The document brings two scripts of its own; a third would be one that got in.
  expect(await frame.evaluate(() => document.querySelectorAll("script").length)).toBe(2);
  // The redirect must not have taken the app page away from its address.
  expect(page.url()).toContain("/zelmora/privacy-and-data/");
});
