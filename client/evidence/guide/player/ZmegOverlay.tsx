/*
 * Turns a scene's overlay record into the markup written over its picture. The kind chooses the
 * layout, and the items fill it by position, so their order carries the meaning. Kinds that are
 * plain lists share one row builder and differ only in the mark before the text.
 */
import type { ReactNode } from "react";
import { Icon } from "../../../kit/icons";
import type { Overlay } from "../scenes";

/** What is written over a scene. Its parts appear one after another. */
export function ZmegOverlay({ overlay }: { overlay: Overlay }) {
  return (
    <>
      {overlay.kind === "scan" && <i className="zmeg-scanline" />}
      <div className="zmeg-overlay" data-kind={overlay.kind}>
        {partsOf(overlay)}
      </div>
    </>
  );
}

/**
 * A new kind needs a case here; without one the overlay box would stay empty.
 */
function partsOf({ kind, items }: Overlay): ReactNode {
  switch (kind) {
    case "chips":
      return rows(items);
    case "scan":
    // Both draw the same ticked rows; the line that sets a scan apart is added by ZmegOverlay,
    // outside the box.
    case "checks":
      return rows(items, <Icon.check />);
    case "findings":
      return rows(items, <i className="zmeg-dot" />);
    case "documents":
      return rows(items, <Icon.file />);
    case "card":
      return (
        <div>
          <b>{items[0]}</b>
          <small>{items[1]}</small>
        </div>
      );
    case "compare":
      return (
        <>
          <Column label={items[0]} />
          <Column label={items[1]} />
          <b>{items[2]}</b>
        </>
      );
    case "question":
      return (
        <>
          <b>{items[0]}</b>
          <span>{items[1]}</span>
        </>
      );
    case "score":
      return <Score label={items[0]} from={items[1]} to={items[2]} />;
    // Items come in pairs of label and value, so four are needed for the two bars.
    case "match":
      return (
        <>
          <Share label={items[0]} value={items[1]} />
          <Share label={items[2]} value={items[3]} />
        </>
      );
  }
}

/**
 * The text is also the key, so it must not occur twice in one overlay.
 */
const rows = (texts: string[], mark?: ReactNode) =>
  texts.map((text) => (
    <div key={text} className="zmeg-row">
      {mark}
      <span>{text}</span>
    </div>
  ));

function Column({ label }: { label: string }) {
  return (
    <div>
      <b>{label}</b>
      <i className="zmeg-bar" />
      <i className="zmeg-bar" />
      <i className="zmeg-bar" />
    </div>
  );
}

/**
 * Both numbers go to the style sheet as custom properties and are printed as text. The starting
 * one is hidden from screen readers, which get just the final score and its label.
 */
function Score({ label, from, to }: { label: string; from: string; to: string }) {
  return (
    <div>
      <div className="zmeg-ring num" style={{ "--from": from, "--to": to }}>
        <svg viewBox="0 0 84 84" aria-hidden="true">
          <circle cx="42" cy="42" r="37" />
          <circle cx="42" cy="42" r="37" pathLength="100" />
        </svg>
        <s aria-hidden="true">{from}</s>
        <b>{to}</b>
      </div>
      <span>{label}</span>
    </div>
  );
}

/**
 * The same string is printed and handed to the bar's style, so it must also be valid where the
 * style sheet uses it.
 */
function Share({ label, value }: { label: string; value: string }) {
  return (
    <div>
      <span>{label}</span>
      <b className="num">{value}</b>
      <i className="zmeg-bar" style={{ "--share": value }} />
    </div>
  );
}
