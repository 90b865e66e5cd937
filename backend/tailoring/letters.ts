// The cover letter of a tailored copy, and the portrait that goes with it.
import { chosenPoints } from "../../core/tailoring/letter/own-points";
import { inOwnWords, ownWordsFor } from "../../core/writing/with-model/own-text";
import { action } from "../actions/action";
import { hasModel } from "../model/ask";
import { composedByModel } from "../model/compose";
import { improvementsOf, saveDownloadType, saveLetter } from "../store/tailoring";
import { assigning, letterWriting } from "./apart";
import { copyOf } from "./copies";
import { standingJob } from "./material";

export const letterActions = [
  action("cover_letter", async ({ generatedCvId, portrait, force, byRules }, context) => {
    const { services, sender } = context;
    const { run, document } = await copyOf(context, generatedCvId);
    // A letter that is there is kept unless `force` is set, so asking again does not write over
    // what somebody typed. The portrait is saved all the same.
    if (document.coverLetter && !force) {
      await saveLetter(services.database, run.id, { portrait });
      const { text, worded = [] } = document.coverLetter;
      return { coverLetter: text, worded };
    }
    // The job as it stands now is preferred; the run's own record of it serves where there is
    // none.
    const job = (await standingJob(context, run.job.id)) ?? run.job;
    const { doc, resumeUid, answers } = document.content;
    const improvements = resumeUid ? await improvementsOf(services.database, resumeUid, job.id) : [];
    const inOwn = inOwnWords(doc, document.change_log);
    const today = services.now();
    // Lines that somebody has chosen stand there word for word.
    const isComposed = hasModel(services) && !byRules && !chosenPoints(improvements);
    // Where no model is to write, this is false and `composed` becomes null. `told` is then
    // undefined, and the letter is written without a model's sentences, just as when the model
    // gives none.
    const assignment = isComposed && (await assigning(sender, { doc: inOwn, job, improvements, answers }));
    const composed = assignment ? await composedByModel(context, "letter", assignment, document.language) : null;
    // By rules alone, the letter starts from the person's own words; otherwise from the copy's
    // lines as they stand, including those a model worded.
    const { text, tells } = await letterWriting(sender, {
      doc: byRules ? inOwn : doc,
      job,
      today,
      improvements,
      answers,
      told: composed?.map((sentence) => sentence.text),
    });
    // Lines that a model worded bring its words into the letter.
    const own = byRules ? new Map<string, string>() : ownWordsFor(document.change_log);
    // Lists the sentences that carry a model's words, each with the facts behind it. Composed
    // sentences without facts are left out.
    const worded =
      composed?.filter(({ facts }) => facts.length) ??
      tells.flatMap(({ text, line }) => {
        // If a sentence tells a line that a model worded, `own` gives the person's words for it
        // and both are listed. By rules the map is empty, so nothing is.
        const plain = own.get(line);
        return plain ? { text, facts: [plain] } : [];
      });
    // `isOwn` tells this letter from one typed by the person, which `save_download_prefs` saves
    // with true.
    await saveLetter(services.database, run.id, { letter: { text, isOwn: false, worded }, portrait });
    return { coverLetter: text, worded };
  }),

  action("save_download_prefs", async ({ generatedCvId, pdfDownloadType, coverLetterCustomContent: text }, context) => {
    const { database } = context.services;
    const { run } = await copyOf(context, generatedCvId);
    if (pdfDownloadType) await saveDownloadType(database, run.id, pdfDownloadType);
    // An absent text leaves the letter alone, while an empty one is saved: a text of spaces
    // becomes an empty letter.
    if (text !== undefined) await saveLetter(database, run.id, { letter: { text: text.trim(), isOwn: true } });
  }),

  action("set_portrait", async ({ generatedCvId, portrait }, context) => {
    const { run } = await copyOf(context, generatedCvId);
    // No `letter` is passed, only the portrait.
    await saveLetter(context.services.database, run.id, { portrait });
  }),
];
