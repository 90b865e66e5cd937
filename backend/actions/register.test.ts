import { expect, test } from "vitest";
import { ATS_ACTIONS } from "../../core/contract/actions/ats";
import { action, adminAct } from "./action";
import { register } from "./register";

const table = { ce_ats_clear: ATS_ACTIONS.ce_ats_clear, ce_ocr: ATS_ACTIONS.ce_ocr };
const clear = action("ce_ats_clear", () => {});
const read = action("ce_ocr", ({ filename }) => ({ text: filename, reused: false }));

test("every row of a table has one handler", () => {
  expect(register(table, [clear, read]).get("ce_ocr")).toBe(read);
  expect(() => register(table, [clear, read, read])).toThrow("ce_ocr has 2 handlers");
  // @ts-expect-error a handler is left out
  expect(() => register(table, [clear])).toThrow("ce_ocr has 0 handlers");
});

// Never run: the type check fails when one of these compiles.
void (() => [
  // @ts-expect-error a misspelt action
  action("ce_ats_claer", () => {}),
  // @ts-expect-error a field that the request does not have
  action("ce_ocr", ({ fileNmae }) => ({ text: String(fileNmae), reused: false })),
  // @ts-expect-error a reply that lacks a field
  action("ce_ocr", async () => ({ text: "" })),
  // @ts-expect-error a reply with a field of another type
  action("ce_evidence_start", async () => ({ action: "made", evidenceId: "A" })),
  // @ts-expect-error a reply that the table does not name
  action("ce_ats_clear", async () => ({ cleared: true })),
  // @ts-expect-error an open action has no owner
  action("ce_app_settings", (_, { ownerKey }) => ({ iconSet: ownerKey ? "v1" : "v2" })),
  // @ts-expect-error not for administrators only
  adminAct("ce_ats_clear", "Check cleared", () => {}),
]);
