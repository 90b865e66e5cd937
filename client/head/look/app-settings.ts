import type { ActionFields, ActionName, ActionReply } from "../../../core/contract/actions/all";
import type { AppSettings } from "../../../core/contract/app-settings";
import { settings } from "../../common/settings";
import { postJson } from "../post-json";

const post = <Name extends ActionName>(action: Name, fields: ActionFields<Name>, headers?: Record<string, string>) =>
  postJson<ActionReply<Name>>(settings.workspaceFunction, { action, ...fields }, headers);

/** Button set and image style ask at the same moment: they share one request. */
let reading: Promise<Partial<AppSettings> | undefined> | undefined;

/** The public settings record; nothing when it cannot be had. */
export function readAppSettings(): Promise<Partial<AppSettings> | undefined> {
  reading ??= post("ce_app_settings", {})
    .then(({ reply, refusal }) => (refusal ? undefined : reply))
    .finally(() => {
      reading = undefined;
    });
  return reading;
}

/** Saves one setting for everybody, as an administrator, and gives the value that the backend now keeps. */
export async function saveAppSetting<Name extends "buttonSet" | "iconSet">(
  name: Name,
  value: Required<AppSettings>[Name],
  failed: string,
) {
  const action = "ce_app_settings_set";
  const headers = await window.ZMAuth?.headers(action);
  const { reply, refusal } = await post(action, { [name]: value }, headers);
  if (refusal) throw new Error(refusal.error || failed);
  return reply[name] ?? value;
}
