/*
 * Shows the résumé as pages, alone or against the uploaded original, and lays the fetched writing
 * assistant over them. Two choices decide what is drawn: the version, offered when there is a
 * source, and for an ATS résumé the view, which is either text to work on or the exact PDF. The
 * same pages element goes straight onto the stage or into DeCompare. The assistant and its tip
 * appear only over the new version, and not over the exact PDF, where there are no lines to work
 * on.
 */
import { useId, useRef, useState } from "react";
import type { ResumeDeliverable } from "../../../core/contract/deliverable";
import type { ResumeDoc } from "../../../core/contract/resume";
import { DE_ATS_PAGE } from "../../../core/pages/ats-page";
import { rtTemplateOf } from "../../../core/pages/worn-design";
import type { PagePart } from "../../../core/resume/doc-path";
import { ceApi } from "../../access/ce-api";
import { isTouchScreen } from "../../common/media";
import { useFetched } from "../../common/surface";
import { Button } from "../../kit/buttons/Button";
import { Tabs } from "../../kit/tabs/Tabs";
import { CeTemplatePages } from "../../templates/frame/CeTemplatePages";
import { CeResumePreview } from "../../templates/pdf/CeResumePreview";
import { isAts } from "./changes";
import { DeCompare, type Original } from "./DeCompare";

interface Props {
  del: ResumeDeliverable;
  doc: ResumeDoc;
  /** Reworded lines to tint. */
  changed: readonly string[];
  /** The design was picked before editing and is saved with the résumé. */
  willWear: boolean;
  onPickAnother?: () => void;
  onPages: (count: number) => void;
  onLocate: (part: PagePart) => void;
  onUpdate: (path: string, value: unknown) => unknown;
  onSummon: () => void;
}

/** The résumé as it will be read, with the writing assistant over its pages. */
export function PreviewPane({ del, doc, changed, willWear, onPickAnother, onPages, ...assist }: Props) {
  // Names the stage that the tabs control. The suffixes v and a keep the two groups of tabs apart.
  const id = useId();
  const frame = useRef<HTMLDivElement>(null);
  // Empty until it has been fetched; the pages are drawn meanwhile and do not wait for it.
  const ZmAssist = useFetched("ZmAssist");
  const [version, setVersion] = useState<"new" | "compare">("new");
  const [atsView, setAtsView] = useState<"text" | "pdf">("text");
  const [original, setOriginal] = useState<Original | null>(null);
  // A ref and not state, since it draws nothing and must hold at once: a second switch to the
  // comparison, even before the answer, finds it set and sends no other request.
  const asked = useRef(false);
  const { sourceId } = del.content;
  const ats = isAts(doc);
  // The chosen view outlives a switch to the comparison, where its tabs are hidden. Somebody who
  // was looking at the exact PDF therefore compares that PDF with the original.
  const isExact = ats && atsView === "pdf";

  // The first switch to the comparison fetches the original, so nobody who stays with the new
  // version pays for it. A failed request is turned into an original without pages, which ends the
  // loading line and brings up the notice in DeCompare. The tabs that call this are drawn only
  // with a sourceId.
  function show(next: typeof version) {
    setVersion(next);
    if (next !== "compare" || asked.current) return;
    asked.current = true;
    ceApi("ce_source_get", { sourceId }).then(
      ({ source }) => setOriginal(source),
      () => setOriginal({ pageUrls: [] }),
    );
  }

  const versions = [
    { id: "new", label: "New version", controls: id },
    { id: "compare", label: "Compare with original", controls: id },
  ] as const;
  const atsViews = [
    { id: "text", label: "Work on the text", controls: id },
    { id: "pdf", label: "Exact PDF", controls: id },
  ] as const;

  // For an ATS résumé the page count comes from the exact PDF alone, as the text view passes no
  // onPages.
  const pages = isExact ? (
    <CeResumePreview doc={doc} onPages={onPages} />
  ) : (
    <CeTemplatePages
      {...{ doc, changed }}
      template={ats ? DE_ATS_PAGE : undefined}
      // An ATS résumé's file is written by another hand, and may break elsewhere.
      onPages={ats ? undefined : onPages}
      onLocate={assist.onLocate}
      assist={version === "new"}
      frameRef={frame}
    />
  );

  return (
    // biome-ignore lint/a11y/noNoninteractiveTabindex: the pages scroll by keyboard
    <section className="de-main" aria-label="Resume preview" tabIndex={0}>
      {willWear && (
        <div className="de-tplnote">
          <p>
            <b>{rtTemplateOf(doc).name}</b> will be saved as the template of this resume when you save.
          </p>
          {onPickAnother && (
            <Button small onClick={onPickAnother}>
              Select another template
            </Button>
          )}
        </div>
      )}
      <div className="de-pvtabs">
        {sourceId && <Tabs group={`${id}v`} label="Version" tabs={versions} selected={version} onSelect={show} />}
        {ats && version === "new" && (
          <Tabs group={`${id}a`} label="View" tabs={atsViews} selected={atsView} onSelect={setAtsView} />
        )}
      </div>
      {version === "new" && !isExact && <Tip ats={ats} />}
      <div className="de-stage" id={id}>
        {version === "compare" ? <DeCompare original={original}>{pages}</DeCompare> : pages}
        {version === "new" && !isExact && ZmAssist && <ZmAssist {...{ doc, del }} {...assist} frameRef={frame} />}
      </div>
    </section>
  );
}

/**
 * The wording follows the device, because a touch screen has neither resting nor right-clicking.
 */
function Tip({ ats }: { ats: boolean }) {
  return (
    <p className="de-tip">
      {isTouchScreen() ? (
        <span>Tap a line to jump to its text. Hold it to rewrite it or to mark several at once.</span>
      ) : (
        <>
          Click a line to jump to its text. Rest on it to rewrite it, select words to replace them, <kbd>Ctrl</kbd>
          +click or right-click to mark several at once. <kbd>Ctrl</kbd>+<kbd translate="no">Z</kbd> undoes.{" "}
          <kbd translate="no">Alt</kbd>+<kbd translate="no">Enter</kbd> in a field opens the tools for its line.
        </>
      )}{" "}
      {ats && <span>Exact PDF shows the file as application systems will read it.</span>}
    </p>
  );
}
