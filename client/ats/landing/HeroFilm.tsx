import { useEffect, useRef } from "react";
import { preload } from "react-dom";
import { settings } from "../../common/settings";
import { useReducedMotion } from "../../common/use-reduced-motion";

const FILM = `${settings.appPath}video/zelmora-hero-loop`;
const FARTHEST_DRIFT_PX = 900;

/** The largest thing on the first screen: it travels while the rest is still being drawn. */
export const preloadHeroPoster = () => preload(`${FILM}.webp`, { as: "image" });

/** A calm film behind the first lines: it plays only while it is seen and follows the page a little. */
export function HeroFilm() {
  const film = useRef<HTMLVideoElement>(null);
  const still = useReducedMotion();

  useEffect(() => {
    const video = film.current;
    if (!video || still) return;
    const sight = new IntersectionObserver(([entry]) => {
      if (entry?.isIntersecting) video.play().catch(() => {});
      else video.pause();
    });
    sight.observe(video);

    let frame = 0;
    const drift = () => {
      frame ||= requestAnimationFrame(() => {
        frame = 0;
        video.style.translate = `0 ${Math.min(window.scrollY, FARTHEST_DRIFT_PX) / 4}px`;
      });
    };
    window.addEventListener("scroll", drift, { passive: true });
    return () => {
      sight.disconnect();
      window.removeEventListener("scroll", drift);
      cancelAnimationFrame(frame);
      video.pause();
    };
  }, [still]);

  return (
    <video
      ref={film}
      className="jl-film"
      muted
      loop
      playsInline
      preload="none"
      poster={`${FILM}.webp`}
      aria-hidden="true"
      tabIndex={-1}
    >
      <source src={`${FILM}.webm`} type="video/webm" />
      <source src={`${FILM}.mp4`} type="video/mp4" />
    </video>
  );
}
