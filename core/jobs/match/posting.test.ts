/*
 * Checks what is read out of the plain text of a job posting. Most cases build a job with `jobOf`
 * and pass it through `readPosting`, which cuts the description into demands and derives skills,
 * asks, years, hours, languages and education from them. Two tables go past it, to `demandsIn` for
 * the cutting itself and to `languagesAskedIn` for a single line. The optional fourth argument of
 * `jobOf` decides the path: with tags, skills and asks come from those tags and the papers found
 * in the text, without them from the text alone. The cases share no state, so their order does not
 * matter.
 */
import { expect, test } from "vitest";
import { jobOf } from "../../tailoring/testing/postings";
import { readPosting } from "./posting";
import { languagesAskedIn } from "./posting-conditions";
import { demandsIn } from "./posting-parts";

// No tags are passed here, so `skillsAskedIn` does the work. In "Proficiency with Relativity,
// iManage and Excel" the opening words are stripped and three names remain. Excel comes first
// because known mentions of a demand go before names that no table has; iManage passes by its
// inner capital, and Relativity only because an English line lists tools. York is capitalised too,
// but nothing in its line marks a list of tools, and "BS in" rules out the line with the degree.
test.each([
  {
    what: "the employer's own business and its benefits ask for nothing",
    desc: "Who we are\nWe build accounting software.\nIn this role you will\n- Write SQL\nWhat we offer\nPayroll deduction and Spanish lessons",
    skills: ["SQL"],
  },
  {
    what: "a task that lost its bullet is no heading",
    desc: "YOUR IMPACT\nOffer advice to clients\nKeep Salesforce up to date\nPERKS\nFree Python course",
    skills: ["Salesforce"],
  },
  {
    what: "programs that no table knows count, places and degrees do not",
    desc: "Qualifications:\nBS in Chemistry\nProficiency with Relativity, iManage and Excel\nA UK address in Leeds or York",
    skills: ["Excel", "Relativity", "iManage"],
  },
  {
    what: "a skill keeps the posting's word",
    desc: "We are a friendly practice. Experience with stock control is an advantage.",
    skills: ["Stock control"],
  },
  {
    what: "one line may hold all parts",
    desc: "Ihre Aufgaben: Buchungen in DATEV; Ablage der Belege. Wir bieten: Kurse in Excel.",
    skills: ["DATEV"],
  },
])("a pasted posting: $what", ({ desc, skills }) => {
  // The lists must match in order and length, so a skill picked up from the benefits or from the
  // firm's own business fails the case. Other fields of the posting are ignored.
  expect(readPosting(jobOf("Clerk", "Alder", desc))).toMatchObject({ skills, alsoAsks: [] });
});

