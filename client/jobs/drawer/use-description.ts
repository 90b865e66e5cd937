import { useEffect, useState } from "react";
import type { JobRecord } from "../../../core/contract/jobs";
import { ZMAuth } from "../../access/auth";
import { fetchJobDetail } from "../data";

async function wholeDescription({ id, sourceType }: JobRecord): Promise<string> {
  if (sourceType === "USER_CAPTURED_JD") return (await ZMAuth.ownJd(id)).job.description;
  return (await fetchJobDetail(id)).description;
}

/** The job's whole text; until it arrives, or when it does not, the beginning that the feed carries. */
export function useDescription(job: JobRecord) {
  const [description, setDescription] = useState({ text: job.desc ?? "", loading: true });
  // biome-ignore lint/correctness/useExhaustiveDependencies: read once; the drawer of another job is another one
  useEffect(() => {
    wholeDescription(job)
      .catch(() => "")
      .then((whole) => setDescription(({ text }) => ({ text: whole || text, loading: false })));
  }, []);
  return description;
}
