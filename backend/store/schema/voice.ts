import type { Migration } from "./migration";

export const voiceSchema: Migration[] = [];
