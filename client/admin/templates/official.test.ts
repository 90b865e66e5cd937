/*
 * Checks that taking designs in and out changes the stored choice as expected, and that undoing
 * both steps restores the empty choice.
 */
import { expect, test } from "vitest";
import { RT_CATALOG, RT_DRAFT_IDS } from "../../../core/pages/catalogue/catalogue";
import { designsBy, withOfficial } from "./official";

const NOTHING = { on: [], off: [] };

test("drafts are switched on and shipped designs off, each without a trace when taken back", () => {
  const [draft = "", shipped = ""] = [RT_DRAFT_IDS[0], RT_CATALOG[0]?.id];
  const withDraft = withOfficial(NOTHING, draft, true);
  const without = withOfficial(withDraft, shipped, false);
  expect(without).toEqual({ on: [draft], off: [shipped] });
  expect(withOfficial(withOfficial(without, shipped, true), draft, false)).toEqual(NOTHING);

  // The on and off lists split the catalogue between them, 56 + 5 = 61, so these numbers move with
  // the catalogue.
  const { all, on, off } = designsBy(without);
  expect([all.length, on.length, off.length]).toEqual([61, 56, 5]);
  expect(off.map(({ id }) => id)).toContain(shipped);
});
