export interface Page {
  element: Element;
  /** What the two columns hold. */
  main: HTMLElement;
  side: HTMLElement;
}
