/*
 * Shows the template workspace as a modal dialog in a portal and holds the state its parts share:
 * the leading view, the notice, the open question and the page count. The design choice lives in
 * one hook and is handed to the gallery, the stage, the customise panel and the top bar, so a
 * change in one shows in the others. Saving, editing and deleting go through the actions hook,
 * which reports back through the notice. Leaving with an unsaved choice, deleting and the hint
 * about editing pass through a question that is drawn inside the dialog's own root.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { createPortal } from "react-dom";
import type { TemplateSpec } from "../../../core/contract/design";
import { classNames } from "../../common/class-names";
import { cycleFocus, rememberFocus } from "../../common/focus";
import { addLayer } from "../../common/layers";
import { base36Id } from "../../common/random";
import { publish } from "../../common/surface";
import { focusableIn } from "../../kit/focusable";
import { Tabs } from "../../kit/tabs/Tabs";
import { useWorkspaceMount } from "../../kit/viewer/use-workspace-mount";
import { type WorkspacePanel, ZmWorkspacePanels } from "../panels/ZmWorkspacePanels";
import { CustomisePanel } from "./CustomisePanel";
import RTD_CSS from "./dialog.css?inline";
import { Gallery } from "./Gallery";
import type { CeTemplateDialogProps } from "./props";
import { DeleteQuestion, EditHint, LeaveQuestion } from "./Questions";
import { Stage } from "./Stage";
import { StatusLine } from "./StatusLine";
import { TopBar } from "./TopBar";
import { useDesignChoice } from "./use-design-choice";
import { type DialogNotice, useDialogActions } from "./use-dialog-actions";
import { useEditHint } from "./use-edit-hint";

/** Which column leads where there is no room for all three. */
type View = "browse" | "preview" | "tune";
/**
 * One question at a time. Only deleting carries a design, because the card that was clicked need
 * not be the design on show.
 */
type Question = { about: "leaving" | "editing" } | { about: "deleting"; design: TemplateSpec };

/**
 * The preview is the middle column and no side panel, so it maps to null; viewOfPanel is the way
 * back, and closing a side panel leads to the preview.
 */
const PANEL_OF_VIEW = { browse: "left", preview: null, tune: "right" } as const;
const viewOfPanel = (panel: WorkspacePanel): View =>
  panel ? ({ left: "browse", right: "tune" } as const)[panel] : "preview";

