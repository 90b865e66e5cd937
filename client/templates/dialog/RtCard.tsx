/*
 * Draws one design as a card: a large button that picks it and, where the caller allows it, a
 * small one that deletes it. The preview is the résumé itself, run through the design by
 * CeTemplateFrame, limited to one page and fitted to the measured width of the thumbnail box. The
 * card keeps no choice of its own: selected comes in, and clicks go out with the whole design.
 */
import { useRef } from "react";
import type { ColorToken, TemplateSpec } from "../../../core/contract/design";
import type { ResumeDoc } from "../../../core/contract/resume";
import "../../common/style-variables";
import { IconButton } from "../../kit/buttons/IconButton";
import { Icon } from "../../kit/icons";
import { CeTemplateFrame } from "../frame/CeTemplateFrame";
import "./card.css";
import { useThumbnailWidth } from "./use-thumbnail";

interface RtCardProps {
  tpl: TemplateSpec;
  /** The résumé that is drawn in the design. */
  doc: ResumeDoc;
  selected: boolean;
  onPick: (tpl: TemplateSpec) => void;
  /**
   * Left out, the card has no delete button. The button stands beside the pick button, not inside
   * it, so deleting does not also pick.
   */
  onDelete?: ((tpl: TemplateSpec) => void) | undefined;
  isNew?: boolean;
}

/** A design to pick, shown with the person's own first page. Cards stand in an element of the class "rtd-cards". */
export function RtCard({ tpl, doc, selected, onPick, onDelete, isNew }: RtCardProps) {
  const box = useRef<HTMLDivElement>(null);
  // The frame is drawn only once this is above 0, so the box must be in the page first.
  const width = useThumbnailWidth(box);
  const { name, description, tokens, source } = tpl;
  // The third swatch follows the layout: a single column shows bandBg, and any other layout
  // sideBg.
  const colours: ColorToken[] = ["accent", "accent2", tpl.layout === "single" ? "bandBg" : "sideBg", "ink"];
  return (
    <div className="rtd-card">
      <button type="button" aria-pressed={selected} title={description || name} onClick={() => onPick(tpl)}>
        <div ref={box} className="rtd-thumb" aria-hidden="true">
          {width > 0 && (
            <CeTemplateFrame doc={doc} template={tpl} width={width} maxPages={1} thumb title={`${name} preview`} />
          )}
          {isNew && <span className="rtd-new pill coral">New</span>}
          {selected && <Icon.check className="rtd-chosen" />}
        </div>
        <span className="rtd-card-name">
          <span className="rtd-card-title" translate={source === "original" ? undefined : "no"}>
            {name}
          </span>
          <span className="rtd-sw">
            {colours.map((token) => (
              <i key={token} style={{ "--colour": tokens[token] }} />
            ))}
          </span>
        </span>
        {description && (
          <span className="rtd-card-desc" translate={source === "generated" ? "no" : undefined}>
            {description}
          </span>
        )}
      </button>
      {onDelete && (
        <IconButton className="rtd-del" small icon="x" label={`Delete ${name}`} onClick={() => onDelete(tpl)} />
      )}
    </div>
  );
}
