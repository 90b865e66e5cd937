/*
 * Gives withDrawnBullets a hand-made page of text items and filled squares, and checks that a
 * bullet item comes before just those texts which one small dot closely precedes.
 */
import { expect, test } from "vitest";
import { withDrawnBullets } from "./drawn-bullets";

const text = (str: string, x: number, y: number) => ({ str, transform: [10, 0, 0, 10, x, y], width: 60 });

/** A square whose lower left corner stands there, filled. */
const dot = (x: number, y: number, side = 3) => [
  22,
  [[0, x, y, 1, x + side, y, 1, x + side, y + side, 1, x, y + side, 4]],
];

test("a dot drawn right before a text is its bullet; ratings, icons and the dots of a timeline are none", () => {
  const items = [text("Fitted kitchens", 60, 700), text("Ran the store", 60, 680), text("German", 60, 660)];
  const icon = [text("Leeds", 60, 640), text("2019 – 2021", 60, 620)];
  // Letters are 10 high, so a dot 3 wide that starts at 50 ends 7 before its text and counts. The
  // three at height 661 rule each other out as a rating, the square of 10 passes the size limit of
  // 6, and the dot at 30 ends 27 away where less than 15 is asked.
  const drawn = [dot(50, 701), dot(50, 681), dot(30, 661), dot(40, 661), dot(50, 661), dot(46, 640, 10), dot(30, 621)];
  const read = withDrawnBullets([...items, ...icon], { fnArray: drawn.map(() => 91), argsArray: drawn });
  const texts = read.map(({ str }) => str);
  expect(texts).toEqual(["•", "Fitted kitchens", "•", "Ran the store", "German", "Leeds", "2019 – 2021"]);
});
