import type { ClarificationAnswer } from "../contract/workspace";
import { anyWord, lettersOf, sentencesIn } from "../text/words";
import type { EntryMark } from "./entries";
import { ownLineIn } from "./own-line";

export type HeadField = "title" | "organisation" | "period";

/** What a question or a finding is about, so that its answer can be put in its place. */
export type Topic =
  | { kind: "contact"; field: "name" | "email" | "phone" }
  /** Whether what stands in the header is their town. */
  | { kind: "contact"; field: "place"; town: string }
  /** No role was read. */
  | { kind: "roles" }
  | { kind: "missing"; entry: EntryMark; field: HeadField; onLinkedIn?: string }
  /** Only its dates were read. */
  | { kind: "nameless"; entry: EntryMark }
  /** Whether the entry was a job at all. */
  | { kind: "section"; entry: EntryMark }
  | { kind: "conflict"; entry: EntryMark; field: HeadField; inResume: string; onLinkedIn: string }
  /** What the person did in a role. */
  | { kind: "work"; entry: EntryMark }
  | { kind: "line"; cardId: string; asksFigure?: true }
  | { kind: "unplaced"; texts: string[] }
  | { kind: "skill"; name: string }
  /** What a posting asks for in its own words; `names` are the skills in them. A licence or a degree is held, not done. The
   * will to get one, a car and where somebody lives are for the letter alone. */
  | { kind: "demand"; asked: string; names: string[]; isHeld: boolean; isForLetter?: true }
  /** From which month to which an entry lasted. */
  | { kind: "months"; entry: EntryMark }
  /** What a written résumé has too little of. */
  | { kind: "skills" | "education" | "summary" | "deeds" }
  /** What nobody had asked for: each is a note of its own. */
  | { kind: "told"; about: string }
  /** What has no place of its own: a gap between two jobs, terms of a target role. */
  | { kind: "other"; about: string };

/** Names a topic in every language and however its question is worded, so that no new wording loses an answer. */
export function idOf(topic: Topic): string {
  const head = "entry" in topic ? topic.entry : undefined;
  return JSON.stringify([
    topic.kind,
    head && [head.section, lettersOf(`${head.title} ${head.organisation}`), head.period?.start.y],
    "field" in topic && topic.field,
    "cardId" in topic && topic.cardId,
    "name" in topic && topic.name,
    "about" in topic && topic.about,
    "asked" in topic && topic.asked,
    "texts" in topic && lettersOf(topic.texts[0] ?? ""),
  ]);
}

/** The topics of a diagnosis, by the key under which the page saves the answer. */
export type Topics = Record<string, Topic>;

/** An answer keeps its topic, for the question may not be asked again. */
export interface KeptAnswer extends ClarificationAnswer {
  topic?: Topic | undefined;
}

/** A "yes" in whichever words, at the beginning of an answer. */
export const YES =
  /^(?:(?:yes|yeah|yep|yup|sure|of course|absolutely|definitely|I (?:do|have|can)(?=[.,!]|$)|jawohl|ja|klar|natürlich|genau|(?:hab|habe|kann|mach|mache) ich(?=[.,!]|$))(?!\p{L})[\s,.:;!–—-]*)+|^(?:ใช่|(?:มี|เคย|ได้)(?=ครับ|ค่ะ|คะ|[\s,.]|$))(?:ครับ|ค่ะ|คะ)?[\s,.]*/iu;

const NO =
  /^(?:no|nope|none|never|not|nothing|n\/a|nein|nee|nö|nie|nichts?|noch nicht|keine?[nr]?)(?![\p{L}/-])|^(?:ไม่|ยังไม่)/iu;
const BARE_NO =
  /^(?:no|nope|none|never|not yet|not really|nothing|n\/a|nein|nee|nö|nie|nichts|noch nicht|keine?|ไม่|ไม่มี|ไม่เคย|ไม่ใช่)?[\s.!?–-]*$/i;
const NOT_KNOWN =
  /^(?:i )?(?:do not|don['’]?t|cannot|can['’]?t) (?:know|remember|say)|^(?:no idea|not sure|keine ahnung|(?:ich |das )?wei(?:ß|ss) (?:ich )?(?:es )?nicht|ไม่ทราบ|ไม่รู้|จำไม่ได้)/i;
