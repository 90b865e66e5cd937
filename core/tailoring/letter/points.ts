// What a letter tells of the résumé: lines of somebody's work, and below them what the advert asks for besides.
import type { ResumeDoc } from "../../contract/resume";
import type { Posting } from "../../jobs/match/posting";
import { heldAsAsked, languagesSpoken, namesLanguages } from "./held";
import { type LetterLine, linesToTell, type Telling } from "./lines";
import type { Held } from "./voice";
import { advertOf } from "./wishes";

export interface Points {
  lines: LetterLine[];
  held: Held;
}

export function pointsToMake(doc: ResumeDoc, posting: Posting, telling: Telling): Points {
  const lines = linesToTell(doc, posting, telling);
  const told = [...lines.map(({ text }) => text), ...(telling.said ?? [])];
  const held = heldAsAsked(doc, { ...telling, lines: told });
  const said = [...told, ...telling.answers.map(({ answer }) => answer)];
  const languages = said.some(namesLanguages) ? [] : languagesSpoken(doc, advertOf(posting.job));
  // Thai has no blanks by which it would be found.
  const isNews = (name: string) => !said.some((text) => text.includes(name));
  return { lines, held: { ...held, languages: languages.filter(isNews) } };
}
