/** The rows of a CSV text that hold anything, as lists of untrimmed cells. */
export function ceCsvRows(text: string): string[][] {
  const rows: string[][] = [];
  let row: string[] = [];
  let cell = "";
  let isQuoted = false;
  const closeCell = () => {
    row.push(cell);
    cell = "";
  };
  const closeRow = () => {
    closeCell();
    if (row.some((written) => written.trim())) rows.push(row);
    row = [];
  };
  for (let at = text.startsWith("\ufeff") ? 1 : 0; at < text.length; at++) {
    const sign = text[at];
    if (isQuoted && sign === '"' && text[at + 1] === '"') cell += text[at++];
    else if (sign === '"') isQuoted = !isQuoted;
    else if (isQuoted) cell += sign;
    else if (sign === ",") closeCell();
    else if (sign === "\n" || sign === "\r") closeRow();
    else cell += sign;
  }
  closeRow();
  return rows;
}

export type CsvRecord = Record<string, string>;

/** Every record gets every column, so a header of endless commas must not count. LinkedIn's widest table has 13. */
const MOST_COLUMNS = 50;

const columnName = (cell: string) => cell.trim().toLowerCase();

/** The first `most` rows below the header, which is the first row with a cell `key`: notes may stand above it. */
export function ceCsvObjects(text: string, key: string, most = Number.POSITIVE_INFINITY): CsvRecord[] {
  const rows = ceCsvRows(text);
  const headerAt = Math.max(
    0,
    rows.findIndex((row) => row.some((cell) => columnName(cell) === key)),
  );
  const columns = rows[headerAt]?.slice(0, MOST_COLUMNS).map(columnName) ?? [];
  return rows
    .slice(headerAt + 1, headerAt + 1 + most)
    .map((row) => Object.fromEntries(columns.map((name, at) => [name, row[at]?.trim() ?? ""])));
}
