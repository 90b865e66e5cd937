import { LEAST_WORDS } from "../../../core/ats/limits";
import type { ActionFields } from "../../../core/contract/actions/all";
import type { AtsCheck, AtsState, KnownResume } from "../../../core/contract/ats";
import { ceApi } from "../../access/ce-api";
import { pause } from "../../common/pause";
import { createStore } from "../../common/store";
import { whenPublished } from "../../common/surface";
import { messageOf } from "../../common/texts";
import { hasConsent } from "../../head/phone/consent";
import { digestIfPossible } from "../../intake/digest";
import { isPdf } from "../../intake/file-kinds";
import { ceKeepFile } from "../../intake/kept-file";
import { beginCheck } from "../pipeline/turns";
import { ZM_ATS } from "../pipeline/zm-ats";
import { checkedHere, keepHere } from "./checked-here";
import { whenCounted } from "./counting";

/** The reading shows for at least this long: a result that flashes up is not trusted. */
const READING_PHASE_MS = 1_100;
/** Thai sets no spaces between words, which have about six signs. */
const TOKEN = /[^\s\u0e00-\u0e7f]+|[\u0e00-\u0e7f]{1,6}/g;

interface QuickCheck {
  phase: "idle" | "reading" | "done" | "error";
  fileName: string;
  check: AtsCheck | null;
  text: string;
  /** Shows the check of an earlier visit. */
  restored: boolean;
  /** What the full analysis made of the file; undefined until it has ended well. */
  state: AtsState | null | undefined;
  /** The full analysis behind the quick result. */
  analysis: "none" | "running" | { failure: string };
  known: KnownResume | null;
  error: string;
  /** Why the check is not kept; "" while it is. */
  unsaved: string;
  /** Rises whenever the shelf of saved résumés may have changed. */
  savedChanges: number;
}

const NOT_SENT = "Processing cancelled. Your request was not sent.";

function startingWith(state: AtsState | null): QuickCheck {
  const here = state ? null : checkedHere.get();
  const check = state?.check ?? here?.check ?? null;
  return {
    phase: check ? "done" : "idle",
    fileName: state?.fileName ?? here?.fileName ?? "",
    check,
    text: state?.rawText ?? here?.text ?? "",
    restored: true,
    state,
    analysis: here ? { failure: NOT_SENT } : "none",
    known: null,
    error: "",
    unsaved: state?.trackingError ?? "",
    savedChanges: 0,
  };
}

/** The check on the start page. It goes on while the person looks at other screens. */
export const quickCheck = createStore(startingWith(null));

const change = (part: Partial<QuickCheck>) => quickCheck.update((now) => ({ ...now, ...part }));

/** Whether the check on show was made on this page and still is the latest. */
let isCurrent = () => false;
let followed: AtsState | null = null;

/** Shows the app's latest check, unless this page has made, or is making, a newer one. */
export function followState(state: AtsState | null): void {
  const isNews = state !== followed;
  followed = state;
  const { phase, analysis, state: shown } = quickCheck.get();
  const isBusy = phase === "reading" || analysis === "running";
  const stays = isCurrent() && (isBusy || (phase === "done" && !isNews));
  if (!stays && state !== shown) quickCheck.set(startingWith(state));
}

export const forgetKnown = () => change({ known: null });
export const showError = (error: string) => change({ error });

const optional = (work: Promise<unknown>) => work.catch(() => {});

async function askWhetherKnown(uid: string, isLatest: () => boolean): Promise<void> {
  const reply = await ceApi("ce_resume_identify", { uid });
  if (reply.known && isLatest()) change({ known: reply.resume });
}

async function putOnShelf(): Promise<void> {
  await optional(ceApi("ce_resume_keep"));
  change({ savedChanges: quickCheck.get().savedChanges + 1 });
}

