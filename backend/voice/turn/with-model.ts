// A language model holds the conversation; the rules take over whenever it fails, where it left off.
import { z } from "zod";
import { dialogue } from "../../../core/agent/dialogue";
import { type Occasion, type Talk, type Talker, ToolRefusal } from "../../../core/agent/talk";
import { isTool, TOOLS, toolDefinitions } from "../../../core/agent/tools";
import { WORDS } from "../../../core/agent/words";
import { ENGLISH_NAMES } from "../../../core/text/language";
import { type Asker, askModel } from "../../model/ask";

/** People take a longer silence for a broken line. */
const DEADLINE_MS = 6_000;
const LONGEST_SAY = 1_200;
const MOST_REMEMBERED = 30;
const LONGEST_RESULT = 12_000;
/** Looking something up, doing something about it, and telling. */
const MOST_STEPS = 4;

const step = z.object({
  say: z.string().max(LONGEST_SAY).describe("What you say aloud, or empty"),
  tools: z.array(z.object({ name: z.string(), arguments: z.looseObject({}) })).max(3),
  asking: z.string().nullable().describe("The key of the open question that you ask with this, or null"),
});

type Step = z.output<typeof step>;

interface Prompts {
  /** The administrators' own. */
  instructions: string;
  /** How she is to open a meeting; "" leaves it to the rules. */
  greeting: string;
}

export function talkerWithModel(asker: Asker, occasion: Occasion, prompts: Prompts): Talker {
  const { language, agentName, kind } = occasion;
  const words = WORDS[language];
  const rules = dialogue(occasion);
  const tools = toolDefinitions(kind === "meeting");
  const conversation: { who: "person" | "you" | "tool"; text: string }[] = [];

  const instructions = [
    `You are ${agentName}, who helps people with their job applications in a spoken conversation in ${ENGLISH_NAMES[language]}.`,
    "Go through the open questions one at a time. Read back what you understood and save it only after a yes, in the person's own words. Add nothing that they did not say.",
    "Speak in one to three short sentences, without lists or symbols. Never say that something is done before its tool has answered.",
    `Your tools: ${JSON.stringify(tools)}`,
    prompts.instructions,
  ].join("\n\n");

  function remember(who: "person" | "you" | "tool", text: string): void {
    conversation.push({ who, text: text.slice(0, LONGEST_RESULT) });
    conversation.splice(0, conversation.length - MOST_REMEMBERED);
  }

  const openQuestion = (key: unknown) => occasion.questions.find((question) => question.key === key && !question.done);

  /** A tool that does not exist or would get nonsense makes the whole turn one that the rules answer. */
  const canBeDone = ({ tools: calls, asking }: Step) =>
    (asking === null || openQuestion(asking) !== undefined) &&
    calls.every(({ name, arguments: args }) => {
      const isOffered = isTool(name) && tools.some((tool) => tool.name === name);
      if (!isOffered || !TOOLS[name].arguments.safeParse(args).success) return false;
      return !("key" in args) || openQuestion(args.key) !== undefined;
    });

  async function think(cue = ""): Promise<Step | null> {
    const questions = occasion.questions.filter(({ done }) => !done);
    const answer = await askModel(asker, {
      purpose: "conversation",
      instructions: instructions + cue,
      data: { openQuestions: questions.map(({ key, question, why }) => ({ key, question, why })), conversation },
      reply: step,
      deadlineMs: DEADLINE_MS,
    });
    return answer && canBeDone(answer) && (answer.say || answer.tools.length) ? answer : null;
  }

  /** Gives what she can say about it when the model has no more to say. */
  async function carryOut({ tools: calls }: Step, talk: Talk): Promise<string> {
    let outcome = words.done;
    for (const { name, arguments: args } of calls) {
      if (!isTool(name)) continue;
      try {
        // `canBeDone` has held the arguments against the tool's schema.
        const result = await talk.use(name, args as never);
        const question = openQuestion(args.key);
        if (question) question.done = true;
        remember("tool", `${name}: ${JSON.stringify(result)}`);
      } catch (failure) {
        if (!(failure instanceof ToolRefusal)) throw failure;
        outcome = words.didNotWork(failure.message);
        remember("tool", `${name} was refused: ${failure.message}`);
      }
    }
    return outcome;
  }

  /** False when the model had nothing useful to say at all. */
  async function converse(talk: Talk, cue?: string): Promise<boolean> {
    let outcome = "";
    for (let steps = 0; steps < MOST_STEPS; steps++) {
      const next = await think(cue);
      if (!next) {
        if (outcome) talk.say(outcome);
        return outcome !== "";
      }
      if (next.say) {
        remember("you", next.say);
        talk.say(next.say);
      }
      outcome = await carryOut(next, talk);
      rules.asked(next.asking);
      talk.show(null);
      if (next.tools.length === 0 || next.tools.some(({ name }) => name === "end_call")) return true;
    }
    return true;
  }

  return {
    greet(talk) {
      if (!prompts.greeting) return rules.greet(talk);
      // Whatever goes wrong, somebody is waiting to be greeted.
      converse(talk, `\n\nThe conversation begins now. ${prompts.greeting}`)
        .catch(() => false)
        .then((hasGreeted) => {
          if (!hasGreeted) rules.greet(talk);
        });
    },
    async hear(text, talk) {
      remember("person", text);
      if (!(await converse(talk))) await rules.hear(text, talk);
    },
    write: rules.write,
  };
}
