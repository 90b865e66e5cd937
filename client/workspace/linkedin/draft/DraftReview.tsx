/*
 * Puts the notes of a draft above two columns: the source document, and beside it the editable
 * sections with the kept entries. Edits leave through onChange as a whole profile. The excerpt to
 * show is held here instead, because the sections set it and the document reads it.
 */
import { useState } from "react";
import type { LinkedInDraft, LinkedInProfile } from "../../../../core/contract/linkedin";
import { Stack } from "../../../kit/page/layout";
import type { Mark } from "../PageBox";
import { CeLiDocument } from "./CeLiDocument";
import { CeLiKept } from "./CeLiKept";
import { CeLiSections } from "./CeLiSections";
import { DraftNotes } from "./DraftNotes";

interface Props {
  draft: LinkedInDraft;
  file: File | undefined;
  onChange: (profile: LinkedInProfile) => void;
}

/** A draft beside the text that it was read from. */
export function DraftReview({ draft, file, onChange }: Props) {
  // Each request stores a new object, so asking for the same excerpt again still causes a render.
  const [mark, setMark] = useState<Mark>();
  const { profile, diff, previous, fileName, text } = draft;
  return (
    <>
      <DraftNotes draft={draft} />
      <div className="ce-li-work">
        <CeLiDocument {...{ fileName, text, file, mark }} />
        <Stack gap={5}>
          <CeLiSections {...{ profile, diff, onChange }} onShow={(excerpt) => setMark({ excerpt })} />
          <CeLiKept {...{ previous, profile, onChange }} />
        </Stack>
      </div>
    </>
  );
}
