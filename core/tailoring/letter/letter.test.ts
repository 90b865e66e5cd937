import { expect, test } from "vitest";
import { TODAY } from "../../writing/testing/people";
import { planOf } from "../plan";
import { answered, materialFor, tailored } from "../testing/material";
import { jobOf } from "../testing/postings";
import { WORDS } from "../words/all";
import { ENGLISH } from "./english";
import { writeLetter } from "./letter";

test("what somebody told when they were asked for it is told before what merely has a figure", () => {
  const driver = `Sam Vale\nExperience\nBus Driver, Kestrel   2019 – Present
• Drive 71 seats, 3 routes\n• Wash the bus every evening`;
  const job = jobOf("Bus Driver", "Alder", "Your tasks:\n- Teach evacuation in a classroom");
  const [asked = ""] = planOf(materialFor(driver, job)).questions;
  const improvements = [answered(asked, "Yes: “Run the fire drill for all buses”")];
  const { doc, copy } = tailored(materialFor(driver, job, { improvements }));
  const { body } = writeLetter({ doc, job, today: TODAY, improvements, answers: copy.content.answers });
  expect(body[0]).toMatch(/since 2019\. I run the fire drill for all buses\./);
});

test("who had a shop of their own worked for no town, and a will is said in the advert's own words", () => {
  const florist = `Eva Roth\nMühlgasse 3, 04668 Grimma\nBerufserfahrung
Selbständig mit eigenem Blumengeschäft, Grimma   2009 – 2025\n• Trauerfloristik und Hochzeiten`;
  const asked = "Bobath-Kurs oder die Bereitschaft, ihn zu absolvieren";
  const job = jobOf("Floristin", "Elbe AG", `Ihr Profil\n- ${asked}`);
  const improvements = [answered(WORDS.de.question(asked, "willing"), "Ja, den mache ich gern.")];
  const { doc } = tailored(materialFor(florist, job, { improvements }));
  const { body, closing } = writeLetter({ doc, job, today: TODAY, improvements });
  expect(body[0]).toMatch(/^Von 2009 bis 2025 arbeitete ich selbständig mit eigenem Blumengeschäft\./);
  expect(closing[0]).toBe("Ich bin gern bereit, den Bobath-Kurs zu absolvieren.");
});

test("the letter says why somebody wants the job, in their own words, unless the advert asks for something else", () => {
  const driver = "Sam Vale\nExperience\nBus Driver, Kestrel   2019 – Present\n• Drive 71 seats, 3 routes";
  const job = jobOf("Coach Driver", "Alder", "What you need\n- Licence D");
  const improvements = [answered(WORDS.en.why, "I like long trips")];
  const letter = (told: typeof job) =>
    writeLetter({ doc: tailored(materialFor(driver, told)).doc, job: told, today: TODAY, improvements });
  expect(letter(job).closing[0]).toBe("I like long trips.");
  const asking = { ...job, desc: `${job.desc}\nTell us why you like children.` };
  expect(planOf(materialFor(driver, asking)).questions).not.toContain(WORDS.en.why);
  expect(letter(asking).closing[0]).not.toContain("long trips");
});

// biome-ignore format: a table to read
test.each([
  ["Built regression suite of 640 cases", true, "I built a regression suite of 640 cases"],
  ["In charge of 12 hectares", true, "I am in charge of 12 hectares"],
  ["Handle supplies for $6,000 a year", false, "I handled supplies for $6,000 a year"],
  ["Reach truck operator", false, null],
  ["Integrated pest management and spray records", true, null],
  ["Weekly pay for 380 staff, pension scheme, tax returns", true, null],
])("a line of a résumé is told as a sentence only where it surely is one: %s", (line, isRunning, sentence) => {
  expect(ENGLISH.tells?.({ line, employer: "", isRunning }, 0)).toBe(sentence);
});
