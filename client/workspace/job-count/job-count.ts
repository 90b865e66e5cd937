import { useEffect, useState } from "react";
import type { Workspace } from "../../../core/contract/workspace";
import { isRecord, local } from "../../common/storage";
import { fetchJobs } from "../../jobs/data";

const CACHE_KEY = "zm_jobcount2";
const FRESH_MS = 6 * 3_600_000;

interface JobCount {
  /** The search that finds them: the target role, or as much of it as postings say. */
  title: string;
  total: number;
}

interface KeptCount extends JobCount {
  /** The diagnosis and the role that it was counted for. */
  key: string;
  at: number;
}

const isKeptCount = (value: unknown): value is KeptCount =>
  isRecord(value) && typeof value.title === "string" && typeof value.total === "number" && typeof value.at === "number";

/** The first of the target roles. */
export function ceJobTitle(ws: Pick<Workspace, "target"> | null | undefined): string {
  return ws?.target.roles?.split(/[,;|]/)[0]?.trim() ?? "";
}

const MOST_SEARCHES = 4;
const IN_BRACKETS = /\([^)]*\)?/g;
const CONNECTIVE = /^\p{Ll}{1,3}$/u;

/** A title, then what is left of it without its first words: few postings say "Senior Charge Nurse", many say "Nurse". */
export function searchesFor(title: string): string[] {
  const words = title.replace(IN_BRACKETS, " ").split(/\s+/).filter(Boolean);
  const shorter = words.flatMap((word, at) => (CONNECTIVE.test(word) ? [] : words.slice(at).join(" ")));
  return [...new Set([title, ...shorter])].slice(0, MOST_SEARCHES);
}

/** The first of the searches that finds any job. */
async function countJobs(title: string): Promise<JobCount> {
  for (const q of searchesFor(title)) {
    const { total } = await fetchJobs({ limit: 1, filters: { q } });
    if (total) return { title: q, total };
  }
  return { title, total: 0 };
}

/** The open jobs for a diagnosed workspace's target role; null when there are none to show or the count failed. */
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
    countJobs(title).then(
      (count) => {
        if (!wanted) return;
        setShown({ key, count });
        local.writeJson(CACHE_KEY, { key, ...count, at: Date.now() } satisfies KeptCount);
      },
      () => wanted && setShown({ key, count: null }),
    );
    return () => {
      wanted = false;
    };
  }, [isLoading, key, title]);

  if (!key) return null;
  if (shown?.key !== key) return "counting";
  return shown.count?.total ? shown.count : null;
}
