// What is still weak in a written résumé, measured on the résumé itself.

import { genericPhrases } from "../../ats/wording";
import type { Quality } from "../../contract/deliverable";
import { isJob } from "../../evidence/career";
import { shownByTitles, skillsTouchedIn } from "../../evidence/demand";
import { nameOf } from "../../evidence/entries";
import { lackingIn } from "../../evidence/lacking";
import { atsNorm } from "../../text/plain";
import { skillOf } from "../../trades/skills/vocabulary";
import { isLearning } from "../career";
import { termsIn } from "../lines";
import type { Desk } from "./sections";

const LONGEST_LINE = 280;
const FEWEST_RESULTS_SHARE = 0.25;
const LEADING_TERMS = 10;
const NAMED_TERMS = 5;

/**
 * Notes may be passed as conditions: a false one is dropped before joining, so callers can write
 * `count > 0 && note` and get no stray word or space.
 */
const check = (isGood: boolean, ...notes: (string | false)[]): Quality[string] => ({
  status: isGood ? "pass" : "warn",
  note: notes.filter(Boolean).join(" "),
});

function parsing({ facts, pen: { notes }, isAts }: Desk) {
  // A missing education is not held against the résumé here. Any other part that is lacking gives
  // a warning, whatever the kind of document.
  const lacking = lackingIn(facts).filter((part) => part !== "education");
  if (lacking.length) return check(false, notes.lacks(lacking.map((part) => notes[part]).join(", ")));
  return check(true, isAts ? notes.parses : notes.designed);
}

function relevance({ facts, pen: { notes } }: Desk, text: string) {
  const goesWithoutSaying = shownByTitles(facts.roles.map(({ title }) => title));
  const asked = facts.targetTerms.slice(0, LEADING_TERMS);
  const shown = termsIn(text, asked);
  const isTouched = skillsTouchedIn(text);
  const missing = asked.filter((term) => {
    const skill = skillOf(term);
    // A term may be neither shown nor missing: one that the job titles imply, or whose skill the
    // text touches in other words, is left out of both counts. Of ten terms with four shown, three
    // implied and three missing, the check compares 4 with 3 and passes.
    return !shown.includes(term) && !(skill && (goesWithoutSaying.has(skill.name) || isTouched(skill)));
  });
  const named = (terms: string[]) => terms.slice(0, NAMED_TERMS).join(", ");
  return check(
    shown.length >= missing.length,
    shown.length > 0 && notes.termsShown(named(shown)),
    missing.length > 0 && notes.termsMissing(named(missing)),
  );
}

function readability({ lines, pen: { notes } }: Desk) {
  const all = [...lines.values()].flat();
  const telling = all.filter(({ hasResult, hasFigure }) => hasResult || hasFigure).length;
  const long = all.filter(({ text }) => text.length > LONGEST_LINE).length;
  // The share is strict: of 12 lines, 3 with a result or figure are enough (0.25 × 12 = 3) and 2
  // are few. The test for zero covers a résumé without lines, where 0 < 0 would let it pass.
  const areFew = telling === 0 || telling < FEWEST_RESULTS_SHARE * all.length;
  return check(
    !areFew && !long,
    notes.results(telling, all.length),
    areFew && notes.fewResults,
    long > 0 && notes.longLines(long),
  );
}

function openPoints({ facts, pen: { notes } }: Desk) {
  const jobs = facts.roles.filter(isJob);
  // A head that stands as it was written may have both names in one.
  const incomplete = jobs.filter(({ title, organisation, period }) => !(title || organisation) || !period);
  // Older roles may well stand without lines.
  const bare = jobs.slice(0, 2).filter((job) => !job.statements.length && !isLearning(job));
  // One of title and organisation is enough for a job to count as complete, but a period is
  // needed. Lines are asked only of the first two jobs in the list, and not of one that isLearning
  // recognises.
  if (!incomplete.length && !bare.length) return check(true, notes.nothingOpen);
  return check(
    false,
    incomplete.length > 0 && notes.incomplete(incomplete.map(nameOf).join("; ")),
    bare.length > 0 && notes.withoutLines(bare.map(nameOf).join("; ")),
  );
}

/** `text` is all that the résumé says. */
export function qualityOf(desk: Desk, text: string): Quality {
  const { notes } = desk.pen;
  const cliches = genericPhrases(atsNorm(text));
  // The pen's own entries come first, so a measured one replaces an entry of the same name.
  // Without target terms the relevance entry is left out altogether, because there is nothing to
  // measure against.
  return {
    ...desk.pen.quality(),
    atsParsingRisk: parsing(desk),
    ...(desk.facts.targetTerms.length > 0 && { targetRoleRelevance: relevance(desk, text) }),
    humanReadability: readability(desk),
    naturalVoice: check(!cliches.length, cliches.length ? notes.cliches(cliches.join(", ")) : notes.noCliches),
    unresolvedDecisions: openPoints(desk),
  };
}
