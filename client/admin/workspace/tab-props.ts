import type { AuditEntry } from "../../../core/contract/account";
import type { Store } from "../../common/store";

/** Null until it is loaded. */
export type AuditLog = readonly AuditEntry[] | null;

export interface TabProps {
  /** Writes into the one notice line above the tab; "" clears it. */
  onError: (text: string) => void;
  /** Read once for as long as the workspace is open. */
  auditLog: Store<AuditLog>;
}
