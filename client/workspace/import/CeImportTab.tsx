/*
 * Collects a résumé, LinkedIn text and notes, and hands them to `diagnose` from `useResumeImport`.
 * The résumé comes from the device's ATS check, the last import or the drop zone, and `knownText`
 * tells the hook which. A run that is held back shows its warnings and goes out again through
 * `run(true)`; one that succeeds ends in `showDiagnosis`. Dropped or pasted text and the notes are
 * kept as the draft "material", which is read once when the tab opens.
 */
import { useRef, useState } from "react";
import type { AtsState } from "../../../core/contract/ats";
import type { Workspace } from "../../../core/contract/workspace";
import { smoothly } from "../../common/media";
import { Button } from "../../kit/buttons/Button";
import { Segmented } from "../../kit/fields/Segmented";
import { TextArea } from "../../kit/fields/TextArea";
import { Tick } from "../../kit/fields/Tick";
import { ZmInfo } from "../../kit/notes/ZmInfo";
import { Notice } from "../../kit/notice/Notice";
import { Card } from "../../kit/page/layout";
import { CeResumeCard } from "../drop/CeResumeCard";
import { CeResumeDrop } from "../drop/CeResumeDrop";
import { isResumeText } from "../drop/resume-text";
import { CeLinkedInSource } from "../linkedin/CeLinkedInSource";
import { CeSensitiveWarning } from "../parts/CeSensitiveWarning";
import { dropDraft, readDraft, useKeptDraft } from "../parts/draft";
import type { SetError } from "../parts/use-work";
import { CeDiagnosis } from "./CeDiagnosis";
import { DesignNote } from "./DesignNote";
import "./import.css";
import { useResumeImport } from "./use-resume-import";

interface Props {
  /**
   * While undefined, no earlier import is offered and no diagnosis is shown.
   */
  ws: Workspace | undefined;
  atsState: AtsState | null;
  /** Loads the workspace again. */
  onDone: () => Promise<unknown>;
  setError: SetError;
  next: () => void;
}

/**
 * The order matters: the first one on offer is used when nothing was chosen or begun, so a
 * finished check comes before an earlier import.
 */
const SOURCES = [
  { value: "ats", label: "CV from Upload" },
  { value: "saved", label: "Previously imported" },
  { value: "new", label: "Upload or paste" },
] as const;
type Source = (typeof SOURCES)[number]["value"];

