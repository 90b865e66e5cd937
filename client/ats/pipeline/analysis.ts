import type { AtsCheck, AtsLayout, AtsProfile, AtsSource, AtsState } from "../../../core/contract/ats";
import { ZMAuth } from "../../access/auth";
import { messageOf } from "../../common/texts";
import { readPdf } from "../../intake/read-pdf";
import { saveRemote } from "./account-copy";
import { prepareCandidatePool } from "./candidate-pool";
import { loadState, saveState } from "./kept-state";
import { loadMoreMatches } from "./match-pages";
import { currentRunId, postAts, uploadToAts } from "./requests";
import { screen } from "./screening";
import { freshState, latest } from "./state";

const MAX_FILE_BYTES = 5_242_880;
/** Below this a text is too short to be a résumé; a PDF then holds pictures of text. */
const LEAST_WORDS = 60;

export type AnalysisStep = "reading" | "parsing" | "matching" | "done";

export interface AnalysisInput {
  /** A chosen file: it is tested before it is read. */
  file?: File;
  bytes?: Uint8Array<ArrayBuffer>;
  text?: string;
  fileName?: string;
  runId?: string;
  source?: AtsSource;
  sourceLabel?: string;
  sourceKey?: string;
  /** False: no jobs are scored. */
  match?: boolean;
}

/** What a check gives that is not kept. */
export interface CheckOnly {
  check: AtsCheck;
  rawText: string;
  stored: false;
}

export type Progress = (step: AnalysisStep) => void;

function testFile(file: File): void {
  if (!/\.pdf$/i.test(file.name) && file.type !== "application/pdf") {
    throw new Error("Only PDF resumes can be checked like an ATS reads them.");
  }
  if (file.size > MAX_FILE_BYTES) throw new Error("The PDF is larger than 5 MB.");
}

interface Read {
  text: string;
  layout: AtsLayout | null;
  bytes: Uint8Array<ArrayBuffer> | undefined;
  fileName: string | null;
}

async function read({ file, bytes, text = "", fileName }: AnalysisInput): Promise<Read> {
  if (file) testFile(file);
  const content = file ? new Uint8Array(await file.arrayBuffer()) : bytes;
  const name = fileName ?? file?.name ?? null;
  if (!content) return { text, layout: null, bytes: undefined, fileName: name };
  const pdf = await readPdf(content);
  return { text: pdf.text, layout: pdf.layout, bytes: content, fileName: name };
}

/** Checks a résumé without keeping anything. */
export async function checkOnly(input: AnalysisInput, progress: Progress = () => {}): Promise<CheckOnly> {
  progress("reading");
  const { text, layout, fileName } = await read(input);
  const check = await screen({ text, layout, fileName });
  progress("done");
  return { check, rawText: text, stored: false };
}

interface ProfileReply {
  profile: AtsProfile;
  rawText?: string;
}

/** The profile behind a résumé, and the text it was read from. */
async function readProfile(resume: Read, words: number, runId: string): Promise<ProfileReply & { rawText: string }> {
  if (words >= LEAST_WORDS) {
    const request = { mode: "parse_text", rawText: resume.text, fileName: resume.fileName, runId };
    const { profile } = await postAts<ProfileReply>(request);
    return { profile, rawText: resume.text };
  }
  if (!resume.bytes) {
    throw new Error("There is too little text here to check. Use a PDF with selectable text.");
  }
  const pdf = new Blob([resume.bytes], { type: "application/pdf" });
  const { profile, rawText = "" } = await uploadToAts<ProfileReply>(pdf, resume.fileName ?? "resume.pdf", runId);
  return { profile, rawText };
}

/** Keeps a copy with the account; a failure is noted in the state and the run goes on. */
async function copyToAccount(state: AtsState): Promise<AtsState> {
  if (!ZMAuth.signedIn()) return state;
  const copied = await saveRemote(state).then(
    (history) => (history ? { ...state, history: latest(history) } : state),
    (failure) => ({
      ...state,
      trackingError: messageOf(failure, "The ATS result could not be saved to your tracking history."),
    }),
  );
  saveState(copied);
  return copied;
}

async function scoreFirstJobs(state: AtsState): Promise<AtsState> {
  let reached = state;
  try {
    reached = await prepareCandidatePool(state);
    return await loadMoreMatches(reached);
  } catch (failure) {
    const matchError = messageOf(failure, "Matching could not start. Open Matches to try again.");
    const failed = { ...reached, matchError };
    saveState(failed);
    return failed;
  }
}

export async function analyzeResumeFile(file: File | null | undefined, progress?: Progress): Promise<AtsState> {
  if (!file) throw new Error("Choose a PDF resume first.");
  return analyze({ file, fileName: file.name, source: "upload" }, progress);
}

/** Counts the runs, so that a late one cannot replace what a newer one has stored. */
let latestRun = 0;

export class ReplacedRun extends Error {
  constructor() {
    super("Another resume was chosen meanwhile.");
  }
}

/** One whole analysis: read, check, profile, keep, score the first jobs. */
export async function analyze(input: AnalysisInput, progress: Progress = () => {}): Promise<AtsState> {
  const run = ++latestRun;
  const stillWanted = () => {
    if (run !== latestRun) throw new ReplacedRun();
  };
  progress("reading");
  const runId = input.runId ?? currentRunId();
  const resume = await read(input);
  const check = await screen(resume);
  stillWanted();
  progress("parsing");
  const { profile, rawText } = await readProfile(resume, check.stats.words, runId);
  if (!profile) throw new Error("The resume could not be read into a profile. Try again.");
  stillWanted();
  const outcome = {
    check,
    profile,
    rawText,
    source: input.source ?? "upload",
    sourceLabel: input.sourceLabel ?? null,
    fileName: resume.fileName,
    sourceKey: input.sourceKey ?? null,
    runId,
  };
  const state = freshState(outcome, loadState()?.history ?? [], new Date());
  saveState(state);
  const copied = await copyToAccount(state);
  stillWanted();
  if (input.match === false) {
    progress("done");
    return copied;
  }
  progress("matching");
  const scored = await scoreFirstJobs(copied);
  stillWanted();
  return scored;
}
