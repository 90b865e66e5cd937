/*
 * Plays a clip in place from two states: `wanted`, changed by presses, refusals and the wish for
 * less motion, and `inView`, reported by the observer. One effect turns the two together into play
 * or pause, so presses change state and leave the element alone. Another effect loads the film,
 * watches for stalls and ties the backdrop's hold to the element's own events.
 */
import { type KeyboardEvent, useEffect, useEffectEvent, useRef, useState } from "react";
import { base36Id } from "../../common/random";
import { publish } from "../../common/surface";
import { useReducedMotion } from "../../common/use-reduced-motion";
import ZM_DIALOG_CSS from "../dialog/dialog.css?inline";
import { filmAddress } from "./film-address";
import { backdropHold } from "./hold-backdrop";
import { loadFilm, recoverStalls, tryToPlay } from "./stalls";
import { ZmSpeaker } from "./ZmSpeaker";

/**
 * One of the two forms must be met: a name, or a complete address. The `src?: undefined` of the
 * first lets the component read `props.src` without telling the forms apart.
 */
type ZmVideoProps = (
  | {
      /** Name of one of the product's own clips. */
      id: string;
      src?: undefined;
    }
  | {
      /**
       * Still of use beside `src`: the still picture's address is made from it unless `poster` is
       * given.
       */
      id?: string;
      /** Complete address of an uploaded clip. */
      src: string;
    }
) & {
  version?: string;
  /** Null for no still picture at all. */
  poster?: string | null;
  transcript?: string;
  compact?: boolean;
  /** With it the clip plays once, without it over and over. */
  onEnded?: () => void;
  /** The clip has no soundtrack. */
  silent?: boolean;
};

/** Share of the clip that must be visible before it plays. */
const VISIBLE_SHARE = 0.35;

/** A short clip that plays in place, muted, while enough of it is on the screen. */
export function ZmVideo(props: ZmVideoProps) {
  const { id = "", version, transcript, compact = false, onEnded, silent = false } = props;
  const src = props.src ?? filmAddress(id, version, "mp4");
  // Undefined means the picture that belongs to the name, null means none, and a text is taken as
  // it is. A plain `??` default would treat null like undefined and show a picture after all.
  const poster = props.poster === undefined ? filmAddress(id, version, "webp") : (props.poster ?? undefined);
  const [transcriptId] = useState(() => `zmv-${base36Id(6)}`);
  const still = useReducedMotion();
  const [wanted, setWanted] = useState(!still);
  // Where the browser has no observer nothing would ever report the clip as visible, so it counts
  // as visible from the start.
  const [inView, setInView] = useState(() => typeof IntersectionObserver === "undefined");
  const [muted, setMuted] = useState(true);
  const box = useRef<HTMLDivElement>(null);
  const video = useRef<HTMLVideoElement>(null);
  const playing = wanted && inView;

  // Works one way: when the wish for less motion ends, the clip stays stopped until someone
  // presses play. A press while the wish stands is respected too, as the effect runs on changes of
  // `still`.
  useEffect(() => {
    if (still) setWanted(false);
  }, [still]);

  useEffect(() => {
    if (!box.current || typeof IntersectionObserver === "undefined") return;
    // Several entries can arrive together, and the last is the newest. The deciding share must be
    // among the thresholds, because the observer reports crossings: at 0.3 visible the clip
    // pauses, at 0.4 it plays.
    const observer = new IntersectionObserver(
      (entries) => setInView((entries.at(-1)?.intersectionRatio ?? 0) >= VISIBLE_SHARE),
      { threshold: [0, VISIBLE_SHARE, 0.7] },
    );
    observer.observe(box.current);
    return () => observer.disconnect();
  }, []);

  useEffect(() => {
    const element = video.current;
    if (!element) return;
    const unload = loadFilm(element, src);
    const endWatch = recoverStalls(element);
    const hold = backdropHold();
    // The hold follows what the element really does and not `playing`, since a wanted start can be
    // late or refused.
    const started = () => hold(true);
    const stopped = () => hold(false);
    element.addEventListener("playing", started);
    element.addEventListener("pause", stopped);
    element.addEventListener("ended", stopped);
    return () => {
      element.removeEventListener("playing", started);
      element.removeEventListener("pause", stopped);
      element.removeEventListener("ended", stopped);
      // Needed for a clip that is taken away in mid-play: the `pause` listener is already gone and
      // would release nothing.
      hold(false);
      endWatch();
      unload();
    };
  }, [src]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: turning the sound on asks the browser again for a start
  useEffect(() => {
    if (!playing) {
      video.current?.pause();
      return;
    }
    video.current?.play().catch((refusal: unknown) => {
      // A start that a pause or a reload overtook is no refusal.
      const overtaken = refusal instanceof DOMException && refusal.name === "AbortError";
      // Brings the play button back; a press on it sets `wanted` again and so repeats the attempt.
      if (!overtaken) setWanted(false);
    });
  }, [playing, muted]);

  // Pauses the element but leaves `wanted` as it is, so a clip that was running goes on when the
  // page is shown again, and one that was stopped by hand stays stopped.
  const followPage = useEffectEvent(() => {
    if (document.hidden) video.current?.pause();
    else if (playing && video.current) tryToPlay(video.current);
  });
  useEffect(() => {
    const changed = () => followPage();
    document.addEventListener("visibilitychange", changed);
    return () => document.removeEventListener("visibilitychange", changed);
  }, []);

  const toggle = () => setWanted(!wanted);
  const toggleByKey = (event: KeyboardEvent) => {
    if (event.key !== "Enter" && event.key !== " ") return;
    // Keeps the space bar from scrolling the page as well.
    event.preventDefault();
    toggle();
  };

  return (
    <div ref={box} className={compact ? "zmv compact" : "zmv"}>
      <style>{ZM_DIALOG_CSS}</style>
      <video
        ref={video}
        // The keyboard must be able to stop what starts by itself.
        tabIndex={0}
        playsInline
        muted={muted}
        preload={compact ? "metadata" : "auto"}
        poster={poster}
        loop={!onEnded}
        aria-describedby={transcript ? transcriptId : undefined}
        onClick={toggle}
        onKeyDown={toggleByKey}
        onEnded={onEnded}
      />
      {transcript && (
        <p className="sr-only" id={transcriptId}>
          {transcript}
        </p>
      )}
      {!wanted && (
        <button type="button" className="zmv-play" aria-label="Play the video" onClick={() => setWanted(true)}>
          <svg viewBox="0 0 24 24" aria-hidden="true">
            <path d="M8 5v14l11-7Z" />
          </svg>
        </button>
      )}
      {!silent && (
        <button
          type="button"
          className="zmv-sound"
          aria-pressed={!muted}
          aria-label={muted ? "Turn sound on" : "Turn sound off"}
          onClick={() => {
            setMuted(!muted);
            // Starts a stopped clip together with its sound. For one already wanted this changes
            // nothing, and the new `muted` alone runs the start effect again.
            setWanted(true);
          }}
        >
          <ZmSpeaker on={!muted} />
          {!compact && <span>{muted ? "Sound on" : "Sound off"}</span>}
        </button>
      )}
    </div>
  );
}

declare module "../../common/surface" {
  interface Surface {
    ZmVideo: typeof ZmVideo;
  }
}
publish({ ZmVideo });
