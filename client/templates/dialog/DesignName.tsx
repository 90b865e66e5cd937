import type { TemplateSpec } from "../../../core/contract/design";

/** A design's name is a name; only that of the person's original is words of ours. */
export function DesignName({ design }: { design: TemplateSpec }) {
  return <strong translate={design.source === "original" ? undefined : "no"}>{design.name}</strong>;
}
