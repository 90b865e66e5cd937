/*
 * Runs small résumés and LinkedIn profiles through reading, evidence gathering and
 * `writeLinkedInPack`, then checks the texts and findings that come out. Two paths lead there:
 * `packOf` builds cards from the shared `reading` and decides on them by position, while `packFor`
 * takes finished facts, so that a test can first push notes, answers or private lines into them.
 * Tests that change facts build their own, because `reading`, `profile` and `now` are shared. Some
 * tests call single helpers such as `withoutLeaving` and `isTooYoung` directly. Many expectations
 * quote whole sentences, so a change of wording in the pack shows up here too.
 */
import { expect, test } from "vitest";
import { mainJobOf } from "../../ats/main-job";
import { cardsOf, type KeptCard, unconfirmedIn } from "../../evidence/cards";
import type { Facts } from "../../evidence/facts";
import { factsOf } from "../../evidence/gather";
import { filledUp } from "../../evidence/linkedin/profile";
import { ownWord } from "../../evidence/own-words";
import { confirmed, confirmedFacts, countedIds, testResume } from "../../evidence/testing/facts";
import { readResume } from "../../reading/read";
import { withoutLeaving } from "../../reading/words/leaving";
import type { LanguageCode } from "../../text/language";
import { writeLinkedInPack } from "./pack";
import { isTooYoung } from "./youngest";

/**
 * Fixed, because ages, jobs that still run and the years since a job ended are counted from it.
 * The middle of the year keeps `getFullYear()` at 2026 in whatever time zone the tests run.
 */
const now = new Date("2026-06-01");

/**
 * The order of the bullet points matters: `DECISIONS` is applied by position, so the four lines of
 * the first job and the one line of the second get the five decisions in turn. A line put in
 * between would shift all that follow.
 */
const reading = readResume(`Ana Lima
ana@example.org

Experience
Buyer, Harbour Foods, 03/2020 – Present
• Cut purchasing costs by 12% by pooling orders
• Negotiated the takeover of a rival's 40 suppliers
• Raised the margin on coffee to 31%
• Won the award for the best tender

Junior Buyer, Nordwind, 01/2016 – 02/2020
• Checked 200 invoices a week

Skills
Excel, SAP, Negotiation`);

/**
 * Shares employer and start with the first job of the résumé but not its title, which yields the
 * one contradiction. The waiter's job stands only here, Excel is listed under two names, and there
 * is no About text, which the findings report.
 */
const profile = filledUp({
  headline: "Buyer at Harbour Foods",
  experience: [
    {
      title: "Head Buyer",
      company: "Harbour Foods",
      dates: "Mar 2020 – Present",
      description: "Doubled the range to 900 products",
    },
    { title: "Waiter", company: "Café Sol", dates: "2012 – 2014" },
  ],
  skills: ["Microsoft Word", "Microsoft Excel", "Excel", "Juggling"],
});

/** For a résumé and a profile; `language` is that of the person who reads it. */
const packFor = (facts: Facts, given = filledUp({}), language: LanguageCode = "en") =>
  writeLinkedInPack({ facts, profile: given, isProfileOnly: false, language, now }).content;

/**
 * Confirming a card and letting it be published are two separate marks. `confirmed` alone gives a
 * card that counts as evidence but stays private.
 */
const allowed = (card: KeptCard) => ({ ...confirmed(card), approved_for_public_use: true });

/** The first card may be public, the second is private, the third unconfirmed, the fourth removed. */
const DECISIONS: ((card: KeptCard) => KeptCard)[] = [
  allowed,
  confirmed,
  (card) => ({ ...card, approved_for_public_use: true }),
  (card) => ({ ...allowed(card), active: false }),
  allowed,
];

/**
 * The way through cards, for tests about what may be shown. Unlike `packFor`, it sets a target and
 * hands over the unconfirmed cards, so open questions about them can appear in the pack.
 */
function packOf(given = profile, { language = "en" as LanguageCode, isProfileOnly = false } = {}) {
  // From the sixth card on there is no decision, and the card stays as `cardsOf` made it. That is
  // how the lines taken from the profile, such as the one about 900 products, remain unconfirmed.
  const cards = cardsOf({ resume: reading, linkedin: given }, countedIds()).map(
    (card, at) => DECISIONS[at]?.(card) ?? card,
  );
  // SAP is both wanted and listed in the résumé; Power BI is only wanted. The first may therefore
  // be suggested as a skill, the second must not turn up.
  const facts = factsOf({ reading, cards, target: { roles: "Category Manager" }, targetTerms: ["SAP", "Power BI"] });
  const unconfirmed = unconfirmedIn(cards);
  return writeLinkedInPack({ facts, profile: given, isProfileOnly, language, now, unconfirmed }).content;
}

test("only what is confirmed and may be public is suggested, and no skill that is merely wanted", () => {
  const pack = packOf();
  expect(pack.headlineOptions[0]).toBe("Buyer at Harbour Foods | SAP · Negotiation");
  expect(pack.about).toContain(
    "I have been a Buyer at Harbour Foods since 2020.\n• Cut purchasing costs by 12% by pooling orders",
  );
  expect(pack.experienceUpdates.map(({ suggested }) => suggested)).toEqual([
    "• Cut purchasing costs by 12% by pooling orders",
    "• Checked 200 invoices a week",
  ]);
  // Searches the whole pack, findings included: a private, an unconfirmed and a removed line may
  // not even be quoted as an open question. The private one is only counted there.
  expect(JSON.stringify(pack)).not.toMatch(/takeover|coffee|tender|Power BI/);
  // Only About and headlines are searched here, because the findings do quote “Head Buyer” and the
  // 900 products when they ask about them.
  expect([pack.about, ...pack.headlineOptions].join()).not.toMatch(/900|Head Buyer|Juggling/);
  // The arrays must match in full length. Juggling is thus neither added nor removed, and of the
  // two names for Excel only the short one goes.
  expect(pack.skills).toMatchObject({ add: ["SAP", "Negotiation"], remove: ["Microsoft Word", "Excel"] });
});

