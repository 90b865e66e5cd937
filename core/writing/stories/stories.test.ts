/*
 * Runs whole résumés and notes through reading and confirming, and checks the sentences that come
 * out as interview cards, case studies, résumé lines and the work-model statement. Where only a
 * résumé matters, `confirmedFacts` turns its text into facts; where notes matter, the steps are
 * taken one by one: read, make cards, confirm, gather. Several tests then fill in fields of a
 * statement by hand before the writer is called, since the writer reads those same objects. The
 * last third of the tests rests on two helpers that put a told note at a job. Dates are measured
 * against a fixed day, so what counts as a running job does not shift with the clock.
 */
import { expect, test } from "vitest";
import { cardsOf, type KeptCard, reworded } from "../../evidence/cards";
import { factsOf } from "../../evidence/gather";
import { confirmed, confirmedFacts, countedIds, testResume } from "../../evidence/testing/facts";
import { readResume } from "../../reading/read";
import { atEmployer } from "../employers";
import { lineOf } from "../lines";
import { MARA, TODAY } from "../testing/people";
import { toldOf } from "../told";
import { writeWorkModel } from "../work-model";
import { missingForCase, writeCaseStudy } from "./case-study";
import { writeStories } from "./interview";
import { settingAt } from "./setting";
import { worksOf } from "./telling";

/**
 * `as const` keeps "en" a literal, which the language option needs; a plain string would not be
 * accepted.
 */
const ENGLISH = { language: "en", today: TODAY } as const;

// The first line holds a deed and its outcome in one, and the card parts them. Its gap is named by
// asking for the situation before, because the résumé says nothing of it.
test("a line is told as action and result under the question that it answers, and its gaps are named", () => {
  const { stories } = writeStories(confirmedFacts(MARA), ENGLISH).content;
  // A set drops repeats, so equal sizes mean that no two cards stand under the same question.
  expect(new Set(stories.map(({ likelyQuestion }) => likelyQuestion)).size).toBe(stories.length);
  // Only the fields that are written out are compared. The second card therefore says nothing
  // about its question or its gaps.
  expect(stories.slice(0, 2)).toMatchObject([
    {
      likelyQuestion: "What have you brought down, such as cost, time or errors?",
      situation: "I have been a Data Analyst at Harbour Foods since 2021.",
      task: "",
      action: "I changed the order proposals for bread and dairy.",
      result: "I reduced food waste by 18% within one year.",
      missingDetail: expect.stringContaining("What was the situation before"),
    },
    { action: "I created a delivery forecast in Python.", result: "This cut late deliveries from 9% to 4%." },
  ]);

  // The same path in German: the year moves before the title, and a noun such as "Steigerung" gets
  // "Mir gelang" to become a sentence.
  const german = writeStories(confirmedFacts(testResume("german-modern")), { language: "de", today: TODAY });
  expect(german.content.stories[0]).toMatchObject({
    situation: "Ich bin seit 2021 Marketing Managerin bei der Nordlicht Möbel GmbH.",
    result: "Mir gelang die Steigerung des Onlineumsatzes um 38 %.",
  });
});

test("a slip that was set right is not told again as it was typed", () => {
  const [statement] = confirmedFacts(MARA).roles.flatMap((role) => role.statements);
  if (!statement) throw new Error("Mara has no work.");
  // The action still has the typing slip of the excerpt, and the claim has it right. Both are one
  // deed, so the action must go, although the two differ in their letters.
  const typed = { claim: "Took in deliveries", excerpt: "Took in deliverys", actions: ["Took in deliverys"] };
  expect(toldOf({ ...statement, ...typed }).actions).toEqual([]);
});

test("what somebody has parted from their note is told beside it", () => {
  const [statement] = confirmedFacts(MARA).roles.flatMap((role) => role.statements);
  if (!statement) throw new Error("Mara has no work.");
  // The excerpt holds outcome and means, the claim only the means. Here the repeated words must
  // stay, unlike in the test above: the result is found in the excerpt but nowhere in the claim,
  // so dropping it would lose the outcome.
  const excerpt = "Stocktaking takes one day instead of two because we labelled the drawers.";
  const result = "Stocktaking takes one day instead of two.";
  expect(toldOf({ ...statement, claim: "I had the drawers labelled.", excerpt, result }).result).toBe(result);
});

