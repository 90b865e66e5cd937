import { emailIn } from "./contact";
import { atsProfileFromText } from "./profile/profile";
import { atsNorm, linesOf, textOf } from "./text";

/**
 * Whether two texts are one résumé, read again or edited: they belong to the same person and share at least half of the
 * shorter one's lines.
 */
export function isSameResume(one: string, other: string): boolean {
  const { shared, shorter } = compareLines(one, other);
  return shared > 0 && shared * 2 >= shorter && isSamePerson(one, other);
}

/** The kept résumé that a text is a version of; of several the one most like it. */
export function versionOf<Kept extends { text: string }>(text: string, kept: readonly Kept[]): Kept | undefined {
  const likeness = (other: Kept) => {
    const { shared, all } = compareLines(text, other.text);
    return shared / all;
  };
  return kept.filter((other) => isSameResume(text, other.text)).sort((a, b) => likeness(b) - likeness(a))[0];
}

function compareLines(one: string, other: string): { shared: number; shorter: number; all: number } {
  const [first, second] = [linesIn(one), linesIn(other)];
  const shared = [...first].filter((line) => second.has(line)).length;
  return { shared, shorter: Math.min(first.size, second.size), all: first.size + second.size - shared };
}

const linesIn = (text: string) => new Set(linesOf(textOf(text)).map(atsNorm));

function isSamePerson(one: string, other: string): boolean {
  const addresses = [one, other].map((text) => emailIn(text)?.toLowerCase());
  if (addresses[0] && addresses[0] === addresses[1]) return true;
  const [name, otherName] = [one, other].map((text) => atsNorm(atsProfileFromText(text).name));
  if (name && name === otherName) return true;
  // Texts that say of nobody whose they are can only be told by their lines.
  return !name && !otherName && !addresses[0] && !addresses[1];
}
