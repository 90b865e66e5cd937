/*
 * Reads small résumé texts into facts, writes documents from them and checks the finished result:
 * sections, bullets, change log, blocked lines and quality notes. Most cases pass through
 * confirmedFacts, by way of career or oneRole, and then through written, which fills in the usual
 * options. Cases about removed or unconfirmed cards read the text themselves, build the cards,
 * alter them and hand reading and cards together to factsOf. Some change the facts after reading,
 * to set up what a text alone would not give.
 */
import { expect, test } from "vitest";
import { atsCheckResume } from "../../ats/check";
import { briefOf } from "../../evidence/brief";
import { cardsOf } from "../../evidence/cards";
import { outlineOf } from "../../evidence/entries";
import { entriesOf, type Facts, type Statement } from "../../evidence/facts";
import { factsOf, factsOfReading } from "../../evidence/gather";
import { filledUp } from "../../evidence/linkedin/profile";
import { asOwnLine } from "../../evidence/own-line";
import { confirmed, confirmedFacts, countedIds } from "../../evidence/testing/facts";
import { readResume } from "../../reading/read";
import { printed } from "../../reading/testing/printed";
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

/**
 * The options are spread last, so a case can replace the kind, the language or any other default.
 * Unless it does, the résumé is written in the language of the facts.
 */
const written = (facts: Facts, options: Partial<ResumeOptions> = {}) =>
  writeResume(facts, { kind: "ats_resume", language: facts.language, today: TODAY, ...options });

/**
 * The single job puts every given line under the first role, which is where linesOf and the cases
 * that patch a statement look for it.
 */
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
    // These must be found in the document as they stand, but both sides go through lettersOf, so a
    // difference in whatever it strips does not count as a loss.
    const carried = [...names, ...facts.person.details.map((detail) => detail.text), ...facts.certificates];
    expect(carried.filter((name) => !lettersOf(all).includes(lettersOf(name)))).toEqual([]);
    const claims = [...entriesOf(facts).flatMap(({ statements }) => statements), ...facts.summary];
    const amounts = figuresIn(all).map(({ amount }) => amount);
    // Figures are compared by amount and not by spelling, as the writer may set them differently:
    // a case further down expects "Trained sixty drivers" to come out as "Trained 60 drivers".
    expect(claims.flatMap(({ claim }) => figuresIn(claim)).filter(({ amount }) => !amounts.includes(amount))).toEqual(
      [],
    );

    expect(blocked).toEqual([]);
    const lines = content.cv.experience?.flatMap(({ bullets }) => bullets) ?? [];
    // The checks above ask whether anything was lost; this one asks the reverse, whether a written
    // bullet says something that the facts do not support.
    expect(lines.flatMap((line) => unsupported(line, facts))).toEqual([]);
    // A change must quote a text that stands whole in the document. An entry whose new wording was
    // altered again afterwards, or never printed, would fail here.
    expect(change_log.filter((change) => !texts.includes(change.new))).toEqual([]);
    expect(content.doc.sections.filter(({ items }) => !items.length)).toEqual([]);
  }
  expect(writeStories(facts, { language: facts.language, today: TODAY }).blocked).toEqual([]);
});

test.each(PEOPLE)("%s: our own check gives no written résumé less than its source", (_, text) => {
  const facts = confirmedFacts(text);
  // The two scores come from different inputs: the source is checked as plain text, the written
  // résumé as a structured document. The comparison holds only as long as scoreOf and
  // atsCheckResume count on the same scale.
  for (const kind of ["ats_resume", "recruiter_resume", "tailored_resume"] as const)
    expect(scoreOf(written(facts, { kind }).content.doc)).toBeGreaterThanOrEqual(atsCheckResume({ text }).score);
});

test("why a job ended stands where its owner told it, and costs no points", () => {
  const text = `Ada Example
ada@example.org
Experience
Dispatcher, Kestrel Ltd   2019 – 2023
• Planned the tours. Laid off for 10 weeks in spring 2020.
Driver, Okapi Ltd   2015 – 2019
• Delivered parcels`;
  const { doc } = written(confirmedFacts(text)).content;
  // The remark about the lay-off shares a bullet with the work itself, so it has to survive as a
  // sentence inside a longer line. The score is then compared with that of the source to show that
  // keeping it costs nothing.
  expect(textsOfDoc(doc).join()).toContain("Laid off for 10 weeks in spring 2020");
  expect(scoreOf(doc)).toBeGreaterThanOrEqual(atsCheckResume({ text }).score);
});

