/*
 * Renders the outcome of a resume check from one AtsState. AtsResult first separates states
 * without a check, which get a short invitation to run one, from those that have it. With a check,
 * scanFinding decides the rest: a finding puts ScanVerdict above the score card, and no finding
 * puts Verdicts with its lists below it. The score card, the text that was read and the skills
 * follow from the same state in both cases. Values are worked out during render, so the callbacks
 * in the props are the way back to the parent.
 */
import type { ReactNode } from "react";
import { SECTION_NAMES } from "../../../core/ats/headings";
import type { AtsCheck, AtsCheckItem, AtsHistoryEntry, AtsProfile, AtsState } from "../../../core/contract/ats";
import { localNumber, sayNow, useLang } from "../../common/lang";
import { dotted, oneOrMany, s } from "../../common/texts";
import { PostingLink } from "../../jobs/own/PostingLink";
import { Button } from "../../kit/buttons/Button";
import { ceDate } from "../../kit/career/texts";
import { Disclosure } from "../../kit/disclosure/Disclosure";
import { Notice } from "../../kit/notice/Notice";
import { Card, Row } from "../../kit/page/layout";
import { PageHeader } from "../../kit/page/Page";
import { PageAside } from "../../kit/page/PageAside";
import { Progress } from "../../kit/progress/Progress";
import { Joined } from "../parts/Joined";
import { ZmParseMap } from "../parts/ParseMap";
import { scanFinding } from "../parts/scan-finding";
import { ATS_SOURCE_NAME } from "../pipeline/source-names";
import { jobsThatFit } from "../pipeline/state";
import { UploadSkillsBox } from "../skills/UploadSkillsBox";
import { atsColor, atsStatusColor, gradeWords } from "./grades";
import { ScanVerdict } from "./ScanVerdict";

/**
 * At most this many bars are drawn, taken from the end of the history: of 11 entries, numbers 4 to
 * 11 show. The sentence under the bars is not affected, as it needs just the last two.
 */
const TREND_LENGTH = 8;
/**
 * Floor for a bar's height in percent, so that a very low score still leaves something to see and
 * point at. Scores of 0 and 5 both draw at 12%, while 80 draws at 80%.
 */
const LOWEST_BAR_PCT = 12;

/**
 * The component decides nothing about what follows a click. For instance, onCheckAnother is used
 * both by the view without a check and by the aside, and the parent settles whether it opens a
 * choice or the file chooser.
 */
interface ResultProps {
  state: AtsState;
  goDashboard: () => void;
  goCareer: () => void;
  onDelete: () => void;
  onCheckAnother: () => void;
  onExplain: () => void;
}

export function AtsResult({ state, goDashboard, goCareer, onDelete, onCheckAnother, onExplain }: ResultProps) {
  // A trackingError adds a warning but hides nothing, so a check that could not be saved stays
  // readable.
  const { check, profile, source, trackingError } = state;
  // Zero counts as false in the label below: 3 gives "View job matches (3)", and 0 gives the plain
  // "View job matches".
  const matches = jobsThatFit(state);
  // Built ahead of the early return because both views place the same button.
  const matchesButton = (
    <Button variant="coral" icon="target" onClick={goDashboard}>
      {matches ? `View job matches (${matches})` : "View job matches"}
    </Button>
  );

  // Kept by an earlier version of the check, which had no findings of its own.
  if (!check) {
    // Returning here also narrows the type: everything further down may read check without testing
    // for null.
    return (
      <>
        <PageHeader title="Your resume" />
        <Row>
          {matchesButton}
          <Button onClick={onCheckAnother}>Run the ATS check</Button>
        </Row>
        <Notice kind="info">
          This result was made with the earlier check. Run the ATS check again to see how a system reads your file.
        </Notice>
      </>
    );
  }

  // This one value is tested twice below, once for ScanVerdict and once negated for Verdicts, so
  // exactly one of them appears. Change both tests together.
  const scan = scanFinding(check);
  // The rewrite link in the footer is left out for ats_resume and recruiter_resume, the two
  // sources that need no turning into an ATS resume.
  return (
    <>
      <PageHeader title="Your ATS check" badge={check.version === "v2" && <span className="pill">Screening V2</span>} />
      <PageAside art="ats">
        {matchesButton}
        <Button icon="upload" onClick={onCheckAnother}>
          Check another resume
        </Button>
        <Button variant="link" onClick={onExplain}>
          How to read this
        </Button>
      </PageAside>
      {trackingError && (
        <Notice kind="warn">
          <span>This check is visible here, but its evidence and run history were not saved:</span>{" "}
          <span>{trackingError}</span>{" "}
          <span>Run the check again after the service is available to complete tracking.</span>
        </Notice>
      )}
      {scan && <ScanVerdict finding={scan} />}
      <ScoreCard state={state} check={check} />
      {!scan && <Verdicts check={check} />}
      <Disclosure title="What the system read">
        <WhatWasRead check={check} profile={profile} />
      </Disclosure>
      <Disclosure title={`Skills we found (${profile.skills.length})`}>
        <UploadSkillsBox profileSkills={profile.skills} />
      </Disclosure>
      <Row as="footer" gap={5}>
        {source !== "ats_resume" && source !== "recruiter_resume" && (
          <Button variant="link" onClick={goCareer}>
            Rewrite it into an ATS resume
          </Button>
        )}
        <PostingLink />
        <Button variant="link" onClick={onDelete}>
          Delete this check
        </Button>
      </Row>
    </>
  );
}

