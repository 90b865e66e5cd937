/*
 * Feeds small invented résumés to the reader and compares what it tells of the person, from name
 * and place to headline and labelled details, with what belongs elsewhere: skills, languages,
 * furniture, lines left unplaced. The shortest cases are plain text in which "⏎" ends a line.
 * Where columns or bold type matter, rows such as "40|*Name" give a horizontal position and an
 * asterisk for bold, or runs are built with coordinates of their own. Many tests also want
 * `unplaced` to be empty, so that a line which loses its place is noticed even when the details
 * are right. No test depends on another.
 */
import { expect, test } from "vitest";
import { printOf } from "../print/runs";
import { readResume } from "../read";
import { printed } from "../testing/printed";
import { readWhole } from "../testing/read-whole";

test.each([
  ["Ren´ee M¨uller", "Renée Müller"],
  ["A N N   L E E", "Ann Lee"],
  ["AnnLee⏎ann.lee@example.org", "Ann Lee"],
  ["ANNLEE⏎ann.lee@example.org", "Ann Lee"],
  ["AnnMcDonald", "Ann McDonald"],
  ["Ann Lee-⏎Walker | Buyer⏎ann@example.org", "Ann Lee-Walker"],
  ["Resume of Ann Lee", "Ann Lee"],
  ["Personal Data Sheet⏎Ann Lee⏎07700 900123", "Ann Lee"],
  ["Ann Lee   Résumé", "Ann Lee"],
  ["Surname: Lee⏎First name: Ann", "Ann Lee"],
  ["Hello,⏎I'm Annie.⏎Ann Lee⏎Designer", "Ann Lee"],
  ["Hallo, ich bin Jörg Müller.⏎Koch⏎0171 5550123", "Jörg Müller"],
  ["Moin Khan⏎Chef⏎07700 900123", "Moin Khan"],
  ["สวัสดีครับ ผมชื่อ สมชาย แก้วใส⏎081-555-0199", "สมชาย แก้วใส"],
  ["Vorname   Jörg⏎Nachname   Müller", "Jörg Müller"],
  ["Nachname(n) / Vorname(n)⏎Adresse(n)⏎Müller, Jörg⏎Am Tor 2, 89073 Ulm", "Jörg Müller"],
  ["Name: L EE, Ann", "Ann Lee"],
  ["Mark Cook⏎Care Assistant⏎07700 900123", "Mark Cook"],
  ["Kellnerin⏎Anna Koch⏎sonne99@example.org", "Anna Koch"],
  ["Dipl.-Ing. (FH) Karl Stein⏎karl@example.org", "Dipl.-Ing. (FH) Karl Stein"],
  ["Mag. (FH) Anna Lindbauer⏎anna.lindbauer@example.org⏎Kenntnisse⏎Auto⏎Ausweis B", "Mag. (FH) Anna Lindbauer"],
  ["Maria del Carmen Ruiz⏎maria@example.org", "Maria del Carmen Ruiz"],
  ["AB⏎Anna Berg⏎Hexham", "Anna Berg"],
  ["annlee⏎ann@lee.org", "Ann Lee"],
  ["Florence Hill⏎Hexham", "Florence Hill"],
  ["Philippa Nunn⏎Organ tuner⏎pip@example.org", "Philippa Nunn"],
  ["Head Cook⏎07700 900123", undefined],
  ["สมชาย ช่างทอง⏎ช่างทำร่ม⏎somchai@example.com", "สมชาย ช่างทอง"],
  ["ชื่อ สมหมาย แก้วกันหา ชื่อเล่น หมาย⏎081-555-0199", "สมหมาย แก้วกันหา"],
  ["ชื่อ นายสมหมาย นามสกุล แก้วกันหา⏎โทรศัพท์ ๐๘๑-๕๕๕-๐๑๙๙", "นายสมหมาย แก้วกันหา"],
  ["ชื่อ - นามสกุล นางมาลี ทองดี (ลี)⏎โทร 081-555-0199", "นางมาลี ทองดี (ลี)"],
  ["ชื่อ และ นามสกุล: มาลี ทองดี⏎โทร 081-555-0199", "มาลี ทองดี"],
  ["First name / Surname: Ann Lee⏎07700 900123", "Ann Lee"],
  ["Name - Vorname   Müller, Jörg⏎0171 5550123", "Jörg Müller"],
  ["Nachname(n) / Vorname(n)⏎Adresse(n)⏎Müller Jörg⏎Am Tor 2, 89073 Ulm", "Jörg Müller"],
  ["พนักงานขาย หน้าร้าน⏎081-555-0199", undefined],
  ["Name⏎Anschrift⏎Telefon", undefined],
  ["Skills⏎Go, SQL⏎Ann Lee⏎Contact⏎a.lee@example.org", "Ann Lee"],
  ["Skills⏎Go, SQL⏎References⏎Bea Roy⏎bea.roy@example.org", undefined],
])("the name in %s", (text, name) => {
  // Where nobody is named, `?.` turns null into undefined, so those rows want no name at all
  // instead of a poor guess. "Bea Roy" is the hardest of them: her address fits her name just as
  // "a.lee" fits "Ann Lee", yet she stands under references and must not become the owner.
  expect(readWhole(text).person.name?.text).toBe(name);
});

