/*
 * Checks the design actions by asking a test backend as a browser would. Both tests share one
 * database, so the test that fills the shelf has an owner key to itself, and its designs never
 * count in the other's lists.
 */
import { afterAll, beforeAll, expect, test } from "vitest";
import { type TestBackend, testBackend } from "../testing/backend";
import { browserOf } from "../testing/browser";
import { MOST_DESIGNS } from "./designs";

let backend: TestBackend;
beforeAll(async () => {
  backend = await testBackend();
});
afterAll(() => backend.services.database.close());

const [OWNER, STRANGER, COLLECTOR] = ["u_0123456789abcdef", "u_fedcba9876543210", "u_00112233445566aa"];
const ask = (ownerKey: string, action: string, fields: object = {}) =>
  browserOf(backend).ask(action, { ownerKey, ...fields });

test("generated designs are kept, newest first, for their owner alone", async () => {
  const first = await ask(OWNER, "ce_template_generate", { hint: "grün, Seitenleiste rechts", uiLang: "de" });
  expect(first.template).toMatchObject({ source: "generated", layout: "sidebar-right" });
  expect(first.template.description).toMatch(/^Seitenspalte rechts/);
  expect(first).not.toHaveProperty("usage");
  const second = await ask(OWNER, "ce_template_generate");

  const id = first.template.rowId;
  // The answer to the stranger is not looked at; that the design is still in the owner's list
  // below shows that nothing was deleted.
  await ask(STRANGER, "ce_template_delete", { id });
  expect((await ask(STRANGER, "ce_template_list")).templates).toEqual([]);
  expect((await ask(OWNER, "ce_template_list")).templates).toEqual([second.template, first.template]);

  await ask(OWNER, "ce_template_delete", { id });
  // Deleting what is already gone is no error.
  expect(await ask(OWNER, "ce_template_delete", { id })).not.toHaveProperty("error");
  expect((await ask(OWNER, "ce_template_list")).templates).toEqual([second.template]);
});

test("one design too many is refused, also when all are asked for at once", async () => {
  // For 40 places 42 designs are asked for at once, so exactly two must be refused, whichever they
  // are.
  const asked = Array.from({ length: MOST_DESIGNS + 2 }, () => ask(COLLECTOR, "ce_template_generate"));
  // Answers without an error become empty lists and drop out.
  const refusals = (await Promise.all(asked)).flatMap(({ error }) => error ?? []);
  expect(refusals).toEqual(Array(2).fill(expect.stringContaining("Delete one to make room")));
  expect((await ask(COLLECTOR, "ce_template_list")).templates).toHaveLength(MOST_DESIGNS);
});
