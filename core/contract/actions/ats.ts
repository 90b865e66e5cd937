import { z } from "zod";
import type { AtsCheck, AtsHistoryEntry, AtsProfile, AtsSources, AtsVersion, KeptCheck } from "../ats";
import { base64File, fileName, MEGABYTE, recordAsSent, resumeText } from "../fields";
import { type ActionTable, reply } from "./table";

/** What the backend reads of a check. */
const readOfCheck = z.object({
  score: z.int().min(0).max(100),
  checkedAt: z.iso.datetime(),
  fileName: fileName.nullable(),
});

export const checkAsSent = recordAsSent<AtsCheck>(MEGABYTE, readOfCheck);

/** The application id under which the skills that count for every job are kept. */
export const ALL_JOBS = "upload";
const skill = z.string().trim().min(1).max(300);
const MOST_SKILLS = 500;

/** The check of a résumé, and the skills that somebody counts as their own. */
export const ATS_ACTIONS = {
  ce_ats_version: {
    right: "owner",
    reply: reply<{ version: AtsVersion; global: AtsVersion }>(),
  },

  ce_ats_version_set: {
    right: "admin",
    request: z.object({ version: z.enum(["v1", "v2"]), scope: z.enum(["mine", "global"]) }),
  },

  /** Reads a file that the page cannot read itself. */
  ce_ocr: {
    right: "owner",
    load: "recognition",
    request: z.object({
      /** Always a PDF. The page takes no larger file. */
      fileBase64: base64File(12 * MEGABYTE),
      /** The digest of the file that the person chose, or "" when it is not known. */
      fileSha256: z
        .string()
        .max(64)
        .regex(/^(?:[\da-f]{64})?$/),
      filename: fileName.catch(""),
    }),
    /** `reused`: the same file was read before. */
    reply: reply<{ text: string; reused: boolean }>(),
  },

  ce_ats_save: {
    right: "owner",
    request: z.object({
      check: checkAsSent,
      profile: recordAsSent<AtsProfile>(MEGABYTE).nullish(),
      rawText: resumeText,
      source: z.enum(["upload", "original", "text", "ats_resume", "recruiter_resume"]),
      sourceLabel: z.string().max(300).nullish(),
      sourceKey: z.string().max(300).nullish(),
      requestedVersion: z.enum(["v1", "v2"]).optional(),
      /** The id in a checked PDF that was made here: the résumé it was made from stays as it is. */
      uid: z.string().max(100).nullish(),
      /** The digest of the chosen file, by which it is found again among the account's files. */
      fileSha256: z.hash("sha256").length(64).nullish(),
    }),
    /** The history comes oldest first. */
    reply: reply<{ history: AtsHistoryEntry[]; startedNewResume: boolean; replacedResume?: boolean }>(),
  },

  ce_ats_get: { right: "owner", reply: reply<KeptCheck>() },

  /** What can be checked without choosing a file. */
  ce_ats_sources: { right: "owner", reply: reply<AtsSources>() },

  /** Takes the check away; the résumé and what was made from it stay. */
  ce_ats_clear: { right: "owner" },

  suggest_skills: {
    right: "owner",
    request: z.object({ text: skill, selected: z.array(z.string().max(300)).max(MOST_SKILLS).default([]) }),
    reply: reply<{ suggestions: string[] }>(),
  },

  save_skills: {
    right: "owner",
    request: z.object({
      applicationId: z.literal(ALL_JOBS),
      skills: z.array(z.object({ skill, source: z.string().max(40) })).max(MOST_SKILLS),
    }),
  },
} satisfies ActionTable;
