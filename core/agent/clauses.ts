// "Yes save it, and can you show me my resume": several things in one breath, each judged alone.
import type { LanguageCode } from "../text/language";
import { wordsIn } from "../text/words";
import { asksHer } from "./asking";
import { chanceOf, isKnown, type Meaning, meaningOf } from "./intents";

export interface Clause extends Meaning {
  text: string;
  /** What joined it to the one before: "and". */
  joint?: string;
}

/** Several of them as they were said. */
export const inOneSentence = ([first, ...others]: readonly Clause[]): string =>
  [first?.text ?? "", ...others.map(({ joint = "", text }) => joint + text)].join(" ");

/** Where one thing can end and the next begin. */
const JOINTS: Readonly<Record<LanguageCode, RegExp>> = {
  en: /(?<=[.!?;,…–])\s+|(?<!(?:^|\s)(?:and|but|so))\s+(?=(?:and|but|then|so|because|sorry|no wait|oh)\s(?!(?:not|never)[.!]*$))/i,
  // No sentence ends in "in der 3. Klasse".
  de: /(?<=[.!?;,…–])(?<!(?<![\d.])\d\d?\.)\s+|(?<!(?:^|\s)(?:und|aber|oder|also))\s+(?=(?:und|aber|weil|entschuldigung|nein halt|ach)\s(?!(?:auch |noch |leider )*(?:nicht|nie|keine?n?)[.!]*$))/i,
  // A blank can stand anywhere in a Thai sentence; a particle closes one.
  th: /(?<=[.!?;,…–])(?:\s+|(?!\d))|(?<=ครับ|ค่ะ|คะ|จ้ะ|จ้า)\s+|\s+(?=แล้วก็|แต่|และช่วย|ช่วย|ขอ)|(?=แต่ว่า|และช่วย)/,
};
const LEADING =
  /^(?:(?:and|but|then|so(?! etwas| was)|or|also|next,?|und|aber|dann|danach|oder)\s+|แล้วก็|แต่ว่า|และ(?=ช่วย))+(?=\S)/i;

/** "So, I'm back", "right, where were we": a run-up agrees to nothing. */
const RUN_UP =
  /^(?:(?:so|also|well|now|oh|ah|na|ach|tja|puh|uff|phew|hm+|okay|ok|right|alright|which|gut|please|bitte)[\s,.!–-]*)+$/i;

/** "Perfect. Next, book a meeting": it only leads on. */
const THEN = /^(?:next|then|after that|dann|danach|als nächstes|แล้ว|ต่อไป)[\s,]*$/i;

/** Speech comes without commas: "hello Odalie can you hear me", "yes save it I have to go". */
const OPENING =
  /^((?:hi|hello|hey|good (?:morning|afternoon|evening)|hallo|guten (?:tag|morgen|abend))(?: (?:frau )?odalie| darling| love| dear)?)(?: (?:now|so|also))?\s+(?=(?:who|what|how|wer|was|wie|i|we|it|the|my|can|could|is|are|do|ich|wir|es|können|ist|sind|mein)\s)/i;

/** So sure must a piece be to stand alone; all others belong to what is beside them. */
const STANDS_ALONE = 0.65;
/** "I checked people in, carried bags": a piece of an answer sounds like many things. */
const LEAVES_AN_ANSWER = 0.8;

const PERHAPS_LEAVING = 0.2;
const SURE_OF_ALL = 0.45;
const SURELY_ANOTHER = 0.85;
const HARDLY_MORE = 0.95;
/** "I never finished school, will they mind": the whole of it tells more than its pieces, unless one of those is another wish. */
const isOneThing = (whole: Clause, pieces: readonly Clause[], language: LanguageCode): boolean =>
  (whole.kind === "remark" || whole.kind === "answer" || whole.kind === "goodbye") &&
  whole.intent !== "correction" &&
  // "I did a course, does that count": whoever asks wants no part of it saved.
  !(whole.kind === "answer" && pieces.length > 1 && pieces.some(({ text }) => asksHer(text, language))) &&
  // "Parcels for a bit. Do we need all that?"
  !(pieces.length > 1 && /[.!]$/.test(pieces.at(-2)?.text ?? "") && asksHer(pieces.at(-1)?.text ?? "", language)) &&
  whole.chance >= SURE_OF_ALL &&
  pieces.every(
    ({ kind, intent, chance }) =>
      chance < SURELY_ANOTHER ||
      ((kind === whole.kind || whole.chance >= HARDLY_MORE) && intent !== "private") ||
      intent === whole.intent,
  );

