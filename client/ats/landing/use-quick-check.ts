/*
 * Runs a chosen file through a quick check and then the full analysis, and keeps one view object
 * for the page to draw. checkFile reads the file, screens its text, shows the quick result, saves
 * it and hands over to analyseFully, which reports its steps and gives the finished state to the
 * host. Each run takes a number from a shared counter and compares it after waiting, so an
 * overtaken run no longer writes its results into the view. Without a new file, the view follows
 * the state that the host passes in.
 */
import { useEffect, useRef, useState } from "react";
import type { AtsCheck, AtsState } from "../../../core/contract/ats";
import { ZMAuth } from "../../access/auth";
import { ceApi } from "../../access/ce-api";
import { pause } from "../../common/pause";
import { messageOf } from "../../common/texts";
import { isPdf } from "../../intake/file-kinds";
import { ceKeepFile } from "../../intake/kept-file";
import { ZM_ATS } from "../pipeline/zm-ats";
import { type QuickCheckSummary, zmQuickCheck } from "./quick-check";
import { type FileForCheck, zmReadForCheck } from "./read-for-check";

/** The reading shows for at least this long: a result that flashes up is not trusted. */
const READING_PHASE_MS = 1_100;
/**
 * Words split at white space: 59 are refused, 60 go on to the check.
 */
const LEAST_TOKENS = 60;

/** A résumé that the app wrote and the person owns. */
export interface KnownResume {
  uid: string;
  title: string;
  updates: number;
}

/** How far the full analysis behind the quick result is. */
export type LiveAnalysis = { step: "reading" | "parsing" | "matching" | "done" | "error"; error: string };

export interface QuickCheck {
  phase: "idle" | "reading" | "done" | "error";
  fileName: string;
  result: QuickCheckSummary | null;
  /** Filled from the last visit, not from a file of this one. */
  restored: boolean;
  /**
   * The state that the view was built from. It is compared by identity with the host's state, so a
   * copy would count as a new one.
   */
  run: AtsState | null;
  live: LiveAnalysis | null;
  known: KnownResume | null;
  error: string;
  /** The check and its text, as the guided steps take them over. */
  check: AtsCheck | null;
  text: string;
  /** Rises whenever the shelf of saved résumés may have changed. */
  savedChanges: number;
}

/**
 * The check decides: without one the phase is idle and there is no result, even if the state has a
 * file name or text.
 */
function startingWith(state: AtsState | null): QuickCheck {
  return {
    phase: state?.check ? "done" : "idle",
    fileName: state?.fileName ?? "",
    result: state?.check ? zmQuickCheck(state.check) : null,
    restored: Boolean(state?.check),
    run: state,
    live: state?.check ? { step: "done", error: state.matchError } : null,
    known: null,
    error: "",
    check: state?.check ?? null,
    text: state?.rawText ?? "",
    savedChanges: 0,
  };
}

/**
 * For work that may fail without stopping the check: a rejection becomes undefined, so awaiting it
 * does not throw.
 */
const optional = (work: Promise<unknown>) => work.catch(() => {});

interface Host {
  atsState: AtsState | null;
  onAtsComplete: (state: AtsState) => void;
}

