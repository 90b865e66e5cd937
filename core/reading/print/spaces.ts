// A PDF reader may take two texts for one, and nothing but a space is left where the second begins.
import { LONGEST_RUN } from "../../contract/print-limits";
import { remembering } from "../../text/remembering";

/** In common letters. */
const NARROW = 0.5;
const WIDE = 1.3;

function roomOfLetter(letter: string): number {
  if (/[\sfijlrtI.,:;'’()/|-]/.test(letter)) return NARROW;
  if (/[mwA-ZÄÖÜ]/.test(letter)) return WIDE;
  // Thai signs above and below a letter take no room.
  return /\p{M}/u.test(letter) ? 0 : 1;
}

export const roomOf = (text: string): number => [...text].reduce((room, letter) => room + roomOfLetter(letter), 0);

/** Where each space between two words stands in a text, and after which share of its width. */
const spacesIn = remembering(
  (text): readonly { at: number; share: number }[] => {
    const whole = roomOf(text);
    const spaces: { at: number; share: number }[] = [];
    let [at, room] = [0, 0];
    for (const letter of text) {
      if (letter === " " && /^\S \S$/.test(text.slice(at - 1, at + 2)))
        spaces.push({ at, share: (room + NARROW / 2) / whole });
      at += letter.length;
      room += roomOfLetter(letter);
    }
    return spaces;
  },
  { longest: LONGEST_RUN },
);

/** The space nearest to a place on the page, if one is within reach. */
export function spaceNear(
  { text, x, width }: { text: string; x: number; width: number },
  place: number,
  reach: number,
): number | undefined {
  let nearest: number | undefined;
  let least = reach;
  for (const { at, share } of spacesIn(text)) {
    const away = Math.abs(x + share * width - place);
    if (away < least) [nearest, least] = [at, away];
  }
  return nearest;
}