// The line is the second card and so private by `DECISIONS`. It may stay in the role because it
// already stands there in public, but that does not free it for the About text.
test("a private line that the person has published themselves stays in its role, and goes nowhere else", () => {
  const description = "Negotiated the takeover of a rival's 40 suppliers";
  const pack = packOf(filledUp({ experience: [{ title: "Buyer", company: "Harbour Foods", description }] }));
  expect(pack.experienceUpdates[0]?.suggested).toContain(description);
  expect(pack.about).not.toContain("takeover");
});

// The old description is cut into statements and compared with the résumé's lines. In the first
// case “Milking and fencing” goes, since a new line covers it, while the cows stay and come first.
// In the second the old line has the team of 5 on top of the guests, so it outlives the résumé's
// version. `undefined` means that no update is offered for the role.
test.each([
  [
    "what stands there and the new lines lack stays",
    "380 cows, 50 unit rotary. Milking and fencing.",
    ["• 380 cows, 50 unit rotary", "• Milking, calf rearing and fencing", "• Breakfast for 150 to 200 guests a day"],
  ],
  [
    "of two lines that tell the same the fuller one stands",
    "Breakfast, 150–200 guests, team of 5",
    ["• Breakfast, 150–200 guests, team of 5", "• Milking, calf rearing and fencing"],
  ],
  ["in another language nothing is replaced", "Melken und Füttern, verantwortlich für die Kälber", undefined],
])("a new description: %s", (_, description, expected) => {
  const facts = confirmedFacts(
    "Mia Lenz\nExperience\nFarm Hand, J. & P. Haddrick, 2005 – Present\n• Milking, calf rearing and fencing\n• Breakfast for 150 to 200 guests a day",
  );
  const role = { title: "Farm Hand", company: "Haddrick Dairy", dates: "Mar 2005 - Present", description };
  const given = filledUp({ experience: [role] });
  const content = packFor(facts, given);
  expect(content.experienceUpdates[0]?.suggested.split("\n")).toEqual(expected);
  // The two employer names share only one word, and the profile's start has a month that the
  // résumé lacks. Neither may count as a disagreement.
  expect(content.contradictions).toEqual([]);
});

test("the findings name this person's roles and lines, the gravest first", () => {
  const { criticalProblems, contradictions, itemsRequiringConfirmation } = packOf();
  expect(contradictions).toMatchObject([{ detail: "Resume: Buyer · LinkedIn: Head Buyer" }]);
  // Compares the complete list, so number, wording and order are all fixed: the three grave
  // findings come before the three of medium weight.
  expect(criticalProblems.map(({ severity, issue }) => `${severity}: ${issue}`)).toEqual([
    "high: The profile has no About section.",
    "high: Resume and profile disagree about “Buyer, Harbour Foods”.",
    "high: You have skills for “Category Manager” that your profile does not list: “SAP”.",
    "medium: Your headline “Buyer at Harbour Foods” does not say “Category Manager”.",
    "medium: In your resume, but not on the profile: “Junior Buyer, Nordwind”.",
    "medium: One of your strongest results is not on the profile: “Cut purchasing costs by 12% by pooling orders”",
  ]);
  for (const open of [
    "1 confirmed card is not marked",
    "“Doubled the range to 900 products”",
    "“Waiter, Café Sol”",
    "your employer included",
  ])
    expect(itemsRequiringConfirmation.join("\n")).toContain(open);
});

// Builds a separate résumé for each headline and target. The line under the name becomes the
// person's own headline; birth date, marital status, licence and language level are there to be
// left out.
test("the headline that is advised stands among the options, and without a target nothing is said of one", () => {
  const packAimedAt = (head: string, roles: string) => {
    const resume = readResume(
      `Bo Reed\n${head}\nBorn 04/07/1981, married\nbo@example.org\n\nSummary\nArborist with 12 years in the trade. Motivated team player.\n\nExperience\nClimbing Team Leader, Oak & Ash, 03/2020 – Present\n• Felled 300 ash trees along the railway\n\nSkills\nPruning, Driving licence B, English B2`,
    );
    const cards = cardsOf({ resume }, countedIds()).map(allowed);
    const facts = factsOf({ reading: resume, cards, target: { roles }, targetTerms: ["Pruning"] });
    const given = filledUp({ headline: "Climbing Team Leader", skills: ["Ropes"] });
    return packFor(facts, given);
  };
  const aimed = packAimedAt("Arborist and Climbing Team Leader", "Arborist");
  const advice = aimed.criticalProblems.find(({ issue }) => issue.includes("does not say “Arborist”"));
  // The advice counts options from 1, hence the `- 1` at the lookup below. If the advice is
  // missing or names no option, the number is `NaN`, the lookup gives `undefined` and the test
  // fails.
  const option = Number(/Option (\d)/.exec(advice?.fix ?? "")?.[1]);
  expect(aimed.headlineOptions[option - 1]).toBe("Arborist and Climbing Team Leader | Pruning");
  expect(aimed.headlineOptions.join()).not.toContain("Open to");
  // The summary may open the text because its first sentence states a trade and 12 years.
  expect(aimed.about).toMatch(/^Arborist with 12 years in the trade\./);
  expect(JSON.stringify(aimed)).not.toMatch(/1981|married|licence|English/);

  const { criticalProblems, currentStrengths } = packAimedAt("Climbing Team Leader", "");
  // With an empty target, a sentence that still mentioned it would show empty quotation marks;
  // that is what the pattern looks for.
  expect(JSON.stringify([criticalProblems, currentStrengths])).not.toMatch(/“”|[Pp]ostings/);
});

