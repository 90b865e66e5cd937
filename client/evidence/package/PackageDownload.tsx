import { useState } from "react";
import { whenPublished } from "../../common/surface";
import { oneOrMany } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { Notice } from "../../kit/notice/Notice";
import { type SetError, useWork } from "../../workspace/parts/use-work";

/** All documents in one file. It stands first on the page: most people come for it. */
export function PackageDownload({ setError }: { setError: SetError }) {
  const { busy, attempt } = useWork(setError);
  const [saved, setSaved] = useState(0);
  async function download() {
    setSaved(0);
    const { inside } = await (await whenPublished("ceDownloadPackage"))();
    setSaved(inside);
  }
  return (
    <>
      <Button className="wz-zip" variant="coral" icon="download" busy={busy} onClick={() => attempt(download)}>
        {busy ? "Making the ZIP…" : "Download my package (ZIP)"}
      </Button>
      <Notice kind="good">
        {saved > 0 && oneOrMany(saved, "Saved in one ZIP: 1 document.", `Saved in one ZIP: ${saved} documents.`)}
      </Notice>
    </>
  );
}
