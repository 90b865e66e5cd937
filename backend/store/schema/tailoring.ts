import type { Migration } from "./migration";

export const tailoringSchema: Migration[] = [];
