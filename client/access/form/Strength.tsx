import "../access.css";
import { strengthOf } from "./password-strength";

/** How hard a new password is to guess. */
export function Strength({ value }: { value: string }) {
  const { n, label } = strengthOf(value);
  if (!value) return null;
  return (
    <div className="au-strength" data-strength={n} aria-live="polite">
      <span className="au-bars" aria-hidden="true">
        {[1, 2, 3, 4].map((bar) => (
          <i key={bar} className={bar <= n ? "on" : ""} />
        ))}
      </span>
      <span>{label}</span>
    </div>
  );
}