// A profile read from a file without roles looks just like one that has none. `isProfileOnly`
// tells them apart: the pack then says that roles were not audited, instead of listing the second
// job as missing as it does in the findings test.
test("roles that the file could not hold are not called missing", () => {
  const pack = packOf(filledUp({ headline: "Buyer" }), { isProfileOnly: true });
  const advice = JSON.stringify([pack.criticalProblems, pack.linkedinGaps, pack.manualSteps]);
  expect(advice).toContain("roles and skills were not audited");
  expect(advice).not.toContain("Nordwind");
});

// Two languages are at work: `language` governs the findings, the person's own lines govern what
// they are to paste. An English résumé read by a German speaker gives a German issue and an
// English About text.
test("advice comes in the reader's language, texts to paste in that of the person's own lines", () => {
  const pack = packOf(profile, { language: "de" });
  expect(pack.criticalProblems[0]?.issue).toBe("Das Profil hat keinen Info-Abschnitt.");
  expect(pack.about).toMatch(/^I have been a Buyer at Harbour Foods/);
});

/**
 * The newest job is unpaid and runs beside a paid one, and the oldest ended in 2004 with a reason
 * for leaving. Among the skills stand two traits, and one certificate and one language carry a
 * remark in brackets.
 */
const GROWER = `Jo Friesen
jo@example.org

Experience
Volunteer, Food Bank, 01/2025 – Present
• Packs 40 parcels a week

Assistant Grower, Sunrow, 03/2021 – Present
• Runs irrigation in Priva
• Looks after 18 acres of peppers

Clerk, Pelee Post, 2001 – 2004
• Sorted 900 letters a day
• Reason for leaving: Company closed down

Skills
Excel
Priva climate control
Drip irrigation
Reliable
Humour

Certificates
Pesticide Safety Course (exp. Feb 2028)
Forklift

Languages
English
Low German
Spanish (basic, crew talk)`;

test("the trade heads the pack, and its lists say what the résumé says, no less and no more", () => {
  const facts = confirmedFacts(GROWER);
  const content = packFor(facts);
  const { about, headlineOptions, skills } = content;
  // The volunteer's post began later, in 2025, yet the paid one from 2021 leads in both options.
  expect(headlineOptions).toEqual([
    "Assistant Grower at Sunrow | Priva climate control · Drip irrigation",
    "Assistant Grower | Priva climate control · Drip irrigation",
  ]);
  // Excel is listed first in the résumé but comes last here, behind the two skills that share
  // words with the line about irrigation in Priva. The two traits are no skills and drop out.
  expect(skills.add).toEqual(["Priva climate control", "Drip irrigation", "Excel"]);
  // Remarks in brackets must survive whole. The certificates are parted by semicolons, and the
  // comma inside “(basic, crew talk)” must not split the language in two.
  expect(about).toContain("Certificates: Pesticide Safety Course (exp. Feb 2028); Forklift\n");
  expect(about).toContain("Low German, Spanish (basic, crew talk)");
  expect(about).not.toContain("letters");
  expect(JSON.stringify(content)).not.toContain("closed down");
});

// An own word without a `cardId` has no mark of its own that anybody set, so its fate hangs on the
// cards of the same job: public beside public cards, absent from the whole pack beside private
// ones.
test("an achievement that was asked for leads, where the cards beside it may be public", () => {
  // Makes new facts at each call, because it pushes a statement and overwrites `isPublic`. Facts
  // shared between the open and the private case would carry the changes over.
  const packWith = (isPublic: boolean) => {
    const facts = confirmedFacts(GROWER);
    const job = facts.roles.find(({ organisation }) => organisation === "Sunrow");
    job?.statements.push(ownWord("Cut spraying from 11 to 4 times a season"));
    for (const statement of job?.statements ?? []) if (statement.cardId) statement.isPublic = isPublic;
    return packFor(facts);
  };
  const open = packWith(true);
  expect(open.about).toContain("at Sunrow since 2021.\n• Cut spraying from 11 to 4 times a season\n");
  expect(open.experienceUpdates.find(({ employer }) => employer === "Sunrow")?.suggested).toContain("Cut spraying");
  expect(open.itemsRequiringConfirmation.join()).toContain("only if your employer would not mind");
  expect(JSON.stringify(packWith(false))).not.toContain("Cut spraying");
});

