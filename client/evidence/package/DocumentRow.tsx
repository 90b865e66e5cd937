/*
 * Draws a document's line from two sources: the row itself and the summary looked up in `dels` by
 * `delId`, which may be absent. With a `delId` the name is a button and the actions appear. A
 * stopped row gets a way on, either to the step that needs more detail or to another try. Changes
 * go out through the shared page context, so DocumentRow holds no state of its own and follows
 * what the page hands down.
 */
import type { MouseEvent } from "react";
import type { DeliverableSummary } from "../../../core/contract/deliverable";
import type { Workspace } from "../../../core/contract/workspace";
import { isOwnPosting } from "../../../core/jobs/own-posting";
import { classNames } from "../../common/class-names";
import { dotted } from "../../common/texts";
import { CompanyMark } from "../../jobs/parts/CompanyMark";
import { JobIntel } from "../../jobs/parts/JobIntel";
import { Button } from "../../kit/buttons/Button";
import { IconButton, type IconButtonProps } from "../../kit/buttons/IconButton";
import { Spinner } from "../../kit/progress/Spinner";
import type { SetError } from "../../workspace/parts/use-work";
import { wzUploadScore } from "../recheck/check";
import { WzRecheck } from "../recheck/WzRecheck";
import { WzResIcon } from "../recheck/WzResIcon";
import { type DocumentTask, hasStopped } from "../run/tasks";
import { type PackageKind, WZ_LANG_NAME } from "../steps/tables";
import { RowStatus } from "./RowStatus";
import { editedBefore, isScored, isUntranslated, nameOf, type Row } from "./rows";
import type { Scoring } from "./use-scoring";
import type { Viewer } from "./use-viewer";

/** What all rows of the page share. */
export interface RowContext {
  dels: readonly DeliverableSummary[];
  ws: Workspace | undefined;
  viewer: Viewer;
  scoring: Scoring;
  /**
   * Passed to the re-check as its `onUpdated`.
   */
  reload: () => Promise<void>;
  /**
   * Shared with the page: the re-check is given it to report through, and a retry empties it
   * first.
   */
  setError: SetError;
  goStep: (step: number) => void;
  /**
   * Gets the row itself, which serves as the task.
   */
  onRetry: (task: DocumentTask) => void;
  /**
   * Also the way to rebuild: a case study's row calls it to change the evidence it is built from.
   */
  onAddDoc: (kind: PackageKind) => void;
  /**
   * Called from the rows of case studies only; the others have no trash button.
   */
  onDelete: (row: Row) => void;
}

interface Props {
  row: Row;
  page: RowContext;
}

/** One document of the package. A finished one opens wherever it is pressed: its name's button covers the row. */
export function DocumentRow({ row, page }: Props) {
  const { kind, status, delId, jobTitle, jobCompany } = row;
  const { viewer, scoring } = page;
  // Undefined without a `delId` or while the list does not hold the document, so each use below
  // allows for that.
  const del = page.dels.find(({ id }) => id === delId);
  // A hidden viewer keeps its document, so `isStaged` has to hold as well; otherwise the row would
  // stay marked with no document beside it.
  const isOnStage = viewer.isStaged && viewer.shown?.del.id === delId;
  const earlier = del && editedBefore(del, page.dels);
  // Any text here turns the name into `Tailored · …`; when it is empty, the row's own label
  // stands.
  const job = dotted(jobTitle, jobCompany);
  // Built once, since it goes either into a button or, while there is nothing to open, into a
  // plain span.
  const name = (
    <>
      <span>{job ? "Tailored" : row.label}</span>
      {job && <span translate="no">{` · ${job}`}</span>}{" "}
      <span className="wz-res-lang">
        (<span>{WZ_LANG_NAME[row.lang]}</span>)
      </span>
    </>
  );

  return (
    <div className={classNames("wz-res", status, isOnStage && "on")} tabIndex={-1}>
      <WzResIcon kind={kind} status={status} bad={hasStopped(row) || (del !== undefined && isUntranslated(del))} />
      <div className="wz-res-text">
        <div className="wz-res-title">
          {delId ? (
            <button
              type="button"
              className="wz-res-name"
              aria-label={`Open ${nameOf(row)}`}
              aria-current={isOnStage || undefined}
              onClick={() => viewer.openDoc(delId)}
            >
              {name}
            </button>
          ) : (
            <span className="wz-res-name">{name}</span>
          )}
          {del?.jobId && isOwnPosting(del.jobId) && <span className="pill blue">Own JD</span>}
          {del && del.revision > 1 && <span className="pill">Updated</span>}
        </div>
        {del?.jobIntel && (
          <div className="wz-res-intel">
            <CompanyMark name={del.jobCompany ?? ""} logoUrl={del.logoUrl ?? ""} size={28} />
            <JobIntel compact job={{ id: del.jobId ?? "", jobIntel: del.jobIntel }} />
          </div>
        )}
        <div className="wz-res-status">
          <RowStatus {...{ row, del, scoring }} uploadScore={wzUploadScore(page.ws)} />
          {earlier && (
            <span className="wz-res-earlier">
              <span>Edits to the text of your earlier version are not carried over.</span>{" "}
              <Button variant="link" onClick={() => viewer.openDoc(earlier.id)}>
                Open the earlier version
              </Button>
            </span>
          )}
        </div>
      </div>
      <div className="wz-res-actions">
        {delId && <Actions {...{ row, page, delId, del }} />}
        {hasStopped(row) && <WayOn row={row} page={page} />}
      </div>
    </div>
  );
}

