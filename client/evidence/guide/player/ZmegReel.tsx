/*
 * Turns a list of scene ids into a carousel run by two timers over one piece of state: the scene
 * shown and, for a short while, the one before it. The first timer waits for `hold` and moves on;
 * the second drops the old scene once it has had time to leave. A tab writes the same state, so a
 * click takes the same path through the transition. Pausing or scrolling away stops the first
 * timer but not the second.
 */
import { useEffect, useRef, useState } from "react";
import { classNames } from "../../../common/class-names";
import { prefersReducedMotion } from "../../../common/media";
import { useInView } from "../../../common/use-in-view";
import { Button } from "../../../kit/buttons/Button";
import { IconButton } from "../../../kit/buttons/IconButton";
import { followArrows } from "../../../kit/tabs/Tabs";
import { type Scene, zmegScene } from "../guide";
import { ZmegScene } from "./ZmegScene";

const SEEN_SHARE = 0.35;
/** A little longer than the longest transition. */
const LEAVING_MS = 900;

interface Props {
  ids: readonly string[];
  /** Milliseconds for each scene. */
  hold?: number;
  loop?: boolean;
  small?: boolean;
  controls?: boolean;
  /** Adds a button that leads to the step of the scene shown. */
  onCta?: (cta: Scene["cta"]) => void;
  label?: string;
  autoplay?: boolean;
}

/** Plays scenes one after another, while it is on the screen. */
export function ZmegReel(props: Props) {
  const { ids, hold = 5_200, loop = true, small = false, controls = true, onCta, autoplay = true } = props;
  const { label = "Evidence walkthrough" } = props;
  // An id without a scene is dropped here, so `count`, the tabs and the index refer to the scenes
  // found, not to `ids`.
  const scenes = ids.flatMap((id) => zmegScene(id) ?? []);
  const count = scenes.length;
  // Both values change in one call, so no render pairs a new scene with the wrong old one. They
  // differ: the timer needs two scenes, and a tab ignores a click on the scene shown. Equal ones
  // would give two siblings the same key.
  const [{ index, previous }, setPlace] = useState<{ index: number; previous?: number }>({ index: 0 });
  // Read once, on mount: a later change of `autoplay` or of the motion setting does not pause or
  // start the reel.
  const [isPaused, setPaused] = useState(() => !autoplay || prefersReducedMotion());
  const reel = useRef<HTMLElement>(null);
  const isSeen = useInView(reel, SEEN_SHARE);
  const isRunning = isSeen && !isPaused;

  useEffect(() => {
    // Without `loop` the last scene stays. With it, three scenes go 0, 1, 2 and then (2 + 1) % 3 =
    // 0.
    if (!isRunning || count < 2 || (!loop && index === count - 1)) return;
    // Pausing or leaving the view clears this timer, so the scene gets its whole `hold` again
    // afterwards.
    const timer = setTimeout(() => setPlace({ index: (index + 1) % count, previous: index }), hold);
    return () => clearTimeout(timer);
  }, [isRunning, index, count, loop, hold]);

  useEffect(() => {
    if (previous === undefined) return;
    // The effect above does not depend on `previous`, so dropping it here does not restart the
    // hold.
    const timer = setTimeout(() => setPlace({ index }), LEAVING_MS);
    return () => clearTimeout(timer);
  }, [index, previous]);

  const scene = scenes[index];
  // Compared with undefined, for 0 is a valid previous scene.
  const leaving = previous === undefined ? undefined : scenes[previous];
  if (!scene) return null;
  return (
    <section
      ref={reel}
      className={classNames("zmeg-reel", isRunning && "running")}
      aria-roledescription="carousel"
      aria-label={label}
      style={{ "--hold": `${hold}ms` }}
    >
      <div className="zmeg-frame">
        {/* Keyed, so that the scene that leaves plays on underneath. */}
        {leaving && (
          <div key={leaving.id} aria-hidden="true">
            <ZmegScene scene={leaving} play small={small} />
          </div>
        )}
        <div key={scene.id} data-arrives={leaving?.transition}>
          <ZmegScene scene={scene} play={isSeen} small={small} eager />
        </div>
      </div>
      {controls && (
        <div className="zmeg-controls">
          <div className="zmeg-tabs" role="tablist" aria-label="Scenes" onKeyDown={followArrows}>
            {scenes.map(({ id, message }, at) => (
              <button
                key={id}
                type="button"
                role="tab"
                className={classNames(at < index && "done")}
                aria-label={`Scene ${at + 1} of ${count}: ${message}`}
                aria-selected={at === index}
                tabIndex={at === index ? 0 : -1}
                onClick={() => at !== index && setPlace({ index: at, previous: index })}
              >
                <i />
              </button>
            ))}
          </div>
          <IconButton
            icon={isPaused ? "play" : "pause"}
            label={isPaused ? "Play the scenes" : "Pause the scenes"}
            aria-pressed={!isPaused}
            onClick={() => setPaused(!isPaused)}
          />
          {onCta && (
            <Button variant="coral" onClick={() => onCta(scene.cta)}>
              {scene.cta.label}
            </Button>
          )}
        </div>
      )}
    </section>
  );
}
