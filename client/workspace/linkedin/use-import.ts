/*
 * Holds the state of an import and the actions that move it on. Taking a file reads it on the
 * device and sends the result to the backend, which answers with a draft or with warnings to
 * acknowledge first. Edits change only the local draft and the shared map of corrections until
 * confirm sends the profile. Confirm and discard both end by clearing that state.
 */
import { useEffect, useState } from "react";
import type { ConfirmedLinkedInProfile, LinkedInDraft, LinkedInProfile } from "../../../core/contract/linkedin";
import { ceApi } from "../../access/ce-api";
import { useLeaveWarning } from "../../common/use-leave-warning";
import { useAcknowledgement } from "../parts/use-acknowledgement";
import { useWork } from "../parts/use-work";
import { readProfileFile } from "./files/profile-file";

export type ImportStep = "read" | "extract" | "confirm" | "discard";

/** The backend keeps a draft as it was read. Corrections wait here while another tab of the workspace is open. */
const corrected = new Map<string, LinkedInProfile>();

/**
 * Corrections are found by draft id, so those of another draft are not applied. An undefined draft
 * passes through.
 */
const withCorrections = (draft: LinkedInDraft | undefined) =>
  draft && { ...draft, profile: corrected.get(draft.id) ?? draft.profile };

/** The way of a LinkedIn file: read, held as a draft that the person edits, then confirmed or discarded. */
export function useImport(onConfirmed: (profile: ConfirmedLinkedInProfile, text: string) => void) {
  const [draft, setDraft] = useState<LinkedInDraft>();
  /** The last file given. A draft from an earlier visit has none. */
  const [file, setFile] = useState<File>();
  const [step, setStep] = useState<ImportStep>("read");
  const [error, setError] = useState("");
  const [note, setNote] = useState("");
  const { busy, attempt } = useWork(setError);
  const acknowledgement = useAcknowledgement();
  // Only a draft with corrections needs the warning; an unedited one can be fetched again.
  useLeaveWarning(draft !== undefined && corrected.has(draft.id));

  useEffect(() => {
    let isShown = true;
    // If a file has already produced a draft when this reply arrives, the newer draft stays. After
    // unmounting, the reply is ignored.
    ceApi("ce_linkedin_draft").then(
      (reply) => isShown && setDraft((newer) => newer ?? withCorrections(reply.draft)),
      () => {}, // Without the earlier draft the panel simply starts at its drop zone.
    );
    return () => {
      isShown = false;
    };
  }, []);

  // Runs once for a new file and again, with acknowledgeSensitive, when the person goes on despite
  // warnings. The second run reads the file afresh.
  const extract = (given: File, acknowledgeSensitive?: true) =>
    attempt(async () => {
      // Warnings about an earlier file must not remain beside a new one.
      if (!acknowledgeSensitive) acknowledgement.dismiss();
      setFile(given);
      setNote("");
      setStep("read");
      const read = await readProfileFile(given);
      setStep("extract");
      const reply = await ceApi("ce_linkedin_extract", { ...read, acknowledgeSensitive });
      // A reply that is held back ends here with the draft untouched. The file stays in state,
      // which is what goOnDespiteWarnings sends again.
      if (acknowledgement.heldBack(reply)) return;
      setDraft(reply.draft);
      setNote(
        reply.draft.diff.first
          ? "Read. Go through it, correct anything that is wrong, then confirm."
          : "Read. Below is what changed against the profile you already confirmed.",
      );
    });

  // Both callers await the backend first, so a call that fails leaves the draft and its
  // corrections in place. Emptying the map also ends the leave warning.
  function close(lastWord: string) {
    corrected.clear();
    setDraft(undefined);
    setFile(undefined);
    setNote(lastWord);
  }

  return {
    draft,
    file,
    error,
    note,
    busy: busy ? step : undefined,
    warnings: acknowledgement.warnings,
    // Passes the file alone, so that a further argument from a caller cannot count as an
    // acknowledgement.
    take: (given: File) => extract(given),
    goOnDespiteWarnings: () => file && extract(file, true),
    stopAtWarnings() {
      acknowledgement.dismiss();
      setFile(undefined);
    },
    edit(profile: LinkedInProfile) {
      // The map has to be written before setDraft, because withCorrections takes the new profile
      // from it.
      if (draft) corrected.set(draft.id, profile);
      setDraft(withCorrections);
    },
    confirm: ({ id, profile }: LinkedInDraft) =>
      attempt(async () => {
        setStep("confirm");
        const reply = await ceApi("ce_linkedin_confirm", { id, profile });
        close("Imported. Your LinkedIn profile is now part of your evidence.");
        if (reply.profile) onConfirmed(reply.profile, reply.text ?? "");
      }),
    discard: ({ id }: LinkedInDraft) =>
      attempt(async () => {
        setStep("discard");
        await ceApi("ce_linkedin_confirm", { id, discard: true });
        close("");
      }),
  };
}
