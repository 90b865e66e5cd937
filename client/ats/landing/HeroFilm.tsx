import { useEffect, useRef, useState } from "react";
import { settings } from "../../common/settings";
import { useAfterPaint } from "../../common/use-after-paint";
import { useReducedMotion } from "../../common/use-reduced-motion";

const FILM = `${settings.appPath}video/zelmora-hero-loop`;
const POSTER = `${FILM}.webp`;
const FARTHEST_DRIFT_PX = 900;

/** A calm film behind the first lines: it plays only while it is seen and follows the page a little. */
export function HeroFilm() {
  const frame = useRef<HTMLDivElement>(null);
  const still = useReducedMotion();
  const [hasPoster, setHasPoster] = useState(false);
  // A page's first video costs a phone as much time as the whole first screen, so its poster goes ahead.
  const isPosterShown = useAfterPaint(hasPoster);

  useEffect(() => {
    const film = frame.current;
    if (!film || still) return;
    let request = 0;
    const drift = () => {
      request ||= requestAnimationFrame(() => {
        request = 0;
        film.style.translate = `0 ${Math.min(window.scrollY, FARTHEST_DRIFT_PX) / 4}px`;
      });
    };
    window.addEventListener("scroll", drift, { passive: true });
    return () => {
      window.removeEventListener("scroll", drift);
      cancelAnimationFrame(request);
    };
  }, [still]);

  return (
    <div ref={frame} className="jl-film" aria-hidden="true">
      <img src={POSTER} alt="" onLoad={() => setHasPoster(true)} />
      {isPosterShown && !still && (
        <video ref={playWhileSeen} muted loop playsInline preload="none" poster={POSTER} tabIndex={-1}>
          <source src={`${FILM}.webm`} type="video/webm" />
          <source src={`${FILM}.mp4`} type="video/mp4" />
        </video>
      )}
    </div>
  );
}

function playWhileSeen(video: HTMLVideoElement) {
  const sight = new IntersectionObserver(([entry]) => {
    if (entry?.isIntersecting) video.play().catch(() => {});
    else video.pause();
  });
  sight.observe(video);
  return () => {
    sight.disconnect();
    video.pause();
  };
}
