import { s } from "../../common/texts";
import { DesignName } from "./DesignName";
import type { DesignChoice } from "./use-design-choice";
import type { DialogNotice } from "./use-dialog-actions";

interface StatusLineProps {
  notice: DialogNotice | null;
  choice: DesignChoice;
  pages: number;
}

/** What just happened; else which design is shown, and on how many pages. */
export function StatusLine({ notice, choice, pages }: StatusLineProps) {
  const role = notice?.isError ? "alert" : "status";
  return (
    // A new element for an error, or a screen reader would miss that the status has become an alert.
    <p key={role} className="rtd-status" role={role} title={notice ? notice.text + (notice.name ?? "") : undefined}>
      {notice ? (
        <>
          {notice.text}
          <span translate="no">{notice.name}</span>
        </>
      ) : (
        <>
          <DesignName design={choice.shown} />
          {choice.customised && " (changed)"}, <span>{`${pages} page${s(pages)}`}</span>
        </>
      )}
    </p>
  );
}