/**
 * The buttons depend on the summary as well as on the kind: without `del` there is no letter and
 * no re-check, but the document can still be opened by its id.
 */
function Actions({ row, page, delId, del }: Props & { delId: string; del: DeliverableSummary | undefined }) {
  const { label } = row;
  const { openDoc, opening } = page.viewer;
  // False or undefined unless this very document is being opened, otherwise the face asked for.
  // Only the matching button turns busy: opening the letter leaves the eye as it is.
  const openingFace = opening?.id === delId && opening.face;
  return (
    <>
      <Action
        icon="eye"
        tip="Open it"
        label={`Open ${label}`}
        busy={openingFace === "resume"}
        onClick={() => openDoc(delId)}
      />
      {row.kind === "tailored_resume" && del?.hasCoverLetter && (
        <Action
          icon="mail"
          tip="Open the cover letter"
          label={`Open the cover letter for ${row.jobTitle || label}`}
          busy={openingFace === "letter"}
          onClick={() => openDoc(delId, "letter")}
        />
      )}
      {del && isScored(del) && <WzRecheck del={del} ws={page.ws} onUpdated={page.reload} setError={page.setError} />}
      {row.kind === "case_study" && (
        <>
          <Action
            icon="layers"
            tip="Build it from another piece of evidence"
            label={`Change what ${label} is built from`}
            onClick={() => page.onAddDoc("case_study")}
          />
          <Action
            icon="trash"
            tip="Delete this case study"
            label={`Delete ${label} for good`}
            onClick={() => page.onDelete(row)}
          />
        </>
      )}
    </>
  );
}

/** A busy one keeps the focus, which a disabled button would drop. */
export function Action({ tip, busy, icon, onClick, label }: IconButtonProps & { tip: string; busy?: boolean }) {
  // `aria-disabled` alone stops no click, so a busy button is given no `onClick`. It gets no
  // `icon` either, while the Spinner is passed as a child in both states.
  const state = busy ? { "aria-disabled": true } : { onClick, ...(icon && { icon }) };
  return (
    <IconButton label={label} data-tip={tip} data-tip-side="end" {...state}>
      <Spinner />
    </IconButton>
  );
}

function WayOn({ row, page }: Props) {
  // Set when the row needs more from the user before another try makes sense. It is tested for
  // truth, so a 0 counts as none.
  const { fixStep } = row;

  // Focusing comes first, while the button is still in the page and `closest` can start from it.
  // The row can take the focus because of its `tabIndex` of -1.
  function tryAgain({ currentTarget }: MouseEvent) {
    // The button goes; the keyboard stays in its row.
    currentTarget.closest<HTMLElement>(".wz-res")?.focus();
    // Cleared before the retry starts, so that this line cannot wipe out the error of the new
    // attempt.
    page.setError("");
    page.onRetry(row);
  }

  return fixStep ? (
    <Button small onClick={() => page.goStep(fixStep)}>
      Add detail
    </Button>
  ) : (
    <Button small icon="refresh" onClick={tryAgain}>
      Try again
    </Button>
  );
}
