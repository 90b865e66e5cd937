import { useState } from "react";
import type { JobApplication, JobRecord } from "../../../core/contract/jobs";
import { SOURCES } from "../../../core/jobs/sources";
import { safeHref } from "../../common/links";
import { Button } from "../../kit/buttons/Button";
import { ceDate } from "../../kit/career/texts";
import { Icon } from "../../kit/icons";
import { ApplyQuestion } from "./ApplyQuestion";
import { useApplication } from "./use-application";

/** The posting opens first, so that the question waits for the person's return. */
const QUESTION_AFTER_MS = 500;

interface ApplyActionsProps {
  job: JobRecord;
  saved: boolean;
  onSave: (id: string) => void;
}

/** What the person noted about the job, and the way on to the posting. */
export function ApplyActions({ job, saved, onSave }: ApplyActionsProps) {
  const { application, recordApply } = useApplication(job);
  const [asking, setAsking] = useState(false);
  const posting = safeHref(job.url);
  const board = SOURCES[job.source]?.label;
  const apply = application?.application_status === "applied" ? "Apply again" : "Apply";
  return (
    <>
      {application && <ApplicationLine application={application} />}
      <div className="drawer-actions">
        <Button icon={saved ? "bookmarkOn" : "bookmark"} onClick={() => onSave(job.id)}>
          {saved ? "Saved" : "Save"}
        </Button>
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
      </div>
      {!posting && <p className="dim">This posting names no web page. Apply the way that its text says.</p>}
      {asking && <ApplyQuestion job={job} onAnswer={recordApply} onClose={() => setAsking(false)} />}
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
