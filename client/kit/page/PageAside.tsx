import type { ReactNode } from "react";
import { artPath } from "../art/use-zm-art";
import "./page-aside.css";

interface PageAsideProps {
  /** The name of a picture in art/. */
  art: string;
  /** The screen's ways on. */
  children?: ReactNode;
}

/**
 * Follows the `PageHeader` of a "text" or "list" page. Where there is room it stands beside the column and stays in
 * view; elsewhere its buttons are a row below the header, and the picture is neither shown nor fetched.
 */
export function PageAside({ art, children }: PageAsideProps) {
  return (
    <div className="screen-aside">
      <div>
        <img src={artPath(art)} alt="" loading="lazy" />
        {children}
      </div>
    </div>
  );
}
