/*
 * Draws a résumé's pages in two ways: as wide as their box, or in a view that switches between a
 * fitted page and a large one. Both hand a width to Pages, which picks the design and renders the
 * frame. In the second view the measured size and the full state go through pageWidthIn, so
 * resizing or switching needs no more than another render.
 */
import { type RefObject, useEffect, useMemo, useRef, useState } from "react";
import type { ResumeDoc } from "../../../core/contract/resume";
import { DE_ATS_PAGE } from "../../../core/pages/ats-page";
import { RT_PAGE_H, RT_PAGE_W } from "../../../core/pages/paper";
import { rtTemplateOf } from "../../../core/pages/worn-design";
import { classNames } from "../../common/class-names";
import { useLayer } from "../../common/use-layer";
import { watchSize } from "../../common/watch-size";
import { leaveFullScreen } from "../../documents/stage/use-full-screen";
import { Button } from "../../kit/buttons/Button";
import { CeTemplateFrame } from "../../templates/frame/CeTemplateFrame";
import { useRtWidth } from "../../templates/frame/use-rt-width";

interface Props {
  doc: ResumeDoc;
  title: string;
}

function Pages({ doc, title, width }: Props & { width: number }) {
  // Kept per document, so a resize that changes only the width passes the same template on.
  const template = useMemo(() => (doc.variant === "ats" ? DE_ATS_PAGE : rtTemplateOf(doc)), [doc]);
  return <CeTemplateFrame {...{ doc, template, width }} title={title || "Your resume"} />;
}

/** Every page, as wide as there is room. */
export function ZmBuilderPreview(props: Props) {
  const box = useRef<HTMLDivElement>(null);
  const width = useRtWidth(box);
  return (
    <div ref={box} className="zmb-preview">
      <Pages {...props} width={width} />
    </div>
  );
}

const PAGE_WIDTH = { least: 180, most: 920 };
const ROOM = { besideFit: 24, besideFull: 32, forToolbar: 60 };

/**
 * In full, only the width counts: 1200 gives 920 by the upper limit, 400 gives 368. Fitted, the
 * height counts too: 560 leaves 500 for the page, which the paper's proportions turn into a width,
 * and the smaller of the two wins.
 */
function pageWidthIn({ width, height }: { width: number; height: number }, isFull: boolean): number {
  const fitting = isFull
    ? Math.min(width - ROOM.besideFull, PAGE_WIDTH.most)
    : Math.min(width - ROOM.besideFit, ((height - ROOM.forToolbar) * RT_PAGE_W) / RT_PAGE_H);
  // The lower limit comes last and wins over the room: a full view 200 wide gives 168, raised to
  // 180.
  return Math.max(PAGE_WIDTH.least, Math.floor(fitting));
}

function useSize(element: RefObject<HTMLElement | null>) {
  // Used for the first render, before there is an element to measure.
  const [size, setSize] = useState({ width: 320, height: 520 });
  useEffect(() => {
    const { current } = element;
    // What watchSize returns becomes the effect's cleanup.
    if (current) return watchSize(current, () => setSize({ width: current.clientWidth, height: current.clientHeight }));
  }, [element]);
  return size;
}

/** A whole page at a glance, or all of them over the whole screen. */
export function ZmBuilderFit(props: Props) {
  const view = useRef<HTMLDivElement>(null);
  const size = useSize(view);
  const [isFull, setFull] = useState(false);
  useLayer(view, () => setFull(false), { isOpen: isFull });

  useEffect(() => {
    if (!isFull) return;
    // Where full screen is refused, the view covers the window by itself.
    view.current?.requestFullscreen?.().catch(() => {});
    // Catches an exit through the browser's own controls, which would otherwise leave `isFull`
    // true.
    const follow = () => setFull(document.fullscreenElement !== null);
    const leaveOnEscape = (event: KeyboardEvent) => {
      if (event.key !== "Escape") return;
      event.stopPropagation();
      setFull(false);
    };
    document.addEventListener("fullscreenchange", follow);
    // Captured at the window, Escape is stopped before it travels down to the dialog around this
    // view. Removing the listener takes the same `true`.
    window.addEventListener("keydown", leaveOnEscape, true);
    return () => {
      document.removeEventListener("fullscreenchange", follow);
      window.removeEventListener("keydown", leaveOnEscape, true);
      // Reached on the way back to Fit and also when the view is unmounted while full.
      leaveFullScreen();
    };
  }, [isFull]);

  return (
    <div ref={view} className={classNames("zmb-fit", isFull && "full")}>
      <div role="toolbar" aria-label="Preview size">
        <Button small aria-pressed={!isFull} onClick={() => setFull(false)}>
          Fit
        </Button>
        <Button small icon="external" aria-pressed={isFull} onClick={() => setFull(!isFull)}>
          {isFull ? "Leave full screen" : "Full screen"}
        </Button>
      </div>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard scrolls it */}
      <section tabIndex={0} aria-label="Resume preview">
        <Pages {...props} width={pageWidthIn(size, isFull)} />
      </section>
    </div>
  );
}
