// Finding the answers to open questions in a mail or a note. What cannot be told safely is left out.
import type { LanguageCode } from "../../text/language";
import { likeness, sharedStems, stemsOf } from "../../text/words";

interface Question {
  key: string;
  label: string;
  detail: string;
}

const LONGEST_TEXT = 30_000;
const MOST_LINES = 600;
const LONGEST_ANSWER = 1_500;
const LONGEST_QUESTION = 600;
const REPEATS_QUESTION = 0.7;
const TELLING_STEMS = 2;
/** "Two concert halls" at the end of the line that is asked about do not make it the concert hall's. */
const LEAST_OF_QUOTED = 0.5;
const QUOTED = /[“„](.+?)[”“]/;
const MARK = /^(?:>+ ?|(?:Q|A|F|Question|Answer|Frage|Antwort|ถาม|ตอบ) ?\d{0,2}: ?|\d{1,2}[.)] |[-•*] )/i;
const CLOSING =
  /^(?:(?:best|kind|warm) regards|regards|best|thanks|thank you|cheers|(?:viele|beste|liebe|mit freundlichen) grü(?:ß|ss)en?|ขอบคุณ\S{0,6}|--)[,!. ]*$/i;

const NONE_FOUND: Record<LanguageCode, string> = {
  en: "Nothing in this file clearly answers one of the questions. It works best when each answer stands under its question.",
  de: "Nichts in dieser Datei beantwortet eindeutig eine der Fragen. Am besten steht jede Antwort unter ihrer Frage.",
  th: "ไม่มีข้อความใดในไฟล์นี้ที่ตอบคำถามได้ชัดเจน วิธีที่ได้ผลที่สุดคือเขียนคำตอบไว้ใต้คำถามแต่ละข้อ",
};

/** Long texts take a while: at every `yield` others can be served. */
export function* answersInText(text: string, questions: readonly Question[], language: LanguageCode) {
  const all = text
    .slice(0, LONGEST_TEXT)
    .split(/\r?\n/, MOST_LINES)
    .map((line) => line.trim());
  const end = all.findIndex((line) => CLOSING.test(line));
  const lines = end < 0 ? all : all.slice(0, end);
  let found = yield* underQuestions(lines, questions);
  if (!found.size) found = byNumbers(lines, questions);
  if (!found.size) found = yield* byWords(lines, questions);
  const answers = [...found].map(([{ key }, answer]) => [key, answer.slice(0, LONGEST_ANSWER)] as const);
  return {
    answers: Object.fromEntries(answers),
    matched: answers.length,
    asked: questions.length,
    ...(!answers.length && { summary: NONE_FOUND[language] }),
  };
}

/** Each question with what its words tell. */
function* withStems(questions: readonly Question[], words: (question: Question) => string) {
  const asked: { question: Question; stems: Set<string> }[] = [];
  for (const question of questions) {
    asked.push({ question, stems: stemsOf(words(question).slice(0, LONGEST_QUESTION)) });
    yield;
  }
  return asked;
}

const stemsOfLine = (line: string) => stemsOf(line.slice(0, LONGEST_ANSWER));

const bare = (line: string) => line.replace(MARK, "").replace(MARK, "");

/** The first paragraph after a line that repeats a question, or the rest of that line. */
function* underQuestions(lines: readonly string[], questions: readonly Question[]) {
  const asked = yield* withStems(questions, ({ label }) => label);
  const repeated = (text: string) => {
    const stems = stemsOfLine(text);
    const rated = asked.map(({ question, stems: own }) => ({ question, alike: likeness(stems, own) }));
    return rated.filter(({ alike }) => alike >= REPEATS_QUESTION).sort((one, other) => other.alike - one.alike)[0]
      ?.question;
  };
  const answers = new Map<Question, string>();
  let open: Question | undefined;
  const add = (question: Question, text: string) => {
    // The wrapped end of the question, or its detail, is no answer.
    const isQuestion = `${question.label} ${question.detail}`.includes(text) && text.length > 20;
    if (text && !isQuestion) answers.set(question, [answers.get(question), text].filter(Boolean).join("\n"));
  };
  for (const line of lines.map(bare)) {
    yield;
    const upToMark = line.slice(0, line.indexOf("?") + 1);
    const question = repeated(line) ?? repeated(upToMark);
    if (question) {
      open = question;
      const rest = upToMark ? line.slice(upToMark.length).trim() : "";
      add(question, rest.replace(question.label.slice(question.label.indexOf("?") + 1).trim(), "").trim());
    } else if (line.endsWith("?")) open = open?.label.includes(line) ? open : undefined;
    else if (open && line) add(open, line);
    else if (open && answers.has(open)) open = undefined;
  }
  return answers;
}

/** "1. …", "2. …": only when there are as many as questions, for else the numbers may count something else. */
function byNumbers(lines: readonly string[], questions: readonly Question[]) {
  const numbered = lines.filter((line) => /^\d{1,2}[.)] /.test(line));
  const counts =
    numbered.length === questions.length && numbered.every((line, at) => Number.parseInt(line, 10) === at + 1);
  return new Map(
    counts && questions.length > 1 ? questions.map((question, at) => [question, bare(numbered[at] ?? "")]) : [],
  );
}

/** A line that has words which only one question has, and says more than that question. */
function* byWords(lines: readonly string[], questions: readonly Question[]) {
  const asked = yield* withStems(questions, ({ label, detail }) => `${label} ${detail}`);
  const uses = new Map<string, number>();
  for (const { stems } of asked) for (const stem of stems) uses.set(stem, (uses.get(stem) ?? 0) + 1);
  const telling = asked.map((one) => ({
    ...one,
    own: new Set([...one.stems].filter((stem) => uses.get(stem) === 1)),
    quoted: stemsOf(QUOTED.exec(one.question.label)?.[1] ?? ""),
  }));
  const answers = new Map<Question, string>();
  for (const line of lines.map(bare).filter((line) => !line.endsWith("?"))) {
    yield;
    const stems = stemsOfLine(line);
    const [only, second] = telling.filter(
      ({ own, quoted }) =>
        sharedStems(stems, own) >= TELLING_STEMS && sharedStems(stems, quoted) >= LEAST_OF_QUOTED * quoted.size,
    );
    const saysMore = only && stems.size - sharedStems(stems, only.stems) >= TELLING_STEMS;
    if (saysMore && !second && !answers.has(only.question)) answers.set(only.question, line);
  }
  return answers;
}
