// Does what was said, a clause after the other.
import { wordsIn } from "../text/words";
import { isAdvice } from "./advice";
import { asksHer } from "./asking";
import { type Clause, inOneSentence } from "./clauses";
import { tellsOfWork } from "./fact";
import { agreesPlainly, type Intent, type Kind, objectOf } from "./intents";
import { answer } from "./new-answer";
import { numbersIn } from "./numbers";
import { HARDLY_ELSE, SURE, SURE_ADDITION, SURE_ORDER, tellsSomething } from "./place";
import { contradicts, goesOn } from "./put-right";
import { change } from "./read-back";
import { IN_PASSING } from "./replies";
import { questionOf, type Setting } from "./state";
import { STEPS } from "./steps";
import { comeBack, goOn, sharesWords, type Turn, tellAnew } from "./turn";
import { ABOUT_TIME } from "./whole-wish";
import { WORDS } from "./words";

/** "No, from 2012" can hardly be anything else. */
const SURE_CORRECTION = 0.3;

/** A yes saves, so it has to be a plain one. */
export const isClear = ({ kind, chance, text }: Clause, { language }: Setting) =>
  chance >= SURE[kind] && (kind !== "yes" || agreesPlainly(text, language));

function askAbout(turn: Turn, clause: Clause, isAlone: boolean, setting: Setting): void {
  const { state, say } = turn;
  const { kind, rival } = clause;
  const mayBeAnswer = !state.isInDraft && (kind === "answer" || rival === "answer" || rival === "correction");
  const isReply = kind === "yes" || kind === "no" || (kind === "leave" && !mayBeAnswer);
  if (state.answer && isReply) state.owed = "yes or no";
  else if (kind === "order" || kind === "goodbye") state.doubt = clause;
  else if (state.answer && !state.answer.isDoubtful && !state.isInDraft && mayBeAnswer) {
    if (contradicts(state.answer.text, clause.text) || clause.intent === "remove" || clause.intent === "replace")
      tellAnew(turn, state.answer, clause.text, setting);
    else state.owed = "answer";
  } else if (mayBeAnswer && tellsSomething(clause.text)) answer(turn, clause, setting);
  else if (isAlone) {
    say.push(WORDS[setting.language].notCaught);
    state.owed = comeBack(state, "yes or no");
  }
}

const HALF_SURE = 0.5;
/** "Only a photo of it. Can I send that": of what she is asked about nothing is saved. */
const ASKS_OF_IT = /(?<!\p{L})(?:that|this|it|das|es)(?!\p{L})|อันนี้|แบบนี้/iu;
const MOST_BEFORE_A_QUESTION = 3;
/** What is said beside them is their reason, and no answer. */
const WISHES: readonly Intent[] = ["jobs", "letter", "begin", "doubt"];

const DOUBTS: readonly Intent[] = ["offTopic", "explain", "doubt", "belongs", "honest"];

