/*
 * Lays out the viewer around a preview that the caller supplies: a head, a toolbar, the scrolling
 * page and a status line. The component holds refs to two elements, the whole stage for full
 * screen and the inner view for measuring the zoom. The zoom reaches the page as a CSS variable,
 * so the preview itself is not told of it. The PDF state comes in from outside: SaveMenu starts a
 * download, and the footer reports how it goes.
 */
import { type ReactNode, type RefCallback, useRef } from "react";
import type { Deliverable, DeliverableKind } from "../../../core/contract/deliverable";
import { classNames } from "../../common/class-names";
import "../../common/style-variables";
import { Button } from "../../kit/buttons/Button";
import { IconButton } from "../../kit/buttons/IconButton";
import { ceDate } from "../../kit/career/texts";
import { CE_KIND_LABEL } from "../../kit/career/vocabulary";
import { WordedHint } from "../changes/WordedHint";
import { isResume } from "../kinds";
import { DocumentName } from "../viewer/DocumentName";
import type { PdfDownload } from "../viewer/use-pdf-download";
import { CeStageIcon } from "./icons";
import { SaveMenu } from "./SaveMenu";
import "./stage.css";
import { useFullScreen } from "./use-full-screen";
import { useZoom } from "./use-zoom";
import { CE_STAGE_PAGE } from "./zoom";

/** The host's side panel, where it can be made wider. */
export interface PanelProps {
  /**
   * Only meaningful with onResizePanel; without that handler the button for the width is not
   * drawn.
   */
  panelWide?: boolean | undefined;
  onResizePanel?: (() => void) | undefined;
}

interface Props extends PanelProps, PdfDownload {
  del: Deliverable;
  preview: ReactNode;
  faces?: ReactNode;
  /** Takes the place of the buttons that lead to the document's job. */
  jobTools?: RefCallback<HTMLElement>;
  onClose: () => void;
  /**
   * Without this handler the Edit button stays visible but disabled. The same holds for
   * onTemplates and the Templates button.
   */
  onEdit?: (() => void) | undefined;
  onTemplates?: (() => void) | undefined;
}

/**
 * Partial, because a kind without an entry falls back to the button's ordinary title.
 */
type Reasons = Partial<Record<DeliverableKind, string>>;

const WHY_NO_EDIT: Reasons = {
  tailored_resume: "A tailored resume is kept as it was sent. Edit the resume it was made from, then tailor again.",
};

const WHY_NO_DESIGNS: Reasons = {
  tailored_resume:
    "A tailored resume keeps the design it was tailored in. Change the design on the resume it came from.",
  ats_resume: "The ATS resume keeps one plain column, so application systems read it correctly",
};

/**
 * The title is chosen by the document's kind and the disabled state by the handler. A caller that
 * withholds a handler for a kind with a reason listed above thus gets a button that explains
 * itself.
 */
function ResumeTools({ del, onEdit, onTemplates }: Props) {
  return (
    <>
      <Button
        variant="ghost"
        small
        icon="pencil"
        title={WHY_NO_EDIT[del.kind] ?? "Change the text"}
        disabled={!onEdit}
        onClick={onEdit}
      >
        Edit
      </Button>
      <Button
        variant="ghost"
        small
        icon="grid"
        title={WHY_NO_DESIGNS[del.kind] ?? "Try other designs"}
        disabled={!onTemplates}
        onClick={onTemplates}
      >
        Templates
      </Button>
    </>
  );
}

function PanelButton({ panelWide = false, onResizePanel }: PanelProps) {
  if (!onResizePanel) return null;
  return (
    <IconButton
      label={panelWide ? "Make the viewer narrower" : "Make the viewer wider"}
      title={panelWide ? "Narrower" : "Wider"}
      aria-pressed={panelWide}
      onClick={onResizePanel}
    >
      {panelWide ? <CeStageIcon.narrower /> : <CeStageIcon.wider />}
    </IconButton>
  );
}

/** The dark frame in which one document is read: fitted or zoomed, in the page or on the whole screen. */
export function CeDocStage(props: Props) {
  // The props are also passed on whole to ResumeTools and PanelButton, which pick out what they
  // need.
  const { del, preview, faces, jobTools, pdf, downloadPdf, onClose } = props;
  const stage = useRef<HTMLElement>(null);
  // This element scrolls and stays the width of its surroundings, which makes it the one to
  // measure; the page inside it changes size with the zoom.
  const view = useRef<HTMLElement>(null);
  // Until a step is chosen the button between minus and plus reads "Fit". In a view 828 px wide
  // the fit is (828 - 48) / 780 = 1; one step in chooses 1.1 and the button reads "110%". Pressing
  // it returns to the fit.
  const { zoom, isFitted, zoomIn, zoomOut, fit } = useZoom(view);
  // The whole stage goes full screen, not just the view, so the toolbar and the status line stay
  // within reach.
  const { isFull, toggleFull } = useFullScreen(stage);
  const fullLabel = isFull ? "Leave full screen" : "Full screen";
  // Stands in the footer whenever the PDF download has no text of its own to show.
  const hint = isResume(del) ? "Edit, try other designs, or save a copy." : "Preview the PDF, zoom in, or save a copy.";

  return (
    <section ref={stage} className="ce-stage" aria-label={`${CE_KIND_LABEL[del.kind]} viewer`}>
      <header className="ce-stage-head">
        <div>
          <DocumentName del={del} />
        </div>
        <IconButton label="Close the viewer" title="Close" icon="x" onClick={onClose} />
      </header>
      <div className="ce-stage-tools" role="toolbar" aria-label="Document tools">
        <div ref={jobTools} className="ce-doc-job" />
        {isResume(del) && <ResumeTools {...props} />}
        <SaveMenu del={del} pdf={pdf} downloadPdf={downloadPdf} />
        <div className="ce-stage-sizes">
          <fieldset className="ce-stage-zoom" aria-label="Zoom">
            <IconButton label="Zoom out" icon="minus" onClick={zoomOut} />
            <Button variant="ghost" small className="num" title="Fit the width" onClick={fit}>
              {isFitted ? "Fit" : `${Math.round(zoom * 100)}%`}
            </Button>
            <IconButton label="Zoom in" icon="plus" onClick={zoomIn} />
          </fieldset>
          <PanelButton {...props} />
          <IconButton label={fullLabel} title={fullLabel} onClick={toggleFull}>
            {isFull ? <CeStageIcon.unfull /> : <CeStageIcon.full />}
          </IconButton>
        </div>
        <WordedHint del={del} />
      </div>
      <div className="ce-stage-floor">
        {faces}
        {/* biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard scrolls it */}
        <section ref={view} className="ce-stage-view" aria-label="Document preview" tabIndex={0}>
          <div className="ce-stage-page" style={{ "--width": `${CE_STAGE_PAGE}px`, "--zoom": zoom }}>
            {preview}
          </div>
        </section>
      </div>
      <footer className="ce-stage-foot">
        <span role="status" className={classNames(pdf.error && "wrong")}>
          {pdf.text || hint}
        </span>
        <span translate="no">{ceDate(del.created_at)}</span>
      </footer>
    </section>
  );
}
