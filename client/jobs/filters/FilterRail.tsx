import { type ReactNode, useState } from "react";
import type { JobFilters } from "../../../core/contract/jobs";
import { SENIORITY_LEVELS, SOURCES } from "../../../core/jobs/sources";
import { Icon } from "../../kit/icons";
import type { JobFilterCounts } from "../feed/job-feed";
import { FLAGS, LOCATION_MIN_CHARS } from "./address";
import "./filters.css";

const FILTER_LIST_LIMIT = 5;

const folded = (text: string) => text.trim().toLowerCase();
const toggled = (list: readonly string[], item: string) =>
  list.includes(item) ? list.filter((one) => one !== item) : [...list, item];

interface FilterRailInputs {
  f: JobFilters;
  setF: (change: (filters: JobFilters) => JobFilters) => void;
  counts: JobFilterCounts;
  locationDraft: string;
  setLocationDraft: (text: string) => void;
  /** Only administrators see how large the feed is. */
  showCounts: boolean;
}

export function FilterRail({ f, setF, counts, locationDraft, setLocationDraft, showCounts }: FilterRailInputs) {
  const shownCount = (count: number | undefined) => (showCounts ? (count ?? 0) : undefined);
  const typed = locationDraft.trim().length;

  const choosePlace = (place: string) => {
    const next = folded(place) === folded(f.location) ? "" : place;
    setLocationDraft(next);
    setF((filters) => ({ ...filters, location: next }));
  };

  return (
    <div className="filter-rail">
      <fieldset className="filter-quick" aria-label="Quick filters">
        {FLAGS.map(({ field, label }) => (
          <button
            key={field}
            type="button"
            className="chip"
            aria-pressed={f[field]}
            onClick={() => setF((filters) => ({ ...filters, [field]: !filters[field] }))}
          >
            {label}
          </button>
        ))}
      </fieldset>
      <FilterSection title="Location" defaultOpen>
        <label className="filter-place">
          <Icon.pin width="16" />
          <input
            className="input"
            aria-label="Filter by location"
            placeholder="City, country or region"
            value={locationDraft}
            onChange={({ currentTarget }) => setLocationDraft(currentTarget.value)}
          />
        </label>
        {typed > 0 && typed < LOCATION_MIN_CHARS && <p className="field-hint">Type at least 3 characters</p>}
        {counts.locations.slice(0, FILTER_LIST_LIMIT).map(({ location, count }) => (
          <FilterCheck
            key={location}
            label={location}
            count={shownCount(count)}
            on={folded(location) === folded(f.location)}
            onClick={() => choosePlace(location)}
          />
        ))}
      </FilterSection>
      <FilterSection title="Sources" chosen={f.sources.length}>
        <FilterList
          noun="sources"
          items={Object.values(SOURCES).map(({ id, label, dot, disabled, note, region }) => ({
            key: id,
            label,
            dot,
            disabled,
            title: disabled ? note || "Partner API required" : region ? `${label}: ${region}` : label,
            count: shownCount(counts.source[id]),
            on: f.sources.includes(id),
            onClick: () => setF((filters) => ({ ...filters, sources: toggled(filters.sources, id) })),
          }))}
        />
      </FilterSection>
      <FilterSection title="Countries" chosen={f.country.trim() ? 1 : 0}>
        <FilterList noun="countries" items={countryItems(f, setF, counts, shownCount)} />
      </FilterSection>
      <FilterSection title="Seniority" chosen={f.seniority.length}>
        {SENIORITY_LEVELS.map((level) => (
          <FilterCheck
            key={level}
            label={level}
            translated
            count={shownCount(counts.sen[level])}
            on={f.seniority.includes(level)}
            onClick={() => setF((filters) => ({ ...filters, seniority: toggled(filters.seniority, level) }))}
          />
        ))}
      </FilterSection>
    </div>
  );
}

function countryItems(
  f: JobFilters,
  setF: FilterRailInputs["setF"],
  { country }: JobFilterCounts,
  shownCount: (count: number | undefined) => number | undefined,
): FilterItem[] {
  const counted = Object.entries(country);
  const isApplied = (name: string) => folded(name) === folded(f.country);
  // A country from the address stays visible, also when the feed has no job there.
  if (f.country.trim() && !counted.some(([name]) => isApplied(name))) counted.push([f.country, 0]);
  return counted.map(([name, count]) => ({
    key: name,
    label: name,
    count: shownCount(count),
    on: isApplied(name),
    onClick: () => setF((filters) => ({ ...filters, country: isApplied(name) ? "" : name })),
  }));
}

interface FilterSectionInputs {
  title: string;
  chosen?: number;
  defaultOpen?: boolean;
  children: ReactNode;
}

function FilterSection({ title, chosen = 0, defaultOpen = false, children }: FilterSectionInputs) {
  return (
    <details className="filter-section" open={defaultOpen}>
      <summary>
        <span>
          <span>{title}</span>
          {chosen > 0 && ` (${chosen})`}
        </span>
        <Icon.chevD width="15" />
      </summary>
      {children}
    </details>
  );
}

interface FilterCheckInputs {
  label: string;
  count?: number | undefined;
  dot?: string | undefined;
  on: boolean;
  onClick: () => void;
  disabled?: boolean | undefined;
  title?: string | undefined;
  /** The label is a word of the app, not a name. */
  translated?: boolean;
}

function FilterCheck({ label, count, dot, on, onClick, disabled, title, translated }: FilterCheckInputs) {
  return (
    <button
      type="button"
      className="filter-check"
      aria-pressed={on}
      disabled={disabled}
      title={title ?? label}
      translate={title || translated ? undefined : "no"}
      onClick={onClick}
    >
      <i aria-hidden="true">{on && <Icon.check width="12" />}</i>
      {dot && <b style={{ background: dot }} aria-hidden="true" />}
      <span translate={translated ? undefined : "no"}>{label}</span>
      {count !== undefined && <em className="num">{count}</em>}
    </button>
  );
}

interface FilterItem extends FilterCheckInputs {
  key: string;
}

/** Chosen rows first, then what can be chosen, then the fullest. */
export function orderedItems(items: readonly FilterItem[]): FilterItem[] {
  return [...items].sort(
    (one, other) =>
      Number(other.on) - Number(one.on) ||
      Number(one.disabled ?? false) - Number(other.disabled ?? false) ||
      (other.count ?? 0) - (one.count ?? 0) ||
      one.label.localeCompare(other.label),
  );
}

function FilterList({ items, noun }: { items: readonly FilterItem[]; noun: "sources" | "countries" }) {
  const [whole, setWhole] = useState(false);
  if (!items.length && noun === "countries") return <p className="field-hint">No countries for this search</p>;
  const ordered = orderedItems(items);
  const shown = whole ? ordered : ordered.filter((item, at) => at < FILTER_LIST_LIMIT || item.on);
  const foldable = ordered.length > FILTER_LIST_LIMIT && (whole || shown.length < ordered.length);
  return (
    <>
      {shown.map(({ key, ...item }) => (
        <FilterCheck key={key} {...item} />
      ))}
      {foldable && (
        <button type="button" className="link" onClick={() => setWhole(!whole)}>
          {whole
            ? "Show fewer"
            : noun === "sources"
              ? `Show all ${ordered.length} sources`
              : `Show all ${ordered.length} countries`}
        </button>
      )}
    </>
  );
}
