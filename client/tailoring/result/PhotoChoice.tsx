import { useState } from "react";
import { withPhoto } from "../../../core/pages/photo";
import { ceApi } from "../../access/ce-api";
import { resizeImageFile } from "../../intake/pictures";
import { Button } from "../../kit/buttons/Button";
import { useFileChooser } from "../../kit/drop-zone/use-file-chooser";
import { Switch } from "../../kit/fields/Switch";
import { Notice } from "../../kit/notice/Notice";
import { Row } from "../../kit/page/layout";
import { useWork } from "../../workspace/parts/use-work";
import type { CopyProps } from "./props";

/** Puts a photo into the copy, or takes it out. */
function usePhoto({ run, onChange, setError }: Omit<CopyProps, "job">) {
  const { generatedCvId, tailoredDeliverableId: id, doc, revision: baseRevision } = run;
  const { busy, attempt } = useWork(setError);
  async function save(worn: string) {
    const changed = withPhoto(doc, worn);
    const { deliverable } = await ceApi("ce_save_document", { id, doc: changed, baseRevision });
    onChange({ generatedCvId, doc: changed, revision: deliverable.revision });
  }
  const { choose, chooser } = useFileChooser({
    accept: "image/*",
    label: "Photo for the resume",
    onFile: (file) => attempt(async () => save(await resizeImageFile(file))),
  });
  return { busy, wear: (worn: string) => attempt(() => save(worn)), choose, chooser };
}

/** Some employers ask for a photo: that is said before the copy is sent, beside its download. */
export function PhotoWanted(copy: Omit<CopyProps, "job">) {
  const { busy, choose, chooser } = usePhoto(copy);
  const { wantsPhoto, doc } = copy.run;
  if (!wantsPhoto || doc.identity.photo) return null;
  return (
    <Notice
      kind="warn"
      action={
        <Button small icon="user" disabled={busy} onClick={choose}>
          Add a photo
        </Button>
      }
    >
      <span>This employer asks for a photo.</span>
      {chooser}
    </Notice>
  );
}

/**
 * The photo that the copy took over from the uploaded résumé: not every employer is to get one. Where none was found, the
 * person learns it before they send the copy.
 */
export function PhotoChoice(copy: Omit<CopyProps, "job">) {
  const { busy, wear, choose, chooser } = usePhoto(copy);
  const worn = copy.run.doc.identity.photo;
  // It can be put back for as long as the copy is open.
  const [photo, setPhoto] = useState(worn);
  if (worn && worn !== photo) setPhoto(worn);

  if (!photo) {
    if (copy.run.wantsPhoto) return null;
    return (
      <Row>
        {chooser}
        <Button variant="link" disabled={busy} onClick={choose}>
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
        checked={Boolean(worn)}
        disabled={busy}
        onChange={(isWorn) => void wear(isWorn ? photo : "")}
      />
    </Row>
  );
}
