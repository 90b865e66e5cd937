/*
 * Checks what is offered as an answer to an open question, how dates are restyled and how answers
 * are found in a file. The suggestion tests run on material that `diagnosed` makes from a résumé
 * and typed notes; `known` is shared by those that need no résumé of their own. The file tests
 * share `questions` and run the generator `answersInText` to its end through `atOnce`.
 */
import { expect, test } from "vitest";
import { atOnce } from "../../text/steps";
import { CE_QUESTIONS } from "../card-questions";
import { filledUp } from "../linkedin/profile";
import { BUYER, diagnosed } from "../testing/material";
import { answersInText } from "./answers-in-text";
import { datesLike } from "./dates-like";
import { answerOptions, suggestAnswer } from "./suggestions";

const notes = "At Harbour Leather I automated the weekly stock report, saving 3 hours a week.";
const known = { ...diagnosed(BUYER, { notes }), language: "en" } as const;
const [atNordlicht, atHarbour] = ["card-2", "card-3"].map((cardId) => ({
  question: "What changed after the work?",
  cardId,
}));

test("a card is offered what was said about its own job, and frames that are marked as such", () => {
  if (!atNordlicht || !atHarbour) return expect.unreachable();
  // `grounded` parts what the material tells from frames, which are offered without any source.
  const own = (asked: typeof atHarbour) => answerOptions(asked, known).filter(({ grounded }) => grounded);
  expect(own(atHarbour)).toEqual([{ text: "Saving 3 hours a week", basis: "what you typed", grounded: true }]);
  expect(own(atNordlicht)).toEqual([]);
  // Two entries, both true, mean that exactly two options come back and each still has a blank.
  expect(answerOptions(atNordlicht, known).map(({ text }) => /\[.+\]/.test(text))).toEqual([true, true]);
  expect(suggestAnswer(atNordlicht, "", known)).toMatchObject({
    found: false,
    answer: "",
    missing: expect.stringContaining("stock report"),
  });
});

test.each([
  ["The concert hall wrote: Rosalind saved our festival.", "two words in common"],
  ["I also reduced the noise of the workshop's two pianos.", "the same thing, other work"],
])("other work answers for no card: %s (%s)", (notes) => {
  const tuner = `Rosalind Aske\nExperience\nPiano Tuner, Aske Pianos, 2010 - Present\n- Tune 45 pianos a week for schools and two concert halls\n- Repaired the pianos of the town's schools`;
  const material = { ...diagnosed(tuner, { notes }), language: "en" } as const;
  // Every card is tried with every card question, so a single grounded offer anywhere fails the
  // test.
  const offered = material.cards.flatMap(({ id: cardId }) =>
    CE_QUESTIONS.flatMap(({ question }) => answerOptions({ question, cardId }, material).filter((one) => one.grounded)),
  );
  expect(offered).toEqual([]);
});

test("a free question finds the lines about it, and a typed answer is only tidied", () => {
  expect(suggestAnswer({ question: "Have you negotiated with suppliers?" }, "", known)).toMatchObject({
    found: true,
    answer: "Negotiated contracts with 14 suppliers",
  });
  expect(suggestAnswer({ question: "Have you worked with Kubernetes?" }, "", known).found).toBe(false);
  // Tidying trims the ends, closes up the double space and raises the first letter. The text
  // counts as found because it changed; the same words already tidy, as in the next case, do not.
  expect(suggestAnswer({ question: "" }, " about  40 a week ", known)).toEqual({
    answer: "About 40 a week",
    basis: "Your text",
    found: true,
  });
  expect(suggestAnswer({ question: "" }, "About 40 a week", known)).toMatchObject({
    found: false,
    missing: expect.stringContaining("nothing to improve"),
  });
});

// “de” is the résumé's language, hence “heute” beside German or purely numeric dates, while Thai
// dates bring their own language and calendar: 2022 becomes 2565. “2003 – 2007” has no months, so
// October is dropped. “2019-03” puts the year first and tells no separator, which leaves the
// slash. With no dates to imitate, the last row keeps the English text.
test.each([
  ["มีนาคม 2563 – ปัจจุบัน", "ตุลาคม 2565 – ปัจจุบัน"],
  ["ม.ค. 2563 – ธ.ค. 2564", "ต.ค. 2565 – ปัจจุบัน"],
  ["08.2014 – 09.2026", "10.2022 – heute"],
  ["Dez. 2020 – April 2021", "Okt. 2022 – heute"],
  ["Dezember 2020 – heute", "Oktober 2022 – heute"],
  ["2003 – 2007", "2022 – heute"],
  ["2019-03 – 2020-04", "10/2022 – heute"],
  ["", "Oct 2022 – Present"],
])("beside “%s” the profile's dates are offered as “%s”", (own, expected) =>
  expect(datesLike(own, "Oct 2022 – Present", "de")).toBe(expected),
);

