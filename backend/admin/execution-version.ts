import { z } from "zod";
import { action, adminAct } from "../actions/action";
import { Refusal } from "../http/refusal";
import { accountsWithIds, updateAccount } from "../store/accounts";
import { readAppSettings, writeAppSetting } from "../store/app-settings";
import type { Database } from "../store/engine/database";
import { accountNamed } from "./accounts";

const version = z.enum(["v2", "v3"]);
type ExecutionVersion = z.infer<typeof version>;

/** Stands among the app's settings without being part of the record that everybody reads. */
const DEFAULT_FIELD = "executionVersion";
const FIRST_DEFAULT: ExecutionVersion = "v3";

async function defaultVersion(database: Database): Promise<ExecutionVersion> {
  return version.catch(FIRST_DEFAULT).parse((await readAppSettings(database))[DEFAULT_FIELD]);
}

/** Who sees the opportunity features: everybody by default, or account by account. */
export const executionVersionActions = {
  ce_execution_version: action({
    right: "owner",
    body: z.object({}),
    run: async (_, { services, account }) => ({
      version: account?.execution_version ?? (await defaultVersion(services.database)),
    }),
  }),

  ce_execution_settings: action({
    right: "admin",
    body: z.object({ accountIds: z.array(z.string()).max(1_000) }),
    async run({ accountIds }, { services: { database } }) {
      const accounts = await accountsWithIds(database, accountIds);
      return {
        global: await defaultVersion(database),
        settings: accounts.flatMap(({ id, execution_version }) =>
          execution_version ? [{ scope: id, version: execution_version }] : [],
        ),
      };
    },
  }),

  ce_execution_version_set: adminAct("Access to the opportunity features changed", {
    body: z.object({ scope: z.string(), version: z.union([version, z.literal("inherit")]) }),
    async run({ scope, version }, { services: { database } }) {
      if (scope !== "global") {
        const { id } = await accountNamed(database, scope);
        await updateAccount(database, id, { execution_version: version === "inherit" ? null : version });
      } else if (version === "inherit") throw new Refusal(400, "Choose a version for everybody.");
      else await writeAppSetting(database, DEFAULT_FIELD, version);
      return {};
    },
  }),
};
