/*
 * Settles which version an account gets: its own `execution_version` if it has one, otherwise a
 * default kept among the app's settings. One action answers for the caller, one lists the default
 * beside the accounts' own choices, and one writes either place. Choosing "inherit" for an account
 * clears its column, so it follows the default again, also when that changes later.
 */
import { type ExecutionVersion, executionVersion } from "../../core/contract/actions/admin";
import { action } from "../actions/action";
import { Refusal } from "../http/refusal";
import { accountsWithIds, updateAccount } from "../store/accounts";
import { readAppSettings, writeAppSetting } from "../store/app-settings";
import { writeAudit } from "../store/audit";
import type { Database } from "../store/engine/database";
import { accountNamed } from "./accounts";

/** Stands among the app's settings without being part of the record that everybody reads. */
const DEFAULT_FIELD = "executionVersion";
const FIRST_DEFAULT: ExecutionVersion = "v3";

async function defaultVersion(database: Database): Promise<ExecutionVersion> {
  // A default that was never stored, or that the schema does not accept, counts as v3 instead of
  // failing the read.
  return executionVersion.catch(FIRST_DEFAULT).parse((await readAppSettings(database))[DEFAULT_FIELD]);
}

const AUDIT_LINES: Record<ExecutionVersion | "inherit", string> = {
  v2: "Opportunity features switched off",
  v3: "Opportunity features switched on",
  inherit: "Opportunity features follow the default",
};

/** Who sees the opportunity features: everybody by default, or account by account. */
export const executionVersionActions = [
  action("ce_execution_version", async (_, { services, account }) => ({
    version: account?.execution_version ?? (await defaultVersion(services.database)),
  })),

  action("ce_execution_settings", async ({ accountIds }, { services: { database } }) => {
    const accounts = await accountsWithIds(database, accountIds);
    // Accounts without a choice of their own are left out: if A has v2 and B has none, `settings`
    // holds one entry, for A, and B goes by `global`.
    return {
      global: await defaultVersion(database),
      settings: accounts.flatMap(({ id, execution_version }) =>
        execution_version ? [{ scope: id, version: execution_version }] : [],
      ),
    };
  }),

  action("ce_execution_version_set", ({ scope, version }, { services: { database, now }, account: actor }) =>
    database.transaction(async () => {
      // Null stands for everybody, also in the audit entry. An account that is gone ends the call
      // with 404 before anything is written, and "inherit" is refused for everybody because the
      // default has nothing above it to follow.
      const target = scope === "global" ? null : await accountNamed(database, scope);
      if (target)
        await updateAccount(database, target.id, { execution_version: version === "inherit" ? null : version });
      else if (version === "inherit") throw new Refusal(400, "Choose a version for everybody.");
      else await writeAppSetting(database, DEFAULT_FIELD, version);
      await writeAudit(database, now(), { action: AUDIT_LINES[version], actor, target });
    }),
  ),
];
