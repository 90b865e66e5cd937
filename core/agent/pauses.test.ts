/*
 * Checks two repairs of recognised speech: inOneBreath joins pieces that a pause has cut apart,
 * and spokenWords leaves out what nobody in the room has said.
 */
import { expect, test } from "vitest";
import type { LanguageCode } from "../text/language";
import { inOneBreath } from "./pauses";
import { spokenWords } from "./spoken-words";

// Either side can call for joining: "number of" is unfinished, "For about ten years" leans back.
// "In Leeds we opened a shop" has a "we" in it and stays a sentence of its own.
test.each<[LanguageCode, string[], string]>([
  ["en", ["We halved the number of.", "Failed payments."], "We halved the number of failed payments."],
  ["en", ["I used it every day.", "For about ten years."], "I used it every day for about ten years."],
  ["en", ["It grew.", "In Leeds we opened a shop."], "It grew. In Leeds we opened a shop."],
  ["en", ["It was only", "I and my brother."], "It was only I and my brother."],
  ["de", ["Es dauert jetzt nur noch.", "Zehn Minuten."], "Es dauert jetzt nur noch zehn Minuten."],
  ["de", ["Das war für.", "Kunden aus Bern."], "Das war für Kunden aus Bern."],
  ["de", ["Wir waren schneller.", "Weil alle halfen."], "Wir waren schneller, weil alle halfen."],
])("%s: a breath leaves no full stop in mid-sentence: %j", (language, pieces, whole) => {
  expect(inOneBreath(pieces, language)).toBe(whole);
});

// The last two rows must stay whole: a real sentence with "watching" in it, and a decimal point
// that ends no sentence.
test.each([
  ["We cut it by two days. Thanks for watching!", "We cut it by two days."],
  ["[BLANK_AUDIO]", ""],
  ["(soft music) ♪ la la ♪", ""],
  ["Untertitel im Auftrag des ZDF für funk, 2017", ""],
  ["ขอบคุณที่รับชม", ""],
  ["Thank you for watching the children.", "Thank you for watching the children."],
  ["It rose by 2.5 percent. Yes.", "It rose by 2.5 percent. Yes."],
])("of “%s” a person has said “%s”", (recognised, said) => {
  expect(spokenWords(recognised)).toBe(said);
});