/** One check after the other: the latest file wins, and what an earlier one still brings is dropped. */
export function useQuickCheck({ atsState, onAtsComplete }: Host) {
  const [view, setView] = useState(() => startingWith(atsState));
  // A ref, because runs started in earlier renders must see the newest number, and raising it
  // needs no new render.
  const attempt = useRef(0);
  // Merges into the latest view, not the one of the render that started the work; a run spans many
  // renders and would otherwise undo later changes.
  const change = (part: Partial<QuickCheck>) => setView((now) => ({ ...now, ...part }));
  const savedAgain = () => setView((now) => ({ ...now, savedChanges: now.savedChanges + 1 }));

  // A live step of null counts as not busy, as do "done" and "error".
  const busy = view.phase === "reading" || (view.live !== null && !["done", "error"].includes(view.live.step));
  useEffect(() => {
    // Takes over a state with a check from outside, but not while a file is being worked on.
    // startingWith sets run to that same state, so the condition is false on the next pass and the
    // effect settles.
    if (!busy && atsState?.check && atsState !== view.run) {
      setView((now) => ({ ...startingWith(atsState), restored: now.restored, savedChanges: now.savedChanges }));
    }
  }, [atsState, busy, view.run]);

  async function askWhetherKnown(uid: string, isLatest: () => boolean): Promise<void> {
    const reply = await ceApi<{ known?: boolean; resume?: KnownResume }>("ce_resume_identify", { uid });
    // The reply may arrive after another file was chosen, so the run is checked again here.
    if (reply.known && reply.resume && isLatest()) change({ known: reply.resume });
  }

  async function analyseFully(file: File, read: FileForCheck, isLatest: () => boolean): Promise<void> {
    // A PDF goes in as the file itself, anything else as the text already read.
    const source = isPdf(file) ? { file } : { text: read.text };
    change({ live: { step: "parsing", error: "" } });
    try {
      const state = await ZM_ATS.analyze({ ...source, fileName: file.name, source: "upload" }, (step) => {
        // The reported "done" is held back: the step becomes "done" only together with the final
        // state below.
        if (isLatest() && step !== "done") change({ live: { step, error: "" } });
      });
      // Must stay before onAtsComplete, or the host would receive the analysis of a file that was
      // already replaced.
      if (!isLatest()) return;
      onAtsComplete(state);
      change({
        run: state,
        check: state.check,
        result: zmQuickCheck(state.check),
        live: { step: "done", error: state.matchError },
      });
      if (!ZMAuth.signedIn()) await optional(ZM_ATS.saveRemote(state, true));
      await optional(ceApi("ce_resume_keep"));
      // Rises even if the calls above failed or a newer file is running, since the shelf may have
      // changed all the same.
      savedAgain();
    } catch (failure) {
      // Touches only the live part, so the quick result stays in view when the full analysis
      // fails.
      if (isLatest())
        change({ live: { step: "error", error: messageOf(failure, "The full check could not finish.") } });
    }
  }

  async function checkFile(file: File): Promise<void> {
    // Raising the counter is what makes every earlier run's isLatest false.
    const own = ++attempt.current;
    const isLatest = () => own === attempt.current;
    change({ phase: "reading", fileName: file.name, restored: false, run: null, live: null, error: "", known: null });
    void ceKeepFile(file);
    // Started before the reading, so the work counts towards the time: after 400 ms of work about
    // 700 ms are left to wait. A failure does not wait for it.
    const shown = pause(READING_PHASE_MS);
    try {
      const read = await zmReadForCheck(file);
      if (!isLatest()) return;
      if (read.resumeUid) void optional(askWhetherKnown(read.resumeUid, isLatest));
      // Splitting an empty text gives one empty string, which filter(Boolean) removes so that it
      // counts as 0 words.
      if (read.text.trim().split(/\s+/).filter(Boolean).length < LEAST_TOKENS) {
        throw new Error(
          "We couldn't read enough text from this file — and neither could an application system. Use a PDF with selectable text, not a scan.",
        );
      }
      await optional(ceApi("ce_resume_new"));
      const check = await ZM_ATS.screen({ text: read.text, layout: read.layout, fileName: file.name });
      await shown;
      if (!isLatest()) return;
      // The result is shown before it is saved, so slow or failing saves do not hold it back.
      change({ phase: "done", result: zmQuickCheck(check), check, text: read.text });
      await optional(ceApi("ce_ats_save", { check, profile: null, rawText: read.text, source: "upload" }));
      await optional(ceApi("ce_resume_keep"));
      savedAgain();
      // The saves took time, so the run is checked once more before the long analysis.
      // analyseFully catches its own failures; they do not reach the catch below and the phase
      // stays "done".
      if (isLatest()) await analyseFully(file, read, isLatest);
    } catch (failure) {
      if (isLatest()) change({ phase: "error", error: messageOf(failure, "This file couldn't be read.") });
    }
  }

  return {
    view,
    checkFile,
    forgetKnown: () => change({ known: null }),
    showError: (error: string) => change({ error }),
  };
}
