import type { ReactNode } from "react";
import { publish } from "../../common/surface";

interface ZmExampleProps {
  title?: string;
  /** Label and value; the labels of one box differ. */
  rows: readonly (readonly [ReactNode, ReactNode])[];
}

/** A worked example or a summary inside a dialog, whose style sheet also holds the rules of this box. */
export function ZmExample({ title = "Example", rows }: ZmExampleProps) {
  return (
    <div className="zmd-example">
      <div className="zmd-example-t">{title}</div>
      {rows.map(([label, value]) => (
        <div className="zmd-example-row" key={String(label)}>
          <span>{label}</span>
          <strong>{value}</strong>
        </div>
      ))}
    </div>
  );
}

declare module "../../common/surface" {
  interface Surface {
    ZmExample: typeof ZmExample;
  }
}
publish({ ZmExample });
