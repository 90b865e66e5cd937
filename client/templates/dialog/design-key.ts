import type { TemplateSpec } from "../../../core/contract/design";

/** Two designs with the same key are one entry of the gallery, however they were customised. */
export const keyOf = ({ source, rowId, id }: TemplateSpec) => `${source}:${rowId ?? id}`;
