import { isRecord } from "../common/storage";

interface Answer {
  ok: boolean;
  reply: Record<string, unknown>;
  /** The sentence with which the service refused; empty when it gave none or could not be reached. */
  refusal: string;
}

export async function postJson(address: string, body: object, headers?: Record<string, string>): Promise<Answer> {
  const response = await fetch(address, {
    method: "POST",
    headers: { "Content-Type": "application/json", ...headers },
    body: JSON.stringify(body),
  }).catch(() => undefined);
  const answer: unknown = await response?.json().catch(() => undefined);
  const reply = isRecord(answer) ? answer : {};
  return { ok: response?.ok ?? false, reply, refusal: typeof reply.error === "string" ? reply.error : "" };
}
