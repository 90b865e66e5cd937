/*
 * Follows a LinkedIn profile from text to comparison: reading it, tying values to their excerpts,
 * editing fields, splitting descriptions, drawing jobs and skills from the about text, and telling
 * a newer file from a confirmed one. The helpers read and role build small profiles through
 * filledUp and withExcerpts, so a test names only the fields it cares about. Expectations made
 * with toMatchObject ignore further properties of an object, but a list has to match in length.
 */
import { expect, test } from "vitest";
import { readResume } from "../../reading/read";
import { testResume } from "../testing/facts";
import { withWhatAboutNames } from "./about";
import { compareProfiles } from "./compare";
import { pointsIn } from "./entries";
import { withExcerpts } from "./excerpts";
import { asResume, profileOfReading } from "./from-reading";
import { ceLiSet, filledUp } from "./profile";

/**
 * Without a text no excerpt can be found, so each filled field comes out as "normalized" with an
 * empty excerpt.
 */
const read = (given: Parameters<typeof filledUp>[0], text = "") => withExcerpts(filledUp(given), text);
/**
 * The company is the same throughout, so in the comparisons only title, dates and description tell
 * entries apart.
 */
const role = (title: string, dates: string, description = "") => ({
  title,
  company: "Porto Cargo",
  dates,
  description,
});

test("the text of LinkedIn's PDF gives its profile", () => {
  expect(profileOfReading(readResume(testResume("network-export")))).toMatchObject({
    name: "Rafael Duarte",
    headline: "Operations Manager at Porto Cargo",
    url: "www.linkedin.com/in/example-rafael",
    about: "I keep goods and people moving. Fifteen years between the quay and the planning office.",
    experience: [
      role("Operations Manager", "April 2019 - Present", "Responsible for 3 terminals and 120 employees."),
      role("Shift Planner", "February 2014 - March 2019"),
      { company: "Atlantic Fruits", location: "Matosinhos, Portugal" },
    ],
    education: [{ school: "Universidade do Porto", dates: "2005 - 2009" }],
    skills: ["Supply Chain Management", "SAP", "Team Leadership"],
    languages: ["Portuguese (Native or Bilingual)", "English (Full Professional)"],
  });
});

test("a field points to its place in the text, across line breaks, and keeps it when it is edited", () => {
  const { name, about, headline, phone } = read(
    { name: "Ana Lima", about: "Buys shoes\nSells boots", headline: "Buyer of shoes" },
    "Ana Lima\nBuyer of\n  shoes\n• Buys shoes\n• Sells boots",
  );
  // The headline is found although the text breaks it over two lines, and its excerpt keeps that
  // break. The about text is not found whole, because a bullet stands between its two lines; its
  // first line, "Buys shoes", is looked up instead.
  expect([headline, about, phone].map(({ status, was }) => [status, was])).toEqual([
    ["extracted", "Buyer of\n  shoes"],
    ["normalized", "Buys shoes"],
    ["missing", ""],
  ]);
  // Typing the old value back in does not restore the old status: "Ana Lima" differs from "Ana",
  // the value at that moment, so the field stays "edited".
  expect(ceLiSet(ceLiSet(name, "Ana"), "Ana Lima")).toEqual({ ...name, status: "edited" });
  // Emptying a field changes its status to "missing" but keeps the excerpt.
  expect(ceLiSet(name, "")).toEqual({ value: "", status: "missing", was: "Ana Lima" });
});

test("a description falls into its points, also as the export flattens them", () => {
  // One string holds each kind of break: two blanks after a full stop, two blanks before a dash, a
  // bullet and a line break. The hyphen in "e-mails" stays, since a dash is stripped only at the
  // start of a point.
  expect(pointsIn("Led the gate.  Cut waits by 20%  - Hired 4 clerks • Ran audits\n– Wrote e-mails")).toEqual([
    "Led the gate.",
    "Cut waits by 20%",
    "Hired 4 clerks",
    "Ran audits",
    "Wrote e-mails",
  ]);
});