// A place is the town with its county, state or country, without street and postcode: of "2040
// Alder St Santa Rosa, CA 95401" only "Santa Rosa, CA" is left. A county or country on a line of
// its own is joined with a comma. A birthplace is no home, and a comma with a year behind it makes
// no place of an award.
test.each([
  ["12 High Street⏎Frome⏎Somerset⏎BA11 1AA", "Frome, Somerset"],
  ["Kade 12345⏎8011 AB Zwolle⏎The Netherlands", "Zwolle, The Netherlands"],
  ["2040 Alder St Santa Rosa, CA 95401", "Santa Rosa, CA"],
  ["Hauptstraße 5 83646 Bad Tölz", "Bad Tölz"],
  ["9000 St. Gallen", "St. Gallen"],
  ["Ottawa, ON K1A 0B1", "Ottawa, ON"],
  ["Greater Boston Area", "Boston"],
  ["Location: Frome", "Frome"],
  ["Permanent address: 9 Oak Lane, Hexham", "Hexham"],
  ["AB", undefined],
  ["Place of birth: Ulm, Germany", undefined],
  ["Open Source Award, 2019", undefined],
])("the place in %s", (text, place) => {
  // The text stands between a name and an e-mail address, so that it is read as part of an
  // introduction. A place that is null compares as undefined.
  expect(readWhole(`Ann Lee⏎${text}⏎ann@example.org`).person.place?.text).toBe(place);
});

test("a form's last lines are a contact and a signature; only the ticked answers hold", () => {
  const { person, sections, skills, furniture } = readWhole(
    "Name   Ann Lee⏎Phone   07700 900123⏎⏎Skills⏎Van   ☒ yes   ☐ no⏎Forklift   ☐ yes   ☒ no⏎⏎In case of emergency   Tom Lee, husband, 07700 900456⏎⏎Signed   Ann Lee",
  );
  expect(person.name?.text).toBe("Ann Lee");
  // The ticked answer is joined to the name of its row, and the box that was left empty goes. A
  // ticked "no" is an answer too, but no skill: "Forklift no" turns up in the furniture below.
  expect(skills.map(({ text }) => text)).toEqual(["Van yes"]);
  expect(sections).toEqual([]);
  // `toEqual` compares the order as well: the signature comes first here, though it is the last
  // line of the page.
  expect(furniture.map(({ text }) => text)).toEqual([
    "Signed Ann Lee",
    "Forklift no",
    "Tom Lee, husband, 07700 900456",
  ]);
});

// Fields follow each other along one row, so a value must end where the next label begins. The
// e-mail field and the one for a photograph are empty, and may neither borrow a neighbour's value
// nor leave a detail of their own.
test("each field of a filled-in form is read for itself, and what only the form says is left out", () => {
  const { person, layout, roles, unplaced } = readWhole(
    printed([
      "40|ชื่อ (นาย/นาง)   160|*นายสมชาย แก้วใส   300|อีเมล์   360|ไลน์   400|*okapi_moo   480|อายุ   520|*33   550|ปี",
      "40|เริ่มงานได้   160|*1 มีนาคม   207|*2569   480|รูปถ่าย",
      "",
      "40|*ความสามารถพิเศษ",
      "40|ขับรถ ☑ ได้ ☐ ไม่ได้ ภาษา   200|*ไทย มลายู",
      "40|พิมพ์ดีด ☐ ได้ ☑ ไม่ได้",
      "40|ท่านเคยป่วยหนักหรือไม่ ☐ เคย ☑ ไม่เคย",
      "",
      "40|*ประวัติการทำงาน",
      "+6",
      "40|*Buyer   160|*Okapi Ltd   300|2019 – 2022",
    ]),
  );
  expect(person.name?.text).toBe("นายสมชาย แก้วใส");
  // Values that the form prints in pieces are put together again: "33" and the unit behind its
  // blank become "33 ปี", and a day and a year at two positions become one date.
  expect(person.details.map(({ label, text }) => `${label}: ${text}`)).toEqual([
    "ไลน์: okapi_moo",
    "อายุ: 33 ปี",
    "เริ่มงานได้: 1 มีนาคม 2569",
  ]);
  // One line holds a ticked skill and a labelled list, which become two items. Typing and the
  // question about illness are both answered with no, and leave nothing here.
  expect(layout?.flatMap(({ items }) => items.map(({ text }) => text))).toEqual(["ขับรถ ได้", "ภาษา: ไทย มลายู"]);
  expect(roles.map(({ title, organisation }) => [title, organisation])).toEqual([["Buyer", "Okapi Ltd"]]);
  // The refused answers must not come back as unplaced lines either.
  expect(unplaced).toEqual([]);
});