test.each([
  [
    "goes where the check takes so many for filler",
    "Started on the shop floor. I like it there. My team is small, and I know my way around. I live near",
    "Trained six drivers",
  ],
  ["stays where there are few", "Started on the shop floor", "I trained six drivers"],
])("the “I” of a line that somebody typed %s", (_, summary, line) => {
  const text = `Ada Example
Summary
${summary}.
Experience
Dispatcher, Kestrel Ltd   2019 – 2023
• Planned the tours`;
  // The answer below has to name the job it belongs to, and that is done by the role's mark. The
  // outline is therefore taken from the very text that the facts are made of.
  const [role] = outlineOf(readResume(text)).roles;
  if (!role) throw new Error("one role");
  const told = {
    key: "a",
    source: "guided",
    question: "What else?",
    answer: asOwnLine("I trained six drivers"),
    updated_at: "",
  } as const;
  const facts = confirmedFacts(text, { answers: [{ ...told, topic: { kind: "work", entry: role.mark } }] });
  // The first summary already holds three "I", and the typed line adds a fourth, so the line is
  // expected to lose its own. In the second row the typed line has the only one, and it stays.
  expect(linesOf(facts)).toContain(line);
});

test.each(PEOPLE)("%s: no kind of document has anything of a removed or unconfirmed card", (_, text) => {
  const reading = readResume(text);
  const all = cardsOf({ resume: reading }, countedIds());
  // Every second card is taken out, counted by its position among all cards. Heads are spared, so
  // the entries themselves remain and only what is said under them goes.
  const out = all.filter((card, at) => at % 2 === 0 && !card.isHead);
  // The cards taken out are split by turns: the first, third and so on are confirmed but inactive,
  // the others stay just as cardsOf made them. Both ways of being out are tested in one run.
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
  // The id is searched with its quotation marks, so that "card-1" is not found inside "card-12".
  // The claim is searched by its first 30 letters after the opening word, which still finds a line
  // that was reworded at its start or cut at its end.
  expect(
    out.filter(({ id, claim }) => documents.includes(`"${id}"`) || lettersOf(documents).includes(heart(claim))),
  ).toEqual([]);
});

const career = (...lines: string[]) => confirmedFacts(["Ada Example", ...lines].join("\n"));

// biome-ignore format: a table to read
test.each<[string, string[], string]>([
  ["the person's own, whole, an objective included", ["Objective To join the litigation group of a mid-sized firm", "Summary", "Paralegal who likes a full desk.", "Experience", "Paralegal | Whitcomb LLP | 2025 – Present"],
    "Paralegal who likes a full desk. To join the litigation group of a mid-sized firm."],
  ["without a motto", ["Summary", "“Be the change that you want to see.”", "Buyer for food and flowers.", "Experience", "Buyer | Kestrel | 2025 – Present"],
    "Buyer for food and flowers."],
  ["without a line of praise, and with the one beside it", ["Summary", "Buyer for food and flowers. A motivated team player.", "Experience", "Buyer | Kestrel | 2025 – Present"],
    "Buyer for food and flowers."],
  ["none where they wrote none", ["Experience", "Senior Buyer | Kestrel | 01/2022 – Present", "Buyer | Okapi | 01/2016 – 12/2021"], ""],
])("the summary is %s", (_, lines, summary) => {
  // In the first row the objective is written above the summary and still comes out behind it. The
  // last row expects an empty string: two jobs are there to summarise, and no sentence is made up
  // from them.
  expect(written(career(...lines)).content.cv.profile).toBe(summary);
});

test("who has chosen to leave their praise as it is finds it in their summary", () => {
  const praised = career("Summary", "A motivated team player.", "Experience", "Buyer | Kestrel | 2025 – Present");
  const profileOf = (facts: Facts) => written(facts).content.cv.profile;
  // Both runs use the same facts and differ only in keepsPraise. The praise is the whole summary
  // here, so dropping it leaves an empty profile rather than a shorter one.
  expect([profileOf(praised), profileOf({ ...praised, keepsPraise: true })]).toEqual(["", "A motivated team player."]);
});

