/*
 * Runs a résumé and an advert through the same steps a letter does: materialFor and tailored make
 * the document, and pointsToChoose turns it into the points somebody may tick. The checks concern
 * which texts come out, in what order and wording, and in the last test whether one is proposed.
 * The two later tests alter the tailored document first, to put in what the plain résumé text does
 * not hold.
 */
import { expect, test } from "vitest";
import { entriesIn } from "../document";
import { materialFor, tailored } from "../testing/material";
import { jobOf } from "../testing/postings";
import { pointsToChoose } from "./points-to-choose";

test("today's post comes first, each other stands above what was done there, and no terms of work are offered", () => {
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
  // One string across the line break proves the order as well: points are sorted by their entry
  // and the post goes before its lines, so nothing can stand between the two.
  expect(texts.join("\n")).toContain("Midwife, Fern Clinic (2013 – 2017)\nHome visits after birth (Fern Clinic)");
  // Rotating shifts stands in both the résumé and the advert, so sharing words with the advert is
  // not enough to be offered.
  expect(texts.join("\n")).not.toContain("shifts");
});

test("work for oneself is told with the post, and a salary with none", () => {
  const driver = `Kim Vale\nExperience\nBus Driver, Kestrel Lines   2019 – Present\n• Drive 3 school routes
Home Daycare Provider   2014 – 2019\nSelf-employed\n• Cared for up to 5 children`;
  const job = jobOf("Bus Driver", "Alder", "Your tasks:\n- Drive school routes\n- Care for children on the bus");
  const { doc } = tailored(materialFor(driver, job));
  const paid = structuredClone(doc);
  const [post] = entriesIn(paid, ["experience"]);
  // The salary goes behind the employer in the copy, which leaves the tailored document as it was.
  if (post) post.org = `${post.org} · Salary: £24,000`;
  const texts = pointsToChoose({ doc: paid, job }).map(({ text }) => text);
  expect(texts[0]).toBe("Bus Driver, Kestrel Lines (2019 – Present)");
  // With no employer to name, the brackets hold the title of the post.
  expect(texts).toContain("Cared for up to 5 children (Home Daycare Provider)");
});

test("a course is offered as one with its date behind, and the first school is proposed to nobody who asks for none", () => {
  const optician = "มาลี ใจดี\nประสบการณ์ทำงาน\nช่างประกอบแว่น ร้านแว่นฟ้าใส   2562 - ปัจจุบัน\n• ฝนเลนส์";
  // The employer is a school as well: its name and that of the primary school below both begin
  // with โรงเรียนบ้าน, though the advert asks for no schooling.
  const job = jobOf("ช่างแว่น", "โรงเรียนบ้านต้นไม้", "โรงเรียนบ้านต้นไม้ รับช่าง\nหน้าที่\n- วัดจุดเลนส์โปรเกรสซีฟ");
  const { doc } = tailored(materialFor(optician, job));
  const listed = (title: string, role: "other" | "certifications", items: string[]) =>
    ({ id: title, title, role, column: "main", visible: true, type: "list", items }) as const;
  const sections = [
    ...doc.sections,
    listed("ฝึกอบรม", "other", ["ต.ค. 2567 เลนส์โปรเกรสซีฟ (2 วัน)"]),
    listed("การศึกษา / อบรม", "certifications", ["ป.6 โรงเรียนบ้านโคก"]),
  ];
  const points = pointsToChoose({ doc: { ...doc, sections }, job });
  // The date moves from the front into the brackets, behind the length of the course.
  expect(points.map(({ text }) => text)).toContain("อบรมเลนส์โปรเกรสซีฟ (2 วัน, ต.ค. 2567)");
  // Compared with its flag, so what is ruled out is proposing the school, not listing it.
  expect(points).not.toContainEqual({ text: "ป.6 โรงเรียนบ้านโคก", isProposed: true });
});
