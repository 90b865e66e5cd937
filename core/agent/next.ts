// Odalie by rules. What she waits for comes first; then what she surely understands; of all else she says that she has not.

import { BUT, clausesOf, saysNo } from "../evidence/denial";
import { isThai } from "../text/thai";
import { wordsIn } from "../text/words";
import { callsWrong } from "./about-the-talk";
import { takesYesOrNo } from "./asking";
import { contrastsFigures, putsRight, withFigure } from "./corrections";
import { tellsDeedOf } from "./deeds";
import { inStandard } from "./dialect";
import { employerIn, file, spokenOf } from "./employer";
import { ideasIn } from "./ideas";
import { type Intent, isOrder, isRemark, type Likelier } from "./intents";
import { isLoneBye } from "./lone-bye";
import { placeIn } from "./meant";
import { numbersIn } from "./numbers";
import { taken } from "./offers";
import { BEYOND_DOUBT, HOLDS_BACK, replyIn, SURE, wishIn } from "./parts";
import { NEEDS_TIME, replyTo } from "./replies";
import { revise } from "./revising";
import {
  askAgain,
  askForItAnew,
  askNoThirdTime,
  type Expected,
  goOn,
  isUnsaved,
  openOnes,
  questionOf,
  readEarlier,
  retell,
  type Setting,
  type State,
  savedQuestionOf,
  type Turn,
  takesOut,
  type Waiting,
  WRITES,
} from "./state";
import { agreesToTakeOut, takeOut, takesListed } from "./taking-out";
import { NOTED } from "./talk";
import { addedToYes, fits, namesFigureOf, tell, tellMore } from "./telling";
import { WORDS } from "./words";

const begin = (before: State): Turn => ({
  state: { ...before, hasSpoken: true, expects: null, offer: null, listed: [], isLeaving: false },
  say: [],
  use: [],
  asks: false,
});

export function next(before: State, heard: string, setting: Setting): Turn {
  const turn = begin(before);
  const said = inStandard(heard, setting.language);
  turn.state.employer = spokenOf(said, before.employer, setting);
  hear(turn, before, said, setting);
  file(turn.state, before, setting);
  askNoThirdTime(turn, before, setting);
  return turn;
}

function hear(turn: Turn, before: State, said: string, setting: Setting): void {
  // "No, four", where she has asked whether to write the résumé.
  const isBeside = before.offer?.errand.order === "write" && putsRight(said);
  if (isBeside && revise(turn, before, said, null, setting)) return;
  const rest = settle(turn, before, said, setting);
  // Whoever takes nothing of a list goes on with what was asked.
  const expects = before.listed.length ? (before.asked ? "answer" : null) : before.expects;
  if (rest === said) follow(turn, { ...before, expects }, said, setting);
  // "Yes, save it, and show me my resume": what is unclear beside a yes needs no reply.
  else if (rest) {
    const { expects, offer } = turn.state;
    follow(turn, { ...before, expects, offer }, rest, setting, true);
  }
}

