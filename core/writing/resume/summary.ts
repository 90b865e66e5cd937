// The person's own summary. What speaks for them stands in their lines, so nothing is added to it.

import { genericPhrases } from "../../ats/wording";
import { praiseAmong } from "../../evidence/empty-praise";
import { isWantedJob } from "../../evidence/objective";
import { atsNorm } from "../../text/plain";
import { isThai } from "../../text/thai";
import { lettersOf } from "../../text/words";
import { reasonFor } from "../../wording/reasons";
import { hasFigure } from "../lines";
import { asParagraph } from "../sentences";
import { HEADINGS } from "./headings";
import type { Desk } from "./sections";

/** A motto in quotation marks, or a stray word, is the person's text and says nothing about them. */
const isAboutThem = (text: string) => !/^["“„«].*["”“»]\.?$/.test(text) && (isThai(text) || text.includes(" "));

/** Less is a phrase that anybody could have written. */
const FEWEST_WORDS = 12;
const isPraiseAlone = (text: string) =>
  text.split(" ").length < FEWEST_WORDS && !hasFigure(text) && genericPhrases(atsNorm(text)).length > 0;

export function writeSummary({ facts, pen, ledger }: Desk): string {
  const where = HEADINGS.summary[pen.language];
  const claims = facts.summary.map(({ claim }) => claim);
  // The job that they want stands below their name.
  const told = claims.filter((claim) => isAboutThem(claim) && !isWantedJob(claim));
  const praise = !facts.keepsPraise && isPraiseAlone(asParagraph(told)) ? praiseAmong(told) : [];
  const own = asParagraph(told.filter((claim) => !praise.includes(claim)));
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