// "GCSEs", "Training" and "Night shifts" are as bold as the headings and begin a line as they do;
// only the numbered lines may open a section.
test("where a form numbers its sections, its rows head none, and what it asks for is no part of an answer", () => {
  const { headings, layout, education, sections } = readResume(
    printed([
      ...["40|*1. Personal details", "+6", "40|*Name   160|Ann Lee   300|*Phone   380|07700 900123", ""],
      ...["40|*2. Education", "+6", "40|*Diploma   160|Okapi College, Leeds   300|*Gribbed   380|2012"],
      ...["40|*GCSEs   160|Valley High School, Hull   300|*Gribbed   380|2009", ""],
      ...["40|*3. Employment", "40|2012 – 2019   160|Okapi Ltd   300|Buyer", ""],
      ...["40|*4. Skills", "+6", "40|*Training   160|Forklift, 2018", "40|*Night shifts   160|☑ yes ☐ no"],
      ...["40|*Emergency contact   160|Tom Lee (husband) 07700 900456", "", "", ""],
      "200|Signed Ann Lee   330|Applicant   400|Date 3 May 2026",
    ]),
  );
  expect(headings.map(({ text }) => text)).toEqual(["Personal details", "Education", "Employment", "Skills"]);
  // "Gribbed" is a label that stands between a school and its year. Both entries must come out
  // without notes, or the form's own word would be told as part of the diploma.
  expect(education.map(({ notes }) => notes)).toEqual([[], []]);
  expect(layout?.at(-1)?.items.map(({ text }) => text)).toEqual(["Training: Forklift, 2018", "Night shifts: yes"]);
  // Neither the emergency contact nor the row with signature and date may be left over as a
  // section.
  expect(sections).toEqual([]);
});

test("the paper's title, a signature and what closes a résumé are no part of what stands beside them", () => {
  const { person, skills, sections, unplaced } = readWhole(
    printed([
      "250|*ใบประวัติย่อ / RESUME",
      ...["40|*ประวัติส่วนตัว", "40|*นางสาวมาลี ทองดี (ลี)", "40|โทร. 081-555-0199", ""],
      ...["40|*ประวัติการศึกษา", "40|ปวส. การบัญชี วิทยาลัยเทคนิคตรัง   300|2561", ""],
      ...["40|*งานอาสา", "40|• ครูสอนว่ายน้ำ สโมสรนกฮูก 2562 - 2566", "40|• แจกอาหาร วัดใหม่", ""],
      ...["40|*ความสามารถ", "40|Excel, Word", "", "", "", "40|ทำงานเป็นกะได้"],
      ...["", "400|ขอรับรองว่าข้อความข้างต้นเป็นความจริง", "400|มาลี ทองดี"],
    ]),
  );
  // `isTitledName` finds "นางสาว" before the first name and counts three words, fewer than five,
  // so the line passes with title and nickname kept. The check for a broker concerns only titles
  // that begin with "นาย".
  expect(person.name?.text).toBe("นางสาวมาลี ทองดี (ลี)");
  expect(skills.map(({ text }) => text)).toEqual(["Excel", "Word"]);
  expect(sections.flatMap(({ lines }) => lines).map(({ text }) => text)).toEqual([
    "ครูสอนว่ายน้ำ สโมสรนกฮูก 2562 - 2566",
    "แจกอาหาร วัดใหม่",
  ]);
  // Empty rows part this line from the skills above, so it is no skill, but it still has to be
  // kept. The title on top, the closing declaration and the signature must not appear beside it.
  expect(unplaced.map(({ text }) => text)).toEqual(["ทำงานเป็นกะได้"]);
});

// In the first row each box stands before its answer, in the second behind it. Read the first way,
// "fair ☐ good ☑" would give the empty box to "good" and leave the tick without a word.
test("answers may stand apart, and their boxes behind them", () => {
  const { layout } = readResume(
    printed([
      ...["40|*Ann Lee", "", "40|*Skills", "40|Welding   160|☑ arc ☑ gas   300|☑ spot ☐ laser"],
      "40|Joinery   160|fair ☐   300|good ☑",
    ]),
  );
  expect(layout?.flatMap(({ items }) => items.map(({ text }) => text))).toEqual([
    "Welding: arc, gas, spot",
    "Joinery good",
  ]);
});

test("how well somebody speaks and writes a language is ticked in columns of their own", () => {
  const { languages } = readResume(
    printed([
      "40|*Languages",
      "40|Language   140|Spoken   260|Read   380|Written",
      "40|French   140|☑ fluent ☐ basic   260|☑ fluent ☐ basic   380|☐ fluent ☑ basic",
      "40|Danish   140|☐ fluent ☑ basic   260|-   380|-",
    ]),
  );
  // The head of each column goes before its ticked answer as long as several columns are filled.
  // Danish has a dash in two of the three, and its single answer stands alone as "basic".
  expect(languages.map(({ name, level }) => [name, level])).toEqual([
    ["French", "Spoken fluent, Read fluent, Written basic"],
    ["Danish", "basic"],
  ]);
});

