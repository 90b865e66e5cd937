import type { DesignInput } from "../design";

export const DRAFT_DESIGNS: readonly DesignInput[] = [];
