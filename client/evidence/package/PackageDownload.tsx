import { whenPublished } from "../../common/surface";
import { Button } from "../../kit/buttons/Button";
import { type SetError, useWork } from "../../workspace/parts/use-work";

const downloadPackage = async () => (await whenPublished("ceDownloadPackage"))();

/** All documents in one file. It stands first on the page: most people come for it. */
export function PackageDownload({ setError }: { setError: SetError }) {
  const { busy, attempt } = useWork(setError);
  return (
    <Button className="wz-zip" variant="coral" icon="download" busy={busy} onClick={() => attempt(downloadPackage)}>
      Download my package (ZIP)
    </Button>
  );
}
