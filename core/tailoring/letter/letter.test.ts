/*
 * Checks, from a résumé and an advert given as plain text, what an application letter says and
 * what it leaves out. In most tests the two become a material, the plan of that material yields
 * the questions, an answer to one of them becomes an improvement, and tailoring turns the lot into
 * the document that the letter is written from. Expectations then compare the opening, body and
 * closing, and sometimes the tailored résumé as well, because an answer can change both. A few
 * tests skip the letter and call the search for papers or the German heading directly. The tests
 * share constants and one helper but no changing state, so they can run in any order.
 */
import { expect, test } from "vitest";
import { TODAY } from "../../writing/testing/people";
import { entriesIn, plainTextOf } from "../document";
import { planOf } from "../plan";
import { answered, materialFor, tailored } from "../testing/material";
import { jobOf } from "../testing/postings";
import { WORDS } from "../words/all";
import { GERMAN } from "./german";
import { type Application, writeLetter } from "./letter";
import { papersAsked } from "./papers";

/**
 * Matches a whole bullet that closes with a span of years in brackets, such as “• Bus Driver,
 * Kestrel (2019 – Present)”, with the line break before it. The start may carry a month, as in
 * 03/2019, and the end may be a year or the English, German or Thai word for now. A paper that
 * closes with such a span matches too, so a test about one has to look at the unstripped text.
 */
const POST = /\n• [^\n]*\((?:\d\d\/)?\d{4} – (?:Present|heute|ปัจจุบัน|\d{4})\)/g;

/** Without the posts that its list begins with. */
function letterOf(application: Application) {
  const { body, ...letter } = writeLetter(application);
  return { ...letter, body: body.map((text) => text.replace(POST, "")).filter((text) => !text.endsWith(":")) };
}

// The rows differ in how much of the typed text is wrapping. In the first, the “Yes:” and the
// quotation marks fall away and what they enclose is told; in the others nothing is cut, not even
// “No first aid yet”, since a gain follows it in the same sentence.
test.each([
  ["Yes: “Run the fire drill for all buses”", "Run the fire drill for all buses"],
  ["I run the fire drill for all buses", "I run the fire drill for all buses"],
  ["No first aid yet, but I run the fire drill", "No first aid yet, but I run the fire drill"],
  [
    "The training course would be fine, I would like to do it",
    "The training course would be fine, I would like to do it",
  ],
])(
  "what somebody told when they were asked is told whole and as no order, beside what their resume says best: %s",
  (typed, told) => {
    // The second point answers nothing in the advert, so it shows whether the letter fills up with
    // whatever is left over.
    const driver = `Sam Vale\nExperience\nBus Driver, Kestrel   2019 – Present
• Drive 71 seats, 3 routes\n• Wash the bus every evening`;
    const job = jobOf("Bus Driver", "Alder", "Your tasks:\n- Teach evacuation in a classroom");
    // The question comes from a plan made before there is an answer, because an improvement pairs
    // the exact wording of a question with what was typed. The material is then built a second
    // time with that improvement in it.
    const [asked = ""] = planOf(materialFor(driver, job)).questions;
    const improvements = [answered(asked, typed)];
    const { doc, copy } = tailored(materialFor(driver, job, { improvements }));
    const { body } = letterOf({ doc, job, today: TODAY, improvements, answers: copy.content.answers });
    // Comparing the whole body also proves an absence: washing the bus is in the résumé but must
    // not turn up as a third point.
    expect(body).toEqual([`What I bring to the role:\n• Drive 71 seats, 3 routes\n• ${told}`]);
  },
);

test("whoever tells it in several sentences has written a paragraph, what they lack included", () => {
  const driver = `Sam Vale\nExperience\nBus Driver, Kestrel   2019 – Present\n• Drive 71 seats, 3 routes\n• Wash the bus`;
  const job = jobOf("Bus Driver", "Alder", "Your tasks:\n- Teach evacuation in a classroom");
  const [asked = ""] = planOf(materialFor(driver, job)).questions;
  // Two full sentences, the second of which admits a gap. The pair tells apart an answer that is
  // written as prose from one that can serve as a bullet.
  const typed = "I ran the drill for all buses. I have not driven a coach yet.";
  const improvements = [answered(asked, typed)];
  const { doc, copy } = tailored(materialFor(driver, job, { improvements }));
  const { body, closing } = letterOf({ doc, job, today: TODAY, improvements, answers: copy.content.answers });
  expect(body).toEqual(["What I bring to the role:\n• Drive 71 seats, 3 routes"]);
  // The typed text opens the closing part unchanged, gap included, because cutting a sentence out
  // of somebody's own paragraph would alter what they said. The body above keeps the résumé's best
  // point and repeats nothing of it.
  expect(closing[0]).toBe(typed);
});

test("what somebody told stands beside a line that says more, and not beside one that says the same", () => {
  const duties = "Marble worktops cut and fitted, slabs ordered, kitchens priced for builders, helpers trained";
  // The two points are treated differently on purpose. The long one mentions helpers trained among
  // much else, so it still adds something next to the answer; the short one says nothing beyond
  // training helpers and has to give way.
  const mason = `Sam Vale\nExperience\nStonemason, Kestrel   2019 – Present\n• ${duties}\n• Train helpers on polishing
Skills\nPolishing`;
  const job = jobOf("Stonemason", "Alder", "Your tasks:\n- Train apprentices\n- Cut marble worktops");
  const [asked = ""] = planOf(materialFor(mason, job)).questions;
  const improvements = [answered(asked, "Trained 4 helpers, one runs a yard now")];
  const { doc, copy } = tailored(materialFor(mason, job, { improvements }));
  const { body } = letterOf({ doc, job, today: TODAY, improvements, answers: copy.content.answers });
  expect(body).toEqual([`What I bring to the role:\n• ${duties}\n• Trained 4 helpers, one runs a yard now`]);
  // Looks at the résumé and not the letter: the weaker line is replaced in the tailored document
  // itself, so the two papers tell the same story.
  expect(plainTextOf(doc)).not.toContain("Train helpers on polishing");
});

test("what somebody does today and the paper that is asked for stay beside an answer that only touches them", () => {
  const joiner = `Eva Roth\nBerufserfahrung\nTischlerin, Kestrel   2019 – heute
• Küchen nach Plan fertigen und beim Kunden montieren. Zuschnitt und Oberfläche. CNC bedienen.
Zertifikate\nMaschinenkurs für Schichtleiter (2024)`;
  const job = jobOf("Tischler", "Alder", "Ihr Profil:\n- CNC bedienen\n- Nachweis Maschinenkurs");
  const [asked = ""] = planOf(materialFor(joiner, job)).questions;
  // The answer shares “CNC” with the point on current work and “Schichtleiter” with the title of
  // the course. A comparison by shared words alone would take both for repetitions and drop them,
  // though neither says the same as the answer.
  const improvements = [answered(asked, "CNC bediene ich zwei Tage, im Sommer als Schichtleiter")];
  const { doc, copy } = tailored(materialFor(joiner, job, { improvements }));
  const { body } = letterOf({ doc, job, today: TODAY, improvements, answers: copy.content.answers });
  expect(body[0]).toContain("Küchen nach Plan");
  expect(body[0]).toContain("Maschinenkurs für Schichtleiter");
});

