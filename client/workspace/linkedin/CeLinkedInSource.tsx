/*
 * Leads an import from the file to the confirmed profile. useImport holds the draft, the step
 * under way and the messages; what is drawn here depends on whether there is a draft. Without one
 * there is the drop zone, the warnings about sensitive content and the profile confirmed earlier.
 * With one there is the review, which is left by discarding or confirming. The host hears of the
 * text and the profile through callbacks.
 */
import { useEffect } from "react";
import type { ConfirmedLinkedInProfile } from "../../../core/contract/linkedin";
import type { Workspace } from "../../../core/contract/workspace";
import { Button } from "../../kit/buttons/Button";
import { Notice } from "../../kit/notice/Notice";
import { Row, Stack } from "../../kit/page/layout";
import { CeSensitiveWarning } from "../parts/CeSensitiveWarning";
import { CeLinkedInDrop } from "./CeLinkedInDrop";
import { CeLinkedInProfilePreview } from "./CeLinkedInProfilePreview";
import { DraftReview } from "./draft/DraftReview";
import "./linkedin.css";
import { useImport } from "./use-import";

interface Props {
  /** The beginning of its elements' ids. */
  id: string;
  /**
   * Only the confirmed profile is needed, so a host can pass a record made from its own state, as
   * CeLinkedInTab does.
   */
  ws: Pick<Workspace, "linkedin_profile"> | null | undefined;
  /** The text of the confirmed profile. */
  value: string;
  /** Both are told once the person has confirmed an import. */
  onChange: (text: string) => void;
  onProfile: (profile: ConfirmedLinkedInProfile) => void;
  /** Hears whether an import is under way or waits to be confirmed. */
  onUnconfirmed?: (isOpen: boolean) => void;
}

/** Brings a LinkedIn profile into the evidence. Nothing reaches the saved one before the person confirms it. */
export function CeLinkedInSource({ id, ws, value, onChange, onProfile, onUnconfirmed }: Props) {
  // The text is handed over before the profile, because a host may load the workspace again on
  // onProfile, and by then it has been given both.
  const importing = useImport((profile, text) => {
    onChange(text);
    onProfile(profile);
  });
  const { draft, busy, error } = importing;
  // An error takes the place of the note, so the two are not shown together.
  const note = !error && importing.note;
  // True while a file is being read, when there is no draft yet, and also while a finished draft
  // waits with nothing under way.
  const isOpen = Boolean(draft || busy);
  // Also reports the first state after mounting. The callback is a dependency, so a host that
  // passes a new function at each render is called after each one; a stable function is called
  // only on a change.
  useEffect(() => {
    onUnconfirmed?.(isOpen);
  }, [isOpen, onUnconfirmed]);

  if (!draft) {
    const confirmed = ws?.linkedin_profile;
    return (
      <Stack gap={3}>
        <CeLinkedInDrop id={id} again={Boolean(confirmed)} reading={busy} onFile={importing.take} err={error} />
        <CeSensitiveWarning
          warnings={importing.warnings}
          busy={Boolean(busy)}
          onContinue={importing.goOnDespiteWarnings}
          onCancel={importing.stopAtWarnings}
        />
        <CeLinkedInProfilePreview profile={confirmed} text={value} />
        <Notice kind="good" reveal>
          {note}
        </Notice>
      </Stack>
    );
  }
  // Both buttons are disabled during any step, so a draft cannot be discarded while it is being
  // confirmed. The busy mark goes only to the button whose step is running. Both get the draft as
  // it is at this render, with the edits made so far.
  return (
    <Stack gap={3}>
      <Notice kind="info">{note}</Notice>
      <DraftReview draft={draft} file={importing.file} onChange={importing.edit} />
      <Stack gap={2} className="ce-li-bar">
        <Notice>{error}</Notice>
        <Row gap={2}>
          <p className="dim">Nothing is saved to your profile until you confirm.</p>
          <Button disabled={Boolean(busy)} busy={busy === "discard"} onClick={() => importing.discard(draft)}>
            Discard
          </Button>
          <Button
            variant="primary"
            icon="check"
            disabled={Boolean(busy)}
            busy={busy === "confirm"}
            onClick={() => importing.confirm(draft)}
          >
            Confirm import
          </Button>
        </Row>
      </Stack>
    </Stack>
  );
}
