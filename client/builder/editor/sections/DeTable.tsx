/*
 * Edits a table as a grid of text fields, with headings above and rows in the shared `Rows` list.
 * Stored rows may differ in length, so they are padded to a common width for drawing. The padding
 * reaches the data only with an edit, and then just for the row or the headings that were edited,
 * or for all of them when a column is added.
 */
import type { TableSection } from "../../../../core/contract/resume";
import { IconButton } from "../../../kit/buttons/IconButton";
import { Field } from "../../../kit/fields/Field";
import { Rows } from "./Rows";

/**
 * Applies only when there are no headings at all; a table with one heading can stay one column
 * wide.
 */
const FEWEST_COLUMNS = 2;
/**
 * Limits the "Add column" button alone: a table that arrives wider is still drawn in full.
 */
const MOST_COLUMNS = 6;

type Cells = Pick<TableSection, "columns" | "rows">;

export function DeTable({ s, onChange }: { s: Cells; onChange: (patch: Partial<Cells>) => void }) {
  // As wide as the longest row: a cell without an input would be lost with the first edit beside it.
  const width = Math.max(s.columns.length || FEWEST_COLUMNS, ...s.rows.map((row) => row.length));
  // With two headings and rows of 2 and 3 cells the width is 3, and the headings A, B become A, B
  // and an empty one.
  const filled = (cells: readonly string[], length = width) => Array.from({ length }, (_, at) => cells[at] ?? "");
  // Headings and rows go out in one patch: `DeSection` spreads each patch over the same `s`, so a
  // second call would undo the first.
  const widen = () =>
    onChange({ columns: filled(s.columns, width + 1), rows: s.rows.map((row) => filled(row, width + 1)) });

  // `Rows` gets `width` because an unchanged row is otherwise not drawn again and would keep its
  // old number of cells.
  return (
    <div className="de-table">
      <div className="de-row">
        {filled(s.columns).map((heading, column, headings) => (
          <Field
            // biome-ignore lint/suspicious/noArrayIndexKey: a column is known by its position alone
            key={column}
            hideLabel
            label={`Column ${column + 1} heading`}
            value={heading}
            onChange={(text) => onChange({ columns: headings.with(column, text) })}
          />
        ))}
        <IconButton small icon="plus" label="Add column" disabled={width >= MOST_COLUMNS} onClick={widen} />
      </div>
      <Rows
        items={s.rows}
        blank={filled([])}
        width={width}
        labels={{ add: "+ Add row", remove: "Remove row" }}
        onChange={(rows) => onChange({ rows })}
      >
        {(row, replace, index) =>
          filled(row).map((cell, column, cells) => (
            <Field
              // biome-ignore lint/suspicious/noArrayIndexKey: as above
              key={column}
              hideLabel
              label={`Row ${index + 1}, column ${column + 1}`}
              data-de={`row:${index}:${column}`}
              value={cell}
              onChange={(text) => replace(cells.with(column, text))}
            />
          ))
        }
      </Rows>
    </div>
  );
}
