// Practising for an interview: she asks, listens and says what would make the answer stronger. Nothing is saved.
import { clamp } from "../clamp";
import { wordsIn } from "../text/words";
import { asksHer } from "./asking";
import { type Intent, isOrder, isRemark, meaningOf } from "./intents";
import { numbersIn } from "./numbers";
import { NEEDS_TIME, replyTo } from "./replies";
import { minutesLeftOf, type Occasion, type Talk, type Talker } from "./talk";
import { WORDS } from "./words";

const SHORT_ANSWER_WORDS = 20;
/** Whatever is less clear is an answer: nothing is saved here. */
const SURE = 0.6;

/**
 * Keeps its place in the closure, so each conversation needs a talker of its own. greet asks the
 * first question; after that hear either moves, replies and asks again, or hands the text to
 * remark as an answer.
 */
export function practice(occasion: Occasion): Talker {
  const { questions, language, agentName } = occasion;
  const words = WORDS[language];
  const minutesLeft = minutesLeftOf(occasion);
  /** Nothing of this conversation is kept. */
  const own = { ...words, privacy: words.practice, explain: words.practiceExplain };
  // Runs from 0 to questions.length. The upper end is no question but the state after the last
  // one, where ask says that the practice is over.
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
      const { intent, chance } = meaningOf(text, language);
      const question = questions[at];
      // Goodbye, back and next are tried before the check for an open question, so they still work
      // once the practice is over: "back" then returns to the last question.
      const is = (wanted: Intent) => chance > SURE && intent === wanted;
      if (is("goodbye")) {
        talk.say(words.goodbye);
        await talk.use("end_call", {});
      } else if (is("back")) moveTo(at - 1, talk);
      else if (is("next")) moveTo(at + 1, talk);
      else if (!question) talk.say(words.allRight);
      else if (at === questions.length - 1 && (asksHer(text, language) || !NEEDS_TIME.includes(intent))) {
        // The last one asks what the person would ask.
        talk.say(words.practiceAsked);
        moveTo(at + 1, talk);
      } else if ((chance > SURE || asksHer(text, language)) && intent !== "private" && intent !== "answer") {
        // Counts the open question too: at index 2 of six, four are left.
        const openQuestions = questions.length - at;
        const call = { question: {}, minutesLeft: minutesLeft(), openQuestions, isSaved: false };
        if (isRemark(intent)) talk.say(replyTo(intent, language, own, call));
        else if (isOrder(intent)) talk.say(words.notHere);
        // After a reply the question is repeated, unless the person needs time: then she stays
        // quiet.
        if (!NEEDS_TIME.includes(intent)) ask(talk);
      } else remark(text, question.why, talk);
    },
  };

  function moveTo(question: number, talk: Talk): void {
    // "Back" on the first question asks it again; "next" on the last leads to the end state.
    at = clamp(question, 0, questions.length);
    // The second try belongs to one question, so every move gives it back, even a return to an
    // earlier one.
    hasTried = false;
    ask(talk);
  }

  /** A short answer is worth a second try. */
  function remark(answer: string, claim: string | undefined, talk: Talk): void {
    // Nineteen words are short, twenty are not. Only a longer answer with a number in it is
    // praised.
    const isShort = wordsIn(answer).length < SHORT_ANSWER_WORDS;
    if (!isShort && numbersIn(answer).length) talk.say(words.practiceGood);
    else talk.say(isShort ? words.practiceShort : words.practiceFigure, ...(claim ? [words.practiceClaim(claim)] : []));
    // The first short answer keeps the question open; a second one moves on whatever its length,
    // so nobody gets stuck.
    if (isShort && !hasTried) {
      hasTried = true;
      talk.say(words.practiceAgain);
    } else moveTo(at + 1, talk);
  }
}
