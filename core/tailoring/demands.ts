// The sentences in which a posting says what the work is and what it takes. A posting is a stranger's text.
import { anyWord, sentencesIn } from "../evidence/words";
import type { ScoredJob } from "../jobs/match/posting";
import { withoutStop } from "../writing/sentences";

export interface Demand {
  text: string;
  /** Something to do, not something to have. */
  isTask: boolean;
}

type Part = "tasks" | "needs" | "other";

const MOST_DEMANDS = 30;
const LONGEST_POSTING = 20_000;
const LONGEST_HEADING = 45;
const LONGEST_DEMAND = 260;
const LONGEST_NAME = 100;

const HEADINGS: [Part, RegExp][] = [
  [
    "other",
    /offer|benefit|perks|about us|who we are|why |how to apply|bieten|angebot|bekommen|über uns|vorteile|สวัสดิการ|มอบให้|เกี่ยวกับ/i,
  ],
  [
    "needs",
    /require|qualifi|who you are|about you|you bring|you['’]ll (?:need|bring)|looking for|must.have|nice.to.have|profil|mitbring|bring\w+ \w+ mit|anforderung|คุณสมบัติ/i,
  ],
  [
    "tasks",
    /responsib|duties|you(?:['’]ll| will) (?:do|be doing)|the role|your role|the job|tasks|aufgaben|tätigkeit|erwartet|หน้าที่|ลักษณะงาน/i,
  ],
];
const BULLET = /^[-–•▪■●*·◦✓➤>]\s*|^\d{1,2}[.)]\s+/;
const YOU_WILL = /^(?:.{0,80}[ ,])?you(?: will|['’]ll) (?:also )?(?!be |have |get |receive )/i;

/** Markup, addresses, and words meant for a machine that reads along. */
const HOSTILE = new RegExp(
  `[<>{}\`]|https?:|www\\.|javascript:|@|${anyWord(`ignore disregard instructions? prompt language_model llm chatgpt
    ai_(?:assistant|model|system) the_(?:candidate|applicant) cover_letter r[eé]sum[eé] cv ignorier\\p{L}{0,2} anweisungen
    sprachmodell anschreiben lebenslauf`)}|เพิกเฉย|คำสั่งก่อนหน้า|เรซูเม่`,
  "iu",
);

function partNamedBy(line: string): Part | undefined {
  const isHeading = line.length <= LONGEST_HEADING && !BULLET.test(line) && !/[.\d]/.test(line);
  return isHeading ? HEADINGS.find(([, words]) => words.test(line))?.[0] : undefined;
}

export function demandsOf({ desc }: ScoredJob): Demand[] {
  const lines = desc
    .slice(0, LONGEST_POSTING)
    .split("\n")
    .map((line) => line.trim());
  const hasHeadings = lines.some(partNamedBy);
  const demands: Demand[] = [];
  let part: Part = hasHeadings ? "other" : "needs";
  for (const line of lines) {
    const named = partNamedBy(line);
    part = named ?? part;
    if (named) continue;
    // "Ihre Aufgaben: this; that."
    const [head = "", ...rest] = line.split(": ");
    const ownPart = rest.length ? partNamedBy(head) : undefined;
    const pieces = ownPart ? rest.join(": ").split("; ") : [line.replace(BULLET, "")];
    for (const sentence of pieces.flatMap(sentencesIn)) {
      if (sentence.length > LONGEST_DEMAND || HOSTILE.test(sentence)) continue;
      const text = withoutStop(sentence.replace(YOU_WILL, ""));
      const where = YOU_WILL.test(sentence) ? "tasks" : (ownPart ?? part);
      if (text && where !== "other") demands.push({ text, isTask: where === "tasks" });
    }
  }
  return demands.slice(0, MOST_DEMANDS);
}

const GENDERS = /\((?:[mwfdx](?: ?[/|] ?[mwfdx]){1,3}|all genders|gn)\)/gi;

/** A job's title or its company as a document may say it; "" when it is no name. */
export function nameIn(written: string): string {
  const name = written.replace(GENDERS, "").replace(/\s+/g, " ").trim();
  const isName = name.length <= LONGEST_NAME && !/[<>{}`]|https?:|javascript:|\bignor[ei]|\bdisregard/i.test(name);
  return isName ? name : "";
}
