import { useEffect, useState } from "react";
import { isEditedCopy } from "../../../core/tailoring/edited-copy";
import { ceApi } from "../../access/ce-api";
import { sentResume } from "../../documents/sent-resume";
import { isPdf } from "../../intake/file-kinds";
import { type OriginalFile, originalFile } from "../../intake/original-file";
import type { CopyProps } from "./props";

/** The PDF that the résumé in work came from, if we still have it. */
async function ownPdf(): Promise<OriginalFile | null> {
  const { resume } = await ceApi("ce_sources");
  const file = resume?.fileSha256 ? await originalFile(resume.fileSha256) : null;
  return file && isPdf({ name: file.name, type: "" }) ? file : null;
}

/**
 * An application goes out with the résumé as its owner made it, until they ask for the copy or work on it: no rebuilt page
 * is as surely what they want to send.
 */
export function useOwnResume({ job, run }: Pick<CopyProps, "job" | "run">) {
  /** Nothing until it is known whether there is one. */
  const [found, setFound] = useState<{ file: OriginalFile | null }>();
  const [choice, setChoice] = useState(() => sentResume.isOwn(job.id));
  const isWanted = choice ?? !isEditedCopy(run);

  useEffect(() => {
    let isGone = false;
    ownPdf()
      .catch(() => null)
      .then((file) => isGone || setFound({ file }));
    return () => {
      isGone = true;
    };
  }, []);

  return {
    /** It goes out instead of the copy. */
    file: (isWanted && found?.file) || undefined,
    canBeChosen: Boolean(found?.file),
    isPending: isWanted && !found,
    choose(isOwn: boolean) {
      sentResume.choose(job.id, isOwn);
      setChoice(isOwn);
    },
  };
}

export type OwnResume = ReturnType<typeof useOwnResume>;