// Both rows answer one question with several lines, two in the first and three in the second, to
// see that a longer answer still does not push out the line on chain hoists.
test.each([
  [["Led 3 riggers on the harbour festival", "Cut the get-in from 9 to 6 hours (rigging log)"]],
  [["Led 3 riggers on the harbour festival", "Cut the get-in from 9 to 6 hours (rigging log)", "Wrote 2 risk plans"]],
])(
  "the line that names the post's own work stays beside what somebody told, and a mere filler does not: %j",
  (told) => {
    const rigger = `Kim Vale\nExperience\nTheatre Rigger, Kestrel   2019 – Present
• Hang and load-test chain hoists for touring shows\n• Unload the van\nShelf Stacker, Alder Foods   2016 – 2019\n• Three nights a week besides college`;
    const job = jobOf(
      "Rigger",
      "Rowan Hall",
      "Your tasks:\n- Hang and inspect chain hoists for touring shows\n- Keep the rigging log",
    );
    const [asked = ""] = planOf(materialFor(rigger, job)).questions;
    // The lines go in as one answer separated by line breaks, and each is expected back as a
    // bullet of its own.
    const improvements = [answered(asked, told.join("\n"))];
    const { doc, copy } = tailored(materialFor(rigger, job, { improvements }));
    const { body } = letterOf({ doc, job, today: TODAY, improvements, answers: copy.content.answers });
    // Splitting leaves the heading at index 0, so the slice looks at up to five bullets. That is
    // wider than the three or four expected, which means that a filler such as “Unload the van”
    // following them would make the comparison fail.
    expect(body[0]?.split("\n• ").slice(1, 6)).toEqual(["Hang and load-test chain hoists for touring shows", ...told]);
  },
);

test("a shop of one's own is work, and a will is said in the advert's own words", () => {
  const florist = `Eva Roth\nMühlgasse 3, 04668 Grimma\nBerufserfahrung
Selbständig mit eigenem Blumengeschäft, Grimma   2009 – 2025\n• Trauerfloristik und Hochzeiten`;
  const asked = "Bobath-Kurs oder die Bereitschaft, ihn zu absolvieren";
  // The advert offers a choice between having the course and being willing to take it, and it
  // refers back to the course with the pronoun “ihn”.
  const job = jobOf("Floristin", "Elbe AG", `Ihr Profil\n- ${asked}`);
  // The question is built from the German wording for willingness and not read from the plan, so
  // the test fixes which kind of question was answered.
  const improvements = [answered(WORDS.de.question(asked, "willing"), "Ja, den mache ich gern.")];
  const { doc } = tailored(materialFor(florist, job, { improvements }));
  // Calls the writer directly, because the line under test ends in “(2009 – 2025)” and the helper
  // would strip it as a post.
  const { body, closing } = writeLetter({ doc, job, today: TODAY, improvements });
  expect(body[0]).toContain("\n• Selbständig mit eigenem Blumengeschäft, Grimma (2009 – 2025)");
  // The pronoun in “ihn zu absolvieren” would point at nothing in the letter, so the sentence has
  // to put “den Bobath-Kurs” in its place. The typed “Ja, den mache ich gern” is not quoted, for
  // the same reason.
  expect(closing[0]).toBe("Ich bin gern bereit, den Bobath-Kurs zu absolvieren.");
});

test("a course that the advert itself names is agreed to in its words", () => {
  const clerk =
    "Eva Roth\nBerufserfahrung\nSachbearbeiterin, Kestrel GmbH   2019 – heute\n• Bearbeite 30 Anträge am Tag und berate am Schalter";
  // Here the part about willingness names its own course, so that phrase must be used and not the
  // qualification before the “oder”.
  const asked = "Befähigung als Bestatterin oder die Bereitschaft, den zweiwöchigen Lehrgang in Kassel zu absolvieren";
  const job = jobOf(
    "Sachbearbeiterin",
    "Stadt Lahr",
    `Ihr Profil\n- ${asked}\nIf you need an accommodation, please let us know.`,
  );
  // The last line of the advert contains “need” but speaks to applicants about the procedure. It
  // must not be mistaken for a demand and come back as a question.
  expect(planOf(materialFor(clerk, job)).questions.join()).not.toContain("accommodation");
  const improvements = [answered(WORDS.de.question(asked, "willing"), "Ja, den würde ich gerne machen.")];
  // The document is tailored without the answer, which reaches the letter through its own
  // argument. The willingness has to come from there.
  const { closing } = letterOf({ doc: tailored(materialFor(clerk, job)).doc, job, today: TODAY, improvements });
  expect(closing[0]).toBe("Ich bin gern bereit, den zweiwöchigen Lehrgang in Kassel zu absolvieren.");
});

// A bare yes leaves the demand standing alone, a yes with a detail puts the detail behind it after
// a colon and without its full stop, and a no leaves no trace.
test.each([
  ["Ja", "• Einwandfreier Leumund"],
  ["Ja, im Register ist nichts.", "• Einwandfreier Leumund: im Register ist nichts"],
  ["Nein", ""],
])("a clean record that was asked for stands among what somebody brings: %s", (answer, told) => {
  const clerk =
    "Eva Roth\nBerufserfahrung\nKassiererin, Kestrel AG   2019 – heute\n• Betreue 30 Leute am Tag an der Kasse";
  const asked = "Einwandfreier Leumund";
  const job = jobOf("Kassiererin", "Alder AG", `Ihre Aufgaben\n- Kasse betreuen\nIhr Profil\n- ${asked}`);
  const improvements = [answered(WORDS.de.question(asked, "held"), answer)];
  const { doc } = tailored(materialFor(clerk, job, { improvements }));
  const { body, closing } = letterOf({ doc, job, today: TODAY, improvements });
  // The line break belongs to the optional part: with nothing to tell, the expected text ends
  // after the point about the till, with no empty line or bullet behind it.
  expect(body).toEqual([`Das spricht für mich:\n• Betreue 30 Leute am Tag an der Kasse${told && `\n${told}`}`]);
  // The record must not be told a second time in the closing, nor may the “Nein” surface there.
  expect(closing.join("\n")).not.toContain("Leumund");
});

test("the letter says why somebody wants the job, in their own words, unless the advert asks for something else", () => {
  const driver = "Sam Vale\nExperience\nBus Driver, Kestrel   2019 – Present\n• Drive 71 seats, 3 routes";
  const job = jobOf("Coach Driver", "Alder", "What you need\n- Licence D");
  const improvements = [answered(WORDS.en.why, "I like long trips")];
  // Takes the advert as its parameter and keeps the answer fixed, so the two letters below differ
  // through the advert alone.
  const letter = (told: typeof job) =>
    letterOf({ doc: tailored(materialFor(driver, told)).doc, job: told, today: TODAY, improvements });
  // The answer was typed without a full stop and gets one, as it now stands as a sentence in a
  // letter.
  expect(letter(job).closing[0]).toBe("I like long trips.");
  const asking = { ...job, desc: `${job.desc}\nTell us why you like children.` };
  // An advert that puts its own question about motives replaces the general one. Otherwise
  // somebody would be asked twice for much the same thing.
  expect(planOf(materialFor(driver, asking)).questions).not.toContain(WORDS.en.why);
  // The earlier answer still exists among the improvements, but it speaks of long trips where the
  // advert wants to hear about children, so it may not open the closing.
  expect(letter(asking).closing[0]).not.toContain("long trips");
});

