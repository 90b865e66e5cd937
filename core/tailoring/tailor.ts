// One run: the person's résumé, fitted to a job as far as their own material allows.
import type { Change } from "../contract/deliverable";
import type { ResumeDoc } from "../contract/resume";
import type { NoSafeImprovement, TailoringRun } from "../contract/tailoring";
import { statementsOf } from "../evidence/facts";
import { writtenIn } from "../evidence/own-line";
import { listed, quoted } from "../evidence/quoting";
import { isSamePaper, saysAll } from "../evidence/told-already";
import { isDefinite } from "../jobs/match/definite";
import { LANGUAGE_CODES } from "../text/language";
import { lettersOf } from "../text/words";
import { covers } from "../writing/lines";
import type { Rewording } from "../writing/pen";
import { RESUME_NAMES } from "../writing/resume/headings";
import { textsOfDoc, withDoc } from "../writing/resume/texts";
import type { Written } from "../writing/written";
import { withConfirmed } from "./confirmed";
import { nameIn, titleIn } from "./job-names";
import { saidInLetter } from "./letter/letter";
import { keyOfReply } from "./letter/replies";
import type { Material } from "./material";
import { withNothingLost } from "./nothing-lost";
import { chosenAnswer, chosenIn } from "./own-choice";
import { confirmedIn, hasFooting } from "./plan";
import { proofsIn } from "./proofs";
import { compared } from "./report";
import { inState, termsOf } from "./skills";
import { withProfile } from "./standing";
import { type Start, startOf } from "./start";
import { withSteps } from "./steps";
import { WORDS } from "./words/all";
import type { StepName } from "./words/words";
import { worthAsking } from "./worth-asking";

/**
 * `copy` tells the two outcomes apart: where it is null, there is no validation and the report has
 * just the shape that NoSafeImprovement gives it.
 */
type Tailored =
  | ({ copy: Written<"tailored_resume"> } & Pick<TailoringRun, "report" | "validation">)
  | { copy: null; report: NoSafeImprovement["report"] };

/** In one sentence; the questions have them all. */
const MOST_NAMED = 3;
const FROM_ANSWER = "User answer";
/**
 * Cut from the start of a line before it is compared, so "• Led a team" counts as "Led a team".
 * Being anchored, it leaves hyphens further on alone.
 */
const BULLET = /^[\s\-–•▪■●*·◦]+/;

/** Without a choice, every step is made that the person has not turned down. */
function choiceOf(focus: readonly string[], { improvements }: Material) {
  // Only an unselected priority counts as turned down; unselected items of other categories do not
  // stop a step.
  const declined = improvements.filter(({ category, selected }) => category === "tailor_priority" && !selected);
  return (name: StepName) => {
    // The title is looked for in every language of WORDS, so a priority still matches when it was
    // worded in another language than the reader's.
    const titles = LANGUAGE_CODES.map((language) => WORDS[language].steps[name].title);
    const names = (text: string) => titles.some((title) => text.includes(title));
    // A focus that is not empty decides alone: a step it does not name is left out, even if nobody
    // declined it.
    return focus.length ? focus.some(names) : !declined.some(({ suggestion_text }) => names(suggestion_text));
  };
}

/**
 * Gives at most three sentences of advice: terms still open, a task still open, and a fitting line
 * without a figure. They are judged on the finished doc, and go into the report whether or not a
 * copy is made.
 */
