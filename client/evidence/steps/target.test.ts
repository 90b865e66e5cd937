/*
 * Checks how `wzLangs` merges a target's two language fields and what it falls back on when they
 * name no supported language.
 */
import { expect, test } from "vitest";
import { ZMAuth } from "../../access/auth";
import { accountNamed, backendDouble, sessionOf } from "../../access/testing/backend-double";
import { wzLangs } from "./target";

test("a target's languages come in order and once; without any, the account's, else the page's", async () => {
  // The unknown "xx" is dropped, and the second "de" merges with the first after trimming.
  expect(wzLangs({ languages: "de, xx,de , th" })).toEqual(["de", "th"]);
  // All tools change the main language alone.
  expect(wzLangs({ languages: "de,th", language: "th" })).toEqual(["th", "de"]);
  expect(wzLangs({ language: "de" })).toEqual(["de"]);
  // Every plain object inherits "constructor", so only a check of own keys turns it away.
  expect(wzLangs({ languages: "constructor" })).toEqual(["en"]);

  // The account comes last, because the expectation of English above has to run without its
  // preference.
  const account = accountNamed("mara");
  const inThai = { ...account, preferences: { ...account.preferences, documentLanguage: "th" } };
  backendDouble({ "/auth/session": { ...sessionOf("mara"), account: inThai } });
  await ZMAuth.boot();
  expect(wzLangs(undefined)).toEqual(["th"]);
});
