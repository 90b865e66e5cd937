/*
 * Checks how codes are reduced to a supported language, and in which order the address, the stored
 * choice, the page's path and the browser are asked.
 */
import { expect, test } from "vitest";
import { chooseLanguage, normalize } from "./languages";

// Case, region and either separator must not matter. "constructor" guards against a lookup that
// would find inherited object keys.
test.each([
  ["de-AT", "de"],
  ["DE", "de"],
  ["th_TH", "th"],
  ["fr", undefined],
  ["pt-BR", undefined],
  ["", undefined],
  [null, undefined],
  ["constructor", undefined],
])("the language of %j is %s", (code, language) => {
  expect(normalize(code)).toBe(language);
});

/**
 * The defaults of each case below. Unsupported French comes first, so the German result also
 * proves that it is passed over.
 */
const visitor = { search: "", stored: null, path: "/zelmora/", preferred: ["fr-FR", "de-CH", "th"] };

// Each row replaces only the fields it names; the rest comes from `visitor`.
test.each([
  ["the browser's first supported language", {}, "de"],
  ["English without any match", { preferred: ["fr", "pt-BR"] }, "en"],
  ["the stored choice over the browser", { stored: "th" }, "th"],
  ["the German page over the browser", { path: "/zelmora/de/", preferred: ["th"] }, "de"],
  ["the stored choice over the German page", { path: "/zelmora/de", stored: "en" }, "en"],
  ["the address over everything", { search: "?route=jobs&lang=de-AT", stored: "th" }, "de"],
  ["the next source after an unknown language in the address", { search: "?lang=fr", stored: "th" }, "th"],
])("chooses %s", (_, given, language) => {
  expect(chooseLanguage({ ...visitor, ...given })).toBe(language);
});
