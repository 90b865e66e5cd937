import type { PriorityIssue } from "../../../../core/contract/workspace";
import { wzFindingKey } from "../../../../core/evidence/clarifications";
import { classNames } from "../../../common/class-names";
import { CeBadge } from "../../../kit/career/widgets";
import { ZmInfo } from "../../../kit/notes/ZmInfo";
import { Row } from "../../../kit/page/layout";
import { CeAiField } from "../../../workspace/answer/CeAiField";
import type { Decision, Decisions, SetDecisions } from "../answers";
import { Toggles } from "../parts/Toggles";
import { WZ_SEV } from "../tables";

export type ReviewIssue = Pick<PriorityIssue, "title" | "severity"> & Partial<PriorityIssue>;

/** Without `setDecisions` the issues are only shown. */
export interface Deciding {
  decisions?: Decisions | undefined;
  setDecisions?: SetDecisions | undefined;
}

const MODES = [
  { value: "auto", label: "Fix it for me" },
  { value: "provided", label: "Add what is true" },
  { value: "ignored", label: "Leave it" },
] as const;

const UNDECIDED: Decision = { mode: "", text: "" };

export function IssuesSlide({ issues, ...deciding }: Deciding & { issues: readonly ReviewIssue[] }) {
  return (
    <>
      <ZmInfo icon="bolt" title="You decide what happens with each one">
        Let us fix it from what your resume already proves, add what is true in your own words, or leave it as it is.
        Every decision is kept and every resume we write from now on follows it.
      </ZmInfo>
      <ul className="wz-issues">
        {issues.map((issue, at) => (
          <Issue key={issue.title} id={`wzf-${at}`} issue={issue} {...deciding} />
        ))}
      </ul>
    </>
  );
}

function Issue({ id, issue, decisions, setDecisions }: Deciding & { id: string; issue: ReviewIssue }) {
  const { title, severity, source } = issue;
  const advice = issue.fix || issue.detail;
  const key = wzFindingKey(title);
  const { mode, text } = decisions?.[key] ?? UNDECIDED;
  const decide = (change: Partial<Decision>) =>
    setDecisions?.((last) => ({ ...last, [key]: { ...UNDECIDED, ...last[key], ...change } }));

  return (
    <li className={classNames("wz-issue", mode === "ignored" && "left")}>
      <Row gap={2}>
        <CeBadge tone={WZ_SEV[severity].tone}>{WZ_SEV[severity].label}</CeBadge>
        <strong translate="no">{title}</strong>
        {source === "ats_check" && <span className="pill">measured</span>}
      </Row>
      <p className="wz-hint" translate="no">
        {advice}
      </p>
      {setDecisions && (
        <Toggles
          label={`What to do with: ${title}`}
          options={MODES}
          pressed={[mode]}
          onPress={(pressed) => decide({ mode: pressed === mode ? "" : pressed })}
        />
      )}
      {mode === "provided" && (
        <CeAiField
          id={id}
          question={title}
          detail={advice}
          placeholder="What is true here, in your own words. Numbers only where you know them."
          value={text}
          onChange={(typed) => decide({ text: typed })}
        />
      )}
      {mode === "ignored" && <p className="wz-hint">Left as it is. We will not change it or ask about it again.</p>}
    </li>
  );
}