test("for each thing that an advert wants the letter tells one line, and none on what somebody lacks or already said", () => {
  // Each point is a different reason to be passed over: an absence, a bare program, a second line
  // on planking, and a Sunday duty that the advert does not mention. The certificate is asked for,
  // but its exam is still to come.
  const builder = `Ona Reed\nExperience\nBoat Builder, Kestrel Yard   2017 – Present
• No holidays since Easter\n• Excel\n• Plank and caulk wooden hulls
• Plank hulls with larch\n• Fit two diesel engines a month\n• Show visitors round on Sundays
Certificates\nRYA Powerboat Level 2 - exam not taken yet`;
  const desc = "Your tasks:\n- Plank and caulk wooden hulls\n- Fit diesel engines\nYou need:\n- RYA Powerboat Level 2";
  const job = jobOf("Boat Builder", "Alder", desc);
  const { body } = letterOf({ doc: tailored(materialFor(builder, job)).doc, job, today: TODAY });
  // Two tasks, two lines. “Plank hulls with larch” also fits the first task but loses to the line
  // that matches it more fully, and the demand for the certificate goes without a line because it
  // is not yet held.
  expect(body).toEqual(["What I bring to the role:\n• Plank and caulk wooden hulls\n• Fit two diesel engines a month"]);
});

// The first row has both the pronoun “ผม” and the polite ending “ครับ”, the second has the ending
// alone. Both must arrive at the same sentence: the ending belongs to speech and goes, and the
// pronoun is supplied where it was left out.
test.each(["ผมชอบขับรถทางไกลครับ", "ชอบขับรถทางไกลครับ"])(
  "a Thai letter has the person's own word for themselves and their own calendar: %s",
  (why) => {
    const driver = "สมชาย ดีงาม\nประสบการณ์ทำงาน\nพนักงานขับรถ บริษัท แก้วฟ้า จำกัด   2019 – ปัจจุบัน\n• ส่งสินค้าวันละ 40 จุด";
    const job = jobOf("พนักงานขับรถ", "วิทยาลัยเทคนิคสวนผึ้ง", "หน้าที่\n- ส่งสินค้า");
    const improvements = [answered(WORDS.th.why, why)];
    const { opening, body, closing } = letterOf({
      doc: tailored(materialFor(driver, job)).doc,
      job,
      today: TODAY,
      improvements,
    });
    const text = [...opening, ...body, ...closing].join("\n");
    // A letter to a college is addressed to its director, so the word for that office has to be
    // put before the name that the advert gives.
    expect(text).toContain("เรียน ผู้อำนวยการวิทยาลัยเทคนิคสวนผึ้ง");
    expect(text).toContain("\nผมชอบขับรถทางไกล\n");
    expect(text).toContain("คุณสมบัติที่เกี่ยวข้อง\n• ส่งสินค้าวันละ 40 จุด\n");
    // The résumé counts in 2019 and not in 2562, so no year of the Buddhist calendar may slip in,
    // not even through the date of the letter. The stiff pronoun “ข้าพเจ้า” is ruled out because
    // the person has used a word of their own.
    expect(text).not.toMatch(/ข้าพเจ้า|25\d\d/);
  },
);

test("a young woman's familiar word for herself gives way to the one that a letter has", () => {
  const seller = "มาลี ดีงาม\nประสบการณ์ทำงาน\nพนักงานขาย บริษัท แก้วฟ้า จำกัด   2019 – ปัจจุบัน\n• ดูแลลูกค้าวันละ 40 คน";
  const job = jobOf("พนักงานขาย", "บริษัท บ้านสวน จำกัด", "หน้าที่\n- ดูแลลูกค้า\nคุณสมบัติ\n- มีใบขับขี่รถยนต์");
  // The word “หนู” means both a young woman's “I” and “mouse”. It occurs three times here: twice
  // as the speaker and once as the vermin that she got rid of in the shop. Replacing each
  // occurrence blindly would have her getting rid of herself.
  const improvements = [
    answered(WORDS.th.why, "หนูชอบคุยกับลูกค้าค่ะ และหนูเคยกำจัดหนูในร้าน"),
    answered(WORDS.th.question("มีใบขับขี่รถยนต์", "held"), "ใช่ค่ะ หนูมีใบขับขี่รถยนต์"),
  ];
  const { body, closing } = letterOf({
    doc: tailored(materialFor(seller, job)).doc,
    job,
    today: TODAY,
    improvements,
  });
  // The polite yes is cut and the rest is a complete sentence, so it stands as the last paragraph
  // of the body and needs no label taken from the demand.
  expect(body.at(-1)).toBe("ดิฉันมีใบขับขี่รถยนต์");
  // The end of the pattern demands that the mouse is still a mouse, while both pronouns before it
  // have changed. What stands between the two clauses is left open.
  expect(closing[0]).toMatch(/^ดิฉันชอบคุยกับลูกค้า.* และดิฉันเคยกำจัดหนูในร้าน$/);
});

test("a language that somebody was asked for stands in the letter as they told it, and the others in the résumé", () => {
  const porter =
    "Kim Vale\nExperience\nPorter, Kestrel   2019 – Present\n• Look after 71 guests on 3 floors\nLanguages\nFrench (fluent)";
  // Two languages are asked for. French is already in the résumé, and Danish is known through the
  // answer alone, which is why the two are treated differently.
  const job = jobOf(
    "Porter",
    "Alder",
    "Your tasks:\n- Look after guests\nRequirements\n- Good French\n- Conversational Danish",
  );
  const improvements = [
    answered(WORDS.en.question("Conversational Danish", "held"), "Yes, enough to talk with guests"),
  ];
  const { doc, copy } = tailored(materialFor(porter, job, { improvements }));
  const { body } = letterOf({ doc, job, today: TODAY, improvements, answers: copy.content.answers });
  // “Conversational” describes the level that the advert wants, so the label shrinks to the
  // language and the person's own words give the level. The end of the pattern makes this the last
  // line of the body.
  expect(body.join("\n")).toMatch(/\n• Danish: enough to talk with guests$/);
  expect(body.join("\n")).not.toContain("French");
});

