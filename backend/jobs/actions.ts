/*
 * Answers what an owner asks about jobs: catalogue figures, the reading of an advert, bookmarks
 * and tracked applications. No state is kept here; what belongs to an owner is read and written
 * through the store under the owner's key. Bookmarks are changed, read back and counted within one
 * turn of their owner.
 */
import { MOST_BOOKMARKS } from "../../core/contract/actions/jobs";
import { readAdvert } from "../../core/jobs/advert/read-advert";
import { action } from "../actions/action";
import { applicationFor, saveApplication } from "../store/job-applications";
import { bookmarksOf, deleteBookmarks, saveBookmarks } from "../store/job-bookmarks";
import { inOwnersTurn } from "../store/owner-keys";
import { findInWork } from "../store/resumes";
import { tooManyJobs } from "./kept-jobs";
import { catalogueStatistics } from "./statistics";

export const jobActions = [
  action("ce_job_stats", ({ refresh }, { services }) => catalogueStatistics(services, refresh)),

  action("read_advert", async ({ text }, { services, ownerKey }) => {
    const resume = await findInWork(services.database, ownerKey);
    return readAdvert(text, resume?.text);
  }),

  action("bookmark_jobs", ({ save, remove }, { services: { database, now }, ownerKey }) =>
    inOwnersTurn(database, ownerKey, async () => {
      // Removal goes first, so an id that stands in both lists ends up saved.
      if (remove.length) await deleteBookmarks(database, ownerKey, remove);
      if (save.length) await saveBookmarks(database, ownerKey, save, now());
      const jobIds = await bookmarksOf(database, ownerKey);
      // Counted after both steps, so removals in the same request make room. A request that only
      // removes passes even while the owner is above the limit.
      if (save.length && jobIds.length > MOST_BOOKMARKS) throw tooManyJobs();
      return { jobIds };
    }),
  ),

  action("get_application", async ({ jobId }, { services, ownerKey }) => ({
    application: await applicationFor(services.database, ownerKey, jobId),
  })),

  action("track_application", async (application, { services, ownerKey }) => {
    const { id, appliedOn } = await saveApplication(services.database, ownerKey, application, services.now());
    return { id, status: application.applicationStatus, appliedOn: appliedOn?.toISOString() ?? null };
  }),
];
