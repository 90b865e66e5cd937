// The rules of tailoring as tasks: plain data in, plain data out, so that each can run in another process.
import type { ResumeDoc } from "../../core/contract/resume";
import type { Known } from "../../core/tailoring/doubtful";
import { inGerman } from "../../core/tailoring/german";
import { withHandEdit } from "../../core/tailoring/hand-edit";
import { assignmentOf } from "../../core/tailoring/letter/assignment";
import { type Application, textOfLetter, writeLetter } from "../../core/tailoring/letter/letter";
import type { Material } from "../../core/tailoring/material";
import { planOf, statusOf } from "../../core/tailoring/plan";
import { compared } from "../../core/tailoring/report";
import { type Edit, setRightBy } from "../../core/tailoring/set-right";
import { tailor } from "../../core/tailoring/tailor";
import { withWordings } from "../../core/writing/pen";
import { pageOfDoc } from "../../core/writing/resume/texts";
import type { Wordings } from "../../core/writing/with-model/wording";
import { parsedPage } from "./parsed-page";

/**
 * Each task is a function of one argument, so a name and a single input describe a whole call. A
 * task that needs several things takes them together in one object.
 */
const TASKS = {
  status: statusOf,
  plan: planOf,
  compare: compared,

  // The input holds wordings as data, and the function reword that tailor needs is only made here,
  // by withWordings.
  tailor: ({ material, focus, wordings }: { material: Material; focus: string[]; wordings: Wordings }) =>
    withWordings(wordings, (reword) => tailor(material, focus, reword)),

  // Only the finished text and the tells leave the task, not the letter object they come from.
  letter(application: Application) {
    const letter = writeLetter(application);
    return { text: textOfLetter(letter), tells: letter.tells };
  },
  assignment: assignmentOf,

  // The day is part of the input; the task does not read the clock here.
  translate: ({ doc, today, wordings }: { doc: ResumeDoc; today: Date; wordings: Wordings }) =>
    withWordings(wordings, (reword) => inGerman(doc, today, reword)),

  // The page drawn from the stored document goes through the same parser as the edited one, so
  // withHandEdit gets both in the same form.
  edit: ({ doc, html }: { doc: ResumeDoc; html: string }) =>
    withHandEdit(doc, parsedPage(html), parsedPage(pageOfDoc(doc))),
  setRight: ({ edit, known }: { edit: Edit; known: Known }) => setRightBy(edit, known),
};

export type TaskName = keyof typeof TASKS;
export type Input<Name extends TaskName> = Parameters<(typeof TASKS)[Name]>[0];
export type Result<Name extends TaskName> = ReturnType<(typeof TASKS)[Name]>;
/**
 * Without a type argument the input may be that of any task, and the compiler no longer ties it to
 * the name.
 */
export type Order<Name extends TaskName = TaskName> = { name: Name; input: Input<Name> };

/**
 * The same object under a mapped type. With it TypeScript can match input and result for a generic
 * Name; a call through TASKS itself would be checked against all the tasks at once.
 */
const tasks: { [Name in TaskName]: (input: Input<Name>) => Result<Name> } = TASKS;

export const work = <Name extends TaskName>({ name, input }: Order<Name>): Result<Name> => tasks[name](input);
