// The tabs that show the tailored page.
import { useState } from "react";
import type { TailoringRun } from "../../../core/contract/tailoring";
import { CeCoverLetterPage, CeFaceSwitch, type Face } from "../../documents/viewer/faces";
import { Button } from "../../kit/buttons/Button";
import { Row, Stack } from "../../kit/page/layout";
import { PhotoChoice } from "./PhotoChoice";
import type { CopyProps } from "./props";
import { TextPane } from "./TextPane";
import { TlPaper } from "./TlPaper";
import type { Letter } from "./use-letter";
import type { PageEdit } from "./use-page-edit";

export function ResumeTab({ edit, letter, ...copy }: CopyProps & { edit: PageEdit; letter: Letter }) {
  const { run } = copy;
  const [picked, setPicked] = useState<Face>("resume");
  const hasFaces = letter.hasText && !edit.isEditing;
  const face = hasFaces ? picked : "resume";
  const { doc, portrait, job } = run;
  return (
    <>
      {edit.isEditing && (
        <p>Click any text in the page to change it, then save. Your original resume is not changed.</p>
      )}
      <PhotoChoice key={run.generatedCvId} {...copy} disabled={edit.isEditing} />
      {hasFaces && <CeFaceSwitch light face={face} onFace={setPicked} />}
      {face !== "resume" && (
        <div className="tl-letter">
          <CeCoverLetterPage {...{ doc, portrait }} text={letter.text} jobTitle={job.title} jobCompany={job.company} />
        </div>
      )}
      {face !== "letter" && (
        <TlPaper key={edit.reloadKey} html={run.html} editable={edit.isEditing} frameRef={edit.frame} />
      )}
    </>
  );
}

export function CompareTab({ run, onUse }: { run: TailoringRun; onUse: () => void }) {
  return (
    <>
      <Row justify="space-between">
        <div>
          <strong>Review before you use it</strong>
          <p>Compare the original with the tailored copy. Your original resume stays unchanged.</p>
        </div>
        <Button small onClick={onUse}>
          Use this version
        </Button>
      </Row>
      <div className="tl-two tl-compare">
        <TextPane title="Original resume" text={run.originalText} />
        <Stack as="section" gap={2}>
          <h3 className="upper dim">Tailored resume</h3>
          <TlPaper html={run.html} />
        </Stack>
      </div>
    </>
  );
}
