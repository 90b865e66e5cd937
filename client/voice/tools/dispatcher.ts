import { signedIn } from "../../access/session/session";
import { draftTools } from "../draft/draft-tools";
import { zmvEvidenceActive } from "../page/surface";
import { answerTools } from "./answers";
import { callTools } from "./call-tools";
import { emailTools } from "./email-draft";
import { readingTools } from "./evidence-read";
import { searchTools } from "./evidence-search";
import { meetingTools } from "./meetings";
import { navigationTools } from "./navigation";
import { pageTools } from "./page-tools";
import { tailoringTools } from "./tailoring";
import { type Arguments, refusal, refusalOf, type Tool, type Tools } from "./tool";

interface Group {
  tools: ReadonlyMap<string, Tool>;
  /** Why the group cannot serve now; nothing when it can. */
  refuses?(): string | false;
  /** Said of a failure that has no sentence of its own. */
  failed: string;
}

const named = (tools: Tools) => new Map(Object.entries(tools));

const GROUPS: readonly Group[] = [
  { tools: named({ ...callTools, ...navigationTools }), failed: "That did not work." },
  {
    tools: named(meetingTools),
    refuses: () =>
      !(zmvEvidenceActive() && signedIn()) &&
      "Sign in and return to the Zelmora Evidence page before managing a Odalie meeting.",
    failed: "The meeting request could not be prepared.",
  },
  {
    tools: named({ ...readingTools, ...searchTools, ...tailoringTools, ...emailTools, ...pageTools, ...draftTools }),
    refuses: () =>
      !zmvEvidenceActive() &&
      "The Zelmora app is not on screen, or nobody is signed in. Odalie's app tools only work inside the signed-in app.",
    failed: "The Evidence action failed. No resume was saved.",
  },
  { tools: named(answerTools), failed: "It could not be recorded." },
];

/** Whether a tool of this name can run on this page. */
export const hasTool = (name: string) => GROUPS.some(({ tools }) => tools.has(name));

async function run(name: string, args: Arguments, callId: string): Promise<object> {
  for (const { tools, refuses, failed } of GROUPS) {
    const tool = tools.get(name);
    if (!tool) continue;
    const refused = refuses?.();
    if (refused) return refusal(refused);
    try {
      return await tool(args, callId);
    } catch (failure) {
      return refusalOf(failure, failed);
    }
  }
  // not translated: for Odalie
  return refusal("No such tool.");
}

/**
 * Runs one of Odalie's tools; gives its result as JSON. It never fails: what went wrong stands in the result, in a
 * sentence that she can pass on.
 */
export async function runTool(name: string, args: Arguments, callId: string): Promise<string> {
  const result = await run(name, args, callId);
  // In a German or Thai call she reads the sentence out as the person would see it.
  const errorAsShown = "error" in result ? window.ZMI18N?.lookup(result.error) : undefined;
  return JSON.stringify(errorAsShown ? { ...result, errorAsShown } : result);
}
