import { expect, test } from "vitest";
import type { LanguageCode } from "../../contract/language";
import { cardsOf } from "../../evidence/cards";
import { entriesOf, type Facts, type Statement } from "../../evidence/facts";
import { factsOf } from "../../evidence/gather";
import { confirmed, confirmedFacts, countedIds, testResume } from "../../evidence/testing/facts";
import { lettersOf } from "../../evidence/words";
import { readResume } from "../../reading/read";
import { figuresIn } from "../guard/figures";
import { unsupported } from "../guard/guard";
import { writeCaseStudy } from "../stories/case-study";
import { writeStories } from "../stories/interview";
import { worksOf } from "../stories/telling";
import { MARA, PEOPLE, TODAY } from "../testing/people";
import { type ResumeOptions, writeResume } from "./resume";
import { textsOfDoc } from "./texts";

const written = (facts: Facts, options: Partial<ResumeOptions> = {}) =>
  writeResume(facts, { kind: "ats_resume", language: facts.language, today: TODAY, ...options });

const oneRole = (...lines: string[]) =>
  confirmedFacts(
    `Ada Example\nExperience\nDispatcher, Kestrel Ltd   2019 – 2023\n${lines.map((line) => `• ${line}`).join("\n")}`,
  );

const linesOf = (facts: Facts, options?: Partial<ResumeOptions>) =>
  written(facts, options).content.cv.experience?.[0]?.bullets;

test.each(PEOPLE)("%s: every role, school, contact and figure is carried over, and nothing else", (_, text) => {
  const facts = confirmedFacts(text);
  for (const kind of ["ats_resume", "recruiter_resume"] as const) {
    const { content, blocked, change_log } = written(facts, { kind });
    const texts = textsOfDoc(content.doc);
    const all = texts.join("\n");
    const names = entriesOf(facts).flatMap(({ title, organisation }) => [title, organisation]);
    const carried = [...names, ...facts.person.details.map((detail) => detail.text), ...facts.certificates];
    expect(carried.filter((name) => !lettersOf(all).includes(lettersOf(name)))).toEqual([]);
    const claims = [...entriesOf(facts).flatMap(({ statements }) => statements), ...facts.summary];
    const amounts = figuresIn(all).map(({ amount }) => amount);
    expect(claims.flatMap(({ claim }) => figuresIn(claim)).filter(({ amount }) => !amounts.includes(amount))).toEqual(
      [],
    );

    expect(blocked).toEqual([]);
    const lines = content.cv.experience?.flatMap(({ bullets }) => bullets) ?? [];
    expect(lines.flatMap((line) => unsupported(line, facts))).toEqual([]);
    expect(change_log.filter((change) => !texts.includes(change.new))).toEqual([]);
    expect(content.doc.sections.filter(({ items }) => !items.length)).toEqual([]);
  }
  expect(writeStories(facts, { language: facts.language, today: TODAY }).blocked).toEqual([]);
});

test.each(PEOPLE)("%s: no kind of document has anything of a removed or unconfirmed card", (_, text) => {
  const reading = readResume(text);
  const all = cardsOf({ resume: reading }, countedIds());
  const out = all.filter((card, at) => at % 2 === 0 && !card.isHead);
  const cards = all.map((card) =>
    !out.includes(card) ? confirmed(card) : out.indexOf(card) % 2 ? card : { ...confirmed(card), active: false },
  );
  const facts = factsOf({ reading, cards });
  const options = { language: facts.language, today: TODAY };
  const documents = JSON.stringify([
    written(facts),
    written(facts, { kind: "recruiter_resume" }),
    writeStories(facts, options),
    worksOf(facts).map((work) => writeCaseStudy(facts, work, "portfolio", options)),
  ]);
  // Without its first word, which the writer may have turned, and without its end, which it may have cut.
  const heart = (claim: string) => lettersOf(claim.replace(/^\S{1,12} /, "")).slice(0, 30);
  expect(
    out.filter(({ id, claim }) => documents.includes(`"${id}"`) || lettersOf(documents).includes(heart(claim))),
  ).toEqual([]);
});

