/*
 * Offers the ways on from an open job: save it, open its posting or write to the employer, and
 * afterwards note whether the person applied. A usable web link wins over an email address found
 * in the text, and a click on either one schedules the question. The answer goes through
 * recordApply, which changes the noted application and with it the status line and the button's
 * wording. Sample jobs keep no more than the save button and a link to an existing case.
 */
import { useState } from "react";
import type { JobApplication, JobRecord } from "../../../core/contract/jobs";
import { SOURCES } from "../../../core/jobs/sources";
import { addressIn } from "../../../core/text/contact";
import { OpenCase } from "../../access/OpenCase";
import { useOwnCases } from "../../access/own-cases";
import { safeHref } from "../../common/links";
import { Button } from "../../kit/buttons/Button";
import { ceDate } from "../../kit/career/texts";
import { Icon } from "../../kit/icons";
import { ApplyQuestion } from "./ApplyQuestion";
import { type Overflow, Scrolling } from "./Scrolling";
import { useApplication } from "./use-application";

/** The posting or the mail program opens first, so that the question waits for the person's return. */
const QUESTION_AFTER_MS = 500;

interface ApplyActionsProps extends Overflow {
  job: JobRecord;
  /** The whole posting, once it has arrived. */
  text: string;
  saved: boolean;
  onSave: (id: string) => void;
}

/** What the person noted about the job, and the way on to the posting. */
export function ApplyActions({ job, text, saved, onSave, overflow }: ApplyActionsProps) {
  const { application, recordApply } = useApplication(job);
  const hasCase = useOwnCases().cases.some(({ job_id }) => job_id === job.id);
  const [asking, setAsking] = useState(false);
  // Everything below hangs on this value: while it is empty, the mail address is looked for, the
  // web button is disabled and the hint about the posting's text can appear.
  const posting = safeHref(job.url);
  // A source that SOURCES does not know gives no label, and the button then says just "Apply" or
  // "Apply again".
  const board = SOURCES[job.source]?.label;
  // The text starts as the feed's beginning and grows when the whole posting arrives, so the mail
  // button can replace the disabled web button a moment after opening.
  const address = posting ? "" : addressIn(text);
  const askSoon = () => setTimeout(() => setAsking(true), QUESTION_AFTER_MS);
  // A noted "not_applied" still reads "Apply", since that answer is also kept as an application.
  const apply = application?.application_status === "applied" ? "Apply again" : "Apply";
  const save = (
    <Button icon={saved ? "bookmarkOn" : "bookmark"} onClick={() => onSave(job.id)}>
      {saved ? "Saved" : "Save"}
    </Button>
  );
  // Behind a sample is nobody who would read an application.
  if (job.sample) {
    // This return has to stay below the hooks above, because React needs the same hooks in the
    // same order on each render.
    return (
      <>
        <Scrolling overflow={overflow}>{hasCase && <OpenCase jobId={job.id} />}</Scrolling>
        <div className="drawer-actions">{save}</div>
      </>
    );
  }
  // With neither link nor address the anchor stays visible, but is announced as a disabled link
  // and has no click handler, so no question follows.
  return (
    <>
      <Scrolling overflow={overflow}>
        {application && <ApplicationLine application={application} />}
        {hasCase && <OpenCase jobId={job.id} />}
      </Scrolling>
      <div className="drawer-actions">
        {save}
        {address ? (
          <a
            className="btn btn-primary"
            href={`mailto:${address}?subject=${encodeURIComponent(job.title)}`}
            onClick={askSoon}
          >
            <Icon.mail />
            <span>Apply by email</span>
          </a>
        ) : (
          <a
            className="btn btn-primary"
            href={posting}
            target="_blank"
            rel="noreferrer"
            role={posting ? undefined : "link"}
            aria-disabled={!posting}
            onClick={posting ? askSoon : undefined}
          >
            <span>{board ? `${apply} on ${board}` : apply}</span>
            <Icon.external />
          </a>
        )}
      </div>
      <Scrolling overflow={overflow}>
        {address && (
          <div className="dim">
            <p>
              <span>This posting takes applications by email:</span> <span translate="no">{address}</span>
            </p>
            <p>Your mail program opens. Attach your resume there.</p>
          </div>
        )}
        {!posting && !address && (
          <p className="dim">This posting names no web page. Apply the way that its text says.</p>
        )}
      </Scrolling>
      {asking && (
        <ApplyQuestion job={job} byEmail={address !== ""} onAnswer={recordApply} onClose={() => setAsking(false)} />
      )}
    </>
  );
}

/**
 * Any status other than "applied" reads as not applied yet; without a noted application the caller
 * leaves the line out.
 */
function ApplicationLine({ application }: { application: JobApplication }) {
  if (application.application_status !== "applied") {
    return (
      <p className="drawer-applied dim">
        <Icon.clock /> <span>Not applied yet</span>
      </p>
    );
  }
  const day = ceDate(application.applied_on);
  // A missing day shortens the line to "Applied". The CV counts as sent unless the note says false
  // outright, so an undefined value still shows "CV sent".
  return (
    <p className="drawer-applied good">
      <Icon.check /> <span>{day ? `Applied on ${day}` : "Applied"}</span>
      {application.user_confirmation_sent_resume_cv !== false && <span>· CV sent</span>}
    </p>
  );
}
