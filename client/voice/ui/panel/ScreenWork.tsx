import { Button } from "../../../kit/buttons/Button";
import type { CallState } from "../../core/call-state";
import { zmvCall } from "../../core/zmv-call";

/** Odalie works on the page, or has just done so. */
export function ScreenStatus({ screenRequest, screenStatus }: Pick<CallState, "screenRequest" | "screenStatus">) {
  if (!screenRequest && !screenStatus) return null;
  return (
    <section className="zmv-note" aria-live="polite">
      <div>
        <strong>{screenRequest ? "Odalie is working in Evidence" : "Evidence screen assistance"}</strong>
        <p>
          {screenStatus ||
            "She captures only the Zelmora Evidence view automatically. Form fields are hidden from the screenshot."}
        </p>
      </div>
      {screenRequest && (
        <Button small onClick={zmvCall.cancelScreenAssistance}>
          Cancel
        </Button>
      )}
    </section>
  );
}

/** What she saw and did, picture by picture. */
export function VisualSteps({ browserSteps, browserStatus }: Pick<CallState, "browserSteps" | "browserStatus">) {
  if (!browserSteps.length && !browserStatus) return null;
  return (
    <section className="zmv-steps" aria-label="Odalie's browser and computer use steps">
      <header>
        <strong>Odalie's visual steps</strong>
        <span>{browserStatus || "Screen checked"}</span>
      </header>
      {browserSteps.length > 0 && (
        // biome-ignore lint/a11y/noNoninteractiveTabindex: a list that scrolls must be reachable by keyboard
        <ul className="zmv-step-list" aria-label="Odalie's visual steps" tabIndex={0}>
          {browserSteps.map(({ label, message, image }, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: steps only follow each other, and hold no state
            <li key={at}>
              {image && <img src={image} alt={`Evidence screen after ${label}`} />}
              <p>
                <b>{`${label}.`}</b> <span>{message}</span>
              </p>
            </li>
          ))}
        </ul>
      )}
    </section>
  );
}
