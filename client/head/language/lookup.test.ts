/*
 * Pins down how `lookup` finds a translation for painted text: exact phrases, patterns with gaps,
 * texts read part by part, and the cases that must give undefined. Most tests share one small
 * German dictionary, whose entries overlap on purpose, so that a wrong order of attempts shows in
 * the result.
 */
import { describe, expect, test } from "vitest";
import { lookup } from "./lookup";

/**
 * Builds a fresh phrase map for each call, in the order in which the object lists its phrases.
 */
const read = (phrases: Record<string, string>, text: string, isLabel = false) =>
  lookup({ phrases: new Map(Object.entries(phrases)) }, text, isLabel);

/**
 * Several entries compete for one text. "Sent to 3 people" also fits "Sent to {n}", which would
 * give "Gesendet an 3 people". The gaps of "Opened {title} for {company}" have other names in the
 * translation, so they can be filled only by position.
 */
const german = {
  "Action {n} of {n}": "Aktion {n} von {n}",
  "Save your work here": "Speichern Sie hier",
  "Keep as is": "",
  "Keep as {n}": "Als {n} behalten",
  "Delete {n}": "{n} löschen",
  "{n} days ago": "vor {n} Tagen",
  "{n} is {n}% complete": "{n} ist zu {n}% fertig",
  "Opened {title} for {company}": "{headline} für {firm} geöffnet",
  "Sent to {n} people": "An {n} Personen gesendet",
  "Sent to {n}": "Gesendet an {n}",
  "Sorted by {n}": "Sortiert nach {n}",
  German: "Deutsch",
  Native: "Muttersprache",
  Date: "Datum",
  "last check": "letzte Prüfung",
  "Jobs – all places": "Jobs überall",
};

describe("a painted text is read", () => {
  // Values found inside a gap are translated too, and keep the case of the text: "date" finds
  // "Date" and becomes "datum". In "German · 3 days ago", the gap of "{n} days ago" could take
  // "German · 3", so the parts have to be tried first.
  test.each([
    ["exactly", "German", "Deutsch"],
    ["with its outer space", "  German\n", "  Deutsch\n"],
    ["with any space inside", "Save your\u00a0work\n   here", "Speichern Sie hier"],
    ["with its numbers as written", "Action 1,250 of 3,000", "Aktion 1,250 von 3,000"],
    ["with a percent sign after a gap", "Everything is 85% complete", "Everything ist zu 85% fertig"],
    [
      "with values by position, whatever the gaps are called",
      "Opened Plumber for Nord AG",
      "Plumber für Nord AG geöffnet",
    ],
    ["by the pattern whose gap holds a number", "Sent to 3 people", "An 3 Personen gesendet"],
    ["with a known value inside", "Sorted by date", "Sortiert nach datum"],
    [
      "with several known values inside",
      "Sorted by Native, Date; 3 days ago",
      "Sortiert nach Muttersprache, Datum; vor 3 Tagen",
    ],
    ["part by part", "German · Native", "Deutsch · Muttersprache"],
    ["part by part, names and numbers staying", "Nordwind GmbH — German | 12", "Nordwind GmbH — Deutsch | 12"],
    ["in one piece when a phrase holds a separator", "Jobs – all places · German", "Jobs überall · Deutsch"],
    ["part by part before a gap swallows a part", "German · 3 days ago", "Deutsch · vor 3 Tagen"],
    ["with a joined value when nothing else reads it", "Sorted by place: near me", "Sortiert nach place: near me"],
    ["with a capital for a lower-case phrase", "Last check", "Letzte Prüfung"],
  ])("%s", (_, text, translation) => {
    expect(read(german, text)).toBe(translation);
  });
});

// "Keep as is" also fits "Keep as {n}"; its own entry has to keep that pattern from giving "Als is
// behalten". One unknown part leaves the whole text alone, so no half-translated line appears.
test.each([
  ["space alone", " \n "],
  ["a phrase that is to stay", "Keep as is"],
  ["an unknown phrase beside a known one", "German · something nobody translated"],
  ["a short pattern in running text", "Delete report.pdf"],
])("stays English: %s", (_, text) => {
  expect(read(german, text)).toBeUndefined();
});

test("a short pattern is sure enough for a label", () => {
  // The same text is refused above; only the label flag differs.
  expect(read(german, "Delete report.pdf", true)).toBe("report.pdf löschen");
});

test("on a tie the pattern met first in the text wins", () => {
  // Both patterns fix two words of the text. The expected one is listed second, so the order of
  // the dictionary cannot be what decides.
  const phrases = { "{n} beta gamma": "B", "alpha beta {n}": "A" };
  expect(read(phrases, "alpha beta gamma")).toBe("A");
});

// Texts of about 1,400 and 1,500 characters with hundreds of possible split points. Trying every
// way of joining the parts would run far beyond the half second that both share.
test("long texts made of short parts are given up quickly", () => {
  const started = performance.now();
  expect(read(german, `${"1.1-A. ".repeat(200)}ö · German`)).toBeUndefined();
  expect(read(german, "a: ".repeat(499))).toBeUndefined();
  expect(performance.now() - started).toBeLessThan(500);
});
