import { SOURCES } from "../../../core/jobs/sources";

/** Which board a job comes from, with the link that some boards ask for. */
export function SourceBadge({ source }: { source: string }) {
  if (source === "own_jd") return <span className="source-badge">Own JD</span>;
  const board = SOURCES[source];
  if (!board) return null;
  return (
    <span className="source-badge" translate="no">
      <i style={{ background: board.dot }} aria-hidden="true" />
      {board.website ? (
        <a href={board.website} target="_blank" rel="noopener noreferrer" onClick={(event) => event.stopPropagation()}>
          {board.attribution ?? board.label}
        </a>
      ) : (
        board.label
      )}
    </span>
  );
}
