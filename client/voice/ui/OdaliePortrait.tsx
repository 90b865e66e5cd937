/*
 * Goes from film to still to drawing, one step for each failure, and never back; the drawing is
 * the end because it loads no file.
 */
import { useState } from "react";
import { prefersReducedMotion } from "../../common/media";
import { zmvMedia } from "../core/persona";
import { DrawnOdalie } from "./DrawnOdalie";
import "./portrait.css";
import { QuietFilm } from "./QuietFilm";

/** Odalie's face, filling the place it is put in: moving where that is wished and possible, else still. */
export function OdaliePortrait() {
  // The wish for less motion is read once, on mounting. With it the film is left out from the
  // start, so its files are not asked for.
  const [shown, setShown] = useState<"film" | "still" | "drawing">(() => (prefersReducedMotion() ? "still" : "film"));
  const [hasLoaded, setLoaded] = useState(false);
  return (
    <div className="zmv-portrait">
      {shown === "film" && <QuietFilm film="video/odalie-portrait" onRefused={() => setShown("still")} />}
      {shown === "still" && (
        <img
          className={hasLoaded ? "loaded" : undefined}
          src={zmvMedia("video/odalie-portrait.webp")}
          alt=""
          onLoad={() => setLoaded(true)}
          onError={() => setShown("drawing")}
        />
      )}
      {shown === "drawing" && <DrawnOdalie />}
    </div>
  );
}