// biome-ignore format: a table to read
test.each([
  [["60 a month", "about 60 vans a month"], ["60 a month"]],
  [["PO เดือนละประมาณ 130 ใบ", "PO เดือนละประมาณ 130 ใบ ผู้ขาย 70 ราย"], ["PO เดือนละประมาณ 130 ใบ ผู้ขาย 70 ราย"]],
  [["60 vans a month", "4 drivers a shift"], ["60 vans a month", "4 drivers a shift"]],
])("of what was answered about one line, each figure is told once: %j", (answers, told) => {
  const [statement] = confirmedFacts(MARA).roles.flatMap((role) => role.statements);
  if (!statement) throw new Error("Mara has no work.");
  // The answer serves as its own key, so that no two answers of a row share one.
  const given = answers.map((answer) => ({ key: answer, question: "", answer, source: "guided" as const, updated_at: "" }));
  // The figures decide. "60 a month" and "about 60 vans a month" have only 60 between them, so the
  // first stays. In the Thai row the second answer has 130 and also 70, so it takes the place of
  // the first. 60 and 4 have nothing in common, and both stay.
  expect(toldOf({ ...statement, answers: given }).answers).toEqual(told);
  // The same answers once more, with the first of them entered as the scale. A figure may not
  // stand in both places either, and a field that gave way is empty and filtered out, so the list
  // is the one from before.
  const { scale, answers: left } = toldOf({ ...statement, scale: answers[0] ?? "", answers: given.slice(1) });
  expect([scale, ...left].filter(Boolean)).toEqual(told);
});

// biome-ignore format: a table to read
test.each([
  ["Involved in vehicle inspections", "I was involved in 11 vehicle inspections from March to May.", "I was involved in 11 vehicle inspections from March to May.", ""],
  ["Look after calves and dry cows", "I look after calves and dry cows, about 100 calves a year.", "I look after calves and dry cows, about 100 calves a year.", ""],
  ["Look after calves and dry cows", "about 100 calves a year", "I look after calves and dry cows.", " Scale: about 100 calves a year."],
])("a line that its owner says anew with its figure is told once: %s, %s", (line, answer, action, size) => {
  // "Hand" is a title that is put into no sentence here, so the situation opens with the bare
  // "Hand, Feldtakt." and whatever follows it is easy to see.
  const facts = confirmedFacts(`Noor Haddad\nExperience\nHand, Feldtakt, 2019 - Present\n- ${line}`);
  const [statement] = facts.roles.flatMap((role) => role.statements);
  // The answer is pushed into the statement that `facts` holds, so it has to happen before the
  // stories are written.
  statement?.answers.push({ key: "how many", question: "how many", answer, source: "guided", updated_at: "" });
  const [story] = writeStories(facts, ENGLISH).content.stories;
  expect(story?.action).toBe(action);
  expect(story?.situation).toBe(`Hand, Feldtakt.${size}`);
});

/**
 * The first job has two lines that only name duties and one that tells a deed. Its second line
 * comes close to a demand of the posting, which makes it tempting to give it a card.
 */
const DRIVER = `Delia Marsh
Experience
School Bus Driver, Lakeside Schools, 2015 - Present
- Pre-trip inspections, child check
- Mentor for new drivers, mostly on school runs
- Led the fire drills for 40 buses
Route Driver, Crusty Bread, 2004 - 2015
- Delivered to 40 stores
`;
/**
 * The question, its topic and the posting's demand all use this constant, so they agree to the
 * letter.
 */
const CHILDREN = "Experience with children with disabilities";

test("somebody who applies is asked what the posting is about, and a bare duty gets no card beside what they did", () => {
  const question = `The posting asks for “${CHILDREN}”. Have you done this?`;
  const facts = confirmedFacts(DRIVER, {
    answers: [
      {
        key: question,
        question,
        source: "guided",
        answer: "School Bus Driver, Lakeside Schools: “Drove the wheelchair bus every morning”",
        updated_at: "",
        topic: { kind: "demand", asked: CHILDREN, names: [], isHeld: false },
      },
    ],
  });
  const { stories } = writeStories(facts, ENGLISH, ["Mentor new drivers in their first weeks", CHILDREN]).content;
  // The answered demand comes first, then one card for each job. "Mentor new drivers in their
  // first weeks" leads the list of demands and still gets no card, since the résumé has only a
  // bare duty for it.
  expect(stories.map(({ likelyQuestion, action }) => [likelyQuestion, action])).toEqual([
    [expect.stringContaining(CHILDREN), "I drove the wheelchair bus every morning."],
    [expect.stringContaining("School Bus Driver"), "I led the fire drills for 40 buses."],
    [expect.stringContaining("Route Driver"), "I delivered to 40 stores."],
  ]);
});

test("a card stands under a demand only where its line holds its words", () => {
  const facts = confirmedFacts(`Noor Haddad
Experience
Hotel Receptionist, Feldtakt Inn, 2019 - Present
- Named by guests of the hotel in 31 reviews
- Ran the night shift with 5 colleagues`);
  // The first demand shares "guests" and "hotel" with a line and the second shares "shift", yet
  // neither is what the line tells. "Run the night shift" differs from its line only in the tense.
  // The last two are scraps of a posting that ask for nothing.
  const demands = [
    "Inform guests about the hotel, the sights and the trains",
    "Manage the budget of the shift",
    "Run the night shift",
    ...["Hotel Receptionist - Full job description", "Hybrid / on the road"],
  ];
  const { stories } = writeStories(facts, ENGLISH, demands).content;
  // With the questions joined into one text, the negative check below covers all the cards at
  // once.
  const asked = stories.map(({ likelyQuestion }) => likelyQuestion).join();
  expect(asked).toContain(demands[2]);
  expect(asked).not.toMatch(/Inform guests|budget/);
});

