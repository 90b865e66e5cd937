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
/** People who bring their résumés side by side. */
const ARRIVING = 6;
/** As the page asks for them. */
const JOBS_TO_MATCH = 4;

/** What somebody does again and again, each with one request. */
type Habits = Record<"feed" | "workspace" | "check" | "match" | "diagnosis" | "document", () => Promise<unknown>>;

/** Somebody anonymous, with a network of their own. */
function visitor(origin: string, number: number) {
  const ownerKey = `u_${randomBytes(8).toString("hex")}`;
  const localAddress = `127.0.${1 + Math.floor(number / 200)}.${1 + (number % 200)}`;
  const agent = new Agent({ keepAlive: true, family: 4, localAddress });
  return async <Reply>(path: string, fields?: object): Promise<Reply> => {
    const headers = fields && { "content-type": "application/json" };
    const sending = request(origin + path, { method: fields ? "POST" : "GET", headers, agent });
    const [reply] = await once(sending.end(fields && JSON.stringify({ ...fields, ownerKey })), "response");
    const answer = await text(reply);
    if (reply.statusCode !== 200) throw new Error(`${path}: ${reply.statusCode} ${answer}`);
    return JSON.parse(answer);
  };
}

/** Brings a résumé of two pages and confirms all that was read from it. */
async function settle(origin: string, number: number): Promise<Habits> {
  const ask = visitor(origin, number);
  const workspace = <Reply>(action: string, fields: object = {}) =>
    ask<Reply>("/functions/v1/merkavo-cv", { action, ...fields });
  const ats = <Reply>(mode: string, fields: object) => ask<Reply>("/functions/v1/merkavo-ats", { mode, ...fields });

  // No two people tell the same, so nothing that one has caused to be worked out helps another.
  const { text, layout } = twoPages();
  const rawText = text.replace(/(?<=^• .*)$/gm, ` in team ${number}`);
  const { profile } = await ats<AtsModeReply<"parse_text">>("parse_text", { rawText });
  const check = { ...atsScreen({ text: rawText, layout, version: "v2" }), checkedAt: new Date().toISOString() };
  const { jobs } = await ask<JobFeedPage>("/functions/v1/merkavo-jobs?limit=50");
  let next = number;
  const someJobs = () => Array.from({ length: JOBS_TO_MATCH }, () => jobs[next++ % jobs.length]);
  const search = new URLSearchParams({ q: jobs[number % jobs.length]?.title ?? "", limit: "10" });
  const habits: Habits = {
    feed: () => ask(`/functions/v1/merkavo-jobs?${search}`),
    workspace: () => workspace("ce_get_workspace"),
    check: () => workspace("ce_ats_save", { check, profile, rawText, source: "upload" }),
    match: () => ats("match", { profile, rawText, jobs: someJobs() }),
    diagnosis: () => workspace("ce_diagnose", { cvText: rawText, acknowledgeSensitive: true }),
    document: () => workspace("ce_generate", { kind: "ats_resume", language: "en", force: true }),
  };
  await habits.check();
  await habits.diagnosis();
  const { cards } = await workspace<ActionReply<"ce_get_workspace">>("ce_get_workspace");
  for (const { id } of cards) await workspace("ce_save_card", { card: { id, confidence: "confirmed" } });
  await habits.document();
  return habits;
}

/** Fills the running product with the work of so many people. */
export async function settlePeople(origin: string, people: number): Promise<Habits[]> {
  const settled: Habits[] = [];
  const numbers = Array.from({ length: people }, (_, number) => number).values();
  const arrive = async () => {
    for (const number of numbers) settled[number] = await settle(origin, number);
  };
  await Promise.all(Array.from({ length: ARRIVING }, arrive));
  return settled;
}

/** How long so many people wait, each doing the next thing every five seconds whether the last is answered or not. */
export async function waitsOfPeople(origin: string, people: number) {
  const settled = await settlePeople(origin, people);
  const start = performance.now() + WARM_UP_MS;
  const waits: { what: string; ms: number }[] = [];
  const faults: unknown[] = [];
  const act = async (what: string, work: () => Promise<unknown>) => {
    const asked = performance.now();
    await work().catch((fault) => faults.push(fault));
    if (asked > start) waits.push({ what, ms: performance.now() - asked });
  };
  const live = async (habits: Habits, number: number) => {
    await setTimeout((ACT_EVERY_MS * number) / people);
    const acts = Object.entries(habits);
    const underWay: Promise<void>[] = [];
    for (let step = number; performance.now() < start + MEASURED_MS; step++) {
      const [next] = acts.slice(step % acts.length);
      if (next) underWay.push(act(...next));
      await setTimeout(ACT_EVERY_MS);
    }
    await Promise.all(underWay);
  };
  await Promise.all(settled.map(live));
  return { waits, faults };
}
