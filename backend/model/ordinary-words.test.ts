/*
 * Checks that rewording with ordinary words passes the guard while a name that the person did not
 * give is caught. Each row's new wording goes through the real dictionary first, and what that
 * finds ordinary is handed to `faultIn` with the plain text.
 */
import { expect, test } from "vitest";
import { languageOf } from "../../core/wording/tidy";
import type { SpeltLanguage } from "../../core/wording/word-list";
import { ordinaryWordsIn } from "../../core/writing/guard/named/ordinary";
import { faultIn } from "../../core/writing/with-model/wording";
import { proofreader } from "../heavy/proofreader";

/**
 * Without a fourth entry the wording must pass; otherwise it is the word to be caught. Lower-case
 * "tesco" is there because capitals alone must not decide.
 */
type Row = [language: SpeltLanguage, plain: string, worded: string, fault?: string];

// biome-ignore format: a table to read
test.each<Row>([
  ["en", "Showing new weavers the loom, on time every day", "Show new weavers the loom, every day on time"],
  ["en", "Mended nets for the harbour", "Mended nets for Tesco at the harbour", "Tesco"],
  ["en", "Mended nets for the harbour", "Mended the harbour's nets at tesco", "tesco"],
  ["en", "Mended nets for the harbour", "Tesco harbour nets mended", "Tesco"],
  ["en", "Mended nets at the harbour", "Net mender and diver at the harbour", "diver"],
  ["de", "Es kommen viel weniger Netze kaputt zurück", "Deutlicher Rückgang kaputter Netze"],
  ["de", "Netze für Märkte geflickt", "Netze für Märkte wie Edeka geflickt", "Edeka"],
  ["de", "Netze für eine Reederei geflickt", "Netze für die Reederei Petersen geflickt", "Petersen"],
  ["de", "We mended the nets in Halifax", "Netze in Halifax geflickt"],
  ["de", "We mended the nets in Halifax", "Netze in Boston geflickt", "Boston"],
  ["de", "Mended nets for boats", "Netze für Boote von Ford geflickt", "Ford"],
])("an ordinary word is no name, in %s: %s", async (language, plain, worded, fault) => {
  const isOrdinary = await ordinaryWordsIn([worded], language, proofreader.dictionary);
  // The plain text may be in another language than the wording: "Halifax" stands in the English
  // line and passes in the German one, "Boston" does not.
  const found = faultIn(worded, { plain, from: languageOf(plain, language), use: "line", names: {} }, language, isOrdinary);
  expect(found?.words).toBe(fault);
});
