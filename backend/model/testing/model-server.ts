import { createServer } from "node:http";
import { json } from "node:stream/consumers";
import { z } from "zod";
import { freePort } from "../../testing/free-port";

export interface ModelCall {
  instructions: string;
  /** The question's `data`. */
  data: unknown;
  authorization: string | undefined;
}

/**
 * What the model does with a call. A function is a good or a lying model: what it returns is said as JSON, a text as
 * it is. "slow" never answers, "broken" fails and quotes the key, "gone" hangs up.
 */
export type ModelPart = ((call: ModelCall) => unknown) | "slow" | "broken" | "gone";

const message = z.object({ content: z.string() });
const chat = z.object({ messages: z.tuple([message, message]) });

/** A chat-completions server for tests. Give `settings` to `testBackend`, set `plays` at any time, `close` it. */
export async function modelServer(plays: ModelPart) {
  const port = await freePort();
  const calls: ModelCall[] = [];
  const server = createServer(async (request, response) => {
    const [system, user] = chat.parse(await json(request)).messages;
    const { authorization } = request.headers;
    const call = { instructions: system.content, data: JSON.parse(user.content), authorization };
    calls.push(call);
    if (model.plays === "slow") return;
    if (model.plays === "gone") return request.socket.destroy();
    if (model.plays === "broken") return response.writeHead(500).end(`Something is wrong with ${authorization}`);
    const said = await model.plays(call);
    const content = typeof said === "string" ? said : JSON.stringify(said);
    const usage = { prompt_tokens: user.content.length, completion_tokens: content.length };
    response.end(JSON.stringify({ id: `call-${calls.length}`, choices: [{ message: { content } }], usage }));
  });
  await new Promise<void>((resolve) => server.listen(port, "127.0.0.1", resolve));
  const model = {
    plays,
    calls,
    settings: { MODEL_URL: `http://127.0.0.1:${port}/v1`, MODEL_NAME: "test-model", MODEL_KEY: "secret-model-key" },
    close() {
      server.closeAllConnections();
      server.close();
    },
  };
  return model;
}

const numbered = z.object({ texts: z.record(z.string(), z.unknown()) });
const pair = z.object({ A: z.string(), B: z.string() });

/** The texts that a call asks to have worded or translated; none of a question about pairs of texts. */
export function textsOf({ data }: ModelCall): string[] {
  const { texts } = numbered.catch({ texts: {} }).parse(data);
  return Object.values(texts).filter((text) => typeof text === "string");
}

/** Words each text, and finds nothing wrong with any wording but what `more` names in it. */
export const wording =
  (reword: (text: string) => string, more: (worded: string, original: string) => string = () => ""): ModelPart =>
  ({ data }) => {
    const { texts } = numbered.catch({ texts: {} }).parse(data);
    return Object.fromEntries(
      Object.entries(texts).map(([number, text]) => {
        const { A, B } = pair.catch({ A: "", B: "" }).parse(text);
        return [number, typeof text === "string" ? reword(text) : more(B, A) || "same"];
      }),
    );
  };
