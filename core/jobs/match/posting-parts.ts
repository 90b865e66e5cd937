// The sentences in which a posting says what the work is and what it takes, apart from what it says of the employer.
import { sentencesIn } from "../../text/words";

export interface Demand {
  text: string;
  /** Something to do, not something to have. */
  isTask: boolean;
}

/** "intro" stands before the first heading. */
type Part = "intro" | "tasks" | "needs" | "other";

const LONGEST_POSTING = 20_000;
const LONGEST_HEADING = 45;

const HEADINGS: [Part, RegExp][] = [
  [
    "other",
    /offer|benefit|perks|compensation|salary|in it for you|you(?:['’]ll)? get|about (?!you|the (?:role|job|position))|who we are|our (?:company|story|values)|why |how to apply|equal opp|bieten|angebot|bekomm|freuen|über uns|wer wir sind|vorteile|kontakt|ansprechpartner|สวัสดิการ|มอบให้|เกี่ยวกับ|วิธีการสมัคร/i,
  ],
  [
    "needs",
    /require|qualifi|who you are|about you|you bring|you['’]ll (?:need|bring)|we need|looking for|must.have|nice.to.have|bonus points|a (?:good )?fit|ideal candidate|background|skills|education|profil|mitbring|bring\w+ \w+ mit|zeichnet \w+ aus|wünschen wir|erwarten wir|wir erwarten|anforderung|voraussetzung|คุณสมบัติ/i,
  ],
  [
    "tasks",
    /responsib|duties|functions|you(?:['’]ll| will)(?: do| be doing|:?$)|(?:the|this|your) (?:role|job|mission|impact)|day.to.day|tasks|aufgaben|tätigkeit|erwartet|หน้าที่|ลักษณะงาน|รายละเอียดงาน/i,
  ],
];
const BULLET = /^[-–•▪■●*·◦✓➤>]\s*|^\d{1,2}[.)]\s+/;
/** With a colon, or in capitals. */
const MARKED_HEADING = /:$|^\p{Lu}{3,}(?: \p{Lu}{3,}){1,4}$/u;
/** Pasting often loses the bullets, and then "Offer advice to clients" is a task all the same. */
const WORDED_AS_HEADING =
  /^(?:\S+(?: (?:and |& |und )?\S+)?$|(?:what|who|why|how|about|the|your?|our|we|in|nice|das|was|wer|wir|ihre?|deine?|darauf) )/i;
const YOU_WILL = /^(?:.{0,80}[ ,])?you(?: will|['’]ll) (?:also )?(?!be |have |get |receive |enjoy )/i;
const OF_THE_EMPLOYER =
  /\bwe (?:also )?offer\b|equal opportunit|\bis hiring\b|^we(?: are|['’]re) (?!looking|seeking)|^wir (?:sind|bieten) /i;

const partNamedIn = (text: string) => HEADINGS.find(([, words]) => words.test(text))?.[0];
const isShort = (text: string) => text.length <= LONGEST_HEADING && !BULLET.test(text) && !/[.\d]/.test(text);

/** What stands under a heading that no table knows is asked for, rather than lost. */
function partOpenedBy(line: string, next = ""): Part | undefined {
  if (!isShort(line)) return undefined;
  if (MARKED_HEADING.test(line) || BULLET.test(next)) return partNamedIn(line) ?? "needs";
  return WORDED_AS_HEADING.test(line) ? partNamedIn(line) : undefined;
}

export function demandsIn(description: string): Demand[] {
  const lines = description
    .slice(0, LONGEST_POSTING)
    .split("\n")
    .flatMap((line) => line.trim() || []);
  const opened = lines.map((line, at) => partOpenedBy(line, lines[at + 1]));
  const demands: Demand[] = [];
  let section: Part = opened.some((part) => part === "tasks" || part === "needs") ? "intro" : "needs";
  for (const [at, line] of lines.entries()) {
    section = opened[at] ?? section;
    if (opened[at]) continue;
    let part = section;
    for (const sentence of sentencesIn(line.replace(BULLET, ""))) {
      // "Ihre Aufgaben: this; that."
      const [head = "", ...rest] = sentence.split(": ");
      const named = rest.length && isShort(head) ? partNamedIn(head) : undefined;
      part = named ?? part;
      if (part === "other" || OF_THE_EMPLOYER.test(sentence)) continue;
      for (const piece of named ? rest.join(": ").split("; ") : [sentence]) {
        const isTask = part === "tasks" || YOU_WILL.test(piece);
        if (isTask || part === "needs") demands.push({ text: piece.replace(YOU_WILL, ""), isTask });
      }
    }
  }
  return demands;
}
