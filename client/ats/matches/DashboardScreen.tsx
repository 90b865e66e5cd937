/*
 * Shows the scored jobs of a resume, grouped by place, with a filter by score and a button that
 * scores more. DashboardScreen only decides whether there is a resume, profile and state to work
 * with, and otherwise offers the way to choose one. Matches then joins matches to jobs, derives
 * counts from the full list and rows from the filtered one. More matches are requested from
 * ZM_ATS, and the new state goes to the parent through onAtsUpdate instead of being kept here.
 */
import { useMemo, useState } from "react";
import { isWorthShowing, LEAST_MATCH } from "../../../core/jobs/match/weights";
import type { ScreenProps } from "../../common/screens";
import { messageOf, oneOrMany } from "../../common/texts";
import { PostingLink } from "../../jobs/own/PostingLink";
import { SampleNote } from "../../jobs/parts/SampleNote";
import { jmColor } from "../../jobs/parts/score";
import { Button } from "../../kit/buttons/Button";
import { Segmented } from "../../kit/fields/Segmented";
import { EmptyState } from "../../kit/notice/EmptyState";
import { Notice } from "../../kit/notice/Notice";
import { Row, Stack } from "../../kit/page/layout";
import { Page, PageHeader } from "../../kit/page/Page";
import { PageAside } from "../../kit/page/PageAside";
import { allMatches } from "../landing/quick-check";
import { jobsThatFit, NO_JOB_FITS } from "../pipeline/state";
import { ZM_ATS } from "../pipeline/zm-ats";
import { MatchRow } from "./MatchRow";
import { byPlace } from "./matches";
import "./matches.css";

/**
 * The value is the lowest score still shown, so "70+" includes 70.
 */
const MINIMUMS = [
  { value: 0, label: "All" },
  { value: 50, label: "50+" },
  { value: 70, label: "70+" },
  { value: 85, label: "85+" },
];

/** The scored jobs, best first, with the reasons behind every score. */
export function DashboardScreen(props: ScreenProps["DashboardScreen"]) {
  const { hasResume, atsState, profile, goUpload } = props;
  // All three are needed. After this test neither profile nor atsState can be null, which is what
  // MatchesProps asks for.
  if (!hasResume || !profile || !atsState) {
    return (
      <Page>
        <PageHeader title="Job matches" />
        <EmptyState
          icon="target"
          action={
            <Button variant="coral" icon="target" onClick={goUpload}>
              Choose a resume
            </Button>
          }
        >
          Matches are scored against a resume. Choose which resume to use, and we check it the way an ATS reads it
          first.
        </EmptyState>
      </Page>
    );
  }
  // The hooks live in this second component because the return above would otherwise make their
  // number differ between renders, which React does not allow.
  return <Matches {...props} atsState={atsState} profile={profile} />;
}

/**
 * The screen's own props with null and undefined taken out of the two that were tested.
 */
type MatchesProps = ScreenProps["DashboardScreen"] & {
  atsState: NonNullable<ScreenProps["DashboardScreen"]["atsState"]>;
  profile: NonNullable<ScreenProps["DashboardScreen"]["profile"]>;
};

