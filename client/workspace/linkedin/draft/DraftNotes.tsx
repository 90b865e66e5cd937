/*
 * Builds the notices shown with a draft: the counts of changes, labels that occur twice, the
 * limits of a profile-only export, the original columns and the sections that are absent. The
 * draft alone decides which of them appear, each under its own condition, and nothing here edits
 * it. DraftNotes passes the duplicates and the columns to two small components that leave out what
 * is empty.
 */
import { Fragment } from "react";
import { ENTRY_LISTS, ENTRY_STATES, type EntryState, type LinkedInDraft } from "../../../../core/contract/linkedin";
import { joined } from "../../../../core/text/joined";
import { Disclosure } from "../../../kit/disclosure/Disclosure";
import { ZmInfo } from "../../../kit/notes/ZmInfo";
import { Row } from "../../../kit/page/layout";
import { SectionNames } from "../Listed";
import { StateTag } from "./parts";

/**
 * As a Record over EntryState, this fails to compile when a state is added without its words. The
 * count goes in front: 3 for "changed" gives "3 changed".
 */
const CE_LI_DIFF_WORDS: Record<EntryState, (count: number) => string> = {
  new: (count) => `${count} new`,
  changed: (count) => `${count} changed`,
  conflict: (count) => `${count} conflicts with your own edit`,
  removed: (count) => `${count} no longer in the file`,
  unchanged: (count) => `${count} unchanged`,
};

/** What the person should know before going through a draft. */
export function DraftNotes({ draft: { diff, duplicates, missing, profile } }: { draft: LinkedInDraft }) {
  // ENTRY_STATES sets the order of the tags, and a state with a count of 0 gets none. Counts of 2
  // new, 5 unchanged and 0 elsewhere give two tags. On a first draft there is nothing to compare
  // with, so the note stays away whatever the counts are.
  const states = ENTRY_STATES.filter((state) => diff.counts[state] > 0);
  // Only the first record is shown. Without exportFields, or with an empty list, columns is
  // undefined and the disclosure is left out.
  const [columns] = profile.exportFields ?? [];
  return (
    <>
      {!diff.first && states.length > 0 && (
        <ZmInfo tone="info" icon="layers" title="What this file changes">
          <Row gap={2}>
            {states.map((state) => (
              <StateTag key={state} state={state}>
                {CE_LI_DIFF_WORDS[state](diff.counts[state])}
              </StateTag>
            ))}
          </Row>
        </ZmInfo>
      )}
      <CeLiDuplicates duplicates={duplicates} />
      {profile.importCoverage?.profileOnly && (
        <ZmInfo tone="warn" icon="search" title="Profile export coverage">
          This file contains your profile and full About text. Work and skills explicitly mentioned in About are shown
          for review. Complete employment dates and education may require Positions.csv and Education.csv from the full
          LinkedIn ZIP. Missing details stay empty.
        </ZmInfo>
      )}
      {columns && <OriginalColumns columns={columns} />}
      {missing.length > 0 && (
        <ZmInfo tone="warn" icon="search" title="Not in this file">
          <p>
            <SectionNames sections={missing} />
            {
              ". We leave those empty rather than filling them in from somewhere else. Add them by hand below, or upload a fuller export."
            }
          </p>
        </ZmInfo>
      )}
    </>
  );
}

function CeLiDuplicates({ duplicates }: Pick<LinkedInDraft, "duplicates">) {
  // A list without duplicates joins to "", which joined() drops, so the dot stands only between
  // lists that have some: SAP in one and Thai in another give "SAP · Thai".
  const labels = joined(
    ENTRY_LISTS.map((list) => duplicates[list].join(", ")),
    " · ",
  );
  if (!labels) return null;
  return (
    <ZmInfo tone="warn" icon="search" title="The same entry twice">
      <p>
        <span translate="no">{labels}</span>
        {
          " appear more than once in this file. Remove the one you do not want before you confirm — we do not merge them, because that would lose one of the two wordings."
        }
      </p>
    </ZmInfo>
  );
}

function OriginalColumns({ columns }: { columns: Record<string, string> }) {
  // A CSV record holds every column of its header, with "" for an empty cell, so the blanks are
  // taken out here.
  const filled = Object.entries(columns).filter(([, value]) => value);
  return (
    <Disclosure title="Original CSV fields" look="inline">
      <dl className="ce-li-columns" translate="no">
        {filled.map(([name, value]) => (
          <Fragment key={name}>
            <dt>{name}</dt>
            <dd>{value}</dd>
          </Fragment>
        ))}
      </dl>
      <p className="ce-li-hint">
        These original columns are retained for reference. Personal details such as birth date are not automatically
        added to your resume.
      </p>
    </Disclosure>
  );
}
