/*
 * Follows a résumé from its text to the facts that a document may use, and checks what gets in,
 * what stays out and under which entry it ends up. Most tests change a few words of one sample
 * résumé, have it diagnosed into cards and questions, and answer some of these, at times beside a
 * profile that disagrees. The order matters: answers are saved first, the reading is settled with
 * them, and the facts are gathered from the settled reading, the cards and the same answers. Two
 * tests take a reading at its word instead, without cards or answers.
 */
import { readdirSync } from "node:fs";
import { expect, test } from "vitest";
import { readResume } from "../reading/read";
import { lettersOf } from "../text/words";
import { ownCard, patched } from "./card-changes";
import { contradictionKey, wzFindingKey } from "./clarifications";
import { headOf } from "./entries";
import { type FactEntry, statementsOf } from "./facts";
import { factsOf, factsOfReading } from "./gather";
import { filledUp } from "./linkedin/profile";
import { withAnswers } from "./saved-answers";
import { settled } from "./settled";
import { confirmed, testResume } from "./testing/facts";
import { BUYER, diagnosed, TODAY } from "./testing/material";

/**
 * Gives undefined for a role that was not found, not an empty list, so a missing role cannot pass
 * for one without statements.
 */
const claimsOf = (entry?: FactEntry) => entry?.statements.map(({ claim }) => claim);

/** The facts when all cards are confirmed and the questions that hold the given words are answered. */
function answered(
  { reading, cards, diagnosis, topics }: ReturnType<typeof diagnosed>,
  replies: Record<string, string>,
) {
  // Contradictions are searched by their derived keys and missing evidence by its own text. The
  // contradictions come first, so words that fit both kinds find the contradiction.
  const keys = [...diagnosis.contradictions.map(contradictionKey), ...diagnosis.missingEvidence];
  const given = Object.entries(replies).map(([words, answer]) => {
    // The first key that holds the words wins, and case counts, so a test has to quote enough of a
    // question to hit the right one.
    const key = keys.find((question) => question.includes(words));
    // Without this, a question that is no longer asked would go unnoticed wherever a test expects
    // the answer to change nothing.
    if (!key) throw new Error(`Nothing asks “${words}”: ${keys.join("\n")}`);
    return { key, question: key, answer };
  });
  const saved = withAnswers({ answers: [], topics }, given, "guided", TODAY);
  // Settling comes before gathering because an answer can change the head of a role: its title,
  // employer or dates. The same saved answers then go to factsOf, which sets them beside their
  // statements.
  const settledReading = settled(reading, { corrections: null, answers: saved });
  return factsOf({ reading: settledReading, cards: cards.map(confirmed), answers: saved });
}

test("only confirmed cards are facts, an edited one under its employer; the frame is whole without any", () => {
  const { reading, cards } = diagnosed(BUYER);
  // One change for each of the first four cards, by position: removed, only inferred, edited,
  // still to be confirmed. Each is spread over the confirmed card below, so it overrides the
  // confirmation. Only the edited one may survive.
  const changes = [
    { active: false },
    { confidence: "inferred" },
    { claim: "Ran the Monday meeting" },
    { confidence: "needs_confirmation" },
  ] as const;
  // This card is added by hand and comes from no line of the résumé. The employer named in its
  // claim is what puts it under the first role.
  const own = patched(ownCard("own"), { claim: "Won the supplier award at Nordlicht Shoes" });
  const facts = factsOf({
    reading,
    cards: [
      ...changes.flatMap((change, at) => cards.slice(at, at + 1).map((card) => ({ ...confirmed(card), ...change }))),
      ...cards.slice(4),
      own,
    ],
  });
  expect(facts.roles.map(claimsOf)).toEqual([
    ["Won the supplier award at Nordlicht Shoes"],
    ["Ran the Monday meeting"],
  ]);
  // Searches the facts as a whole, so a dropped claim is also caught if it survives in an excerpt
  // or another field.
  expect(JSON.stringify(facts)).not.toMatch(/18%|14 suppliers|Asia/);
  expect([facts.person.name, facts.education.length, facts.skills.length]).toEqual(["Ada Berg", 1, 2]);
});

