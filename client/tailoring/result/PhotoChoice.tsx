import { useState } from "react";
import { withPhoto } from "../../../core/pages/photo";
import { ceApi } from "../../access/ce-api";
import { resizeImageFile } from "../../intake/pictures";
import { Button } from "../../kit/buttons/Button";
import { useFileChooser } from "../../kit/drop-zone/use-file-chooser";
import { Switch } from "../../kit/fields/Switch";
import { Row } from "../../kit/page/layout";
import { useWork } from "../../workspace/parts/use-work";
import type { CopyProps } from "./props";

/**
 * The photo that the copy took over from the uploaded résumé: not every employer is to get one. Where none was found, the
 * person learns it before they send the copy.
 */
export function PhotoChoice({ run, onChange, setError }: Omit<CopyProps, "job">) {
  const { generatedCvId, tailoredDeliverableId: id, doc, revision: baseRevision } = run;
  // It can be put back for as long as the copy is open.
  const [photo, setPhoto] = useState(doc.identity.photo);
  const { busy, attempt } = useWork(setError);

  async function wear(worn: string) {
    const changed = withPhoto(doc, worn);
    const { deliverable } = await ceApi("ce_save_document", { id, doc: changed, baseRevision });
    onChange({ generatedCvId, doc: changed, revision: deliverable.revision });
    if (worn) setPhoto(worn);
  }
  const added = useFileChooser({
    accept: "image/*",
    label: "Photo for the resume",
    onFile: (file) => attempt(async () => wear(await resizeImageFile(file))),
  });

  if (!photo) {
    return (
      <Row gap={2}>
        <p>This resume has no photo.</p>
        {added.chooser}
        <Button variant="link" disabled={busy} onClick={added.choose}>
          Add a photo
        </Button>
      </Row>
    );
  }
  return (
    <Row gap={3} className="tl-photo">
      <img src={photo} alt="" />
      <Switch
        label="Show my photo in the PDF"
        checked={Boolean(doc.identity.photo)}
        disabled={busy}
        onChange={(isWorn) => attempt(() => wear(isWorn ? photo : ""))}
      />
    </Row>
  );
}