/** Each line behind what it is: T a task, N needed, W welcome, "-" no demand. */
test.each([
  [
    "headings, bullets",
    "- Petal & Stem is a shop by the canal.\n- What the days look like\nT • Bind bouquets\n- Qualifications\nN • Driving licence\n- In return\n- • Flowers to take home",
  ],
  [
    "neither headings nor bullets",
    "- Hi all,\n- we need another crane operator for our site.\nN You must hold a CPCS card.\nN Night shifts are part of the job.\nT You'll check the chains every morning.\n- It pays £22 an hour.",
  ],
  [
    "headings that could head anything",
    "- The nice bits\n- * Two free tickets\n- * 33 days of leave\n- A day backstage\nT * Rig and focus lights\n- Sound like you?\nN * A head for heights\nN * You know an ETC desk",
  ],
  [
    "an outline in figures",
    "- 1. หน้าที่\nT 1.1 ดูแลเด็ก\n- 2. คุณสมบัติของผู้สมัคร\nN 2.1 มีใบอนุญาตประกอบวิชาชีพครู\n- 3. อัตราเงินเดือน 16,500 บาท",
  ],
  [
    "what is only welcome",
    "- Essential\nN Registration with the EHRB\n- Desirable\nW Knowledge of Welsh\n- Salary\n- £34,000",
  ],
  [
    "German, bullets lost",
    "- 🎧 Dein Job\nT Du nimmst Hörbücher auf\n- 💡 Dein Profil\nN Sicherer Umgang mit Pro Tools\n- 🎁 Unser Paket für dich\n- Jobticket",
  ],
  [
    "German sentences",
    "- Wir suchen eine Fachkraft für unser Labor.\nT Sie nehmen Proben entgegen.\nN Schichtdienst ist für Sie kein Problem.\n- Wir zahlen nach Tarif.",
  ],
  [
    "what awaits whoever comes, though it names an apprenticeship",
    "- Das erwartet dich\nT - Du bindest Sträusse\nT - Ausbildung unserer Lernenden\nT - Einkauf und Lager\n- Das bringst du mit\nN - Abgeschlossene Lehre als Floristin",
  ],
  [
    "what awaits them, though some of it sounds like the firm",
    "- Das erwartet Sie:\nT • Beratung unserer Kundinnen und Kunden\nT • Abrechnung mit den Krankenkassen\nT • kleinere Reparaturen\nT • Versorgung mit Gehörschutz\nT • Termine in Senioreneinrichtungen\n- Ihr Profil\nN • Gesellenbrief",
  ],
  [
    "what the firm does, and who supports",
    "- About the role\n- Corrie Mills weaves cloth for three fashion houses.\nT Plan the looms.\n- You will have\nN Two years in a mill",
  ],
  [
    "the head of a page",
    "- FARM HAND\n- Alder Dairies, near Cashel\n- Posted 9 December | Farming | Permanent\n- Alder Dairies is a family business with two units.\n- The job\nT Milk the cows\n- Requirements\nN A driving licence",
  ],
  [
    "the head of a Thai page",
    "- พนักงานบัญชี\n- บริษัท แก้วฟ้า จำกัด\n- เขตบางกะปิ กรุงเทพมหานคร\n- ประกาศเมื่อ 3 วันที่แล้ว\n- หน้าที่\nT - ออกใบกำกับภาษี",
  ],
  [
    "what the employer promises",
    "- About you\nN • You will have a driving licence\nN • You will have a tidy hand\n- Next steps\n- After a first call we invite you to meet the team.\n- You will have an answer within five working days.\n- You will hear from us within two weeks.\n- You will have your own desk.",
  ],
  [
    "a promise below no heading",
    "T You will run the bar.\nN You will have three years of experience.\n- You will have an answer within five working days.\n- You'll hear back from Grace soon.\n- You will have your own desk.\n- Sie hören von uns innerhalb einer Woche.",
  ],
  [
    "Thai",
    "- ร้านกาแฟบ้านดอย เปิดรับสมัครพนักงาน\n- หน้าที่\nT ชงกาแฟและเครื่องดื่ม\n- คุณสมบัติ\nN ทำงานเป็นกะได้\n- สวัสดิการ\n- ประกันสังคม",
  ],
])("the demands of a posting are told by its form: %s", (_, marked) => {
  // The mark and the space behind it are cut off before the text is read: "T • Bind bouquets"
  // gives the kind "T" and the line "• Bind bouquets", with its bullet kept, since the form of a
  // line helps to tell what it is.
  const lines = marked.split("\n").map((line) => ({ kind: line.charAt(0), text: line.slice(2) }));
  const found = demandsIn(lines.map(({ text }) => text).join("\n"));
  // A task counts as "T" before its welcome flag is looked at, so "W" and "N" only tell apart
  // demands that are no tasks.
  const kinds = found.map(({ isTask, isWelcome }) => (isTask ? "T" : isWelcome ? "W" : "N"));
  // Lines marked "-" drop out, and each other line has to yield exactly one demand, in the order
  // of the text. Only the kinds are compared, not the wording.
  expect(kinds).toEqual(lines.flatMap(({ kind }) => (kind === "-" ? [] : kind)));
});

// The tag "Gardening" sends these through the tagged path, as long as `isOwnPosting` does not
// claim the job's id. There `papersAskedIn` puts a required licence in front of the tags, hence
// "Driving licence" before "Gardening". Years, hours, languages and education are still read from
// the text: "held for three years" is no demand for experience and leaves `years` at 0.
test.each([
  ["a heading asks for no training", "Qualifications\n• Patience with guests", { education: "none" }],
  [
    "a licence counts beside a board's tags",
    "Requirements\n• Full driving licence, held for three years\n• Weekend shifts",
    { skills: ["Driving licence", "Gardening"], years: 0, hours: "Weekend shifts" },
  ],
  ["benefits ask for no language", "Requirements\n• Patience\nBenefits\n• Spanish lessons", { alsoAsks: [] }],
  ["years in words", "Your profile\n• Two years of experience in a nursery", { years: 2 }],
])("a tagged posting: %s", (_, desc, expected) => {
  // Each case names just the fields it is about; the rest of the posting may be anything.
  expect(readPosting(jobOf("Gardener", "Alder", desc, ["Gardening"]))).toMatchObject(expected);
});

// Jira stands behind the colleagues in its line. `mentionsOfOwnWork` therefore filters what
// follows them, dropping mentions that name an occupation, and does not cut the text off there; a
// plain cut would lose Jira as well.
test("whoever works with others need not know their trade", () => {
  const desc =
    "What you will do\n• Plan the roadmap together with product management\n• Work closely with sales in Jira";
  expect(readPosting(jobOf("Researcher", "Alder", desc)).skills).toEqual(["Jira"]);
});

