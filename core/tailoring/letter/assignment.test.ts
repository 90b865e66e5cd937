import { expect, test } from "vitest";
import { TODAY } from "../../writing/testing/people";
import { planOf } from "../plan";
import { answered, materialFor, tailored } from "../testing/material";
import { jobOf } from "../testing/postings";
import { WORDS } from "../words/all";
import { assignmentOf } from "./assignment";
import { textOfLetter, writeLetter } from "./letter";

test("whoever writes the middle of a letter knows the papers and answers that the rules' letter has, and it keeps what they leave out", () => {
  const driver =
    "Sam Vale\nExperience\nBus Driver, Kestrel   2019 – Present\n• Drove 40 children to school every day\nCertificates\nPassenger licence D1\nFirst Aid at Work";
  const needs = "You need:\n- Passenger licence D1\n- First aid certificate";
  const job = jobOf("Bus Driver", "Adler", `${needs}\nPlease name your earliest starting date.`);
  const material = materialFor(driver, job);
  expect(planOf(material).questions).toContain(WORDS.en.letter.start);
  const improvements = [answered(WORDS.en.letter.start, "15 February")];
  const { doc } = tailored(materialFor(driver, job, { improvements }));

  const { facts, after } = assignmentOf({ doc, job, improvements, today: TODAY });
  expect(facts.map(({ text }) => text)).toEqual(
    expect.arrayContaining([expect.stringContaining("40 children"), "Passenger licence D1", "First Aid at Work"]),
  );
  expect(after).toContain("15 February");

  const told = ["I drove 40 children to school every day and hold the passenger licence D1."];
  const letter = textOfLetter(writeLetter({ doc, job, today: TODAY, improvements, told }));
  expect(letter).toContain("Also relevant: First Aid at Work.");
  expect(letter).not.toContain("Passenger licence");
  expect(letter).toContain("I could start from 15 February.");
});
