import type { JobRecord } from "../../../core/contract/jobs";
import "./card.css";

/** Nobody should set their hopes on a job that does not exist. */
export function SampleNote({ jobs }: { jobs: readonly JobRecord[] }) {
  if (!jobs.some(({ sample }) => sample)) return null;
  return <p className="dim sample-note">Sample jobs: the companies and postings are invented.</p>;
}
