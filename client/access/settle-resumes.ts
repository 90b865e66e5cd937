import type { ResumeAnswer, ResumeChoiceStatus, ResumeSummary } from "../../core/contract/session";
import { zmSetAuthReturn, zmTakeAuthReturn } from "../common/auth-return";
import { pause } from "../common/pause";
import { local } from "../common/storage";
import { createStore } from "../common/store";
import { published } from "../common/surface";
import { messageOf } from "../common/texts";
import { Unreachable } from "./reach";
import { accountCalls } from "./session/account-calls";
import { reopen } from "./session/reopen";
import { finishResumeChoice, gate, pendingResumeChoice, resumeChoice } from "./session/resume-choice";
import { pendingChoice } from "./session/resume-gate";

/** While nobody knows whether two résumés met, every request of the app waits: so the question is asked again. */
const ASK_AGAIN_AFTER_MS = [2_000, 5_000];
const LONGEST_PAUSE_MS = 15_000;

/** A page that is about to load again does not wait longer for a slow connection. */
const LONGEST_UPLOAD_MS = 10_000;

/** As much of a résumé as the start page hands on to the guided steps. */
const QUICK_TEXT_LENGTH = 30_000;

export type ChoiceView =
  | { step: "closed" }
  | {
      step: "ask" | "confirm";
      saved: Partial<ResumeSummary>;
      local: Partial<ResumeSummary>;
      running: ResumeAnswer | null;
      error: string;
    };

const CLOSED: ChoiceView = { step: "closed" };

export const choiceView = createStore<ChoiceView>(CLOSED);

function change(part: { step?: "ask" | "confirm"; running?: ResumeAnswer | null; error?: string }): void {
  choiceView.update((view) => (view.step === "closed" ? view : { ...view, ...part }));
}

export const goToStep = (step: "ask" | "confirm") => change({ step, error: "" });

const pauseAfter = (attempt: number) => pause(ASK_AGAIN_AFTER_MS[attempt] ?? LONGEST_PAUSE_MS);

/** The file that was checked, for the next check of it on any device. Its text is there already. */
async function copyFileToAccount(): Promise<void> {
  const file = await published("ceKeptFile")?.();
  if (file) await accountCalls.uploadFile(file, "resume").catch(() => {});
}

/**
 * The check may live only on this device so far. One that the account refuses stays here, marked as not saved. No
 * answer is no refusal: a reload cuts the request off too, and then the choice must still be open for the next page.
 */
async function copyCheckToAccount(): Promise<void> {
  const ats = published("ZM_ATS");
  const state = ats?.loadState();
  if (!ats || !state) return;
  for (let attempt = 0; ; attempt++) {
    try {
      await ats.saveRemote(state, true);
      return await Promise.race([copyFileToAccount(), pause(LONGEST_UPLOAD_MS)]);
    } catch (failure) {
      if (!(failure instanceof Unreachable)) {
        const trackingError = messageOf(failure, "The check is not saved in your account yet.");
        return ats.saveState({ ...state, trackingError });
      }
      await pauseAfter(attempt);
    }
  }
}

async function startFromSaved(): Promise<void> {
  await finishResumeChoice(false);
  const state = await published("ZM_ATS")
    ?.hydrateFromAccount()
    .catch(() => null);
  if (state) {
    const { check, rawText, fileName } = state;
    local.keep("zm_quick_cv", rawText.slice(0, QUICK_TEXT_LENGTH));
    local.keep("zm_quick_name", fileName);
    local.writeJson("zm_quick_check", { check: { ...check, rawText, fileName }, fileName });
  }
  local.writeText("zm_route", state ? "career" : "home");
}

async function startFromDevice(): Promise<void> {
  gate.renew();
  await copyCheckToAccount();
  pendingChoice.remove();
  local.writeText("zm_wiz_step", "0");
  local.remove("zm_wiz_run");
  local.remove("zm_run_id");
  local.writeText("zm_ce_mode", "guided");
  local.writeText("zm_route", "career");
}

/** Makes the device fit what the account has done; then the page loads again, so that every screen starts from it. */
async function follow(answer: ResumeAnswer): Promise<void> {
  const waiting = zmTakeAuthReturn();
  await (answer === "keep-saved" ? startFromSaved() : startFromDevice());
  // What the person signed in for goes on where it was.
  if (waiting?.intent) {
    zmSetAuthReturn(waiting.route, waiting.intent);
    local.writeText("zm_route", waiting.route);
  }
  reopen();
}

async function carryOut(answer: ResumeAnswer): Promise<void> {
  // Settled in another tab meanwhile.
  if (!pendingResumeChoice()) return reopen();
  const { settled = answer } = await resumeChoice(answer, answer === "use-new" ? { confirm: "DELETE" } : undefined);
  await follow(settled);
}

export async function answerChoice(answer: ResumeAnswer): Promise<void> {
  change({ running: answer, error: "" });
  await carryOut(answer).catch((failure: unknown) => {
    change({ running: null, error: messageOf(failure, "That did not work. Try again.") });
  });
}

async function askStatus(stopped: () => boolean): Promise<ResumeChoiceStatus | null> {
  for (let attempt = 0; !stopped(); attempt++) {
    try {
      return await resumeChoice("status");
    } catch {
      await pauseAfter(attempt);
    }
  }
  return null;
}

/** Settles the résumés of the account that has just signed in, with the person's help when there are two. */
async function settle(stopped: () => boolean): Promise<void> {
  const pending = pendingResumeChoice();
  if (!pending) return;
  const status = await askStatus(stopped);
  if (stopped() || !status) return;
  // The page was loaded again while an answer was on its way.
  if (status.settled) return follow(status.settled);
  if (status.conflict) {
    const { saved = {}, brought = {} } = status;
    choiceView.set({ step: "ask", saved, local: pending.local ?? brought, running: null, error: "" });
  } else {
    // The choice ends last: a page that is closed before the check has been copied does it at its next visit.
    gate.release();
    await copyCheckToAccount();
    await finishResumeChoice(true);
  }
}

/** Starts settling; gives back the stop, after which a late answer changes nothing. */
export function startResumeChoice(): () => void {
  let stopped = false;
  void settle(() => stopped);
  return () => {
    stopped = true;
    choiceView.set(CLOSED);
  };
}
