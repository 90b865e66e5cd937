// The run on the device, so that a page that is loaded again shows what was finished.
import { isRecord, local } from "../../common/storage";
import { CE_KIND_LABEL } from "../../kit/career/vocabulary";
import { isLanguage } from "../steps/target";
import { BRIEF, type GenerationRun, isUnderWay, TASK_STATUSES, type Task } from "./tasks";

const KEY = "zm_wiz_run";
const STOPPED = "Stopped when the page closed. Choose Create more to make it again.";

function isTask(task: unknown): task is Task {
  if (!isRecord(task) || typeof task.key !== "string" || typeof task.label !== "string") return false;
  const isDocument = Object.hasOwn(CE_KIND_LABEL, String(task.kind)) && isLanguage(task.lang);
  return TASK_STATUSES.some((status) => status === task.status) && (isDocument || task.key === BRIEF);
}

/** The kept run. What was under way in it has ended with the page that asked for it. */
export function wzLoadRun(): GenerationRun | null {
  const kept = local.readJson(KEY, isRecord);
  if (!Array.isArray(kept?.tasks)) return null;
  const tasks = kept.tasks
    .filter(isTask)
    .map((task): Task => (isUnderWay(task) ? { ...task, status: "interrupted", error: STOPPED } : task));
  return { startedAt: String(kept.startedAt), session: String(kept.session), tasks };
}

export function keepRun(run: GenerationRun | null): void {
  if (run) local.writeJson(KEY, run);
  else local.remove(KEY);
}