test("what stands in brackets behind an employer's place stays behind it", () => {
  const jobs = [
    "Buyer, Okapi Foods Ltd, Boise, ID (frozen peas)   2020 – 2024",
    "Clerk, Heron Ltd, Leeds (part time)   2016 – 2019",
  ];
  const { cv } = written(career("Experience", ...jobs)).content;
  // The company field carries the employer, the place and the brackets in one string, in the order
  // of the source. Brackets moved in front of the place, or dropped, would fail.
  expect(cv.experience?.map(({ company }) => company)).toEqual([
    "Okapi Foods Ltd, Boise, ID (frozen peas)",
    "Heron Ltd, Leeds (part time)",
  ]);
});

test("a list of skills where a summary stands with others stays a list, and nobody's summary", () => {
  const lists = ["Highlights", "Languages: C, Python", "Buses: SPI, BLE", "Bench: oscilloscope, logic analyser"];
  const { cv, doc } = written(career(...lists, "Experience", "Engineer | Kestrel | 2022 – Present")).content;
  expect(cv.profile).toBe("");
  // The whole section is searched as JSON, so the case does not depend on how the items are
  // grouped. The pattern also fixes the order: the buses have to come before the bench tools.
  expect(JSON.stringify(doc.sections.find(({ role }) => role === "skills"))).toMatch(/SPI, BLE.*logic analyser/);
});

test.each([
  ["what the person calls themselves", ["Board Certified Ocularist"], "Board Certified Ocularist"],
  ["nothing that they did not set there", [], ""],
])("under the name stands %s", (_, above, headline) => {
  const facts = career(...above, "Experience", "Ocularist | Okapi | 2019 – Present");
  expect(written(facts).content.doc.identity.headline).toBe(headline);
});

test("capitals stay where the person meant them: in a correction, in an abbreviation behind a Thai title", () => {
  const facts = career("Experience", "พนักงานบัญชี (AP/AR) | Kestrel | 2019 – 2023", "DRIVER | Okapi | 2012 – 2019");
  // The headline is set on the finished facts, as a correction by the person would be, and so
  // keeps its capitals. "DRIVER" comes from the read text and is expected back as "Driver", while
  // "(AP/AR)" must not be lowered with it.
  facts.person.headline = "WELDER";
  const { identity } = written(facts).content.doc;
  const titles = written(facts).content.cv.experience?.map(({ title }) => title);
  expect([identity.headline, titles]).toEqual(["WELDER", ["พนักงานบัญชี (AP/AR)", "Driver"]]);
});

test("where somebody signed is no entry, and the job that somebody wants stands below their name, but for another job", () => {
  const facts = career(
    "Summary",
    "Position wanted: storekeeper for food",
    "Experience",
    "Buyer | Kestrel | 2021 – Present",
  );
  // The entry has a place and nothing else: no title, organisation, period or statement. "Leeds"
  // stands nowhere else in the facts, so finding it in the text would mean that the signature was
  // printed as an entry.
  const entry = { title: "", organisation: "", place: "Leeds", period: null, notes: [], statements: [] };
  facts.sections.push({ kind: "other", heading: "Signed", lines: [], entries: [entry] });
  const texts = (kind: ResumeOptions["kind"]) => textsOfDoc(written(facts, { kind }).content.doc).join();
  // The texts are joined by commas and the pattern is anchored at the start. The wish must
  // therefore follow the name directly, with Experience next, which also proves that no Summary
  // section was made of it.
  expect(texts("ats_resume")).toMatch(/^Ada Example,Position wanted: storekeeper for food,Experience,/);
  expect(texts("ats_resume")).not.toContain("Leeds");
  // A résumé tailored to some job should not open with the wish for a different one, so the same
  // facts lose the line here.
  expect(texts("tailored_resume")).not.toContain("storekeeper");
  const same = career("Summary", "Position wanted: Buyer", "Experience", "Buyer | Kestrel | 2021 – Present");
  expect(written(same).content.doc.identity.headline).toBe("Buyer");
});

