/*
 * Shows Odalie as a drawn microphone together with a quiet film, or with a badge for as long as
 * nothing is drawn. The component makes the frame, and useDrawnMic mounts the published drawing
 * into its stage. From then on the drawing gets its values through read.
 */
import { useEffect, useRef, useState } from "react";
import { classNames } from "../../common/class-names";
import { prefersReducedMotion } from "../../common/media";
import { usePublished } from "../../common/surface";
import { Icon } from "../../kit/icons";
import type { zmvLevels } from "../core/levels";
import { type CallMoment, callWord } from "./conversation-model";
import "./odalie.css";
import { QuietFilm } from "./QuietFilm";

interface Props extends CallMoment {
  name: string;
  /** Changes on every frame without a render. */
  levels: typeof zmvLevels;
  className?: string;
  showCaption?: boolean;
}

/** Odalie as a microphone that moves with both voices; a flat badge where that cannot be drawn. */
export function VoiceOdalie({ name, levels, className = "", showCaption = true, ...moment }: Props) {
  const { live, muted } = moment;
  const [hasFilm] = useState(() => !prefersReducedMotion());
  const { stage, isDrawn } = useDrawnMic(live, muted, levels);
  return (
    <figure className={classNames("zmv-odalie", live && "live", isDrawn && "drawn", className)}>
      <div className="zmv-odalie-stage" ref={stage}>
        {hasFilm && <QuietFilm film="video/odalie-thumb" />}
        {!isDrawn && (
          <span className="zmv-odalie-badge">
            <Icon.mic width="30" />
          </span>
        )}
      </div>
      {showCaption && (
        <figcaption>
          <b translate="no">{name}</b>
          <span>{callWord(moment)}</span>
        </figcaption>
      )}
    </figure>
  );
}

function useDrawnMic(live: boolean, muted: boolean, levels: typeof zmvLevels) {
  const ZMOdalieMic = usePublished("ZMOdalieMic");
  const stage = useRef<HTMLDivElement>(null);
  const [isDrawn, setDrawn] = useState(false);
  // Held in a ref so that muting reaches the drawing through read, without taking it down and
  // mounting it anew.
  const inputs = useRef({ live, muted });
  useEffect(() => {
    inputs.current = { live, muted };
  }, [live, muted]);

  useEffect(() => {
    if (!ZMOdalieMic) return;
    let isHere = true;
    let end = () => {};
    const read = () => ({ ...inputs.current, ...levels.current });
    void ZMOdalieMic.mount(stage.current, { width: 168, height: 190, read }).then((handle) => {
      if (!handle) return;
      // Mounting takes time, and the stage may be gone before it is done. The clean-up has then
      // already run with an end that did nothing, so the late handle must be destroyed here.
      if (!isHere) return handle.destroy();
      end = handle.destroy;
      setDrawn(true);
    });
    return () => {
      isHere = false;
      end();
      setDrawn(false);
    };
  }, [ZMOdalieMic, levels]);
  return { stage, isDrawn };
}
