// The model writes for one job: it chooses among numbered facts, and each sentence names those that it rests on.
import { z } from "zod";
import { ENGLISH_NAMES, type LanguageCode } from "../../core/text/language";
import { sentencesIn } from "../../core/text/words";
import {
  type Assignment,
  type Composed,
  factTextsOf,
  inTheirPlace,
  restsOnFacts,
} from "../../core/writing/with-model/assignment";
import { withoutChatter } from "../../core/writing/with-model/chatter";
import { type Asker, askModel } from "./ask";
import { claimingMore } from "./check";
import { voiceFor } from "./voice";

/**
 * The key also serves as the purpose in the trace, and `composedByModel` treats the two
 * differently where a sentence is refused.
 */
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
/**
 * One sentence more and the reply no longer fits its shape: all of it is lost, not just the
 * surplus.
 */
const MOST_SENTENCES = 6;
const LENGTH = 300;

/**
 * Numbers may come as strings, "2" for 2. A text that is blank after trimming makes the whole
 * reply invalid.
 */
const reply = z.object({
  sentences: z
    .array(z.object({ text: z.string().trim().min(1).max(600), facts: z.array(z.coerce.number()) }))
    .max(MOST_SENTENCES),
});

const AGAIN =
  " Your last answer had sentences that say more than their facts; they are in `wrong`. Write those anew and no others, each on " +
  "the same facts, and keep close to them.";

/** Those of some sentences that say nothing beyond their facts. */
async function soundOf(
  asker: Asker,
  sentences: readonly Composed[],
  assignment: Assignment,
  language: LanguageCode,
): Promise<Set<Composed>> {
  // The rules' test comes first, so the model is not asked about sentences that fail it.
  const pairs = sentences
    .filter((sentence) => restsOnFacts(sentence, assignment, language))
    .map((sentence) => ({ sentence, a: factTextsOf(assignment, sentence).join("\n"), b: sentence.text }));
  // Holds the very objects that were passed in, which lets the caller look its own sentences up
  // with `has`. A sentence without a verdict is not added and so counts as refused.
  const sound = new Set<Composed>();
  await claimingMore(
    asker,
    pairs,
    { keepsAll: false },
    async ({ sentence }, more) => void (more || sound.add(sentence)),
  );
  return sound;
}

/**
 * What the model wrote, sentence by sentence with the texts of its facts; null for the rules to write. A refused sentence is
 * asked for once more; then the rules' own stands for its facts, with none named, or nothing where they have no sentence.
 */
export async function composedByModel(
  asker: Asker,
  task: keyof typeof TASKS,
  assignment: Assignment,
  language: LanguageCode,
): Promise<{ text: string; facts: string[] }[] | null> {
  const { job, facts, before, after } = assignment;
  const voice = await voiceFor(asker, language);
  // The model counts facts from 1, the code from 0: numbers go out with 1 added and come back with
  // 1 taken off. `byRules` is held back from the model. No answer gives an empty list.
  const ask = async (wrong?: readonly Composed[]): Promise<Composed[]> => {
    const answer = await askModel(asker, {
      purpose: task,
      instructions: `You write job applications in ${ENGLISH_NAMES[language]}. ${TASKS[task]} ${CHOOSE}${voice}${wrong ? AGAIN : ""}`,
      followsRules: true,
      data: {
        job,
        before,
        after,
        facts: Object.fromEntries(facts.map(({ byRules: _, ...fact }, at) => [at + 1, fact])),
        wrong: wrong?.map((one) => ({ text: one.text, facts: one.facts.map((at) => at + 1) })),
      },
      reply,
      length: LENGTH,
    });
    return (answer?.sentences ?? []).map(({ text, facts: numbers }) => {
      // The model may name a fact that does not exist: 9 of two facts becomes index 8. Hence the
      // looks at `facts[at]` further down.
      const sentence = { text, facts: numbers.map((number) => number - 1) };
      const source = factTextsOf(assignment, sentence).join("\n");
      return { ...sentence, text: withoutChatter(text, source, { isTranslation: false }) };
    });
  };

  const written = await ask();
  const sound = await soundOf(asker, written, assignment, language);
  // With nothing sound in the first answer there is no second try.
  if (!sound.size) return null;
  const told = new Set([...sound].flatMap((sentence) => sentence.facts));
  // Worth another try is a refused sentence with a real fact that no sound one tells. If a sound
  // sentence tells fact 1, a refused one on fact 1 is dropped, but a refused one on 1 and 2 is
  // asked for anew because of 2.
  const lost = written.filter((one) => !sound.has(one) && one.facts.some((at) => facts[at] && !told.has(at)));
  const again = lost.length ? [...(await soundOf(asker, await ask(lost), assignment, language))] : [];
  // Takes the first sound sentence of the second try that shares an untold fact with the refused
  // one. Failing that, a letter gets the first rules' sentence among those facts, and a summary
  // gets nothing.
  const insteadOf = (one: Composed): Composed | undefined => {
    const open = one.facts.filter((at) => facts[at] && !told.has(at));
    const byRules = task === "letter" && open.map((at) => facts[at]?.byRules).find(Boolean);
    return (
      again.find((other) => other.facts.some((at) => open.includes(at))) ??
      (byRules ? { text: byRules, facts: [] } : undefined)
    );
  };
  // Runs parallel to `written`, with undefined where nothing stands in. The look at `standing[0]`
  // below relies on that.
  const standing = written.map((one) => (sound.has(one) ? one : insteadOf(one)));
  // One new sentence can stand in for two refused ones; keyed by text, it is told once.
  const different = [...new Map(standing.flatMap((one) => (one ? [[one.text, one]] : []))).values()];
  const composed = inTheirPlace(different, assignment).map((one) => ({
    text: one.text,
    facts: factTextsOf(assignment, one),
  }));
  // Without its opening a summary no longer says who the person is: then their own stays.
  const [first] = facts;
  if (task === "summary" && first && !standing[0]) {
    const [own = ""] = sentencesIn(first.text);
    composed.unshift({ text: own, facts: [own] });
  }
  // Counted after the opening is put back, so one sound sentence and the person's own opening are
  // enough for a summary.
  return composed.length >= FEWEST_SENTENCES ? composed : null;
}
