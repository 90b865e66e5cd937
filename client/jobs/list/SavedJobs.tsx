/*
 * Looks up the saved ids among the open jobs and the person's own, and lists what is found. The
 * lookup ends in either found or error, and the render checks for no ids, an error and a pending
 * answer before it builds the list. Ids without a job are counted in a notice that offers to
 * remove them, while the search text narrows only the jobs.
 */
import { useEffect, useState } from "react";
import type { JobRecord } from "../../../core/contract/jobs";
import { messageOf, oneOrMany } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { EmptyState } from "../../kit/notice/EmptyState";
import { Notice } from "../../kit/notice/Notice";
import { Spinner } from "../../kit/progress/Spinner";
import { fetchNamedJobs } from "../data";
import { jobsThatName, ownJobs } from "../own/own-jobs";
import { forgetSavedJobs } from "../saved-jobs";
import { JobList, type JobListProps } from "./JobList";

/** The jobs that the person saved, the latest first. One that is taken out stays on view until they leave. */
export function SavedJobs({ q, ...list }: Omit<JobListProps, "jobs" | "inReach"> & { q: string }) {
  // The copy keeps reverse from changing the caller's list. The initializer runs once, so later
  // changes to saved do not reach ids.
  const [ids] = useState(() => [...list.saved].reverse());
  const [found, setFound] = useState<readonly JobRecord[]>();
  const [error, setError] = useState("");
  useEffect(() => {
    if (!ids.length) return;
    // If either request fails, the error is shown: half an answer would report jobs as gone that
    // were merely not loaded.
    Promise.all([fetchNamedJobs(ids), ownJobs()]).then(
      (both) => setFound(both.flat()),
      (failure) => setError(messageOf(failure, "Your saved jobs could not be loaded.")),
    );
  }, [ids]);

  const none = (
    <EmptyState icon="bookmark" title="No saved jobs yet">
      Press “Save” on a job, and you find it here again.
    </EmptyState>
  );
  if (!ids.length) return none;
  if (error) return <Notice>{error}</Notice>;
  if (!found) return <Spinner />;
  // Walking through ids keeps their order, whatever order the replies have; an id without a match
  // adds nothing.
  const open = ids.flatMap((id) => found.find((job) => job.id === id) ?? []);
  // Uses the current saved list, so ids that have been forgotten leave the notice.
  const gone = list.saved.filter((id) => ids.includes(id) && !open.some((job) => job.id === id));
  if (!open.length && !gone.length) return none;
  const jobs = jobsThatName(open, q);
  return (
    <>
      {gone.length > 0 && (
        <Notice
          kind="info"
          action={
            <Button small onClick={() => forgetSavedJobs(gone)}>
              Remove from the list
            </Button>
          }
        >
          {oneOrMany(gone.length, "1 saved job is no longer open.", `${gone.length} saved jobs are no longer open.`)}
        </Notice>
      )}
      {open.length > 0 && !jobs.length && (
        <EmptyState icon="search" title="No saved job matches your search">
          Try another word, or search all open jobs under “All”.
        </EmptyState>
      )}
      <JobList {...list} jobs={jobs} inReach={undefined} />
    </>
  );
}
