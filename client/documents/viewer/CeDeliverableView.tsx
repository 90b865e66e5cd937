import { useMemo, useState } from "react";
import { createPortal } from "react-dom";
import type { Deliverable, ResumeDeliverable } from "../../../core/contract/deliverable";
import type { EvidenceCard } from "../../../core/contract/workspace";
import { useMovingHome } from "../../common/use-moving-home";
import { ceLetterText } from "../../kit/career/texts";
import { CeTemplatePages } from "../../templates/frame/CeTemplatePages";
import { CeResumePreview } from "../../templates/pdf/CeResumePreview";
import { CeDocToolbox } from "../changes/CeDocToolbox";
import { ceChangedLines } from "../changes/marking";
import { WordedTexts } from "../changes/WordedTexts";
import { isResume } from "../kinds";
import { CeDocStage, type PanelProps } from "../stage/CeDocStage";
import { CeReportPreview } from "./CeReportPreview";
import { CeFaceSwitch, type Face, FacePages } from "./faces";
import { OpportunityButtons } from "./OpportunityButtons";
import { ResumeCard } from "./ResumeCard";
import { ResumeReview } from "./ResumeReview";
import { type PdfDownload, usePdfDownload } from "./use-pdf-download";
import { useResumeTools } from "./use-resume-tools";
import "./viewer.css";

interface Props<Shown = Deliverable> extends PanelProps {
  del: Shown;
  cards: readonly Pick<EvidenceCard, "id" | "claim">[];
  onClose: () => void;
  /** The document was edited or given another design: the host shows this one from now on. */
  onUpdated: (del: Deliverable) => void;
  /** Shows a résumé on the stage instead of in a card. Reports always stand on the stage. */
  stage?: boolean | undefined;
  /** The face to show; every new record shows its face again. */
  face?: { v: Face } | null | undefined;
}

/** The one place where a document is looked at, saved, edited and reviewed. */
export function CeDeliverableView(props: Props) {
  // Nothing that was open or under way for one document passes to the next.
  return <OneDocument key={props.del.id} {...props} />;
}

function OneDocument({ del, ...props }: Props) {
  const download = usePdfDownload(del);
  if (isResume(del)) return <ResumeView {...props} del={del} download={download} />;
  const preview = (
    <>
      <CeReportPreview del={del} />
      <WordedTexts del={del} onUpdated={props.onUpdated} />
    </>
  );
  return <CeDocStage {...props} {...download} del={del} preview={preview} />;
}

function ResumeView({ download, ...props }: Props<ResumeDeliverable> & { download: PdfDownload }) {
  const { del, cards, onClose, onUpdated, stage = false, face: asked } = props;
  const { openTool, ...tools } = useResumeTools(del, stage, onUpdated);
  const changed = useMemo(() => ceChangedLines(del), [del]);
  // The window's size decides on the frame around the document; the case that is open from it must outlive a change.
  const [jobTools, setJobTools] = useState<HTMLElement | null>(null);
  const jobToolsHome = useMovingHome(jobTools ?? undefined);
  const [pressed, setPressed] = useState<{ face: Face; after: typeof asked }>();
  const chosen = pressed && pressed.after === asked ? pressed.face : (asked?.v ?? "resume");
  const letter = ceLetterText(del);
  const face = letter ? chosen : "resume";

  const { doc } = del.content;
  const pages =
    del.kind === "ats_resume" ? <CeResumePreview doc={doc} /> : <CeTemplatePages doc={doc} changed={changed} />;
  const preview = (
    <>
      <FacePages {...{ face, doc }} letter={{ text: letter, portrait: del.coverLetter?.portrait }}>
        {pages}
      </FacePages>
      {stage && <WordedTexts del={del} onUpdated={onUpdated} />}
    </>
  );
  const faces = letter && (
    <CeFaceSwitch face={face} onFace={(next) => setPressed({ face: next, after: asked })} light={!stage} />
  );
  const designName = doc.template && doc.template.source !== "original" ? doc.template.name : "";

  return (
    <>
      {stage ? (
        <CeDocStage {...props} {...download} {...tools} preview={preview} faces={faces} jobTools={setJobTools} />
      ) : (
        <ResumeCard del={del} onClose={onClose} jobTools={setJobTools} {...download}>
          {del.kind === "recruiter_resume" && (
            <>
              <p className="ce-small">
                PDF downloads your resume in this exact design, with selectable text for application systems.
              </p>
              <CeDocToolbox templateName={designName} changedCount={changed.length} {...tools} />
            </>
          )}
          {faces}
          {/* biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard scrolls it */}
          <section className="ce-well" aria-label="Document preview" tabIndex={0}>
            {preview}
          </section>
          <ResumeReview del={del} cards={cards} onUpdated={onUpdated} />
        </ResumeCard>
      )}
      {createPortal(<OpportunityButtons del={del} toolbar={stage} />, jobToolsHome)}
      {openTool}
    </>
  );
}
