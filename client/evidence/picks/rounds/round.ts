import type { AtsState } from "../../../../core/contract/ats";
import type { JobPicksRound } from "../../../../core/contract/jobs";
import { ZMAuth } from "../../../access/auth";
import { ceApi } from "../../../access/ce-api";
import { ATS_SOURCE_NAME } from "../../../ats/pipeline/source-names";
import { ZM_ATS } from "../../../ats/pipeline/zm-ats";
import { createStore } from "../../../common/store";
import { messageOf } from "../../../common/texts";
import { type Finds, jobsOf, NO_FINDS } from "./picks";
import { wzPicksStore } from "./picks-store";
import { type Search, searchPicks } from "./search";
import { nameOf, type PickTarget } from "./target";

/** A round as the panel shows it. */
export interface Outcome extends Finds {
  lacksResume?: true;
}

/** What the running round is doing; empty while none runs. It outlives the panel, as the round does. */
export const roundPhase = createStore("");
let running: Promise<Outcome> | undefined;

/** Makes the next round, unless one is running: that one's outcome is then the answer. */
export function round(key: string, target: PickTarget): Promise<Outcome> {
  running ??= roundOnce(key, target).finally(() => {
    running = undefined;
    roundPhase.set("");
  });
  return running;
}

/** The round goes on without the account when that does not answer. */
const fromAccount = <Reply>(ask: () => Promise<Reply>) => (ZMAuth.signedIn() ? ask().catch(() => null) : null);

/** Who brought their résumé on the guided road has no check yet that jobs are scored by: its text is checked now. */
async function checkedText(): Promise<AtsState | null> {
  const { workspace } = await ceApi("ce_get_workspace");
  const text = workspace?.source_text;
  return text ? ZM_ATS.analyze({ text, source: "text", sourceLabel: ATS_SOURCE_NAME.text, match: false }) : null;
}

async function roundOnce(key: string, target: PickTarget): Promise<Outcome> {
  roundPhase.set(`Searching special jobs for ${nameOf(target)}`);
  const owner = ZMAuth.ownerKey();
  let resume = ZM_ATS.loadState() ?? (await fromAccount(() => ZM_ATS.hydrateFromAccount()));
  try {
    resume ??= await checkedText();
  } catch (failure) {
    return { ...NO_FINDS, error: messageOf(failure, "The jobs could not be scored.") };
  }
  if (!resume) return { ...NO_FINDS, lacksResume: true };

  const last = wzPicksStore(key);
  const inAccount = await fromAccount(() => ZMAuth.jobPicks(target.title, target.place));
  const seen = new Set([...(last?.seen ?? []), ...(inAccount?.seen ?? [])]);
  const search = await searchPicks(target, resume, seen, roundPhase.set);
  // Nothing of a person who has left meanwhile is kept for the next one.
  if (ZMAuth.ownerKey() !== owner) return NO_FINDS;

  const saved = (await fromAccount(() => save(target, search)))?.round;
  const { scoredIds, ...finds } = search;
  return wzPicksStore(key, {
    ...finds,
    round: (last?.round ?? 0) + 1,
    ...(saved && entryFields(saved)),
    seen: [...new Set([...seen, ...scoredIds, ...finds.picks.map(({ job }) => job.id)])],
    at: new Date().toISOString(),
  });
}

function save(target: PickTarget, { picks, source, scoredIds, scored, best }: Search) {
  const jobs = jobsOf(picks).map(({ id, url, posted, location, company, title }) => {
    return { id, url, posted, location, company, title };
  });
  return ZMAuth.saveJobPicks({ ...target, source, scoredIds, scored, best, jobIds: jobs.map(({ id }) => id), jobs });
}

function entryFields({ picks, source, scored, best, round: number, createdAt }: JobPicksRound) {
  return { picks, source, scored, best, round: number, roundNo: number, savedAt: createdAt };
}

/** The round that there is for a target already: the account's, else the device's. */
export async function lastRound(key: string, { title, place }: PickTarget): Promise<Outcome | undefined> {
  // One that began before the panel came back may be the very one that is asked for.
  await running;
  if (!ZMAuth.signedIn()) return wzPicksStore(key);
  const reply = await fromAccount(() => ZMAuth.jobPicks(title, place));
  if (!reply) {
    const error = "Your jobs could not be loaded just now. Reload the page in a moment.";
    return wzPicksStore(key) ?? { ...NO_FINDS, error };
  }
  // The account names the newest jobs first.
  return reply.latest ? wzPicksStore(key, { ...entryFields(reply.latest), seen: reply.seen.reverse() }) : undefined;
}
