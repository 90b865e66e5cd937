// The cover letter of a tailored copy, and the portrait that goes with it.
import { action } from "../actions/action";
import { writtenWithModel } from "../documents/with-model";
import { saveDownloadType, saveLetter } from "../store/tailoring";
import { letterWriting } from "./apart";
import { copyOf } from "./copies";
import { standingJob } from "./material";

export const letterActions = [
  action("cover_letter", async ({ generatedCvId, portrait, force }, context) => {
    const { services, sender } = context;
    const { run, document } = await copyOf(context, generatedCvId);
    if (document.coverLetter && !force) {
      await saveLetter(services.database, run.id, { portrait });
      return { coverLetter: document.coverLetter.text };
    }
    const job = (await standingJob(context, run.job.id)) ?? run.job;
    const application = { doc: document.content.doc, job, today: services.now() };
    const { written: text } = await writtenWithModel(
      context,
      { language: document.language, task: "letter" },
      (wordings) => letterWriting(sender, { application, wordings }),
    );
    await saveLetter(services.database, run.id, { letter: { text, isOwn: false }, portrait });
    return { coverLetter: text };
  }),

  action("save_download_prefs", async ({ generatedCvId, pdfDownloadType, coverLetterCustomContent: text }, context) => {
    const { database } = context.services;
    const { run } = await copyOf(context, generatedCvId);
    if (pdfDownloadType) await saveDownloadType(database, run.id, pdfDownloadType);
    if (text !== undefined) await saveLetter(database, run.id, { letter: { text: text.trim(), isOwn: true } });
  }),

  action("set_portrait", async ({ generatedCvId, portrait }, context) => {
    const { run } = await copyOf(context, generatedCvId);
    await saveLetter(context.services.database, run.id, { portrait });
  }),
];