test("a note stands first, under the demand that it is about, and no other note under a question that it may not answer", () => {
  const reading = readResume("Noor Haddad\nExperience\nFarm Hand, Feldtakt, 2019 - Present\n- Milking");
  // Each row is a note of its own. The second shares the pair "cell count" with a demand, the
  // third the single word "calves". "milking" comes near to "Milk quality", but the short "milk"
  // is not taken for the same word.
  const notes = `the gate fell off its hinge twice that winter, nobody had looked at it
up on the cell count again, 310 then 180
calves: lost 14, then 5 the year after
milking is at five, 2 of us`;
  // Every card is confirmed before the facts are gathered, those of the notes as well as the one
  // of the résumé.
  const facts = factsOf({ reading, cards: cardsOf({ resume: reading, notes }, countedIds()).map(confirmed) });
  const demands = [
    "Rearing calves with our calf rearer",
    "Milk quality: we aim for a low cell count",
    "Help at the gate",
  ];
  const { stories } = writeStories(facts, ENGLISH, demands).content;
  // A note is given in quotation marks, so `slice(1, 7)` skips the opening one and takes six
  // characters, enough to tell the notes apart. The two that are about a demand come first; the
  // others stand under open questions, which any work answers. The line "Milking" gets no card
  // beside them.
  expect(stories.map(({ likelyQuestion, note }) => [likelyQuestion, note?.slice(1, 7)])).toEqual([
    [expect.stringContaining("cell count"), "up on "],
    [expect.stringContaining("calves"), "calves"],
    ["Give me an example of your work.", "the ga"],
    ["Which other example would you give?", "milkin"],
  ]);
});

/**
 * The heading over the jobs, in the language of the row, for the tests that run in several
 * languages.
 */
const HEADING = { en: "Experience", de: "Berufserfahrung", th: "ประสบการณ์ทำงาน" };

// biome-ignore format: a table to read
test.each([
  ["en", "Locksmith", "Cut 40 keys a day", "Tell me about your work as a Locksmith at Feldtakt."],
  ["en", "Locksmith", "Cut the waiting time from 9 to 4 days", "What have you brought down, such as cost, time or errors?"],
  ["en", "Locksmith", "Trained in first aid, 3 days", "Tell me about your work as a Locksmith at Feldtakt."],
  ["en", "Hotel Engineer", "Replaced 30 boilers", "Tell me about your work as a Hotel Engineer at Feldtakt."],
  ["en", "Trainer", "Ran 12 courses for staff", "Tell me about your work as a Trainer at Feldtakt."],
  ["de", "Teamleiterin", "Krankenstand von 9 % auf 5 % gesenkt", "Was haben Sie gesenkt, etwa Kosten, Zeit oder Fehler?"],
  ["de", "Krankenpfleger", "11 Auszubildende begleitet", "Erzählen Sie von Ihrer Arbeit als Krankenpfleger bei Feldtakt."],
  ["th", "พนักงานขาย", "ดูแลลูกค้า 40 รายต่อวัน", "ช่วยเล่าถึงงานของคุณในตำแหน่งพนักงานขายที่ Feldtakt"],
] as const)("a question is one that its line surely answers, and does not repeat it (%s): %s, %s", (language, title, line, question) => {
  // The words mislead on purpose. "Cut 40 keys" has the verb of a saving but lowers nothing, while
  // "from 9 to 4 days" does. "Trained in first aid" tells of learning, not of teaching. A question
  // that the line might fail to answer gives way to the plain one about the job.
  const facts = confirmedFacts(`Noor Haddad\n${HEADING[language]}\n${title}, Feldtakt, 2019 - 2024\n- ${line}`);
  const { stories } = writeStories(facts, { language, today: TODAY }).content;
  // Comparing the whole list also makes sure that one line gives exactly one card.
  expect(stories.map(({ likelyQuestion }) => likelyQuestion)).toEqual([question]);
});

test("whoever wrote in sentences is quoted as they speak, and a second deed in the same job is an example of it", () => {
  // The first line tells an outcome without saying who brought it about, in two sentences; the
  // second begins with "I". Neither may be cut or turned round.
  const facts = confirmedFacts(`Noor Haddad
Experience
Shift Leader, Feldtakt Foods, 2019 - Present
- Lorries out on time went from 88% to 97%. Took nearly a year.
- I found 30 pallets that had been booked twice.`);
  const { stories } = writeStories(facts, ENGLISH).content;
  const job = "as a Shift Leader at Feldtakt Foods";
  // `action || result` takes whichever of the two the card filled, because it matters here that
  // the words are kept, not where they stand. The job still runs, hence "have you achieved".
  expect(stories.map(({ likelyQuestion, action, result }) => [likelyQuestion, action || result])).toEqual([
    [`What have you achieved ${job}?`, "Lorries out on time went from 88% to 97%. Took nearly a year."],
    [`Tell me about your work ${job}.`, "I found 30 pallets that had been booked twice."],
  ]);
});