/** A choice, a yes or a no, where she waits for one. Gives what else was said. */
function settle(turn: Turn, before: State, said: string, setting: Setting): string {
  const { expects, offer, hasCard, isLeaving } = before;
  const { state, say, use } = turn;
  const words = WORDS[setting.language];
  if (expects !== "yes" && expects !== "choice") return said;
  const told = expects === "yes" && state.waiting && !takesOut(state.waiting) ? state.waiting : null;
  const right = told && withFigure(told.text, said, savedQuestionOf(setting, told.key));
  if (right) {
    // "Sorry, ninety."
    retell(turn, { ...told, text: right });
    return "";
  }
  if (expects === "yes" && rightsEarlier(turn, said, setting)) return "";
  const employer = told && !told.saved ? elsewhere(told, said, setting) : null;
  if (told && employer) {
    Object.assign(state, { employer, isNamed: true } satisfies Partial<State>);
    const canMove = told.key === NOTED || employerIn(savedQuestionOf(setting, told.key), setting) !== null;
    retell(turn, canMove ? { ...told, key: NOTED, employer } : told);
    // Its own words name the wrong one, or have to name the right one.
    if (!canMove || employerIn(told.text, setting)) askForItAnew(turn, setting);
    return "";
  }
  const isOut = agreesToTakeOut(before, said, setting);
  if (!isOut && (takeOut(turn, before, said, setting) || takesListed(turn, before, said, setting))) return "";
  const choice = offer && taken(offer, said, setting);
  if (choice) {
    use.push({ do: "errand", ...choice });
    return "";
  }
  const { is, rest } = replyToCard(before, said, setting);
  if (is === "no") {
    if (hasCard) withdraw(turn);
    // "No, we cut the cost by half."
    else if (expects === "yes" && rest && tell(turn, said, expects, setting)) return "";
    // "Oops no, 5 minutes", of 15 and 10: one of them is otherwise, and the rest stands.
    else if (state.waiting && !takesOut(state.waiting) && numbersIn(said).length) {
      askForItAnew(turn, setting);
      return "";
    } else say.push(expects === "choice" ? words.allRight : state.waiting?.saved ? words.staysSaved : words.dropped);
    if (expects !== "yes" || !readEarlier(turn)) askAgain(turn);
    return rest;
  }
  if (is !== "yes") return said;
  if (hasCard) {
    say.push(words.notConfirmed);
    return "";
  }
  if (expects === "yes" && holdsBack(rest)) {
    // "Yes, but it was only on Saturdays": that is no yes to what stands there.
    if (!tell(turn, rest, expects, setting)) askForItAnew(turn, setting);
    return "";
  }
  if (expects === "choice" && !isLeaving) {
    const [only, ...others] = offer?.options ?? [];
    if (!offer || !only || others.length) return said;
    use.push({ do: "errand", ...offer.errand, chosen: only.id });
    return "";
  }
  save(turn, setting);
  // What else they have told is read back before she goes.
  if (!isLeaving) return rest;
  if (state.waiting) state.isLeaving = true;
  else hangUp(turn);
  return "";
}

/** "No, that was at Wyebrook, not at Hollin's": the text stands, and belongs to another employer. */
function elsewhere({ employer }: Waiting, said: string, setting: Setting): string | null {
  const isBrief = wordsIn(said).length <= MOST_IN_A_REPLY + 2 && !numbersIn(said).length;
  if (!isBrief || tellsDeedOf(said, setting.language)) return null;
  const stated = clausesOf(said).filter((clause) => !HOLDS_BACK.test(clause.replace(BUT, "")));
  return employerIn(stated.join(" "), { employers: setting.employers.filter((one) => one !== employer) });
}

/** "150, not 250", where 250 was told before what waits now: that comes first, put right. */
function rightsEarlier(turn: Turn, said: string, setting: Setting): boolean {
  const { waiting, earlier } = turn.state;
  const one = earlier.find(({ text }) => namesFigureOf(text, said));
  const right = one && withFigure(one.text, said, savedQuestionOf(setting, one.key));
  const isUnclear = !right && putsRight(said) && !(waiting && namesFigureOf(waiting.text, said));
  if (!one || !(right || isUnclear)) return false;
  const others = earlier.filter((other) => other !== one);
  turn.state.earlier = waiting ? [waiting, ...others] : others;
  retell(turn, { ...one, text: right || one.text });
  if (!right) askForItAnew(turn, setting);
  return true;
}

function replyToCard(before: State, said: string, setting: Setting) {
  if (agreesToTakeOut(before, said, setting)) return { is: "yes", rest: "" };
  const reply = replyIn(said, setting.language);
  const rest = reply.is ? undefined : addedToYes(said);
  return rest ? { is: "yes", rest } : reply;
}

const holdsBack = (rest: string) => BUT.test(rest) || putsRight(rest);

