// The making of a package. It lives beside the screens, so it goes on while the person looks at another one.
import type { Deliverable, DeliverableSummary } from "../../../core/contract/deliverable";
import type { CareerWorkspace, Workspace } from "../../../core/contract/workspace";
import type { LanguageCode } from "../../../core/text/language";
import { ceApi } from "../../access/ce-api";
import { listen } from "../../common/events";
import { base36Id } from "../../common/random";
import { createStore, type ReadableStore } from "../../common/store";
import { summaryOf } from "../../documents/kinds";
import { withWritten } from "../../workspace/parts/replaced";
import type { PackageChoice } from "../steps/choose/choice";
import { type PackageKind, WZ_DOCS } from "../steps/tables";
import { isLanguage } from "../steps/target";
import { keepRun, wzLoadRun } from "./kept-run";
import {
  BRIEF,
  briefTask,
  type DocumentTask,
  failedWith,
  type GenerationRun,
  isUnderWay,
  type Progress,
  pruned,
  type Task,
  taskOfListed,
  tasksOfChoice,
  waitingTask,
  warningsIn,
} from "./tasks";
import { type CaseOffer, caseReview, write } from "./write";

const WORKERS = 3;

/** Marks a run that was created on this page load. */
export const WZ_SESSION = base36Id(11);

/** The screen that shows the run, while there is one. */
interface RunHost {
  onSaved: (fields: Partial<Workspace>) => void;
  onWritten: (deliverable: DeliverableSummary) => void;
  /** The choice could not be saved, so nothing was begun. */
  onNotBegun: () => void;
}

const run = createStore<GenerationRun | null>(null);
export const generationRun: ReadableStore<GenerationRun | null> = run;

let host: RunHost | undefined;
let owesNotBegun = false;
/** What has been written on this page load, the oldest first. */
const written: DeliverableSummary[] = [];

/** Work carries the counts under which it began, and touches nothing once they have moved on. */
const turn = { evidence: 0, run: 0 };
type Turn = Readonly<typeof turn>;

function setRun(next: GenerationRun | null): void {
  keepRun(next);
  run.set(next);
}

function replaceRun(next: GenerationRun | null): void {
  turn.run++;
  setRun(next);
}

function changeTasks(begun: Turn, change: (tasks: Task[]) => Task[]): void {
  const current = run.get();
  if (current && begun.run === turn.run) setRun({ ...current, tasks: change(current.tasks) });
}

function updateTask(begun: Turn, key: string, progress: Progress & { lang?: LanguageCode }): void {
  changeTasks(begun, (tasks) => tasks.map((task) => (task.key === key ? { ...task, ...progress } : task)));
}

/** The evidence is another one now, or gone: nothing more is written for it. */
export function dropRun(): void {
  turn.evidence++;
  owesNotBegun = false;
  replaceRun(null);
  caseReview.get()?.answer(null);
}
listen("zm:evidence-cleared", dropRun);

/** A screen takes over the run that is under way, or else the one that the device kept. Gives back its leaving. */
export function hostRun(next: RunHost): () => void {
  host = next;
  if (!run.get()?.tasks.some(isUnderWay)) run.set(wzLoadRun());
  if (owesNotBegun) next.onNotBegun();
  owesNotBegun = false;
  return () => {
    host = undefined;
  };
}

/** Another tab has made a package since: this one shows it too. Nothing to take over is "false". */
export function takeOverRun(): boolean {
  const kept = wzLoadRun();
  const current = run.get();
  if (!kept || kept.startedAt === current?.startedAt || current?.tasks.some(isUnderWay)) return false;
  // What is still being written there looks stopped from here.
  if (kept.tasks.some(({ status }) => status === "interrupted")) return false;
  run.set(kept);
  return true;
}

/** The workspace, with the run cut down to the documents that still exist. */
export async function loadWork(): Promise<CareerWorkspace> {
  const before = written.length;
  const work = await ceApi("ce_get_workspace");
  // The reply may be older than a document that has arrived while it was on its way.
  const missed = written
    .slice(before)
    .filter((deliverable) => !work.deliverables.some(({ id }) => id === deliverable.id));
  const deliverables = missed.reduce(withWritten, work.deliverables);
  const current = run.get();
  if (current) setRun(pruned(current, deliverables));
  return { ...work, deliverables };
}