/**
 * Sorts the items of a check by status and keeps their order within each list. Findings drops out
 * when its list is empty, but the disclosure for passed checks stays even with nothing in it.
 */
function Verdicts({ check }: { check: AtsCheck }) {
  // The three statuses asked for here are the whole union, as the keys of atsStatusColor show, so
  // each item lands in one list. A new status would need its own list, or its items would
  // disappear from the screen.
  const withStatus = (status: AtsCheckItem["status"]) => check.checks.filter((item) => item.status === status);
  const failed = withStatus("fail");
  const warned = withStatus("warn");
  const passed = withStatus("pass");
  return (
    <>
      <ZmParseMap map={check.parseMap} />
      <Findings title="Fix first" items={failed}>
        {`${failed.length} problem${s(failed.length)} a system will trip over`}
      </Findings>
      <Findings title="Worth improving" items={warned}>
        {`${warned.length} to make it stronger`}
      </Findings>
      <Disclosure title={`${passed.length} check${s(passed.length)} passed`}>
        <Row as="ul" gap={2}>
          {passed.map(({ id, label }) => (
            <li className="tag" key={id}>
              {label}
            </li>
          ))}
        </Row>
      </Disclosure>
    </>
  );
}

/**
 * Puts the score, its wording and the facts about the file side by side, and leaves the history to
 * Trend.
 */
function ScoreCard({ state, check }: { state: AtsState; check: AtsCheck }) {
  const { source, sourceLabel } = state;
  // The words follow the stored grade, and a parse map that was read whole can soften them.
  const { title, text } = gradeWords(check.grade, check.parseMap);
  // The colour comes from the score instead, by way of gradeOf, and the number and the progress
  // bar share it.
  const color = atsColor(check.score);
  const fitting = jobsThatFit(state);
  // A page count of 0 is left out of the line below, while the word count is shown even when it is
  // 0.
  const { pages, words } = check.stats;
  // The source name falls through empty values: the state's own label, then the name for the
  // source, then "Your resume". The file name is marked translate="no" so that translation leaves
  // it as it is.
  return (
    <section className="card ats-score">
      <p className="num" style={{ color }}>
        {check.score}
        <span>/100</span>
      </p>
      <div>
        <h2>{title}</h2>
        <p className="dim">{text}</p>
        <Progress value={check.score} color={color} />
        <p className="ats-meta">
          <Joined by=" · ">
            <span>{sourceLabel || ATS_SOURCE_NAME[source] || "Your resume"}</span>
            {check.fileName && <span translate="no">{check.fileName}</span>}
            {pages > 0 && <span>{`${pages} ${oneOrMany(pages, "page", "pages")}`}</span>}
            <span>{`${words} word${s(words)}`}</span>
            {!check.layoutChecked && <span>layout not checked (text only)</span>}
            {fitting > 0 && <span>{`${fitting} ${oneOrMany(fitting, "job fits", "jobs fit")}`}</span>}
          </Joined>
        </p>
      </div>
      <Trend history={state.history} />
    </section>
  );
}

/**
 * Needs at least two entries, which Trend makes sure of before calling. A single entry of 70 would
 * land in `before` and give -70.
 */
