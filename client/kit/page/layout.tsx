import type { HTMLAttributes, ReactNode } from "react";
import { classNames } from "../../common/class-names";
import "../../common/style-variables";
import "./layout.css";

interface BoxProps extends HTMLAttributes<HTMLElement> {
  /** A list loses its marks and its indent. */
  as?: "div" | "section" | "header" | "footer" | "ul" | "ol";
  /** A step of the space tokens: 2 is 8 px, 4 is 16 px, 5 is 24 px. */
  gap?: 1 | 2 | 3 | 4 | 5 | 6;
}

function Box({ as: Element = "div", gap, style, ...rest }: BoxProps) {
  return <Element style={{ gap: gap && `var(--s${gap})`, ...style }} {...rest} />;
}

/** One below the other. */
export function Stack({ className, ...box }: BoxProps) {
  return <Box className={classNames("lay-stack", className)} {...box} />;
}

interface RowProps extends BoxProps {
  justify?: "center" | "end" | "space-between";
}

/** Side by side, and on in the next line. */
export function Row({ justify, className, style, ...box }: RowProps) {
  return <Box className={classNames("lay-row", className)} style={{ justifyContent: justify, ...style }} {...box} />;
}

interface ColumnsProps extends BoxProps {
  /** No column gets narrower than this many pixels. */
  least?: number;
}

/** As many equal columns as fit. */
export function Columns({ least = 280, className, style, ...box }: ColumnsProps) {
  return (
    <Box className={classNames("lay-columns", className)} style={{ "--least": `${least}px`, ...style }} {...box} />
  );
}

interface CardProps extends Omit<HTMLAttributes<HTMLElement>, "title"> {
  /** A second-level heading. */
  title?: ReactNode;
  /** A few words beside the title. */
  note?: ReactNode;
  actions?: ReactNode;
}

/** A part of a screen on white; what it holds stands one below the other. */
export function Card({ title, note, actions, className, children, ...rest }: CardProps) {
  return (
    <section className={classNames("card lay-stack lay-card", className)} {...rest}>
      {title && (
        <header className="lay-card-head">
          <h2>{title}</h2>
          {note && <span className="dim">{note}</span>}
          {actions && <Row gap={2}>{actions}</Row>}
        </header>
      )}
      {children}
    </section>
  );
}
