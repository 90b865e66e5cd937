/*
 * Shows the draft of a call as a card from which it can be opened, discarded or saved. The draft
 * and the request for approval come in as props, and every action goes out through zmvCall; only
 * the busy flag and the last save error are kept here. The save button exists only while approval
 * is requested, so before that the draft can be viewed but not saved from this card.
 */
import { useState } from "react";
import type { ResumeDraft } from "../../../../core/contract/voice";
import { messageOf } from "../../../common/texts";
import { Button } from "../../../kit/buttons/Button";
import { Notice } from "../../../kit/notice/Notice";
import { Sentence } from "../../../kit/page/Sentence";
import { zmvCall } from "../../core/zmv-call";
import { PERSONS_OWN } from "../../page/guards";

interface Props {
  draft: ResumeDraft;
  /** Odalie, or the person, wants it saved. */
  approvalRequested: boolean;
}

/** The résumé that a call works on. Only the person saves it. */
export function ResumeDraftCard({ draft, approvalRequested }: Props) {
  const { title, language, replacesExisting, previousDocumentTitle } = draft;
  const [error, setError] = useState("");
  const [busy, setBusy] = useState(false);

  // Clears the old message first, so that a shown error belongs to the latest try. Failures are
  // caught in here, which is why the button can drop the promise with `void`.
  async function save() {
    setBusy(true);
    setError("");
    try {
      await zmvCall.approveResumeDraft();
    } catch (failure) {
      setError(messageOf(failure, "The resume could not be saved."));
    }
    // Reached after success and failure alike, because the catch does not throw again. Without it
    // a failed save would leave the button busy.
    setBusy(false);
  }

  return (
    <section className="zmv-card" aria-label="Resume draft preview" {...PERSONS_OWN}>
      <header>
        <div>
          <span>Resume draft · not saved</span>
          <strong translate="no">{`${title} · ${language}`}</strong>
        </div>
        <Button small icon="play" onClick={zmvCall.openResumePlayer}>
          Open media player
        </Button>
        <Button small onClick={() => zmvCall.updateDraft(null)}>
          Discard
        </Button>
      </header>
      <div className="zmv-card-row">
        <p>
          The full document preview, editing tools and template gallery are presented in the existing resume media
          player.
        </p>
        <Button small icon="pencil" onClick={zmvCall.openResumePlayer}>
          Open editor
        </Button>
      </div>
      <Notice>{error}</Notice>
      <footer>
        <p>
          {replacesExisting ? (
            <>
              <Replaced {...{ previousDocumentTitle, approvalRequested }} />{" "}
              <span>The current file becomes an older version.</span>
            </>
          ) : (
            <span>
              {approvalRequested
                ? "Odalie is waiting for your approval to save this resume."
                : "Review the preview; Odalie will ask before saving."}
            </span>
          )}
        </p>
        {approvalRequested && (
          <Button small variant="primary" busy={busy} onClick={() => void save()}>
            {replacesExisting ? "Replace current resume" : "Save this resume"}
          </Button>
        )}
      </footer>
    </section>
  );
}

/**
 * Used only when the draft replaces something. A known title is named; a missing or empty one
 * falls back to the type and language. Either way the wording changes from "This will replace" to
 * "Saving will replace" once approval is requested.
 */
function Replaced({
  previousDocumentTitle,
  approvalRequested,
}: Pick<ResumeDraft, "previousDocumentTitle"> & Pick<Props, "approvalRequested">) {
  if (previousDocumentTitle) {
    // `{name}` is plain text here, not a template value: Sentence gets the bold title under that
    // same name.
    const text = approvalRequested ? "Saving will replace {name}." : "This will replace {name}.";
    return <Sentence text={text} name={<b>{previousDocumentTitle}</b>} />;
  }
  return (
    <span>
      {approvalRequested
        ? "Saving will replace the current resume of this type and language."
        : "This will replace the current resume of this type and language."}
    </span>
  );
}