// No colon stands between a label and its value, and the next label follows in the same row; the
// change of font is the only sign. "Nickname" must become a detail and not compete with "Name".
test("where the names of a form's fields are bold, nothing else need part them from their values", () => {
  const { person } = readWhole(
    printed([
      "40|*Personal details",
      "",
      "40|*Name   65|Ann Lee   105|*Nickname   150|Annie",
      "40|*Nationality   100|Thai   125|*Religion   170|none",
      "40|*Phone   70|07700 900123",
      "",
      "40|*Skills",
      "40|Welding, plumbing and whatever else a house needs",
    ]),
  );
  expect(person.name?.text).toBe("Ann Lee");
  expect(person.details.map(({ label, text }) => `${label}: ${text}`)).toEqual([
    "Nickname: Annie",
    "Nationality: Thai",
    "Religion: none",
    "Phone: 07700 900123",
  ]);
});

// A licence alone, with its classes, tells of the person. Once a car, tools or certificates follow
// in the same line, it is more than that and stays out of the details. "okapi.kitchen" counts as
// an address on the web, "node.js" does not.
test.each([
  ["Führerschein Klasse B", true],
  ["Driving licence B, C1", true],
  ["Führerschein B, eigenes Auto und Werkzeug", false],
  ["Führerschein B, Staplerschein, Ersthelferin (2021)", false],
  ["Driving licence B, Forklift, First Aid (2020)", false],
  ["okapi.kitchen", true],
  ["node.js", false],
])("%s below the birthday tells of the person: %s", (text, isTold) => {
  const { details } = readWhole(`Ann Lee⏎ann@example.org⏎Skills⏎SQL⏎Personal⏎born 1990⏎${text}`).person;
  // A detail may keep its label apart or have none. Joining both and trimming the space of an
  // empty label lets either form equal the line as it was written.
  expect(details.some((detail) => `${detail.label} ${detail.text}`.trim() === text)).toBe(isTold);
});

// The signature follows empty lines after "Sonstiges", and without this rule it would be one more
// line of that section. Hyphen and stops are part of the initials: "H.-J." stands for "Hans-Jörg".
test("initials and the surname sign for the person, and are no point of the last entry", () => {
  const { furniture } = readWhole(
    "Hans-Jörg Adler⏎0171 5550123⏎⏎Berufserfahrung⏎2015 – 2020   Koch, Gasthof Kauz, Ulm⏎• Saucen⏎⏎Sonstiges⏎Feuerwehr seit 1981⏎⏎⏎H.-J. Adler",
  );
  expect(furniture.map(({ text }) => text)).toEqual(["H.-J. Adler"]);
});

// The licence has ten digits and could pass for a telephone number by its length; the words before
// it tell otherwise.
test("the number of a licence calls nobody, and the line with the telephone stands for itself", () => {
  const { details } = readWhole("Ann Lee⏎Nurse | Licence no. 5811099999⏎Tel. 07700 900123 | ann@example.org").person;
  expect(details.flatMap(({ kind, text }) => (kind === "phone" ? text : []))).toEqual(["07700 900123"]);
});

test("a title with a number behind it is no street", () => {
  const { person } = readWhole("Ann Lee⏎CLINICAL NURSE MANAGER 1 · RESPIRATORY⏎Baker Street 5, Leeds");
  // `toMatchObject` still compares the length of an array, so the headline cannot turn up as a
  // second address. The capitals are set down to "Clinical Nurse Manager" on the way.
  expect(person).toMatchObject({
    headline: { text: "Clinical Nurse Manager 1 · Respiratory" },
    details: [{ kind: "address", text: "Baker Street 5, Leeds" }],
  });
});

// The same slash joins the halves of a headline and parts the items of the contact line below it.
// Splitting at each sign alike would cut the trade in two, and not splitting would lose the place.
test.each([
  "Flemish / French Interpreter, Certified",
  "Bar Manager / Sommelier",
  "Floor Team / Sommelier",
  "ช่างไฟฟ้า / Electrician",
  "Pastry & Bread • Sommelier",
])("a headline is whole on both sides of a sign: %s", (headline) => {
  const { person, unplaced } = readWhole(`Ann Lee⏎${headline}⏎Leeds / ann@example.org / 0113 555 0199`);
  expect(person).toMatchObject({ headline: { text: headline }, place: { text: "Leeds" } });
  expect(unplaced).toEqual([]);
});

test("stars between an address and a number are no part of either", () => {
  const { person } = readWhole("Ann Lee⏎Hamilton, ON L8H 3T6 * (905) 555-0147 * ann@example.org");
  expect(person.details.map(({ text }) => text)).toEqual(["Hamilton, ON L8H 3T6", "(905) 555-0147", "ann@example.org"]);
});

