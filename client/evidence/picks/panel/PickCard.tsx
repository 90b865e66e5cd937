/*
 * Draws one pick as a list item: score, state, title, company, place and age, with three buttons
 * for tailoring, favourites and applying. The card holds no state of its own. What it shows comes
 * in as `mark` and `fav`, and a press goes out through the callbacks, so it changes when the panel
 * renders it with new values. The props are shared with the dialog, which leaves out `onOpen`.
 */
import { classNames } from "../../../common/class-names";
import { CompanyMark } from "../../../jobs/parts/CompanyMark";
import { JobIntel } from "../../../jobs/parts/JobIntel";
import { JobPlace } from "../../../jobs/parts/JobPlace";
import { IconButton } from "../../../kit/buttons/IconButton";
import { Icon } from "../../../kit/icons";
import { Row } from "../../../kit/page/layout";
import { Score } from "../parts";
import { ageText, type JobPick } from "../rounds/picks";
import type { Mark } from "./use-marks";

/** A pick and what can be done about it, on its card as in its dialog. */
export interface PickProps {
  /**
   * The bare job and match. The mark and the star come separately, so a caller must pass them even
   * when its pick already carries them.
   */
  pick: JobPick;
  mark: Mark;
  fav: boolean;
  /**
   * The callbacks take no arguments: the caller has bound them to this pick, and decides from its
   * current state which way a press turns it.
   */
  onFav: () => void;
  onApplied: () => void;
  onTailor: () => void;
}

/**
 * The spoken name of the button that opens the card. It stands in place of the button's visible
 * text, so it has to repeat the title. A job "Nurse" without a company, scored 81 and applied to,
 * gives "Nurse at a company, 81% match, applied. Show details".
 */
function labelOf({ job: { title, company }, match: { score } }: JobPick, { applied, tailored }: Mark): string {
  const at = company || "a company";
  // Both marks are tested first, as either of the tests below would also match and drop the other
  // mark. Each case is a whole sentence and not glued from parts.
  if (applied && tailored) return `${title} at ${at}, ${score}% match, applied, resume tailored. Show details`;
  if (applied) return `${title} at ${at}, ${score}% match, applied. Show details`;
  if (tailored) return `${title} at ${at}, ${score}% match, resume tailored. Show details`;
  return `${title} at ${at}, ${score}% match. Show details`;
}

/** It opens wherever it is pressed: its title's button covers the card. */
export function PickCard({ pick, mark, fav, onOpen, onFav, onApplied, onTailor }: PickProps & { onOpen: () => void }) {
  const { job, match } = pick;
  const { title } = job;
  const { applied, tailored } = mark;
  // The pill has room for one state, and applied wins over tailored; the spoken label names both.
  // The pressed state of the star and the check comes from the same values as their labels, so the
  // two change together.
  return (
    <li className={classNames("wz-pick", applied && "applied")}>
      <div className="wz-pick-text">
        <Row gap={2}>
          <Score score={match.score} />
          {job.sourceType === "USER_CAPTURED_JD" && <span className="pill blue">Own JD</span>}
          {(applied || tailored) && (
            <span className={applied ? "pill green" : "pill coral"}>
              {applied ? <Icon.check /> : <Icon.bolt />}
              <span>{applied ? "Applied" : "Tailored"}</span>
            </span>
          )}
        </Row>
        <button type="button" className="wz-pick-open" aria-label={labelOf(pick, mark)} onClick={onOpen}>
          <span translate="no">{title}</span>
        </button>
        <p className="wz-pick-company">
          <CompanyMark name={job.company} logoUrl={job.logoUrl} size={24} />
          <span translate="no">{job.company}</span>
        </p>
        <p className="dim">
          <JobPlace location={job.location} />
          {job.location && " · "}
          <span className="wz-pick-age">{ageText(job.posted)}</span>
        </p>
        <JobIntel job={job} compact />
      </div>
      <div className="wz-pick-actions">
        <IconButton
          icon="bolt"
          title={tailored ? "Open the resume tailored for this job" : "Tailor my resume for this job"}
          label={tailored ? `Open the resume tailored for ${title}` : `Tailor my resume for ${title}`}
          onClick={onTailor}
        />
        <IconButton
          icon="star"
          className="wz-pick-star"
          aria-pressed={fav}
          title={fav ? "Saved to your favourites" : "Save to favourites"}
          label={fav ? `Remove ${title} from your favourites` : `Save ${title} to your favourites`}
          onClick={onFav}
        />
        <IconButton
          icon="check"
          className="wz-pick-applied"
          aria-pressed={applied}
          title={applied ? "Marked as applied" : "Mark as applied"}
          label={applied ? `Unmark ${title} as applied` : `Mark ${title} as applied`}
          onClick={onApplied}
        />
      </div>
    </li>
  );
}
