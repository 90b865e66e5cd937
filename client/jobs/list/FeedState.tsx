import type { ReactNode } from "react";
import { CeSpin } from "../../kit/career/widgets";
import { Icon } from "../../kit/icons";
import type { FeedView } from "../feed/job-feed";

interface FeedStateProps {
  feed: FeedView;
  /** No card is on view, whatever the feed holds. */
  empty: boolean;
  onRetry: () => void;
  onClear: () => void;
}

/** What the list says instead of, or before, its first job. */
export function FeedState({
  feed: { jobs, loading, loaded, error },
  empty,
  onRetry,
  onClear,
}: FeedStateProps): ReactNode {
  if (!jobs.length && loading) {
    return (
      <>
        <p className="card jobs-loading" role="status">
          <CeSpin /> <span>Loading live roles...</span>
        </p>
        {[1, 2, 3].map((card) => (
          <div key={card} className="card skeleton jobs-ghost" aria-hidden="true">
            <i />
            <i />
            <i />
          </div>
        ))}
      </>
    );
  }
  if (!jobs.length && error) {
    return (
      <div className="card state" role="alert">
        <strong>Could not load live roles</strong>
        <p>{error}</p>
        <button type="button" className="btn" onClick={onRetry}>
          Retry
        </button>
      </div>
    );
  }
  if (loaded && !loading && !error && empty) {
    return (
      <div className="card state">
        <Icon.search />
        <strong>No roles match those filters</strong>
        <p>Try widening your search or clearing filters.</p>
        <button type="button" className="btn" onClick={onClear}>
          Clear all filters
        </button>
      </div>
    );
  }
  return null;
}
