import { LEAST_WORDS, MOST_PDF_BYTES } from "../../../core/ats/limits";
import type { AtsCheck, AtsLayout, AtsSource, AtsState } from "../../../core/contract/ats";
import type { Print } from "../../../core/contract/print";
import { MOST_RUNS_SENT } from "../../../core/contract/print-limits";
import { printOf } from "../../../core/reading/print/runs";
import { Unreachable } from "../../access/reach";
import { messageOf } from "../../common/texts";
import { digestIfPossible } from "../../intake/digest";
import { isPdf } from "../../intake/file-kinds";
import { readOwnPdf, readPdf } from "../../intake/read-pdf";
import { saveRemote } from "./account-copy";
import { prepareCandidatePool } from "./candidate-pool";
import { loadState, ReplacedCheck, saverFor, saveState } from "./kept-state";
import { loadMoreMatches } from "./match-pages";
import { currentRunId, postAts, uploadToAts } from "./requests";
import { screen } from "./screening";
import { freshState, latest } from "./state";
import { beginCheck } from "./turns";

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
  /** False: only the check is given, and nothing is kept. */
  store?: boolean;
  /** True: the backend keeps the check without an account too. */
  saveAnonymous?: boolean;
  /** Whether the result is still wanted, from a caller that began the check earlier. */
  isLatest?: () => boolean;
}

/** What a check gives that is not kept. */
export interface CheckOnly {
  check: AtsCheck;
  rawText: string;
  stored: false;
}

export type Progress = (step: AnalysisStep) => void;

function testFile(file: File): void {
  if (!isPdf(file)) throw new Error("Only PDF resumes can be checked like an ATS reads them.");
  if (file.size > MOST_PDF_BYTES) throw new Error("The PDF is larger than 5 MB.");
}

interface Read {
  text: string;
  layout: AtsLayout | null;
  fileName: string | null;
  print?: Print | undefined;
  pdf?: { file: Blob; sha256: string | undefined };
}

async function read({ file, bytes, text = "", fileName, source }: AnalysisInput): Promise<Read> {
  if (file) testFile(file);
  const name = fileName ?? file?.name ?? null;
  const pdf = file ?? (bytes ? new Blob([bytes], { type: "application/pdf" }) : null);
  if (!pdf) return { text, layout: null, fileName: name };
  const isOwn = source === "ats_resume" || source === "recruiter_resume";
  const [reading, sha256] = await Promise.all([isOwn ? readOwnPdf(pdf) : readPdf(pdf), digestIfPossible(pdf)]);
  return {
    text: reading.text,
    layout: reading.layout,
    fileName: name,
    print: printOf(reading.pageItems, MOST_RUNS_SENT),
    pdf: { file: pdf, sha256 },
  };
}

/** The profile behind a résumé, and the text it was read from. */
async function readProfile(resume: Read, words: number, runId: string) {
  if (words >= LEAST_WORDS) {
    const { text, print, fileName } = resume;
    const request = { rawText: text, print, fileName, runId };
    const { profile } = await postAts("parse_text", request);
    return { profile, rawText: resume.text };
  }
  if (!resume.pdf) throw new Error("There is too little text here to check. Use a PDF with selectable text.");
  const { profile, rawText = "" } = await uploadToAts(resume.pdf.file, resume.fileName ?? "resume.pdf", runId);
  return { profile, rawText };
}

/** The state with the history that the account keeps; a failure is noted in it and the run goes on. */
async function copyToAccount(state: AtsState, saveAnonymous = false, fileSha256?: string): Promise<AtsState> {
  try {
    const history = await saveRemote(state, saveAnonymous, fileSha256);
    return history ? { ...state, history: latest(history) } : state;
  } catch (failure) {
    const trackingError = messageOf(failure, "The ATS result could not be saved to your tracking history.");
    return { ...state, trackingError };
  }
}

export async function scoreFirstJobs(state: AtsState): Promise<AtsState> {
  const save = saverFor(state);
  let reached = state;
  try {
    reached = await prepareCandidatePool(state);
    return await loadMoreMatches(reached);
  } catch (failure) {
    const matchError = messageOf(failure, "Matching could not start. Open Matches to try again.");
    const failed = { ...reached, matchError };
    // Not for the next page: Safari ends the requests of a page that is being left while its scripts still run.
    return failure instanceof Unreachable ? failed : save(failed);
  }
}

export async function analyzeResumeFile(file: File | null | undefined, progress?: Progress): Promise<AtsState> {
  if (!file) throw new Error("Choose a PDF resume first.");
  return analyze({ file, fileName: file.name, source: "upload", saveAnonymous: true }, progress);
}

/** One whole analysis: read, check, profile, keep, score the first jobs. */
export function analyze(input: AnalysisInput & { store: false }, progress?: Progress): Promise<CheckOnly>;
export function analyze(input: AnalysisInput, progress?: Progress): Promise<AtsState>;
export async function analyze(input: AnalysisInput, progress: Progress = () => {}): Promise<AtsState | CheckOnly> {
  const keeps = input.store !== false;
  const isLatest = input.isLatest ?? (keeps ? beginCheck() : () => true);
  const ifLatest = <Result>(result: Result): Result => {
    if (!isLatest()) throw new ReplacedCheck();
    return result;
  };

  progress("reading");
  const runId = input.runId ?? currentRunId();
  const resume = await read(input);
  const check = ifLatest(await screen(resume));
  if (!keeps) {
    progress("done");
    return { check, rawText: resume.text, stored: false };
  }

  progress("parsing");
  const { profile, rawText } = ifLatest(await readProfile(resume, check.stats.words, runId));
  if (!profile) throw new Error("The resume could not be read into a profile. Try again.");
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
  const save = saverFor(state);
  const copied = save(await copyToAccount(state, input.saveAnonymous, resume.pdf?.sha256));
  if (input.match === false) {
    progress("done");
    return copied;
  }
  progress("matching");
  return ifLatest(await scoreFirstJobs(copied));
}
