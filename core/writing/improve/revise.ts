// A résumé after a new writing has been brought into it, with its books kept true.
import type { Change, ResumeDeliverable, ResumeKind } from "../../contract/deliverable";
import type { AppliedEdit } from "../../contract/recheck";
import { isClaim } from "../../evidence/entries";
import type { Facts } from "../../evidence/facts";
import { quoted } from "../../evidence/quoting";
import type { LanguageCode } from "../../text/language";
import { textsOfDoc, withDoc } from "../resume/texts";
import { withoutStop } from "../sentences";
import type { Written } from "../written";
import { mended } from "./mends";
import { type Edit, merged, type Version } from "./merge";
import { withdrawnIn } from "./withdrawn";
import { WORDS } from "./words/words";

export interface Revising {
  resume: ResumeDeliverable;
  /** The résumé as the writer left it. */
  base: Version;
  /** What the writer writes from today's facts. */
  written: Written<ResumeKind>;
  facts: Facts;
  /** The checks that the person wants left as they are. */
  left: readonly string[];
  /** A rewrite also puts lines in a new order. */
  isRewrite: boolean;
  reader: LanguageCode;
}

const LONGEST_QUOTE = 240;

/** Those of `first`, and of `then` what is about another text, as far as they stand on the page. */
function standing<Entry>(first: Entry[], then: Entry[], textOf: (entry: Entry) => string, page: ReadonlySet<string>) {
  const known = new Set(first.map(textOf));
  return [...first, ...then.filter((entry) => !known.has(textOf(entry)))].filter((entry) => page.has(textOf(entry)));
}

/** Skills that were added one after the other are told as one line. */
function inRuns(edits: readonly Edit[]): Edit[] {
  const isWord = (edit: Edit) => !edit.old && !isClaim(edit.new);
  const runs: Edit[] = [];
  for (const [at, edit] of edits.entries()) {
    const [before, run] = [edits[at - 1], runs.at(-1)];
    if (run && before?.where === edit.where && isWord(before) && isWord(edit)) run.new += `, ${edit.new}`;
    else runs.push({ ...edit });
  }
  return runs;
}

export function revised({ resume, base, written, facts, left, isRewrite, reader }: Revising) {
  const words = WORDS[reader];
  const fresh = mended(written, left, reader);
  const options = { reorders: isRewrite };
  const { doc, edits, held, isChanged } = merged(base, resume.content.doc, fresh.content, options);

  const reasons = new Map(fresh.change_log.map((change) => [change.new, change.reason]));
  const reasonOf = (old: string, text: string) =>
    text ? reasons.get(text) || words.fromYou : fresh.dropped.includes(old) ? words.emptyPraise : words.takenOut;
  const earlier = new Map(resume.change_log.map((change) => [change.new, change.reason]));
  // The log tells all that was done to a line; here only what is new counts.
  const newReasonOf = (old: string, text: string) =>
    reasonOf(old, text)
      .replace(earlier.get(old) ?? "", "")
      .trim() || reasonOf(old, text);
  const applied = inRuns(edits).map(
    ({ where, old, new: text }): AppliedEdit => ({
      where,
      why: withoutStop(newReasonOf(old, text)),
      ...(old && { old }),
      new: text,
    }),
  );

  const page = new Set(textsOfDoc(doc));
  const logged = edits.map(
    ({ old, new: text }): Change => ({
      original: old,
      new: text,
      reason: reasonOf(old, text),
      source: "Your evidence",
    }),
  );
  const byText = (change: Change) => change.new;
  // The earlier entry goes first: the person may have approved it or put it in their own words.
  const change_log = standing(standing(resume.change_log, fresh.change_log, byText, page), logged, byText, page);
  const claims = standing(fresh.content.claims, resume.content.claims, ({ text }) => text, page);
  const cardIds = [...fresh.evidence_ids, ...claims.flatMap(({ cardId }) => cardId ?? [])];
  const next: ResumeDeliverable = {
    ...resume,
    ...withDoc({ ...resume.content, claims, answers: fresh.content.answers, waiting: fresh.content.waiting }, doc),
    evidence_ids: [...new Set(cardIds)],
    quality: fresh.quality,
    blocked: fresh.blocked,
    change_log,
  };
  return {
    resume: next,
    /** As the writer leaves it now: the same change without the person's edits. */
    base: { doc: merged(base, base.doc, fresh.content, options).doc, claims: fresh.content.claims },
    applied,
    withdrawn: withdrawnIn(edits, base.claims, facts, resume.language),
    isChanged,
    still: held.flatMap(({ where, new: text }) => (text ? words.held(where, quoted(text, reader, LONGEST_QUOTE)) : [])),
  };
}

export type Revision = ReturnType<typeof revised>;
