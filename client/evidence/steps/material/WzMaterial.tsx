/*
 * Works out which résumé is in play and whether it needs a new check. The source is the one from
 * the ATS check, the one saved with the workspace, or a new one from the drop zone; everything
 * below follows from it: the card or the drop zone, the obstacle that blocks the button, and the
 * text that is sent. `check` hands all material to the import hook, and success leads to
 * `onChecked` and then to the end of the draft. If the hook raises a warning about sensitive
 * content, its button repeats the check with an acknowledgement.
 */
import { useState } from "react";
import { readHandOff } from "../../../ats/landing/hand-off";
import { Button } from "../../../kit/buttons/Button";
import { TextArea } from "../../../kit/fields/TextArea";
import { Tick } from "../../../kit/fields/Tick";
import { CeResumeCard } from "../../../workspace/drop/CeResumeCard";
import { CeResumeDrop } from "../../../workspace/drop/CeResumeDrop";
import { isResumeText } from "../../../workspace/drop/resume-text";
import { useResumeImport } from "../../../workspace/import/use-resume-import";
import { CeLinkedInSource } from "../../../workspace/linkedin/CeLinkedInSource";
import { CeSensitiveWarning } from "../../../workspace/parts/CeSensitiveWarning";
import { dropDraft, readDraft, useKeptDraft } from "../../../workspace/parts/draft";
import { StepPage } from "../parts/StepPage";
import { WzFoot } from "../parts/WzFoot";
import { WzMore } from "../parts/WzMore";
import { WzQ } from "../parts/WzQ";
import type { MaterialProps } from "../props";
import "./material.css";
import { CheckTodo, DesignStatus, ReuseTodo } from "./notes";
import { firstSource } from "./source";
import { WzResumeScanLoader } from "./WzResumeScanLoader";