// The clerk's years 2010–2016 overlap the driver's 2012–2019, and the résumé names the clerk
// first. The updates put the later end first, and the pairs of employer and text would reveal
// lines that slipped into the other job.
test("every job keeps its own lines, whichever of two at the same time its owner names first", () => {
  const facts = confirmedFacts(
    "Jo Friesen\nExperience\nGrower, Sunrow, 2021 – Present\n• Packs 40 parcels a week\n\nClerk, Pelee Post, 2010 – 2016\n• Sorted 900 letters a day\n\nDriver, Rigg Ltd, 2012 – 2019\n• Drove 300 miles a day",
  );
  const content = packFor(facts);
  expect(content.experienceUpdates.map(({ employer, suggested }) => [employer, suggested])).toEqual([
    ["Sunrow", "• Packs 40 parcels a week"],
    ["Rigg Ltd", "• Drove 300 miles a day"],
    ["Pelee Post", "• Sorted 900 letters a day"],
  ]);
});

// In the first two cases a reason for leaving is cut off behind the work; in the next two the line
// is nothing but a reason and becomes empty. The last three use the same words for something else
// and must come back unchanged: the last Thai line begins with the same “shop closes” as the one
// that is cut, but tells of daily cashing up.
test.each([
  ["Deliveries to sites. Left because the firm moved to Leeds.", "Deliveries to sites"],
  ["สระ ไดร์ ทำความสะอาดร้าน ร้านปิดช่วงโควิด", "สระ ไดร์ ทำความสะอาดร้าน"],
  ["Grund des Ausscheidens: Filiale geschlossen", ""],
  ["Betrieb wurde aus Altersgründen geschlossen", ""],
  ["Laid off May to July 2020, then called back", "Laid off May to July 2020, then called back"],
  ["Shop closed every night by me, cash counted", "Shop closed every night by me, cash counted"],
  ["ร้านปิดยอดทุกวัน", "ร้านปิดยอดทุกวัน"],
])("“%s” tells of the work: “%s”", (line, work) => expect(withoutLeaving(line)).toBe(work));

// On 1 June 2026 the first person is still 15, the second has been 16 for two weeks, so the limit
// lies between those ages. The third year is in the Buddhist calendar: 2541 is 1998, which makes
// 28, whereas read as it stands it would lie in the future.
test.each([
  ["Date of birth", "14 July 2010", true],
  ["Geburtsdatum", "14.05.2010", false],
  ["วันเกิด", "2 พ.ค. 2541", false],
])("%s %s is too young for a profile: %s", (label, text, expected) => {
  // Takes the person out to rebuild it with the one detail under test, leaving all other facts as
  // they were.
  const { person, ...facts } = confirmedFacts(GROWER);
  const details = [{ kind: "other" as const, label, text }];
  expect(isTooYoung({ ...facts, person: { ...person, details } }, now)).toBe(expected);
});

test.each(["software-us", "german-modern", "thai-common", "student", "heading-column"])(
  "all texts for %s pass the guard",
  (name) => {
    const facts = confirmedFacts(testResume(name), { target: { roles: "Product Owner" } });
    const { content, blocked } = writeLinkedInPack({ facts, profile, isProfileOnly: false, language: "en", now });
    // Comparing with an empty list instead of a length prints the blocked texts when this fails.
    // The next line makes sure that the guard did not pass merely because there were hardly any
    // texts.
    expect(blocked).toEqual([]);
    expect(content.headlineOptions.length).toBeGreaterThan(1);
  },
);

// Words in common are not enough as proof. The installation of six exhibitions backs “Exhibition
// installation”, leading 22 colleagues backs “Team leadership”, and CIP is known as
// “Clean-in-Place”. Concert halls and schools, however, back neither “Concert promotion” nor
// “School management”.
test("a skill is backed up by what shows it, and none that its owner lists is doubted", () => {
  const facts = confirmedFacts(`Tyra Boone
Experience
Team Lead, Rigg Ltd, 2019 – Present
• Lead 22 colleagues on the late shift
• Look after the museum's workshop and two concert halls
• The installation of six exhibitions for schools
• Notarized documents

Skills
• Forklift: sit-down, stand-up reach, order picker
• Inbound / outbound
• Tuning
• CIP`);
  const given = filledUp({
    headline: "Team & Lead at Rigg",
    skills: [
      "Tuning",
      "School management",
      "Concert promotion",
      "Exhibition installation",
      "Team leadership",
      "Welding",
      "Notary Public",
      "Public Speaking",
      "Clean-in-Place",
    ],
  });
  const content = packFor(facts, given);
  // The first skill comes from the profile, since a line of the résumé proves it. Of “Forklift:
  // sit-down, stand-up reach, order picker” only the part before the colon is short enough to be a
  // heading of its own.
  expect(content.headlineOptions[0]).toBe("Team Lead at Rigg | Exhibition installation · Forklift · CIP");
  expect(content.currentStrengths).toEqual([
    "Your resume backs up skills that you list: “Exhibition installation”, “Tuning”, “Clean-in-Place” and “Team leadership”.",
  ]);
  // A skill without proof, such as Welding, is not praised as backed up, but it is not put up for
  // removal or questioned either.
  expect(content.skills.remove).toEqual([]);
  expect(content.itemsRequiringConfirmation).toEqual([]);
});

