/*
 * Tables of searches and single words pin which title and trade mark a search yields, which words
 * tell of the work, and which misspelt words are mended.
 */
import { expect, test } from "vitest";
import { isTelling, titleAmong } from "./marks";
import { meantTitleWord } from "./slips";

test.each<[search: string, title: string, mark: string]>([
  ["care assistant leeds", "care assistant", "@care-assistant"],
  ["senior krankenpflegerin", "krankenpflegerin", "@nurse"],
  ["ช่างไฟฟ้า", "ช่างไฟฟ้า", "@electrician"],
  ["bus driver", "bus driver", "@bus-driver"],
  ["golf teacher", "", ""],
  ["marketing berlin", "marketing", "@marketing-manager"],
])("a search for %j looks for the title %j", (search, title, mark) => {
  const words = search.split(" ");
  const found = titleAmong(words);
  // `at` and `length` count words, not letters: "senior krankenpflegerin" has to give 1 and 1.
  // Finding nothing becomes "", as for "golf teacher".
  expect(found ? words.slice(found.at, found.at + found.length).join(" ") : "").toBe(title);
  expect(found?.mark ?? "").toBe(mark);
});

// A word that no list knows, such as "kites", counts as telling.
test("words of rank say little of the work", () => {
  expect(["senior", "plumbing", "team", "leader", "nurse", "kites"].filter(isTelling)).toEqual([
    "plumbing",
    "team",
    "nurse",
    "kites",
  ]);
});

// The mended word may lose its ending too: "buchalterin" gives "buchhalter". A title already spelt
// right gives undefined.
test.each([
  ["accountent", "accountant"],
  ["buchalterin", "buchhalter"],
  ["softwre", "software"],
  ["พยาบาน", "พยาบาล"],
  ["nurse", undefined],
  ["leeds", undefined],
])("%s was meant to be %s", (typed, meant) => {
  expect(meantTitleWord(typed)).toBe(meant);
});
