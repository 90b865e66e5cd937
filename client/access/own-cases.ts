// The applications that somebody follows up: jobs, the start page and the account's menu lead there. Administrators decide
// for whom they are there at all.
import { useEffect } from "react";
import type { CaseSummary } from "../../core/contract/opportunity";
import { listen } from "../common/events";
import { createStore, useStore } from "../common/store";
import { useAuth } from "./auth";
import { ceApi } from "./ce-api";

interface OwnCases {
  isOffered: boolean;
  /** The newest first. */
  cases: readonly CaseSummary[];
}

const NONE: OwnCases = { isOffered: false, cases: [] };

const known = createStore({ accountId: "", ...NONE });
/** Whose were asked for last. */
let asked = "";

async function load(accountId: string): Promise<void> {
  asked = accountId;
  const tell = (found: OwnCases) => asked === accountId && known.set({ accountId, ...found });
  const { version } = await ceApi("ce_execution_version");
  if (version !== "v3") return void tell(NONE);
  const { accountId: shown, cases } = known.get();
  tell({ isOffered: true, cases: shown === accountId ? cases : [] });
  tell({ isOffered: true, cases: (await ceApi("ce_opportunity_list")).opportunities });
}

/** They stand beside other things: what could not be had stays as it was. */
const loadQuietly = (accountId: string) => void load(accountId).catch(() => {});

const loadAgain = () => {
  if (asked) loadQuietly(asked);
};
listen("zm:case-left", loadAgain);
listen("zm:applied", loadAgain);

/** Those of the signed-in account. */
export function useOwnCases(): OwnCases {
  const id = useAuth().account?.id ?? "";
  const { accountId, ...own } = useStore(known);
  useEffect(() => {
    if (id !== asked) {
      asked = "";
      if (id) loadQuietly(id);
    }
  }, [id]);
  return id && id === accountId ? own : NONE;
}
