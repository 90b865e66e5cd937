/** The longest run of words that two texts share in their order, as its length from each pair of places on. */
function commonFrom(one: readonly string[], other: readonly string[]): number[][] {
  const common = Array.from({ length: one.length + 1 }, () => new Array<number>(other.length + 1).fill(0));
  const at = (row: number, column: number) => common[row]?.[column] ?? 0;
  for (let row = one.length - 1; row >= 0; row--)
    for (let column = other.length - 1; column >= 0; column--) {
      const isSame = one[row] === other[column];
      const longest = isSame ? at(row + 1, column + 1) + 1 : Math.max(at(row + 1, column), at(row, column + 1));
      common[row]?.splice(column, 1, longest);
    }
  return common;
}

const withoutSigns = (words: string[]) => words.join(" ").replace(/^[^\p{L}\p{N}]+|[^\p{L}\p{N}]+$/gu, "");

/** What stands in the place of what: "upto 40 a day" and "up to 40 a day" give "upto" and "up to". */
export function changedWords(before: string, after: string): [before: string, after: string][] {
  const [one, other] = [before.split(/\s+/), after.split(/\s+/)];
  const common = commonFrom(one, other);
  const changes: [string[], string[]][] = [[[], []]];
  for (let row = 0, column = 0; row < one.length || column < other.length; ) {
    const [word, next] = [one[row], other[column]];
    if (word !== undefined && word === next) {
      changes.push([[], []]);
      row++;
      column++;
    } else if (next === undefined || (common[row + 1]?.[column] ?? -1) >= (common[row]?.[column + 1] ?? -1)) {
      changes.at(-1)?.[0].push(word ?? "");
      row++;
    } else {
      changes.at(-1)?.[1].push(next);
      column++;
    }
  }
  return changes
    .filter(([old, now]) => old.length + now.length)
    .map(([old, now]): [string, string] => [withoutSigns(old), withoutSigns(now)]);
}
