/*
 * Lays out a LinkedIn update pack as a numbered list of sections. The SECTIONS table pairs each
 * title with a function that draws its part of the pack, and CeAuditView walks through the table
 * in order. Contradictions and the platform note follow without a number, and only when the pack
 * has them. Where a list drawn through orDash is empty, a dash stands in its place, so the section
 * keeps its heading and number.
 */
import type { ReactNode } from "react";
import type { LinkedInUpdatePack } from "../../../core/contract/linkedin";
import { classNames } from "../../common/class-names";
import { dotted } from "../../common/texts";
import { CeCopyBlock, CeLabel } from "../../kit/career/widgets";
import { Columns, Row, Stack } from "../../kit/page/layout";
import { WrittenList } from "../parts/blocks";
import { CeIssue } from "../parts/CeIssue";
import "./audit.css";

const DASH = <span className="dim">—</span>;

/**
 * The length has to be tested, because an empty array is truthy and would leave the section blank.
 */
const orDash = (rows: ReactNode[]) => (rows.length ? rows : DASH);

/**
 * The order here is the order on the page, and the numbers come from it: the first row is "01" and
 * the tenth "10", so a row put in between renumbers those after it. Titles double as React keys
 * and must differ. Each body is called as a plain function, not mounted as a component, so a hook
 * inside one would count as CeAuditView's own and run after its early return; state belongs in a
 * component that the body renders.
 */
const SECTIONS: readonly [title: string, body: (pack: LinkedInUpdatePack) => ReactNode][] = [
  ["Current strengths", (pack) => <WrittenList items={pack.currentStrengths} positive />],
  [
    "Critical problems",
    (pack) => (
      <div>
        {orDash(
          pack.criticalProblems.map(({ severity, issue, fix }) => (
            <CeIssue key={issue} severity={severity} title={issue} fix={fix} />
          )),
        )}
      </div>
    ),
  ],
  [
    "Headline options",
    (pack) =>
      orDash(pack.headlineOptions.map((text, at) => <CeCopyBlock key={text} label={`Option ${at + 1}`} text={text} />)),
  ],
  ["About section", ({ about }) => (about ? <CeCopyBlock label="Copy-ready About" text={about} /> : DASH)],
  [
    "Experience updates",
    (pack) => orDash(pack.experienceUpdates.map((update) => <Update key={Object.values(update).join()} {...update} />)),
  ],
  [
    "Skills to add, remove or reorder",
    ({ skills }) => (
      <Columns least={180}>
        <Skills title="Add" names={skills.add} matching />
        <Skills title="Remove" names={skills.remove} />
        <Skills title="Reorder (top first)" names={skills.reorder} />
      </Columns>
    ),
  ],
  [
    "Projects to add",
    (pack) =>
      orDash(
        pack.projectsToAdd.map(({ title, description }) => (
          <CeCopyBlock key={title} label={title} text={description} />
        )),
      ),
  ],
  ["Featured section", (pack) => <WrittenList items={pack.featured} />],
  ["Needs your confirmation", (pack) => <WrittenList items={pack.itemsRequiringConfirmation} />],
  [
    "Update LinkedIn yourself, step by step",
    (pack) => (
      <ol className="ce-audit-steps" translate="no">
        {pack.manualSteps.map((step) => (
          <li key={step}>{step}</li>
        ))}
      </ol>
    ),
  ],
];

/** A LinkedIn update pack: what to change, with the texts to copy across. */
export function CeAuditView({ audit }: { audit: LinkedInUpdatePack | null | undefined }) {
  if (!audit) return null;
  return (
    <div className="ce-audit">
      {SECTIONS.map(([title, body], at) => (
        <section key={title}>
          <h3>
            <span className="ce-audit-no">{String(at + 1).padStart(2, "0")}</span> <span>{title}</span>
          </h3>
          <Stack gap={3}>{body(audit)}</Stack>
        </section>
      ))}
      {audit.contradictions.length > 0 && (
        <section>
          <h3>Resume vs LinkedIn contradictions</h3>
          <div>
            {audit.contradictions.map(({ severity, between, detail }) => (
              <CeIssue key={detail} severity={severity} title={between} detail={detail} />
            ))}
          </div>
        </section>
      )}
      {audit.platformNote && (
        <p className="ce-audit-note" translate="no">
          {audit.platformNote}
        </p>
      )}
    </div>
  );
}

/**
 * Offers the suggested text for copying, with the present text below it for comparison when there
 * is one. The caller joins all values of the update into its key, so two updates for the same role
 * and employer stay apart as long as their texts differ.
 */
function Update({ role, employer, current, suggested }: LinkedInUpdatePack["experienceUpdates"][number]) {
  return (
    <Stack gap={1}>
      <CeCopyBlock label={dotted(role, employer)} text={suggested} />
      {current && (
        <p className="ce-audit-now">
          <b>Now:</b> <span translate="no">{current}</span>
        </p>
      )}
    </Stack>
  );
}

/**
 * One column of skill tags. With matching the tags get the "match" class as well, which is used
 * for the skills to add; the other two columns leave it out. Names are the keys, so a name should
 * occur once in a list.
 */
function Skills({ title, names, matching }: { title: string; names: string[]; matching?: boolean }) {
  return (
    <div>
      <CeLabel>{title}</CeLabel>
      <Row gap={1} translate="no">
        {orDash(
          names.map((name) => (
            <span key={name} className={classNames("tag", matching && "match")}>
              {name}
            </span>
          )),
        )}
      </Row>
    </div>
  );
}
