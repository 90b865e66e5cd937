import { whenTranslated } from "./dictionary";
import { send } from "./events";

/** How the backend says no: a sentence for the person and, where code acts on it, the case and what belongs to it. */
export interface Refusal {
  error?: string;
  code?: string;
  [detail: string]: unknown;
}

export interface Answer<Reply> {
  status: number;
  reply: Reply;
  /** Null when the service did what it was asked. */
  refusal: Refusal | null;
}

/** Reads a response whose type the shared contract promises; a body that is no JSON counts as an empty record. */
export async function readAnswer<Reply>(response: Response): Promise<Answer<Reply>> {
  const record = (await response.json().catch(() => null)) ?? {};
  const refusal = response.ok && !record.error ? null : record;
  // The backend's sentences are not among the phrases that the app starts with.
  if (refusal) await whenTranslated();
  if (response.status === 401 || response.status === 403) send("zm:refused");
  return { status: response.status, reply: record, refusal };
}
