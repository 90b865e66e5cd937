// What a clause means at this point of the conversation: "take it out" is about the answer that waits, or about the draft.
import type { LanguageCode } from "../text/language";
import { sharedStems, stemsOf, wordsIn } from "../text/words";
import { asksHer, asksWhen, takesYesOrNo } from "./asking";
import type { Clause } from "./clauses";
import { agreesPlainly, isKnown, isRemark, type Kind, meaningOf } from "./intents";
import { numbersIn } from "./numbers";
import { datesIn } from "./periods";
import { dictates, leavesOut } from "./spoken-answer";
import { questionOf, type Setting, type State } from "./state";
import { readWhen } from "./when";
import { CONTACT_DETAIL, changesContact, clearness, isWish } from "./wishes";

/** Below it she asks what was meant: the more often, the more harm a mistake would do. */
export const SURE: Readonly<Record<Kind, number>> = {
  answer: 0.5,
  yes: 0.6,
  no: 0.4,
  leave: 0.4,
  before: 0.5,
  goodbye: 0.6,
  remark: 0.45,
  order: 0.5,
};
/** Of what joins an answer that was read back. */
export const SURE_ADDITION = 0.65;
/** "The line about the audit" sounds like several orders. */
export const SURE_ORDER = 0.85;
const HARDLY_ELSE = 0.9;

interface Place {
  /** An answer waits for a yes, and no draft is what they are busy with. */
  isAboutAnswer: boolean;
  isInDraft: boolean;
  isWaiting: boolean;
  /** "" when she has asked none. */
  question: string;
  language: LanguageCode;
  /** The jobs are on the screen. */
  isAtJobs: boolean;
  namesDay(text: string): boolean;
}

const AN_ANSWER = { intent: "answer", kind: "answer" } as const;
const PERHAPS_AN_ANSWER = { ...AN_ANSWER, chance: 0.5 } as const;
const A_YES = { intent: "yes", kind: "yes", chance: 1 } as const;

/** "Can you add training", "ergänzen Sie Schulung". */
const ADDS =
  /^\P{L}*(?:(?:and|also|please|(?:can|could) you|und|bitte|dann)[,\s]+)*(?:add|put in|ergänzen sie|ergänz|fügen sie hinzu:?)(?: (?:also|too|that|in|noch|auch|bitte|dass))*\s+|^(?:ช่วย)?เพิ่ม(?:คำว่า)?\s*/iu;
/** "Bitte noch den Staplerschein ergänzen." */
const ADDED =
  /^(?:(?:und|bitte|können sie|kannst du|noch|auch)\s+)+(?=.*\s(?:ergänzen|hinzufügen|dazuschreiben)[.!]*$)|\s(?:ergänzen|hinzufügen|dazuschreiben)[.!]*$/giu;

