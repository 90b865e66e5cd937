import { useMemo, useRef } from "react";
import { rtTemplateOf } from "../../../core/pages/worn-design";
import { CeTemplateFrame, type CeTemplateFrameProps } from "./CeTemplateFrame";
import { useRtWidth } from "./use-rt-width";

const UNKNOWN_WIDTH_PX = 640;

type CeTemplatePagesProps = Pick<
  CeTemplateFrameProps,
  "doc" | "title" | "onPages" | "onLocate" | "changed" | "assist" | "frameRef"
> & {
  /** The résumé's own design unless another is given. */
  template?: unknown;
};

/** The pages of a résumé, as wide as there is room. */
export function CeTemplatePages({ template, ...frame }: CeTemplatePagesProps) {
  const box = useRef<HTMLDivElement>(null);
  const width = useRtWidth(box, UNKNOWN_WIDTH_PX);
  const { doc } = frame;
  const design = useMemo(() => template ?? rtTemplateOf(doc), [template, doc]);
  return (
    <div ref={box} className="rt-pages">
      <CeTemplateFrame {...frame} template={design} width={width} />
    </div>
  );
}
