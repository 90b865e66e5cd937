// The résumé that is checked again, and a new writing of it from today's facts.

import { statementsOf } from "../../core/evidence/facts";
import type { LanguageCode } from "../../core/text/language";
import { factsIn } from "../../core/writing/career";
import type { Wordings } from "../../core/writing/with-model/wording";
import { writing } from "../documents/apart";
import { documentIsGone } from "../documents/refusals";
import { Refusal } from "../http/refusal";
import type { Asker } from "../model/ask";
import { draftOf } from "../store/document-versions";
import { findDocument, resumeOfDocument } from "../store/documents";
import { evidenceOf } from "../store/evidences";
import { factsInWork } from "../workspace/facts";

/**
 * Who asks, and the language in which they read, which need not be that of the résumé.
 */
export type Context = Asker & { language: LanguageCode };

/** The owner's ATS or recruiter résumé. */
export async function checkedResume({ services: { database }, ownerKey }: Context, id: string) {
  const resume = await findDocument(database, ownerKey, id);
  const draft = await draftOf(database, ownerKey, id);
  // A missing document, one without a draft and one of another kind get the same refusal, so the
  // reply does not tell which it was.
  if (!draft || (resume?.kind !== "ats_resume" && resume?.kind !== "recruiter_resume")) throw documentIsGone();
  return { resume, ...draft };
}

/** It may read a long text: keep it out of transactions. */
export async function subjectOf(context: Context, id: string) {
  const { services, ownerKey, language: reader } = context;
  // First, because it also settles that the document is this owner's, before any facts are read.
  const { resume, base, wordings } = await checkedResume(context, id);
  const { resumeId, facts } = await factsInWork(context);
  // The document must come from the résumé that is in work now. Otherwise it would be rewritten
  // from the facts of another one.
  if (!resumeId || resumeId !== (await resumeOfDocument(services.database, ownerKey, id))) throw documentIsGone();

  // After a reset the résumé stays. Written from what is left, it would be emptied.
  const restsOn = new Set(resume.evidence_ids);
  // One confirmed card of those it rests on is enough to go on. A résumé that names no evidence
  // passes too, since there is nothing it could have lost.
  if (restsOn.size && !statementsOf(facts).some(({ cardId }) => cardId && restsOn.has(cardId)))
    throw new Refusal(
      409,
      "The evidence behind this resume is no longer confirmed. Confirm it, then create the resume again.",
    );

  // Written in the language of the résumé; `reader` is kept apart from it in the options.
  const { kind, language } = resume;
  const { answers } = await evidenceOf(services.database, resumeId);
  const job = {
    order: { kind, language },
    material: { facts, resumeId, look: {} },
    options: { language, reader, today: services.now() },
  };
  // Facts, order and day are fixed in `job`, so repeated calls differ only by their wordings, and
  // `writtenWithModel` can call it with what the model gave.
  async function write(wordings: Wordings) {
    const { written, wanted } = await writing(context, { ...job, wordings });
    // The order allows just these two kinds; the check narrows the type for the callers.
    if (written.kind !== "ats_resume" && written.kind !== "recruiter_resume") throw documentIsGone();
    return { written, wanted };
  }
  // The writing gets all the facts, while the callers get those in the language of the résumé, to
  // compare with its text.
  return { resumeId, resume, base, wordings, facts: factsIn(facts, language), answers, write };
}
