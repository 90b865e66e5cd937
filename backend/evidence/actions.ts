// A written résumé in our own check: its score, what could raise it, the change, and the way back.
import type { SentCheck } from "../../core/contract/actions/evidence";
import type { Topics } from "../../core/evidence/topics";
import { openItemsOf, planOf } from "../../core/writing/improve/plan";
import { action } from "../actions/action";
import { noteInRun } from "../actions/runs";
import { documentIsGone } from "../documents/refusals";
import { Refusal } from "../http/refusal";
import { restoreBaseline, saveScore } from "../store/document-versions";
import { evidenceOf, saveInEvidence } from "../store/evidences";
import { inOwnersTurn } from "../store/owner-keys";
import { findResume } from "../store/resumes";
import { reviewing } from "./apart";
import { change } from "./change";
import { type Context, checkedResume, subjectOf } from "./subject";

/**
 * The most topics that are kept for one résumé; beyond it the oldest go first.
 */
const MOST_TOPICS = 200;

/**
 * Compares the résumé as it stands with what today's facts would give. The plan and the open items
 * are two views of the shortfalls found here.
 */
async function reviewOf({ id, check }: { id: string; check: SentCheck }, context: Context) {
  const reader = context.language;
  const { resumeId, resume, base, wordings, facts, answers, write } = await subjectOf(context, id);
  // Uses the wordings that are kept with the résumé and leaves `wanted` aside, so a review does
  // not wait for new ones from a model.
  const { written } = await write(wordings);
  const shortfalls = await reviewing(context.sender, { resume, base, written, check, facts, answers, reader });
  return { resumeId, shortfalls };
}

/** So that the answers find their places, also one that was given to the same finding before it had a place. */
function keepTopics({ services: { database }, ownerKey }: Context, resumeId: string, asked: Topics) {
  return inOwnersTurn(database, ownerKey, async () => {
    // Looked up again inside the turn, since the résumé may have been deleted during the review.
    if (!(await findResume(database, ownerKey, resumeId))) throw documentIsGone();
    const { topics, answers } = await evidenceOf(database, resumeId);
    // New topics stand behind the known ones, and the cut keeps the end: with 195 known and 10 new
    // ones, the first 5 are dropped.
    const all = Object.entries({ ...topics, ...asked }).slice(-MOST_TOPICS);
    const topicOf = new Map(Object.entries(asked));
    // An answer that has a topic keeps it. One without gets the topic of its key, if this plan
    // asked about it, and otherwise stays without.
    const placed = answers.map((answer) => ({ ...answer, topic: answer.topic ?? topicOf.get(answer.key) }));
    // Both are saved in the same turn as the reading, so that no answer that comes in between is
    // overwritten.
    await saveInEvidence(database, { ownerKey, resumeId }, "topics", Object.fromEntries(all));
    await saveInEvidence(database, { ownerKey, resumeId }, "answers", placed);
  });
}

export const evidenceActions = [
  action("ce_doc_score_save", async ({ id, check, revision }, context) => {
    const { resume } = await checkedResume(context, id);
    // The client may say which revision it scored. If that was 1 and an edit has made 2, the score
    // is saved for 1 and not passed off as that of 2.
    const scored = { id, revision: revision ?? resume.revision };
    await saveScore(context.services.database, context.ownerKey, scored, check.score);
    await noteInRun(context, { stage: "documents", score: { score: check.score, revision: scored.revision } });
  }),

  action("ce_doc_recheck_plan", async (fields, context) => {
    const { resumeId, shortfalls } = await reviewOf(fields, context);
    const { plan, passed, topics } = planOf(shortfalls, fields.check, context.language);
    // Awaited before the plan is returned, so the topics are there by the time an answer can
    // arrive.
    await keepTopics(context, resumeId, topics);
    return { plan, passed };
  }),

  action("ce_doc_improve", (fields, context) => change({ ...fields, isRewrite: false }, context)),

  action("ce_doc_rewrite", async (fields, context) => {
    // `applied` is not passed on: after a rewrite the client learns whether the text changed, not
    // each change.
    const { unchanged, withdrawn, still } = await change({ ...fields, isRewrite: true }, context);
    return { rewritten: !unchanged, unchanged, withdrawn, still };
  }),

  action("ce_doc_restore", ({ id }, context) => {
    const { services, ownerKey } = context;
    return inOwnersTurn(services.database, ownerKey, async () => {
      // Read inside the turn, so that the version handed to `restoreBaseline` is the current one.
      const { resume } = await checkedResume(context, id);
      if (!(await restoreBaseline(services.database, ownerKey, resume)))
        throw new Refusal(409, "You have edited this resume since, and your edits stay.");
    });
  }),

  action("ce_doc_open_items", async (fields, context) => {
    const { shortfalls } = await reviewOf(fields, context);
    // A score of 82 gives 18 lost points, which the points of the items should add up to.
    return { items: openItemsOf(shortfalls, fields.still, context.language), lost: 100 - fields.check.score };
  }),
];
