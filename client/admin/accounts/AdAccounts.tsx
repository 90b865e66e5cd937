/*
 * Shows the accounts an administrator has searched for, with controls for each one's version,
 * role, reset and deletion, and a default version for everybody. The rows come from useAccounts,
 * and the same list is handed to useExecutionSettings, which reads the versions that belong to it.
 * A change of role, a reset or a deletion ends in a reload of the list, while a change of version
 * reads only the settings again. Failures of loading and of these choices go up through onError;
 * the two dialogs are opened by putting an account into state.
 */
import { type FormEvent, useState } from "react";
import { type Role, ZM_ROLES, zmAssignableRoles } from "../../../core/access/roles";
import type { AdminAccount } from "../../../core/contract/account";
import type { ExecutionVersion } from "../../../core/contract/actions/admin";
import { useAuth, ZMAuth } from "../../access/auth";
import { ResetDialog } from "../../account/reset/ResetDialog";
import { resetOwnWork } from "../../account/reset/reset-own-work";
import { messageOf } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { Field } from "../../kit/fields/Field";
import { Select } from "../../kit/fields/Select";
import { Icon } from "../../kit/icons";
import { Card } from "../../kit/page/layout";
import { type Column, Table } from "../../kit/table/Table";
import type { TabProps } from "../workspace/tab-props";
import { AdDeleteAccountDialog } from "./AdDeleteAccountDialog";
import "./accounts.css";
import { useAccounts, useExecutionSettings } from "./use-accounts";

const VERSIONS: { value: ExecutionVersion; label: string }[] = [
  { value: "v2", label: "V2 — Current workflow" },
  { value: "v3", label: "V3 — Opportunity Intelligence & Dazeri Derodirud" },
];

/**
 * Made once when the module loads, from the roles an administrator may give, so a role outside
 * that set is never offered here.
 */
const ROLES = zmAssignableRoles("admin").map((role) => ({ value: role, label: ZM_ROLES[role].label }));

