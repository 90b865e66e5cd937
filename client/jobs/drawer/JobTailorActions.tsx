import type { JobRecord } from "../../../core/contract/jobs";
import { type Surface, usePublished } from "../../common/surface";
import { CeSpin } from "../../kit/career/widgets";
import { Icon } from "../../kit/icons";
import "../tailoring";

interface TailorActionsProps {
  job: JobRecord;
  onReview: (job: JobRecord) => void;
}

export function JobTailorActions({ job, onReview }: TailorActionsProps) {
  const useTailorNow = usePublished("useTailorNow");
  return useTailorNow ? <Actions job={job} onReview={onReview} useTailorNow={useTailorNow} /> : null;
}

function Actions({ job, onReview, useTailorNow }: TailorActionsProps & Pick<Surface, "useTailorNow">) {
  const { state, run } = useTailorNow(job);
  const review = () => onReview(job);
  if (state?.phase === "working") {
    return (
      <>
        <button type="button" className="btn btn-coral" disabled>
          <CeSpin light />
          <span>Tailoring your resume…</span>
        </button>
        <p className="dim">About a minute. You can keep looking at jobs — it will be here when it is done.</p>
      </>
    );
  }
  const done = state?.phase === "done";
  return (
    <>
      <button type="button" className="btn btn-coral" onClick={done ? review : () => void run()}>
        {done ? <Icon.check /> : <Icon.bolt />}
        <span>{done ? "Open the tailored resume" : "Tailor my resume for this job"}</span>
      </button>
      <button type="button" className="btn" onClick={review}>
        {done ? "Rewrite it, choosing what changes" : "Choose what changes first"}
      </button>
      {state?.phase === "error" && (
        <p className="notice error" role="alert">
          {state.error}
        </p>
      )}
    </>
  );
}
