/*
 * Tests the assistant's actions through a test backend, from the request to the finished wording.
 * The setup at the top level diagnoses one résumé, confirms two of its cards and stores the
 * written page twice, once tied to the résumé and once to none. The tests then send lines as if
 * they stood on that page. The first three groups run on rules alone; the last one switches a
 * played language model on in the shared settings, where it stays, so that group has to come last.
 */
import { afterAll, describe, expect, test, vi } from "vitest";
import type { AssistOp } from "../../../core/contract/assist";
import type { EvidenceCard } from "../../../core/contract/workspace";
import { confirmedFacts } from "../../../core/evidence/testing/facts";
import { writeResume } from "../../../core/writing/resume/resume";
import { proofreader } from "../../heavy/proofreader";
import { modelServer, wording } from "../../model/testing/model-server";
import { readSettings } from "../../settings";
import { addDocument } from "../../store/documents";
import { resumeInWork } from "../../store/resumes";
import { signedInPerson, testBackend } from "../../testing/backend";
import { browserOf } from "../../testing/browser";

/**
 * The first role is still running and the second has ended, which decides between present and past
 * tense in the tests. Words from the bullets, such as “booking”, are used below to find their
 * cards, so a change here can break those lookups.
 */
const RESUME = `Priya Raman
priya.raman@example.dev

Experience
Senior Software Engineer, Cloudberry Systems, Jan 2021 - Present
- Run the billing service for 40 customers
- Review the designs of other teams
Software Engineer, Larkspur Labs, Jul 2017 - Dec 2020
- Built the booking pages
- Cut the build time by 60% by caching packages
- Raised test coverage from 20% to 75%

Skills
Python, SQL, Docker`;

const model = await modelServer("gone");
const backend = await testBackend();
const { database, now, settings } = backend.services;
// Set before the first request, because the spelling rows below need a proofreader in the
// services.
backend.services.proofreader = proofreader;
afterAll(() => {
  model.close();
  // Returned so that the runner waits until the database is closed.
  return database.close();
});

const person = await signedInPerson(backend);
/**
 * Speaks as the person of this file unless another one is given, with that person's access token
 * on an otherwise new browser.
 */
const ask = (action: string, fields: object, by = person) =>
  browserOf(backend).ask(action, fields, by.headers["x-zm-auth"]);

// This request comes first because the cards read on the next line are made from the résumé text.
await ask("ce_diagnose", { cvText: RESUME });
const cards: EvidenceCard[] = (await ask("ce_get_workspace", {})).cards;
/**
 * Takes the first card whose claim holds the word, upper and lower case as written. “booking”
 * finds the card of “Built the booking pages”; an unknown word gives undefined.
 */
const cardOn = (word: string) => cards.find(({ claim }) => claim.includes(word))?.id;
const confirm = (word: string, more = {}) =>
  ask("ce_save_card", { card: { id: cardOn(word), confidence: "confirmed", ...more } });
// This result stands in the card but not in the résumé text. When it turns up in a wording further
// down, it can only have come from the card.
await confirm("booking", { result: "Doubled online bookings in 6 months" });
// A second confirmed card, about other work of the same role. The suggestions below for the
// booking line must not name it.
await confirm("build time");

/**
 * The pattern takes out the two bullets that start with Cut and Raised, so the ended role keeps
 * the booking bullet as its only line. The cards, made from the full text, still know of the other
 * two.
 */
const written = writeResume(confirmedFacts(RESUME.replace(/- (?:Cut|Raised).*\n/g, "")), {
  kind: "ats_resume",
  language: "en",
  today: now(),
});
const keep = async (resumeId: string | null) =>
  (await addDocument(database, person.ownerKey, written, { resumeId }, now())).id;
/**
 * The same page is stored twice. This one belongs to the résumé in work and so has its cards as
 * evidence; the next belongs to no résumé and has none.
 */
const ofEvidence = await keep(await resumeInWork(database, person.ownerKey));
const ofBuilder = await keep(null);

/**
 * Paths count from 0: were experience the section at index 1, the first bullet of the ended role
 * would be sections.1.items.1.lines.0. The index is looked up, so the tests do not depend on where
 * the section stands.
 */