test("a gap is filled by what the profile has there, and an achievement by what was noted of that job", () => {
  // Ending the job in 06/2019 opens a gap that the LinkedIn job, from August 2019 to January 2021,
  // falls into. The second replacement swaps the freight line for one that tells no result.
  const gap = BUYER.replace("01/2018 - 02/2021", "01/2018 - 06/2019").replace(/Cut freight.*/, "Ordering and freight");
  const linkedin = filledUp({ experience: [{ title: "Driver", company: "Parcelfox", dates: "Aug 2019 – Jan 2021" }] });
  const story = "Deliveries came late. I moved the orders to Friday. Since then 2 of 300 were late.";
  const material = { ...diagnosed(gap, { linkedin, notes: `Nordlicht\n${story}` }), language: "en" } as const;
  // Topics are keyed by the full wording of their question, so a part of it is enough to find the
  // key.
  const questionWith = (asked: string) => Object.keys(material.topics).find((key) => key.includes(asked)) ?? "";
  const offered = (asked: string) => {
    const question = questionWith(asked);
    return answerOptions({ question }, material).flatMap(({ text, grounded }) => (grounded ? text : []));
  };
  expect(offered("What did you do between")).toEqual(["Driver, Parcelfox"]);
  expect(offered("What did you achieve")).toEqual([story]);
  expect(suggestAnswer({ question: questionWith("What did you do between") }, "", material)).toMatchObject({
    answer: "Driver, Parcelfox",
    basis: "LinkedIn",
  });
});

/**
 * The first label goes on after its question mark, and that tail must not end up in an answer. The
 * second quotes a line of work, which sets the stricter test in `byWords`.
 */
const questions = [
  { key: "dates", label: "From when to when was “Buyer, Harbour Leather”? Month and year are enough.", detail: "" },
  { key: "report", label: "“Prepared the weekly stock report”: what got better because of it?", detail: "" },
];

// biome-ignore format: one row a file
test.each([
  [`Hi,\n\n> ${questions[1]?.label}\n\nFewer shelves stood empty.\n\nSee you on Monday.\nQ: ${questions[0]?.label}\nA: 2018 to 2021\nBest regards\nAda`, { report: "Fewer shelves stood empty.", dates: "2018 to 2021" }],
  ["1. 2018 to 2021\n2. Fewer empty shelves", { dates: "2018 to 2021", report: "Fewer empty shelves" }],
  ["My stock report halved the empty shelves.", { report: "My stock report halved the empty shelves." }],
  ["1. Milk\n2. Eggs\n3. Flour\nPrepared the weekly stock report", {}],
])("answers in a file: %j", (text, answers) => {
  // The rows take the three searches in turn. In the first, the blank line after “Fewer shelves
  // stood empty.” closes the question, so “See you on Monday.” is left out, and “Best regards”
  // ends the text. Two numbers for two questions match by position. The third row shares “stock”
  // and “report” and adds words of its own. In the last, three numbers do not fit two questions,
  // and the closing line says nothing beyond the question.
  const found = atOnce(answersInText(text, questions, "en"));
  expect(found.answers).toEqual(answers);
  // The explanation belongs to an empty result and to no other.
  expect("summary" in found).toBe(found.matched === 0);
});

test("a line of a file that has only a corner of the quoted work in common does not answer for it", () => {
  // “Concert” and “hall” reach the two shared stems that `TELLING_STEMS` asks for, yet they are
  // less than half of what stands in the quotation marks.
  const label = "“Tune 45 pianos a week for schools, churches and two concert halls”: what got better because of it?";
  const found = atOnce(
    answersInText("The concert hall wrote: Rosalind saved our festival.", [{ key: "a", label, detail: "" }], "en"),
  );
  expect(found.answers).toEqual({});
});
