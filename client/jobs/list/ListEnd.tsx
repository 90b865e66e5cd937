import { useEffect, useRef } from "react";
import { localNumber } from "../../common/lang";
import { useStore } from "../../common/store";
import { oneOrMany } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import type { JobFeed } from "../feed/job-feed";

const NEXT_PAGE_AHEAD_PX = 400;

/** Brings the next page before the person reaches the end, and says when there is none. */
export function ListEnd({ feed, showCounts }: { feed: JobFeed; showCounts: boolean }) {
  const { jobs, hasMore, loading, error, total, live } = useStore(feed);
  const marker = useRef<HTMLDivElement>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: watched anew after each page, so that a short page is followed by the next
  useEffect(() => {
    if (!marker.current || !hasMore) return;
    // A busy page hears of several changes at once; the last one holds.
    const watch = new IntersectionObserver((changes) => changes.at(-1)?.isIntersecting && feed.more(), {
      rootMargin: `${NEXT_PAGE_AHEAD_PX}px`,
    });
    watch.observe(marker.current);
    return () => watch.disconnect();
  }, [feed, hasMore, jobs.length]);

  const left = total - jobs.length;
  return (
    <>
      <div ref={marker} className="jobs-end" aria-hidden="true" />
      {jobs.length > 0 && hasMore && (
        <Button className="jobs-more" busy={loading} onClick={feed.more}>
          <span>{loading ? "Loading..." : "Load more roles"}</span>
          {showCounts && !loading && left > 0 && <span className="dim">{`${localNumber(left)} left`}</span>}
        </Button>
      )}
      {jobs.length > 0 && !hasMore && !error && (
        <p className="dim jobs-more">
          <span>{live ? "End of live results" : "End of results"}</span>
          {showCounts && <span>{` - ${jobs.length} ${oneOrMany(jobs.length, "role", "roles")}`}</span>}
        </p>
      )}
    </>
  );
}
