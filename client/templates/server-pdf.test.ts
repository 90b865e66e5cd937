/*
 * Sends ceTemplatePdf against a doubled backend and a mocked print function, and checks where a
 * request ends: a file saved by a clicked link, bytes handed back, the browser's own printing, or
 * an error passed on. The clicked list and the print mock are shared by the tests and emptied
 * before each one. The table near the end walks through the conditions that must all hold before a
 * failed request turns into printing.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { rtSampleDoc } from "../../core/pages/catalogue/sample-document";
import { rtTemplateOf } from "../../core/pages/worn-design";
import { backendDouble, NOBODY } from "../access/testing/backend-double";
import type { PhoneBridge } from "../common/window";
import { ceTemplatePdf } from "./server-pdf";

/**
 * Vitest lifts vi.mock above the imports, so a plain const would not be set yet when the factory
 * needs it.
 */
const print = vi.hoisted(() => vi.fn());
vi.mock("./frame/print", () => ({ ceTemplatePrint: print }));

const doc = rtSampleDoc("short");
const pdf = btoa("%PDF");
const clicked: string[] = [];

const backendWith = (reply: object | (() => object)) =>
  backendDouble({ "/auth/session": NOBODY, ce_resume_pdf: reply });

beforeEach(() => {
  print.mockReset();
  clicked.length = 0;
  // Saving goes through an object URL and a link, so both are replaced; the clicked link's
  // download name is what proves a save.
  Object.assign(URL, { createObjectURL: () => "blob:x", revokeObjectURL: () => {} });
  vi.spyOn(HTMLAnchorElement.prototype, "click").mockImplementation(function (this: HTMLAnchorElement) {
    clicked.push(this.download);
  });
});
afterEach(() => {
  // The window outlives a test: a bridge left behind by the installed app's row would make later
  // failures throw instead of print.
  window.ZMMobile = undefined;
});

test("the text and the design go along only when asked for", async () => {
  const backend = backendWith({ pdf, pages: 2, filename: "mara.pdf" });
  const template = rtTemplateOf(doc);
  expect(await ceTemplatePdf({ id: "d1", doc, template, sendTemplate: true })).toEqual({
    downloaded: true,
    pages: 2,
    filename: "mara.pdf",
  });
  const { body } = backend.last("ce_resume_pdf") ?? {};
  expect(body).toMatchObject({ id: "d1", template });
  // The document was passed in but sendDoc was not set, so only the id and the template travel.
  expect(body).not.toHaveProperty("doc");
  expect(clicked).toEqual(["mara.pdf"]);
});

test("bytes are handed over, nothing is saved", async () => {
  backendWith({ pdf, pages: 1 });
  const { bytes, filename } = await ceTemplatePdf({ id: "d1", bytesOnly: true });
  expect(new TextDecoder().decode(bytes)).toBe("%PDF");
  // The name "resume.pdf" is filled in only on saving; a caller who takes bytes sees that no name
  // came.
  expect(filename).toBeUndefined();
  expect(clicked).toEqual([]);
});

const unreachable = () => {
  throw new TypeError("Failed to fetch");
};

type Case = Parameters<typeof ceTemplatePdf>[0] & { native?: boolean };

// The last three rows keep the 503 that would lead to printing and each take away one other
// condition: the document, the saving, or the browser.
test.each<[string, object | (() => object), Case, string]>([
  ["no browser to print with", { status: 503, error: "Later" }, {}, "printed"],
  ["no reply", unreachable, {}, "printed"],
  ["another failure", { status: 500, error: "Broken" }, {}, "Broken"],
  ["no document to print", { status: 503, error: "Later" }, { doc: undefined }, "Later"],
  ["only bytes wanted", { status: 503, error: "Later" }, { bytesOnly: true }, "Later"],
  ["the installed app", { status: 503, error: "Later" }, { native: true }, "Later"],
])("when the service fails: %s", async (_case, reply, { native = false, ...request }, outcome) => {
  backendWith(reply);
  if (native) window.ZMMobile = { native, beforeProcessing: async () => {} } as Partial<PhoneBridge> as PhoneBridge;
  // The row's fields are spread last, so that an explicit undefined removes the default document.
  // The promise is not awaited here, because some rows expect it to reject.
  const result = ceTemplatePdf({ id: "d1", doc, title: "CV", ...request });
  if (outcome === "printed") {
    expect(await result).toEqual({ printed: true });
    expect(print).toHaveBeenCalledWith(doc, undefined, "CV");
  } else {
    await expect(result).rejects.toThrow(outcome);
    expect(print).not.toHaveBeenCalled();
  }
});
