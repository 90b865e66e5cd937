import { type RefObject, useEffect, useEffectEvent } from "react";
import { addLayer } from "./layers";

/** Has Back close the element while it is open. The kit's dialogs, sheets and panels do this by themselves. */
export function useLayer(
  element: RefObject<Element | null>,
  close: () => void,
  { isOpen = true, isPlace = false } = {},
): void {
  const closed = useEffectEvent(close);
  useEffect(() => {
    if (isOpen && element.current) return addLayer(element.current, () => closed(), isPlace);
  }, [element, isOpen, isPlace]);
}
