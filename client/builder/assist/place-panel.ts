/** A box on the screen, in pixels. */
type Box = Pick<DOMRect, "left" | "top" | "bottom" | "width">;

export interface Surroundings {
  /** The page frame, and the screen pixels that one of its own takes. */
  frame: Box;
  scale: number;
  /** The corner from which the panel is placed. */
  origin: Box;
  /** What can be seen of the preview pane. */
  view: Box;
}

const PANEL_PX = 425;
const WIDE_PANEL_PX = 490;
/** The panel's distance from its point and from the pane's edge, together. */
const CLEARANCE_PX = 22;
const LOWEST_PANEL_PX = 160;

export interface Spot {
  left: number;
  py: number;
}

/** Where a point of the page lies for the panel, which keeps within the page's width. */
export function spotOf(point: { px: number; py: number }, isWide: boolean, around: Surroundings) {
  const { frame, scale, origin, view } = around;
  const onScreen = frame.top + point.py * scale;
  const left = Math.max(0, frame.left - origin.left + point.px * scale);
  const furthest = Math.max(0, frame.width - (isWide ? WIDE_PANEL_PX : PANEL_PX));
  return {
    left: Math.round(Math.min(left, furthest)),
    py: Math.round(onScreen - origin.top),
    isInView: onScreen >= view.top && onScreen <= view.bottom,
  };
}

/** Below its point where the panel fits, else on the side with more room; there it scrolls. */
export function fitOf(py: number, height: number, { origin, view }: Pick<Surroundings, "origin" | "view">) {
  const below = view.bottom - (origin.top + py) - CLEARANCE_PX;
  const above = origin.top + py - view.top - CLEARANCE_PX;
  const isUpward = height > below && (height <= above || above > below);
  return { isUpward, room: Math.max(LOWEST_PANEL_PX, Math.floor(isUpward ? above : below)) };
}

export function surroundingsOf(wrapper: HTMLElement, origin: HTMLElement): Surroundings {
  return {
    frame: wrapper.getBoundingClientRect(),
    scale: Number(wrapper.dataset.rtScale) || 1,
    origin: origin.getBoundingClientRect(),
    view: origin.closest(".de-main")?.getBoundingClientRect() ?? {
      left: 0,
      top: 0,
      bottom: innerHeight,
      width: innerWidth,
    },
  };
}
