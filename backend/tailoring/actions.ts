/*
 * Answers requests about fitting the résumé in work to a job: its match, a plan, earlier runs, the
 * person's answers to suggestions, and the tailoring itself. A handler that needs figures takes
 * the résumé, gathers its material for the job and hands that to `standing` or `planning`. Those
 * about earlier runs need only the résumé's id and read the store. Without a résumé, handlers that
 * read answer with something empty, while planning and saving refuse.
 */
import { ALL_JOBS } from "../../core/contract/actions/ats";
import { withAnswersForJob } from "../../core/tailoring/answers-everywhere";
import { languageOfText } from "../../core/text/written-language";
import { action } from "../actions/action";
import { sourceName } from "../documents/tailored-copies";
import { evidenceOf } from "../store/evidences";
import { ownSkills } from "../store/own-skills";
import { checkOf } from "../store/resume-checks";
import { changeResumes, findInWork, markUsed, resumeInWork } from "../store/resumes";
import { improvementsOf, latestRuns, saveImprovements } from "../store/tailoring";
import { keepAnswers } from "../workspace/answers";
import { planning, standing } from "./apart";
import { copyOf, runOf } from "./copies";
import { copyActions } from "./copy-actions";
import { improve } from "./improve";
import { letterActions } from "./letters";
import { jobOf, materialOf, noResume, resumeToTailor } from "./material";

const NO_COVERAGE = { matched: [], partial: [], missing: [], total: 0, coverage: 0 };
/**
 * Given where no résumé is there yet. It has no `base`, which tells it apart from a résumé that
 * matches nothing.
 */
const NO_STATUS = {
  coverage: NO_COVERAGE,
  coverageHeld: NO_COVERAGE,
  chance: 0,
  chanceHeld: 0,
  atsScore: null,
  settled: [],
};

export const tailoringActions = [
  action("tailor_status", async ({ jobId }, context) => {
    const { database } = context.services;
    const resume = await resumeToTailor(context);
    if (!resume) return NO_STATUS;
    const { material, latest } = await materialOf(context, resume, jobId);
    // `words` describes the résumé and goes under `base`; the other figures pass into the answer
    // unchanged.
    const { words, ...status } = await standing(context.sender, material);
    return {
      base: { title: sourceName(resume), words },
      ...status,
      atsScore: (await checkOf(database, resume.id))?.result.score ?? null,
      ...(latest && { run: { generatedCvId: latest.run.id } }),
    };
  }),

  action("list_tailored_runs", async (_, { services: { database }, ownerKey }) => {
    const resumeId = await resumeInWork(database, ownerKey);
    const runs = resumeId ? await latestRuns(database, ownerKey, resumeId) : [];
    return { runs: runs.map(({ id, job }) => ({ jobId: job.id, id, title: job.title, company: job.company })) };
  }),

  action("get_latest_run", async ({ jobId }, context) => {
    const { database } = context.services;
    const resumeId = await resumeInWork(database, context.ownerKey);
    // An empty list leaves `run` undefined, so a missing résumé and a job never tailored for both
    // end in `found: false`.
    const [run] = resumeId ? await latestRuns(database, context.ownerKey, resumeId, jobId) : [];
    if (!run) return { found: false as const };
    return { found: true as const, ...(await runOf(context, await copyOf(context, run.id))) };
  }),

  action("tailor_plan", async ({ jobId }, context) => {
    const resume = await resumeToTailor(context);
    if (!resume) throw noResume();
    const { material } = await materialOf(context, resume, jobId);
    return { plan: await planning(context.sender, material) };
  }),

  action("get_context", async ({ applicationId }, { services: { database }, ownerKey }) => {
    // `ALL_JOBS` stands in place of a job's id and has to be caught before the résumé is looked
    // up: the skills belong to the owner and are given even without one.
    if (applicationId === ALL_JOBS) return { skills: await ownSkills(database, ownerKey), improvements: [] };
    const resumeId = await resumeInWork(database, ownerKey);
    if (!resumeId) return { skills: [], improvements: [] };
    // These answers are found by the text of the suggestion. An item that is not selected, or has
    // no answer here, shows the one saved with it.
    const { answers } = await evidenceOf(database, resumeId);
    // An answer may have been put into other words since, as the line that it becomes.
    const improvements = (await improvementsOf(database, resumeId, applicationId)).map((item) => ({
      ...item,
      answer: (item.selected && answers.find(({ key }) => key === item.suggestion_text)?.answer) || item.answer,
    }));
    return { skills: [], improvements };
  }),

  action("save_improvements", ({ applicationId: jobId, items }, context) => {
    const { services, ownerKey } = context;
    return changeResumes(services.database, ownerKey, async () => {
      const { database, now } = services;
      const resume = await findInWork(database, ownerKey);
      if (!resume) throw noResume();
      const resumeId = resume.id;
      // The improvements saved so far are read as `before`, so this must happen ahead of
      // `saveImprovements`, which is given the new items for the same job.
      const answers = withAnswersForJob(await evidenceOf(database, resumeId), {
        job: await jobOf(context, resumeId, jobId),
        before: await improvementsOf(database, resumeId, jobId),
        items,
        language: languageOfText(resume.text),
        now: now(),
      });
      // The merged answers belong to the résumé, the items to this one job. `get_context` brings
      // the two together again.
      await keepAnswers(database, { ownerKey, resumeId }, answers);
      await saveImprovements(database, ownerKey, { resumeId, jobId }, items);
      await markUsed(database, ownerKey);
      return { ok: true };
    });
  }),

  action("improve", improve),

  ...copyActions,
  ...letterActions,
];
