/*
 * Runs the LinkedIn audit and shows its result. CeLinkedInSource supplies the profile's text,
 * which is kept in state here and sent to ce_linkedin_audit. The update pack is not taken from
 * that answer but from the workspace, so it appears once onDone has had the host load the
 * workspace again. An answer that is held back for sensitive content leads to a warning first, and
 * the person can send the same text again with an acknowledgement.
 */
import { useState } from "react";
import { SHORTEST_AUDITED_TEXT } from "../../../core/contract/linkedin";
import type { Workspace } from "../../../core/contract/workspace";
import { ceApi } from "../../access/ce-api";
import { Button } from "../../kit/buttons/Button";
import { ceDate } from "../../kit/career/texts";
import { Card, Row, Stack } from "../../kit/page/layout";
import { CeSensitiveWarning } from "../parts/CeSensitiveWarning";
import { useAcknowledgement } from "../parts/use-acknowledgement";
import { type SetError, useWork } from "../parts/use-work";
import { CeAuditView } from "./CeAuditView";
import { CeLinkedInSource } from "./CeLinkedInSource";

interface Props {
  ws: Pick<Workspace, "linkedin_text" | "linkedin_profile" | "linkedin_audit"> | undefined;
  /** Something has been stored: the host loads the workspace again. */
  onDone: () => unknown;
  setError: SetError;
  next: () => void;
}

/** Holds the LinkedIn profile against the confirmed evidence, and shows what to change there. */
export function CeLinkedInTab({ ws, onDone, setError, next }: Props) {
  // The workspace sets these two at the first render only. When it is loaded again the audit below
  // follows it, but the text and the profile keep what this tab holds.
  const [linkedinText, setText] = useState(ws?.linkedin_text ?? "");
  const [profile, setProfile] = useState(ws?.linkedin_profile);
  const { busy, attempt } = useWork(setError);
  const { warnings, heldBack, dismiss } = useAcknowledgement();
  const audit = ws?.linkedin_audit;

  // The button starts with false. If the answer is held back, the warning appears, and continuing
  // from there calls this with true.
  const run = (acknowledgeSensitive: boolean) =>
    attempt(async () => {
      // A held-back answer has produced no audit to show, so the workspace is not loaded again.
      // Otherwise the reload is awaited inside the attempt, which makes it part of the same piece
      // of work.
      if (!heldBack(await ceApi("ce_linkedin_audit", { linkedinText, acknowledgeSensitive }))) await onDone();
    });

  return (
    <Stack>
      <Card>
        <p className="dim">
          Add your current profile, then get a new headline, About, Experience and Skills that match your resume and
          confirmed evidence. You apply the changes on LinkedIn yourself; we never log in or post for you.
        </p>
        <CeLinkedInSource
          id="ce-tab-li"
          ws={{ linkedin_profile: profile }}
          value={linkedinText}
          onChange={setText}
          onProfile={(confirmed) => {
            // Kept here at once, so that the card of the confirmed profile need not wait for the
            // reload that onDone starts.
            setProfile(confirmed);
            onDone();
          }}
        />
        <CeSensitiveWarning warnings={warnings} busy={busy} onContinue={() => run(true)} onCancel={dismiss} />
        <Row>
          <Button
            variant={audit ? undefined : "coral"}
            icon="sparkle"
            busy={busy}
            disabled={linkedinText.trim().length < SHORTEST_AUDITED_TEXT}
            onClick={() => run(false)}
          >
            {audit ? "Audit again" : "Audit my LinkedIn"}
          </Button>
          <span className="dim" role="status">
            {busy && "Comparing with your resume and evidence…"}
          </span>
        </Row>
      </Card>
      {audit && (
        <Card title="LinkedIn update pack" note={ceDate(audit.createdAt)}>
          <CeAuditView audit={audit} />
          <Row justify="end">
            <Button variant="coral" icon="arrowR" onClick={next}>
              Next: positioning brief
            </Button>
          </Row>
        </Card>
      )}
    </Stack>
  );
}
