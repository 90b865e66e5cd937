/*
 * Shows the pages in a scrolling section and keeps zoom, scroll position and page number in step.
 * The zoom choice and the measured width give the page width, from which the scale follows; the
 * scale and the toolbar's height then decide where each page starts. Steps, keys and the page list
 * go through goTo, which scrolls, while scrolling by hand sets the page from the position. The
 * same frame is shown alone or inside the comparison slider.
 */
import { type KeyboardEvent, useEffectEvent, useLayoutEffect, useRef, useState } from "react";
import { clamp } from "../../../core/clamp";
import type { TemplateSpec } from "../../../core/contract/design";
import { RT_PAGE_W } from "../../../core/pages/paper";
import { smoothly } from "../../common/media";
import { Button } from "../../kit/buttons/Button";
import { IconButton } from "../../kit/buttons/IconButton";
import { ZmCompare } from "../../kit/compare/ZmCompare";
import { Select } from "../../kit/fields/Select";
import { CeTemplateFrame } from "../frame/CeTemplateFrame";
import { useRtWidth } from "../frame/use-rt-width";
import type { CeTemplateDialogProps } from "./props";
import { pageAt, pageWidth, scrollTopOf, type Zoom, zoomAbove, zoomBelow } from "./stage-geometry";
import { useComparison } from "./use-comparison";

/**
 * Handed to useRtWidth as the width for when the stage has no measured one.
 */
const UNKNOWN_WIDTH_PX = 700;
/**
 * Gap left between the toolbar and the top of a page that was scrolled to.
 */
const UNDER_TOOLBAR_PX = 8;

interface StageProps extends Pick<CeTemplateDialogProps, "doc" | "title" | "changed" | "sourceId"> {
  design: TemplateSpec;
  pages: number;
  /**
   * Handed on to the frame. The count that Stage works with comes back in through pages.
   */
  onPages: (count: number) => void;
  onFailure: (text: string) => void;
}

