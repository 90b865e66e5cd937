import { nameIn } from "../reading/read";
import { emailIn } from "../text/contact";
import { atsNorm } from "../text/plain";
import { comparedLines, comparedPart, sharedLines, shareMost } from "./shared-lines";

/**
 * Whether two texts are one résumé, read again or edited: they belong to the same person and have most of their lines or
 * words in common.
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

function marksOf(whole: string): Marks {
  const text = comparedPart(whole);
  let name: string | undefined;
  return {
    lines: comparedLines(text),
    address: emailIn(text)?.toLowerCase(),
    name() {
      name ??= atsNorm(nameIn(text));
      return name;
    },
  };
}

function likeness(one: Marks, other: Marks): number {
  const shared = sharedLines(one.lines, other.lines);
  return shared / (one.lines.size + other.lines.size - shared);
}

function isSame(one: Marks, other: Marks): boolean {
  return shareMost(one.lines, other.lines) && isSamePerson(one, other);
}

function isSamePerson(one: Marks, other: Marks): boolean {
  if (one.address && one.address === other.address) return true;
  if (one.name() && one.name() === other.name()) return true;
  // Texts that say of nobody whose they are can only be told by their lines.
  return !one.name() && !other.name() && !one.address && !other.address;
}
