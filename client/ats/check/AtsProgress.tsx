import { CeSpin } from "../../kit/career/widgets";
import { Icon } from "../../kit/icons";
import { ScanSheet } from "../parts/ScanSheet";
import type { AnalysisStep } from "../pipeline/analysis";

const STEPS: readonly { stage: AnalysisStep; text: string }[] = [
  { stage: "reading", text: "Reading the file the way an ATS does" },
  { stage: "parsing", text: "Finding your roles, dates and skills" },
  { stage: "matching", text: "Scoring your first job matches" },
];

export function AtsProgress({ stage, fileName }: { stage: AnalysisStep; fileName: string }) {
  const current = Math.max(
    0,
    STEPS.findIndex((step) => step.stage === stage),
  );
  return (
    <section className="card ats-progress" aria-live="polite">
      <ScanSheet />
      <div>
        {fileName ? <strong translate="no">{fileName}</strong> : <strong>Your resume</strong>}
        <ol>
          {STEPS.map(({ stage: step, text }, at) => (
            <li key={step} className={at === current ? "now" : at < current ? "done" : ""}>
              <span className="mark" aria-hidden="true">
                {at < current ? <Icon.check width="14" /> : at === current ? <CeSpin /> : at + 1}
              </span>
              <span>{text}</span>
            </li>
          ))}
        </ol>
      </div>
    </section>
  );
}
