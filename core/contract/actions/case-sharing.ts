import { z } from "zod";
import { id, requestId } from "../fields";
import { type ExportedContext, INTERVIEW_STAGES, type InterviewReply } from "../interview";
import type { ProofPackReply, ProofPart, SharedProofPack } from "../proof-pack";
import { type ActionTable, reply } from "./table";

/** A yes of the person. The backend says what is missing without it. */
const yes = z.boolean().default(false);
const payloadHash = z.string().length(64);

const includedParts = z
  .object({ role: z.boolean(), context: z.boolean(), result: z.boolean(), metric: z.boolean() })
  .partial() satisfies z.ZodType<Partial<Record<ProofPart, boolean>>>;

const ofCase = z.object({ id });
const ofContext = ofCase.extend({ contextId: id, confirm: yes });

/** What a case hands on: a brief to whoever coaches for the interview, and proof to employers. */
export const CASE_SHARING_ACTIONS = {
  ce_opportunity_interview_context: {
    right: "signed-in",
    request: z.union([
      ofCase.extend({ create: z.literal(false).optional() }),
      ofCase.extend({
        create: z.literal(true),
        requestId,
        /** Chosen by the page, so that a repeat names the same one. */
        contextId: z.uuid().max(36),
        stage: z.enum(INTERVIEW_STAGES),
        evidenceIds: z.array(id).max(200),
        storyRefs: z.array(z.object({ deliverableId: id, cardId: id })).max(200),
        inviteConfirmed: yes,
        handoffConfirmed: yes,
        practiceStoriesReviewed: yes,
        packageId: id,
        packageHash: payloadHash,
      }),
    ]),
    reply: reply<InterviewReply | { context: { id: string } }>(),
  },

  /** Hands the brief to the page, which writes a file. Nothing is sent anywhere. */
  ce_opportunity_interview_export: {
    right: "signed-in",
    request: ofContext.extend({ target: z.string().max(40) }),
    reply: reply<{ transmitted: false; delivery: "LOCAL_FILE_ONLY"; context: ExportedContext }>(),
  },

  ce_opportunity_interview_share: { right: "signed-in", request: ofContext },
  ce_opportunity_interview_unshare: { right: "signed-in", request: ofContext },

  /** Asked by the Murmuro app with the person's own sign-in. */
  murmuro_interview_contexts: {
    right: "signed-in",
    reply: reply<{ contexts: (ExportedContext & { id: string })[] }>(),
  },

  /** Lets employers see what the person has confirmed of this case's evidence, whichever résumé is in work. */
  ce_opportunity_allow_evidence: { right: "signed-in", request: ofCase.extend({ confirm: z.literal(true) }) },

  ce_opportunity_proof_pack: { right: "signed-in", request: ofCase, reply: reply<ProofPackReply>() },

  ce_opportunity_proof_pack_create: {
    right: "signed-in",
    request: ofCase.extend({
      requestId,
      confirm: yes,
      items: z.array(z.object({ evidenceId: id, include: includedParts })).max(200),
    }),
  },

  ce_opportunity_proof_pack_approve: {
    right: "signed-in",
    request: ofCase.extend({ packId: id, payloadHash, redactionReviewed: yes, sharingUnderstood: yes }),
  },

  /** The address is shown once: only a digest of its token is kept. */
  ce_opportunity_proof_link_create: {
    right: "signed-in",
    request: ofCase.extend({ packId: id, requestId, days: z.number(), confirm: yes }),
    reply: reply<{ url: string }>(),
  },

  ce_opportunity_proof_link_revoke: { right: "signed-in", request: ofCase.extend({ linkId: id }) },

  /** 404 for a token that never was one, 410 for one that has had its time. */
  proof_pack_view: {
    right: "open",
    request: z.object({ token: z.string().max(200) }),
    reply: reply<SharedProofPack>(),
  },
} satisfies ActionTable;
