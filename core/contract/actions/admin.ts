import { z } from "zod";
import { type AppSettings, appSettings } from "../app-settings";
import { id } from "../fields";
import { type ActionTable, reply } from "./table";

export const executionVersion = z.enum(["v2", "v3"]);
export type ExecutionVersion = z.infer<typeof executionVersion>;

/** What administrators set, and how everybody reads it. */
export const ADMIN_ACTIONS = {
  ce_app_settings: { right: "open", reply: reply<AppSettings>() },

  /** One setting at a time; the reply holds it as it is kept now. */
  ce_app_settings_set: { right: "admin", request: appSettings.partial(), reply: reply<Partial<AppSettings>>() },

  /** Whether the caller sees the opportunity features. */
  ce_execution_version: { right: "owner", reply: reply<{ version: ExecutionVersion }>() },

  ce_execution_settings: {
    right: "admin",
    request: z.object({ accountIds: z.array(id).max(1_000) }),
    /** Only accounts with a version of their own are listed. */
    reply: reply<{ global: ExecutionVersion; settings: { scope: string; version: ExecutionVersion }[] }>(),
  },

  ce_execution_version_set: {
    right: "admin",
    /** The scope is "global" or an account's id. */
    request: z.object({ scope: id, version: executionVersion.or(z.literal("inherit")) }),
  },

  /** Opens an untracked test meeting for the administrator who asks, for an hour. */
  ce_voice_meeting_test_ticket: { right: "admin", reply: reply<{ testTicket: string }>() },
} satisfies ActionTable;
