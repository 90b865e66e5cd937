/*
 * Lays a full-screen dialog over the app, in which one résumé is edited and previewed.
 * `useEditing` holds the document and its history; the form, the design picker and the preview
 * hand their changes to it, and the new document comes back to them as props. A click in the
 * preview takes the other way, through `locate`, to the field in the form. In draft mode the undo
 * steps belong to the host, and closing asks nothing.
 */
import { useEffect, useId, useMemo, useRef, useState } from "react";
import { createPortal } from "react-dom";
import type { ResumeDeliverable } from "../../../core/contract/deliverable";
import type { TemplateSpec } from "../../../core/contract/design";
import type { PagePart } from "../../../core/resume/doc-path";
import { classNames } from "../../common/class-names";
import { matches } from "../../common/media";
import { publish, useFetched } from "../../common/surface";
import { Notice } from "../../kit/notice/Notice";
import { backdropHold } from "../../kit/players/hold-backdrop";
import { TabPanel, Tabs } from "../../kit/tabs/Tabs";
import { useWorkspaceMount } from "../../kit/viewer/use-workspace-mount";
import { PANELS_ARE_SHEETS, type WorkspacePanel, ZmWorkspacePanels } from "../../templates/panels/ZmWorkspacePanels";
import { ContentTab } from "./ContentTab";
import { isAts, withDesign } from "./changes";
import { DesignTab } from "./DesignTab";
import { EditorBar } from "./EditorBar";
import { HeaderFooterTab } from "./HeaderFooterTab";
import { PreviewPane } from "./PreviewPane";
import type { CeDocEditorProps, EditorTab } from "./props";
import { EditorQuestion, type Question, RivalQuestion } from "./questions";
import { type FocusRequest, focusRequestOf } from "./sections/field-keys";
import { TemplateSide } from "./TemplateSide";
import { giveUp, useEditing } from "./use-editing";
import { useEditorKeys } from "./use-editor-keys";
import "./editor.css";

/**
 * `as const` keeps the ids as literals, so they fit `EditorTab`. Each needs a `TabPanel` of the
 * same id below.
 */
const TABS = [
  { id: "content", label: "Content" },
  { id: "design", label: "Design" },
  { id: "hf", label: "Header & footer" },
] as const;

/** The full-screen editor of one résumé: its form on one side, its pages on the other. */
export function CeDocEditor(props: CeDocEditorProps) {
  const { del, mediaPlayer, portalTarget } = props;
  const workspace = useWorkspaceMount();
  // A target that has left the document would swallow the dialog unseen, so it counts only while
  // connected.
  const inMedia = portalTarget?.isConnected ? portalTarget : workspace;
  const mount = mediaPlayer ? inMedia : document.body;
  // In the media player there may be no place to mount yet; the editor then shows nothing until a
  // later render finds one.
  if (!mount) return null;
  // The key gives another résumé a fresh `Editor`. Without it the tab, the panel and an open
  // question of the last one would stay.
  return createPortal(<Editor key={del.id} host={props} mount={mount} />, mount);
}

/** None for a built résumé, which has no upload of its own: without an id, that of the résumé in work would show. */
function uploadOf({ content: { sourceId, resumeUid, adopted } }: ResumeDeliverable): string | null | undefined {
  // A `sourceId` wins. Without it, an adopted résumé or one with no `resumeUid` gives null, the
  // rest undefined, and the two must stay apart.
  return sourceId ?? (adopted || !resumeUid ? null : undefined);
}

