import { expect, test } from "vitest";
import { proofread } from "./proofread";
import type { SpeltLanguage } from "./word-list";

/** Each slip with its mend, by what tells that it is one. */
// biome-ignore format: a table to read
const SLIPS: [SpeltLanguage, typed: string, right: string][] = [
  // The word itself
  ["de", "Rechnugen geschriben und Kolegen angeleitet", "Rechnungen geschrieben und Kollegen angeleitet"],
  ["de", "Kontrole der Ware mit einer neuen Sofware", "Kontrolle der Ware mit einer neuen Software"],
  ["de", "Verantwortlich für die Kalibrirung und Reperatur", "Verantwortlich für die Kalibrierung und Reparatur"],
  ["en", "Checked bags at the enterance", "Checked bags at the entrance"],
  // A word that is there twice, or another one that sounds like it
  ["de", "Geholfen, so dass dass Team fertig wurde", "Geholfen, so dass das Team fertig wurde"],
  ["en", "Gave residents there medicine after there meals", "Gave residents their medicine after their meals"],
  ["en", "Talked too parents and solved there problems", "Talked to parents and solved their problems"],
  ["en", "Checked that drivers have there routes and people where not running", "Checked that drivers have their routes and people were not running"],
  ["de", "Einräumen der Wahren, z.b. am Abend", "Einräumen der Waren, z. B. am Abend"],
  // A case that another word asks for
  ["de", "Mit den Kinder gebastelt", "Mit den Kindern gebastelt"],
  ["de", "Konzerte mit den Schüler organisiert", "Konzerte mit den Schülern organisiert"],
  ["de", "Streichen von Wände nach Plan", "Streichen von Wänden nach Plan"],
  ["de", "Leitung vom Kinderchor", "Leitung des Kinderchors"],
  // A verb that became a noun, and the other way round
  ["de", "Patienten beim waschen und anziehen unterstützt", "Patienten beim Waschen und Anziehen unterstützt"],
  ["de", "Zuständig für das be- und entladen der Wagen", "Zuständig für das Be- und Entladen der Wagen"],
  ["de", "Reisen gebucht und Abgerechnet", "Reisen gebucht und abgerechnet"],
  ["de", "Gerüst auf und abgebaut", "Gerüst auf- und abgebaut"],
  // A clause of its own
  ["de", "Ansprechpartner für Kunden wenn es Probleme gab", "Ansprechpartner für Kunden, wenn es Probleme gab"],
  ["de", "Arbeit mit Kindern die Probleme haben", "Arbeit mit Kindern, die Probleme haben"],
  ["de", "Therapie von Kindern die stottern und Beratung der Eltern", "Therapie von Kindern, die stottern, und Beratung der Eltern"],
  ["de", "Aufpassen das nix passiert", "Aufpassen, dass nichts passiert"],
  // Written apart, and one word all the same
  ["de", "Anrufe entgegen genommen", "Anrufe entgegengenommen"],
  ["de", "Hilfe bei Rücken Schmerzen", "Hilfe bei Rückenschmerzen"],
  ["de", "Neue kollegen eingearbeitet", "Neue Kollegen eingearbeitet"],
  // One is, several are
  ["en", "Customers was happy, also when guests was late", "Customers were happy, also when guests were late"],
  ["en", "Looked after children who was upset", "Looked after children who were upset"],
  ["en", "Customer's often asked for me", "Customers often asked for me"],
  ["en", "Pens, cups and bags was sold, checking that the doors was locked", "Pens, cups and bags were sold, checking that the doors were locked"],
  ["en", "Cooked to customer's wishes on regular basis ect", "Cooked to customers' wishes on a regular basis etc."],
  ["en", "Showed them how to brush proper", "Showed them how to brush properly"],
  ["en", "Washed the window's inside and outside", "Washed the windows inside and outside"],
  // A form that belongs to the others of its line
  ["en", "Cleaning of rooms and test the water", "Cleaning of rooms and testing the water"],
  ["en", "I done the watering", "I did the watering"],
];

