import type { ResumeAnswer, ResumeChoiceStatus, ResumeSummary } from "../../core/contract/session";
import { pause } from "../common/pause";
import { local } from "../common/storage";
import { createStore } from "../common/store";
import { published } from "../common/surface";
import { messageOf } from "../common/texts";
import { reopen } from "./session/reopen";
import { finishResumeChoice, gate, pendingResumeChoice, resumeChoice } from "./session/resume-choice";
import { pendingChoice } from "./session/resume-gate";

/** While nobody knows whether two résumés met, every request of the app waits: so the question is asked again. */
const ASK_AGAIN_AFTER_MS = [2_000, 5_000, 15_000];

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

/** A missing value removes the key. */
function keep(key: string, value: string | null | undefined): void {
  if (value) local.writeText(key, value);
  else local.remove(key);
}

/** The check lives only on this device so far. One that the account does not take stays here, marked as not saved. */
async function copyCheckToAccount(): Promise<void> {
  const ats = published("ZM_ATS");
  const state = ats?.loadState();
  if (!ats || !state) return;
  await ats.saveRemote(state, true).catch((failure: unknown) => {
    ats.saveState({ ...state, trackingError: messageOf(failure, "The check is not saved in your account yet.") });
  });
}

async function startFromSaved(): Promise<void> {
  await finishResumeChoice(false);
  const state = await published("ZM_ATS")
    ?.hydrateFromAccount()
    .catch(() => null);
  if (state) {
    const { check, rawText, fileName } = state;
    keep("zm_quick_cv", rawText.slice(0, QUICK_TEXT_LENGTH));
    keep("zm_quick_name", fileName);
    local.writeJson("zm_quick_check", { check: { ...check, rawText, fileName }, fileName });
  }
  keep("zm_route", state ? "career" : "home");
}

async function startFromDevice(): Promise<void> {
  gate.renew();
  await copyCheckToAccount();
  pendingChoice.remove();
  keep("zm_wiz_step", "0");
  keep("zm_wiz_run", null);
  keep("zm_run_id", null);
  keep("zm_ce_mode", "guided");
  keep("zm_route", "career");
}

/** Carries out an answer; then the page loads again, so that every screen starts from what was decided. */
async function carryOut(answer: ResumeAnswer): Promise<void> {
  const pending = pendingResumeChoice();
  // Settled in another tab meanwhile: a second answer could delete what the first one kept.
  if (!pending) return reopen();
  pendingChoice.write({ ...pending, answer });
  try {
    await resumeChoice(answer, answer === "use-new" ? { confirm: "DELETE" } : undefined);
  } catch (failure) {
    pendingChoice.write({ ...pending, answer: undefined });
    throw failure;
  }
  await (answer === "keep-saved" ? startFromSaved() : startFromDevice());
  reopen();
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
      return await resumeChoice<ResumeChoiceStatus>("status");
    } catch {
      await pause(ASK_AGAIN_AFTER_MS[attempt] ?? ASK_AGAIN_AFTER_MS.at(-1) ?? 0);
    }
  }
  return null;
}

/** Settles the résumés of the account that has just signed in, with the person's help when there are two. */
async function settle(stopped: () => boolean): Promise<void> {
  const pending = pendingResumeChoice();
  if (!pending) return;
  // The page was loaded again while an answer was on its way. Giving it twice is harmless.
  if (
    pending.answer &&
    (await carryOut(pending.answer).then(
      () => true,
      () => false,
    ))
  )
    return;
  const status = await askStatus(stopped);
  if (stopped() || !status) return;
  if (status.conflict) {
    choiceView.set({ step: "ask", saved: status.saved ?? {}, local: pending.local ?? {}, running: null, error: "" });
  } else {
    await finishResumeChoice(true);
    await copyCheckToAccount();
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
