import { emailIn } from "./contact";
import { atsProfileFromText } from "./profile/profile";
import { atsNorm, linesOf, textOf } from "./text";

/**
 * Whether two texts are one résumé, read again or edited: they belong to the same person and share at least half of the
 * shorter one's lines.
 */
export function isSameResume(one: string, other: string): boolean {
  const [first, second] = [one, other].map((text) => new Set(linesOf(textOf(text)).map(atsNorm)));
  if (!first || !second) return false;
  const shared = [...first].filter((line) => second.has(line)).length;
  return shared > 0 && shared * 2 >= Math.min(first.size, second.size) && isSamePerson(one, other);
}

function isSamePerson(one: string, other: string): boolean {
  const addresses = [one, other].map((text) => emailIn(text)?.toLowerCase());
  if (addresses[0] && addresses[0] === addresses[1]) return true;
  const [name, otherName] = [one, other].map((text) => atsNorm(atsProfileFromText(text).name));
  if (name && name === otherName) return true;
  // Texts that say of nobody whose they are can only be told by their lines.
  return !name && !otherName && !addresses[0] && !addresses[1];
}
