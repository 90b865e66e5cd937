/*
 * Works on a task in rounds: each has the current screen examined, asks the backend for moves,
 * makes them one by one and has the screen examined again after each. A Run holds the latest view,
 * the count of moves and the ids that tie one request to the next. A round with an outcome ends
 * the run; otherwise rounds follow until a cancel or the limit. Failures during the run, refused
 * moves among them, become results instead of exceptions, so the agent is told of those too.
 */
import { mentionsDanger } from "../../../core/agent/screen/halting-words";
import type { ComputerAction } from "../../../core/contract/voice";
import { pause } from "../../common/pause";
import { refuseAfterHalt } from "./browser-tools";
import { type Screenshot, zmvCaptureEvidenceScreenshot } from "./capture";
import { zmvApplyComputerAction } from "./computer-actions";
import { pictureFields, zmvObserveEvidenceScreenshot } from "./observe";
import { nextSignal, type PageCall, type ScreenAnswer } from "./page-call";
import { type PageSnapshot, zmvInspectEvidenceBrowser } from "./snapshot";
import { afterMove, assistanceResult, BEFORE_MOVES, DEFAULT_ASSISTANCE } from "./tasks";

const MOST_ACTIONS = 20;
const LONGEST_TASK = 800;
/** The page settles after a change before the next picture. */
const SETTLING_MS = 250;

const SUSPICIOUS =
  "Odalie detected suspicious on-screen content and stopped. Review the page yourself before asking her to continue.";
const SUSPICIOUS_AFTER =
  "Odalie detected suspicious on-screen content after that action and stopped. Review the page yourself before asking her to continue.";
const LIMIT_REACHED = "Odalie reached the 20 action limit. Ask her to continue after reviewing the screen.";
const CANCELLED = "Screen assistance was cancelled. No resume was saved.";

/** How a request ended, as the agent is told. */
interface Assistance {
  ok: boolean;
  done?: true;
  cancelled?: boolean;
  haltedForReview?: true;
  message?: string;
  error?: string;
  /** Moves taken from the lists that were sent, a refused one included. */
  actions: number;
}

interface View {
  picture: Screenshot;
  snapshot: PageSnapshot;
}

/**
 * The picture is awaited before the snapshot is taken, so the snapshot describes the page as it
 * stands once the capture has finished.
 */
const viewScreen = async (): Promise<View> => ({
  picture: await zmvCaptureEvidenceScreenshot(),
  snapshot: zmvInspectEvidenceBrowser(),
});

/** The tool `request_screen_assistance`: the backend chooses moves by the picture, and each is looked at again. */
export async function requestScreenAssistance(call: PageCall, task = ""): Promise<Assistance> {
  refuseAfterHalt(call.record);
  const wanted = task || DEFAULT_ASSISTANCE;
  call.patch({ screenRequest: { task: wanted.slice(0, LONGEST_TASK), busy: true }, screenStatus: "" });
  const result = await runScreenAssistance(call, wanted.slice(0, LONGEST_TASK));
  call.record.send({
    type: "session.thinking.append",
    event_id: `screen_${Date.now()}`,
    delegation_id: null,
    content: assistanceResult(result),
  });
  return result;
}

async function runScreenAssistance(call: PageCall, task: string): Promise<Assistance> {
  const { record } = call;
  record.screenCancel = false;
  // Declared outside the try so that end can still report the moves made before a failure. If the
  // first capture fails it stays undefined and the count is 0.
  let run: Run | undefined;
  const end = (result: Omit<Assistance, "actions">): Assistance => {
    call.patch({ screenStatus: result.error ?? result.message });
    return { ...result, actions: run?.actions ?? 0 };
  };
  try {
    call.patch({ screenStatus: "Capturing the current Zelmora workflow…" });
    run = new Run(call, task, await viewScreen());
    const ending = await run.toItsEnd();
    // The run has already shown its closing status by now, so this result doesn't go through end,
    // which would patch the status again.
    if (ending) return { ...ending, actions: run.actions };
    const message = record.screenCancel ? CANCELLED : LIMIT_REACHED;
    return end({ ok: !record.screenCancel, cancelled: record.screenCancel, done: true, message });
  } catch (failure) {
    // What was thrown need not be an Error; an empty one then takes its place, and its empty
    // message leads to the general text below.
    const { name, message } = failure instanceof Error ? failure : new Error();
    if (record.screenCancel || name === "AbortError") return end({ ok: true, cancelled: true, message: CANCELLED });
    return end({ ok: false, error: message || "Screen assistance stopped. No resume was saved." });
  } finally {
    record.screenController = null;
    record.screenCancel = false;
    call.patch({ screenRequest: null });
  }
}

/** The outcome that ends a request; none when a cancel or the limit ends it. */
type Ending = Omit<Assistance, "actions"> | undefined;

/** What is said of one look at the screen. */
interface Look {
  task: string;
  label: string;
  /** Where the look itself brings no message. */
  message: string;
  status: string;
  /** The label and the warning when something is suspicious. */
  halted: [label: string, warning: string];
}

