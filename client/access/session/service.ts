import { readAnswer } from "../../common/answer";
import { settings } from "../../common/settings";
import { reach } from "../reach";
import { sessionToken } from "./session-token";

/** A refusal of the sign-in service; its message is a sentence for the person. */
export class ServiceError extends Error {
  constructor(
    message: string,
    readonly status: number,
    readonly code?: string,
  ) {
    super(message);
  }
}

type Method = "GET" | "POST" | "PATCH" | "DELETE";

async function bearer(): Promise<Record<string, string>> {
  const token = await sessionToken.get();
  return token ? { Authorization: `Bearer ${token}` } : {};
}

/** One request to the sign-in service, as whoever this device is signed in as. */
export async function callService<Reply = unknown>(
  path: string,
  method: Method = "GET",
  body?: object,
): Promise<Reply> {
  const response = await reach(settings.signInService + path, {
    method,
    credentials: "include",
    headers: { "Content-Type": "application/json", ...(await bearer()) },
    body: body && JSON.stringify(body),
  });
  const { reply, refusal } = await readAnswer<Reply>(response);
  if (!refusal) return reply;
  throw new ServiceError(refusal.error || `Something went wrong (${response.status}).`, response.status, refusal.code);
}

/** The bytes of a stored file. */
export async function fetchFile(path: string): Promise<Blob> {
  const response = await reach(settings.signInService + path, { credentials: "include", headers: await bearer() });
  if (!response.ok) throw new ServiceError(`That file could not be read (${response.status}).`, response.status);
  return response.blob();
}
