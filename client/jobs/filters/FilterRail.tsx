/*
 * Lets a person set the job filters by switches, a place field and lists of choices. The filters
 * belong to the caller: a press builds a partial change, which is merged through setF. The place
 * field is different, as typing reaches only the draft, while pressing a listed place writes both
 * the draft and the filter. Lists and numbers come from counts, and a chosen value is compared
 * with them to mark its row.
 */
import type { ReactNode } from "react";
import type { JobFilters } from "../../../core/contract/jobs";
import { SENIORITY_LEVELS } from "../../../core/contract/seniority";
import { type JobSource, SOURCES } from "../../../core/jobs/sources";
import { sayNow, useLang } from "../../common/lang";
import { toggled } from "../../common/toggled";
import { Disclosure } from "../../kit/disclosure/Disclosure";
import { Field } from "../../kit/fields/Field";
import type { JobFilterCounts } from "../feed/job-feed";
import { isAnywhere } from "../parts/JobPlace";
import { FLAGS, isLongEnough } from "./address";
import { FILTER_LIST_LIMIT, FilterCheck, FilterList } from "./FilterList";
import "./filters.css";

/**
 * Case and outer blanks do not matter, so "berlin " still marks the row "Berlin" as chosen.
 */
const isSame = (one: string, other: string) => one.trim().toLowerCase() === other.trim().toLowerCase();

interface FilterRailProps {
  f: JobFilters;
  setF: (change: (filters: JobFilters) => JobFilters) => void;
  counts: JobFilterCounts;
  locationDraft: string;
  setLocationDraft: (text: string) => void;
  /** Only administrators see how large the feed is. */
  showCounts: boolean;
}

export function FilterRail({ f, setF, counts, locationDraft, setLocationDraft, showCounts }: FilterRailProps) {
  // Merges into the filters that setF passes in, not those of this render, so fields outside the
  // change keep their latest values.
  const change = (part: Partial<JobFilters>) => setF((filters) => ({ ...filters, ...part }));
  // Undefined makes FilterCheck leave the number out, while a missing count shows as 0. Without
  // numbers FilterList has nothing to compare by size, and rows that are otherwise equal are
  // ordered by label.
  const shownCount = (count = 0) => (showCounts ? count : undefined);
  // Trimmed so that blanks alone bring up no hint: "Be" gets one, "Ber" and "UK" do not.
  const typed = locationDraft.trim();
  // Countries are ordered by their names in the language on view.
  useLang();
  const countries = countriesOf(counts, f.country);

  return (
    <div className="filter-rail">
      <fieldset className="filter-quick" aria-label="Quick filters">
        {FLAGS.map(({ field, label }) => (
          <button
            key={field}
            type="button"
            className="chip"
            aria-pressed={f[field]}
            onClick={() => change({ [field]: !f[field] })}
          >
            {label}
          </button>
        ))}
      </fieldset>
      <FilterSection title="Location" defaultOpen>
        <Field
          hideLabel
          label="Filter by location"
          placeholder="City, country or region"
          icon="pin"
          hint={typed && !isLongEnough(typed) && "Type at least 3 characters"}
          value={locationDraft}
          onChange={setLocationDraft}
        />
        {counts.locations.slice(0, FILTER_LIST_LIMIT).map(({ location, count }) => {
          const on = isSame(location, f.location);
          // Pressing the chosen place again clears it. The draft is set together with the filter,
          // or the field would go on showing the old text.
          const choose = () => {
            const place = on ? "" : location;
            setLocationDraft(place);
            change({ location: place });
          };
          return (
            <FilterCheck
              key={location}
              label={location}
              isWord={isAnywhere(location)}
              count={shownCount(count)}
              on={on}
              onClick={choose}
            />
          );
        })}
      </FilterSection>
      <FilterSection title="Sources" chosen={f.sources.length}>
        <FilterList
          noun="sources"
          items={Object.values(SOURCES).map((source) => ({
            key: source.id,
            label: source.label,
            title: aboutSource(source),
            dot: source.dot,
            disabled: source.disabled,
            count: shownCount(counts.source[source.id]),
            on: f.sources.includes(source.id),
            // The new list is worked out from the filters of this render, and then replaces the
            // whole sources field.
            onClick: () => change({ sources: toggled(f.sources, source.id) }),
          }))}
        />
      </FilterSection>
      <FilterSection title="Countries" chosen={f.country.trim() ? 1 : 0}>
        <FilterList
          noun="countries"
          items={countries.map(([country, count]) => {
            const on = isSame(country, f.country);
            const onClick = () => change({ country: on ? "" : country });
            // The filter and the key hold the country as the feed names it. Only the label is
            // translated, so changing the language leaves the choice intact.
            return { key: country, label: sayNow(country, {}), count: shownCount(count), on, onClick };
          })}
        />
        {!countries.length && <p className="dim">No countries for this search</p>}
      </FilterSection>
      <FilterSection title="Seniority" chosen={f.seniority.length}>
        {SENIORITY_LEVELS.map((level) => (
          <FilterCheck
            key={level}
            label={level}
            isWord
            count={shownCount(counts.sen[level])}
            on={f.seniority.includes(level)}
            onClick={() => change({ seniority: toggled(f.seniority, level) })}
          />
        ))}
      </FilterSection>
    </div>
  );
}

function aboutSource({ label, region, disabled, note }: JobSource): string {
  // A disabled source gives its note, or the general reason, in place of its region.
  if (disabled) return note ?? "Partner API required";
  return region ? `${label}: ${region}` : label;
}

/** A country from the address stays visible, also when the feed has no job there. */
function countriesOf({ country }: JobFilterCounts, chosen: string): [string, number][] {
  const counted = Object.entries(country);
  const isListed = !chosen.trim() || counted.some(([name]) => isSame(name, chosen));
  // The added row is what lets the person switch such a country off here. With Spain at 4 jobs and
  // "Malta" chosen, the result is Spain 4 and Malta 0.
  return isListed ? counted : [...counted, [chosen, 0]];
}

interface FilterSectionProps {
  title: string;
  chosen?: number;
  defaultOpen?: boolean;
  children: ReactNode;
}

/**
 * A count of 0 leaves the title bare; 2 chosen sources give "Sources (2)".
 */
function FilterSection({ title, chosen = 0, defaultOpen = false, children }: FilterSectionProps) {
  return (
    <Disclosure look="row" title={chosen ? `${title} (${chosen})` : title} defaultOpen={defaultOpen}>
      {children}
    </Disclosure>
  );
}
