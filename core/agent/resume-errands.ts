// The resume: she writes and shows it. All else is changed in the editor, which she opens.
import { z } from "zod";
import { LANGUAGE_CODES } from "../text/language";
import { asksHer, asksWhen } from "./asking";
import { type Deed, type Desk, type Job, list, MOST_NAMED, unlessRefused } from "./desk";
import { ideasIn, withoutIdea } from "./ideas";
import { allMeant, languageIn, namesOf } from "./meant";
import { tellingIn, thoseNamed } from "./named";
import { WRITES } from "./state";
import { readReply } from "./talk";
import type { ToolArguments } from "./tools";

const titled = z.object({
  id: z.string(),
  title: z.string(),
  kind: z.string().optional(),
  language: z.string().optional(),
});
const resumeList = z.object({ current: z.array(titled), recommendedDocumentId: z.string().nullish() });
const preview = z.object({ linesUnderJobs: z.number(), linesToConfirm: z.number() });
const waiting = z.object({ answersWaiting: z.number() });
const draft = z.object({ documentText: z.string() });
const changed = z.object({ isChanged: z.literal(true) });
const order = z.object({ kind: z.enum(["ats_resume", "recruiter_resume"]), language: z.enum(LANGUAGE_CODES) });
/** She has written it in this conversation, and nobody has changed it since. */
const asWritten = order.extend({ isPreview: z.literal(true), isChanged: z.literal(false) });
const upload = z.object({ sourceResumeText: z.string() });
const evidence = z.object({ evidenceTotal: z.number() });
const tailoredRuns = z.object({
  runs: z
    .array(z.object({ jobId: z.coerce.string(), title: z.string().default(""), company: z.string().default("") }))
    .default([]),
});

/** The draft on the screen, or put away for now, with the newest answers: only one that somebody has changed stays as it is. */
async function draftOf(desk: Desk): Promise<object | undefined> {
  const { use, news } = desk;
  const found = await unlessRefused(use("inspect_resume_draft", {}));
  const { kind, language } = asWritten.safeParse(found).data ?? {};
  if (!news.isSince || !kind || !language) return found;
  return (await write(desk, { kind, language })) ? use("inspect_resume_draft", {}) : found;
}

async function write({ use, news }: Desk, order: ToolArguments<"prepare_resume_preview">): Promise<object | undefined> {
  const written = await unlessRefused(use("prepare_resume_preview", order));
  if (written) news.isSince = false;
  return written;
}

/** Agreed: a new one takes the place of that on the screen, of the same kind and language or as it was ordered. */
const LIKE_THIS = "like this";
const AS_ORDERED = "as ordered";

/** What she says of a resume on the screen, and what it lacks. */
function tell({ say, words, news, offer }: Desk, said: string, shown?: object): void {
  const { answersWaiting = 0 } = waiting.safeParse(shown).data ?? {};
  say(said, ...(answersWaiting ? [words.waitsForPlace(answersWaiting)] : []));
  if (!news.isSince) return;
  say(words.lacksNewest, words.shallReplace);
  offer({ errand: { order: "write", said: "" }, options: [{ id: LIKE_THIS, name: "" }] });
}

const TAILORED = /tailor|angepasst|zugeschnitten|ปรับตามงาน/i;

/** One that was tailored to a job lies beside that job. False when there is none. */
async function openTailored({ use, say, words, said }: Job): Promise<boolean> {
  const { runs } = readReply(await use("list_tailored_resumes", {}), tailoredRuns);
  const isNamed = (name: string) => name !== "" && said.toLowerCase().includes(name.toLowerCase());
  const run = runs.find(({ title, company }) => isNamed(company) || isNamed(title)) ?? runs[0];
  if (!run) return false;
  await use("open_job_tailoring", { jobId: run.jobId });
  say(words.onScreen);
  return true;
}

const SAYS =
  /(?<!\p{L})(?:says?|mentions?|written|stands?|steh(?:t|en)|stand|drin)(?!\p{L})|เขียนว่า|เขียนไว้|ระบุ|บอกไว้|ปีไหน/iu;
const YEAR = /(?<!\d)(?:19|20|25)\d\d(?!\d)/;

/** The lines that say most of what is asked about: "…, ACS (renewed 2023)". "" when there are none. */
function linesOn(asked: string, asksYear: boolean, text: string): string {
  const lines = text.split("\n").flatMap((line) => line.replace(/\s+/g, " ").trim() || []);
  const named = thoseNamed(asked, lines, (line) => line).filter(({ one }) => !asksYear || YEAR.test(one));
  const [most] = named;
  const some = named.filter(({ shared }) => most && shared * 2 > most.shared);
  return some
    .slice(0, MOST_NAMED)
    .map(({ one }) => one)
    .join("; ");
}

