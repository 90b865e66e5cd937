import { type ReactNode, useEffect, useState } from "react";
import type { CareerWorkspace } from "../../../core/contract/workspace";
import { openLayers } from "../../common/focus";
import { local } from "../../common/storage";
import { stageStandings } from "./standing";
import { ZmEvidenceGuide } from "./ZmEvidenceGuide";
import { ZmEvidenceIntro, zmegIntroSeen } from "./ZmEvidenceIntro";
import { ZmEvidenceCtx } from "./ZmEvidenceStrip";

const INTRO_DELAY_MS = 700;

interface Props {
  step: number;
  work: CareerWorkspace;
  goStep: (step: number) => void;
  /** Whoever has just deleted their work is told so, and greeted on another visit. */
  isEmptied: boolean;
  children: ReactNode;
}

/** Around the loaded page of the guided road: tells its strip where the work stands, and opens intro and guide. */
export function GuideHost({ step, work, goStep, isEmptied, children }: Props) {
  const [shown, setShown] = useState<"intro" | "guide" | null>(null);
  const openGuide = () => setShown("guide");
  const close = () => setShown(null);

  // Who comes with a resume wants its result, and is not told first what there would be.
  const hasBegun = Boolean(work.workspace?.source_text || local.readText("zm_quick_cv"));
  useEffect(() => {
    if (hasBegun || isEmptied || zmegIntroSeen()) return;
    const timer = setTimeout(() => {
      if (!openLayers().length) setShown("intro");
    }, INTRO_DELAY_MS);
    return () => clearTimeout(timer);
  }, [hasBegun, isEmptied]);

  return (
    <ZmEvidenceCtx value={{ step, stages: stageStandings(work, step), openGuide }}>
      {children}
      {shown === "intro" && <ZmEvidenceIntro onClose={close} onOpenGuide={openGuide} />}
      {shown === "guide" && <ZmEvidenceGuide step={step} onGoStep={goStep} onClose={close} />}
    </ZmEvidenceCtx>
  );
}
