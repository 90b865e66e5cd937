import type { ActionFields, ActionName, ActionReply } from "../../core/contract/actions/all";
import { type Answer, type Refusal, readAnswer } from "../common/answer";
import { settings } from "../common/settings";
import { ceUiLang } from "./evidence-state";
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

/** What follows an action's name in a call. The fields can be left out when the action needs none. */
export type ActionArguments<Name extends ActionName, More extends unknown[] = []> =
  object extends ActionFields<Name> ? [fields?: ActionFields<Name>, ...More] : [fields: ActionFields<Name>, ...More];

/** Sends one action, as whoever is signed in once that is known. */
export async function sendAction<Name extends ActionName>(
  action: Name,
  fields: object = {},
  { signal, keepalive }: RequestOptions = {},
): Promise<Answer<ActionReply<Name>>> {
  const whoAsks = await headers(action);
  signal?.throwIfAborted();
  const response = await reach(CV_API, {
    method: "POST",
    headers: { "Content-Type": "application/json", ...whoAsks },
    body: JSON.stringify({ action, ownerKey: ownerKey(), uiLang: ceUiLang(), ...fields }),
    signal,
    keepalive,
  });
  return readAnswer(response);
}

export function replyOf<Reply>({ status, reply, refusal }: Answer<Reply>): Reply {
  if (refusal) throw new BackendError(status, refusal);
  return reply;
}

/** Sends an action with nothing but who asks, and in which language, beside its fields. */
export async function postWorkspace<Name extends ActionName>(
  action: Name,
  ...[fields]: ActionArguments<Name>
): Promise<ActionReply<Name>> {
  return replyOf(await sendAction(action, fields));
}
