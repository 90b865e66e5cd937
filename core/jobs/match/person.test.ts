/*
 * Holds invented careers against titles of work and checks what the person's record says about
 * them. A case puts a work history into the profile of an empty text, `readPerson` turns that into
 * a person, and `recordIn` weighs the roles against a work made from its title by the same trade
 * lookups. The cases cover the kinship of trades, shared titles, the trade somebody has led, and
 * rises within a house. The last test leaves careers aside and asks `findSkills` about words with
 * an everyday sense.
 */
import { expect, test } from "vitest";
import { atsProfileFromText } from "../../ats/profile/profile";
import { tradesBeside } from "../../trades/marks";
import { occupationOf, subjectIn } from "../../trades/occupations";
import { readPerson } from "./person";

/**
 * Months since a role ended, and the end of one marked "Present", are counted from this day, so
 * results do not shift with the clock.
 */
const TODAY = new Date("2025-01-15");

/**
 * With no company and no details, the roles are judged by their titles and dates alone: an empty
 * company never counts as rising in the same house.
 */
function recordFor(work: string, ...roles: [title: string, startDate: string, endDate: string][]) {
  const workHistory = roles.map(([title, startDate, endDate]) => ({
    title,
    startDate,
    endDate,
    company: "",
    details: [],
  }));
  const person = readPerson({ ...atsProfileFromText(""), workHistory }, "", TODAY);
  const occupation = occupationOf(work);
  // Without a known occupation there are no trades to stand beside it, and `recordIn` compares the
  // words of the titles instead.
  const alsoOf = occupation ? tradesBeside(work, occupation) : [];
  return person.recordIn({ title: work, occupation, alsoOf, subject: subjectIn(work) });
}

// A `closest` of undefined means that no role came near enough. In the last case two roles of 24
// months overlap throughout 2023; a month counts once, so 36 months make 3 years.
test.each<[work: string, roles: Parameters<typeof recordFor>[1][], expected: object]>([
  ["Pflegefachkraft (m/w/d)", [["Staff Nurse", "01/2020", "Present"]], { isSame: true, kinship: 1 }],
  ["Front Office Manager", [["Empfangschefin", "01/2020", "Present"]], { isSame: true, kinship: 1 }],
  ["Paralegal", [["Official Court Reporter", "01/2020", "Present"]], { isSame: false }],
  ["Glazier", [["Glassblower", "01/2020", "Present"]], { isSame: false, everDone: true }],
  ["Teacher (Primary)", [["Maths Teacher", "01/2020", "Present"]], { isSame: false, everDone: true }],
  ["Teacher (Primary)", [["Primary School Teacher", "01/2020", "Present"]], { isSame: true }],
  ["Senior Kite Maker", [["Kite Maker", "01/2024", "12/2024"]], { isSame: true, years: 1 }],
  ["Kite Maker", [["Accountant", "01/2020", "Present"]], { isSame: false, kinship: 0, years: 0 }],
  ["Kite Maker", [["Maker", "01/2020", "Present"]], { isSame: false }],
  ["Teacher, Physics", [["English Teacher", "01/2020", "Present"]], { isSame: false, everDone: true }],
  ["Teacher, Physics", [["Chemie- und Physiklehrer", "01/2020", "Present"]], { isSame: true }],
  ["Trainer, Office Software", [["Dog Trainer", "01/2020", "Present"]], { closest: undefined, kinship: 0 }],
  ["Trainer, English", [["Kursleiterin", "01/2020", "Present"]], { closest: undefined, kinship: 0 }],
  ["Teacher", [["Yoga Teacher", "01/2020", "Present"]], { closest: undefined, kinship: 0 }],
  ["Chef de Partie", [["Waiter", "01/2020", "Present"]], { isSame: false, closest: undefined }],
  [
    "Accountant",
    [
      ["Accountant", "01/2022", "12/2023"],
      ["Bookkeeper", "01/2023", "12/2024"],
    ],
    { years: 3 },
  ],
])("for %s the record of %j is %j", (work, roles, expected) => {
  // Only the fields that a case names are compared.
  expect(recordFor(work, ...roles)).toMatchObject(expected);
});