// The title joins an unpaid half and a paid one with a slash, and the headline takes the paid
// half. The line about training must not become a third employer, hence the count of 2.
test("the job of today heads the profile though half of its title is unpaid, and training is no employer", () => {
  const facts = confirmedFacts(`Noor Haddad
Berufserfahrung
Ranger im Freiwilligenprogramm / Umweltbildner, Naturstation Feldtakt, seit 04/2021, 30 Std.
- Führungen für Schulklassen
Fischwirt, Kutter Nord, 2012 bis 2021
- Netze geflickt
Ausbildung: Fachkraft im Fahrbetrieb 2011
Kann: Kasse, Erste Hilfe`);
  const given = filledUp({ headline: "Auf See", skills: ["Kasse"] });
  const content = packFor(facts, given, "de");
  expect(content.headlineOptions[0]).toMatch(/Umweltbildner bei der Naturstation Feldtakt/);
  expect(content.experienceUpdates).toHaveLength(2);
  // The opposite case: beside a job that is paid altogether, the half unpaid title yields,
  // although it stands first.
  expect(mainJobOf([{ title: "Volunteer Coach / Treasurer" }, { title: "Baker" }])?.title).toBe("Baker");
  expect(JSON.stringify(content)).not.toContain("Fahrbetrieb");
});

test("without work that may be shown there is no About text, and the advice says what it needs", () => {
  const facts = confirmedFacts(GROWER);
  // Only the lines become private; the jobs themselves stay in the facts. The advice then has to
  // explain the empty text by the missing consent.
  for (const { statements } of facts.roles) for (const statement of statements) statement.isPublic = false;
  const content = packFor(facts);
  expect(content.about).toBe("");
  expect(content.criticalProblems.find(({ issue }) => issue.includes("About"))?.fix).toContain("public use");
});

/**
 * An empty `roles` means that no target is set, in which case `leadingJob` takes the newest job
 * that is no side job and compares no years.
 */
const headlinesOf = (text: string, roles = "") => {
  const facts = confirmedFacts(text, { target: { roles } });
  return packFor(facts).headlineOptions;
};

// Three ways to a wrong lead. The Minijob is newer but set aside by `isAside`. The courier's job
// counts 1 year, since both ends are counted, and the bookbinder's 1999–2026 counts 28; that is at
// least 3 × 1 and ended recently enough, so the wanted trade leads. “Head Chef” is in no title
// held, so `ownHeadline` gives nothing and the cook's job leads.
test.each([
  [
    "a side job does not lead",
    "Mia Lenz\nBerufserfahrung\nKasse und Büro (Minijob), Malerbetrieb Lenz, seit 02/2026\n- Rechnungen\n\nDrucker, Hansadruck GmbH, 1999 – 01/2026\n- Offsetdruck",
    "Drucker",
  ],
  [
    "a few months of other work do not, beside years in what is looked for",
    "Mia Lenz\nExperience\nCourier, Parcelfox, 02/2026 – Present\n• Delivers parcels\n\nBookbinder, Hansa Press, 1999 – 01/2026\n• Bound 40 books a week",
    "Bookbinder",
  ],
  [
    "nor does what is only wished for",
    "Mia Lenz\nPosition wanted Head Chef\nExperience\nCook, Hotel Rigg, 2019 – Present\n• Runs the grill",
    "Cook at Hotel Rigg",
  ],
])("in the headline %s", (_, text, expected) => {
  // The part before “ at ” serves as the target, so the third case aims at “Cook”, not at the
  // whole headline.
  expect(headlinesOf(text, expected.split(" at ")[0])[0]).toMatch(new RegExp(`^${expected}`));
  // Without a target the courier may lead, so no leader is checked here, only that neither the
  // wish nor the mark of a side job gets into any option.
  expect(headlinesOf(text).join()).not.toMatch(/wanted|Minijob/);
});

// The title in the profile's headline is kept where it belongs to the employer in the résumé, even
// though the résumé words it differently. A baker at another firm, or an empty headline, gives way
// to the résumé's title.
test.each([
  ["Heizungsmonteur bei Wärmeservice Kallenbach", "Kundendienstmonteur", "Heizungsmonteur"],
  ["Bäcker bei Brotfabrik Nord", "Kundendienstmonteur", "Kundendienstmonteur"],
  ["", "Heizungsmonteur", "Heizungsmonteur"],
])("beside “%s” the headline of a %s names a %s", (headline, title, expected) => {
  const facts = confirmedFacts(
    `Mia Lenz\nBerufserfahrung\n${title}, Wärmeservice Kallenbach GmbH, 2014 – 2020\n- Wartung an Ölheizungen`,
  );
  const given = filledUp({ headline, skills: ["Wartung"] });
  const content = packFor(facts, given, "de");
  // The first word is enough, because each of these titles is a single word.
  expect(content.headlineOptions[0]?.split(" ")[0]).toBe(expected);
});

// The Thai word for “and” stands inside the skill and must not cut it in two. As the pattern ties
// the skill to the bar before it and to the end, it is also the only one in the headline.
test("a skill that goes on behind “and” is one, and an unknown word leads nobody", () => {
  const facts = confirmedFacts(
    "ชื่อ นายบุญมา ใจดี\n\nประวัติการทำงาน\n2560 - ปัจจุบัน ช่างแพทเทิร์น บริษัท สยามการ์เมนท์ จำกัด\n- ทำแพทเทิร์นเสื้อกีฬา\n\nความสามารถพิเศษ\nทำแพทเทิร์นมือ และคอมพิวเตอร์\nพิมพ์สัมผัสสิบนิ้ว",
  );
  const content = packFor(facts, filledUp({}), "th");
  expect(content.headlineOptions[0]).toMatch(/ \| ทำแพทเทิร์นมือ และคอมพิวเตอร์$/);
  expect(content.skills.add[0]).toBe("ทำแพทเทิร์นมือ และคอมพิวเตอร์");
});

