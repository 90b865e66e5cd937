import { useEffect, useState } from "react";
import { useFetched } from "../../../common/surface";
import { s } from "../../../common/texts";
import { Button } from "../../../kit/buttons/Button";
import { Icon } from "../../../kit/icons";
import { Row, Stack } from "../../../kit/page/layout";
import { endingOf } from "../files/profile-file";
import { type Mark, PageBox } from "../PageBox";

interface Props {
  fileName: string;
  text: string;
  file: File | undefined;
  mark: Mark | undefined;
}

/** The text that a draft was read from. It stays in view while the editor scrolls. */
export function CeLiDocument({ fileName, text, file, mark }: Props) {
  const words = text.match(/\S+/g)?.length ?? 0;
  return (
    <Stack gap={2} className="ce-li-doc">
      <Row gap={2}>
        <Icon.file />
        {fileName ? <strong translate="no">{fileName}</strong> : <strong>Your LinkedIn export</strong>}
        <span className="dim">{`${words} word${s(words)}`}</span>
        {file && endingOf(file) === "pdf" && <OpenPdf file={file} />}
      </Row>
      <PageBox label="The document as it was read" text={text} mark={mark} />
      <p className="ce-li-hint">This is what we read. Every field on the right points back into it.</p>
    </Stack>
  );
}

function OpenPdf({ file }: { file: File }) {
  const viewer = useFetched("ZMMedia");
  const [src, setSrc] = useState("");
  useEffect(() => {
    // The type is set here: a page that only calls itself a PDF must not run in the viewer's frame.
    const address = URL.createObjectURL(new Blob([file], { type: "application/pdf" }));
    setSrc(address);
    return () => URL.revokeObjectURL(address);
  }, [file]);
  return (
    <Button variant="link" onClick={() => viewer?.open([{ type: "pdf", src, title: file.name }])}>
      Open the document
    </Button>
  );
}
