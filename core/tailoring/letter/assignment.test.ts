/*
 * Tailors a bus driver's résumé twice, first to see that the plan asks for the starting date and
 * then with answers given, and checks that the assignment and the finished letter both make use of
 * them.
 */
import { expect, test } from "vitest";
import { TODAY } from "../../writing/testing/people";
import { planOf } from "../plan";
import { answered, materialFor, tailored } from "../testing/material";
import { jobOf } from "../testing/postings";
import { WORDS } from "../words/all";
import { assignmentOf } from "./assignment";
import { textOfLetter, writeLetter } from "./letter";

test("whoever writes the middle of a letter knows what the rules' letter has, and it keeps what they leave out", () => {
  const driver = "Sam Vale\nExperience\nBus Driver, Kestrel   2019 – Present\n• Drove 40 children to school every day";
  const needs = "You need:\n- Some Polish";
  const job = jobOf("Bus Driver", "Adler", `${needs}\nPlease name your earliest starting date.`);
  const material = materialFor(driver, job);
  expect(planOf(material).questions).toContain(WORDS.en.letter.start);
  const improvements = [
    answered(WORDS.en.letter.start, "15 February"),
    answered(WORDS.en.question("Some Polish", "held"), "Yes, good"),
  ];
  // The answers come out of this second tailoring, and assignmentOf and writeLetter have to get
  // the same ones.
  const { doc, copy } = tailored(materialFor(driver, job, { improvements }));
  const { answers } = copy.content;

  const { facts, after } = assignmentOf({ doc, job, improvements, answers });
  expect(facts.map(({ text }) => text)).toEqual(
    expect.arrayContaining([expect.stringContaining("40 children"), "Polish: good"]),
  );
  // The date is a whole sentence of the letter and no fact, so it belongs behind the middle.
  expect(after).toContain("15 February");

  const told = ["I drove 40 children to school every day."];
  const letter = textOfLetter(writeLetter({ doc, job, today: TODAY, improvements, answers, told }));
  // The 40 children are told in `told`, so the list has only the post and the Polish.
  expect(letter).toContain("What I bring to the role:\n• Bus Driver, Kestrel (2019 – Present)\n• Polish: good");
  expect(letter).toContain("I could start from 15 February.");
});
