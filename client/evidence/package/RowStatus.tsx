import { s } from "../../common/texts";
import { hasStopped } from "../run/tasks";
import type { Row } from "./rows";

/** How far a document is; of a résumé, how it scores. */
export function RowStatus({ row }: { row: Row }) {
  if (hasStopped(row)) return <span className="wz-res-error">{row.error}</span>;
  if (row.status !== "done") return <span>{row.status === "waiting" ? "Waiting" : "Writing"}</span>;
  if (row.reused) return <span>Ready. Nothing changed, so your last version was reused at no cost.</span>;
  return <span>{row.warns ? `Ready. ${row.warns} check${s(row.warns)} to review.` : "Ready"}</span>;
}