// biome-ignore format: a table to read
test.each<[string, LanguageCode, string]>([
  ["../mara-lindqvist", "en", "Data analyst with eight years in food retail and logistics. At Harbour Foods, reduced food waste by 18% within one year and built a daily stock report that 140 stores use to order fresh goods. Looking for a senior analyst role with responsibility for a reporting platform."],
  ["right-sidebar", "en", "Financial Analyst with nine years of experience at Thames Capital Partners and Albion Bank. Cut the monthly report from 6 days to 2. Works with Excel, Power BI and SQL."],
  ["german-modern", "de", "Marketing Managerin mit Schwerpunkt E-Commerce. Ich verbinde Kampagnen mit klaren Zahlen. Zu meinen Erfolgen bei der Nordlicht Möbel GmbH zählt die Steigerung des Onlineumsatzes um 38 %."],
  // Her years in a bakery and in training are no years of nursing.
  ["care-german", "de", "Seit 2016 Pflegefachkraft im Seniorenzentrum Westpark. Kenntnisse in Wundversorgung und Medikamentengabe."],
  ["thai-common", "th", "วิศวกรซอฟต์แวร์ที่มีประสบการณ์ทำงาน 8 ปี ปัจจุบันทำงานที่บริษัท ล้านนาเทค จำกัด รับผิดชอบการพัฒนาระบบจองคิวสำหรับโรงพยาบาล 8 แห่ง มีทักษะการใช้ JavaScript, React และ Node.js"],
  // A degree that is only expected opens no summary.
  ["student", "en", "Research Intern with experience at Tufton Lab. Prepared 300 samples for sequencing. Works with R, Python and PCR."],
])("the summary of %s", (name, language, summary) => {
  expect(written(confirmedFacts(testResume(name)), { language }).content.cv.profile).toBe(summary);
});

test("weak openings become verbs, results and asked terms come first, and a line stays behind the one it follows", () => {
  const facts = oneRole(
    "Responsible for planning the routes of the night shift",
    "Wrote a loading checklist",
    "This cut damage by 30%",
    "Kept the fleet list in Excel",
  );
  expect(linesOf(facts, { emphasis: ["Microsoft Excel"] })).toEqual([
    "Wrote a loading checklist",
    "This cut damage by 30%",
    "Kept the fleet list in Excel",
    "Planned the routes of the night shift",
  ]);
  expect(written(facts).change_log).toContainEqual({
    original: "Responsible for planning the routes of the night shift",
    new: "Planned the routes of the night shift",
    reason: "The line now opens with what you did.",
    source: "Evidence card",
    cardId: "card-1",
  });
});

const answered = (answer: string): Partial<Statement> => ({
  answers: [{ key: "k", question: "What changed?", answer, source: "guided", updated_at: "" }],
});

// biome-ignore format: a table to read
test.each<[Partial<Statement>, string]>([
  [{ result: "I cut late deliveries by 20%." }, "Planned the routes and cut late deliveries by 20%"],
  [{ result: "Complaints fell", metric: "From 40 to 12 a month" }, "Planned the routes. Complaints fell (from 40 to 12 a month)."],
  [{ metric: "The monthly report", scale: "60 vans" }, "Planned the routes (60 vans)"],
  [answered("Yes, we saved 9 hours a week. It was hard at first."), "Planned the routes. We saved 9 hours a week."],
  [answered("Planned the routes of 60 vans"), "Planned the routes of 60 vans"],
  [answered("No, there are no figures for 2020"), "Planned the routes"],
])("an answer is worked into its line: %j", (told, line) => {
  const facts = oneRole("Planned the routes");
  Object.assign(facts.roles[0]?.statements[0] ?? {}, told);
  expect(linesOf(facts)).toEqual([line]);
});

test("without a model another language gets its headings, dates and summary, and is told what is not translated", () => {
  const facts = confirmedFacts(MARA);
  const [first, ...others] = facts.roles[0]?.statements ?? [];
  if (first) first.languages = ["en"];
  const { content, quality, evidence_ids } = written(facts, { language: "de", reader: "en" });
  expect(content.cv).toMatchObject({
    profile: expect.stringMatching(/^Data Analyst mit sieben Jahren Berufserfahrung, seit 2021 bei Harbour Foods\. /),
    labels: { experience: "Berufserfahrung" },
    languages: ["Deutsch (Muttersprache)", "Englisch (C1)", "Schwedisch (B2)"],
  });
  expect(content.cv.experience?.[0]?.dates).toBe("03/2021 – heute");
  expect(content.cv.experience?.[0]?.bullets.toSorted()).toEqual(others.map(({ claim }) => claim).toSorted());
  expect(evidence_ids).not.toContain(first?.cardId);
  expect(quality.languageQuality).toEqual({ status: "warn", note: expect.stringContaining("not translated") });
});

// biome-ignore format: a table to read
test.each([
  ["borrows another line's figure", "Helped move 25 reports to a shared drive", "Not in your confirmed material: 25"],
  ["loses the figure", "Helped move reports to a shared drive", "It leaves out your figure: 60"],
  ["makes help the lead", "Moved 60 reports to a shared drive", "It no longer says what your line says."],
  ["speaks of something else", "Helped everybody, simply the best of 60 applicants", "It no longer says what your line says."],
])("a wording is kept out that %s", (_, wording, reason) => {
  const line = "Helped move 60 reports to a shared drive";
  const resume = written(oneRole(line, "Trained 25 drivers"), { reword: (plain) => (plain === line ? wording : undefined) });
  expect(resume.content.cv.experience?.[0]?.bullets).toContain(line);
  expect(resume.blocked).toEqual([{ where: "Kestrel Ltd", text: wording, reason }]);
});