/** Gathers résumé, LinkedIn profile and notes, and has them checked. */
export function WzMaterial({ ws, atsState, onChecked, onLinkedIn, onSkip, onBack, setError }: MaterialProps) {
  // Read once, on mount. Later writes to the draft by this same step must not feed back into it.
  const [{ notes: keptNotes = "", text = "", fileName = "" }] = useState(() => readDraft("material"));
  // A résumé kept in the draft was brought as a replacement, so it goes before both the checked
  // and the saved one.
  const [chosen, setSource] = useState(() => (text ? "new" : firstSource(ws, atsState)));
  // The ATS state can go away while its résumé is chosen. Choosing again without it avoids a card
  // with no text behind it.
  const source = chosen === "ats" && !atsState ? firstSource(ws, null) : chosen;
  const [quick] = useState(readHandOff);
  // Frozen at mount. Edits are reported upwards at once, and compared with a workspace that
  // already holds them they would look like no change.
  const [firstLinkedIn] = useState(ws?.linkedin_text ?? "");
  const [linkedinText, setLinkedinText] = useState(firstLinkedIn);
  const [profile, setProfile] = useState(ws?.linkedin_profile);
  const [notes, setNotes] = useState(keptNotes);
  const [isImportOpen, setImportOpen] = useState(false);
  // Not part of the draft, so after a return the person has to confirm the notes again.
  const [isCleaned, setCleaned] = useState(false);
  // Remembers how the last check was started, so that going on after a warning repeats the same
  // kind of check.
  const [force, setForce] = useState<true>();
  // A file from the draft goes before the one handed over by the quick check, since it was chosen
  // in this step.
  const brought = text ? { text, fileName } : quick;
  // The draft is dropped only after `onChecked` has resolved. If that fails, notes and file are
  // still there on return.
  const goOn = () => onChecked().then(() => dropDraft("material"));
  // Gets the brought résumé only while the source is "new". After "Replace" on a card, the source
  // changes and the hook receives it then.
  const importing = useResumeImport(setError, goOn, source === "new" ? brought : undefined);
  const { drop, design } = importing;
  // A text equal to the handed-over one is left out. Kept, it would make the next opening start on
  // "new" instead of letting `firstSource` decide.
  useKeptDraft("material", { notes, ...(drop.text !== quick.text && { text: drop.text, fileName: drop.fileName }) });

  // The card shows the text as a person reads it; the one that was checked is sent.
  const readable = atsState?.profile.tidyText ?? atsState?.rawText ?? "";
  const known = {
    ats: { text: readable, fileName: atsState?.profile.file.name, source: "checked in the ATS check" },
    saved: { text: ws?.source_text ?? "", fileName: "", source: "added last time" },
    new: undefined,
  }[source];
  // For "new", `known` is undefined and the text of the drop zone is judged instead. A few stray
  // words need not count as a résumé; `isResumeText` decides.
  const hasResume = isResumeText((known ?? drop).text);
  const hasLinkedIn = isResumeText(linkedinText);
  // Once another résumé is in work, the last check is that of the earlier one.
  const hasLastCheck = Boolean(ws?.diagnosis) && !importing.hasStartedNew;
  // Compares the raw text that was checked, not the tidied one on the card, and ignores blanks at
  // both ends.
  const isSameResume = source === "saved" || (source === "ats" && atsState?.rawText.trim() === ws?.source_text.trim());
  // Any note counts as a change, whereas a LinkedIn text counts only if it differs from the one at
  // mount.
  const isUnchanged = isSameResume && linkedinText.trim() === firstLinkedIn.trim() && !notes.trim();
  // An open LinkedIn import holds this back too, because confirming it may still change the
  // material.
  const reuses = hasLastCheck && isUnchanged && !isImportOpen;
  // A resume is searched for such things. Notes are often copied out of an employer's own papers.
  const isClean = isCleaned || !notes.trim();
  // The first obstacle that applies is the one shown, so the order is the order of what to do
  // next. Without a résumé and with unticked notes, the person reads about the résumé first. An
  // empty result frees the button.
  const obstacle =
    (!hasResume && "Add your resume to continue") ||
    (design === "working" && "Wait until your resume's design is saved") ||
    (isImportOpen && "Confirm or discard your LinkedIn import to continue") ||
    (!isClean && "Tick the box above to continue") ||
    "";

  // "Check again" passes `true` for `forced`, the ordinary button `undefined`. Both start without
  // the acknowledgement, so a warning can come up each time.
  function check(acknowledgeSensitive: boolean, forced: true | undefined) {
    setForce(forced);
    const knownText = { ats: atsState?.rawText, saved: "", new: undefined }[source];
    const resume = { knownText, knownName: known?.fileName };
    // Not awaited: progress shows through `importing.busy`, and a failure reaches the page through
    // `setError`.
    void importing.diagnose({ ...resume, linkedinText, notes, acknowledgeSensitive, force: forced });
  }

  // Blank notes give no box, which fits `isClean`: with nothing written there is nothing to
  // confirm.
  const tick = notes.trim() && (
    <Tick
      label="I removed passwords, API keys, customer data, internal links and other people's personal details."
      checked={isCleaned}
      onChange={setCleaned}
    />
  );

  // One of two footers shows. With reuse, the main button skips the check and the other one forces
  // a new check. Otherwise the main button checks, and "Keep last check" appears only while that
  // check belongs to the résumé in work. A file still being read disables the button without a
  // note of its own.
  return (
    <>
      {importing.busy && <WzResumeScanLoader />}
      {/* Only hidden, so that a check that fails finds everything as it was left. */}
      <div hidden={importing.busy}>
        <StepPage
          title="Add what you already have"
          lead="Your resume is enough to start. Add your LinkedIn profile too and we'll check the two for contradictions."
        >
          {reuses ? (
            <ReuseTodo {...{ hasLinkedIn }} />
          ) : (
            <CheckTodo {...{ hasResume, hasLinkedIn }} isCleaned={notes.trim() ? isCleaned : undefined} />
          )}
          <WzQ label="Your resume">
            {known ? (
              <CeResumeCard {...known} onReplace={() => setSource("new")} />
            ) : (
              <CeResumeDrop id="wz-cv" {...drop} source={drop.text === quick.text ? "from the quick check" : ""} />
            )}
            <DesignStatus reading={drop.reading} design={design} onRetry={importing.retryDesign} />
          </WzQ>
          <WzMore title="LinkedIn profile" tag="Recommended" defaultOpen>
            <p className="wz-hint">
              We compare it with your resume, turn work that's only on LinkedIn into evidence for your case study and
              interview stories, and base your LinkedIn updates on it.
            </p>
            <CeLinkedInSource
              id="wz-li"
              ws={{ linkedin_profile: profile }}
              value={linkedinText}
              onUnconfirmed={setImportOpen}
              onChange={(text) => {
                setLinkedinText(text);
                // Text and profile arrive through separate callbacks and each call carries one
                // field, so the receiver has to merge it and not replace what it has.
                onLinkedIn?.({ linkedin_text: text });
              }}
              onProfile={(imported) => {
                setProfile(imported);
                onLinkedIn?.({ linkedin_profile: imported });
              }}
            />
          </WzMore>
          <WzMore title="Anything else that proves your work" tag="Optional" defaultOpen={Boolean(keptNotes)}>
            <p className="wz-hint">Project descriptions, README excerpts, review quotes, certificates.</p>
            <TextArea label="Notes" hideLabel rows={4} value={notes} onChange={setNotes} />
          </WzMore>
          {hasResume && !drop.reading && !importing.busy && (
            <CeSensitiveWarning {...importing.warning} onContinue={() => check(true, force)} />
          )}
          {reuses ? (
            <WzFoot onBack={onBack} tick={tick} note="Your last check still fits this resume">
              <Button title="Runs a new check on the same resume" onClick={() => check(false, true)}>
                Check again
              </Button>
              <Button variant="coral" onClick={onSkip}>
                Continue with your last check
              </Button>
            </WzFoot>
          ) : (
            <WzFoot onBack={onBack} tick={tick} note={obstacle}>
              {hasLastCheck && <Button onClick={onSkip}>Keep last check</Button>}
              <Button
                variant="coral"
                busy={design === "working"}
                disabled={Boolean(obstacle || drop.reading)}
                onClick={() => check(false, undefined)}
              >
                Check my profile
              </Button>
            </WzFoot>
          )}
        </StepPage>
      </div>
    </>
  );
}
