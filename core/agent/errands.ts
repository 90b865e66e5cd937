// What she does for the person with the tools of the page, a deed for every order.
import { z } from "zod";
import type { Deed, Desk, Errand } from "./desk";
import type { Order } from "./intents";
import { showJobs } from "./job-errands";
import { MEETING_DEEDS } from "./meeting-errands";
import { RESUME_DEEDS } from "./resume-errands";
import { readReply } from "./talk";

const tracking = z.object({ current: z.object({ score: z.number() }).nullable() });

const LONGEST_MAIL = 6_000;

const DEEDS: Readonly<Record<Order, Deed>> = {
  ...RESUME_DEEDS,
  ...MEETING_DEEDS,
  jobs: showJobs,
  async score({ use, say, words }) {
    const { current } = readReply(await use("inspect_ats_tracking", {}), tracking);
    say(current ? words.score(current.score) : words.noCheck);
  },
  async documents({ use, say, words }) {
    await use("open_documents", {});
    say(words.onScreen);
  },
  /** To themselves alone: what they have answered, and what is still open. */
  async mail({ use, say, words, occasion: { questions } }) {
    const answered = questions.flatMap(({ done, question, answer }) =>
      done && answer ? `${question}\n${answer}` : [],
    );
    const open = questions.filter(({ done }) => !done).map(({ question }) => `- ${question}`);
    const body = [...answered, ...(open.length ? [[words.stillOpen, ...open].join("\n")] : [])].join("\n\n");
    if (!body) return say(words.nothingOpen);
    await use("prepare_user_email_draft", { subject: words.mailSubject, body: body.slice(0, LONGEST_MAIL) });
    say(words.mailReady);
  },
  async account({ use, say, words }) {
    await use("open_account_settings", {});
    say(words.onScreen);
  },
};

export const carryOut = (errand: Errand, desk: Desk): Promise<void> => DEEDS[errand.order]({ ...desk, ...errand });