// These roles last to this day, so freshness is 1 and the kinship is the bare closeness. The last
// case keeps apart what somebody sold and whom they led: rising sales do not make a leader of
// waiters a sales manager.
test.each<[work: string, title: string, details: string[], kinship: number]>([
  ["Shift Leader Warehouse", "Shift Leader", ["Led 14 warehouse operatives", "Cut errors in the chilled warehouse"], 1],
  [
    "Hausdame",
    "Teamleiterin",
    ["8 Reinigungskräfte im Housekeeping geführt", "Housekeeping für 120 Zimmer geplant"],
    1,
  ],
  ["Production Manager", "Shift Leader, Packing", [], 0.8],
  ["Head Chef", "Shift Leader, Packing", [], 0],
  ["Sales Manager", "Manager", ["Raised sales by 20%", "Led 12 waiters"], 0],
])("for %s, what somebody led as %s is told by their lines", (work, title, details, kinship) => {
  const workHistory = [{ title, startDate: "01/2020", endDate: "Present", company: "", details }];
  const person = readPerson({ ...atsProfileFromText(""), workHistory }, "", TODAY);
  const record = person.recordIn({ title: work, occupation: occupationOf(work), alsoOf: [], subject: [] });
  expect(record.kinship).toBe(kinship);
});

// A title shared by several trades gets no occupation unless the lines settle it. It is then
// compared by words and needs at least two, so "Machinist" alone matches nothing.
test.each([
  ["CNC Machinist", "Machinist", ["Truck covers, awnings, boat covers"], undefined],
  ["CNC Machinist", "Machinist", ["Milled valve bodies"], "Machinist"],
  ["Hotel Porter", "Porter, night shift", ["Took patients to theatre"], undefined],
])("for %s, a %s who %j is known by their lines", (work, title, details, closest) => {
  const workHistory = [{ title, startDate: "01/2020", endDate: "Present", company: "", details }];
  const person = readPerson({ ...atsProfileFromText(""), workHistory }, "", TODAY);
  const record = person.recordIn({ title: work, occupation: occupationOf(work), alsoOf: [], subject: [] });
  expect(record.closest?.title).toBe(closest);
});

// In one house the leader takes over the attendant's trade. In another the trade stays untold, and
// since that role still lasts, the months away drop from about seven years to 0.
test.each<[because: string, house: string, expected: object]>([
  ["rose in the same house", "Hotel Linden", { closest: { title: "Team Leader" }, isSame: true }],
  [
    "leads, and nothing tells whom: nobody says that they left their trade",
    "Nordhafen",
    { closest: { title: "Room Attendant" }, monthsAway: 0 },
  ],
])("a room attendant %s", (_, company, expected) => {
  const [now, before] = [
    { title: "Team Leader", startDate: "01/2018", endDate: "Present" },
    { title: "Room Attendant", startDate: "01/2012", endDate: "12/2017" },
  ];
  // The latest role stands first. Roles are read from the last entry up, so the attendant's trade
  // is known when the leader's turn comes.
  const workHistory = [
    { ...now, company, details: [] },
    { ...before, company: "Hotel Linden", details: [] },
  ];
  const person = readPerson({ ...atsProfileFromText(""), workHistory }, "", TODAY);
  const work = "Housekeeping Supervisor";
  expect(person.recordIn({ title: work, occupation: occupationOf(work), alsoOf: [], subject: [] })).toMatchObject(
    expected,
  );
});

// With an empty company both roles have none, and two blanks must not pass for the same house.
test.each(["", "Lindow Theatre"])(
  "whoever leads a puppet workshop%s leads no warehouse, though they once picked orders",
  (company) => {
    // The lines name a warehouse on purpose: the title already says what is led, so they are not
    // searched for a trade.
    const details = ["Stock and orders for the picker's cart, warehouse of figures"];
    const workHistory = [
      { title: "Deputy Head of Puppets", startDate: "01/2021", endDate: "Present", company, details },
      { title: "Order Picker", startDate: "04/2020", endDate: "12/2020", company: company && "Foodway", details: [] },
    ];
    const person = readPerson({ ...atsProfileFromText(""), workHistory }, "", TODAY);
    const work = "Warehouse Shift Leader";
    const record = person.recordIn({ title: work, occupation: occupationOf(work), alsoOf: [], subject: [] });
    expect(record).toMatchObject({ closest: { title: "Order Picker" }, isSame: false, hasLed: false });
  },
);

// Such a word is turned down before the plain search of the text, which would find it standing
// there.
test("a word that a text has in its everyday sense is no program", () => {
  const text = "Beekeeper\nSpring splits and swift repairs\nGo out in spring, access to roofs";
  const { missing } = readPerson(atsProfileFromText(text), text, TODAY).findSkills(["Spring", "Swift", "Go"]);
  expect(missing).toEqual(["Spring", "Swift", "Go"]);
});
