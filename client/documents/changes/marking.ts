import type { Deliverable } from "../../../core/contract/deliverable";

interface MarkedPiece {
  t: string;
  add: boolean;
}

/** The comparison grows with the square of a line's length. */
const MOST_TOKENS = 240;

const tokensOf = (text: string) => text.split(/(\s+)/).filter(Boolean);
const comparable = (token: string) => token.toLowerCase().replace(/[.,;:!?()"']/g, "");

/** For any two places in the lists, the length of the longest sequence that their rests have in common. */
function commonLengths(before: readonly string[], after: readonly string[]) {
  const width = after.length + 1;
  const lengths = new Uint8Array((before.length + 1) * width);
  const from = (old: number, now: number) => lengths[old * width + now] ?? 0;
  for (let old = before.length - 1; old >= 0; old--) {
    for (let now = after.length - 1; now >= 0; now--) {
      lengths[old * width + now] =
        before[old] === after[now] ? from(old + 1, now + 1) + 1 : Math.max(from(old + 1, now), from(old, now + 1));
    }
  }
  return from;
}

/** A rewritten line in pieces that spell it exactly, with the words marked that the old line did not have. */
export function ceMarkNew(oldText: string, newText: string): MarkedPiece[] {
  const before = tokensOf(oldText).map(comparable);
  const tokens = tokensOf(newText);
  if (!oldText || Math.max(before.length, tokens.length) > MOST_TOKENS) return [{ t: newText, add: !oldText }];

  const after = tokens.map(comparable);
  const common = commonLengths(before, after);
  let old = 0;
  return tokens.map((t, now) => {
    while (old < before.length && before[old] !== after[now] && common(old + 1, now) >= common(old, now + 1)) old++;
    const isKept = before[old] === after[now];
    if (isKept) old++;
    return { t, add: !isKept && t.trim() !== "" };
  });
}

/** The lines that the pages tint. */
export const ceChangedLines = (deliverable: Deliverable): string[] =>
  deliverable.change_log.map((change) => change.new).filter(Boolean);
