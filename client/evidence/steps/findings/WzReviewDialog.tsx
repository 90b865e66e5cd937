/*
 * Lays a diagnosis out as one flat row of slides and shows one at a time. Tabs, Back and Next, and
 * the links from a finding to its question all come down to an index in that row, which is the
 * only state kept here. Answers and decisions belong to the caller and are changed through its
 * setters. Each change of slide is reported through `onTurn`, which gives the caller the chance to
 * save.
 */
import { useRef, useState } from "react";
import { wzFindingKey } from "../../../../core/evidence/clarifications";
import { oneOrMany } from "../../../common/texts";
import { Button } from "../../../kit/buttons/Button";
import { ZmDialog } from "../../../kit/dialog/ZmDialog";
import { ZmInfo } from "../../../kit/notes/ZmInfo";
import { Notice } from "../../../kit/notice/Notice";
import { Tabs } from "../../../kit/tabs/Tabs";
import { WrittenList } from "../../../workspace/parts/blocks";
import { type Answers, answerTo, type Decisions, type ReviewQuestion, type SetAnswers } from "../answers";
import { type Deciding, IssuesSlide, type ReviewIssue } from "./IssuesSlide";
import { QuestionSlide } from "./QuestionSlide";
import { answeredOf, REVIEWED_ISSUES, REVIEWED_STRENGTHS } from "./questions";
import "./review.css";

/**
 * The keys are also the names of the tabs, and `ReviewTab` is derived from them; a new kind of
 * slide starts here.
 */
const TITLES = {
  good: "Already working for you",
  fix: "Fix these first",
  questions: "Questions only you can answer",
};

export type ReviewTab = keyof typeof TITLES;

interface Props extends Deciding {
  diag: { executive: { strongestAssets: readonly string[] }; priorityIssues: readonly ReviewIssue[] };
  questions: readonly ReviewQuestion[];
  answers: Answers;
  setAnswers: SetAnswers;
  startAt?: ReviewTab;
  busy: boolean;
  /** Why the last save failed. */
  error?: string;
  /** The person went to another slide. */
  onTurn?: () => void;
  onClose: () => void;
  /**
   * The dialog does not close itself after this, so the caller decides whether the save went well
   * enough.
   */
  onSave: () => void;
}

const PANEL_ID = "wz-review-slide";

/**
 * With 0 questions the button reads "Close", with 0 of 3 answered "Save and close", with 2 of 3
 * "Save 2 answers". It calls `onSave` in each case.
 */
function saveLabel(asked: number, answered: number): string {
  if (!asked) return "Close";
  return answered ? oneOrMany(answered, "Save 1 answer", `Save ${answered} answers`) : "Save and close";
}

/**
 * Three findings with one decided give "1/3". An entry without a mode does not count, and without
 * any decisions to look at the plain 3 is shown.
 */
function decidedOf(issues: readonly ReviewIssue[], decisions: Decisions | undefined): string | number {
  if (!decisions) return issues.length;
  return `${issues.filter(({ title }) => decisions[wzFindingKey(title)]?.mode).length}/${issues.length}`;
}

