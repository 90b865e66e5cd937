import type { DocsTrace } from "../../core/contract/deliverable";
import { action } from "../actions/action";
import { findResumeDocument, listDocuments } from "../store/documents";
import { checkOf } from "../store/resume-checks";
import { findInWork } from "../store/resumes";
import { factsOfResume } from "../workspace/facts";
import { tracing } from "./apart";

/** A package has two kinds in three languages. */
const MOST_TRACED = 6;
const NOTHING: DocsTrace = { groups: [], scores: [] };

/** Of the résumés among them that belong to the evidence in work. Unknown ids are no fault: the page would wait for ever. */
export const traceAction = action("ce_docs_trace", async ({ ids }, context) => {
  const { services, ownerKey, language } = context;
  const { database, now } = services;
  const resume = await findInWork(database, ownerKey);
  if (!resume) return NOTHING;

  const listed = (await listDocuments(database, ownerKey, resume.id))
    .filter(({ id, kind }) => ids.includes(id) && kind.endsWith("_resume"))
    .slice(0, MOST_TRACED);
  const found = await Promise.all(listed.map(({ id }) => findResumeDocument(database, ownerKey, id)));
  const resumes = found.filter((one) => one !== undefined);
  const uploaded = (await checkOf(database, resume.id))?.history.findLast(({ source }) => source === "upload");
  return {
    groups: await tracing(context, await factsOfResume(context, resume), resumes, language, now()),
    scores: listed.map(({ kind, revision, atsScore, atsRevision }) => ({
      kind,
      ...(uploaded && { before: uploaded.score }),
      ...(atsScore !== undefined && atsRevision === revision && { now: atsScore }),
    })),
  };
});
