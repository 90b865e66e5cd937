/*
 * Draws the rows in two passes over the same list. The first groups them, so that tailored
 * documents sit in a foldable list under their main row; the second adds a line for each row whose
 * document has a cover letter. The second pass reads the flat list, so a letter shows even while
 * its résumé is folded away. Each group keeps its own fold state.
 */
import { useState } from "react";
import { s } from "../../common/texts";
import { Icon } from "../../kit/icons";
import { DocumentRow, type RowContext } from "./DocumentRow";
import { LetterRow } from "./LetterRow";
import "./rows.css";
import { type Row, type RowGroup, wzGroupRows } from "./rows";

interface Props {
  /** In the order of the page. */
  rows: readonly Row[];
  page: RowContext;
  isBusy: boolean;
}

/** The documents, each résumé with the tailored ones folded under it, and the letters. */
export function DocumentList({ rows, ...rest }: Props) {
  const { dels, viewer } = rest.page;
  // The row carries just the id; the summary knows about the letter. A row without a matching
  // summary gets no letter line.
  const hasLetter = ({ delId }: Row) => dels.some((del) => del.id === delId && del.hasCoverLetter);
  return (
    <ul className="card wz-rows">
      {wzGroupRows(rows).map((group) => (
        <Group key={group.row.key} group={group} {...rest} />
      ))}
      {rows.filter(hasLetter).map((row) => (
        <li key={`letter-${row.key}`}>
          <LetterRow {...{ row, viewer }} />
        </li>
      ))}
    </ul>
  );
}

function Group({ group: { row, children }, page, isBusy }: Omit<Props, "rows"> & { group: RowGroup }) {
  // Undefined until the user presses the toggle.
  const [chosen, choose] = useState<boolean>();
  // The user's choice wins over the automatic one, which opens the group during work or when it
  // holds the document shown. The `??` matters: a chosen `false` stays closed, where `||` would
  // open the group again while busy.
  const open = chosen ?? (isBusy || children.some(({ delId }) => delId === page.viewer.shown?.del.id));
  return (
    <li>
      <DocumentRow row={row} page={page} />
      {children.length > 0 && (
        <>
          <WzKidsToggle open={open} count={children.length} onToggle={() => choose(!open)} />
          <div className="wz-kids" inert={!open}>
            <ul>
              {children.map((child) => (
                <li key={child.key}>
                  <DocumentRow row={child} page={page} />
                </li>
              ))}
            </ul>
          </div>
        </>
      )}
    </li>
  );
}

/**
 * The label words what a press will do; the present state is told by `aria-expanded`.
 */
function WzKidsToggle({ open, count, onToggle }: { open: boolean; count: number; onToggle: () => void }) {
  const label = open ? `Hide the ${count} tailored resume${s(count)}` : `Show the ${count} tailored resume${s(count)}`;
  return (
    <button type="button" className="wz-kids-toggle" title={label} aria-expanded={open} onClick={onToggle}>
      <span className="wz-kids-chevrons">
        <Icon.chevD />
        <Icon.chevD />
        <Icon.chevD />
      </span>
      <span>{label}</span>
    </button>
  );
}