test("what is written as people talk stays out, and is named", () => {
  const facts = confirmedFacts(
    "Mia Lenz\nExperience\nCook, Hotel Rigg, 2019 – Present\n• Runs the grill\n• gonna say i trained like 6 ppl lol",
  );
  const content = packFor(facts);
  // The chatty line has to be absent from every other field, but present among the open items, so
  // that its owner learns why it was left out.
  const { itemsRequiringConfirmation, ...texts } = content;
  expect(JSON.stringify(texts)).not.toContain("ppl");
  expect(itemsRequiringConfirmation.join()).toContain("ppl");
});

// The fields are joined in the order of a story: context, claim, result. Full stops go between
// them and none at the end, and the finished story stands above the plain line of the résumé.
test("a note that its owner has told opens with its trouble", () => {
  const facts = confirmedFacts("Mia Lenz\nExperience\nCook, Hotel Rigg, 2019 – Present\n• Runs the grill");
  const told = { context: "Eggs took 22 minutes on Sundays", result: "Under 12 minutes since May" };
  // The later spread wins over what `ownWord` sets, so the note counts as a public card with its
  // own context and result.
  facts.roles[0]?.statements.push({
    ...ownWord("Split the tickets by hand", "Notes"),
    ...{ ...told, cardId: "note", isPublic: true },
  });
  const { about } = packFor(facts);
  expect(about).toContain(
    "• Eggs took 22 minutes on Sundays. Split the tickets by hand. Under 12 minutes since May\n• Runs the grill",
  );
});

// biome-ignore format: a table to read
test.each([
  ["script for new starters, 40 min before, now 5", false],
  ["grill runs since may", true],
  ["script for the till, 40 min", true],
])("a note whose content the texts tell in other words is not called unused: %s", (note, isLeft) => {
  // Shares the new starters and the figures 5 and 40 with the first note, which is therefore used
  // up. The note about the till also has a script and 40 minutes, but another subject, so it is
  // still reported.
  const line = "Wrote a script for new starters: 5 minutes instead of 40";
  const facts = confirmedFacts(`Mia Lenz\nExperience\nCook, Hotel Rigg, 2019 – Present\n• Runs the grill\n• ${line}`);
  facts.further.push({ ...ownWord(note, "Notes"), isJotted: true, cardId: "note", isPublic: true });
  const { about, itemsRequiringConfirmation } = packFor(facts);
  expect(about).toContain(line);
  expect(itemsRequiringConfirmation.join().includes(note)).toBe(isLeft);
});

// The Thai job and its English entry share no word, only the start in August 2020. That is enough
// to match them and to notice that one ended in 02/2023 while the other still runs. The
// apprenticeship is found under education, and the years at home are no job, so only the cook's
// post is missing.
test("only what is surely not on the profile is called missing, and an end that it lacks is found in any script", () => {
  const facts = confirmedFacts(`Mia Lenz
Experience
Cook, Hotel Rigg, 03/2023 – Present
• Runs the grill

แอดมินร้านค้าออนไลน์, ร้านผ้าบ้านยายนวล, 08/2020 – 02/2023
• Chat with customers

Ausbildung Köchin, Gasthof Adler, 2011 – 2014

At home with family, 2014 – 2020`);
  const given = filledUp({
    experience: [{ title: "Online Shop Admin", company: "Baan Yai Nuan", dates: "Aug 2020 - Present" }],
    education: [{ school: "Gasthof Adler", degree: "Köchin", dates: "2011 - 2014" }],
  });
  const content = packFor(facts, given);
  expect(content.linkedinGaps[0]).toBe("Jobs that are not on the profile: “Cook, Hotel Rigg”");
  expect(content.criticalProblems.map(({ issue }) => issue)).toContain(
    "In your resume, but not on the profile: “Cook, Hotel Rigg”.",
  );
  expect(content.contradictions).toHaveLength(1);
  expect(content.contradictions[0]?.detail).toContain("Present");
});

// Title, employer and language all differ, and only the years 2015–2017 agree. Since this may be
// the same job, the pack must not claim that it is missing.
test("a job that began in the same year may be on the profile in another language", () => {
  const resume = readResume(
    "Mia Lenz\nBerufserfahrung\nLaborantin, Städtisches Wasserwerk, 2015 – 2017\n• Wasser geprüft",
  );
  const linkedin = filledUp({
    experience: [
      {
        title: "Laboratory Assistant",
        company: "Kharkiv Utility",
        dates: "2015 - 2017",
        description: "Tested 30 samples a day",
      },
    ],
  });
  const cards = cardsOf({ resume, linkedin }, countedIds()).map(allowed);
  const facts = factsOf({ reading: resume, cards });
  const content = packFor(facts, linkedin);
  expect(JSON.stringify([content.criticalProblems, content.linkedinGaps])).not.toMatch(
    /not on the profile: “Laborantin/,
  );
});

