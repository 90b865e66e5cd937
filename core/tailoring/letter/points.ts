// What a letter tells of the résumé: lines of somebody's work, and below them all that they hold.
import type { ResumeDoc } from "../../contract/resume";
import type { Posting } from "../../jobs/match/posting";
import { languagesSpoken, skillsAsked } from "./held";
import { type LetterLine, linesToTell } from "./lines";
import { papersHeld, type Telling } from "./papers";
import type { Held } from "./voice";
import { advertOf } from "./wishes";

export interface Points {
  lines: LetterLine[];
  held: Held;
}

export function pointsToMake(doc: ResumeDoc, posting: Posting, telling: Telling): Points {
  const lines = linesToTell(doc, posting, telling);
  const held = {
    papers: papersHeld(doc, posting, telling),
    languages: languagesSpoken(doc, advertOf(posting.job)),
    skills: skillsAsked(
      doc,
      posting,
      lines.map(({ text }) => text),
    ),
  };
  return { lines, held };
}