test("taken at its word, no test résumé loses a line of an entry, a section or its summary", () => {
  // The folder itself is the list, so a résumé added there as a .txt file is tested without a
  // change here.
  const names = readdirSync(new URL("../ats/testing/resumes/", import.meta.url)).filter((file) =>
    file.endsWith(".txt"),
  );
  for (const name of names) {
    const reading = readResume(testResume(name.replace(".txt", "")));
    const facts = factsOfReading(reading);
    // Both sides are reduced by lettersOf before they are compared, so what it strips cannot count
    // as a lost line. Section lines are added because they are no statements.
    const kept = lettersOf(
      [...statementsOf(facts).map(({ claim }) => claim), ...facts.sections.flatMap(({ lines }) => lines)].join(" "),
    );
    const entries = [...reading.roles, ...reading.education, ...reading.sections.flatMap((section) => section.entries)];
    const lines = [...reading.summary, ...[...entries, ...reading.sections].flatMap((holder) => holder.lines)];
    expect(
      lines.filter(({ text }) => !kept.includes(lettersOf(text))),
      name,
    ).toEqual([]);
    expect(facts.roles.map(headOf), name).toEqual(reading.roles.map(headOf));
  }
});

test("who lists only jobs has a card for each: confirmed it adds no line, and removed it takes nothing else away", () => {
  // Takes out every bullet line and the summary line together with their line breaks, so of each
  // job only the head is left to make a card from.
  const bare = diagnosed(BUYER.replace(/^(?:•|Buyer for).*\n/gm, ""));
  expect(bare.cards).toHaveLength(2);
  // Each line of the answer becomes a statement of its own without its full stop. The second role
  // stays empty: its confirmed card repeats the head and must not turn into a claim.
  const facts = answered(bare, { "What did you do in your job “Senior": "Bought the summer range.\nRan the budget." });
  expect(facts.roles.map(claimsOf)).toEqual([["Bought the summer range", "Ran the budget"], []]);
  const cards = bare.cards.map((card, at) => ({ ...card, active: at === 0 }));
  expect(factsOf({ reading: bare.reading, cards }).roles.map(({ title }) => title)).toEqual(["Senior Buyer", "Buyer"]);
});

// biome-ignore format: one row an answer
test.each([
  ["    01/2018 - 02/2021", "From when to when", "I started in May 2017 and left in June 2020.", "Buyer, Harbour Leather Ltd (May 2017 – June 2020)"],
  ["    01/2018 - 02/2021", "From when to when", "I don't remember", "Buyer, Harbour Leather Ltd"],
  [", Nordlicht Shoes GmbH", "Who was your employer", "I worked at Tannery & Sons.", "Senior Buyer, Tannery & Sons (03/2021 - Present)"],
  [", Nordlicht Shoes GmbH", "Who was your employer", "I would rather not say", "Senior Buyer (03/2021 - Present)"],
  [", Nordlicht Shoes GmbH", "Who was your employer", "I did it myself", "Senior Buyer (03/2021 - Present)"],
  [", Nordlicht Shoes GmbH", "Who was your employer", "ทำเองค่ะ", "Senior Buyer (03/2021 - Present)"],
  [", Nordlicht Shoes GmbH", "Who was your employer", "ร้านเจ๊หมวยค่ะ", "Senior Buyer, ร้านเจ๊หมวย (03/2021 - Present)"],
])("a role without %s, asked %s: %s", (missing, question, answer, head) => {
  const facts = answered(diagnosed(BUYER.replace(missing, "")), { [question]: answer });
  const role = facts.roles.find((one) => headOf(one) === head);
  expect(claimsOf(role)).toHaveLength(2);
});

