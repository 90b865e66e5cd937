// What already works, in the person's own words.

import { isNoEmployer, knownCareer } from "../../ats/main-job";
import { TIME_OFF } from "../../trades/titles";
import { countsOwnYears, proofIn, yearsWorked } from "../career";
import { nameOf } from "../entries";
import { listed, quoted } from "../quoting";
import { isEntry } from "../statements";
import type { Subject } from "./finding";
import { type Coverage, namesOf, postingsOf } from "./terms";

const MOST_STRENGTHS = 5;
const MOST_LINES = 2;
const LONGEST_LINE = 140;
/** By so many signs a line is known where it is quoted; long ones are quoted in part. */
const KNOWN_BY = 30;
const YEARS_WORTH_NAMING = 2;

/** `open` is what is asked and found: a line that stands in it is not to stay as it is. */
export function strengthsOf(subject: Subject, coverage: Coverage, open: string): string[] {
  return [
    ...provingLines(subject, open),
    ...[wantedTerms, experience, qualifications].flatMap((rule) => rule(subject, coverage)),
  ].slice(0, MOST_STRENGTHS);
}

function provingLines({ cards, language }: Subject, open: string): string[] {
  return (
    cards
      // "Returning after raising two children" counts no work, and neither does "47, two children" beside a name.
      .filter(({ home, metric, scale }) => isEntry(home) && /\d/.test(metric || scale))
      .filter(({ claim }) => !open.includes(claim.slice(0, KNOWN_BY)))
      .sort((one, other) => proofIn(other) - proofIn(one))
      .slice(0, MOST_LINES)
      .map(({ claim, result, home }) => {
        const line =
          quoted(claim, language, LONGEST_LINE) +
          (isEntry(home) && home.organisation && !isNoEmployer(home.organisation) ? ` (${home.organisation})` : "");
        return {
          en: result ? `A result with a figure: ${line}` : `Concrete, with a figure: ${line}`,
          de: result ? `Ein Ergebnis mit Zahl: ${line}` : `Konkret und mit Zahl: ${line}`,
          th: result ? `ผลลัพธ์ที่มีตัวเลข: ${line}` : `ชัดเจนและมีตัวเลข: ${line}`,
        }[language];
      })
  );
}

function wantedTerms(subject: Subject, { shown }: Coverage): string[] {
  if (!shown.length) return [];
  const [names, postings] = [namesOf(shown, subject), postingsOf(subject)];
  return [
    {
      en: `You show ${names}, which ${postings} ask for.`,
      de: `Sie zeigen ${names}; danach fragen ${postings}.`,
      th: `คุณมี ${names} ซึ่ง${postings} ต้องการ`,
    }[subject.language],
  ];
}

function experience({ reading, jobs, language, quote, today }: Subject): string[] {
  const years = yearsWorked(jobs, today);
  const [latest] = jobs;
  if (!latest?.title || years < YEARS_WORTH_NAMING || !knownCareer(reading).isWhole) return [];
  if (countsOwnYears(reading.summary.map(({ text }) => text))) return [];
  const role = quote(nameOf(latest));
  return [
    {
      en: `${years} years of work experience, most recently ${role}.`,
      de: `${years} Jahre Berufserfahrung, zuletzt ${role}.`,
      th: `ประสบการณ์ทำงาน ${years} ปี ล่าสุดคือ ${role}`,
    }[language],
  ];
}

const SCHOOL_LEAVING = /GCSE|A[- ]levels?|high school|reife|abitur|schulabschluss|มัธยม|ม\.? ?\d/i;
const NOT_YET = /in progress|ongoing|expected|studying|current|laufend|voraussichtlich|angestrebt|กำลังศึกษา|คาดว่า/i;
const AFTER_THE_NAME = /,? (?:https?:|www\.|(?:score|gpa|grade|note):)/i;

function qualifications({ reading, language, quote }: Subject): string[] {
  const held = [
    // Many list their military service among the schools.
    ...reading.education
      .filter(({ title }) => !TIME_OFF.test(title))
      .slice(0, 1)
      .map(({ title }) => title),
    // What was read from several lines may be several things.
    ...reading.certificates
      .filter(({ from }) => from.length === 1)
      .slice(0, 2)
      .map(({ text }) => text),
  ];
  const named = held.map((name) => name.split(AFTER_THE_NAME)[0] ?? "");
  const isHeld = (name: string) => name && ![SCHOOL_LEAVING, NOT_YET].some((sign) => sign.test(name));
  const names = listed(named.filter(isHeld).map(quote), language);
  if (!names) return [];
  return [
    {
      en: `Qualifications that can be checked: ${names}.`,
      de: `Nachprüfbare Qualifikationen: ${names}.`,
      th: `คุณวุฒิที่ตรวจสอบได้: ${names}`,
    }[language],
  ];
}
