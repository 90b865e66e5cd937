import { useEffect, useRef, useState } from "react";
import { ceActiveResumeId, ceApi } from "../../access/ce-api";
import { ceNewRun } from "../../access/evidence-state";
import { untilDeletion } from "../../access/until-deletion";
import { ZM_ATS } from "../../ats/pipeline/zm-ats";
import { send } from "../../common/events";
import { ceReadFile, type DesignCaptureState } from "../../intake/read-file";
import { ceEnsureSourceDesign } from "../../intake/source-design";
import { faultOfReadText, isResumeText } from "../drop/resume-text";
import { useAcknowledgement } from "../parts/use-acknowledgement";
import { type SetError, useWork } from "../parts/use-work";

interface Material {
  /** The text of a résumé that the backend knows, "" for the one imported last. Without it the drop zone's counts. */
  knownText?: string | undefined;
  knownName?: string | undefined;
  linkedinText: string;
  notes: string;
  acknowledgeSensitive: boolean;
  force?: boolean;
}

const NO_RESUME = { text: "", fileName: "" };

/** The way of a résumé from the drop zone to its diagnosis; `onDiagnosed` loads what that has made. */
export function useResumeImport(setError: SetError, onDiagnosed: () => Promise<unknown>, start = NO_RESUME) {
  const [text, onText] = useState(start.text);
  const [fileName, onFileName] = useState(start.fileName);
  const [reading, setReading] = useState("");
  const [design, setDesign] = useState<DesignCaptureState | null>(null);
  const { warnings, heldBack, dismiss } = useAcknowledgement();
  const read = useWork(setError);
  const run = useWork(setError);
  /** From then on the device's ATS check is that of another résumé. */
  const startedNew = useRef(false);

  useEffect(() => {
    void ceEnsureSourceDesign(setDesign).then((answer) => answer === "have" && setDesign("done"));
  }, []);

  function retryDesign() {
    setDesign(null);
    void ceEnsureSourceDesign(setDesign);
  }

  function follow({ startedNewResume }: { startedNewResume: boolean }) {
    if (!startedNewResume) return;
    startedNew.current = true;
    send("zm:resumes");
  }

  /** Lets the backend say which résumé a text belongs to, before anything is filed under it. */
  async function prepareResume(cvText: string, name: string) {
    if (!isResumeText(cvText)) return ceActiveResumeId();
    const reply = await ceApi("ce_resume_prepare", { cvText, fileName: name });
    follow(reply);
    return reply.activeId;
  }

  async function onFile(file: File) {
    const onTextReady = (found: string) => {
      const fault = faultOfReadText(found);
      if (fault) throw new Error(fault);
      return prepareResume(found, file.name);
    };
    setReading(file.name);
    await read.attempt(async () => {
      const found = await ceReadFile(file, { layout: true, onLayout: setDesign, onTextReady });
      onText(found.text);
      onFileName(file.name);
    });
    setReading("");
  }

  const diagnose = ({ knownText, knownName = "", ...material }: Material) =>
    run.attempt(async () => {
      const signal = untilDeletion();
      if (!material.acknowledgeSensitive) ceNewRun();
      if (knownText === undefined) await prepareResume(text, fileName);
      const resume = knownText === undefined ? { cvText: text, fileName } : { cvText: knownText, fileName: knownName };
      const check = startedNew.current ? {} : ZM_ATS.flowCheck();
      const reply = await ceApi("ce_diagnose", { ...resume, ...material, ...check }, { signal });
      if (heldBack(reply)) return;
      follow(reply);
      // Only now it is certain from which file the résumé in work came.
      void ceEnsureSourceDesign(setDesign);
      await onDiagnosed();
    });

  return {
    /** For `CeResumeDrop`. */
    drop: { text, onText, fileName, onFileName, onFile, reading },
    /** For `CeSensitiveWarning`. */
    warning: { warnings, busy: run.busy, onCancel: dismiss },
    design,
    retryDesign,
    /** It changes only in work whose end renders again. */
    hasStartedNew: startedNew.current,
    busy: run.busy,
    diagnose,
  };
}
