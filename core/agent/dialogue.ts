// Holds a conversation by rules: keeps its state, says what follows from each sentence, and does it.
import { sharedStems, stemsOf } from "../text/words";
import { languageOfText } from "../text/written-language";
import type { Desk, Offer } from "./desk";
import { file, spokenOf } from "./employer";
import { carryOut } from "./errands";
import { isLoneBye } from "./lone-bye";
import { agreed, closing, next, replied } from "./next";
import { replyIn } from "./parts";
import { inOneBreath, isUnfinished } from "./pauses";
import {
  askNoThirdTime,
  BEGINNING,
  type Call,
  goOn,
  isUnsaved,
  retell,
  type Setting,
  type State,
  type Turn,
} from "./state";
import {
  keptUnder,
  minutesLeftOf,
  NOTED,
  type Occasion,
  type Talk,
  type Talker,
  ToolRefusal,
  titleOfNote,
} from "./talk";
import { WORDS } from "./words";

/** What a language model says that she now asks, and would save or take out. */
interface Asking {
  /** Of a question or a saved answer; null when it is about none. */
  key: string | null;
  readBack: string;
  takesOut: boolean;
}

interface RuledTalker extends Talker {
  /**
   * What was read back is saved on a yes and dropped on a no, whoever holds the conversation. Gives what else was said;
   * null when it was no such reply.
   */
  settle(text: string, talk: Talk): Promise<string | null>;
  /** Asks what is open. */
  ask(talk: Talk): void;
  /** Whether it is a goodbye that the rules answer: a lone "bye", or the reply to "Shall we end here?" */
  isParting(text: string): boolean;
  /** Whether it is a yes to what is on the screen, though something else was said since. */
  isLateYes(text: string): boolean;
  /** Reads back once more what is on the screen and not saved. */
  readAgain(talk: Talk): Promise<void>;
  /** A language model has spoken in her place. What it would save is shown and read back here. */
  asked(asking: Asking, talk: Talk): void;
  /** What is on the screen and not saved; "" when nothing is. */
  unsaved(): string;
}