// biome-ignore format: a table to read
test.each([
  ["Recognised qualification in organ building or equivalent", "Yes, Alder diploma, 2011", "Recognised qualification in organ building or equivalent: Alder diploma, 2011"],
  ["Ideally: Driving licence (Class C)", "Yes", "Driving licence (Class C)"],
  ["Valid Class 5 driver's licence", "Not yet, but I'm willing to get it. I have a bus pass.", ""],
  ["Bachelor's degree or equivalent experience", "No, I have 7 years in claims", ""],
  ["AWS certificate", "exam is booked for 14 March", ""],
  ["CSCS card", "Letter: “Yes, green one, runs out 2027”", "CSCS card: green one, runs out 2027"],
  ["CSCS card", "Letter: “Yes: Green CSCS card”", "Green CSCS card"],
  ["Driving licence", "No, I have let it lapse", ""],
  ["Safe Pass card", "Ran out in 2019, would do the day again", ""],
  ["Salesforce", "No, we use our own sheets. I'd have to learn it", ""],
])("what somebody answered to a demand stands behind it: %s, %s", (asked, answer, told) => {
  // The course in first aid is asked for by no row, so it would show up among the replies below if
  // papers were told without a demand.
  const porter = "Kim Vale\nExperience\nPorter, Kestrel   2019 – Present\n• Look after 71 organs\nTraining\nFirst aid, 2024";
  const job = jobOf("Porter", "Alder", `Your tasks:\n- Look after organs\nRequirements\n- ${asked}`);
  const improvements = [answered(WORDS.en.question(asked, "held"), answer)];
  const { doc, copy } = tailored(materialFor(porter, job, { improvements }));
  const { body, closing } = letterOf({ doc, job, today: TODAY, improvements, answers: copy.content.answers });
  // Gathers whatever the answer has added, wherever it went. In the body, index 0 is the heading
  // and index 1 the point about the organs, so replies begin at 2; in the closing, the last two
  // paragraphs are set aside as belonging to the letter itself.
  const replies = [...(body[0]?.split("\n• ").slice(2) ?? []), ...closing.slice(0, -2)];
  expect(replies).toEqual(told ? [told] : []);
});

test.each([
  ["Not yet, but I am learning it.", ""],
  ["Not yet. I am learning Danish at the moment.", ""],
  ["No, but I tune the organ of our church", "I tune the organ of our church"],
])("the letter answers no question that its reader cannot see: %s", (answer, told) => {
  const porter = "Kim Vale\nExperience\nPorter, Kestrel   2019 – Present\n• Look after 71 organs";
  const job = jobOf("Porter", "Alder", "Your tasks:\n- Look after organs\n- Guide visitors through the museum");
  // This question is the app's own and not the advert's, so somebody who reads the letter has
  // never seen it. An answer that leans on it, with “Not yet” or “No, but”, would make no sense to
  // them.
  const improvements = [answered(WORDS.en.ownChoice.behind, answer)];
  const { doc, copy } = tailored(materialFor(porter, job, { improvements }));
  // Turning the whole result into one string covers opening, body, closing and the rest at once,
  // so a leftover cannot hide in a part that the test does not name.
  const text = JSON.stringify(letterOf({ doc, job, today: TODAY, improvements, answers: copy.content.answers }));
  expect(text).not.toMatch(/Not yet|No, but|learning/);
  // Matters for the row with the church organ, where the part after “No, but” is worth telling by
  // itself. For the two rows with nothing to tell, the check above is the one that counts.
  expect(text).toContain(told);
});

// biome-ignore format: a table to read
test.each([
  ["en", [["Valid driver's license and ability to travel to branches", "Yes, I have a driver's license and a reliable car"]], "I have a driver's license and a reliable car."],
  ["en", [["Own vehicle", "yes i have a car and use it daily"], ["Available on weekends", "Yes, I can work weekends"]], "I have a car and use it daily. I can work weekends."],
  ["en", [["Own vehicle", "Yes, I have a car"], ["Some Polish", "Yes, good"]], "\n• I have a car\n• Polish: good"],
  ["en", [["Driving test", "Yes, I passed in May 2019"]], "\n• Driving test: I passed in May 2019"],
  ["en", [["Fluent Polish", "Yes, I speak it at home"]], "\n• Polish: I speak it at home"],
  ["en", [["Food hygiene certificate", "Yes, I have a certificate"]], "\n• Food hygiene certificate: I have a certificate"],
  ["de", [["Wohnsitz in der Gemeinde", "Ja, ich wohne in Wattwil"]], "Ich wohne in Wattwil."],
  ["de", [["Führerschein Klasse B", "Ja, ich habe den seit 2010 und ein Auto"]], "\n• Führerschein Klasse B: ich habe den seit 2010 und ein Auto"],
  ["de", [["Erfahrung in der Pflege", "Ja, ich habe 5 Jahre Erfahrung"]], "\n• Erfahrung in der Pflege: ich habe 5 Jahre Erfahrung"],
] as const)("an answer that says for itself what it is about stands in the letter as a sentence: %s %j", (language, replies, told) => {
  const porter = { en: "Experience\nPorter, Kestrel   2019 – Present\n• Look after 71 organs", de: "Berufserfahrung\nPförtner, Kestrel GmbH   2019 – heute\n• Betreue 71 Orgeln und führe Gäste durch das Haus" };
  const job = jobOf(language === "de" ? "Pförtner" : "Porter", "Alder", `Requirements\n${replies.map(([asked]) => `- ${asked}`).join("\n")}`);
  const improvements = replies.map(([asked, answer]) => answered(WORDS[language].question(asked, "held"), answer));
  const { doc } = tailored(materialFor(`Kim Vale\n${porter[language]}`, job));
  // The pattern removes the heading and the first point after it, so that what remains is what the
  // answers added. Rows that expect bullets begin with a line break and rows that expect a
  // sentence do not; trimming both sides lets one comparison serve for both.
  expect(letterOf({ doc, job, today: TODAY, improvements }).body.join("\n\n").replace(/^.*\n.*?(?=\n)/, "").trimStart()).toBe(told.trimStart());
});

test("a course says that it is one, and an employer is called as the advert has it", () => {
  const stylist = `Kim Vale\nExperience\nStylist, Kestrel   2019 – Present\n• Cut 71 heads a week
Courses\nColour correction, 2 days (2022)\nTape extensions (2019)`;
  // The advert uses the name of the college without an article in a sentence of its own, which is
  // the model for how the letter should speak of it.
  const desc = "Requirements\n- Colour correction\n\nElmside College of Hairdressing is a small school.";
  const job = jobOf("Stylist", "Elmside College of Hairdressing", desc);
  const { opening, body } = letterOf({ doc: tailored(materialFor(stylist, job)).doc, job, today: TODAY });
  expect(opening.at(-1)).toContain(" at Elmside College of Hairdressing.");
  // “Colour correction, 2 days” could be read as a piece of work. The label tells that it was a
  // course, which in the résumé is clear from the heading above it.
  expect(body[0]).toContain("\n• Course: Colour correction, 2 days (2022)");
});