test("a telephone number within an address line ends the address, and takes its label along", () => {
  const { person } = readWhole("Jörg Müller⏎Am Tor 2, 89073 Ulm, Tel. 0731 5550123, joerg@example.org, ledig");
  expect(person.place?.text).toBe("Ulm");
  // The order is part of the result: the number that was taken out of the address line comes after
  // the e-mail address, though it stood before it.
  expect(person.details.map(({ text }) => text)).toEqual([
    "Am Tor 2, 89073 Ulm",
    "joerg@example.org",
    "0731 5550123",
    "ledig",
  ]);
});

// The link is cut behind a hyphen that belongs to it, so joining the lines must keep it: "ann-"
// and "lee-07" give "ann-lee-07".
test("what stands below the name is a headline only when it names work; an address cut in two is whole", () => {
  const { person } = readWhole(
    "Ann Lee⏎married, two children⏎ann.lee07⏎@example.org⏎www.linkedin.com/in/ann-⏎lee-07⏎⏎Skills⏎Go, SQL",
  );
  expect(person.headline).toBeNull();
  expect(person.details).toContainEqual(expect.objectContaining({ kind: "email", text: "ann.lee07@example.org" }));
  expect(person.details).toContainEqual(
    expect.objectContaining({ kind: "link", text: "www.linkedin.com/in/ann-lee-07" }),
  );
});

// The job below vouches for the headline: "Ocularist" is the last word of the line and also a word
// of "Senior Ocularist", which is what `namesWorkOf` looks for.
test("a driver's licence is no headline, and a trade in one word that no list knows is one", () => {
  expect(readWhole("Ann Lee⏎Driver's licence: Code B⏎ann@example.org").person.headline).toBeNull();
  const { person } = readWhole("Ann Lee⏎Ocularist⏎ann@example.org⏎⏎Work⏎Senior Ocularist, Okapi Ltd   2017 – 2021");
  expect(person.headline?.text).toBe("Ocularist");
});

test("a headline keeps its dashes, and the name of a form's field is none", () => {
  const { person } = readWhole("Ann Lee⏎Import – Export Clerk⏎ann@example.org⏎Hexham");
  expect(person.headline?.text).toBe("Import – Export Clerk");
  // Two pairs of label and value share this line. The second must become a detail under its own
  // label instead of part of a headline.
  const { person: thai } = readWhole("สมชาย แก้วใส⏎สถานภาพ   โสด   ทางทหาร   ผ่านการเกณฑ์แล้ว⏎โทร   081-555-0199");
  expect(thai.headline).toBeNull();
  expect(thai.details).toContainEqual(expect.objectContaining({ label: "ทางทหาร", text: "ผ่านการเกณฑ์แล้ว" }));
});

/**
 * The distance between two lines of either column. Both columns start at the same height, so their
 * lines lie level, and only the gap between x 40 and x 420 tells them apart.
 */
const LINE = 12;
/**
 * The asterisk makes a line bold and is taken off before printing. The name above is set in 18
 * against 10 here: `largestName` asks for 1.2 times the smallest size, which is 12, so the name is
 * large enough and this text is not.
 */
const WORK = [
  "*Work",
  "Glazier, Alder Windows Ltd",
  "2018 – present",
  "Shop fronts and greenhouses all over the county",
];

/** A name in large letters, work on the left, and a narrow column beside it. Headings begin with `*`. */
const withSidebar = (side: readonly string[]) =>
  printOf([
    [
      { text: "Ann Lee", x: 40, y: 780, size: 18 },
      ...WORK.map((text, at) => ({ text, x: 40, y: 750 - at * LINE, size: 10 })),
      ...side.map((text, at) => ({ text, x: 420, y: 750 - at * LINE, size: 10 })),
    ].map(({ text, x, y, size }) => ({
      str: text.replace("*", ""),
      transform: [size, 0, 0, size, x, y],
      width: text.length * size * 0.5,
      fontName: text.startsWith("*") || size > 10 ? "bold" : "plain",
    })),
  ]) ?? [];

// The number counts the address lines alone, without heading and telephone. House names, "c/o" and
// a room have no street to show for themselves, and belong to the address through the lines around
// them.
test.each([
  [["*Contact", "The Old Bakery", "Station Road", "Hexham NE46 1AB", "07700 900123"], 3],
  [["*Kontakt", "0171 5550123", "c/o Familie Brandl", "Hauptplatz 3/2/14", "8600 Bruck an der Mur"], 3],
  [["*ติดต่อ", "081-555-0199", "หอพักบ้านฟ้า ห้อง 304", "ซ.รามคำแหง 24", "กรุงเทพฯ 10240"], 3],
])("every line of an address belongs to it: %s", (side, count) => {
  const { person, unplaced } = readWhole(withSidebar(side));
  expect(person.details.filter(({ kind }) => kind === "address")).toHaveLength(count);
  expect(unplaced).toEqual([]);
});