/** Checks a file on the device, then has it analysed in full. The latest file wins; what an earlier one still brings is dropped. */
export async function checkFile(file: File, onAnalysed: (state: AtsState) => void): Promise<void> {
  const isLatest = beginCheck();
  isCurrent = isLatest;
  const { savedChanges } = quickCheck.get();
  keepHere(null);
  quickCheck.set({
    ...startingWith(null),
    phase: "reading",
    fileName: file.name,
    restored: false,
    state: undefined,
    savedChanges,
  });
  const checked = checkQuickly(file, isLatest);
  const agreed = checked.then(
    (quick) => quick !== null && mayBeSent(quick, file.name, isLatest),
    () => false,
  );
  void ceKeepFile(file, agreed);
  try {
    const quick = await checked;
    if (!quick || !(await agreed)) return;
    await keepCheck(quick, isLatest);
    if (isLatest()) await analyse(file, quick.rawText, isLatest, onAnalysed);
  } catch (failure) {
    if (isLatest()) change({ phase: "error", error: messageOf(failure, "This file couldn't be read.") });
  }
}

/** Nothing of a résumé leaves the device before its owner has agreed. Who refuses keeps the score here. */
async function mayBeSent({ check, rawText: text }: Checked, fileName: string, isLatest: () => boolean) {
  // The question stops the page: the dial would stand at a score that is none.
  if (!hasConsent()) await whenCounted();
  if (!isLatest()) return false;
  const refusal = await window.ZMMobile?.beforeProcessing("ce_ats_save").then(
    () => "",
    (failure) => messageOf(failure, NOT_SENT),
  );
  if (refusal && isLatest()) {
    keepHere({ check, text, fileName });
    change({ restored: true, analysis: { failure: refusal } });
  }
  return !refusal && isLatest();
}

/** What the quick check sends to be kept. */
type Checked = Pick<ActionFields<"ce_ats_save">, "uid" | "fileSha256"> & { check: AtsCheck; rawText: string };

/** Nothing where a later file has taken its place. */
async function checkQuickly(file: File, isLatest: () => boolean): Promise<Checked | null> {
  const shown = pause(READING_PHASE_MS);
  // Asked while the file is read; the check itself tells of a failure.
  void optional(ZM_ATS.screeningVersion());
  const { zmReadForCheck } = await whenPublished("ZM_QUICK_RESULT");
  const { text, layout, print, resumeUid } = await zmReadForCheck(file);
  if (!isLatest()) return null;
  if (resumeUid) void optional(askWhetherKnown(resumeUid, isLatest));
  if ((text.match(TOKEN)?.length ?? 0) < LEAST_WORDS) {
    throw new Error(
      "We couldn't read enough text from this file — and neither could an application system. Use a PDF with selectable text, not a scan.",
    );
  }
  const [check, fileSha256] = await Promise.all([
    ZM_ATS.screen({ text, layout, print, fileName: file.name }),
    digestIfPossible(file),
    optional(ceApi("ce_resume_new")),
  ]);
  await shown;
  if (!isLatest()) return null;
  change({ phase: "done", check, text, analysis: "running" });
  return { check, rawText: text, uid: resumeUid, fileSha256 };
}

async function keepCheck(quick: Checked, isLatest: () => boolean): Promise<void> {
  // The check stands all the same; the person learns that it is not kept, and why.
  const unsaved = await ceApi("ce_ats_save", { ...quick, profile: null, source: "upload" }).then(
    () => "",
    (failure) => messageOf(failure, "Something went wrong on our side. Try again in a moment."),
  );
  if (!isLatest()) return;
  change({ unsaved });
  await putOnShelf();
}

async function analyse(
  file: File,
  text: string,
  isLatest: () => boolean,
  onAnalysed: (state: AtsState) => void,
): Promise<void> {
  try {
    const resume = isPdf(file) ? { file } : { text };
    const input = { ...resume, fileName: file.name, source: "upload", saveAnonymous: true, isLatest } as const;
    const state = await ZM_ATS.analyze(input);
    change({ state, check: state.check, analysis: "none", unsaved: state.trackingError ?? "" });
    onAnalysed(state);
    if (isLatest()) await putOnShelf();
  } catch (failure) {
    if (isLatest()) change({ analysis: { failure: messageOf(failure, "The full check could not finish.") } });
  }
}