test("the letter names the papers that the advert asks for, and leaves programs to the résumé", () => {
  // All three demands are met, but from different places: a certificate, a skill and a personal
  // detail.
  const packer = `Kim Vale\nExperience\nPacker, Kestrel   2019 – Present\n• Pack 71 orders a day
Certificates\nForklift licence, refreshed 2024\nSkills\nExcel\nPersonal details\nDriving licence: Full, clean`;
  const job = jobOf("Packer", "Alder", "Requirements\n- Forklift licence\n- Excel\n- Driving licence");
  const { body } = letterOf({ doc: tailored(materialFor(packer, job)).doc, job, today: TODAY });
  // Of the three, the forklift licence alone reaches the letter. Excel and the driving licence
  // stay in the résumé, where a reader finds them anyway.
  expect(body).toEqual(["What I bring to the role:\n• Pack 71 orders a day\n• Forklift licence, refreshed 2024"]);
});

test("a Thai degree is told with its subject, wherever the résumé has it", () => {
  // The degree and its year share a line, while the subject stands two lines further down, below
  // the university.
  const teacher =
    "มาลี ทองดี\nประสบการณ์ทำงาน\nครู โรงเรียนบ้านสวน   2562 - ปัจจุบัน\nการศึกษา\nปริญญาตรี   2555\nมหาวิทยาลัยขอนแก่น\n- สาขาฟิสิกส์";
  const job = jobOf("ครู", "อัลเดอร์", "คุณสมบัติ\n- วุฒิปริญญาตรี สาขาฟิสิกส์");
  // The pieces are brought together as degree, subject and year in brackets. Without the subject,
  // the degree would not show that it meets the demand for physics.
  expect(papersAsked(tailored(materialFor(teacher, job)).doc, { job })).toEqual(["ปริญญาตรี สาขาฟิสิกส์ (2555)"]);
});

test("an answer to a question that has been worded anew since is still told", () => {
  const job = jobOf("Porter", "Alder", "You carry bags.");
  const { doc } = tailored(materialFor("Kim Vale\nExperience\nPorter, Kestrel   2019 – Present", job));
  // A wording of the question about motives that is kept here as text of its own, so that the test
  // does not move along when the current wording changes.
  const why = "Why do you want this job? Write one or two whole sentences: they stand in the letter as you write them.";
  const improvements = [answered(why, "I like old hotels.")];
  expect(letterOf({ doc, job, today: TODAY, improvements }).closing).toContain("I like old hotels.");
  // The plan lists the question in the wording it was answered under. Somebody who has answered it
  // thus finds their answer still attached to it.
  expect(planOf(materialFor("Kim Vale", job, { improvements })).questions).toContain(why);
});

test("a Thai answer that lacks the thing recommends nobody, wherever its no stands", () => {
  const cook = "มาลี ทองดี\nประสบการณ์ทำงาน\nแม่ครัว ร้านบ้านสวน   2562 - ปัจจุบัน\n- ทำอาหารไทยตามสั่ง";
  const job = jobOf("แม่ครัว", "บ้านสวน", "คุณสมบัติ\n- ใช้ Excel ได้");
  // Builds a fresh document for each answer, with the résumé and the advert unchanged, so the two
  // calls below differ in nothing but what was typed.
  const told = (answer: string) => {
    const improvements = [answered(WORDS.th.question("ใช้ Excel ได้", "used"), answer)];
    const { doc } = tailored(materialFor(cook, job, { improvements }));
    return letterOf({ doc, job, today: TODAY, improvements }).body.join("\n");
  };
  // The sentence names Excel first and denies it afterwards, and goes on to say who does that work
  // instead. Looking for a no at the beginning would miss it and present the program as a skill.
  expect(told("Excel ไม่เป็นค่ะ อีเมลลูกทำให้")).not.toContain("Excel");
  // The counterpart: an answer without a denial must still be told, or the check above could be
  // met by dropping every Thai answer.
  expect(told("ใช้ทุกวัน ทำสต๊อกของสด")).toContain("ทำสต๊อกของสด");
});

// biome-ignore format: a table to read
test.each([
  ["current IPAF or PASMA certificate", ["First aid", "PASMA Towers for Users"], ["PASMA Towers for Users"]],
  ["Forklift licence", ["Forklift (LF) high risk work licence", "Driving licence"], ["Forklift (LF) high risk work licence"]],
  ["Class B water operator license", ["Class C Water Operator", "Minnesota Class B Water Operator"], ["Minnesota Class B Water Operator"]],
  ["Staplerschein", ["2019 Staplerschein"], ["Staplerschein (2019)"]],
  ["Staplerschein", ["2559 (ต่ออายุ 2569) Staplerschein"], ["Staplerschein (2559, ต่ออายุ 2569)"]],
  ["Staplerschein", ["Staplerschein: 2019"], ["Staplerschein (2019)"]],
  ["Rettungsschwimmabzeichen mindestens in Silber", ["Rettungsschwimmabzeichen Gold"], ["Rettungsschwimmabzeichen Gold"]],
  ["Weiterbildung zur Praxisanleitung (mind. 300 Stunden)", ["2021 – 2022 Weiterbildung Praxisanleitung"], ["Weiterbildung Praxisanleitung (2021 – 2022)"]],
  ["Diploma in glazing techniques", ["First aid", "Education", "Diploma in Glazing Techniques, Alder College   2018"], ["Diploma in Glazing Techniques, Alder College (2018)"]],
  ["Registered with the nursing council", ["Feline friendly nursing, online", "Forklift licence, expired"], []],
])("whom an advert asks for %j names it as their resume does", (asked, held, told) => {
  const job = jobOf("Porter", "Alder", `Requirements\n- ${asked}`);
  // The held lines are placed under “Certificates”, but a row may open another section with a line
  // of its own, as the one with “Education” does. That row shows that a diploma is found there as
  // well.
  const { doc } = tailored(materialFor(`Kim Vale\nExperience\nPorter, Kestrel   2019 – Present\nCertificates\n${held.join("\n")}`, job));
  // A paper has to meet the demand and not just share words with it: class C does not serve for
  // class B, gold serves for at least silver, and an expired licence or an unrelated nursing
  // course gives an empty list. Years move to the end in one pair of brackets, so “2019
  // Staplerschein” becomes “Staplerschein (2019)”.
  expect(papersAsked(doc, { job })).toEqual(told);
});

test("of a paragraph the letter tells the sentence that answers the advert, and not what stands beside it", () => {
  // The paragraph has three sentences. The first answers the advert, the second is about mowers
  // and a van, and the third fits the advert too but begins by pointing back at what came before
  // it.
  const farrier = `Kim Vale\nExperience\nFarrier, Kestrel Stables   2019 – Present
Hot shoeing for the Alder racing yard and two riding schools. Sharpened the mowers of the golf club in winter and drove the van. Day to day this means hot shoeing at two riding schools.`;
  const job = jobOf("Farrier", "Alder", "Your tasks:\n- Hot shoeing for riding schools");
  const { body, tells } = letterOf({ doc: tailored(materialFor(farrier, job)).doc, job, today: TODAY });
  expect(body[0]).toContain("Hot shoeing for the Alder racing yard and two riding schools");
  // “This means” would hang in the air once its sentence is taken out of the paragraph, so a match
  // in words is not enough to have it told.
  expect(body[0]).not.toMatch(/mowers|this means/);
  // The record of what was told keeps the whole paragraph as its source, mowers included, although
  // the body quotes a single sentence of it. The two must not be expected to be equal.
  expect(tells[0]?.line).toContain("mowers");
});

