/*
 * Carries out one action that was chosen on a picture: it scales the picture's points to the
 * window, looks up the handler for the action's type and lets it act on the element under the
 * point or on the focused one. Handlers check that their target stands inside the surface and
 * refuse by throwing, so the caller gets either a plain return or the reason. Typing and keys go
 * to whatever holds the focus, which an earlier click or text-marking drag may have set. Between
 * calls nothing is kept here; focus and selection live in the page.
 */
import { clamp } from "../../../core/clamp";
import type { ComputerAction } from "../../../core/contract/voice";
import { focusNext, isPressable } from "./browser-actions";
import type { Screenshot } from "./capture";
import { zmvCaretIndexAt, zmvRangeAtPoint } from "./caret";
import { documentIn, focusOn, press, windowOf } from "./elements";
import { type Point, zmvInsideSurface, zmvLocalPoint, zmvScrollContainer } from "./geometry";
import {
  isFillable,
  isResumeField,
  leadsBack,
  NEEDS_APPROVAL,
  NEVER_PRESSED,
  needsPerson,
  needsPersonAsShown,
  refuseLeaving,
} from "./guards";
import { announceInput, canBeMarked, KEYS, pressKey, replaceMarked, setValue } from "./input-events";
import { zmvEvidenceSurface } from "./surface";
import {
  deleteEditableSelection,
  isEditableResume,
  selectEditable,
  zmvActiveElement,
  zmvInsertEditableText,
  zmvTailoredFrame,
} from "./tailored-frame";

const LONGEST_TYPING = 1_000;
const MOST_KEYS = 3;
const LONGEST_PATH = 30;

const CONTROL = 'button, a, input, select, textarea, [role="button"]';
/** A person's click also puts the focus where something can be written. */
const TAKES_FOCUS = 'input, select, textarea, [contenteditable="true"]';

/**
 * The last key of a combination must be one of these. Names are looked up in upper case, while the
 * values are what the key event carries; A gives "a" because the select-all test in keypress
 * compares with the small letter.
 */
const COMPUTER_KEYS: Record<string, string> = {
  ...KEYS,
  BACKSPACE: "Backspace",
  DELETE: "Delete",
  HOME: "Home",
  END: "End",
  PAGEUP: "PageUp",
  PAGEDOWN: "PageDown",
  A: "a",
  "+": "+",
  "-": "-",
};
const MODIFIERS = ["CTRL", "ALT", "SHIFT", "META", "CMD"];

/** The page as one action meets it. `at` turns a point of the picture into one of the page. */
interface Screen {
  surface: HTMLElement;
  at(point: { x?: number; y?: number }): Point;
}

/** Does one thing that was chosen on a picture of the screen, or says why not. */
export function zmvApplyComputerAction(action: ComputerAction, picture: Pick<Screenshot, "width" | "height">): void {
  const surface = zmvEvidenceSurface();
  // Scales one coordinate from picture to window: 640 on a picture 1280 wide becomes 960 in a
  // window 1920 wide. A missing value counts as 0, and a picture size of 0 leaves the scale at 1.
  // The result stops at shown - 1, so 1280 gives 1919, still inside the window.
  const inPage = (value: number | undefined, drawn: number, shown: number) =>
    clamp(Math.round(((Number(value) || 0) * shown) / (drawn || shown)), 0, shown - 1);
  const at: Screen["at"] = ({ x, y }) => ({
    x: inPage(x, picture.width, innerWidth),
    y: inPage(y, picture.height, innerHeight),
  });
  const apply = ACTIONS.get(action.type);
  if (!apply) throw new Error(`Unsupported Evidence computer action: ${action.type || "unknown"}.`);
  apply({ surface, at }, action);
}

/**
 * The two empty entries keep wait and screenshot from being refused as unsupported. Both clicks
 * share one handler, which reads the action's type again to tell them apart.
 */
