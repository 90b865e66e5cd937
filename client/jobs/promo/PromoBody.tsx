/*
 * Renders the words of a promotion with its link or button, and the row of arrows and dots that
 * moves a carousel. Neither keeps state: presses go out through onGo and setAt, and the new place
 * comes back as a prop.
 */
import type { Go } from "../../common/screens";
import { IconButton } from "../../kit/buttons/IconButton";
import type { PromoAction, PromoItem } from "./catalogue";

interface PromoBodyProps {
  item: PromoItem;
  onGo: Go | undefined;
  /** The view's one filled button, or a quiet one. */
  primary?: boolean;
}

/** What a promotion says, with the way on. What administrators wrote stays as they wrote it. */
export function PromoBody({ item, onGo, primary = false }: PromoBodyProps) {
  return (
    <div className="promo-body" translate={item.uploaded ? "no" : undefined}>
      <p className="promo-kicker">{item.kicker}</p>
      <strong>{item.title}</strong>
      <p className="dim">{item.text}</p>
      {item.action && <JobsAdAction action={item.action} onGo={onGo} className={primary ? "btn btn-primary" : "btn"} />}
    </div>
  );
}

interface ActionProps {
  action: PromoAction;
  onGo: Go | undefined;
  className: string;
}

function JobsAdAction({ action, onGo, className }: ActionProps) {
  // The action's shape decides: an address becomes a real link that the browser follows, a route
  // becomes a button that hands it to onGo.
  if ("href" in action) {
    return (
      <a className={className} href={action.href}>
        {action.label}
      </a>
    );
  }
  return (
    <button type="button" className={className} onClick={() => onGo?.(action.route)}>
      {action.label}
    </button>
  );
}

interface DotsProps {
  count: number;
  at: number;
  /**
   * Takes a place counted from 0, although the dots' labels count from 1.
   */
  setAt: (at: number) => void;
  label: string;
}

/**
 * Needs a count of at least 1, since a remainder by 0 is NaN. The rotators show this row only from
 * two items on.
 */
export function JobsAdDots({ count, at, setAt, label }: DotsProps) {
  // The target may lie past the end and is wrapped here. With three items, Previous from place 0
  // gives (0 + 3 - 1) % 3 = 2, and Next from 2 gives 3 % 3 = 0. Adding the count first keeps
  // Previous from going negative.
  const step = (name: "Previous" | "Next", to: number) => (
    <IconButton
      small
      icon="chevR"
      label={name}
      data-tip={name}
      data-tip-side={name === "Previous" ? "start" : undefined}
      onClick={() => setAt(to % count)}
    />
  );
  return (
    <fieldset className="promo-dots" aria-label={label}>
      {step("Previous", at + count - 1)}
      {Array.from({ length: count }, (_, place) => (
        <button
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
          key={place}
          type="button"
          className="promo-dot"
          aria-label={`Show ${place + 1} of ${count}`}
          aria-current={place === at}
          onClick={() => setAt(place)}
        />
      ))}
      {step("Next", at + 1)}
    </fieldset>
  );
}
