import { expect, test } from "vitest";
import { atsCheckResume } from "../../ats/check";
import { briefOf } from "../../evidence/brief";
import { cardsOf } from "../../evidence/cards";
import { entriesOf, type Facts, type Statement } from "../../evidence/facts";
import { factsOf } from "../../evidence/gather";
import { filledUp } from "../../evidence/linkedin/profile";
import { confirmed, confirmedFacts, countedIds, testResume } from "../../evidence/testing/facts";
import { readResume } from "../../reading/read";
import type { LanguageCode } from "../../text/language";
import { lettersOf } from "../../text/words";
import { figuresIn } from "../guard/figures";
import { unsupported } from "../guard/guard";
import { scoreOf } from "../improve/estimate";
import { writeLinkedInPack } from "../linkedin-pack/pack";
import { writeCaseStudy } from "../stories/case-study";
import { writeStories } from "../stories/interview";
import { worksOf } from "../stories/telling";
import { MARA, PEOPLE, TODAY } from "../testing/people";
import type { Wanted } from "../with-model/wording";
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

test.each(PEOPLE)("%s: our own check gives no written résumé less than its source", (_, text) => {
  const facts = confirmedFacts(text);
  for (const kind of ["ats_resume", "recruiter_resume", "tailored_resume"] as const)
    expect(scoreOf(written(facts, { kind }).content.doc)).toBeGreaterThanOrEqual(atsCheckResume({ text }).score);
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
  ["../mara-lindqvist", "en", "Data analyst with eight years in food retail and logistics. Turns sales, stock and delivery data into decisions that store teams can act on the same day. Looking for a senior analyst role with responsibility for a reporting platform."],
  ["right-sidebar", "en", "Financial Analyst with nine years of experience at Thames Capital Partners and Albion Bank. Cut the monthly report from 6 days to 2."],
  ["german-modern", "de", "Marketing Managerin mit Schwerpunkt E-Commerce. Ich verbinde Kampagnen mit klaren Zahlen. Bei der Nordlicht Möbel GmbH gelang mir die Steigerung des Onlineumsatzes um 38 %."],
  // Her years in a bakery and in training are no years of nursing.
  ["care-german", "de", "Seit 2016 Pflegefachkraft im Seniorenzentrum Westpark. Kenntnisse in Wundversorgung und Medikamentengabe."],
  ["thai-common", "th", "วิศวกรซอฟต์แวร์ที่มีประสบการณ์ทำงาน 8 ปี ปัจจุบันทำงานที่บริษัท ล้านนาเทค จำกัด ก่อนหน้านี้เป็นโปรแกรมเมอร์ที่บริษัท ดอยซอฟต์ จำกัด"],
  // A degree that is only expected opens no summary.
  ["student", "en", "Research Intern with experience at Tufton Lab. Previously worked as a Peer Tutor at Northeastern Harbor University."],
])("the summary of %s", (name, language, summary) => {
  expect(written(confirmedFacts(testResume(name)), { language }).content.cv.profile).toBe(summary);
});

const career = (...lines: string[]) => confirmedFacts(["Ada Example", ...lines].join("\n"));

// biome-ignore format: a table to read
test.each<[string, string[], string]>([
  ["a motto is left out, and an objective closes", ["Objective To join the litigation group of a mid-sized firm", "Summary", "“Be the change that you want to see.”", "Experience", "Paralegal | Whitcomb, Reyes & Stahl LLP | 2025 – Present"],
    "Paralegal at Whitcomb, Reyes & Stahl since 2025. Aims to join the litigation group of a mid-sized firm."],
  ["what an objective tells every employer is left out", ["Objective", "Seeking a position as a company driver where I can use my skills and contribute to your success.", "Experience", "Family Driver | Villanueva Residence | 2025 – Present"],
    "Family Driver at Villanueva Residence since 2025. Seeking a position as a company driver."],
  ["a second result says more than a list of skills", ["Experience", "Senior Buyer | Kestrel | 01/2022 – Present", "• Cut freight cost by 12%", "Buyer | Okapi | 01/2019 – 12/2021", "• Raised the share of on-time deliveries to 97%", "Buyer | Nightjar | 01/2017 – 12/2018", "Skills", "SAP, Excel"],
    "Senior Buyer with nine years of experience, the last four at Kestrel. Cut freight cost by 12%. Previously raised the share of on-time deliveries to 97% at Okapi."],
  ["years before other work are not counted", ["Experience", "Buyer | Kestrel | 01/2022 – Present", "Nurse | Okapi Hospital | 01/2012 – 12/2021", "Buyer | Nightjar | 01/2005 – 12/2011"],
    "Buyer at Kestrel since 2022. Previously worked as a Nurse at Okapi Hospital."],
  ["two deeds behind one comma", ["Berufserfahrung", "Projektleiterin | Max-Planck-Institut für Eisenforschung GmbH | 2025 – heute", "• Einführung von Kanban in der Entwicklung, Senkung der Durchlaufzeit um 25 %"],
    "Seit 2025 Projektleiterin am Max-Planck-Institut für Eisenforschung. Dort gelang die Senkung der Durchlaufzeit um 25 %."],
])("in a summary, %s", (_, lines, summary) => {
  expect(written(career(...lines)).content.cv.profile).toBe(summary);
});

