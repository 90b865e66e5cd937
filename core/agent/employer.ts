// The job of which somebody tells. What names an employer answers no question about another.
import { jobNoted } from "../evidence/note-place";
import { type Setting, type State, savedQuestionOf, type Turn, takesOut } from "./state";
import { NOTED } from "./talk";

/** The employer of whom a text speaks; null for none, or several. */
export const employerIn = (text: string, { employers }: Pick<Setting, "employers">): string | null =>
  jobNoted(
    text,
    employers.map((organisation) => ({ organisation, title: "", period: null })),
  )?.organisation ?? null;

/** "And we also …" */
export const ADDS = /(?<!\p{L})(?:and|also|too|as well|und|auch|außerdem|noch)(?!\p{L})|และ|ด้วย|อีก/iu;

/** Puts what will be saved under its job, whatever was asked. */
export function file({ state }: Turn, before: State, setting: Setting): void {
  const { waiting } = state;
  if (!waiting || waiting === before.waiting || takesOut(waiting)) return;
  const { key, text, saved, employer: known } = waiting;
  const asked = employerIn(savedQuestionOf(setting, key), setting);
  const named = employerIn(text, setting);
  const isOther = saved === undefined && asked !== null && named !== null && asked !== named;
  const sure = isOther ? named : (asked ?? named);
  const isNote = key === NOTED || isOther;
  if (known !== undefined) {
    Object.assign(state, { waiting: { ...waiting, key: isNote ? NOTED : key, employer: sure ?? known } });
    return;
  }
  const [only, ...others] = new Set(setting.employers);
  const goesOnFrom = isNote ? (state.employer ?? (others.length ? null : only)) : null;
  const employer = sure ?? goesOnFrom ?? null;
  state.waiting = { ...waiting, key: isNote ? NOTED : key, employer };
  // The next sentence goes on from the one that names it; a later one only when it says so.
  state.employer = sure ?? (ADDS.test(text) ? employer : null);
}