// Without tags, `asks` holds what `asksIn` finds, less whatever `isProvable` turns down, up to
// twelve. One demand may give several asks: "Führerschein Klasse B und Staplerschein" becomes two,
// while "Bäcker oder Konditor" stays whole, as both are ways to meet the same demand. What is
// merely welcome stays in the list, like "Meisterbrief".
test.each([
  [
    "a list, with what is only welcome and what no résumé shows",
    "Ihr Profil\n- abgeschlossene Ausbildung als Bäcker oder Konditor\n- Führerschein Klasse B und Staplerschein\n- freundliches Auftreten\n- Meisterbrief von Vorteil",
    ["abgeschlossene Ausbildung als Bäcker oder Konditor", "Führerschein Klasse B", "Staplerschein", "Meisterbrief"],
  ],
  [
    "a mail",
    "You must have a degree in chemistry or a related science and at least a year of hands-on HPLC. The pay is fair. Empower would be a bonus.",
    ["degree in chemistry or a related science", "at least a year of hands-on HPLC", "Empower"],
  ],
  [
    "leading people, though it stands among the tasks",
    "Your tasks\n- lead a team of 3 to 4 care assistants on shift, allocate work\n- order stock\nYou need\n- patience",
    ["lead a team of 3 to 4 care assistants on shift"],
  ],
  [
    "no half of a demand, nothing that is settled by an office, and nothing about applying",
    "Position summary\nYou mend organs.\nDuties\n- Other duties as assigned\nRequirements\n- Knowledge of medical terminology\n- Pre-employment drug screen\n- Garda vetting\nIf you require alternative methods of application, you must ask the employer.",
    ["Knowledge of medical terminology"],
  ],
  [
    "what the posting says of itself behind a demand",
    "Ihr Profil\n- Weiterbildung Wundexperte ICW. Die Kosten übernehmen wir.\n- Quereinsteiger sind herzlich willkommen",
    ["Weiterbildung Wundexperte ICW"],
  ],
  [
    "nothing that is there for whoever reads the page",
    "Requirements\n- Driving licence\n- Informal enquiries: Ida Holt, i.holt@alder.example\n- Set alert for similar jobs\n- Report job",
    ["Driving licence"],
  ],
  [
    "the halves of a German word together",
    "Ihr Profil\n- Ausbildung als Land- und Baumaschinenmechatroniker\n- Führerschein Klasse B und Staplerschein",
    ["Ausbildung als Land- und Baumaschinenmechatroniker", "Führerschein Klasse B", "Staplerschein"],
  ],
  [
    "what one noun holds together, and an example with what it explains",
    "Ihr Profil\n- Weiterbildung in Intensivpflege und Anästhesie\n- Führungserfahrung, z. B. als Schichtleitung\n- ใช้โปรแกรม Word, Excel ได้ดี",
    [
      "Weiterbildung in Intensivpflege und Anästhesie",
      "Führungserfahrung, z. B. als Schichtleitung",
      "ใช้โปรแกรม Word, Excel ได้ดี",
    ],
  ],
  [
    "a Thai degree without the wish that hangs on it",
    "คุณสมบัติ\n1. ปริญญาตรีทุกสาขา หากเป็นสาขาบัญชีหรือการเงินจะพิจารณาเป็นพิเศษ",
    ["ปริญญาตรีทุกสาขา"],
  ],
  ['a Thai wish without the "if" before it', "คุณสมบัติ\n- ถ้าเคยแปลเกม จะพิจารณาเป็นพิเศษ", ["เคยแปลเกม"]],
])("what a posting asks for stays in its own words: %s", (_, desc, asks) => {
  // Wording and order are compared, but not `isWelcome`, which the next table covers.
  expect(readPosting(jobOf("Clerk", "Alder", desc)).asks.map(({ text }) => text)).toEqual(asks);
});

// A remark in brackets weighs only if it speaks of the demand itself. "Level 3 is a bonus" is
// about a higher level, so Level 2 stays needed, whereas "desirable" is said of the certificate.
test.each([
  ["Registered nurse (ward sister well regarded)", "needed"],
  ["Level 2 Food Safety (Level 3 is a bonus)", "needed"],
  ["First aid certificate (desirable, we will train you)", "welcome"],
  ["French is an asset", "welcome"],
  ["Kroatisch oder Serbisch sind ein großes Plus", "welcome"],
  ["มีความรู้เรื่อง SAP ยิ่งดี", "welcome"],
])("a remark tells what is only good to have: %s", (line, weight) => {
  // The heading stands for things that are needed, so a "welcome" has to come from the line's own
  // words.
  const { asks } = readPosting(jobOf("Clerk", "Alder", `Requirements\n- ${line}`));
  // A list of one also proves that the line was not split: neither the bracket nor "Kroatisch oder
  // Serbisch" may turn into a second ask.
  expect(asks.map(({ isWelcome }) => (isWelcome ? "welcome" : "needed"))).toEqual([weight]);
});

// Called directly, the function also reports the language of the posting itself, as "good written
// English" shows; it is `readPosting` that leaves that one out of `alsoAsks`.
test.each([
  ["Good knowledge of Irish payroll legislation", []],
  ["Experience of French cuisine", []],
  ["Spanish a big plus", ["Spanish"]],
  ["Irish speaker preferred, good written English", ["Irish", "English"]],
])("where something comes from is no language that is asked for: %s", (line, languages) => {
  expect(languagesAskedIn(line)).toEqual(languages);
});
