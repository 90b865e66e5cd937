/*
 * Freezes what a person has approved for an interview into a stored brief, and hands that brief
 * out again. One action either reports what can be chosen for a case or, with `create`, checks the
 * choice afresh and stores it with its hash. Export, share and unshare first find the stored
 * context through `contextNamed`. Export, share and the Murmuro listing also ask `isCurrent`, so a
 * brief whose package or claims no longer hold stays behind although its row remains.
 */
import { hash } from "node:crypto";
import type { ReadActionFields } from "../../../core/contract/actions/all";
import type { OpportunityCase } from "../../../core/contract/opportunity";
import { interviewBrief, isSameStory, storiesAbout } from "../../../core/opportunity/interview/brief";
import { isInterviewReady } from "../../../core/opportunity/status";
import { action } from "../../actions/action";
import { once } from "../../actions/once";
import type { Owner } from "../../ats/resume-in-work";
import { currentDocuments } from "../../documents/current";
import { Refusal } from "../../http/refusal";
import type { Sender } from "../../http/sender";
import { resumeOfDocument } from "../../store/documents";
import {
  contextsOfCase,
  findContext,
  insertContext,
  notePickUp,
  shareContext,
  sharedContexts,
  type WholeContext,
} from "../../store/interview-contexts";
import { recordEvent } from "../../store/opportunities";
import { newestPackage } from "../../store/opportunity-packages";
import { caseNamed } from "../cases";
import { publicCards } from "../public-evidence";
import { approvedPackage, claimsFor, isCurrent } from "./contexts";

type Asking = Owner & { sender: Sender };
/**
 * The half of the action's fields that carries `create: true`; testing `fields.create` in the
 * handler narrows to it.
 */
type Freezing = Extract<ReadActionFields<"ce_opportunity_interview_context">, { create: true }>;

async function storyDocuments(asking: Asking, { artifact_id }: OpportunityCase) {
  const resumeId = await resumeOfDocument(asking.services.database, asking.ownerKey, artifact_id);
  return resumeId ? currentDocuments(asking, resumeId, ["interview_stories"]) : [];
}

async function stateOf(asking: Asking, opportunity: OpportunityCase) {
  const { database } = asking.services;
  const { id, status } = opportunity;
  const approved = await approvedPackage(database, id);
  const claims = await claimsFor(asking, opportunity, approved);
  const cards = await publicCards(asking, opportunity);
  // `approvedPackage` looks at the newest package alone, so a newer version under review hides an
  // older accepted one. This flag lets the person learn why nothing is eligible.
  const waits = (await newestPackage(database, id))?.status === "REVIEW_REQUIRED";
  return {
    eligible: approved !== undefined && claims.length > 0 && isInterviewReady(status),
    ...(waits && { reason: "Your latest package version waits for your decision. Accept it first." }),
    ...(approved && { package: approved.named }),
    evidenceOptions: claims,
    storyOptions: storiesAbout(cards, await storyDocuments(asking, opportunity)).map(
      ({ deliverableId, cardId, likelyQuestion, language }) => ({ deliverableId, cardId, likelyQuestion, language }),
    ),
    contexts: await contextsOfCase(database, id),
  };
}

/**
 * One refusal for two moments: when the fresh checks fail, and when the insert itself reports that
 * nothing was stored.
 */
const changedMeanwhile = () =>
  new Refusal(
    409,
    "The interview context could not be frozen because the case, package or public-use evidence changed. Reload and review it again.",
  );

async function freeze(asking: Asking & { action: string }, opportunity: OpportunityCase, fields: Freezing) {
  const { services, ownerKey } = asking;
  const { database, now } = services;
  const { id, contextId, stage, evidenceIds, storyRefs, packageId, packageHash } = fields;
  // The review of stories needs confirming only when some were chosen; an empty `storyRefs` passes
  // without it.
  const isReviewed = fields.practiceStoriesReviewed || !storyRefs.length;
  if (!fields.inviteConfirmed || !fields.handoffConfirmed || !isReviewed || !evidenceIds.length)
    throw new Refusal(
      400,
      "Confirm the invitation, exact approved claims and manual handoff before creating the interview context.",
    );
  const documents = await storyDocuments(asking, opportunity);
  return once(asking, fields, async () => {
    const approved = await approvedPackage(database, id);
    // Claims are derived again here rather than taken from the request, which supplies ids only.
    // An id that may no longer be used simply finds no claim.
    const claims = (await claimsFor(asking, opportunity, approved)).filter((claim) => evidenceIds.includes(claim.id));
    // Both id and hash must match what the person saw. This also proves that `approved` exists,
    // which the brief below relies on.
    const isSame = approved?.named.id === packageId && approved.named.payloadHash === packageHash;
    // The set keeps repeated ids from counting twice: for a, a, b two claims are enough, but if b
    // has been withdrawn, one claim is fewer than two and the freeze is refused.
    if (!isSame || !isInterviewReady(opportunity.status) || claims.length < new Set(evidenceIds).size)
      throw changedMeanwhile();
    // Narrowed to the selected evidence before stories are matched, so that a story is looked for
    // among the chosen cards only.
    const cards = (await publicCards(asking, opportunity)).filter((card) => evidenceIds.includes(card.id));
    const stories = storiesAbout(cards, documents);
    // Keeps the order in which the person chose. A reference without a match yields an empty list
    // and vanishes, so the length check below notices it: three chosen and two found is refused.
    const practiceStories = storyRefs.flatMap((chosen) => stories.find((story) => isSameStory(story, chosen)) ?? []);
    if (practiceStories.length < storyRefs.length)
      throw new Refusal(
        422,
        "Each practice story must come from the current resume and cite selected public-use evidence.",
      );
    const brief = interviewBrief(opportunity, {
      stage,
      claims,
      practiceStories,
      package: approved.named,
    });
    // Serialised once, so that the hash covers exactly the string that is handed to the store.
    const payload = JSON.stringify(brief);
    const frozen = { id: contextId, brief, payload, payloadHash: hash("sha256", payload) };
    // The event follows only a successful insert, so a freeze that failed leaves no confirmation
    // in the case's history.
    if (!(await insertContext(database, id, frozen, now()))) throw changedMeanwhile();
    await recordEvent(database, ownerKey, id, "INTERVIEW_CONFIRMED", now());
    return { context: { id: contextId } };
  });
}

