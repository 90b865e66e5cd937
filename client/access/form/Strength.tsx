import "../access.css";
import { strengthOf } from "./password-strength";

/** How hard a new password is to guess. It has its room from the start: no button moves while somebody types. */
export function Strength({ value }: { value: string }) {
  const { n, label } = strengthOf(value);
  return (
    <div className="au-strength" data-strength={n} aria-live="polite">
      <span className="au-bars" aria-hidden="true">
        {[1, 2, 3, 4].map((bar) => (
          <i key={bar} className={bar <= n ? "on" : ""} />
        ))}
      </span>
      <span>{label || "\u00a0"}</span>
    </div>
  );
}
