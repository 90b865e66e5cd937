// An honest wording says things in other words, and a false one says more things. So each new word stands in the place of one
// that has gone from the same piece of the original, and a new piece in the place of a whole one. What is in no such place was
// added. No list of synonyms is needed for that, nor one of all that could be made up.
import { isSmallWord } from "../../../text/words";
import { NUMBER_WORDS } from "../number-words";
import { DAYS, UNITS_OF_TIME } from "./times";
import { type Known, knownFrom, wordsOf } from "./words";

const WORD = /[\p{L}\p{M}\d][\p{L}\p{M}\d'’-]*/gu;
const PIECE_END =
  /,(?!\d)|(?<=\p{L}{4}|\d)\.(?= |$)|[;:!?()•\n]|[–—](?!\d)|(?<!-) (?:and|or|und|oder|sowie|but|aber|so|while|when|because|damit|dass|sodass|wenn|weil) /gu;

export interface Said {
  word: string;
  before: string;
  after: string;
}

/** How a language tells its words apart. */
export interface Reading {
  isTold(word: string, known: Known): boolean;
  isDeed(said: Said): boolean;
  /** A word that any work has, and that names nothing: "carried out", "Durchführung". It adds nothing, and may be replaced. */
  isEmpty(word: string): boolean;
  /** A word that only says what kind of thing an own one is: "Instagram account", "Retourenquote". */
  isClass(said: Said, known: Known): boolean;
}

const AUXILIARY =
  /^(?:ha(?:s|d|ve|ving)|g[eo]t(?:ting)?|go(?:ing)?|went|be(?:ing|en)?|sure|also|really|just|lots?|always|there|up|down|out|off|hab(?:en?|e)|hatten?|gehabt|worden|wurden?|immer|auch|noch|dann|da|so)$/i;
const isAuxiliary = (word: string) => AUXILIARY.test(word.replace(/n?['’]\p{L}*$/u, ""));

const isTime = (word: string) =>
  UNITS_OF_TIME.some(([, held]) => held.test(word)) || DAYS.flat().includes(word.toLowerCase().replace(/s$/, ""));

function piecesOf(text: string, isDeed: Reading["isDeed"], isEmpty: Reading["isEmpty"]): Said[][] {
  const ends = [...text.matchAll(PIECE_END)].map(({ index }) => index);
  const pieces: Said[][] = Array.from({ length: ends.length + 1 }, () => []);
  for (const { 0: word, index } of text.matchAll(WORD)) {
    const isTelling =
      !/^(?:\d|.$)/u.test(word) &&
      !isSmallWord(word) &&
      !isEmpty(word) &&
      !NUMBER_WORDS.has(word.toLowerCase()) &&
      !isTime(word);
    const said = { word, before: text.slice(0, index), after: text.slice(index + word.length) };
    if (isTelling) pieces[ends.filter((end) => end < index).length]?.push(said);
  }
  // "Packed and shipped orders": both deeds are done to the orders.
  return pieces.flatMap((piece, at) => {
    const next = pieces[at + 1];
    const [deed, ...others] = piece;
    if (!next || next.length < 2 || !deed || others.length || !isDeed(deed)) return piece.length ? [piece] : [];
    next.unshift(deed);
    return [];
  });
}

const SHORTEST_HELD = 5;
/** "Fremdfirmen" speaks of "Firmen". */
const holdsOne = (word: string, { text }: Known) =>
  wordsOf(text).some((own) => own.length >= SHORTEST_HELD && word.toLowerCase().includes(own));

/**
 * The words of a text that stand in the place of none of its original's. `isPart`: it tells only some of them, so a
 * piece that it leaves out makes room for nothing.
 */
export function surplusIn(text: string, own: readonly string[], reading: Reading, isPart = false): string[] {
  const { isTold, isDeed, isEmpty, isClass } = reading;
  const [known, kept] = [knownFrom(own), knownFrom([text])];
  const isGone = ({ word }: Said) => !isTold(word, kept);
  const originals = piecesOf(own.join("\n"), isDeed, isAuxiliary).map((piece) => ({
    words: knownFrom([piece.map(({ word }) => word).join(" ")]),
    deeds: piece.filter(isDeed).length,
    gone: piece.filter(isGone).length,
    goneDeeds: piece.filter((said) => isDeed(said) && isGone(said)).length,
    isGone: !isPart && piece.every((said) => isGone(said) || isEmpty(said.word)),
  }));
  const isReworded = originals.some(({ gone, goneDeeds }) => gone > goneDeeds);
  const pieces = piecesOf(text, isDeed, isEmpty).map((piece) => {
    const near = originals.filter(({ words }) =>
      piece.some(({ word }) => isTold(word, words) || words.hasKin(word) || holdsOne(word, words)),
    );
    const added = piece.filter(({ word }) => !isTold(word, known));
    return { near, added, ownDeeds: piece.filter((said) => !added.includes(said) && isDeed(said)).length };
  });

  const open = pieces.flatMap(({ near, added, ownDeeds }) => {
    // A deed stands for a deed, and "hull survey" may become "carried out the hull survey".
    let deeds = Math.max(1, ...near.map((one) => one.deeds)) - ownDeeds;
    return added.filter((said) => {
      if (!near.length || isClass(said, known)) return false;
      if (isDeed(said) && deeds-- > 0) {
        const told = near.find(({ goneDeeds }) => goneDeeds > 0);
        if (told) {
          told.goneDeeds--;
          told.gone--;
        }
        return false;
      }
      const place = near.find(({ gone }) => gone > 0);
      if (place) place.gone--;
      return !place;
    });
  });
  for (const { near, added } of pieces) {
    if (near.length) continue;
    const place = originals.find(({ isGone, gone }) => isGone && gone > 0);
    if (!place) open.push(...added);
    else place.gone = Math.max(0, place.gone - added.length);
  }
  const left = originals.reduce((sum, { isGone, gone }) => sum + (isGone ? gone : 0), 0);
  const added = open.slice(left);
  // "Did the alterations" may be "altered garments". Whether one such word claims more is left to whoever understands it.
  const isOtherWord = !isPart && isReworded && added.length === 1 && !added.some(isDeed);
  return isOtherWord ? [] : added.map(({ word }) => word);
}
