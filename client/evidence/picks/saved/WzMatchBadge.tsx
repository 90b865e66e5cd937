/*
 * Shows a button with the number of matching jobs and, while it is open, a panel that lists them.
 * The badge works out the picks and hands them to the panel, so the number and the list agree. The
 * panel is rendered at the end of the body, away from the button, and therefore has to measure the
 * button's position, take the focus and give it back by itself.
 */
import { type RefObject, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from "react";
import { createPortal } from "react-dom";
import type { JobPicksRound } from "../../../../core/contract/jobs";
import type { Go } from "../../../common/screens";
import { useLayer } from "../../../common/use-layer";
import "../../../common/style-variables";
import { dotted, oneOrMany, s } from "../../../common/texts";
import { useOwnJobs } from "../../../jobs/own/own-jobs";
import { SampleNote } from "../../../jobs/parts/SampleNote";
import { Button } from "../../../kit/buttons/Button";
import { IconButton } from "../../../kit/buttons/IconButton";
import { Icon } from "../../../kit/icons";
import { JobName, Score, shortDay } from "../parts";
import { jobsOf, WZ_PICK_MIN, withOwnPicks } from "../rounds/picks";
import "./badge.css";

interface Props {
  /** The one that was saved last. */
  round: JobPicksRound | null;
  /** The role that it searched for. */
  title: string;
  go: Go;
}

/** Counts the jobs of the round that was saved last, and lists them on a press. */
export function WzMatchBadge({ round, title, go }: Props) {
  const [isOpen, setOpen] = useState(false);
  const badge = useRef<HTMLButtonElement>(null);
  // As many as the panel below shows.
  const picks = withOwnPicks(round?.picks ?? [], useOwnJobs());
  // Comes after the hooks, which must run at every render. Own jobs alone do not bring up the
  // badge: the saved round needs at least one pick. With one pick there and two other own jobs
  // that fit, the badge says 3.
  if (!round?.picks.length) return null;
  const count = picks.length;
  return (
    <>
      <button
        ref={badge}
        type="button"
        className="chip wz-match-badge"
        aria-haspopup="true"
        aria-expanded={isOpen}
        aria-label={
          isOpen
            ? `${count} matching job${s(count)} found for ${title}. Hide ${oneOrMany(count, "it", "them")}`
            : `${count} matching job${s(count)} found for ${title}. Show ${oneOrMany(count, "it", "them")}`
        }
        onClick={() => setOpen(!isOpen)}
      >
        <Icon.target />
        <strong className="num">{count}</strong> <span>{oneOrMany(count, "matching job", "matching jobs")}</span>
        <span className="dim">{`${WZ_PICK_MIN}% or more`}</span>
      </button>
      {isOpen && <MatchList round={{ ...round, picks }} badge={badge} go={go} onClose={() => setOpen(false)} />}
    </>
  );
}

type Badge = RefObject<HTMLElement | null>;

/** The badge's lower right corner in the window, wherever the page is scrolled to. */
function useCorner(badge: Badge) {
  const [corner, setCorner] = useState<DOMRect>();
  // A layout effect measures before the browser paints, so the panel is not seen first without its
  // position.
  useLayoutEffect(() => {
    const measure = () => setCorner(badge.current?.getBoundingClientRect());
    const watch = new AbortController();
    measure();
    // Scroll events of inner elements do not bubble to the window; capture catches them, so the
    // panel also follows when only a part of the page scrolls.
    for (const event of ["resize", "scroll"]) addEventListener(event, measure, { capture: true, signal: watch.signal });
    return () => watch.abort();
  }, [badge]);
  // Handed on as style variables for the style sheet; undefined until the first measurement.
  return corner && { "--badge-right": `${corner.right}px`, "--badge-bottom": `${corner.bottom}px` };
}

function MatchList({ round, badge, go, onClose }: { round: JobPicksRound; badge: Badge; go: Go; onClose: () => void }) {
  const panel = useRef<HTMLElement>(null);
  const corner = useCorner(badge);

  // For closing from within the panel: the focused element vanishes with it, so the focus returns
  // to the badge. preventScroll keeps the page where it is.
  function backToBadge() {
    onClose();
    badge.current?.focus({ preventScroll: true });
  }
  useLayer(panel, backToBadge);
  // A press on the badge must not close the panel here: its own click would then find it closed
  // and open it again. A press elsewhere closes without moving the focus back.
  const pressed = useEffectEvent(({ target }: MouseEvent) => {
    if (![panel, badge].some(({ current }) => target instanceof Node && current?.contains(target))) onClose();
  });
  // Listens in the capture phase and stops the event, so that one Escape closes this panel and
  // does not reach handlers further down the page.
  const typed = useEffectEvent((event: KeyboardEvent) => {
    if (event.key !== "Escape") return;
    event.stopPropagation();
    backToBadge();
  });
  useEffect(() => {
    // It stands at the end of the page, where the Tab key would reach it last.
    panel.current?.focus({ preventScroll: true });
    const watch = new AbortController();
    // The handlers are effect events: they see the latest props although the listeners are added
    // only once. One abort takes both away.
    addEventListener("mousedown", pressed, { signal: watch.signal });
    addEventListener("keydown", typed, { capture: true, signal: watch.signal });
    return () => watch.abort();
  }, []);

  return createPortal(
    // biome-ignore lint/a11y/useSemanticElements: a group of jobs, not of fields
    <section ref={panel} className="wz-match-list" style={corner} role="group" aria-label="Matching jobs" tabIndex={-1}>
      <header>
        <h3>Jobs that match you</h3>
        <span className="dim" translate="no">
          {dotted(round.title, shortDay(round.createdAt))}
        </span>
        <IconButton small icon="x" label="Close" onClick={backToBadge} />
      </header>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: it scrolls, also by keyboard */}
      <ul className="wz-pick-lines" tabIndex={0}>
        {round.picks.map(({ job, match }) => (
          <li key={job.id}>
            <Score score={match.score} />
            <JobName job={job} />
          </li>
        ))}
      </ul>
      <SampleNote jobs={jobsOf(round.picks)} />
      <footer>
        <p className="dim">Saved with your account. Scoring more is on the jobs section.</p>
        <Button
          small
          onClick={() => {
            // Closes without focusing the badge, since the person is going on to another screen.
            onClose();
            go("jobs");
          }}
        >
          Open jobs
        </Button>
      </footer>
    </section>,
    document.body,
  );
}
