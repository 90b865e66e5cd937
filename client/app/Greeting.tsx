import { useDeferredValue, useEffect, useState } from "react";
import { useChosenLanguage } from "../common/lang";
import { prefersReducedMotion } from "../common/media";
import { type Surface, usePublished } from "../common/surface";
import { filmAddress } from "../kit/players/film-address";
import { loadFilm } from "../kit/players/stalls";

let begun = false;
for (const kind of ["pointerdown", "keydown", "wheel", "touchmove"]) {
  window.addEventListener(kind, () => (begun = true), { once: true, capture: true, passive: true });
}

/** Before anything could be seen or pressed. Whoever wants less motion opens films themselves. */
function mayGreet(): boolean {
  const isSeen = performance.getEntriesByName("first-contentful-paint").length > 0;
  return !begun && !isSeen && !prefersReducedMotion();
}

/** The film that greets. It never covers a page that is there: a press would be lost on it. */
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
