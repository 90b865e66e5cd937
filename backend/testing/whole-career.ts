// Somebody who has made one of everything, and a sound request for every action that works on it.
import { randomUUID } from "node:crypto";
import { atsScreen } from "../../core/ats/screen";
import type { ActionName } from "../../core/contract/actions/all";
import { testResume } from "../../core/evidence/testing/facts";
import { EMPTY_REVIEW } from "../../core/opportunity/cross-border";
import { answered } from "../../core/tailoring/testing/material";
import { PASTED } from "../../core/tailoring/testing/postings";
import { sampleJobs } from "../jobs/samples/jobs";
import { addJobs } from "../store/jobs";
import type { TestBackend } from "./backend";
import type { Browser } from "./browser";

/**
 * The action is a plain string here, so the compiler checks action names only where the groups
 * below are matched against ActionName.
 */
export type Ask = (action: string, fields?: object) => ReturnType<Browser["ask"]>;

const PORTRAIT = "data:image/jpeg;base64,AAAA";
/**
 * Serves wherever a request needs some free text: as notes, a claim, an edited line or a focus.
 */
const LINE = "Responsible for planning the releases of 3 teams";
/**
 * Spread into several requests, so the answer saved on the way and the questions asked later share
 * the key "result".
 */
const QUESTION = { key: "result", question: "What came of it?", detail: "Give a figure." };

/** A posting in the feed, to tailor for. */
export async function addPosting({ services }: TestBackend): Promise<string> {
  // A job in the feed carries its text as description, so desc is split off here and put back
  // under that name.
  const { desc, ...job } = PASTED;
  // The posting's fields are spread after the sample's and win, id included, which is why the
  // job.id given back names the job that was added.
  const jobs = [...sampleJobs(1, services.now())].map((sample) => ({ ...sample, ...job, description: desc }));
  await addJobs(services.database, jobs, services.now());
  return job.id;
}

/**
 * Sends its steps strictly one after another, because later ones need what earlier replies hold:
 * the diagnosis gives the resume, ce_generate the deliverable, improve the tailored copy. The four
 * groups of requests at the end are only built, not sent, so the caller decides which to send and
 * when. jobId has to name a posting that is there already, such as one from addPosting.
 */
