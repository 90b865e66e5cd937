/*
 * Checks the pure functions on the promo settings and the naming of uploads, starting from the
 * shipped defaults plus one invented picture.
 */
import { expect, test } from "vitest";
import type { PromoMedia } from "../../../core/contract/app-settings";
import { ZM_AD_DEFAULT } from "../../jobs/promo/catalogue";
import { filesDropped, isSame, moved, withItems, withoutUpload, withUpload } from "./rotation";
import { titleOf } from "./upload";

/**
 * Being an image, it belongs to the cards panel; its path is what filesDropped compares.
 */
const fair: PromoMedia = {
  id: "u-1",
  kind: "image",
  path: "p1",
  url: "/p1",
  shape: "tall",
  label: "Fair",
  kicker: "",
  title: "",
  text: "",
  ctaLabel: "",
  ctaHref: "",
};

test("an upload runs last, and when the only card is removed a panel falls back to its first default", () => {
  const added = withUpload(ZM_AD_DEFAULT, fair);
  expect(added.cards.items).toEqual([...ZM_AD_DEFAULT.cards.items, "u-1"]);
  // Leaves the upload as the only card, so that removing it would empty the panel and the fallback
  // has to step in.
  const alone = withItems(added, "cards", ["u-1"]);
  const left = withoutUpload(alone, fair);
  expect([left.cards.items, left.media]).toEqual([ZM_AD_DEFAULT.cards.items.slice(0, 1), []]);
  // Direction matters: going from alone to left loses p1, while the way back loses nothing.
  expect([filesDropped(alone, left), filesDropped(left, alone)]).toEqual([["p1"], []]);
});

test("items move one place, and not past an end", () => {
  expect(moved(["a", "b", "c"], "b", -1)).toEqual(["b", "a", "c"]);
  expect(moved(["a", "b", "c"], "a", -1)).toEqual(["a", "b", "c"]);
  expect(moved(["a", "b", "c"], "c", 1)).toEqual(["a", "b", "c"]);
});

test("settings that come back with their fields in another order are unchanged", () => {
  const { videos, cards, media } = withUpload(ZM_AD_DEFAULT, fair);
  const { advance, seconds, items } = videos;
  // Only the keys are shuffled here; the order inside an array still counts as a difference.
  expect(isSame({ media, videos: { items, seconds, advance }, cards }, { cards, videos, media })).toBe(true);
  expect(isSame({ media, videos, cards }, { media: [], videos, cards })).toBe(false);
});

// Only the last ending goes, so "clip.final" keeps its dot, and a run such as "--" becomes one
// space. The second name has 80 letters and is cut to 60.
test.each([
  ["my_promo--clip.final.mp4", "my promo clip.final"],
  [`${"long".repeat(20)}.png`, "long".repeat(15)],
])("%s is called %s", (fileName, title) => expect(titleOf(fileName)).toBe(title));
