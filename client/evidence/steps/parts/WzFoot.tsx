import type { ReactNode } from "react";
import { Button } from "../../../kit/buttons/Button";
import "./parts.css";
import { dropSecondPress } from "./single-press";

interface Props {
  onBack?: () => void;
  /** What still stands in the way of the main button. */
  note?: string;
  /** What has to be ticked before the main button works. */
  tick?: ReactNode;
  children: ReactNode;
}

/** The way back and the way on, always in sight. */
export function WzFoot({ onBack, note, tick, children }: Props) {
  return (
    <footer className="wz-foot" onClickCapture={dropSecondPress}>
      {tick && <div className="wz-foot-tick">{tick}</div>}
      {onBack && (
        <Button className="wz-back" onClick={onBack}>
          Back
        </Button>
      )}
      <p className="wz-foot-note" aria-live="polite">
        {note}
      </p>
      {children}
    </footer>
  );
}
