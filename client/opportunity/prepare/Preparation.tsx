/*
 * Lays out the preparation panel in the order of the work: preview the materials, settle the
 * checks, write the letter, create a version, decide on it. One usePreparation state feeds the
 * sections, which read its values and call its actions. The sections need a packages reply, so
 * until the first one arrives there is only the introduction, the notice and the load button. What
 * the view keeps for itself is a preview counter and two scroll targets that take the person to
 * what they asked for or have to decide.
 */
import { useEffect, useRef, useState } from "react";
import type { PackagesReply } from "../../../core/contract/case-mail";
import { isUnverifiable } from "../../../core/opportunity/guide";
import { readinessOf } from "../../../core/opportunity/readiness";
import { ceOpportunityResumeText } from "../../../core/opportunity/resume-text";
import { smoothly } from "../../common/media";
import { Disclosure } from "../../kit/disclosure/Disclosure";
import { Field } from "../../kit/fields/Field";
import { TextArea } from "../../kit/fields/TextArea";
import { Tick } from "../../kit/fields/Tick";
import { ZmInfo } from "../../kit/notes/ZmInfo";
import { Notice } from "../../kit/notice/Notice";
import { Row, Stack } from "../../kit/page/layout";
import type { PanelProps } from "../case/panel-props";
import { OperationButton } from "../OperationButton";
import { Checklist } from "./Checklist";
import { EarlierPackages, LatestPackage } from "./PackageVersions";
import "./prepare.css";
import { type PreparationState, usePreparation } from "./use-preparation";

/** Freezes what an employer would get into a version that the person accepts or rejects. It sends nothing. */
export function CeOpportunityPreparation(props: PanelProps) {
  // Called once for the whole panel, since the sections depend on each other: an unsaved edit in
  // the letter section blocks creating a version in the form below it.
  const state = usePreparation(props);
  // A reload shows the status line while the sections stay on screen, because they hang on reply
  // and not on busy.
  const { reply, busy } = state;
  return (
    <Stack as="section" gap={4} aria-label="Prepared opportunity">
      <Stack gap={1}>
        <h3>Prepared opportunity</h3>
        <p className="dim">
          Freeze the selected resume, existing cover letter and chosen evidence into a package. Accepting a package does
          not send it or authorise an external action.
        </p>
      </Stack>
      <Notice reveal>{state.error}</Notice>
      {busy && (
        <p className="dim" role="status">
          Loading package…
        </p>
      )}
      <OperationButton small icon="refresh" busy={busy} onClick={state.load}>
        Review preparation
      </OperationButton>
      {reply && <Loaded {...props} state={state} reply={reply} />}
    </Stack>
  );
}

interface LoadedProps extends PanelProps {
  state: PreparationState;
  /**
   * Passed next to state, where it may still be undefined, so the sections can read it without a
   * check.
   */
  reply: PackagesReply;
}

function Loaded({ detail, onNavigate, state, reply }: LoadedProps) {
  // Counts the requests for a preview instead of noting open or closed. At 0 the preview starts
  // closed. Going from 0 to 1 changes the key and mounts it open, and going from 1 to 2 does so
  // again after the person has closed it. A boolean that is already true would change nothing the
  // second time.
  const [previews, setPreviews] = useState(0);
  // Sits on the wrapping div, which stays in place while the Disclosure inside is replaced with
  // each new key.
  const materials = useRef<HTMLDivElement>(null);
  // Does nothing on mount, when the counter is 0. Later it runs after the render that put the
  // newly opened preview in place, so the target is there to scroll to.
  useEffect(() => {
    if (previews) materials.current?.scrollIntoView({ block: "start", behavior: smoothly() });
  }, [previews]);
  // The warning further down depends on isReady alone, whereas the checklist folds away only if
  // the document also matches and no validation issue is left. A ready case with one issue
  // therefore shows the checklist unfolded and no warning.
  const { isReady } = readinessOf(detail);
  // Relies on the newest package coming first. From [c, b, a] it takes c as latest and [b, a] as
  // earlier; an empty list gives undefined and an empty rest.
  const [latest, ...earlier] = reply.packages;
  // A new version stands below all that led to it, and the person's word on it comes next.
  const decision = useRef<HTMLDivElement>(null);
  // A declined latest package counts as none, so the form for a new version is again the next
  // step. The flag is also that form's key: creating the first version turns it from false to true
  // and mounts the form closed, and declining turns it back and mounts it open.
  const hasPackage = latest !== undefined && latest.status !== "DECLINED";
  // Holds the package id while a decision is due, otherwise a value that is not truthy. Including
  // busy delays the scroll until the request is over. With the id in place of a plain true, a
  // different version waiting for a decision sets off the effect as well.
  const waiting = latest?.status === "REVIEW_REQUIRED" && !state.busy && latest.id;
  useEffect(() => {
    if (waiting) decision.current?.scrollIntoView({ block: "start", behavior: smoothly() });
  }, [waiting]);
  // Built once because it goes to one of two places below: into a folded section when all is
  // settled, or into plain view when something is open.
  const checklist = (
    <Checklist detail={detail} reply={reply} onNavigate={onNavigate} onPreview={() => setPreviews(previews + 1)} />
  );
  return (
    <>
      <div ref={materials}>
        {/* A new one each time it is asked for, since from then on the person opens and closes it. */}
        <Disclosure key={previews} title="Preview application materials" defaultOpen={previews > 0}>
          <Stack gap={3}>
            <p className="dim">
              You can read the saved materials and draft your message while checks are unresolved. Creating and
              accepting a package still requires the checks below.
            </p>
            <h4>Selected resume</h4>
            <p className="oc-lines" translate="no">
              {ceOpportunityResumeText(detail.opportunity.artifact_snapshot.content.doc)}
            </p>
            <h4>Cover letter</h4>
            {reply.coverLetterAvailable ? (
              <p className="oc-lines" translate="no">
                {reply.coverLetter}
              </p>
            ) : (
              <p>No cover letter is saved for this tailored resume yet.</p>
            )}
          </Stack>
        </Disclosure>
      </div>
      {isReady && reply.documentMatches && !reply.validationIssues.length ? (
        // All of it is settled, and what follows is the way on.
        <Disclosure title="Before you create a package">{checklist}</Disclosure>
      ) : (
        <Stack gap={3}>
          <h4>Before you create a package</h4>
          {checklist}
        </Stack>
      )}
      <CoverLetter state={state} reply={reply} />
      {!isReady && (
        <ZmInfo tone="warn" icon="target">
          {isUnverifiable(detail) ? (
            <p>
              Zelmora cannot verify this posting, so it makes no package for it. Download your resume and letter, and
              apply where the posting says.
            </p>
          ) : (
            <p>Settle the open points above first. You can read your documents and write your message now.</p>
          )}
        </ZmInfo>
      )}
      <NewVersion key={String(hasPackage)} state={state} reply={reply} isReady={isReady} isNext={!hasPackage} />
      <div ref={decision}>{latest && <LatestPackage latest={latest} state={state} isReady={isReady} />}</div>
      {earlier.length > 0 && <EarlierPackages packages={earlier} />}
    </>
  );
}

