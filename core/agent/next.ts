// Odalie by rules. Only an answer gets into an answer, and it is saved on a yes; what is not clear she asks about.
import { saysNothing } from "../evidence/topics";
import { sentencesIn, sharedStems, stemsOf, wordsIn } from "../text/words";
import { isOfAdvert } from "./advert";
import { ADVICE, isAdvice } from "./advice";
import { isHalfRepaired, plainly, tidied } from "./as-said";
import { deniesItself, withoutAsides } from "./asides";
import { asksHer, asksHowMany, asksWhen, takesYesOrNo } from "./asking";
import { type Clause, clausesOf, inOneSentence } from "./clauses";
import type { Errand, Offer } from "./desk";
import { inStandard, isStrongDialect } from "./dialect";
import {
  countsFirst,
  deniesWork,
  hasNot,
  isBareFigure,
  isOfBefore,
  isPrivate,
  isTurned,
  mayTell,
  namesWork,
  saysOnlyHowMany,
  tellsOfWork,
  tellsOnlyWhen,
} from "./fact";
import { inPlace } from "./in-place";
import { agreesPlainly, type Intent, isAskable, isOrder, isRemark, type Kind, objectOf } from "./intents";
import { wishesForWork } from "./job-wish";
import { leavesOutAll, without, withoutDisowned } from "./left-out";
import { oneMeant } from "./meant";
import { numbersIn } from "./numbers";
import { isUnfinished } from "./pauses";
import { datesIn, whenIn, withCentury } from "./periods";
import { HARDLY_ELSE, SURE, SURE_ADDITION, SURE_ORDER, tellsSomething } from "./place";
import { contradicts, corrects, goesOn, putRight } from "./put-right";
import { IN_PASSING, NEEDS_TIME, replyTo } from "./replies";
import { amended, continued, dictated, type Manner } from "./spoken-answer";
import { questionOf, type Setting, type State, type Waiting } from "./state";
import { NOTED } from "./talk";
import { fitting, readWhen } from "./when";
import { changesContact, givesContact } from "./wishes";
import { WORDS } from "./words";

/** Longer answers are not read out word by word. They stand on the screen whole. */
const READ_OUT_WORDS = 45;
const END_WORDS = 6;
/** Some minutes of talking. */
const LONGEST_ANSWER = 3_000;
/** "No, from 2012" can hardly be anything else. */
const SURE_CORRECTION = 0.3;

export type Call =
  | { do: "save"; key: string; answer: string }
  | { do: "leave out"; key: string }
  | { do: "hang up" }
  | { do: "withdraw" }
  | ({ do: "errand" } & Errand);

/** What follows from a sentence: the state after it, what she says at once, and what is then to be done, in order. */
export interface Turn {
  state: State;
  say: string[];
  use: Call[];
}

const openOnes = ({ questions }: Setting, { passed }: State) =>
  questions.filter(({ key, done }) => !done && !passed.includes(key));

/** What she comes back to after something else. */
const comeBack = (state: State, withAnswer: State["owed"]): State["owed"] =>
  state.answer ? withAnswer : state.asked ? "question" : null;

/** Asks the next open question. The one before is settled, or stays open for another time. */
export function goOn(state: State, setting: Setting): void {
  if (state.asked) state.passed = [...state.passed, state.asked];
  state.previous = state.asked ?? state.previous;
  state.asked = openOnes(setting, state)[0]?.key ?? null;
  Object.assign(state, { answer: null, begun: "", owed: "question" } satisfies Partial<State>);
}

function wait(state: State, text: string, more: Partial<Waiting> = {}): void {
  const sentence = text.charAt(0).toUpperCase() + text.slice(1, LONGEST_ANSWER);
  const { text: told = null, before: earlier = null, isNote = false } = state.answer ?? {};
  const before = [told, earlier].find((one) => one && one !== sentence && sentence.startsWith(one)) ?? null;
  state.answer = { text: sentence, before, isDoubtful: false, isNote, ...more };
  Object.assign(state, {
    begun: "",
    isInDraft: false,
    isAtJobs: false,
    isSaved: false,
    owed: "answer",
  } satisfies Partial<State>);
}

