// Odalie by rules. Only an answer gets into an answer, and it is saved on a yes; what is not clear she asks about.
import { sentencesIn } from "../text/words";
import { ADVICE, isAdvice } from "./advice";
import { plainly } from "./as-said";
import { asksWhen } from "./asking";
import { type Clause, clausesOf } from "./clauses";
import { inStandard, isStrongDialect } from "./dialect";
import { isTurned, needsResume } from "./fact";
import { follow, isClear, settleDoubt } from "./follow";
import { inPlace } from "./in-place";
import { isAskable, isOrder, meaningOf } from "./intents";
import { withoutDisowned } from "./left-out";
import { isAboutTime, namesTime, PUTS_OFF, taken } from "./offers";
import { asksToSend, speaksOfPapers } from "./papers";
import { SURE } from "./place";
import { deniesReadBack, putsRight } from "./read-back";
import { replyTo } from "./replies";
import { questionOf, type Setting, type State, type Waiting } from "./state";
import { spellsNumber } from "./telephone";
import { comeBack, type Turn } from "./turn";
import { withWholeTime, withWholeWish } from "./whole-wish";
import { givesContact } from "./wishes";
import { WORDS } from "./words";

/** Longer answers are not read out word by word. They stand on the screen whole. */
const READ_OUT_WORDS = 45;
const END_WORDS = 6;

/** "So that's what, 2015?" guesses, and asks nothing. */
const GUESSED_FIGURE = /(?<=\d)\s*\?\s*$/;
const isOneSentence = (text: string) => sentencesIn(text).length === 1;

/** With these she has understood, and has nothing to say to it. */
const STOPGAPS = [
  "notKnown",
  "notHere",
  "notCaught",
  "takeYourTime",
  "listens",
  "doubt",
  "explain",
  "allRight",
  "gladly",
  "staysOut",
] as const;

/** Before she says so she looks at what stands on the screen: "What is band 3?" */
function lookUp({ say, use }: Turn, spoken: string, { language }: Setting): void {
  // What she has understood of it besides is not done yet.
  if (asksToSend(spoken, language)) {
    say.splice(0, say.length, WORDS[language].takeAlong);
    use.splice(0);
  }
  const isStopgap = (sentence: string) => STOPGAPS.some((name) => WORDS[language][name] === sentence);
  if (use.length || !say.length || !say.every(isStopgap) || !speaksOfPapers(spoken, language)) return;
  use.push({ do: "errand", order: "papers", said: spoken, otherwise: say.splice(0).join(" ") });
}

/** So likely must a wish be that she names what she can do about it. */
const LIKELY_WISH = 0.45;
/** Where she has only a sound for what may be a wish, she names what is nearest to it. */
function nameNearest({ state, say, use }: Turn, spoken: string, setting: Setting): void {
  const { language, minutesLeft } = setting;
  const words = WORDS[language];
  const at = say.findIndex((sentence) => [words.listens, words.notCaught, words.allRight].includes(sentence));
  const { intent, own } = meaningOf(spoken, language);
  const isOfResume = needsResume(spoken) || intent === "begin";
  if (at < 0 || use.length || state.answer || (own < LIKELY_WISH && !isOfResume)) return;
  const wish = isOfResume ? "write" : intent;
  if (isOrder(wish)) {
    say.splice(at, 1);
    state.doubt = { text: spoken, intent: wish, kind: "order", chance: 1, own, rival: "answer" };
  } else if (wish === "jobs" || wish === "letter" || isAdvice(wish))
    say.splice(at, 1, replyTo(wish, language, words, { minutesLeft, openQuestions: 0, isSaved: false }));
}

export function next(before: State, spoken: string, setting: Setting): Turn {
  const turn = follows(before, spoken, setting);
  nameNearest(turn, spoken, setting);
  lookUp(turn, spoken, setting);
  const { answer: waiting } = turn.state;
  // Strong dialect can mean something else than she has made of it.
  if (waiting && waiting.text !== before.answer?.text && isStrongDialect(spoken, setting.language))
    turn.state.answer = { ...waiting, isDoubtful: true };
  return turn;
}

/** What was said, with all that tells what it is about. */
interface Said {
  before: State;
  heard: string;
  /** Without slips and asides. */
  told: string;
  clauses: readonly Clause[];
  /** All of it is of one kind, and sure. */
  isReply: boolean;
  isGoing: boolean;
  setting: Setting;
}

