// The job of which somebody tells. What names an employer answers no question about another.
import { jobNoted } from "../evidence/note-place";
import { type Setting, type State, savedQuestionOf, takesOut } from "./state";
import { NOTED } from "./talk";

/** The employer of whom a text speaks; null for none, or several. */
export const employerIn = (text: string, { employers }: Pick<Setting, "employers">): string | null =>
  jobNoted(
    text,
    employers.map((organisation) => ({ organisation, title: "", period: null })),
  )?.organisation ?? null;

/** Of whom they speak now: still of the one before where they name none, and of no certain one where they name several. */
export function spokenOf(text: string, before: string | null, { employers }: Setting): string | null {
  const namesAny = employers.some((one) => employerIn(text, { employers: [one] }) !== null);
  return namesAny ? employerIn(text, { employers }) : before;
}

/** "And we also …" */
export const ADDS = /(?<!\p{L})(?:and|also|too|as well|und|auch|außerdem|noch)(?!\p{L})|และ|ด้วย|อีก/iu;

/** Puts what will be saved under its job, whatever was asked. */
export function file(state: State, before: State, setting: Setting): void {
  const isTold = state.waiting && state.waiting !== before.waiting && !state.waiting.isWrong;
  if (state.waiting && isTold && !takesOut(state.waiting)) {
    const { waiting } = state;
    const { key, text, saved, employer: known } = waiting;
    const asked = employerIn(savedQuestionOf(setting, key), setting);
    const named = employerIn(text, setting);
    const isOther = saved === undefined && asked !== null && named !== null && asked !== named;
    const isNote = key === NOTED || isOther;
    const sure = isOther ? named : (asked ?? named);
    const employer = sure ?? (known === undefined && isNote ? goesOnFrom(text, state, before, setting) : known) ?? null;
    state.waiting = { ...waiting, key: isNote ? NOTED : key, employer };
    if (known === undefined) Object.assign(state, { employer, isNamed: sure !== null } satisfies Partial<State>);
  }
  const isNew = state.asked !== null && state.asked !== before.asked;
  if (isNew && employerIn(savedQuestionOf(setting, state.asked ?? ""), setting) !== state.employer)
    state.employer = null;
}

/** The next sentence goes on from the one that names a job; a later one when it says so, or when she has asked about that job. */
function goesOnFrom(text: string, { employer, isNamed }: State, { asked }: State, setting: Setting): string | null {
  const [only, ...others] = new Set(setting.employers);
  if (only && !others.length) return only;
  const isAsked = asked !== null && employerIn(savedQuestionOf(setting, asked), setting) === employer;
  return isNamed || isAsked || ADDS.test(text) ? employer : null;
}
