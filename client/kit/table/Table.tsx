import type { Key, ReactNode } from "react";
import "./table.css";

export interface Column<Item> {
  title: string;
  cell: (item: Item) => ReactNode;
  /** Numbers and buttons stand at the right edge. */
  kind?: "number" | "actions";
}

interface TableProps<Item> {
  /** Read out only. */
  label: string;
  /** The first one names its row. */
  columns: readonly Column<Item>[];
  rows: readonly Item[];
  rowKey: (item: Item) => Key;
  /** The sentence of a table without rows; without one its titles stand alone. */
  empty?: ReactNode;
}

/** Records to compare. Where it does not fit, it scrolls sideways and the page stays as it is. */
export function Table<Item>({ label, columns, rows, rowKey, empty }: TableProps<Item>) {
  return (
    // biome-ignore lint/a11y/noNoninteractiveTabindex: it scrolls, so the keyboard must reach it
    <section className="table" aria-label={label} tabIndex={0}>
      <table>
        <thead>
          <tr>
            {columns.map(({ title, kind }) => (
              <th key={title} scope="col" className={kind}>
                {title}
              </th>
            ))}
          </tr>
        </thead>
        <tbody>
          {rows.map((item) => (
            <tr key={rowKey(item)}>
              {columns.map(({ title, cell, kind }, at) => {
                const Cell = at ? "td" : "th";
                return (
                  <Cell key={title} scope={at ? undefined : "row"} className={kind}>
                    {cell(item)}
                  </Cell>
                );
              })}
            </tr>
          ))}
        </tbody>
      </table>
      {!rows.length && empty && <p className="table-empty">{empty}</p>}
    </section>
  );
}