const NEGATION = /(?<!\p{L})(?:no|nope|not|never|nein|nicht|nie|kein\p{L}{0,2})(?!\p{L})|n['’]t\b|ไม่/iu;

/** "No", "n/a", "I don't remember": an answer, but nothing that a document could say. */
export const saysNothing = (answer: string) => BARE_NO.test(answer.trim()) || NOT_KNOWN.test(answer.trim());

export const saysNo = (answer: string) => NO.test(answer.trim());

export const negates = (clause: string) => NEGATION.test(clause);

/** When in doubt it does: a skill that is left out harms less than one that is made up. */
export const denies = (answer: string) => saysNothing(answer) || negates(answer);

/**
 * What goes on to say more of the same may deny something of its own: "Yes, with no downtime." The "no" of "Cranes, no." is
 * about what stands before it.
 */
const CLAUSE =
  /(?<=[;.!?]) |(?<=,) (?!(?:no|nope|nein|not really|eher nicht)(?:[.,;!]|$))| (?=(?:but|aber)(?!\p{L}))|(?<=[\u0e00-\u0e7f]) (?=[\u0e00-\u0e7f])/iu;
export const BUT = /^(?:but|aber|แต่)/i;
export const clausesOf = (answer: string) => answer.trim().split(CLAUSE);

const NO_AND_MORE = /^(?:no|nope|nein|nee|nö)[,.;!]/i;
/** "I have never", "hab ich nicht", "Excel no". A "not" far behind the "I" is about something else. */
const OWN_NO = new RegExp(
  [
    "(?<!\\p{L})I(?: \\p{L}+|['’]\\p{L}+){0,2}(?: (?:not|never)(?!\\p{L})| (?:have|had) no(?!\\p{L})|n['’]t(?!\\p{L}))",
    "(?<!\\p{L})ich(?: [^ ,]+){0,5} (?:nicht(?! nur)|nie|kein\\p{L}{0,2})(?!\\p{L})",
    "(?<!\\p{L})(?:no (?:idea|experience|clue)|keine (?:Ahnung|Erfahrung))(?!\\p{L})",
    "\\S (?:no|nope|nein|not really|(?:eher|leider|noch|gar) nicht)$",
    "^\\S*(?:ไม่เคย(?:ใช้|ทำ|มี)?|ไม่ได้(?:ใช้|ทำ)|ไม่มี|ไม่เป็น)(?:ครับ|ค่ะ|คะ)?$",
  ].join("|"),
  "iu",
);
const OPENS_WITH_NO =
  /^(?:no|not(?! only)|never|none|nicht(?! nur)|noch (?:nie|nicht)|nie|kein\p{L}{0,2})(?!\p{L})|^(?:ยัง)?ไม่(?!เพียง)/iu;

/** What somebody would do some day, or could do once. */
const NOT_NOW =
  /(?:would|['’]d) (?:like|love) to|(?<!\p{L})(?:want|hope|happy|willing|keen) to (?:learn|try|get|do)(?!\p{L})|(?<!\p{L})(?:ran out|expired|lapsed|abgelaufen)(?!\p{L})|(?<!\p{L})(?:würde|möchte)(?!\p{L}).*(?:lernen|machen|aneignen|nachholen)|อยาก(?:เรียน|ทำ|ได้)|กำลังเรียน|หมดอายุ/iu;

/** It settles the question, and nothing is written of it. "No accidents in six years" is a line, and no "no". */
export function isNo(answer: string): boolean {
  const text = answer.trim();
  const [first = ""] = text.split(/[.,;!?](?: |$)| (?:but|aber) /);
  if (ownLineIn(text)) return false;
  return (
    saysNothing(text) ||
    NO_AND_MORE.test(text) ||
    OWN_NO.test(first) ||
    // Behind what somebody does they may say what they want next.
    sentencesIn(text).every((sentence) => NOT_NOW.test(sentence)) ||
    (OPENS_WITH_NO.test(text) && !/\d/.test(text))
  );
}

/** Behind what somebody does they say what they lack: "Sage every day, I have not used SAP". */
const LACK = new RegExp(
  `${anyWord(`(?:not|never|haven['’]t|hasn['’]t|didn['’]t|don['’]t)_(?:yet_|really_|actually_)?(?:used?|worked?_with|done?|had|have|tried?|touched|learn(?:ed|t)?|know)
    no_(?:\\p{L}+_)?experience (?:nie|nicht)_(?:selbst_|direkt_|wirklich_)?(?:benutzt|genutzt|verwendet|gearbeitet|gemacht|bedient|gelernt)
    keine?_(?:\\p{L}+_)?(?:erfahrung|kenntnisse|ahnung) kenne_ich_(?:noch_|leider_)?nicht`)}|ไม่(?:เคย|ได้)(?:ใช้|ทำ|เรียน|ลอง)|ไม่มีประสบการณ์`,
  "iu",
);

/** Whether an answer about one thing says that it is lacking. No line of a résumé does. */
export const tellsOfLack = (answer: string) => LACK.test(answer);

/** A frame that was picked and not filled in still has its "[…]". */
export const hasBlank = (answer: string) => /\[[^[\]]{1,60}\]/.test(answer);
