/*
 * Takes résumé texts through reading, the editable career, corrections and writing, to see what
 * typing one more item into a list does to the printed document. The items go in through
 * `careerOf` and come back out through `correctionsIn`, and `settled` lays those corrections over
 * the same reading before it is written. The first test compares the printed pieces with and
 * without the corrections for everyone in `PEOPLE`. The second follows one German résumé whose
 * personal details carry labels.
 */
import { expect, test } from "vitest";
import { cardsOf } from "../../evidence/cards";
import { type Corrections, NOTHING_SAID } from "../../evidence/corrections";
import { factsOf } from "../../evidence/gather";
import { careerOf, correctionsIn } from "../../evidence/own-career";
import { settled } from "../../evidence/settled";
import { confirmed, countedIds } from "../../evidence/testing/facts";
import { readResume } from "../../reading/read";
import { lettersOf } from "../../text/words";
import { PEOPLE, TODAY } from "../testing/people";
import { writeResume } from "./resume";
import { textsOfDoc } from "./texts";

const READER = { language: "en", today: TODAY } as const;
const ADDED = "Zebra riding";

test.each(PEOPLE)("%s: an item more in every list takes nothing away, and prints nothing twice", (_, text) => {
  const reading = readResume(text);
  const cards = cardsOf({ resume: reading }, countedIds()).map(confirmed);
  // Null corrections give the untouched résumé, so both sides of the comparison go through the
  // same steps and differ in the typed items alone.
  const printed = (corrections: Corrections | null) => {
    const resume = settled(reading, { corrections, answers: [] });
    const facts = factsOf({ reading: resume, cards: cardsOf({ resume }, countedIds("later"), cards) });
    const { doc } = writeResume(facts, { kind: "ats_resume", language: facts.language, today: TODAY }).content;
    // Headings are blanked, so that a title which shares its words with an item does not count as
    // a second printing.
    const texts = textsOfDoc({ ...doc, sections: doc.sections.map((section) => ({ ...section, title: "" })) });
    // List items may share a printed line, so lines are cut at their separators and each piece is
    // compared by its letters alone.
    return texts.flatMap((line) => line.split(/[,;|•·]| – /).map(lettersOf)).filter(Boolean);
  };
  const career = careerOf(reading, NOTHING_SAID, { ...READER, cards });
  const lists = career.lists?.map((list) => ({ ...list, items: [...list.items, ADDED] }));
  const corrections = correctionsIn({ ...career, lists }, reading, NOTHING_SAID, { ...READER, cards });
  if ("unreadable" in corrections) throw new Error("every date is as it was");
  const [before, now] = [printed(null), printed(corrections)];
  // Joined without gaps, so that a piece still counts as kept when it now stands inside a longer
  // one.
  const all = now.join("");
  expect(before.filter((piece) => !all.includes(piece))).toEqual([]);
  const countIn = (pieces: string[], piece: string) => pieces.filter((one) => one === piece).length;
  const added = lettersOf(ADDED);
  // A piece may stand as often as before, and a new one once: what was printed twice may stay
  // twice, but not three times.
  expect(now.filter((piece) => piece !== added && countIn(now, piece) > Math.max(1, countIn(before, piece)))).toEqual(
    [],
  );
  // Without any `lists` this compares 0 with undefined and fails, so a career that offers none
  // does not slip through.
  expect(countIn(now, added)).toBe(lists?.length);
});

test("a personal detail keeps the label that documents give it when another one is typed below it", () => {
  const text =
    "Lea Ott\nlea@okapi.example\ngeb. 3. Mai 1990\nledig\n\nBerufserfahrung\nKöchin, Okapi GmbH, Kassel   2018 – 2021\n• Ich habe für die Gäste gekocht und die Küche geputzt";
  const reading = readResume(text);
  const career = careerOf(reading, NOTHING_SAID, READER);
  const lists = career.lists?.map((list) => ({ ...list, items: [...list.items, "Nichtraucherin"] }));
  const corrections = correctionsIn({ ...career, lists }, reading, NOTHING_SAID, READER);
  if ("unreadable" in corrections) throw new Error("every date is as it was");
  const facts = factsOf({ reading: settled(reading, { corrections, answers: [] }), cards: [] });
  const { doc } = writeResume(facts, { kind: "ats_resume", language: "de", today: TODAY }).content;
  // Only these two texts must be there, one with its label and one as it was typed; the rest of
  // the document is left open.
  expect(textsOfDoc(doc)).toEqual(expect.arrayContaining(["Familienstand: ledig", "Nichtraucherin"]));
});
