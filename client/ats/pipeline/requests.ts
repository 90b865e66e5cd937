import { ZMAuth } from "../../access/auth";
import { settings } from "../../common/settings";
import { isRecord, local } from "../../common/storage";

const RUN_KEY = "zm_run_id";

/** The id under which the current check, its searches and its scores belong together. */
export function currentRunId(): string {
  const kept = local.readText(RUN_KEY);
  if (kept) return kept;
  const made = crypto.randomUUID?.() ?? `run_${Date.now().toString(36)}`;
  local.writeText(RUN_KEY, made);
  return made;
}

/** A refusal of the backend: its sentence, its status and the whole reply. */
export class RequestError extends Error {
  constructor(
    message: string,
    readonly status: number,
    readonly data: unknown,
  ) {
    super(message);
  }
}

async function readReply(response: Response): Promise<Record<string, unknown>> {
  const reply: unknown = await response.json().catch(() => null);
  return isRecord(reply) ? reply : {};
}

/** Asks the ATS function, which reads résumés and scores jobs. */
export async function postAts<Reply>(fields: object, signal?: AbortSignal): Promise<Reply> {
  const headers = { "Content-Type": "application/json", ...(await ZMAuth.headers()) };
  // The owner key is read after the headers, when it is known who is signed in.
  const body = JSON.stringify({ ownerKey: ZMAuth.ownerKey(), ...fields });
  return sendAts(body, headers, signal, (status) => `The ATS service answered ${status}.`);
}

/** Sends a PDF whose text only its pictures hold. */
export async function uploadToAts<Reply>(pdf: Blob, fileName: string, runId: string): Promise<Reply> {
  const headers = await ZMAuth.headers();
  const form = new FormData();
  form.set("resume", pdf, fileName);
  form.set("runId", runId);
  form.set("ownerKey", ZMAuth.ownerKey());
  return sendAts(
    form,
    headers,
    undefined,
    () => "This PDF has no readable text, and the pages could not be read either.",
  );
}

async function sendAts<Reply>(
  body: BodyInit,
  headers: Record<string, string>,
  signal: AbortSignal | undefined,
  refusal: (status: number) => string,
): Promise<Reply> {
  const response = await fetch(settings.atsFunction, { method: "POST", headers, body, signal });
  const reply = await readReply(response);
  if (response.ok) return reply as Reply;
  const message = typeof reply.error === "string" && reply.error ? reply.error : refusal(response.status);
  throw new RequestError(message, response.status, reply);
}
