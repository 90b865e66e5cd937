import { useEffect, useState } from "react";
import type { JobRecord } from "../../core/contract/jobs";
import { useAuth, ZMAuth } from "../access/auth";
import { listen } from "../common/events";

/** The person's own job descriptions, as soon as it is known who is signed in. */
export function useOwnJobs(): readonly JobRecord[] {
  const [jobs, setJobs] = useState<readonly JobRecord[]>([]);
  const accountId = useAuth().account?.id;
  useEffect(() => {
    if (!accountId) return;
    let here = true;
    const load = () =>
      ZMAuth.ownJds().then(
        (reply) => here && setJobs(reply.jobs ?? []),
        () => {},
      );
    void load();
    const stop = listen("zm:ownjd-updated", () => void load());
    return () => {
      here = false;
      stop();
    };
  }, [accountId]);
  return jobs;
}

/** Own jobs follow the search text alone. */
export function matchingOwnJobs(jobs: readonly JobRecord[], q: string): readonly JobRecord[] {
  const words = q.trim().toLowerCase();
  if (!words) return jobs;
  return jobs.filter(({ title, company, desc }) => `${title} ${company} ${desc}`.toLowerCase().includes(words));
}
