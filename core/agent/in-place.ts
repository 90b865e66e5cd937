// What a clause means at this point of the conversation: "take it out" is about the answer that waits, or about the draft.
import type { LanguageCode } from "../text/language";
import { sentencesIn, sharedStems, stemsOf, wordsIn } from "../text/words";
import { asksHer, asksWhen, takesYesOrNo } from "./asking";
import type { Clause } from "./clauses";
import { agreesPlainly, isRemark, meaningOf } from "./intents";
import { leavesOut } from "./left-out";
import { datesIn } from "./periods";
import { A_YES, AN_ANSWER, HARDLY_ELSE, type Place, SURE, SURE_ADDITION, SURE_ORDER } from "./place";
import { goesOn, namesBoth, respelt } from "./put-right";
import { IN_PASSING } from "./replies";
import { dictates } from "./spoken-answer";
import { questionOf, type Setting, type State } from "./state";
import { ADDS, asTold } from "./told";
import { readWhen } from "./when";

/** It ends no call while an answer waits, but the answer. */
const THATS_IT =
  /^(?:(?:yes|yep|yeah|ja|jo|so|okay|ok|well)[,\s]+)*(?:that['’]?s (?:it|all|everything|the lot|about it)|das w[aä]r['’]?e?s|das war['’]?s|das (?:ist|war) alles|แค่นั้น|แค่นี้)(?:แหละ)?(?:ค่ะ|ครับ|คะ)?[.!]*$/i;

const PERHAPS_AN_ANSWER = { ...AN_ANSWER, chance: 0.5 } as const;

const YES = /^\P{L}*(?:yes|yeah|yep|ok|okay|aye|sure|ja|jo|jawohl|genau|passt|ใช่)(?![\p{L}\p{M}])|^(?:ใช่|โอเค|ได้)/iu;
/** "Kann man so stehen lassen." */
const MAY_STAY = /^\P{L}*(?:das )?kann (?:man |das |ruhig |schon )*so (?:stehen )?(?:lassen|bleiben)\P{L}*$/iu;
/** "Yes, with a Y." */
const WITH_LETTER =
  /^\P{L}*(?:yes|yeah|yep|ja|jo|genau|right)(?:[,\s]+(?:genau|exactly|right|ja))*[,\s]+(?:with|mit) (?:an? |einem |ein )?(ypsilon|\p{L})[.!]*$/iu;
const confirmsSpelling = (answer: string, said: string) => {
  const letter = WITH_LETTER.exec(said)?.[1]?.toLowerCase().replace("ypsilon", "y");
  return letter !== undefined && answer.toLowerCase().includes(letter);
};
const ABOUT_SAVING = /save|write|put |keep|speicher|schreib|notier|บันทึก|จด|เขียน/i;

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
  ({ kind, intent, chance, text }, { isAboutAnswer }) => {
    // "Then without a photo" says nothing of the answer.
    if (isAboutAnswer && leavesOut(text) && intent !== "photo") return { intent: "remove", kind: "answer", chance: 1 };
    if (!isAboutAnswer || (kind === "order" && chance >= SURE_ORDER)) return false;
    if (ADDS.test(text)) return { ...AN_ANSWER, text: text.replace(ADDS, ""), chance: 1 };
    if (namesBoth(text)) return { intent: "correction", kind: "answer", chance: 1 };
    if (dictates(text)) return { intent: "replace", kind: "answer", chance: 1 };
    return THATS_IT.test(text) && A_YES;
  },
  ({ text }, { isAboutAnswer }) => isAboutAnswer && MAY_STAY.test(text) && { ...A_YES, text: "ja" },
  // "OK then" is hardly a farewell.
  ({ kind, chance, text }, { language }) =>
    kind === "goodbye" && chance < SURE.goodbye && YES.test(text) && agreesPlainly(text, language) && A_YES,
  // "Yes, thank you very much indeed."
  ({ text }, { isAboutAnswer, language }) => isAboutAnswer && YES.test(text) && agreesPlainly(text, language) && A_YES,
  ({ intent }, { isAboutAnswer }) => isAboutAnswer && intent === "undo" && { intent: "no", kind: "no" },
  ({ intent }, { isAboutAnswer }) =>
    isAboutAnswer && (intent === "remove" || intent === "replace") && { kind: "answer" },
  // Whoever asks tells nothing.
  ({ kind, chance, rival, text }, { language }) =>
    kind === "answer" &&
    chance < HARDLY_ELSE &&
    asksHer(text, language) && {
      kind: "remark",
      intent: isRemark(rival) && !IN_PASSING.includes(rival) ? rival : "offTopic",
      chance: SURE.remark,
    },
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

const HARDLY_SURE = 0.7;
/** "May 2016 till, what was it, October 2021", "only tablets, never injections": what answers the question as a whole. */
function wholeAnswer(clauses: readonly Clause[], question: string, language: LanguageCode) {
  const heard = clauses.map(({ text }) => text).join(" ");
  const isDated = asksWhen(question) && datesIn(heard).some(({ year }) => year);
  const isReply =
    takesYesOrNo(question) &&
    clauses.every(({ kind, chance }) => kind === "answer" || chance < HARDLY_SURE) &&
    clauses.some(({ kind, rival }) => kind === "answer" || rival === "answer");
  const isOther = clauses.some(
    ({ kind, intent, chance, text }) =>
      ((kind === "order" || kind === "goodbye" || intent === "private") && chance >= SURE[kind]) ||
      (!isDated && asksHer(text, language)),
  );
  if (clauses.length < 2 || !(isDated || isReply) || isOther || asksHer(heard, language)) return undefined;
  return clauses.slice(0, 1).map((clause) => ({ ...clause, ...AN_ANSWER, chance: SURE_ADDITION, text: heard }));
}

export function inPlace(clauses: readonly Clause[], heard: string, state: State, setting: Setting): Clause[] {
  const { answer, isInDraft, asked } = state;
  const { language, timeZone, now } = setting;
  const whole = !answer && !isInDraft && wholeAnswer(clauses, questionOf(setting, asked)?.question ?? "", language);
  if (whole) return whole;
  if (answer && !isInDraft && confirmsSpelling(answer.text, heard))
    return [{ ...A_YES, text: /\p{L}+/u.exec(heard)?.[0] ?? "", rival: "no" }];
  const agreement = answer && !isInDraft && !MISHEARD.test(heard) && agreementIn(clauses, heard, language);
  if (agreement) return [agreement];
  // "Write bread and cake" dictates all of it.
  const isOrdered = clauses.some(({ kind, chance }) => kind === "order" && chance >= SURE_ORDER);
  // "“Runs” is a bit much. Say I cover it."
  const dictation =
    answer && !isInDraft && !isOrdered ? [heard, ...sentencesIn(heard)].find((sentence) => dictates(sentence)) : null;
  const said = dictation ? clauses.slice(0, 1).map((clause) => ({ ...clause, text: dictation })) : clauses;
  const place: Place = {
    isAboutAnswer: answer !== null && !isInDraft,
    isWaiting: answer !== null,
    isInDraft,
    question: questionOf(setting, asked)?.question ?? "",
    language,
    isAlone: said.length === 1,
    isAtJobs: state.isAtJobs,
    isSpelling: (text) => answer !== null && respelt(answer.text, text) !== undefined,
    namesTime(text) {
      const { days, spans } = readWhen(text, language, timeZone, now);
      return days.length > 0 && spans.length > 0;
    },
    namesDay: (text) => readWhen(text, language, timeZone, now).days.length > 0,
  };
  const meant = said.map((told, at) => {
    // "Thank you, sawatdi": at the end it is a goodbye.
    const isLeaving = at > 0 && told.intent === "hello" && /สวัสดี/.test(told.text);
    const taken = isLeaving ? { ...told, intent: "goodbye" as const, kind: "goodbye" as const } : asTold(told, place);
    const clause =
      answer && at === 0 && goesOn(heard) && !place.namesTime(taken.text) ? goingOn(taken, language) : taken;
    for (const rule of RULES) {
      const here = rule(clause, place);
      if (here) return { ...clause, ...here };
    }
    return clause;
  });
  return MISHEARD.test(heard) || mayBeNoise(meant) ? meant.map((clause) => ({ ...clause, chance: 0 })) : meant;
}
