import type { Migration } from "./migrations";

export const voiceSchema: Migration[] = [];