// A number alone is no reason to replace an existing About text: the 11 states give none, while
// the waste that fell from 12 kg to 5 kg does.
test.each([
  ["Runs the grill", ""],
  ["FLATBED, STEEL AND LUMBER, 11 STATES", ""],
  ["Cut food waste from 12 kg to 5 kg a day", "Cut food waste"],
])("whoever has an About text is offered another for “%s” only where it tells more", (line, told) => {
  const facts = confirmedFacts(`Mia Lenz\n\nExperience\nCook, Hotel Rigg, 2019 – Present\n• ${line}`);
  const given = filledUp({ about: "Thirty years at the stove, and not one complaint." });
  const { about } = packFor(facts, given);
  // An empty `told` needs its own pattern, because a regular expression made from an empty string
  // matches any text.
  expect(about).toMatch(told ? new RegExp(told) : /^$/);
});

// In the second summary even the 9 years do not save a sentence that calls its writer
// hard-working. In the third the plain first sentence is kept, and the line break right after it
// shows that the praise behind it was dropped.
test("what the check calls praise without proof opens no About text", () => {
  const aboutOf = (summary: string) =>
    packFor(
      confirmedFacts(`Mia Lenz\nSummary\n${summary}\n\nExperience\nCook, Hotel Rigg, 2019 – Present\n• Runs the grill`),
    ).about;
  expect(aboutOf("I am a highly motivated cook with a love of food. I thrive in a busy kitchen.")).toMatch(
    /^I have been/,
  );
  expect(aboutOf("I am a hard-working cook with 9 years of experience. I love food.")).toMatch(/^I have been/);
  expect(aboutOf("I cook for 90 guests a night. I am a motivated team player.")).toMatch(
    /^I cook for 90 guests a night\.\n/,
  );
});

// The job runs from 2016 but the title only from 2019. “Since 2016” would be untrue of the title,
// so the sentence names no year.
test("nobody has been for the whole job what they became in it", () => {
  const facts = confirmedFacts(
    "Mia Lenz\nExperience\nPastry Chef (since 2019), Hotel Rigg, 2016 – Present\n• Runs the grill",
  );
  const content = packFor(facts);
  expect(content.about).toMatch(/^I am a Pastry Chef at Hotel Rigg\.\n/);
});

// The current job has no bullet point, so the earlier one supplies them, under its employer's
// name, lest they be taken for work of today.
test("where the job of today has no line yet, the About text tells of the one before", () => {
  const facts = confirmedFacts(
    "Mia Lenz\nExperience\nMobile Mechanic, 2025 – Present\nGarage Owner, Rigg Motors, 2013 – 2025\n• Repair of engines and brakes",
  );
  const { about } = packFor(facts);
  expect(about).toContain("At Rigg Motors:\n• Repair of engines and brakes");
});

// The first claim already holds both figures, 95 and 40, so context and result add nothing. The
// second holds neither and is framed by both. `actions` would only repeat the claim and is left
// out in both cases.
test.each([
  [
    "Made a plate with dowel pins, which cut the setup from 95 to 40 min",
    "Made a plate with dowel pins, which cut the setup from 95 to 40 min",
  ],
  [
    "Made a plate with dowel pins",
    "Setup took 95 min because of the vise. Made a plate with dowel pins. 40 min after that",
  ],
])("what a note's fields tell once more is not told again: %s", (claim, expected) => {
  const facts = confirmedFacts("Mia Lenz\nExperience\nMachinist, Rigg Ltd, 2019 – Present\n• Runs the mill");
  facts.roles[0]?.statements.push({
    ...ownWord(claim, "Notes"),
    ...{ excerpt: "bracket job", cardId: "note", isPublic: true },
    ...{ context: "Setup took 95 min because of the vise", result: "40 min after that" },
    actions: ["Made one plate with pins, so the job drops in"],
  });
  const { about } = packFor(facts);
  // The line breaks on both sides pin down the whole bullet point, so nothing added in front or
  // behind goes unnoticed.
  expect(about).toContain(`\n• ${expected}\n`);
});

test("a note tells its story in the About text, unless it names others or nobody would publish it", () => {
  const facts = confirmedFacts("Mia Lenz\nExperience\nCook, Hotel Rigg, 2019 – Present\n• Runs the grill");
  const of = facts.roles[0]?.mark;
  // Ties each note to the cook's job through `of`, if the role has a mark. This is why the open
  // items below do not ask to name the job.
  const note = (claim: string, isPublic = true) => ({
    ...ownWord(claim, "Notes"),
    ...{ isPublic, cardId: claim, isJotted: true as const, ...(of && { of }) },
  });
  // Only the first note may be told. The next two are about other people, the fourth is written as
  // people talk, and the last is not public. None of them may leave a trace in the About text,
  // which is compared as a whole.
  facts.further.push(
    note("The eggs took 22 minutes. I split the tickets by hand. By May it was under 12."),
    note("Mrs. Dale was short of cups. I lent her 40. She served 90 guests."),
    note("A resident was losing weight. I brought him 2 eggs a day. He put on 4 kilos."),
    note("Boiler broke. I called ppl. We opened at 9."),
    note("The oven was broken. I baked at home. We sold all 60 loaves.", false),
  );
  const pack = packFor(facts);
  expect(pack.about).toBe(
    "I have been a Cook at Hotel Rigg since 2019.\n• The eggs took 22 minutes. I split the tickets by hand. By May it was under 12\n• Runs the grill",
  );
  const open = pack.itemsRequiringConfirmation.join("\n");
  expect(open).toContain("as a stranger would");
  expect(open).toContain("I lent her 40");
  expect(open).toContain("in a single sentence");
  expect(open).not.toContain("name the job");
  // A note that has found its place in the About text must not be reported as unused as well.
  expect(open).not.toContain("I split the tickets");
});

