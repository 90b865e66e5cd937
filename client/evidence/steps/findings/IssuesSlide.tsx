/*
 * Lists the issues of a review and lets a person choose what happens to each. The choices are not
 * held here: `Issue` looks its own up in `decisions` by a key made from the title and changes it
 * through `setDecisions`. Which buttons appear depends on who can mend the issue and on whether a
 * question already covers it; in that case a link leads to the question. When the setter is
 * missing, the list is for reading.
 */
import type { PriorityIssue } from "../../../../core/contract/workspace";
import { wzFindingKey } from "../../../../core/evidence/clarifications";
import { classNames } from "../../../common/class-names";
import { Button } from "../../../kit/buttons/Button";
import { CeBadge } from "../../../kit/career/widgets";
import { ZmInfo } from "../../../kit/notes/ZmInfo";
import { Row } from "../../../kit/page/layout";
import { CeAiField } from "../../../workspace/answer/CeAiField";
import type { Decision, Decisions, ReviewQuestion, SetDecisions } from "../answers";
import { Toggles } from "../parts/Toggles";
import { WZ_SEV } from "../tables";

/**
 * Only the title and the severity are certain, so the code below has to cope with any other field
 * being absent.
 */
export type ReviewIssue = Pick<PriorityIssue, "title" | "severity"> & Partial<PriorityIssue>;

/** Without `setDecisions` the issues are only shown. */
export interface Deciding {
  decisions?: Decisions | undefined;
  setDecisions?: SetDecisions | undefined;
}

/**
 * The empty mode means undecided. It has no button of its own, and leaving it out lets `LABELS`
 * demand words for each of the others.
 */
type Mode = Exclude<Decision["mode"], "">;

const LABELS: Record<Mode, string> = {
  auto: "Fix it for me",
  provided: "Add what is true",
  ignored: "Leave it",
};

const UNDECIDED: Decision = { mode: "", text: "" };

interface Props extends Deciding {
  issues: readonly ReviewIssue[];
  questions: readonly ReviewQuestion[];
  /**
   * Takes the place in `questions`, counted from 0.
   */
  onAsk: (question: number) => void;
}

export function IssuesSlide({ issues, ...slide }: Props) {
  return (
    <>
      <ZmInfo icon="bolt" title="You decide what happens with each one">
        What we can fix, we fix in the documents that we write. What only you know, we ask you. Your own file stays as
        it is.
      </ZmInfo>
      <ul className="wz-issues">
        {issues.map((issue, at) => (
          <Issue key={issue.title} id={`wzf-${at}`} issue={issue} {...slide} />
        ))}
      </ul>
    </>
  );
}

function Issue({
  id,
  issue,
  decisions,
  setDecisions,
  questions,
  onAsk,
}: Omit<Props, "issues"> & { id: string; issue: ReviewIssue }) {
  const { title, severity, source, detail, fix, mendedBy } = issue;
  // The decision hangs on the title, not on the place in the list, so it is still found when the
  // issues are reordered. `Tiles` builds the same key to see what is decided.
  const key = wzFindingKey(title);
  const { mode, text } = decisions?.[key] ?? UNDECIDED;
  // Later spreads win: the defaults, then what was decided before, then the change. Typing
  // therefore keeps the mode, and pressing another mode keeps the text. With `{ mode: "provided",
  // text: "Led 4" }` stored, pressing "Leave it" gives `{ mode: "ignored", text: "Led 4" }`.
  // Pressing the active mode again sets it back to empty.
  const decide = (change: Partial<Decision>) =>
    setDecisions?.((last) => ({ ...last, [key]: { ...UNDECIDED, ...last[key], ...change } }));
  // Gives -1 when no question matches. The button adds 1 for the reader only: place 2 is shown as
  // "Answer question 3", while `onAsk` gets 2.
  const askedAt = questions.findIndex((asked) => asked.key === issue.question);
  // When asked elsewhere, the issue drops its suggested fix and its own field. One that is mended
  // by an answer then offers only "Leave it", and choosing that also hides the link to the
  // question.
  const isAsked = askedAt >= 0;
  // A button stands only where something comes of it, and nothing is asked in two places.
  const modes: Mode[] = [
    ...(mendedBy === "writer" ? (["auto"] as const) : []),
    ...(mendedBy === "answer" && !isAsked ? (["provided"] as const) : []),
    "ignored",
  ];

  return (
    <li className={classNames("wz-issue", mode === "ignored" && "left")}>
      <Row gap={2}>
        <CeBadge tone={WZ_SEV[severity].tone}>{WZ_SEV[severity].label}</CeBadge>
        <strong translate="no">{title}</strong>
        {source === "ats_check" && <span className="pill">measured</span>}
      </Row>
      {[detail, !isAsked && fix].filter(Boolean).map((said) => (
        <p key={String(said)} className="wz-hint" translate="no">
          {said}
        </p>
      ))}
      {isAsked && mode !== "ignored" && (
        <Button variant="link" onClick={() => onAsk(askedAt)}>
          {`Answer question ${askedAt + 1}`}
        </Button>
      )}
      {setDecisions && (
        <Toggles
          label={`What to do with: ${title}`}
          options={modes.map((value) => ({ value, label: LABELS[value] }))}
          pressed={[mode]}
          onPress={(pressed) => decide({ mode: pressed === mode ? "" : pressed })}
        />
      )}
      {mode === "provided" && modes.includes("provided") && (
        <CeAiField
          id={id}
          question={title}
          detail={fix || detail}
          placeholder="As it shall stand in your resume."
          value={text}
          onChange={(typed) => decide({ text: typed })}
        />
      )}
      {mode === "ignored" && <p className="wz-hint">Left as it is. We will not ask about it again.</p>}
    </li>
  );
}
