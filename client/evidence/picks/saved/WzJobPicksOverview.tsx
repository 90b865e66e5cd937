/*
 * Shows an account's starred jobs and its saved rounds of picks in one card. Both lists load on
 * their own when the card mounts, and each has three states: loading, empty and filled. Only the
 * favourites change afterwards, when one is removed; the rounds are just shown. The jobs of both
 * lists together go to the sample note. The component is also published on the shared surface.
 */
import { useEffect, useState } from "react";
import type { JobFavorite } from "../../../../core/contract/account";
import type { JobPicksRound } from "../../../../core/contract/jobs";
import { ZMAuth } from "../../../access/auth";
import { useLang } from "../../../common/lang";
import { publish } from "../../../common/surface";
import { s } from "../../../common/texts";
import { SampleNote } from "../../../jobs/parts/SampleNote";
import { Button } from "../../../kit/buttons/Button";
import { Disclosure } from "../../../kit/disclosure/Disclosure";
import { Card, Row, Stack } from "../../../kit/page/layout";
import { JobName, PostingLink, Score, shortDay } from "../parts";
import { jobsOf, WZ_PICK_MIN } from "../rounds/picks";
import { nameOf } from "../rounds/target";
import "./overview.css";

/**
 * Both loaders stand outside the component because useList has them as an effect dependency: a
 * function made anew at each render would load the list again and again.
 */
const loadFavourites = async () => (await ZMAuth.jobFavorites()).favorites;
const loadRounds = async () => (await ZMAuth.allJobPicks()).rounds;

/** A list of the account: nothing while it loads, empty when it cannot be had. */
function useList<Item>(load: () => Promise<Item[]>) {
  // Undefined means still loading and an empty array means nothing to show; the card words the two
  // differently.
  const [list, setList] = useState<Item[]>();
  useEffect(() => {
    // A failed load ends as an empty list, so the loading text does not stay for good.
    load().then(setList, () => setList([]));
  }, [load]);
  return [list, setList] as const;
}

/** The account page's card of starred jobs and saved rounds. */
export function WzJobPicksOverview() {
  // Names of targets and days follow the language of the page.
  useLang();
  const [favourites, setFavourites] = useList(loadFavourites);
  const [rounds] = useList(loadRounds);
  // Works on the current list, not the one of this render, so two removals that finish close
  // together both hold.
  const forget = (id: string) => setFavourites((all) => all?.filter(({ jobId }) => jobId !== id));
  return (
    <Card className="wz-saved-picks">
      <Stack as="section" gap={3}>
        <h2>Your favourite jobs</h2>
        <p>The jobs you starred on a card. They stay here until you remove them, even after a new round of matches.</p>
        {!favourites && <p role="status">Loading…</p>}
        {favourites?.length === 0 && <p className="none">Nothing starred yet. The star on a job card keeps it here.</p>}
        {favourites?.[0] && (
          <ul className="wz-favourites">
            {favourites.map((favourite) => (
              <Favourite key={favourite.jobId} {...favourite} onRemoved={() => forget(favourite.jobId)} />
            ))}
          </ul>
        )}
      </Stack>
      <Stack as="section" gap={3}>
        <h2>Your job matches</h2>
        <p>{`Every set of jobs that matched you ${WZ_PICK_MIN}% or more, kept with your account. The lists you saved as PDF or CSV are under Your files.`}</p>
        {rounds ? <Rounds rounds={rounds} /> : <p role="status">Loading…</p>}
      </Stack>
      <SampleNote jobs={jobsOf([...(favourites ?? []), ...(rounds ?? []).flatMap(({ picks }) => picks)])} />
    </Card>
  );
}

/**
 * Keeps its own busy state, so several favourites can be removed at the same time.
 */
function Favourite({ jobId, job, score, onRemoved }: JobFavorite & { onRemoved: () => void }) {
  const [isRemoving, setRemoving] = useState(false);

  function remove() {
    // Reset only on failure: on success the parent drops the row, and this state goes with it.
    setRemoving(true);
    // One that could not be removed stays in the list, to be tried again.
    ZMAuth.setJobFavorite(jobId, false, job, score).then(onRemoved, () => setRemoving(false));
  }

  // A score of null shows a dash, while 0 is a real score and is shown as one.
  return (
    <li>
      <span role="img" aria-label={score === null ? "Not scored" : `Matched ${score} percent`}>
        {score === null ? "–" : <Score score={score} />}
      </span>
      <JobName job={job} />
      <Row>
        <PostingLink job={job}>Posting</PostingLink>
        <Button
          variant="link"
          busy={isRemoving}
          aria-label={`Remove ${job.title || "this job"} from your favourites`}
          onClick={remove}
        >
          Remove
        </Button>
      </Row>
    </li>
  );
}

function Rounds({ rounds }: { rounds: readonly JobPicksRound[] }) {
  if (!rounds.length) {
    return <p className="none">No job matches yet. They appear on your package page once your documents are ready.</p>;
  }
  // Adds up the picks of each round, so a job that was picked in two rounds counts twice: rounds
  // of 8, 0 and 3 picks give "11 jobs in 3 rounds."
  const total = rounds.reduce((sum, { picks }) => sum + picks.length, 0);
  return (
    <>
      <strong>{`${total} job${s(total)} in ${rounds.length} round${s(rounds.length)}.`}</strong>
      <div>
        {rounds.map((round, at) => (
          <Disclosure key={round.id} look="row" defaultOpen={at === 0} title={<RoundName round={round} />}>
            <RoundPicks round={round} />
          </Disclosure>
        ))}
      </div>
    </>
  );
}

/**
 * A saved round has the title and place of its target, so nameOf takes it as it is. The count pill
 * is green only if the round has picks.
 */
function RoundName({ round }: { round: JobPicksRound }) {
  const count = round.picks.length;
  return (
    <span className="wz-round-name">
      <span className={count ? "pill green num" : "pill num"}>{count}</span>
      <span className="wz-pick-name">
        <strong translate="no">{nameOf(round)}</strong>
        <span>
          <span>{`Round ${round.round}`}</span>
          <span translate="no">{` · ${shortDay(round.createdAt, { year: "numeric" })}`}</span>
        </span>
      </span>
    </span>
  );
}

function RoundPicks({ round: { picks, scored, best } }: { round: JobPicksRound }) {
  // An empty round still tells what was tried. With 12 scored and a best of 60 the line ends in
  // "(best 60%)"; a best of null leaves that part out.
  if (!picks.length) {
    return (
      <p className="dim">
        {best === null
          ? `${scored} job${s(scored)} scored; none reached ${WZ_PICK_MIN}%.`
          : `${scored} job${s(scored)} scored; none reached ${WZ_PICK_MIN}% (best ${best}%).`}
      </p>
    );
  }
  return (
    <ul className="wz-pick-lines">
      {picks.map(({ job, match }) => (
        <li key={job.id}>
          <Score score={match.score} />
          <JobName job={job} />
          <PostingLink job={job}>Posting</PostingLink>
        </li>
      ))}
    </ul>
  );
}

/**
 * Adds the component to the surface's type under the name it is published by; the two must change
 * together.
 */
declare module "../../../common/surface" {
  interface Surface {
    WzJobPicksOverview: typeof WzJobPicksOverview;
  }
}
publish({ WzJobPicksOverview });
