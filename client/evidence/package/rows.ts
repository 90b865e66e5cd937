// Which rows the package page has, and in which order.
import type { DeliverableKind, DeliverableSummary } from "../../../core/contract/deliverable";
import { isCurrent, replaces } from "../../workspace/parts/replaced";
import { type DocumentTask, documentTasks, type GenerationRun, taskOfListed } from "../run/tasks";
import { WZ_LANG_NAME, WZ_RECHECK_KINDS } from "../steps/tables";

export interface Row extends DocumentTask {
  /** A tailored résumé that hangs under the row before it. */
  under?: true;
}

export interface RowGroup {
  row: Row;
  children: Row[];
}

const WZ_ROW_ORDER: readonly DeliverableKind[] = [
  "recruiter_resume",
  "ats_resume",
  "linkedin_pack",
  "interview_stories",
  "case_study",
  "work_model",
];

/** Lines in another language: nobody would send it so. */
export const isUntranslated = ({ quality }: Pick<DeliverableSummary, "quality">) =>
  quality.languageQuality?.status === "fail";

export const isScored = ({ kind }: { kind: DeliverableKind }) => WZ_RECHECK_KINDS.includes(kind);

/** The run's documents and all others that are current: making more, or tailoring one, hides none. */
export function rowsOf(run: GenerationRun | null, dels: readonly DeliverableSummary[]): Row[] {
  const isReplaced = ({ delId }: DocumentTask) =>
    dels.some((deliverable) => deliverable.id === delId && !isCurrent(deliverable));
  const tasks = documentTasks(run).filter((task) => !isReplaced(task));
  const hasRow = (deliverable: DeliverableSummary) =>
    tasks.some(({ delId, kind, lang }) => delId === deliverable.id || replaces({ kind, language: lang }, deliverable));
  return [...tasks, ...dels.filter((deliverable) => isCurrent(deliverable) && !hasRow(deliverable)).map(taskOfListed)];
}

/** The version that a newly written résumé took the place of, if its person had changed that one by hand. */
export function editedBefore(deliverable: DeliverableSummary, dels: readonly DeliverableSummary[]) {
  if (!isScored(deliverable) || deliverable.revision > 1) return undefined;
  // The newest come first.
  const before = dels.find((other) => !isCurrent(other) && replaces(deliverable, other));
  return before?.hasOwnText ? before : undefined;
}

function placeOf({ kind }: Row): number {
  return WZ_ROW_ORDER.includes(kind) ? WZ_ROW_ORDER.indexOf(kind) : WZ_ROW_ORDER.length;
}

/** By kind; a tailored résumé follows the one it was made from, or else the first résumé. */
export function wzOrderRows(rows: readonly Row[]): Row[] {
  const sorted = rows.toSorted((one, other) => placeOf(one) - placeOf(other));
  const tailored = sorted.filter(({ kind }) => kind === "tailored_resume");
  const others = sorted.filter((row) => !tailored.includes(row));
  const homeOf = ({ basedOn }: Row) =>
    others.find(({ delId, key }) => (delId ?? key) === basedOn?.id) ?? others.find(isScored);
  const under = (home: Row) =>
    tailored.filter((row) => homeOf(row) === home).map((row): Row => ({ ...row, under: true }));
  return [...others.flatMap((row) => [row, ...under(row)]), ...tailored.filter((row) => !homeOf(row))];
}

export function wzGroupRows(rows: readonly Row[]): RowGroup[] {
  const groups: RowGroup[] = [];
  for (const row of rows) {
    const last = groups.at(-1);
    if (row.under && last) last.children.push(row);
    else groups.push({ row, children: [] });
  }
  return groups;
}

export const nameOf = ({ label, lang }: Row) => `${label} (${WZ_LANG_NAME[lang]})`;
