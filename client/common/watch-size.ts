/** Measures now, and again whenever the element's size changes. Answers the function that ends it. */
export function watchSize(element: Element, measure: () => void): () => void {
  measure();
  if (typeof ResizeObserver === "undefined") return () => {};
  const observer = new ResizeObserver(measure);
  observer.observe(element);
  return () => observer.disconnect();
}
