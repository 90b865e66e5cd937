// The words that a slip of the hand or of the ear may have been meant to be, known or not.
import { wordsOf } from "./rule";

/** Every word that one edit makes of this one. The first letter is seldom the wrong one. */
export const edited = (word: string, edit: (rest: string, before: string) => string[]) =>
  [...word].flatMap((_, at) => edit(word.slice(at + 1), word.charAt(at)).map((rest) => word.slice(0, at + 1) + rest));

/** One letter doubled. */
export const doublings = (word: string) => edited(word, (rest, before) => [before + rest]);
const undoublings = (word: string) => edited(word, (rest, before) => (rest.startsWith(before) ? [rest.slice(1)] : []));

/** One letter doubled, a double one single, or the wrong one of two doubled: "begginer". */
const doubledOtherwise = (word: string) => [
  ...doublings(word),
  ...undoublings(word).flatMap((single) => [single, ...doublings(single)]),
];

const MOST_DOUBLES = 3;

/** "Kommisionierung", "Palleten": up to three letters doubled or made single. So many wrong doubles change no sound. */
export function doubledAnew(word: string): string[] {
  const runs = word.match(/(.)\1*/g) ?? [];
  const otherwise = (run: string, at: number) =>
    at > 0 && /^[bcdfgklmnprstz]/.test(run) ? (run.length > 1 ? run.charAt(0) : run + run) : null;
  let found = [{ text: "", changes: 0 }];
  for (const [at, run] of runs.entries()) {
    const other = otherwise(run, at);
    found = found.flatMap(({ text, changes }) => [
      { text: text + run, changes },
      ...(other && changes < MOST_DOUBLES ? [{ text: text + other, changes: changes + 1 }] : []),
    ]);
  }
  return found.filter(({ changes }) => changes > 0).map(({ text }) => text);
}

/** Two letters swapped, or doubled otherwise. */
export const slipsOf = (word: string) => [
  ...edited(word, (rest) => [rest.charAt(1) + rest.charAt(0) + rest.slice(2)]),
  ...doubledOtherwise(word),
];

/** From rows such as "c,k ie,ei": every word that is said like this one and has one sound written otherwise. */
export function soundingLike(word: string, table: string): string[] {
  return wordsOf(table)
    .map((row) => row.split(","))
    .flatMap(([one = "", other = ""]) => [[one, other] as const, [other, one] as const])
    .flatMap(([letters, by]) =>
      [...word].flatMap((_, at) =>
        at > 0 && word.startsWith(letters, at) ? word.slice(0, at) + by + word.slice(at + letters.length) : [],
      ),
    );
}

const KEYBOARD = ["qwertzuiopü", "qwertyuiop", "asdfghjklöä", "yxcvbnm", "zxcvbnm"];

/** The letters that a finger hits beside the right one. */
const besideOnKeyboard = (letter: string) =>
  KEYBOARD.flatMap((row) => {
    const at = row.indexOf(letter);
    return at < 0 ? [] : [row.charAt(at - 1), row.charAt(at + 1)].filter(Boolean);
  });

/** Every word that has the letter of a neighbouring key somewhere. */
export const mistyped = (word: string) =>
  edited(word, (rest) => besideOnKeyboard(rest.charAt(0)).map((letter) => letter + rest.slice(1)));

const shortened = (word: string) => [...word].map((_, at) => word.slice(0, at) + word.slice(at + 1));

/** Whether one letter more, less or other makes the one of the other, or two letters swapped. */
export function isOneSlipOff(one: string, other: string): boolean {
  const [shorter, others] = [shortened(one), shortened(other)];
  return shorter.includes(other) || others.includes(one) || shorter.some((rest) => others.includes(rest));
}
