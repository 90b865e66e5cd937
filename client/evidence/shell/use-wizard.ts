import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from "react";
import type { Deliverable } from "../../../core/contract/deliverable";
import { ZMAuth } from "../../access/auth";
import { ceApi } from "../../access/ce-api";
import { listen } from "../../common/events";
import { enterStep, followPlaces, noteStep } from "../../common/places";
import { useStore } from "../../common/store";
import { usePageHidden } from "../../common/use-page-hidden";
import { dropDraft } from "../../workspace/parts/draft";
import { withWritten } from "../../workspace/parts/replaced";
import { useWorkspace } from "../../workspace/screen/use-workspace";
import { addAgentResume, create, generationRun, hostRun, loadWork, takeOverRun } from "../run/generation";
import type { PackageChoice } from "../steps/choose/choice";
import { takeKeptChoice } from "../steps/choose/sign-in-intent";
import { WZ_RECHECK_KINDS } from "../steps/tables";
import { withKnownCheck } from "./settled";
import { keepStep, keptStep, reachableStep, STEP } from "./steps";

/** Where the person stands on the guided road, with the work and the run that its screens show. */
export function useWizard() {
  const [step, setStep] = useState(keptStep);
  const [error, setError] = useState("");
  // Once the person has moved, nothing that is loaded moves them.
  const hasMoved = useRef(false);

  const showStep = useCallback((next: number) => {
    hasMoved.current = true;
    setStep(next);
    setError("");
    keepStep(next);
  }, []);
  const goStep = useCallback(
    (next: number) => {
      enterStep(next);
      showStep(next);
      window.scrollTo(0, 0);
    },
    [showStep],
  );
  useEffect(() => noteStep(step), [step]);
  useEffect(() => followPlaces((place) => typeof place.step === "number" && showStep(place.step)), [showStep]);

  const hasLoaded = useRef(false);
  const fetchWork = useCallback(async () => {
    const work = await withKnownCheck(await loadWork());
    if (!hasLoaded.current && !hasMoved.current) setStep((last) => Math.min(last, reachableStep(work)));
    hasLoaded.current = true;
    return work;
  }, []);

  const beginAnew = useEffectEvent(() => {
    // An upload may itself begin the other evidence, and must not lose its screen to that.
    const isUploading = hasLoaded.current && step === STEP.material;
    if (!hasMoved.current && !isUploading) setStep(STEP.goal);
  });
  useEffect(() => {
    // The workspace is asked for either way, and tells what is wrong.
    ceApi("ce_evidence_start", { intent: "open" }).catch(() => {});
    return listen("zm:evidence-cleared", () => beginAnew());
  }, []);

  const { work, loading, load, change, setCards, setDels } = useWorkspace(setError, fetchWork);
  const run = useStore(generationRun);

  useLayoutEffect(
    () =>
      hostRun({
        onSaved: change,
        onWritten: (deliverable) => setDels((dels) => withWritten(dels, deliverable)),
        onNotBegun() {
          goStep(STEP.choose);
          setError("Your preferences could not be saved. Please try creating the package again.");
        },
      }),
    [change, setDels, goStep],
  );

  function write(choice: PackageChoice) {
    dropDraft("documents");
    void create(choice, work);
  }

  function createPackage(choice: PackageChoice) {
    write(choice);
    goStep(STEP.package);
  }

  // A mailed link opens a second tab, and both are signed in: the package is made in the one that the person looks at.
  const isHidden = usePageHidden();
  const createWhatWaited = useEffectEvent(() => {
    const choice = ZMAuth.signedIn() && takeKeptChoice();
    if (!choice) return;
    write(choice);
    // The person did not ask for another step: Back must not lead to the choice that they have made.
    showStep(STEP.package);
  });
  useEffect(() => {
    if (!loading && !isHidden) createWhatWaited();
  }, [loading, isHidden]);

  /** Its button would make the same package once more. */
  const followOtherTab = useEffectEvent(() => {
    if (step !== STEP.choose || !takeOverRun()) return;
    void load();
    showStep(STEP.package);
  });
  useEffect(() => {
    const heard = () => followOtherTab();
    addEventListener("storage", heard);
    return () => removeEventListener("storage", heard);
  }, []);

  const takeAgentResume = useEffectEvent((deliverable: Deliverable | undefined) => {
    if (!deliverable?.id || !WZ_RECHECK_KINDS.includes(deliverable.kind)) return;
    addAgentResume(deliverable, work);
    goStep(STEP.package);
  });
  useEffect(() => listen("zm:odalie-deliverable-saved", (deliverable) => takeAgentResume(deliverable)), []);

  return { step, goStep, error, setError, work, loading, reload: load, change, setCards, run, createPackage };
}
