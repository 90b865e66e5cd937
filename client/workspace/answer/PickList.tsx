/*
 * Draws the ready answers into the page's body and keeps them beside their field by measuring it
 * on each animation frame. Listeners on the window close the list on an outside press or Escape
 * and move the focus among the options. Because the list stands apart from the field in the
 * document, focus has to be handed back to the text area by code. Picking and closing are only
 * reported; the host removes the list.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { createPortal } from "react-dom";
import type { AnswerOption } from "../../../core/contract/workspace";
import { arrowFocus } from "../../common/focus";
import { useLayer } from "../../common/use-layer";
import { IconButton } from "../../kit/buttons/IconButton";
import { placeList } from "./place-list";

interface Props {
  options: readonly AnswerOption[];
  /** The text area with its buttons. */
  field: HTMLElement;
  /**
   * True after a press on the button; false when the pointer merely rested, so the focus stays
   * where the person is typing.
   */
  takesFocus: boolean;
  onPick: (text: string) => void;
  onClose: () => void;
}

const LIST_LABEL = "Ready answers to pick from";

/** The ready answers of a field. They float in the page's body, where no scrolling box cuts them off. */
export function PickList({ options, field, takesFocus, onPick, onClose }: Props) {
  const list = useRef<HTMLElement>(null);
  const place = usePlace(field);
  const backToField = () => field.querySelector("textarea")?.focus({ preventScroll: true });

  function close() {
    // Focus returns to the field only if it was in the list; otherwise closing would pull it away
    // from wherever the person is.
    if (list.current?.contains(document.activeElement)) backToField();
    onClose();
  }

  useLayer(list, close);
  const pressed = useEffectEvent(({ target }: PointerEvent) => {
    // A press in the field keeps the list open. One elsewhere closes it without close(), as the
    // press itself decides where the focus goes.
    if (target instanceof Node && !field.contains(target) && !list.current?.contains(target)) onClose();
  });

  const keyed = useEffectEvent((event: KeyboardEvent) => {
    const inside = list.current?.contains(document.activeElement);
    // Caught at the window on the way down, the key does not reach the elements below, so a dialog
    // there does not close as well.
    if (event.key === "Escape") event.stopPropagation();
    // Tab goes on from the field, not from the end of the page.
    if (event.key === "Escape" || (inside && event.key === "Tab")) close();
    else if (inside) arrowFocus(event, optionsIn(list.current));
  });

  const begun = useEffectEvent(() => takesFocus && optionsIn(list.current)[0]?.focus({ preventScroll: true }));

  // Runs once per mount; the effect events still see the newest props, and one abort removes both
  // listeners.
  useEffect(() => {
    begun();
    const ended = new AbortController();
    // Before anybody else: Escape closes the list and not the dialog around it.
    const first = { capture: true, signal: ended.signal };
    window.addEventListener("pointerdown", (event) => pressed(event), first);
    window.addEventListener("keydown", (event) => keyed(event), first);
    return () => ended.abort();
  }, []);

  return createPortal(
    <section ref={list} className="ce-picks" aria-label={LIST_LABEL} style={place}>
      <div className="ce-picks-head">
        <span>PICK ONE, THEN MAKE IT YOURS</span>
        <IconButton small icon="x" label="Close the ready answers" onClick={close} />
      </div>
      <div role="listbox" aria-label={LIST_LABEL}>
        {options.map(({ text, grounded, basis }) => (
          <button
            key={text}
            type="button"
            role="option"
            aria-selected={false}
            onClick={() => {
              // Must come before onPick, which makes the host remove the list: a focused option
              // would vanish and take the focus with it.
              backToField();
              onPick(text);
            }}
          >
            <span translate="no">{text}</span>
            <small className={grounded ? undefined : "shape"}>
              {grounded ? `Based on ${basis || "your resume"}` : "A shape to fill in — add your own facts"}
            </small>
          </button>
        ))}
      </div>
      <p>Nothing is saved until you save the answer.</p>
    </section>,
    document.body,
  );
}

/**
 * Read from the document at each use, so the options are those now shown, in their order there;
 * without a list the result is empty.
 */
const optionsIn = (list: HTMLElement | null) => [...(list?.querySelectorAll<HTMLElement>('[role="option"]') ?? [])];

/** Follows the field wherever it moves: by scrolling, by resizing, or in a dialog that is still sliding in. */
function usePlace(field: HTMLElement) {
  // Measured during the first render already, so the list does not first appear in a wrong spot.
  const [place, setPlace] = useState(() => placeList(field.getBoundingClientRect(), window));
  useEffect(() => {
    // The loop has no end of its own. An unchanged place returns the old object, so React can skip
    // rendering on frames in which nothing moved.
    let frame = requestAnimationFrame(function follow() {
      const next = placeList(field.getBoundingClientRect(), window);
      setPlace((last) => (JSON.stringify(last) === JSON.stringify(next) ? last : next));
      frame = requestAnimationFrame(follow);
    });
    // The variable holds the latest request, so this stops the loop and not just its first frame.
    return () => cancelAnimationFrame(frame);
  }, [field]);
  return place;
}
