// What a clause means at this point of the conversation: "take it out" is about the answer that waits, or about the draft.
import type { LanguageCode } from "../text/language";
import { sharedStems, stemsOf, wordsIn } from "../text/words";
import { asksHer, asksWhen, takesYesOrNo } from "./asking";
import type { Clause } from "./clauses";
import { agreesPlainly, isKnown, isRemark, type Kind, kindOf, meaningOf } from "./intents";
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
  namesTime(text: string): boolean;
}

const AN_ANSWER = { intent: "answer", kind: "answer" } as const;
const PERHAPS_AN_ANSWER = { ...AN_ANSWER, chance: 0.5 } as const;
const A_YES = { intent: "yes", kind: "yes", chance: 1 } as const;

/** "Can you add training", "ergänzen Sie Schulung". */
const ADDS =
  /^\P{L}*(?:(?:and|also|please|(?:can|could) you|und|bitte|dann)[,\s]+)*(?:add|put in|(?:write|put|note)(?: (?:it|that|this))? (?:in|into|on|down in) (?:my|the) (?:cv|resume|résumé)|schreib(?:en sie)? (?:in den|in meinen|auf den) lebenslauf|ergänzen sie|ergänz|fügen sie hinzu:?)(?: (?:also|too|that|in|noch|auch|bitte|dass))*\s+|^(?:ช่วย)?เพิ่ม(?:คำว่า)?\s*/iu;
/** "Bitte noch den Staplerschein ergänzen." */
const ADDED =
  /^(?:(?:und|bitte|können sie|kannst du|noch|auch)\s+)+(?=.*\s(?:ergänzen|hinzufügen|dazuschreiben)[.!]*$)|\s(?:ergänzen|hinzufügen|dazuschreiben)[.!]*$/giu;

