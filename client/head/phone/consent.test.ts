/*
 * Checks which requests need consent and under which name, and then how the question is asked and
 * remembered. The first part only classifies requests and sends nothing; the second answers the
 * browser's own `confirm` box through a spy.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { beforeProcessing, processingAction } from "./consent";

const workspace = "/functions/v1/merkavo-cv";
const ats = "/functions/v1/merkavo-ats";
const post = (body: unknown): RequestInit => ({ method: "post", body: JSON.stringify(body) });
const form = new FormData();

// The method is written as "post" in most rows, so they also show that its case does not matter.
// The last column is the consent name, with undefined for a request that may go without a
// question.
test.each<[string, string, RequestInit, string | undefined]>([
  ["a listed action", workspace, post({ action: "ce_diagnose" }), "ce_diagnose"],
  ["a path with a slash at its end", `${workspace}/`, post({ action: "ce_brief" }), "ce_brief"],
  ["a mode of the ATS function", ats, post({ mode: "parse_text" }), "profile"],
  ["a form, whatever it holds", workspace, { method: "POST", body: form }, "upload"],
  ["a body said to be a form", ats, { ...post({}), headers: { "content-type": "Multipart/Form-Data" } }, "upload"],
  ["an action that sends nothing of the person", workspace, post({ action: "ce_app_settings" }), undefined],
  ["the same mode at the other function", workspace, post({ mode: "parse_text" }), undefined],
  ["a read", ats, {}, undefined],
  ["a longer path", `${workspace}/more`, post({ action: "ce_diagnose" }), undefined],
  ["another origin", `https://other.example${workspace}`, post({ action: "ce_diagnose" }), undefined],
  ["a body that is no JSON", workspace, { method: "POST", body: "{" }, undefined],
])("%s", async (_name, address, options, needed) => {
  expect(await processingAction(address, options)).toBe(needed);
});

// A body can be read only once, so the check has to read a clone; otherwise the last line would
// fail, as would the real request.
test("a request object keeps its own body", async () => {
  const request = new Request(new URL(workspace, location.href), post({ action: "ce_ocr" }));
  expect(await processingAction(request)).toBe("ce_ocr");
  expect(await request.json()).toEqual({ action: "ce_ocr" });
});

// A "yes" left by another test would keep the question from coming.
beforeEach(() => localStorage.clear());

test("the question comes until the person agrees, then never again", async () => {
  const confirm = vi.spyOn(window, "confirm").mockReturnValueOnce(false).mockReturnValueOnce(true);
  // An action outside the list asks nothing, even though no consent is stored yet.
  await beforeProcessing("ce_app_settings");
  expect(confirm).not.toHaveBeenCalled();
  await expect(beforeProcessing("voice")).rejects.toThrow("Processing cancelled. Your request was not sent.");
  await beforeProcessing("voice");
  await beforeProcessing("ce_diagnose");
  // One refusal and one agreement make two questions; the call for "ce_diagnose" finds the stored
  // "yes" and adds none.
  expect(confirm).toHaveBeenCalledTimes(2);
});
