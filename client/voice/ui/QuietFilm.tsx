import { useEffect, useEffectEvent, useRef, useState } from "react";
import { classNames } from "../../common/class-names";
import { zmvMedia } from "../core/persona";
import "./quiet-film.css";

interface Props {
  /** Without its ending: each film is there as WebM and as MP4. */
  film: string;
  className?: string;
  /** The browser plays none of the two, or not now. */
  onRefused?: () => void;
}

/** A silent loop for the eye alone. It is invisible until it plays, so no still of it is ever seen. */
export function QuietFilm({ film, className, onRefused }: Props) {
  const video = useRef<HTMLVideoElement>(null);
  const [isPlaying, setPlaying] = useState(false);
  const refused = useEffectEvent(() => onRefused?.());

  useEffect(() => {
    let isHere = true;
    // A film that is taken away while it starts counts as stopped, not as refused.
    video.current?.play()?.catch(() => isHere && refused());
    return () => {
      isHere = false;
    };
  }, []);

  return (
    <video
      ref={video}
      className={classNames("zmv-film", isPlaying && "playing", className)}
      muted
      loop
      playsInline
      preload="auto"
      tabIndex={-1}
      aria-hidden="true"
      onPlaying={() => setPlaying(true)}
    >
      <source src={zmvMedia(`${film}.webm`)} type="video/webm" />
      {/* Where none of the sources can be loaded, playing is neither begun nor refused: only the last one's error tells. */}
      <source src={zmvMedia(`${film}.mp4`)} type="video/mp4" onError={onRefused} />
    </video>
  );
}
