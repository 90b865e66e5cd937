import { settings } from "../../common/settings";
import { isRecord } from "../../common/storage";

type Reply = Record<string, unknown>;

async function ask(body: object, headers?: Record<string, string>): Promise<{ ok: boolean; reply: Reply }> {
  const response = await fetch(settings.workspaceFunction, {
    method: "POST",
    headers: { "Content-Type": "application/json", ...headers },
    body: JSON.stringify(body),
  });
  const reply: unknown = await response.json().catch(() => undefined);
  return { ok: response.ok, reply: isRecord(reply) ? reply : {} };
}

/** Button set and image style ask at the same moment: they share one request. */
let reading: Promise<Reply | undefined> | undefined;

/** The public settings record; nothing when it cannot be had. */
export function readAppSettings(): Promise<Reply | undefined> {
  reading ??= ask({ action: "ce_app_settings" })
    .then(({ ok, reply }) => (ok ? reply : undefined))
    .catch(() => undefined)
    .finally(() => {
      reading = undefined;
    });
  return reading;
}

/** Saves one setting for everybody, as an administrator, and gives the value that the backend now keeps. */
export async function saveAppSetting(name: "buttonSet" | "iconSet", value: string, failed: string): Promise<string> {
  const action = "ce_app_settings_set";
  const { ok, reply } = await ask({ action, [name]: value }, await window.ZMAuth?.headers(action));
  if (!ok) throw new Error(typeof reply.error === "string" && reply.error ? reply.error : failed);
  return typeof reply[name] === "string" ? reply[name] : value;
}
