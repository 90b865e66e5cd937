import { type RefObject, useEffect, useEffectEvent } from "react";
import { addLayer } from "./layers";

/** The element is a layer for as long as it is open. */
export function useLayer(element: RefObject<Element | null>, close: () => void, isOpen = true): void {
  const closed = useEffectEvent(close);
  useEffect(() => {
    if (isOpen && element.current) return addLayer(element.current, () => closed());
  }, [element, isOpen]);
}
