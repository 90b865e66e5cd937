import { useState } from "react";
import { whenPublished } from "../../common/surface";
import { Button } from "../../kit/buttons/Button";
import { Notice } from "../../kit/notice/Notice";
import { type SetError, useWork } from "../../workspace/parts/use-work";

/** All documents in one file. It stands first on the page: most people come for it. */
export function PackageDownload({ setError }: { setError: SetError }) {
  const { busy, attempt } = useWork(setError);
  const [isSaved, setSaved] = useState(false);
  async function download() {
    setSaved(false);
    await (await whenPublished("ceDownloadPackage"))();
    setSaved(true);
  }
  return (
    <>
      <Button className="wz-zip" variant="coral" icon="download" busy={busy} onClick={() => attempt(download)}>
        {busy ? "Making the ZIP…" : "Download my package (ZIP)"}
      </Button>
      {/* Letters and reports lie beside the documents, so a number of files would be another one than the page's. */}
      <Notice kind="good">{isSaved && "Your documents are saved in one ZIP."}</Notice>
    </>
  );
}
