import type { ScreenControl } from "./snapshot";

const wordsIn = (text: string) => new Set(text.split(" "));

const BEFORE_A_NAME = wordsIn(
  "please now just can could you odalie click press tap open choose select tick go to show switch on the my a an button tab link option control called named",
);
const AFTER_A_NAME = wordsIn("button tab link option control field menu step page please now again for me");

/** Letters and digits alone; a résumé is a resume. */
const plain = (text: string) =>
  text
    .normalize("NFKD")
    .replace(/[\u0300-\u036f]/g, "")
    .toLowerCase()
    .replace(/[^\p{L}\p{M}\p{N}]+/gu, " ")
    .trim();

const areAll = (text: string, known: ReadonlySet<string>) =>
  text
    .trim()
    .split(" ")
    .every((word) => !word || known.has(word));

/** Whether a task says nothing but to press the control of this name. */
function isAskedFor(task: string, name: string): boolean {
  const at = name ? ` ${task} `.indexOf(` ${name} `) : -1;
  return at >= 0 && areAll(task.slice(0, at), BEFORE_A_NAME) && areAll(task.slice(at + name.length), AFTER_A_NAME);
}

/** The controls that a task such as "Press the Next button" names; several when they are called the same. */
export function controlsNamed(task: string, controls: readonly ScreenControl[]): ScreenControl[] {
  const asked = plain(task);
  const found = controls.filter(({ name }) => isAskedFor(asked, plain(name)));
  const longest = Math.max(...found.map(({ name }) => plain(name).length));
  return found.filter(({ name }) => plain(name).length === longest);
}
