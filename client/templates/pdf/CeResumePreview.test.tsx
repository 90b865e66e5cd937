/*
 * Checks how the preview waits, replaces its pages and reports failures, with fake timers and a
 * stubbed PDF writer and reader. The stubbed writer finds the document's name in the PDF's author,
 * logs it and lets it decide between success, delay and failure. The stubbed reader reports two
 * pages whatever the bytes are.
 */
import { act, cleanup, render, screen } from "@testing-library/react";
import type { TDocumentDefinitions } from "pdfmake/interfaces";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { rtSampleDoc } from "../../../core/pages/catalogue/sample-document";
import { CeResumePreview } from "./CeResumePreview";

/** Titles of the PDFs that were written; one called "Broken" fails, one called "Slow" takes a second. */
const written = vi.hoisted(() => [] as string[]);

vi.mock("../../common/libraries", () => {
  const createPdf = ({ info }: TDocumentDefinitions) => ({
    async getBuffer() {
      const name = info?.author ?? "";
      written.push(name);
      if (name === "Broken") throw new Error("No such font");
      if (name === "Slow") await new Promise((resolve) => setTimeout(resolve, 1_000));
      return new Uint8Array();
    },
  });
  const page = { getViewport: () => ({ width: 100, height: 140 }), render: () => ({ promise: Promise.resolve() }) };
  const file = { numPages: 2, getPage: async () => page };
  const getDocument = () => ({ promise: Promise.resolve(file), destroy: async () => {} });
  return { zmLib: { pdfWriter: async () => ({ createPdf }), pdfReader: async () => ({ getDocument }) } };
});

beforeEach(() => {
  vi.useFakeTimers();
  // The mock holds this same array, so it is emptied in place.
  written.length = 0;
});
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

const after = (milliseconds: number) => act(() => vi.advanceTimersByTimeAsync(milliseconds));
const named = (name: string) => ({ ...rtSampleDoc("short", false), identity: { name, headline: "" } });

test("only the newest document is drawn, and the old pages stay until then", async () => {
  const onPages = vi.fn();
  const preview = (name: string) => <CeResumePreview doc={named(name)} onPages={onPages} />;
  const { rerender } = render(preview("One"));
  // 200 ms is short of the 350 ms delay, so the next document cancels this one before it is
  // written.
  await after(200);
  rerender(preview("Two"));
  expect(screen.getByRole("status").textContent).toBe("Drawing your PDF…");
  await after(350);
  expect(written).toEqual(["Two"]);
  const shown = screen.getAllByRole("img");
  expect(shown.map((page) => page.getAttribute("aria-label"))).toEqual(["Page 1 of 2", "Page 2 of 2"]);
  expect(screen.queryByRole("status")).toBeNull();

  rerender(preview("Slow"));
  // Slow has begun writing by now. It ends 1,000 ms later, after Broken has failed at 350 ms, and
  // must not clear that failure.
  await after(350);
  rerender(preview("Broken"));
  await after(2_000);
  expect(screen.getByRole("alert").textContent).toBe("No such font");
  expect(screen.getAllByRole("img")).toEqual(shown);
  // Neither the overtaken nor the failed document reports a count.
  expect(onPages.mock.calls).toEqual([[2]]);
});
