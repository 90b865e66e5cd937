import type { ResumeDeliverable, ResumeKind } from "../../../core/contract/deliverable";
import type { TemplateSpec } from "../../../core/contract/design";
import type { ResumeDoc } from "../../../core/contract/resume";

export type EditorTab = "content" | "design" | "hf";

interface DraftPdfRequest {
  kind: ResumeKind;
  language?: string;
  title?: string;
  doc: ResumeDoc;
  template: TemplateSpec | null;
}

/** A draft belongs to its host: every change goes there at once, and so do undo and saving. */
interface DraftProps {
  draftMode?: boolean;
  /** After every change, and once on opening. */
  onDraftChange?: (draft: ResumeDeliverable) => void;
  onDownloadPdf?: (request: DraftPdfRequest) => Promise<{ pages?: number; printed?: boolean } | undefined>;
  undoCount?: number;
  redoCount?: number;
  onUndo?: () => void;
  onRedo?: () => void;
  onRestoreOriginal?: () => void;
  restoreOriginalAvailable?: boolean;
  onRequestSave?: () => void;
  onApproveSave?: () => void;
  approvalRequested?: boolean;
  onRewriteSection?: (index: number) => void;
  /** The position of the section whose rewrite is running. */
  rewritingSection?: number;
  /** Shown when the editor has no error of its own. */
  externalError?: string;
}

export interface CeDocEditorProps extends DraftProps {
  del: ResumeDeliverable;
  onClose: () => void;
  onSaved?: (saved: ResumeDeliverable) => void;
  /** A design picked before editing: it is worn at once and saved with the first save. */
  initialTemplate?: { spec: TemplateSpec; original?: TemplateSpec | null } | null;
  /** Goes back to the host's choice of designs. */
  onPickTemplate?: () => void;
  initialTab?: EditorTab;
  openTemplatePicker?: boolean;
  onTemplatePickerClose?: () => void;
  /** The editor lives in the media viewer's workspace: in `portalTarget`, else in the viewer's own mount. */
  mediaPlayer?: boolean;
  portalTarget?: Element | null;
}
