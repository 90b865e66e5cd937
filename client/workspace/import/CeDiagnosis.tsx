/*
 * Lays out a finished diagnosis as one card, from strengths and risks down to the roles read from
 * the résumé, and ends with the button that leads on. Several blocks are left out when their list
 * is empty, while the problems keep their block and show an empty `CeList`. The only state is
 * whether all problems are shown; the rest is worked out from `diag` on each render.
 */
import { useState } from "react";
import type { Diagnosis } from "../../../core/contract/workspace";
import { Button } from "../../kit/buttons/Button";
import { ceDate } from "../../kit/career/texts";
import { CeBadge, CeList } from "../../kit/career/widgets";
import { Card, Columns, Row } from "../../kit/page/layout";
import { type Column, Table } from "../../kit/table/Table";
import { Block, Contradictions, WrittenList, WrittenTags } from "../parts/blocks";
import { CeIssue } from "../parts/CeIssue";
import "./import.css";

/**
 * The button's "Show top 5" has this number written out, so the two must change together.
 */
const FIRST_PROBLEMS = 5;

/**
 * Taken from the contract, so a change to a role's fields there shows up as a type error in the
 * columns.
 */
type Role = Diagnosis["profile"]["roles"][number];

/**
 * For text that came with the data. Page translation must not alter it, or a job title or employer
 * would no longer read as it does in the résumé.
 */
const written = (text: string) => <span translate="no">{text}</span>;

const ROLE_COLUMNS: readonly Column<Role>[] = [
  { title: "Job title", cell: ({ title }) => written(title) },
  { title: "Employer", cell: ({ employer }) => written(employer) },
  {
    title: "Dates",
    // The two are independent: a role can have dates and still carry a remark on what is
    // uncertain, and missing dates are said in words, not left blank.
    cell: ({ dates, uncertain }) => (
      <Row gap={2}>
        {dates ? written(dates) : <i className="dim">dates unclear</i>}
        {uncertain && (
          <span className="pill amber">
            <span>uncertain:</span> {written(uncertain)}
          </span>
        )}
      </Row>
    ),
  },
];

/** What speaks for the material and against it, and what was read from it. */
export function CeDiagnosis({ diag, next }: { diag: Diagnosis; next: () => void }) {
  const { ats, executive, priorityIssues, linkedinGaps, profile } = diag;
  const [showsAll, setShowsAll] = useState(false);
  // Cuts from the front, so the order of `priorityIssues` decides which problems are seen first.
  const problems = showsAll ? priorityIssues : priorityIssues.slice(0, FIRST_PROBLEMS);
  // Counted from the full list, not from what is shown, so the button stays once all are open.
  // Seven problems give 2 and "Show 2 more"; five or fewer give 0 or less and no button.
  const further = priorityIssues.length - FIRST_PROBLEMS;

  // Tests for the check itself and not its score, so a score of 0 is still shown.
  const facts = (
    <>
      {ats && (
        <span className="tag">
          <span>
            {`ATS check ${ats.score}/100`}
            {ats.sourceLabel && written(` · ${ats.sourceLabel}`)}
          </span>
        </span>
      )}
      <CeBadge tone="green">Free diagnostic</CeBadge>
    </>
  );
  return (
    <Card title="Executive diagnosis" note={written(ceDate(diag.createdAt))} actions={facts} className="ce-diagnosis">
      <Columns least={230} className="ce-executive">
        <Block title="Strongest assets">
          <WrittenList items={executive.strongestAssets} positive />
        </Block>
        {executive.biggestRisks.length > 0 && (
          <Block title="Biggest risks">
            <WrittenList items={executive.biggestRisks} />
          </Block>
        )}
        {executive.nextActions.length > 0 && (
          <Block title="Most important next actions">
            <WrittenList items={executive.nextActions} />
          </Block>
        )}
      </Columns>
      <Block title="Priority problems">
        <div>
          {problems.length ? (
            problems.map((issue) => <CeIssue key={issue.title + issue.detail} {...issue} />)
          ) : (
            <CeList />
          )}
        </div>
        {further > 0 && (
          <Button small aria-expanded={showsAll} onClick={() => setShowsAll(!showsAll)}>
            {showsAll ? "Show top 5" : `Show ${further} more`}
          </Button>
        )}
      </Block>
      <Contradictions title="Contradictions" items={diag.contradictions} />
      <Block title="Missing evidence">
        <WrittenTags items={diag.missingEvidence} />
      </Block>
      {linkedinGaps.length > 0 && (
        <Block title="LinkedIn completeness gaps">
          <WrittenList items={linkedinGaps} />
        </Block>
      )}
      {profile.roles.length > 0 && (
        <Block title="What we read from your resume">
          <Table
            label="What we read from your resume"
            columns={ROLE_COLUMNS}
            rows={profile.roles}
            rowKey={(role) => profile.roles.indexOf(role)}
            empty={null}
          />
        </Block>
      )}
      <Button variant="coral" onClick={next}>
        Review your evidence cards
      </Button>
    </Card>
  );
}
