import { z } from "zod";
import type { AtsProfile } from "../ats";
import { cutList, cutText, fileName, jobId, resumeText } from "../fields";
import type { JobMatch, JobPlace } from "../jobs";
import { printSchema } from "../print";
import { type ActionTable, type ReplyOf, reply, type SentFields } from "./table";

// Odd values lose their meaning, not the request.
const line = cutText(300).catch("");
const paragraph = cutText(5_000).catch("");
const listOf = <Item extends z.ZodType>(item: Item) => cutList(item, 500).catch([]);
const lines = listOf(line);

/** A job as ranking and scoring get it; the stored posting is used where there is one. */
const jobToRank = z.object({
  id: jobId,
  title: line,
  company: line,
  location: line.default(""),
  country: line.default(""),
  remote: z.boolean().catch(false).default(false),
  seniority: line.default(""),
  skills: lines,
  desc: paragraph,
});

const dates = { startDate: line, endDate: line };

/** A profile as it was given out. What an older one lacks counts as not known. */
export const givenProfile: z.ZodType<AtsProfile, AtsProfile> = z.object({
  name: line,
  email: line,
  phone: line,
  headline: line,
  summary: paragraph,
  jobTitles: lines,
  skills: lines,
  industries: lines,
  location: line,
  locations: lines,
  remotePreference: line,
  years: z.number().nullable().catch(null),
  seniority: z.enum(["Junior", "Mid", "Senior", "Lead", "Staff", ""]).catch(""),
  workHistory: listOf(z.object({ title: line, company: line, ...dates, details: listOf(paragraph) })),
  education: listOf(z.object({ degree: line, school: line, ...dates })),
  certifications: lines,
  languages: lines,
  completeness: z.number().catch(0),
  file: z.object({ name: line }).catch({ name: "" }),
});

/** What the ATS function does, by the request's `mode`. */
export const ATS_MODES = {
  parse_text: {
    right: "owner",
    request: z.object({
      rawText: resumeText,
      /** Of a PDF: where its words stand and how they are set. Where this is of no use, the text is read. */
      print: printSchema.optional().catch(undefined),
      fileName: fileName.nullish(),
    }),
    reply: reply<{ profile: AtsProfile }>(),
  },

  /** A PDF without a text layer. It comes as a form without a mode of its own; its handler says when it is too large. */
  upload: {
    right: "owner",
    load: "recognition",
    request: z.object({ resume: z.file() }),
    /** `rawText` is what was recognised on the pages. */
    reply: reply<{ profile: AtsProfile; rawText: string }>(),
  },

  rank: {
    right: "owner",
    request: z.object({
      profile: givenProfile,
      rawText: resumeText.default(""),
      jobs: z.array(jobToRank).max(500),
    }),
    /** A higher `semantic` is closer. What is not offered is other work than the person's, or out of their reach. */
    reply: reply<{ ranked: { id: string; semantic: number; place: JobPlace; isOffered: boolean }[] }>(),
  },

  match: {
    right: "owner",
    request: z.object({ profile: givenProfile, rawText: resumeText.default(""), jobs: z.array(jobToRank).max(50) }),
    reply: reply<{ matchesById: Record<string, JobMatch> }>(),
  },
} satisfies ActionTable;

export type AtsModeName = keyof typeof ATS_MODES;
export type AtsModeFields<Name extends AtsModeName> = SentFields<(typeof ATS_MODES)[Name]>;
export type AtsModeReply<Name extends AtsModeName> = ReplyOf<(typeof ATS_MODES)[Name]>;
export type JobToScore = z.output<typeof jobToRank>;
