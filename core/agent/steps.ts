// What she does with each kind of thing that is said to her.
import { wordsIn } from "../text/words";
import { isOfAdvert } from "./advert";
import { asksHer } from "./asking";
import type { Clause } from "./clauses";
import { isOrder, isRemark, type Kind, objectOf } from "./intents";
import { asksForMoreJobs, pointsAtOne, wishesForWork } from "./job-wish";
import { answer } from "./new-answer";
import { putRight } from "./put-right";
import { NEEDS_TIME, replyTo } from "./replies";
import { questionOf, type Setting, type State } from "./state";
import { NOTED } from "./talk";
import { altered, comeBack, goOn, openOnes, returnTo, type Step, sharesWords, type Turn, wait } from "./turn";
import { changesContact } from "./wishes";
import { WORDS } from "./words";

/**
 * Settles one thing per yes, the most pressing first: a contested answer, then a waiting one, then
 * the open question, then whatever is still open. Saving is only queued in `use` here, under
 * `NOTED` for a note or when no question is open, else under the key of the question.
 */
const agree: Step = ({ state, say, use }, _, setting) => {
  const { answer, asked } = state;
  if (answer?.isContested) {
    // This yes only lifts the doubt and saves nothing: the answer is owed once more, and it takes
    // another yes to save it. A new object is needed because `agreed` copies the state shallowly,
    // so this `answer` still belongs to `before`.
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
  // A copy, so that `before` stays as it was while `agree` writes into the turn.
  const turn: Turn = { state: { ...before, doubt: null, offer: null, owed: null }, say: [], use: [] };
  agree(turn, AGREEMENT, setting);
  return turn;
}
/**
 * `agree` does not read its clause; this one only fills the parameter.
 */
const AGREEMENT: Clause = { text: "", intent: "yes", kind: "yes", chance: 1, own: 1, rival: "no" };

const refuse: Step = ({ state, say }, { text }, setting) => {
  const words = WORDS[setting.language];
  // One sentence can refuse and correct at once. If a corrected text comes out, it waits in place
  // of the old one; otherwise the version before it comes back, and only without either is the
  // answer dropped.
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
  // A waiting answer comes first: the question is neither left nor doubted until that is settled.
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
    // The first goodbye ends here without hanging up. `isLeaving` lets the next one through, which
    // hangs up even though the answer is still unsaved.
    Object.assign(state, { isLeaving: true, owed: "yes or no" } satisfies Partial<State>);
    return;
  }
  if (state.answer) say.push(words.leftUnsaved);
  use.push({ do: "hang up" });
  state.owed = null;
};

const goBack: Step = ({ state }) => {
  if (state.previous) returnTo(state);
  state.owed = "question";
};

const reply: Step = ({ state, say, use }, { intent, text }, setting) => {
  const { language, minutesLeft } = setting;
  // What is already owed is kept; a remark only fills the gap.
  state.owed ??= comeBack(state, READS_AGAIN.has(intent) ? "answer" : "yes or no");
  // Those that were put off come again now.
  if (intent === "goOn" && !state.asked) {
    state.passed = [];
    goOn(state, setting);
  }
  if (intent === "jobs") {
    const isMore = asksForMoreJobs(text) || wishesForWork(text, language, true);
    // With `isAtJobs` set, a further remark on jobs means the advert at hand, unless it asks for
    // more or wishes for work. The flag is set only after this choice, or the first request would
    // already count as one about an advert.
    const isOfOne = isOfAdvert(text, language) || (!isMore && (state.isAtJobs || pointsAtOne(text)));
    use.push({ do: "errand", order: isOfOne ? "advert" : "jobs", said: text });
    state.isAtJobs = true;
  }
  if (!isRemark(intent) || intent === "jobs") return;
  // Questions that were put off count too, since only `done` takes one out.
  const openQuestions = setting.questions.filter(({ done }) => !done).length;
  const question = questionOf(setting, state.asked);
  const call = { question, minutesLeft, openQuestions, isSaved: state.isSaved };
  // "What does that mean, if nobody books I get nothing?" is not about what she has asked.
  const isOfHers = question
    ? wordsIn(text).length <= MOST_OF_HERS || sharesWords(question.question, text)
    : state.answer !== null;
  const isOfNothing = intent === "offTopic" || (intent === "explain" && !isOfHers);
  // A request for a deed gets the usual reply instead of "not known".
  const isUnknown = isOfNothing && asksHer(text, language) && !ASKS_A_DEED.test(text);
  say.push(isUnknown ? WORDS[language].notKnown : replyTo(intent, language, WORDS[language], call));
  if (NEEDS_TIME.includes(intent)) state.owed = null;
  if ((intent === "begin" || intent === "hello") && !question) state.owed = "more";
};

/**
 * Up to eight words are taken to be about her open question; from nine on they must share words
 * with it.
 */
const MOST_OF_HERS = 8;
/** "Can you order a pizza." */
const ASKS_A_DEED =
  /(?<!\p{L})(?:(?:can|could|will|would) (?:you|i|we)|(?:können|könnten|würden) sie|(?:kannst|könntest) du|kann ich)(?!\p{L})|ช่วย|ได้ไหม/iu;
const READS_AGAIN: ReadonlySet<string> = new Set(["repeat", "isSaved", "goOn", "doubt"]);

const order: Step = ({ state, say, use }, { intent, text }, { language }) => {
  // Rewording is held back only for an answer just read back. In the draft, or when a contact
  // detail or an object is named, the order goes out as an errand.
  if (!isOrder(intent)) return;
  // "Can you make that sound better", of what was read back.
  if (state.answer && !state.isInDraft && REWORDS.has(intent) && !changesContact(text) && !objectOf(text, language)) {
    say.push(WORDS[language].wordedLater);
    state.owed = "answer";
    return;
  }
  use.push({ do: "errand", order: intent, said: text });
  // Set before the next line reads it; `agree` also uses it to tell praise of a draft from a yes
  // to the question.
  state.isInDraft = DRAFT_ORDERS.has(intent);
  // Whoever works on the draft is not asked anew after every change.
  state.owed = state.isInDraft && !state.answer ? null : comeBack(state, "answer");
};
const REWORDS: ReadonlySet<string> = new Set("shorter stronger plainer fix reword edit".split(" "));
/**
 * Split at any run of blanks because the list wraps: at single spaces, "read" would keep its line
 * break and never match.
 */
const DRAFT_ORDERS: ReadonlySet<string> = new Set(
  `show showDraft write undo redo original shorter stronger plainer fix reword compose remove replace edit design spacing read
   download saveDraft`.split(/\s+/),
);

/**
 * The `Record` over `Kind` makes the compiler reject a kind that has no step.
 */
export const STEPS: Readonly<Record<Kind, Step>> = {
  answer,
  yes: agree,
  no: refuse,
  leave,
  before: goBack,
  goodbye: sayGoodbye,
  remark: reply,
  order,
};
