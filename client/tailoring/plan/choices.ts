import type { ChangePlan, ChangePriority, ImprovementItem } from "../../../core/contract/tailoring";
import { toggled } from "../../common/toggled";
import { asChosen } from "./choice";

/** What the person has decided about a plan. Changes go by their title, questions by their text. */
export interface Choices {
  chosen: readonly string[];
  /** An ignored change stays chosen, so that including it again brings its tick back. */
  ignored: readonly string[];
  answers: Readonly<Record<string, string>>;
  ignoredQuestions: readonly string[];
  /** What a file says to a question with choices and none of them means: shown there, and no answer. */
  undecided?: Readonly<Record<string, string>>;
}

export const NO_CHOICES: Choices = { chosen: [], ignored: [], answers: {}, ignoredQuestions: [] };

const PRIORITY_MARK = "[priority] ";

export const isSelected = ({ chosen, ignored }: Choices, title: string) =>
  chosen.includes(title) && !ignored.includes(title);

/** What a run is asked to do, in the plan's order. */
export const chosenChanges = ({ priorities }: ChangePlan, choices: Choices): ChangePriority[] =>
  priorities.filter(({ owner, title }) => owner === "we" && isSelected(choices, title));

export const answerTo = ({ answers }: Pick<Choices, "answers">, question: string) => answers[question]?.trim() ?? "";

export const isResolved = (choices: Choices, question: string) =>
  Boolean(answerTo(choices, question)) || choices.ignoredQuestions.includes(question);

/** Where the person goes on answering: the first open question, or the review of all. */
export function nextToAnswer({ questions }: ChangePlan, choices: Choices): number | "review" {
  const open = questions.findIndex((question) => !isResolved(choices, question));
  return open < 0 ? "review" : open;
}

/** A question that gets an answer is no longer ignored. */
export function withAnswers(choices: Choices, answers: Choices["answers"]): Choices {
  const ignoredQuestions = choices.ignoredQuestions.filter((question) => !answerTo({ answers }, question));
  return { ...choices, answers, ignoredQuestions };
}

/** Answers from a file, where nobody has seen the choices. */
export function withFound(
  choices: Choices,
  { fields }: Pick<ChangePlan, "fields">,
  found: Choices["answers"],
): Choices {
  const answers = { ...found };
  const undecided = { ...choices.undecided };
  for (const [question, said] of Object.entries(found)) {
    const { choices: options, example = "" } = fields[question] ?? {};
    if (!options || said === choices.answers[question]) continue;
    answers[question] = asChosen(said, options, example);
    undecided[question] = answers[question] ? "" : said;
  }
  return { ...withAnswers(choices, answers), undecided };
}

/** Ignores a question, which takes its answer away, or undoes that. */
export function toggleQuestionIgnore(choices: Choices, question: string): Choices {
  const answers = { ...choices.answers, [question]: "" };
  return { ...choices, answers, ignoredQuestions: toggled(choices.ignoredQuestions, question) };
}

/** The choices as they are saved: every question, then every change. */
export function itemsOf({ questions, priorities }: ChangePlan, choices: Choices): ImprovementItem[] {
  const asked = questions.map((question): ImprovementItem => {
    const selected = Boolean(answerTo(choices, question));
    return {
      suggestion_text: question,
      category: "tailor_question",
      selected,
      answer: choices.answers[question] ?? "",
      status: selected ? "answered" : "ignored",
      source: "tailor_plan",
    };
  });
  const changes = priorities.map(({ title }): ImprovementItem => {
    const selected = isSelected(choices, title);
    return {
      suggestion_text: PRIORITY_MARK + title,
      category: "tailor_priority",
      selected,
      answer: "",
      status: selected ? "selected" : "ignored",
      source: "tailor_plan",
    };
  });
  return [...asked, ...changes];
}

/** The saved choices, for a plan that may have changed since. Until some are saved, all that a run can do is chosen. */
export function choicesOf({ priorities }: ChangePlan, saved: readonly ImprovementItem[]): Choices {
  const asked = saved.filter(({ category }) => category === "tailor_question");
  const changes = saved.filter(({ category }) => category === "tailor_priority");
  const savedAs = (title: string) => changes.find(({ suggestion_text }) => suggestion_text === PRIORITY_MARK + title);
  const titles = (fits: (priority: ChangePriority) => unknown) => priorities.filter(fits).map(({ title }) => title);
  return {
    chosen: titles(({ owner, title }) => (changes.length ? savedAs(title)?.selected : owner === "we")),
    ignored: titles(({ title }) => savedAs(title)?.status === "ignored"),
    answers: Object.fromEntries(asked.map(({ suggestion_text, answer }) => [suggestion_text, answer])),
    ignoredQuestions: asked.filter(({ status }) => status === "ignored").map(({ suggestion_text }) => suggestion_text),
  };
}
