/*
 * Chooses between three things for a job: the status of an application already sent, a button that
 * starts the tailoring, or nothing. A sent application wins over the button even when tailoring is
 * available. The tailoring hook arrives through the published surface, so the card can render
 * before it exists.
 */
import type { JobRecord } from "../../../core/contract/jobs";
import { wasSent } from "../../../core/opportunity/status";
import { ceCaseStatus, labelIn } from "../../../core/opportunity/tables";
import { useOwnCases } from "../../access/own-cases";
import { type Surface, usePublished } from "../../common/surface";
import { Button } from "../../kit/buttons/Button";
import { Icon } from "../../kit/icons";
import "../tailoring";

/**
 * Starts the tailoring of a résumé from the job's card, once that part of the app is there. After an application was sent
 * it says how that stands.
 */
export function JobCardTailor({ job }: { job: JobRecord }) {
  const useTailorNow = usePublished("useTailorNow");
  const sent = useOwnCases().cases.find(({ job_id, status }) => job_id === job.id && wasSent(status));
  if (sent)
    return (
      <span className="pill green">
        <Icon.briefcase />
        <span>{labelIn(ceCaseStatus, sent.status)}</span>
      </span>
    );
  // The published value is itself a hook and must not be called behind a condition. TailorButton
  // is mounted only once it is there, and can then call it on every render.
  return useTailorNow ? <TailorButton job={job} useTailorNow={useTailorNow} /> : null;
}

function TailorButton({ job, useTailorNow }: { job: JobRecord; useTailorNow: Surface["useTailorNow"] }) {
  const { state, run } = useTailorNow(job);
  if (state?.phase === "done") {
    return (
      <span className="pill green">
        <Icon.check />
        <span>Tailored</span>
      </span>
    );
  }
  const working = state?.phase === "working";
  return (
    <Button
      small
      data-tip="Rewrite your resume for this job from the evidence you have confirmed"
      data-tip-side="end"
      icon="bolt"
      busy={working}
      onClick={(event) => {
        // The button sits inside a card that opens on click, so the click must end here.
        event.stopPropagation();
        void run();
      }}
    >
      {working ? "Tailoring…" : "Tailor"}
    </Button>
  );
}