/** The résumé's pages in the shown design, with zoom, page steps and the slider against the uploaded file. */
export function Stage({ doc, title, changed, sourceId, design, pages, onPages, onFailure }: StageProps) {
  const stage = useRef<HTMLElement>(null);
  const toolbar = useRef<HTMLDivElement>(null);
  const sheet = useRef<HTMLDivElement>(null);
  // Either "fit", which follows the width of the stage, or a number as scale, where 1 is 100
  // percent.
  const [zoom, setZoom] = useState<Zoom>("fit");
  const [wantedPage, setPage] = useState(1);
  const comparison = useComparison(sourceId, onFailure);

  // The wanted page can lie beyond the end after a change of design. If page 3 was wanted and only
  // 2 pages are left, page is 2, and the buttons and the list go by that.
  const page = clamp(wantedPage, 1, pages);
  const width = pageWidth(zoom, useRtWidth(stage, UNKNOWN_WIDTH_PX));
  const scale = width / RT_PAGE_W;
  const percent = Math.round(scale * 100);
  // Both start from the scale in use and not from zoom, so stepping works from "fit" too. Without
  // a further step the value is empty, which disables the button.
  const [larger, smaller] = [zoomAbove(scale), zoomBelow(scale)];
  // A function, because the offsets are read from the elements at the moment of a scroll; during
  // the first render the refs are still null. The toolbar's height is taken off so that it does
  // not cover the top of the page.
  const stack = () => ({
    scale,
    top: (sheet.current?.offsetTop ?? 0) - (toolbar.current?.offsetHeight ?? 0) - UNDER_TOOLBAR_PX,
  });

  // Accepts any number and holds it within the pages, so callers can pass page + 1 on the last
  // page. The scroll that it starts also fires onScroll, which sets the page again from the
  // position, so scrollTopOf and pageAt have to agree.
  function goTo(wanted: number, behavior = smoothly()) {
    const next = clamp(wanted, 1, pages);
    setPage(next);
    stage.current?.scrollTo({ top: scrollTopOf(next, stack()), behavior });
  }
  // An effect event sees the latest page without making it a dependency. With page among the
  // dependencies, each page passed while scrolling would make the stage jump to its top.
  const keepPage = useEffectEvent(() => goTo(page, "instant"));
  // A new width moves every page start, so the current page is brought back to its place before
  // the browser paints. That is also why the jump is instant.
  useLayoutEffect(() => {
    if (width) keepPage();
  }, [width]);

  // At the last step the old zoom is set again, which changes nothing. The keys need this, as they
  // are not disabled like the buttons.
  const zoomIn = () => setZoom(larger ?? zoom);
  const zoomOut = () => setZoom(smaller ?? zoom);
  // On many keyboards "+" is "=" with Shift, so both zoom in.
  const keys: Partial<Record<string, () => void>> = {
    "+": zoomIn,
    "=": zoomIn,
    "-": zoomOut,
    PageDown: () => goTo(page + 1),
    PageUp: () => goTo(page - 1),
  };
  function press(event: KeyboardEvent) {
    const act = keys[event.key];
    // Key presses bubble up from the toolbar, where the page list needs PageUp and PageDown for
    // itself.
    const isInField = event.target instanceof Element && event.target.matches("select, input, textarea");
    // With Ctrl or ⌘ these keys are the browser's own zoom.
    if (!act || isInField || event.ctrlKey || event.metaKey || event.defaultPrevented) return;
    // Otherwise the browser would scroll by a screenful on top of the step to the next page.
    event.preventDefault();
    act();
  }

  const isComparing = comparison.state === "on";
  // Made once for both places below. Switching the comparison still mounts it anew, since React
  // finds another component at that position.
  const frame = <CeTemplateFrame {...{ doc, width, title, changed, onPages }} template={design} />;
  return (
    <section
      ref={stage}
      className="rtd-stage"
      aria-label="Resume preview"
      // biome-ignore lint/a11y/noNoninteractiveTabindex: it scrolls, zooms and turns pages by keys
      tabIndex={0}
      onKeyDown={press}
      onScroll={({ currentTarget }) => setPage(pageAt(currentTarget, stack()))}
    >
      <div ref={toolbar} className="rtd-toolbar" role="toolbar" aria-label="Preview controls">
        <div className="rtd-tools">
          <IconButton small icon="minus" label="Zoom out" disabled={!smaller} onClick={zoomOut} />
          <Button
            small
            variant="ghost"
            className="rtd-zoom num"
            aria-label={`Zoom ${percent} percent. Set to 100 percent`}
            onClick={() => setZoom(1)}
          >{`${percent}%`}</Button>
          <IconButton small icon="plus" label="Zoom in" disabled={!larger} onClick={zoomIn} />
          <Button small aria-pressed={zoom === "fit"} onClick={() => setZoom("fit")}>
            Fit width
          </Button>
          <Button
            small
            title="Slide between this template and the resume you uploaded"
            aria-pressed={isComparing}
            busy={comparison.state === "loading"}
            disabled={comparison.state === "unavailable"}
            onClick={comparison.toggle}
          >
            {isComparing ? "Hide comparison" : "Compare with original"}
          </Button>
        </div>
        {pages > 1 && (
          <div className="rtd-tools">
            <IconButton
              small
              icon="chevR"
              className="rtd-back"
              label="Previous page"
              disabled={page === 1}
              onClick={() => goTo(page - 1)}
            />
            <Select
              label="Go to page"
              hideLabel
              options={Array.from({ length: pages }, (_, at) => ({
                value: at + 1,
                label: `Page ${at + 1} of ${pages}`,
              }))}
              value={page}
              onChange={(wanted) => goTo(wanted)}
            />
            <IconButton small icon="chevR" label="Next page" disabled={page === pages} onClick={() => goTo(page + 1)} />
          </div>
        )}
      </div>
      <div ref={sheet} className="rtd-sheet" style={{ "--width": `${width}px` }}>
        {isComparing ? (
          <ZmCompare width={width} pages={comparison.pages} beforeLabel="Original" afterLabel={design.name}>
            {frame}
          </ZmCompare>
        ) : (
          frame
        )}
      </div>
    </section>
  );
}
