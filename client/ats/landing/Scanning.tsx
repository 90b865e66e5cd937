/*
 * Shows a card with the name of the file being checked; the ref from useIntoView is attached to
 * the whole card, not to the sheet.
 */
import { ScanSheet } from "../parts/ScanSheet";
import { useIntoView } from "../parts/use-into-view";

export function Scanning({ fileName }: { fileName: string }) {
  return (
    <div className="card jl-board jl-scan" ref={useIntoView("start")}>
      <ScanSheet />
      <div>
        <strong>
          Checking <span translate="no">{fileName}</span>
        </strong>
        <p className="dim">Reading the text layer, the columns and the dates, the way an application system does</p>
      </div>
    </div>
  );
}