// The second sentence of the summary holds a name and a telephone number and falls away as a
// whole, while the first still opens the text. Python is listed under languages but is none that
// people speak.
test("nobody's number gets into the About text, nor a tongue that only computers speak", () => {
  const facts = confirmedFacts(
    "Mia Lenz\nSummary\nI shear for three stations. Mrs Aitken, Glenfalloch: 03 555 0102.\n\nExperience\nShearer, Rigg Shearing, 2019 – Present\n• Shears 250 ewes a day\n\nLanguages\nPython\nMaori",
  );
  const { about } = packFor(facts);
  expect(about).toMatch(/^I shear for three stations\.\n/);
  expect(about).not.toMatch(/555|Python/);
});

test("which of two dates is right is asked once, and what was decided is named for correction", () => {
  const facts = confirmedFacts("Mia Lenz\nExperience\nCook, Hotel Rigg, 2019 – 2023\n• Ran the grill");
  const given = filledUp({ experience: [{ title: "Cook", company: "Hotel Rigg", dates: "2019 - Present" }] });
  // A function, so that each call writes the pack anew. The answer pushed below only takes effect
  // in a pack written after it.
  const audited = () => packFor(facts, given);
  const [found] = audited().contradictions;
  expect(audited().itemsRequiringConfirmation.join()).toContain("Which is right?");
  // An answer is found by this exact text, built from the two fields of the contradiction.
  // Different wording in either of them would leave the question open.
  const key = `${found?.between}: ${found?.detail}`;
  facts.answers.push({ key, question: key, answer: "2019 – 2023", source: "guided", updated_at: "" });
  const { itemsRequiringConfirmation, contradictions, manualSteps } = audited();
  expect(itemsRequiringConfirmation.join()).not.toContain("Which is right?");
  // The contradiction itself remains after the answer; only the question goes, and a step for
  // correcting the profile takes its place.
  expect(contradictions).toHaveLength(1);
  expect(manualSteps).toContain(
    "Under Experience, correct: “Cook, Hotel Rigg”: “2019 – 2023” instead of “2019 – Present”.",
  );
});

// The answer is free text and has to be understood, not just searched: “Chef, not cook” contains
// the résumé's title but decides against it. “Neither” decides for no title, so no correction
// follows.
test.each([
  ["Cook", true],
  ["Chef, not cook", false],
  ["Neither", false],
])("“Cook” or “Chef”, answered with “%s”: the profile is to be corrected: %s", (answer, isOutdated) => {
  const facts = confirmedFacts("Mia Lenz\nExperience\nCook, Hotel Rigg, 2019 – 2023\n• Ran the grill");
  const given = filledUp({ experience: [{ title: "Chef", company: "Hotel Rigg", dates: "2019 - 2023" }] });
  const audited = () => packFor(facts, given);
  const [found] = audited().contradictions;
  const key = `${found?.between}: ${found?.detail}`;
  facts.answers.push({ key, question: key, answer, source: "guided", updated_at: "" });
  expect(audited().manualSteps.join("\n").includes("“Cook” instead of “Chef”")).toBe(isOutdated);
});

// The profile calls the current post “Waiter”, yet the résumé's title is used, even where the
// profile's headline names the earlier post. As both posts have the same employer, the older lines
// stand under title and employer, since the employer alone would not tell them apart.
test("a post is named as the resume has it, and what was done in an earlier one there stands below that one", () => {
  const facts = confirmedFacts(
    "Mia Lenz\nExperience\nAssistant Manager, Hotel Rigg, 2019 – Present\n• Cut food waste from 40 to 12 kg a week\nCook, Hotel Rigg, 2015 – 2018\n• Cooked breakfast for 80 guests",
  );
  const experience = [{ title: "Waiter", company: "Hotel Rigg", dates: "2019 – Present" }];
  const packWith = (headline: string) => packFor(facts, filledUp({ headline, experience }));
  const pack = packWith("");
  for (const { headlineOptions } of [pack, packWith("Cook at Hotel Rigg")])
    expect(headlineOptions).toEqual(["Assistant Manager at Hotel Rigg"]);
  expect(pack.about).toContain("12 kg a week\n\nCook, Hotel Rigg:\n• Cooked breakfast");
});

// The dates stand once above the employer, and the posts below give only their own. “ab 1998” has
// a start but no end, so it takes 2026 from the employer, and as March 2026 lies before `now`, the
// sentence is in the past tense. The prose drops legal form and town; the employer field drops
// only the town.
test("a post below its employer's years ended with them", () => {
  const facts = confirmedFacts(
    "Mia Lenz\nBerufspraxis\n01.08.1991 - 31.03.2026\nArmaturenwerk Lenz GmbH & Co. KG, Iserlohn\nSachbearbeiterin Lohnabrechnung (ab 1998)\n- Abrechnung für 240 Leute\nBürokauffrau im Einkauf (1991 - 1998)\n- Bestellungen",
  );
  const content = packFor(facts, filledUp({}), "de");
  expect(content.about).toMatch(
    /^Ich war von 1998 bis 2026 Sachbearbeiterin Lohnabrechnung beim Armaturenwerk Lenz\.\n/,
  );
  expect(content.experienceUpdates.map(({ employer }) => employer)).toEqual(
    Array(2).fill("Armaturenwerk Lenz GmbH & Co. KG"),
  );
});
