import type { ComponentProps, ReactNode } from "react";
import { classNames } from "../../common/class-names";
import "./page.css";

interface PageProps extends ComponentProps<"div"> {
  /**
   * The column: "text" 860 px, "list" 960, "full" the whole frame. All begin at the same edge; a
   * `PageAside` fills the room beside the first two.
   */
  width?: "text" | "list" | "full";
}

/** The frame of a screen: its parts stand below one another, evenly spaced. */
export function Page({ width = "full", className, ...rest }: PageProps) {
  return <div className={classNames("wrap screen", `screen-${width}`, className)} {...rest} />;
}

interface PageHeaderProps {
  title: ReactNode;
  /** A pill or a few words beside the title. */
  badge?: ReactNode;
  /** What the screen is for, in a sentence or two. */
  lead?: ReactNode;
  /** At the end of the line; below the text where that is too narrow. */
  actions?: ReactNode;
}

/** A screen's one first-level heading. Nothing stands above it, so it is at the same place on every screen. */
export function PageHeader({ title, badge, lead, actions }: PageHeaderProps) {
  return (
    <header className="screen-head">
      <div className="screen-title">
        <h1>{title}</h1>
        {badge}
        {lead && <p>{lead}</p>}
      </div>
      {actions && <div className="screen-actions">{actions}</div>}
    </header>
  );
}
