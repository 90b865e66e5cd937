import type { ActionTable } from "./table";

/** Odalie: calls, meetings and their booking. */
export const VOICE_ACTIONS = {} satisfies ActionTable;