/** Does what was said, a clause after the other. */
export function follow(turn: Turn, clauses: readonly Clause[], setting: Setting): void {
  const { state } = turn;
  const waiting = state.answer;
  const question = questionOf(setting, state.asked)?.question ?? "";
  // What joins an answer that was read back has to be surer than a new one, and so has what is said beside a remark.
  const isBesideRemark = clauses.some(({ kind, chance }) => kind === "remark" && chance >= SURE.remark);
  const isInPassing = clauses.some(({ intent, chance }) => IN_PASSING.includes(intent) && chance >= SURE.remark);
  const isSure = (clause: Clause) =>
    (waiting &&
      clause.kind === "answer" &&
      clause.chance >= SURE_CORRECTION &&
      contradicts(waiting.text, clause.text)) ||
    (isClear(clause, setting) &&
      !(
        (waiting || isBesideRemark) &&
        clause.kind === "answer" &&
        clause.chance < SURE_ADDITION &&
        tellsOfWork(clause.text, question, setting.language) !== "yes"
      ));
  const isOrdered = clauses.some((clause) => clause.kind === "order" && isSure(clause));
  // "I'll leave it there. Can you ring me tomorrow": she goes only when the call is booked.
  const isBooking = clauses.some((clause) => ABOUT_TIME.has(clause.intent) && isSure(clause));
  // "No, it was better before" refuses the change and no answer.
  const clear = clauses.filter((clause) => isSure(clause) && !(isOrdered && clause.kind === "no"));
  // "Yes, well, the people came back": beside something unclear a yes saves nothing.
  const isHeldBack =
    clear.some(({ intent }) => intent === "doubt") ||
    // "That's right, but does all of it have to go in?"
    clauses.some(({ intent, text }) => DOUBTS.includes(intent) && asksHer(text, setting.language)) ||
    // "Yeah, two girls. Well, one girl": it is counted anew.
    clauses.some(
      ({ kind, text }) => waiting && kind !== "yes" && numbersIn(text).length > 0 && sharesWords(waiting.text, text),
    ) ||
    clauses.some((clause) => !isSure(clause) && clause.kind !== "yes" && tellsSomething(clause.text));
  const has = (kind: Kind) => clear.some((clause) => clause.kind === kind);
  const [news, ...more] = clear.filter(({ kind }) => kind === "answer");
  // "One thing, who can see this?"
  const isRunUp = news !== undefined && wordsIn(news.text).length <= MOST_BEFORE_A_QUESTION;
  // "Is there anything on days, I'm done with nights": the reason for a wish is no answer.
  const isWish =
    isOrdered ||
    clear.some(({ intent }) => WISHES.includes(intent) || isAdvice(intent)) ||
    // What is said to somebody else is not told to her.
    (clear.some(({ intent }) => intent === "others") && (news?.chance ?? 0) < HARDLY_ELSE) ||
    clauses.some(
      (clause) =>
        (ASKS_OF_IT.test(clause.text) || (isRunUp && clause !== news)) && asksHer(clause.text, setting.language),
    ) ||
    (has("leave") && news !== undefined && tellsOfWork(news.text, question, setting.language) !== "yes");
  // "Is it ok to say that? It wasn't only me": a yes to what was read back would save what they have just put right.
  const missed = clear.find(({ intent, own }) => intent === "correction" && own >= SURE_ORDER);
  if (waiting && missed && isWish && !isOrdered) {
    tellAnew(turn, waiting, missed.text, setting);
    return;
  }
  // "Keep this one, and write that I drive": what is to be added is no reason.
  if (news && (!isWish || news.chance === 1)) {
    const told = { ...news, text: inOneSentence([news, ...more]) };
    // "That's right, but it was five hundred."
    const isRepair = has("yes") || clear.some(({ intent }) => intent === "wait" || intent === "correction");
    const manner = news.intent === "replace" ? "order" : has("no") ? "refusal" : isRepair ? "repair" : "addition";
    // What was doubtful makes room for an answer.
    const isOfWaiting = news.intent === "remove" || news.intent === "replace" || goesOn(told.text);
    if (waiting && (!waiting.isDoubtful || isOfWaiting || contradicts(waiting.text, told.text))) {
      // "Not twelve, thirteen": the "not" belongs to it.
      const text = inOneSentence(clear.filter(({ kind }) => kind === "answer" || kind === "no"));
      change(turn, waiting, { ...told, text }, manner, setting);
    } else {
      // "No no, sixty is the peak": the "no" tells that something of before is meant.
      const refusal = clear.find(({ kind }) => kind === "no")?.text;
      answer(turn, refusal ? { ...told, text: `${refusal} ${told.text}` } : told, setting);
    }
  } else if (waiting && has("yes") && has("no")) state.owed = "yes or no";

  // A yes with news saves nothing, and "no, that's fine" can mean either.
  const done = new Set<string>(
    news || isHeldBack || (has("yes") && has("no")) ? ["answer", "yes", "no", "leave", "goodbye"] : [],
  );
  if (isBooking) done.add("goodbye").add("leave");
  // "Yes, save it, I have to go", when all is saved.
  if (has("goodbye") && !waiting && !state.isInDraft) done.add("saveDraft");
  // "Lovely, that's all": where nothing waits a yes is no more than that.
  const spoken = clauses.filter(({ intent }) => !IN_PASSING.includes(intent));
  const meant =
    waiting && !isOrdered
      ? spoken
      : waiting
        ? spoken.filter(({ kind }) => kind !== "no")
        : spoken.filter(({ kind }) => kind !== "yes" && kind !== "no");
  for (const clause of [meant, spoken, clauses.slice(-1)].find(({ length }) => length) ?? []) {
    const { kind, intent, text } = clause;
    // "Could you read me, what you've got": what follows an order belongs to it.
    const isAside = intent === "offTopic" || (intent === "explain" && !asksHer(text, setting.language));
    if (isOrdered && isAside) continue;
    // "Then I have to be off, bye": whoever goes asks nothing more.
    if (has("goodbye") && kind === "remark" && clause.own < HALF_SURE) continue;
    if (!isSure(clause)) {
      if (isWish) continue;
      // What is left of a sentence that was understood is no answer to the next question.
      if (!isInPassing && !turn.use.length) askAbout(turn, clause, clauses.length === 1, setting);
    } else if (kind === "order") {
      // "I don't like the line about chess, take it out" is one wish.
      if (!done.has(intent) || (intent !== "saveDraft" && objectOf(text, setting.language)))
        STEPS.order(turn, clause, setting);
      done.add(intent);
    } else if (!done.has(kind === "remark" ? intent : kind)) {
      STEPS[kind](turn, clause, setting);
      done.add(kind === "remark" ? intent : kind);
      // "Save it and go to the next question": she does so anyway.
      if (kind === "yes" && turn.use.length) done.add("leave").add("goOn");
    }
  }
}

/** They have said yes or no to what she asked whether it was meant. */
export function settleDoubt(turn: Turn, doubt: Clause, isMeant: boolean, setting: Setting): void {
  const { state, say, use } = turn;
  const words = WORDS[setting.language];
  if (doubt.intent === "skip" && state.asked) {
    if (isMeant) use.push({ do: "leave out", key: state.asked });
    say.push(isMeant ? words.leftOut : words.staysOpen);
    goOn(state, setting);
  } else if (isMeant) follow(turn, [{ ...doubt, chance: 1 }], setting);
  else say.push(words.otherWords);
}