const ACTIONS = new Map<string, (screen: Screen, action: ComputerAction) => void>([
  ["wait", () => {}],
  ["screenshot", () => {}],
  ["scroll", scroll],
  ["keypress", keypress],
  ["move", move],
  ["drag", drag],
  ["type", type],
  ["click", click],
  ["double_click", click],
]);

/** The element under a point of the page, also inside the page of a tailored résumé. */
export function zmvElementAt(surface: Element, point: Point): Element | null {
  // Over a frame this finds only the frame, so the search is repeated in its document with the
  // point counted from the frame's corner: with the frame at 300, 120 the point 450, 200 becomes
  // 150, 80. If the document can't be read or has nothing there, the frame itself is returned.
  const found = document.elementFromPoint(point.x, point.y);
  const page = found?.matches(".tl-paper iframe") && surface.contains(found) ? documentIn(found) : null;
  if (!page) return found;
  const { x, y } = zmvLocalPoint(page.documentElement, point);
  return page.elementFromPoint(x, y) ?? found;
}

function elementInside(surface: Element, point: Point, refusal: string): Element {
  const found = zmvElementAt(surface, point);
  if (!found || !zmvInsideSurface(surface, found)) throw new Error(refusal);
  return found;
}

function focusedInside(surface: Element, refusal: string): Element {
  const focused = zmvActiveElement(surface);
  if (!focused || !zmvInsideSurface(surface, focused)) throw new Error(refusal);
  return focused;
}

function scroll({ surface, at }: Screen, action: ComputerAction): void {
  const found = elementInside(surface, at(action), "The requested scroll is outside the allowed workspace.");
  zmvScrollContainer(surface, found).scrollBy({
    left: Number(action.scroll_x) || 0,
    top: Number(action.scroll_y) || 0,
    behavior: "instant",
  });
}

function keypress({ surface }: Screen, action: ComputerAction): void {
  // For example, "ctrl" and "a" become the key "a" with CTRL held. An empty list or a lone
  // modifier yields no key and is refused below.
  const keys = (action.keys ?? (action.key ? [action.key] : [])).map((key) => String(key).toUpperCase());
  const key = COMPUTER_KEYS[keys.at(-1) ?? ""];
  const held = keys.slice(0, -1);
  if (!key || keys.length > MOST_KEYS || !held.every((name) => MODIFIERS.includes(name) || COMPUTER_KEYS[name])) {
    throw new Error("That key combination is outside Odalie's allowed browser actions.");
  }
  const focused = focusedInside(surface, "The focused control is outside the allowed workspace.");
  if (needsPerson(focused)) throw new Error(NEEDS_APPROVAL);
  if (key === "Enter") refuseLeaving(focused);

  const isHeld = (...names: string[]) => held.some((name) => names.includes(name));
  const modifiers = {
    ctrlKey: isHeld("CTRL"),
    altKey: isHeld("ALT"),
    shiftKey: isHeld("SHIFT"),
    metaKey: isHeld("META", "CMD"),
  };
  const isResume = isEditableResume(focused);
  if (isResume && key === "a" && (modifiers.ctrlKey || modifiers.metaKey)) selectEditable(focused);
  else if (isResume && (key === "Backspace" || key === "Delete")) deleteEditableSelection(focused);
  else pressKey(focused, key, modifiers);
  // A key event dispatched by code doesn't set off the browser's own reaction, so Enter's press
  // and Tab's change of focus are done here, after the event.
  if (key === "Enter" && isPressable(focused)) press(focused);
  if (key === "Tab") focusNext(surface, focused);
}

const MOUSE = { bubbles: true, cancelable: true, pointerId: 1, pointerType: "mouse" };

function pointer(element: Element, name: string, point: Point, more: PointerEventInit = {}): void {
  const { x, y } = zmvLocalPoint(element, point);
  const view = windowOf(element);
  element.dispatchEvent(new view.PointerEvent(name, { ...MOUSE, clientX: x, clientY: y, ...more }));
}

function move({ surface, at }: Screen, action: ComputerAction): void {
  const point = at(action);
  const found = elementInside(surface, point, "The requested pointer move is outside the allowed workspace.");
  pointer(found, "pointermove", point);
}

