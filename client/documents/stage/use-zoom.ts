import { type RefObject, useLayoutEffect, useState } from "react";
import { watchSize } from "../../common/watch-size";
import { zoomAbove, zoomBelow } from "../../templates/dialog/stage-geometry";
import { fittedZoom } from "./zoom";

/** The zoom of a page in its view: it follows the view's width until the person chooses a step. */
export function useZoom(view: RefObject<HTMLElement | null>) {
  const [fitted, setFitted] = useState(1);
  const [chosen, setChosen] = useState<number>();

  useLayoutEffect(() => {
    const element = view.current;
    if (element) return watchSize(element, () => setFitted(fittedZoom(element.clientWidth)));
  }, [view]);

  const zoom = chosen ?? fitted;
  return {
    zoom,
    isFitted: chosen === undefined,
    zoomIn: () => setChosen(zoomAbove(zoom) ?? chosen),
    zoomOut: () => setChosen(zoomBelow(zoom) ?? chosen),
    fit: () => setChosen(undefined),
  };
}
