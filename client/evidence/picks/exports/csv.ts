// not translated: the texts of a file

import { postingHref } from "../../../common/links";
import type { MarkedPick } from "../panel/use-marks";
import { ageText } from "../rounds/picks";

/**
 * A heading and the function that fills its cell. `at` is the pick's index from 0, so the first
 * pick gets rank 1.
 */
type Column = [heading: string, cell: (pick: MarkedPick, at: number) => string | number];

const COLUMNS: Column[] = [
  ["Rank", (_, at) => at + 1],
  ["Match %", ({ match }) => match.score],
  ["Title", ({ job }) => job.title],
  ["Company", ({ job }) => job.company],
  ["Location", ({ job }) => job.location],
  ["Posted", ({ job }) => ageText(job.posted)],
  ["Matched skills", ({ match }) => match.matchedSkills.join("; ")],
  ["Missing skills", ({ match }) => match.missingSkills.join("; ")],
  ["Why it fits", ({ match }) => match.whyMatches?.join(" ") ?? ""],
  ["Tailored", ({ mark }) => (mark.tailored ? "yes" : "")],
  ["Applied", ({ mark }) => (mark.applied ? "yes" : "")],
  ["Link", ({ job }) => postingHref(job) ?? ""],
];

/**
 * Joins the columns when at least one pick is a sample. Real jobs in the same file then get an
 * empty cell here, so that their rows stay as long as the heading row.
 */
const SAMPLE: Column = [
  "Note",
  ({ job }) => (job.sample ? "Sample job: the company and the posting are invented." : ""),
];

/** Tells a spreadsheet that the file is UTF-8. */
const BYTE_ORDER_MARK = "\ufeff";
/** Strangers write the postings, and a spreadsheet runs a cell that begins like this, quoted or not. */
const FORMULA = /^\s*[=+\-@＝＋－＠]/;

/**
 * The apostrophe goes inside the quotes, where a spreadsheet reads it as part of the cell: `=1+1`
 * becomes `"'=1+1"`. Quotes within the text are doubled, as CSV asks.
 */
function field(value: string | number): string {
  const text = String(value);
  return `"${FORMULA.test(text) ? "'" : ""}${text.replaceAll('"', '""')}"`;
}

export function picksCsv(picks: readonly MarkedPick[]): string {
  const columns = picks.some(({ job }) => job.sample) ? [...COLUMNS, SAMPLE] : COLUMNS;
  const rows = [columns.map(([heading]) => heading), ...picks.map((pick, at) => columns.map(([, of]) => of(pick, at)))];
  // The mark has to be the very first character. Rows are parted by CRLF, with none after the
  // last.
  return BYTE_ORDER_MARK + rows.map((row) => row.map(field).join(",")).join("\r\n");
}