async function contextNamed({ services, ownerKey }: Owner, caseId: string, id: string): Promise<WholeContext> {
  const found = await findContext(services.database, ownerKey, id);
  // A missing context and one that belongs to another case get the same 404, since `undefined`
  // differs from `caseId` as well.
  if (found?.caseId !== caseId) throw new Refusal(404, "Interview context not found.");
  return found;
}

const exported = ({ payload, payload_hash, created_at }: WholeContext) => ({ payload, payload_hash, created_at });

export const interviewActions = [
  action("ce_opportunity_interview_context", async (fields, context) => {
    const opportunity = await caseNamed(context, fields.id);
    return fields.create ? freeze(context, opportunity, fields) : stateOf(context, opportunity);
  }),

  action("ce_opportunity_interview_export", async ({ id, contextId, target, confirm }, context) => {
    const { services, ownerKey } = context;
    if (!confirm || !["ODALIE", "MURMURO"].includes(target))
      throw new Refusal(400, "Choose Odalie or Murmuro and confirm this local-file export.");
    const found = await contextNamed(context, id, contextId);
    if (!(await isCurrent(context, found)))
      throw new Refusal(
        409,
        "This context is no longer the current approved package. Review the opportunity before exporting.",
      );
    // Recorded only after the currency check, and before the payload goes back in the response.
    // Nothing is sent to the target from here, as the returned fields say.
    await recordEvent(services.database, ownerKey, id, "INTERVIEW_CONTEXT_EXPORTED", services.now());
    return { transmitted: false, delivery: "LOCAL_FILE_ONLY", context: exported(found) };
  }),

  action("ce_opportunity_interview_share", async ({ id, contextId, confirm }, context) => {
    const { services, ownerKey } = context;
    const { database, now } = services;
    if (!confirm) throw new Refusal(400, "Confirm that your Murmuro app may read this interview context.");
    const found = await contextNamed(context, id, contextId);
    if (!(await isCurrent(context, found)))
      throw new Refusal(409, "This context is no longer the current approved package. Build a new one before sharing.");
    // The mark and its event belong to one transaction, so that the history tells of a sharing
    // that took place.
    await database.transaction(async () => {
      await shareContext(database, contextId, now());
      await recordEvent(database, ownerKey, id, "INTERVIEW_CONTEXT_SHARED", now());
    });
  }),

  action("ce_opportunity_interview_unshare", async ({ id, contextId }, context) => {
    const { services, ownerKey } = context;
    const { database, now } = services;
    // Called for its refusal alone. Currency is not asked, so sharing can be withdrawn from a
    // context that has gone stale too.
    await contextNamed(context, id, contextId);
    await database.transaction(async () => {
      // Null in place of a time takes the sharing back.
      await shareContext(database, contextId, null);
      await recordEvent(database, ownerKey, id, "INTERVIEW_CONTEXT_UNSHARED", now());
    });
  }),

  action("murmuro_interview_contexts", async (_, context) => {
    const { database, now } = context.services;
    const contexts: WholeContext[] = [];
    // A stale context is left out but keeps its shared mark, so it shows up again should its
    // package and claims hold once more.
    for (const shared of await sharedContexts(database, context.ownerKey))
      if (await isCurrent(context, shared)) contexts.push(shared);
    // Only the contexts that are about to be returned count as picked up, not those skipped as
    // stale.
    await notePickUp(
      database,
      contexts.map(({ id }) => id),
      now(),
    );
    return { contexts: contexts.map((shared) => ({ id: shared.id, ...exported(shared) })) };
  }),
];