test.each([
  ["I work as a Buyer at Harbour Foods and live in SAP.", ["Buyer, Harbour Foods"], ["SAP"]],
  ["Ich bin Einkäuferin bei Nordwind GmbH.", ["Einkäuferin, Nordwind GmbH"], []],
  ["I hope to work as a Designer at Apple, and want to learn Python.", [], []],
  ["I am good at Chess.", [], []],
])("without positions, %j offers what it names", (about, roles, skills) => {
  const profile = withWhatAboutNames(filledUp({ about }));
  expect(profile.experience.map(({ title, company }) => `${title}, ${company}`)).toEqual(roles);
  expect(profile.skills).toEqual(expect.arrayContaining(skills));
  // Wanting to learn something is no skill, even where its name is a known one.
  expect(profile.skills).not.toContain("Python");
});

test("a newer file is told from the confirmed profile entry by entry", () => {
  // The two Clerk entries share title and company and so have the same key; only their dates can
  // tell which of them the newer file still has.
  const confirmed = read({
    headline: "Planner",
    experience: [
      role("Manager", "2019"),
      role("Planner", "2014"),
      role("Clerk", "2012"),
      role("Clerk", "2005"),
      role("Porter", "2003"),
    ],
  });
  // An edit by hand makes the difference between "changed" and "conflict": the person wrote a
  // description here, and the newer file has none.
  confirmed.experience = confirmed.experience.map((entry) =>
    entry.title.value === "Porter" ? { ...entry, description: ceLiSet(entry.description, "Carried crates") } : entry,
  );
  const { diff, previous, duplicates } = compareProfiles(
    read({
      headline: "Director",
      experience: [
        role("Director", "2024"),
        role("Manager", "2019 – 2024"),
        role("Planner", "2014"),
        role("Clerk", "2005"),
        role("Porter", "2003"),
      ],
    }),
    confirmed,
  );
  // Entries come in the order of the newer file, with the removed ones after them. Clerk 2005
  // finds its counterpart, so the Clerk that is reported as removed is the one of 2012.
  expect(diff.items.experience.map(({ key, state }) => `${key}: ${state}`)).toEqual([
    "director porto cargo: new",
    "manager porto cargo: changed",
    "planner porto cargo: unchanged",
    "clerk porto cargo: unchanged",
    "porter porto cargo: conflict",
    "clerk porto cargo: removed",
  ]);
  // The two unchanged entries are Planner and Clerk 2005; the unchanged name is not among them.
  expect(diff).toMatchObject({
    first: false,
    fields: { headline: "changed", name: "unchanged" },
    counts: { unchanged: 2 },
  });
  expect(previous.experience.map(({ dates }) => dates.value)).toEqual(["2012"]);
  expect(duplicates.experience).toEqual([]);
});

test("an entry is there twice only when it is not a second stint", () => {
  const experience = [
    role("Clerk", "2012"),
    role("Clerk", "2005"),
    role("Planner", "2014"),
    role("planner", "Feb 2014"),
  ];
  // Clerk in 2012 and in 2005 are two stints. "2014" and "Feb 2014" can be the same time, and the
  // capital letter does not matter, so Planner is there twice. The label is that of the later
  // entry.
  expect(compareProfiles(read({ experience }), undefined).duplicates.experience).toEqual(["planner · Porto Cargo"]);
});

test("a pasted profile is read from its owner on, also one whose margin comes first, and with one line of Info", () => {
  const person = "Bo Reed\nNumbers with heart\nLeeds, England, United Kingdom";
  const experience = "Experience\nOak & Ash\nBookkeeper\nMarch 2020 - Present";
  // Hides the outer helper of that name: here a pasted text takes the whole way through asResume
  // and the résumé reader.
  const read = (text: string) => profileOfReading(readResume(asResume(text)));
  // The margin stands above the name here, so asResume has to move the person to the top before
  // the text is read.
  const pasted = read(
    `Contact\nbo@example.org\n\nTop Skills\nLedgers\nTeamwork\n\n${person}\n\nSummary\nI like order.\n\n${experience}`,
  );
  expect(pasted).toMatchObject({ name: "Bo Reed", headline: "Numbers with heart", about: "I like order." });
  expect(pasted.skills).toEqual(["Ledgers", "Teamwork"]);
  // Neither the strokes in the headline nor the commas in the town may cut the line short.
  expect(
    read(`Bo Reed\nBookkeeper | Next: Head of Accounts | VAT\nLeeds, England, United Kingdom\n\n${experience}`),
  ).toMatchObject({
    headline: "Bookkeeper | Next: Head of Accounts | VAT",
    location: "Leeds, England, United Kingdom",
  });
  expect(read(`${person}\n\nInfo\nIch mag Zahlen.\n\n${experience}`).about).toBe("Ich mag Zahlen.");
});