const SENTENCE_END = /(?<=[.!?…])(?<!(?<![\d.])\d\d?\.)\s+/;
const MOST_IN_AN_ITEM = 4;
const FEWEST_ITEMS = 3;
/** "Appointments, recalls, NHS forms" are no meeting, and nothing of such a list stands alone. */
export function isList(sentence: string, language: LanguageCode, mostInAnItem = MOST_IN_AN_ITEM): boolean {
  const items = sentence.split(/,\s+/);
  return (
    items.length >= FEWEST_ITEMS &&
    items.every((item) => wordsIn(item).length <= mostInAnItem && !isKnown(item, language))
  );
}
const LISTED = { intent: "answer", kind: "answer", chance: 0.7 } as const;
const piecesOf = (heard: string, language: LanguageCode): string[] =>
  heard
    .split(SENTENCE_END)
    .flatMap((sentence) => (isList(sentence, language) ? sentence : sentence.split(JOINTS[language])));

const POINTS_BACK = /^(?:das|den|die|dem|it|that|those|them|these)(?!\p{L})/iu;
/** "Measuring, yes, I do that myself": what a clause points at belongs to it. */
function withWhatIsMeant(clauses: readonly Clause[], language: LanguageCode): Clause[] {
  const whole: Clause[] = [];
  for (const clause of clauses) {
    const from = whole.findLastIndex(
      ({ text }) => text.endsWith(",") && wordsIn(text).length <= MOST_IN_AN_ITEM && !isKnown(text, language),
    );
    const isOpen = from >= 0 && whole.slice(from).every(({ text }) => text.endsWith(","));
    if (isOpen && clause.kind === "answer" && POINTS_BACK.test(clause.text)) {
      const text = [...whole.splice(from), clause].map((one) => one.text).join(" ");
      whole.push({ ...clause, text });
    } else whole.push(clause);
  }
  return whole;
}

const hasWords = (piece: string) => /[\p{L}\p{N}]/u.test(piece);

export function clausesOf(heard: string, language: LanguageCode): Clause[] {
  if (isKnown(heard, language)) return [{ ...meaningOf(heard, language), text: heard }];
  const whole = { ...meaningOf(heard, language), text: heard.replace(LEADING, "") };
  // "I need a resume, by tomorrow then" takes no leave.
  const pieces = piecesOf(heard.trim().replace(OPENING, "$1, "), language).filter(hasWords);
  const last = pieces.at(-1) ?? "";
  const isLeaving =
    chanceOf(heard, language, ["goodbye"]) >= PERHAPS_LEAVING ||
    (isKnown(last, language) && meaningOf(last, language).kind === "goodbye");
  const clauses: Clause[] = [];
  let isOpen = false;
  const isEmpty = (piece: string, at: number) => RUN_UP.test(piece) || (THEN.test(piece) && at < pieces.length - 1);
  for (const piece of pieces.length > 1 ? pieces.filter((one, at) => !isEmpty(one, at)) : pieces) {
    const told = meaningOf(piece.replace(LEADING, ""), language);
    const meaning = isList(piece, language) ? { ...told, ...LISTED } : told;
    const before = clauses.at(-1);
    const isAnswering: boolean = isOpen && before?.kind === "answer" && meaning.kind === "remark";
    const standsAlone: boolean =
      asksHer(piece.replace(LEADING, ""), language) ||
      (meaning.kind !== "answer" && meaning.chance >= (isAnswering ? LEAVES_AN_ANSWER : STANDS_ALONE));
    // "I'm on the desk at times. Phones, payments": the list says what is done there.
    const isOfBefore = isList(piece, language) && before?.kind === "remark" && !isKnown(before.text, language);
    if (before && isOfBefore && !asksHer(before.text, language))
      clauses.splice(-1, 1, { ...before, ...LISTED, text: `${before.text} ${piece}` });
    else if (before && isOpen && !standsAlone) before.text += ` ${piece}`;
    else clauses.push({ ...meaning, text: piece });
    isOpen = !standsAlone;
  }
  if (isOneThing(whole, clauses, language)) return [whole];
  const meant = isLeaving ? clauses : clauses.filter(({ kind }) => kind !== "goodbye");
  return withWhatIsMeant(meant.length ? meant : clauses, language).map(({ text, ...meaning }) => {
    const clause = text.replace(LEADING, "");
    const whole = meaningOf(clause, language);
    // "Seven. Eight if you count me": what began as an answer stays one.
    const isStillAnswer =
      meaning.kind === "answer" &&
      meaning.chance >= STANDS_ALONE &&
      (whole.kind === "remark" || isList(clause, language));
    return { ...(isStillAnswer ? meaning : whole), text: clause, joint: text.slice(0, text.length - clause.length) };
  });
}
