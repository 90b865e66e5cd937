import type { DesignEntry } from "./entry";

export const NEW_DESIGNS: readonly DesignEntry[] = [];