function hangUp({ state, use }: Turn): void {
  use.push({ do: "hang up" });
  Object.assign(state, { expects: null, offer: null } satisfies Partial<State>);
}

/** The card of a meeting goes. */
function withdraw({ state, use }: Turn): void {
  use.push({ do: "withdraw" });
  state.hasCard = false;
}

/** What was read back: a text is saved, and nothing takes out what is. */
function save(turn: Turn, setting: Setting): void {
  const { state, use } = turn;
  if (!state.waiting) return;
  // It is read back before they agree to it after all.
  if (state.waiting.isWrong) {
    retell(turn, state.waiting);
    return;
  }
  const { key, text, saved, employer } = state.waiting;
  if (text !== saved) use.push(text ? { do: "save", key, answer: text, employer } : { do: "take out", key });
  state.isSaved = text !== "";
  const isAsked = key === state.asked;
  // It is not asked again in this call.
  if (!isAsked) state.passed = [...state.passed, key];
  if (readEarlier(turn)) {
    if (isAsked)
      Object.assign(state, { passed: [...state.passed, key], previous: key, asked: null } satisfies Partial<State>);
  } else if (isAsked || !(state.asked || state.hasOffered)) goOn(turn, setting);
  else askAgain(turn);
}

/** A plain yes or no to what she has read back, and what else was said; null for anything else. */
export function replied(before: State, heard: string, setting: Setting): { turn: Turn; rest: string } | null {
  const { waiting, expects } = before;
  if (expects !== "yes" || !waiting) return null;
  const said = inStandard(heard, setting.language);
  const { is, rest } = replyToCard(before, said, setting);
  if (!is || holdsBack(rest) || withFigure(waiting.text, said, savedQuestionOf(setting, waiting.key))) return null;
  const turn = begin(before);
  if (is === "yes") save(turn, setting);
  else readEarlier(turn);
  return { turn, rest };
}

/** By the press of a button. */
export function agreed(before: State, setting: Setting): Turn {
  const turn = begin(before);
  save(turn, setting);
  return turn;
}

/** What she waits for is likelier than usual. */
const LIKELIER: Readonly<Record<Expected, Likelier>> = {
  yes: { yes: 2, no: 2 },
  choice: { yes: 2, no: 2 },
  answer: { answer: 2 },
  anew: { answer: 2 },
};

/** People stay with a thing for a while. */
const OF_ONE_TOPIC: readonly (readonly Intent[])[] = [
  ["write", "show", "change", "missing"],
  ["jobs"],
  ["elsewhere", "message"],
  ["book", "move", "cancel", "meetings"],
];

/** "Are you free on Tuesday", "I'd like a meeting", and not "Tuesday at two, at the depot". */
const MEETS_HER =
  /(?<!\p{L})(?:(?:with|to|see|meet|ring|call|are) you|you (?:free|ring|call)|me|meetings?|appointment|termine?|mit (?:dir|ihnen)|(?:sind|haben|rufen) sie|bist du|sprechen|reden)(?!\p{L})|คุย|นัดหมาย|ว่าง/iu;
/** "With you", and neither "not with you" nor, in Thai, with Ms Noi. */
const WITH_HER =
  /(?<!\p{L}|(?:not?|nicht|nich|nid|ned|net|nöd|keinen termin) )(?:with you|mit (?:dir|ihnen))(?!\p{L}|\?)|(?<!ไม่ใช่(?:นัด)?|ไม่ได้นัด)กับคุณ(?=พรุ่งนี้|วัน|อีก|ได้|ตอน|\s|$)/iu;

