/*
 * Takes in a LinkedIn export, either dropped or picked in a file chooser; both ways end in the
 * same onFile. The parent holds the state: while it passes a reading step the drop zone is busy
 * and names that step, otherwise it invites a file. The error sits below in either case.
 */
import { DropZone } from "../../kit/drop-zone/DropZone";
import { useFileChooser } from "../../kit/drop-zone/use-file-chooser";
import { Notice } from "../../kit/notice/Notice";
import { Stack } from "../../kit/page/layout";
import { CE_LI_ACCEPT } from "./files/profile-file";
import type { ImportStep } from "./use-import";

interface Props {
  id: string;
  /** There is a confirmed profile already. */
  again: boolean;
  /**
   * Undefined when no file is being worked on.
   */
  reading: ImportStep | undefined;
  /** Gets every file unchecked. */
  onFile: (file: File) => void;
  err: string;
}

/**
 * These are labels to look at. What the chooser offers is set by CE_LI_ACCEPT, so a new kind of
 * file has to be added in both places.
 */
const KINDS = ["PDF", "DOCX", "CSV", "ZIP"];

export function CeLinkedInDrop({ id, again, reading, onFile, err }: Props) {
  // The accepted types are given to the chooser alone. The drop zone gets no such list, so whoever
  // handles onFile has to check the file.
  const { chooser, choose } = useFileChooser({
    id: `${id}-file`,
    accept: CE_LI_ACCEPT,
    label: "LinkedIn export file",
    onFile,
  });
  // Any step other than "read" gets the second wording.
  const doing = reading === "read" ? "Reading the file" : "Reading the sections";
  return (
    <Stack gap={2}>
      {chooser}
      {reading ? (
        <DropZone
          busy
          title={doing}
          label={doing}
          hint="Going through the sections."
          onChoose={choose}
          onFile={onFile}
        />
      ) : (
        <DropZone
          title={again ? "Drop a newer LinkedIn export here" : "Drop your LinkedIn export here"}
          overTitle="Drop to upload"
          label="Upload your LinkedIn export. Drop a file here, or press Enter to choose one"
          hint={
            <>
              or <u>choose a file</u> from your device, up to 8 MB
            </>
          }
          kinds={KINDS}
          onChoose={choose}
          onFile={onFile}
        />
      )}
      <p className="ce-li-hint">
        In LinkedIn, open your profile and choose <b>Resources → Save to PDF</b>, or{" "}
        <b>Settings → Get a copy of your data</b>.
      </p>
      <Notice>{err}</Notice>
    </Stack>
  );
}
