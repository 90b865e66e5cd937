// The tabs that show the tailored page.
import { useCallback, useState } from "react";
import type { TailoringRun } from "../../../core/contract/tailoring";
import type { PagePart } from "../../../core/resume/doc-path";
import { textsAt } from "../../../core/resume/typed-texts";
import { CeFaceSwitch, type Face, FacePages } from "../../documents/viewer/faces";
import type { OriginalFile } from "../../intake/original-file";
import { Button } from "../../kit/buttons/Button";
import { Row, Stack } from "../../kit/page/layout";
import { CeTemplatePages } from "../../templates/frame/CeTemplatePages";
import { PdfPages } from "../../templates/pdf/PdfPages";
import { PhotoChoice } from "./PhotoChoice";
import type { CopyProps } from "./props";
import { TextPane } from "./TextPane";
import { TlPaper } from "./TlPaper";
import type { Letter } from "./use-letter";
import type { PageEdit } from "./use-page-edit";

interface OwnProps {
  run: TailoringRun;
  letter: Letter;
  file: OriginalFile;
}

/** The person's own résumé, as the download holds it. */
export function OwnResumeTab({ run, letter, file }: OwnProps) {
  // The choice stays in state when the letter loses its text, but is ignored until there is one
  // again.
  const [picked, setPicked] = useState<Face>("resume");
  // The function stays the same until another file comes, so switching faces does not hand
  // PdfPages a new one.
  const read = useCallback(async () => new Uint8Array(await (await file.load()).arrayBuffer()), [file]);
  // FacePages gets null for the resume's pages and so adds just the letter. The pages of the file
  // follow as sheets of their own, in the order in which saveOwn joins them.
  return (
    <>
      {letter.hasText && <CeFaceSwitch light withoutLetter face={picked} onFace={setPicked} />}
      <Stack gap={4} className="tl-sheets">
        {letter.hasText && picked === "both" && (
          <FacePages face="letter" doc={run.doc} letter={{ text: letter.text, portrait: run.portrait }}>
            {null}
          </FacePages>
        )}
        <PdfPages read={read} />
      </Stack>
    </>
  );
}

/**
 * The caller owns edit. TlPaper fills its frame ref, and through that the caller reaches the
 * document being typed in.
 */
interface ResumeProps extends CopyProps {
  edit: PageEdit;
  letter: Letter;
  onEdit: (text: string) => void;
}

export function ResumeTab({ edit, letter, onEdit, ...copy }: ResumeProps) {
  const { run } = copy;
  const [picked, setPicked] = useState<Face>("resume");
  // While the page is edited the letter is put aside without forgetting the choice: with "both"
  // picked, face is "resume" during editing and "both" again afterwards.
  const hasFaces = letter.hasText && !edit.isEditing;
  const face = hasFaces ? picked : "resume";
  const { doc } = edit;
  // A press on a part with texts in the run's document hands them to beginLine; a part without any
  // goes to onEdit instead.
  function press(part: PagePart) {
    const texts = textsAt(run.doc, part);
    if (texts.length) edit.beginLine(texts);
    else onEdit("");
  }
  // Typed text lives in the frame's document. When isEditing turns false the frame is unmounted
  // and that document goes with it, so the text has to be read before. A new run.html during
  // editing would load the frame again and lose the text too. PhotoChoice is keyed by the copy, so
  // another copy starts it afresh.
  return (
    <>
      {edit.isEditing && <p>This is all your text on a plain page. It has its design again once you have saved.</p>}
      {hasFaces && <CeFaceSwitch light withoutLetter face={face} onFace={setPicked} />}
      {edit.isEditing ? (
        <TlPaper html={run.html} editable startAt={edit.startAt} frameRef={edit.frame} />
      ) : (
        <div className="tl-sheets">
          <FacePages {...{ face, doc }} letter={{ text: letter.text, portrait: run.portrait }}>
            <CeTemplatePages doc={doc} onLocate={press} />
          </FacePages>
        </div>
      )}
      {!edit.isEditing && <p className="tl-note">Press any line to change it.</p>}
      {/* Hidden, it still knows a photo that was taken out. */}
      <div hidden={edit.isEditing}>
        <PhotoChoice key={run.generatedCvId} {...copy} />
      </div>
    </>
  );
}

/**
 * The original stands as plain text beside the designed copy. No onLocate is passed here, so
 * pressing a line starts no edit.
 */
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
          <div className="tl-sheets">
            <CeTemplatePages doc={run.doc} />
          </div>
        </Stack>
      </div>
    </>
  );
}
