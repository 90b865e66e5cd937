import { type ChangeEvent, useRef, useState } from "react";
import { ceApi } from "../../access/ce-api";
import { prefersReducedMotion } from "../../common/media";
import type { ScreenInputs } from "../../common/screens";
import { published } from "../../common/surface";
import { messageOf } from "../../common/texts";
import { ZmResumeSwitch } from "../shelf/ResumeSwitch";
import { DropBar, Hero } from "./Hero";
import { HeroFilm } from "./HeroFilm";
import { HomeSections } from "./HomeSections";
import { startGuidedAt, writeHandOff } from "./hand-off";
import { KnownResumeDialog } from "./KnownResumeDialog";
import "./landing.css";
import { HERO_CLAIMS, heroFindings } from "./quick-check";
import { ResultBoard } from "./ResultBoard";
import { useQuickCheck } from "./use-quick-check";

const scrollBehavior = (): ScrollBehavior => (prefersReducedMotion() ? "auto" : "smooth");

/** The start page: drop a résumé, see what a system sees, go on from there. */
export function LandingScreen({ go, atsState, onAtsComplete }: ScreenInputs["LandingScreen"]) {
  const { view, checkFile, forgetKnown, showError } = useQuickCheck({ atsState, onAtsComplete });
  const [updating, setUpdating] = useState(false);
  const chooser = useRef<HTMLInputElement>(null);
  const board = useRef<HTMLElement>(null);
  const { result, run, known, check, text, fileName } = view;

  const read = (file: File) => {
    void checkFile(file);
    requestAnimationFrame(() => board.current?.scrollIntoView({ block: "start", behavior: scrollBehavior() }));
  };
  const choose = () => chooser.current?.click();
  const chosen = ({ currentTarget }: ChangeEvent<HTMLInputElement>) => {
    const [file] = currentTarget.files ?? [];
    // Emptied, so that the same file can be chosen again.
    currentTarget.value = "";
    if (file) read(file);
  };

  const openFullResult = () => {
    writeHandOff({ check: check ?? undefined, text, fileName });
    startGuidedAt("0");
    void published("zmEnterEvidence")?.(go);
  };

  const startUpdate = async (uid: string) => {
    setUpdating(true);
    try {
      await ceApi("ce_resume_update_start", { uid });
      startGuidedAt("5");
      go("career");
    } catch (failure) {
      showError(messageOf(failure, "The update could not be started."));
    }
    setUpdating(false);
    forgetKnown();
  };

  const found = result && run?.profile;
  return (
    <div className="jl">
      <input
        ref={chooser}
        type="file"
        hidden
        accept=".pdf,.txt,application/pdf,text/plain"
        onChange={chosen}
        aria-label="Resume file"
      />
      <Hero
        notes={found ? heroFindings(result, run.profile, run) : HERO_CLAIMS}
        found={Boolean(found)}
        error={view.error}
        film={<HeroFilm />}
      >
        <DropBar reading={view.phase === "reading" ? fileName : ""} onChoose={choose} onFile={read} />
      </Hero>
      <ResultBoard
        ref={board}
        view={view}
        shelf={<ZmResumeSwitch onAdd={choose} refreshKey={view.savedChanges} />}
        onAdd={choose}
        onFullResult={openFullResult}
      />
      <HomeSections
        onCheck={() => {
          window.scrollTo({ top: 0, behavior: scrollBehavior() });
          choose();
        }}
      />
      {known && (
        <KnownResumeDialog
          resume={known}
          busy={updating}
          onFresh={forgetKnown}
          onUpdate={() => void startUpdate(known.uid)}
        />
      )}
    </div>
  );
}
