// What is saved already can be put right: it is read back first, and changes on a yes.
import type { SavedVoiceAnswer } from "../contract/voice";
import { saysNo } from "../evidence/denial";
import { sharedStems, stemsOf } from "../text/words";
import { callsWrong, speaksOfTalk, withoutRemarks, withoutTalk } from "./about-the-talk";
import { asksHowMany, takesYesOrNo } from "./asking";
import { contrastsFigures, putsRight, withFigure } from "./corrections";
import { tellsDeedOf } from "./deeds";
import { ideasIn } from "./ideas";
import { type Intent, meaningOf } from "./intents";
import { tellingIn } from "./named";
import { numbersIn, withoutNumbers } from "./numbers";
import { SURE } from "./parts";
import { questionOf, readBack, type Setting, type State, type Turn } from "./state";
import { fits, namesFigureOf } from "./telling";
import { WORDS } from "./words";

/** These have a reply of their own. */
const OTHER_WISHES: ReadonlySet<Intent | null> = new Set<Intent>([
  ...(["save", "yes", "repeat", "next", "back", "goOn", "goodbye"] as const),
  ...(["mail", "privacy", "explain", "howLong", "write", "download"] as const),
]);

/** The one that they name with words of its own. */
function namedIn(said: string, saved: readonly SavedVoiceAnswer[]): SavedVoiceAnswer | undefined {
  const named = new Set(tellingIn(said));
  const shares = saved.map(({ question, answer }) => {
    const own = stemsOf(answer);
    // What the question says too is less telling.
    return 2 * sharedStems(named, own) + sharedStems(named, stemsOf(question));
  });
  const most = Math.max(...shares);
  return most > 1 && shares.filter((share) => share === most).length === 1 ? saved[shares.indexOf(most)] : undefined;
}

const isAboutElse = (said: string, question: string) => {
  const counted = stemsOf(withoutNumbers(said));
  return counted.size > 0 && !sharedStems(counted, stemsOf(question));
};

/** "The team is ten now, not eight": which one that puts right, and how it is then. */
function correctedBy(
  said: string,
  saved: readonly SavedVoiceAnswer[],
  latest: SavedVoiceAnswer | undefined,
  isOfTalk: boolean,
) {
  const right = saved.flatMap((one) => {
    const text = withFigure(one.answer, said, one.question);
    return text ? { one, text } : [];
  });
  const named = namedIn(
    said,
    right.map(({ one }) => one),
  );
  const [only, ...others] = right;
  // "Sorry, seven" is said of what was told last, or to somebody else.
  const isSure = !others.length && (isOfTalk || numbersIn(said).length > 1);
  return right.find(({ one }) => one === (named ?? latest)) ?? (isSure ? only : undefined);
}

/** "That thing about 3 people getting their ticket, it's 2": one saved figure is named, and one other. */
function figureRighted(said: string, saved: readonly SavedVoiceAnswer[], named: SavedVoiceAnswer | undefined) {
  const holds = ({ answer }: SavedVoiceAnswer, value: number) => numbersIn(answer).some((one) => one.value === value);
  const isSaved = (value: number) => saved.some((one) => holds(one, value));
  const values = [...new Set(numbersIn(said).map(({ value }) => value))];
  const [old, ...olds] = values.filter(isSaved);
  const [right, ...rights] = values.filter((value) => !isSaved(value));
  if (!named || old === undefined || right === undefined || olds.length || rights.length) return undefined;
  if (saved.some((one) => one !== named && holds(one, old))) return undefined;
  const text = withFigure(named.answer, `${right}, not ${old}`);
  return text ? { one: named, text } : undefined;
}

/** False when they speak of nothing that is saved. */
export function revise(turn: Turn, before: State, said: string, wish: Intent | null, setting: Setting): boolean {
  const { state, say } = turn;
  const { language } = setting;
  const saved = setting.saved.filter(({ answer }) => answer);
  const speaksOfIt = speaksOfTalk(said, language);
  const ideas = ideasIn(said);
  // "Did you save that?", of what was dropped.
  if (wish === "isSaved" && !before.isSaved) return false;
  if (!saved.length || OTHER_WISHES.has(wish)) return false;
  const latest = saved.find(({ key }) => key === (state.waiting?.key ?? before.latest));
  // "No, two", to a question that takes it, is its answer.
  const asked = questionOf(setting, before.expects === "answer" ? before.asked : null)?.question ?? "";
  const isAnswer = (takesYesOrNo(asked) || asksHowMany(asked)) && saysNo(said);
  // "With the trainees it's 3, not 4. One left after half a year."
  const withFigures = contrastsFigures(said) ? saved.filter(({ answer }) => namesFigureOf(answer, said)) : [];
  const named = namedIn(said, withFigures.length ? withFigures : saved);
  const isWrong = speaksOfIt || callsWrong(said) || ideas.includes("edits") || (putsRight(said) && !isAnswer);
  // "The prize was 2018" says nothing but another figure of what is saved.
  const isForAsked = fits(said, asked) && !isAboutElse(said, asked);
  const among = isWrong ? saved : named && !isForAsked ? [named] : [];
  const corrected =
    correctedBy(withoutTalk(said, language), among, latest, speaksOfIt) ??
    (speaksOfIt ? figureRighted(said, saved, named) : undefined);
  if (corrected) {
    readBack(turn, { key: corrected.one.key, text: corrected.text, saved: corrected.one.answer }, setting);
    return true;
  }

  const isMeant =
    named && (withFigures.includes(named) || callsWrong(said) || (wish === "change" && !ideas.includes("resume")));
  if (!speaksOfIt && wish !== "isSaved" && !isMeant) return false;
  // "That belongs to the question before. I also built the racks."
  const rest = speaksOfIt ? withoutRemarks(said, language) : "";
  if (rest && tellsDeedOf(rest, language) && meaningOf(rest, language).tells >= SURE) return false;
  // "That bit about a team of five, it was four": of which answer?
  const figures = wish === "isSaved" ? 0 : numbersIn(said).length;
  if (figures && (!named || (figures > 1 && !namesFigureOf(named.answer, said)))) {
    say.push(WORDS[language].sayAnew);
    state.expects = before.expects;
    return true;
  }
  const meant = named ?? latest ?? (speaksOfIt ? saved.at(-1) : undefined);
  if (!meant) return false;
  readBack(turn, { key: meant.key, text: meant.answer, saved: meant.answer }, setting);
  Object.assign(turn, { asks: false, state: { ...state, expects: "anew" } });
  say.push(WORDS[language].isSavedSo(meant.answer));
  return true;
}