export function dialogue(occasion: Occasion): RuledTalker {
  const { language, agentName, questions, saved, employers, kind, timeZone, now } = occasion;
  const words = WORDS[language];
  const minutesLeft = minutesLeftOf(occasion);
  const setting = (): Setting => ({
    language,
    questions,
    saved,
    employers,
    kind,
    timeZone,
    now: now(),
    minutesLeft: minutesLeft(),
  });
  const sought: Desk["sought"] = { work: "", hours: "", place: "" };
  const news: Desk["news"] = { isSince: false };
  const refused = new Set<string>();
  let state: State = { ...BEGINNING };
  let heard = 0;
  /** How it stood before a language model was asked: when it fails, the rules hear the same sentence. */
  let held: State | null = null;
  /** What she has heard last, and how it stood before that. */
  let latest = { before: state, heard: "", hasUsed: true, isPaused: false };

  /** What the page says to her alone is in English. */
  const whyNot = ({ message }: ToolRefusal) =>
    words.didNotWork(language === "en" || languageOfText(message) === language ? message : "");

  const offer = (named: Offer | null) => {
    // A card can be settled while she waits for something else.
    if (named || state.offer?.isOnCard) state = { ...state, offer: named, expects: named && "choice" };
    if (!named || named.isOnCard) state = { ...state, hasCard: named !== null };
  };

  const questionOf = (key: string, employer?: string | null) =>
    [...questions, ...saved].find((one) => one.key === key)?.question ?? titleOfNote(words.aboutWork, employer);

  /** "" when it was taken out. */
  function keep(key: string, answer: string, employer?: string | null): void {
    Object.assign(questions.find((question) => question.key === key) ?? {}, { done: answer !== "", answer });
    const kept = {
      key: keptUnder(key, answer),
      question: questionOf(key, employer),
      answer,
      decision: "provided",
    } as const;
    const at = saved.findIndex((one) => one.key === kept.key);
    saved.splice(at < 0 ? saved.length : at, 1, ...(answer ? [kept] : []));
    state.latest = answer ? kept.key : null;
    news.isSince = true;
  }

  /** What she has read back stands on the screen until it is saved or taken back. */
  function show(talk: Talk): void {
    const { waiting, listed } = state;
    const choices = listed.map(({ answer }) => answer);
    if (choices.length) talk.show({ question: "", answer: "", choices });
    else if (waiting?.text) {
      const question = questionOf(waiting.key, waiting.employer);
      talk.show({ question, answer: waiting.text, ...(!isUnsaved(waiting) && { isSaved: true }) });
    } else talk.show(null);
  }

  const unsaved = () => (state.waiting && isUnsaved(state.waiting) ? state.waiting.text : "");

  async function save(talk: Talk, { key, answer, employer }: Extract<Call, { do: "save" }>): Promise<void> {
    try {
      await talk.use("save_answer", { key, answer, ...(key === NOTED && employer && { employer }) });
      keep(key, answer, employer);
      talk.say(words.saved);
    } catch (failure) {
      if (!(failure instanceof ToolRefusal)) throw failure;
      state.isSaved = false;
      if (!questions.some((question) => question.key === key)) return talk.say(words.notSaved);
      if (refused.has(key)) return talk.say(words.notSavedAgain);
      refused.add(key);
      // She asks it once more.
      const passed = state.passed.filter((one) => one !== key);
      state = { ...state, passed, asked: key, offer: null, expects: "answer" };
      talk.say(failure.needsAnswer ? words.notSaved : whyNot(failure));
    }
  }

  async function carry(talk: Talk, call: Call): Promise<void> {
    switch (call.do) {
      case "save":
        return save(talk, call);
      case "take out":
        await talk.use("set_decision", { key: call.key, decision: "ignored" });
        keep(call.key, "");
        return talk.say(words.takenOut);
      case "say":
        return talk.say(call.text);
      case "hang up":
        talk.say(kind === "meeting" ? words.pressStop : words.goodbye);
        if (kind !== "meeting") await talk.use("end_call", {});
        return;
      case "withdraw":
        await talk.use("propose_odalie_meeting_action", { action: "withdraw" });
        talk.say(words.noChange);
        return;
      case "errand":
        return carryOut(call, { ...talk, occasion, words, sought, news, offer });
    }
  }

  async function perform(turn: Turn, listener: Talk): Promise<void> {
    const said = new Set<string>();
    // Two wishes can have one answer.
    const isNew = (sentence: string) => !said.has(sentence) && said.add(sentence);
    const talk: Talk = {
      say: (...sentences) => listener.say(...sentences.filter(isNew)),
      show: (waiting) => listener.show(waiting),
      use: (tool, args) => listener.use(tool, args),
    };
    const nth = ++heard;
    state = turn.state;
    // What is agreed to stands there until it is saved.
    if ((state.waiting || state.listed.length) && !turn.use.some((call) => call.do === "save")) show(talk);
    talk.say(...turn.say);
    for (const call of turn.use)
      await carry(talk, call).catch((failure) => {
        if (!(failure instanceof ToolRefusal)) throw failure;
        talk.say(whyNot(failure));
      });
    // Something else may be said meanwhile: then that is what she answers last.
    if (nth !== heard) return;
    show(talk);
    if (turn.asks) talk.say(...closing(state, setting()));
    if (turn.asks && state.expects === "choice") state = { ...state, hasOffered: true };
  }

  return {
    greet(talk) {
      const open = questions.filter(({ done }) => !done).length;
      talk.say(words.hello(agentName), open ? words.open(open) : words.nothingOpen);
      if (!open) return talk.say(words.abilities);
      const turn: Turn = { state: { ...state }, say: [], use: [], asks: false };
      goOn(turn, setting());
      askNoThirdTime(turn, state, setting());
      state = turn.state;
      talk.say(...closing(state, setting()));
    },
    async hear(text, talk, goesOn) {
      state = held ?? state;
      held = null;
      // Nobody has heard her answer, or they had paused in mid-sentence: then both are one, unless something was done on the first.
      const isOne = (goesOn || latest.isPaused) && !latest.hasUsed;
      const before = isOne ? latest.before : state;
      const whole = isOne ? inOneBreath([latest.heard, text], language) : text;
      const turn = next(before, whole, setting());
      const isTold = turn.state.waiting !== null && turn.state.waiting !== before.waiting;
      latest = {
        before,
        heard: whole,
        hasUsed: turn.use.length > 0,
        isPaused: goesOn !== undefined && isTold && isUnfinished(whole, language),
      };
      if (latest.isPaused) return talk.say(words.goOn);
      await perform(turn, talk);
    },
    async write(answer, isAgreed, talk) {
      if (!state.waiting) return;
      const { isWrong: _, ...waiting } = state.waiting;
      const before = state;
      state = { ...state, waiting: { ...waiting, text: answer } };
      file(state, before, setting());
      if (isAgreed) await perform(agreed(state, setting()), talk);
    },
    async settle(text, talk) {
      const reply = replied(state, text, setting());
      held = reply ? null : state;
      // Until it is shown again, no yes is meant for it.
      if (!reply) state = { ...state, expects: null };
      else await perform({ ...reply.turn, asks: false }, talk);
      // The next question was not asked yet, and nothing else read back.
      if (reply?.rest || state.waiting) state = { ...state, expects: null };
      state = { ...state, employer: spokenOf(text, state.employer, setting()) };
      return reply?.rest ?? null;
    },
    ask: (talk) => talk.say(...closing(state, setting())),
    isParting: (text) => state.isLeaving || isLoneBye(text),
    isLateYes(text) {
      const { is, rest } = replyIn(text, language);
      return unsaved() !== "" && state.expects === null && is === "yes" && !rest;
    },
    async readAgain(talk) {
      const turn: Turn = { state: { ...state }, say: [], use: [], asks: false };
      if (state.waiting) retell(turn, state.waiting);
      await perform(turn, talk);
    },
    asked({ key: named, readBack, takesOut }, talk) {
      held = null;
      // A new sentence takes the place of no saved answer that says something else.
      const old = stemsOf(saved.find((one) => one.key === named)?.answer ?? "");
      const isOther = readBack !== "" && !takesOut && sharedStems(old, stemsOf(readBack)) * 2 < old.size;
      const key = isOther ? null : named;
      const isOpen = questions.some((question) => question.key === key && !question.done);
      const before = saved.find((one) => one.key === key)?.answer;
      const isNew = readBack !== "" || takesOut;
      const left = isNew ? unsaved() : "";
      if (left && !sharedStems(stemsOf(left), stemsOf(readBack))) talk.say(words.leftUnsaved);
      const waiting = isNew
        ? {
            key: key ?? NOTED,
            text: takesOut ? "" : readBack,
            ...(before && { saved: before }),
          }
        : state.waiting;
      const expects = isNew ? "yes" : isOpen ? "answer" : null;
      const earlier = state;
      state = { ...state, asked: isOpen ? key : state.asked, waiting, offer: null, expects };
      file(state, earlier, setting());
      show(talk);
      if (isNew) talk.say(...closing(state, setting()));
    },
    unsaved,
  };
}