/** Gathers résumé, LinkedIn profile and notes, and has them diagnosed. */
export function CeImportTab({ ws, atsState, onDone, setError, next }: Props) {
  const checkedText = atsState?.rawText ?? "";
  // `new` is always on offer, so the list is never empty; the switch appears only from two sources
  // on.
  const isOffered = { ats: isResumeText(checkedText), saved: Boolean(ws?.source_text), new: true };
  const sources = SOURCES.filter(({ value }) => isOffered[value]);
  // Read in the initializer, so later renders do not go back to the draft over what was typed
  // since.
  const [{ notes: keptNotes = "", text = "", fileName = "" }] = useState(() => readDraft("material"));
  // Null means that the person has not chosen, and the source is then worked out anew on each
  // render. A draft with text counts as a choice, so its text is what shows.
  const [chosen, setChosen] = useState<Source | null>(text ? "new" : null);
  // Only the starting value: loading the workspace again does not overwrite what is in the field.
  const [linkedinText, setLinkedinText] = useState(ws?.linkedin_text ?? "");
  const [notes, setNotes] = useState(keptNotes);
  // Not part of the draft, so it has to be ticked again whenever the tab is opened.
  const [cleaned, setCleaned] = useState(false);
  const runRow = useRef<HTMLDivElement>(null);
  // The workspace comes first, because the diagnosis must be there to scroll to. If loading it
  // fails, the draft is not dropped.
  async function showDiagnosis() {
    await onDone();
    dropDraft("material");
    // The diagnosis appears below the button, where nobody is looking yet.
    requestAnimationFrame(() => runRow.current?.scrollIntoView({ behavior: smoothly() }));
  }
  // The draft's text and name only start the hook's state; from here on `drop` holds the current
  // ones.
  const importing = useResumeImport(setError, showDiagnosis, { text, fileName });
  const { drop, warning, design, hasStartedNew, busy, diagnose } = importing;
  useKeptDraft("material", { notes, text: drop.text, fileName: drop.fileName });

  // A check that still ran when the tab opened is offered once it is done, unless something else was begun.
  const hasBegun = Boolean(drop.text || drop.reading);
  // With no choice made, a check that finishes switches an empty tab to "ats". A dropped file
  // keeps "new", even while it is still being read and has no text yet.
  const source = chosen ?? (hasBegun ? "new" : (sources[0]?.value ?? "new"));
  // The hook tells "" from undefined: "" stands for the résumé imported last, while undefined
  // makes it prepare and send the drop zone's text. Turning one into the other would diagnose the
  // wrong résumé.
  const knownText = { ats: checkedText, saved: "", new: undefined }[source];
  // Only the drop zone's text needs its length checked here. A file being read blocks every
  // source, since it may change which résumé is in work; the warning is hidden meanwhile, so an
  // older run cannot be continued.
  const isReady = (source !== "new" || isResumeText(drop.text)) && !drop.reading;
  // False begins a new run; true sends the material again under the run that was held back.
  const run = (acknowledgeSensitive: boolean) => diagnose({ knownText, linkedinText, notes, acknowledgeSensitive });

  return (
    <>
      <Card title="Your resume" className="ce-import-resume">
        {sources.length > 1 && <Segmented label="Your resume" options={sources} value={source} onChange={setChosen} />}
        {source === "ats" && (
          <CeResumeCard text={checkedText} fileName={atsState?.profile?.file.name} source="from Upload" />
        )}
        {source === "saved" && <CeResumeCard text={ws?.source_text ?? ""} source="imported last time" />}
        {source === "new" && <CeResumeDrop id="ce-import" {...drop} />}
        <span className="sr-only" role="status">
          {drop.reading && `Reading ${drop.reading}. Scans and photos take up to half a minute.`}
        </span>
        {design && !drop.reading && <DesignNote state={design} />}
        {hasStartedNew && (
          <Notice kind="info">
            This is a different resume, so it has its own target and evidence. Your earlier work is kept with the
            earlier resume.
          </Notice>
        )}
      </Card>
      <Card title="LinkedIn (optional)">
        <CeLinkedInSource
          id="ce-import-li"
          ws={ws}
          value={linkedinText}
          onChange={setLinkedinText}
          onProfile={onDone}
        />
      </Card>
      <Card title="Notes (optional)">
        <TextArea
          label="Notes (optional)"
          hideLabel
          placeholder="Project descriptions, README excerpts, performance-review quotes, certificates — anything that proves what you did."
          value={notes}
          onChange={setNotes}
        />
      </Card>
      <ZmInfo icon="lock" title="Before you continue: remove confidential material">
        <p>
          Passwords, API keys, private customer data, confidential source code, trade secrets, internal URLs and
          personal data about other people. We stop you when we see a password, a key, an internal address, text marked
          confidential, a bank or card number, or a patient or customer named with their illness or date of birth. The
          rest only you can see.
        </p>
        <Tick label="I've removed confidential employer information" checked={cleaned} onChange={setCleaned} />
      </ZmInfo>
      {isReady && <CeSensitiveWarning {...warning} onContinue={() => run(true)} />}
      <div ref={runRow} className="lay-row">
        <Button
          variant={ws?.diagnosis ? "primary" : "coral"}
          icon="sparkle"
          busy={busy}
          disabled={!isReady || !cleaned || design === "working"}
          onClick={() => run(false)}
        >
          {ws?.diagnosis ? "Run diagnostic again" : "Run free diagnostic"}
        </Button>
        <span className="dim" role="status">
          {busy ? "Reading your material…" : design === "working" && "Wait until your resume's design is saved"}
        </span>
      </div>
      {ws?.diagnosis && <CeDiagnosis diag={ws.diagnosis} next={next} />}
    </>
  );
}
