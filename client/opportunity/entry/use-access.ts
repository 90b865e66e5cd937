import { useEffect, useState } from "react";
import { useAuth } from "../../access/auth";
import { ceApi } from "../../access/ce-api";

/**
 * Gives back who asks when the opportunity features are open to them. A failed question leaves them hidden: they are an
 * offer beside the document, not its content.
 */
function useAccessOf(who: string | undefined): string | undefined {
  const [allowed, setAllowed] = useState<string>();

  useEffect(() => {
    if (!who) return;
    let isAsking = true;
    ceApi("ce_execution_version").then(
      ({ version }) => isAsking && setAllowed(version === "v3" ? who : undefined),
      () => {},
    );
    return () => {
      isAsking = false;
    };
  }, [who]);

  return who === allowed ? who : undefined;
}

/** The id of the account that may use them. */
export function useOpportunityAccess(isWanted: boolean): string | undefined {
  const accountId = useAuth().account?.id;
  return useAccessOf(isWanted ? accountId : undefined);
}

/** Whether they are open to this account, or would be to a new one. */
export const useOpportunityOffer = (): boolean => useAccessOf(useAuth().account?.id ?? "nobody yet") !== undefined;
