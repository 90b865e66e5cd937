/*
 * Runs tables of résumé lines through the wording functions and compares the results word for
 * word. tidyLine gets lines that it has to reword and lines that it has to leave alone, in the
 * past tense and in a running role. asVerbPhrase is asked for a line as a piece of a longer
 * sentence, and proofread for the right spelling of a single short item. A changed rule shows up
 * as the row whose words moved.
 */
import { expect, test } from "vitest";
import { asVerbPhrase } from "./english/verb-phrase";
import { proofread } from "./proofread";
import { tidyLine } from "./tidy";

// biome-ignore format: a table to read
test.each([
  ["Responsible for planning and running the summer fair", "Planned and ran the summer fair"],
  ["Responsible for managing the budget, hiring staff and writing reports.", "Managed the budget, hired staff and wrote reports."],
  ["Responsible for checking quality by testing code and reviewing designs", "Checked quality by testing code and reviewing designs"],
  ["Responsible for running the shop, resulting in 20% more sales", "Ran the shop, resulting in 20% more sales"],
  ["I am responsible for organising the rota", "Organise the rota"],
  ["Responsible for the installation and maintenance of 40 lifts", "Installed and maintained 40 lifts"],
  ["Responsible for carrying out the sweeping of chimneys", "Swept chimneys"],
  ["Responsible for the day-to-day running of the shop", "Ran the shop day to day"],
  ["Was able to increase sales by 20%", "Increased sales by 20%"],
  ["In charge of a team of 6", "Managed a team of 6"],
  ["Duties included answering calls and greeting visitors", "Answered calls and greeted visitors"],
  ["Assisted in helping residents with their meals", "Helped residents with their meals"],
  ["Have been involved in giving injections", "Helped give injections"],
  ["Responsible for the repairing of roofs and fixing gutters", "Repaired roofs and fixed gutters"],
  ["Helped with organizing the conference", "Helped organize the conference"],
  ["Was involved in the development of a booking app", "Helped develop a booking app"],
  ["Worked on improving load times", "Worked to improve load times"],
  ["I successfully launched the shop in order to reach Asia. I trained my team.", "Launched the shop to reach Asia. Trained the team."],
  ["Visited 12 clients a day. Duties include.", "Visited 12 clients a day."],
  ["Verantwortlich für die Planung der Touren", "Planung der Touren"],
  ["Ich war für den technischen Support und die Schulung der Kunden zuständig.", "Technischer Support und Schulung der Kunden."],
  ["Ich habe ein Team von 5 Personen geleitet", "Leitung eines Teams von 5 Personen"],
  ["Ich habe 12 neue Mitarbeiter geschult", "Schulung von 12 neuen Mitarbeitern"],
  ["Ich habe bei der Inventur geholfen", "Unterstützung bei der Inventur"],
  ["มีหน้าที่รับผิดชอบในการดูแลลูกค้า 30 ราย", "ดูแลลูกค้า 30 ราย"],
])("%s", (line, tidied) => {
  // Each row names English as the document's language, so the German and Thai rows also check that
  // languageOf goes by the line itself. "Verantwortlich für die Planung der Touren" has German
  // words and no English one, which makes the lead negative and picks the German rules.
  expect(tidyLine(line, "en").text).toBe(tidied);
});

test.each([
  "I have been responsible for maintaining the site since 2019",
  "Responsible for marketing campaigns in Spain",
  "Responsible for building maintenance",
  "Responsible for training and development of staff levels, and for payroll",
  "Responsible for answering phones, data entry and filing",
  "Responsible for opening the shop, cleaning floors, post and stock",
  "Responsible for managing a team that runs the shop and training new staff",
  "Responsible for meeting monthly sales targets",
  "Verantwortlich für die Produktion",
  "Responsible for a 20% increase in orders",
  "Responsible for the safety of 200 children",
  "Successfully defended 12 appeals",
  "We built the billing service",
  "Worked on Magic Pocket",
  "Verantwortlich für die Abteilung Einkauf",
  "Verantwortlich für die Planung und einen Etat von 2 Mio. Euro",
  "Verantwortlich für die Planung der Touren und 12 Fahrer",
  "Ich führte die Software in der Filiale ein",
  "รับผิดชอบงบประมาณ 2 ล้านบาท",
])("leaves what it would break or overstate: %s", (line) => {
  // Comparing the whole object also proves that no change is reported for a line that stayed. One
  // guard behind this is staysWhole: "Maintained the site since 2019" would open with a past form
  // that is new to the line while "since 2019" says that the work goes on, so the old words are
  // kept.
  expect(tidyLine(line, "en")).toEqual({ text: line, changes: [] });
});

// biome-ignore format: a table to read
test.each([
  ["Responsible for leading the night shift", "Lead the night shift"],
  ["In charge of a team of 6", "Manage a team of 6"],
  ["Responsible for introducing scanners which halved errors", "Introduced scanners which halved errors"],
  ["Was able to halve errors", "Halved errors"],
  ["Responsible for moving the warehouse to a new site", "Responsible for moving the warehouse to a new site"],
  ["Responsible for managing the team that moved in 2023", "Responsible for managing the team that moved in 2023"],
  ["Ich habe ein Team von 5 Personen geleitet", "Ich habe ein Team von 5 Personen geleitet"],
])("in a running role a duty goes on, a finished deed stays finished, and what may be either keeps its words: %s", (line, tidied) => {
  // Wordings are kept by language and tense together, so "In charge of a team of 6" can give
  // "Managed" in the table above and "Manage" here without one answer standing in for the other.
  expect(tidyLine(line, "en", "present").text).toBe(tidied);
});

test("a change is named", () => {
  // The list holds the kinds of the rules that changed the line, not the words that went.
  expect(tidyLine("Responsible for leading the night shift", "en").changes).toEqual(["opening"]);
});

test.each([
  ["Hired, trained, and retained a team of 35.", "gerund", "hiring, training, and retaining a team of 35"],
  ["Cut costs by moving jobs and trained 5 staff", "gerund", "cutting costs by moving jobs and training 5 staff"],
  ["Built a tool that cut costs and trained 5 users", "gerund", null],
  ["Sold new and used cars", "gerund", null],
  ["Lead a team of 12", undefined, "lead a team of 12"],
  ["Prepare tax returns", "past", "prepared tax returns"],
  ["Lead engineer for payments", undefined, null],
  ["Design of bridges", undefined, null],
  ["Reading ages rose by 14 months", "past", null],
  ["Promoted to shift leader", undefined, null],
  ["Cut errors by 38%. Three wards took it up.", undefined, null],
] as const)("%s as a piece of a sentence", (line, form, phrase) => {
  // Null means that the line cannot be bent with certainty: in "Built a tool that cut costs and
  // trained 5 users" the trainer may be the tool. Where a phrase comes back, it starts small and
  // has lost its full stop, and with no form asked for the verb keeps the one it has.
  expect(asVerbPhrase(line, form)).toBe(phrase);
});

test.each([
  ["Xray", "Xray"],
  ["xray", "X-ray"],
  ["Managment", "Management"],
])("a short item with a capital may be a name, and is left: %s", async (item, read) => {
  // The three rows differ in the item alone. A capital protects "Xray", which could be a name, but
  // not "Managment", which is still put right.
  const about = { language: "en", isTitle: true, elsewhere: "" } as const;
  expect((await proofread(item, about, null)).text).toBe(read);
});
