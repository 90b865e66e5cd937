/*
 * Draws the score dial and the bars, and animates the dial's number. The count-up hook drives both
 * the figure and the length of the arc, and the dial reports through beginCounting while the two
 * differ from the final score.
 */
import { useEffect, useState } from "react";
import { prefersReducedMotion } from "../../common/media";
import { Progress } from "../../kit/progress/Progress";
import { beginCounting } from "./counting";

const RADIUS = 54;
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;
const COUNT_UP_MS = 900;

/** A number that rises from zero to its value; at once for people who want less motion. */
export function useZmCountUp(value: number, ms = COUNT_UP_MS): number {
  const [shown, setShown] = useState(() => (prefersReducedMotion() ? value : 0));

  useEffect(() => {
    if (prefersReducedMotion()) return setShown(value);
    const start = performance.now();
    let frame = requestAnimationFrame(function step(now) {
      // Clamped at zero because a frame's timestamp can lie before the start taken in the effect.
      const done = Math.min(1, Math.max(0, now - start) / ms);
      // Fast at first, then slower: halfway, a value of 80 already shows 80 × (1 − 0.125) = 70.
      setShown(Math.round(value * (1 - (1 - done) ** 3)));
      if (done < 1) frame = requestAnimationFrame(step);
    });
    return () => cancelAnimationFrame(frame);
  }, [value, ms]);
  return shown;
}

/**
 * Gets the final score, so the colour holds still while the number rises.
 */
function dialColor(score: number): string {
  if (score >= 80) return "var(--green)";
  return score >= 60 ? "var(--amber-mark)" : "var(--coral)";
}

export function JlDial({ score }: { score: number }) {
  const shown = useZmCountUp(score);
  const isCounting = shown !== score;
  // The cleanup ends the wait in whenCounted, on arrival or on unmount. The score must be whole,
  // since the rounded number would never equal a fraction.
  useEffect(() => (isCounting ? beginCounting() : undefined), [isCounting]);
  return (
    <div className="jl-dial" role="img" aria-label={`ATS score ${score} out of 100`}>
      <svg viewBox="0 0 128 128" aria-hidden="true">
        <circle cx="64" cy="64" r={RADIUS} stroke="var(--bg-soft)" />
        <circle
          cx="64"
          cy="64"
          r={RADIUS}
          stroke={dialColor(score)}
          strokeLinecap="round"
          strokeDasharray={`${(shown / 100) * CIRCUMFERENCE} ${CIRCUMFERENCE}`}
          transform="rotate(-90 64 64)"
        />
      </svg>
      <strong className="num">{shown}</strong>
      <span>of 100</span>
    </div>
  );
}

/**
 * Amber starts lower than on the dial: 57 is amber here, coral there.
 */
function barColor(pct: number): string {
  if (pct >= 80) return "var(--green)";
  return pct >= 55 ? "var(--amber-mark)" : "var(--coral)";
}

export function JlBarFill({ pct }: { pct: number }) {
  return <Progress value={pct} color={barColor(pct)} />;
}
