// What was saved as one answer is taken out as one: she shows all of it and asks first, and where it is not sure which one
// is meant she lists them. Whoever wants to keep a part says it again.
import type { SavedVoiceAnswer } from "../contract/voice";
import { YES } from "../evidence/denial";
import type { LanguageCode } from "../text/language";
import { wordsIn } from "../text/words";
import { callsWrong, ordersOut, speaksOfTalk } from "./about-the-talk";
import { ideasIn } from "./ideas";
import { meansAll, placeIn } from "./meant";
import { tellingIn, thoseNamed } from "./named";
import { numbersIn, withoutNumbers } from "./numbers";
import { HOLDS_BACK, replyIn } from "./parts";
import {
  isUnsaved,
  readBack,
  readEarlier,
  retell,
  type Setting,
  type State,
  type Turn,
  takesOut,
  type Waiting,
} from "./state";
import { WORDS } from "./words";

const MOST_LISTED = 5;
const MOST_WITHOUT_NAME = 6;

/** Newest first. */
const savedOnes = ({ saved }: Setting) => saved.toReversed().filter(({ answer }) => answer);

/** What they can mean: an answer that is saved, or a text that waits. */
type Told = SavedVoiceAnswer | Waiting;
const isSaved = (told: Told): told is SavedVoiceAnswer => "answer" in told;
const textOf = (told: Told) => (isSaved(told) ? told.answer : told.text);

/** The one whose words they use, and those that share some of them. */
function namedBy<One extends Told>(said: string, all: readonly One[]): { one?: One; some: One[] } {
  const some = thoseNamed(said, all, textOf);
  const [first, second] = some;
  const isSure = first && (!second || first.shared > 2 * second.shared);
  return { ...(isSure && { one: first.one }), some: some.map(({ one }) => one) };
}

const without = ({ key, answer }: SavedVoiceAnswer): Waiting => ({ key, text: "", saved: answer });

function askAbout(turn: Turn, one: SavedVoiceAnswer, setting: Setting): void {
  const { waiting } = turn.state;
  if (waiting?.key === one.key && takesOut(waiting)) retell(turn, waiting);
  else readBack(turn, without(one), setting);
}

function listThem(turn: Turn, listed: readonly SavedVoiceAnswer[], { language }: Setting): void {
  const names = listed.map(({ answer }, at) => `${at + 1}. ${answer}`);
  turn.say.push(WORDS[language].whichOut(names.join(" ")));
  if (turn.state.waiting && takesOut(turn.state.waiting)) turn.state.waiting = null;
  Object.assign(turn.state, { listed, expects: "choice", offer: null } satisfies Partial<State>);
  turn.asks = false;
}

const MOST_BESIDE_NUMBER = 2;
/** "2", "the second one", "ข้อ 2 ครับ", "2 and 3", "both". */
function numberedIn(said: string, listed: readonly SavedVoiceAnswer[]): SavedVoiceAnswer[] {
  if (meansAll(said)) return [...listed];
  const place = placeIn(said);
  const isBare = wordsIn(withoutNumbers(said)).length <= MOST_BESIDE_NUMBER;
  const places = place !== undefined ? [place] : isBare ? numbersIn(said).map(({ value }) => value - 1) : [];
  const those = places.map((at) => listed.at(at));
  return those.every((one) => one !== undefined) ? those : [];
}

/** They take one of those that she has listed, by its number or its words. */
export function takesListed(turn: Turn, { listed }: State, said: string, setting: Setting): boolean {
  const { is } = replyIn(said, setting.language);
  if (!listed.length || is === "no") return false;
  // Whoever says more tells something else.
  if (wordsIn(said).length > MOST_WITHOUT_NAME) return false;
  const numbered = numberedIn(said, listed);
  const named = numbered.length ? undefined : namedBy(said, listed).one;
  const [meant, ...others] = named ? [named] : numbered;
  if (meant) {
    askAbout(turn, meant, setting);
    turn.state.earlier = [...others.map(without), ...turn.state.earlier];
  }
  // "Yes": which one?
  else if (is) listThem(turn, listed, setting);
  else return false;
  return true;
}

/** "Yes, take it out", "delete it", and not "yes, and take out the rota". */
export function agreesToTakeOut({ expects, waiting }: State, said: string, setting: Setting): boolean {
  if (expects !== "yes" || !waiting || !takesOut(waiting) || HOLDS_BACK.test(said)) return false;
  const isShort = wordsIn(said).length <= MOST_WITHOUT_NAME;
  if (!ordersOut(said, setting.language) && !(YES.test(said) && isShort)) return false;
  const [nearest] = namedBy(said.replace(YES, ""), savedOnes(setting)).some;
  return nearest ? nearest.key === waiting.key : isShort;
}

/** "Delete the bit about the rota, Karen writes that": what else they say counts only where the order names nothing. */
const orderIn = (said: string, language: LanguageCode) =>
  said.split(/(?<=[.,;!?\u0e00-\u0e7f])\s/).find((clause) => ordersOut(clause, language)) ?? "";

/** False when they do not ask her to take out something that they have told her. */
export function takeOut(turn: Turn, before: State, said: string, setting: Setting): boolean {
  const { state, say } = turn;
  const { language } = setting;
  const isOfTalk = speaksOfTalk(said, language);
  // "Take my birthday off the CV."
  if (!ordersOut(said, language) || (ideasIn(said).includes("resume") && !isOfTalk)) return false;
  const saved = savedOnes(setting);
  const waiting = [state.waiting, ...state.earlier].filter(
    (one): one is Waiting => one !== null && one.saved === undefined && isUnsaved(one),
  );
  const all: Told[] = [...waiting, ...saved];
  const order = orderIn(said, language);
  const ordered = namedBy(order, all);
  const { one, some } = ordered.some.length ? ordered : namedBy(said, all);
  const isShort = wordsIn(order || said).length <= MOST_WITHOUT_NAME;
  // A story in which something is taken out speaks of none.
  if (!isOfTalk && !callsWrong(said) && !isShort && !some.length) return false;

  // "Take that out."
  const latest = saved.find(({ key }) => key === (state.waiting?.key ?? before.latest));
  const isBare = !tellingIn(order).length || (!some.length && replyIn(said, language).is === "no");
  const meant =
    one ?? (isBare && !some.length ? (waiting[0] ?? latest) : undefined) ?? (saved.length === 1 ? saved[0] : undefined);
  const named = some.filter(isSaved);
  const listed = named.length > 1 ? named : saved;
  if (meant && isSaved(meant)) askAbout(turn, meant, setting);
  else if (meant) {
    say.push(WORDS[language].dropped);
    if (meant === state.waiting) readEarlier(turn);
    else state.earlier = state.earlier.filter((other) => other !== meant);
  } else if (listed.length) listThem(turn, listed.slice(0, MOST_LISTED), setting);
  // Each that waits is asked about before it is saved.
  else say.push(waiting.length ? WORDS[language].leftUnsaved : WORDS[language].notKept);
  return true;
}