const roles = `sections.${written.content.doc.sections.findIndex(({ role }) => role === "experience")}.items`;
const [RUNNING, OVER] = [`${roles}.0.lines.0`, `${roles}.1.lines.0`];

/**
 * Unless told otherwise, a line is sent as the first bullet of the ended role with nothing marked.
 * The text need not be what is stored there, since the sent words are the ones that get reworded.
 * Fields in `more` come last and so replace the defaults.
 */
const assist = (op: AssistOp, fieldText: string, more: object = {}) =>
  ask("ce_assist_text", { deliverableId: ofEvidence, path: OVER, selectedText: "", op, fieldText, ...more });

describe("by rules", { timeout: 60_000 }, () => {
  // biome-ignore format: a table to read
  test.each<[AssistOp, string, string]>([
    ["fix", "Acheived a 15% increse in custmer satisfaction", "Achieved a 15% increase in customer satisfaction"],
    ["fix", "Developped a internal tool for for 5 persons", "Developed an internal tool for 5 people"],
    ["fix", "responsible for manage the shop ,the till", "Responsible for managing the shop, the till"],
    ["fix", "Kundenbetreung und bearbeitung von Anfragen mit 8 Mitarbeiter", "Kundenbetreuung und Bearbeitung von Anfragen mit 8 Mitarbeitern"],
    ["fix", "มีประสพการณ์ดูแลเว็ปไซต์", "มีประสบการณ์ดูแลเว็บไซต์"],
    ["shorter", "Successfully managed a very busy desk with a total of 9 staff", "Managed a busy desk with 9 staff"],
    ["shorter", "Ich war für die Betreuung von insgesamt 40 Kunden zuständig.", "Betreuung von 40 Kunden."],
    ["stronger", "Dealt with complaints and made sure orders left", "Handled complaints and made sure orders left"],
    ["stronger", "Moved billing to AWS, resulting in a 20% reduction in costs", "Reduced costs by 20% by moving billing to AWS"],
    ["stronger", "Durchführung von Reparaturen an Maschinen", "Maschinen repariert"],
    ["stronger", "Betreuung und Förderung der Kinder in der Gruppe", "Kinder in der Gruppe betreut und gefördert"],
    ["stronger", "Wartung von Geräten, Reinigung der Halle", "Geräte gewartet und Halle gereinigt"],
    ["stronger", "Answering phones and booking appointments", "Answered phones and booked appointments"],
    ["stronger", "Ich konnte den Umsatz um 15 % steigern", "Umsatz um 15 % gesteigert"],
    ["stronger", "Ich habe Kollegen eingearbeitet und Pläne erstellt", "Kollegen eingearbeitet und Pläne erstellt"],
    ["stronger", "Driving trams and repairing doors", "Drove trams and repaired doors"],
    ["stronger", "Tasked with the supervision of a crew and the repair of lifts", "Supervised a crew and repaired lifts"],
    ["stronger", "Taking orders, serving food, cleaning tables", "Took orders, served food, cleaned tables"],
    ["stronger", "By moving the shelves I was able to cut waste by 15%", "Cut waste by 15% by moving the shelves"],
    ["stronger", "Ich habe in der Küche geholfen, wenn viel los war", "In der Küche geholfen, wenn viel los war"],
    ["stronger", "Looking after the hall, small repairs, opening and closing", "Looked after the hall: small repairs, opening and closing"],
    ["stronger", "Cash handling, stock control and customer service", "Handled cash, controlled stock and served customers"],
    ["stronger", "Kundenberatung am Telefon", "Kunden am Telefon beraten"],
    ["stronger", "Tasks included loading and unloading lorries and keeping the yard tidy", "Loaded and unloaded lorries and kept the yard tidy"],
    ["stronger", "ดิฉันได้รับมอบหมายให้ดูแลร้านสาขาใหม่", "ดูแลร้านสาขาใหม่"],
    [
      "plainer",
      "Was part of the team that moved the library to its new building, which took three weeks and meant packing 40,000 books into boxes in their order",
      "Was part of the team that moved the library to its new building. This took three weeks and meant packing 40,000 books into boxes in their order",
    ],
    ["plainer", "Utilised Excel to spearhead a review prior to the audit", "Used Excel to lead a review before the audit"],
    ["plainer", "Evaluierung sämtlicher Lieferanten", "Bewertung aller Lieferanten"],
    ["plainer", "Responsible for repairing bikes", "Repaired bikes"],
    [
      "rewrite",
      "Duties included greeting visitors, answering phones, emails and various admin tasks",
      "Greeted visitors, answered phones and emails and did various admin tasks",
    ],
    ["rewrite", "Preparation of food and supervising kitchen staff", "Prepared food and supervised kitchen staff"],
    ["rewrite", "Was checking tickets and helping people and selling maps", "Checked tickets, helped people and sold maps"],
    ["rewrite", "Assisted with tests and was responsible for keeping the lab clean", "Assisted with tests and kept the lab clean"],
    ["rewrite", "Behandlung von Patienten mit verschiedenen Krankheitsbildern", "Patienten mit verschiedenen Krankheitsbildern behandelt"],
    ["rewrite", "Beratung der Angehörigen und Pflege von Gräbern", "Angehörige beraten und Gräber gepflegt"],
    ["rewrite", "Gäste bedienen, Tische und Theke eindecken", "Gäste bedient, Tische und Theke eingedeckt"],
    ["stronger", "Kochen und Küche sauber halten", "Gekocht und Küche sauber gehalten"],
    ["stronger", "Washing and ironing", "Washed and ironed"],
    ["rewrite", "Testing of brakes, and other tasks as required", "Tested brakes"],
    ["rewrite", "Reparatur verschiedener Geräte im Haus", "Verschiedene Geräte im Haus repariert"],
    ["rewrite", "Assisted in the organisaton of various events", "Helped organise various events"],
  ])("%s: %s", async (op, line, fieldText) => {
    // The rows expect past tense where a verb is changed, as the default path lies in a role that
    // has ended: “Answering phones” becomes “Answered phones”. No figure may be reported as
    // removed, because the rules invent none.
    expect(await assist(op, line)).toMatchObject({ unchanged: false, fieldText, removedFigures: 0 });
  });

  // Lines that are to stay as they are, each with a pattern for the reason given. An unknown word
  // is listed and not changed, and a doubtful one gets a question: Kesel is answered with
  // “Kessel?” and left in place.
  test.each<[AssistOp, string, RegExp]>([
    ["fix", "Optimised the colour programme at Recieva with kubectl, magento and a runbook", /dictionary.*kubectl/],
    ["fix", "Grosse Massnahmen zur Befundung an drei Tagen bei Hartung", /No typo/],
    ["fix", "Tracked the hours on the site in calendr", /dictionary.*calendr/],
    ["fix", "Reinigung der Kesel und Pumpen", /Kesel \(Kessel\?\)/],
    ["fix", "Sehr passend", /No typo/],
    ["fix", "Gestionar reservas y facturas", /No typo/],
    ["fix", "Built the streamlit app", /dictionary.*streamlit/],
    ["rewrite", "Duties included preparation of food, ordering, hygiene and supervision of staff", /only you know/],
    ["rewrite", "Pflege kranker Angehöriger im Heim", /None of the rewordings/],
    ["rewrite", "Helping the teacher and helping children who need it", /None of the rewordings/],
    ["stronger", "Pakete, die Kunden nicht öffnen können", /No stronger wording/],
    ["stronger", "Dealt with suppliers", /No stronger wording/],
    ["plainer", "Bearbeitung sämtlicher anfallender Aufgaben", /only replaces jargon/],
    ["shorter", "Served up to 90 guests in various roles with very good Thai", /only takes out stock phrases/],
    ["stronger", "Helped the team move, cutting costs by 20%", /No stronger wording/],
    [
      "stronger",
      "Provided support to 9 clients and training to staff after a big deal with Audi",
      /No stronger wording/,
    ],
    ["stronger", "Worked on Magic Pocket", /only you know/],
    ["stronger", "Greeting guests, answering phones, post, flowers", /No stronger wording/],
    ["stronger", "Reinigung von Büros und Gartenarbeit", /No stronger wording/],
    ["shorter", "Fahren von verschiedenen Touren in Tirol", /only takes out stock phrases/],
    ["plainer", "Modelled a leveraged buyout and its leverage ratio", /only replaces jargon/],
  ])("%s says why it leaves: %s", async (op, line, why) => {
    // Checking the note as well tells a line that was left on purpose from one left for some other
    // reason.
    expect(await assist(op, line)).toMatchObject({ unchanged: true, note: expect.stringMatching(why) });
  });

  test("a line's place decides: a running role is told in the present, and a name is left alone", async () => {
    const line = "Responsible for reviewing the releases";
    // The same kind of line gives “Reviewed” in an ended role. Only the path differs here, so the
    // path alone has to bring about the present tense.
    expect(await assist("rewrite", line, { path: RUNNING })).toMatchObject({ fieldText: "Review the releases" });
    expect(await assist("stronger", "Reinigung von Zügen", { path: RUNNING })).toMatchObject({
      fieldText: "Züge reinigen",
    });
    expect(await assist("fix", "Sofware Enginer", { path: `${roles}.0.title` })).toMatchObject({
      fieldText: "Software Engineer",
    });
    // The title above is corrected, but the same misspelling in the employer's field stays, as it
    // may be part of a name. With uiLang set to de the note has to be in German, hence “Namen”.
    expect(await assist("fix", "Sofware Haus", { path: `${roles}.0.org`, uiLang: "de" })).toMatchObject({
      unchanged: true,
      note: expect.stringContaining("Namen"),
    });
  });

  test("a confirmed fact about the same work goes into the line, once", async () => {
    // Word for word the result that was confirmed on the booking card, so that the page built
    // below shows that very fact.
    const result = "Doubled online bookings in 6 months";
    // The sent line does not hold the result. It is joined on with “and”, and its first letter
    // becomes small.
    expect(await assist("rewrite", "Responsible for building the booking pages")).toMatchObject({
      fieldText: "Built the booking pages and doubled online bookings in 6 months",
      note: expect.stringContaining("you confirmed"),
    });
    // The document is cloned deeply because a line is pushed into it next. A plain spread would
    // share the sections with `written` and change that one too.
    const shown = { ...written, content: { ...written.content, doc: structuredClone(written.content.doc) } };
    // The leading comma skips the running role and takes the second entry, which is the ended one.
    const [, item] = shown.content.doc.sections.flatMap((one) => (one.type === "entries" ? one.items : []));
    item?.lines.push(result);
    const resumeId = await resumeInWork(database, person.ownerKey);
    const { id } = await addDocument(database, person.ownerKey, shown, { resumeId }, now());
    // Same résumé and same cards as before, but this page already shows the result on a line of
    // its own. Adding it again would say it twice, so the line stays and the note tells why.
    expect(await assist("stronger", "Built the booking pages", { deliverableId: id })).toMatchObject({
      unchanged: true,
      note: expect.stringContaining("line of its own"),
    });
  });

  test("marked words change, and nothing around them", async () => {
    const line = "Successfully built an extremely busy shop and tested the sofware and the databse";
    const marked = async (op: AssistOp, selectedText: string) => assist(op, line, { selectedText });
    // The line break in the marked words still matches the blank in the line. Only the marked typo
    // is corrected; “databse” at the end has to stay wrong.
    expect((await marked("fix", "the\nsofware")).fieldText).toBe(line.replace("sofware", "software"));
    // One letter outside the mark changes: with the first word gone, “built” begins the line and
    // gets a capital.
    expect((await marked("shorter", "Successfully")).fieldText).toBe(line.replace("Successfully b", "B"));
    expect(await marked("rewrite", "shop and tested")).toMatchObject({ unchanged: true });
    // “the” stands twice in this line, so it is unclear which one is meant, and the request is
    // refused.
    expect(await marked("fix", "the")).toMatchObject({ status: 422 });
    const listed = "Responsible for managing the shop and hiring staff";
    // “Responsible for” governs “hiring” as well. Changing the marked half alone would give
    // “Managed the shop and hiring staff”, so nothing changes.
    expect(await assist("stronger", listed, { selectedText: "Responsible for managing" })).toMatchObject({
      unchanged: true,
    });
  });

  test("a field of endless lines, which would keep everybody waiting, is refused", async () => {
    // 3,000 breaks make 3,001 lines, far above the limit of 100, and the refusal comes before any
    // rule runs.
    expect(await assist("rewrite", "a\n".repeat(3_000))).toMatchObject({
      error: expect.stringContaining("many lines"),
    });
  });

  test.each<[string, object]>([
    ["Please make it a bit shorter", { fieldText: "Built the pages to sell tours" }],
    ["present tense", { fieldText: "Build the pages in order to sell tours" }],
    ["replace “the pages” with “the site”", { fieldText: "Built the site in order to sell tours" }],
    ["Could you use the word made instead of built?", { fieldText: "Made the pages in order to sell tours" }],
    ["use make instead of build", { fieldText: "Made the pages in order to sell tours" }],
    ["nimm trips statt tours", { fieldText: "Built the pages in order to sell trips" }],
    ["It is too wordy", { fieldText: "Built the pages to sell tours" }],
    ["write it in German", { status: 422 }],
    ["remove in order to sell tours", { fieldText: "Built the pages" }],
    ["replace tours with $9M of tours", { unchanged: true }],
    ["make it shorter and mention Python", { status: 422, error: expect.stringContaining("No language model") }],
    ["don't make it shorter", { status: 422 }],
  ])("the instruction %s", async (instruction, reply) => {
    // No model is set up yet, so these wishes are met by rules or not at all. A replaced word
    // keeps its form: “use make instead of build” turns “Built” into “Made”. A wish that can be
    // met only in part, shorter and with Python, is refused as a whole, and “don't make it
    // shorter” is not taken for its opposite.
    expect(await assist("custom", "Built the pages in order to sell tours", { instruction })).toMatchObject(reply);
  });
});

