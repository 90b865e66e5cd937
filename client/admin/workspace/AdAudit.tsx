/*
 * Shows the audit log as a table and loads it when needed. The entries live in a store that the
 * workspace hands in, so they outlast this tab: the first visit fetches them, and later visits
 * draw them without another request.
 */
import { useEffect } from "react";
import type { AuditEntry } from "../../../core/contract/account";
import { ZMAuth } from "../../access/auth";
import { localMoment } from "../../common/lang";
import { useStore } from "../../common/store";
import { messageOf } from "../../common/texts";
import { type Column, Table } from "../../kit/table/Table";
import type { TabProps } from "./tab-props";

/**
 * Matches anywhere in the action and ignores case, so both "login_failed" and "Reset" would stand
 * out.
 */
const STANDS_OUT = /failed|reset/i;

/**
 * Kept outside the component, so the table gets the same array at each draw.
 */
const COLUMNS: readonly Column<AuditEntry>[] = [
  { title: "When", cell: ({ created_at }) => <span className="mono">{localMoment(created_at)}</span> },
  { title: "What", cell: ({ action }) => (STANDS_OUT.test(action) ? <b className="admin-grave">{action}</b> : action) },
  { title: "Who", cell: ({ actor_email }) => <span translate="no">{actor_email || "—"}</span> },
  {
    title: "To",
    // `||` passes over an empty string as well as null: the address first, then the owner key,
    // then a dash.
    cell: ({ target_email, target_owner_key }) => <span translate="no">{target_email || target_owner_key || "—"}</span>,
  },
];

/** What administrators did, newest first. */
export function AdAudit({ onError, auditLog }: TabProps) {
  // Null means not loaded yet and shows "Loading…". An empty array means loaded without entries,
  // and the text for that is left to `Table`.
  const entries = useStore(auditLog);

  useEffect(() => {
    // An empty array is truthy, so a log without entries is not fetched again either.
    if (auditLog.get()) return;
    // Guards only the failure. A reply that comes after the tab was left still fills the store for
    // the next visit, but a late error would appear above a different tab.
    let open = true;
    ZMAuth.adminAudit().then(
      (reply) => auditLog.set(reply.entries),
      (failure) => open && onError(messageOf(failure, "The audit log could not be loaded.")),
    );
    return () => {
      open = false;
    };
  }, [auditLog, onError]);

  return (
    <Table
      label="Audit log, scrolls sideways"
      columns={COLUMNS}
      rows={entries ?? []}
      rowKey={({ id }) => id}
      empty={entries ? undefined : "Loading…"}
    />
  );
}
