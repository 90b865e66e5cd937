import { type ReactNode, useState } from "react";
import type { Deliverable, ResumeDeliverable } from "../../../core/contract/deliverable";
import type { TemplateSpec } from "../../../core/contract/design";
import { useFetched } from "../../common/surface";
import { ceChangedLines } from "../changes/marking";
import { saveDocument } from "../save-document";
import { leaveFullScreen } from "../stage/use-full-screen";
import { useMediaWorkspace } from "./use-media-workspace";

/** The editor may be opened with a design that was just picked. */
type Tool = { name: "designs" } | { name: "editor"; picked?: { spec: TemplateSpec; original: TemplateSpec | null } };

interface ResumeTools {
  /** Missing where the kind of résumé does not allow it. */
  onEdit: (() => void) | undefined;
  onTemplates: (() => void) | undefined;
  openTool: ReactNode;
}

/** A design touches no word, so it is put on whatever another tab has saved meanwhile. */
async function savedInDesign(
  { id, content: { doc }, revision }: ResumeDeliverable,
  template: TemplateSpec,
  original: TemplateSpec | null,
): Promise<ResumeDeliverable> {
  const templateOriginal = doc.templateOriginal ?? (original && { ...original, source: "original" as const });
  const { isSaved, deliverable } = await saveDocument(id, { ...doc, template, templateOriginal }, revision);
  return isSaved ? deliverable : savedInDesign(deliverable, template, original);
}

/** The editor and the choice of designs for one résumé, one at a time. From the stage they open on the large surface. */
export function useResumeTools(
  del: ResumeDeliverable,
  onStage: boolean,
  onUpdated: (del: Deliverable) => void,
): ResumeTools {
  const { doc, sourceId } = del.content;
  const isEditable = del.kind !== "tailored_resume";
  const takesDesigns = del.kind === "recruiter_resume";
  const [tool, setTool] = useState<Tool | null>(null);
  const workspace = useMediaWorkspace(onStage && isEditable, () => setTool(null));
  const CeDocEditor = useFetched("CeDocEditor", tool?.name === "editor");
  const CeTemplateDialog = useFetched("CeTemplateDialog", tool?.name === "designs");

  function open(wanted: Tool) {
    // On the whole screen nothing but the stage is seen.
    leaveFullScreen();
    if (onStage) workspace.enter(del.title || "Resume editor and templates");
    setTool(wanted);
  }

  function close() {
    setTool(null);
    workspace.leave();
  }

  const hosted = { mediaPlayer: workspace.mount !== null, portalTarget: workspace.mount, onClose: close };
  const designs = tool?.name === "designs" && CeTemplateDialog && (
    <CeTemplateDialog
      {...hosted}
      doc={doc}
      previewId={del.id}
      sourceId={sourceId}
      title={del.title}
      changed={ceChangedLines(del)}
      onApply={async (spec, original) => onUpdated(await savedInDesign(del, spec, original))}
      onEdit={(spec, original) => setTool({ name: "editor", picked: { spec, original } })}
    />
  );
  const editor = tool?.name === "editor" && CeDocEditor && (
    <CeDocEditor
      {...hosted}
      del={del}
      onSaved={onUpdated}
      {...(tool.picked && { initialTemplate: tool.picked, onPickTemplate: () => setTool({ name: "designs" }) })}
    />
  );
  return {
    onEdit: isEditable ? () => open({ name: "editor" }) : undefined,
    onTemplates: takesDesigns ? () => open({ name: "designs" }) : undefined,
    openTool: designs || editor,
  };
}
