import { useEffect, useState } from "react";
import { useAuth } from "../../access/auth";
import { ceApi } from "../../access/ce-api";

/**
 * The id of the account that may use the opportunity features. A failed question leaves them hidden: they are an offer
 * beside the document, not its content.
 */
export function useOpportunityAccess(isWanted: boolean): string | undefined {
  const accountId = useAuth().account?.id;
  const [allowed, setAllowed] = useState("");

  useEffect(() => {
    if (!accountId || !isWanted) return;
    let isAsking = true;
    ceApi("ce_execution_version").then(
      ({ version }) => isAsking && setAllowed(version === "v3" ? accountId : ""),
      () => {},
    );
    return () => {
      isAsking = false;
    };
  }, [accountId, isWanted]);

  return isWanted && accountId === allowed ? accountId : undefined;
}
