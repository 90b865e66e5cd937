// Odalie by rules: one open question at a time, saved only on a yes.

import type { AgendaItem } from "../contract/voice";
import { saysNothing } from "../evidence/topics";
import { wordsIn } from "../text/words";
import { asideIn, asksHer, isUnfinished, takesYesOrNo } from "./asides";
import type { Topic } from "./errands";
import { carryOutRequest } from "./requests";
import { agreesFirst, smallTalk } from "./small-talk";
import { amended, putsRight, repaired } from "./spoken-answer";
import { minutesLeftOf, type Occasion, type Talk, type Talker, ToolRefusal } from "./talk";
import { means, plain, tidied } from "./understanding";
import { WORDS } from "./words";

/** Longer answers are not read out word by word. */
const READ_OUT_WORDS = 45;
const END_WORDS = 6;
/** Some minutes of talking. She names the words at which it ends. */
const LONGEST_ANSWER = 3_000;
/** "I can't say exactly, but …" */
const TELLS_MORE = /(?:^| )(?:but|aber) |แต่/;
/** An order is short; a long sentence that begins like one is part of an answer. */
const MOST_REQUEST_WORDS = 14;

/**
 * `begun` is what was said of an answer before the person paused in the middle of it; `before` the answer without what
 * was added to it last, which may have been meant for somebody else in the room.
 */
type Expecting =
  { what: "request" } | { what: "answer"; begun?: string } | { what: "yes"; answer: string; before?: string };

interface RuledTalker extends Talker {
  /** A language model has asked this question in her place, or none. */
  asked(key: string | null): void;
}

