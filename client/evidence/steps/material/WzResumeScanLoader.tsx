/*
 * Shows moving messages, and a picture with optional animated points, for as long as the check
 * runs. The messages follow a clock, not the real progress. Mounting moves the focus to the
 * heading and unmounting gives it back, so the component should be mounted just while the check is
 * busy.
 */
import { useEffect, useLayoutEffect, useRef, useState } from "react";
import { rememberFocus } from "../../../common/focus";
import { useReducedMotion } from "../../../common/use-reduced-motion";
import "./material.css";

const MESSAGES = [
  "Reading your resume. This takes a moment.",
  "Comparing it with your LinkedIn profile. This takes a moment.",
  "Looking for gaps and contradictions. This takes a moment.",
  "Writing your evidence items. This takes a moment.",
];
/**
 * Four messages at nine seconds each: after 36 seconds `turn` is 4, and 4 % 4 starts again with
 * the first.
 */
const MESSAGE_MS = 9_000;
/** Most checks are over sooner, and need not fetch the 3-D library. */
const POINTS_AFTER_MS = 700;

/** Stands in place of the material step while its check runs. */
export function WzResumeScanLoader() {
  const [turn, setTurn] = useState(0);
  const heading = useRef<HTMLHeadingElement>(null);
  const isStill = useReducedMotion();

  useEffect(() => {
    // The updater form is needed because the effect runs once and would otherwise see `turn` as 0
    // each time.
    const timer = setInterval(() => setTurn((last) => last + 1), MESSAGE_MS);
    return () => clearInterval(timer);
  }, []);

  useLayoutEffect(() => {
    // Has to come before the heading takes the focus, or the heading itself would be remembered.
    const restoreFocus = rememberFocus();
    heading.current?.focus();
    // After the step is shown again, since what is hidden takes no focus.
    return () => queueMicrotask(restoreFocus);
  }, []);

  return (
    <div className="card wz-scan" role="status" aria-live="polite" aria-busy="true">
      <div className="wz-scan-art" aria-hidden="true">
        <img src="img/ats-loading-scan.png" alt="" />
        {!isStill && <Points />}
        <i />
        <i />
      </div>
      <div className="wz-scan-text">
        <span className="pill coral">Resume check running</span>
        <h2 ref={heading} tabIndex={-1}>
          Reading your resume.
        </h2>
        <p className="dim">{MESSAGES[turn % MESSAGES.length]}</p>
        <ol>
          <li>
            <strong>Parsing the resume safely</strong>
            <span className="wz-hint">We read the file and keep unsupported facts out of the package.</span>
          </li>
          <li>
            <strong>Building the evidence map</strong>
            <span className="wz-hint">
              ATS checks, contradictions and recruiter proof are prepared for the result page.
            </span>
          </li>
        </ol>
      </div>
    </div>
  );
}

function Points() {
  const layer = useRef<HTMLDivElement>(null);
  useEffect(() => {
    let stop: (() => void) | undefined;
    async function start() {
      const { showScanPoints } = await import("./scan-points");
      // The library may arrive after the loader has gone. The ref is null by then, and no
      // animation starts that nobody would stop.
      if (layer.current) stop = showScanPoints(layer.current);
    }
    // Without the library or a graphics context, the picture stands alone.
    const timer = setTimeout(() => start().catch(() => {}), POINTS_AFTER_MS);
    // Covers both ends of the wait: before 700 ms the timer is cancelled and nothing is fetched;
    // once the points are running, `stop` ends them.
    return () => {
      clearTimeout(timer);
      stop?.();
    };
  }, []);
  return <div ref={layer} className="wz-scan-points" />;
}
