import { useEffect, useState } from "react";
import type { JobRecord } from "../../../core/contract/jobs";
import { useAuth, ZMAuth } from "../../access/auth";
import { listen } from "../../common/events";

const NONE: readonly JobRecord[] = [];

/** The person's own job descriptions, once it is settled who is here: signing in takes the device's along. */
export async function ownJobs(): Promise<readonly JobRecord[]> {
  await ZMAuth.headers();
  return (await ZMAuth.ownJds()).jobs ?? NONE;
}

export function useOwnJobs(): readonly JobRecord[] {
  const accountId = useAuth().account?.id;
  const [jobs, setJobs] = useState(NONE);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each account has its own
  useEffect(() => {
    let here = true;
    const load = () =>
      ownJobs().then(
        (own) => here && setJobs(own),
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
  }, [accountId]);
  return jobs;
}

/** Own and saved jobs follow the search text alone. */
export function jobsThatName(jobs: readonly JobRecord[], q: string): readonly JobRecord[] {
  const words = q.toLowerCase().split(/\s+/);
  return jobs.filter(({ title, company, skills, desc }) => {
    const text = [title, company, ...skills, desc].join("\n").toLowerCase();
    return words.every((word) => text.includes(word));
  });
}