function suggestionsFor(doc: ResumeDoc, start: Start): string[] {
  const {
    skills,
    asked,
    tasks,
    demands,
    material: { reader },
  } = start;
  const { suggest } = WORDS[reader];
  // What nobody is asked about is not called missing either, and neither is a duty that a line may tell in other words.
  const isOtherWork = !hasFooting(start);
  // With footing, a term has to be definite to count as open; without footing, being asked for is
  // enough.
  const isOpen = (term: string) => termsOf(asked).includes(term) && (isDefinite(term) || isOtherWork);
  const open = termsOf(Object.values(worthAsking(start)).flat()).filter(isOpen);
  const named = (terms: readonly string[]) =>
    listed(
      terms.slice(0, MOST_NAMED).map((term) => quoted(term, reader)),
      reader,
    );
  const proofs = proofsIn(doc, demands, termsOf(skills));
  // Looked for only without footing. Tasks already among the open terms are passed over, so that
  // one demand is not advised on twice; with none left, `task` is undefined and its sentence drops
  // out.
  const [task] = isOtherWork ? inState(tasks, "open").filter(({ term }) => !open.includes(term)) : [];
  // A figure means a digit here: "Led a team of 8" is passed over, while "Led a team of eight" can
  // still be picked.
  const uncounted = proofs.find(({ fit, text }) => fit && !/\d/.test(text));
  return [
    open.length ? suggest.confirm(named(open)) : "",
    task ? suggest.task(task.term) : "",
    uncounted ? suggest.figure(uncounted.text) : "",
  ].filter(Boolean);
}

