import { atOnce } from "../text/steps";
import { SENTENCE_GAP } from "../text/words";

export type ChangeKind =
  | "opening"
  | "first-person"
  | "filler"
  | "verb"
  | "result"
  | "plain"
  | "spelling"
  | "grammar"
  | "digits"
  | "split"
  | "wish";

/**
 * Work that is over is told in the past, the duties of a running role in the present. "unsure": the role runs, and the
 * lines beside this one do not tell either; then a duty keeps its words.
 */
export type Tense = "past" | "present" | "unsure";

/** How many characters at a text's start and at its end lie outside the marked words. */
export interface Margins {
  head: number;
  tail: number;
}

export const WHOLE: Margins = { head: 0, tail: 0 };

export interface Setting {
  tense: Tense;
  /** The role has ended, so that nothing in it still goes on. */
  isOver?: boolean;
  margins: Margins;
}

/** Gives one sentence back, changed or as it was. A rule that is not sure leaves it. */
export interface Rule {
  kind: ChangeKind;
  apply(sentence: string, setting: Setting): string;
}

export interface Worded {
  text: string;
  /** What was done, each kind once; empty when the text is as it was. */
  changes: ChangeKind[];
}

/** The white space between sentences, kept by `split`. */
const GAP = new RegExp(`(${SENTENCE_GAP.source}|\\n)`, "u");

export const sentencesOf = (text: string) => text.split(GAP).filter((piece) => piece.trim() !== "");

export const isOneSentence = (text: string) => !GAP.test(text);

export const within = (text: string, { head, tail }: Margins) => text.slice(head, text.length - tail);

/** The word after the marked ones may become the first, and get its capital. */
function keepsMargins(before: string, after: string, { head, tail }: Margins): boolean {
  const end = (text: string) => uncapitalised(text.slice(text.length - tail));
  return after.length >= head + tail && after.startsWith(before.slice(0, head)) && end(after) === end(before);
}

