// What a letter tells of the résumé: lines of somebody's work, and below them what the advert asks for besides.
import type { ResumeDoc } from "../../contract/resume";
import type { Posting } from "../../jobs/match/posting";
import { asSpoken, heldAsAsked, languagesSpoken, namesLanguages } from "./held";
import { type LetterLine, linesToTell, type Telling } from "./lines";
import type { Held } from "./voice";
import { advertOf } from "./wishes";

export interface Points {
  lines: LetterLine[];
  held: Held;
}

/** It recommends nobody, and the résumé says it honestly. */
const SPOKEN_A_LITTLE =
  /(?<!\p{L})(?:a little|basic|school|beginner|wenig|grundkenntnisse|schul\p{L}*|A[12])(?!\p{L})|พอใช้|เล็กน้อย|พื้นฐาน|นิดหน่อย/iu;

export function pointsToMake(doc: ResumeDoc, posting: Posting, telling: Telling): Points {
  const lines = linesToTell(doc, posting, telling);
  const told = [...lines.map(({ text }) => text), ...(telling.said ?? [])];
  const held = heldAsAsked(doc, { ...telling, lines: told });
  const said = [...told, ...telling.answers.map(({ answer }) => answer)];
  const languages = said.some(namesLanguages) ? [] : languagesSpoken(doc, advertOf(posting.job));
  // Thai has no blanks by which it would be found.
  const isNews = (name: string) => !said.some((text) => text.includes(name)) && !SPOKEN_A_LITTLE.test(name);
  return {
    lines,
    held: { ...held, languages: languages.filter(isNews).map((name) => asSpoken(name, telling.answers)) },
  };
}