function Editor({ host, mount }: { host: CeDocEditorProps; mount: Element }) {
  const { del, draftMode, mediaPlayer, openTemplatePicker = false } = host;
  const { editing, state } = useEditing(host);
  const { doc, dirty, edited, history } = state;
  const isDesigned = !isAts(doc);
  // Prefix for the ids of both side panels and name of the tab group, so two editors on one page
  // do not clash.
  const id = useId();
  const overlay = useRef<HTMLDivElement>(null);
  const [tab, setTab] = useState<EditorTab>(host.initialTab ?? "content");
  // Whoever opens it on a phone came for the text; the designs are one tap away.
  const [panel, setPanel] = useState<WorkspacePanel>(() => (matches(PANELS_ARE_SHEETS) ? "right" : null));
  // Counted by the preview and shown by the bar.
  const [pages, setPages] = useState(0);
  const [focus, setFocus] = useState<FocusRequest | null>(null);
  const [question, setQuestion] = useState<Question | null>(null);
  const [isPicking, setPicking] = useState(false);
  // Fetched once somebody wants to pick. Until it has arrived the value is empty and no dialog is
  // drawn.
  const CeTemplateDialog = useFetched("CeTemplateDialog", isPicking);
  // Keeps the same array from render to render while the change log is the same.
  const changed = useMemo(() => del.change_log.map((change) => change.new), [del.change_log]);

  useEffect(() => {
    // A document in the ATS form has no designs to pick, so the request does not open the dialog
    // there, though the tab still changes. When the host takes its request back, this closes the
    // dialog.
    setPicking(openTemplatePicker && isDesigned);
    if (openTemplatePicker) setTab("design");
  }, [openTemplatePicker, isDesigned]);

  // The moving backdrop lies hidden beneath, and would only compete with the keys.
  useEffect(() => {
    const hold = backdropHold();
    hold(true);
    // Without the release the backdrop would stay held after the editor is gone.
    return () => hold(false);
  }, []);

  // Builds the way out and runs nothing yet, so it can wait behind a question. The words are given
  // up first, because they would otherwise outlive the editor and come back at the next opening.
  const leave = (go: (() => void) | undefined) => () => {
    giveUp(editing);
    go?.();
  };
  // A draft closes at once even with changes, for its host already has them.
  const close = () => (dirty && !draftMode ? setQuestion({ about: "close", go: leave(host.onClose) }) : host.onClose());
  const back = leave(host.onPickTemplate);
  // Goes by `edited` where closing goes by `dirty`, so one may ask while the other does not.
  const pickAnother = () => (edited ? setQuestion({ about: "templates", go: back }) : back());
  // Saving and settling a rival both end here; on null the host hears nothing.
  const handOver = (saved: ResumeDeliverable | null) => saved && host.onSaved?.(saved);

  // One shape for two histories, so the bar and the keys need not know whose steps they take. A
  // host that gives no count has 0, and with it nothing to undo.
  const steps = draftMode
    ? { back: host.undoCount ?? 0, on: host.redoCount ?? 0, undo: host.onUndo, redo: host.onRedo }
    : { back: history.past.length, on: history.future.length, undo: editing.undo, redo: editing.redo };
  // Covered only while the dialog is really on show, not while it is still being fetched: until
  // then the keys belong to the editor.
  useEditorKeys(overlay, {
    isCovered: Boolean(isPicking && CeTemplateDialog),
    holdsFocus: !mediaPlayer,
    close,
    // A count of 0 ends it here, and a host without a handler is passed over.
    undo: () => steps.back && steps.undo?.(),
    redo: () => steps.on && steps.redo?.(),
  });

  // The tab and the panel have to change along with the focus, or the field would lie hidden. The
  // document is read at the time of the call, since the part is looked up by its place in it:
  // section 1, item "0", line "0" is the first line of that item.
  function locate(part: PagePart) {
    setTab("content");
    setPanel("right");
    setFocus(focusRequestOf(editing.get().doc, part));
  }

  // Works on the document that `change` passes in, not on the one of this render. A pick from the
  // side list brings no `original`.
  const wear = (spec: TemplateSpec, original?: TemplateSpec | null) =>
    editing.change((worn) => withDesign(worn, spec, original));

  // The host must hear of it: while its `openTemplatePicker` stays true the effect above has no
  // reason to run again, so the host could not open the dialog a second time.
  function closePicker() {
    setPicking(false);
    host.onTemplatePickerClose?.();
  }

  // Spread over the tab bar and its panels, which keeps their group and selection the same.
  const tabs = { group: id, selected: tab };
  return (
    <>
      <div
        ref={overlay}
        className={classNames("de-overlay", mediaPlayer && "de-in-media")}
        role="dialog"
        aria-modal="true"
        aria-label={`Edit ${del.title}`}
        data-zmv-surface="resume-editor"
        tabIndex={-1}
      >
        <EditorBar
          {...{ host, editing, state, pages, steps }}
          onSave={() => editing.save().then(handOver)}
          onClose={close}
        />
        <div className="de-news">
          <Notice>{state.error || host.externalError}</Notice>
          <Notice kind="info">{state.remark}</Notice>
        </div>
        <div className="de-body" data-mobile-panel={panel ?? "none"}>
          {isDesigned && (
            <TemplateSide
              id={`${id}left`}
              doc={doc}
              isOpen={panel === "left"}
              onBrowse={() => setPicking(true)}
              onPick={(design) => {
                wear(design);
                // On a phone the list lies over the pages as a sheet; closing it shows the design
                // just chosen.
                setPanel(null);
              }}
            />
          )}
          <div className="de-side" id={`${id}right`}>
            <div className="de-tabs">
              <Tabs {...tabs} label="What to edit" tabs={TABS} onSelect={setTab} />
            </div>
            <TabPanel {...tabs} tab="content">
              <ContentTab
                doc={doc}
                focus={focus}
                onChange={editing.change}
                onAsk={draftMode ? undefined : setQuestion}
                onRewrite={draftMode ? host.onRewriteSection : undefined}
                rewriting={host.rewritingSection}
              />
            </TabPanel>
            <TabPanel {...tabs} tab="design">
              <DesignTab doc={doc} editing={editing} onBrowse={() => setPicking(true)} />
            </TabPanel>
            <TabPanel {...tabs} tab="hf">
              <HeaderFooterTab doc={doc} onChange={editing.change} />
            </TabPanel>
          </div>
          <PreviewPane
            {...{ del, doc, changed }}
            willWear={isDesigned && Boolean(host.initialTemplate)}
            onPickAnother={host.onPickTemplate && pickAnother}
            onPages={setPages}
            onLocate={locate}
            onUpdate={editing.updateAt}
            onSummon={() => setPanel(null)}
          />
          <ZmWorkspacePanels
            {...{ panel, setPanel }}
            leftId={`${id}left`}
            rightId={`${id}right`}
            hasLeft={isDesigned}
          />
        </div>
      </div>
      {question && <EditorQuestion question={question} mount={mount} onClose={() => setQuestion(null)} />}
      {state.rival && <RivalQuestion mount={mount} onChoose={(choice) => editing.settle(choice).then(handOver)} />}
      {isPicking && CeTemplateDialog && (
        <CeTemplateDialog
          doc={doc}
          docId={del.id}
          sourceId={uploadOf(del)}
          title={del.title}
          changed={changed}
          portalTarget={mediaPlayer ? mount : undefined}
          onDownloadPdf={draftMode ? host.onDownloadPdf : undefined}
          onClose={closePicker}
          onApply={wear}
          onEdit={(spec, original) => {
            // Unlike `onApply`, which leaves the dialog open, this puts the design on and goes
            // straight to the text.
            wear(spec, original);
            closePicker();
            setTab("content");
          }}
        />
      )}
    </>
  );
}

/**
 * Adds the editor to the shared `Surface` type, so that its name and props are checked where it is
 * used.
 */
declare module "../../common/surface" {
  interface Surface {
    CeDocEditor: typeof CeDocEditor;
  }
}
// Runs on import: loading the module is what makes the editor available.
publish({ CeDocEditor });