/** People put right what they said last; of what came before it only what they name. */
function altered(
  { text, before }: Pick<Waiting, "text" | "before">,
  said: string,
  alter: (part: string) => string | undefined,
) {
  if (before === null) return alter(text);
  const last = text.slice(before.length).trimStart();
  const changed = alter(last);
  if (changed && changed !== last && !goesOnFrom(last, changed)) return `${before} ${changed}`;
  return sharesWords(before, said) ? alter(text) : undefined;
}
const goesOnFrom = (text: string, longer: string) => longer !== text && longer.startsWith(text.replace(/[.!?]$/, ""));

/** It is not certain what somebody changes: what was told last falls, and they tell it as it should stand. */
function tellAnew({ state, say }: Turn, { before }: Waiting, said: string, { language }: Setting): void {
  say.push(WORDS[language].asItShould);
  const isOfLast = before !== null && !sharesWords(before, said);
  state.answer = isOfLast ? { text: before, before: null, isDoubtful: false, isContested: true } : null;
  state.owed = null;
}

type Step = (turn: Turn, clause: Clause, setting: Setting) => void;

const agree: Step = ({ state, say, use }, _, setting) => {
  const { answer, asked } = state;
  if (answer?.isContested) {
    state.answer = { ...answer, isContested: false };
    state.owed = "answer";
  } else if (answer && (answer.isNote || !asked)) {
    use.push({ do: "save", key: NOTED, answer: answer.text });
    Object.assign(state, { answer: null, isSaved: true, owed: "more" } satisfies Partial<State>);
    // They would rather tell something else.
    if (asked) goOn(state, setting);
  } else if (answer && asked) {
    use.push({ do: "save", key: asked, answer: answer.text });
    state.isSaved = true;
    goOn(state, setting);
  } else if (asked) {
    // "Perfect", said of a change in the draft.
    if (!state.isInDraft) say.push(WORDS[setting.language].tellMore);
    Object.assign(state, { isInDraft: false, owed: "question" } satisfies Partial<State>);
  } else if (openOnes(setting, state).length) goOn(state, setting);
  else say.push(WORDS[setting.language].allRight);
};

/** By the press of a button. */
export function agreed(before: State, setting: Setting): Turn {
  const turn: Turn = { state: { ...before, doubt: null, offer: null, owed: null }, say: [], use: [] };
  agree(turn, AGREEMENT, setting);
  return turn;
}
const AGREEMENT: Clause = { text: "", intent: "yes", kind: "yes", chance: 1, own: 1, rival: "no" };

const refuse: Step = ({ state, say }, { text }, setting) => {
  const words = WORDS[setting.language];
  const right = state.answer && altered(state.answer, text, (part) => putRight(part, text));
  if (right) wait(state, right);
  else if (state.answer?.before) wait(state, state.answer.before);
  else if (state.answer) {
    say.push(words.tellAgain);
    Object.assign(state, { answer: null, owed: "question" } satisfies Partial<State>);
  } else if (state.asked) {
    say.push(words.staysOpen);
    goOn(state, setting);
  } else say.push(words.allRight);
};

const leave: Step = ({ state, say }, { intent, ...clause }, setting) => {
  const words = WORDS[setting.language];
  if (state.answer) state.owed = "answer";
  else if (!state.asked) say.push(words.allRight);
  // For good: that is asked.
  else if (intent === "skip") state.doubt = { intent, ...clause };
  else {
    say.push(words.staysOpen);
    goOn(state, setting);
  }
};

const sayGoodbye: Step = ({ state, say, use }, _, { language }) => {
  const words = WORDS[language];
  if (state.answer && !state.isLeaving) {
    say.push(words.notYet);
    Object.assign(state, { isLeaving: true, owed: "yes or no" } satisfies Partial<State>);
    return;
  }
  if (state.answer) say.push(words.leftUnsaved);
  use.push({ do: "hang up" });
  state.owed = null;
};

/** The question before is the one that she asks again. */
function returnTo(state: State): void {
  const { asked, previous, passed } = state;
  state.passed = passed.filter((key) => key !== previous && key !== asked);
  Object.assign(state, { asked: previous, previous: asked, answer: null } satisfies Partial<State>);
}

const goBack: Step = ({ state }) => {
  if (state.previous) returnTo(state);
  state.owed = "question";
};

