import { descriptionParts } from "./description";
import "./description.css";

/** The posting's own text, laid out. */
export function JobDescription({ text, loading }: { text: string; loading: boolean }) {
  const parts = descriptionParts(text);
  if (!parts.length) {
    return (
      <p className="dim">
        {loading
          ? "Loading the full description…"
          : "No description provided. Open the original posting for more details."}
      </p>
    );
  }
  return (
    <div className="drawer-text" translate="no">
      {parts.map(({ kind, text: line }, at) => {
        const Line = kind === "heading" ? "h4" : "p";
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: lines of one text can repeat and never move
          <Line key={at} className={kind}>
            {line}
          </Line>
        );
      })}
    </div>
  );
}