test("no story borrows from other work of its job, and one that has nothing more to say stays short", () => {
  // Three lines of one job: a bare responsibility, a deed with its outcome behind a comma, and an
  // outcome alone.
  const facts = confirmedFacts(`Noor Haddad
Berufserfahrung
Disponentin, Feldtakt GmbH, 2019 - heute
- Verantwortlich für die jährliche Inventur mit 9.400 Paletten
- Verhandlung von Rahmenverträgen mit 12 Partnern, Frachtkosten um 8 % gesenkt
- Leerkilometer von 19 % auf 12 % gesenkt`);
  const { stories } = writeStories(facts, { language: "de", today: TODAY }).content;
  // The responsibility gets no card. The second line is parted at its comma into action and
  // result. The third has no deed, so its action stays empty, although the negotiation beside it
  // would fill the gap.
  expect(stories.map(({ task, action, result }) => [task, action, result])).toEqual([
    [
      "",
      "Zu meinen Aufgaben gehörte die Verhandlung von Rahmenverträgen mit 12 Partnern.",
      "Frachtkosten um 8 % gesenkt.",
    ],
    ["", "", "Leerkilometer von 19 % auf 12 % gesenkt."],
  ]);
});

test("a result that ends before its means is a whole sentence", () => {
  const facts = confirmedFacts(`Noor Haddad
Experience
Shift Leader, Feldtakt Foods, 2019 - Present
- Brought rework down from 8% to 3%, mainly by checking the moulds every morning`);
  expect(writeStories(facts, ENGLISH).content.stories[0]).toMatchObject({
    action: "I mainly checked the moulds every morning.",
    result: "I brought rework down from 8% to 3%.",
  });
});

// biome-ignore format: a table to read
test.each([
  ["en", "Farm Hand, later Assistant Manager", "2005 - Present", "I am an Assistant Manager at Feldtakt."],
  ["en", "Driver then Shift Supervisor", "2005 - 2019", "I was a Shift Supervisor at Feldtakt."],
  ["de", "Gesellin, seit 2020 Meisterin", "2005 - heute", "Ich bin Meisterin bei der Feldtakt GmbH."],
  ["de", "Meisterin", "02/2025 - 03/2026", "Ich bin seit 2025 Meisterin bei der Feldtakt GmbH."],
  ["de", "Meisterin", "02/2025 - 02/2026", "Ich war von 2025 bis 2026 Meisterin bei der Feldtakt GmbH."],
  ["en", "Foreman", "2019 - 2026", "I was a Foreman at Feldtakt from 2019 to 2026."],
  ["en", "Foreman", "2019 - 05/2027", "I have been a Foreman at Feldtakt since 2019."],
] as const)("where somebody works is told as of today, and as what they are there by now (%s): %s, %s", (language, title, period, setting) => {
  // The rows try both ends of a period. "03/2026" still counts as running and "02/2026" as over; a
  // bare "2026" is over too, and "05/2027" lies ahead, so the job lasts. A title with stages, such
  // as "Driver then Shift Supervisor", is told by its last one and without years, because 2005 is
  // when the first stage began.
  const facts = confirmedFacts(`Noor Haddad\n${HEADING[language]}\n${period}\n${title}\nFeldtakt GmbH\n- 40 boxes`);
  const [role] = facts.roles;
  // The employer is handed over with its preposition, as `settingAt` asks. English drops the legal
  // form, "at Feldtakt", while German keeps it together with the article, "bei der Feldtakt GmbH".
  expect(role && settingAt(role, atEmployer(role.organisation, language), language, TODAY)).toBe(setting);
});

test("a Thai card counts the years as Thai people do", () => {
  // 2564 in the Buddhist era is 2021 in the common one. The card has to say the year as the résumé
  // does, not the converted one.
  const facts = confirmedFacts(`สมชาย ใจดี
ประสบการณ์ทำงาน
หัวหน้าคลังสินค้า บริษัท สยามโลจิสติกส์ จำกัด 2564 - ปัจจุบัน
- ลดสินค้าเสียหายลง 30% ภายใน 1 ปี
`);
  const [story] = writeStories(facts, { language: "th", today: TODAY }).content.stories;
  expect(story?.situation).toContain("ตั้งแต่ปี 2564");
});

