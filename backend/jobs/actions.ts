import {
  type GetApplicationReply,
  getApplicationRequestSchema,
  jobStatsRequestSchema,
  type TrackApplicationReply,
  trackApplicationRequestSchema,
} from "../../core/contract/jobs";
import { action } from "../actions/action";
import { applicationFor, saveApplication } from "../store/job-applications";
import { catalogueStatistics } from "./statistics";

export const jobActions = {
  ce_job_stats: action({
    right: "admin",
    body: jobStatsRequestSchema,
    run: ({ refresh = false }, { services }) => catalogueStatistics(services, refresh),
  }),

  get_application: action({
    right: "owner",
    body: getApplicationRequestSchema,
    run: async ({ jobId }, { services, ownerKey }): Promise<GetApplicationReply> => ({
      application: await applicationFor(services.database, ownerKey, jobId),
    }),
  }),

  track_application: action({
    right: "owner",
    body: trackApplicationRequestSchema,
    async run(body, { services, ownerKey }): Promise<TrackApplicationReply> {
      const { id, appliedOn } = await saveApplication(services.database, ownerKey, body, services.now());
      return { id, status: body.applicationStatus, appliedOn: appliedOn?.toISOString() ?? null };
    },
  }),
};
