import type { JobRecord } from "../../../core/contract/jobs";
import { isOwnPosting } from "../../../core/jobs/own-posting";
import "./card.css";

/** Nobody should set their hopes on a job that does not exist. */
export function SampleNote({ jobs }: { jobs: readonly JobRecord[] }) {
  if (!jobs.some(({ sample }) => sample)) return null;
  const hasOwn = jobs.some(({ id }) => isOwnPosting(id));
  return (
    <p className="dim sample-note">
      {hasOwn
        ? "Apart from the postings that you brought, these are sample jobs: the companies and postings are invented."
        : "Sample jobs: the companies and postings are invented."}
    </p>
  );
}
