import { z } from "zod";
import type { Removed } from "../account";
import type { LinePlace, WaitingAnswer } from "../answer-line";
import type { AtsProfile, KeptCheck, KnownResume, ResumeShelf } from "../ats";
import type { Career, CareerEntry, CareerList } from "../career";
import { fileName, id, language, resumeText } from "../fields";
import { EVIDENCE_EVENTS } from "../funnel";
import {
  type AnswerOption,
  type CareerWorkspace,
  type ClarificationAnswer,
  type EvidenceCard,
  type KeptDocument,
  LONGEST_ANSWER,
  type NeedsAcknowledgement,
  type PositioningBrief,
  type SuggestedAnswer,
  TARGET_KEYS,
} from "../workspace";
import { checkAsSent } from "./ats";
import { type ActionTable, reply } from "./table";

const line = z.string().max(600);
const passage = z.string().max(LONGEST_ANSWER);
const questionKey = z.string().min(1).max(1_000);

const targetFields = Object.fromEntries(TARGET_KEYS.map((key) => [key, line.optional()]));

/** Only the fields that change; without `id` it is a new card. */
const cardPatch = z
  .object({
    id,
    claim: passage,
    context: passage,
    role: passage,
    actions: z.array(passage).max(40),
    technology: z.array(line).max(60),
    constraints: passage,
    scale: passage,
    result: passage,
    metric: passage,
    confidence: z.enum(["confirmed", "needs_confirmation", "inferred"]),
    approved_for_public_use: z.boolean(),
    approved_languages: z.array(language).max(3),
    answers: z.array(z.object({ q: line, a: passage, skipped: z.boolean(), at: z.string().max(40) })).max(60),
    active: z.literal(true),
    /** The job that a card without one belongs to, by its name among the places of a line. */
    place: line,
  })
  .partial();

export type EvidenceCardPatch = z.input<typeof cardPatch>;

const careerEntry = z.object({
  from: z.array(z.string().max(40)).min(1).max(40),
  title: line,
  organisation: line,
  place: line,
  dates: line,
  doubts: z.array(z.enum(["title", "organisation", "period", "section", "lines", "torn", "several"])).max(7),
  lines: z.array(z.string().max(10_000)).max(2_000),
  isTyped: z.boolean().optional(),
}) satisfies z.ZodType<CareerEntry>;

const careerList = z.object({
  from: z.string().max(40),
  heading: line,
  items: z.array(z.string().max(10_000)).max(2_000),
  isLeftOut: z.boolean(),
}) satisfies z.ZodType<CareerList>;

const careerEntries = { roles: z.array(careerEntry).max(200), education: z.array(careerEntry).max(200) };

/** As `ce_career` gave it, with what its owner changed. */
const career = z.object({
  person: z.object({ name: line, headline: line, place: line, email: line, phone: line, address: line.optional() }),
  lists: z.array(careerList).max(200).optional(),
  ...careerEntries,
  leftOut: z.object(careerEntries),
  isSettled: z.boolean(),
  of: z.string().max(64),
}) satisfies z.ZodType<Career>;

