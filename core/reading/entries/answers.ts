// "job: …", "who for: …", "when: …" for each job: whoever answers the same questions again and again has written a form,
// whatever the questions are called.
import { datesIn } from "../dates";
import { groupsOf, type Line, withText, wordsOf } from "../lines/line";
import { BULLET } from "../lines/marks";
import { labelledIn } from "./labels";

const FEWEST_QUESTIONS = 3;

interface Answer {
  line: Line;
  /** In small letters, however somebody wrote it that time. */
  question: string;
  text: string;
}

function answerIn(line: Line): Answer {
  const [cell, ...others] = line.cells;
  const isPlain = cell?.size === 0 && !others.length && !line.mark;
  const { label, value } = labelledIn(isPlain ? cell.text : "");
  return { line, question: label.toLowerCase(), text: value };
}

const askedIn = (record: readonly Answer[]) => record.flatMap(({ question }) => question || []);

/** The questions of the record that asks most of what the others ask. */
function modelOf(records: readonly Answer[][], timesOf: (question: string) => number): string[] {
  const weightOf = (questions: readonly string[]) => questions.reduce((sum, question) => sum + timesOf(question), 0);
  const [model = []] = records.map(askedIn).sort((one, other) => weightOf(other) - weightOf(one));
  return model;
}

/** Each answer with the question that the others call so: "what I do" stands where they have "what I did". */
function withQuestionsAlike(record: readonly Answer[], model: readonly string[]): Answer[] {
  const asked = askedIn(record);
  return record.map((answer) => {
    const usual = model[asked.indexOf(answer.question)];
    const isOther = answer.question && !model.includes(answer.question) && usual && !asked.includes(usual);
    return isOther ? { ...answer, question: usual } : answer;
  });
}

/** Below the last answer stands what is none: another question, or what is set apart like a record. */
function withoutEnd(last: readonly Answer[], model: readonly string[], widest: number): Answer[] {
  const end = last.findIndex(
    ({ line, question }, at) => at > 0 && (line.gap > widest || (question !== "" && !model.includes(question))),
  );
  return last.slice(0, end < 0 ? undefined : end);
}

const fieldOf = ({ line, question, text }: Answer, label: string): Line => ({
  ...line,
  mark: question ? "" : line.mark || BULLET,
  cells: question ? line.cells.flatMap((cell) => [withText(cell, label), withText(cell, text)]) : line.cells,
});

interface Records {
  above: Line[];
  /** A cell for each question and one for its answer. */
  fields: Line[];
  below: Line[];
}

/** "Job #2" */
const NUMBERED = /^\p{L}[\p{L}\p{M} ]{1,20}\P{L}{0,3}\d{1,2}\P{L}?$/u;

/** Without the numbers of the records: "Job #1" above "Employer: …", "Job #2" above the next. */
export function withoutNumbers(lines: readonly Line[]): Line[] {
  const isNumber = (line: Line, at: number) =>
    !line.mark && NUMBERED.test(wordsOf(line)) && answerIn(lines[at + 1] ?? line).question !== "";
  const numbers = groupsOf(lines.filter(isNumber), (line) => wordsOf(line).replace(/\d+/, "#"));
  const above = new Set([...numbers.values()].filter(({ length }) => length > 1).flat());
  return lines.flatMap((line, at) => {
    const number = lines[at - 1];
    if (above.has(line)) return [];
    return number && above.has(number) ? { ...line, gap: number.gap, from: [...number.from, ...line.from] } : line;
  });
}

/** The answers of a plain text, where the same questions come again in their order and one of them is when it was. */
export function recordsIn(lines: readonly Line[]): Records | undefined {
  const answers = lines.map(answerIn);
  const groups = groupsOf(answers, ({ question }) => question);
  const first = answers.findIndex(({ question }) => question && (groups.get(question)?.length ?? 0) > 1);
  const opening = answers[first]?.question;
  if (!opening) return undefined;
  const starts = answers.flatMap(({ question }, at) => (question === opening ? at : []));
  const written = starts.map((start, at) => answers.slice(start, starts[at + 1]));
  const model = modelOf(written.slice(0, -1), (question) => groups.get(question)?.length ?? 0);
  const alike = written.map((record) => withQuestionsAlike(record, model));
  const widest = Math.max(0, ...alike.slice(0, -1).flatMap((record) => record.slice(1).map(({ line }) => line.gap)));
  const records = [...alike.slice(0, -1), ...alike.slice(-1).map((last) => withoutEnd(last, model, widest))];
  const isDated = (question: string) =>
    records.every((record) => record.some((one) => one.question === question && datesIn(one.text)[0]?.at === 0));
  const areAlike = records.every((record) => {
    const asked = askedIn(record);
    return asked.length >= FEWEST_QUESTIONS && asked.join() === model.filter((one) => asked.includes(one)).join();
  });
  if (!areAlike || !model.some(isDated)) return undefined;
  const labelOf = (question: string) =>
    wordsOf(groups.get(question)?.[0]?.line ?? { cells: [] }).slice(0, question.length);
  const fields = records.flat().map((answer) => fieldOf(answer, labelOf(answer.question)));
  return { above: lines.slice(0, first), fields, below: lines.slice(first + fields.length) };
}
