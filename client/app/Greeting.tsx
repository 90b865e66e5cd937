import { useDeferredValue, useEffect, useEffectEvent, useState } from "react";
import { useChosenLanguage } from "../common/lang";
import { prefersReducedMotion } from "../common/media";
import { type Surface, usePublished } from "../common/surface";
import { filmAddress } from "../kit/players/film-address";
import { loadFilm } from "../kit/players/stalls";

/** Whoever has had the page before them for longer is reading it. */
const GREETS_WITHIN_MS = 1_500;

let begun = false;
for (const kind of ["pointerdown", "keydown", "wheel", "touchmove"]) {
  window.addEventListener(kind, () => (begun = true), { once: true, capture: true, passive: true });
}

/** Nobody has touched the page yet, and hardly looked at it. Whoever wants less motion opens films themselves. */
function mayGreet(): boolean {
  const painted = performance.getEntriesByName("first-contentful-paint")[0]?.startTime ?? performance.now();
  return !begun && performance.now() - painted < GREETS_WITHIN_MS && !prefersReducedMotion();
}

/** The film that greets: at once or not at all. A press that was meant for the page reaches it and ends the film. */
export function Greeting({ onDone }: { onDone: () => void }) {
  // Drawn in steps of its own, not in the task that runs its code.
  const Film = useDeferredValue(usePublished("ZmIntro"));
  const record = usePublished("CE_INTRO");
  return Film && record && <IfAtOnce Film={Film} record={record} onDone={onDone} />;
}

interface IfAtOnceProps {
  Film: Surface["ZmIntro"];
  record: Surface["CE_INTRO"];
  onDone: () => void;
}

function IfAtOnce({ Film, record, onDone }: IfAtOnceProps) {
  const [language] = useState(useChosenLanguage());
  const id = language === "en" ? record.id : `${record.id}-${language}`;
  const [greets, setGreets] = useState(false);

  useEffect(() => {
    if (!mayGreet()) return;
    const ahead = document.createElement("video");
    ahead.muted = true;
    ahead.preload = "auto";
    const unload = loadFilm(ahead, filmAddress(id, record.version, "mp4"));
    const ready = () => {
      unload();
      setGreets(mayGreet());
    };
    ahead.addEventListener("canplay", ready, { once: true });
    return () => {
      ahead.removeEventListener("canplay", ready);
      unload();
    };
  }, [id, record]);

  const endForPage = useEffectEvent(({ target }: PointerEvent) => {
    if (target instanceof Element && !target.closest(".zmin")) onDone();
  });
  useEffect(() => {
    const pressed = (press: PointerEvent) => endForPage(press);
    window.addEventListener("pointerdown", pressed);
    return () => window.removeEventListener("pointerdown", pressed);
  }, []);

  return greets && <Film {...record} id={id} onDone={onDone} />;
}