test("who writes to an agency addresses the agency, and applies to its client", () => {
  // The advert gives an address block for the agency, while the company of the job is the client.
  // The letter needs both: one for the address and one for the sentence about the post.
  const job = jobOf(
    "Joiner",
    "Alder Joinery Ltd",
    `Our client is looking for a joiner.\n\nKestrel Staffing Ltd\nIda Holt\n22 Mill Road\nLeeds LS1 4AB`,
  );
  const { opening } = letterOf({
    doc: tailored(materialFor("Kim Vale\nExperience\nJoiner, Okapi   2019 – Present", job)).doc,
    job,
    today: TODAY,
  });
  expect(opening.join("\n")).toContain("Kestrel Staffing Ltd\n");
  expect(opening.join("\n")).toContain("at Alder Joinery");
  // Now the company of the job is the agency itself, so no employer is known. Saying that one
  // applies for a post “at” the agency would be wrong, and the sentence falls back on the position
  // above.
  const unnamed = { ...job, company: "Kestrel Staffing Ltd" };
  expect(
    letterOf({ doc: tailored(materialFor("Kim Vale", unnamed)).doc, job: unnamed, today: TODAY }).opening,
  ).toContain("I am applying for the above position.");
});

test("a title stands in a sentence as that would have it", () => {
  // All but the title is left blank, so that the heading depends on nothing else. The second
  // expectation copies this object and changes the title alone.
  const to = {
    title: "Ausbildung zur Zimmerin",
    company: "",
    isBare: false,
    house: "",
    name: "",
    office: "",
    contact: "",
    street: "",
    town: "",
    reference: "",
    country: "",
  };
  // The title names a training and not a job, so it is taken apart: “Ausbildung zur Zimmerin”
  // gives a training place “als Zimmerin”. A plain title is quoted as it is.
  expect(GERMAN.head(to, TODAY)).toContain("Bewerbung um einen Ausbildungsplatz als Zimmerin");
  expect(GERMAN.head({ ...to, title: "Zimmerin" }, TODAY)).toContain("Bewerbung um die Stelle „Zimmerin“");
});

test("work that was planned is done, and a paper that is planned is not held", () => {
  // The word “planned” occurs three times. At the start of a line it is a verb for work that was
  // done; behind a certificate it says that the paper does not exist yet.
  const cook = `Kim Vale\nExperience\nCook, Kestrel   2019 – Present\n• Planned menus for 90 guests\n• Chef's certificate planned for May
Certificates\nCertificate in Training and Assessment\nFood hygiene certificate, planned`;
  const job = jobOf("Cook", "Alder", "Your tasks:\n- Plan the menus\n- Cook for guests");
  const { body } = letterOf({ doc: tailored(materialFor(cook, job)).doc, job, today: TODAY });
  // Neither planned paper is told, and the certificate in training stays out as well, since the
  // advert asks for no paper at all.
  expect(body[0]).toBe("What I bring to the role:\n• Planned menus for 90 guests");
});

test("what an employer is stands above the points, and recommends nobody", () => {
  const nurse = `Kim Vale\nExperience\nVeterinary Nurse, Kestrel Vets   2019 – Present\nSmall animal practice, 5 vets and 7 nurses.\n• Run the nurse clinics`;
  const job = jobOf(
    "Veterinary Nurse",
    "Alder",
    "Your tasks:\n- Run our nurse clinics\n- Support 5 vets in a small animal practice",
  );
  const { doc } = tailored(materialFor(nurse, job));
  // The sentence about the practice is the one line of this post without a bullet. The count is
  // set on the document itself and before the letter is written, because the writer reads this
  // same object.
  for (const entry of entriesIn(doc, ["experience"])) entry.unmarked = 1;
  // The advert asks for support of five vets in a small animal practice, which matches that
  // sentence nearly word for word. It is still left out, as it describes the employer and not what
  // the nurse did.
  expect(letterOf({ doc, job, today: TODAY }).body).toEqual(["What I bring to the role:\n• Run the nurse clinics"]);
});

test("experience in a setting is told by the line that names one", () => {
  const harpist = `Kim Vale\nExperience\nHarpist, Kestrel   2019 – Present
• Weddings and two theatre seasons\n• Rehearsals with a harpist from Leeds\n• Hospital wards, hospices, family rooms`;
  // No point of the résumé contains “health” or “setting”. The right line has to be found through
  // the places it names, wards and hospices, against two others that name other kinds of places.
  const job = jobOf("Harpist", "Alder", "What you need\n- Experience in health settings");
  const { body } = letterOf({ doc: tailored(materialFor(harpist, job)).doc, job, today: TODAY });
  expect(body[0]).toContain("Hospital wards");
});

test("a letter chooses: neither what points at a place nor school grades, other papers or stories", () => {
  const cook = `Kim Vale\nExperience\nCook, Kestrel House   2019 – Present\n• Got my allergen certificate here in 2021\n• Cook for 34 residents
Assistant Cook, Rowan School   2014 – 2019\n• Cooked 140 dinners a day\n• In addition baked for 3 fairs a year\nEducation\n6 O Grades
Certificates\nAllergen Awareness (2021)\nPersonal details\nDriving licence: Full, clean
Languages\nFrench (lived in Lyon for a year, speak it well)\nSkills\nCooking, Baking`;
  // Changes the requirements and nothing else, so that letters for different demands can be
  // compared as whole texts.
  const letterFor = (needs: string) => {
    const job = jobOf("Cook", "Alder", `Your tasks:\n- Cook dinners for residents\nRequirements\n- ${needs}`);
    return letterOf({ doc: tailored(materialFor(cook, job)).doc, job, today: TODAY }).body.join("\n");
  };
  const plain = letterFor("Patience");
  // Each word stands for one thing to leave out: “here” for a line that makes sense only under its
  // employer, then the school grades, the papers nobody asked for, the language with its story,
  // and the heading of the skills.
  expect(plain).not.toMatch(/here|Grades|Allergen|Driving|French|Skills/);
  // “In addition” refers to the line before it in the résumé. It is cut, and the verb that follows
  // gets the capital letter.
  expect(plain).toContain("\n• Baked for 3 fairs a year");
  // Two points come from the earlier post, and its employer is named once for both and not behind
  // each.
  expect(plain.match(/\(Rowan School\)/g)).toHaveLength(1);
  // Asking for the licence and for French leaves the text exactly as it was, because both are
  // already in the résumé and neither is told in the letter.
  expect(letterFor("Clean driving licence\n- Some French")).toBe(plain);
});

