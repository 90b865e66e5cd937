/*
 * Runs whole résumé texts through atsCheckResume and pins what comes out: score, grade, the status
 * and wording of single checks, and the counts behind them. The sample résumé is the baseline that
 * passes, so tests alter it and see which check reacts. Texts of a few lines serve where only one
 * or two checks matter. Layout figures are written by hand, so no PDF is opened.
 */
import { expect, test } from "vitest";
import type { AtsCheck, AtsLayout } from "../contract/ats";
import { atsCheckResume } from "./check";
import resume from "./testing/mara-lindqvist.txt?raw";

/**
 * A layout with nothing to object to; tests spread their own figures over it. chars has to reach
 * 300, or the text layer fails and caps the score at 20 whatever else is tested.
 */
const onePage: AtsLayout = {
  pages: 1,
  emptyPages: 0,
  columnPages: 0,
  tableLines: 0,
  headerFooterLines: [],
  privateGlyphs: 0,
  iconFonts: 0,
  chars: resume.length,
};

/**
 * Gives undefined when the check is not in the list, as with a layout check on plain text.
 */
const statusOf = (check: AtsCheck, id: string) => check.checks.find((item) => item.id === id)?.status;
const detailOf = (check: AtsCheck, id: string) => check.checks.find((item) => item.id === id)?.detail;
/**
 * The heading files the lines under experience, and without a layout only the text checks run.
 */
const experience = (...lines: string[]) => atsCheckResume({ text: ["Experience", ...lines].join("\n") });

test("a sound résumé passes; plain text gets the ten checks that need no layout", () => {
  const plain = atsCheckResume({ text: resume, fileName: "mara.txt" });
  expect(plain.checks.filter(({ status }) => status !== "pass")).toEqual([]);
  expect(plain).toMatchObject({ score: 100, grade: "ready", layoutChecked: false, fileName: "mara.txt" });
  expect(plain.checks).toHaveLength(10);
  expect(plain.sections).toEqual([
    "summary",
    "experience",
    "education",
    "skills",
    "certifications",
    "languages",
    "projects",
  ]);

  // Phone weighs 3 of the 65 points that plain text can earn and only warns: with half of it kept,
  // 63.5 / 65 rounds to 98.
  const withoutPhone = atsCheckResume({ text: resume.replace(/^Phone.*$/m, "") });
  expect([statusOf(withoutPhone, "phone"), withoutPhone.score]).toEqual(["warn", 98]);
});

test("headings in somebody's own words leave their sections unfiled", () => {
  const renamed = resume
    .replace(/^Experience$/m, "My journey")
    .replace(/^Education$/m, "What I studied")
    .replace(/^Skills$/m, "What I bring");
  const check = atsCheckResume({ text: renamed });
  // One unfiled section would only warn; more than one is a fail.
  expect(statusOf(check, "sections")).toBe("fail");
  expect(detailOf(check, "sections")).toMatch(/^No heading found for Experience, Education, Skills\./);
});

test("the layout decides the other five, and lost text holds the score down", () => {
  const checked = (layout: Partial<AtsLayout>) => atsCheckResume({ text: resume, layout: { ...onePage, ...layout } });
  expect(checked({}).score).toBe(100);
  // One page with columns out of one is at least half of them, so all 8 points go; eight table
  // lines cost half of 4, which leaves 90.
  expect(checked({ columnPages: 1, tableLines: 8 })).toMatchObject({ score: 90, grade: "ready" });
  // The text layer alone would take 15 points and leave 85, but the cap brings the score down to
  // 20.
  expect(checked({ chars: 120 })).toMatchObject({ score: 20, grade: "at_risk" });

  // The pairs stand on either side of a limit: one empty page of two or both, two column pages of
  // three or one, five odd glyphs or six.
  const cases: [id: string, layout: Partial<AtsLayout>, status: string][] = [
    ["text_layer", { pages: 2, emptyPages: 1 }, "warn"],
    ["text_layer", { pages: 2, emptyPages: 2 }, "fail"],
    ["columns", { pages: 3, columnPages: 2 }, "fail"],
    ["columns", { pages: 3, columnPages: 1 }, "warn"],
    ["glyphs", { privateGlyphs: 4, iconFonts: 1 }, "warn"],
    ["glyphs", { privateGlyphs: 4, iconFonts: 2 }, "fail"],
    ["header_footer", { headerFooterLines: ["Email: mara.lindqvist@example.org"] }, "fail"],
    ["header_footer", { headerFooterLines: ["Harbour Foods 03/2019 - 05/2021"] }, "pass"],
  ];
  // Id and layout stand in both arrays so that a failure names its case.
  for (const [id, layout, status] of cases) {
    expect([id, layout, statusOf(checked(layout), id)]).toEqual([id, layout, status]);
  }
});

