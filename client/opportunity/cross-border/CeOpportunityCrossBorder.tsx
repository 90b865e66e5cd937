/*
 * Loads, edits and saves the private review of one case. One endpoint does both jobs: called with
 * the id alone it reads, called with `save` it stores a new version, and the key found in the
 * reply tells which answer came. The form shows what has been typed or else the last saved review,
 * and its parts hand back whole new forms instead of changing the old one. Without eligibility a
 * saved review stays readable but can't be edited or saved.
 */
import { useEffect, useState } from "react";
import type { CrossBorderReview, CrossBorderState } from "../../../core/contract/cross-border";
import { reviewToEdit } from "../../../core/opportunity/cross-border";
import { ceApi } from "../../access/ce-api";
import { Button } from "../../kit/buttons/Button";
import { ceDate } from "../../kit/career/texts";
import { Tick } from "../../kit/fields/Tick";
import { ZmInfo } from "../../kit/notes/ZmInfo";
import { Notice } from "../../kit/notice/Notice";
import { Stack } from "../../kit/page/layout";
import type { PanelProps } from "../case/panel-props";
import { useRequestId, useRequests } from "../requests";
import { useTyped } from "../typed";
import { Declarations } from "./Declarations";
import { Finding } from "./Finding";

/** What somebody finds out for themselves about working across a border. Nothing else ever reads it. */
export function CeOpportunityCrossBorder({ detail }: Pick<PanelProps, "detail">) {
  const { id } = detail.opportunity;
  const [state, setState] = useState<CrossBorderState>();
  // Undefined means that nothing has been typed, so the form follows the saved review. The first
  // edit puts a complete form here, which from then on takes precedence.
  const [typed, setTyped] = useTyped<CrossBorderReview | undefined>(id, "border", () => undefined);
  // Lives just as long as this component: when it is mounted anew, the tick has to be set again
  // before saving.
  const [isPrivate, setIsPrivate] = useState(false);
  const { busy, error, request } = useRequests();
  const requestId = useRequestId();

  // Runs again for another case. `request` is a dependency too and must keep its identity between
  // renders, or every render caused by the reply would start another load.
  useEffect(() => {
    void request(
      () => ceApi("ce_opportunity_cross_border_review", { id }),
      (reply) => {
        if ("eligible" in reply) setState(reply);
      },
    );
  }, [id, request]);

  // The form waits for the first reply. This matters for `Declarations`, which takes its
  // citizenship text from the form once, when it mounts. A failed load leaves the heading and the
  // error here.
  if (!state) {
    return (
      <section aria-label="Cross-border opportunity review">
        <h3>Cross-border review</h3>
        {busy && <p role="status">Loading private review…</p>}
        <Notice>{error}</Notice>
      </section>
    );
  }
  const { eligible, stale, latest } = state;
  const form = typed ?? reviewToEdit(latest?.payload);
  // Not eligible and nothing saved: there is nothing to read or begin. Not eligible with a saved
  // version goes on to the read-only form.
  if (!eligible && !latest)
    return (
      <ZmInfo icon="pin">
        This case is closed or its application was sent, so no cross-border review can begin any more.
      </ZmInfo>
    );

  // Keeps the `typed` object of the moment of the press. Every edit creates a new object, so if
  // the receiver still finds the same one, nothing was typed during the request, and clearing it
  // lets the form follow the version just saved. If it differs, the later edits stay.
  const save = () => {
    // `privacyConfirmed` is fixed to true here, so the button must stay disabled until the box is
    // ticked; `save` itself does not check it. The same fields go into the request and to
    // `requestId.for`, which ties the request id to this content.
    const fields = { id, save: true, privacyConfirmed: true, payload: form } as const;
    void request(
      () => ceApi("ce_opportunity_cross_border_review", { ...fields, requestId: requestId.for(fields) }),
      (reply) => {
        // Done as soon as a reply is received, before its shape is looked at, so the next save
        // does not carry on with this id.
        requestId.done();
        if (!("review" in reply)) return;
        // A version saved just now can't be stale. Eligibility is not taken from this reply, so
        // the loaded value is carried over.
        setState({ eligible, stale: false, latest: reply.review });
        // Whoever typed on meanwhile keeps that.
        setTyped((last) => (last === typed ? undefined : last));
      },
    );
  };

  return (
    <Stack as="section" aria-label="Cross-border opportunity review">
      <h3>Cross-border opportunity review</h3>
      <p className="dim">
        This is your private, structured review—not a legal assessment, eligibility engine, or score. Zelmora does not
        verify entered source quotes. Declarations stay private to this account and are not included in employer or
        interview exports. You can leave sensitive items as “Not shared.”
      </p>
      <p className="dim">
        An employer of record (EOR) provider being available in a country does not mean this employer accepts hiring
        through one. Mark an EOR route as supported only when the employer's own source says so.
      </p>
      {!eligible && (
        <Notice kind="info">
          This opportunity is closed or already activated, so the private review is read-only.
        </Notice>
      )}
      {stale && eligible && (
        <Notice kind="info">
          The saved review belongs to an earlier version of this opportunity. Check it again and save a new private
          version.
        </Notice>
      )}
      <Declarations form={form} onChange={setTyped} readOnly={!eligible} />
      <Stack gap={1}>
        <h3>Employer-source findings</h3>
        <p className="dim">
          Choose your current finding for each question. “Supported” or “Contradicted” needs a public HTTPS source and
          excerpt; uncertain legal or employment questions should remain for a qualified specialist.
        </p>
      </Stack>
      {form.employerFindings.map((finding) => (
        <Finding
          key={finding.field}
          finding={finding}
          readOnly={!eligible}
          onChange={(changed) =>
            setTyped({
              ...form,
              employerFindings: form.employerFindings.map((one) => (one === finding ? changed : one)),
            })
          }
        />
      ))}
      {eligible && (
        <>
          <Tick
            label="I understand this review is private and is not legal advice or a determination of eligibility."
            checked={isPrivate}
            onChange={setIsPrivate}
          />
          <Button variant="coral" busy={busy} disabled={!isPrivate} onClick={save}>
            {busy ? "Saving…" : "Save private review version"}
          </Button>
        </>
      )}
      <Notice reveal>{error}</Notice>
      {latest && (
        <p className="dim" role="status">
          {`Private version ${latest.revision} saved · ${ceDate(latest.created_at)}. No overall feasibility score or conclusion was generated.`}
        </p>
      )}
    </Stack>
  );
}
