/*
 * Turns the filters that are set into chips that can be removed one at a time. filterChips pairs
 * the text of a chip with a partial filter object, the change that undoes just that filter.
 * ActiveFilters draws the chips and hands this change to onClear on a press; applying it is left
 * to the caller. A call without a change comes from the "Clear all" button.
 */
import type { JobFilters } from "../../../core/contract/jobs";
import { SOURCES } from "../../../core/jobs/sources";
import { Button } from "../../kit/buttons/Button";
import { Icon } from "../../kit/icons";
import { Row } from "../../kit/page/layout";
import { isAnywhere } from "../parts/JobPlace";
import { FLAGS } from "./address";

interface FilterChip {
  /** A word of the app. */
  label?: string;
  /** What the person chose or wrote, which stays as it is in every language. */
  value?: string;
  /** The filters that go with the chip. */
  cleared: Partial<JobFilters>;
}

/** One chip for every filter that is set. */
export function filterChips(filters: JobFilters): FilterChip[] {
  const { q, location, country, sources, seniority } = filters;
  // Builds a new list and leaves the filters untouched: with sources a and b, the chip for a
  // carries a list of b alone.
  const without = (list: readonly string[], item: string) => list.filter((one) => one !== item);
  // Blank texts count as not set. A source id that SOURCES does not know is shown as it stands, so
  // it can still be removed.
  const chips: (FilterChip | false)[] = [
    q.trim() !== "" && { label: "Search:", value: q.trim(), cleared: { q: "" } },
    location.trim() !== "" && { label: "Location:", value: location.trim(), cleared: { location: "" } },
    country.trim() !== "" && { label: country.trim(), cleared: { country: "" } },
    ...sources.map((id) => ({ value: SOURCES[id]?.label ?? id, cleared: { sources: without(sources, id) } })),
    ...seniority.map((level) => ({ label: level, cleared: { seniority: without(seniority, level) } })),
    ...FLAGS.map(({ field, label }) => filters[field] && { label, cleared: { [field]: false } }),
  ];
  return chips.filter((chip) => chip !== false);
}

interface ActiveFiltersProps {
  chips: readonly FilterChip[];
  /** Without filters it clears all. */
  onClear: (cleared?: Partial<JobFilters>) => void;
}

export function ActiveFilters({ chips, onClear }: ActiveFiltersProps) {
  if (!chips.length) return null;
  return (
    <Row as="section" gap={2} aria-label="Active filters">
      {chips.map(({ label, value, cleared }) => {
        // Serves as React key and as spoken name, such as "Search: nurse"; a chip without a value
        // is named by its label alone.
        const name = [label, value].filter(Boolean).join(" ");
        return (
          <button
            key={name}
            type="button"
            className="chip"
            aria-label={`Remove ${name} filter`}
            onClick={() => onClear(cleared)}
          >
            {label && <span>{label}</span>}
            {value && <span translate={cleared.location === "" && isAnywhere(value) ? undefined : "no"}>{value}</span>}
            <Icon.x />
          </button>
        );
      })}
      <Button variant="link" onClick={() => onClear()}>
        Clear all
      </Button>
    </Row>
  );
}
