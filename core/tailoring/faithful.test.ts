/*
 * Tests that isFaithful accepts a German copy that keeps every text of ORIGINAL together in one
 * place, and refuses one that lost words or looks misread. copyWith builds the copies around STORE
 * and PRINTERS, and isWhole passes the one reworded line as tidied. The refusals start from the
 * copy that the first expectation accepts.
 */
import { expect, test } from "vitest";
import type { EntryItem, ResumeDoc, ResumeSection } from "../contract/resume";
import { isFaithful } from "./faithful";

/**
 * Two empty lines must stand above a heading: textsIn splits there and drops the first line of
 * every part after the first, so the copy may call this section "Berufserfahrung".
 */
const ORIGINAL = `Ilka Brandt, geb. Sommer
E-Mail: ilka@example.org


Beruflicher Werdegang
04/2016 – heute   Lageristin   Okapi Foods GmbH, Kassel
• Wareneingang für zwei Hallen
• Zuständig gewesen für 12 Aushilfen
07/2004 – 12/2008   Helferin, Druckerei Wolf (Insolvenz 2008)


Sprachen
Deutsch
Polnisch`;

const job = (title: string, org: string, location: string, dates: string, lines: string[] = []): EntryItem => ({
  title,
  org,
  location,
  dates,
  lines,
});
/**
 * The second point is reworded, so its original line counts as said only when isFaithful is given
 * that line as tidied.
 */
const STORE = job("Lageristin", "Okapi Foods GmbH", "Kassel", "04/2016 – heute", [
  "Wareneingang für zwei Hallen",
  "12 Aushilfen angeleitet",
]);
const PRINTERS = job("Helferin", "Druckerei Wolf (Insolvenz 2008)", "", "07/2004 – 12/2008");

const copyWith = (
  jobs: EntryItem[],
  languages = ["Deutsch", "Polnisch"],
  person = ["ilka@example.org", "geb. Sommer"],
): ResumeDoc => ({
  variant: "ats",
  language: "de",
  identity: { name: "Ilka Brandt", headline: "Lageristin" },
  template: null,
  sections: [
    { id: "p", type: "list", role: "contact", title: "", column: "main", items: person },
    { id: "a", type: "entries", role: "experience", title: "Berufserfahrung", column: "main", items: jobs },
    { id: "b", type: "list", role: "languages", title: "Sprachen", column: "main", items: languages },
  ],
});
const isWhole = (doc: ResumeDoc) => isFaithful(doc, ORIGINAL, ["Zuständig gewesen für 12 Aushilfen"]);

test("a copy stands for the original while it says everything whole and in one place", () => {
  expect(isWhole(copyWith([STORE, PRINTERS]))).toBe(true);
  // What the copy tidied is not missed; what it lost is.
  expect(isFaithful(copyWith([STORE, PRINTERS]), ORIGINAL, [])).toBe(false);
  expect(isWhole(copyWith([STORE]))).toBe(false);
  expect(isWhole(copyWith([STORE, PRINTERS], undefined, ["ilka@example.org"]))).toBe(false);
});

// The third row also loses "Kassel"; from the fourth on STORE and PRINTERS keep their words, so
// only the look of the copy can refuse it. The earlier job ends in 09/2014, before STORE begins in
// 04/2016.
test.each([
  ["a name that was cut in its bracket", [STORE, job("Helferin", "Druckerei Wolf (Insolvenz", "", "2008")]],
  ["two stations in one", [STORE, job("Helferin, Druckerei Wolf (Insolvenz 2008)", "Lageristin 2016", "", "2004")]],
  ["tasks beside the employer", [{ ...STORE, location: "Wareneingang für zwei Hallen, 12 Aushilfen" }, PRINTERS]],
  ["the end of a head among the points", [{ ...STORE, lines: ["und Umgebung", ...STORE.lines] }, PRINTERS]],
  ["a date among the points", [{ ...STORE, lines: [...STORE.lines, "07/2004 – 12/2008"] }, PRINTERS]],
  ["personal details read as a job", [STORE, PRINTERS, job("Staplerfahrerin", "Geburtsdatum", "", "6. Mai 1986")]],
  [
    "an earlier job among the points",
    [{ ...STORE, lines: [...STORE.lines, "Küchenhilfe im Gasthof Krone (03/2013 – 09/2014)"] }, PRINTERS],
  ],
  [
    "several jobs without an employer",
    [STORE, PRINTERS, job("Druckerei Wolf", "", "", ""), job("Halle 2", "", "", "")],
  ],
])("%s tells that the résumé was misread", (_, jobs) => {
  expect(isWhole(copyWith(jobs))).toBe(false);
});

// One item of three begins small, which hasTornItem takes for a torn end. The profile holds two
// ranges of years, where listsYears lets one pass.
test.each<[string, ResumeSection]>([
  [
    "the end of an item that begins small, among items that begin large",
    {
      ...{ id: "c", type: "list", role: "certifications", title: "Nachweise", column: "main" },
      items: ["Staplerschein, Fahrerlaubnis", "Excel", "klasse B, unfallfrei"],
    },
  ],
  [
    "schools in a profile",
    {
      ...{ id: "c", type: "text", role: "summary", title: "Profil", column: "main" },
      items: ["Schule am Wall 1994 – 2000. Grundschule Senden 1990 – 1994."],
    },
  ],
])("%s: its section was misread", (_, section) => {
  const copy = copyWith([STORE, PRINTERS]);
  expect(isWhole({ ...copy, sections: [...copy.sections, section] })).toBe(false);
});

test("the heading of a section is nothing that somebody speaks", () => {
  // Words are looked up from the original in the copy, so an extra one does no harm by itself;
  // this one fails as a known heading.
  expect(isWhole(copyWith([STORE, PRINTERS], ["Deutsch", "Polnisch", "Ehrenamt"]))).toBe(false);
});