test("a village before its town is part of the address, and a trade above a street is none", () => {
  const { person, unplaced } = readWhole("Ann Lee⏎Knockmore, Gort, Co. Galway⏎085 555 0199");
  expect(person.details[0]).toMatchObject({ kind: "address", text: "Knockmore, Gort, Co. Galway" });
  expect(unplaced).toEqual([]);
  expect(readWhole("Ann Lee⏎Glassblower⏎12 Mill Lane⏎Hexham").person.headline?.text).toBe("Glassblower");
});

// "in" at the end of a line waits for its town, so "Leoben" completes the birth and is not taken
// for a home. The Thai halves are joined without a space, the German ones with one.
test("a birthplace on the next line is no address, and half a statement is whole again", () => {
  const { person } = readWhole(
    withSidebar(["*Persönliches", "geb. 3. Jänner 1995 in", "Leoben", "ledig", "Österreicherin"]),
  );
  expect(person.details.map(({ text }) => text)).toEqual(["3. Jänner 1995 in Leoben", "ledig", "Österreicherin"]);
  const { person: thai } = readWhole("สมชาย แก้วใส⏎081-555-0199⏎สมรส   ผ่าน⏎การเกณฑ์ทหารแล้ว");
  expect(thai.details.map(({ text }) => text)).toContain("ผ่านการเกณฑ์ทหารแล้ว");
});

test("a birthday needs no label, and a permit behind the trade is no part of it", () => {
  const { person, unplaced } = readWhole(
    "Urs Lang⏎12.08.1978, Schweizer⏎Beruf: Sprengmeister (Ausweis gültig bis 04/2029)⏎urs@example.org",
  );
  expect(person.headline?.text).toBe("Sprengmeister");
  expect(person.details.map(({ text }) => text)).toContain("12.08.1978, Schweizer");
  expect(unplaced).toEqual([]);
});

// A single word may be a nationality or a trade: "Kosovarin" is a detail, "Monteur" is not, and
// the empty lists say so. The Thai line has no commas and still falls into four statements, of
// which the age and the religion lose their leading word.
test.each([
  ["3. März 1991, Schweizer, in Partnerschaft", ["3. März 1991, Schweizer, in Partnerschaft"]],
  ["5 Braeside, Nether Corrie, Argyll", ["5 Braeside, Nether Corrie, Argyll"]],
  ["Kosovarin⏎verheiratet, zwei Kinder", ["Kosovarin", "verheiratet, zwei Kinder"]],
  ["Schweizer, Bürger von Wil", ["Schweizer, Bürger von Wil"]],
  ["*08.04.1990, ledig", ["*08.04.1990, ledig"]],
  ["อายุ 30 ปี แต่งงานแล้ว ผ่านการเกณฑ์ทหาร ศาสนาพุทธ", ["30 ปี", "แต่งงานแล้ว", "ผ่านการเกณฑ์ทหาร", "พุทธ"]],
  ["Portfolio: ann-lee.example/work", ["ann-lee.example/work"]],
  ["Children's nurse", []],
  ["Monteur", []],
])("what people say of themselves needs no label: %s", (text, details) => {
  const { person, unplaced } = readWhole(`Ann Lee⏎${text}⏎ann@example.org`);
  // The e-mail address was added by the test itself and is left out of the comparison.
  expect(person.details.filter(({ kind }) => kind !== "email").map(({ text }) => text)).toEqual(details);
  expect(unplaced).toEqual([]);
});

// Of two scripts the one written first is the name, and the other is kept as a detail. "SOMCHAI
// K." is the exception: it ends in a single letter with a stop, so the full Thai name takes its
// place and the short one becomes the detail.
test.each([
  ["สมชาย แก้วใส⏎Somchai Kaewsai⏎(หมู)", ["Somchai Kaewsai (หมู)"]],
  ["นางสาวหนึ่งฤทัย เอกวงศ์⏎MISS NUENGRUETHAI EKAWONG", ["MISS NUENGRUETHAI EKAWONG"]],
  ['SOMCHAI "MOO" KAEWSAI⏎สมชาย แก้วใส', ["สมชาย แก้วใส"]],
  ["SOMCHAI K.⏎สมชาย แก้วใส (หมู) — Graphic Designer", ["SOMCHAI K."]],
  ["สมชาย ช่างทอง⏎Front Desk", []],
])("a Thai name in Latin letters is kept, and nothing else is taken for it: %s", (text, details) => {
  const { person } = readWhole(`${text}⏎somchai@example.com`);
  expect(person.details.filter(({ kind }) => kind === "other").map(({ text }) => text)).toEqual(details);
});

test("the job that somebody wishes for is not what they are", () => {
  for (const wish of [
    "ตำแหน่งที่ต้องการ: ช่างเชื่อม / ช่างไฟฟ้า",
    "Job applied for: Welder",
    "Angestrebte Tätigkeit: Schweißer",
  ])
    expect(readWhole(`สมชาย ช่างทอง⏎${wish}⏎somchai@example.com`).person.headline).toBeNull();
});

