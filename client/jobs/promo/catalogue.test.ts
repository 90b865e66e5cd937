/*
 * Checks how settings and uploads become the rotations and the catalogue that the rail shows, by
 * calling rotationsOf directly.
 */
import { expect, test } from "vitest";
import type { PromoMedia, PromoSettings } from "../../../core/contract/app-settings";
import { rotationsOf, ZM_AD_DEFAULT } from "./catalogue";

/**
 * A complete upload with blank texts, so that each test names only the fields it is about.
 */
const uploaded = (part: Partial<PromoMedia>): PromoMedia => ({
  id: "u-1",
  kind: "image",
  path: "",
  url: "/uploads/1",
  shape: "tall",
  label: "",
  kicker: "",
  title: "",
  text: "",
  ctaLabel: "",
  ctaHref: "",
  ...part,
});

test("only items that exist take part, and the installed app never leads to the interview app", () => {
  // Every plain object inherits "constructor", so this id is found unless the lookup is limited to
  // own keys.
  const videos = { ...ZM_AD_DEFAULT.videos, items: ["constructor", "murmuro-ugc-30s", "zelmora-intro-45s"] };
  const settings: PromoSettings = { ...ZM_AD_DEFAULT, videos };
  expect(rotationsOf(settings, false).videos.items).toEqual(["murmuro-ugc-30s", "zelmora-intro-45s"]);
  expect(rotationsOf(settings, true).videos.items).toEqual(["zelmora-intro-45s"]);
});

test("an uploaded item replaces the built-in one of its name and has a button only with a safe address", () => {
  // The first takes the id of a built-in card. The second has an address that is no ordinary link,
  // the third has none, and both must end up without a button.
  const media = [
    uploaded({ id: "docs", ctaLabel: "Read more", ctaHref: "https://example.com" }),
    uploaded({ id: "u-2", ctaLabel: "Read more", ctaHref: "javascript:alert(1)" }),
    uploaded({ id: "u-3", ctaLabel: "Read more" }),
  ];
  const { cards } = rotationsOf({ ...ZM_AD_DEFAULT, media }, false).lib;
  expect(cards.docs?.action).toEqual({ label: "Read more", href: "https://example.com" });
  expect([cards["u-2"]?.action, cards["u-3"]?.action]).toEqual([undefined, undefined]);
});
