import { type ChangeEvent, type DragEvent, useEffect, useRef, useState } from "react";
import type { AtsSources, AtsState } from "../../../core/contract/ats";
import type { ScreenInputs } from "../../common/screens";
import { local } from "../../common/storage";
import { messageOf } from "../../common/texts";
import { ceKeepFile } from "../../intake/kept-file";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { Icon } from "../../kit/icons";
import type { AnalysisStep, Progress } from "../pipeline/analysis";
import { ZM_ATS } from "../pipeline/zm-ats";
import { AtsExplainDialog } from "./AtsExplainDialog";
import { AtsProgress } from "./AtsProgress";
import { AtsResult } from "./AtsResult";
import { AtsSourcePicker } from "./AtsSourcePicker";
import "./check.css";
import { type AtsSourceOption, sourceOptions } from "./grades";

const EXPLAINED_KEY = "zm_ats_explained";
const NO_SOURCES: AtsSources = { original: null, documents: [] };

/** The résumés the backend holds, and the account's last check when this device has none. */
function useAccountResumes(shown: AtsState | null, onComplete: (state: AtsState) => void) {
  const [sources, setSources] = useState(NO_SOURCES);
  const [hydrating, setHydrating] = useState(!shown);

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once, when the screen opens
  useEffect(() => {
    let here = true;
    const whileHere =
      <T,>(work: (value: T) => void) =>
      (value: T) => {
        if (here) work(value);
      };
    ZM_ATS.resumeSources().then(whileHere(setSources), () => {});
    if (!shown) {
      ZM_ATS.hydrateFromAccount()
        .then(whileHere((state: AtsState | null) => state && onComplete(state)))
        .catch(() => {})
        .finally(() => whileHere(setHydrating)(false));
    }
    return () => {
      here = false;
    };
  }, []);
  return { sources, hydrating };
}

interface Run {
  stage: AnalysisStep;
  label: string;
}

/** The whole ATS check: choose a résumé, watch it being read, see what to do about it. */
export function UploadScreen(inputs: ScreenInputs["UploadScreen"]) {
  const { onComplete, hasResume, atsState, goDashboard, onDelete, goCareer } = inputs;
  const shown = hasResume && atsState?.profile ? atsState : null;
  const { sources, hydrating } = useAccountResumes(shown, onComplete);
  const [run, setRun] = useState<Run | null>(null);
  const [error, setError] = useState("");
  const [picking, setPicking] = useState(false);
  const [explaining, setExplaining] = useState(false);
  const chooser = useRef<HTMLInputElement>(null);
  const options = sourceOptions(sources);

  const check = async (label: string, analysis: (progress: Progress) => Promise<AtsState>) => {
    if (run) return;
    setError("");
    setPicking(false);
    setRun({ label, stage: "reading" });
    try {
      onComplete(await analysis((stage) => setRun({ label, stage })));
      if (!local.readText(EXPLAINED_KEY)) {
        local.writeText(EXPLAINED_KEY, "1");
        setExplaining(true);
      }
    } catch (failure) {
      setError(messageOf(failure, "The check could not run."));
    }
    setRun(null);
  };

  const checkFile = (file: File) =>
    check(file.name, (progress) => {
      void ceKeepFile(file);
      return ZM_ATS.analyzeResumeFile(file, progress);
    });
  const checkSource = (option: AtsSourceOption) =>
    check(option.title, (progress) => ZM_ATS.analyzeSource(option.source, sources, progress));

  const choose = () => {
    setPicking(false);
    chooser.current?.click();
  };
  const chosen = ({ currentTarget }: ChangeEvent<HTMLInputElement>) => {
    const [file] = currentTarget.files ?? [];
    currentTarget.value = "";
    if (file) void checkFile(file);
  };
  const picker = (
    <AtsSourcePicker
      options={options}
      busy={run !== null}
      onCheck={(option) => void checkSource(option)}
      onUpload={choose}
    />
  );

  return (
    <div className="wrap ats-page">
      <input
        ref={chooser}
        type="file"
        hidden
        accept="application/pdf,.pdf"
        aria-label="Resume file"
        onChange={chosen}
      />
      {run ? (
        <>
          <h1>Checking your resume</h1>
          <AtsProgress stage={run.stage} fileName={run.label} />
        </>
      ) : shown ? (
        <AtsResult
          state={shown}
          goDashboard={goDashboard}
          goCareer={goCareer}
          onDelete={() => void onDelete()}
          onCheckAnother={() => (options.length ? setPicking(true) : choose())}
          onExplain={() => setExplaining(true)}
        />
      ) : (
        <>
          <h1>Check your resume like an ATS reads it</h1>
          <p className="lead">
            Application systems read the text in your file, file it under its headings and search it for the words in
            each job. This check does the same, then scores your resume against open jobs.
          </p>
          {hydrating ? (
            <p className="dim" role="status">
              Looking for your last check…
            </p>
          ) : options.length ? (
            <section className="card ats-choice">
              <h2>Which resume should we check?</h2>
              {picker}
            </section>
          ) : (
            <DropZone onChoose={choose} onFile={(file) => void checkFile(file)} />
          )}
        </>
      )}
      {error && (
        <p className="notice error" role="alert">
          {error}
        </p>
      )}
      {picking && shown && !run && (
        <ZmDialog
          art="templates"
          title="Which resume should we check?"
          onClose={() => setPicking(false)}
          actions={
            <button type="button" className="btn" onClick={() => setPicking(false)}>
              Cancel
            </button>
          }
        >
          <p>The check reads the real file, because that is what an employer's system receives.</p>
          {picker}
        </ZmDialog>
      )}
      {explaining && (
        <AtsExplainDialog onClose={() => setExplaining(false)} onMatches={shown ? goDashboard : undefined} />
      )}
    </div>
  );
}

function DropZone({ onChoose, onFile }: { onChoose: () => void; onFile: (file: File) => void }) {
  const [over, setOver] = useState(false);
  const drop = (event: DragEvent) => {
    event.preventDefault();
    setOver(false);
    const [file] = event.dataTransfer.files;
    if (file) onFile(file);
  };
  return (
    <button
      type="button"
      className={`ats-drop ${over ? "over" : ""}`}
      onClick={onChoose}
      onDragOver={(event) => {
        event.preventDefault();
        setOver(true);
      }}
      onDragLeave={() => setOver(false)}
      onDrop={drop}
    >
      <Icon.upload width="26" />
      <strong>Drop your resume PDF here</strong>
      <span className="dim">
        or <b>choose a file</b> — up to 5 MB
      </span>
    </button>
  );
}