test("lines and dates stay as their owner set them, in another language the dates do not", () => {
  const facts = career(
    "Experience",
    "Buyer | Kestrel | Feb 2021 – Current",
    "• Wrote a checklist",
    "• Cut freight cost by 12%",
    "Buyer | Okapi | 2018 – Jan 2021",
  );
  const jobs = (language: LanguageCode) => written(facts, { language }).content.cv.experience ?? [];
  // In the source language even mixed forms stay: "Current" is not turned into another word, and
  // "2018" gains no month. Only the German version brings the months into figures, and it too
  // leaves the bare year bare.
  expect(jobs("en").map(({ dates }) => dates)).toEqual(["Feb 2021 – Current", "2018 – Jan 2021"]);
  expect(jobs("en")[0]?.bullets).toEqual(["Wrote a checklist", "Cut freight cost by 12%"]);
  expect(jobs("de").map(({ dates }) => dates)).toEqual(["02/2021 – heute", "2018 – 01/2021"]);
});

test("lists and an objective come out as their owner wrote them, in their place, without the signature below", () => {
  const { sections } = written(
    career(
      ...["Career Objective", "To tile the pools of a hotel group in the north of the country."],
      ...["Tickets and Licences", "Full licence, categories B and D, clean", "White Card"],
      ...["Experience", "Tiler | Kestrel Ltd | 2019 – 2023"],
      ...["Skills", "Grouting, first/then boards", "Screeding", "Signed Ada Example"],
    ),
  ).content.doc;
  // Comparing the full list of titles and items checks the order of the sections as well. The
  // commas inside the licence and "Grouting, first/then boards" must not split them into several
  // items, and the signature must not end up as a skill.
  expect(sections.map(({ title, items }) => [title, items])).toEqual([
    ["Career Objective", ["To tile the pools of a hotel group in the north of the country."]],
    ["Tickets and Licences", ["Full licence, categories B and D, clean", "White Card"]],
    ["Experience", [expect.objectContaining({ title: "Tiler" })]],
    ["Skills", ["Grouting, first/then boards", "Screeding"]],
  ]);
});

test("what stands in columns below the career follows it cell by cell, and nothing below a personal heading is lost", () => {
  const rows = printed([
    ...["40|*Lea Ott", "", "40|lea@okapi.example", "", "40|*Ausbildung", "40|Lehre als Köchin, Thun   420|2013 – 2016"],
    ...["", "40|*Beruf", "40|Köchin, Hotel Okapi, Thun   420|2018 – heute", `40|Kochte ${"für alle Gäste ".repeat(6)}`],
    ...["", "", "40|*Und sonst", "40|Deutsch, Italienisch   300|Ausweis Kat. B", "40|Word   300|geboren 1997, ledig"],
    ...["40|Excel   300|Stricken", "", "", "40|*Persönliches", "40|österr. Staatsbürgerin", "40|Chor, Schitouren"],
  ]).map((run) => ({ ...run, lineEnd: "over" as const }));
  // The heading marks where the two columns end. Only the runs above it are put in a new order;
  // those below run across the page and keep theirs.
  const below = rows.findIndex(({ text }) => text === "Persönliches");
  // The file draws one column after the other.
  const columns = rows.slice(0, below).toSorted((one, other) => Number(one.x === 300) - Number(other.x === 300));
  const print = [...columns, ...rows.slice(below)];
  const { sections } = written(factsOfReading(readResume(print)), { language: "de" }).content.doc;
  // "Word" and "Excel" come before "Ausweis Kat. B", because the left column is read to its end
  // first. The birth year and marital status stood in the right column and are expected among the
  // personal data instead, between the two lines written there.
  expect(sections.slice(-3).map(({ title, items }) => [title, items])).toEqual([
    ["Berufserfahrung", [expect.anything()]],
    ["Und sonst", ["Deutsch, Italienisch", "Word", "Excel", "Ausweis Kat. B", "Stricken"]],
    ["Persönliche Daten", ["österr. Staatsbürgerin", "geboren: 1997, ledig", "Chor, Schitouren"]],
  ]);
});

