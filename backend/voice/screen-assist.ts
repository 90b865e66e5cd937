import { z } from "zod";
import { mentionsDanger } from "../../core/agent/screen/halting-words";
import { moveTo, type Picture } from "../../core/agent/screen/moves";
import { controlsNamed } from "../../core/agent/screen/named-control";
import { givesOrders } from "../../core/agent/screen/orders";
import { readScreen, type ScreenControl, type ScreenText } from "../../core/agent/screen/snapshot";
import type { ComputerAction } from "../../core/contract/voice";
import { action } from "../actions/action";
import { parsedJson } from "../http/json-body";
import { type Asker, askModel } from "../model/ask";

const LONGEST_DESCRIPTION = 200;
const LONGEST_NAME = 60;
const MOST_STEPS = 20;
const MOST_SCROLLS = 3;
const CHOICE_DEADLINE_MS = 20_000;

/** What has been done for a task so far. It travels with the requests, so that any process can go on. */
const stepsDone = z.array(z.string().max(100)).max(MOST_STEPS).catch([]);

const SCROLLED = "Scrolled.";

/** The next moves and how they will be remembered, or the message that ends the task. */
type Choice = { moves: ComputerAction[]; step: string } | { moves?: undefined; message: string };

interface Given {
  task: string;
  screen: ScreenText;
  picture: Picture;
  done: string[];
}

/**
 * Looks at the page as its client describes it; the picture is for the person. Every look searches for texts that give
 * the agent orders, whoever chooses the moves. Which controls only the person may press, the page itself decides.
 */
export const screenAssist = action("ce_voice_screen_assist", async (question, asker) => {
  const { task, browserSnapshot, observeOnly, responseId, computerCallId } = question;
  const screen = readScreen(browserSnapshot);
  if (givesOrders(browserSnapshot)) {
    return {
      message: "This page holds text that gives orders to an assistant instead of speaking to you.",
      suspiciousContent: true,
    };
  }
  if (observeOnly) return { message: described(screen), suspiciousContent: false };

  const done = stepsDone.parse(parsedJson(responseId ?? ""));
  const given = { task, screen, picture: question, done };
  const choice = (await chosenByModel(given, asker)) ?? chosenByRules(given);
  const thread = (steps: string[]) => ({
    responseId: JSON.stringify(steps.slice(-MOST_STEPS)),
    computerCallId: computerCallId || "screen",
  });
  if (choice.moves) {
    return { message: "", suspiciousContent: false, actions: choice.moves, ...thread([...done, choice.step]) };
  }
  // Some words stop her, and a page may well be about them.
  const message = mentionsDanger(choice.message) ? "The screen was looked at." : choice.message;
  return { message, suspiciousContent: false, actions: [], ...thread(done) };
});

function described({ page }: ScreenText): string {
  if (!page) return "This screen shows no text.";
  const start = page.length > LONGEST_DESCRIPTION ? `${page.slice(0, LONGEST_DESCRIPTION).trim()}…` : page;
  return `On screen: ${start}`;
}

/** Presses the one control that the task names. */
function chosenByRules({ task, screen, picture, done }: Given): Choice {
  const last = done.at(-1);
  if (last && last !== SCROLLED) return { message: last };
  const [control, another] = controlsNamed(task, screen.controls);
  if (!control) {
    if (/^(?:inspect|describe|look|read)\b/i.test(task)) return { message: described(screen) };
    return { message: "That cannot be done by pressing one control of this screen. Name one as it stands there." };
  }
  const name = control.name.slice(0, LONGEST_NAME);
  if (another) return { message: `More than one control here is called “${name}”. Press the right one yourself.` };
  return press(control, picture, done);
}

function press(control: ScreenControl, picture: Picture, done: string[], more: ComputerAction[] = []): Choice {
  const name = control.name.slice(0, LONGEST_NAME);
  if (control.disabled) return { message: `“${name}” cannot be used right now.` };
  const move = moveTo(control, picture);
  if (move.type === "click") return { moves: [move, ...more], step: `Pressed “${name}”.` };
  if (done.filter((step) => step === SCROLLED).length < MOST_SCROLLS) return { moves: [move], step: SCROLLED };
  return { message: `“${name}” could not be brought into view.` };
}

const modelChoice = z.object({
  /** When nothing is left to do, or nothing can be done. */
  message: z.string().max(600),
  step: z.object({ control: z.string().max(100), write: z.string().max(1_000).nullish() }).nullable(),
});

// not translated: a prompt
const INSTRUCTIONS =
  "You operate the page of a résumé assistant for the person, one step at a time. `task` is what the agent was asked to do, " +
  "`done` what has been done for it, `page` and `controls` what the page shows now. Choose the one next step: the id of a control " +
  "to press and, for a text field, what to write at its cursor. Never store, send, delete, replace, download or pay for anything. " +
  "When the task is done or cannot be done, leave the step out and say so in one short sentence.";

/** Null without a model, or when its answer names nothing that is on the screen. */
async function chosenByModel({ task, screen, picture, done }: Given, asker: Asker): Promise<Choice | null> {
  const chosen = await askModel(asker, {
    purpose: "screen",
    instructions: INSTRUCTIONS,
    data: { task, done, ...screen },
    reply: modelChoice,
    deadlineMs: CHOICE_DEADLINE_MS,
  });
  if (!chosen?.step) return chosen && { message: chosen.message };
  const { control: id, write } = chosen.step;
  const control = screen.controls.find((shown) => shown.id === id);
  return control ? press(control, picture, done, write ? [{ type: "type", text: write }] : []) : null;
}
