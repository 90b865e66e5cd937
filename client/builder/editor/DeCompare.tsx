/*
 * Shows the new pages against the original in one of three states. While the original is null
 * there is only a loading line, an empty list of pages puts a notice above the new pages, and
 * otherwise ZmCompare gets both along with the measured width.
 */
import { type ReactNode, useRef } from "react";
import { ZmCompare } from "../../kit/compare/ZmCompare";
import { Notice } from "../../kit/notice/Notice";
import { Row } from "../../kit/page/layout";
import { Spinner } from "../../kit/progress/Spinner";
import { useRtWidth } from "../../templates/frame/use-rt-width";

const UNKNOWN_WIDTH_PX = 640;

export interface Original {
  /**
   * Empty means there is nothing to compare with, unlike a null Original, which is still awaited.
   */
  pageUrls: readonly string[];
}

/** The new pages against the uploaded original, which is null while it loads. */
export function DeCompare({ original, children }: { original: Original | null; children: ReactNode }) {
  // The box surrounds all three states, so the measured element stays mounted when the original
  // arrives.
  const box = useRef<HTMLDivElement>(null);
  const width = useRtWidth(box, UNKNOWN_WIDTH_PX);
  return (
    <div ref={box} className="de-cmp">
      {!original ? (
        <Row justify="center" gap={2} className="de-note" role="status">
          <Spinner />
          <span>Loading your original pages…</span>
        </Row>
      ) : original.pageUrls.length ? (
        <ZmCompare width={width} pages={original.pageUrls}>
          {children}
        </ZmCompare>
      ) : (
        <>
          <Notice kind="info">The original pages aren't available, so there's nothing to compare with.</Notice>
          {children}
        </>
      )}
    </div>
  );
}
