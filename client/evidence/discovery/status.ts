import { useCallback, useEffect, useRef, useState } from "react";
import type { FunnelState } from "../../../core/contract/funnel";
import type { EvidenceCard } from "../../../core/contract/workspace";
import { ceApi } from "../../access/ce-api";
import { listen } from "../../common/events";

const MOST_TERMS = 5;
const SEARCHABLE = /^[^\r\n<>]{3,60}$/;

/** The jobs that most confirmed cards tell of, and the tools that they name; of equally frequent ones the shorter first. */
export function edConfirmedTerms(cards: readonly Pick<EvidenceCard, "confidence" | "job" | "technology">[]): string[] {
  const named = cards
    .filter(({ confidence }) => confidence === "confirmed")
    .flatMap(({ job = "", technology }) => [job, ...technology])
    .map((term) => term.trim())
    .filter((term) => SEARCHABLE.test(term));
  const counted = new Map<string, { term: string; count: number }>();
  for (const term of named) {
    const key = term.toLocaleLowerCase();
    const known = counted.get(key) ?? { term, count: 0 };
    counted.set(key, { ...known, count: known.count + 1 });
  }
  return [...counted.values()]
    .sort((a, b) => b.count - a.count || a.term.length - b.term.length)
    .slice(0, MOST_TERMS)
    .map(({ term }) => term);
}

export const funnelState = (hasEvidence: boolean): FunnelState => (hasEvidence ? "existing" : "none");

interface Status {
  loading: boolean;
  /** The last read failed. What an earlier one found is kept. */
  error: boolean;
  hasEvidence: boolean;
  terms: string[];
}

/** Whether the person has evidence and what to search by, kept up to date. */
export function useEvidenceDiscoveryStatus(): Status & { retry: () => void } {
  const [status, setStatus] = useState<Status>({ loading: true, error: false, hasEvidence: false, terms: [] });
  const latest = useRef(0);

  const read = useCallback(async () => {
    const turn = ++latest.current;
    const work = await ceApi("ce_get_workspace").catch(() => null);
    // A slow answer may be about the résumé that was in work before.
    if (turn !== latest.current) return;
    const found = work && {
      hasEvidence: Boolean(work.workspace?.diagnosis) || work.cards.length > 0,
      terms: edConfirmedTerms(work.cards),
    };
    setStatus((last) => ({ ...last, ...found, loading: false, error: !work }));
  }, []);

  useEffect(() => {
    void read();
    const stops = [listen("zm:evidence-updated", read), listen("zm:resumes", read)];
    return () => {
      for (const stop of stops) stop();
    };
  }, [read]);

  function retry() {
    setStatus((last) => ({ ...last, loading: true }));
    void read();
  }
  return { ...status, retry };
}