/** Which résumés an owner keeps, and what is known of the one in work. A saved résumé and an evidence are one record. */
export const WORKSPACE_ACTIONS = {
  ce_resumes: { right: "owner", reply: reply<ResumeShelf>() },

  ce_resume_new: { right: "owner", reply: reply<{ activeId: string }>() },

  /** A résumé stands on the shelf from its first check on; this only tells which one is in work. */
  ce_resume_keep: { right: "owner", reply: reply<{ activeId: string | null }>() },

  ce_resume_open: { right: "owner", request: z.object({ id }), reply: reply<KeptCheck>() },

  ce_resume_delete: { right: "owner", request: z.object({ id }), reply: reply<ResumeShelf>() },

  /** `uid` is the id that a PDF made from a résumé carries: the résumé's own. */
  ce_resume_identify: {
    right: "owner",
    request: z.object({ uid: id }),
    reply: reply<{ known: true; resume: KnownResume } | { known: false }>(),
  },

  ce_resume_update_start: {
    right: "owner",
    request: z.object({ uid: id }),
    reply: reply<{ activeId: string }>(),
  },

  /** What is kept for the résumé in work; nothing at a first visit. */
  ce_get_workspace: {
    right: "owner",
    reply: reply<CareerWorkspace>(),
  },

  /** All that was written for any of the owner's résumés and that nothing has replaced, the newest first. */
  ce_documents: { right: "owner", reply: reply<{ documents: KeptDocument[] }>() },

  ce_resume_prepare: {
    right: "evidence",
    request: z.object({
      cvText: resumeText.refine((text) => text.trim().length >= 40),
      fileName: fileName.default(""),
    }),
    /** `startedNewResume`: the text is another résumé than the one that was in work. */
    reply: reply<{ startedNewResume: boolean; activeId: string }>(),
  },

  ce_evidence_start: {
    right: "owner",
    request: z.object({ intent: z.enum(["open", "new"]).default("open") }),
    reply: reply<{ action: "created" | "opened"; evidenceId: string }>(),
  },

  /** Empties target, material, diagnosis, answers and cards of the evidence in work; its documents stay. */
  ce_evidence_reset: {
    right: "evidence",
    request: z.object({ confirm: z.string().max(20) }),
    reply: reply<{ evidenceId: string }>(),
  },

  /** One step of the way from the banner on the jobs screen to a diagnosis. */
  ce_evidence_event: {
    right: "owner",
    request: z.object({
      event: z.enum(EVIDENCE_EVENTS),
      slide: z.string().max(60),
      state: z.enum(["none", "existing"]),
    }),
  },

  /** Merged by key: one that is not sent keeps its value, "" clears it. `clarifications` follow the answers. */
  ce_save_target: {
    right: "evidence",
    request: z.object({
      target: z.object(targetFields as Record<(typeof TARGET_KEYS)[number], z.ZodOptional<typeof line>>),
    }),
  },

  /** Makes cards and the diagnosis, which "ce_get_workspace" then tells. */
  ce_diagnose: {
    right: "evidence",
    request: z.object({
      /** "" means the stored text. */
      cvText: resumeText.default(""),
      fileName: fileName.default(""),
      linkedinText: resumeText.default(""),
      notes: resumeText.default(""),
      acknowledgeSensitive: z.boolean().default(false),
      force: z.boolean().optional(),
      /** With its profile and text. */
      atsCheck: checkAsSent.optional(),
      atsSource: z.string().max(40).optional(),
      atsSourceLabel: z.string().max(300).nullish(),
    }),
    reply: reply<{ startedNewResume: boolean; activeResumeId: string } | NeedsAcknowledgement>(),
  },

  /** The career as it will be printed. Empty before there is a résumé. */
  ce_career: { right: "owner", reply: reply<{ career: Career }>() },

  /**
   * Takes the whole career as the person sees it. An entry of the reading that no sent one names stays as it was read.
   * The stored check's `profile` follows, and so do cards and diagnosis.
   */
  ce_career_save: {
    right: "evidence",
    request: z.object({ career }),
    reply: reply<{ career: Career; profile: AtsProfile }>(),
  },

  ce_save_card: { right: "evidence", request: z.object({ card: cardPatch }), reply: reply<{ card: EvidenceCard }>() },

  /** The card is kept, so that it can come back and a later diagnosis does not bring it again. */
  ce_delete_card: { right: "evidence", request: z.object({ id }) },

  ce_answer_options: {
    right: "owner",
    request: z.object({
      questions: z
        .array(z.object({ key: questionKey, question: passage, detail: passage.default(""), cardId: id.nullish() }))
        .min(1)
        .max(8),
    }),
    reply: reply<{ options: Record<string, AnswerOption[]> }>(),
  },

  ce_suggest_answer: {
    right: "owner",
    request: z.object({ question: passage, detail: passage.optional(), current: passage, cardId: id.nullish() }),
    reply: reply<SuggestedAnswer>(),
  },

  /** Of every source, decisions without an answer included. */
  ce_answers: { right: "evidence", reply: reply<{ answers: ClarificationAnswer[] }>() },

  /** Merged by key; an empty answer without a decision withdraws the earlier one. */
  ce_answers_save: {
    right: "evidence",
    request: z.object({
      answers: z
        .array(
          z.object({
            key: questionKey,
            question: passage,
            answer: passage,
            decision: z.enum(["auto", "provided", "ignored"]).optional(),
          }),
        )
        .max(100),
      source: z.enum(["finding", "guided", "recheck"]),
    }),
    /** All that hold an answer. */
    reply: reply<{ answers: ClarificationAnswer[] }>(),
  },

  /** The answers that no document prints until the person has put them as lines. */
  ce_waiting_answers: { right: "owner", reply: reply<{ waiting: WaitingAnswer[] }>() },

  /** Where a line of the résumé in work can stand. */
  ce_line_places: { right: "owner", reply: reply<{ places: LinePlace[] }>() },

  ce_answers_from_text: {
    right: "evidence",
    request: z.object({
      text: resumeText,
      questions: z.array(z.object({ key: questionKey, label: passage, detail: passage.default("") })).max(60),
    }),
    /** Keys without a safe match are left out; `summary` says why when there is none at all. */
    reply: reply<{ answers: Record<string, string>; summary?: string; matched: number; asked: number }>(),
  },

  ce_brief: { right: "evidence", reply: reply<{ brief: PositioningBrief }>() },

  ce_export: { right: "owner", reply: reply<{ export: object }>() },

  ce_delete_all: {
    right: "owner",
    request: z.object({ confirm: z.string().max(20) }),
    reply: reply<{ deleted: Removed }>(),
  },
} satisfies ActionTable;