export const QUOTED = /["„“”»«][^"„“”»«\n]+["„“”»«]/gu;
const quotedIn = (text: string) => text.match(QUOTED)?.join() ?? "";

/** What is quoted stands as somebody said it, in whichever language that is. */
const keepsQuotes = (kind: ChangeKind, before: string, after: string) =>
  (kind !== "spelling" && kind !== "grammar") || quotedIn(before) === quotedIn(after);

/** Longer is no sentence but a list or a slip, and patterns that look back would hold everybody up. */
export const LONGEST_SENTENCE = 1_000;

export const applyRules = (text: string, rules: readonly Rule[], setting: Setting): Worded =>
  atOnce(applying(text, rules, setting));

/** Rule by rule: the first sentence ever has all their patterns compiled. */
export function* applying(
  text: string,
  rules: readonly Rule[],
  { margins, ...about }: Setting,
): Generator<void, Worded> {
  const changes = new Set<ChangeKind>();
  let passed = 0;
  let result = "";
  for (const [index, piece] of text.split(GAP).entries()) {
    const head = Math.max(0, margins.head - passed);
    passed += piece.length;
    const own = { head, tail: Math.max(0, margins.tail - (text.length - passed)) };
    const isLeft = index % 2 === 1 || piece.length > LONGEST_SENTENCE || own.head + own.tail >= piece.length;
    let sentence = piece;
    for (const rule of isLeft ? [] : rules) {
      const after = rule.apply(sentence, { ...about, margins: own });
      if (
        after !== sentence &&
        after.trim() &&
        keepsMargins(sentence, after, own) &&
        keepsQuotes(rule.kind, sentence, after)
      ) {
        changes.add(rule.kind);
        sentence = after;
      }
      yield;
    }
    result += sentence;
  }
  return { text: result, changes: [...changes] };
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
export const WORD_START = "(?<![\\p{L}\\p{M}\\p{N}'’/@._\\u00AD-])";
export const WORD_END = "(?![\\p{L}\\p{M}\\p{N}'’/@_\\u00AD-]|\\.\\p{L})";

/** A pattern, and what stands for its match: "$1" is the first group, "$$" a dollar sign, "" takes the match out. */
export type Swap = readonly [pattern: string, by: string];

/** Rows written as "wrong,right"; "_" stands for a space. */
export const wordSwaps = (table: string) =>
  wordsOf(table).map((row): Swap => {
    const [word = "", by = ""] = row.replaceAll("_", " ").split(",");
    return [word, by];
  });

type Join = (head: string, rest: string) => string;
const plainly: Join = (head, rest) => head + rest;

function swapped(text: string, pattern: RegExp, by: string, { head, tail }: Margins, join: Join): string {
  // `matchAll` copies its pattern, which costs far more than searching a sentence, and most rows find nothing.
  if (text.search(pattern) < 0) return text;
  return [...text.matchAll(pattern)]
    .filter((match) => match.index >= head && match.index + match[0].length <= text.length - tail)
    .reduceRight((result, match) => {
      const words = by.replace(/\$([\d$])/g, (_, group: string) =>
        group === "$" ? "$" : (match[Number(group)] ?? ""),
      );
      return join(result.slice(0, match.index), words + result.slice(match.index + match[0].length));
    }, text);
}

/** A rule from a table of signs or letters, wherever they stand. */
export function signSwaps(kind: ChangeKind, table: readonly Swap[]): Rule {
  const rows = table.map(([signs, by]) => [new RegExp(signs, "gu"), by] as const);
  return {
    kind,
    apply: (sentence, { margins }) =>
      rows.reduce((text, [pattern, by]) => swapped(text, pattern, by, margins, plainly), sentence),
  };
}

/**
 * A rule from a table of whole words. Capitals must be as the table has them, but for a sentence's first letter: that
 * keeps names such as "Harbor Leverage Partners" whole. `join` mends the seam before a change.
 */
export function swaps(kind: ChangeKind, table: readonly Swap[], join = plainly): Rule {
  const rows = table.map(
    ([words, by]) => [new RegExp(`${WORD_START}(?:${words})${WORD_END}${by ? "" : ",? "}`, "gu"), by] as const,
  );
  return {
    kind,
    apply: (sentence, { margins }) =>
      rows.reduce((text, [pattern, by]) => {
        const asWritten = swapped(text, pattern, by, margins, join);
        const small = uncapitalised(asWritten);
        const opened = swapped(small, pattern, by, margins, join);
        return opened === small || small === asWritten || opensWithName(sentence) ? asWritten : capitalised(opened);
      }, sentence),
  };
}

/** A whole sentence, told another way. `only` for what is told as over, and may still go on in a running role. */
export type Recast = readonly [
  sentence: RegExp,
  reword: (...groups: string[]) => string | null | undefined,
  only?: "past",
];

/** A rule from a table of whole sentences. What `finish` turns down, a later row may still tell. */
export const recasting = (table: readonly Recast[], finish: (worded: string) => string | null): Rule => ({
  kind: "opening",
  apply(sentence, { tense }) {
    const stop = sentence.endsWith(".") ? "." : "";
    const plain = stop ? sentence.slice(0, -1) : sentence;
    for (const [pattern, reword, only = tense] of table) {
      if (only !== tense) continue;
      const [, ...groups] = pattern.exec(plain) ?? [];
      const worded = groups.length > 0 && reword(...groups.map((group) => group ?? ""));
      const told = worded && finish(worded);
      if (told) return told + stop;
    }
    return sentence;
  },
});

/** "Food Hygeine" and "Business Managment": so long a misspelt word is nobody's name. */
const SHORTEST_NO_NAME = 7;

/**
 * A rule from rows written as "wrong,right" without patterns: one look at each word, however long the table is.
 * `foreign` words are right in another language, and may be part of a name.
 */
export function wordTable(kind: ChangeKind, table: string, foreign: readonly string[]): Rule {
  const byWord = new Map(wordSwaps(table));
  const phrases = [...byWord.keys()].filter((words) => words.includes(" "));
  const words = new RegExp(`${WORD_START}(?:${[...phrases, "\\p{L}{2,20}"].join("|")})${WORD_END}`, "gu");
  return {
    kind,
    apply: (sentence, { margins: { head, tail } }) =>
      sentence.replace(words, (word, at: number) => {
        if (at < head || at + word.length > sentence.length - tail) return word;
        const isSentence = at === 0 && !OPENS_LIST.test(sentence);
        const mayBeName = isSentence
          ? opensWithName(sentence)
          : word.length < SHORTEST_NO_NAME || foreign.includes(uncapitalised(word));
        const opened = mayBeName ? undefined : byWord.get(uncapitalised(word));
        return byWord.get(word) ?? (opened ? capitalised(opened) : word);
      }),
  };
}

/** "Xray", "Xray, Jira": an item of a list may be a name whatever stands behind it. */
const OPENS_LIST = /^\p{L}+(?:$|,)/u;
const opensWithName = (sentence: string) => /^(?:\p{Lu}\p{L}* ){1,3}\p{Lu}\p{L}*(?:$|[,:]| [(–-])/u.test(sentence);
