import { type MouseEvent, useState } from "react";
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
  const isOff = disabled || busy;
  async function start({ currentTarget }: MouseEvent) {
    if (isOff) return;
    setHasFocus(currentTarget === document.activeElement);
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
      onBlur={() => setHasFocus(false)}
    />
  );
}
