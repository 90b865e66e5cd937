// The model writes for one job: it chooses among numbered facts, and each sentence names those that it rests on.
import { z } from "zod";
import { ENGLISH_NAMES, type LanguageCode } from "../../core/text/language";
import { sentencesIn } from "../../core/text/words";
import { type Assignment, type Composed, factTextsOf, restsOnFacts } from "../../core/writing/with-model/assignment";
import { type Asker, askModel } from "./ask";
import { claimingMore } from "./check";
import { ordinaryWords } from "./ordinary-words";

const TASKS = {
  letter:
    "Write the middle of a cover letter in the first person: three to five sentences on the applicant's work. They go on " +
    'from `before`: repeat nothing that it says, and use the same word for "I". Greeting and close are written already.',
  summary:
    "Write the summary at the head of a résumé: two or three sentences without first person. Open with who the person is, " +
    "as the first fact says it.",
};

const CHOOSE =
  "Choose from `facts` those that answer best what `job` asks for, the strongest results first, and tell them fluently and " +
  "plainly, without praise. A sentence states nothing that its facts do not: no figure, skill, result or larger part in the " +
  "work, no title or profession, and nothing about `job` and its employer. Names and titles stay letter by letter. Give with each sentence the numbers of its facts.";

/** Fewer say less than the rules' own text. */
const FEWEST_SENTENCES = 2;
const MOST_SENTENCES = 6;
const LENGTH = 300;

const reply = z.object({
  sentences: z
    .array(z.object({ text: z.string().trim().min(1).max(600), facts: z.array(z.coerce.number()) }))
    .max(MOST_SENTENCES),
});

/** What the model wrote, sentence by sentence with the texts of its facts; null for the rules to write. */
export async function composedByModel(
  asker: Asker,
  task: keyof typeof TASKS,
  assignment: Assignment,
  language: LanguageCode,
): Promise<{ text: string; facts: string[] }[] | null> {
  const { job, facts, before, after } = assignment;
  const answer = await askModel(asker, {
    purpose: task,
    instructions: `You write job applications in ${ENGLISH_NAMES[language]}. ${TASKS[task]} ${CHOOSE}`,
    followsRules: true,
    data: { job, before, after, facts: Object.fromEntries(facts.map((fact, at) => [at + 1, fact])) },
    reply,
    length: LENGTH,
  });
  const written = answer?.sentences ?? [];
  const isOrdinary = await ordinaryWords(
    asker,
    written.map(({ text }) => text),
    language,
  );
  const sentences = written
    .map(({ text, facts: numbers }): Composed => ({ text, facts: numbers.map((number) => number - 1) }))
    .filter((sentence) => restsOnFacts(sentence, assignment, language, isOrdinary));
  const pairs = sentences.map((sentence) => {
    const texts = factTextsOf(assignment, sentence);
    return { sentence: { text: sentence.text, facts: texts }, a: texts.join("\n"), b: sentence.text };
  });
  const sound = new Set<string>();
  await claimingMore(asker, pairs, { keepsAll: false }, async ({ b }, more) => void (more || sound.add(b)));
  const composed = pairs.flatMap(({ sentence }) => (sound.has(sentence.text) ? sentence : []));
  // Without its opening a summary no longer says who the person is: then their own stays.
  const [first] = facts;
  if (task === "summary" && first && composed[0]?.text !== answer?.sentences[0]?.text) {
    const [own = ""] = sentencesIn(first.text);
    composed.unshift({ text: own, facts: [own] });
  }
  return composed.length >= FEWEST_SENTENCES ? composed : null;
}
