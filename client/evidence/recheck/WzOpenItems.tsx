/*
 * Lists what still costs points after a check, as rows that say who can settle each one.
 * Structured items come first; plain texts stand in for them when the list of items is empty, and
 * with neither nothing is rendered.
 */
import type { OpenItem } from "../../../core/contract/recheck";
import { oneOrMany } from "../../common/texts";
import { ZmInfo } from "../../kit/notes/ZmInfo";
import "./open-items.css";

interface Props {
  items: readonly OpenItem[];
  lost?: number | undefined;
  /** Shown when there are no items. */
  fallback?: readonly string[];
}

export function WzOpenItems({ items, lost, fallback = [] }: Props) {
  // Items win outright: the fallback texts are not mixed in. The header leaves out the points when
  // lost is 0 as well as when it is undefined.
  if (items.length) {
    return (
      <section className="wz-open">
        <header>
          <h3>What is still open</h3>
          {Boolean(lost) && <span>{`${lost} of 100 points still to win`}</span>}
        </header>
        <ul>
          {items.map((item) => (
            <Item key={`${item.title} ${item.why}`} {...item} />
          ))}
        </ul>
      </section>
    );
  }
  if (!fallback.length) return null;
  return (
    <ZmInfo tone="warn" icon="sparkle" title="What is still open">
      {fallback.map((text) => (
        <div key={text} translate="no">{`• ${text}`}</div>
      ))}
    </ZmInfo>
  );
}

function Item({ title, why, points, owner, question, action }: OpenItem) {
  const isYours = owner === "you";
  // The question is shown only to the person who can answer it. For another owner, or when the
  // question is empty, the action takes its place.
  const next = (isYours && question) || action;
  return (
    <li className={owner}>
      <span
        className="wz-open-points num"
        role="img"
        aria-label={points ? oneOrMany(points, "1 point", `${points} points`) : "no points"}
      >
        {points ? `−${points}` : "·"}
      </span>
      <div>
        <strong translate="no">{title}</strong>
        {why && <small translate="no">{why}</small>}
        {next && <p translate="no">{next}</p>}
        <small className="wz-open-owner">
          {isYours ? "Only you can answer this" : "The next writing fixes this from what we know"}
        </small>
      </div>
    </li>
  );
}
