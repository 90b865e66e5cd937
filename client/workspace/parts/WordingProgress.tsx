import { useEffect, useState } from "react";
import { postWorkspace } from "../../access/workspace-request";
import { Progress } from "../../kit/progress/Progress";

const ASK_EVERY_MS = 3_000;

/** Shown while documents are written. By rules that is done before the first question; a language model takes its time. */
export function WordingProgress() {
  const [progress, setProgress] = useState({ done: 0, all: 0 });
  useEffect(() => {
    const ask = () => postWorkspace("ce_wording_progress").then(setProgress, () => {});
    const timer = setInterval(ask, ASK_EVERY_MS);
    return () => clearInterval(timer);
  }, []);
  const { done, all } = progress;
  if (done >= all) return null;
  return (
    <Progress value={done} max={all} label="The language model is wording your texts" figure={`${done} of ${all}`} />
  );
}
