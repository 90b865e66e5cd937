import { type RefObject, useLayoutEffect, useState } from "react";
import { fittedZoom, zoomedIn, zoomedOut } from "./zoom";

/** The zoom of a page in its view: it follows the view's width until the person chooses a step. */
export function useZoom(view: RefObject<HTMLElement | null>) {
  const [fitted, setFitted] = useState(1);
  const [chosen, setChosen] = useState<number>();

  useLayoutEffect(() => {
    const element = view.current;
    if (!element || typeof ResizeObserver === "undefined") return;
    const measure = () => setFitted(fittedZoom(element.clientWidth));
    const observer = new ResizeObserver(measure);
    observer.observe(element);
    measure();
    return () => observer.disconnect();
  }, [view]);

  const zoom = chosen ?? fitted;
  return {
    zoom,
    isFitted: chosen === undefined,
    zoomIn: () => setChosen(zoomedIn(zoom) ?? chosen),
    zoomOut: () => setChosen(zoomedOut(zoom) ?? chosen),
    fit: () => setChosen(undefined),
  };
}
