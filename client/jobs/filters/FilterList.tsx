/*
 * Draws filter rows as toggle buttons and keeps long lists short. FilterList sorts its items, cuts
 * them at the limit and passes each remaining row to FilterCheck. Whether the list is unfolded is
 * the only state here; which rows are on is decided by the caller, who also handles the presses.
 */
import { useState } from "react";
import { Button } from "../../kit/buttons/Button";
import "../../kit/fields/tick.css";

/** Rows a list shows before the person asks for all. */
export const FILTER_LIST_LIMIT = 5;

interface FilterCheckProps {
  label: string;
  /** The label is a word of the app, not a name. */
  isWord?: boolean;
  /** Tooltip; the label when there is none. */
  title?: string;
  dot?: string;
  count?: number | undefined;
  on: boolean;
  disabled?: boolean | undefined;
  onClick: () => void;
}

export function FilterCheck({ label, isWord = false, title, dot, count, on, disabled, onClick }: FilterCheckProps) {
  return (
    <button
      type="button"
      className="filter-check"
      aria-pressed={on}
      disabled={disabled}
      title={title ?? label}
      translate={isWord || title ? undefined : "no"}
      onClick={onClick}
    >
      <i className="tick-box" aria-hidden="true" />
      {dot && <b style={{ background: dot }} aria-hidden="true" />}
      <span translate={isWord ? undefined : "no"}>{label}</span>
      {count !== undefined && <em className="num">{count}</em>}
    </button>
  );
}

interface FilterItem extends FilterCheckProps {
  key: string;
}

/** Chosen rows first, then what can be chosen, then the fullest. */
function inOrder(one: FilterItem, other: FilterItem): number {
  // A tie gives 0 and falls through to the next test, with the label last. A chosen row with 2
  // jobs therefore stands before an unchosen one with 90.
  return (
    Number(other.on) - Number(one.on) ||
    Number(one.disabled ?? false) - Number(other.disabled ?? false) ||
    (other.count ?? 0) - (one.count ?? 0) ||
    one.label.localeCompare(other.label)
  );
}

export function FilterList({ items, noun }: { items: readonly FilterItem[]; noun: "sources" | "countries" }) {
  const [whole, setWhole] = useState(false);
  // Sorting works in place, so it is done on a copy to leave the caller's items in their order.
  const ordered = [...items].sort(inOrder);
  // Chosen rows show even beyond the limit: with 7 of 10 chosen, all 7 are drawn and the button
  // still offers the whole list.
  const shown = ordered.filter(({ on }, at) => whole || on || at < FILTER_LIST_LIMIT);
  const all = {
    sources: `Show all ${ordered.length} sources`,
    countries: `Show all ${ordered.length} countries`,
  };
  return (
    <>
      {shown.map(({ key, ...item }) => (
        <FilterCheck key={key} {...item} />
      ))}
      {ordered.length > FILTER_LIST_LIMIT && (whole || shown.length < ordered.length) && (
        <Button variant="link" onClick={() => setWhole(!whole)}>
          {whole ? "Show fewer" : all[noun]}
        </Button>
      )}
    </>
  );
}
