import { settings } from "../../common/settings";
import { postJson } from "../post-json";

type AppSettings = Record<string, unknown>;

/** Button set and image style ask at the same moment: they share one request. */
let reading: Promise<AppSettings | undefined> | undefined;

/** The public settings record; nothing when it cannot be had. */
export function readAppSettings(): Promise<AppSettings | undefined> {
  reading ??= postJson(settings.workspaceFunction, { action: "ce_app_settings" })
    .then(({ reply, refusal }) => (refusal ? undefined : reply))
    .finally(() => {
      reading = undefined;
    });
  return reading;
}

/** Saves one setting for everybody, as an administrator, and gives the value that the backend now keeps. */
export async function saveAppSetting(name: "buttonSet" | "iconSet", value: string, failed: string): Promise<string> {
  const action = "ce_app_settings_set";
  const headers = await window.ZMAuth?.headers(action);
  const { reply, refusal } = await postJson(settings.workspaceFunction, { action, [name]: value }, headers);
  if (refusal) throw new Error(refusal.error || failed);
  return typeof reply[name] === "string" ? reply[name] : value;
}
