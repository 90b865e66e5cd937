import { useEffect } from "react";
import { backdropHold } from "../../kit/players/hold-backdrop";
import "./scan-sheet.css";

/** A page that is being read; with `still` it only waits. The backdrop leaves its processor time to the reading. */
export function ScanSheet({ still = false }: { still?: boolean }) {
  useEffect(() => {
    if (still) return;
    const hold = backdropHold();
    hold(true);
    return () => hold(false);
  }, [still]);
  return <span className={still ? "scan-sheet still" : "scan-sheet"} aria-hidden="true" />;
}