export async function wholeCareer(ask: Ask, jobId: string, cvText = testResume("software-us")) {
  const text = testResume("network-export");
  // Made from the same cvText that is diagnosed, and sent again later with the requests that score
  // or recheck the document.
  const check = atsScreen({ text: cvText });
  const diagnosis = { cvText, fileName: "cv.pdf", linkedinText: text, notes: LINE, acknowledgeSensitive: true };
  const extract = { text, fileName: "Profile.pdf", export: false, acknowledgeSensitive: true };
  const target = { roles: "Software Engineer", location: "Berlin" };
  const answers = { answers: [{ ...QUESTION, answer: "Saved 4 hours a week." }], source: "guided" };
  const improvements = { applicationId: jobId, items: [answered("Have you used Kafka?", "Yes, daily since 2022.")] };
  const resume = { kind: "recruiter_resume", language: "en" };

  // Two drafts come from the same text. The first is confirmed at once; the second stays open, so
  // that ce_linkedin_confirm among the changing requests still has one to confirm.
  await ask("ce_linkedin_confirm", { id: (await ask("ce_linkedin_extract", extract)).draft.id });
  const { draft } = await ask("ce_linkedin_extract", extract);
  await ask("ce_save_target", { target });
  // Keeps the id of the resume, which ce_resume_delete needs at the end.
  const { activeResumeId: resumeId } = await ask("ce_diagnose", { ...diagnosis, atsCheck: check });
  const { cards } = await ask("ce_get_workspace");
  // Confirms the cards before the documents are generated, one request at a time.
  for (const { id } of cards) await ask("ce_save_card", { card: { id, confidence: "confirmed" } });
  await ask("ce_answers_save", answers);
  await ask("ce_linkedin_audit", { acknowledgeSensitive: true });
  await ask("save_improvements", improvements);
  const { template } = await ask("ce_template_generate");
  const { id, content } = (await ask("ce_generate", resume)).deliverable;
  // Gives two ids for one tailoring: generatedCvId goes into the requests on the generated page,
  // tailoredDeliverableId into the case and the trace.
  const { generatedCvId, html, tailoredDeliverableId } = await ask("improve", { jobId });
  const caseOfCopy = { artifactId: tailoredDeliverableId, confirm: true };
  // Only somebody signed in has cases.
  const opportunityId: string = (await ask("ce_opportunity_create", caseOfCopy)).opportunity?.id ?? "none";
  // For somebody without a case the id is "none" and the recheck is sent all the same; its reply
  // is not looked at.
  const ofCase = { id: opportunityId, requestId: randomUUID() };
  await ask("ce_opportunity_recheck", ofCase);

  // Throws when the diagnosis gave no cards, so a cvText passed in must yield at least one.
  const cardId: string = cards[0].id;
  const passage = { path: "sections.2.items.0.lines.0", selectedText: "", fieldText: LINE };
  // With satisfies, a misspelt action name does not compile, yet each entry keeps its own type.
  // The fields inside are checked only for being an object, so a wrong field name shows up when
  // the request is sent.
  const reading = {
    ce_get_workspace: {},
    ce_answers: {},
    ce_linkedin_draft: {},
    ce_template_list: {},
    ce_package: {},
    ce_get_deliverable: { id },
    ce_corrections: {},
    ce_docs_trace: { ids: [id, tailoredDeliverableId] },
    ce_answer_options: { questions: [{ ...QUESTION, cardId }] },
    ce_suggest_answer: { ...QUESTION, current: "", cardId },
    ce_answers_from_text: { text: LINE, questions: [{ ...QUESTION, label: QUESTION.question }] },
    ce_assist_text: { ...passage, deliverableId: id, op: "custom", instruction: "shorter" },
    ce_assist_rewrite: { deliverableId: id, passages: [passage] },
    ce_doc_open_items: { id, check, still: [LINE] },
    tailor_status: { jobId },
    tailor_plan: { jobId },
    list_tailored_runs: {},
    get_latest_run: { jobId },
    get_context: { applicationId: jobId },
  } satisfies Partial<Record<ActionName, object>>;
  // The values are fixed now: ce_save_document carries the doc as ce_generate returned it, even if
  // another request has changed the document in between.
  const changing = {
    ce_save_target: { target },
    ce_save_card: { card: { id: cardId, claim: LINE, result: LINE, metric: "4 hours", technology: ["Go"] } },
    ce_answers_save: answers,
    ce_brief: {},
    ce_linkedin_confirm: { id: draft.id, profile: draft.profile },
    ce_linkedin_extract: extract,
    ce_linkedin_audit: { linkedinText: text, acknowledgeSensitive: true },
    ce_template_generate: { hint: "blue" },
    ce_save_document: { id, doc: content.doc },
    ce_change_edit: { id, index: 0, text: LINE },
    ce_doc_score_save: { id, check },
    ce_doc_recheck_plan: { id, check },
    ce_doc_improve: { id, check },
    ce_doc_rewrite: { id, check },
    ce_doc_restore: { id },
    save_improvements: improvements,
    save_generated_html: { generatedCvId, html },
    cover_letter: { generatedCvId, jobId, force: true },
    save_download_prefs: { generatedCvId, coverLetterCustomContent: LINE },
    set_portrait: { generatedCvId, portrait: PORTRAIT },
    translate: { generatedCvId, targetLanguage: "de" },
    complete: { generatedCvId },
    improve: { jobId, focus: [LINE] },
    ce_generate: { ...resume, force: true },
    ce_diagnose: diagnosis,
  } satisfies Partial<Record<ActionName, object>>;
  // Names the same card and deliverable as the requests above, so these are kept apart and belong
  // after them.
  const deleting = {
    ce_delete_card: { id: cardId },
    ce_template_delete: { id: template.rowId },
    ce_delete_deliverable: { id, confirm: "DELETE" },
    ce_resume_delete: { id: resumeId },
  } satisfies Partial<Record<ActionName, object>>;
  /** For somebody signed in. */
  const following = {
    ce_opportunity_list: {},
    ce_opportunity_get: { id: opportunityId },
    ce_opportunity_history: { id: opportunityId, beforeId: "none" },
    ce_rescue_list: { jobId },
    ce_opportunity_create: caseOfCopy,
    ce_opportunity_recheck: { id: opportunityId, requestId: randomUUID() },
    ce_opportunity_review: { id: opportunityId, requestId: randomUUID(), confirm: true },
    ce_opportunity_cross_border_review: {
      id: opportunityId,
      save: true,
      requestId: randomUUID(),
      privacyConfirmed: true,
      payload: { ...EMPTY_REVIEW, corridor: { candidateBaseCountry: "", targetCountry: "TH" } },
    },
  } satisfies Partial<Record<ActionName, object>>;
  return { resumeId, tailoredDeliverableId, reading, changing, deleting, following };
}
