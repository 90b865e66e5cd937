import type { ReactNode } from "react";
import { ZmEvidenceStrip } from "../../guide/ZmEvidenceStrip";
import "./parts.css";

/** The frame of every step. The shell moves the focus to its heading. */
export function StepPage({ title, lead, children }: { title: string; lead: string; children: ReactNode }) {
  return (
    <div className="wz-step">
      <header className="wz-step-head">
        <h2 className="wz-h" tabIndex={-1}>
          {title}
        </h2>
        <p className="wz-lead">{lead}</p>
      </header>
      <ZmEvidenceStrip />
      {children}
    </div>
  );
}
