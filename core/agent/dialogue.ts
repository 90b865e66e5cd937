// Odalie by rules: one open question at a time, saved only on a yes.

import type { AgendaItem } from "../contract/voice";
import { carryOutRequest, type Topic } from "./requests";
import { type Occasion, type Talk, type Talker, ToolRefusal } from "./talk";
import { means, plain, tidied } from "./understanding";
import { WORDS } from "./words";

/** Longer answers are not read out word by word. */
const READ_OUT_WORDS = 45;
const END_WORDS = 6;
/** An order is short; a long sentence that begins like one is part of an answer. */
const MOST_REQUEST_WORDS = 14;
const FEWEST_CORRECTING_WORDS = 3;

type Expecting = { what: "request" } | { what: "answer" } | { what: "yes"; answer: string };

export interface RuledTalker extends Talker {
  /** A language model has asked this question in her place, or none. */
  asked(key: string | null): void;
}

export function dialogue(occasion: Occasion): RuledTalker {
  const { language, agentName, questions } = occasion;
  const words = WORDS[language];
  let expecting: Expecting = { what: "request" };
  const topic: Topic = {};
  let current: AgendaItem | undefined;
  /** Those that were put off come again in the next call. */
  const putOff = new Set<string>();

  const nextQuestion = () => questions.find(({ key, done }) => !done && !putOff.has(key));

  function ask(talk: Talk, question: AgendaItem): void {
    current = question;
    expecting = { what: "answer" };
    talk.say(question.question);
  }

  function goOn(talk: Talk): void {
    const next = nextQuestion();
    if (next) ask(talk, next);
    else {
      current = undefined;
      expecting = { what: "request" };
      talk.say(words.lastOne);
    }
  }

  function readBack(talk: Talk, answer: string): void {
    expecting = { what: "yes", answer };
    const spoken = answer.split(" ");
    const isLong = spoken.length > READ_OUT_WORDS;
    const [start, end] = [spoken.slice(0, END_WORDS), spoken.slice(-END_WORDS)].map((part) => part.join(" "));
    talk.say(isLong ? words.wroteDown(start ?? "", end ?? "") : words.understood(answer));
  }

  async function save(talk: Talk, question: AgendaItem, answer: string): Promise<void> {
    expecting = { what: "answer" };
    await talk.use("save_answer", { key: question.key, answer });
    question.done = true;
    talk.say(words.saved);
    goOn(talk);
  }

  async function respond(text: string, talk: Talk): Promise<void> {
    const said = plain(text, language);
    const is = (sign: Parameters<typeof means>[0]) => means(sign, said, language);

    if (is("goodbye")) {
      talk.say(occasion.kind === "meeting" ? words.pressStop : words.goodbye);
      if (occasion.kind !== "meeting") await talk.use("end_call", {});
      return;
    }
    if (expecting.what === "yes" && current) {
      if (is("yes")) return save(talk, current, expecting.answer);
      if (is("repeat")) return readBack(talk, expecting.answer);
    }
    if (current) {
      if (is("repeat")) return ask(talk, current);
      if (is("later")) {
        putOff.add(current.key);
        talk.say(words.staysOpen);
        return goOn(talk);
      }
      if (is("skip")) {
        await talk.use("set_decision", { key: current.key, decision: "ignored" });
        current.done = true;
        talk.say(words.leftOut);
        return goOn(talk);
      }
    }
    const isShort = said.split(" ").length <= MOST_REQUEST_WORDS;
    if (isShort && (await carryOutRequest({ said, heard: text }, occasion, talk, topic))) return;

    if (current && expecting.what !== "request") return takeAnswer(text, said, talk, current);
    const next = nextQuestion();
    if (next && (is("resume") || is("yes"))) return ask(talk, next);
    talk.say(words.abilities);
  }

  function takeAnswer(text: string, said: string, talk: Talk, question: AgendaItem): void {
    const answer = answerIn(text, said);
    if (answer) readBack(talk, answer);
    else {
      talk.say(expecting.what === "yes" ? words.tellAgain : words.notCaught);
      ask(talk, question);
    }
  }

  /** What was read back may be added to, or put right: "No, it was forty people". */
  function answerIn(text: string, said: string): string {
    const answer = tidied(text);
    if (expecting.what !== "yes" || !answer) return answer;
    if (!means("no", said, language)) return `${expecting.answer} ${answer}`;
    const rest = tidied(text.replace(/^\P{L}*[\p{L}\p{M}]+[\s,.!]*/u, ""));
    return rest.split(" ").length >= FEWEST_CORRECTING_WORDS ? rest : "";
  }

  return {
    greet(talk) {
      const open = questions.filter(({ done }) => !done).length;
      talk.say(words.hello(agentName), open ? words.open(open) : words.nothingOpen);
      const next = nextQuestion();
      if (next) ask(talk, next);
      else talk.say(words.abilities);
    },
    async hear(text, talk) {
      try {
        await respond(text, talk);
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