/** "Does my CV say …?" is answered in the resume's own words. False when nothing in it is asked about. */
async function answerFrom(job: Job): Promise<boolean> {
  const { use, say, words, said, occasion } = job;
  const asked = withoutIdea(said, "resume").replace(SAYS, " ");
  const isQuestion = asksHer(said, occasion.language) || SAYS.test(said);
  if (!isQuestion || ideasIn(said).includes("looks") || !tellingIn(asked).length) return false;
  const onScreen = draft.safeParse(await draftOf(job)).data;
  const inDraft = linesOn(asked, asksWhen(said), onScreen?.documentText ?? "");
  if (inDraft) {
    say(words.inDraft(inDraft));
    return true;
  }
  const given = upload.safeParse(await unlessRefused(use("read_confirmed_evidence", { limit: 1 }))).data;
  if (!given?.sourceResumeText && !onScreen) return false;
  const inUpload = linesOn(asked, asksWhen(said), given?.sourceResumeText ?? "");
  say(inUpload ? words.inUpload(inUpload) : words.notInResume);
  return true;
}

/** The draft, or else a saved resume, with `said` when it stands there. She asks first where none is meant, or none is there. */
async function open(job: Job, said: string): Promise<void> {
  const { use, say, words, chosen, offer, order } = job;
  const show = async (documentId: string) => {
    await use("open_resume_document", { documentId });
    tell(job, said);
  };
  if (chosen) return show(chosen);
  if (TAILORED.test(job.said) && (await openTailored(job))) return;
  const shown = await draftOf(job);
  if (shown) {
    await use("open_resume_player", {});
    return tell(job, said, shown);
  }
  const { current, recommendedDocumentId } = readReply(await use("list_resume_documents", {}), resumeList);
  if (!current.length) {
    if (await openTailored(job)) return;
    say(words.noResume);
    return offer(WRITES);
  }
  const meant = allMeant(job.said, current, namesOf);
  const documentId = meant.length === 1 ? meant[0]?.id : recommendedDocumentId;
  if (documentId) return show(documentId);
  say(words.whichResume(list(current.map(({ title }) => title))));
  offer({ errand: { order, said: "" }, options: current.map((one) => ({ id: one.id, name: namesOf(one) })) });
}

const DESIGNED = /design|recruiter|photo|gestaltet|personaler|schön|สวย/i;

export const RESUME_DEEDS = {
  async write(job) {
    const { use, say, words, said, chosen, occasion } = job;
    const shown = chosen === AS_ORDERED ? undefined : await unlessRefused(use("inspect_resume_draft", {}));
    // Their own changes are not lost without a yes to that.
    if (chosen !== LIKE_THIS && changed.safeParse(shown).success) {
      say(words.shallReplace);
      return job.offer({ errand: { order: "write", said }, options: [{ id: AS_ORDERED, name: "" }] });
    }
    const like = chosen === LIKE_THIS ? order.safeParse(shown).data : undefined;
    const kind = DESIGNED.test(said) ? "recruiter_resume" : "ats_resume";
    const written = await write(job, like ?? { kind, language: languageIn(said) ?? occasion.language });
    const { linesUnderJobs, linesToConfirm } = preview.safeParse(written).data ?? {};
    if (written)
      return tell(
        job,
        linesUnderJobs === 0 ? words.emptyDraft : linesToConfirm ? words.partDraft : words.newDraft,
        written,
      );
    // There is nothing yet that it could be written from, or nothing that the person has confirmed.
    const { evidenceTotal } = readReply(await use("read_confirmed_evidence", { limit: 1 }), evidence);
    await use("open_page", { page: evidenceTotal ? "contact" : "generator" });
    say(evidenceTotal ? words.confirmFirst : words.beginFirst);
  },
  async show(job) {
    if (job.chosen || !(await answerFrom(job))) await open(job, job.words.onScreen);
  },
  change: (job) => open(job, job.words.inEditor),
  async download(job) {
    const shown = await draftOf(job);
    if (!shown) return open(job, job.words.onScreen);
    await job.use("download_resume_pdf", {});
    tell(job, job.words.downloaded, shown);
  },
  async save(job) {
    const shown = await draftOf(job);
    if (!shown) return job.say(job.words.nothingToSave);
    await job.use("request_resume_save", {});
    tell(job, job.words.approve, shown);
  },
  /** What they have told stands in no resume before they have confirmed it. */
  async missing({ use, say, words }) {
    await use("open_page", { page: "contact" });
    say(words.confirmFirst);
  },
  /** They stand in the draft, and for all resumes to come on the page Evidence. */
  async contact(job) {
    if (await draftOf(job)) return open(job, job.words.inEditor);
    await job.use("open_page", { page: "contact" });
    job.say(job.words.contact);
  },
} satisfies Record<string, Deed>;
