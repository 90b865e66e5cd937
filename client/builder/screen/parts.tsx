/*
 * Two small pieces for the builder's views: the line that counts down a cooldown, and a ticked
 * list of promises.
 */
import { Icon } from "../../kit/icons";
import { zmClock } from "./countdown";

/**
 * At 0 nothing is drawn; 125 seconds read "2:05". Live announcements are off, since the text
 * changes every second.
 */
export function CooldownLine({ seconds }: { seconds: number }) {
  if (!seconds) return null;
  return (
    <p className="zmb-cool" role="timer" aria-live="off">
      <Icon.clock />
      <span>
        <span>You can generate your next resume in</span> <b className="num">{zmClock(seconds)}</b>
      </span>
    </p>
  );
}

export function CheckedList({ rows }: { rows: readonly (readonly [phrase: string, explanation: string])[] }) {
  return (
    <ul className="zmb-marked checked">
      {rows.map(([phrase, explanation]) => (
        <li key={phrase}>
          <Icon.check />
          <span>
            <b>{phrase}</b> — <span>{explanation}</span>
          </span>
        </li>
      ))}
    </ul>
  );
}