function changeSince(history: readonly AtsHistoryEntry[]): string {
  // The history runs from oldest to newest, so the last two are the former and the current score.
  // Scores of 61 and 70 give "+9 since the last check".
  const [before, now] = history.slice(-2);
  const change = (now?.score ?? 0) - (before?.score ?? 0);
  if (change === 0) return "Same as the last check";
  // Numbers print their own minus but no plus, so only a rise needs the sign added: 70 followed by
  // 64 gives "-6 since the last check".
  return change > 0 ? `+${change} since the last check` : `${change} since the last check`;
}

/**
 * Draws nothing until there are two scores to compare.
 */
function Trend({ history }: { history: readonly AtsHistoryEntry[] }) {
  // Stays above the early return, since React needs the same hooks in the same order on each
  // render.
  useLang();
  if (history.length < 2) return null;
  // Each bar is keyed by its time, so two entries of one history must not share the same `at`.
  return (
    <div className="ats-trend">
      <ol aria-label="Score history">
        {history.slice(-TREND_LENGTH).map(({ at, score }) => {
          // One sentence serves as both the tooltip and the text for screen readers, because the
          // bar itself is an empty span.
          const said = sayNow("{score} on {date}", { score, date: ceDate(at) });
          return (
            <li key={at} translate="no" data-tip={said} data-tip-side="end">
              <span style={{ height: `${Math.max(LOWEST_BAR_PCT, score)}%` }} />
              <span className="sr-only">{said}</span>
            </li>
          );
        })}
      </ol>
      <p className="dim">{changeSince(history)}</p>
    </div>
  );
}

/**
 * The children become the note of the card, so the caller words the count and this component only
 * lists the items.
 */
function Findings({ title, items, children }: { title: string; items: readonly AtsCheckItem[]; children: ReactNode }) {
  // Without this, an empty list would leave a card with a title and a count of 0.
  if (!items.length) return null;
  // The coloured mark is hidden from screen readers, so the card's title has to carry how serious
  // the items are. An item without a fix loses the whole "What to do" line.
  return (
    <Card className="ats-findings" title={title} note={children}>
      <ul>
        {items.map(({ id, label, status, detail, fix }) => (
          <li key={id}>
            <i style={{ background: atsStatusColor[status] }} aria-hidden="true" />
            <div>
              <strong>{label}</strong>
              <p className="dim">{detail}</p>
              {fix && (
                <p>
                  <b>What to do:</b> <span>{fix}</span>
                </p>
              )}
            </div>
          </li>
        ))}
      </ul>
    </Card>
  );
}

/**
 * Draws on two sources: email, phone, sections and preview come from the check, while name,
 * headline, years, seniority and location come from the profile.
 */
function WhatWasRead({ check, profile }: { check: AtsCheck; profile: AtsProfile }) {
  useLang();
  // Words taken from the resume must not be translated, but the "Not found" that replaces an empty
  // value may be, so only the first span carries translate="no".
  const own = (value: string) => (value ? <span translate="no">{value}</span> : <span>Not found</span>);
  // Both are joined into one string before the test for empty, so one of them is enough to keep
  // "Not found" away.
  const { email, phone } = check.contact;
  // Years are compared with null and not just tested for truth, so 0 years is written as a number
  // and only null reads "Not calculated".
  return (
    <>
      <dl className="ats-read">
        <dt>Name</dt>
        <dd>{own(profile.name)}</dd>
        <dt>Email / phone</dt>
        <dd>{own(dotted(email, phone))}</dd>
        <dt>Job title</dt>
        <dd>{own(profile.headline)}</dd>
        <dt>Experience</dt>
        <dd>
          <Joined by=" · ">
            <span>
              {profile.years === null
                ? "Not calculated"
                : `About ${localNumber(profile.years)} year${s(profile.years)} of work in all`}
            </span>
            {profile.seniority && <span>{profile.seniority}</span>}
          </Joined>
        </dd>
        <dt>Location</dt>
        <dd>{own(profile.location)}</dd>
        <dt>Sections found</dt>
        <dd>
          {check.sections.length ? (
            <Joined>
              {check.sections.map((section) => (
                <span key={section}>{SECTION_NAMES[section]}</span>
              ))}
            </Joined>
          ) : (
            <span>None</span>
          )}
        </dd>
      </dl>
      <p className="dim">The text in the order a system reads it:</p>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: the box scrolls, so the keyboard must reach it */}
      <pre className="ats-text" tabIndex={0} translate="no">
        {check.preview}
      </pre>
    </>
  );
}
