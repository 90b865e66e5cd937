import { useEffect, useState } from "react";
import type { Workspace } from "../../../core/contract/workspace";
import { isRecord, local } from "../../common/storage";
import { fetchJobs } from "../../jobs/data";

const CACHE_KEY = "zm_jobcount2";
const FRESH_MS = 6 * 3_600_000;

interface JobCount {
  /** The diagnosis and the title that it was counted for. */
  key: string;
  title: string;
  total: number;
  at: number;
}

const isJobCount = (value: unknown): value is JobCount =>
  isRecord(value) && typeof value.total === "number" && typeof value.at === "number";

/** The first of the target roles. */
export function ceJobTitle(ws: Pick<Workspace, "target"> | null | undefined): string {
  return ws?.target.roles?.split(/[,;|]/)[0]?.trim() ?? "";
}

/** The open jobs for a diagnosed workspace's title; null when there is nothing to count or the count failed. */
export function useJobCount(ws: Workspace | null | undefined): number | "counting" | null {
  const title = ceJobTitle(ws);
  const key = ws?.diagnosis && title ? `${ws.diagnosis.fingerprint}|${title.toLowerCase()}` : "";
  const isLoading = ws === undefined;
  const [shown, setShown] = useState<{ key: string; total: number | null } | null>(null);

  useEffect(() => {
    if (isLoading) return;
    if (!key) return local.remove(CACHE_KEY);
    const kept = local.readJson(CACHE_KEY, isJobCount);
    if (kept?.key === key) {
      setShown(kept);
      if (Date.now() - kept.at < FRESH_MS) return;
    }
    let wanted = true;
    fetchJobs({ limit: 1, filters: { q: title } }).then(
      ({ total }) => {
        if (!wanted) return;
        setShown({ key, total });
        local.writeJson(CACHE_KEY, { key, title, total, at: Date.now() } satisfies JobCount);
      },
      () => wanted && setShown({ key, total: null }),
    );
    return () => {
      wanted = false;
    };
  }, [isLoading, key, title]);

  if (!key) return null;
  return shown?.key === key ? shown.total : "counting";
}