const reply: Step = ({ state, say, use }, { intent, text }, setting) => {
  const { language, minutesLeft } = setting;
  state.owed ??= comeBack(state, READS_AGAIN.has(intent) ? "answer" : "yes or no");
  // Those that were put off come again now.
  if (intent === "goOn" && !state.asked) {
    state.passed = [];
    goOn(state, setting);
  }
  if (intent === "jobs") {
    const isOfOne = isOfAdvert(text, language) || (state.isAtJobs && !wishesForWork(text, language, true));
    use.push({ do: "errand", order: isOfOne ? "advert" : "jobs", said: text });
    state.isAtJobs = true;
  }
  if (!isRemark(intent) || intent === "jobs") return;
  const openQuestions = setting.questions.filter(({ done }) => !done).length;
  const question = questionOf(setting, state.asked);
  const call = { question, minutesLeft, openQuestions, isSaved: state.isSaved };
  // "What does that mean, if nobody books I get nothing?" is not about what she has asked.
  const isOfHers = question
    ? wordsIn(text).length <= MOST_OF_HERS || sharesWords(question.question, text)
    : state.answer !== null;
  const isOfNothing = intent === "offTopic" || (intent === "explain" && !isOfHers);
  const isUnknown = isOfNothing && asksHer(text, language) && !ASKS_A_DEED.test(text);
  say.push(isUnknown ? WORDS[language].notKnown : replyTo(intent, language, WORDS[language], call));
  if (NEEDS_TIME.includes(intent)) state.owed = null;
  if ((intent === "begin" || intent === "hello") && !question) state.owed = "more";
};

const MOST_OF_HERS = 8;
/** "Can you order a pizza." */
const ASKS_A_DEED =
  /(?<!\p{L})(?:(?:can|could|will|would) (?:you|i|we)|(?:können|könnten|würden) sie|(?:kannst|könntest) du|kann ich)(?!\p{L})|ช่วย|ได้ไหม/iu;
const READS_AGAIN: ReadonlySet<string> = new Set(["repeat", "isSaved", "goOn", "doubt"]);

const order: Step = ({ state, say, use }, { intent, text }, { language }) => {
  if (!isOrder(intent)) return;
  // "Can you make that sound better", of what was read back.
  if (state.answer && !state.isInDraft && REWORDS.has(intent) && !changesContact(text) && !objectOf(text, language)) {
    say.push(WORDS[language].wordedLater);
    state.owed = "answer";
    return;
  }
  use.push({ do: "errand", order: intent, said: text });
  state.isInDraft = DRAFT_ORDERS.has(intent);
  // Whoever works on the draft is not asked anew after every change.
  state.owed = state.isInDraft && !state.answer ? null : comeBack(state, "answer");
};
const REWORDS: ReadonlySet<string> = new Set("shorter stronger plainer fix reword edit".split(" "));
const DRAFT_ORDERS: ReadonlySet<string> = new Set(
  `show showDraft write undo redo original shorter stronger plainer fix reword compose remove replace edit design spacing read
   download saveDraft`.split(/\s+/),
);

/** "How many?" is answered by a figure or in a few words: "only me". */
const fitsCount = (question: string, told: string) =>
  !asksHowMany(question) ||
  countsFirst(told) ||
  (numbersIn(told).length > 0 && sharesWords(question, told)) ||
  NO_FIGURE.test(told);
const sharesWords = (question: string, told: string) => sharedStems(stemsOf(question), stemsOf(told)) > 0;
const NO_FIGURE =
  /(?<!\p{L})(?:(?:only|just) (?:me|us)|alone|on my own|by myself|nobody|none|both|a few|many|dozens|allein\p{L}*|nur ich|niemand|keine\p{L}*|beide|viele)(?!\p{L})|คนเดียว|ไม่มี/iu;

