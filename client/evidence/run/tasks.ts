// A generation run as a record: which documents it holds, and what became of each.
import type { DeliverableKind, DeliverableSummary, Quality } from "../../../core/contract/deliverable";
import type { LanguageCode } from "../../../core/text/language";
import { BackendError } from "../../access/workspace-request";
import { isTextList } from "../../common/storage";
import { messageOf } from "../../common/texts";
import { CE_KIND_LABEL } from "../../kit/career/vocabulary";
import { DID_NOT_WORK } from "../../workspace/parts/use-work";
import type { PackageChoice } from "../steps/choose/choice";
import { type PackageDoc, WZ_DOCS } from "../steps/tables";

export const TASK_STATUSES = ["waiting", "running", "done", "failed", "interrupted"] as const;

/** Where a person can say more about their work. */
const CONFIRMATION_STEP = 3;

export interface Progress {
  status: (typeof TASK_STATUSES)[number];
  /** Of a task that is done: its document, whether that was there already, and how many of its checks object. */
  delId?: string;
  reused?: boolean;
  warns?: number;
  /** Of a task that has stopped: why, and the step on which that can be mended. */
  error?: string;
  fixStep?: typeof CONFIRMATION_STEP | null;
}

export const BRIEF = "brief";

interface BriefTask extends Progress {
  key: typeof BRIEF;
  label: string;
}

export interface DocumentTask
  extends Progress,
    Partial<Pick<DeliverableSummary, "title" | "basedOn" | "jobTitle" | "jobCompany">> {
  key: string;
  kind: DeliverableKind;
  lang: LanguageCode;
  label: string;
}

export type Task = BriefTask | DocumentTask;

export interface GenerationRun {
  startedAt: string;
  /** Who began it: a page load (`WZ_SESSION`), "added" or "odalie". */
  session: string;
  tasks: Task[];
}

export const isUnderWay = ({ status }: Progress) => status === "waiting" || status === "running";
export const hasStopped = ({ status }: Progress) => status === "failed" || status === "interrupted";

export const documentTasks = (run: GenerationRun | null) => run?.tasks.filter((task) => "kind" in task) ?? [];

export const briefTask = (): Task => ({ key: BRIEF, label: "Positioning brief", status: "waiting" });

export function waitingTask({ kind, title }: PackageDoc, lang: LanguageCode, key: string): DocumentTask {
  return { key, kind, lang, label: title, status: "waiting" };
}

/** In the order of writing, whatever the order of choosing. */
export function tasksOfChoice({ sel, langs }: PackageChoice): DocumentTask[] {
  return WZ_DOCS.filter(({ kind }) => sel.includes(kind)).flatMap((doc) =>
    doc.perLanguage
      ? langs.map((lang) => waitingTask(doc, lang, `${doc.kind}:${lang}`))
      : [waitingTask(doc, langs[0], doc.kind)],
  );
}

/** A document that is there already. */
export function taskOfListed(deliverable: DeliverableSummary): DocumentTask {
  const { id, kind, language, title, basedOn, jobTitle, jobCompany } = deliverable;
  const job = { ...(basedOn && { basedOn }), ...(jobTitle && { jobTitle }), ...(jobCompany && { jobCompany }) };
  return { key: id, kind, lang: language, label: CE_KIND_LABEL[kind], title, status: "done", delId: id, ...job };
}

export const warningsIn = (quality: Quality) => Object.values(quality).filter(({ status }) => status !== "pass").length;

const SUGGESTIONS_SHOWN = 3;

export function failedWith(failure: unknown): Progress {
  const data = failure instanceof BackendError ? failure.data : undefined;
  if (data?.missing) {
    const error = "Your evidence needs more detail for a case study. Answer a question or two on page 4.";
    return { status: "failed", error, fixStep: CONFIRMATION_STEP };
  }
  const suggestions = isTextList(data?.suggestions) ? data.suggestions.slice(0, SUGGESTIONS_SHOWN) : [];
  const error = [messageOf(failure, DID_NOT_WORK), ...suggestions].join(" ");
  return { status: "failed", error, fixStep: data?.code === "no_safe_improvement" ? CONFIRMATION_STEP : null };
}

/** Without the tasks whose document is gone; null when no document is left and none is to come. */
export function pruned(run: GenerationRun, listed: readonly { id: string }[]): GenerationRun | null {
  const left = { ...run, tasks: run.tasks.filter(({ delId }) => !delId || listed.some(({ id }) => id === delId)) };
  return documentTasks(left).every(hasStopped) ? null : left;
}