test("an objective beside a summary stays under its own heading, and needs nobody's word", () => {
  const aim = ["To drive a school bus", "closer to home."];
  const lines = [
    "Objective",
    ...aim,
    "",
    "Summary",
    "Patient driver of buses.",
    "Experience",
    "Driver | Okapi | 2019 – 2023",
  ];
  const { sections } = written(career(...lines)).content.doc;
  // The objective was written first but follows the summary under its own heading. Its two printed
  // lines become one item, as the sentence runs on over the line break.
  expect(sections.slice(0, 2).map(({ title, items }) => [title, items])).toEqual([
    ["Summary", ["Patient driver of buses."]],
    ["Objective", [aim.join(" ")]],
  ]);
  const cards = cardsOf({ resume: readResume(["Ada Example", ...lines].join("\n")) }, () => "");
  // Only the summary becomes a card. The objective is a wish and not a claim about the past, so
  // the person is not asked to confirm it, yet it still reaches the document.
  expect(cards.map(({ claim }) => claim)).toEqual(["Patient driver of buses."]);
});

test("a messenger is a way to reach somebody, and a club needs no lines below its name to be told", () => {
  const volunteering = ["Volunteering", "Fire brigade, Leeds   since 2006"];
  const { sections } = written(
    career("โทร 081-555-0199 ไลน์ ada.hair", "Experience", "Tiler | Kestrel Ltd | 2019 – 2023", "", ...volunteering),
  ).content.doc;
  // Phone and messenger share a line in the source and have to come out as two contact items, the
  // second with its label. The volunteering entry has a name and a date but no lines, and must not
  // be dropped as empty.
  expect(sections.map(({ id, items }) => [id, items])).toMatchObject([
    ["contact", ["081-555-0199", "ไลน์: ada.hair"]],
    ["experience", [{ title: "Tiler" }]],
    ["volunteering", [{ title: "Fire brigade, Leeds", dates: "since 2006" }]],
  ]);
});

test.each([
  [["4500 Oak Avenue", "Denver, Colorado"], "4500 Oak Avenue, Denver, Colorado"],
  [["Lindenweg 4", "04668 Grimma", "Deutschland"], "Lindenweg 4, 04668 Grimma, Deutschland"],
])("an address keeps its town and its country: %j", (lines, address) => {
  const { sections } = written(career(...lines, "Experience", "Tiler | Kestrel Ltd | 2019 – 2023")).content.doc;
  // Exactly one item is expected, so the lines have to be joined into a single address. A town or
  // country printed again as a separate place would add to the list and fail.
  expect(sections[0]?.items).toEqual([address]);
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
  // "Tendering" comes from the keywords below the job and is added behind the listed skills, while
  // "SAP" stands in both and appears once. The empty part between the commas of the address, the
  // sign in front of it and the employer's link are gone, and the line with the fluency has become
  // the level of the language.
  expect(Object.fromEntries(content.doc.sections.map(({ id, items }) => [id, items]))).toEqual({
    contact: ["nilüfer@example.org", "12 Mill Lane, Leeds LS1 4AB", "LinkedIn: @ada"],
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
  // Counts, for each of four documents, how many different words of the search pattern it
  // contains. Cards are confirmed and approved for public use either way, so what differs between
  // two calls is only which cards are active. Without a hit, match gives null and the set is
  // empty, which counts as 0.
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
  // With every card kept, each document must contain at least two of the words. Without this the
  // zeros below would prove nothing, as a document that never mentions them would pass too.
  expect(allSaid(() => true).every((count) => count > 1)).toBe(true);
  // Only the line about the training stays active. "Procurecon" comes from the summary, "37%" and
  // "Tableau" from a bullet and "Snowflake" from the keywords, so each of these sources is tested
  // for leaks.
  expect(allSaid((claim) => claim.startsWith("Trained"))).toEqual([0, 0, 0, 0]);
});

test("weak openings become verbs", () => {
  const facts = oneRole("Responsible for planning the routes of the night shift", "Kept the fleet list in Excel");
  expect(linesOf(facts)).toEqual(["Planned the routes of the night shift", "Kept the fleet list in Excel"]);
  // The whole entry is compared, including the sentence that the reader sees as the reason and the
  // id of the card that the line came from.
  expect(written(facts).change_log).toContainEqual({
    original: "Responsible for planning the routes of the night shift",
    new: "Planned the routes of the night shift",
    reason: "The line now opens with what you did.",
    source: "Evidence card",
    cardId: "card-1",
  });
});

test.each([
  [
    ["I planned the routes", "I kept the fleet list"],
    ["Planned the routes", "Kept the fleet list"],
  ],
  [
    ["I planned the routes", "Most days I'm mainly with the drivers"],
    ["I planned the routes", "Most days I'm mainly with the drivers"],
  ],
  [["I planned the routes. I helped the drivers."], ["I planned the routes. I helped the drivers."]],
])("a résumé keeps its “I” or loses it everywhere: %s", (lines, written) => {
  expect(linesOf(oneRole(...lines))).toEqual(written);
});

/**
 * Builds the part of a statement that holds one answer to a guided question. Only the answer
 * differs between rows; the question is the same throughout.
 */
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
  // The answers are put on the statement after reading, so each row starts from the same line. A
  // bare scale such as "60 vans" goes into brackets, a result told with "I" is joined by "and",
  // and one told with "we" gets its own line. "about 20%" does not say of what, and changes
  // nothing.
  Object.assign(facts.roles[0]?.statements[0] ?? {}, told);
  expect(linesOf(facts)).toEqual(lines);
});