test("a case study puts the card's fields in their places, and keeps private work out of its public versions", () => {
  const facts = confirmedFacts(MARA);
  // Found by its opening words, so the order of the works does not matter.
  const work = worksOf(facts).find(({ statement }) => statement.claim.startsWith("Reduced food waste"));
  if (!work) throw new Error("The line is gone.");
  // One value for each field that is to be traced. The action that begins with "Decision:" is
  // meant for another place than the remaining actions, and `isPublic: false` marks the work as
  // private.
  Object.assign(work.statement, {
    context: "Stores threw bread away every evening",
    role: "the forecast model and its rollout",
    actions: [...work.statement.actions, "Decision: I began with ten stores"],
    isPublic: false,
  });
  const { content, quality } = writeCaseStudy(facts, work, "linkedin", ENGLISH);
  // The prefix "Decision:" is gone and its sentence stands among the tradeoffs. Constraints were
  // not entered, so the field stays empty and its question turns up among the open ones.
  expect(content).toMatchObject({
    title: expect.stringMatching(/^Reduced food waste by 18% within one year/),
    context: "Stores threw bread away every evening.",
    roleAndOwnership: expect.stringMatching(/My part: the forecast model and its rollout\.$/),
    constraints: "",
    tradeoffsAndLessons: "I began with ten stores.",
    openQuestions: expect.arrayContaining(["What was difficult or risky?"]),
  });
  // "18" comes from the claim and "bread" from both claim and context, so finding either in a
  // public version would give the private work away. The interview answer is spoken by the owner
  // and keeps the figure, and the legal check warns.
  const { linkedinProject, portfolioCaseStudy, interviewAnswer } = content.versions;
  expect(linkedinProject + portfolioCaseStudy).not.toMatch(/18|bread/);
  expect(interviewAnswer).toContain("18%");
  expect(quality.legal?.status).toBe("warn");
});

test("a thing that is called like a verb gets no I", () => {
  const facts = confirmedFacts(`Noor Haddad
Experience
Head Nurse, Feldtakt Vets, 2019 - Present
- Run the nursing team of 6
- Stock take was a mess. I put 900 boxes in date order.`);
  const told = writeStories(facts, ENGLISH).content.stories.map(({ action }) => action);
  // On a list, `toContain` asks for an entry that is equal as a whole, so a single added "I" would
  // fail.
  expect(told).toContain("Stock take was a mess. I put 900 boxes in date order.");
});

test("a case study says each thing once, and a fact that only repeats another is missing", () => {
  // One sentence with a deed before the comma and its outcome behind it.
  const claim = "I started a falls diary in 2023, falls on our unit went down from 14 to 6 in six months.";
  const facts = confirmedFacts(`Noor Haddad\nExperience\nSenior Carer, Elm House, 2019 - Present\n- ${claim}`);
  const [work] = worksOf(facts);
  if (!work) throw new Error("The line is gone.");
  // The claim alone already yields actions and outcome, which leaves only the context and the
  // person's own part to be asked for.
  expect(missingForCase(work.statement)).toEqual(["Problem and context", "My ownership"]);
  Object.assign(work.statement, { context: "Nobody knew when people fell", role: "I wrote it and trained the nights" });
  const { content } = writeCaseStudy(facts, work, "portfolio", ENGLISH);
  // The title takes the deed without its "I" and adds the employer. Approach and result share the
  // claim between them, so neither repeats the other.
  expect(content).toMatchObject({
    title: "Started a falls diary in 2023 – Elm House",
    approach: "I started a falls diary in 2023.",
    result: "Falls on our unit went down from 14 to 6 in six months.",
  });
  // Now the claim stands as the role and once more as the action. Said a second time it adds
  // nothing, so with an empty result both the actions and the outcome are missing. The spread
  // makes a copy and leaves `work` as it was.
  const repeated = { ...work.statement, role: claim, actions: [claim], result: "" };
  expect(missingForCase(repeated)).toEqual(["My actions", "Confirmed outcome"]);
});

// biome-ignore format: a table to read
test.each([
  ["de", "Kontrollgang an 3 Anlagen", "Alle 38 Personen waren in zwei Stunden unten."],
  ["en", "Plan the menus", "Take up was 81% last summer."],
  ["en", "Order the stock", "Stock out of date is under 700 now."],
] as const)("a sentence that somebody typed stands in every version as they typed it (%s): %s, %s", (language, line, result) => {
  // The typed results begin with words that could pass for verbs, "Take up" and "Stock out", or
  // with a plain subject. None may get an "I" or a new word order.
  const facts = confirmedFacts(`Noor Haddad\n${HEADING[language]}\nTrainer, Feldtakt, 2019 - 2024\n- ${line}`);
  const [work] = worksOf(facts);
  if (!work) throw new Error("The line is gone.");
  const role = language === "de" ? "Ich habe die Übung geplant." : "I changed the list on my own.";
  Object.assign(work.statement, { context: "Before, nobody had a plan for it.", role, result });
  const { linkedinProject, portfolioCaseStudy, interviewAnswer, recruiterMessage } = writeCaseStudy(facts, work, "portfolio", { language, today: TODAY }).content.versions;
  // Splitting a text at a sentence gives two pieces exactly when the sentence occurs once. No
  // piece but one would mean that it was changed or left out, three that it was repeated.
  for (const version of [linkedinProject, portfolioCaseStudy, interviewAnswer, recruiterMessage])
    for (const typed of [role, result]) expect(version.split(typed)).toHaveLength(2);
});

