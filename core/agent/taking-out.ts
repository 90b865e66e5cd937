// What is saved is taken out by the sentence: she names the one that is meant and asks, and where that is not sure she
// lists them.
import { YES } from "../evidence/denial";
import type { LanguageCode } from "../text/language";
import { jottedSentencesIn, wordsIn } from "../text/words";
import { callsWrong, ordersOut, speaksOfTalk, withoutOrders } from "./about-the-talk";
import { ideasIn } from "./ideas";
import { meansAll, placeIn } from "./meant";
import { tellingIn, thoseNamed } from "./named";
import { numbersIn, withoutNumbers } from "./numbers";
import { HOLDS_BACK, replyIn } from "./parts";
import { type Piece, readBack, readEarlier, retell, type Setting, type State, type Turn, type Waiting } from "./state";
import { WORDS } from "./words";

const MOST_LISTED = 5;
const MOST_WITHOUT_NAME = 6;

/** Thai sets a blank between clauses, and no full stop. */
const piecesIn = (text: string, language: LanguageCode) =>
  language === "th" ? text.split(/(?<=[\u0e00-\u0e7f]) (?=[\u0e00-\u0e7f])/) : jottedSentencesIn(text);

/** Newest first. */
const savedPieces = ({ saved, language }: Setting): Piece[] =>
  saved.toReversed().flatMap(({ key, answer }) => {
    const sentences = answer ? piecesIn(answer, language) : [];
    const without = (at: number) => sentences.filter((_, other) => other !== at).join(" ");
    return sentences.map((sentence, at) => ({ key, sentence, saved: answer, rest: without(at) }));
  });

/** Several sentences of one answer go together. */
function joined(pieces: readonly Piece[], language: LanguageCode): Piece[] {
  const keys = new Set(pieces.map(({ key }) => key));
  return [...keys].flatMap((key) => {
    const own = pieces.filter((piece) => piece.key === key);
    const [first, ...others] = own;
    if (!first || !others.length) return own;
    const isOut = (sentence: string) => own.some((piece) => piece.sentence === sentence);
    const all = piecesIn(first.saved, language);
    const rest = all.filter((sentence) => !isOut(sentence)).join(" ");
    return { ...first, sentence: all.filter(isOut).join(" "), rest };
  });
}

/** What they can mean: a sentence that is saved, or a text that waits. */
type Told = Piece | Waiting;
const textOf = (told: Told) => ("sentence" in told ? told.sentence : told.text);

interface Named<One> {
  one?: One;
  some: One[];
  /** "Take that out." */
  isNone: boolean;
}

/** The one whose words they use, and those that share some of them. */
function namedBy<One extends Told>(said: string, all: readonly One[]): Named<One> {
  const some = thoseNamed(said, all, textOf);
  const [first, second] = some;
  const isSure = first && (!second || first.shared > 2 * second.shared);
  return { ...(isSure && { one: first.one }), some: some.map(({ one }) => one), isNone: !tellingIn(said).length };
}

const without = ({ key, sentence, saved, rest }: Piece): Waiting => ({ key, text: rest, saved, out: sentence });

function askAbout(turn: Turn, piece: Piece, setting: Setting): void {
  const waiting = without(piece);
  const { key, out: sentence } = waiting;
  const { waiting: before } = turn.state;
  if (before?.key === key && before.out === sentence) retell(turn, waiting);
  else readBack(turn, waiting, setting);
}

function listThem(turn: Turn, listed: readonly Piece[], { language }: Setting): void {
  const names = listed.map(({ sentence }, at) => `${at + 1}. ${sentence}`);
  turn.say.push(WORDS[language].whichOut(names.join(" ")));
  Object.assign(turn.state, { listed, expects: "choice", offer: null } satisfies Partial<State>);
  turn.asks = false;
}

const MOST_BESIDE_NUMBER = 2;
/** "2", "the second one", "ข้อ 2 ครับ", "2 and 3", "both". */
function numberedIn(said: string, listed: readonly Piece[]): Piece[] {
  if (meansAll(said)) return [...listed];
  const place = placeIn(said);
  const isBare = wordsIn(withoutNumbers(said)).length <= MOST_BESIDE_NUMBER;
  const places = place !== undefined ? [place] : isBare ? numbersIn(said).map(({ value }) => value - 1) : [];
  const pieces = places.map((at) => listed.at(at));
  return pieces.every((piece) => piece !== undefined) ? pieces : [];
}

