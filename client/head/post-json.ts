import { type Answer, readAnswer } from "../common/answer";

/** Posts a record; a service that cannot be reached refuses without a sentence. */
export async function postJson<Reply = Record<string, unknown>>(
  address: string,
  body: object,
  headers?: Record<string, string>,
): Promise<Answer<Partial<Reply>>> {
  const options = {
    method: "POST",
    headers: { "Content-Type": "application/json", ...headers },
    body: JSON.stringify(body),
  };
  return fetch(address, options).then(readAnswer<Partial<Reply>>, () => ({
    status: 0,
    reply: {},
    refusal: {},
  }));
}
