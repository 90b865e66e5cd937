import type { AdvertLine } from "./lines";
import { oneOf } from "./patterns/all";

const REMOTE = new RegExp(`(?<![\\p{L}\\p{M}])${oneOf("remote")}(?![\\p{L}\\p{M}])`, "iu");
const PARTLY = new RegExp(oneOf("partlyRemote"), "iu");

/** Whether the work can be done from anywhere: said in a head or under a label, and not taken back. */
export function isRemote(lines: readonly AdvertLine[]): boolean {
  const said = lines.filter(({ text }) => REMOTE.test(text));
  return said.some(({ isSentence, isPoint }) => !isSentence && !isPoint) && !said.some(({ text }) => PARTLY.test(text));
}
