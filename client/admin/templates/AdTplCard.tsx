/*
 * Draws one design of the administrators' template list as a card: a thumbnail that opens the
 * preview, the name, and a tick that takes the design in or out of the app. The card keeps no
 * choice of its own; whether it is ticked and what is being saved come in as props, and clicks go
 * back through the two callbacks. While any design is being saved the tick is locked, not only on
 * the card concerned.
 */
import { useRef } from "react";
import type { TemplateSpec } from "../../../core/contract/design";
import type { ResumeDoc } from "../../../core/contract/resume";
import { classNames } from "../../common/class-names";
import { Tick } from "../../kit/fields/Tick";
import { useThumbnailWidth } from "../../templates/dialog/use-thumbnail";
import { CeTemplateFrame } from "../../templates/frame/CeTemplateFrame";
import { isDraft, isNew } from "./official";

/** Why the last official design cannot be taken out. */
export const LAST_ONE = "At least one template stays in the app";

interface ThumbProps {
  template: TemplateSpec;
  doc: ResumeDoc;
}

/** The first page in a design, drawn when it comes near the screen. */
export function AdTplThumb({ template, doc }: ThumbProps) {
  const box = useRef<HTMLDivElement>(null);
  // Width 0 means that no page is drawn yet. The box itself is rendered in any case, because the
  // hook measures the element behind this ref.
  const width = useThumbnailWidth(box);
  return (
    <div ref={box} className="tpl-thumb">
      {width > 0 && (
        <CeTemplateFrame
          doc={doc}
          template={template}
          width={width}
          maxPages={1}
          thumb
          title={`${template.name}, first page`}
        />
      )}
    </div>
  );
}

interface CardProps extends ThumbProps {
  isOn: boolean;
  canTakeOut: boolean;
  /** The design whose state is being saved; "" when none is. */
  savingId: string;
  onToggle: (isWanted: boolean) => void;
  onOpen: () => void;
}

export function AdTplCard({ template, doc, isOn, canTakeOut, savingId, onToggle, onOpen }: CardProps) {
  const { id, name, description } = template;
  // Only a ticked card can be the last one. A design that is not official keeps its tick usable
  // even when canTakeOut is false.
  const isLast = isOn && !canTakeOut;
  return (
    <li className={classNames("card tpl-card", isOn && "official")}>
      <button type="button" className="tpl-open" aria-label={`Preview ${name}`} onClick={onOpen}>
        <AdTplThumb template={template} doc={doc} />
        {isNew(id) && <span className="tpl-flag pill coral">{isDraft(id) ? "Draft" : "New"}</span>}
      </button>
      <strong className="tpl-name" title={description} translate="no">
        {name}
      </strong>
      <Tick
        label={savingId === id ? "Saving…" : "Official"}
        aria-label={`${name} official`}
        checked={isOn}
        disabled={savingId !== "" || isLast}
        title={isLast ? LAST_ONE : undefined}
        onChange={onToggle}
      />
    </li>
  );
}
