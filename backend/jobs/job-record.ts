import type { JobRecord } from "../../core/contract/jobs";
import type { Services } from "../services";
import type { StoredJob } from "../store/job-feed";

const HOUR_MS = 3_600_000;
/** Enough for a card and for ranking; the whole text is asked for by id. */
const PREVIEW_CHARS = 600;

/** A stored job as the client reads it now. */
export function jobRecordOf({ description, postedAt, ...record }: StoredJob, { settings, now }: Services): JobRecord {
  return {
    ...record,
    logoUrl: record.logoUrl ?? logoAddress(record, settings.pageOrigin),
    desc: preview(description),
    posted: Math.max(0, Math.floor((now().getTime() - postedAt.getTime()) / HOUR_MS)),
  };
}

/** Invented companies have a mark drawn here; nobody else's is made up. */
function logoAddress({ sample, company }: Pick<JobRecord, "sample" | "company">, origin: string): string | undefined {
  return sample ? `${origin}/functions/v1/merkavo-jobs/logo?of=${encodeURIComponent(company)}` : undefined;
}

function preview(text: string): string {
  if (text.length <= PREVIEW_CHARS) return text;
  const cut = text.slice(0, PREVIEW_CHARS);
  return `${cut.slice(0, Math.max(cut.lastIndexOf(" "), cut.lastIndexOf("\n")))}…`;
}
