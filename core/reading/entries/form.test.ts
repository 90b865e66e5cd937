/*
 * Runs whole résumés through readResume and compares what comes out, so a case covers the section
 * splitting and the name reading around a form as well as form.ts itself. Most cases give printed
 * lines whose cells carry their left edge, as in "40|Company   160|Okapi", because labels and
 * values are told apart by where they stand; one case passes plain typed text instead. entriesOf
 * flattens roles and education into short lists of strings for the comparison, while the cases
 * about the person, summary or skills read the result directly.
 */
import { expect, test } from "vitest";
import { readResume } from "../read";
import { printed } from "../testing/printed";

/**
 * Puts a name above the given lines, then lists the roles before the education, whatever their
 * order on the page. The first string of each entry is "title @ organisation, period", so an
 * employer that was not found shows as "@ ,". The place is not part of it. "as set" is added just
 * where asSet holds, so an entry that has it unexpectedly fails the comparison.
 */
const entriesOf = (...lines: string[]) => {
  const { roles, education } = readResume(printed(["40|*Lea Ott", "", ...lines]));
  return [...roles, ...education].map(({ title, organisation, period, lines, asSet }) => [
    `${title} @ ${organisation}, ${period?.written}`,
    ...lines.map(({ text }) => text),
    ...(asSet ? ["as set"] : []),
  ]);
};

// A second "Company" starts the next entry, since recordsOf opens a record when a label or kind
// comes again. The lone "passed" goes on with the label "Highest grade" above it and must not turn
// up in the title. "Subjects" is no field of an entry, so its label stays in front of its value.
test("the labels of a form tell what its values are, however long they are", () => {
  expect(
    entriesOf(
      ...["40|*EMPLOYMENT HISTORY", ""],
      ...["40|*Company   160|Okapi Contact Centre", "40|*Position   160|Team Leader – Customer Care"],
      ...["40|*Period   160|March 2019 – current", "40|*Duties   160|Managing a team of 18 agents"],
      ...["160|Call monitoring and coaching", "160|Daily stats and leave", ""],
      ...["40|*Company   160|Nightjar Clothing", "40|*Position   160|Cashier"],
      ...["40|*Period   160|May 2015 – February 2019", "40|*Duties   160|Till, stock take", ""],
      ...["", "40|*EDUCATION", "", "40|*Last school attended   160|Valley Secondary School"],
      ...["40|*Highest grade   160|Grade 12 (Matric)", "40|*passed", "40|*Year   160|2009"],
      ...["40|*Subjects   160|English, Tourism", "", "40|*Institution   160|Okapi College"],
      ...["40|*Qualification   160|N6 Business Management", "40|*Year   160|2012"],
    ),
  ).toEqual([
    [
      "Team Leader – Customer Care @ Okapi Contact Centre, March 2019 – current",
      ...["Managing a team of 18 agents", "Call monitoring and coaching", "Daily stats and leave"],
    ],
    ["Cashier @ Nightjar Clothing, May 2015 – February 2019", "Till, stock take"],
    ["Grade 12 (Matric) @ Valley Secondary School, 2009", "Subjects: English, Tourism"],
    ["N6 Business Management @ Okapi College, 2012"],
  ]);
});

// The bullets stand right below "Period", yet fieldsOf opens a field of points for them, or they
// would be joined to the dates. "National Service" has no kind, but a second "Period" follows it,
// so recordsOf begins a record there and entryOf takes the label as title and the value as
// organisation.
test("points below the fields of a form tell of the work, and a service that has its own dates is an entry", () => {
  expect(
    entriesOf(
      ...["40|*WORKING EXPERIENCE", "", "40|Company   160|: Okapi Builders Ltd", "40|Position   160|: Surveyor"],
      ...["40|Period   160|: Jul 2020 to Present", "40|• Settle final accounts", "40|• Guide two assistants", ""],
      ...["40|National Service   160|: Civil Defence Force", "40|Period   160|: Apr 2009 to Apr 2011"],
    ),
  ).toEqual([
    ["Surveyor @ Okapi Builders Ltd, Jul 2020 to Present", "Settle final accounts", "Guide two assistants"],
    ["National Service @ Civil Defence Force, Apr 2009 to Apr 2011"],
  ]);
});

// The counterpart of the case above: "Reason for leaving" also has no kind and stands right above
// a "Period". As the first field here is a date, recordsOf keeps it in the entry before; otherwise
// "Reason for leaving @ Firm closed" would become a job.
test("where each entry of a form begins with its dates, why it ended stands at its end", () => {
  expect(
    entriesOf(
      ...["40|*WORKING EXPERIENCE", "", "40|Period   160|2016 – 2020", "40|Company   160|Okapi Tours"],
      ...["40|Position   160|Tour Guide", "40|Duties   160|Day tours", "40|Reason for leaving   160|Firm closed", ""],
      ...["40|Period   160|2013 – 2016", "40|Company   160|Nightjar Hotel", "40|Position   160|Receptionist"],
    ),
  ).toEqual([
    ["Tour Guide @ Okapi Tours, 2016 – 2020", "Day tours", "Reason for leaving: Firm closed"],
    ["Receptionist @ Nightjar Hotel, 2013 – 2016"],
  ]);
});

