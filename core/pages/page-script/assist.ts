// What the writing assistant over the page needs to know: where the pointer rests, what is selected, what is marked.
import type { PageReport } from "../page-data";
import { onLongPress } from "./long-press";
import { markedPassages } from "./marked-passages";
import { elementAt, flash, markedElement, partOf, rectOf, textOf } from "./places";

const REST_MS = 1_000;
const SELECTED_TEXT_LENGTH = 600;

const marks = (event: MouseEvent) =>
  event.ctrlKey || event.metaKey || event.getModifierState("Control") || event.getModifierState("Meta");

export function startAssist(post: (report: PageReport) => void): void {
  const passages = markedPassages(post);
  /** Whether the app shows something for this page that a movement away must close. */
  let offered = false;
  let resting = 0;
  let pressedToMark = false;
  let held = false;
  /** A finger leaves the page whenever it is lifted, and rests nowhere. */
  let byFinger = false;

  function offer(report: PageReport) {
    offered = true;
    post(report);
  }

  function hide() {
    clearTimeout(resting);
    if (offered) post({ type: "assist-hide" });
    offered = false;
  }

  function selectedText(): string {
    return window.getSelection()?.toString().trim() ? String(window.getSelection()).slice(0, SELECTED_TEXT_LENGTH) : "";
  }

  function rest(target: EventTarget | null, px: number, py: number) {
    if (selectedText()) return;
    const element = markedElement(target);
    const part = partOf(target);
    if (element) {
      if (part) offer({ type: "assist-hover", rect: rectOf(element), px, py, text: textOf(element), ...part });
      return;
    }
    const page = target instanceof Element && target.closest(".rt-page");
    if (!page) return;
    const section = target.closest("[data-rt-s]");
    offer({ type: "assist-gap", rect: rectOf(section ?? page), px, py, s: part?.s ?? null, onPage: !section });
  }

  function reportSelection() {
    const text = selectedText();
    const selection = window.getSelection();
    if (!text || !selection?.rangeCount) return;
    const range = selection.getRangeAt(0);
    const part = partOf(range.commonAncestorContainer);
    const rect = rectOf(range);
    if (part) offer({ type: "assist-select", rect, px: rect.x, py: rect.y + rect.h, text, ...part });
  }

  function offerMenu(target: EventTarget | null, px: number, py: number) {
    clearTimeout(resting);
    const element = markedElement(target);
    const selected = selectedText();
    offer({
      type: "assist-menu",
      px,
      py,
      rect: element ? rectOf(element) : { x: px, y: py, w: 0, h: 0 },
      text: selected || (element ? textOf(element) : ""),
      onText: Boolean(element),
      marked: Boolean(selected),
      picked: passages.count(),
      ...(element && partOf(target)),
    });
  }

  function offerMenuAt(element: Element | undefined) {
    if (!element) return;
    window.getSelection()?.removeAllRanges();
    const { x, y, h } = rectOf(element);
    offerMenu(element, x, y + h);
  }

  function hold(on: boolean) {
    if (on === held) return;
    held = on;
    post({ type: "assist-ctrl", on });
  }

  document.addEventListener("mousemove", (event) => {
    if (event.buttons || byFinger) return;
    clearTimeout(resting);
    resting = window.setTimeout(rest, REST_MS, event.target, event.clientX, event.clientY);
  });
  document.addEventListener("wheel", () => clearTimeout(resting), { passive: true });
  document.documentElement.addEventListener("mouseleave", () => byFinger || hide());
  document.addEventListener("mousedown", hide);
  window.addEventListener("scroll", hide);
  document.addEventListener("mouseup", () => window.setTimeout(reportSelection, 0));

  document.addEventListener("pointermove", (event) => {
    byFinger = event.pointerType === "touch";
  });
  document.addEventListener("pointerdown", (event) => {
    byFinger = event.pointerType === "touch";
    // A finger has no Ctrl: once a passage is marked, every tap marks.
    pressedToMark = byFinger ? passages.count() > 0 : event.button === 0 && marks(event);
  });
  // Before the page's other click handling: a marking click must not locate as well.
  document.addEventListener(
    "click",
    (event) => {
      const marking = marks(event) || pressedToMark;
      pressedToMark = false;
      if (!marking) {
        if (passages.clear()) passages.report();
        return;
      }
      event.preventDefault();
      event.stopImmediatePropagation();
      // The key may have gone down in the app, which forgets it when this click takes the focus.
      hold(marks(event));
      const element = markedElement(event.target);
      if (element && passages.toggle(element)) {
        clearTimeout(resting);
        passages.report();
      }
    },
    { capture: true },
  );

  document.addEventListener("contextmenu", (event) => {
    event.preventDefault();
    offerMenu(event.target, event.clientX, event.clientY);
  });

  onLongPress(({ target, clientX, clientY }) => offerMenu(target, clientX, clientY));

  document.addEventListener("keydown", (event) => {
    if (event.key === "Control" || event.key === "Meta") hold(true);
    if (event.key === "Escape") post({ type: "assist-key", key: event.key, shift: false });
    const key = event.key.toLowerCase();
    if (!(event.ctrlKey || event.metaKey) || event.altKey || (key !== "z" && key !== "y")) return;
    event.preventDefault();
    post({ type: "assist-key", key, shift: event.shiftKey });
  });
  document.addEventListener("keyup", (event) => {
    if (event.key === "Control" || event.key === "Meta") hold(false);
  });
  window.addEventListener("blur", () => hold(false));

  window.addEventListener("message", ({ source, data: request }) => {
    if (source !== parent) return;
    if (request?.type === "assist-clear") passages.clear();
    if (request?.type === "assist-open") offerMenuAt(elementAt(request.path));
    if (request?.type === "assist-mark" && passages.toggle(elementAt(request.path))) passages.report();
    if (request?.type === "assist-restore") {
      passages.restore(request.paths);
      for (const path of request.flash) {
        const element = elementAt(path);
        if (element) flash(element);
      }
    }
  });
}