/** What they surely want; null when that is not certain. */
function wishOf(said: string, before: State, setting: Setting, surely: number): Intent | null {
  const { asked, expects, offer, topic, hasSpoken } = before;
  const again = OF_ONE_TOPIC.find((intents) => topic && intents.includes(topic)) ?? [];
  const question = questionOf(setting, expects === "answer" ? asked : null)?.question ?? "";
  const likelier: Likelier = {
    ...Object.fromEntries(again.map((intent) => [intent, 2])),
    ...(expects && LIKELIER[expects]),
    ...(fits(said, question) && { answer: 10 }),
    ...(offer && { [offer.errand.order]: 4 }),
    ...(!hasSpoken && { hello: 6 }),
  };
  const { intent, chance, tells } = wishIn(said, setting.language, likelier);
  const ideas = ideasIn(said);
  const isBooking = intent === "book" || intent === "move";
  const isOfOthers =
    !WITH_HER.test(said) && (ideas.includes("others") || ideas.includes("note") || topic === "elsewhere");
  if (isBooking && isOfOthers) return "elsewhere";
  // An hour of a certain day is an appointment, and no deed.
  const namesHour = ideas.includes("day") && ideas.includes("clock");
  if (isBooking && !MEETS_HER.test(said)) return namesHour || !expects ? "elsewhere" : null;
  if (namesHour && tells < BEYOND_DOUBT && (intent === "answer" || chance < SURE)) return "elsewhere";
  // "We took it out and I rebuilt it": that changed no resume.
  if (intent === "change" && !ideas.includes("resume") && tellsDeedOf(said, setting.language)) return null;
  return chance >= surely ? intent : null;
}

/** People greet with "hi, my CV is on there now, a bit thin", and that asks for none. */
const ordersResume = (said: string, before: State, setting: Setting) =>
  (before.hasSpoken || !before.asked || wordsIn(said).length <= MOST_IN_A_REPLY) &&
  wishOf(said, before, setting, BEYOND_DOUBT) === "write";

/** The page answers these with a sentence; all others put something on the screen, and there the person is busy. */
const ANSWERED_AT_ONCE: ReadonlySet<Intent> = new Set<Intent>(["score", "meetings"]);

/** Whoever says more speaks of something else than what she waits for: a yes to that would be no yes to her. */
const MOST_IN_A_REPLY = 5;

/** She has named a saved answer. Whoever goes on leaves it as it is; true when there is nothing more to it. */
function leavesSaved(turn: Turn, wish: Intent | null, said: string, setting: Setting): boolean {
  const { state, say } = turn;
  if (!state.waiting || isUnsaved(state.waiting) || !wish || wish === "answer") return false;
  if (wish === "no" && callsWrong(said)) {
    askForItAnew(turn, setting);
    return true;
  }
  state.waiting = null;
  if (wish !== "yes" && wish !== "no") return false;
  say.push(WORDS[setting.language].staysSaved);
  askAgain(turn);
  return true;
}

