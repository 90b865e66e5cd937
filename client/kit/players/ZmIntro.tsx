/*
 * Covers the page with a film, in a portal, and tells the host once when it is over. Loading, the
 * stall watch and a start timer hang on the film's address; what goes wrong there ends in `stuck`,
 * which brings the play button and, on a first viewing, the way to skip. The film's end, the skip
 * button, Escape and the layer all lead to `finish`, which notes the film as seen and calls
 * `onDone` after the fade. While mounted it also holds the backdrop and stops the page from
 * scrolling.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { createPortal } from "react-dom";
import { cycleFocus } from "../../common/focus";
import { base36Id } from "../../common/random";
import { local } from "../../common/storage";
import { publish } from "../../common/surface";
import { useLayer } from "../../common/use-layer";
import { useReducedMotion } from "../../common/use-reduced-motion";
import { filmAddress } from "./film-address";
import { backdropHold } from "./hold-backdrop";
import "./intro.css";
import { loadFilm, recoverStalls } from "./stalls";
import { ZmSpeaker } from "./ZmSpeaker";

interface ZmIntroProps {
  id: string;
  version?: string;
  transcript?: string;
  /** Skipping is offered only once the film is stuck. */
  firstTime?: boolean;
  /** The film has ended or was skipped and has faded out: the host takes it away. */
  onDone: () => void;
}

/** A film that has not started by then needs a press. */
const START_MS = 2_500;
/**
 * `onDone` comes this long after the class `out` is set, so a longer fade in the style sheet would
 * be cut short.
 */
const FADE_OUT_MS = 420;

/**
 * Defined outside the component so that its identity never changes: React then calls it when the
 * skip button appears, while an inline function would pull the focus back at each progress update.
 */
const takeFocus = (button: HTMLButtonElement | null) => button?.focus();

/** The film that covers the app at its start. It begins muted, by itself, and can be skipped. */
export function ZmIntro({ id, version, transcript, firstTime = false, onDone }: ZmIntroProps) {
  const [transcriptId] = useState(() => `zmin-${base36Id(6)}`);
  const [muted, setMuted] = useState(true);
  const still = useReducedMotion();
  // With less motion wanted the film counts as stuck from the first render, so play and skip are
  // offered at once, even on a first viewing.
  const [stuck, setStuck] = useState(still);
  const [leaving, setLeaving] = useState(false);
  const [progress, setProgress] = useState(0);
  const layer = useRef<HTMLDivElement>(null);
  const video = useRef<HTMLVideoElement>(null);
  // A ref and not state, because a press on skip and the film's own end can fall before the next
  // render, and the second must already see the mark.
  const done = useRef(false);
  const src = filmAddress(id, version, "mp4");
  const skippable = !firstTime || stuck;

  const play = () => {
    setStuck(false);
    video.current?.play().catch(() => setStuck(true));
  };
  const finish = () => {
    if (done.current) return;
    done.current = true;
    setLeaving(true);
    local.writeText("zm_intro_seen", "1");
    setTimeout(onDone, FADE_OUT_MS);
  };

  useEffect(() => {
    const element = video.current;
    if (!element) return;
    const unload = loadFilm(element, src);
    const endWatch = recoverStalls(element, () => setStuck(true));
    // After 2,500 ms without a start the play button appears; a film that begins at 3,000 ms still
    // takes it away again through `started`.
    const guard = setTimeout(() => setStuck(true), START_MS);
    const started = () => {
      clearTimeout(guard);
      setStuck(false);
    };
    element.addEventListener("playing", started);
    return () => {
      element.removeEventListener("playing", started);
      clearTimeout(guard);
      endWatch();
      unload();
    };
  }, [src]);

  // Stands below the loading effect because effects run in order, and the film needs its address
  // before it is asked to play.
  useEffect(() => {
    if (still) {
      video.current?.pause();
      setStuck(true);
    } else {
      video.current?.play().catch(() => setStuck(true));
    }
  }, [still]);

  useEffect(() => {
    const hold = backdropHold();
    hold(true);
    const page = document.documentElement.style;
    // Keeps the page's own inline value for the cleanup: "clip" becomes "hidden" and then "clip"
    // again, where clearing it would lose the setting.
    const { overflow } = page;
    page.overflow = "hidden";
    return () => {
      hold(false);
      page.overflow = overflow;
    };
  }, []);

  useLayer(layer, () => skippable && finish());
  // On the window: a press on the film takes the focus out of the layer.
  const followKey = useEffectEvent((event: KeyboardEvent) => {
    // Escape goes on to the focus helper while skipping is not offered. The buttons are looked up
    // at each key press, since skip and play come and go.
    if (event.key === "Escape" && skippable) finish();
    else cycleFocus(event, [...(layer.current?.querySelectorAll("button") ?? [])]);
  });
  // Registered once; the effect event still sees the current `skippable`.
  useEffect(() => {
    const pressed = (event: KeyboardEvent) => followKey(event);
    window.addEventListener("keydown", pressed);
    return () => window.removeEventListener("keydown", pressed);
  }, []);

  return createPortal(
    <div
      ref={layer}
      className={leaving ? "zmin out" : "zmin"}
      role="dialog"
      aria-modal="true"
      aria-label="Zelmora introduction"
    >
      <video
        ref={video}
        playsInline
        muted={muted}
        preload="auto"
        poster={filmAddress(id, version, "webp")}
        aria-describedby={transcript ? transcriptId : undefined}
        onTimeUpdate={({ currentTarget: film }) => setProgress(film.duration ? film.currentTime / film.duration : 0)}
        onEnded={finish}
      />
      {transcript && (
        <p className="sr-only" id={transcriptId}>
          {transcript}
        </p>
      )}
      {skippable && (
        <button ref={takeFocus} type="button" className="zmin-skip" data-close="" onClick={finish}>
          Skip intro
        </button>
      )}
      {stuck && (
        <button type="button" className="zmin-play" aria-label="Play the introduction" onClick={play}>
          <svg viewBox="0 0 24 24" aria-hidden="true">
            <path d="M8 5v14l11-7Z" />
          </svg>
        </button>
      )}
      <button type="button" className="zmin-sound" aria-pressed={!muted} onClick={() => setMuted(!muted)}>
        <ZmSpeaker on={!muted} />
        <span>{muted ? "Sound on" : "Sound off"}</span>
      </button>
      <div className="zmin-bar" aria-hidden="true">
        <i style={{ transform: `scaleX(${progress.toFixed(4)})` }} />
      </div>
    </div>,
    document.body,
  );
}

declare module "../../common/surface" {
  interface Surface {
    ZmIntro: typeof ZmIntro;
  }
}
publish({ ZmIntro });
