// Numbered texts go out, and those that come back under their numbers are used.
import { z } from "zod";
import { type Asker, askModel, tokensOf } from "./ask";

/** Tokens of one question's texts, or of its answer: a small model keeps few in mind, and one that fails loses little. */
const MOST_AT_ONCE = 350;

const IN_NUMBERS = "Answer with one JSON object that has, under the number of each text, a string: ";

interface Task<Text> {
  purpose: string;
  instructions: string;
  /** What stands under each number of the answer. */
  answer: string;
  /** What the texts may need to be understood, and what the person wishes. */
  besideOf?: (texts: readonly Text[]) => object;
  followsRules?: boolean;
  /** Of an answer, as a share of its text. */
  growth: number;
}

function portionsOf<Text>(texts: readonly Text[], sizeOf: (text: Text) => number): Text[][] {
  const portions: Text[][] = [];
  let size = Number.POSITIVE_INFINITY;
  for (const text of texts) {
    size += sizeOf(text);
    if (size > MOST_AT_ONCE) {
      portions.push([]);
      size = sizeOf(text);
    }
    portions.at(-1)?.push(text);
  }
  return portions;
}

/** A model that always leaves something out is not asked for ever. */
const MOST_SPLITS = 6;

/**
 * Asks about a few texts at a time, one question after the other. `onAnswers` gets what came for each portion. Where the last
 * answers are missing, the model may have left out an earlier text and counted on, so all stand under wrong numbers: it is
 * asked again about half as many at once.
 */
export async function askAboutTexts<Text>(
  asker: Asker,
  texts: readonly Text[],
  task: Task<Text>,
  onAnswers: (answers: ReadonlyMap<Text, string>, asked: readonly Text[]) => Promise<void>,
): Promise<void> {
  let splits = 0;
  const sizeOf = (text: Text) => tokensOf(JSON.stringify(text));
  const open = portionsOf(texts, (text) => Math.max(1, task.growth) * sizeOf(text));
  for (let portion = open.shift(); portion; portion = open.shift()) {
    const answer = await askModel(asker, {
      purpose: task.purpose,
      instructions: `${task.instructions} ${IN_NUMBERS}${task.answer}`,
      ...(task.followsRules && { followsRules: true }),
      data: { texts: Object.fromEntries(portion.map((text, at) => [at + 1, text])), ...task.besideOf?.(portion) },
      reply: z.record(z.string(), z.unknown()),
      isReplyDescribed: true,
      length: Math.ceil(task.growth * portion.reduce((sum, text) => sum + sizeOf(text), 0)) + 10 * portion.length,
    });
    if (!answer) continue;
    const half = Math.ceil(portion.length / 2);
    const answers = portion.flatMap((text, at) => {
      const said = answer[at + 1];
      return typeof said === "string" ? [[text, said.replace(/\s+/g, " ").trim()] as const] : [];
    });
    const isWhole = !answers.length || answers.at(-1)?.[0] === portion.at(-1);
    if (isWhole) await onAnswers(new Map(answers), portion);
    else if (splits++ < MOST_SPLITS) open.unshift(portion.slice(0, half), portion.slice(half));
  }
}