/** The first way that it can be meant holds; each is told by whether it does something. */
const WAYS: readonly ((turn: Turn, said: Said) => boolean)[] = [
  // "It's my wrists. Don't put that in": nothing is left to be noted.
  ({ state, say }, { told, setting }) => {
    if (told) return false;
    say.push(WORDS[setting.language].staysOut);
    state.owed = comeBack(state, "answer");
    return true;
  },
  // Of the times that she has named they want none.
  ({ state, say, use }, { before: { offer }, heard, clauses: [first], isReply, setting }) => {
    const isPutOff = offer !== null && isAboutTime(offer) && PUTS_OFF.test(heard);
    const isRefusal = first?.kind === "no" || first?.kind === "leave" || first?.intent === "cancel";
    if (!isPutOff && !(offer?.isOnCard && isReply && isRefusal)) return false;
    if (offer?.isOnCard) use.push({ do: "withdraw" });
    else say.push(ADVICE[setting.language].manner);
    Object.assign(state, { isUnconfirmed: false, owed: comeBack(state, "answer") } satisfies Partial<State>);
    return true;
  },
  // They go, and a meeting still waits on its card.
  ({ state, say }, { before, isGoing, setting }) => {
    if (!before.isUnconfirmed || !isGoing || before.isLeaving) return false;
    say.push(WORDS[setting.language].notConfirmed);
    Object.assign(state, { offer: before.offer, isLeaving: true } satisfies Partial<State>);
    return true;
  },
  // One of the things that she has named.
  ({ state, use }, { before: { offer }, heard, clauses, isGoing, setting }) => {
    const choice = offer && !isGoing && taken(offer, heard, clauses, setting);
    if (!choice) return false;
    for (const errand of [choice, ...(offer.after ? [offer.after] : [])]) use.push({ do: "errand", ...errand });
    state.owed = comeBack(state, "answer");
    return true;
  },
  // Another time than those that she had named.
  ({ use }, { before: { offer }, heard, clauses, setting }) => {
    const isOther = offer && isAboutTime(offer) && namesTime(heard, setting);
    if (!isOther || clauses.some(({ kind }) => kind === "goodbye")) return false;
    use.push({ do: "errand", ...offer.errand, said: heard, near: offer.options[0]?.id ?? "" });
    return true;
  },
  (turn, { before, told, setting }) =>
    !before.isInDraft && (deniesReadBack(turn, told, setting) || putsRight(turn, told, setting)),
  // Yes or no to what she asked whether it was meant.
  (turn, { before: { doubt }, clauses: [first], isReply, setting }) => {
    if (!doubt || !isReply || (first?.kind !== "yes" && first?.kind !== "no")) return false;
    settleDoubt(turn, doubt, first.kind === "yes", setting);
    return true;
  },
  // She was still busy with something else, so this yes is not about the answer.
  ({ state }, { before: { owed, answer }, clauses: [first], isReply }) => {
    if (!owed || !answer || !isReply || first?.kind !== "yes") return false;
    state.owed = "answer";
    return true;
  },
  (turn, { clauses, setting }) => {
    follow(turn, clauses, setting);
    return true;
  },
];

function understood(before: State, spoken: string, setting: Setting): Said {
  const { language } = setting;
  const heard = inStandard(spoken, language);
  // "Two six, no, two five eight" stays as it was said: a telephone number is typed by hand.
  const told = givesContact(heard)
    ? heard
    : withoutDisowned(plainly(heard, language), language).replace(GUESSED_FIGURE, ".");
  // The digits of a telephone number are one thing.
  const pieces = spellsNumber(told) ? [{ ...meaningOf(told, language), text: told }] : clausesOf(told, language);
  const meant = told ? inPlace(pieces, heard, before, setting) : [];
  const clauses = withWholeWish(withWholeTime(meant, told, setting), told, setting);
  const isReply = clauses.every((clause) => clause.kind === clauses[0]?.kind && isClear(clause, setting));
  const isGoing = clauses.some(({ kind, chance }) => kind === "goodbye" && chance >= SURE.goodbye);
  return { before, heard, told, clauses, isReply, isGoing, setting };
}

function follows(before: State, spoken: string, setting: Setting): Turn {
  const state: State = { ...before, doubt: null, offer: null, owed: null };
  const turn: Turn = { state, say: [], use: [] };
  const said = understood(before, spoken, setting);
  WAYS.some((way) => way(turn, said));

  const words = WORDS[setting.language];
  const isDated = asksWhen(questionOf(setting, state.asked)?.question ?? "");
  const isNew = !before.answer && state.answer !== null && isOneSentence(said.told) && !isDated;
  if (isNew && isTurned(state.answer?.text ?? "", said.told)) {
    turn.say.push(words.tellAgain);
    Object.assign(state, { answer: null, owed: "question" } satisfies Partial<State>);
  }
  state.isUnheard = false;
  if (turn.say.length || turn.use.length || state.owed || state.doubt) return turn;
  const isGreeted = said.clauses.some(({ intent }) => intent === "hello");
  turn.say.push(isGreeted ? words.hearsYou : words.takeYourTime);
  if (isGreeted) state.owed = comeBack(state, "answer");
  return turn;
}

/** How she ends her turn, after all that was to be done. */
export function closing(state: State, setting: Setting): string[] {
  const { answer: waiting, doubt, owed } = state;
  const words = WORDS[setting.language];
  if (doubt && isAskable(doubt.intent)) return [words.shall[doubt.intent]];
  if (waiting && owed === "yes or no") return [words.yesOrNo];
  if (waiting && owed) return [readBack(waiting, setting)];
  if (owed === "more") return [words.anythingElse];
  if (owed !== "question") return [];
  const question = questionOf(setting, state.asked);
  if (question) return [question.question];
  return [
    words.lastOne,
    words.anythingElse,
    ...(setting.questions.some(({ answer: given }) => given) ? [words.rewriteNow] : []),
  ];
}

function readBack({ text, isDoubtful }: Waiting, { language }: Setting): string {
  const words = WORDS[language];
  const spoken = text.split(" ");
  if (spoken.length <= READ_OUT_WORDS) return isDoubtful ? words.isAnswer(text) : words.understood(text);
  return words.wroteDown(spoken.slice(0, END_WORDS).join(" "), spoken.slice(-END_WORDS).join(" "));
}
