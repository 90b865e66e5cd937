import { CE_QUESTIONS } from "../evidence/card-questions";
import { saysNo, saysNothing } from "../evidence/denial";
import type { Statement } from "../evidence/facts";
import { saidIn, summedUpIn } from "../evidence/same-work";
import { partsOf } from "../evidence/statement-parts";
import { lettersOf, wordsIn } from "../text/words";

/** What the person has told about a statement beyond its claim. A text that they have not given is "". */
interface Told {
  context: string;
  role: string;
  actions: string[];
  decisions: string[];
  constraints: string;
  scale: string;
  usedBy: string;
  result: string;
  metric: string;
  /** To the questions of the diagnosis. */
  answers: string[];
}

const prefixOf = (field: string) => CE_QUESTIONS.find((row) => row.field === field && row.prefix)?.prefix ?? "";
const DECISION = prefixOf("actions");
const USED_BY = prefixOf("scale");
const YES = /^(?:yes|ja|ใช่)(?:[,.:!]? +|\.?$)/i;

export function toldOf(statement: Statement): Told {
  const read = partsOf(statement.claim);
  const [claim, excerpt] = [lettersOf(statement.claim), lettersOf(statement.excerpt)];
  const words = new Set(wordsIn(statement.claim));
  // A slip that is set right makes no news of what was typed. What its owner has taken out of the claim is told beside it.
  const isMended = (text: string) => {
    const typed = wordsIn(text);
    return excerpt.includes(lettersOf(text)) && 2 * typed.filter((word) => words.has(word)).length >= typed.length;
  };
  const news = (text: string) =>
    claim.includes(lettersOf(text)) || isMended(text) || saysNothing(text) ? "" : text.trim();
  // An answer is stored behind what was read from the claim.
  const beyond = (field: "context" | "role" | "scale" | "result" | "metric") =>
    `${statement[field]} `.startsWith(`${read[field]} `)
      ? statement[field].slice(read[field].length)
      : statement[field];
  const [scale = "", usedBy = ""] = beyond("scale").split(USED_BY);
  const all = (texts: readonly string[]) => texts.map(news).filter(Boolean);
  const decisions = statement.actions.filter((action) => action.startsWith(DECISION));
  const [size, metric] = [news(scale), news(beyond("metric"))];
  const answers = all(statement.answers.flatMap(({ answer }) => (saysNo(answer) ? [] : answer.replace(YES, ""))));
  const sizes = answers.length ? eachOnce([size, metric, ...answers].filter(Boolean)) : [size, metric];
  const once = (text: string) => (sizes.includes(text) ? text : "");
  return {
    context: news(beyond("context")),
    role: news(beyond("role")),
    actions: all(statement.actions.filter((action) => !decisions.includes(action))),
    decisions: all(decisions.map((decision) => decision.slice(DECISION.length))),
    constraints: news(statement.constraints),
    scale: once(size),
    usedBy: news(usedBy),
    result: news(beyond("result")),
    metric: once(metric),
    answers: sizes.filter((text) => text !== size && text !== metric),
  };
}

/** About one line the same figure is no chance, however few words stand with it. */
const toldIn = (answer: string) => {
  const [says, sumsUp] = [saidIn(answer), summedUpIn([answer])];
  return (other: string) => (/\d/.test(other) ? sumsUp : says)(other);
};

/** Asked twice, one figure still stands once: in the fuller of the two answers. */
const eachOnce = (answers: readonly string[]) =>
  answers.reduce<string[]>((kept, answer) => {
    if (kept.some((other) => toldIn(other)(answer))) return kept;
    const isTold = toldIn(answer);
    return [...kept.filter((other) => !isTold(other)), answer];
  }, []);