function Matches(props: MatchesProps) {
  const {
    atsState,
    onAtsUpdate,
    profile,
    matchesById,
    jobsSnapshot,
    goUpload,
    goJobs,
    saved,
    onSave,
    onOpen,
    onTailor,
  } = props;
  const [minimum, setMinimum] = useState(0);
  const [scoring, setScoring] = useState(false);
  const [error, setError] = useState("");

  // Already sorted best first by allMatches. The filter is isWorthShowing, not LEAST_MATCH, so a
  // row here need not count as a job that fits. The memo keeps the join and sort from running
  // again when only the minimum, the busy flag or the error changes.
  const matches = useMemo(
    () => allMatches({ matchesById, jobsSnapshot }).filter(({ match }) => isWorthShowing(match)),
    [matchesById, jobsSnapshot],
  );
  // Taken from the full list on each render. Counts and the choice of empty state below use
  // matches, so moving the filter does not change them.
  const shown = matches.filter(({ match }) => match.score >= minimum);
  const { check, sourceLabel, matchError, matchPaging: paging } = atsState;
  const fitting = jobsThatFit(atsState);
  // Fitting jobs that are not yet in the list: with 14 fitting and 9 loaded at LEAST_MATCH or
  // above, 5 are waiting. Weaker rows are not subtracted, as they are not part of the fitting
  // count. The result is shown only above 0.
  const waiting = fitting - matches.filter(({ match }) => match.score >= LEAST_MATCH).length;
  // Needs both an empty list and this exact message; the same constant is the title of the empty
  // state, so the text is compared and shown from one place.
  const noneFits = !matches.length && matchError === NO_JOB_FITS;
  const subject = profile.headline;

  const loadMore = async () => {
    setScoring(true);
    // Clears the last failure, so an old message does not stand beside a new attempt.
    setError("");
    try {
      // The whole state is replaced by the one that comes back, and this component holds no copy
      // of it.
      onAtsUpdate(await ZM_ATS.loadMoreMatches(atsState));
    } catch (failure) {
      setError(messageOf(failure, "More matches could not be loaded."));
    }
    // Stands after the catch, so the button is released after a failure too.
    setScoring(false);
  };

  // The two empty states exclude each other: noneFits has its own text, and the other tells an
  // unscored list from one emptied by the filter, such as three matches of 60 under a minimum of
  // 70. A failure from loading comes before matchError in the warning, and the warning leaves out
  // the no-fit message because the empty state already says it. The load button depends only on
  // paging, so it can stand under an empty list as well; its label follows the same cases.
  return (
    <Page width="list">
      <PageHeader
        title="Job matches"
        lead={
          <>
            {fitting > 0 && (
              <>
                <span>{`${fitting} ${oneOrMany(fitting, "job fits", "jobs fit")}`}</span>
                {" · "}
              </>
            )}
            {subject ? <span translate="no">{subject}</span> : <span>your resume</span>}
            {sourceLabel && (
              <>
                {" · "}
                <span>{sourceLabel}</span>
              </>
            )}
          </>
        }
      />
      <PageAside art="match">
        <Button onClick={goUpload}>
          {check ? (
            <>
              <span>ATS check</span>
              <strong className="num" style={{ color: jmColor(check.score) }}>
                {check.score}
              </strong>
            </>
          ) : (
            <span>Run the ATS check</span>
          )}
        </Button>
        <PostingLink />
      </PageAside>
      <Row justify="space-between">
        <Segmented label="Minimum score" options={MINIMUMS} value={minimum} onChange={setMinimum} />
        {waiting > 0 && (
          <span className="dim">{`${waiting} more relevant ${oneOrMany(waiting, "job", "jobs")} waiting`}</span>
        )}
      </Row>
      {matches.some(({ match }) => !match.engine) && (
        <Notice kind="info">
          Some of these scores come from the earlier matching. Check your resume again to score them the new way.
        </Notice>
      )}
      <SampleNote jobs={jobsSnapshot} />
      {byPlace(shown).map(({ name, matches }) => (
        <Stack as="section" gap={3} key={name}>
          {name && <h2 className="jm-place">{name}</h2>}
          <Stack as="ul" gap={3} className="jm-rows">
            {matches.map(({ job, match }) => (
              <MatchRow
                key={job.id}
                job={job}
                match={match}
                onOpen={onOpen}
                saved={saved.includes(job.id)}
                onSave={onSave}
                onTailor={onTailor}
              />
            ))}
          </Stack>
        </Stack>
      ))}
      {noneFits && (
        <EmptyState icon="target" title={NO_JOB_FITS} action={<Button onClick={goJobs}>Search all jobs</Button>}>
          A job is shown here when it is work that you do, or close to it, and you can reach it from where you live. If
          you would move, name the place in your target.
        </EmptyState>
      )}
      {!shown.length && !noneFits && (
        <EmptyState
          icon="target"
          title={matches.length ? `No matches at ${minimum} or above.` : "No jobs scored yet."}
        />
      )}
      <Notice kind="warn">{error || (noneFits ? "" : matchError)}</Notice>
      {paging?.hasMore && (
        <Button className="jm-more" icon="plus" busy={scoring} onClick={() => void loadMore()}>
          {scoring
            ? "Scoring the next jobs…"
            : noneFits
              ? "Look again"
              : matches.length
                ? "Score the next 10 jobs"
                : "Score the first 10 jobs"}
        </Button>
      )}
    </Page>
  );
}