describe("requests that only the line's owner can make", { timeout: 60_000 }, () => {
  // Unlike the rules alone, the owner may change facts, such as a 6 into an 8. What is taken out
  // goes with the words that hang on it: without 12%, “by” goes too, and without vans, “cars, vans
  // and bikes” becomes “cars and bikes”.
  test.each<[string, string, string]>([
    ["Increased sales by 12% through window displays", "remove 12%", "Increased sales through window displays"],
    ["Responsible for the stock in two shops", "remove responsible", "Managed the stock in two shops"],
    ["Mithilfe beim Umbau der Filiale in Aarau", "streiche Aarau", "Mithilfe beim Umbau der Filiale"],
    ["Sold cars, vans and bikes", "leave out vans", "Sold cars and bikes"],
    ["Sold cars, vans and bikes to firms", "take out bikes, never did those", "Sold cars and vans to firms"],
    ["Was responsible for the feeding of the calves", "cant this be said with a verb", "Fed the calves"],
    ["Looked after people in there own homes", "is there a mistake in this?", "Looked after people in their own homes"],
    ["Verantwortlich für die Reinigung der Räume", "bitte nicht so steif", "Räume gereinigt"],
    [
      "Ich habe im Laden Kunden beraten und Sträuße gebunden",
      "ohne ich",
      "Im Laden Kunden beraten und Sträuße gebunden",
    ],
    ["Kellner in einem Café in Leipzig", "nimm Kellnerin statt Kellner", "Kellnerin in einem Café in Leipzig"],
    ["Managed a team of 6 in the kitchen", "replace 6 with 8", "Managed a team of 8 in the kitchen"],
    ["Managed a team of 6 in the kitchen", "it was 8 people not 6", "Managed a team of 8 in the kitchen"],
    ["I look after the garden of a hotel", "past tense", "Looked after the garden of a hotel"],
    ["Clean offices and wash windows", "past tense", "Cleaned offices and washed windows"],
    ["I drive a van and I deliver parcels", "write it without I", "Drive a van and deliver parcels"],
    ["Organized color samples for a theater", "UK English please", "Organised colour samples for a theatre"],
    ["Große Maßnahmen geplant", "schweizer Schreibweise", "Grosse Massnahmen geplant"],
    ["Repaired bikes for 3 years", "5 years not 3", "Repaired bikes for 5 years"],
    ["Verkauf von Schuhen", "Stiefel statt Schuhe", "Verkauf von Stiefeln"],
    ["ขายเสื้อผ้าและรองเท้า", "ตัดรองเท้าออก", "ขายเสื้อผ้า"],
    ["ดิฉันดูแลสวนและตัดหญ้า", "ไม่เอาคำว่าดิฉันค่ะ ดูไม่ดี", "ดูแลสวนและตัดหญ้า"],
    ["Fed horses, ponies and goats", "get the goats out of there, that was my sister", "Fed horses and ponies"],
    ["Bäder gefliest und Küchen montiert", "lass das mit den Küchen weg", "Bäder gefliest"],
    ["Verantwortlich für die Reinigung der Boote", "kürzer, passt nicht auf die Seite", "Reinigung der Boote"],
    ["Verkäuferin in der Gemüseabteilung", "war die Käseabteilung", "Verkäuferin in der Käseabteilung"],
    ["Sold tickets, popcorn and programmes", "popcorn first pls", "Sold popcorn, tickets and programmes"],
    ["Ferry hand, 2014–2018", "I left in 2019", "Ferry hand, 2014–2019"],
    ["Cleaned buses", "mention that I trained two drivers", "Cleaned buses and trained two drivers"],
  ])("%s: %s", async (line, instruction, fieldText) => {
    expect(await assist("custom", line, { instruction })).toMatchObject({ fieldText });
  });

  // Wishes whose plain result would be broken or untrue. Taking 12% out of “Cut 12% of the costs”
  // leaves “Cut of the costs”, and without bikes the place “at home” would be what was repaired.
  test.each([
    ["Cut 12% of the costs", "remove 12%"],
    ["Repaired bikes at home", "remove bikes"],
    ["Kunden beraten", "streiche Kunden"],
    ["Taught chess to children", "not so short"],
    ["Cut costs by 12% of the budget", "remove 12%"],
    ["Manage staff and stock levels", "past tense"],
    ["Repaired bikes", "add a number"],
    ["Helped the vet with operations", "add that I did the operations"],
    ["Cleaned trains in order to help", "shorter, and mention Python"],
  ])("%s stays rather than come to say something else: %s", async (line, instruction) => {
    // Status and note are left open; what counts is that no new text comes back.
    expect(await assist("custom", line, { instruction })).not.toHaveProperty("fieldText");
  });
});

