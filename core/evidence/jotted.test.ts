/*
 * Follows one line of notes from card to document: it is kept whole, answers a question only where
 * its own words do, and reaches a role's statements only through an action that its owner added.
 * Both tests share the cards built once at the top and vary them by spread copies.
 */
import { expect, test } from "vitest";
import { readResume } from "../reading/read";
import { shownCard } from "./card-changes";
import { cardsOf } from "./cards";
import { caseFactsOf } from "./case-facts";
import { factsOf } from "./gather";
import { answerOptions } from "./help/suggestions";
import { confirmed, countedIds } from "./testing/facts";

const RESUME = `Noor Haddad
Experience
Baker, Feldtakt Foods, 2019 - Present
- Run the night shift`;
const NOTES = `bread waste used to be 40 loaves a day. tried smaller batches after 3 pm. Now about 12
I taught the late shift to read the oven log.`;

const resume = readResume(RESUME);
const cards = cardsOf({ resume, notes: NOTES }, countedIds()).map(confirmed);
const [note, told] = cards.filter(({ source }) => source === "Notes");
if (!note || !told) throw new Error("The notes are gone.");

test("a line of notes stays one card, of which nothing is read that only its owner knows", () => {
  expect([note.claim, caseFactsOf(note)]).toEqual([
    NOTES.split("\n")[0],
    { context: "", role: "", actions: "", result: "" },
  ]);
  // Frames come back with grounded set to false, so they are filtered out before the lists are
  // compared.
  const offered = (question: string) =>
    answerOptions({ question, cardId: note.id }, { cards, topics: {}, language: "en" }).filter((one) => one.grounded);
  expect(offered("What changed after the work?").map(({ text }) => text)).toEqual([
    expect.stringMatching(/Now about 12$/),
  ]);
  // A question found in no row is treated as asking for the result, which would bring back the
  // "Now" sentence here.
  expect(offered("What did you personally own?")).toEqual([]);
});

test("a note stands in no document before its owner has said what they did, and then in their words", () => {
  const job = cards[0]?.home ?? null;
  const after = { ...note, home: job, actions: ["I baked smaller batches after 3 pm."] };
  const factsWith = (one: typeof note) => factsOf({ reading: resume, cards: [one, told] });
  expect(factsWith(note).further.map(({ isJotted }) => isJotted)).toEqual([true, undefined]);
  expect(shownCard(note).actions).toEqual([]);
  // An action that merely repeats the note has the same letters as the claim, so it does not count
  // as told.
  expect(factsWith({ ...note, actions: [note.claim] }).further[0]?.isJotted).toBe(true);
  expect(factsWith(after).roles[0]?.statements.map(({ claim }) => claim)).toEqual(after.actions);
});
