/*
 * Shows administrators the job catalogue in figures and in three searchable columns, whose rows
 * report a pick to the parent. One request fills the stats; columnsOf turns them into columns of
 * one common form, from which both the figures and the lists are drawn. Refresh runs the same load
 * again with a flag. Sources that could still be connected come in as a prop and do not depend on
 * that request.
 */
import { useCallback, useEffect, useState } from "react";
import type { JobCatalogueStats, SourceCredential } from "../../../core/contract/jobs";
import { SOURCES } from "../../../core/jobs/sources";
import { ceApi } from "../../access/ce-api";
import { localDate, localNumber } from "../../common/lang";
import { messageOf, oneOrMany } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { Disclosure } from "../../kit/disclosure/Disclosure";
import { Field } from "../../kit/fields/Field";
import { Notice } from "../../kit/notice/Notice";
import { Card } from "../../kit/page/layout";
import "./stats.css";

/** What an administrator narrowed the list to. */
export type StatsPick = { kind: "source" | "country" | "location"; value: string };

/**
 * Stands in the country list for jobs without a country. It keeps its row and can be picked, but
 * is not counted: two countries and this row give a total of 2.
 */
const NO_VALUE = "(none)";

interface Row {
  /**
   * Goes back through onPick, while the label is what is shown and searched. The two differ only
   * for sources that have a label of their own.
   */
  value: string;
  label: string;
  count: number;
}

interface Column {
  kind: StatsPick["kind"];
  title: string;
  searchLabel: string;
  /**
   * How many different values there are, not the sum of the job counts. For locations it is
   * delivered separately, as it may exceed the number of rows.
   */
  total: number;
  rows: readonly Row[];
}

/**
 * The order of the three columns is relied on where the component takes them apart by position.
 */
function columnsOf({ bySource, byCountry, byLocation, locationTotal }: JobCatalogueStats): Column[] {
  return [
    {
      kind: "source",
      title: "Sources",
      searchLabel: "Search sources",
      total: bySource.length,
      rows: bySource.map(({ source, count }) => ({ value: source, label: SOURCES[source]?.label ?? source, count })),
    },
    {
      kind: "country",
      title: "Countries",
      searchLabel: "Search countries",
      total: byCountry.filter(({ country }) => country !== NO_VALUE).length,
      rows: byCountry.map(({ country, count }) => ({ value: country, label: country, count })),
    },
    {
      kind: "location",
      title: "Locations (top 200)",
      searchLabel: "Search locations (top 200)",
      total: locationTotal,
      rows: byLocation.map(({ location, count }) => ({ value: location, label: location, count })),
    },
  ];
}

const grouped = (count: number | undefined) => localNumber(count ?? 0);

interface JobsAdminStatsProps {
  onPick: (pick: StatsPick) => void;
  credentials?: readonly SourceCredential[];
}