// An answer may name a side, a title or neither. "Purchasing lead is right, same job" takes the
// profile's spelling, "It was Category Manager." brings in a third title, and "Both" leaves the
// résumé's own.
test.each([
  ["LinkedIn is right", "Purchasing Lead"],
  ["LinkedIn is outdated", "Senior Buyer"],
  ["The resume, not LinkedIn", "Senior Buyer"],
  ["Purchasing Lead", "Purchasing Lead"],
  ["It was Category Manager.", "Category Manager"],
  ["Purchasing lead is right, same job", "Purchasing Lead"],
  ["Senior buyer is right, same job", "Senior Buyer"],
  ["Deputy Purchasing Lead", "Deputy Purchasing Lead"],
  ["Both", "Senior Buyer"],
])("a contradiction of titles answered with %s", (answer, title) => {
  const linkedin = filledUp({
    experience: [{ title: "Purchasing Lead", company: "Nordlicht Shoes", dates: "Mar 2021 - Present" }],
  });
  expect(answered(diagnosed(BUYER, { linkedin }), { "Job title": answer }).roles[0]?.title).toBe(title);
});

test("praise that its owner had left out stays out, however often it is called true, until they decide otherwise", () => {
  const praise = "Passionate and results-driven buyer who thrives in dynamic environments. Always learning!";
  // Adds two sentences of praise before the real summary. The exclamation mark after "Asia" is
  // there to show that the mark alone does not make a sentence praise.
  const text = BUYER.replace("Buyer for shoes", `${praise} Buyer for shoes`).replace("across Asia.", "across Asia!");
  const { reading, cards, topics } = diagnosed(text);
  const key = wzFindingKey("Your summary praises without proof");
  const summaryAfter = (...decisions: ("auto" | "ignored" | undefined)[]) => {
    // Saves the decisions one after another under the same key, each a millisecond later than the
    // last, so that the latest one counts. An undefined decision is saved as an answer with no
    // decision at all.
    const answers = decisions.reduce<ReturnType<typeof withAnswers>>((kept, decision, day) => {
      const given = { key, question: "", answer: "", ...(decision && { decision }) };
      return withAnswers({ answers: kept, topics }, [given], "finding", new Date(TODAY.getTime() + day));
    }, []);
    const { summary, keepsPraise } = factsOf({ reading, cards: cards.map(confirmed), answers });
    // The flag is true or absent, never false, hence the undefined.
    expect(keepsPraise).toBe(decisions.at(-1) === "ignored" || undefined);
    return summary.map(({ claim }) => claim);
  };
  const own = ["Buyer for shoes and leather goods.", "Fluent in supplier talks across Asia!"];
  expect(summaryAfter("auto")).toEqual(own);
  // No decision, a later "ignored" and a later answer without a decision all bring back both
  // sentences of praise.
  for (const decisions of [[], ["auto", "ignored"], ["auto", undefined]] as const)
    expect(summaryAfter(...decisions)).toHaveLength(own.length + 2);
});

test.each([
  ["March 2021 is right", "03/2021 - Present"],
  ["03/2021. I started on 29 March 2021.", "03/2021 - Present"],
  ["I started in May", "03/2021 - Present"],
  ["May 2021, that's when I began", "May 2021 - Present"],
  ["Neither: June 2021 - today", "June 2021 - today"],
  ["Neither, I began in July 2021", "July 2021 – Present"],
  ["July 2021", "July 2021 – Present"],
  ["I was on leave in 2023", "03/2021 - Present"],
  ["I left in July 2023", "03/2021 - Present"],
])("a contradiction of dates answered with %s", (answer, written) => {
  const linkedin = filledUp({
    experience: [{ title: "Senior Buyer", company: "Nordlicht Shoes", dates: "May 2021 - Present" }],
  });
  expect(answered(diagnosed(BUYER, { linkedin }), { Dates: answer }).roles[0]?.period?.written).toBe(written);
});

