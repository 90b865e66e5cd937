import { z } from "zod";
import type { AtsProfile, OwnSkill } from "../ats";
import { cutList, cutText, id, jobId, MEGABYTE } from "../fields";
import type { CvRecord } from "../resume";
import type {
  ChangePlan,
  ImprovementItem,
  LatestRun,
  TailoringRun,
  TailoringStatus,
  WordedSentence,
} from "../tailoring";
import { LONGEST_ANSWER } from "../workspace";
import { type ActionTable, reply } from "./table";

const ofJob = z.object({ jobId });
const ofCopy = z.object({ generatedCvId: id });

const headText = z.string().max(500);
const head = z.object({ title: headText, org: headText, location: headText, dates: headText });

/** `corrected`: what the edit says of the person's career, which holds for the résumé with this text from now on. */
type SetRightRun = TailoringRun & { corrected?: { text: string; profile: AtsProfile } };

/** The page makes it at most 360 pixels long. */
const portrait = z
  .string()
  .max(MEGABYTE / 2)
  .refine((address) => /^data:image\/jpeg;base64,[A-Za-z\d+/]+={0,2}$/.test(address));

const improvement = z.object({
  suggestion_text: z.string().max(1_000),
  category: z.enum(["tailor_question", "tailor_priority"]),
  selected: z.boolean(),
  answer: z.string().max(LONGEST_ANSWER),
  status: z.enum(["answered", "ignored", "selected"]),
  source: z.literal("tailor_plan"),
}) satisfies z.ZodType<ImprovementItem>;

/** A résumé and a cover letter fitted to one job: one of the feed, or a job description of the person's own. */
export const TAILORING_ACTIONS = {
  tailor_status: { right: "owner", request: ofJob, reply: reply<TailoringStatus>() },

  /** Of each job the latest run of the résumé in work, the newest first. */
  list_tailored_runs: {
    right: "owner",
    reply: reply<{ runs: { jobId: string; id: string; title: string; company: string }[] }>(),
  },

  get_latest_run: { right: "owner", request: ofJob, reply: reply<LatestRun>() },

  tailor_plan: { right: "owner", request: ofJob, reply: reply<{ plan: ChangePlan }>() },

  /** Under "upload" stand the skills that count for every job; under a job's id, its saved answers and choices. */
  get_context: {
    right: "owner",
    request: z.object({ applicationId: jobId }),
    reply: reply<{ skills: OwnSkill[]; improvements: ImprovementItem[] }>(),
  },

  /** Replaces the job's list. */
  save_improvements: {
    right: "owner",
    request: z.object({ applicationId: jobId, items: z.array(improvement).max(60) }),
    reply: reply<{ ok: boolean }>(),
  },

  /** May be refused with a `NoSafeImprovement`. */
  improve: {
    right: "owner",
    request: ofJob.extend({
      /** The job has been tailored for before. */
      mode: z.literal("stronger").optional(),
      /** The chosen priorities, each as "title: change". */
      focus: cutList(cutText(2_000), 30).default([]),
    }),
    reply: reply<TailoringRun>(),
  },

  /** A hand edit of the run's page. It goes into the tailored deliverable too; the reply is the run as it now stands. */
  save_generated_html: {
    right: "owner",
    request: ofCopy.extend({
      html: z.string().max(MEGABYTE / 2),
      /** The run's `revision`. When another has been saved since, the refusal's code is "stale_revision". */
      baseRevision: z.int().optional(),
    }),
    reply: reply<SetRightRun>(),
  },

  /** Single texts of the copy, typed anew by their places in its document. Emptied lines go. */
  save_texts: {
    right: "owner",
    request: ofCopy.extend({
      texts: z.array(z.object({ path: z.string().max(100), text: z.string().max(5_000) })).max(8),
      /** As for "save_generated_html". */
      baseRevision: z.int().optional(),
    }),
    reply: reply<SetRightRun>(),
  },

  /** Says that one job or course of study was read rightly. */
  settle_head: {
    right: "owner",
    request: ofCopy.extend({ head }),
    reply: reply<SetRightRun>(),
  },

  cover_letter: {
    right: "owner",
    request: ofCopy.extend({
      jobId,
      portrait: portrait.optional(),
      /** A new letter in place of the kept one. */
      force: z.boolean().default(false),
      /** Without the language model. */
      byRules: z.boolean().default(false),
    }),
    reply: reply<{ coverLetter: string; worded?: WordedSentence[] }>(),
  },

  /** After a download, what was chosen; or the letter as the person has changed it. */
  save_download_prefs: {
    right: "owner",
    request: ofCopy.extend({
      cvOnlySelected: z.boolean().optional(),
      pdfDownloadType: z.enum(["cv_only", "cover_letter_plus_cv"]).optional(),
      coverLetterEditEnabled: z.boolean().optional(),
      coverLetterCustomContent: z.string().max(20_000).optional(),
    }),
  },

  /** The copy has been downloaded. */
  complete: { right: "owner", request: ofCopy },

  /** Without a language model only a copy that is German already can be given; any other is refused with a sentence. */
  translate: {
    right: "owner",
    request: ofCopy.extend({
      targetLanguage: z.literal("de"),
      portrait: portrait.optional(),
      /** Texts that keep the person's own words. */
      without: z.array(z.string().max(4_000)).max(500).default([]),
    }),
    reply: reply<{
      cv: CvRecord;
      html: string;
      /** What the model translated. */
      worded: { original: string; text: string }[];
      untranslated: string[];
    }>(),
  },

  set_portrait: { right: "owner", request: ofCopy.extend({ portrait }) },

  /** A tailored copy in its design, in Base64. */
  ce_tailored_pdf: { right: "owner", load: "print", request: ofCopy, reply: reply<{ pdf: string }>() },
} satisfies ActionTable;
