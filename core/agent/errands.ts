// What she does for the person with the tools of the page, a deed for every order.
import { z } from "zod";
import type { Deed, Desk, Errand } from "./desk";
import type { Order } from "./intents";
import { showJobs } from "./job-errands";
import { MEETING_DEEDS } from "./meeting-errands";
import { RESUME_DEEDS } from "./resume-errands";
import { readReply } from "./talk";

const tracking = z.object({ current: z.object({ score: z.number() }).nullable() });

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
  async account({ use, say, words }) {
    await use("open_account_settings", {});
    say(words.onScreen);
  },
};

export const carryOut = (errand: Errand, desk: Desk): Promise<void> => DEEDS[errand.order]({ ...desk, ...errand });