function follow(turn: Turn, before: State, said: string, setting: Setting, isRest = false): void {
  const { state, say, use } = turn;
  const { language, minutesLeft } = setting;
  const words = WORDS[language];
  const { expects, hasCard } = before;
  const meant = isLoneBye(said) ? "goodbye" : wishOf(said, before, setting, isRest ? BEYOND_DOUBT : SURE);
  // "No, thirty. Twenty was the year I was ill": of the figures that wait, and no remark.
  const isCorrection = state.waiting !== null && numbersIn(said).length > 0 && (putsRight(said) || saysNo(said));
  const wish = isCorrection && meant && isRemark(meant) ? null : meant;

  state.topic = wish;
  if (!isRest && takeOut(turn, before, said, setting)) return;
  const isFree = !state.waiting || state.waiting.saved !== undefined;
  if (!isRest && isFree && revise(turn, before, said, wish, setting)) return;
  if (leavesSaved(turn, wish, said, setting)) return;
  if (wish === null || wish === "answer") {
    if (isRest) {
      if (!tellMore(turn, said, setting) && wordsIn(said).length > MOST_IN_A_REPLY)
        use.push({ do: "say", text: words.restNotCaught });
      return;
    }
    if (tell(turn, said, expects, setting)) return;
    // "No, nothing else comes to mind."
    if (!state.waiting && replyIn(said, language).is === "no") {
      TALKING.no(turn, before, said, setting);
      return;
    }
    // "Keith, six eggs, not four" puts something else right.
    const isOther = contrastsFigures(said) && !namesFigureOf(state.waiting?.text ?? "", said);
    // Something in it is otherwise, and it is not clear what. "Sorry, that was for my wife" is said of what came between.
    const isOtherwise = state.waiting?.isWrong || (putsRight(said) && expects) || numbersIn(said).length;
    if (state.waiting && !isOther && isOtherwise) {
      askForItAnew(turn, setting);
      return;
    }
    if (state.waiting && takesOut(state.waiting)) {
      say.push(words.notCaught);
      retell(turn, state.waiting);
      return;
    }
    const isShort = wordsIn(said).length <= MOST_IN_A_REPLY;
    const awaited = state.waiting && isShort ? "yes" : expects === "answer" || isShort ? expects : null;
    say.push(words.notCaught, words.canSay[awaited ?? (state.waiting ? "yes" : "nothing")]);
    Object.assign(state, {
      expects: awaited,
      offer: awaited === "choice" ? before.offer : null,
    } satisfies Partial<State>);
    turn.asks = awaited === "answer";
  } else if (wish === "save" && state.waiting) save(turn, setting);
  else if (wish === "change" && state.waiting && !ideasIn(said).includes("resume")) {
    // "Take that out", and not "leave out the first bit".
    const isAll =
      ideasIn(said).includes("removes") && placeIn(said) === undefined && wordsIn(said).length <= MOST_IN_A_REPLY;
    if (isAll) TALKING.no(turn, before, said, setting);
    else askForItAnew(turn, setting);
  } else if (wish === "write" && !ordersResume(said, before, setting)) {
    say.push(words.shallWrite);
    Object.assign(state, { expects: "choice", offer: WRITES, topic: null } satisfies Partial<State>);
  } else if (isOrder(wish)) {
    use.push({ do: "errand", order: wish, said });
    Object.assign(state, { expects: null, offer: null, latest: null } satisfies Partial<State>);
    turn.asks = false;
    if (ANSWERED_AT_ONCE.has(wish) && expects === "answer") askAgain(turn);
  } else if (isRemark(wish)) {
    // "It is with the foreman, not with you."
    if (wish === "elsewhere" && hasCard) withdraw(turn);
    const question = questionOf(setting, state.asked);
    const openQuestions = openOnes(setting, state).length;
    say.push(replyTo(wish, language, words, { question, minutesLeft, openQuestions, isSaved: state.isSaved }));
    Object.assign(state, { expects, offer: before.offer } satisfies Partial<State>);
    turn.asks = expects === "answer" && !NEEDS_TIME.includes(wish);
  } else TALKING[wish](turn, before, said, setting);
}

/** "Was it a job? Yes or no is enough." */
function takesIt(turn: Turn, said: string, setting: Setting): boolean {
  const question = questionOf(setting, turn.state.asked)?.question ?? "";
  return takesYesOrNo(question) && tell(turn, said, "answer", setting);
}

/** Whoever goes on leaves it unsaved. */
function dropWrong(turn: Turn, { language }: Setting): void {
  if (!turn.state.waiting?.isWrong) return;
  turn.say.push(WORDS[language].leftUnsaved);
  readEarlier(turn);
}

type Step = (turn: Turn, before: State, said: string, setting: Setting) => void;

/** Reads back what waits, or asks what is open. */
const repeat: Step = (turn, _, __, setting) => {
  turn.state.timesAsked = 0;
  if (turn.state.waiting) retell(turn, turn.state.waiting);
  else if (turn.state.asked) askAgain(turn);
  else goOn(turn, setting);
};

