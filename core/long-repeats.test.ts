/*
 * Runs the program's text readers over very long repeats of one short unit and fails when a reader
 * uses too much processor time. READERS gives each reader a function from one text to some result;
 * helpers wrap that text as a resume, a document or a print, so that the run lands in several
 * fields at once. The results are thrown away: a test here proves speed, and that nothing throws,
 * but not that anything is read correctly. To cover another reader, add an entry to READERS.
 */
import { expect, test } from "vitest";
import { atsProfileFromText } from "./ats/profile/profile";
import { atsRolesFromText } from "./ats/roles";
import { versionOf } from "./ats/same-resume";
import { atsScreen } from "./ats/screen";
import type { Print } from "./contract/print";
import { matchJob } from "./jobs/match/match-job";
import { readPerson } from "./jobs/match/person";
import { readPosting } from "./jobs/match/posting";
import { countryOf, placeWords } from "./jobs/places";
import { rtBuildHtml } from "./pages/page-document";
import { linesOfPrint } from "./reading/print/print-lines";
import { cvOfDoc } from "./resume/cv-of-document";
import { drawableDoc } from "./resume/drawable";
import { addresseeIn } from "./tailoring/letter/addressee";
import { LANGUAGE_CODES } from "./text/language";
import { rulesOf } from "./wording/operations";
import { NO_SLIPS } from "./wording/proofread";
import { applyRules, WHOLE } from "./wording/rule";
import { saidAlike } from "./writing/guard/alike";
import { unsupportedBy } from "./writing/guard/guard";
import { lostLimits } from "./writing/guard/limits";
import { titleInOwnForm } from "./writing/titles";

/** The last two: marks that normalising sorts one by one, and a sign that it spells out in eighteen letters. */
const REPEATED = ["ก", " ", "\n", "1", "A", "Aa ", ".", ",", "-", "<", "\u0e48\u0e38", "\ufdfa"];
/**
 * Long enough to tell quadratic work from linear. A pattern like /\s+$/ on 60,000 blanks with an x
 * behind them fails from each blank in turn, about 60,000 × 60,000 / 2 = 1.8 billion steps, where
 * a single pass takes 60,000.
 */
const LENGTH = 60_000;
/** Of the processor, which a busy machine does not stretch. A pattern that starts over at every letter takes seconds. */
const MOST_MS = 1_000;

/**
 * The base for the largest profile, whose long lists are spread over it.
 */
const NOBODY = atsProfileFromText("");
const JOB = { id: "1", title: "", company: "", location: "", country: "", remote: false, seniority: "", skills: [] };

/**
 * The x on either side keeps a run of blanks from being trimmed away at the ends, and makes a
 * pattern that wants the end of the line right after the run fail late. The run stands at the top,
 * under a heading and before a date, as each place may be read by other rules.
 */
const resumeOf = (text: string) => `x${text}x\nExperience\nx${text}x y 2019 - 2020`;
const docOf = (text: string) =>
  drawableDoc({
    identity: { name: text },
    sections: [
      { type: "contact", role: "contact", items: [text] },
      { type: "entries", role: "experience", items: [{ dates: text, lines: [text] }] },
    ],
  });

/** Behind a form whose labels are set to the right, so that each run may hide a label and its value. */
const printOf = (text: string): Print => {
  const run = { page: 0, size: 10, font: 1 };
  // Each label ends at x = 100, whatever its start: 60 + 40, or 68 + 32 for the ninth. The values
  // begin at 105, five units further right, on the same y. The last row lies at y = 8,410, above
  // the first run at 8,000, so no run shares a line with the form.
  const form = Array.from({ length: 60 }, (_, at) => [
    { ...run, text: "label", x: 60 + (at % 9), y: 9_000 - 10 * at, width: 40 - (at % 9) },
    { ...run, text: "value", x: 105, y: 9_000 - 10 * at, width: 40 },
  ]);
  // [\s\S] also takes line breaks, which a dot would leave out. 60,000 characters give 123 runs,
  // and the number put before each keeps even a run of blanks from being empty.
  const runs = text.match(/[\s\S]{1,490}/g) ?? [];
  return [
    ...form.flat(),
    ...runs.map((own, at) => ({ ...run, text: `${at}${own}`, x: 10, y: 8_000 - 10 * at, width: 200 })),
  ];
};

const READERS: Record<string, (text: string) => unknown> = {
  "the check": (text) => atsScreen({ text: resumeOf(text), version: "v2" }),
  "the roles of a text": (text) => atsRolesFromText(resumeOf(text)),
  "the lines of a print": (text) => linesOfPrint(printOf(text)),
  "the profile": (text) => atsProfileFromText(resumeOf(text)),
  "the search of a full shelf": (text) => versionOf(text, Array(10).fill({ text: text.repeat(3) })),
  "a place": placeWords,
  "the country of a place": countryOf,
  "a posting": (text) => readPosting({ ...JOB, desc: `Experience 1${text}` }),
  "the addressee of an advert": addresseeIn,
  "a match with the largest profile": (text) => {
    // Titles and companies get 300 characters, while the one detail of a role holds the whole
    // text. The 500 roles are one shared object, so the profile is cheap to build but long to
    // read: 500 × 60,000 is 30 million characters of details.
    const line = text.slice(0, 300);
    const role = { title: line, company: line, startDate: "1950", endDate: "2020", details: [text] };
    const lines = Array(500).fill(line);
    const profile = { ...NOBODY, workHistory: Array(500).fill(role), certifications: lines, locations: lines };
    return matchJob(readPerson(profile, "", new Date(0)), readPosting({ ...JOB, title: line, desc: "" }));
  },
  "a page": (text) => rtBuildHtml(docOf(text), { css: text }),
  "the wording of the longest field": (text) =>
    LANGUAGE_CODES.map((language) => {
      const rules = rulesOf("rewrite", language, "duty", NO_SLIPS.rules);
      return applyRules(`Responsible for ${text.slice(0, 6_000)}x`, rules, { tense: "past", margins: WHOLE });
    }),
  "the guard of wordings": (text) => [saidAlike(text, "de"), saidAlike(text, "en"), lostLimits(`${text}x`, text)],
  "the guard": (text) => unsupportedBy(text, [`${text}x`], { from: "en" }),
  "a title for women and men": (text) => titleInOwnForm(text, ["Köchin, Verkäuferin"]),
  "a CV record": (text) => cvOfDoc(docOf(text)),
};

// The name of each entry fills the %s, and its function arrives as read.
test.each(Object.entries(READERS))("no long repeat holds up %s", (_, read) => {
  // What is made once, at first use, belongs to no text.
  read("x");
  for (const unit of REPEATED) {
    // Given the earlier reading, cpuUsage returns the difference in microseconds, hence the
    // division by 1,000. The unit goes into the message as JSON, so that a blank or a line break
    // can be seen there.
    const before = process.cpuUsage();
    read(unit.repeat(LENGTH / unit.length));
    expect(process.cpuUsage(before).user / 1_000, JSON.stringify(unit)).toBeLessThan(MOST_MS);
  }
});
