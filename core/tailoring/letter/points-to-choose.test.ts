import { expect, test } from "vitest";
import { materialFor, tailored } from "../testing/material";
import { jobOf } from "../testing/postings";
import { pointsToChoose } from "./points-to-choose";

test("today's post comes first, each other of the trade is offered, and no terms of work are", () => {
  const midwife = `Kim Vale\nExperience\nStaff Midwife, Rowan Hospital   2022 – Present\nMaternity Unit\n• Care for 9 families a day
Career break   2020 – 2022
Staff Midwife, Labour Ward, Rowan Hospital   2017 – 2020\n• Rotating shifts\n• Suturing and cannulation
Midwife, Fern Clinic   2013 – 2017\n• Home visits after birth`;
  const job = jobOf(
    "Community Midwife",
    "Alder",
    "Your tasks:\n- Home visits\n- Rotating shifts\nRequirements\n- Suturing",
  );
  const points = pointsToChoose({ doc: tailored(materialFor(midwife, job)).doc, job });
  const texts = points.map(({ text }) => text);
  expect(texts[0]).toMatch(/^Staff Midwife.*2022 – Present/);
  expect(texts.join("\n")).toMatch(/Labour Ward.*2017 – 2020/);
  expect(texts.join("\n")).toContain("Midwife, Fern Clinic (2013 – 2017)");
  expect(texts.join("\n")).not.toContain("shifts");
});
