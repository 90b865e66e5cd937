// Holds a conversation by rules: keeps its state, says what follows from each sentence, and does it.
import { languageOfText } from "../text/written-language";
import type { Desk, Offer } from "./desk";
import { carryOut } from "./errands";
import { agreed, closing, next } from "./next";
import { inOneBreath, isUnfinished } from "./pauses";
import { BEGINNING, type Call, goOn, type Setting, type State, type Turn } from "./state";
import { minutesLeftOf, NOTED, type Occasion, type Talk, type Talker, ToolRefusal } from "./talk";
import { WORDS } from "./words";

interface RuledTalker extends Talker {
  /** A language model has asked this question in her place, or none, and perhaps read back what it will save on a yes. */
  asked(key: string | null, readBack: string, talk: Talk): void;
}

export function dialogue(occasion: Occasion): RuledTalker {
  const { language, agentName, questions, kind, timeZone, now } = occasion;
  const words = WORDS[language];
  const minutesLeft = minutesLeftOf(occasion);
  const setting = (): Setting => ({ language, questions, kind, timeZone, now: now(), minutesLeft: minutesLeft() });
  const sought: Desk["sought"] = { work: "", hours: "", place: "" };
  const refused = new Set<string>();
  let state: State = { ...BEGINNING };
  let heard = 0;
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

  const settle = (key: string, outcome: { answer?: string }) =>
    Object.assign(questions.find((question) => question.key === key) ?? {}, { done: true, ...outcome });

  /** What she has read back stands on the screen until it is saved or taken back. */
  function show(talk: Talk): void {
    const { waiting } = state;
    const question = questions.find(({ key }) => key === waiting?.key)?.question ?? words.aboutWork;
    talk.show(waiting && { question, answer: waiting.text });
  }

  async function save(talk: Talk, { key, answer }: Extract<Call, { do: "save" }>): Promise<void> {
    try {
      await talk.use("save_answer", { key, answer });
      settle(key, { answer });
      talk.say(words.saved);
    } catch (failure) {
      if (!(failure instanceof ToolRefusal)) throw failure;
      state.isSaved = false;
      if (key === NOTED) return talk.say(words.notSaved);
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
      case "hang up":
        talk.say(kind === "meeting" ? words.pressStop : words.goodbye);
        if (kind !== "meeting") await talk.use("end_call", {});
        return;
      case "withdraw":
        await talk.use("propose_odalie_meeting_action", { action: "withdraw" });
        talk.say(words.noChange);
        return;
      case "errand":
        return carryOut(call, { ...talk, occasion, words, sought, offer });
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
    // What was saved stands there until it is.
    if (state.waiting) show(talk);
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
  }

  return {
    greet(talk) {
      const open = questions.filter(({ done }) => !done).length;
      talk.say(words.hello(agentName), open ? words.open(open) : words.nothingOpen);
      if (!open) return talk.say(words.abilities);
      const turn: Turn = { state: { ...state }, say: [], use: [], asks: false };
      goOn(turn, setting());
      state = turn.state;
      talk.say(...closing(state, setting()));
    },
    async hear(text, talk, goesOn) {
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
        isPaused: isTold && isUnfinished(whole, language),
      };
      if (latest.isPaused) return talk.say(words.goOn);
      await perform(turn, talk);
    },
    async write(answer, isAgreed, talk) {
      if (!state.waiting) return;
      state = { ...state, waiting: { ...state.waiting, text: answer } };
      if (isAgreed) await perform(agreed(state, setting()), talk);
    },
    asked(asked, readBack, talk) {
      const isKnown = questions.some(({ key }) => key === asked);
      const waiting = asked && isKnown && readBack ? { key: asked, text: readBack } : null;
      const expects = waiting ? "yes" : isKnown ? "answer" : null;
      state = { ...state, asked: isKnown ? asked : null, waiting, offer: null, expects };
      show(talk);
    },
  };
}
