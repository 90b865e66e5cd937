import type { ComponentProps, MouseEvent } from "react";
import { classNames } from "../../common/class-names";
import { Icon, type IconName } from "../icons";
import { Alert } from "../notice/marks";
import { Spinner } from "../progress/Spinner";

export interface ButtonProps extends ComponentProps<"button"> {
  /** One "coral" button a view. "danger" is for what cannot be undone, "link" for a way out that steps far back. */
  variant?: "coral" | "primary" | "ghost" | "danger" | "link";
  small?: boolean;
  /** Fills its line. */
  wide?: boolean;
  icon?: IconName;
  /** Its work is running: it takes no press, but keeps the focus, which a disabled button would drop. */
  busy?: boolean;
}

/** As at a disabled button: no form is sent, and no card around it is opened. */
function swallow(press: MouseEvent): void {
  press.preventDefault();
  press.stopPropagation();
}

/** A link that looks like a button takes the same classes: <a className="btn btn-coral">. */
export function Button({
  variant,
  small,
  wide,
  icon,
  busy,
  className,
  children,
  onClick,
  disabled,
  ...rest
}: ButtonProps) {
  const look = variant === "link" ? "link" : classNames("btn", variant && `btn-${variant}`, small && "btn-sm");
  // Red and coral are neighbours, so danger never rests on its colour alone.
  const Drawing = icon ? Icon[icon] : variant === "danger" && Alert;
  return (
    <button
      type="button"
      className={classNames(look, wide && "btn-wide", className)}
      disabled={disabled && !busy}
      aria-disabled={busy || undefined}
      aria-busy={busy || undefined}
      onClick={busy ? swallow : onClick}
      {...rest}
    >
      {busy ? <Spinner /> : Drawing && <Drawing />}
      {typeof children === "string" ? <span>{children}</span> : children}
    </button>
  );
}
