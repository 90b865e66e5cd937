// The findings step's page: the review in three figures, and the answers given in it.
import type { Diagnosis } from "../../../../core/contract/workspace";
import { wzFindingKey } from "../../../../core/evidence/clarifications";
import { oneOrMany } from "../../../common/texts";
import { Button } from "../../../kit/buttons/Button";
import { Icon } from "../../../kit/icons";
import { ZmInfo } from "../../../kit/notes/ZmInfo";
import { Stack } from "../../../kit/page/layout";
import type { Answers, Decisions, ReviewQuestion } from "../answers";
import { WzQ } from "../parts/WzQ";
import "./findings.css";
import { REVIEWED_ISSUES, REVIEWED_STRENGTHS } from "./questions";
import type { ReviewTab } from "./WzReviewDialog";

interface TilesProps {
  diagnosis: Diagnosis;
  decisions: Decisions;
  /**
   * With 0 the tile for questions is left out, so it never reads "0 of 0".
   */
  asked: number;
  answered: number;
  onOpen: (tab: ReviewTab) => void;
}

/**
 * The tiles lead into the same dialog, each to its own tab. The strengths tile is drawn even at
 * zero, while the others need something to count. The button below opens the strengths and changes
 * its words after the first answer.
 */
export function Tiles({ diagnosis, decisions, asked, answered, onOpen }: TilesProps) {
  const strengths = diagnosis.executive.strongestAssets.slice(0, REVIEWED_STRENGTHS);
  // The list is cut before decided issues are dropped, so one from further down never moves up.
  // Were the limit 5, with 9 issues and 2 of the first 5 decided, the tile would show 3. Any mode
  // counts as decided, "ignored" included; text without a mode does not.
  const issues = diagnosis.priorityIssues
    .slice(0, REVIEWED_ISSUES)
    .filter(({ title }) => !decisions[wzFindingKey(title)]?.mode);
  // Taken from the undecided issues, so it can't exceed the figure beside it and falls as they are
  // decided.
  const important = issues.filter(({ severity }) => severity === "critical" || severity === "high").length;
  // The tab serves twice: as the class that sets a tile apart and as the place to open.
  const tile = (tab: ReviewTab, figure: string | number, text: string) => (
    <button type="button" className={`card wz-tile ${tab}`} onClick={() => onOpen(tab)}>
      <strong className="num">{figure}</strong> <span>{text}</span>
      <Icon.chevR />
    </button>
  );
  return (
    <Stack gap={3}>
      <div className="wz-tiles">
        {tile("good", strengths.length, "already working for you")}
        {issues.length > 0 && tile("fix", issues.length, important ? `to fix, ${important} important` : "to fix")}
        {asked > 0 && tile("questions", `${answered} of ${asked}`, "questions answered")}
      </div>
      <Button icon="checklist" onClick={() => onOpen("good")}>
        {answered ? "Open the review again" : "Go through what we found"}
      </Button>
    </Stack>
  );
}

interface AnswersProps {
  /** Those that have an answer. */
  questions: readonly ReviewQuestion[];
  /**
   * Looked up by question key. The text is shown as it stands, so `questions` should hold only
   * those with an entry here.
   */
  answers: Answers;
  /**
   * Governs only the note that the answers count as facts; the list itself appears either way.
   */
  isSaved: boolean;
}

/**
 * Gives the answers back for reading, without fields, since changing one is done in the review.
 * With no answered question the whole block is left out, heading included.
 */
export function ConfirmedAnswers({ questions, answers, isSaved }: AnswersProps) {
  const count = questions.length;
  if (!count) return null;
  return (
    <WzQ label="What you confirmed">
      {isSaved && (
        <ZmInfo tone="good" icon="check" title={oneOrMany(count, "1 answer saved", `${count} answers saved`)}>
          These are treated as facts in your resume, your LinkedIn text and every tailored version. Open the review to
          change one.
        </ZmInfo>
      )}
      <dl className="card wz-answers">
        {questions.map(({ key, label }) => (
          <div key={key}>
            <dt>{label}</dt>
            <dd translate="no">{answers[key]}</dd>
          </div>
        ))}
      </dl>
    </WzQ>
  );
}
