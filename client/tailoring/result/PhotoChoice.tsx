import { useState } from "react";
import { ceApi } from "../../access/ce-api";
import { Switch } from "../../kit/fields/Switch";
import { Row } from "../../kit/page/layout";
import { useWork } from "../../workspace/parts/use-work";
import type { CopyProps } from "./props";

interface Props extends Omit<CopyProps, "job"> {
  disabled: boolean;
}

/** The photo that the copy took over from the uploaded résumé: not every employer is to get one. */
export function PhotoChoice({ run, onChange, setError, disabled }: Props) {
  const { generatedCvId, tailoredDeliverableId: id, doc, revision: baseRevision } = run;
  // It can be put back for as long as the copy is open.
  const [photo] = useState(doc.identity.photo);
  const { busy, attempt } = useWork(setError);
  if (!photo) return null;

  const include = (isIncluded: boolean) =>
    attempt(async () => {
      const changed = { ...doc, identity: { ...doc.identity, photo: isIncluded ? photo : "" } };
      const { deliverable } = await ceApi("ce_save_document", { id, doc: changed, baseRevision });
      onChange({ generatedCvId, doc: changed, revision: deliverable.revision });
    });

  return (
    <Row gap={3} className="tl-photo">
      <img src={photo} alt="" />
      <Switch
        label="Show my photo in the PDF"
        checked={Boolean(doc.identity.photo)}
        disabled={disabled || busy}
        onChange={include}
      />
    </Row>
  );
}
