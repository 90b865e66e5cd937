import type { TemplateSpec } from "../../../core/contract/design";
import { designOf } from "../../../core/pages/normalize";
import { keyOf } from "../../templates/dialog/design-key";
import { RT_BUILTIN } from "../../templates/offered-designs";

export const ZM_BUILDER_PAGE_SIZE = 8;

export const zmBuilderTemplateKey = (design: TemplateSpec | undefined) => (design ? keyOf(design) : "");

/** The built-in designs that are on offer now, then the person's own. Of several with one key the first is listed. */
export function getAvailableTemplates(generated: readonly TemplateSpec[]): TemplateSpec[] {
  const all = [...RT_BUILTIN, ...generated.map((design) => designOf({ ...design, source: "generated" }))];
  const keys = all.map(keyOf);
  return all.filter((design, at) => keys.indexOf(keyOf(design)) === at);
}

/** The design of a key, or of a built-in id as a link names it; else the first. */
export const designFor = (designs: readonly TemplateSpec[], value: string): TemplateSpec | undefined =>
  designs.find((design) => [value, `builtin:${value}`].includes(keyOf(design))) ?? designs[0];

/** How a design is named to the backend. */
export const choiceOf = (design: TemplateSpec | undefined) =>
  design ? { id: design.id, source: design.source, rowId: design.rowId?.toString() ?? null } : null;
