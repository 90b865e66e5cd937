/*
 * Starts the tailoring of a resume for the job and leads to its result. A run begins with a click,
 * or by itself when toTailorOnSight holds this job's id as the drawer opens. A successful run
 * opens the review if the drawer is still mounted; otherwise the finished state offers it on a
 * button.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import type { JobRecord } from "../../../core/contract/jobs";
import { type Surface, useFetched } from "../../common/surface";
import { Button } from "../../kit/buttons/Button";
import { Notice } from "../../kit/notice/Notice";
import { toTailorOnSight } from "../tailoring";
import { type Overflow, Scrolling } from "./Scrolling";

interface TailorActionsProps extends Overflow {
  job: JobRecord;
  onReview: (job: JobRecord) => void;
}

/**
 * useTailorNow is itself a hook that arrives later. Calling it in a child that mounts once it is
 * there keeps the order of hooks stable.
 */
export function JobTailorActions(props: TailorActionsProps) {
  const useTailorNow = useFetched("useTailorNow");
  return useTailorNow ? <Actions {...props} useTailorNow={useTailorNow} /> : null;
}

function Actions({ job, onReview, overflow, useTailorNow }: TailorActionsProps & Pick<Surface, "useTailorNow">) {
  const { state, run } = useTailorNow(job, true);
  const review = () => onReview(job);
  // A ref, so that tailor reads the present value after its await and not the one from the render
  // that started it.
  const isHere = useRef(false);

  /** Who has waited for the copy sees it at once; who went on to other jobs is not called back. */
  async function tailor() {
    if ((await run()) && isHere.current) review();
  }

  // An effect event sees the current props, while the effect below still runs only on mount.
  const begin = useEffectEvent(() => {
    if (toTailorOnSight.get() !== job.id) return;
    // Cleared before the run, so that a second mount does not start the same job again.
    toTailorOnSight.set(null);
    void tailor();
  });
  useEffect(() => {
    // Set here and not just as an initial value, because React's strict mode runs cleanup and
    // effect once more in development.
    isHere.current = true;
    begin();
    return () => {
      isHere.current = false;
    };
  }, []);

  if (state?.phase === "working") {
    return (
      <>
        <Button variant="coral" busy>
          Tailoring your resume…
        </Button>
        <p className="dim">You can keep looking at jobs — it will be here when it is done.</p>
      </>
    );
  }
  // After an error this is false, so the main button offers tailoring again above the notice.
  const done = state?.phase === "done";
  return (
    <>
      <Button variant="coral" icon={done ? "check" : "bolt"} onClick={done ? review : tailor}>
        {done ? "Open the tailored resume" : "Tailor my resume for this job"}
      </Button>
      <Scrolling overflow={overflow}>
        <Button onClick={review}>{done ? "Rewrite it, choosing what changes" : "Choose what changes first"}</Button>
      </Scrolling>
      {state?.phase === "error" && <Notice>{state.error}</Notice>}
    </>
  );
}
