import { useEffect, useState } from "react";
import type { Workspace } from "../../../core/contract/workspace";
import { isRecord, local } from "../../common/storage";
import { fetchJobs } from "../../jobs/data";

const CACHE_KEY = "zm_jobcount2";
const FRESH_MS = 6 * 3_600_000;

interface JobCount {
  /** The target role, for which jobs are searched as a typed search would. */
  title: string;
  /** Missing when the feed does not count. */
  total?: number;
}

interface KeptCount extends JobCount {
  /** The diagnosis and the role that it was counted for. */
  key: string;
  at: number;
}

const isKeptCount = (value: unknown): value is KeptCount =>
  isRecord(value) &&
  typeof value.title === "string" &&
  ["number", "undefined"].includes(typeof value.total) &&
  typeof value.at === "number";

/** The first of the target roles. */
export function ceJobTitle(ws: Pick<Workspace, "target"> | null | undefined): string {
  return ws?.target.roles?.split(/[,;|]/)[0]?.trim() ?? "";
}

/** The open jobs for a diagnosed workspace's target role; null without such a role, or when the count failed. */
export function useJobCount(ws: Workspace | null | undefined): JobCount | "counting" | null {
  const title = ceJobTitle(ws);
  const key = ws?.diagnosis && title ? `${ws.diagnosis.fingerprint}|${title.toLowerCase()}` : "";
  const isLoading = ws === undefined;
  const [shown, setShown] = useState<{ key: string; count: JobCount | null } | null>(null);

  useEffect(() => {
    if (isLoading) return;
    if (!key) return local.remove(CACHE_KEY);
    const kept = local.readJson(CACHE_KEY, isKeptCount);
    if (kept?.key === key) {
      setShown({ key, count: kept });
      if (Date.now() - kept.at < FRESH_MS) return;
    }
    let wanted = true;
    fetchJobs({ limit: 1, filters: { q: title } }).then(
      ({ total: found, other }) => {
        if (!wanted) return;
        // Of a trade that nobody seeks the search shows what comes closest, and those are no jobs in it.
        const total = other === "work" ? 0 : found;
        setShown({ key, count: { title, total } });
        local.writeJson(CACHE_KEY, { key, title, total, at: Date.now() } satisfies KeptCount);
      },
      () => wanted && setShown({ key, count: null }),
    );
    return () => {
      wanted = false;
    };
  }, [isLoading, key, title]);

  if (!key) return null;
  return shown?.key === key ? shown.count : "counting";
}
