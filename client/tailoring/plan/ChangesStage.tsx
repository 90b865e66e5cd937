/*
 * Draws the plan's stage for suggested changes: the list itself and the row of buttons beneath it.
 * Both read the plan and choices from their props and keep no copy, so a tick or an ignore goes
 * out through setChoices and shows once new props come back. The buttons leave the stage, either
 * by closing or by going where nextToAnswer points.
 */
import type { ChangePriority } from "../../../core/contract/tailoring";
import { oneOrMany } from "../../common/texts";
import { toggled } from "../../common/toggled";
import { Button } from "../../kit/buttons/Button";
import { Tick } from "../../kit/fields/Tick";
import { Icon } from "../../kit/icons";
import { Card, Stack } from "../../kit/page/layout";
import { chosenChanges, isSelected, nextToAnswer } from "./choices";
import { useLevels } from "./levels";
import type { StageProps } from "./stage";

/**
 * The pill counts all changes of the plan, ignored ones included, and sets beside it how many
 * chosenChanges returns.
 */
export function ChangesStage(props: StageProps) {
  const { summary, priorities } = props.plan;
  const levels = useLevels();
  const selected = chosenChanges(props.plan, props.choices).length;
  return (
    <>
      <p>
        Every suggestion is shown here. Select the changes you want, then confirm any experience only you can provide.
      </p>
      {summary && <p translate="no">{summary}</p>}
      <span className="pill" role="status">
        {oneOrMany(
          priorities.length,
          `1 suggested change · ${selected} selected`,
          `${priorities.length} suggested changes · ${selected} selected`,
        )}
      </span>
      {priorities.length === 0 && (
        <Card title="No specific changes were returned">
          <p>You can still review your answers and have the resume tailored to the job requirements.</p>
        </Card>
      )}
      {Object.entries(levels).map(([level, { group, tone }]) => {
        // Sections follow the key order of the levels, while changes inside one keep the plan's
        // order. A level needs an entry in useLevels for its changes to be listed.
        const changes = priorities.filter((priority) => priority.level === level);
        if (!changes.length) return null;
        return (
          <Stack key={level} as="section" gap={2}>
            <h3 className="upper dim">{group}</h3>
            <Stack as="ul" gap={2}>
              {changes.map((priority) => (
                <Change key={priority.title} {...props} {...{ priority, tone }} />
              ))}
            </Stack>
          </Stack>
        );
      })}
    </>
  );
}

/**
 * The title is the identity of a change: it is the React key and the value kept in both lists, so
 * titles must be unique within a plan. Only a change owned by "we" gets a tick; any other shows
 * "You" and can just be ignored or included again.
 */
function Change({ priority, tone, choices, setChoices }: StageProps & { priority: ChangePriority; tone: string }) {
  const { owner, title, change, why } = priority;
  const isIgnored = choices.ignored.includes(title);
  // Works from the latest choices, so that two quick presses do not overwrite each other. The
  // other list stays as it was: ignoring a change whose title is in chosen disables its tick but
  // leaves the title there for when it is included again.
  const toggle = (list: "chosen" | "ignored") =>
    setChoices((last) => ({ ...last, [list]: toggled(last[list], title) }));
  const name = <strong translate="no">{title}</strong>;
  return (
    <li className="tl-change">
      <div className="tl-row-head">
        {owner === "we" ? (
          <Tick
            label={name}
            aria-label={`Include: ${title}`}
            checked={isSelected(choices, title)}
            disabled={isIgnored}
            onChange={() => toggle("chosen")}
          />
        ) : (
          <p>
            <span className={`pill ${tone}`}>You</span> {name}
          </p>
        )}
        <Button variant="link" aria-pressed={isIgnored} onClick={() => toggle("ignored")}>
          {isIgnored ? "Include" : "Ignore"}
        </Button>
      </div>
      <p translate="no">{change}</p>
      <p className="tl-note" translate="no">
        {why}
      </p>
      <p className="tl-owner">
        {owner === "we" ? <Icon.sparkle /> : <Icon.user />}
        <span>
          {owner === "we" ? "The rewrite does this" : "Only you can confirm this — answer below if it's true"}
        </span>
      </p>
    </li>
  );
}

/**
 * The number on the button is that of all questions in the plan, not of those left: with three
 * questions and two answered it still reads "Answer questions (3)". Without questions only the
 * label differs; the target still comes from nextToAnswer.
 */
export function ChangesActions({ plan, choices, goTo, onClose }: StageProps & { onClose: () => void }) {
  const { questions } = plan;
  return (
    <>
      <Button variant="ghost" onClick={onClose}>
        Close
      </Button>
      <Button variant="coral" onClick={() => goTo(nextToAnswer(plan, choices))}>
        <span>{questions.length ? `Answer questions (${questions.length})` : "Review before rewriting"}</span>
        <Icon.arrowR />
      </Button>
    </>
  );
}
