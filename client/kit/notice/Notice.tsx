import type { ReactNode } from "react";
import { smoothly } from "../../common/media";
import { Icon } from "../icons";
import { Alert, Remark } from "./marks";
import "./notice.css";

const KINDS = {
  error: { Mark: Alert, role: "alert" },
  warn: { Mark: Alert, role: "alert" },
  info: { Mark: Remark, role: "status" },
  good: { Mark: Icon.check, role: "status" },
};

interface NoticeProps {
  kind?: keyof typeof KINDS;
  /** Without content there is no notice, so a screen can always render <Notice>{error}</Notice>. */
  children?: ReactNode;
  /** The way on: a small button. */
  action?: ReactNode;
  /** Scrolls into view when it appears, for news that the person may not be looking at. */
  reveal?: boolean;
}

const bringIntoView = (notice: HTMLElement | null) => {
  notice?.scrollIntoView({ block: "center", behavior: smoothly() });
};

/** What just happened, read out when it appears. A remark that is always there is a `ZmInfo`. */
export function Notice({ kind = "error", children, action, reveal }: NoticeProps) {
  if (!children) return null;
  const { Mark, role } = KINDS[kind];
  return (
    <div className={`notice ${kind}`} role={role} ref={reveal ? bringIntoView : undefined}>
      <Mark />
      <div className="notice-text">{children}</div>
      {action}
    </div>
  );
}