test("what is half done, what was led in another trade and a row of dots recommend nobody", () => {
  // The certificate shows a year as if it were finished, and the line beneath it reveals that four
  // of six courses are done. The advert asks for it, so the match alone must not decide.
  const fundraiser = `Kim Vale\nExperience\nFundraising Officer, Kestrel Trust   2021 – Present\n• At Rowan Hall raised 71 gifts a month
Waitress / Shift Lead, Marigold Kitchen   2017 – 2019\n• Served 8 tables
Education\nCertificate in Fundraising   2024\n4 of 6 courses done\nSkills\nDonorbase ●●●○○`;
  const job = jobOf(
    "Fundraising Manager",
    "Alder",
    "Your tasks:\n- Raise gifts\nRequirements\n- Certificate in fundraising\n- Donorbase",
  );
  const { opening, body } = letterOf({ doc: tailored(materialFor(fundraiser, job)).doc, job, today: TODAY });
  // The opening is searched too, since the post as shift lead could be used there as proof of
  // leadership. It was in a restaurant, and the advert is about raising funds.
  expect([...opening, ...body].join("\n")).not.toMatch(/Marigold|Certificate|[●○]/);
});

// biome-ignore format: a table to read
test.each([
  ["Kim Vale\nExperience\nButcher, then Shop Manager, Kestrel Foods Ltd   2015 – Present\n• Run the counter", "Butcher, then Shop Manager, Kestrel Foods Ltd (2015 – Present)"],
  ["Kim Vale\nExperience\nLab Analyst (60%)   2015 – Present\nKestrel Dairies Ltd, Co. Cork\n• Run the counter", "Lab Analyst, Kestrel Dairies Ltd, Co. Cork (2015 – Present)"],
  ["Eva Roth\nBerufserfahrung\nKonditormeisterin, stellv. Filialleitung   2018 – heute\nCafé Amsel, Lahr\n• Torten für 40 Hochzeiten im Jahr", "Konditormeisterin, stellv. Filialleitung, Café Amsel, Lahr (2018 – heute)"],
  ["Kim Vale\nExperience\nLab Analyst, Kestrel Dairies   2005 – 2016\n• Run the counter\nAt home\nFull-time parent of three   2016 – Present", "Lab Analyst, Kestrel Dairies (2005 – 2016)"],
  ["Kim Vale\nExperience\nShift Lead (started as a packer, promoted 2021), Kestrel Foods Ltd   2015 – Present\n• Run the counter", "Shift Lead (started as a packer, promoted 2021), Kestrel Foods Ltd (2015 – Present)"],
])("somebody's post stands in the letter as they wrote it: %s", (resume, told) => {
  const job = jobOf("Manager", "Alder", "Your tasks:\n- Run a counter\n- Torten für Hochzeiten");
  // Calls the writer directly, because the post is the very line that the helper would strip.
  const { body } = writeLetter({ doc: tailored(materialFor(resume, job)).doc, job, today: TODAY });
  // Index 0 is the heading and index 1 the post. The workload “(60%)” is cut from a title, but a
  // bracket that tells of a promotion stays, and a comma inside a title does not split it. Time at
  // home as a parent is no post, even where it is the latest entry.
  expect(body[0]?.split("\n• ")[1]).toBe(told);
});

test("what somebody tells in a sentence of their own stands in no bullet as well, and what they limit is no skill", () => {
  const ranger = `Kim Vale\nExperience\nRanger, Kestrel Park   2019 – Present\n• Trained three new rangers\n• Mend 9 km of fences
Skills\nChainsaw (college only)\nFirst response`;
  const job = jobOf("Ranger", "Alder", "Your tasks:\n- Train rangers\n- Chainsaw work\nTell us why you like rangers.");
  const told = "I have trained three new rangers and I like them.";
  // The plan may hold several questions, so the one taken from the advert's last sentence is
  // picked by its wording and not by its position.
  const [asked = ""] = planOf(materialFor(ranger, job)).questions.filter((question) =>
    question.includes("why you like"),
  );
  const improvements = [answered(asked, told)];
  const { doc } = tailored(materialFor(ranger, job, { improvements }));
  const { body, closing } = letterOf({ doc, job, today: TODAY, improvements });
  expect(closing[0]).toBe(told);
  // Two things are missing on purpose: the point about the three new rangers, which the closing
  // already tells, and the chainsaw, which the advert wants but the résumé limits to college.
  expect(body).toEqual(["What I bring to the role:\n• Mend 9 km of fences"]);
});

test("who has years in a trade says so in their own words, and no two lines tell of the same thing", () => {
  const fitter = `Kim Vale\nProfile\nGas fitter, 41, with 17 years in boiler rooms, mostly schools. I like dogs.\nExperience\nFitter, Kestrel   2021 – Present
• Train helpers on brazing\n• Trained 4 helpers, one runs a van now\n• Service 6 boilers a day`;
  // The second task is worded exactly like the first point of the résumé, so both points about
  // helpers are strong candidates.
  const job = jobOf("Gas Fitter", "Alder", "Your tasks:\n- Service boilers\n- Train helpers on brazing");
  const { body } = letterOf({ doc: tailored(materialFor(fitter, job)).doc, job, today: TODAY });
  // The sentence of the profile is shortened to trade and years: the age between the commas and
  // the addition “mostly schools” go, and the words that remain are the person's own.
  expect(body[0]).toMatch(/^What I bring to the role:\n• Gas fitter with 17 years in boiler rooms\n/);
  // One line about helpers is allowed and not two. Which of them wins is left open.
  expect(body[0]?.match(/helpers/g)).toHaveLength(1);
});

// These rows guard the shortening of such a sentence. “Most demanding” must not be taken for an
// addition like “mostly schools”, and an addition that stands before the years must not take the
// years with it.
test.each([
  ["Cook with 17 years in the most demanding kitchens", "17 years in the most demanding kitchens"],
  ["Cook, mostly in hospitals, with 17 years at the stove", "17 years at the stove"],
])("what somebody says of their years stays whole: %s", (trade, told) => {
  const cook = `Kim Vale\nProfile\n${trade}.\nExperience\nCook, Kestrel   2021 – Present\n• Cook for 90 guests`;
  const job = jobOf("Cook", "Alder", "Your tasks:\n- Cook for guests");
  const { body } = letterOf({ doc: tailored(materialFor(cook, job)).doc, job, today: TODAY });
  // The line break after the phrase proves that the bullet ends there with nothing cut off or
  // added, and that another line follows.
  expect(body[0]).toContain(`${told}\n`);
});

test.each([
  ["Mag. (FH) Eva Holt", "Mag. (FH) Eva Holt"],
  ["DI (FH) Eva Holt", "DI (FH) Eva Holt"],
  ["Eva Holt (Evi)", "Eva Holt"],
])("%s signs as %s: a nickname is for friends, a school is part of its degree", (name, signed) => {
  const clerk = "Eva Holt\nBerufserfahrung\nBuchhalterin, Kestrel GmbH   2019 – heute\n• Löhne für 30 Klienten";
  const job = jobOf("Buchhalterin", "Alder GmbH", "Ihre Aufgaben\n- Löhne");
  const { doc } = tailored(materialFor(clerk, job));
  // The name is replaced in a copy of the finished document, so the rows test the signature alone
  // and not how a name is read from a résumé.
  const { closing } = letterOf({ doc: { ...doc, identity: { ...doc.identity, name } }, job, today: TODAY });
  // Splitting into lines demands that a whole line equals the signature. A search within the text
  // would also accept “Eva Holt (Evi)” for “Eva Holt”.
  expect(closing.join("\n").split("\n")).toContain(signed);
});

