// Writing and tracing take as long as the material is. Much of it is worked on outside the answering process.
import type { ResumeDoc } from "../../core/contract/resume";
import { textsOfFacts } from "../../core/writing/guard/true-texts";
import { textsOfDoc } from "../../core/writing/resume/texts";
import { traceOf } from "../../core/writing/trace";
import { childProcess } from "../heavy/child-process";
import type { ChildTask } from "../heavy/child-task";
import { type Asking, proofreadFor } from "../heavy/proofread-facts";
import { workQueue } from "../heavy/queue";
import { giveWay } from "../http/give-way";
import { Refusal } from "../http/refusal";
import type { Sender } from "../http/sender";
import type tracingTask from "./tracing.child";
import { type Writing, writeOnce } from "./writers";
import type writingTask from "./writing.child";

/** Characters of all fields of the facts: about four pages of a résumé. Each field counts a little even when short. */
const MOST_HERE = 25_000;
const COST_OF_A_FIELD = 10;

const tooHeavy = () => new Refusal(422, "This is too much material for one document. Remove some cards and try again.");
const queue = workQueue({ atOnce: 2, mostWaiting: 24, deadlineMs: 30_000 });
const limits = { mostMegabytes: 512, tooHeavy };
const writeApart = childProcess<typeof writingTask>(new URL("writing.child", import.meta.url), limits);
const traceApart = childProcess<typeof tracingTask>(new URL("tracing.child", import.meta.url), limits);

const sizeOf = (texts: readonly string[]) => texts.reduce((sum, { length }) => sum + length + COST_OF_A_FIELD, 0);

/** Work on résumés that is done here while each is short, else by `child`, which must do the same. */
export function apartWhenLong<Job, Result>(work: (job: Job) => Result, child: URL) {
  const apart = childProcess<ChildTask<Job, Result>>(child, limits);
  return async (sender: Sender, job: Job, resumes: readonly ResumeDoc[]): Promise<Result> => {
    await giveWay(sender.network);
    const isShort = resumes.every((doc) => sizeOf(textsOfDoc(doc)) <= MOST_HERE);
    return isShort ? work(job) : queue(sender, (deadline) => apart(job, deadline));
  };
}

/** What is written is spelt right, whatever the person typed. */
export async function writing(asking: Asking, order: Writing) {
  const { sender } = asking;
  const facts = await proofreadFor(asking, order.material.facts);
  const job = { ...order, material: { ...order.material, facts } };
  await giveWay(sender.network);
  const size = Math.max(
    sizeOf(textsOfFacts(job.material.facts)),
    sizeOf([...job.wordings.values()].map((wording) => (typeof wording === "string" ? wording : ""))),
  );
  return size <= MOST_HERE ? writeOnce(job) : queue(sender, (deadline) => writeApart(job, deadline));
}

type Tracing = Parameters<typeof traceOf>;

/** Looks for the facts as they were written: spelt right. */
export async function tracing(asking: Asking, typed: Tracing[0], resumes: Tracing[1], reader: Tracing[2], today: Date) {
  const { sender } = asking;
  const facts = await proofreadFor(asking, typed);
  const job: Tracing = [facts, resumes, reader, today];
  const texts = [textsOfFacts(facts), ...resumes.map(({ content }) => textsOfDoc(content.doc))];
  const isSmall = texts.every((ofOne) => sizeOf(ofOne) <= MOST_HERE);
  return isSmall ? traceOf(...job) : queue(sender, (deadline) => traceApart(job, deadline));
}
