import { type Answer, readAnswer } from "../common/answer";

/** Posts a record; a service that cannot be reached refuses without a sentence. */
export async function postJson(
  address: string,
  body: object,
  headers?: Record<string, string>,
): Promise<Answer<Record<string, unknown>>> {
  const options = {
    method: "POST",
    headers: { "Content-Type": "application/json", ...headers },
    body: JSON.stringify(body),
  };
  return fetch(address, options).then(readAnswer<Record<string, unknown>>, () => ({
    status: 0,
    reply: {},
    refusal: {},
  }));
}