/** They take one of those that she has listed, by its number or its words. */
export function takesListed(turn: Turn, { listed }: State, said: string, setting: Setting): boolean {
  const { is } = replyIn(said, setting.language);
  if (!listed.length || is === "no") return false;
  // Whoever says more tells something else.
  if (wordsIn(said).length > MOST_WITHOUT_NAME) return false;
  const numbered = numberedIn(said, listed);
  const named = numbered.length ? undefined : namedBy(said, listed).one;
  const [meant, ...others] = joined(named ? [named] : numbered, setting.language);
  if (meant) {
    askAbout(turn, meant, setting);
    turn.state.earlier = [...others.map(without), ...turn.state.earlier];
  }
  // "Yes": which one?
  else if (is) listThem(turn, listed, setting);
  else return false;
  return true;
}

/** "No, all of it", where she has asked about one sentence of an answer. */
export function takesWhole(turn: Turn, { expects, waiting }: State, said: string): boolean {
  const { out, saved } = waiting ?? {};
  const [first = ""] = jottedSentencesIn(said);
  if (expects !== "yes" || !waiting?.text || !out || !saved) return false;
  if (!meansAll(first) || wordsIn(first).length > MOST_WITHOUT_NAME) return false;
  retell(turn, { ...waiting, text: "", out: saved });
  return true;
}

/** "Yes, take it out", "delete it", and not "yes, and take out the rota". */
export function agreesToTakeOut({ expects, waiting }: State, said: string, setting: Setting): boolean {
  const { language } = setting;
  const out = waiting?.out;
  if (expects !== "yes" || out === undefined || !ordersOut(said, language) || HOLDS_BACK.test(said)) return false;
  const { some, isNone } = namedBy(withoutOrders(said.replace(YES, ""), language), savedPieces(setting));
  const [nearest] = some;
  if (nearest) return out.includes(nearest.sentence);
  return isNone || YES.test(said) || replyIn(said, language).is === "yes";
}

/** False when they do not ask her to take out something that they have told her. */
export function takeOut(turn: Turn, before: State, said: string, setting: Setting): boolean {
  const { state, say } = turn;
  const { language } = setting;
  const isOfTalk = speaksOfTalk(said, language);
  // "Take my birthday off the CV."
  if (!ordersOut(said, language) || (ideasIn(said).includes("resume") && !isOfTalk)) return false;
  const pieces = savedPieces(setting);
  const waiting = [state.waiting, ...state.earlier].filter((one): one is Waiting => one !== null && !one.saved);
  const all: Told[] = [...waiting, ...pieces];
  // "Delete the bit about the rota, Karen writes that": what else they say counts only where the order names nothing.
  const order = said.split(/(?<=[.,;!?\u0e00-\u0e7f])\s/).find((clause) => ordersOut(clause, language)) ?? "";
  const ordered = namedBy(withoutOrders(order, language), all);
  const { one, some, isNone } = ordered.some.length ? ordered : namedBy(withoutOrders(said, language), all);
  const isShort = wordsIn(order || said).length <= MOST_WITHOUT_NAME;
  // A story in which something is taken out speaks of none.
  if (!isOfTalk && !callsWrong(said) && !isShort && !some.length) return false;

  // "Take that out."
  const latest = pieces.find(({ key }) => key === (state.waiting?.key ?? before.latest));
  const whole = latest && { ...latest, sentence: latest.saved, rest: "" };
  const isBare = isNone || (!some.length && replyIn(said, language).is === "no");
  const meant = one ?? (isBare ? (waiting[0] ?? whole) : undefined) ?? (pieces.length === 1 ? pieces[0] : undefined);
  const isSaved = (told: Told): told is Piece => "sentence" in told;
  const listed = some.filter(isSaved).length > 1 ? some.filter(isSaved) : pieces;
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
