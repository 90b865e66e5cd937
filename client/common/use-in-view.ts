import { type RefObject, useEffect, useState } from "react";

/** Whether that share of an element is on the screen. Where the browser cannot tell, it is. */
export function useInView(element: RefObject<Element | null>, threshold: number): boolean {
  const [isInView, setInView] = useState(typeof IntersectionObserver === "undefined");
  useEffect(() => {
    if (!element.current || typeof IntersectionObserver === "undefined") return;
    const observer = new IntersectionObserver((reports) => setInView(Boolean(reports.at(-1)?.isIntersecting)), {
      threshold,
    });
    observer.observe(element.current);
    return () => observer.disconnect();
  }, [element, threshold]);
  return isInView;
}
