/*
 * Placeholders for the two waits of tailoring: loading the details, and a run in work. Working
 * moves through its steps by the clock alone, so a step marked done says only that its usual time
 * has passed.
 */
import { useEffect, useState } from "react";
import { Icon } from "../kit/icons";
import { Card } from "../kit/page/layout";
import { Skeleton } from "../kit/progress/Skeleton";
import { Spinner } from "../kit/progress/Spinner";
import { WordingProgress } from "../workspace/parts/WordingProgress";

export function Loading() {
  return (
    <div className="tl-two">
      <Card>
        <Skeleton lines={6} />
      </Card>
      <Card>
        <Skeleton lines={6} />
      </Card>
    </div>
  );
}

/** A run reports no progress: these are the times that one with a language model takes. */
const STEPS = [
  { label: "Reading what the job asks for", fromMs: 0 },
  { label: "Rewriting your resume for it", fromMs: 6_000 },
  { label: "Checking the result against your original", fromMs: 45_000 },
];

export function Working({ company }: { company: string }) {
  const [step, setStep] = useState(0);
  useEffect(() => {
    // All timers start at mounting and none waits for another: step 1 comes after 6 seconds, step
    // 2 after 45. The last step then stays until the card is unmounted, when the cleanup clears
    // whatever is still pending.
    const timers = STEPS.map(({ fromMs }, at) => setTimeout(() => setStep(at), fromMs));
    return () => timers.forEach(clearTimeout);
  }, []);

  // After 10 seconds the first step has a check, the second a spinner and the third its number, 3.
  return (
    <Card role="status" title={company ? `Tailoring your resume for ${company}` : "Tailoring your resume for this job"}>
      <p>This can take a moment. Every line is checked against your original, so nothing is invented.</p>
      <ol className="tl-steps">
        {STEPS.map(({ label }, at) => (
          <li key={label} className={at < step ? "done" : at === step ? "on" : undefined}>
            <i>{at < step ? <Icon.check /> : at === step ? <Spinner /> : at + 1}</i>
            <span>{label}</span>
          </li>
        ))}
      </ol>
      <WordingProgress />
    </Card>
  );
}