// biome-ignore format: a table to read
test.each([
  ["en", "Nobody looked after the old invoices.", "I took them on by myself.", "Every Friday I rang the shops from a list.", "Since then nearly all of them pay in time."],
  ["en", "The oven lost its heat.", "I looked for the cause with Sam.", "The door was bent, so I built a new frame.", "It has held since."],
  ["de", "Die Ware kam feucht an.", "Ich bin für das Lager zuständig.", "Dann habe ich eine Schleuse aus Folie gebaut.", "Seither ist nichts mehr verdorben."],
] as const)("what was told of a note stands in the order in which it was asked for, each sentence once (%s): %s", (language, context, role, deed, result) => {
  const reading = readResume(`Noor Haddad\n${HEADING[language]}\nTrainer, Feldtakt, 2019 - 2024\n- 40 Pakete`);
  // The card of the résumé's line comes first, the one of the note second. The line is needed only
  // for its `home`, the job at which the note is then told.
  const [line, note] = cardsOf({ resume: reading, notes: "list on friday, 12 of 40 left" }, countedIds()).map(confirmed);
  if (!line || !note) throw new Error("The note is gone.");
  // Context, role, deed and result are each one whole sentence, in the order in which they were
  // asked for. Some of them begin with "I" or "Dann", so a writer that sorts by wording would mix
  // them up.
  const told = { ...note, home: line.home, approved_for_public_use: true, context, role, actions: [deed], result };
  // Only the told card is passed on, so the first work and the first story are sure to be this
  // one.
  const facts = factsOf({ reading, cards: [told] });
  const [work] = worksOf(facts);
  if (!work) throw new Error("The note is left out.");
  const options = { language, today: TODAY };
  const { versions, roleAndOwnership, approach } = writeCaseStudy(facts, work, "portfolio", options).content;
  // Something may stand before the role, such as the job, so only its end is compared; the
  // approach has to be the deed alone.
  expect([roleAndOwnership.endsWith(role), approach]).toEqual([true, deed]);
  // Joined by single spaces, the four sentences are looked for as one piece, which checks their
  // order and that nothing was put between them.
  const whole = [context, role, deed, result].join(" ");
  for (const text of [versions.linkedinProject, versions.interviewAnswer, versions.recruiterMessage])
    expect(text).toContain(whole);
  // A sentence mark followed by a space would mean a second sentence, and a résumé line has at
  // most one.
  expect(versions.resumeBullet).not.toMatch(/[.!?] /);
  const [story] = writeStories(facts, options).content.stories;
  expect(story).toMatchObject({ situation: expect.stringMatching(/\.$/), task: role, action: deed, result });
  // The situation tells the job first and closes with the context.
  expect(story?.situation.endsWith(context)).toBe(true);
});

test("a confirmed note is told at the job that it names: in its parts where it can stand as it is, else as a quotation", () => {
  const reading = readResume(`Noor Haddad
Experience
Shift Leader, Kelbrook Foods Ltd, 2019 - Present
- Run the night shift
Packer, Harbour Fish, 2014 - 2019
- Pack fish`);
  // The first note calls the employer by half its name, the second writes it small. Both must
  // still find their jobs. The first has a trouble, a deed and an outcome, one sentence each; the
  // second is jotted down in scraps and chat.
  const notes = `At Kelbrook the pallets were falling over twice a week. I strapped the corners. There were only 2 in all of spring.
harbour fish: ice ran out, 3 tons. drove to the next port lol`;
  const cards = cardsOf({ resume: reading, notes }, countedIds()).map(confirmed);
  const facts = factsOf({ reading, cards });
  // The notes are not counted among the statements of a role. They reach the stories and `worksOf`
  // on a path of their own.
  expect(facts.roles.flatMap(({ statements }) => statements.map(({ source }) => source))).not.toContain("Notes");
  const { stories, alsoAsked } = writeStories(facts, ENGLISH).content;
  // One card for each job, and the duties "Run the night shift" and "Pack fish" give none beside
  // them.
  expect([stories.length, alsoAsked]).toEqual([2, undefined]);
  // Each of the three sentences lands in its own field, the first behind the setting. With all of
  // them filled, nothing is left to ask.
  expect(stories[0]).toMatchObject({
    situation:
      "I have been a Shift Leader at Kelbrook Foods since 2019. At Kelbrook the pallets were falling over twice a week.",
    action: "I strapped the corners.",
    result: "There were only 2 in all of spring.",
    missingDetail: "",
  });
  // The scraps cannot stand as sentences, so the note is quoted whole and the four told fields
  // stay empty instead of holding half a guess.
  expect(stories[1]).toMatchObject({
    likelyQuestion: expect.stringContaining("Harbour Fish"),
    note: "“harbour fish: ice ran out, 3 tons. drove to the next port lol”",
    ...{ situation: "", task: "", action: "", result: "" },
  });
  // Filtered by source, the two works come in the order of the notes. The first lacks nothing; the
  // jotted one lacks its actions.
  const [work, jotted] = worksOf(facts).filter(({ statement }) => statement.source === "Notes");
  if (!work) throw new Error("The note is no work.");
  expect([missingForCase(work.statement), missingForCase(jotted?.statement)]).toEqual([[], ["My actions"]]);
  // The heading keeps the full name with "Ltd", while the spoken setting above leaves it out.
  expect(writeCaseStudy(facts, work, "portfolio", ENGLISH).content).toMatchObject({
    title: "Shift Leader – Kelbrook Foods Ltd",
    context: "At Kelbrook the pallets were falling over twice a week.",
    approach: "I strapped the corners.",
    result: "There were only 2 in all of spring.",
  });
});