describe("suggestions", { timeout: 60_000 }, () => {
  // The empty mark stands before the spread, so a passage may bring its own.
  const suggest = (deliverableId: string, passages: object[], by = person) =>
    ask("ce_assist_rewrite", { deliverableId, passages: passages.map((one) => ({ selectedText: "", ...one })) }, by);
  const booking = { path: OVER, fieldText: "Successfully built the booking pages" };

  test("draw on the confirmed card of the line's own work, and name it", async () => {
    const review = { path: `${roles}.0.lines.1`, fieldText: "Review the designs of other teams" };
    // The last passage has a path but no text. Sent alone it would be refused; among several it
    // gets an answer without options and does not fail the other two.
    const { groups, dropped } = await suggest(ofEvidence, [booking, review, { path: "sections.9.items.0" }]);
    // The wording with the confirmed result comes first and names its card. The plain wording
    // follows with empty evidence, since it claims nothing beyond the line.
    expect(groups[0].options).toMatchObject([
      {
        text: "Built the booking pages and doubled online bookings in 6 months",
        evidence: [{ id: cardOn("booking") }],
      },
      { text: "Built the booking pages", evidence: [] },
    ]);
    expect(groups.slice(1)).toMatchObject([{ path: review.path, options: [] }, { options: [] }]);
    // The line without options had nothing to reword. This is not the same as a suggestion that
    // was withheld, which would set the flag.
    expect(dropped).toBe(false);
  });

  test("a draft has the evidence in work; a builder's résumé and a stranger have only the wording", async () => {
    const optionsOf = async (id: string, by = person) => (await suggest(id, [booking], by)).groups[0].options;
    const wordingOnly = [{ text: "Built the booking pages", evidence: [] }];
    // “draft” is the id of no stored document, so the evidence in work is used, and that includes
    // the booking card.
    expect((await optionsOf("draft"))[0].evidence).toMatchObject([{ id: cardOn("booking") }]);
    expect(await optionsOf(ofBuilder)).toMatchObject(wordingOnly);
    // The newcomer sends the id of somebody else's document. It is not found under their own key
    // and counts as a draft of theirs, and as they have no cards, none of this person's evidence
    // shows.
    expect(await optionsOf(ofEvidence, await signedInPerson(backend))).toMatchObject(wordingOnly);
  });
});

