import { useEffect, useState } from "react";
import type { JobRecord } from "../../../core/contract/jobs";
import { messageOf, oneOrMany } from "../../common/texts";
import { EmptyState } from "../../kit/notice/EmptyState";
import { Notice } from "../../kit/notice/Notice";
import { Spinner } from "../../kit/progress/Spinner";
import { fetchNamedJobs } from "../data";
import { JobList, type JobListProps } from "./JobList";

/** The jobs that the person saved, the latest first. One that is taken out stays on view until they leave. */
export function SavedJobs({ own, ...list }: Omit<JobListProps, "jobs" | "inReach"> & { own: readonly JobRecord[] }) {
  const [ids] = useState(() => [...list.saved].reverse());
  const [open, setOpen] = useState<readonly JobRecord[]>();
  const [error, setError] = useState("");
  useEffect(() => {
    if (!ids.length) return;
    fetchNamedJobs(ids).then(setOpen, (failure) =>
      setError(messageOf(failure, "Your saved jobs could not be loaded.")),
    );
  }, [ids]);

  if (!ids.length) {
    return (
      <EmptyState icon="bookmark" title="No saved jobs yet">
        Press “Save” on a job, and you find it here again.
      </EmptyState>
    );
  }
  if (error) return <Notice>{error}</Notice>;
  if (!open) return <Spinner />;
  const jobs = ids.flatMap((id) => [...own, ...open].find((job) => job.id === id) ?? []);
  const gone = ids.length - jobs.length;
  return (
    <>
      {gone > 0 && (
        <Notice kind="info">
          {oneOrMany(gone, "1 saved job is no longer open.", `${gone} saved jobs are no longer open.`)}
        </Notice>
      )}
      <JobList {...list} jobs={jobs} inReach={undefined} />
    </>
  );
}
