import type { AdvertFacts, JobRecord } from "../../../core/contract/jobs";
import { isRecord, local } from "../../common/storage";

/** The fields of the form. Demands are typed as one text, one a line. */
export interface PostingFields extends Omit<AdvertFacts, "skills"> {
  skills: string;
}

/** A posting that is being pasted or corrected. It stays on the device until it is saved. */
export interface PostingDraft {
  text: string;
  /** What was found in the text; null until it was read. */
  found: PostingFields | null;
  /** What the person wrote themselves. It holds, however often the text is read. */
  typed: Partial<PostingFields>;
}

const EMPTY: PostingDraft = { text: "", found: null, typed: {} };

const keyOf = (job: JobRecord | null) => (job ? `zm_posting_${job.id}` : "zm_posting");

const isDraft = (value: unknown): value is PostingDraft =>
  isRecord(value) && typeof value.text === "string" && isRecord(value.typed);

export const keptDraft = (job: JobRecord | null): PostingDraft | null => local.readJson(keyOf(job), isDraft);

export const startedDraft = (): PostingDraft => keptDraft(null) ?? EMPTY;

export function keepDraft(job: JobRecord | null, draft: PostingDraft): void {
  if (draft.text || draft.found) local.writeJson(keyOf(job), draft);
  else local.remove(keyOf(job));
}

export const forgetDraft = (job: JobRecord | null) => local.remove(keyOf(job));

const listed = (skills: readonly string[]) => skills.join("\n");

export const fieldsOf = ({ title, company, location, remote, skills, url }: AdvertFacts): PostingFields => ({
  title,
  company,
  location,
  remote,
  skills: listed(skills),
  url,
});

/** What is sent to be kept. */
export function captureOf({ text, found, typed }: PostingDraft) {
  const { skills = "", ...facts } = { ...found, ...typed };
  // A demand in the posting's words may have a comma of its own.
  const named = skills.split(skills.includes("\n") ? "\n" : /[,;]/).map((skill) => skill.trim());
  return { ...facts, skills: [...new Set(named)].filter(Boolean), description: text };
}
