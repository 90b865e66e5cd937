// Wishes that are told by the whole of what was said.
import { asksHer } from "./asking";
import type { Clause } from "./clauses";
import { wishesForWork } from "./job-wish";
import { namesTime } from "./offers";
import { HARDLY_ELSE, SURE, SURE_ADDITION } from "./place";
import type { Setting } from "./state";

/** "The day before" names none, as long as nobody has said before what. */
const BEFORE_SOMETHING = /(?<!\p{L})(?:the day before|am tag davor|am tag vorher)(?!\p{L})|วันก่อน(?:หน้า|นั้น)/iu;

/** "Friday we finish at one, so two o'clock": a time is told by all of it. */
export function withWholeTime(clauses: Clause[], told: string, setting: Setting): Clause[] {
  const { language } = setting;
  const [order, ...others] = clauses.filter(({ kind }) => kind === "order");
  const isOfTime = ({ kind, intent, chance, text }: Clause) =>
    kind === "answer" ||
    kind === "yes" ||
    ABOUT_TIME.has(intent) ||
    // "And keep the first job for me" is another wish.
    (kind === "remark" &&
      !(intent === "jobs" && chance >= HARDLY_ELSE) &&
      (!asksHer(text, language) || namesTime(text, setting)));
  if (!order || !clauses.every(isOfTime)) return clauses;
  return clauses.flatMap((clause) =>
    clause === order
      ? { ...clause, text: told.replace(BEFORE_SOMETHING, "") }
      : clause.kind === "remark" || others.includes(clause)
        ? []
        : clause,
  );
}
export const ABOUT_TIME: ReadonlySet<string> = new Set(["book", "move", "times"]);

const OF_RESUME = /(?<!\p{L})(?:cvs?|resumes?|résumés?|drafts?|lebensl[aä]uf\p{L}*|entwurf)(?!\p{L})|เรซูเม่|ประวัติ/iu;
/** "Yes, near Leicester. Not Saturdays": what somebody looks for is told by all of it. */
export function withWholeWish(clauses: Clause[], told: string, { language }: Setting): Clause[] {
  const wish = clauses.find(({ intent, chance }) => intent === "jobs" && chance >= SURE.remark);
  const isAlone = clauses.every(
    ({ kind, intent, chance, text }) =>
      kind === "remark" ||
      kind === "yes" ||
      // "The second one sounds good, can you open it?"
      (intent === "show" && !OF_RESUME.test(text)) ||
      chance < SURE_ADDITION ||
      wishesForWork(text, language, true),
  );
  return wish && isAlone ? [{ ...wish, text: told }] : clauses;
}