function announce(deliverable: Deliverable): DeliverableSummary {
  const summary = summaryOf(deliverable);
  written.push(summary);
  host?.onWritten(summary);
  return summary;
}

async function runTask(task: DocumentTask, offer: CaseOffer, begun: Turn = { ...turn }): Promise<void> {
  const { key } = task;
  updateTask(begun, key, { status: "running", error: "", fixStep: null });
  try {
    const deliverable = await write(task, offer);
    if (begun.evidence !== turn.evidence) return;
    if (!deliverable) return changeTasks(begun, (tasks) => tasks.filter((other) => other.key !== key));
    announce(deliverable);
    changeTasks(begun, (tasks) => tasks.filter(({ delId }) => delId !== deliverable.id));
    // The LinkedIn texts come in the language of the person's own sentences, whichever was asked for.
    const { id: delId, language: lang, reused = false, quality } = deliverable;
    updateTask(begun, key, { status: "done", delId, lang, reused, warns: warningsIn(quality) });
  } catch (failure) {
    updateTask(begun, key, failedWith(failure));
  }
}

function notBegun(begun: Turn): void {
  if (begun.run !== turn.run) return;
  replaceRun(null);
  if (host) host.onNotBegun();
  else owesNotBegun = true;
}

/** Saves the choice, has the positioning written, and then the documents, three at a time. */
export async function create(choice: PackageChoice, { workspace, cards }: CareerWorkspace): Promise<void> {
  const { sel, langs, caseCard, ...footnote } = choice;
  const target = { ...workspace?.target, language: langs[0], languages: langs.join(","), ...footnote };
  const queue = tasksOfChoice(choice);
  replaceRun({ startedAt: new Date().toISOString(), session: WZ_SESSION, tasks: [briefTask(), ...queue] });
  const begun = { ...turn };
  const isWanted = () => begun.evidence === turn.evidence;

  try {
    await ceApi("ce_save_target", { target });
  } catch {
    return notBegun(begun);
  }
  if (!isWanted()) return;
  host?.onSaved({ target });

  updateTask(begun, BRIEF, { status: "running" });
  try {
    const { brief } = await ceApi("ce_brief");
    if (isWanted()) host?.onSaved({ positioning_brief: brief });
    updateTask(begun, BRIEF, { status: "done" });
  } catch (failure) {
    updateTask(begun, BRIEF, failedWith(failure));
  }

  const untaken = queue.values();
  async function worker() {
    for (const task of untaken) if (isWanted()) await runTask(task, { cards, caseCard }, begun);
  }
  await Promise.all(Array.from({ length: WORKERS }, worker));
}

export const retry = (task: DocumentTask, { cards }: CareerWorkspace) => runTask(task, { cards });

/** The run, or one made of the documents that there are. */
function runOrRebuilt(session: string, { deliverables }: CareerWorkspace): GenerationRun {
  return run.get() ?? { startedAt: new Date().toISOString(), session, tasks: deliverables.map(taskOfListed) };
}

/** One more document, in the main language. */
export async function addDoc(kind: PackageKind, work: CareerWorkspace): Promise<void> {
  const doc = WZ_DOCS.find((each) => each.kind === kind);
  if (!doc) return;
  const main = work.workspace?.target.language;
  const lang = isLanguage(main) ? main : "en";
  const task = waitingTask(doc, lang, `${kind}:${lang}:${Date.now()}`);
  const before = runOrRebuilt("added", work);
  setRun({ ...before, startedAt: new Date().toISOString(), tasks: [...before.tasks, task] });
  await runTask(task, work);
}

/** A résumé that was written in a call with the voice agent heads the run. */
export function addAgentResume(deliverable: Deliverable, work: CareerWorkspace): void {
  const task = {
    ...taskOfListed(announce(deliverable)),
    key: `odalie:${deliverable.id}`,
    warns: warningsIn(deliverable.quality),
  };
  const before = runOrRebuilt("odalie", work);
  setRun({ ...before, tasks: [task, ...before.tasks.filter(({ delId }) => delId !== deliverable.id)] });
}
