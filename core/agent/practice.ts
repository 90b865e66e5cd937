// Practising for an interview: she asks, listens and says what would make the answer stronger. Nothing is saved.
import { clamp } from "../clamp";
import { wordsIn } from "../text/words";
import { asideIn, asksHer } from "./asides";
import { figuresIn } from "./figures";
import { minutesLeftOf, type Occasion, type Talk, type Talker } from "./talk";
import { means, plain } from "./understanding";
import { WORDS } from "./words";

const SHORT_ANSWER_WORDS = 20;

export function practice(occasion: Occasion): Talker {
  const { questions, language, agentName } = occasion;
  const words = WORDS[language];
  const minutesLeft = minutesLeftOf(occasion);
  /** Nothing of this conversation is kept. */
  const own = { ...words, privacy: words.practice, explain: words.practiceExplain };
  let at = 0;
  let hasTried = false;

  function ask(talk: Talk): void {
    talk.say(questions[at]?.question ?? words.practiceOver);
  }

  return {
    greet(talk) {
      talk.say(words.hello(agentName), words.practice);
      ask(talk);
    },
    async hear(text, talk) {
      const said = plain(text, language);
      const is = (sign: Parameters<typeof means>[0]) => means(sign, said, language);
      const question = questions[at];
      const aside = asideIn(said, language);
      if (is("goodbye")) {
        talk.say(words.goodbye);
        await talk.use("end_call", {});
      } else if (aside) {
        const openQuestions = questions.length - at;
        talk.say(aside.answer(own, { question: {}, minutesLeft: minutesLeft(), openQuestions, isSaved: false }));
        if (aside.next === "ask again") ask(talk);
      } else if (is("repeat")) ask(talk);
      else if (is("before")) moveTo(at - 1, talk);
      else if (is("later") || is("skip")) moveTo(at + 1, talk);
      else if (!question) talk.say(words.allRight);
      else if (at === questions.length - 1) {
        // The last one asks what the person would ask.
        talk.say(words.practiceAsked);
        moveTo(at + 1, talk);
      } else if (asksHer(text, language)) {
        talk.say(words.notHere);
        ask(talk);
      } else remark(text, question.why, talk);
    },
  };

  function moveTo(question: number, talk: Talk): void {
    at = clamp(question, 0, questions.length);
    hasTried = false;
    ask(talk);
  }

  /** A short answer is worth a second try. */
  function remark(answer: string, claim: string | undefined, talk: Talk): void {
    const isShort = wordsIn(answer).length < SHORT_ANSWER_WORDS;
    if (!isShort && figuresIn(answer).length) talk.say(words.practiceGood);
    else talk.say(isShort ? words.practiceShort : words.practiceFigure, ...(claim ? [words.practiceClaim(claim)] : []));
    if (isShort && !hasTried) {
      hasTried = true;
      talk.say(words.practiceAgain);
    } else moveTo(at + 1, talk);
  }
}
