// not translated: what is said here is read in a terminal

import { parsedJson } from "../../http/json-body";
import { deadlineIn, replyBytes } from "../../http/others-reply";
import type { Settings } from "../../settings";

const USUAL_PATIENCE_MS = 15_000;
/** A long thread has some megabytes. */
const MOST_REPLY_BYTES = 16 * 1_024 * 1_024;

/** The hosts that people's tokens and our secrets may go to. */
export type ProviderHost =
  | "oauth2.googleapis.com"
  | "gmail.googleapis.com"
  | "login.microsoftonline.com"
  | "graph.microsoft.com"
  | "graph.facebook.com";

export interface ProviderRequest {
  host: ProviderHost;
  path: string;
  method?: "GET" | "POST";
  headers?: Record<string, string>;
  body?: string | Uint8Array<ArrayBuffer> | URLSearchParams;
  patienceMs?: number;
}

export interface ProviderReply {
  status: number;
  /** Nothing when it is no JSON. */
  body: unknown;
}

/** Where a page or a function of a provider is: at the provider, or in tests on this machine. */
export const providerAddress = ({ providersStandIn }: Settings, host: string, path: string) =>
  (providersStandIn ? `${providersStandIn}/${host}` : `https://${host}`) + path;

/** Asks once. After a failure nobody knows whether the provider did what it was asked for. */
export async function askProvider(settings: Settings, request: ProviderRequest): Promise<ProviderReply> {
  const { host, path, method = "GET", headers = {}, body = null, patienceMs = USUAL_PATIENCE_MS } = request;
  const deadline = deadlineIn(patienceMs);
  try {
    const response = await fetch(providerAddress(settings, host, path), {
      method,
      headers: { accept: "application/json", ...headers },
      body,
      // Whatever travels along is for this host alone.
      redirect: "error",
      signal: deadline,
    });
    const bytes = await replyBytes(response, MOST_REPLY_BYTES, deadline);
    if (bytes) return { status: response.status, body: parsedJson(bytes.toString()) };
  } catch {
    // The cause may quote the address, and with it a secret.
  }
  throw new Error(`${host} gave no answer that can be read.`);
}