/** It ends no call while an answer waits, but the answer. */
const THATS_IT =
  /^(?:(?:yes|yep|yeah|ja|jo|so|okay|ok|well)[,\s]+)*(?:that['’]?s (?:it|all|everything|the lot|about it)|das w[aä]r['’]?e?s|das war['’]?s|das (?:ist|war) alles|แค่นั้น|แค่นี้)(?:แหละ)?(?:ค่ะ|ครับ|คะ)?[.!]*$/i;

const YES = /^\P{L}*(?:yes|yeah|yep|ja|jawohl|ใช่)(?![\p{L}\p{M}])|^ใช่/iu;
const ABOUT_SAVING = /save|write|put |keep|speicher|schreib|notier|บันทึก|จด|เขียน/i;

/** Of these only a question is one. */
const ASKING: ReadonlySet<string> = new Set(["isSaved", "privacy", "abilities"]);
/** These have words of their own, and are no wish. */
const NAMED: ReadonlySet<string> = new Set(["howLong", "who", "goOn"]);

/** "Sorry, that was a customer. Yes, save it": a plain yes behind a few words for somebody else. */
function yesIn(text: string, language: LanguageCode): string | undefined {
  const at = text.search(SAYS_YES);
  const [before, yes] = [text.slice(0, at), text.slice(at)];
  const isPlain =
    at >= 0 && wordsIn(before).length <= MOST_BEFORE_YES && !numbersIn(before).length && !DENIES.test(before);
  return isPlain && agreesPlainly(yes, language) ? yes : undefined;
}
const SAYS_YES = /(?<!\p{L})(?:yes|yeah|yep|yup|ja|jo|jawohl)(?!\p{L})|ใช่(?!ไหม)/iu;
const DENIES = /(?<!\p{L})(?:not|no|nicht|nein|nee|kein\p{L}*|but|aber|never|nie)(?!\p{L})|ไม่|แต่/iu;
const MOST_BEFORE_YES = 3;

/**
 * She is open for what people tell of their work: all that is no clear wish, no question and no plain remark is taken so,
 * and read back before it is saved.
 */
function asTold(clause: Clause, place: Place): Clause {
  const { language, question, isInDraft, isWaiting, isAtJobs, namesDay, namesTime } = place;
  const { intent, kind, chance, rival, text } = clause;
  const yes = isWaiting && kind !== "yes" && yesIn(text, language);
  if (yes) return { ...clause, ...A_YES, text: yes };
  if (isKnown(text, language) || agreesPlainly(text, language)) return clause;
  if (isWaiting && REVERSED.test(text)) return { ...clause, intent: "replace", kind: "answer", chance: 0 };
  if (isWaiting && TO_OTHERS.test(text)) return { ...clause, intent: "wait", kind: "remark", chance: 1 };
  if ((isAtJobs && POINTS.test(text)) || (kind !== "answer" && JOBS_THERE.test(text)))
    return { ...clause, intent: "jobs", kind: "remark", chance: 1 };
  if (changesContact(text, isWaiting) && !CONTACT_DETAIL.test(question))
    return { ...clause, intent: "edit", kind: "order", chance: 1 };
  const added = isInDraft ? text : text.replace(ADDS, "").replace(ADDED, "");
  if (added !== text && tellsSomething(added)) return { ...clause, ...AN_ANSWER, text: added, chance: 1 };

  const mayBeFact = kind === "answer" || rival === "answer" || rival === "correction";
  const isQuestion = asksHer(text, language);
  const told: Clause = isQuestion
    ? {
        ...clause,
        intent: isRemark(rival) && rival !== "wait" ? rival : "offTopic",
        kind: "remark",
        chance: SURE.remark,
      }
    : !mayBeFact && (rival === "later" || rival === "others")
      ? { ...clause, intent: rival, kind: kindOf(rival), chance: SURE_ADDITION }
      : { ...clause, ...AN_ANSWER, chance: tellsSomething(text) ? TOLD : 0 };
  if (isWish(intent) || NAMED.has(intent)) {
    const wish = clearness(clause, language);
    if (wish === "clear" || (wish === "none" && intent === "book" && chance >= SURE_ADDITION && namesTime(text)))
      return clause;
    const mayBeTime = wish === "none" && intent === "book" && namesDay(text) && chance >= SURE.order;
    return mayBeTime || (wish === "perhaps" && (isQuestion || !mayBeFact)) ? { ...clause, chance: PERHAPS } : told;
  }
  if (ASKING.has(intent)) return isQuestion ? clause : told;
  if (MOSTLY_ASKED.has(intent) && isQuestion) return { ...clause, chance: Math.max(chance, SURE.remark) };
  if (kind === "answer") return isWaiting && chance < TOLD ? told : clause;
  // "That settled right down" agrees to nothing.
  if (kind === "yes" && !SAYS_YES.test(text) && wordsIn(text).length > MOST_BEFORE_YES) return told;
  // While an answer waits, people talk to others too.
  if (isWaiting && intent === "others" && !OF_ONESELF.test(text)) return clause;
  const isSoft = (kind === "remark" && !MOSTLY_ASKED.has(intent)) || kind === "leave" || kind === "before";
  const isUnclear = chance < SURE.remark && intent !== "others" && kind !== "yes" && kind !== "no";
  return (isSoft && mayBeFact && chance < SURE_ADDITION) || isUnclear ? told : clause;
}
/** "The other way round": of what, only a sentence tells. */
const REVERSED =
  /(?<!\p{L})(?:andersrum|andersherum|umgekehrt|other way (?:a)?round|vice versa)(?!\p{L})|กลับกัน|สลับกัน/iu;
const TO_OTHERS =
  /^\P{L}*(?:(?:one|just a|a) (?:second|sec|moment|minute)|(?:einen |kleinen )?(?:moment|augenblick|sekunde)|แป๊บ(?:นึง|หนึ่ง)?)(?!\p{L})[^\d]*$/iu;
const JOBS_THERE = /\bjobs? (?:in|near|round|around)\b|(?<!\p{L})stellen? (?:in|bei|um)(?!\p{L})|หางาน/iu;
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
    namesTime(text) {
      const { days, spans } = readWhen(text, language, timeZone, now);
      return days.length > 0 && spans.length > 0;
    },
    namesDay: (text) => readWhen(text, language, timeZone, now).days.length > 0,
  };
  const meant = clauses.map((told, at) => {
    // "Thank you, sawatdi": at the end it is a goodbye.
    const isLeaving = at > 0 && told.intent === "hello" && /สวัสดี/.test(told.text);
    const taken = isLeaving ? { ...told, intent: "goodbye" as const, kind: "goodbye" as const } : asTold(told, place);
    const clause = answer && at === 0 && GOES_ON.test(heard) ? goingOn(taken, language) : taken;
    for (const rule of RULES) {
      const here = rule(clause, place);
      if (here) return { ...clause, ...here };
    }
    return clause;
  });
  return MISHEARD.test(heard) || mayBeNoise(meant) ? meant.map((clause) => ({ ...clause, chance: 0 })) : meant;
}
