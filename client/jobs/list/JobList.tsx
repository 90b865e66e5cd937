import { Fragment, memo } from "react";
import type { JobRecord } from "../../../core/contract/jobs";
import type { ScreenProps } from "../../common/screens";
import { Notice } from "../../kit/notice/Notice";
import { JobCard } from "../parts/JobCard";

const CARD_DELAY_MS = 40;
const CARDS_DELAYED = 6;

export type JobListProps = Pick<ScreenProps["JobsScreen"], "saved" | "onSave" | "onOpen"> & {
  jobs: readonly JobRecord[];
  /** How many of them, from the first, the person can read and reach; nothing when nobody can tell. */
  inReach: number | undefined;
  /** Nothing while there is no résumé to compare with. */
  matchFor: ScreenProps["JobsScreen"]["matchFor"] | undefined;
};

/** Drawn anew only for other jobs or marks, not for every letter typed above it. */
export const JobList = memo(function JobList({ jobs, inReach, saved, onSave, onOpen, matchFor }: JobListProps) {
  return jobs.map((job, at) => (
    <Fragment key={job.id}>
      {at === inReach && <Notice kind="info">The jobs below are in other countries or languages.</Notice>}
      <div className="job-item fadein" style={{ animationDelay: `${Math.min(at, CARDS_DELAYED) * CARD_DELAY_MS}ms` }}>
        <JobCard job={job} onOpen={onOpen} saved={saved.includes(job.id)} onSave={onSave} match={matchFor?.(job.id)} />
      </div>
    </Fragment>
  ));
});
