import type { ReactNode } from "react";
import { classNames } from "../../common/class-names";
import { Icon, type IconName } from "../icons";
import { Spinner } from "../progress/Spinner";
import "./stepper.css";

export interface Step<Id> {
  id: Id;
  label: string;
  /** A word or a line below: "Optional". It takes the place of the "Done" that is read out. */
  note?: ReactNode;
  /** In place of its number. */
  icon?: IconName;
  /** Each step is judged by itself: a later one may be done before an earlier one. */
  done?: boolean;
  /** It cannot be opened yet. */
  disabled?: boolean;
  className?: string;
}

interface StepperProps<Id> {
  /** Read out only. */
  label: string;
  steps: readonly Step<Id>[];
  current?: Id;
  /** The current step is work that is running. */
  busy?: boolean;
  vertical?: boolean;
  /** Makes the steps buttons, and the whole a navigation. */
  onOpen?: (id: Id) => void;
}

/** A road of several steps, and where on it the person or the work is. */
export function Stepper<Id extends string>({ label, steps, current, busy, vertical, onOpen }: StepperProps<Id>) {
  const list = (
    <ol className={classNames("stepper", vertical && "vertical")} aria-label={onOpen ? undefined : label}>
      {steps.map(({ id, label: name, note, icon, done, disabled, className }, at) => {
        const Mark = done ? Icon.check : icon && Icon[icon];
        const step = {
          className: classNames("step", className),
          "aria-current": id === current ? ("step" as const) : undefined,
        };
        const content = (
          <>
            <span className="step-mark" aria-hidden="true">
              {busy && id === current ? <Spinner size={14} /> : Mark ? <Mark /> : at + 1}
            </span>
            <span className="step-text">
              <strong>{name}</strong> {note ? <span>{note}</span> : done && <span className="sr-only">Done</span>}
            </span>
          </>
        );
        return (
          <li key={id} className={done ? "done" : undefined}>
            {onOpen ? (
              <button type="button" {...step} disabled={disabled} onClick={() => onOpen(id)}>
                {content}
              </button>
            ) : (
              <div {...step}>{content}</div>
            )}
          </li>
        );
      })}
    </ol>
  );
  return onOpen ? <nav aria-label={label}>{list}</nav> : list;
}
