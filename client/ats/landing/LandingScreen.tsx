/*
 * Connects the start page to the quick check. A dropped or chosen file goes through `read` to
 * checkFile, and what comes of it is read from the quickCheck store. From there a result can lead
 * to guided mode, or a recognised resume to an update. The code that draws the result is fetched
 * only once there is a check.
 */
import { lazy, Suspense, useLayoutEffect, useState } from "react";
import { CaseNews } from "../../access/CaseNews";
import { ceApi } from "../../access/ce-api";
import { ceAdoptEvidence } from "../../access/evidence-state";
import { afterDictionary } from "../../common/dictionary";
import { useLang } from "../../common/lang";
import { smoothly } from "../../common/media";
import { enterStep } from "../../common/places";
import type { ScreenProps } from "../../common/screens";
import { useStore } from "../../common/store";
import { published, useFetched } from "../../common/surface";
import { messageOf } from "../../common/texts";
import { useAfterPaint } from "../../common/use-after-paint";
import { useResumeChooser } from "../../intake/use-resume-chooser";
import { endChecks } from "../pipeline/turns";
import { DropBar, Hero } from "./Hero";
import { HeroFilm } from "./HeroFilm";
import { HomeSections } from "./HomeSections";
import { startGuidedAt, writeHandOff } from "./hand-off";
import { HERO_CLAIMS } from "./hero-notes";
import "./landing.css";
import { checkFile, followState, forgetKnown, quickCheck, showError } from "./quick-check-run";
import { Scanning } from "./Scanning";

/** Few people meet it, so it is not part of the first paint. */
const KnownResumeDialog = lazy(() => afterDictionary(() => import("./KnownResumeDialog")));

/** The start page: drop a résumé, see what a system sees, go on from there. */
export function LandingScreen({ go, atsState, onAtsComplete, onOpen }: ScreenProps["LandingScreen"]) {
  // These values live in a store outside the component, so the functions that change them are
  // called without passing anything back through local state.
  const { phase, fileName, check, text, state, restored, analysis, known, error, unsaved, savedChanges } =
    useStore(quickCheck);
  // The result writes its numbers as the language does.
  useLang();
  // The sections below the check wait until after the first paint, so they do not hold up the drop
  // bar.
  const isHeroShown = useAfterPaint();
  const [updating, setUpdating] = useState(false);

  // A layout effect runs before the browser paints, so the store hears of a changed atsState ahead
  // of the next visible frame.
  useLayoutEffect(() => followState(atsState), [atsState]);

  const read = (file: File) => {
    // The result comes further down. Back leads to where the file was chosen.
    enterStep("result");
    void checkFile(file, onAtsComplete);
  };
  const { chooser, choose } = useResumeChooser(".pdf,.txt,application/pdf,text/plain", read);

  const openFullResult = () => {
    // The hand-off and the starting step are written before guided mode is opened, so they are in
    // place when it starts.
    writeHandOff({ check, text, fileName });
    startGuidedAt("0");
    // Does nothing when no function is published under this name.
    void published("zmEnterEvidence")?.(go);
  };

  const startUpdate = async (uid: string) => {
    // Locks the dialog for the length of the request.
    setUpdating(true);
    try {
      // Comes first because everything after it depends on the answer: if the request fails, the
      // running checks, the evidence and the step stay as they were.
      const { activeId } = await ceApi("ce_resume_update_start", { uid });
      // The file's own check would put its résumé in work again.
      endChecks();
      // Before the step is written: taking over another evidence clears it.
      ceAdoptEvidence(activeId);
      startGuidedAt("5");
      go("career");
    } catch (failure) {
      // Goes to the store's error, which Hero shows, because the dialog itself closes below.
      showError(messageOf(failure, "The update could not be started."));
    }
    setUpdating(false);
    // Runs after success and failure alike, so the dialog never outlives an attempt.
    forgetKnown();
  };

  // The second argument holds the fetch back until a check exists. Until the code has arrived,
  // `late` is empty and the result area shows no board.
  const late = useFetched("ZM_QUICK_RESULT", check !== null);
  const result = check && late?.zmQuickCheck(check);
  // Findings need both a result and a profile. Until then the hero shows its general claims, and
  // its label changes along with them.
  const findings = result && state?.profile ? late?.heroFindings(result, state) : null;
  // The analysis is only sometimes an object, and only then is its failure read; otherwise the
  // board gets an empty string. The dialog's code is not requested before `known` is set.
  return (
    <div className="jl">
      {chooser}
      <CaseNews className="wrap jl-news" />
      <Hero
        notes={findings ?? HERO_CLAIMS}
        label={findings ? "What the check found" : "What Zelmora does"}
        error={error}
        film={<HeroFilm />}
      >
        <DropBar reading={phase === "reading" ? fileName : ""} onChoose={choose} onFile={read} />
      </Hero>
      <section className="wrap jl-result" aria-live="polite">
        {phase === "reading" && <Scanning fileName={fileName} />}
        {late && result && (
          <late.ResultBoard
            fileName={fileName}
            result={result}
            restored={restored}
            state={state ?? null}
            failure={typeof analysis === "object" ? analysis.failure : ""}
            unsaved={unsaved}
            shelf={<late.ZmResumeSwitch onAdd={choose} refreshKey={savedChanges} />}
            onAdd={choose}
            onFullResult={openFullResult}
            onOpen={onOpen}
          />
        )}
      </section>
      {isHeroShown && (
        <HomeSections
          onCheck={() => {
            // Brings the drop bar back into view, since this button sits at the foot of the page.
            window.scrollTo({ top: 0, behavior: smoothly() });
            choose();
          }}
        />
      )}
      {known && (
        <Suspense>
          <KnownResumeDialog
            resume={known}
            busy={updating}
            onFresh={forgetKnown}
            onUpdate={() => void startUpdate(known.uid)}
          />
        </Suspense>
      )}
    </div>
  );
}