test("how to call somebody stays beside the number, and the lines of an address are its parts", () => {
  const { person } = readWhole(
    "Ann Lee⏎Contact⏎Flat 2, 14 Tanner's Row⏎Leeds LS1⏎081-555-0199 (ไลน์เบอร์เดียวกัน)⏎ann@example.org",
  );
  expect(person.details.map(({ kind, text }) => [kind, text])).toEqual([
    ["address", "Flat 2, 14 Tanner's Row"],
    ["address", "Leeds LS1"],
    ["phone", "081-555-0199 (ไลน์เบอร์เดียวกัน)"],
    ["email", "ann@example.org"],
  ]);
});

// The paper names its owner twice, in the title and in two fields, and has to give one name.
// Trades stand among the values, "nurse", "bus driver" and "Guard dogs", and none of them may
// become the headline.
test("what stands beside a name in a form is its value, whatever the form asks for", () => {
  const rows = [
    ["Curriculum vitae of Ann Lee"],
    ["Personal details"],
    ["Surname", "Lee"],
    ["First name", "Ann"],
    ["Military status", "Served"],
    ["ส่วนสูง / น้ำหนัก", "168 ซม.", "74 กก."],
    ["Parents", "Maya Lee, nurse"],
    ["", "Tom Lee, bus driver"],
    ["Languages known", "Sepedi, English"],
    ["Cell", "071 555 0126 (WhatsApp) / 082 555 0171 (mother)"],
    ["Hobbies", "Guard dogs, chess"],
    ["Education"],
    ["2015", "Diploma, Okapi College"],
  ];
  // An empty cell makes no run, so "Tom Lee, bus driver" stands in the second column with nothing
  // before it and has to continue "Parents" from the row above.
  const runs = rows.flatMap((cells, row) =>
    cells.flatMap((text, at) =>
      text
        ? { text, page: 0, x: 50 + 150 * at, y: 700 - 20 * row, width: 5 * text.length, size: 10, font: cells.length }
        : [],
    ),
  );
  const { person, languages, sections, unplaced } = readWhole(runs);
  expect(person).toMatchObject({ name: { text: "Ann Lee" }, headline: null });
  // One label with a slash and two values become two details, matched by position. The mother's
  // number is no second telephone of the person.
  expect(person.details.map(({ kind, label, text }) => [kind, label, text])).toEqual([
    ["other", "Military status", "Served"],
    ["other", "ส่วนสูง", "168 ซม."],
    ["other", "น้ำหนัก", "74 กก."],
    ["other", "Parents", "Maya Lee, nurse, Tom Lee, bus driver"],
    ["phone", "Cell", "071 555 0126"],
  ]);
  // Languages come out under one settled name: "Sepedi" is given as "Northern Sotho".
  expect(languages.map(({ name }) => name)).toEqual(["Northern Sotho", "English"]);
  expect(sections.map(({ heading, lines }) => [heading.kind, ...lines.map(({ text }) => text)])).toEqual([
    ["interests", "Guard dogs, chess"],
  ]);
  expect(unplaced).toEqual([]);
});

test("the languages of a translator stay in the headline, though they are called like countries", () => {
  const { person } = readWhole("ศศิธร ใจดี⏎นักแปลภาษาอังกฤษ – ไทย / ญี่ปุ่น – ไทย⏎ann@example.org");
  // The single detail is the e-mail address; a second one would mean that a language had been read
  // as a nationality.
  expect([person.headline?.text, person.details.length]).toEqual(["นักแปลภาษาอังกฤษ – ไทย / ญี่ปุ่น – ไทย", 1]);
});

test.each([
  ["14 Oak Terrace⏎Ossett⏎WF5 8RT", ["14 Oak Terrace", "Ossett", "WF5 8RT"]],
  ["โทร 081-555-0199⏎หนองขาม ศรีราชา ชลบุรี", ["หนองขาม ศรีราชา ชลบุรี"]],
])("all lines of an address are kept as one: %s", (lines, address) => {
  const { person, unplaced } = readWhole(`Ann Lee⏎${lines}⏎ann@example.org`);
  expect(person.details.flatMap(({ kind, text }) => (kind === "address" ? text : []))).toEqual(address);
  expect(unplaced).toEqual([]);
});

// Nothing but a space parts the e-mail address from the birth, and the label must be empty here,
// since "Tel." belongs to the number only.
test("what stands behind a number and tells of the person does not go by the number's label", () => {
  const { person } = readWhole(
    "Anna Berg⏎Tel. 0171 5550123, anna@example.org geboren am 02.03.1990 in Ulm⏎⏎Beruf⏎Köchin",
  );
  expect(person.details).toContainEqual(
    expect.objectContaining({ kind: "other", label: "", text: "geboren am 02.03.1990 in Ulm" }),
  );
});

