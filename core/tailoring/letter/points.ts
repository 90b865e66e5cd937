// What a letter tells: lines of somebody's work, and below them what else they named when they were asked.
import type { ResumeDoc } from "../../contract/resume";
import type { Posting } from "../../jobs/match/posting";
import { heldAsAsked } from "./held";
import { type LetterLine, linesToTell, type Telling } from "./lines";
import type { Held } from "./voice";

export interface Points {
  lines: LetterLine[];
  held: Held;
}

export function pointsToMake(doc: ResumeDoc, posting: Posting, telling: Telling): Points {
  const lines = linesToTell(doc, posting, telling);
  const told = [...lines.map(({ text }) => text), ...(telling.said ?? [])];
  return { lines, held: heldAsAsked(doc, { ...telling, lines: told }) };
}