test("what a résumé builder printed around the facts is put in its place or left out", () => {
  const { content } = written(
    career(
      "nilüfer@example.org",
      "📞 12 Mill Lane, , Leeds LS1 4AB",
      "LinkedIn: @ada",
      "Experience",
      ...[
        "Buyer | Kestrel Ltd | https://kestrel.example | 2019 – 2023",
        "• Trained sixty drivers",
        "• Keywords: Tendering, SAP",
      ],
      "Skills",
      "Analysis: Expert   Keywords: SQL, SAP",
      "Languages",
      "English",
      "Fluency: Native",
      "Awards",
      "Buyer of the Year Nov 2022",
      "Kestrel Ltd",
      "Given for the tender that kept the plant running.",
    ),
  );
  expect(Object.fromEntries(content.doc.sections.map(({ id, items }) => [id, items]))).toEqual({
    contact: ["nilüfer@example.org", "12 Mill Lane, Leeds LS1 4AB", "LinkedIn: @ada"],
    summary: [expect.any(String)],
    experience: [
      { title: "Buyer", org: "Kestrel Ltd", location: "", dates: "2019 – 2023", lines: ["Trained 60 drivers"] },
    ],
    skills: ["Analysis (Expert)", "SQL", "SAP", "Tendering"],
    languages: ["English (Native)"],
    awards: ["Buyer of the Year (Nov 2022), Kestrel Ltd. Given for the tender that kept the plant running."],
  });
});

test("a skill or a result of a removed card is in no summary, skill list, pack or brief", () => {
  const reading = readResume(
    "Ada Example\nSummary\nBuyer who speaks at Procurecon.\nExperience\nBuyer | Kestrel | 2019 – Present\n• Cut freight cost by 37% with Tableau\n• Keywords: Snowflake, Dbt\n• Trained 25 drivers in Excel",
  );
  const all = cardsOf({ resume: reading }, countedIds());
  const allSaid = (isKept: (claim: string) => boolean) => {
    const cards = all.map((card) => ({
      ...confirmed(card),
      approved_for_public_use: true,
      active: isKept(card.claim),
    }));
    const facts = factsOf({ reading, cards, target: { roles: "Buyer" } });
    const audit = { facts, profile: filledUp({}), isProfileOnly: true, language: "en", now: TODAY } as const;
    return [
      written(facts),
      written(facts, { kind: "recruiter_resume" }),
      writeLinkedInPack(audit),
      briefOf(facts, [], "en", TODAY),
    ].map((document) => new Set(JSON.stringify(document).match(/37%|Tableau|Snowflake|Procurecon/g)).size);
  };
  expect(allSaid(() => true).every((count) => count > 1)).toBe(true);
  expect(allSaid((claim) => claim.startsWith("Trained"))).toEqual([0, 0, 0, 0]);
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
test.each<[Partial<Statement>, ...string[]]>([
  [{ result: "I cut late deliveries by 20%." }, "Planned the routes and cut late deliveries by 20%"],
  [{ result: "Complaints fell", metric: "From 40 to 12 a month" }, "Planned the routes", "Complaints fell (from 40 to 12 a month)"],
  [{ metric: "The monthly report", scale: "60 vans" }, "Planned the routes (60 vans)"],
  [{ metric: "about 20%" }, "Planned the routes"],
  [{ scale: "Used by: all 3 crews" }, "Planned the routes (used by all 3 crews)"],
  [answered("Yes, we saved 9 hours a week. It was hard at first."), "Planned the routes", "We saved 9 hours a week"],
  [answered("It saves 9 hours a week"), "Planned the routes. It saves 9 hours a week."],
  [answered("Planned the routes of 60 vans"), "Planned the routes of 60 vans"],
  [answered("No, there are no figures for 2020"), "Planned the routes"],
])("an answer is worked into its line where it surely fits, or has its own: %j", (told, ...lines) => {
  const facts = oneRole("Planned the routes");
  Object.assign(facts.roles[0]?.statements[0] ?? {}, told);
  expect(linesOf(facts)).toEqual(lines);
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

test("what a model worded is marked with its way back, and what was kept out is told", () => {
  const [helped, trained] = ["Helped move 60 reports to a shared drive", "Trained 25 drivers"];
  const keptOut = { keptOut: "Moved 60 reports", fault: { note: "shifts", words: "Moved" } } as const;
  const reword = ({ plain }: Wanted) => (plain === helped ? keptOut : plain === trained ? "Coached 25 drivers" : plain);
  const { content, blocked, change_log } = written(oneRole(helped, trained), { reword });
  expect(content.cv.experience?.[0]?.bullets).toEqual([helped, "Coached 25 drivers"]);
  expect(change_log).toContainEqual(
    expect.objectContaining({ new: "Coached 25 drivers", plain: trained, approvalRequired: true }),
  );
  expect(blocked).toEqual([
    { where: "Kestrel Ltd", text: "Moved 60 reports", reason: "It changes what your line says: Moved" },
  ]);
});
