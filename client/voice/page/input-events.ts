import { isDropDown, type TextField, windowOf } from "./elements";

type View = Window & typeof globalThis;

/** Made by the window that the element belongs to, or its listeners do not know the event. */
export const inputEvent = (view: View, inputType: string, data: string | null) =>
  new view.InputEvent("input", { bubbles: true, inputType, data });

/** React keeps a record of each field's value and only notices a change that the browser's own setter made. */
export function setValue(field: TextField | HTMLSelectElement, value: string): void {
  const setter = Object.getOwnPropertyDescriptor(Object.getPrototypeOf(field), "value")?.set;
  if (setter) setter.call(field, value);
  else field.value = value;
}

/** Tells the app what was written or chosen, as a person's own input does. */
export function announceInput(field: TextField | HTMLSelectElement, inputType: string, text: string): void {
  const view = windowOf(field);
  field.dispatchEvent(
    isDropDown(field) ? new view.Event("input", { bubbles: true }) : inputEvent(view, inputType, text),
  );
  field.dispatchEvent(new view.Event("change", { bubbles: true }));
}

/** Whether the browser tells which part of the field is marked; number and e-mail fields keep it to themselves. */
export const canBeMarked = (field: TextField) => field.selectionStart !== null;

/** Writes over what is marked, or at the caret. */
export function replaceMarked(field: TextField, text: string): void {
  field.setRangeText(text, field.selectionStart ?? 0, field.selectionEnd ?? 0, "end");
}

/** The keys that can be pressed, by the names that agents use, and what the browser calls them. */
export const KEYS: Record<string, string> = {
  ENTER: "Enter",
  TAB: "Tab",
  ESC: "Escape",
  ESCAPE: "Escape",
  ARROWDOWN: "ArrowDown",
  ARROWUP: "ArrowUp",
  ARROWLEFT: "ArrowLeft",
  ARROWRIGHT: "ArrowRight",
  SPACE: " ",
};

export function pressKey(element: Element, key: string, modifiers: KeyboardEventInit = {}): void {
  const view = windowOf(element);
  element.dispatchEvent(new view.KeyboardEvent("keydown", { bubbles: true, cancelable: true, key, ...modifiers }));
}