/** `focus`: the chosen priorities of the plan. */
export function tailor(given: Material, focus: readonly string[], reword?: Rewording): Tailored {
  // The profile is joined to the original first, because the start, the comparison and the search
  // for news below all read the original from this material.
  const material = { ...given, original: withProfile(given.original, given.today) };
  const { job, reader, edited } = material;
  const words = WORDS[reader];
  const start = startOf(material, reword);
  const { resume, skills } = start;
  const confirmed = confirmedIn(start);
  const chosen = chosenAnswer(material);
  // Confirmed answers go in before the steps run, so the steps work on a doc that already holds
  // them.
  const added = withConfirmed(resume.content.doc, { told: confirmed, chosen, isEdited: edited !== undefined });
  const { doc, made } = withSteps(withNothingLost(added.doc, start), start, choiceOf(focus, material));

  // Counts the logged changes that have a card or come from the résumé itself. An edited version
  // counts none, since its wording is the person's own.
  const tidied = edited ? 0 : resume.change_log.filter((change) => change.cardId || change.source === "Resume").length;
  const { settled } = added;
  const advice = { suggestions: suggestionsFor(doc, start), settled };
  // Without footing the run ends here. The doc had to be built all the same, as the advice is
  // drawn from it.
  if (!hasFooting(start)) return { copy: null, report: { ...advice, issues: resume.blocked.map(({ text }) => text) } };

  const change = (text: string, reason: string, source: string, original = ""): Change => ({
    original,
    new: text,
    reason,
    source,
  });
  // Renamed skills are logged only if the "words" step was made; had it been declined, the log
  // would tell of a change that the copy lacks. For a skill "PostgreSQL" that the person calls
  // "Postgres", `original` is "Postgres" and `new` is "PostgreSQL".
  const changes = [
    ...inState(made.some(({ name }) => name === "words") ? skills : [], "renamed").map(({ term, ownWord }) =>
      change(term, words.steps.words.title, "Your evidence", ownWord),
    ),
    ...[...added.names, ...added.added].map((text) => change(text, words.youConfirmed, FROM_ANSWER)),
  ];
  const told = resume.content.answers;
  // Those that became a line stand there already, under the same question.
  const ownChoice = { term: "", question: chosenIn(material.improvements)?.suggestion_text ?? "", answer: chosen };
  // Adds the answers of this run that the résumé does not hold yet. One with a question is matched
  // by that question, one without by its written text; empty answers are dropped.
  const toldHere = [...confirmed, ownChoice].flatMap(({ term, question, answer }) => {
    const isThere = told.some((one) => (question ? one.question === question : one.answer === writtenIn(answer)));
    return answer && !isThere ? { key: keyOfReply(term), question, answer: writtenIn(answer) } : [];
  });
  const answers = [...told, ...toldHere];
  const content = {
    claims: [...resume.content.claims, ...changes.map(({ new: text, source }) => ({ text, source }))],
    answers,
    saidInLetter: saidInLetter({ doc, job, improvements: material.improvements, answers }),
    waiting: material.facts.waiting,
    jobId: job.id,
    jobTitle: job.title,
    jobCompany: job.company,
  };
  const { language, quality, evidence_ids, blocked } = resume;
  // The company comes first and the job title is the fallback. If both give nothing, the filter on
  // the title's parts below keeps a dash from being left at the end.
  const subject = nameIn(job.company) || titleIn(job.title);
  const { figures, validation } = compared({ ...material, doc, settled });
  const before = material.original.text.split("\n").map((line) => line.replace(BULLET, ""));
  // Compared line by line: a text counts as known only if a single line of the original says all
  // of it, not if two lines share it.
  const isNews = (text: string) => !before.some((line) => saysAll(line, text));
  const isNewName = (name: string) => isNews(name) && !before.some((line) => isSamePaper(line, name));
  // What a model made of a confirmed line is named as its work.
  const isWorded = (line: string) =>
    resume.change_log.some(({ plain = "", new: text }) => plain && plain !== text && covers(plain, line));
  // Only what stands in the copy, as it stands there.
  const printed = textsOfDoc(doc);
  // Tries the same letters first, then a printed text that covers the line. The empty list at the
  // end makes flatMap drop a line that the copy does not print.
  const printedAs = (line: string) =>
    printed.find((text) => lettersOf(text).includes(lettersOf(line))) ??
    printed.find((text) => covers(text, line)) ??
    [];
  const named = (texts: readonly string[]) =>
    listed(
      [...new Set(texts)].map((text) => quoted(text, reader)),
      reader,
    );
  // News is tested twice for lines, on the answer and again on the text as printed, since the two
  // can differ. Names go in unquoted, and the Set keeps a repeated text from being named twice.
  const confirmedTexts = [
    ...new Set([
      ...added.names.filter(isNewName),
      ...added.lines
        .filter((line) => isNews(line) && !isWorded(line))
        .flatMap(printedAs)
        .filter(isNews)
        .map((line) => quoted(line, reader)),
    ]),
  ];
  const isGone = (line: string) => !printed.some((text) => lettersOf(text).includes(lettersOf(line)));
  // Outside an edited version, a statement replaces older lines only if its claim is found in the
  // copy; otherwise the report would speak of a replacement that cannot be seen there.
  const replaced = edited
    ? added.replaced
    : statementsOf(material.facts).flatMap(({ claim, insteadOf = [] }) => (isGone(claim) ? [] : insteadOf));
  // Each entry is a sentence or "", and the empty ones are filtered out in the report. The order
  // here is the order in which the person reads them.
  const improvementsMade = [
    confirmedTexts.length ? words.added(listed(confirmedTexts, reader)) : "",
    replaced.length ? words.replaced(named(replaced)) : "",
    ...made.map(({ name, ...particulars }) => words.steps[name].done(particulars)),
    tidied ? words.tidied(tidied) : "",
    // Who fits a job as they are still needs a copy, for the letter goes with it.
    made.length || confirmed.length || chosen || tidied ? "" : words.nothingChanged,
    edited ? words.editsKept : "",
  ];
  // The changes of this run stand before those that the résumé brought along.
  return {
    copy: {
      kind: "tailored_resume",
      title: [doc.identity.name, RESUME_NAMES.tailored_resume[language], subject].filter(Boolean).join(" – "),
      language,
      quality,
      evidence_ids,
      blocked,
      ...withDoc(content, doc),
      change_log: [...changes, ...resume.change_log],
    },
    report: {
      ...figures,
      ...advice,
      improvementsMade: improvementsMade.filter(Boolean),
      startsFromEdited: edited !== undefined,
    },
    validation,
  };
}
