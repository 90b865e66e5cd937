import type { DesignEntry } from "./entry";

export const DRAFT_DESIGNS: readonly DesignEntry[] = [];
