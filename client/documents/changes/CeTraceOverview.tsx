/*
 * Asks the backend which facts stand in the resumes and plays the reply back group by group.
 * CeTraceOverview owns the request and keeps the reply together with the ids it was asked for;
 * Revealed owns the clock and decides how many groups are open. Both draw through Frame and
 * TraceRow, so the waiting state and the result have the same layout. The whole reply is there
 * from the start of the reveal: the delays are for display and no further request is made.
 */
import { type ReactNode, useEffect, useState } from "react";
import type { DocsTrace } from "../../../core/contract/deliverable";
import { ceApi } from "../../access/ce-api";
import { useReducedMotion } from "../../common/use-reduced-motion";
import { CE_KIND_LABEL } from "../../kit/career/vocabulary";
import { Icon } from "../../kit/icons";
import { Spinner } from "../../kit/progress/Spinner";
import { factsCounted, revealedAtMs } from "./summary";
import "./trace.css";

type Group = DocsTrace["groups"][number];

/**
 * With three items missing, two are named and the rest becomes "and 1 more".
 */
const MISSING_NAMED = 2;
/**
 * The keys are also the states a row can have and the class names of its list item, so a renamed
 * key has to be renamed in the styles as well.
 */
const MARKS = { waiting: null, checking: <Spinner />, full: <Icon.check />, partial: "!", scores: <Icon.trend /> };

interface RowProps {
  state: keyof typeof MARKS;
  label: string;
  count?: string;
  children?: ReactNode;
}

function TraceRow({ state, label, count, children }: RowProps) {
  return (
    <li className={state}>
      <span className="ce-trace-mark" aria-hidden="true">
        {MARKS[state]}
      </span>
      <div>
        <strong>{label}</strong>
        <p>{children}</p>
      </div>
      <span className="num">{count}</span>
    </li>
  );
}

/**
 * Missing items come first, whatever the group is. The sentences below are reached when no item is
 * marked as not found, which includes an empty list of items.
 */
function Finding({ id, items, passedOnly }: Group) {
  const missing = items.filter(({ found }) => !found).map(({ label }) => label);
  if (missing.length) {
    const more = missing.length - MISSING_NAMED;
    return (
      <>
        Not found in the text: <span translate="no">{missing.slice(0, MISSING_NAMED).join("; ")}</span>{" "}
        {more > 0 && <span>{`and ${more} more`}</span>}
      </>
    );
  }
  // Such a group was handed to the writer but not looked up in the text, which is why factsCounted
  // leaves it out of the total.
  if (passedOnly) return "Every point was given to the writer to work through.";
  if (id === "timeline") return "Every one is in the written text, with the dates as the timeline has them.";
  return "Every one is in the written text.";
}

function Scores({ scores }: Pick<DocsTrace, "scores">) {
  // Compares with undefined because 0 is a real score: a kind with before 0 and now 91 reads "0 →
  // 91 of 100", and one without a present score is dropped.
  const scored = scores.filter(({ now }) => now !== undefined);
  if (!scored.length) return null;
  return (
    <TraceRow state="scores" label="Your ATS scores">
      {scored.map(({ kind, before, now }, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a kind stands once for each of its languages
        <span key={at}>
          {at > 0 && " · "}
          <span>{CE_KIND_LABEL[kind]}</span>: {before !== undefined && `${before} → `}
          <span>{`${now} of 100`}</span>
        </span>
      ))}
    </TraceRow>
  );
}

function Revealed({ groups, scores }: DocsTrace) {
  const isStill = useReducedMotion();
  // Counts the open groups from the top. It starts at 0 for each new set of ids, because
  // CeTraceOverview takes this component away while it waits for their reply.
  const [timed, setTimed] = useState(0);
  useEffect(() => {
    // Delays need not rise with the position, since a group with many points takes longer than an
    // empty one after it. Math.max keeps the count from falling when an earlier group's timer
    // fires last; that group was then opened along with the later one.
    const timers = groups.map(({ total }, at) =>
      setTimeout(() => setTimed((shown) => Math.max(shown, at + 1)), revealedAtMs(at, total)),
    );
    // Stops timers that are still pending when the dialog closes or another reply takes over.
    return () => timers.forEach(clearTimeout);
  }, [groups]);

  // With reduced motion all groups are open at once and the timed count is ignored. Without
  // groups, 0 >= 0 makes the trace whole straight away.
  const revealed = isStill ? groups.length : timed;
  const isWhole = revealed >= groups.length;
  const { found, total } = factsCounted(groups);
  return (
    <Frame status={isWhole ? `${found} of ${total} of your facts found in the text` : "Checking point by point…"}>
      {groups.map((group, at) =>
        at < revealed ? (
          <TraceRow
            key={group.id}
            state={group.found === group.total ? "full" : "partial"}
            label={group.label}
            count={`${group.found} of ${group.total}`}
          >
            <Finding {...group} />
          </TraceRow>
        ) : (
          <TraceRow key={group.id} state={at === revealed ? "checking" : "waiting"} label={group.label}>
            {at === revealed ? "Checking…" : "Waiting"}
          </TraceRow>
        ),
      )}
      {isWhole && <Scores scores={scores} />}
    </Frame>
  );
}

function Frame({ status, children }: { status: string; children: ReactNode }) {
  return (
    <>
      <header>
        <h3>What went into your resumes</h3>
        <span className="ce-small">{status}</span>
      </header>
      <ul>{children}</ul>
    </>
  );
}

/** Which of the person's facts stand in the written documents, group by group. */
export function CeTraceOverview({ ids }: { ids: readonly string[] }) {
  // The caller builds a new array on each render. Joined to a string, the same ids compare as
  // equal and the effect does not ask again. This needs ids without spaces and at least one of
  // them, as an empty list would be split into one empty id.
  const asked = ids.join(" ");
  const [answer, setAnswer] = useState<{ asked: string; trace: DocsTrace }>();
  useEffect(() => {
    // Set by the cleanup, so a reply that comes after the ids changed or the dialog closed is
    // dropped.
    let isOutdated = false;
    ceApi("ce_docs_trace", { ids: asked.split(" ") }).then(
      (trace) => isOutdated || setAnswer({ asked, trace }),
      // The summary is whole without the trace.
      () => {},
    );
    return () => {
      isOutdated = true;
    };
  }, [asked]);

  return (
    <section className="ce-trace" aria-live="polite">
      {answer?.asked === asked ? (
        <Revealed {...answer.trace} />
      ) : (
        <Frame status="Checking the written text…">
          <TraceRow state="checking" label="Reading your documents" />
        </Frame>
      )}
    </section>
  );
}
