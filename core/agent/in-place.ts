// What a clause means at this point of the conversation: "take it out" is about the answer that waits, or about the draft.
import type { LanguageCode } from "../text/language";
import { sharedStems, stemsOf, wordsIn } from "../text/words";
import { asksHer, asksWhen, takesYesOrNo } from "./asking";
import type { Clause } from "./clauses";
import { agreesPlainly, isRemark, type Kind, meaningOf } from "./intents";
import { datesIn } from "./periods";
import { dictates, leavesOut } from "./spoken-answer";
import { questionOf, type Setting, type State } from "./state";
import { readWhen } from "./when";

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
  namesTime(text: string): boolean;
}

const AN_ANSWER = { intent: "answer", kind: "answer" } as const;
const PERHAPS_AN_ANSWER = { ...AN_ANSWER, chance: 0.5 } as const;
const A_YES = { intent: "yes", kind: "yes", chance: 1 } as const;

/** "Add training", "ergänzen Sie Schulung". */
const ADDS =
  /^\P{L}*(?:(?:and|also|please|und|bitte)[,\s]+)*(?:add|put in|ergänzen sie|ergänz|fügen sie hinzu:?)(?: (?:also|too|that|noch|auch|bitte|dass))*\s+|^(?:ช่วย)?เพิ่ม(?:คำว่า)?\s*/iu;

/** It ends no call while an answer waits, but the answer. */
const THATS_IT =
  /^(?:(?:yes|yep|yeah|ja|jo|so|okay|ok|well)[,\s]+)*(?:that['’]?s (?:it|all|everything|the lot|about it)|das w[aä]r['’]?e?s|das war['’]?s|das (?:ist|war) alles|แค่นั้น|แค่นี้)(?:แหละ)?(?:ค่ะ|ครับ|คะ)?[.!]*$/i;

const YES = /^\P{L}*(?:yes|yeah|yep|ja|jawohl|ใช่)(?![\p{L}\p{M}])|^ใช่/iu;
const ABOUT_SAVING = /save|write|put |keep|speicher|schreib|notier|บันทึก|จด|เขียน/i;

const ABOUT_TIME: ReadonlySet<string> = new Set(["book", "times", "move", "meetings"]);
const MEETS =
  /meet|appointment|book|slot|call|talk|speak|see |free|available|schedule|resched|pencil|termin|frei|zeit|sprech|treff|verschieb|verleg|buch|นัด|ว่าง|คุย|พบ|เลื่อน|จอง/i;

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
  // "Eighty people in the morning" is no time for a meeting.
  ({ intent, chance, text }, { question, namesTime }) =>
    question !== "" &&
    ABOUT_TIME.has(intent) &&
    chance < HARDLY_ELSE &&
    !MEETS.test(text) &&
    !namesTime(text) &&
    PERHAPS_AN_ANSWER,
  // "I go out wherever it is cold": whoever wants a job asks for it.
  ({ intent, chance, rival }, { question }) =>
    question !== "" && intent === "jobs" && rival === "answer" && chance < SURE_ADDITION && PERHAPS_AN_ANSWER,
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
const FEW_WORDS = 4;

function goingOn(clause: Clause, language: LanguageCode): Clause {
  const { kind, chance, text } = clause;
  const mayBe = (kind === "remark" && chance < HARDLY_ELSE) || (kind === "answer" && chance < SURE_ADDITION);
  if (!mayBe || asksHer(text, language)) return clause;
  return { ...clause, ...AN_ANSWER, chance: wordsIn(text).length <= FEW_WORDS ? SURE_ADDITION : 0 };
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
    namesTime(text) {
      const { days, spans } = readWhen(text, language, timeZone, now);
      return days.length > 0 && spans.length > 0;
    },
  };
  const meant = clauses.map((told, at) => {
    const clause = answer && at === 0 && GOES_ON.test(heard) ? goingOn(told, language) : told;
    for (const rule of RULES) {
      const here = rule(clause, place);
      if (here) return { ...clause, ...here };
    }
    return clause;
  });
  return MISHEARD.test(heard) || mayBeNoise(meant) ? meant.map((clause) => ({ ...clause, chance: 0 })) : meant;
}
