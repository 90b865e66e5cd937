// The applications that somebody follows up: jobs and the start page say how they stand.
import { useEffect } from "react";
import type { CaseSummary } from "../../core/contract/opportunity";
import { listen } from "../common/events";
import { createStore, useStore } from "../common/store";
import { useAuth } from "./auth";
import { ceApi } from "./ce-api";

const NONE: readonly CaseSummary[] = [];

const known = createStore({ accountId: "", cases: NONE });
/** Whose were asked for last. */
let asked = "";

function load(accountId: string): void {
  asked = accountId;
  ceApi("ce_opportunity_list").then(
    ({ opportunities: cases }) => {
      if (asked === accountId) known.set({ accountId, cases });
    },
    // The account's menu leads there too.
    () => {},
  );
}

const loadAgain = () => {
  if (asked) load(asked);
};
listen("zm:case-left", loadAgain);
listen("zm:applied", loadAgain);

/** Those of the signed-in account, the newest first. */
export function useOwnCases(): readonly CaseSummary[] {
  const id = useAuth().account?.id ?? "";
  const { accountId, cases } = useStore(known);
  useEffect(() => {
    if (id !== asked) {
      asked = "";
      if (id) load(id);
    }
  }, [id]);
  return id && id === accountId ? cases : NONE;
}
