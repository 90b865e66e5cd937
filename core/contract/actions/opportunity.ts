import type { ActionTable } from "./table";

/** The case around one application, from the fit review to the interview. */
export const OPPORTUNITY_ACTIONS = {} satisfies ActionTable;
