// The person's own summary. What speaks for them stands in their lines, so nothing is added to it.

import { inTradeOf } from "../../ats/main-job";
import { genericPhrases } from "../../ats/wording";
import { countsOwnYears, mainJobOf, timelineOf, yearsWorked } from "../../evidence/career";
import type { FactEntry, Facts } from "../../evidence/facts";
import { isWantedJob } from "../../evidence/objective";
import type { LanguageCode } from "../../text/language";
import { atsNorm } from "../../text/plain";
import { isThai, thaiJoin } from "../../text/thai";
import { lettersOf, stemsOf } from "../../text/words";
import { reasonFor } from "../../wording/reasons";
import { isLearning } from "../career";
import { atEmployer } from "../employers";
import { hasFigure } from "../lines";
import { asParagraph, asSentence } from "../sentences";
import { spokenTitle } from "../titles";
import { HEADINGS } from "./headings";
import type { Desk } from "./sections";

/** A motto in quotation marks, or a stray word, is the person's text and says nothing about them. */
const isAboutThem = (text: string) => !/^["“„«].*["”“»]\.?$/.test(text) && (isThai(text) || text.includes(" "));

/** Less is a phrase that anybody could have written. */
const FEWEST_WORDS = 12;
const isPraiseAlone = (text: string) =>
  text.split(" ").length < FEWEST_WORDS && !hasFigure(text) && genericPhrases(atsNorm(text)).length > 0;

interface PresentWork {
  title: string;
  employer: string;
  since: number;
  /** In the same trade, wherever that was. */
  years: number;
}

const WORK_IN: Record<LanguageCode, (work: PresentWork) => string> = {
  en: ({ title, employer, since, years }) => `${title} with ${years} years of experience, ${employer} since ${since}`,
  de: ({ title, employer, since, years }) => `${title} mit ${years} Jahren Berufserfahrung, seit ${since} ${employer}`,
  th: ({ title, employer, years }) => `${title} ประสบการณ์ ${years} ปี ${thaiJoin("ปัจจุบันทำงาน", employer)}`,
};

const YEAR_OF_MONTHS = 12;

/** 0 where that is not sure, or something else came between. */
function yearsInTrade(roles: readonly FactEntry[], today: Date): number {
  const isSure = roles.every(({ period }) => period?.start.y) && !timelineOf(roles, today, YEAR_OF_MONTHS).gaps.length;
  return isSure ? yearsWorked(roles, today) : 0;
}

const RANK = /\b(?:junior|senior|lead|head|chief)\b/gi;

/** A "Senior Buyer" was a "Junior Buyer" before; an "Assistant Buyer" or a "Buyer, Food" did other work. */
function isSameWork(before: string, now: string): boolean {
  const words = stemsOf(now);
  return [...stemsOf(before.replace(RANK, ""))].every((word) => words.has(word));
}

/**
 * For who has written none: for how long they have done the work that they are in. "" where that is not sure, or where
 * the head of their present job says as much, which stands right below.
 */
function presentWork(facts: Facts, today: Date): string {
  const { roles, language, sections, summary, further } = facts;
  const job = mainJobOf(roles);
  const [title, employer] = [spokenTitle(job?.title ?? "", language), atEmployer(job?.organisation ?? "", language)];
  if (!job?.period?.end.present || !title || !employer) return "";
  const alike = inTradeOf(job, roles).filter(
    (role) => role === job || (!isLearning(role) && isSameWork(role.title, job.title)),
  );
  const [here, inAll] = [yearsWorked([job], today), yearsInTrade(alike, today)];
  if (inAll <= Math.max(here, 1)) return "";
  const told = [summary, further, ...sections.flatMap(({ entries }) => entries.map(({ statements }) => statements))];
  if (countsOwnYears(told.flat().map(({ claim }) => claim))) return "";
  return WORK_IN[language]({ title, employer, since: job.period.start.y ?? 0, years: inAll });
}

export function writeSummary({ facts, pen, ledger, today }: Desk): string {
  const where = HEADINGS.summary[pen.language];
  const claims = facts.summary.map(({ claim }) => claim);
  // The job that they want stands below their name.
  const told = asParagraph(claims.filter((claim) => isAboutThem(claim) && !isWantedJob(claim)));
  const own = told && !isPraiseAlone(told) ? told : asSentence(presentWork(facts, today));
  const text = pen.sentence(own, where, "summary");
  if (!text) return "";
  const isByModel = text !== own;
  ledger.restsOn(facts.summary);
  ledger.claims.push({ text, source: "Your evidence" });
  const original = claims.map((claim) => facts.mended?.get(claim)?.typed ?? claim).join(" ");
  if (lettersOf(text) === lettersOf(original)) return text;
  const slips = new Set(claims.flatMap((claim) => facts.mended?.get(claim)?.changes ?? []));
  const reasons = [
    reasonFor([...slips], pen.reader),
    isByModel && (pen.language === facts.language ? pen.notes.worded : pen.notes.translated),
  ];
  const reason = reasons.filter(Boolean).join(" ") || pen.notes.summary;
  ledger.changes.push({
    original,
    new: text,
    reason,
    source: "Your evidence",
    approvalRequired: true,
    ...(isByModel && { plain: own }),
  });
  return text;
}
