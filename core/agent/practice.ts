// Practising for an interview: she asks, listens and says what would make the answer stronger. Nothing is saved.
import type { Occasion, Talk, Talker } from "./talk";
import { means, plain } from "./understanding";
import { WORDS } from "./words";

const SHORT_ANSWER_WORDS = 20;

export function practice({ questions, language, agentName }: Occasion): Talker {
  const words = WORDS[language];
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
    const segments = new Intl.Segmenter(language, { granularity: "word" }).segment(answer);
    const isShort = [...segments].filter(({ isWordLike }) => isWordLike).length < SHORT_ANSWER_WORDS;
    if (!isShort && FIGURE.test(answer)) return [words.practiceGood];
    return [isShort ? words.practiceShort : words.practiceFigure, ...(claim ? [words.practiceClaim(claim)] : [])];
  }
}

/** Speech recognition writes small numbers as words. */
const FIGURE =
  /\d|\b(?:two|three|four|five|six|seven|eight|nine|ten|twelve|twenty|thirty|forty|fifty|hundred|thousand|million|half|twice|percent|zwei|drei|vier|fünf|sechs|sieben|acht|neun|zehn|zwölf|zwanzig|dreißig|hundert|tausend|hälfte|doppelt|prozent)\b/i;
