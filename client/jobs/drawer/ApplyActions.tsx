import { useEffect, useState } from "react";
import type { JobApplication, JobRecord } from "../../../core/contract/jobs";
import { SOURCES } from "../../../core/jobs/sources";
import { emailIn } from "../../../core/text/contact";
import { useAuth } from "../../access/auth";
import { ceApi } from "../../access/ce-api";
import "../../access/later-pieces";
import { safeHref } from "../../common/links";
import { useFetched } from "../../common/surface";
import { Button } from "../../kit/buttons/Button";
import { ceDate } from "../../kit/career/texts";
import { Icon } from "../../kit/icons";
import { ApplyQuestion } from "./ApplyQuestion";
import { useApplication } from "./use-application";

/** The posting opens first, so that the question waits for the person's return. */
const QUESTION_AFTER_MS = 500;

interface ApplyActionsProps {
  job: JobRecord;
  /** The whole posting, once it has arrived. */
  text: string;
  saved: boolean;
  onSave: (id: string) => void;
}

/** What the person noted about the job, and the way on to the posting. */
export function ApplyActions({ job, text, saved, onSave }: ApplyActionsProps) {
  const { application, recordApply } = useApplication(job);
  const [asking, setAsking] = useState(false);
  const posting = safeHref(job.url);
  const board = SOURCES[job.source]?.label;
  const address = posting ? null : emailIn(text);
  const apply = application?.application_status === "applied" ? "Apply again" : "Apply";
  const save = (
    <Button icon={saved ? "bookmarkOn" : "bookmark"} onClick={() => onSave(job.id)}>
      {saved ? "Saved" : "Save"}
    </Button>
  );
  // Behind a sample is nobody who would read an application.
  if (job.sample) {
    return (
      <>
        <OwnCase jobId={job.id} />
        <div className="drawer-actions">{save}</div>
      </>
    );
  }
  return (
    <>
      {application && <ApplicationLine application={application} />}
      <OwnCase jobId={job.id} />
      <div className="drawer-actions">
        {save}
        {address ? (
          <a className="btn btn-primary" href={`mailto:${address}?subject=${encodeURIComponent(job.title)}`}>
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
            onClick={() => posting && setTimeout(() => setAsking(true), QUESTION_AFTER_MS)}
          >
            <span>{board ? `${apply} on ${board}` : apply}</span>
            <Icon.external />
          </a>
        )}
      </div>
      {address && (
        <div className="dim">
          <p>
            <span>This posting takes applications by email:</span> <span translate="no">{address}</span>
          </p>
          <p>Your mail program opens. Attach your resume there.</p>
        </div>
      )}
      {!posting && !address && <p className="dim">This posting names no web page. Apply the way that its text says.</p>}
      {asking && <ApplyQuestion job={job} onAnswer={recordApply} onClose={() => setAsking(false)} />}
    </>
  );
}

/** The way back to an application that was sent from here. */
function OwnCase({ jobId }: { jobId: string }) {
  const accountId = useAuth().account?.id;
  const [hasCase, setHasCase] = useState(false);
  const [isOpen, setIsOpen] = useState(false);
  const CeCases = useFetched("CeCases", isOpen);
  useEffect(() => {
    if (!accountId) return setHasCase(false);
    ceApi("ce_opportunity_list").then(
      ({ opportunities }) => setHasCase(opportunities.some(({ job_id }) => job_id === jobId)),
      // The account's menu leads there too.
      () => {},
    );
  }, [accountId, jobId]);
  return (
    <>
      {hasCase && (
        <Button icon="briefcase" onClick={() => setIsOpen(true)}>
          Open your application
        </Button>
      )}
      {isOpen && CeCases && <CeCases jobId={jobId} onClose={() => setIsOpen(false)} />}
    </>
  );
}

function ApplicationLine({ application }: { application: JobApplication }) {
  if (application.application_status !== "applied") {
    return (
      <p className="drawer-applied dim">
        <Icon.clock /> <span>Not applied yet</span>
      </p>
    );
  }
  const day = ceDate(application.applied_on);
  return (
    <p className="drawer-applied good">
      <Icon.check /> <span>{day ? `Applied on ${day}` : "Applied"}</span>
      {application.user_confirmation_sent_resume_cv !== false && <span>· CV sent</span>}
    </p>
  );
}