/** Everybody's accounts: what they may do, what they see, and the ways to empty or delete one. */
export function AdAccounts({ onError }: TabProps) {
  const { account: own } = useAuth();
  const { accounts, load } = useAccounts(onError);
  // The settings follow the loaded rows: a new list empties them and locks the version selects
  // until they have been read for that list.
  const { settings, locked, choose } = useExecutionSettings(accounts, onError);
  const [search, setSearch] = useState("");
  // The account that the open reset dialog is about, or null when it is closed. One's own account
  // is emptied through resetOwnWork, which also sends the event that the work is gone; another
  // person's goes through adminReset.
  const [resetting, setResetting] = useState<AdminAccount | null>(null);
  const [deleting, setDeleting] = useState<AdminAccount | null>(null);

  // Uses what stands in the search field now, even if it was not submitted. After a role change
  // with "ada" typed but not searched, the list narrows to the matches for "ada".
  const reload = () => load(search);
  // Falls back to v2 until the settings are known. The selects are locked for that time, so the
  // fallback cannot be confirmed by accident.
  const everybodys = settings?.global ?? "v2";

  function submit(event: FormEvent) {
    // Without this the browser would submit the form itself and load the page anew.
    event.preventDefault();
    void reload();
  }

  // The select shows the role of the loaded row, not the one just picked, so the new role appears
  // only once the reload has answered. If the change is refused, the row keeps its old role and
  // the reason goes to onError.
  async function setRole(accountId: string, role: Role) {
    try {
      await ZMAuth.adminSetRole(accountId, role);
      await reload();
    } catch (failure) {
      onError(messageOf(failure, "The role could not be changed."));
    }
  }

  const columns: Column<AdminAccount>[] = [
    {
      title: "Account",
      cell: ({ id, email, displayName, ownerKey }) => (
        <div className="account-cell">
          <span translate="no">{displayName || email.split("@")[0]}</span>
          <span className="dim" translate="no">
            {email}
          </span>
          <span className="mono dim" translate="no">
            {ownerKey}
          </span>
          <div className="account-version">
            <span>Dazeri Derodirud</span>
            <Select
              hideLabel
              label={`Dazeri Derodirud for ${email}`}
              options={[{ value: "inherit", label: `Use default (${everybodys.toUpperCase()})` }, ...VERSIONS]}
              value={settings?.settings.find(({ scope }) => scope === id)?.version ?? "inherit"}
              disabled={locked}
              onChange={(version) => void choose(id, version)}
            />
          </div>
        </div>
      ),
    },
    {
      title: "Role",
      // Locked on one's own row, so administrators cannot take their own role away here.
      cell: ({ id, email, role }) => (
        <div className="account-role">
          {" "}
          <Select
            hideLabel
            label={`Role for ${email}`}
            options={ROLES}
            value={role}
            disabled={id === own?.id}
            title={id === own?.id ? "Your own role cannot be changed here" : undefined}
            onChange={(next) => void setRole(id, next)}
          />
        </div>
      ),
    },
    { title: "Access", cell: (account) => <Access account={account} /> },
    {
      title: "Actions",
      kind: "actions",
      // The two buttons have different rules. Reset is barred for other administrators but open on
      // one's own row; deletion is barred only on one's own row. For an administrator looking at
      // another administrator, that leaves Delete account enabled and Reset work disabled.
      cell: (account) => (
        <>
          <Button
            small
            disabled={account.role === "admin" && account.id !== own?.id}
            onClick={() => setResetting(account)}
          >
            Reset work
          </Button>
          <Button
            small
            variant="danger"
            icon="trash"
            disabled={account.id === own?.id}
            title={
              account.id === own?.id
                ? "Close your own account from your account page"
                : "Delete this account and everything on it"
            }
            onClick={() => setDeleting(account)}
          >
            Delete account
          </Button>
        </>
      ),
    },
  ];

  return (
    <>
      <Card title="Opportunity Intelligence & Dazeri Derodirud">
        <p className="dim">
          Choose the default experience or set access for each account. V3 phases are being released progressively.
        </p>
        <div className="account-version">
          <span>Default experience</span>
          <Select
            hideLabel
            label="Default Dazeri Derodirud version"
            options={VERSIONS}
            value={everybodys}
            disabled={locked}
            onChange={(version) => void choose("global", version)}
          />
        </div>
      </Card>
      <form className="account-search" onSubmit={submit}>
        <Field
          type="search"
          icon="search"
          hideLabel
          label="Search accounts"
          placeholder="Name, email or data key"
          value={search}
          onChange={setSearch}
        />
        <Button type="submit">Search</Button>
      </form>
      <Table
        label="Accounts, scrolls sideways"
        columns={columns}
        rows={accounts ?? []}
        rowKey={({ id }) => id}
        empty={accounts ? "No account matches that." : "Loading…"}
      />
      <p className="dim">Zelmora has no teams: account holders and team leads can do what users can.</p>
      {resetting && (
        <ResetDialog
          title="Reset this account?"
          who="their"
          subject={resetting.email}
          onReset={() => (resetting.id === own?.id ? resetOwnWork() : ZMAuth.adminReset(resetting.id, "package"))}
          onClose={() => setResetting(null)}
          onDone={() => {
            // Closes the dialog first, then reads the rows again with the present search text.
            setResetting(null);
            void reload();
          }}
        />
      )}
      {deleting && (
        <AdDeleteAccountDialog
          target={deleting}
          onClose={() => setDeleting(null)}
          onDone={() => {
            // Reached only after the result of the deletion was closed, so the row stays in the
            // table behind the dialog until then.
            setDeleting(null);
            void reload();
          }}
        />
      )}
    </>
  );
}

/**
 * Shows what stands in the way of using the account, or "active" if nothing does.
 */
function Access({ account }: { account: AdminAccount }) {
  // A condition that does not hold leaves false in the list, and the filter removes it. An account
  // that is unconfirmed and locked gives ["unconfirmed", "locked"], and so two amber pills.
  const marks = [
    !account.emailConfirmed && "unconfirmed",
    account.locked && "locked",
    account.mustSetPassword && "no password yet",
  ].filter((mark) => mark !== false);
  if (marks.length)
    return (
      <div className="account-marks">
        {marks.map((mark) => (
          <span key={mark} className="pill amber">
            {mark}
          </span>
        ))}
      </div>
    );
  // Reached only with no marks at all, so "active" never stands beside a warning.
  return (
    <span className="pill green">
      <Icon.check />
      active
    </span>
  );
}