test("without a model another language gets its headings and dates, and is told what is not translated", () => {
  const facts = confirmedFacts(MARA);
  const [first, ...others] = facts.roles[0]?.statements ?? [];
  // Marks the first statement as meant for English only. It must then be missing from the German
  // résumé, both as a bullet and among the evidence ids, while the other lines stand there
  // untranslated.
  if (first) first.languages = ["en"];
  const { content, quality, evidence_ids } = written(facts, { language: "de", reader: "en" });
  expect(content.cv).toMatchObject({
    labels: { experience: "Berufserfahrung" },
    languages: ["Deutsch (Muttersprache)", "Englisch (C1)", "Schwedisch (B2)"],
  });
  expect(content.cv.experience?.[0]?.dates).toBe("03/2021 – heute");
  // Both sides are sorted, so the case checks which lines are there and leaves their order open.
  expect(content.cv.experience?.[0]?.bullets.toSorted()).toEqual(others.map(({ claim }) => claim).toSorted());
  expect(evidence_ids).not.toContain(first?.cardId);
  expect(quality.languageQuality).toEqual({ status: "fail", note: expect.stringContaining("not translated") });
});

test("what a model worded is marked with its way back, and what was kept out is told", () => {
  const [helped, trained] = ["Helped move 60 reports to a shared drive", "Trained 25 drivers"];
  const keptOut = { keptOut: "Moved 60 reports", fault: { note: "shifts", words: "Moved" } } as const;
  // Stands in for the model with its three outcomes: a wording that was refused, with the fault
  // found in it, a new wording, and the plain line handed back unchanged.
  const reword = ({ plain }: Wanted) => (plain === helped ? keptOut : plain === trained ? "Coached 25 drivers" : plain);
  const { content, blocked, change_log } = written(oneRole(helped, trained), { reword });
  // The refused wording leaves the person's own line in place. It is told under `blocked` instead,
  // with the employer as its location and the fault turned into a sentence.
  expect(content.cv.experience?.[0]?.bullets).toEqual([helped, "Coached 25 drivers"]);
  expect(change_log).toContainEqual(
    expect.objectContaining({ new: "Coached 25 drivers", plain: trained, approvalRequired: true }),
  );
  expect(blocked).toEqual([
    { where: "Kestrel Ltd", text: "Moved 60 reports", reason: "It changes what your line says: Moved" },
  ]);
});

