import type { Migration } from "./migrations";

export const tailoringSchema: Migration[] = [];