/** Told in place of a note, at the job of the résumé's only line. */
function factsTold(claim: string, told: Partial<KeptCard> = {}) {
  const reading = readResume("Noor Haddad\nExperience\nFitter, Feldtakt, 2019 - 2024\n- 40 boxes");
  // The order of the cards is line, then note. The line lends its job through `home`, and its own
  // card is not passed on.
  const [line, note] = cardsOf({ resume: reading, notes: "pump, 12 of 40 left" }, countedIds()).map(confirmed);
  if (!line || !note) throw new Error("The note is gone.");
  // `actions` is taken out first because `told` may bring its own. Spreading `told` would replace
  // the list from `reworded`; joined at the end, the steps of both stand, those from the claim
  // first.
  const { actions, ...fields } = reworded(note, claim);
  const card = { ...note, ...fields, ...told, actions: [...actions, ...(told.actions ?? [])], home: line.home };
  return factsOf({ reading, cards: [card] });
}

/**
 * Writes the case study of the told note. It is always set in English, even where a row tells its
 * claim in another language.
 */
function caseTold(claim: string, told: Partial<KeptCard> = {}) {
  const facts = factsTold(claim, told);
  const [work] = worksOf(facts);
  if (!work) throw new Error("The note is left out.");
  return writeCaseStudy(facts, work, "portfolio", ENGLISH).content;
}

test("who puts a note into one sentence keeps its card, with the note for the rest of the story", () => {
  const { stories } = writeStories(factsTold("I fitted a new pump."), ENGLISH).content;
  // The list has to match in length too, so there is one card and not a second for the note. The
  // note goes along in quotation marks, and nothing more is asked.
  expect(stories).toMatchObject([{ action: "I fitted a new pump.", note: "“pump, 12 of 40 left”", missingDetail: "" }]);
});

test("an edited note is parted only where its trouble, its deed and its outcome are sure", () => {
  // The sentence with "I" is the deed, what stands before it the trouble, and what follows with
  // "Since then" the outcome. Both verbs of the middle sentence stay together.
  const told = caseTold(
    "The pump ran all day. I reduced the pressure and closed the valve. Since then it was 9 hours.",
  );
  expect(told).toMatchObject({
    context: "The pump ran all day.",
    approach: "I reduced the pressure and closed the valve.",
    result: "Since then it was 9 hours.",
  });
});

test("an outcome that stands in a note and is told again as its result stands once", () => {
  // The last sentence of the note and the result agree only in "We sold 210 bags last year" and go
  // on differently, so comparing them whole would not show that they tell the same thing.
  const note =
    "The queue was long on Fridays. I packed the bags before. We sold 210 bags last year and the queue was short.";
  const { approach, versions } = caseTold(note, { result: "We sold 210 bags last year, and 80 the year before." });
  expect(approach).toBe("I packed the bags before.");
  // With the `g` flag `match` lists every hit, so a second mention would make the list longer;
  // without any hit it gives null, which fails as well.
  expect(versions.interviewAnswer.match(/210/g)).toHaveLength(1);
});

test("who sums up their work and tells it in steps too has said it once", () => {
  // The claim only sums up what context and steps tell in detail, so the interview answer leaves
  // it out.
  const claim = "I found out why the top flats of an estate were cold.";
  const { versions } = caseTold(claim, {
    context: "The top flats of an estate with 24 homes were cold, and nobody found out why.",
    actions: ["I wrote down the pressure for a day.", "I fitted a larger tank."],
    result: "There was one call instead of seven.",
  });
  expect(versions.interviewAnswer).not.toContain(claim);
  // The bullet joins the last step, not the first, to the result with a colon. "I" falls away and
  // "There" turns small behind the colon.
  expect(versions.resumeBullet).toBe("Fitted a larger tank: there was one call instead of seven.");

  // Here the claim has something that the rest lacks: the setup began at 95 min. The step replaces
  // its first half, and its second half, "which cut", lives on as "This cut".
  const { interviewAnswer } = caseTold(
    "I made a plate with pins for a monthly job, which cut the setup from 95 to 40 min.",
    {
      actions: ["I made a plate with pins so that it drops in the same spot."],
      result: "The setup was 40 min after that.",
    },
  ).versions;
  // `2024\.` is the end of the setting and `$` the end of the answer, so the weaker result, which
  // knows only the 40 min, cannot stand anywhere in between or behind.
  expect(interviewAnswer).toMatch(/2024\. I made a plate .+ same spot\. This cut the setup from 95 to 40 min\.$/);
});

