import type { ReactNode } from "react";
import { publish } from "../../common/surface";
import { artPath } from "../art/use-zm-art";
import { Icon, type IconName, isIconName } from "../icons";
import "./info.css";

export interface ZmInfoProps {
  /** "good", "warn" and "stop" (risks and losses) are tinted; every other tone is neutral. */
  tone?: "neutral" | "info" | "good" | "success" | "warn" | "stop";
  icon?: IconName | (string & {});
  /** A name of the art pictures, shown in place of the icon. */
  image?: string;
  title?: ReactNode;
  children?: ReactNode;
}

/** A boxed remark: what stays after a deletion, what is still open, a warning. */
export function ZmInfo({ tone = "neutral", icon, image, title, children }: ZmInfoProps) {
  const Drawing = Icon[isIconName(icon) ? icon : "shield"];
  return (
    <div className={`zmi zmi-${tone}${image ? " zmi-pic" : ""}`} role="note">
      <span className="zmi-i" aria-hidden="true">
        {image ? (
          <img src={artPath(image)} alt="" loading="lazy" decoding="async" />
        ) : (
          <Drawing width="17" height="17" />
        )}
      </span>
      <div className="zmi-b">
        {title && <strong>{title}</strong>}
        <div className="zmi-t">{children}</div>
      </div>
    </div>
  );
}

declare module "../../common/surface" {
  interface Surface {
    ZmInfo: typeof ZmInfo;
  }
}
publish({ ZmInfo });
