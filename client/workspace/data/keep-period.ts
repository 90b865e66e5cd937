import { CE_KEEP_DAYS } from "../../../core/contract/deliverable";
import { DAY_MS } from "../../../core/day";

/** From then on the account page warns. */
export const WARNING_DAYS = 30;

/** The backend deletes a document a year after it was made. */
export const ceKeepUntil = (createdAt: string): Date => new Date(Date.parse(createdAt) + CE_KEEP_DAYS * DAY_MS);

/** A begun day counts; 0 or less is past its year. */
export const ceDaysLeft = (createdAt: string): number =>
  Math.ceil((ceKeepUntil(createdAt).getTime() - Date.now()) / DAY_MS);