test("Thai that reads wrong is told, Thai that reads right is not", () => {
  // The damaged word is read from between the curly quotes of the detail. A pass quotes none, so
  // the last case compares the status alone.
  const glyphs = (text: string) => {
    const check = atsCheckResume({ text, layout: onePage });
    return [statusOf(check, "glyphs"), detailOf(check, "glyphs")?.match(/“(.*)”/)?.[1]];
  };
  // Here ำ has taken the place of า, as in พนักงำน for พนักงาน. In the text that passes, each ำ
  // belongs where it stands.
  expect(glyphs("ประสบกำรณ์\nดูแลสินค้ำ ทaำงำนเป็นกะ")).toEqual(["fail", "ทaำงำนเป็นกะ"]);
  expect(glyphs("ศำสนำพุทธ ดูแลพนักงำน")).toEqual(["fail", "ดูแลพนักงำน"]);
  expect(glyphs("ใช้ SAP ทำงานเป็นกะ น้ำหนัก คำแนะนำ ดำเนินงาน")[0]).toBe("pass");
});

test("an empty text gives a valid check", () => {
  // Voice passes with its 5 points and phone keeps half of 3, so 6.5 of 65 gives the score of 10.
  expect(atsCheckResume({ text: "" })).toMatchObject({ score: 10, grade: "at_risk", sections: [], preview: "" });
});

test("a number to call is told from dates", () => {
  // The number of digits cannot decide, as two ranges hold more than a phone number does. The
  // third number ends in what looks like a range of years and still has to come back whole.
  const cases: [text: string, phone: string | null][] = [
    ["+49 151 1234 5678", "+49 151 1234 5678"],
    ["Tel. (030) 5550 1934, mobile", "(030) 5550 1934"],
    ["0049 151 2019-2021", "0049 151 2019-2021"],
    ["2019 - 2021", null],
    ["2019 - 2021\n2021 - 2023", null],
    ["03/2019 - 05/2021", null],
    ["2019 - 2021 (2 years)", null],
    ["01.03.2019 - 31.05.2021", null],
    ["born 12.03.1985", null],
  ];
  // The results are rebuilt in the shape of the cases, so one comparison covers them and shows the
  // text that broke.
  expect(cases.map(([text]) => [text, atsCheckResume({ text }).contact.phone])).toEqual(cases);
});

test("date ranges are found however the column wrapped", () => {
  // In the first text the end date stands on the next line, after a job title has come between. In
  // the third the end is on the same line, and the range below must stay a range of its own.
  const cases: [text: string, ranges: number][] = [
    ["06/2019 –   Senior Buyer\n02/2023", 1],
    ["03/2021 –\nPresent", 1],
    ["03/2021 –   Present   Buyer\n06/2018 – 02/2021   Clerk", 2],
    ["2016 to 2018, then 2018 bis heute", 2],
  ];
  expect(cases.map(([text]) => [text, atsCheckResume({ text }).stats.dateRanges])).toEqual(cases);
});

test("mixed and year-only dates are named", () => {
  // Two of three ranges have years only, which is more than half, and that is reported before the
  // formats are looked at.
  const years = experience("Buyer 2016 - 2018", "Clerk 2012 - 2016", "Intern 01/2011 - 03/2011");
  expect(detailOf(years, "dates")).toBe(
    "3 date ranges, most with years only. Years alone make a one-month job look like a year.",
  );
  // The month in the first range leaves too few year-only ranges for that warning, so the number
  // of formats decides, and three is one too many.
  const mixed = experience("Buyer Mar 2016 - 2018", "Clerk 2012 - 2016", "Intern 01/2011 - 03/2011");
  expect(detailOf(mixed, "dates")).toBe("3 date ranges written in 3 different formats.");
});

