/*
 * Turns request schemas into JSON Schema and walks the result, collecting the path of each place
 * that has no size limit. Two tests expect that list to be empty, for the joined action tables
 * with the ATS modes and for the exports of the session and account modules. A third feeds the
 * walk a schema with known gaps, which shows that an empty list is not just a blind walk.
 */
import { expect, test } from "vitest";
import { z } from "zod";
import * as account from "../account";
import { recordAsSent } from "../fields";
import * as session from "../session";
import { ACTIONS } from "./all";
import { ATS_MODES } from "./ats-modes";
import { type ActionTable, joinTables } from "./table";

type Node = z.core.JSONSchema._JSONSchema;

/** The places at which a request could be as large as it likes. */
function* unboundedIn(node: Node | Node[] | undefined, place: string): Generator<string> {
  if (Array.isArray(node)) for (const each of node) yield* unboundedIn(each, place);
  if (Array.isArray(node) || typeof node !== "object") return;
  const { type, properties = {}, items, prefixItems, additionalProperties, anyOf, oneOf, allOf } = node;
  // Branches are followed only where the node has no type of its own: a union of number and string
  // has none, so its string branch is what gets `.either` reported.
  const choices = type ? undefined : (anyOf ?? oneOf ?? allOf);
  // A file comes in a form, whose size is limited as a whole.
  if (node.enum || "const" in node || node.longestJson || node.format === "binary") return;
  const kinds = [type].flat();
  if (kinds.includes("string") && node.maxLength === undefined) yield place;
  if (items && node.maxItems === undefined) yield place;
  // Anything at all, or a record with keys of the caller's choice: these need `recordAsSent`.
  if ((!type && !choices) || additionalProperties) yield place;
  for (const inner of [choices, items, prefixItems]) yield* unboundedIn(inner, place);
  // Only property names lengthen the path; list items and branches keep their parent's, hence
  // `.deep.text` without an index.
  for (const [name, field] of Object.entries(properties)) yield* unboundedIn(field, `${place}.${name}`);
}

/**
 * With "input" a transformed text is still measured as the text that is sent. With "any" a custom
 * schema becomes an empty node, which the walk reports, where the conversion would otherwise
 * throw.
 */
const unbounded = (name: string, request: z.ZodType) => [
  ...unboundedIn(z.toJSONSchema(request, { io: "input", unrepresentable: "any" }), name),
];

test("every text of every request has a longest length, and every list a longest count", () => {
  const rows: ActionTable = { ...ACTIONS, ...ATS_MODES };
  expect(Object.entries(rows).flatMap(([name, { request }]) => (request ? unbounded(name, request) : []))).toEqual([]);
});

test("so has every request of the sign-in service", () => {
  const requests = Object.entries({ ...session, ...account });
  expect(requests.flatMap(([name, request]) => unbounded(name, request))).toEqual([]);
});

test("that walk sees through wrappers, lists, unions and transforms", () => {
  const text = () => z.string();
  const request = z.object({
    bounded: z.array(z.object({ text: text().max(9).nullish(), kind: z.enum(["a"]), doc: recordAsSent(9) })).max(9),
    changed: text().transform((whole) => whole.length),
    custom: z.custom(),
    deep: z.array(z.object({ text: text().catch("").optional() })).max(9),
    either: z.union([z.number(), text()]),
    list: z.array(z.number()).default([]),
    loose: z.looseObject({}),
    record: z.record(text().max(9), z.number()),
  });
  // `bounded` must not appear: its list and text have limits, and an enum ends the walk.
  expect(unbounded("", request)).toEqual([
    ".changed",
    ".custom",
    ".deep.text",
    ".either",
    ".list",
    ".loose",
    ".record",
  ]);
});

test("a name in two tables is refused", () => {
  expect(() => joinTables({ ce_export: { right: "admin" } }, { ce_export: { right: "open" } })).toThrow("ce_export");
});
