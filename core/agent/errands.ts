// What she does for the person with the tools of the page, a deed for every order.
import { z } from "zod";
import { sentencesIn, shortened } from "../text/words";
import type { Deed, Desk, Errand } from "./desk";
import { DRAFT_DEEDS, simply, tellResumes, within } from "./draft-errands";
import { objectOf } from "./intents";
import { readAdvert, showJobs } from "./job-errands";
import { oneMeant } from "./meant";
import { answerFromPapers } from "./papers";
import { readReply } from "./talk";

const tailoredRuns = z.object({
  runs: z.array(z.object({ jobId: z.coerce.string(), title: z.string().default(""), company: z.string().default("") })),
});
const screen = z.object({ snapshotId: z.string(), controls: z.array(z.object({ id: z.string(), name: z.string() })) });
const evidence = z.object({ evidenceTotal: z.number(), evidence: z.array(z.object({ claim: z.string().nullish() })) });
const matches = z.object({ matches: z.array(z.object({ excerpt: z.string() })) });

const MOST_TOLD = 200;

/** The sentence in which something was found: an excerpt is a page long. */
function sentenceAbout(excerpt: string, query: string): string {
  const sentences = sentencesIn(excerpt);
  return shortened(sentences.find((sentence) => within(sentence, query)) ?? sentences[0] ?? "", MOST_TOLD);
}

const ABOUT_CALL =
  /talk|spoke|said|discuss|summar|answers|besproch|gespr[oä]ch|gesagt|zusammenfass|antwort|สรุป|คำตอบ|คุย/i;
const ABOUT_QUESTIONS = /questions?|fragen|คำถาม/i;

export const DEEDS: Readonly<Record<Errand["order"], Deed>> = {
  jobs: showJobs,
  advert: readAdvert,
  papers: answerFromPapers,
  ...DRAFT_DEEDS,

  async score({ use, say, words }) {
    const tracking = z.object({ current: z.object({ score: z.number() }).nullable() });
    const { current } = readReply(await use("inspect_ats_tracking", {}), tracking);
    say(current ? words.score(current.score) : words.noCheck);
  },
  async aboutMe({ use, say, words }) {
    const { evidenceTotal, evidence: cards } = readReply(await use("read_confirmed_evidence", { limit: 1 }), evidence);
    say(words.confirmed(evidenceTotal), cards[0]?.claim ?? "");
  },
  async search({ use, say, words, about, said }) {
    const query = (about || said).slice(0, 200);
    const found = readReply(await use("search_evidence_workspace", { query }), matches).matches;
    const [first] = found;
    say(first ? words.found(found.length, sentenceAbout(first.excerpt, query)) : words.notFound(query));
  },
  resumes: tellResumes,
  documents: simply("open_documents", {}, "onScreen"),
  account: simply("open_account_settings", {}, "onScreen"),
  async tailored({ use, say, words, about }) {
    const { runs } = readReply(await use("list_tailored_resumes", {}), tailoredRuns);
    const run = about ? oneMeant(about, runs, ({ title, company }) => `${title} ${company}`) : runs[0];
    if (!run) return say(about && runs.length ? words.notFound(about) : words.noTailored);
    await use("open_job_tailoring", { jobId: run.jobId });
    say(words.onScreen);
  },
  /** It holds what was said in this conversation, or what the person dictates. */
  async mail({ use, say, words, occasion, about, said, chosen, told, offer }) {
    const open = occasion.questions.filter(({ done }) => !done).map(({ question }) => `- ${question}`);
    const talk = [...told.map(({ question, answer }) => `${question}\n${answer}\n`), ...open];
    const isAboutCall = ABOUT_CALL.test(said);
    const lines = ABOUT_QUESTIONS.test(about) ? open : !about || (isAboutCall && told.length) ? talk : [];
    const body = chosen ?? lines.join("\n");
    if (!body) {
      if (isAboutCall) say(words.nothingTold);
      say(words.whichText);
      return offer({ errand: { order: "mail", said: "" }, options: [] });
    }
    await use("prepare_user_email_draft", { subject: words.mailSubject, body });
    say(words.mailReady);
  },
  async screen({ use, say }) {
    say(readReply(await use("inspect_evidence_browser", {}), z.object({ visual: z.string() })).visual);
  },
  async press({ use, say, words, about }) {
    const { snapshotId, controls } = readReply(await use("inspect_evidence_browser", {}), screen);
    const control = controls.find(({ name }) => within(name, about));
    if (!control) return say(words.notFound(about));
    await use("browser_use_action", { snapshotId, targetId: control.id, action: "click" });
    say(words.done);
  },
  async assist({ use, say, said }) {
    const reply = await use("request_screen_assistance", { task: said.slice(0, 800) });
    say(readReply(reply, z.object({ message: z.string() })).message);
  },
};

export const carryOut = (errand: Errand, desk: Desk): Promise<void> =>
  DEEDS[errand.order]({ ...desk, ...errand, about: objectOf(errand.said, desk.occasion.language) });
