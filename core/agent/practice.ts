// Practising for an interview: she asks, listens and says what would make the answer stronger. Nothing is saved.
import { wordsIn } from "../evidence/words";
import { asideIn } from "./asides";
import { figuresIn } from "./figures";
import { minutesLeftOf, type Occasion, type Talk, type Talker } from "./talk";
import { means, plain } from "./understanding";
import { WORDS } from "./words";

const SHORT_ANSWER_WORDS = 20;

export function practice(occasion: Occasion): Talker {
  const { questions, language, agentName } = occasion;
  const words = WORDS[language];
  const minutesLeft = minutesLeftOf(occasion);
  let at = 0;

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
      if (means("goodbye", said, language)) {
        talk.say(words.goodbye);
        await talk.use("end_call", {});
        return;
      }
      const aside = asideIn(said, language);
      if (aside) {
        // Nothing of this conversation is kept.
        const own = { ...words, privacy: words.practice, explain: words.practiceExplain };
        const openQuestions = questions.length - at;
        talk.say(aside.answer(own, { question: {}, minutesLeft: minutesLeft(), openQuestions, isSaved: false }));
        if (aside.next === "ask again") ask(talk);
        return;
      }
      if (!means("repeat", said, language)) {
        const isMovingOn = means("later", said, language) || means("skip", said, language);
        if (!isMovingOn) talk.say(...remarks(text, questions[at]?.why));
        at += 1;
      }
      ask(talk);
    },
  };

  /** `claim` is what the person has approved to say here. */
  function remarks(answer: string, claim: string | undefined): string[] {
    const isShort = wordsIn(answer).length < SHORT_ANSWER_WORDS;
    if (!isShort && figuresIn(answer).length) return [words.practiceGood];
    return [isShort ? words.practiceShort : words.practiceFigure, ...(claim ? [words.practiceClaim(claim)] : [])];
  }
}
