// Where a page draws its spaces. Its texts are read without the ones at their ends, and some fonts have none: then a page's
// program draws them apart, before the words that they stand between.
import { actsOf, type Drawing, matrixIn, within } from "../reading/print/borders";

/** The acts that write. */
const [BEGINS_TEXT, SETS_LETTER_SPACE, SETS_WORD_SPACE, SETS_WIDTH, SETS_FONT] = [31, 33, 34, 35, 37];
const [MOVES, MOVES_LINE, SETS_PLACE, SHOWS_TEXT] = [40, 41, 42, 44];
/** No page of a résumé has more, and each text looks through all of them. */
const MOST_SPACES = 5_000;
/** Letters are measured in thousandths of their height. */
const WHOLE = 1_000;

export interface Place {
  x: number;
  y: number;
}

const numberIn = (given: unknown, at = 0): number => {
  const value: unknown = Array.isArray(given) ? given[at] : undefined;
  return typeof value === "number" ? value : 0;
};

export function drawnSpaces(drawing: Drawing): Place[] {
  const spaces: Place[] = [];
  let line = matrixIn(undefined);
  let [x, size, letterSpace, wordSpace, stretch] = [0, 0, 0, 0, 1];
  for (const { act, given, matrix } of actsOf(drawing)) {
    if (act === SETS_LETTER_SPACE) letterSpace = numberIn(given);
    else if (act === SETS_WORD_SPACE) wordSpace = numberIn(given);
    else if (act === SETS_WIDTH) stretch = numberIn(given) / 100;
    else if (act === SETS_FONT) size = numberIn(given, 1);
    else if (act === BEGINS_TEXT || act === SETS_PLACE || act === MOVES || act === MOVES_LINE) {
      const isMove = act === MOVES || act === MOVES_LINE;
      if (isMove) line = within(line, [1, 0, 0, 1, numberIn(given), numberIn(given, 1)]);
      else line = matrixIn(Array.isArray(given) ? given[0] : undefined);
      x = 0;
    } else if (act === SHOWS_TEXT && Array.isArray(given)) {
      for (const glyph of given.flat()) {
        if (typeof glyph === "number") x -= (glyph / WHOLE) * size * stretch;
        if (typeof glyph !== "object" || glyph === null) continue;
        const isSpace = /^\s$/.test(String(Reflect.get(glyph, "unicode")));
        if (isSpace && spaces.length < MOST_SPACES) {
          const [, , , , left, bottom] = within(matrix, within(line, [1, 0, 0, 1, x, 0]));
          spaces.push({ x: left, y: bottom });
        }
        const width = (Number(Reflect.get(glyph, "width")) / WHOLE) * size;
        x += (width + letterSpace + (isSpace ? wordSpace : 0)) * stretch;
      }
    }
  }
  return spaces;
}