function drag({ surface, at }: Screen, action: ComputerAction): void {
  const path = (action.path ?? []).map(at);
  const [from, to] = [path[0], path.at(-1)];
  if (!from || !to || path.length < 2 || path.length > LONGEST_PATH) {
    throw new Error(`A drag must contain 2 to ${LONGEST_PATH} points.`);
  }
  const first = elementInside(surface, from, "The drag must start inside the allowed workspace.");
  const last = elementInside(surface, to, "The drag must end inside the allowed workspace.");
  if (markText(first, last, from, to)) return;

  pointer(first, "pointerdown", from, { buttons: 1 });
  // Only the two ends must lie inside the surface; points between them that fall outside are
  // skipped, not refused. A path of two points sends no move.
  for (const point of path.slice(1, -1)) {
    const passed = zmvElementAt(surface, point);
    if (passed && zmvInsideSurface(surface, passed)) pointer(passed, "pointermove", point, { buttons: 1 });
  }
  pointer(last, "pointerup", to);
}

/** Marks the text between two points of one résumé field, or of the tailored résumé. */
function markText(first: Element, last: Element, from: Point, to: Point): boolean {
  if (first === last && isResumeField(first) && canBeMarked(first)) {
    // A drag from right to left may give 12 and 4, which are sorted to 4 and 12. Unsorted, the end
    // would lie before the start and setSelectionRange would mark nothing.
    const [start = 0, end = 0] = [from, to].map((point) => zmvCaretIndexAt(first, point)).sort((a, b) => a - b);
    focusOn(first);
    first.setSelectionRange(start, end);
    return true;
  }
  const page = first.ownerDocument;
  if (page !== last.ownerDocument || !isEditableResume(page.body)) return false;
  const [start, end] = [from, to].map((point) => zmvRangeAtPoint(page, point));
  if (start && end && [start, end].every(({ startContainer }) => page.body.contains(startContainer))) {
    focusOn(page.body);
    page.getSelection()?.setBaseAndExtent(start.startContainer, start.startOffset, end.startContainer, end.startOffset);
  }
  // True even if no text was found at the points, so that drag sends no pointer events into the
  // résumé.
  return true;
}

function type({ surface }: Screen, action: ComputerAction): void {
  const focused = focusedInside(surface, "Focus a text field in Evidence before typing.");
  const text = String(action.text ?? "").slice(0, LONGEST_TYPING);
  if (focused.matches("body") && zmvTailoredFrame(focused)) {
    zmvInsertEditableText(focused, text);
    return;
  }
  if (!isFillable(focused)) {
    throw new Error("Odalie can type only into a visible workspace text field or the editable tailored resume.");
  }
  // A field that doesn't tell its selection can't take text at the caret, so its whole value is
  // replaced. Neither way fires an event, which is why announceInput follows.
  if (canBeMarked(focused)) replaceMarked(focused, text);
  else setValue(focused, text);
  announceInput(focused, "insertText", text);
}

function click({ surface, at }: Screen, action: ComputerAction): void {
  const point = at(action);
  const found = elementInside(surface, point, "The requested click is outside the allowed workspace.");
  // A hit on an icon inside a button counts as the button, so the checks judge the whole control.
  // They all come before focus and press, so a refused click leaves the page as it was.
  const control = found.closest(CONTROL) ?? found;
  if (needsPersonAsShown(control)) throw new Error(NEVER_PRESSED);
  if (leadsBack(control)) {
    throw new Error("Computer actions cannot leave the current Evidence, ATS check or Matches workflow.");
  }
  refuseLeaving(control);
  const field = control.closest(TAKES_FOCUS);
  if (field) focusOn(field);
  if (action.type === "click") press(control);
  else {
    const { x, y } = zmvLocalPoint(control, point);
    const view = windowOf(control);
    control.dispatchEvent(new view.MouseEvent("dblclick", { bubbles: true, cancelable: true, clientX: x, clientY: y }));
  }
}
