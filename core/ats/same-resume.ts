import { nameIn } from "../reading/read";
import { emailIn } from "./contact";
import { atsNorm, linesOf, textOf } from "./text";

/**
 * Whether two texts are one résumé, read again or edited: they belong to the same person and share at least half of the
 * shorter one's lines.
 */
export function isSameResume(one: string, other: string): boolean {
  return isSame(marksOf(one), marksOf(other));
}

/** The kept résumé that a text is a version of; of several the one most like it. */
export function versionOf<Kept extends { text: string }>(text: string, kept: readonly Kept[]): Kept | undefined {
  const marks = marksOf(text);
  const [closest] = kept
    .map((resume) => ({ resume, marks: marksOf(resume.text) }))
    .filter((other) => isSame(marks, other.marks))
    .sort((one, other) => likeness(marks, other.marks) - likeness(marks, one.marks));
  return closest?.resume;
}

/** What a résumé is told by. */
interface Marks {
  lines: ReadonlySet<string>;
  address: string | undefined;
  /** Read only when the address does not tell: finding it takes longest. */
  name(): string;
}

/** Six full pages tell two résumés apart, and a whole shelf of them is compared in a moment. */
const LONGEST_COMPARED = 20_000;
const MOST_LINES = 500;

function marksOf(whole: string): Marks {
  const text = textOf(whole).slice(0, LONGEST_COMPARED).split("\n", MOST_LINES).join("\n");
  let name: string | undefined;
  return {
    lines: new Set(linesOf(text).map(atsNorm)),
    address: emailIn(text)?.toLowerCase(),
    name() {
      name ??= atsNorm(nameIn(text));
      return name;
    },
  };
}

function sharedLines(one: Marks, other: Marks): number {
  return [...one.lines].filter((line) => other.lines.has(line)).length;
}

function likeness(one: Marks, other: Marks): number {
  const shared = sharedLines(one, other);
  return shared / (one.lines.size + other.lines.size - shared);
}

function isSame(one: Marks, other: Marks): boolean {
  const shared = sharedLines(one, other);
  return shared > 0 && shared * 2 >= Math.min(one.lines.size, other.lines.size) && isSamePerson(one, other);
}

function isSamePerson(one: Marks, other: Marks): boolean {
  if (one.address && one.address === other.address) return true;
  if (one.name() && one.name() === other.name()) return true;
  // Texts that say of nobody whose they are can only be told by their lines.
  return !one.name() && !other.name() && !one.address && !other.address;
}
