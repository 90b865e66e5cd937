import type { FitResult, OpportunityCase } from "../../core/contract/opportunity";
import { type Application, REVIEW_POLICY, reviewFit } from "../../core/opportunity/review/review";
import type { CaseEventType } from "../../core/opportunity/status";
import { action } from "../actions/action";
import { once } from "../actions/once";
import { apartWhenLong } from "../documents/apart";
import { rateLimit } from "../http/rate-limits";
import { Refusal } from "../http/refusal";
import { resumeOfDocument } from "../store/documents";
import { evidenceOf } from "../store/evidences";
import { beginReview, endReview } from "../store/fit-reviews";
import { recordEvent } from "../store/opportunities";
import { ownSkills } from "../store/own-skills";
import { latestSighting } from "../store/vacancy-checks";
import { comparing } from "../tailoring/apart";
import { copyOf, type Tailorer } from "../tailoring/copies";
import { caseNamed } from "./cases";
import { REPEATED_WITHIN_MS } from "./vacancy";

const reviewing = apartWhenLong(reviewFit, new URL("fit-review.child", import.meta.url));

async function applicationOf(context: Tailorer, opportunity: OpportunityCase): Promise<Application> {
  const { services, ownerKey, sender, language } = context;
  const { database, now } = services;
  const { job, original } = (await copyOf(context, opportunity.generated_cv_id)).run;
  const resumeId = await resumeOfDocument(database, ownerKey, opportunity.artifact_id);
  const { target, answers } = await evidenceOf(database, resumeId);
  const sides = {
    ...{ job, doc: opportunity.artifact_snapshot.content.doc, reader: language, today: now() },
    ownSkills: (await ownSkills(database, ownerKey)).map(({ skill_label }) => skill_label),
  };
  // An employer that the person has named in an answer is as true as one in their résumé.
  const text = [original.text, ...answers.map(({ answer }) => answer)].join("\n");
  const { validation } = await comparing(sender, { ...sides, original: { ...original, text } });
  return {
    ...{ ...sides, original, target, ungrounded: validation.issues },
    vacancy: (await latestSighting(database, opportunity.id))?.observation.status,
  };
}

function eventOf(result: FitResult | undefined): CaseEventType {
  if (!result) return "REVIEW_FAILED";
  return result.decision === "CLARIFY" ? "REVIEW_ASKS_FOR_CLARIFICATION" : "REVIEW_COMPLETED";
}

export const reviewAction = action("ce_opportunity_review", async (fields, context) => {
  const { services, ownerKey, sender } = context;
  const { database, now } = services;
  const { id } = fields;
  let begun: string | undefined;
  await once(
    context,
    fields,
    async () => {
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

  const end = (result?: FitResult) =>
    database.transaction(async () => {
      await endReview(database, reviewId, result);
      await recordEvent(database, ownerKey, id, eventOf(result), now());
    });
  try {
    const application = await applicationOf(context, await caseNamed(context, id));
    await end(await reviewing(sender, application, [application.doc]));
  } catch (failure) {
    // No failed request, whose repeat would begin nothing: the case itself says that the review did not complete.
    await end();
    if (!(failure instanceof Refusal)) console.error(failure);
  }
});
