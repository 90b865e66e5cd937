/*
 * Lays earlier page pictures over new content and lets one number, `place`, decide how much of
 * them shows. Pointer events and keys both go through the geometry helpers, which keep the number
 * between 0 and 100, and it then reaches the stylesheet as `--place`, the slider's ARIA values and
 * the visibility of the labels. The knob's intro ends by timer or at the first press or moving
 * key. Importing the module also publishes the component on the shared surface.
 */
import { type KeyboardEvent, type PointerEvent, type ReactNode, useEffect, useRef, useState } from "react";
import "../../common/style-variables";
import { publish } from "../../common/surface";
import ZM_CMP_CSS from "./compare.css?inline";
import { pageSize, placeAfterKey, placeAt } from "./compare-geometry";

interface ZmCompareProps {
  /** Width of one page in pixels, the same for both versions. */
  width: number;
  /** Pictures of the earlier pages, first page first. */
  pages: readonly string[];
  /** The new rendering, laid out at the same width. */
  children?: ReactNode;
  /**
   * Also names the pictures in their alt texts and, in lower case, completes the hint and the
   * slider's descriptions.
   */
  beforeLabel?: string;
  afterLabel?: string;
}

/** As long as the knob's one nudge lasts. */
const INTRO_MS = 1_700;
/** Shares of the width, in percent, between which each label has room. */
const BEFORE_TAG_FROM = 12;
const AFTER_TAG_UNTIL = 88;
/**
 * Above this place the track hides the label of the new version.
 */
const TRACK_LABEL_UNTIL = 22;

/** The earlier pages over the new ones, cut at a divider that the person drags: left of it the old, right the new. */
export function ZmCompare(props: ZmCompareProps) {
  const { width, pages, children, beforeLabel = "Original", afterLabel = "New version" } = props;
  // 0 means that only the new version shows; the earlier pages are then hidden from assistive
  // technology and take no drag handlers.
  const [place, setPlace] = useState(0);
  const [intro, setIntro] = useState(true);
  const box = useRef<HTMLDivElement>(null);
  const track = useRef<HTMLDivElement>(null);
  // The element that the running drag is measured against, or null when there is none. As a ref it
  // is set at once, so `follow` can use it within the same press, before any new render.
  const dragged = useRef<HTMLElement>(null);

  useEffect(() => {
    const timer = setTimeout(() => setIntro(false), INTRO_MS);
    return () => clearTimeout(timer);
  }, []);

  // Without a drag, a passing pointer changes nothing. The rectangle is read at each move, so
  // scrolling or resizing during a drag does not shift the result.
  const follow = (event: PointerEvent) => {
    if (dragged.current) setPlace(placeAt(event.clientX, dragged.current.getBoundingClientRect()));
  };
  // Serves both a normal end and a cancelled pointer. The check comes first because
  // `releasePointerCapture` throws for a pointer that is no longer active.
  const release = (event: PointerEvent) => {
    dragged.current = null;
    if (event.currentTarget.hasPointerCapture(event.pointerId)) {
      event.currentTarget.releasePointerCapture(event.pointerId);
    }
  };
  // One set of handlers for the track, the revealed pages, the rail and the knob.
  const drag = {
    onPointerDown(event: PointerEvent) {
      // The primary button, a touch and a pen tip report 0; other buttons start no drag.
      if (event.button) return;
      event.preventDefault();
      setIntro(false);
      // The rail and the knob are only handles, so a press on them is measured against the whole
      // box; only the track is measured by itself.
      dragged.current = event.currentTarget === track.current ? track.current : box.current;
      // With the capture, moves keep arriving here after the pointer has left the element.
      event.currentTarget.setPointerCapture(event.pointerId);
      // A press without any move already places the divider. It needs `dragged` to be set first.
      follow(event);
    },
    onPointerMove: follow,
    onPointerUp: release,
    onPointerCancel: release,
    onDoubleClick: () => setPlace(0),
  };
  const press = (event: KeyboardEvent) => {
    const moved = placeAfterKey(place, event.key, event.shiftKey);
    // Compared with undefined, because 0 is a valid place, as after Home. Other keys, such as Tab,
    // keep their usual effect.
    if (moved === undefined) return;
    // Otherwise the arrow, page, Home and End keys would scroll the page as well.
    event.preventDefault();
    setIntro(false);
    setPlace(moved);
  };

  const { height, gap } = pageSize(width);
  // Rounded for reading only: at 33.4 the cut stays at 33.4% while the readout says 33%.
  const shown = Math.round(place);
  const before = beforeLabel.toLowerCase();
  return (
    <div className="zmc" style={{ width, "--place": `${place}%` }}>
      <style>{ZM_CMP_CSS}</style>
      <div ref={track} className="zmc-track" aria-hidden="true" title="Click or drag to compare" {...drag}>
        <i className="zmc-fill" />
        <span className={place > TRACK_LABEL_UNTIL ? "off" : ""}>{afterLabel}</span>
        <span>{`Drag to reveal the ${before}`}</span>
      </div>
      <div ref={box} className="zmc-box">
        {children}
        <div
          className={place ? "zmc-before on" : "zmc-before"}
          aria-hidden={!place}
          style={{ gap }}
          {...(place ? drag : {})}
        >
          {pages.map((address, page) => (
            <img
              key={address}
              src={address}
              alt={`${beforeLabel} page ${page + 1}`}
              style={{ width, height }}
              draggable={false}
            />
          ))}
        </div>
        <div className="zmc-rail">
          <div className="zmc-hit" {...drag} />
          <div className="zmc-handle">
            <div
              className={intro ? "zmc-knob intro" : "zmc-knob"}
              role="slider"
              tabIndex={0}
              aria-label={`Compare ${afterLabel} with the ${before}`}
              aria-valuemin={0}
              aria-valuemax={100}
              aria-valuenow={shown}
              aria-valuetext={`${shown} percent of the ${before} shown`}
              onKeyDown={press}
              {...drag}
            >
              <svg viewBox="0 0 24 24" aria-hidden="true">
                <path d="m8 7-5 5 5 5m8-10 5 5-5 5" />
              </svg>
            </div>
            <span className="zmc-readout" aria-hidden="true">{`${shown}%`}</span>
          </div>
        </div>
        <span className={place > BEFORE_TAG_FROM ? "zmc-tag" : "zmc-tag off"}>{beforeLabel}</span>
        <span className={place < AFTER_TAG_UNTIL ? "zmc-tag after" : "zmc-tag after off"}>{afterLabel}</span>
      </div>
    </div>
  );
}

/**
 * Adds the component to the `Surface` type, to match what is published below.
 */
declare module "../../common/surface" {
  interface Surface {
    ZmCompare: typeof ZmCompare;
  }
}
publish({ ZmCompare });
