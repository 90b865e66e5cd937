import type { ActionTable } from "./table";

/** The guided steps: a person's answers, and improving a document by its check. */
export const EVIDENCE_ACTIONS = {} satisfies ActionTable;
