export type ChangeKind = "opening" | "first-person" | "filler" | "verb" | "plain" | "spelling" | "grammar";

/** Work that is over is told in the past, that of a running role in the present. */
export type Tense = "past" | "present";

/** Gives one sentence back, changed or as it was. A rule that is not sure leaves it. */
export interface Rule {
  kind: ChangeKind;
  apply(sentence: string, tense: Tense): string;
}

export interface Worded {
  text: string;
  /** What was done, each kind once; empty when the text is as it was. */
  changes: ChangeKind[];
}

/** The white space between sentences, kept by `split`. A full stop after one or two letters ends an abbreviation. */
const SENTENCE_GAP = /((?<=[\p{L}\p{N}%)]{3}[.!?]) (?=\p{Lu})|\n)/u;

export const sentencesOf = (text: string) => text.split(SENTENCE_GAP).filter((_, index) => index % 2 === 0);

export function applyRules(text: string, rules: readonly Rule[], tense: Tense): Worded {
  const changes = new Set<ChangeKind>();
  const reword = (sentence: string) =>
    rules.reduce((before, rule) => {
      const after = rule.apply(before, tense);
      if (after === before || !after.trim()) return before;
      changes.add(rule.kind);
      return after;
    }, sentence);
  const pieces = text.split(SENTENCE_GAP).map((piece, index) => (index % 2 === 0 ? reword(piece) : piece));
  return { text: pieces.join(""), changes: [...changes] };
}

/** Leaves a name such as "iOS" as it is. */
export const capitalised = (text: string) => text.replace(/^\p{Ll}(?!\p{L}*\p{Lu})/u, (first) => first.toUpperCase());
export const uncapitalised = (text: string) => text.charAt(0).toLowerCase() + text.slice(1);
export const isCapitalised = (text: string) => /^\p{Lu}/u.test(text);
export const inCaseOf = (model: string, text: string) => (isCapitalised(model) ? capitalised(text) : text);

/** The words of a table, which are written with white space between them. */
export const wordsOf = (table: string) => table.trim().split(/\s+/);
export const anyOf = (table: string) => `(?:${wordsOf(table).join("|")})`;

/** A word of its own: no part of an address, a file name or a compound. */
export const WORD_START = "(?<![\\p{L}\\p{N}'’/@._-])";
export const WORD_END = "(?![\\p{L}\\p{N}'’/@_-]|\\.\\p{L})";

/** The pattern of whole words, and what stands for them: "$1" is the first group, "" takes the words out. */
export type Swap = readonly [words: string, by: string];

/**
 * A rule from a table. Capitals must be as the table has them, but for a sentence's first letter: that keeps names
 * such as "Very Group" whole. `join` mends the seam between what stands before the change and the rest.
 */
export function swaps(
  kind: ChangeKind,
  table: readonly Swap[],
  join = (head: string, rest: string) => head + rest,
): Rule {
  const rows = table.map(([words, by]) => ({
    pattern: new RegExp(`${WORD_START}(?:${words})${WORD_END}${by ? "" : ",? "}`, "gu"),
    by,
  }));

  function swapped(text: string, { pattern, by }: (typeof rows)[number]): string {
    return [...text.matchAll(pattern)].reduceRight((result, match) => {
      const words = by.replace(/\$(\d)/g, (_, group: string) => match[Number(group)] ?? "");
      return join(result.slice(0, match.index), words + result.slice(match.index + match[0].length));
    }, text);
  }

  return {
    kind,
    apply(sentence) {
      const opensWithName = /^\S+ \p{Lu}\p{Ll}+ \p{Lu}|^\p{Lu}{2}/u.test(sentence) && !/ \p{Ll}{4}/u.test(sentence);
      return rows.reduce((text, row) => {
        const asWritten = swapped(text, row);
        const small = uncapitalised(asWritten);
        if (opensWithName || small === asWritten) return asWritten;
        const opened = swapped(small, row);
        return opened === small ? asWritten : capitalised(opened);
      }, sentence);
    },
  };
}
