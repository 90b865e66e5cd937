import { readResume } from "./read";

/** Characters in which the person and their latest role stand, however much follows. */
const BEGINNING = 6_000;

/** Enough of a résumé for its owner to know which one it is. */
export function introductionOf(text: string): { name: string; headline: string } {
  const { person, roles } = readResume(text.slice(0, BEGINNING));
  return { name: person.name?.text ?? "", headline: person.headline?.text ?? roles[0]?.title ?? "" };
}