test("results and actions are counted in the lines of the experience section", () => {
  // Four lines begin with a verb but only three count as actions, and neither the dates nor the
  // "two" written as a word adds to the three figures.
  const check = experience(
    "Since 2019",
    "Buyer 03/2016 - 04/2018",
    "Cut costs by 20%",
    "• Led a team of 5 people",
    "Managed a €2m budget",
    "Led, with two others, the migration",
  );
  expect(check.stats).toMatchObject({ quantified: 3, actionLines: 3 });
  expect(detailOf(check, "results")).toBe(
    "3 lines in your experience state a number: a percentage, an amount, a team size or a count.",
  );
  // This wording is used only when the sure and the likely actions are equally many, so it also
  // shows that no doubtful line was counted.
  expect(detailOf(check, "actions")).toBe("3 experience lines start with an action verb; 1 is a bullet.");
});

test("who tells little does not pass for it, whether or not each line surely opens with a verb", () => {
  const jobWith = (...lines: string[]) =>
    statusOf(experience("Porter, Reed Works, 03/2016 - 04/2018", ...lines.map((line) => `• ${line}`)), "actions");
  // One line of work is a fail, be it a past form or an -ing form; below, three make a warning and
  // five a pass.
  expect([jobWith("Carried the post"), jobWith("Waxing skis")]).toEqual(["fail", "fail"]);
  const many = ["skis", "boards", "floors", "boots", "cars"].map((what) => `Waxing ${what}`);
  expect([jobWith(...many.slice(0, 3)), jobWith(...many)]).toEqual(["warn", "pass"]);
});

// Each text holds just what a pass needs: two date ranges, four figures and five lines of work, so
// one that goes unrecognised changes a status. The Thai years are of the Buddhist era, 2563 being
// 2020.
test.each([
  [
    "Thai",
    `ประวัติการทำงาน
    นักบัญชี บริษัท สยามเฟรช จำกัด
    มีนาคม 2563 – ปัจจุบัน
    ปิดบัญชีรายเดือนของบริษัท 3 แห่ง
    จัดทำเงินเดือนพนักงาน 42 คน
    ลดลูกหนี้ค้างชำระ 30%
    ผู้ช่วยบัญชี ร้านรุ่งเรือง
    มิ.ย. 2559 – ก.พ. 2563
    บันทึกรายการเจ้าหนี้ 350 รายการต่อเดือน
    ตรวจนับสินค้าคงเหลือ
    ประวัติการศึกษา
    บัญชีบัณฑิต มหาวิทยาลัยรามคำแหง
    ความสามารถพิเศษ
    Express`,
  ],
  [
    "German",
    `Beruflicher Werdegang
    seit 03/2020   Pflegefachkraft, Klinikum Isar
    Betreuung von 8 Patienten pro Schicht
    Anleitung von jährlich 6 Auszubildenden
    Einführung der digitalen Dokumentation
    Okt. 2013 bis Feb. 2020   Pflegefachkraft, Krankenhaus Westmark
    Schichtleitung im Nachtdienst mit 12 Kollegen
    Zahl der Stürze um 18 % gesenkt
    Schulischer Werdegang
    Realschule Unna
    Kenntnisse und Fähigkeiten
    Orbis`,
  ],
])("a résumé in %s is judged by the words and dates of its language", (_, text) => {
  const { checks } = atsCheckResume({ text });
  // The texts have no email or phone and too few words, so the other checks are left aside.
  const judged = checks.filter(({ id }) => ["sections", "dates", "results", "actions"].includes(id));
  expect(judged.map(({ id, status }) => `${id} ${status}`)).toEqual([
    "sections pass",
    "dates pass",
    "results pass",
    "actions pass",
  ]);
});

test("filler is quoted", () => {
  // "I" four times and "my" twice reach the six at which the check warns; the two phrases would be
  // enough for that by themselves.
  const check = atsCheckResume({ text: "I am a motivated team player. I know my work, and I do it my way. I do." });
  expect(statusOf(check, "voice")).toBe("warn");
  expect(detailOf(check, "voice")).toBe('"I" or "my" 6 times; generic phrases: team player, motivated');
});

test("one missing heading is one fault, whichever checks it fails", () => {
  const sameAs = (...headings: string[]) =>
    Object.fromEntries(
      atsCheckResume({ text: `Ann Lee\n${headings.join("\nReed Works\n")}\nReed Works` }).checks.flatMap(
        ({ id, sameAs }) => (sameAs ? [[id, sameAs]] : []),
      ),
    );
  // With only skills missing, the skills check owns the fault and sections points to it. With
  // education missing as well, it is the other way round.
  expect(sameAs("Experience", "Education")).toEqual({ sections: "skills" });
  expect(sameAs("Experience")).toEqual({ skills: "sections" });
  expect(sameAs("Experience", "Education", "Skills")).toEqual({});
});
