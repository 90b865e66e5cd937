import type { TemplateSpec } from "../../../core/contract/design";
import type { ResumeDoc } from "../../../core/contract/resume";

interface DialogPdfRequest {
  kind: "recruiter_resume";
  title: string | undefined;
  doc: ResumeDoc;
  template: TemplateSpec;
}

interface DialogPdfResult {
  pages?: number | undefined;
  /** The browser's print dialog stood in for the PDF service. */
  printed?: boolean | undefined;
  downloaded?: boolean | undefined;
}

export interface CeTemplateDialogProps {
  doc: ResumeDoc;
  /** The saved document: its PDF is printed from what is stored. */
  previewId?: string | undefined;
  /** In its place, the document in the editor: its PDF is printed from `doc`, unsaved edits included. */
  docId?: string | undefined;
  /** The uploaded file to compare with: null for none, undefined for that of the résumé in work. */
  sourceId?: string | null | undefined;
  title?: string | undefined;
  /** Saves the design with the résumé. `original` is the design read from the upload, to be kept on offer. */
  onApply: (spec: TemplateSpec, original: TemplateSpec | null) => unknown;
  /** Opens the résumé's text in that design, and closes the dialog. */
  onEdit?: ((spec: TemplateSpec, original: TemplateSpec | null) => void) | undefined;
  onClose: () => void;
  /** Reworded lines to tint. */
  changed?: readonly string[] | undefined;
  portalTarget?: Element | null | undefined;
  /** Stand in the media viewer's workspace. */
  mediaPlayer?: boolean | undefined;
  /** Makes the PDF in the dialog's place. */
  onDownloadPdf?: ((request: DialogPdfRequest) => Promise<DialogPdfResult | undefined>) | undefined;
}
