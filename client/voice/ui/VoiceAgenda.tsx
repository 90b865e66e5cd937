/*
 * Lists what Odalie asks about, in the order given, with what became of each item. During a live
 * call the first item that is not done is marked as hers, for the eye and for screen readers
 * alike.
 */
import type { AgendaItem } from "../../../core/contract/voice";
import { classNames } from "../../common/class-names";
import { Icon } from "../../kit/icons";
import "./agenda.css";

interface Props {
  agenda: readonly AgendaItem[];
  /** She asks the first open question now. */
  live: boolean;
}

/** What Odalie asks about, and what became of it. */
export function VoiceAgenda({ agenda, live }: Props) {
  if (!agenda.length) {
    return <p className="zmv-agenda-empty">Nothing is open. Run the check again and anything new will show up here.</p>;
  }
  // With items done, open, open, a live call marks the second. Otherwise this can be undefined,
  // and then no item equals it.
  const current = live ? agenda.find(({ done }) => !done) : undefined;
  return (
    <ol
      className="zmv-agenda"
      aria-label="What is still open, and what you have answered"
      // biome-ignore lint/a11y/noNoninteractiveTabindex: a list that scrolls must be reachable by keyboard
      tabIndex={0}
    >
      {agenda.map((item) => (
        <li
          key={item.key}
          className={classNames(item.done && "done", item === current && "current")}
          aria-current={item === current ? "step" : undefined}
        >
          <span className="zmv-agenda-mark">{item.done && <Icon.check />}</span>
          <div>
            <strong translate="no">{item.question}</strong>
            <Outcome item={item} />
            {item === current && <em aria-live="polite">She is on this one.</em>}
          </div>
          {Boolean(item.points) && <span className="zmv-agenda-points">{`${Math.round(item.points ?? 0)}p`}</span>}
        </li>
      ))}
    </ol>
  );
}

function Outcome({ item: { done, decision, answer, why } }: { item: AgendaItem }) {
  // The order of these tests decides. An open item shows at most its reason, whatever else it
  // carries. For a done one the decision goes before the words, the other way round than in
  // SavedAnswers; with neither, nothing is shown.
  if (!done) return why ? <p translate="no">{why}</p> : null;
  if (decision === "ignored") return <p>Leaving it as it is.</p>;
  if (decision === "auto") return <p>Left to us to fix.</p>;
  if (!answer) return null;
  return (
    <p>
      <span>You said:</span> <q translate="no">{answer}</q>
    </p>
  );
}