test("a résumé has one language in its headings and one way with capitals", () => {
  const thai = confirmedFacts(
    "สมชาย ใจดี\nประสบการณ์ทำงาน\nพนักงานขาย บริษัท สยาม จำกัด 2564 - ปัจจุบัน\n- ดูแลลูกค้า\n\nSkills\nExcel ★★★★☆\nSAP ★☆☆☆☆",
  );
  const { sections } = written(thai).content.doc;
  // One of the source headings is the English "Skills", so a single Latin letter in the joined
  // titles would show that it was copied instead of set in Thai.
  expect(sections.map(({ title }) => title).join("")).not.toMatch(/[a-z]/i);
  expect(textsOfDoc(written(thai).content.doc)).toEqual(expect.arrayContaining(["Excel (4/5)", "SAP (1/5)"]));

  const small = confirmedFacts(
    "ada beispiel\n\nerfahrung\nzeichnerin, atelier möwe   2019 – 2023\n- planung und modellbau\n\nkenntnisse\narchicad",
  );
  // The name is set in small letters by hand, so a capital found below must come from the writing
  // and not from how the name was read. \p{Lu} covers umlauts too, which a plain A to Z would
  // miss.
  const ada = { ...small, person: { ...small.person, name: "ada beispiel" } };
  expect(textsOfDoc(written(ada).content.doc).join("\n")).not.toMatch(/\p{Lu}/u);
});

test("children stand behind the marital status, and a name in Latin letters under a label", () => {
  const form = "ข้อมูลส่วนตัว\nสัญชาติไทย ศาสนาพุทธ\nสถานภาพ สมรส บุตร 2 คน\nDriving License\nOwn Car";
  const facts = confirmedFacts(
    `ปราณี ใจงาม\nPranee Jaingam\npranee@example.org\n\n${form}\n\nประสบการณ์ทำงาน\nแม่ครัว ร้านโอคาปี 2560 - 2565`,
  );
  const { sections } = written(facts, { kind: "recruiter_resume" }).content.doc;
  // Only sections of type "pairs" hold a label with a value; the others would have no such fields
  // to compare.
  const pairs = sections.flatMap((section) => (section.type === "pairs" ? section.items : []));
  expect(pairs).toContainEqual({ label: "สถานภาพ", value: "สมรส บุตร 2 คน" });
  const named = pairs.filter(({ label }) => label === "ชื่อภาษาอังกฤษ");
  // The pairs are filtered by label first, so the name in Latin letters must appear exactly once.
  // The check for the marital status above only asks that the pair be among the others.
  expect(named).toEqual([{ label: "ชื่อภาษาอังกฤษ", value: "Pranee Jaingam" }]);
});

test("the post that somebody wants is none of their skills", () => {
  const facts = confirmedFacts(
    `ปราณี ใจงาม\nตำแหน่งที่สนใจ : QA / QC Supervisor\npranee@example.org\n\nประสบการณ์ทำงาน\nพนักงาน QC โรงงานโอคาปี 2560 - 2565\n\nความสามารถ\nExcel, Word`,
  );
  // Looking for the last word in the joined list also catches a part of the post, such as "QC
  // Supervisor", and not only the full line.
  expect(written(facts).content.cv.coreSkills?.join("\n")).not.toContain("Supervisor");
});

test("the first bullet keeps its mark when its owner removes the sentence above it", () => {
  const read = readResume(
    "Ada Example\nExperience\nPorter, Rigg Ltd   2019 – 2023\nA hotel of 90 rooms\nCarried 40 bags a day",
  );
  // Sets by hand that the first line of the job stood without a bullet, so the case does not
  // depend on how the reader judges a plain text.
  const reading = { ...read, roles: read.roles.map((role) => ({ ...role, unmarked: 1 })) };
  const cards = cardsOf({ resume: reading }, countedIds()).map(confirmed);
  const entryWith = (kept: typeof cards) => {
    const [section] = written(factsOf({ reading, cards: kept })).content.doc.sections.filter(
      ({ id }) => id === "experience",
    );
    return section?.items[0];
  };
  expect(entryWith(cards)).toMatchObject({ lines: ["A hotel of 90 rooms", "Carried 40 bags a day"], unmarked: 1 });
  // Without the first card the count of 1 would fall on "Carried 40 bags a day" and take away its
  // bullet. expect.anything() does not match undefined, so the field may be absent or undefined,
  // but may not hold a number.
  expect(entryWith(cards.slice(1))).toEqual(expect.not.objectContaining({ unmarked: expect.anything() }));
});