/** The workspace in which a recruiter résumé gets its design: gallery, pages and customise panel side by side. */
export function CeTemplateDialog(props: CeTemplateDialogProps) {
  const { doc, title, changed, sourceId, onEdit, onClose, portalTarget, mediaPlayer } = props;
  const mount = useWorkspaceMount();
  // An explicit target wins. With a media player the mount may not be there yet; the dialog then
  // draws nothing until it is.
  const target = portalTarget ?? (mediaPlayer ? mount : document.body);
  // State and not a ref: the key handling and the questions need a new render once the element
  // exists.
  const [root, setRoot] = useState<HTMLElement | null>(null);
  const [panelId] = useState(() => `rtd-panel-${base36Id(6)}`);
  const [leftId, rightId] = [`${panelId}-left`, `${panelId}-right`];
  const [view, setView] = useState<View>("browse");
  const [notice, setNotice] = useState<DialogNotice | null>(null);
  const [question, setQuestion] = useState<Question | null>(null);
  const [pages, setPages] = useState(1);

  // A newly picked design makes the old notice stale and brings the preview to the front.
  const choice = useDesignChoice(doc, () => {
    setNotice(null);
    setView("preview");
  });
  const actions = useDialogActions(props, choice, setNotice);
  const isIdle = !actions.running.length;
  // Asks only when a choice is unsaved and no action is running; otherwise the dialog closes at
  // once.
  const askToClose = () => (choice.wantsSaving && isIdle ? setQuestion({ about: "leaving" }) : onClose());
  const askToDelete = (design: TemplateSpec) => setQuestion({ about: "deleting", design });
  const dismiss = () => setQuestion(null);
  // The question goes first and the act follows, so an act that closes the dialog or sets a notice
  // does not run with the question still up.
  const answered = (act: () => void) => () => {
    dismiss();
    act();
  };
  // The hint never replaces a question that is already open.
  useEditHint(Boolean(onEdit), () => setQuestion((open) => open ?? { about: "editing" }));
  // While a question is open, Escape takes back the question and leaves the dialog standing.
  useModalKeys(root, question ? dismiss : askToClose);

  // Stands after all hooks, as their order must be the same in a render without a target.
  if (!target) return null;
  const asking = { portalTarget: root, onClose: dismiss };
  const views = [
    { id: "browse", label: "Templates", controls: leftId },
    { id: "preview", label: "Preview", controls: panelId },
    { id: "tune", label: "Customize", controls: rightId },
  ] as const;
  return createPortal(
    <div
      ref={setRoot}
      className={classNames("rtd", target !== document.body && "rtd-in-media")}
      role="dialog"
      aria-modal="true"
      aria-label="Resume templates"
      data-zmv-surface="resume-templates"
      tabIndex={-1}
    >
      <style>{RTD_CSS}</style>
      <div className="rtd-top">
        <TopBar
          choice={choice}
          actions={actions}
          canEdit={Boolean(onEdit)}
          onDelete={askToDelete}
          onClose={askToClose}
        />
        <StatusLine notice={notice} choice={choice} pages={pages} />
        <div className="rtd-tabs">
          <Tabs group={panelId} label="View" tabs={views} selected={view} onSelect={setView} />
        </div>
      </div>
      <div id={panelId} className="rtd-body" data-view={view} data-mobile-panel={PANEL_OF_VIEW[view] ?? "none"}>
        <Gallery id={leftId} doc={doc} choice={choice} onDelete={askToDelete} />
        <Stage
          {...{ doc, title, changed, sourceId, pages }}
          design={choice.shown}
          onPages={setPages}
          onFailure={(text) => setNotice({ text, isError: true })}
        />
        <CustomisePanel id={rightId} {...{ doc, pages, choice }} />
        <ZmWorkspacePanels
          {...{ leftId, rightId }}
          panel={PANEL_OF_VIEW[view]}
          setPanel={(panel) => setView(viewOfPanel(panel))}
          rightLabel="Customize"
        />
      </div>
      {question?.about === "leaving" && (
        <LeaveQuestion {...asking} choice={choice} onKeep={answered(onClose)} onYes={answered(actions.apply)} />
      )}
      {question?.about === "editing" && <EditHint {...asking} choice={choice} onYes={answered(actions.edit)} />}
      {question?.about === "deleting" && (
        <DeleteQuestion {...asking} design={question.design} onYes={answered(() => actions.remove(question.design))} />
      )}
    </div>,
    target,
  );
}

/** The focus comes into the dialog, stays in it and goes back at its end. */
function useModalKeys(root: HTMLElement | null, onEscape: () => void): void {
  // Before any effect: on a phone the gallery takes the focus at once.
  const [restoreFocus] = useState(rememberFocus);
  // Always calls the latest onEscape without being a dependency, so the listeners stay in place
  // when a question opens or closes.
  const escaped = useEffectEvent(onEscape);

  useEffect(() => {
    if (!root) return;
    // A part that already took the focus keeps it; otherwise the root gets it, which its tabIndex
    // of -1 allows.
    if (!root.contains(document.activeElement)) root.focus({ preventScroll: true });
    // A button that goes away leaves the focus on the body. What stands above the dialog keeps its own keys.
    const isOurs = ({ target }: Event) => target instanceof Node && (root.contains(target) || target.contains(root));
    // On its way down: the media viewer around the dialog would close on it, and an unsaved design go unasked.
    const takeEscape = (event: KeyboardEvent) => {
      if (event.key !== "Escape" || !isOurs(event)) return;
      event.stopPropagation();
      escaped();
    };
    // Listens on the window in the bubbling phase, so a control inside can handle Tab itself and
    // prevent the default first.
    const keepTab = (event: KeyboardEvent) => {
      if (event.key === "Tab" && !event.defaultPrevented && isOurs(event)) cycleFocus(event, focusableIn(root));
    };
    const removeLayer = addLayer(root, () => escaped());
    document.addEventListener("keydown", takeEscape, true);
    window.addEventListener("keydown", keepTab);
    // Undoes the setup; the capture flag must match the one used in adding, or the Escape listener
    // would remain. The focus goes back last, when nothing here can react to it.
    return () => {
      removeLayer();
      document.removeEventListener("keydown", takeEscape, true);
      window.removeEventListener("keydown", keepTab);
      restoreFocus();
    };
  }, [root, restoreFocus]);
}

declare module "../../common/surface" {
  interface Surface {
    CeTemplateDialog: typeof CeTemplateDialog;
    RTD_CSS: string;
  }
}
publish({ CeTemplateDialog, RTD_CSS });