describe("with a model", { timeout: 60_000 }, () => {
  const LINE = "Helped with moving 3 shops online";
  // What the rules make of the line above. When it comes back in a test below, the model's wording
  // was turned down or did not arrive.
  const BY_RULES = "Helped move 3 shops online";
  function says(text: string) {
    // Changes the settings object that the backend already holds, so the model is on from the next
    // request. Nothing here takes it out again.
    Object.assign(settings, { model: readSettings(model.settings).model });
    // The first function gives the same fixed wording whatever is asked. The second returns “Led”
    // only for a wording that starts with it, which the row on the larger claim relies on.
    model.plays = wording(
      () => text,
      (worded) => (/^Led/.test(worded) ? "Led" : ""),
    );
  }

  test.each<[string, string, string, number]>([
    ["a true wording is taken", "Helped bring 3 shops online", "Helped bring 3 shops online", 0],
    [
      "an invented result is cut off",
      "Helped bring 3 shops online, lifting sales by 33% in 9 weeks",
      "Helped bring 3 shops online",
      2,
    ],
    ["an invented figure", "Helped bring 3 shops and 17 stalls online", BY_RULES, 1],
    ["another line's figure", "Helped bring 3 shops online for 40 customers", BY_RULES, 0],
    ["a lost figure", "Helped bring shops online", BY_RULES, 0],
    ["an invented skill", "Helped bring 3 shops online with Kubernetes", BY_RULES, 0],
    ["a larger claim", "Led the move of 3 shops online", BY_RULES, 0],
  ])("%s", async (_, said, fieldText, removedFigures) => {
    says(said);
    // The last column counts invented figures: 33% and 9 weeks make 2, the 17 stalls make 1. The
    // 40 customers do stand in the résumé, but on another line, so the wording is turned down with
    // a count of 0. Where the invention can be cut off the end, the rest of the model's wording is
    // kept; otherwise the wording by rules comes back.
    expect(await assist("stronger", LINE)).toMatchObject({ fieldText, removedFigures });
  });

  test("what is cut off an invention takes no fact of the line with it", async () => {
    const line =
      "Prepared, cleaned and stocked theatres for planned and urgent knee, hip and spine surgery; counted swabs";
    // The invented 400 sits inside a true part, “counted swabs”. Cutting that part off would lose
    // a fact of the line, so the line has to stay whole.
    says(line.replace("counted", "counted 400"));
    expect(await assist("plainer", line)).toMatchObject({ unchanged: true });
  });

  test("a free instruction is followed, for the marked words only", async () => {
    // The model answers with the marked words only. “Helped with moving” stays as it was, although
    // the rules would change it, which shows that the rest of the line is not touched.
    says("3 stores");
    expect(await assist("custom", LINE, { instruction: "sound American", selectedText: "3 shops" })).toMatchObject({
      fieldText: "Helped with moving 3 stores online",
    });
  });

  test("a lying suggestion is withheld, and that is told", async () => {
    says("Reviewed 250 designs at Google");
    const passages = [{ path: RUNNING, selectedText: "", fieldText: "Review the designs of other teams" }];
    // The figure and the employer are found nowhere in the résumé. The rules have nothing to offer
    // for this line either, so the list is empty and only the flag tells that something was held
    // back.
    expect(await ask("ce_assist_rewrite", { deliverableId: ofEvidence, passages })).toMatchObject({
      groups: [{ options: [] }],
      dropped: true,
    });
  });

  test.each(["slow", "broken", "gone"] as const)(
    "when it is %s the rules answer, or say that they cannot",
    async (part) => {
      // Called for the settings, which it points at the model server. It also sets a wording, so
      // the failing part has to be set after it.
      says("");
      model.plays = part;
      // The real function is kept before the spy takes its place; called by name inside the mock,
      // it would call the mock again without end.
      const { timeout } = AbortSignal;
      // Whatever time limit is asked for becomes 100 ms, so the slow model is given up on quickly
      // instead of holding the test for the full limit.
      const hurry = vi.spyOn(AbortSignal, "timeout").mockImplementation(() => timeout.call(AbortSignal, 100));
      expect(await assist("stronger", LINE)).toMatchObject({ fieldText: BY_RULES });
      // There is no rule for this free wish, so nothing can stand in for the model and the reply
      // has to say that it did not answer.
      expect(await assist("custom", LINE, { instruction: "sound American" })).toMatchObject({
        error: expect.stringContaining("did not answer"),
      });
      hurry.mockRestore();
    },
  );
});
