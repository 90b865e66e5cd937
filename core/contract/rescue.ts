import { z } from "zod";
import type { JobRecord } from "./jobs";
import type { VacancyStatus } from "./opportunity";
import {
  LONGEST_RESCUE_NOTE,
  RESCUE_CHANNELS,
  RESCUE_PRIOR,
  type RescueOutcome,
  type RescueReason,
} from "./rescue-choices";

/** What the person says of an application that they have sent outside Zelmora. */
export const rescueIntake = z.object({
  /** A day, "" when they do not know it. */
  appliedOn: z.iso.date().max(10).or(z.literal("")),
  channel: z.enum(RESCUE_CHANNELS),
  /** They know somebody there from their own earlier messages. Counts for a direct channel only. */
  contactConfirmed: z.boolean(),
  /** Whether what follows counts. */
  communicationScope: z.boolean(),
  priorCommunication: z.enum(RESCUE_PRIOR),
  note: z.string().max(LONGEST_RESCUE_NOTE),
});
export type RescueIntake = z.infer<typeof rescueIntake>;

export interface RescueResult {
  recommendation: RescueOutcome;
  reason: RescueReason;
  /** The earliest follow-up. */
  dueAt?: string;
  /** Other listings of the company. */
  alternatives: { jobId: string; title: string; url?: string }[];
}

export interface RescueCheck {
  id: string;
  /** Counts the checks for one job. */
  revision: number;
  created_at: string;
  intake: Pick<RescueIntake, "channel">;
  latestEvaluation?: { created_at: string; vacancy: { status: VacancyStatus }; result: RescueResult };
}

export interface RescueList {
  job?: JobRecord;
  /** The employer has declined: there is nothing to follow up. */
  isDeclined: boolean;
  /** Those marked as sent. */
  applications: { id: string; applied_on?: string }[];
  /** The newest first. */
  rescues: RescueCheck[];
}
