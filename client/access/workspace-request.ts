import { type Answer, type Refusal, readAnswer } from "../common/answer";
import { settings } from "../common/settings";
import { reach } from "./reach";
import { headers, ownerKey } from "./session/session";

/** The address of the workspace function. */
export const CV_API = settings.workspaceFunction;

/** A refusal of the workspace function; `data` is its whole answer. */
export class BackendError extends Error {
  constructor(
    readonly status: number,
    readonly data: Refusal,
  ) {
    super(data.error || `HTTP ${status}`);
  }
}

export interface RequestOptions {
  signal?: AbortSignal;
  /** Lets the request finish while the page is being left. */
  keepalive?: boolean;
}

/** Sends one action, as whoever is signed in once that is known. */
export async function sendAction<Reply>(
  action: string,
  fields: object = {},
  { signal, keepalive }: RequestOptions = {},
): Promise<Answer<Reply>> {
  const whoAsks = await headers(action);
  signal?.throwIfAborted();
  const response = await reach(CV_API, {
    method: "POST",
    headers: { "Content-Type": "application/json", ...whoAsks },
    body: JSON.stringify({ action, ownerKey: ownerKey(), ...fields }),
    signal,
    keepalive,
  });
  return readAnswer<Reply>(response);
}

/** As `sendAction`, for callers that only want the reply. */
export async function postWorkspace<Reply>(action: string, fields?: object, options?: RequestOptions): Promise<Reply> {
  const { status, reply, refusal } = await sendAction<Reply>(action, fields, options);
  if (refusal) throw new BackendError(status, refusal);
  return reply;
}
