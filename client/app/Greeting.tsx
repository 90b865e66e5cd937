import { useDeferredValue, useEffect, useState } from "react";
import { useChosenLanguage } from "../common/lang";
import { type Surface, usePublished } from "../common/surface";
import { filmAddress } from "../kit/players/film-address";
import { loadFilm } from "../kit/players/stalls";

/** Whoever has had the page before them for longer is reading it. */
const GREETS_WITHIN_MS = 800;

let begun = false;
for (const kind of ["pointerdown", "keydown", "wheel", "touchmove"]) {
  window.addEventListener(kind, () => (begun = true), { once: true, capture: true, passive: true });
}

/** Nobody has touched the page yet, and hardly looked at it. */
function mayGreet(): boolean {
  const painted = performance.getEntriesByName("first-contentful-paint")[0]?.startTime ?? performance.now();
  return !begun && performance.now() - painted < GREETS_WITHIN_MS;
}

/** The film that greets. It never covers a page that somebody has begun to read: it comes at once or not at all. */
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

  return greets && <Film {...record} id={id} onDone={onDone} />;
}