test("a postcode, the town behind a picture and the place of a birth on the next line are kept", () => {
  const detailsOf = (...lines: string[]) => readWhole(lines.join("⏎")).person.details.map(({ text }) => text);
  expect(detailsOf("Ann Lee", "22 Hale Drive", "Oranmore, Co. Galway", "H91 X2K7", "ann@lee.example")).toContain(
    "H91 X2K7",
  );
  expect(detailsOf("Ann Lee", "@ ann@lee.example ⚲ Swansea")).toEqual(["ann@lee.example", "Swansea"]);
  // The pattern is tied to the end of the text, so it leaves open whether "geb." stays before the
  // date.
  expect(detailsOf("Eva Roth", "eva@roth.example", "geb. 17.02.1993", "in Ulm").at(-1)).toMatch(/17.02.1993 in Ulm$/);
});

// Trade, postcode and values each go on in the next line, but the name above the trade is bold as
// well and must not be drawn into it. A label alone on its line takes the line below as its value.
test("a trade and an address that a narrow column cut are whole, and a place of origin has its name", () => {
  const aside = [
    ...["*Lea Ott", "*Certified Dental", "*Technician", "", "lea.ott@okapi.example", "Tucson, AZ", "85712"],
    ...["Heimatort", "Thun BE", "Zivilstand", "ledig"],
  ];
  const { person } = readWhole(printed(aside.map((text) => (text ? `20|${text}` : ""))));
  expect(person.headline?.text).toBe("Certified Dental Technician");
  expect(person.details.map(({ label, text }) => [label, text].filter(Boolean).join(": "))).toEqual([
    "lea.ott@okapi.example",
    "Tucson, AZ 85712",
    "Heimatort: Thun BE",
    "Zivilstand: ledig",
  ]);
});

// `nameOf` cuts at the comma: "Ann Lee, née Morgan" gives "Ann Lee" as the name and "née Morgan"
// as the rest, which must come back as a detail. `arrayContaining` allows other details beside
// those listed.
test.each([
  ["Ann Lee, née Morgan⏎Leeds⏎ann@example.org", ["née Morgan"]],
  ["Lea Ott, geb. Kauz⏎Schweizerin (Thun BE)⏎lea@example.org", ["geb. Kauz", "Schweizerin (Thun BE)"]],
  ["Lea Ott⏎geb. Kauz⏎lea@example.org⏎linkedin.com/in/⏎leaott-thun", ["geb. Kauz", "linkedin.com/in/leaott-thun"]],
])("what somebody says of themselves without a label is kept: %s", (text, said) => {
  const { person } = readWhole(text);
  expect(person.name?.text).toMatch(/^(?:Ann Lee|Lea Ott)$/);
  expect(person.details.map((detail) => detail.text)).toEqual(expect.arrayContaining(said));
});

// The short line names district and province, which the labelled address repeats with house and
// postcode; only the fuller one is kept, and the short one may not be left unplaced.
test("a town under the name is said again by the whole address, and what dates the document is no detail", () => {
  const { person, unplaced } = readWhole(
    "ใบประวัติผู้สมัครงาน   แก้ไขล่าสุด 2 ธ.ค. 2569⏎นาย สมชาย แก้วใส⏎อ.แม่ริม จ.เชียงใหม่⏎081-555-0199⏎ที่อยู่   16 หมู่ 5 ต.ริมใต้ อ.แม่ริม จ.เชียงใหม่ 50180",
  );
  expect(person.details.filter(({ kind }) => kind === "address").map(({ text }) => text)).toEqual([
    "16 หมู่ 5 ต.ริมใต้ อ.แม่ริม จ.เชียงใหม่ 50180",
  ]);
  expect(unplaced).toEqual([]);
});

// "Gribbage" shows that the label need not be a known one: a word with a colon behind the number
// is enough to end it.
test("behind a number the next label names another item, whatever it is", () => {
  const { details } = readResume(
    printed(["40|*Ann Lee", "40|Mobile: 085 555 0178 Gribbage: ann@okapi.example"]),
  ).person;
  expect(details.map(({ kind, text }) => [kind, text])).toEqual([
    ["phone", "085 555 0178"],
    ["email", "ann@okapi.example"],
  ]);
});

test("the label of an address stays with it, and names no date of birth below", () => {
  const { person } = readWhole("Eva Roth⏎Mobil 0171 5550 266, E-Mail: eva@roth.example⏎geb. 04.07.1981 in Ulm, ledig");
  // An empty label leaves the bar at the start of the line, which shows that the birth has not
  // taken over "E-Mail" from the line above.
  expect(person.details.map(({ label, text }) => `${label}|${text}`)).toEqual([
    "Mobil|0171 5550 266",
    "E-Mail|eva@roth.example",
    "|geb. 04.07.1981 in Ulm, ledig",
  ]);
});
