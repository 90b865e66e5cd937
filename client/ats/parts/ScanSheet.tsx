import "./scan-sheet.css";

/** A page that is being read; with `still` it only waits. */
export function ScanSheet({ still = false }: { still?: boolean }) {
  return <span className={still ? "scan-sheet still" : "scan-sheet"} aria-hidden="true" />;
}
