import { readAdvert } from "../../core/jobs/advert/read-advert";
import { action } from "../actions/action";
import { applicationFor, saveApplication } from "../store/job-applications";
import { catalogueStatistics } from "./statistics";

export const jobActions = [
  action("ce_job_stats", ({ refresh }, { services }) => catalogueStatistics(services, refresh)),

  action("read_advert", ({ text }) => readAdvert(text)),

  action("get_application", async ({ jobId }, { services, ownerKey }) => ({
    application: await applicationFor(services.database, ownerKey, jobId),
  })),

  action("track_application", async (application, { services, ownerKey }) => {
    const { id, appliedOn } = await saveApplication(services.database, ownerKey, application, services.now());
    return { id, status: application.applicationStatus, appliedOn: appliedOn?.toISOString() ?? null };
  }),
];
