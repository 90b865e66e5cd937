// The keys and the text under which page and backend keep a person's answers.
const LONGEST_KEY = 120;

/** The key of the decision on a finding. Thai letters count too: without them all Thai findings would share one key. */
export function wzFindingKey(title = ""): string {
  const words = title.toLowerCase().replace(/[^a-z\däöüß\u0e00-\u0e7f]+/g, " ");
  return `finding:${words.trim().slice(0, LONGEST_KEY)}`;
}

export const isFindingKey = (key: string) => key.startsWith("finding:");

/** The key under which the answer to a contradiction is saved. */
export const contradictionKey = ({ between, detail }: { between: string; detail: string }) => `${between}: ${detail}`;

/** The `clarifications` of a target. An empty line ends a block, so none may stand inside one. */
export function clarificationsOf(answers: readonly { question: string; answer: string }[]): string {
  const unbroken = (text: string) => text.trim().replace(/[\r\n]+/g, "\n");
  return answers
    .filter(({ answer }) => answer.trim())
    .map(({ question, answer }) => `Q: ${unbroken(question)}\nA: ${unbroken(answer)}`)
    .join("\n\n");
}

/** Each question of a clarification text with its answer. */
export function wzParseClar(text = ""): Record<string, string> {
  const blocks = text.split(/\n{2,}/).flatMap((block) => {
    const answerAt = block.indexOf("\nA: ");
    if (!block.startsWith("Q: ") || answerAt < 0) return [];
    return [[block.slice("Q: ".length, answerAt), block.slice(answerAt + "\nA: ".length)] as const];
  });
  return Object.fromEntries(blocks);
}
