import type { JobRecord } from "../../../core/contract/jobs";

/** The periods that have a phrase; any other stands as its board wrote it. */
const PERIODS: Record<string, string> = { yr: "/yr", mo: "/mo", hr: "/hr" };

const grouped = (amount: number) => amount.toLocaleString("en-US");

/** The pay of a posting as it states it; nothing when it states none. */
export function salaryText({ salaryMin, salaryMax, cur }: Pick<JobRecord, "salaryMin" | "salaryMax" | "cur">): string {
  if (!salaryMin) return "";
  const range =
    salaryMax && salaryMax !== salaryMin ? `${grouped(salaryMin)}–${grouped(salaryMax)}` : `${grouped(salaryMin)}+`;
  return `${cur ?? ""} ${range}`.trim();
}

export function Salary({ job, className = "" }: { job: JobRecord; className?: string }) {
  const text = salaryText(job);
  if (!text) return null;
  return (
    <span className={`salary num ${className}`}>
      <span translate="no">{text}</span>
      {job.per && <span className="dim">{PERIODS[job.per] ?? `/${job.per}`}</span>}
    </span>
  );
}