/**
 * Lines that look like a slip from the table above and are none. "nach und nach" repeats a word as
 * "dass dass" does, "vom Lager" is built like "vom Kinderchor", and "two pages is enough" has a
 * plural before "is". A rule made broader to catch one more slip is likely to fail here first.
 */
const RIGHT: [SpeltLanguage, string][] = [
  ["de", "Lieferung vom Lager, nach und nach alles gebaut"],
  ["de", "Von zu Hause aus gearbeitet, Sie sehen die Punkte, die wichtig sind"],
  ["de", "Koch mit Schwerpunkt Diätküche"],
  ["de", "Was haben Sie gelernt, auch wenn es schwer war"],
  ["en", "Added staff where needed, sold in markets where possible"],
  ["en", "Worked there weekends, cooked there evenings"],
  ["en", "Serving customers was my job, and two pages is enough"],
  ["en", "Returned their tools, too dangerous for guests"],
];

/** Forms by which a rule knows what a word is. */
const FORMS =
  "Schülerin Wand Kinderchor customer guest window entladen door bag Rücken Schmerzen ausgearbeitet Schwerpunktdiätküche";
/**
 * Only the mended column goes in, so "Rechnugen" is unknown and "Rechnungen" is known. The `RIGHT`
 * lines bring in "there", "too" and "where", so the rows that misuse these cannot be mended as
 * unknown words: their neighbours have to tell. Signs split words, and "Be- und Entladen" gives
 * "Be", "und" and "Entladen".
 */
const known = new Set(
  [...SLIPS.map(([, , right]) => right), ...RIGHT.map(([, line]) => line), FORMS].join(" ").match(/\p{L}+/gu),
);
const proofreader = {
  // A word left out of the map is an unknown one. The look-up minds capitals: "Kollegen" is found
  // and "kollegen" is not. `slipsIn` drops entries of the kind "seen" when it asks for forms, so
  // "listed" is needed for these to count there. With one rank for all, no candidate leads another
  // by its rank.
  dictionary: async (words: string[]) =>
    new Map(words.filter((word) => known.has(word)).map((word) => [word, { kind: "listed" as const, rank: 900 }])),
  // One sentence out for each one in, in the same order, because `slipsIn` pairs them by position.
  // For German it is not called at all.
  grammar: async (sentences: string[]) => sentences,
};

/**
 * Without `isTitle` the text counts as prose. That matters: for a title `slipsIn` collects no
 * sentences, and the grammar rule would have nothing to mend.
 */
const read = async (language: SpeltLanguage, text: string) =>
  (await proofread(text, { language, elsewhere: "" }, proofreader)).text;

test.each(SLIPS)("%s: %s", async (language, typed, right) => {
  expect(await read(language, typed)).toBe(right);
});

test.each(RIGHT)("%s, right as it is: %s", async (language, line) => {
  expect(await read(language, line)).toBe(line);
});

// `applyRules` throws away what a spelling or grammar rule made of a sentence if anything between
// quotation marks differs afterwards, the good changes outside them included.
test("what somebody is quoted with is never spelt anew", async () => {
  // "gallon" and "entrance" are in, "galon" and "enterance" are not.
  const words = new Set(["they", "said", "filled", "it", "by", "the", "gallon", "entrance", "at"]);
  const dictionary = async (asked: string[]) =>
    new Map(asked.filter((word) => words.has(word)).map((word) => [word, { kind: "listed" as const, rank: 900 }]));
  // `dictionary` has to come after the spread, or the shared one would replace it.
  const mended = async (text: string) =>
    (await proofread(text, { language: "en", elsewhere: "" }, { ...proofreader, dictionary })).text;
  // The same slip without quotation marks is mended, so it is the marks that save it in the next
  // line.
  expect(await mended("they filled it by the galon")).toBe("they filled it by the gallon");
  // "entrance" can only come from a rule that leaves "galon" alone, since one that changed both
  // would lose both.
  expect(await mended("they said “by the galon” at the enterance")).toBe("they said “by the galon” at the entrance");
  // Straight marks protect like curly ones, here with the very slip that was mended a line
  // earlier.
  expect(await mended('they said "there was at the enterance"')).toBe('they said "there was at the enterance"');
});
