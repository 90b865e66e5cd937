import type { CvRecord } from "../../../core/contract/resume";
import type { TailoringRun } from "../../../core/contract/tailoring";
import { rtTemplateOf } from "../../../core/pages/worn-design";
import { tlWithCoverLetter } from "../../../core/resume/cover-letter";
import { reachedAt } from "../../../core/writing/resume/texts";
import { buildCvPdfDoc } from "../../documents/pdf/cv";
import { savePdf } from "../../documents/pdf/write";
import { ceTemplatePdf } from "../../templates/server-pdf";

/** The letter takes the page with the head, and pages get parted on a recruiter's desk. */
const nameOnEveryPage = (doc: TailoringRun["doc"]) => ({
  show: true,
  left: "{name}",
  center: reachedAt(doc),
  right: "",
});

/** The letter's page carries the design's header, so that is where its photo goes, also in a design without one. */
function withLetter({ doc, portrait }: TailoringRun, letter: string) {
  const template = rtTemplateOf(doc);
  if (!letter) return { doc, template };
  const { photo, running } = template;
  const identity = portrait ? { ...doc.identity, photo: portrait } : doc.identity;
  return {
    doc: tlWithCoverLetter({ ...doc, identity, footer: doc.footer ?? nameOnEveryPage(doc) }, letter),
    template: {
      ...template,
      photo: portrait && photo.shape === "none" ? { ...photo, shape: "rounded" as const } : photo,
      running: running.bottom === "none" ? { ...running, bottom: "plain" as const } : running,
    },
  };
}

export async function saveDesigned(run: TailoringRun, letter: string, name: string): Promise<void> {
  await ceTemplatePdf({
    id: run.tailoredDeliverableId,
    ...withLetter(run, letter),
    title: name,
    fileName: `${name}.pdf`,
    sendDoc: true,
    sendTemplate: true,
  });
}

export const saveRecord = (cv: CvRecord, name: string) => savePdf(buildCvPdfDoc(cv), `${name}.pdf`);
