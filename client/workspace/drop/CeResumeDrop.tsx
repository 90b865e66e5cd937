import { useState } from "react";
import { sayNow } from "../../common/lang";
import { local } from "../../common/storage";
import { Button } from "../../kit/buttons/Button";
import { DropZone } from "../../kit/drop-zone/DropZone";
import { useFileChooser } from "../../kit/drop-zone/use-file-chooser";
import { TextArea } from "../../kit/fields/TextArea";
import { Notice } from "../../kit/notice/Notice";
import { Stack } from "../../kit/page/layout";
import { CeResumeCard } from "./CeResumeCard";
import { RESUME_ACCEPT, refusalOf } from "./resume-files";
import { isResumeText } from "./resume-text";

interface Props {
  /** The beginning of its elements' ids. */
  id: string;
  text: string;
  onText: (text: string) => void;
  /** Empty for pasted text. */
  fileName: string;
  onFileName?: (name: string) => void;
  /** Gets a file of a fitting kind and size; reading it is the host's work. */
  onFile: (file: File) => void;
  /** The name of the file that the host is reading. */
  reading: string;
  /** Where the text came from, when the person did not bring it here. */
  source?: string;
}

const KINDS = ["PDF", "JPG", "PNG", "WebP", "TXT"];

/** Takes a résumé as a file or as pasted text, and shows it as a card once there is one. */
export function CeResumeDrop({ id, text, onText, fileName, onFileName, onFile, reading, source }: Props) {
  const [pasting, setPasting] = useState(false);
  const [edited, setEdited] = useState(false);
  const [refusal, setRefusal] = useState("");

  function take(file: File) {
    const reason = refusalOf(file);
    setRefusal(reason);
    if (reason) return;
    setPasting(false);
    setEdited(false);
    onFile(file);
  }
  const { chooser, choose } = useFileChooser({
    id: `${id}-file`,
    accept: RESUME_ACCEPT,
    label: "Resume file",
    onFile: take,
  });

  function paste(pasted: string) {
    onText(pasted);
    onFileName?.("");
  }

  function edit(changed: string) {
    setEdited(true);
    onText(changed);
  }

  function remove() {
    setEdited(false);
    paste("");
    // Or the next visit would start from the quick check's copy of it.
    local.remove("zm_quick_cv");
    local.remove("zm_quick_name");
  }

  // The card stays while its text is rewritten, however short that gets on the way.
  const showsCard = (isResumeText(text) || edited) && !reading && !pasting;
  return (
    <Stack gap={2}>
      {chooser}
      {showsCard ? (
        <CeResumeCard
          {...{ text, fileName, source }}
          idPrefix={id}
          editable
          onText={edit}
          onReplace={choose}
          onRemove={remove}
        />
      ) : pasting ? (
        <>
          <TextArea
            label="Resume text"
            hideLabel
            autoFocus
            rows={8}
            placeholder="Paste the full text of your resume"
            value={text}
            onChange={paste}
          />
          <Button variant="link" onClick={() => setPasting(false)}>
            {isResumeText(text) ? "Done" : "Upload a file instead"}
          </Button>
        </>
      ) : (
        <>
          <DropArea reading={reading} onChoose={choose} onFile={take} />
          {!reading && (
            <Button variant="link" onClick={() => setPasting(true)}>
              Paste the text instead
            </Button>
          )}
        </>
      )}
      <Notice>{refusal}</Notice>
    </Stack>
  );
}

function DropArea({ reading, ...taking }: { reading: string; onChoose: () => void; onFile: (file: File) => void }) {
  if (reading) {
    const title = sayNow("Reading {n}", { n: reading });
    return <DropZone busy title={title} label={title} hint="Scans and photos take up to half a minute." {...taking} />;
  }
  return (
    <DropZone
      title="Drop your resume here"
      overTitle="Drop to upload"
      label="Upload your resume. Drop a file here, or press Enter to choose one"
      hint={
        <>
          or <u>choose a file</u> from your device, up to 8 MB
        </>
      }
      kinds={KINDS}
      {...taking}
    />
  );
}