test("a role that only the profile has joins the facts with its confirmed card", () => {
  const experience = [
    { title: "Clerk", company: "Ferry Co", dates: "2012 - 2013", description: "Sold tickets\nKept the log" },
  ];
  const found = diagnosed(BUYER, { linkedin: filledUp({ experience }) });
  // The cards are passed as diagnosed, not yet confirmed, so the profile's role must not appear.
  expect(factsOf(found).roles).toHaveLength(2);
  expect(answered(found, {}).roles.map(claimsOf).slice(2)).toEqual([["Sold tickets", "Kept the log"]]);
});

// biome-ignore format: a table to read
test.each([
  ["Waiter", "Hotel Rigg", "Mar 2021 - Present", true],
  ["Buyer", "Oakum Bags", "May 2022 - Present", true],
  ["Purchaser", "Oakum Bags", "Jan 2018 - Feb 2021", false],
  ["Category Manager", "Nordlicht Shoes", "Jan 2023 - Present", false],
  ["Category Manager", "Harbour Leather", "Mar 2021 - Dec 2022", true],
  ["หัวหน้าฝ่ายจัดซื้อ", "บริษัท รองเท้าแสงเหนือ จำกัด", "May 2022 - Present", false],
  ["หัวหน้าฝ่ายจัดซื้อ", "บริษัท รองเท้าแสงเหนือ จำกัด", "2010 - 2013", true],
  ["Apprentice Saddler", "Tannery & Sons", "Sep 2014 - Jun 2017", false],
  ["Saddler", "Tannery & Sons", "Jul 2017 - Dec 2019", true],
])("%s, %s, %s of the profile may stand in the résumé already, or joins it: %s", (title, company, dates, joins) => {
  // The apprenticeship gives the rows about Tannery & Sons something to match among the studies.
  // The second profile entry agrees with the résumé's current job, so that one is accounted for in
  // every row.
  const text = BUYER.replace("BA Business, University of Leeds", "Apprenticeship in Saddlery, Tannery & Sons Ltd");
  const sure = { title: "Senior Buyer", company: "Nordlicht Shoes", dates: "Mar 2021 - Present" };
  const found = diagnosed(text, { linkedin: filledUp({ experience: [{ title, company, dates }, sure] }) });
  // All cards are confirmed here, so a role that does not join was held back as a possible double.
  // The purchaser at Oakum Bags has exactly the dates of the résumé's second job, January 2018 to
  // February 2021, and stays out despite another employer.
  expect(answered(found, {}).roles.slice(2).map((role) => role.title)).toEqual(joins ? [title] : []);
});

test("who stayed where they learnt keeps that job, whenever it was that they learnt there", () => {
  const text = BUYER.replace(/BA Business.*/, "Apprenticeship as a cook, Hotel Rigg");
  // Employer and dates are the same for both titles, so the title alone decides between a job and
  // the training already listed.
  const joinedAs = (title: string) => {
    const experience = [{ title, company: "Hotel Rigg", dates: "Jul 2012 - Dec 2015" }];
    return answered(diagnosed(text, { linkedin: filledUp({ experience }) }), {}).roles.slice(2);
  };
  expect([joinedAs("Cook").length, joinedAs("Apprentice Cook").length]).toEqual([1, 0]);
});

test("an answer stands with its line; a no, an unfilled frame and an answer about no fact are no facts", () => {
  // Without their figures these lines give rise to questions about them.
  const bare = BUYER.replace(/Cut freight cost.*/, "Booked the freight").replace(/with 14 suppliers/, "with suppliers");
  const found = diagnosed(bare, { wanted: ["Tableau"] });
  const facts = answered(found, {
    "Booked the freight": "About 60 containers a year",
    "Prepared the weekly stock report": "[What] went from [before] to [after].",
    Tableau: "Yes, stock reports in Tableau",
  });
  const booked = facts.roles[0]?.statements.find(({ claim }) => claim === "Booked the freight");
  expect(booked?.answers).toMatchObject([{ answer: "About 60 containers a year" }]);
  // The frame with its brackets still unfilled is missing here, and the "Yes" is cut from the
  // other answer, which then starts with a capital.
  expect(facts.answers.map(({ answer }) => answer)).toEqual(["About 60 containers a year", "Stock reports in Tableau"]);
  expect(facts.skills.map(({ name }) => name)).toEqual(["Excel", "SAP", "Tableau"]);
  expect(answered(found, { Tableau: "I have never used Tableau" }).skills).toHaveLength(2);

  const removed = {
    ...found,
    cards: found.cards.map((card) => ({ ...card, active: !card.claim.includes("freight") })),
  };
  // An answer falls with its line: once the card is removed, it is not kept among the answers
  // either.
  expect(answered(removed, { "Booked the freight": "About 60 containers a year" }).answers).toEqual([]);
});