// With one cell a line, fieldsOf finds nothing at first and withLabelsInCells has to split the
// labels off. That needs at least six labelled lines and no more than half of the labels distinct:
// two jobs give 12 lines with 6 labels, which just passes, while a single job would not.
test("a typed form has numbered sections, two lines for a period, and questions without an answer", () => {
  const job = (employer: string, post: string, from: string, to: string, duty: string) =>
    `Employer: ${employer}\nPost held: ${post}\nFrom: ${from}\nTo: ${to}\nMain duties:\n${duty}\nReason for leaving: -\n\n`;
  const jobs =
    job("Okapi Books", "Buyer", "04/2019", "Present", "School accounts.") +
    job("Heron Library", "Clerk", "10/2010", "03/2019", "Issue desk.");
  const { roles } = readResume(`Lea Ott\n\nSECTION 2 - EMPLOYMENT (most recent first)\n\n${jobs}`);
  // One line each: the duty. "Reason for leaving: -" holds no letter or digit, so isAnswered is
  // false and it adds no line. "From" and "To" are joined with " – " into one period.
  expect(
    roles.map(({ title, organisation, period, lines }) => [title, organisation, period?.written, lines.length]),
  ).toEqual([
    ["Buyer", "Okapi Books", "04/2019 – Present", 1],
    ["Clerk", "Heron Library", "10/2010 – 03/2019", 1],
  ]);
});

// "ผลงาน :" must neither begin an entry nor appear as a line; what stands below it follows the
// duties of the same job.
test("a Thai form has no space behind its colons, and names what was achieved in a job below its duties", () => {
  const job = (title: string, shop: string, dates: string, ...below: string[]) => [
    ...["", `40|ตำแหน่ง:${title}`, `40|ชื่อร้าน:${shop}`, `40|ระยะเวลา : ${dates}`, "40|หน้าที่รับผิดชอบ :"],
    ...below.map((text) => `40|${text}`),
  ];
  expect(
    entriesOf(
      "40|*งานที่เคยทำ",
      ...job("ช่างเย็บผ้า", "ร้านนกฮูก", "2561 - 2565", "ซ่อมซิป", "ผลงาน :", "งานเสียลดลง"),
      ...job("พนักงานขาย", "ร้านนกเงือก", "2555 - 2561", "คิดเงิน"),
    ),
  ).toEqual([
    ["ช่างเย็บผ้า @ ร้านนกฮูก, 2561 - 2565", "ซ่อมซิป", "งานเสียลดลง"],
    ["พนักงานขาย @ ร้านนกเงือก, 2555 - 2561", "คิดเงิน"],
  ]);
});

// The job below the table is there to put the table in the middle of the section; its own entry is
// not compared.
test("a table without dates, in the middle of a job, is a list of what it was about", () => {
  const [job = []] = entriesOf(
    ...["40|*WORK HISTORY", "", "40|*Self employed wool classer, 2016 to now", "40|Half the year, in the same sheds."],
    ...["40|Station   160|District   280|Sheep   400|Stands", "40|Ibis Creek   160|Nyngan   280|14,000 merino   400|8"],
    ...["40|Owl Bend   160|Bourke   280|9,000 merino   400|10", ""],
    ...["40|*Okapi Shearing Ltd, Warren, 2012 to 2016", "40|Shed hand in a contract team."],
  );
  // The head of the entry is cut off, so title and dates are not checked here. Of the column heads
  // just "Stands" is repeated, before the bare numbers 8 and 10.
  expect(job.slice(1)).toEqual([
    "Half the year, in the same sheds.",
    ...["Ibis Creek, Nyngan, 14,000 merino, Stands: 8", "Owl Bend, Bourke, 9,000 merino, Stands: 10"],
  ]);
});