/**
 * The two buttons keep out of each other's way. Saving needs an edited text that is not blank, and
 * the writer needs an unedited one, so it cannot replace what the person has typed. It is offered
 * only while the reply has no letter, which is also when this section starts open.
 */
function CoverLetter({ state, reply }: Pick<LoadedProps, "state" | "reply">) {
  const { busy, letter } = state;
  return (
    <Disclosure title="Cover letter document workflow" defaultOpen={!reply.coverLetterAvailable}>
      <Stack gap={3}>
        <p className="dim">
          Write and save your cover letter here, or explicitly request the existing cover-letter writer. This edits only
          the letter for this tailored resume.
        </p>
        <TextArea
          label="Cover letter text"
          rows={7}
          maxLength={8_000}
          disabled={busy}
          value={letter.text}
          onChange={state.editLetter}
        />
        <Row gap={2}>
          <OperationButton busy={busy} disabled={!letter.isEdited || !letter.text.trim()} onClick={state.saveLetter}>
            Save cover letter
          </OperationButton>
          {!reply.coverLetterAvailable && (
            <OperationButton icon="pencil" busy={busy} disabled={letter.isEdited} onClick={state.writeLetter}>
              Write cover letter
            </OperationButton>
          )}
        </Row>
      </Stack>
    </Disclosure>
  );
}

interface NewVersionProps extends Pick<LoadedProps, "state" | "reply"> {
  /**
   * The form can be filled in while this is false; only the button that creates the version waits
   * for it.
   */
  isReady: boolean;
  /** Nothing else leads on. */
  isNext: boolean;
}

/**
 * Each missing entry has its own line above the button, so a disabled button explains itself.
 * Missing readiness has none here, because the parent shows that warning above the form. An
 * outreach text of spaces alone counts as blank.
 */
function NewVersion({ state, reply, isReady, isNext }: NewVersionProps) {
  const { busy, letter, withoutLetter, applicationUrl, outreach, evidence } = state;
  // An unsaved edit counts as no letter, because preparing sends no letter text. With a saved
  // letter, typing one character makes this false; saving clears isEdited and makes it true again.
  // Choosing to go without a letter settles it either way.
  const hasLetter = withoutLetter || (reply.coverLetterAvailable && !letter.isEdited);
  return (
    <Disclosure title="Create a package version" defaultOpen={isNext}>
      <Stack gap={3}>
        <p className="dim">
          The application page is your selection, not a verified hiring contact. Check the destination and every claim
          before accepting.
        </p>
        <Field
          label="Application page"
          hint="A web page that begins with https://, or an email address."
          maxLength={2_000}
          disabled={busy}
          value={applicationUrl}
          onChange={state.setApplicationUrl}
        />
        <TextArea
          label="Outreach draft"
          rows={5}
          maxLength={6_000}
          disabled={busy}
          value={outreach}
          onChange={state.setOutreach}
        />
        <fieldset className="oc-choice" disabled={busy}>
          <legend>Evidence to include</legend>
          <p className="dim">Only captured, confirmed evidence approved for public use is available.</p>
          {reply.evidenceOptions.map(({ id, claim }) => (
            <Tick
              key={id}
              label={<span translate="no">{claim}</span>}
              checked={evidence.includes(id)}
              onChange={(isTicked) => state.tick(id, isTicked)}
            />
          ))}
        </fieldset>
        <Tick
          label="Apply without a cover letter"
          disabled={busy}
          checked={withoutLetter}
          onChange={state.goWithoutLetter}
        />
        {!hasLetter && <p>Save the cover letter above before creating a package version.</p>}
        {!applicationUrl && <p>Say under “Application page” where you apply.</p>}
        {!outreach.trim() && <p>Write a short message under “Outreach draft”.</p>}
        <OperationButton
          variant="primary"
          busy={busy}
          disabled={!isReady || !hasLetter || !applicationUrl || !outreach.trim()}
          onClick={state.prepare}
        >
          Create package version
        </OperationButton>
      </Stack>
    </Disclosure>
  );
}
