import { type MouseEvent, useEffect, useRef, useState } from "react";
import { Button, type ButtonProps } from "../kit/buttons/Button";

interface Props extends Omit<ButtonProps, "onClick" | "busy"> {
  /** An operation of the panel runs, this one or another. */
  busy: boolean;
  /** Gives the end of the operation; nothing when the person has declined it. */
  onClick: () => Promise<unknown> | undefined;
}

/**
 * Starts one of a panel's operations; until that has ended the panel's other buttons wait. It keeps the focus, also when
 * there is nothing left to press for, since a disabled button would send the keyboard back to the top.
 */
export function OperationButton({ busy, disabled, onClick, ...button }: Props) {
  const [isOwn, setIsOwn] = useState(false);
  const [hasFocus, setHasFocus] = useState(false);
  const panel = useRef<HTMLElement>(null);
  const isOff = disabled || busy;

  // What is done once, or begins something, takes its button away: the keyboard goes on from the panel.
  useEffect(
    () => () => {
      if (document.activeElement === document.body) panel.current?.focus({ preventScroll: true });
    },
    [],
  );

  async function start({ currentTarget }: MouseEvent) {
    if (isOff) return;
    const isFocused = currentTarget === document.activeElement;
    panel.current = isFocused ? currentTarget.closest<HTMLElement>("[role=tabpanel]") : null;
    setHasFocus(isFocused);
    setIsOwn(true);
    await onClick();
    setIsOwn(false);
  }
  return (
    <Button
      {...button}
      busy={busy && isOwn}
      disabled={isOff && !hasFocus}
      aria-disabled={isOff}
      onClick={start}
      onBlur={() => {
        panel.current = null;
        setHasFocus(false);
      }}
    />
  );
}
