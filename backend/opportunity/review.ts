/*
 * Runs the fit review of a case and lets its reader overrule the result. A review has two stages:
 * `once` guards the start, which yields a review id, and the long work follows outside that guard.
 * The material for it is gathered a single time and then worded for three readers. Whatever
 * happens in the long stage, the review is closed in one transaction together with the event that
 * tells how it ended. Overruling checks that the named review can still be overruled before it
 * records its own event.
 */
import type { FitResult, OpportunityCase } from "../../core/contract/opportunity";
import { REVIEW_POLICY, reviewFit } from "../../core/opportunity/review/review";
import type { CaseEventType } from "../../core/opportunity/status";
import type { LanguageCode } from "../../core/text/language";
import { action } from "../actions/action";
import { once } from "../actions/once";
import { apartWhenLong } from "../documents/apart";
import { rateLimit } from "../http/rate-limits";
import { Refusal } from "../http/refusal";
import { resumeOfDocument } from "../store/documents";
import { evidenceOf } from "../store/evidences";
import { beginReview, endReview, overruleReview, type WordedResults } from "../store/fit-reviews";
import { recordEvent } from "../store/opportunities";
import { ownSkills } from "../store/own-skills";
import { latestSighting } from "../store/vacancy-checks";
import { comparing } from "../tailoring/apart";
import { copyOf, type Tailorer } from "../tailoring/copies";
import { caseNamed, openCaseNamed } from "./cases";
import { REPEATED_WITHIN_MS } from "./vacancy";

/**
 * The child's address is resolved against this module's own, so the two have to stay side by side.
 */
const reviewing = apartWhenLong(reviewFit, new URL("fit-review.child", import.meta.url));

/** Read once, so that a review says the same in every language. */
async function materialOf(context: Tailorer, opportunity: OpportunityCase) {
  const { services, ownerKey } = context;
  const { database, now } = services;
  // Job, original and report come from the run behind the case's generated CV, while the document
  // under review is the snapshot kept in the case.
  const { job, original, report } = (await copyOf(context, opportunity.generated_cv_id)).run;
  const resumeId = await resumeOfDocument(database, ownerKey, opportunity.artifact_id);
  const { target, answers } = await evidenceOf(database, resumeId);
  return {
    job,
    original,
    settled: report.settled,
    target,
    doc: opportunity.artifact_snapshot.content.doc,
    today: now(),
    ownSkills: (await ownSkills(database, ownerKey)).map(({ skill_label }) => skill_label),
    vacancy: (await latestSighting(database, opportunity.id))?.observation.status,
    // An employer that the person has named in an answer is as true as one in their résumé.
    said: [original.text, ...answers.map(({ answer }) => answer)].join("\n"),
  };
}

async function reviewed(context: Tailorer, opportunity: OpportunityCase): Promise<WordedResults> {
  const { sender } = context;
  // `said` is split off here so that it reaches the comparison only, and not the review itself.
  const { said, ...material } = await materialOf(context, opportunity);
  async function wordedFor(reader: LanguageCode): Promise<FitResult> {
    const sides = { ...material, reader };
    // The comparison runs first because its issues become the review's `ungrounded` input. It
    // alone sees the original with the answers added to its text; `sides` still carries the
    // original as it was.
    const { validation } = await comparing(sender, { ...sides, original: { ...material.original, text: said } });
    return reviewing(sender, { ...sides, ungrounded: validation.issues }, [material.doc]);
  }
  // One language after the other. If one of them throws, the whole call rejects, so no review is
  // stored with a language lacking.
  return { en: await wordedFor("en"), de: await wordedFor("de"), th: await wordedFor("th") };
}

function eventOf(result: FitResult | undefined): CaseEventType {
  // No result stands for a review that broke off.
  if (!result) return "REVIEW_FAILED";
  return result.decision === "CLARIFY" ? "REVIEW_ASKS_FOR_CLARIFICATION" : "REVIEW_COMPLETED";
}

export const reviewAction = action("ce_opportunity_review", async (fields, context) => {
  const { services, ownerKey } = context;
  const { database, now } = services;
  const { id } = fields;
  // Stays undefined unless the callback below runs in this very request, which is how a repeat is
  // told apart.
  let begun: string | undefined;
  await once(
    context,
    fields,
    async () => {
      // Comes before the rate limit: if the case cannot be had, nothing is counted and no review
      // is begun.
      await caseNamed(context, id);
      await rateLimit(services, "fitReviews", ownerKey);
      begun = await beginReview(database, id, REVIEW_POLICY, now());
      await recordEvent(database, ownerKey, id, "REVIEW_STARTED", now());
      return {};
    },
    REPEATED_WITHIN_MS,
  );
  // A repeat finds the review that the first request began, finished or running.
  if (!begun) return;
  const reviewId = begun;

  // Called without results, it closes the review as failed. With results, the English one chooses
  // the event.
  const end = (results?: WordedResults) =>
    database.transaction(async () => {
      await endReview(database, reviewId, results);
      await recordEvent(database, ownerKey, id, eventOf(results?.en), now());
    });
  try {
    // Storing the results is inside the `try` as well, so a failure there also ends in the catch
    // block.
    await end(await reviewed(context, await caseNamed(context, id)));
  } catch (failure) {
    // No failed request, whose repeat would begin nothing: the case itself says that the review did not complete.
    await end();
    // A `Refusal` is an expected answer and stays out of the log.
    if (!(failure instanceof Refusal)) console.error(failure);
  }
});

/** The review is advice. Whoever has read it may apply for what they want. */
export const overruleAction = action("ce_opportunity_overrule", async ({ id, reviewId }, context) => {
  const { services, ownerKey } = context;
  const { database, now } = services;
  await openCaseNamed(context, id);
  await database.transaction(async () => {
    // Throwing inside the transaction means that a refused overruling leaves no event behind.
    if (!(await overruleReview(database, id, reviewId, now())))
      throw new Refusal(409, "There is a newer fit review. Read that one first.");
    await recordEvent(database, ownerKey, id, "REVIEW_OVERRULED", now());
  });
});
