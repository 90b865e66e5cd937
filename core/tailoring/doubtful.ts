// The jobs and courses of study that we may have read wrongly, to be asked about before anything is sent.
import type { CareerEntry, Doubt } from "../contract/career";
import type { EntryHead } from "../contract/correction";
import type { ResumeDoc } from "../contract/resume";
import type { DoubtfulHead } from "../contract/tailoring";
import type { OwnersWord } from "../evidence/corrections";
import { periodIn } from "../evidence/head-answers";
import { careerOf } from "../evidence/own-career";
import type { Reading } from "../reading/reading";
import { lettersOf } from "../text/words";
import { languageOfDoc } from "./document";

export interface Known {
  reading: Reading;
  word: OwnersWord;
  today: Date;
}

export const startOf = (dates: string) => periodIn(dates)?.start.y;

/** Dates stand in several forms. */
export const isHeadOf = ({ title, organisation, dates }: CareerEntry, head: EntryHead) =>
  lettersOf(title) === lettersOf(head.title) &&
  lettersOf(organisation) === lettersOf(head.org) &&
  startOf(dates) === startOf(head.dates);

const WORTH_ASKING: Readonly<Record<string, readonly Doubt[]>> = {
  experience: ["torn", "title", "organisation", "section", "several"],
  education: ["torn"],
};

/** Nothing is in doubt any more, and their owner has said that we read all of them right. */
export const isCareerConfirmed = ({ reading, word, today }: Known): boolean =>
  careerOf(reading, word, { language: "en", today }).isSettled;

/** What we may have read wrongly, as it stands in a copy. */
export function doubtfulIn(doc: ResumeDoc, { reading, word, today }: Known): DoubtfulHead[] {
  const { roles, education } = careerOf(reading, word, { language: languageOfDoc(doc), today });
  return doc.sections.flatMap((section) => {
    if (section.type !== "entries") return [];
    const asked = WORTH_ASKING[section.role] ?? [];
    return section.items.flatMap((item) => {
      const doubts = [...roles, ...education].find((entry) => isHeadOf(entry, item))?.doubts ?? [];
      if (!doubts.some((doubt) => asked.includes(doubt))) return [];
      const { title, org, location, dates, lines } = item;
      return { head: { title, org, location, dates }, firstLine: lines[0] ?? "" };
    });
  });
}
