// What the posting asks for and the original shows stands in the copy too, however the original was read.
import type { ResumeDoc } from "../contract/resume";
import { isPaper } from "../jobs/match/posting-asks";
import { termFinder } from "../text/terms";
import { wordsIn } from "../text/words";
import { withListed } from "./confirmed";
import { plainTextOf } from "./document";
import { holderOf } from "./holds";
import type { Start } from "./start";

const LONGEST_NAME = 60;
/** Columns and rows of a table, and the marks of a list */
const PIECE = /\n| {3,}| \| |(?:^|\n)[•·▪–-] /;

const showsIn = (text: string) => {
  const [holds, finds] = [holderOf(text), termFinder(text)];
  return (term: string) => holds(term) === true || finds(term) === "matched";
};

/** A licence that was read as something else comes over as its owner wrote it. What they took out themselves stays out. */
export function withNothingLost(doc: ResumeDoc, { standing, material }: Start): ResumeDoc {
  if (material.edited) return doc;
  const copy = plainTextOf(doc);
  const lost = standing.shown.filter((term) => isPaper(term) && !showsIn(copy)(term));
  if (!lost.length) return doc;
  const words = new Set(wordsIn(copy));
  const pieces = material.original.text
    .split(PIECE)
    .map((piece) => piece.trim())
    .filter((piece) => piece && piece.length <= LONGEST_NAME && !wordsIn(piece).every((word) => words.has(word)));
  const found = lost.flatMap((term) => pieces.find((piece) => showsIn(piece)(term)) ?? []);
  return withListed(doc, "certificates", [...new Set(found)]);
}