/** It ends no call while an answer waits, but the answer. */
const THATS_IT =
  /^(?:(?:yes|yep|yeah|ja|jo|so|okay|ok|well)[,\s]+)*(?:that['’]?s (?:it|all|everything|the lot|about it)|das w[aä]r['’]?e?s|das war['’]?s|das (?:ist|war) alles|แค่นั้น|แค่นี้)(?:แหละ)?(?:ค่ะ|ครับ|คะ)?[.!]*$/i;

const YES = /^\P{L}*(?:yes|yeah|yep|ja|jawohl|ใช่)(?![\p{L}\p{M}])|^ใช่/iu;
const ABOUT_SAVING = /save|write|put |keep|speicher|schreib|notier|บันทึก|จด|เขียน/i;

/** Of these only a question is one. */
const ASKING: ReadonlySet<string> = new Set(["howLong", "isSaved", "who", "privacy", "abilities"]);

/**
 * She is open for what people tell of their work: all that is no clear wish, no question and no plain remark is taken so,
 * and read back before it is saved.
 */
function asTold(clause: Clause, place: Place): Clause {
  const { language, question, isInDraft, isWaiting, isAtJobs, namesDay } = place;
  const { intent, kind, chance, rival, text } = clause;
  if (isKnown(text, language) || agreesPlainly(text, language)) return clause;
  if (isAtJobs && POINTS.test(text)) return { ...clause, intent: "jobs", kind: "remark", chance: 1 };
  if (changesContact(text) && !CONTACT_DETAIL.test(question))
    return { ...clause, intent: "edit", kind: "order", chance: 1 };
  const added = isInDraft ? text : text.replace(ADDS, "").replace(ADDED, "");
  if (added !== text && tellsSomething(added)) return { ...clause, ...AN_ANSWER, text: added, chance: 1 };
  const told = asksHer(text, language) ? clause : { ...clause, ...AN_ANSWER, chance: tellsSomething(text) ? TOLD : 0 };
  if (isWish(intent)) {
    const wish = clearness(clause, language);
    const mayBeTime = wish === "none" && intent === "book" && chance >= SURE_ADDITION && namesDay(text);
    return wish === "clear" ? clause : wish === "perhaps" || mayBeTime ? { ...clause, chance: PERHAPS } : told;
  }
  if (ASKING.has(intent)) return told;
  // While an answer waits, people talk to others too.
  if (kind === "answer") return isWaiting && chance < TOLD ? told : clause;
  if (isWaiting && intent === "others" && !OF_ONESELF.test(text)) return clause;
  const isSoft = (kind === "remark" && !MOSTLY_ASKED.has(intent)) || kind === "leave" || kind === "before";
  const mayBeFact = rival === "answer" || rival === "correction";
  return isSoft && mayBeFact && chance < SURE_ADDITION ? told : clause;
}
const OF_ONESELF =
  /(?<!\p{L})(?:i|i'm|i've|we|there's|my|our|ich|wir|mein|unser|hab|bin|sind)(?!\p{L})|ผม|ฉัน|หนู|เรา|พี่ก็/iu;
/** "The second one", said of the jobs that stand on the screen. */
const POINTS =
  /\b(?:first|second|third|last|other|that|this|which) (?:one|two|job)s?\b|\b(?:the ones? (?:in|at|with|near)|of them|those|the (?:first|second|third|other two))\b|(?<!\p{L})(?:der|die|das|den|dem) (?:erste|zweite|dritte|letzte|andere)[nr]?(?!\p{L})|(?:einer|eine|keiner|welche) (?:davon|dabei)|อัน(?:แรก|ที่|นั้น|นี้|ไหน)|งาน(?:แรก|ที่(?:สอง|สาม|หนึ่ง)|นั้น|นี้)/iu;
const MOSTLY_ASKED: ReadonlySet<string> = new Set(["begin", "doubt", "explain", "repeat"]);
const PERHAPS = 0.3;
const TOLD = 0.7;

/** A single word that she does not know is more likely misheard than an answer. */
export const tellsSomething = (text: string) => wordsIn(text).length > 1 || numbersIn(text).length > 0;

/** The first that has something to say holds. */
const RULES: readonly ((clause: Clause, place: Place) => Partial<Clause> | false)[] = [
  // "What is HACCP?"
  ({ kind, text }, { question, language }) =>
    kind === "remark" &&
    asksHer(text, language) &&
    sharedStems(stemsOf(text), stemsOf(question)) > 0 && { intent: "explain" },
  // Asked when, whoever names a month or a year answers.
  ({ kind, chance, text }, { question, language }) =>
    asksWhen(question) &&
    kind !== "order" &&
    chance < SURE_ADDITION &&
    datesIn(text).length > 0 &&
    !asksHer(text, language) && { ...AN_ANSWER, chance: SURE_ADDITION },
  // "Save it."
  ({ intent, rival }, { isInDraft, isWaiting }) => {
    const isAboutSaving = [intent, rival].includes("saveDraft") && [intent, rival].includes("yes");
    if (isAboutSaving && isInDraft) return { intent: "saveDraft", kind: "order", chance: 1 };
    return isAboutSaving && isWaiting && A_YES;
  },
  ({ kind, chance, text }, { isAboutAnswer }) => {
    if (!isAboutAnswer || (kind === "order" && chance >= SURE_ORDER)) return false;
    if (leavesOut(text)) return { intent: "remove", kind: "answer", chance: 1 };
    if (ADDS.test(text)) return { ...AN_ANSWER, text: text.replace(ADDS, ""), chance: 1 };
    if (dictates(text)) return { intent: "replace", kind: "answer", chance: 1 };
    return THATS_IT.test(text) && A_YES;
  },
  // "Yes, thank you very much indeed."
  ({ text }, { isAboutAnswer, language }) => isAboutAnswer && YES.test(text) && agreesPlainly(text, language) && A_YES,
  ({ intent }, { isAboutAnswer }) => isAboutAnswer && intent === "undo" && { intent: "no", kind: "no" },
  ({ intent }, { isAboutAnswer }) =>
    isAboutAnswer && (intent === "remove" || intent === "replace") && { kind: "answer" },
  // Whoever asks tells nothing.
  ({ kind, chance, rival, text }, { language }) =>
    kind === "answer" &&
    chance < HARDLY_ELSE &&
    asksHer(text, language) && { kind: "remark", intent: isRemark(rival) ? rival : "explain", chance: SURE.remark },
  // "He had a bad back": nothing was changed that could be taken back.
  ({ intent, chance }, { question, isInDraft }) =>
    question !== "" && !isInDraft && intent === "undo" && chance < SURE_ORDER && PERHAPS_AN_ANSWER,
  // "Have you done this? – Yes." But: "Yes, save that."
  ({ kind, text }, { question, isInDraft, isWaiting }) =>
    (kind === "yes" || kind === "no") &&
    !isWaiting &&
    !isInDraft &&
    !ABOUT_SAVING.test(text) &&
    takesYesOrNo(question) &&
    AN_ANSWER,
];

/** "And my brother too": how somebody goes on with what was read back. */
const GOES_ON =
  /^(?:(?:oh|ach|ah|och|อ๋อ|อ้อ)[\s,]*)?(?:and|und|plus|also|auch|แล้วก็|และ)(?:[\s,]|(?=[\u0e00-\u0e7f]))|\s(?:too|as well|auch|auch noch)[.!]*$|ด้วย(?:ค่ะ|ครับ|คะ)?$/i;

function goingOn(clause: Clause, language: LanguageCode): Clause {
  const { kind, chance, text } = clause;
  const mayBe = (kind === "remark" && chance < HARDLY_ELSE) || kind === "leave" || kind === "answer";
  if (!mayBe || asksHer(text, language)) return clause;
  return { ...clause, ...AN_ANSWER, chance: Math.max(chance, SURE_ADDITION) };
}

/** "Undo that" is easily heard as "And do that", and would be a yes. */
const MISHEARD = /^\P{L}*(?:and|on|an) do (?:that|it)\P{L}*$/iu;
/** Recognisers make "Bye." of a cough. */
const mayBeNoise = ([clause, ...others]: readonly Clause[]) =>
  clause?.kind === "goodbye" && !others.length && wordsIn(clause.text).length === 1;

/** "Oh go on then, leave it in": what agrees as a whole is not taken apart. */
function agreementIn(clauses: readonly Clause[], heard: string, language: LanguageCode): Clause | undefined {
  const isMixed = clauses.some(({ kind }) => kind === "no" || kind === "answer" || kind === "order");
  const whole = meaningOf(heard, language);
  const isYes = whole.kind === "yes" && whole.chance >= SURE.yes && agreesPlainly(heard, language);
  return isYes && !isMixed ? { ...whole, text: heard } : undefined;
}

export function inPlace(clauses: readonly Clause[], heard: string, state: State, setting: Setting): Clause[] {
  const { answer, isInDraft, asked } = state;
  const { language, timeZone, now } = setting;
  const agreement = answer && !isInDraft && !MISHEARD.test(heard) && agreementIn(clauses, heard, language);
  if (agreement) return [agreement];
  const place: Place = {
    isAboutAnswer: answer !== null && !isInDraft,
    isWaiting: answer !== null,
    isInDraft,
    question: questionOf(setting, asked)?.question ?? "",
    language,
    isAtJobs: state.isAtJobs,
    namesDay: (text) => readWhen(text, language, timeZone, now).days.length > 0,
  };
  const meant = clauses.map((told, at) => {
    const taken = asTold(told, place);
    const clause = answer && at === 0 && GOES_ON.test(heard) ? goingOn(taken, language) : taken;
    for (const rule of RULES) {
      const here = rule(clause, place);
      if (here) return { ...clause, ...here };
    }
    return clause;
  });
  return MISHEARD.test(heard) || mayBeNoise(meant) ? meant.map((clause) => ({ ...clause, chance: 0 })) : meant;
}