/** A new answer. */
const answer: Step = ({ state, say }, { text: heard, chance }, setting) => {
  const { language } = setting;
  const text = withoutAsides(heard, language);
  const words = WORDS[language];
  const question = questionOf(setting, state.asked)?.question ?? "";
  if (isPrivate(text, language)) {
    say.push(words.keptOut);
    state.owed = null;
    return;
  }
  // "Hull would do too", "no, that's too far": with the jobs on the screen it is said of them.
  const isOfJobs = state.isAtJobs && chance < 1 && (!question || isOfBefore(text)) && !namesWork(text, language);
  if (isOfJobs) {
    say.push(words.listens);
    state.owed = comeBack(state, "yes or no");
    return;
  }
  const saved = state.isUnheard && questionOf(setting, state.previous)?.answer;
  if (saved) {
    returnTo(state);
    return wait(state, continued(saved, text, language));
  }
  const said = state.begun ? continued(state.begun, text, language) : tidied(dictated(text), language);
  const whole = asksWhen(question) ? withCentury(said) : said;
  // "Fourteen years, come August" is more than a month.
  const isLong = numbersIn(whole).length > 0 && datesIn(whole).every(({ year }) => !year);
  const dates = asksWhen(question) ? (isLong ? whole : whenIn(whole, language)) : undefined;
  const told = dates ?? whole;
  // She takes what people tell her of their work, whether she has asked for it or not.
  const fits = asksWhen(question)
    ? dates
    : fitsCount(question, whole) && (takesYesOrNo(question) || !tellsOnlyWhen(whole));
  const isNote = !question || !fits;
  if (isUnfinished(text, language)) {
    Object.assign(state, { begun: told, owed: null } satisfies Partial<State>);
    say.push(words.goOn);
  } else if (isHalfRepaired(told)) {
    say.push(words.tellAgain);
    state.owed = "question";
  } else if (!told) {
    say.push(words.notCaught);
    state.owed = "question";
  } else if (!takesYesOrNo(question) && hasNot(told, language)) {
    say.push(state.isAtJobs ? words.doubt : words.staysOut);
    state.owed = comeBack(state, "yes or no");
  } else if (isBareFigure(told) && !asksHowMany(question) && !asksWhen(question) && !takesYesOrNo(question)) {
    say.push(words.ofWhat);
    state.owed = null;
  } else if (saysNothing(told) && !takesYesOrNo(question)) {
    say.push(question ? words.staysOpen : words.allRight);
    if (question) goOn(state, setting);
  } else if (!takesYesOrNo(question) && isOfBefore(text)) {
    say.push(words.asItShould);
    state.owed = null;
  } else {
    const telling = takesYesOrNo(question) || chance === 1 ? "yes" : tellsOfWork(whole, question, language);
    if (telling !== "no")
      return wait(state, told, { isNote, isDoubtful: telling === "perhaps" || deniesItself(told, language) });
    // It stays in the conversation.
    say.push(asksHer(text, language) ? words.notKnown : question ? words.notCaught : words.listens);
    Object.assign(state, { begun: "", owed: comeBack(state, "answer") } satisfies Partial<State>);
  }
};

const STEPS: Readonly<Record<Kind, Step>> = {
  answer,
  yes: agree,
  no: refuse,
  leave,
  before: goBack,
  goodbye: sayGoodbye,
  remark: reply,
  order,
};

/** "No, not ten years, nine", when the answer that waits names neither. */
function isOfAnother(answer: string, said: string): boolean {
  const [present, told] = [answer, said].map((text) => numbersIn(text).map(({ value }) => value));
  return isOfBefore(said) && (told?.length ?? 0) > 1 && !told?.some((value) => present?.includes(value));
}

/**
 * What was read back, changed by what the person says to it: "No, thirteen", "Yes, and nobody was hurt". What speaks
 * against it is never added to it.
 */
function change(turn: Turn, waiting: Waiting, news: Clause, manner: Manner, setting: Setting): void {
  const { state, say } = turn;
  const { language } = setting;
  const words = WORDS[language];
  const question = questionOf(setting, state.asked)?.question ?? "";
  const isCounted = asksHowMany(question);
  // "Served ten customers a day. – No, ten only on Saturdays."
  const losesItsThing = (other: string) => !isCounted && saysOnlyHowMany(other) && !saysOnlyHowMany(waiting.text);
  const isRefused = manner === "refusal" || manner === "order";
  const isAgainst = isRefused || contradicts(waiting.text, news.text);
  const alter = (part: string) =>
    news.intent === "remove"
      ? without(part, news.text, language)
      : amended(part, withoutAsides(news.text, language), language, isAgainst && !isRefused ? "repair" : manner);
  const text = isOfAnother(waiting.text, news.text)
    ? undefined
    : isAgainst
      ? altered(waiting, news.text, alter)
      : alter(waiting.text);
  const isMore = text !== undefined && goesOnFrom(waiting.text, text);
  const tells = () => mayTell(news.text, language) && tellsOfWork(news.text, question, language) !== "no";
  const isBeside = isMore && manner === "addition" && !goesOn(news.text) && !tells();
  if (isPrivate(news.text, language)) {
    say.push(words.keptOut);
    state.owed = "yes or no";
  } else if (!text || isOfBefore(text) || isHalfRepaired(text) || losesItsThing(text) || (isMore && isAgainst))
    tellAnew(turn, waiting, news.text, setting);
  else if (isBeside) {
    say.push(words.listens);
    state.owed = "yes or no";
  } else wait(state, text);
}