// Headline, details and summary come back in one list, so an exact comparison also shows that no
// field slipped into the summary. The leading null is the missing headline.
test("a form about the person may have two fields in a row, or stand under a heading that promises a profile", () => {
  const detailsOf = (...lines: string[]) => {
    const { person, summary } = readResume(printed(lines));
    return [person.headline, ...person.details.map(({ label, text }) => `${label}: ${text}`), ...summary];
  };
  const rows = ["40|*Address   140|62 Mill Lane, Leeds   300|*Phone   380|0171 555 0173"];
  const status = "40|*Email   140|lea@example.org   300|*Status   380|Irish citizen, partner";
  expect(detailsOf("40|*Lea Ott", "", ...rows, status, "", "40|*Work", "", "40|Cook, Okapi Ltd, 2019 – 2021")).toEqual([
    null,
    ...[
      "Address: 62 Mill Lane, Leeds",
      "Phone: 0171 555 0173",
      "Email: lea@example.org",
      "Status: Irish citizen, partner",
    ],
  ]);
  // The same four columns as above, but with labels that are not starred, and with "Army", which
  // has to be found as a label too.
  const inLine = [
    "40|Address   140|62 Mill Lane, Leeds   300|Phone   380|0171 555 0173",
    "40|Nationality   140|Irish   300|Army   380|served in full",
  ];
  expect(detailsOf("40|*Lea Ott", "", ...inLine)).toContain("Army: served in full");
  const profile = ["40|Father's Name   160|: M. Ott", "40|Date of Birth   160|: 14.02.1996"];
  expect(detailsOf("40|*Lea Ott", "", "40|*PERSONAL PROFILE", "", ...profile)).toEqual([
    null,
    ...["Father's Name: M. Ott", "Date of Birth: 14.02.1996"],
  ]);
});

// The labels begin at 110, 105 and 70 but end near one edge, which fieldsOf accepts in place of a
// common beginning. The last two entries have text right below their dates and no label for it: it
// becomes a title without a label, and entriesOfForm then does not hand down the employer from
// above, hence the empty "@ ,".
test("labels may end in line, name two things, or be missing below the dates", () => {
  expect(
    entriesOf(
      ...["100|*AUSBILDUNG", "110|Zeitraum   160|2010 – 2014", "105|Abschluss   160|Lehre Tischlerei"],
      ...["70|Betrieb / Schule   160|Tischlerei Nachtschwalbe", "110|Zeitraum   160|2014"],
      ...["160|Präsenzdienst, Kaserne Wels (6 Monate)", "110|Zeitraum   160|2008 – 2010", "160|HTL Wels, gewechselt"],
    ),
  ).toEqual([
    ["Lehre Tischlerei @ Tischlerei Nachtschwalbe, 2010 – 2014"],
    ["Präsenzdienst, Kaserne Wels (6 Monate) @ , 2014"],
    ["HTL Wels, gewechselt @ , 2008 – 2010"],
  ]);
});

// "Geburtsort Wels" and "Arbeitgeber Okapi Bahn GmbH, Wels" are single cells, while "Zeitraum" has
// its value in a cell at 155. Both kinds stand in one form, so the shared right edge has to show
// where a label stops.
test("labels that end in line are labels though only a space parts them from their values", () => {
  const reading = readResume(
    printed([
      ...["35|*Angaben zur Person", "30|Nachname(n) / Vorname(n)   155|*OTT Lea", "95|Geburtsort Wels", ""],
      ...[
        "25|*Gewünschte Beschäftigung",
        "155|Lokführerin",
        "",
        "75|*Berufserfahrung",
        "110|Zeitraum   155|*2014 – 2019",
      ],
      ...["55|Beruf oder Funktion Triebfahrzeugführerin", "40|Wichtigste Tätigkeiten Verschub in Wels"],
      ...["155|Bremsproben", "95|Arbeitgeber Okapi Bahn GmbH, Wels"],
    ]),
  );
  const [role] = reading.roles;
  // The page has the surname first and in capitals; the name is expected turned round and in
  // ordinary letters.
  expect(reading.person.name?.text).toBe("Lea Ott");
  expect(reading.summary.map(({ text }) => text)).toEqual(["Gewünschte Beschäftigung: Lokführerin"]);
  expect([role?.title, role?.organisation, role?.place]).toEqual(["Triebfahrzeugführerin", "Okapi Bahn GmbH", "Wels"]);
  expect(role?.lines.map(({ text }) => text)).toEqual(["Verschub in Wels", "Bremsproben"]);
});

// The grid has no heading of its own and follows the bullet directly, so its cells could be taken
// for more of the summary.
test("skills in a grid below a summary are no sentences of it", () => {
  const { summary, skills } = readResume(
    printed([
      ...["40|*Lea Ott", "", "40|*SUMMARY", "40|• Millwright with twelve years in food plants"],
      ...["40|Rigging   180|Blueprint reading   320|Lockout / tagout", "40|Bearings   180|Welding   320|Maximo"],
      ...["", "40|*WORK", "40|Millwright, Okapi Ltd, 2014 – 2019"],
    ]),
  );
  expect(summary.map(({ text }) => text)).toEqual(["Millwright with twelve years in food plants"]);
  expect(skills.map(({ text }) => text)).toContain("Lockout / tagout");
  // Two rows of three cells make six skills; the slash in "Lockout / tagout" must not split it
  // into two.
  expect(skills).toHaveLength(6);
});
