import { useState } from "react";
import { Button, type ButtonProps } from "../kit/buttons/Button";

interface Props extends Omit<ButtonProps, "onClick" | "busy"> {
  /** An operation of the panel runs, this one or another. */
  busy: boolean;
  /** Gives the end of the operation; nothing when the person has declined it. */
  onClick: () => Promise<unknown> | undefined;
}

/** Starts one of a panel's operations. Until that has ended it keeps the focus, and the panel's other buttons wait. */
export function OperationButton({ busy, disabled, onClick, ...button }: Props) {
  const [isOwn, setIsOwn] = useState(false);
  async function start() {
    setIsOwn(true);
    await onClick();
    setIsOwn(false);
  }
  return <Button {...button} busy={busy && isOwn} disabled={disabled || busy} onClick={start} />;
}