test("what is written as one talks is asked for anew, and stands in no version for strangers", () => {
  // "gotta" is how one talks. The sentence comes back as the first open question, and the versions
  // that others read stay empty rather than carry it. In the interview answer, which is spoken, it
  // may stand.
  const { versions, openQuestions } = caseTold("I gotta say the pump was mine, I fixed it.", {
    context: "It was cold.",
  });
  expect(openQuestions[0]).toContain("I gotta say");
  expect([versions.linkedinProject, versions.portfolioCaseStudy, versions.recruiterMessage]).toEqual(["", "", ""]);
  expect(versions.interviewAnswer).toContain("I gotta say");
});

test("a size is no result, and an answer in few words keeps what it answers", () => {
  // A metric without a before and after says how large the work was, so it counts as scale. The
  // answer about what was hard has no verb to its subject, and "The hard part:" in front keeps
  // clear what it means.
  const told = caseTold("I visit people in the hills.", {
    metric: "8 people a shift",
    constraints: "Driving when it snowed.",
  });
  expect(told).toMatchObject({ result: "", technicalDetail: "Scale: 8 people a shift." });
  expect(told.versions.interviewAnswer).toContain("The hard part: Driving when it snowed.");
});

// biome-ignore format: a table to read
test.each([
  ["I changed the liners and brought the cell count down from 310 to 180.", "Changed the liners and brought the cell count down from 310 to 180."],
  ["The count was up at 310. I changed the lot. By autumn we were at 180.", ""],
  ["I wrote down the pressure on a Saturday.", ""],
  ["ผมเปลี่ยนเป็นถาดเล็ก ทำให้ของเหลือลดลงจากวันละ 18 กิโลกรัม เหลือ 9 กิโลกรัม", "ผมเปลี่ยนเป็นถาดเล็ก ทำให้ของเหลือลดลงจากวันละ 18 กิโลกรัม เหลือ 9 กิโลกรัม"],
])("a line for the résumé has a deed and what came of it, or there is none: %s", (claim, line) => {
  // The first row has deed and outcome in one sentence and loses only its "I". The second spreads
  // them over three sentences and the third has no outcome, so both give an empty line. The Thai
  // claim stays as it is.
  expect(caseTold(claim).versions.resumeBullet).toBe(line);
});

// biome-ignore format: a table to read
test.each([
  [["I logged in on the weekend.", "I moved the backup to a new disk."], "Moved the backup to a new disk: the backup takes 2 hours instead of 31."],
  [["I logged in on the weekend and saw that the backup ran until Monday."], ""],
  [["I logged in on the weekend.", "Then it went to a new disk."], ""],
  [["Ich habe am Wochenende mitgeloggt und gesehen, dass das Backup bis Montag lief."], ""],
])("the line for the résumé joins no earlier step to the outcome: %j", (actions, line) => {
  const told = caseTold("Slow mornings at a dentist.", { actions, result: "The backup takes 2 hours instead of 31." });
  // Capital letters are left out of the comparison.
  expect(told.versions.resumeBullet.toLowerCase()).toBe(line.toLowerCase());
});

test("a deed that was told of a note says as a line, too, whom it speaks of and what came of it", () => {
  const reading = readResume("Noor Haddad\nExperience\nRanger, Feldtakt, 2019 - Present\n- Paths");
  // The note keeps the job it was given, without a `home` set by hand. Filtering before confirming
  // leaves only its card.
  const [note] = cardsOf({ resume: reading, notes: "fog on friday, 2 hours, woman by the wall" }, countedIds())
    .filter(({ source }) => source === "Notes")
    .map(confirmed);
  if (!note) throw new Error("The note is gone.");
  const context = "A walker was lost in the fog.";
  const actions = ["I found her by the wall.", "I walked her down to the road."];
  const facts = factsOf({ reading, cards: [{ ...note, context, actions, result: "She was cold but fine." }] });
  const [work] = worksOf(facts);
  // "her" needs the walker, so the context opens the line. Each deed loses its "I", and the
  // outcome stays a sentence because "She" is not the one who writes. If no work came out, `work
  // &&` gives undefined and the comparison fails.
  expect(work && lineOf(work.statement, "en").text).toBe(
    "A walker was lost in the fog. Found her by the wall. Walked her down to the road. She was cold but fine.",
  );
});

test("the work-model statement says what was entered and lists the rest", () => {
  // Three fields are filled in and the work model itself is not.
  const target = { residence: "Netherlands", sponsorship: "needs", workAuthorization: "student visa until 2027" };
  const { text, omitted } = writeWorkModel(confirmedFacts(MARA, { target }), ENGLISH).content;
  // The text is compared whole, so nothing may be said beyond the three entries. "Netherlands"
  // gets its article, and "needs" becomes a sentence.
  expect(text).toBe(
    "I am based in the Netherlands.\nWork authorization: student visa until 2027.\nI need visa sponsorship.",
  );
  expect(omitted).toContain("Work model");
});
