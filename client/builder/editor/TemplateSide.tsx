/*
 * Lists the built-in designs as cards drawn with the résumé itself, and marks the one it wears.
 * Picking a card or asking to browse is handed to the parent, which also decides whether the list
 * is open.
 */
import type { TemplateSpec } from "../../../core/contract/design";
import type { ResumeDoc } from "../../../core/contract/resume";
import { rtTemplateOf } from "../../../core/pages/worn-design";
import { Button } from "../../kit/buttons/Button";
import { Stack } from "../../kit/page/layout";
import { RtCard } from "../../templates/dialog/RtCard";
import { RT_BUILTIN } from "../../templates/offered-designs";

interface Props {
  id: string;
  doc: ResumeDoc;
  isOpen: boolean;
  onPick: (design: TemplateSpec) => void;
  onBrowse: () => void;
}

/** The phone's quick list of designs. Closed it holds no cards, or every key would draw them again. */
export function TemplateSide({ id, doc, isOpen, onPick, onBrowse }: Props) {
  // Matched by id against the built-in designs. A résumé that wears another design, such as one
  // read from an upload, has no card marked unless the ids agree.
  const worn = rtTemplateOf(doc).id;
  return (
    <div className="de-template-side" id={id}>
      <Stack gap={3}>
        <h3>Choose a template</h3>
        <p className="de-note">Try a design on your resume. Save changes when you are ready.</p>
        <Button small wide onClick={onBrowse}>
          Browse and customize templates
        </Button>
        <div className="rtd-cards">
          {isOpen &&
            RT_BUILTIN.map((tpl) => <RtCard key={tpl.id} {...{ tpl, doc, onPick }} selected={tpl.id === worn} />)}
        </div>
      </Stack>
    </div>
  );
}
