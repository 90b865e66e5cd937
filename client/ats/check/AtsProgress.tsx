/*
 * Turns the stage handed in by the parent into done marks on a fixed row of steps; nothing is
 * timed or stored here.
 */
import { Stack } from "../../kit/page/layout";
import { type Step, Stepper } from "../../kit/stepper/Stepper";
import { ScanSheet } from "../parts/ScanSheet";
import type { AnalysisStep } from "../pipeline/analysis";

const STEPS: readonly Step<AnalysisStep>[] = [
  { id: "reading", label: "Reading the file the way an ATS does" },
  { id: "parsing", label: "Finding your roles, dates and skills" },
  { id: "matching", label: "Scoring your first job matches" },
];

export function AtsProgress({ stage, fileName }: { stage: AnalysisStep; fileName: string }) {
  // For "matching" this is 2, so the two steps before it are done. "done" is not in the list and
  // gives -1, which would mark no step, hence the separate test below.
  const current = STEPS.findIndex(({ id }) => id === stage);
  return (
    <section className="card ats-progress" aria-live="polite">
      <ScanSheet />
      <Stack>
        {fileName ? <strong translate="no">{fileName}</strong> : <strong>Your resume</strong>}
        <Stepper
          vertical
          busy
          label="Checking your resume"
          steps={STEPS.map((step, at) => ({ ...step, done: at < current || stage === "done" }))}
          current={stage}
        />
      </Stack>
    </section>
  );
}
