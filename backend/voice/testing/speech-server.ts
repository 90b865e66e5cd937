import { createServer } from "node:http";
import { buffer } from "node:stream/consumers";
import { z } from "zod";
import { freePort } from "../../testing/free-port";
import { SAMPLE_RATE, type Sound } from "../media/messages";
import { readWave, writeWave } from "../speech/wave";
import { recognised } from "./recorded-speech";

const speech = z.object({ model: z.string(), voice: z.string(), input: z.string(), response_format: z.literal("wav") });

/** Nobody has to wait for words that only a person would understand. */
const TONE: Sound = Int16Array.from(
  { length: SAMPLE_RATE / 3 },
  (_, at) => 9_000 * Math.sin((at / SAMPLE_RATE) * 2 * Math.PI * 440),
);

/**
 * A speech server for tests. It says everything with a short tone, and recognises the sentences whose sound it knows.
 * Give `settings` to the backend, and `close` it.
 */
export async function speechServer(known: ReadonlyMap<string, Sound>) {
  const port = await freePort();
  const said: string[] = [];
  const heard: string[] = [];
  const server = createServer(async (request, response) => {
    const body = await buffer(request);
    if (request.headers.authorization !== "Bearer secret-speech-key") return response.writeHead(401).end();
    if (request.url === "/v1/audio/speech") {
      said.push(speech.parse(JSON.parse(body.toString())).input);
      return response.end(writeWave(TONE));
    }
    if (request.url !== "/v1/audio/transcriptions") return response.writeHead(404).end();
    const form = await new Response(new Uint8Array(body), {
      headers: { "content-type": request.headers["content-type"] ?? "" },
    }).formData();
    const file = form.get("file");
    if (!(file instanceof Blob)) return response.writeHead(400).end();
    const text = recognised(readWave(Buffer.from(await file.arrayBuffer())), known);
    heard.push(text);
    return response.end(JSON.stringify({ text }));
  });
  await new Promise<void>((resolve) => server.listen(port, "127.0.0.1", resolve));
  return {
    said,
    heard,
    settings: { SPEECH_URL: `http://127.0.0.1:${port}/v1`, SPEECH_KEY: "secret-speech-key" },
    close() {
      server.closeAllConnections();
      server.close();
    },
  };
}