test("the driving licence among somebody's papers stays there under their own label, and is told once", () => {
  // The licence stands in the middle of a labelled list, with a different spelling from the
  // advert's “Führerschein Klasse B”.
  const cleaner = `Eva Holt\nBerufserfahrung\nReinigerin, Kestrel GmbH   2019 – heute\n• Glas und Fassaden\n
Kenntnisse\nPC:   Excel, Word\nScheine:   Führerschein B, Hebebühne, Ersthelferin, Brandschutzhelferin (2021)`;
  const job = jobOf("Vorarbeiterin", "Alder GmbH", "Ihr Profil\n- Führerschein Klasse B");
  const text = plainTextOf(tailored(materialFor(cleaner, job)).doc);
  expect(text).toContain("Scheine: Führerschein B, Hebebühne, Ersthelferin, Brandschutzhelferin (2021)");
  // Counts in the résumé: meeting the demand must not lift the licence out into a second place
  // while it also stays in the list.
  expect(text.match(/Führerschein/g)).toHaveLength(1);
});

// biome-ignore format: a table to read
test.each([
  ["Nurse", "Experience\nNurse, Kestrel Hospital   2019 – Present\n• Surgical ward, 24 beds, part time 60%.\n• Dress wounds and change drips on the ward\nCertificates\nPALS (2023)\nElm Lane Academy, Leeds (2010 – 2014)\nExcel", "Dress wounds", /24 beds|60%|Elm Lane|Excel/],
  ["Pflegefachfrau", "Berufserfahrung\nPflegefachfrau, Klinikum Adler   2019 – heute\n• Neurologie, 28 Betten, Teilzeit 80 %\n• Verbandswechsel und Wunddokumentation, Teilzeit 50 %\nAusbildung\nAusbildung zur Gesundheits- und Kinderkrankenpflegerin, Krankenpflegeschule am Klinikum Adler, Emden, Examen Note 1,7   2010 – 2013", "Wunddokumentation", /28 Betten|Teilzeit|; Kranken|Emden|Examen/],
  ["พยาบาล", "ประสบการณ์ทำงาน\nพยาบาล โรงพยาบาลแก้วฟ้า   2019 – ปัจจุบัน\n• 30 เตียง\n• ทำแผลและให้ยาผู้ป่วยหลังผ่าตัดทุกเวร\nการศึกษา\nพยาบาลศาสตรบัณฑิต   2555 - 2559\nโรงเรียนสวนแก้ว   2549 - 2555", "ทำแผล", /30 เตียง|โรงเรียน/],
])("neither the terms of a job nor a school or a program count among what a %s brings", (title, resume, asked, none) => {
  const job = jobOf(title, "Alder", `- ${asked}`);
  const { doc } = tailored(materialFor(`Eva Roth\n${resume}`, job));
  const { body } = letterOf({ doc, job, today: TODAY });
  expect(body[0]).toContain(asked);
  // A bullet can be dropped or trimmed. The one with beds and hours goes altogether, while
  // “Verbandswechsel und Wunddokumentation, Teilzeit 50 %” is told without its last part.
  expect(body[0]).not.toMatch(none);
});

// biome-ignore format: a table to read
test.each([
  ["Front Desk Supervisor", "Experience\nReceptionist, Kestrel   2019 – Present\n• Check guests in and out\n• Answer the telephone and e-mails\n• Prepare the monthly reports for the owner\n• Raised occupancy from 71% to 84%\n• Team leader on nights since 2023", "- Keep occupancy above 80%\n- Check guests in and out\n- Answer e-mails\n- Prepare monthly reports", "Team leader on nights since 2023", "Raised occupancy from 71% to 84%"],
  ["Schichtleiter", "Berufserfahrung\nMaschinenführer, Adler AG   2019 – heute\n• Maschinen rüsten und einstellen\n• Wartung nach Plan durchführen\n• Muster für die Prüfung ziehen\n• Ausschuss von 6 % auf 4 % gesenkt\n• Schichtleiter im Nachtdienst seit 2023", "- Ausschuss niedrig halten\n- Maschinen rüsten und einstellen\n- Wartung nach Plan", "Schichtleiter im Nachtdienst seit 2023", "Ausschuss von 6 % auf 4 % gesenkt"],
  ["หัวหน้ากะ", "ประสบการณ์ทำงาน\nพนักงานผลิต บริษัท แก้วฟ้า จำกัด   2019 – ปัจจุบัน\n• ตั้งเครื่องจักรก่อนเริ่มงานทุกวัน\n• บันทึกยอดผลิตลงระบบ\n• รายงานผู้จัดการทุกวัน\n• ลดของเสียจาก 6% เหลือ 4%\n• หัวหน้ากะกลางคืน ตั้งแต่ปี 2023", "- ควบคุมของเสีย\n- ตั้งเครื่องจักร\n- บันทึกยอดผลิต", "หัวหน้ากะกลางคืน ตั้งแต่ปี 2023", "ลดของเสียจาก 6% เหลือ 4%"],
])("for a %s the post that somebody held comes first, and a result that the advert asks for is never left out", (title, resume, asked, post, result) => {
  const job = jobOf(title, "Alder", asked);
  const { doc } = tailored(materialFor(`Eva Roth\n${resume}`, job));
  // The heading is cut off first, then the leading bullet is separated from the rest. The order
  // matters for the post alone; the result may stand anywhere after it.
  const [first, ...lines] = letterOf({ doc, job, today: TODAY }).body[0]?.split("\n• ").slice(1) ?? [];
  expect(first).toBe(post);
  expect(lines).toContain(result);
  // The résumé follows the same order: the post must come directly below the line with the
  // starting year, which a Thai document may give as 2562. The post is put into the pattern as it
  // is, so a row should use no characters that have a meaning there.
  expect(plainTextOf(doc)).toMatch(new RegExp(`(?:2019|2562).*\n• ${post}`));
});

test("an office that gets the applications is written to, also where the post is called much the same", () => {
  const clerk = "Kim Vale\nExperience\nSchool Secretary, Kestrel School   2019 – Present\n• Keep 71 files";
  // The office that receives the applications is called “Secretary”, and the job is “School
  // Secretary”. The likeness must not lead to the conclusion that the advert is merely repeating
  // the title of the post.
  const desc = "CV by email only, to the Secretary, Board of Management: office@alder.example";
  const job = jobOf("School Secretary", "Alder School", desc);
  const { opening } = letterOf({ doc: tailored(materialFor(clerk, job)).doc, job, today: TODAY });
  // Office, board and school each get a line of the address, and the greeting below uses the
  // office because no name is given.
  expect(opening[0]).toBe("The Secretary\nBoard of Management\nAlder School");
  expect(opening).toContain("Dear Secretary,");
});