/** A diagnosis slide by slide: what works, what to fix, and one question at a time. */
export function WzReviewDialog(props: Props) {
  const { diag, questions, answers, setAnswers, decisions, setDecisions, startAt = "good", busy } = props;
  const strengths = diag.executive.strongestAssets.slice(0, REVIEWED_STRENGTHS);
  // The same limit applies when decisions are saved, so the two must change together.
  const issues = diag.priorityIssues.slice(0, REVIEWED_ISSUES);
  // An empty part gets no slide. Strengths, findings and two questions give good, fix, questions,
  // questions, so `firstQuestion` is 4 - 2 = 2.
  const slides: ReviewTab[] = [
    ...(strengths.length ? (["good"] as const) : []),
    ...(issues.length ? (["fix"] as const) : []),
    ...questions.map(() => "questions" as const),
  ];
  const firstQuestion = slides.length - questions.length;

  // Questions open at the first one without an answer: with question 1 answered, that is 2 + 1 =
  // 3. If all are answered, or the part has no slide, -1 is raised to 0, which gives the first
  // question or the first slide.
  function slideOf(tab: ReviewTab): number {
    const skipped = tab === "questions" ? questions.findIndex((asked) => !answerTo(asked, answers)) : 0;
    return Math.max(slides.indexOf(tab), 0) + Math.max(skipped, 0);
  }

  // Worked out once, when the dialog opens. Otherwise an answer being typed would move the person
  // on to the next empty question.
  const [wanted, setWanted] = useState(() => slideOf(startAt));
  const panel = useRef<HTMLDivElement>(null);
  // The row can get shorter while the dialog is open; the last slide is then shown. With no slides
  // at all this is -1, and nothing is drawn.
  const at = Math.min(wanted, slides.length - 1);
  const shown = slides[at];
  if (!shown) return null;

  function show(slide: number) {
    setWanted(slide);
    // The same scrolling body serves all slides, so the next one would otherwise start as far down
    // as the last one was left.
    panel.current?.closest(".zmd-body")?.scrollTo(0, 0);
    props.onTurn?.();
  }

  /** The pressed button may be gone on the next slide, and the slide is what should be heard next. */
  function turn(by: number) {
    show(at + by);
    // `show` has just scrolled to the top, and a plain focus could scroll again.
    panel.current?.focus({ preventScroll: true });
  }

  const answered = answeredOf(questions, answers).length;
  const counts = {
    good: strengths.length,
    fix: decidedOf(issues, decisions),
    questions: `${answered}/${questions.length}`,
  };
  // The set folds the question slides into a single tab and keeps the order of the row.
  const tabs = [...new Set(slides)].map((id) => ({ id, label: TITLES[id], count: counts[id], controls: PANEL_ID }));
  const actions = (
    <>
      <Notice>{props.error}</Notice>
      {at > 0 && <Button onClick={() => turn(-1)}>Back</Button>}
      {at === slides.length - 1 ? (
        <Button variant="coral" busy={busy} onClick={props.onSave}>
          {busy ? "Saving…" : saveLabel(questions.length, answered)}
        </Button>
      ) : (
        <Button variant="coral" onClick={() => turn(1)}>
          {shown === "questions" ? "Next question" : "Next"}
        </Button>
      )}
    </>
  );

  // A finding's link to question index 1, pressed on slide 1, turns by 2 + 1 - 1 = 2 and lands on
  // slide 3. On slides before the questions, `QuestionSlide` gets a negative `at`: 0 - 2 = -2 on
  // the first one.
  return (
    <ZmDialog wide art="review" className="wz-review" title={TITLES[shown]} actions={actions} onClose={props.onClose}>
      <Tabs group="wz-review" label="What we found" tabs={tabs} selected={shown} onSelect={(id) => show(slideOf(id))} />
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: Tab leads from the tabs into the slide, also one of text alone */}
      <div ref={panel} id={PANEL_ID} className="wz-slide" role="tabpanel" aria-label={TITLES[shown]} tabIndex={0}>
        {shown === "good" && (
          <>
            <ZmInfo tone="good" icon="check" title="These stay exactly as they are">
              Every document we write keeps these, in your words. Nothing here needs an answer from you.
            </ZmInfo>
            <WrittenList items={strengths} positive />
          </>
        )}
        {shown === "fix" && (
          <IssuesSlide
            {...{ issues, decisions, setDecisions, questions }}
            onAsk={(question) => turn(firstQuestion + question - at)}
          />
        )}
        {/* It stays mounted, and so remembers which answers came out of a file. */}
        <QuestionSlide
          {...{ questions, answers, setAnswers }}
          at={at - firstQuestion}
          onShow={(question) => show(firstQuestion + question)}
          onTurn={turn}
        />
      </div>
    </ZmDialog>
  );
}
