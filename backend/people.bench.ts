import { randomBytes } from "node:crypto";
import { once } from "node:events";
import { Agent, request } from "node:http";
import { text } from "node:stream/consumers";
import { setTimeout } from "node:timers/promises";
import { twoPages } from "../core/ats/ats.bench";
import { atsScreen } from "../core/ats/screen";
import type { ActionReply } from "../core/contract/actions/all";
import type { AtsModeReply } from "../core/contract/actions/ats-modes";
import type { JobFeedPage } from "../core/contract/jobs";

const ACT_EVERY_MS = 5_000;
const WARM_UP_MS = 10_000;
const MEASURED_MS = 60_000;
/** People who prepare themselves side by side. */
const PREPARING = 6;
/** As the page asks for them. */
const JOBS_TO_MATCH = 4;

/** Somebody at a device of their own, with a connection and a network of their own. */
function visitor(origin: string, number: number) {
  const ownerKey = `u_${randomBytes(8).toString("hex")}`;
  const agent = new Agent({
    keepAlive: true,
    family: 4,
    localAddress: `127.0.${1 + (number >> 7)}.${1 + (number % 128)}`,
  });
  return async <Reply>(path: string, fields?: object): Promise<Reply> => {
    const sending = request(origin + path, {
      method: fields ? "POST" : "GET",
      headers: fields && { "content-type": "application/json" },
      agent,
    });
    sending.end(fields && JSON.stringify({ ...fields, ownerKey }));
    const [reply] = await once(sending, "response");
    const answer = await text(reply);
    if (reply.statusCode !== 200) throw new Error(`${path} ${reply.statusCode} ${answer.slice(0, 200)}`);
    return JSON.parse(answer);
  };
}

/** Brings a résumé and confirms what was read from it; gives what the person does from then on, one request each. */
async function settle(origin: string, number: number): Promise<Record<string, () => Promise<unknown>>> {
  const ask = visitor(origin, number);
  const workspace = <Reply>(action: string, fields: object = {}) =>
    ask<Reply>("/functions/v1/merkavo-cv", { action, ...fields });
  const ats = <Reply>(mode: string, fields: object) => ask<Reply>("/functions/v1/merkavo-ats", { mode, ...fields });

  const { text: cvText, layout } = twoPages();
  const { profile } = await ats<AtsModeReply<"parse_text">>("parse_text", { rawText: cvText });
  const check = { ...atsScreen({ text: cvText, layout, version: "v2" }), checkedAt: new Date().toISOString() };
  const save = () => workspace("ce_ats_save", { check, profile, rawText: cvText, source: "upload" });
  const diagnose = () => workspace("ce_diagnose", { cvText, acknowledgeSensitive: true });
  await save();
  await diagnose();
  const { cards } = await workspace<ActionReply<"ce_get_workspace">>("ce_get_workspace");
  for (const { id } of cards) await workspace("ce_save_card", { card: { id, confidence: "confirmed" } });

  const search = new URLSearchParams({ q: profile.headline || profile.jobTitles[0] || "", limit: "10" });
  const feed = () => ask<JobFeedPage>(`/functions/v1/merkavo-jobs?${search}`);
  const { jobs } = await ask<JobFeedPage>("/functions/v1/merkavo-jobs?limit=50");
  let next = number;
  const someJobs = () => Array.from({ length: JOBS_TO_MATCH }, () => jobs[next++ % jobs.length]);
  return {
    feed,
    workspace: () => workspace("ce_get_workspace"),
    check: save,
    match: () => ats("match", { profile, rawText: cvText, jobs: someJobs() }),
    diagnosis: diagnose,
    document: () => workspace("ce_generate", { kind: "ats_resume", language: "en", force: true }),
  };
}

interface Act {
  what: string;
  ms: number;
  at: number;
  refusal: string;
}

/** What so many people wait for, each doing the next thing every five seconds whether the last is answered or not. */
export async function waitsOfPeople(origin: string, people: number): Promise<Act[]> {
  const settled: Record<string, () => Promise<unknown>>[] = [];
  const numbers = Array.from({ length: people }, (_, number) => number).values();
  const prepare = async () => {
    for (const number of numbers) settled[number] = await settle(origin, number);
  };
  await Promise.all(Array.from({ length: PREPARING }, prepare));

  const start = performance.now();
  const acts: Promise<Act | undefined>[] = [];
  const live = async (does: Record<string, () => Promise<unknown>>, number: number) => {
    const kinds = Object.entries(does);
    await setTimeout((ACT_EVERY_MS * number) / people);
    for (let step = number; performance.now() - start < WARM_UP_MS + MEASURED_MS; step++) {
      const [what, act] = kinds[step % kinds.length] ?? [];
      if (what && act) acts.push(timed(what, act, performance.now() - start > WARM_UP_MS));
      await setTimeout(ACT_EVERY_MS);
    }
  };
  await Promise.all(settled.map(live));
  return (await Promise.all(acts)).filter((act) => act !== undefined);
}

async function timed(what: string, act: () => Promise<unknown>, counts: boolean): Promise<Act | undefined> {
  const start = performance.now();
  const refusal = await act().then(() => "", String);
  return counts ? { what, ms: performance.now() - start, at: start, refusal } : undefined;
}