/** A yes saves, so it has to be a plain one. */
const isClear = ({ kind, chance, text }: Clause, { language }: Setting) =>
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

/** Does what was said, a clause after the other. */
function follow(turn: Turn, clauses: readonly Clause[], setting: Setting): void {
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
    clauses.some(({ text }) => (ASKS_OF_IT.test(text) || isRunUp) && asksHer(text, setting.language)) ||
    (has("leave") && news !== undefined && tellsOfWork(news.text, question, setting.language) !== "yes");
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
    if (isOrdered && intent === "offTopic") continue;
    // "Then I have to be off, bye": whoever goes asks nothing more.
    if (has("goodbye") && kind === "remark" && clause.own < HALF_SURE) continue;
    if (!isSure(clause)) {
      if (isWish) continue;
      // What is left of a sentence that was understood is no answer to the next question.
      if (!isInPassing && !turn.use.length) askAbout(turn, clause, clauses.length === 1, setting);
    } else if (kind === "order") {
      // "I don't like the line about chess, take it out" is one wish.
      if (!done.has(intent) || (intent !== "saveDraft" && objectOf(text, setting.language)))
        order(turn, clause, setting);
      done.add(intent);
    } else if (!done.has(kind === "remark" ? intent : kind)) {
      STEPS[kind](turn, clause, setting);
      done.add(kind === "remark" ? intent : kind);
      // "Save it and go to the next question": she does so anyway.
      if (kind === "yes" && turn.use.length) done.add("leave").add("goOn");
    }
  }
}

const isAboutTime = ({ errand }: Pick<Offer, "errand">) => ["book", "move"].includes(errand.order);
function namesTime(heard: string, { language, timeZone, now }: Setting): boolean {
  const { days, spans } = readWhen(heard, language, timeZone, now);
  return days.length + spans.length > 0;
}