class Run {
  actions = 0;
  readonly #call: PageCall;
  readonly #task: string;
  /**
   * Replaced after each move, so a later move of the same list is scaled by the newer picture.
   */
  #view: View;
  /** Where the model is in its own line of work. */
  #responseId = "";
  #computerCallId = "";

  constructor(call: PageCall, task: string, view: View) {
    this.#call = call;
    this.#task = task;
    this.#view = view;
  }

  async toItsEnd(): Promise<Ending> {
    while (this.#mayGoOn()) {
      const ending = await this.#pass();
      if (ending) return ending;
    }
  }

  /** Looks, asks for the next moves and makes them. */
  async #pass(): Promise<Ending> {
    const { actions } = this;
    this.#say(
      actions ? `Working in Zelmora (${actions} of ${MOST_ACTIONS} actions)…` : "Reviewing the current Zelmora screen…",
    );
    const ending = await this.#look({
      task: BEFORE_MOVES,
      label: `Computer Use visual inspection ${actions + 1}`,
      message: "Current Evidence screen analyzed.",
      status: "The Evidence screen is analyzed; Odalie is choosing the next visual action.",
      halted: ["Computer Use visual inspection stopped", SUSPICIOUS],
    });
    // After a cancel this returns nothing, and the loop in toItsEnd then stops on the same test.
    if (ending || !this.#mayGoOn()) return ending;

    const { message, suspiciousContent, actions: moves } = await this.#choose();
    // Tested before the moves are used: those that came with a suspicious answer are dropped
    // unmade.
    if (suspiciousContent || mentionsDanger(message)) return this.#halt("Stopped for page review", SUSPICIOUS);
    if (!moves?.length) {
      this.#record("Computer use visual check", message || "Screen checked; no further action was needed.");
      this.#say(message || "Odalie finished reviewing the Evidence page.");
      return { ok: true, done: true, message: message || "Odalie finished reviewing the Zelmora screen." };
    }
    for (const move of moves) {
      // The test is repeated before each move. With 18 moves made and a list of 5, two are made,
      // three are passed over, and the run ends at the limit.
      const ending = this.#mayGoOn() && (await this.#make(move));
      if (ending) return ending;
    }
  }

  async #choose(): Promise<ScreenAnswer> {
    const { picture, snapshot } = this.#view;
    const isUnderWay = this.#responseId && this.#computerCallId;
    const answer = await this.#call.ask(
      {
        callId: this.#call.record.callId,
        task: this.#task,
        ...pictureFields(this.#call, picture, snapshot),
        ...(isUnderWay && { responseId: this.#responseId, computerCallId: this.#computerCallId }),
      },
      nextSignal(this.#call.record),
    );
    this.#responseId = answer.responseId || this.#responseId;
    // Unlike the response id, this one isn't carried over: an answer without it empties it, and
    // the next request then sends neither id.
    this.#computerCallId = answer.computerCallId ?? "";
    return answer;
  }

  async #make(move: ComputerAction): Promise<Ending> {
    // Counted before the attempt, because a refused move throws out of this method.
    this.actions += 1;
    const { actions } = this;
    if (move.type !== "screenshot") zmvApplyComputerAction(move, this.#view.picture);
    if (move.type !== "wait" && move.type !== "screenshot") await pause(SETTLING_MS);
    // A cancel may arrive during the pause; without this test another capture would still start.
    if (this.#isCancelled()) return;
    // Set before the look, so that the look, its recorded step and the next choice all use the new
    // screen.
    this.#view = await viewScreen();
    return this.#look({
      task: afterMove(actions),
      label: `Computer Use action ${actions}`,
      message: "The new screen was analyzed after this action.",
      status: "The result was visually checked. Odalie is ready to continue.",
      halted: [`Computer Use action ${actions} · stopped for review`, SUSPICIOUS_AFTER],
    });
  }

  async #look({ task, label, message, status, halted }: Look): Promise<Ending> {
    const { picture, snapshot } = this.#view;
    const seen = await zmvObserveEvidenceScreenshot(this.#call, task, picture, snapshot, nextSignal(this.#call.record));
    // An answer may still arrive after a cancel; it is dropped without a recorded step or a new
    // status.
    if (this.#isCancelled()) return;
    if (seen.suspiciousContent) return this.#halt(...halted);
    this.#record(label, seen.message || message);
    this.#say(seen.message || status);
  }

  #halt(label: string, message: string): Ending {
    // This stays set when the run ends, unlike the cancel flag, which runScreenAssistance clears.
    this.#call.record.browserHaltForReview = true;
    this.#record(label, message);
    this.#say(message);
    return { ok: false, haltedForReview: true, message };
  }

  #record(label: string, message: string): void {
    this.#call.recordBrowserStep({ label, message, image: this.#view.picture.screenshot });
  }

  #say(screenStatus: string): void {
    this.#call.patch({ screenStatus });
  }

  /**
   * Reads the record anew at each call, because a cancel is set from outside while the run is
   * waiting.
   */
  #isCancelled = () => this.#call.record.screenCancel;
  /**
   * The count belongs to one Run, so a new request starts again at 0.
   */
  #mayGoOn = () => !this.#isCancelled() && this.actions < MOST_ACTIONS;
}