/** The whole job catalogue in numbers, for administrators. */
export function JobsAdminStats({ onPick, credentials = [] }: JobsAdminStatsProps) {
  // Replaced only by a successful answer, so after a failed refresh the old figures stay on view
  // below the error.
  const [stats, setStats] = useState<JobCatalogueStats | null>(null);
  const [error, setError] = useState("");
  // Starts as true because loading begins right after the first render; the button is busy from
  // the start.
  const [busy, setBusy] = useState(true);

  // Without dependencies the function stays the same between renders, so the effect below does not
  // load again after each state change.
  const load = useCallback(async (refresh: boolean) => {
    setBusy(true);
    setError("");
    try {
      // The flag is sent only when a new count is asked for, not as false.
      setStats(await ceApi("ce_job_stats", refresh ? { refresh } : {}));
    } catch (failure) {
      setError(messageOf(failure, "Could not load the statistics."));
    }
    // Reached after success and failure alike, since the catch does not throw again.
    setBusy(false);
  }, []);

  // The void drops the promise: an effect may return nothing but a cleanup function.
  useEffect(() => void load(false), [load]);

  const columns = stats ? columnsOf(stats) : [];
  // All three are undefined until the stats are there, hence the optional access in the figures.
  const [sources, countries, locations] = columns;
  const figures = [
    { label: "All jobs", value: stats?.total },
    { label: "Posted in the last 24 hours", value: stats?.last24 },
    { label: "Remote", value: stats?.remote },
    { label: "Sources", value: sources?.total },
    { label: "Countries", value: countries?.total },
    { label: "Locations", value: locations?.total },
  ];
  return (
    <Card
      className="job-stats"
      title="Job catalogue"
      note={
        <>
          <span className="pill coral">Admin</span>{" "}
          {stats && (
            <>
              <span>Counted</span> <time translate="no">{countedAt(stats)}</time> <span>· refreshed every 6 hours</span>
            </>
          )}
        </>
      }
      actions={
        <Button
          small
          icon="refresh"
          data-tip="Count again now (at most once every 5 minutes)"
          data-tip-side="end"
          busy={busy}
          onClick={() => void load(true)}
        >
          Refresh
        </Button>
      }
    >
      <Notice>{error}</Notice>
      {!stats && !error && <p role="status">Counting jobs…</p>}
      {stats && (
        <>
          <dl>
            {figures.map(({ label, value }) => (
              <div key={label}>
                <dt>{label}</dt>
                <dd className="num">{grouped(value)}</dd>
              </div>
            ))}
          </dl>
          <div className="job-stats-columns">
            {columns.map((column) => (
              <StatsColumn key={column.kind} column={column} onPick={onPick} />
            ))}
          </div>
        </>
      )}
      {credentials.length > 0 && (
        <Disclosure
          look="inline"
          title={`${credentials.length} more ${oneOrMany(credentials.length, "source", "sources")} can be connected`}
        >
          {credentials.map(({ source, label, signupUrl }) => (
            <p key={source}>
              <a href={signupUrl} target="_blank" rel="noreferrer">
                <span translate="no">{label}</span> <span>- get API credentials</span>
              </a>
            </p>
          ))}
        </Disclosure>
      )}
    </Card>
  );
}

/**
 * Prefers the time of the refresh and falls back on the time of computing if that is null or
 * undefined.
 */
function countedAt({ refreshedAt, computedAt }: JobCatalogueStats): string {
  const format = { day: "numeric", month: "short", hour: "2-digit", minute: "2-digit" } as const;
  return localDate(refreshedAt ?? computedAt, format);
}

function StatsColumn({ column, onPick }: { column: Column; onPick: (pick: StatsPick) => void }) {
  const [search, setSearch] = useState("");
  const { kind, title, searchLabel, total, rows } = column;
  // Measured over all rows, not just the found ones, so bars keep their length during a search.
  // Counts of 400 and 100 give widths of 100% and 25%. The 1 prevents a division by zero when
  // every count is 0.
  const most = Math.max(1, ...rows.map(({ count }) => count));
  // Ignores case and outer spaces. An empty search keeps every row, since each label includes the
  // empty string.
  const shown = rows.filter(({ label }) => label.toLowerCase().includes(search.trim().toLowerCase()));
  return (
    <section>
      <h3>
        <span>{title}</span> <span className="dim num">{grouped(total)}</span>
      </h3>
      <Field hideLabel label={searchLabel} placeholder="Search" icon="search" value={search} onChange={setSearch} />
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: the list scrolls, so the keyboard must reach it */}
      <ul aria-label={`${title} with job counts`} tabIndex={0}>
        {shown.map(({ value, label, count }) => (
          <li key={value}>
            <button type="button" title="Show these jobs" onClick={() => onPick({ kind, value })}>
              <i style={{ width: `${Math.round((100 * count) / most)}%` }} aria-hidden="true" />
              <span translate="no">{label}</span>
              <span className="num">{grouped(count)}</span>
            </button>
          </li>
        ))}
        {!shown.length && <li className="dim">No match</li>}
      </ul>
    </section>
  );
}
