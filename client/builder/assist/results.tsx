// What the panel shows of a request: its progress, then its answer.
import { s } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { Row } from "../../kit/page/layout";
import { Spinner } from "../../kit/progress/Spinner";
import type { PanelProps } from "./bodies";
import { Diff, NoteLine, Options } from "./passages";
import { ZM_ASSIST_OPS } from "./tables";

export function Working({ state: { busy, picked } }: PanelProps) {
  // Covers the two states that concern a single answer: "field" is a rewrite, and anything else
  // here means suggestions. For "marks" the heading below replaces it with a count, such as
  // "Rewriting 3 passages".
  const title = busy === "field" ? "Writing it" : "Reading your evidence";
  return (
    <>
      <h3>{busy === "marks" ? `Rewriting ${picked.length} passage${s(picked.length)}` : title}</h3>
      <p className="za-working" role="status">
        <Spinner />
        <span>
          {busy === "marks" ? "All of them at once. You will see each one before anything changes." : "One moment…"}
        </span>
      </p>
    </>
  );
}

export function ProposalBody({ assistant, state: { proposal } }: PanelProps) {
  if (!proposal) return null;
  // Nothing has been written at this point, so discarding just empties the state. Trying again
  // repeats the operation with the same instruction on the target's current text, and `during`
  // removes this proposal first. An operation without an entry in `ZM_ASSIST_OPS` gets the heading
  // "Your request".
  const { op, instruction, note } = proposal;
  return (
    <>
      <h3>{ZM_ASSIST_OPS.find(({ id }) => id === op)?.label ?? "Your request"}</h3>
      <Diff {...proposal} />
      <NoteLine note={note} />
      <Row gap={2}>
        <Button small variant="coral" icon="check" onClick={assistant.acceptProposal}>
          Use this
        </Button>
        <Button small icon="refresh" onClick={() => assistant.runOp(op, instruction)}>
          Try again
        </Button>
        <Button small variant="ghost" onClick={() => assistant.set({ proposal: null })}>
          Discard
        </Button>
      </Row>
    </>
  );
}

/** For one passage; several open a sheet. */
export function SuggestionsBody({ assistant, state: { suggestions } }: PanelProps) {
  // Takes the first group and ignores others, so a result with several belongs in the sheet.
  // Missing suggestions give an empty list and hence no group.
  const [group] = suggestions?.groups ?? [];
  if (!suggestions || !group) return null;
  return (
    <>
      <h3>Suggestions</h3>
      <Options {...{ assistant, group }} />
      <NoteLine note={suggestions.note} />
      <Row>
        <Button small onClick={() => assistant.set({ suggestions: null })}>
          Back
        </Button>
      </Row>
    </>
  );
}
