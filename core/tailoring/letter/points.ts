// What a letter tells of the résumé: lines of somebody's work, and below them what the advert asks for besides.
import type { ResumeDoc } from "../../contract/resume";
import type { Posting } from "../../jobs/match/posting";
import { heldAsAsked, languagesSpoken } from "./held";
import { type LetterLine, linesToTell, type Telling } from "./lines";
import type { Held } from "./voice";
import { advertOf } from "./wishes";

export interface Points {
  lines: LetterLine[];
  held: Held;
}

export function pointsToMake(doc: ResumeDoc, posting: Posting, telling: Telling): Points {
  const lines = linesToTell(doc, posting, telling);
  const held = {
    ...heldAsAsked(doc, posting, { ...telling, lines: lines.map(({ text }) => text) }),
    languages: languagesSpoken(doc, advertOf(posting.job)),
  };
  return { lines, held };
}
