import { expect, test } from "vitest";
import { isSound } from "./sound";
import type { SpeltLanguage } from "./word-list";

/** Knows every word but these, and finds one slip. */
const proofreader = {
  // Matches the letters anywhere in a word. Only the first broken row has them, so no other row
  // can fail for an unknown word.
  dictionary: async (words: string[]) =>
    new Map(
      words.filter((word) => !/einzugebaut/.test(word)).map((word) => [word, { kind: "listed" as const, rank: 900 }]),
    ),
  // "Served much guests" comes back changed, which marks a slip; other sentences come back as they
  // were.
  grammar: async (sentences: string[]) => sentences.map((sentence) => sentence.replace("much guests", "many guests")),
};

// biome-ignore format: a table to read
const BROKEN: [SpeltLanguage, why: string, line: string, worded: string][] = [
  ["de", "a word that does not exist", "Es war meine Aufgabe, Asphalt einzubauen", "Asphalt einzugebaut"],
  ["de", "a participle without its helper", "Ich habe Kinder betreut gehabt", "Kinder betreut gehabt"],
  ["de", "a helper without its participle", "Ist für Wurst verantwortlich gewesen", "Ist für Wurst verantwortlich"],
  ["de", "a half that hangs on what went", "War zuständig für das Belegen und auch für die Kasse", "Belegen und auch für die Kasse"],
  ["en", "a pronoun behind its verb's little word", "Setting up and putting it away", "Set up and put away it"],
  ["en", "a noun that lost its 'of'", "Carrying out the sweeping of chimneys", "Carried out the sweeping chimneys"],
  ["en", "what goes on, told as over", "I have been cutting hair since 2012", "Cut hair since 2012"],
  ["en", "others who still come", "I have been cutting hair and customers come back", "Cut hair and customers come back"],
  ["en", "a new slip", "Was serving guests", "Served much guests"],
];

// The second column only gives the test its name.
test.each(BROKEN)("%s, not offered: %s", async (language, _, line, worded) => {
  expect(await isSound(line, worded, { language, elsewhere: "" }, proofreader)).toBe(false);
});

// "Served much guests" is sound here and broken above: this time the old line already had "much
// guests", so the rewording adds no slip. Likewise "since 2015" may stay after "have trained",
// while "have been cutting" tells of work that goes on.
test.each<[SpeltLanguage, string, string]>([
  ["en", "Responsible for the sweeping of chimneys", "Swept chimneys"],
  ["en", "I have trained 23 drivers since 2015", "Trained 23 drivers since 2015"],
  ["en", "Was serving much guests", "Served much guests"],
  ["de", "Ich habe Kinder betreut", "Kinder betreut"],
])("%s: a sound one is offered, also where the line's own slip is left: %s", async (language, line, worded) => {
  expect(await isSound(line, worded, { language, elsewhere: "" }, proofreader)).toBe(true);
});
