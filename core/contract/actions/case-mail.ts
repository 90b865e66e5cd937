import { z } from "zod";
import {
  type ActionsReply,
  type FollowupState,
  type PackagesReply,
  REPLY_CLASSES,
  type ResponseWindow,
  WINDOW_SOURCES,
} from "../case-mail";
import { id, requestId } from "../fields";
import { MAIL_PROVIDER_IDS } from "../mailboxes";
import type { OpportunityPackage } from "../opportunity";
import { type ActionTable, reply } from "./table";

/** A yes of the person. The backend says what is missing without it. */
const yes = z.boolean().default(false);
const payloadHash = z.string().length(64);
const followups = z.union([z.literal(1), z.literal(2)]);

const ofCase = z.object({ id });
const ofEmail = ofCase.extend({ actionId: id });
const ofMailbox = ofCase.extend({ communicationAccountId: id, confirm: z.literal(true) });

const subject = z.string().max(200);
const message = z.string().max(12_000);

/** Everything that a case prepares for the employer, sends and gets back. */
export const CASE_MAIL_ACTIONS = {
  ce_opportunity_packages: { right: "signed-in", request: ofCase, reply: reply<PackagesReply>() },

  /** Freezes résumé, letter and the person's texts into a new version, and prints the attachments. */
  ce_opportunity_prepare: {
    right: "signed-in",
    load: "print",
    request: ofCase.extend({
      reviewId: z.string().max(100).default(""),
      applicationUrl: z.string().max(2_000),
      outreach: z.string().max(6_000),
      evidenceIds: z.array(id).max(200),
      /** Many an employer wants a résumé and no more. */
      withoutLetter: z.boolean().default(false),
      confirm: yes,
      requestId,
    }),
  },

  ce_opportunity_package_decide: {
    right: "signed-in",
    request: ofCase.extend({
      packageId: id,
      payloadHash,
      accept: z.boolean(),
      confirm: yes,
      claimsConfirmed: yes,
      sharingConfirmed: yes,
    }),
    reply: reply<{ package: OpportunityPackage }>(),
  },

  ce_opportunity_actions: { right: "signed-in", request: ofCase, reply: reply<ActionsReply>() },

  /** Freezes one exact e-mail with the attachments of its package. */
  ce_opportunity_action_preview: {
    right: "signed-in",
    request: ofCase.extend({
      packageId: id,
      communicationAccountId: id,
      recipient: z.string().max(254),
      subject,
      message,
      confirm: z.literal(true),
      requestId,
    }),
  },

  ce_opportunity_action_decide: {
    right: "signed-in",
    request: ofEmail.extend({
      payloadHash,
      decision: z.enum(["APPROVE", "REVOKE"]),
      confirm: z.literal(true),
      recipientConfirmed: yes,
      materialsConfirmed: yes,
    }),
  },

  /** An approved e-mail leaves once, however often this is asked. */
  ce_opportunity_action_send: {
    right: "signed-in",
    request: ofEmail.extend({ payloadHash }),
    reply: reply<{ delivery: "SENT" | "DELIVERY_UNKNOWN" }>(),
  },

  /** Looks for an e-mail of uncertain fate in the Sent folder. */
  ce_opportunity_action_reconcile: {
    right: "signed-in",
    request: ofEmail.extend({ confirm: z.literal(true) }),
    reply: reply<{ outcome: "FOUND" | "NOT_FOUND" }>(),
  },

  ce_opportunity_action_attachment: {
    right: "signed-in",
    request: ofEmail.extend({ index: z.int().min(0).max(100) }),
    reply: reply<{ attachment: { base64: string; mime: string; filename: string } }>(),
  },

  ce_opportunity_gmail_connect_start: {
    right: "signed-in",
    request: ofCase.extend({ confirm: yes, monitorReplies: z.boolean(), provider: z.enum(MAIL_PROVIDER_IDS) }),
    reply: reply<{ authorizationUrl: string }>(),
  },

  ce_opportunity_gmail_disconnect: {
    right: "signed-in",
    request: ofMailbox,
    reply: reply<{ providerRevoked: boolean; warning?: string }>(),
  },

  ce_opportunity_gmail_monitor_pause: { right: "signed-in", request: ofMailbox },
  ce_opportunity_gmail_monitor_resume: { right: "signed-in", request: ofMailbox },

  /** Reads the threads of this case's own e-mails, and no others. */
  ce_opportunity_inbox_sync: {
    right: "signed-in",
    request: ofMailbox,
    /** `skipped` threads could not be assigned; a check that is not `complete` left some unread. */
    reply: reply<{ skipped: number; complete: boolean }>(),
  },

  ce_opportunity_reply_classify: {
    right: "signed-in",
    request: ofCase.extend({ messageId: id, classification: z.enum(REPLY_CLASSES), confirm: z.literal(true) }),
  },

  ce_opportunity_followup_evaluate: { right: "signed-in", request: ofCase, reply: reply<FollowupState>() },

  ce_opportunity_followup_preference: {
    right: "signed-in",
    /** No follow-ups at all while it is off. */
    request: ofCase.extend({
      enabled: z.boolean(),
      maxFollowups: followups.or(z.literal(0)),
      confirm: z.literal(true),
    }),
    reply: reply<Pick<FollowupState, "preference">>(),
  },

  ce_opportunity_followup_prepare: {
    right: "signed-in",
    request: ofCase.extend({ subject, message, confirm: z.literal(true), requestId }),
  },

  /** Reads the date by which the employer wanted to answer; with `set` it is saved or, without a date, removed. */
  ce_opportunity_response_window: {
    right: "signed-in",
    request: ofCase.extend({
      set: yes,
      requestId: requestId.optional(),
      endsAt: z.iso.datetime().max(30).nullable().default(null),
      sourceKind: z.enum(WINDOW_SOURCES).default("EMAIL"),
      sourceExcerpt: z.string().max(500).default(""),
      sourceUrl: z.string().max(2_000).default(""),
      confirmed: yes,
    }),
    reply: reply<{ window?: ResponseWindow }>(),
  },

  ce_opportunity_campaign_start: {
    right: "signed-in",
    request: ofCase.extend({ initialActionId: id, maxFollowups: followups, confirm: z.literal(true) }),
  },

  ce_opportunity_campaign_control: {
    right: "signed-in",
    request: ofCase.extend({ control: z.enum(["PAUSE", "RESUME", "STOP"]), confirm: z.literal(true) }),
  },
} satisfies ActionTable;