export function dialogue(occasion: Occasion): RuledTalker {
  const { language, agentName, questions } = occasion;
  const words = WORDS[language];
  const minutesLeft = minutesLeftOf(occasion);
  let expecting: Expecting = { what: "request" };
  const topic: Topic = {};
  let current: AgendaItem | undefined;
  let previous: AgendaItem | undefined;
  /** The person has asked for something else meanwhile: a "yes" is not about what she had read back. */
  let isAside = false;
  /** The latest answer. */
  let isSaved = false;
  let hasListedAbilities = false;
  let lastWords: string[] = [words.abilities];
  /** Those that were put off come again in the next call. */
  const putOff = new Set<string>();
  const refused = new Set<string>();

  const nextQuestion = () => questions.find(({ key, done }) => !done && !putOff.has(key));

  function ask(talk: Talk, question: AgendaItem): void {
    current = question;
    isAside = false;
    expecting = { what: "answer" };
    talk.say(question.question);
  }

  function goOn(talk: Talk): void {
    previous = current;
    const next = nextQuestion();
    if (next) ask(talk, next);
    else {
      current = undefined;
      expecting = { what: "request" };
      talk.say(words.lastOne, ...(questions.some(({ answer }) => answer) ? [words.rewriteNow] : []));
    }
  }

  function leaveOpen(talk: Talk, question: AgendaItem, sentence = words.staysOpen): void {
    putOff.add(question.key);
    talk.say(sentence);
    goOn(talk);
  }

  function readBack(talk: Talk, whole: string, before?: string): void {
    const answer = whole.slice(0, LONGEST_ANSWER);
    isAside = isSaved = false;
    expecting = { what: "yes", answer, ...(before && { before }) };
    const spoken = answer.split(" ");
    const isLong = spoken.length > READ_OUT_WORDS;
    const [start, end] = [spoken.slice(0, END_WORDS), spoken.slice(-END_WORDS)].map((part) => part.join(" "));
    talk.say(isLong ? words.wroteDown(start ?? "", end ?? "") : words.understood(answer));
  }

  /** Back to what she had asked. What she had read back is told whole again after something else was done. */
  function askAgain(talk: Talk, isWhole = isAside): void {
    if (expecting.what !== "yes") {
      if (current) ask(talk, current);
    } else if (isWhole) readBack(talk, expecting.answer, expecting.before);
    else talk.say(words.yesOrNo);
  }

  async function save(talk: Talk, question: AgendaItem, answer: string): Promise<void> {
    expecting = { what: "answer" };
    try {
      await talk.use("save_answer", { key: question.key, answer });
    } catch (failure) {
      if (!(failure instanceof ToolRefusal)) throw failure;
      if (refused.has(question.key)) return leaveOpen(talk, question, words.notSavedAgain);
      refused.add(question.key);
      return talk.say(failure.needsAnswer ? words.notSaved : words.didNotWork(failure.message));
    }
    Object.assign(question, { done: true, answer });
    isSaved = true;
    talk.say(words.saved);
    goOn(talk);
  }

  async function sayGoodbye(talk: Talk): Promise<void> {
    if (expecting.what === "yes") talk.say(words.leftUnsaved);
    talk.say(occasion.kind === "meeting" ? words.pressStop : words.goodbye);
    if (occasion.kind !== "meeting") await talk.use("end_call", {});
  }

  async function respond(text: string, talk: Talk): Promise<void> {
    const said = plain(text, language);
    const is = (sign: Parameters<typeof means>[0]) => means(sign, said, language);
    const remark = smallTalk(text, language);

    const isYes = is("yes") || remark === "yes";
    const isAgreed = !isAside && (isYes || agreesFirst(text, language));
    if (expecting.what === "yes" && current && isAgreed) return save(talk, current, expecting.answer);
    if (is("goodbye")) return sayGoodbye(talk);
    if (is("before") && previous) return ask(talk, previous);
    if (current) {
      if (is("repeat")) return askAgain(talk, true);
      if (is("later")) return leaveOpen(talk, current);
      if (is("skip")) {
        await talk.use("set_decision", { key: current.key, decision: "ignored" });
        current.done = true;
        talk.say(words.leftOut);
        return goOn(talk);
      }
    }
    // "Hold on, it was twenty."
    const isCorrection = expecting.what === "yes" && putsRight(text);
    if (!isCorrection && answerAside(said, talk)) return;
    const isShort = wordsIn(said).length <= MOST_REQUEST_WORDS;
    if (isShort && (await carryOutRequest({ said, heard: text }, occasion, talk, topic))) {
      isAside = true;
      return;
    }
    if (is("thanks") && !isAside) talk.say(words.welcome);
    if (current && (is("thanks") || is("resume") || (isAside && isYes))) return askAgain(talk);
    if (current && remark && takeRemark(remark, talk, current)) return;

    const isAnswer = current && expecting.what !== "request" && !(isShort && asksHer(text, language));
    if (current && isAnswer) return takeAnswer(text, said, talk, current);
    if (current) {
      talk.say(words.notHere);
      return askAgain(talk);
    }
    if (is("resume")) putOff.clear();
    const next = nextQuestion();
    if (next && (is("resume") || is("yes"))) return ask(talk, next);
    if (is("thanks")) return;
    if (is("repeat")) return talk.say(...lastWords);
    if (is("resume")) return talk.say(words.nothingOpen);
    if (is("no")) return talk.say(words.allRight);
    if (hasListedAbilities) return talk.say(words.notHere, words.forExample);
    hasListedAbilities = true;
    talk.say(words.abilities);
  }

  function answerAside(said: string, talk: Talk): boolean {
    const aside = asideIn(said, language);
    if (!aside) return false;
    const openQuestions = questions.filter(({ done }) => !done).length;
    talk.say(aside.answer(words, { question: current, minutesLeft: minutesLeft(), openQuestions, isSaved }));
    if (aside.next === "ask again") askAgain(talk);
    if (aside.next === "start again" && current) expecting = { what: "answer" };
    return true;
  }

  /** What was said tells nothing of the person's work, so it is no part of an answer; false where it is one. */
  function takeRemark(remark: "yes" | "no" | "neither", talk: Talk, question: AgendaItem): boolean {
    if (expecting.what === "yes") {
      if (remark === "no") takeBack(talk, question, expecting.before);
      else askAgain(talk);
      return true;
    }
    const isBegun = expecting.what === "answer" && expecting.begun;
    if (isBegun || (remark !== "neither" && takesYesOrNo(question.question, language))) return false;
    if (remark === "yes") talk.say(words.tellMore);
    else if (remark === "no") leaveOpen(talk, question);
    else askAnew(talk, question, words.fewWords);
    return true;
  }

  /** What was added last, or the whole answer. */
  function takeBack(talk: Talk, question: AgendaItem, before: string | undefined): void {
    if (before) readBack(talk, before);
    else askAnew(talk, question, words.tellAgain);
  }

  function askAnew(talk: Talk, question: AgendaItem, sentence: string): void {
    talk.say(sentence);
    ask(talk, question);
  }

  function takeAnswer(text: string, said: string, talk: Talk, question: AgendaItem): void {
    if (expecting.what === "yes") {
      const { answer: understood, before } = expecting;
      const answer = amended(understood, text, language);
      if (answer) readBack(talk, answer, answer.startsWith(understood) ? understood : undefined);
      else takeBack(talk, question, before);
      return;
    }
    const begun = expecting.what === "answer" && expecting.begun;
    const whole = begun ? `${begun} ${text}` : text;
    const answer = tidied(repaired(whole), language);
    const isWhole = begun || takesYesOrNo(question.question, language);
    if (!answer) askAnew(talk, question, words.notCaught);
    else if (isUnfinished(text, language)) {
      expecting = { what: "answer", begun: whole };
      talk.say(words.goOn);
    } else if (!isWhole && saysNothing(answer) && !TELLS_MORE.test(said)) leaveOpen(talk, question);
    else readBack(talk, answer);
  }

  return {
    greet(talk) {
      const open = questions.filter(({ done }) => !done).length;
      talk.say(words.hello(agentName), open ? words.open(open) : words.nothingOpen);
      const next = nextQuestion();
      if (next) ask(talk, next);
      else talk.say(words.abilities);
    },
    async hear(text, given) {
      const spoken: string[] = [];
      const talk: Talk = {
        ...given,
        say(...sentences) {
          spoken.push(...sentences);
          given.say(...sentences);
        },
      };
      try {
        await respond(text, talk);
        lastWords = spoken;
      } catch (failure) {
        if (!(failure instanceof ToolRefusal)) throw failure;
        talk.say(words.didNotWork(failure.message));
      }
    },
    asked(asked) {
      current = questions.find(({ key }) => key === asked);
      expecting = { what: current ? "answer" : "request" };
    },
  };
}