/** "Leave it just now, I'll come back to you": of the times that she named they want none. */
const PUTS_OFF =
  /(?<!\p{L})(?:(?<!(?:not|n['’]t) )(?:leave|forget) it(?! at| as)|not (?:just )?now|another time|(?:come|get) back to you|let you know|ein andermal|(?:ich )?meld\p{L}* mich|lass(?:en)? (?:wir |sie )?(?:es|das)(?! bei)|vergiss|vergessen sie)(?!\p{L})|ไว้(?:ก่อน|ทีหลัง|วันหลัง)|ไม่เป็นไร|เดี๋ยว(?:บอก|ติดต่อ|ทัก)/iu;

/** One of the things that she has named: "the second one", "three o'clock", or the words that she asked for. */
function taken({ errand, options }: Offer, heard: string, clauses: readonly Clause[], setting: Setting): Errand | null {
  const { language, timeZone, now } = setting;
  const { order: wanted } = errand;
  const isOther = clauses.some(({ kind, intent, chance }) =>
    kind === "order" ? intent !== wanted && chance >= SURE_ORDER : kind !== "answer" && chance >= SURE[kind],
  );
  // Asked for any words, somebody who gives the order again has not said them.
  const isAgain = clauses.some(({ intent, chance }) => intent === wanted && chance >= SURE.order);
  if (!options.length) return isOther || isAgain ? null : { ...errand, chosen: heard };
  const when = readWhen(heard, language, timeZone, now);
  if (isAboutTime({ errand }) && when.days.length + when.spans.length) {
    const times = options.map(({ id }) => id);
    const [chosen, ...others] = fitting(times, when, timeZone);
    // "Some time in the morning" takes none of them.
    const isOpen = when.days.length > 1 || when.spans.some(([from, to]) => from !== to);
    return chosen && !others.length && !isOpen ? { ...errand, chosen } : null;
  }
  const isYes = clauses.every(({ kind, intent }) => kind === "yes" || intent === wanted);
  const named = objectOf(heard, language) || heard;
  const chosen =
    oneMeant(named, options, ({ name }) => name) ??
    oneMeant(heard, options, ({ name }) => name) ??
    (isYes && options.length === 1 ? options[0] : undefined);
  return chosen ? { ...errand, chosen: chosen.id } : null;
}

/** They have said yes or no to what she asked whether it was meant. */
function settleDoubt(turn: Turn, doubt: Clause, isMeant: boolean, setting: Setting): void {
  const { state, say, use } = turn;
  const words = WORDS[setting.language];
  if (doubt.intent === "skip" && state.asked) {
    if (isMeant) use.push({ do: "leave out", key: state.asked });
    say.push(isMeant ? words.leftOut : words.staysOpen);
    goOn(state, setting);
  } else if (isMeant) follow(turn, [{ ...doubt, chance: 1 }], setting);
  else say.push(words.otherWords);
}

/** "No, I don't do the budget. I just do the ordering": what was read back falls, and what they do say stands in its place. */
function deniesReadBack({ state, say }: Turn, told: string, setting: Setting): boolean {
  const { language } = setting;
  if (state.answer && leavesOutAll(told)) {
    say.push(WORDS[language].staysOut);
    if (state.asked) goOn(state, setting);
    else state.answer = null;
    return true;
  }
  if (!state.answer || !isOfBefore(told) || !deniesWork(told, language)) return false;
  const right = sentencesIn(told).filter((sentence) => !deniesWork(sentence, language) && wordsIn(sentence).length > 2);
  if (right.length) wait(state, tidied(right.join(" "), language));
  else {
    say.push(WORDS[language].tellAgain);
    Object.assign(state, { answer: null, owed: "question" } satisfies Partial<State>);
  }
  return true;
}

/** "Wait, did I say 2016? It's 2017": what waits for a yes, or what was saved last and is spoken of. */
function putsRight(turn: Turn, told: string, setting: Setting): boolean {
  const { state } = turn;
  const { answer: waiting, previous } = state;
  const saved = questionOf(setting, previous)?.answer ?? "";
  const text = waiting ?? { text: saved, before: null };
  const right = altered(text, told, (part) => (part && corrects(part, told) ? putRight(part, told) : undefined));
  // Asked when, nobody says "a hundred".
  const isNoAnswer = asksWhen(questionOf(setting, state.asked)?.question ?? "") && !whenIn(told, setting.language);
  const isSpokenOf = waiting !== null || isNoAnswer || sharedStems(stemsOf(saved), stemsOf(told)) > 0;
  if (!right || !isSpokenOf || (waiting?.isDoubtful && !contradicts(waiting.text, told))) return false;
  if (!waiting) returnTo(state);
  wait(state, right);
  return true;
}

/** "Friday we finish at one, so two o'clock": a time is told by all of it. */
function withWholeTime(clauses: Clause[], told: string): Clause[] {
  const [order, ...others] = clauses.filter(({ kind }) => kind === "order");
  const isOfTime = ({ kind, intent, text }: Clause) =>
    kind === "answer" || kind === "yes" || ABOUT_TIME.has(intent) || (kind === "remark" && numbersIn(text).length > 0);
  if (!order || !clauses.every(isOfTime)) return clauses;
  return clauses.flatMap((clause) =>
    clause === order ? { ...clause, text: told } : clause.kind === "remark" || others.includes(clause) ? [] : clause,
  );
}
const ABOUT_TIME: ReadonlySet<string> = new Set(["book", "move", "times"]);

/** "Yes, near Leicester. Not Saturdays": what somebody looks for is told by all of it. */
function withWholeWish(clauses: Clause[], told: string, { language }: Setting): Clause[] {
  const wish = clauses.find(({ intent, chance }) => intent === "jobs" && chance >= SURE.remark);
  const isAlone = clauses.every(
    ({ kind, chance, text }) =>
      kind === "remark" || kind === "yes" || chance < SURE_ADDITION || wishesForWork(text, language, true),
  );
  return wish && isAlone ? [{ ...wish, text: told }] : clauses;
}

/** "So that's what, 2015?" guesses, and asks nothing. */
const GUESSED_FIGURE = /(?<=\d)\s*\?\s*$/;
const isOneSentence = (text: string) => sentencesIn(text).length === 1;

export function next(before: State, spoken: string, setting: Setting): Turn {
  const turn = follows(before, spoken, setting);
  const { answer: waiting } = turn.state;
  // Strong dialect can mean something else than she has made of it.
  if (waiting && waiting.text !== before.answer?.text && isStrongDialect(spoken, setting.language))
    turn.state.answer = { ...waiting, isDoubtful: true };
  return turn;
}

function follows(before: State, spoken: string, setting: Setting): Turn {
  const heard = inStandard(spoken, setting.language);
  const { doubt, offer, answer: waiting, owed } = before;
  const state: State = { ...before, doubt: null, offer: null, owed: null };
  const turn: Turn = { state, say: [], use: [] };
  // "Two six, no, two five eight" stays as it was said: a telephone number is typed by hand.
  const told = givesContact(heard)
    ? heard
    : withoutDisowned(plainly(heard, setting.language), setting.language).replace(GUESSED_FIGURE, ".");
  if (!told) {
    state.owed = comeBack(state, "answer");
    return turn;
  }
  const meant = inPlace(clausesOf(told, setting.language), heard, before, setting);
  const clauses = withWholeWish(withWholeTime(meant, told), told, setting);
  const [first] = clauses;
  const isReply = clauses.every((clause) => clause.kind === first?.kind && isClear(clause, setting));

  const isPutOff = offer !== null && isAboutTime(offer) && PUTS_OFF.test(heard);
  const isRefusal = first?.kind === "no" || first?.kind === "leave" || first?.intent === "cancel";
  if (isPutOff || (offer?.isOnCard && isReply && isRefusal)) {
    if (offer?.isOnCard) turn.use.push({ do: "withdraw" });
    else turn.say.push(ADVICE[setting.language].manner);
    Object.assign(state, { isUnconfirmed: false, owed: comeBack(state, "answer") } satisfies Partial<State>);
    return turn;
  }

  const isGoing = clauses.some(({ kind, chance }) => kind === "goodbye" && chance >= SURE.goodbye);
  if (before.isUnconfirmed && isGoing && !before.isLeaving) {
    turn.say.push(WORDS[setting.language].notConfirmed);
    Object.assign(state, { offer, isLeaving: true } satisfies Partial<State>);
    return turn;
  }

  const choice = offer && !isGoing && taken(offer, heard, clauses, setting);
  if (choice) {
    for (const errand of [choice, ...(offer.after ? [offer.after] : [])]) turn.use.push({ do: "errand", ...errand });
    state.owed = comeBack(state, "answer");
  } else if (
    offer &&
    isAboutTime(offer) &&
    namesTime(heard, setting) &&
    !clauses.some(({ kind }) => kind === "goodbye")
  )
    // Another time than those that she had named.
    turn.use.push({ do: "errand", ...offer.errand, said: heard, near: offer.options[0]?.id ?? "" });
  else if (before.isInDraft || !(deniesReadBack(turn, told, setting) || putsRight(turn, told, setting))) {
    if (doubt && isReply && (first?.kind === "yes" || first?.kind === "no"))
      settleDoubt(turn, doubt, first.kind === "yes", setting);
    // She was still busy with something else, so this yes is not about the answer.
    else if (owed && waiting && isReply && first?.kind === "yes") state.owed = "answer";
    else follow(turn, clauses, setting);
  }
  const isDated = asksWhen(questionOf(setting, state.asked)?.question ?? "");
  if (!waiting && state.answer && isOneSentence(told) && !isDated && isTurned(state.answer.text, told)) {
    turn.say.push(WORDS[setting.language].tellAgain);
    Object.assign(state, { answer: null, owed: "question" } satisfies Partial<State>);
  }
  state.isUnheard = false;
  const isSilent = !turn.say.length && !turn.use.length && !state.owed && !state.doubt;
  const isGreeted = clauses.some(({ intent }) => intent === "hello");
  if (isSilent) turn.say.push(WORDS[setting.language][isGreeted ? "hearsYou" : "takeYourTime"]);
  if (isSilent && isGreeted) state.owed = comeBack(state, "answer");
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