const TALKING: Readonly<Record<"yes" | "no" | "repeat" | "goOn" | "next" | "back" | "goodbye", Step>> = {
  repeat,
  goOn: repeat,
  /** To her question, or to nothing that she has asked: what waits is read back before it is saved. */
  yes(turn, before, said, setting) {
    const { waiting, asked } = turn.state;
    const isOfQuestion = before.expects === "answer" && takesYesOrNo(questionOf(setting, asked)?.question ?? "");
    // It is on the screen, whatever was said between.
    const isSure = waiting && !takesOut(waiting) && !before.hasCard;
    if (isSure && !isOfQuestion) return save(turn, setting);
    if (waiting || before.expects !== "answer") return repeat(turn, before, said, setting);
    if (takesIt(turn, said, setting)) return;
    turn.say.push(WORDS[setting.language].tellMore);
    askAgain(turn);
  },
  no(turn, before, said, setting) {
    const { state, say } = turn;
    const words = WORDS[setting.language];
    if (!state.waiting && before.expects === "answer") {
      if (takesIt(turn, said, setting)) return;
      say.push(words.staysOpen);
      return goOn(turn, setting);
    }
    say.push(state.waiting ? words.dropped : words.allRight);
    if (state.waiting && !readEarlier(turn)) askAgain(turn);
  },
  next(turn, _, __, setting) {
    dropWrong(turn, setting);
    if (turn.state.asked && !turn.say.length) turn.say.push(WORDS[setting.language].staysOpen);
    goOn(turn, setting);
  },
  back(turn) {
    const { state } = turn;
    const { asked, previous } = state;
    if (previous) {
      state.passed = state.passed.filter((key) => key !== previous && key !== asked);
      Object.assign(state, { asked: previous, previous: asked, timesAsked: 0 } satisfies Partial<State>);
    }
    askAgain(turn);
  },
  goodbye(turn, { hasCard, isLeaving, offer }, said, setting) {
    const { state, say } = turn;
    const words = WORDS[setting.language];
    dropWrong(turn, setting);
    // Nothing is taken out without a yes.
    if (state.waiting && takesOut(state.waiting)) say.push(words.staysSaved);
    while (state.waiting && takesOut(state.waiting)) readEarlier(turn);
    const hasUnsaved = state.waiting !== null && isUnsaved(state.waiting);
    if (isLeaving || !(hasCard || hasUnsaved || isLoneBye(said))) {
      if (hasUnsaved) say.push(words.leftUnsaved);
      return hangUp(turn);
    }
    state.isLeaving = true;
    if (hasCard) say.push(words.notConfirmed);
    else say.push(hasUnsaved ? words.leftUnsaved : words.shallEnd);
    Object.assign(state, { expects: hasUnsaved && !hasCard ? "yes" : "choice", offer } satisfies Partial<State>);
    turn.asks = state.expects === "yes";
  },
};

/** How she ends her turn, after all that was to be done. */
export function closing(state: State, setting: Setting): string[] {
  const words = WORDS[setting.language];
  switch (state.expects) {
    case "yes":
      return state.waiting ? [readBack(state.waiting, setting)] : [];
    case "choice": {
      const open = setting.questions.filter(({ done }) => !done).length;
      return [open ? words.open(open) : words.lastOne, words.shallWrite];
    }
    case "answer":
      return [questionOf(setting, state.asked)?.question ?? ""];
    default:
      return [];
  }
}

/** Longer answers are not read out word by word. They stand on the screen whole. */
const READ_OUT_WORDS = 45;
const END_WORDS = 6;
function readBack({ text, saved = "", employer = null }: Waiting, setting: Setting): string {
  const { language, employers } = setting;
  const words = WORDS[language];
  if (!text) return words.takeOut(saved);
  const spoken = text.split(" ");
  if (spoken.length <= READ_OUT_WORDS) {
    // Most of what people tell is of their latest job.
    const isNews = employer !== null && employer !== employers[0] && employer !== employerIn(text, setting);
    const sentence = /[\p{L}\p{N}]$/u.test(text) && !isThai(text) ? `${text}.` : text;
    return words.understood(sentence, isNews ? employer : "");
  }
  return words.wroteDown(spoken.slice(0, END_WORDS).join(" "), spoken.slice(-END_WORDS).join(" "));
}