test("lines that the reader could not place go where the person says, and nowhere before", () => {
  const stray = ["Opened the Porto office for the group", "Hired the first three buyers there"];
  // The bullets go between the section heading and the first job, where no head stands above them.
  const found = diagnosed(BUYER.replace("Experience\n", `Experience\n• ${stray.join("\n• ")}\n\n`));
  expect(answered(found, {}).further.map(({ claim }) => claim)).toEqual(stray);
  const facts = answered(found, { "Which job or school": "That was at Harbour Leather" });
  // The first two claims are the job's own, and the placed lines follow in their order. They must
  // also leave `further`, or they would be printed twice.
  expect([facts.further, claimsOf(facts.roles[1])?.slice(2)]).toEqual([[], stray]);
});

test("jobs that are told in an answer become the roles of a résumé without any", () => {
  const found = diagnosed(BUYER.replace(/Experience[\s\S]*Education/, "Education"));
  const facts = answered(found, { "Which jobs": "Cashier, Corner Shop, 2021 – 2023" });
  expect(facts.roles.map(headOf)).toEqual(["Cashier, Corner Shop (2021 – 2023)"]);
});

test("what was only said waits in its own words until it is written as a line; a second note takes none away", () => {
  const { reading, cards } = diagnosed(BUYER);
  const notes = ["Fluke tester and a Hilti.", "Well I cut the waiting list from nine weeks to three."];
  const saved = (told: readonly string[], kept: ReturnType<typeof withAnswers>, isSpoken?: true) =>
    told.reduce((answers, answer, at) => {
      // Key and topic come from the position in the list. The written line saved later is again
      // number 0, so it takes the place of the first note, while the second, number 1, goes on
      // waiting.
      const topic = { kind: "told", about: `${at}` } as const;
      const note = { key: `${at}`, question: "About your work", answer, topic, ...(isSpoken && { isSpoken }) };
      return withAnswers({ answers, topics: {} }, [note], "guided", TODAY);
    }, kept);
  const spoken = saved(notes, [], true);
  const { waiting, roles } = factsOf({ reading, cards: cards.map(confirmed), answers: spoken });
  expect(waiting.map(({ answer }) => answer)).toEqual(notes);
  expect(JSON.stringify(roles)).not.toMatch(/Hilti|waiting list/);

  const written = factsOf({
    reading,
    cards: cards.map(confirmed),
    answers: saved(["Test cables with a Fluke"], spoken),
  });
  expect(written.waiting.map(({ answer }) => answer)).toEqual(notes.slice(1));
  expect(claimsOf(written.roles[0])).toContain("Test cables with a Fluke");
});

test("what stands below each of two projects is one card, and printed below both", () => {
  const lines = [
    "Umbau der alten Mühle in Vella",
    "Okapi Architekten",
    "Neubau der Schule in Chur",
    "Okapi Architekten",
  ];
  const text = `Ada Berg\n\nBerufserfahrung\nZeichnerin, Okapi AG   2018 – 2021\n\nProjekte\n${lines.map((line) => `• ${line}`).join("\n")}`;
  // An empty layout leaves only the sections as they were read, so the projects have to come from
  // their entries.
  const reading = { ...readResume(text), layout: [] };
  // The office stands below both projects in the same words, so dropping repeated claims would
  // lose the fourth line.
  expect(factsOfReading(reading).sections.flatMap(({ entries }) => entries.flatMap(claimsOf))).toEqual(lines);
});
