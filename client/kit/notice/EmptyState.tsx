import type { ReactNode } from "react";
import { Icon, type IconName } from "../icons";
import "./empty-state.css";
import { Alert } from "./marks";

interface EmptyStateProps {
  icon?: IconName;
  title?: ReactNode;
  /** Why there is nothing, and what would change that. */
  children?: ReactNode;
  /** The way on. */
  action?: ReactNode;
  /** Nothing is here because loading failed; it is read out at once. */
  failed?: boolean;
}

/** Stands where a list or a result would be. */
export function EmptyState({ icon = "file", title, children, action, failed }: EmptyStateProps) {
  const Mark = failed ? Alert : Icon[icon];
  return (
    <div className={failed ? "card empty-state failed" : "card empty-state"} role={failed ? "alert" : undefined}>
      <span className="empty-sheets">
        <Mark />
      </span>
      {title && <strong>{title}</strong>}
      {children && <p>{children}</p>}
      {action && <div className="empty-action">{action}</div>}
    </div>
  );
}
