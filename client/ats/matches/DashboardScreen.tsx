import { useMemo, useState } from "react";
import type { ScreenProps } from "../../common/screens";
import { usePublished } from "../../common/surface";
import { messageOf, oneOrMany } from "../../common/texts";
import { SampleNote } from "../../jobs/parts/SampleNote";
import { ZM_ART } from "../../kit/art/zm-art";
import { CeSpin } from "../../kit/career/widgets";
import { Icon } from "../../kit/icons";
import { zmTopMatches } from "../landing/quick-check";
import { ZM_ATS } from "../pipeline/zm-ats";
import { MatchRow } from "./MatchRow";
import { jmColor } from "./matches";
import "./matches.css";

const MINIMUMS = [
  { score: 0, label: "All" },
  { score: 50, label: "50+" },
  { score: 70, label: "70+" },
  { score: 85, label: "85+" },
];

/** The scored jobs, best first, with the reasons behind every score. */
export function DashboardScreen(props: ScreenProps["DashboardScreen"]) {
  const { hasResume, atsState, profile, goUpload } = props;
  if (!hasResume || !profile || !atsState) {
    return (
      <div className="wrap jm-page">
        <section className="card jm-none">
          <div>
            <h1>Job matches</h1>
            <p className="dim">
              Matches are scored against a resume. Choose which resume to use, and we check it the way an ATS reads it
              first.
            </p>
            <button type="button" className="btn btn-coral" onClick={goUpload}>
              <Icon.target />
              <span>Choose a resume</span>
            </button>
          </div>
          <div className="art" style={{ background: ZM_ART.match.bg }} aria-hidden="true">
            {ZM_ART.match.svg}
          </div>
        </section>
      </div>
    );
  }
  return <Matches {...props} atsState={atsState} profile={profile} />;
}

type MatchesProps = ScreenProps["DashboardScreen"] & {
  atsState: NonNullable<ScreenProps["DashboardScreen"]["atsState"]>;
  profile: NonNullable<ScreenProps["DashboardScreen"]["profile"]>;
};

function Matches(props: MatchesProps) {
  const { atsState, onAtsUpdate, profile, matchesById, jobsSnapshot, goUpload, saved, onSave, onOpen, onTailor } =
    props;
  const [minimum, setMinimum] = useState(0);
  const [scoring, setScoring] = useState(false);
  const [error, setError] = useState("");
  const canTailor = usePublished("CvImproveDialog") !== undefined;

  const matches = useMemo(() => zmTopMatches({ matchesById, jobsSnapshot }), [matchesById, jobsSnapshot]);
  const shown = matches.filter(({ match }) => match.score >= minimum);
  const { check, sourceLabel, matchError, matchPaging: paging } = atsState;
  const waiting = paging?.total ? Math.max(0, paging.total - (paging.nextIndex || matches.length)) : null;
  const subject = profile.headline || profile.jobTitles[0];

  const loadMore = async () => {
    if (scoring) return;
    setScoring(true);
    setError("");
    try {
      onAtsUpdate(await ZM_ATS.loadMoreMatches(atsState));
    } catch (failure) {
      setError(messageOf(failure, "More matches could not be loaded."));
    }
    setScoring(false);
  };

  return (
    <div className="wrap jm-page">
      <header className="jm-head">
        <div>
          <h1>Job matches</h1>
          <p className="dim">
            <span>{`${matches.length} ${oneOrMany(matches.length, "job", "jobs")} scored for`}</span>{" "}
            {subject ? <span translate="no">{subject}</span> : <span>your resume</span>}
            {sourceLabel && (
              <>
                {" · "}
                <span>{sourceLabel}</span>
              </>
            )}
          </p>
        </div>
        <button type="button" className="btn" onClick={goUpload}>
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
        </button>
      </header>
      <div className="jm-bar">
        <fieldset className="seg" aria-label="Minimum score">
          {MINIMUMS.map(({ score, label }) => (
            <button key={score} type="button" aria-pressed={minimum === score} onClick={() => setMinimum(score)}>
              {label}
            </button>
          ))}
        </fieldset>
        {waiting !== null && (
          <span className="dim">{`${waiting} more relevant ${oneOrMany(waiting, "job", "jobs")} waiting`}</span>
        )}
      </div>
      {matches.some(({ match }) => !match.engine) && (
        <p className="notice">
          Some of these scores come from the earlier matching. Check your resume again to score them the new way.
        </p>
      )}
      <SampleNote jobs={jobsSnapshot} />
      {shown.length > 0 && (
        <ul className="jm-rows">
          {shown.map(({ job, match }) => (
            <MatchRow
              key={job.id}
              job={job}
              match={match}
              onOpen={onOpen}
              saved={saved.includes(job.id)}
              onSave={onSave}
              onTailor={canTailor ? onTailor : undefined}
            />
          ))}
        </ul>
      )}
      {!shown.length && (
        <p className="notice">{matches.length ? `No matches at ${minimum} or above.` : "No jobs scored yet."}</p>
      )}
      {(error || matchError) && (
        <p className="notice warn" role="alert">
          {error || matchError}
        </p>
      )}
      {paging?.hasMore && (
        <button type="button" className="btn jm-more" disabled={scoring} onClick={() => void loadMore()}>
          {scoring ? <CeSpin /> : <Icon.plus />}
          <span>
            {scoring ? "Scoring the next jobs…" : matches.length ? "Score the next 10 jobs" : "Score the first 10 jobs"}
          </span>
        </button>
      )}
    </div>
  );
}
