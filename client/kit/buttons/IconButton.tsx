import type { ComponentProps } from "react";
import { classNames } from "../../common/class-names";
import { Icon, type IconName } from "../icons";
import "./icon-button.css";

export interface IconButtonProps extends ComponentProps<"button"> {
  /** Says what a press does, to those who do not see the icon. */
  label: string;
  /** Without one, the children are the sign. */
  icon?: IconName;
  small?: boolean;
}

/** A button that is only its sign, where a framed one would be too loud. It is the same in every button set. */
export function IconButton({ label, icon, small, className, children, ...rest }: IconButtonProps) {
  const Drawing = icon && Icon[icon];
  return (
    <button type="button" className={classNames("icon-btn", small && "small", className)} aria-label={label} {...rest}>
      {Drawing ? <Drawing /> : children}
    </button>
  );
}
