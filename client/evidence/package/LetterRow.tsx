import { dotted } from "../../common/texts";
import type { Row } from "./rows";
import type { Viewer } from "./use-viewer";

/** The letter of a tailored résumé: its own line in the list, for the résumé itself is folded away. */
export function LetterRow({ row: { delId = "", jobTitle, jobCompany }, viewer }: { row: Row; viewer: Viewer }) {
  const job = dotted(jobTitle, jobCompany);
  return (
    <div className="wz-res done" tabIndex={-1}>
      <span className="wz-res-icon art done" aria-hidden="true">
        <img src="img/icons/zm-coverletter-64.webp" width="22" height="22" alt="" loading="lazy" />
      </span>
      <div className="wz-res-text">
        <div className="wz-res-title">
          <button type="button" className="wz-res-name" onClick={() => viewer.openDoc(delId, "letter")}>
            <span>Cover letter</span>
            {job && <span translate="no">{` · ${job}`}</span>}
          </button>
        </div>
      </div>
    </div>
  );
}
