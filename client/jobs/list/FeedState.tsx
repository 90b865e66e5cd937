import type { ReactNode } from "react";
import { Button } from "../../kit/buttons/Button";
import { EmptyState } from "../../kit/notice/EmptyState";
import { Row } from "../../kit/page/layout";
import { Skeleton } from "../../kit/progress/Skeleton";
import { Spinner } from "../../kit/progress/Spinner";
import type { FeedView } from "../feed/job-feed";

interface FeedStateProps {
  feed: FeedView;
  /** No card is on view, whatever the feed holds. */
  empty: boolean;
  /** Typed words are all that narrows the feed, and perhaps a place, beyond which was looked too. */
  onlySearched: boolean;
  onRetry: () => void;
  onClear: () => void;
}

/** What the list says instead of, or before, its first job. */
export function FeedState({
  feed: { jobs, inReach, loading, loaded, error, live },
  empty,
  onlySearched,
  onRetry,
  onClear,
}: FeedStateProps): ReactNode {
  if (!jobs.length && loading) {
    return (
      <>
        <Row gap={2} justify="center" className="card jobs-loading" role="status">
          <Spinner /> <span>{live ? "Loading live roles..." : "Loading roles..."}</span>
        </Row>
        {[1, 2, 3].map((card) => (
          <div key={card} className="card jobs-ghost">
            <Skeleton />
          </div>
        ))}
      </>
    );
  }
  if (!jobs.length && error) {
    return (
      <EmptyState
        failed
        title={live ? "Could not load live roles" : "Could not load roles"}
        action={<Button onClick={onRetry}>Retry</Button>}
      >
        {error}
      </EmptyState>
    );
  }
  if (loaded && !loading && !error && empty) {
    return onlySearched ? (
      <EmptyState
        icon="search"
        title="No such job here right now"
        action={<Button onClick={onClear}>Show all jobs</Button>}
      >
        {/* Only where the trade was understood is it known how much can be reached. */}
        {inReach === undefined
          ? "Another word for the same work may find some."
          : "As soon as there is one, this search finds it."}
      </EmptyState>
    ) : (
      <EmptyState
        icon="search"
        title="No roles match those filters"
        action={<Button onClick={onClear}>Clear all filters</Button>}
      >
        Try widening your search or clearing filters.
      </EmptyState>
    );
  }
  return null;
}
