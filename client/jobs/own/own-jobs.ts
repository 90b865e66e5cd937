import { useEffect, useState } from "react";
import type { JobRecord } from "../../../core/contract/jobs";
import { useAuth, ZMAuth } from "../../access/auth";
import { listen } from "../../common/events";

const NONE: readonly JobRecord[] = [];

/** The person's own job descriptions, as soon as it is known who is here. */
export function useOwnJobs(): readonly JobRecord[] {
  const { ready, account } = useAuth();
  const [jobs, setJobs] = useState(NONE);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each account has its own
  useEffect(() => {
    if (!ready) return;
    let here = true;
    const load = () =>
      ZMAuth.ownJds().then(
        (reply) => here && setJobs(reply.jobs ?? NONE),
        // The list stays as it is.
        () => {},
      );
    void load();
    const stopListening = listen("zm:ownjd-updated", () => void load());
    return () => {
      here = false;
      stopListening();
      setJobs(NONE);
    };
  }, [ready, account?.id]);
  return jobs;
}

/** Own jobs follow the search text alone. */
export function matchingOwnJobs(jobs: readonly JobRecord[], q: string): readonly JobRecord[] {
  const words = q.trim().toLowerCase();
  if (!words) return jobs;
  return jobs.filter(({ title, company, desc }) => `${title} ${company} ${desc}`.toLowerCase().includes(words));
}
