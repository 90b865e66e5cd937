import type { ActionTable } from "./table";

/** Building a résumé and editing it with the assistant. */
export const BUILDER_ACTIONS = {} satisfies ActionTable;
