import type { ReactNode } from "react";
import { Row } from "../../kit/page/layout";
import "./save-bar.css";

/** The buttons of a long form, in reach wherever it is scrolled to. */
export function SaveBar({ children }: { children: ReactNode }) {
  return <Row className="save-bar">{children}</Row>;
}
