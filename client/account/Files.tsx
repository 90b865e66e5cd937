/*
 * Lists the person's stored files, with a link to open each and a button to delete it. The list is
 * fetched once when the card is mounted and afterwards changed in place, without being fetched
 * again. A failed deletion is reported through the page's shared news.
 */
import { useEffect, useState } from "react";
import type { UploadedFile } from "../../core/contract/account";
import { ZMAuth } from "../access/auth";
import { sayNow, useLang } from "../common/lang";
import { kilobytes } from "../common/texts";
import { IconButton } from "../kit/buttons/IconButton";
import { Icon } from "../kit/icons";
import { Card, Stack } from "../kit/page/layout";
import { KeptUntil } from "../workspace/data/KeptUntil";
import type { News } from "./use-news";

/** What the person has uploaded, and the copies that were kept of what they downloaded. */
export function Files({ news }: { news: News }) {
  // Undefined means still loading, and an empty list means that there is nothing to show; the text
  // below depends on that difference.
  const [files, setFiles] = useState<UploadedFile[]>();
  useEffect(() => {
    // A list that cannot be had is shown as empty; the page's other cards say what is wrong.
    ZMAuth.listFiles().then(
      (reply) => setFiles(reply.files),
      () => setFiles([]),
    );
  }, []);

  async function remove(id: string) {
    try {
      await ZMAuth.deleteFile(id);
      // The line goes only after the backend has answered, so a failed deletion leaves it in
      // place. Filtering the latest list, and not the one from when the button was pressed, keeps
      // two overlapping deletions from bringing a line back.
      setFiles((all) => all?.filter((file) => file.id !== id));
    } catch (failure) {
      news.fail(failure);
    }
  }

  return (
    <Card title="Your files" className="ac-card">
      <p className="ac-note dim">
        Stored on our own server, not with a storage provider. Delete one and the file is gone from disk.
      </p>
      {files?.length ? (
        <Stack as="ul" gap={1} className="ac-lines">
          {files.map((file) => (
            <FileLine key={file.id} file={file} onRemove={() => remove(file.id)} />
          ))}
        </Stack>
      ) : (
        <p role="status">{files ? "Nothing uploaded yet." : "Loading…"}</p>
      )}
    </Card>
  );
}

function FileLine({ file, onRemove }: { file: UploadedFile; onRemove: () => void }) {
  const { id, filename, bytes, keptSince } = file;
  // Called for the redraw alone: sayNow gives a finished string, which would otherwise stay in the
  // old language after a change.
  useLang();
  // Already in the person's language with the file name filled in, as in "Delete cv.pdf", so the
  // button is marked as not to be translated again.
  const deletes = sayNow("Delete {n}", { n: filename });
  return (
    <li>
      <span className="ac-line-mark">
        <Icon.file />
      </span>
      <span className="ac-line-text">
        <a href={ZMAuth.fileUrl(id)} target="_blank" rel="noopener" translate="no">
          {filename}
        </a>
        <span>
          <span translate="no">{`${kilobytes(bytes)} KB`}</span>
          {keptSince && (
            <>
              {" · "}
              <KeptUntil since={keptSince} />
            </>
          )}
        </span>
      </span>
      <IconButton icon="trash" label={deletes} title={deletes} translate="no" onClick={onRemove} />
    </li>
  );
}
