import type { DesignInput } from "../design";

export const NEW_DESIGNS: readonly DesignInput[] = [];
