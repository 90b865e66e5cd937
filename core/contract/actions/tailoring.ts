import type { ActionTable } from "./table";

/** A résumé and a cover letter fitted to one job. */
export const TAILORING_ACTIONS = {} satisfies ActionTable;
