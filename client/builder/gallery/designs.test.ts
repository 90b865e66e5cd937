/*
 * Checks that getAvailableTemplates drops repeats of a saved row, but keeps saved designs that
 * share their id with a built-in one.
 */
import { expect, test } from "vitest";
import { designOf } from "../../../core/pages/normalize";
import { RT_BUILTIN } from "../../templates/offered-designs";
import { getAvailableTemplates } from "./designs";

test("a saved design is listed once, also beside the built-in one that it was made from", () => {
  const saved = (name: string, rowId: string) => designOf({ id: RT_BUILTIN[0]?.id, name, rowId });
  // "Again" repeats row 1, so the earlier "First" stays.
  const own = getAvailableTemplates([saved("First", "1"), saved("Again", "1"), saved("Second", "2")]);
  expect(own.slice(RT_BUILTIN.length).map(({ name }) => name)).toEqual(["First", "Second"]);
});
