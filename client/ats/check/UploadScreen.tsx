/*
 * Takes a resume from choice through reading to result. Uploaded files and stored sources both go
 * through `check`, which keeps the progress in `run` and hands the finished state to onComplete;
 * the result is then drawn from the atsState prop, not from local state. A running check takes
 * precedence over a result, and a result over the start view. The error notice and the dialogs sit
 * outside that choice.
 */
import { useState } from "react";
import type { AtsState } from "../../../core/contract/ats";
import type { ScreenProps } from "../../common/screens";
import { local } from "../../common/storage";
import { messageOf } from "../../common/texts";
import { ceKeepFile } from "../../intake/kept-file";
import { useResumeChooser } from "../../intake/use-resume-chooser";
import { Button } from "../../kit/buttons/Button";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { DropZone } from "../../kit/drop-zone/DropZone";
import { Notice } from "../../kit/notice/Notice";
import { Card } from "../../kit/page/layout";
import { Page, PageHeader } from "../../kit/page/Page";
import { PageAside } from "../../kit/page/PageAside";
import { ScanSheet } from "../parts/ScanSheet";
import { scanFinding } from "../parts/scan-finding";
import type { AnalysisStep, Progress } from "../pipeline/analysis";
import { ZM_ATS } from "../pipeline/zm-ats";
import { AtsExplainDialog } from "./AtsExplainDialog";
import { AtsProgress } from "./AtsProgress";
import { AtsResult } from "./AtsResult";
import { AtsSourcePicker } from "./AtsSourcePicker";
import "./check.css";
import { type AtsSourceOption, sourceOptions } from "./grades";
import { useAccountResumes } from "./use-account-resumes";

/**
 * Marks in local storage that the explanation has opened by itself once. "How to read this" opens
 * it without asking for the mark.
 */
const EXPLAINED_KEY = "zm_ats_explained";

/**
 * Present only while a check runs, so null means idle. The label is a file name or the title of a
 * stored source.
 */
interface Run {
  stage: AnalysisStep;
  label: string;
}

/** The whole ATS check: choose a résumé, watch it being read, see what to do about it. */
export function UploadScreen(props: ScreenProps["UploadScreen"]) {
  const { onComplete, hasResume, atsState, goDashboard, onDelete, goCareer } = props;
  // A state without a profile counts as no result and leads to the start view.
  const shown = hasResume && atsState?.profile ? atsState : null;
  // A last check found in the account arrives through the same onComplete as a fresh one.
  const { sources, looking } = useAccountResumes(shown, onComplete);
  const [run, setRun] = useState<Run | null>(null);
  const [error, setError] = useState("");
  const [picking, setPicking] = useState(false);
  const [explaining, setExplaining] = useState(false);
  const canPick = sourceOptions(sources).length > 0;

  // Takes the analysis as a function, so that nothing starts before the guard has passed and the
  // progress callback exists.
  const check = async (label: string, analysis: (progress: Progress) => Promise<AtsState>) => {
    // One check at a time: a file chosen while another is being read is ignored.
    if (run) return;
    setError("");
    setPicking(false);
    // Sets the first stage by hand, so the progress view appears before the analysis reports
    // anything.
    setRun({ label, stage: "reading" });
    try {
      const state = await analysis((stage) => setRun({ label, stage }));
      // Handed over before `run` is cleared below, with no wait in between, so the progress view
      // stays until the result has been passed on.
      onComplete(state);
      // A scan has no findings to explain, and that it is one must be the first thing read.
      if (!local.readText(EXPLAINED_KEY) && !scanFinding(state.check)) {
        // Written only when the explanation opens. If the first check is a scan, the mark stays
        // unset and the explanation waits for the first result that is not.
        local.writeText(EXPLAINED_KEY, "1");
        setExplaining(true);
      }
    } catch (failure) {
      // A failed analysis never reaches onComplete, so an earlier result comes back into view with
      // the message beneath it.
      setError(messageOf(failure, "The check could not run."));
    }
    // Reached after success and failure alike, because the catch does not throw again. Otherwise
    // the screen would stay on its progress view and refuse further checks.
    setRun(null);
  };

  const checkFile = (file: File) =>
    check(file.name, (progress) => {
      // Started once and shared: ceKeepFile gets the same promise that `check` waits for, so the
      // file is not analysed twice.
      const analysis = ZM_ATS.analyzeResumeFile(file, progress);
      // Not awaited, so the result does not wait for the file to be kept.
      void ceKeepFile(file, analysis);
      return analysis;
    });
  const checkSource = (option: AtsSourceOption) =>
    check(option.title, (progress) => ZM_ATS.analyzeSource(option, sources, progress));

  const takeFile = (file: File) => void checkFile(file);
  const { chooser, choose } = useResumeChooser("application/pdf,.pdf", takeFile);
  // One element for two places, the card of the start view and the dialog over a result. Uploading
  // closes the dialog before the file chooser opens.
  const picker = (
    <AtsSourcePicker
      sources={sources}
      busy={run !== null}
      onCheck={(option) => void checkSource(option)}
      onUpload={() => {
        setPicking(false);
        choose();
      }}
    />
  );

  // "Check another resume" opens the dialog only when there is something to pick, and the file
  // chooser otherwise. The dialog also needs a result and no running check.
  return (
    <Page width="text">
      {chooser}
      {run ? (
        <>
          <PageHeader title="Checking your resume" />
          <PageAside art="zmReading" />
          <AtsProgress stage={run.stage} fileName={run.label} />
        </>
      ) : shown ? (
        <AtsResult
          state={shown}
          goDashboard={goDashboard}
          goCareer={goCareer}
          onDelete={() => {
            // The page scrolls up at once and does not wait for the deletion to finish.
            void onDelete();
            window.scrollTo({ top: 0 });
          }}
          onCheckAnother={() => (canPick ? setPicking(true) : choose())}
          onExplain={() => setExplaining(true)}
        />
      ) : (
        <>
          <PageHeader
            title="Check your resume like an ATS reads it"
            lead="Application systems read the text in your file, file it under its headings and search it for the words in each job. This check does the same, then scores your resume against open jobs."
          />
          <PageAside art="ats" />
          {looking ? (
            <p className="dim" role="status">
              Looking for your last check…
            </p>
          ) : canPick ? (
            <Card title="Which resume should we check?">{picker}</Card>
          ) : (
            <DropZone
              picture={<ScanSheet still />}
              title="Drop your resume PDF here"
              hint={
                <>
                  or <u>choose a file</u> — up to 5 MB
                </>
              }
              onChoose={choose}
              onFile={takeFile}
            />
          )}
        </>
      )}
      <Notice reveal>{error}</Notice>
      {picking && shown && !run && (
        <ZmDialog
          art="templates"
          title="Which resume should we check?"
          onClose={() => setPicking(false)}
          actions={<Button onClick={() => setPicking(false)}>Cancel</Button>}
        >
          <p>The check reads the real file, because that is what an employer's system receives.</p>
          {picker}
        </ZmDialog>
      )}
      {explaining && (
        <AtsExplainDialog onClose={() => setExplaining(false)} onMatches={shown ? goDashboard : undefined} />
      )}
    </Page>
  );
}
