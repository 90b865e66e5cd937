// The chat-completions protocol, as far as we speak it.
import { z } from "zod";
import type { ModelCallTrace } from "../../core/contract/ats-runs";
import { MEGABYTE } from "../../core/contract/fields";
import { replyBytes } from "../http/others-reply";
import type { Settings } from "../settings";

type Model = NonNullable<Settings["model"]>;

const LONGEST_REPLY_BYTES = MEGABYTE;

/**
 * A count of the wrong type becomes undefined and does not spoil the reply around it.
 */
const count = z.number().optional().catch(undefined);

/**
 * Only `choices` with a text in each message is required. The rest is for the trace and gives way:
 * if `prompt_tokens` comes as a string, the whole `usage` is dropped and the answer still counts.
 */
const completion = z.object({
  id: z.string().max(200).optional().catch(undefined),
  choices: z.array(z.object({ message: z.object({ content: z.string() }) })),
  usage: z
    .object({
      prompt_tokens: z.number(),
      completion_tokens: z.number(),
      prompt_tokens_details: z.object({ cached_tokens: count }).nullish().catch(undefined),
      completion_tokens_details: z.object({ reasoning_tokens: count }).nullish().catch(undefined),
    })
    .optional()
    .catch(undefined),
});

/** What the model said, or why it said nothing, with what the trace tells of it. */
interface Completion
  extends Pick<
    ModelCallTrace,
    | "http_status"
    | "provider_request_id"
    | "input_tokens"
    | "cached_tokens"
    | "output_tokens"
    | "reasoning_tokens"
    | "error_message"
  > {
  text?: string;
}

/**
 * A slash at the end makes no difference: `/v1` and `/v1/` both give `/v1/chat/completions`. A
 * query in the configured address stays, so whoever logs the result must leave it out.
 */
export function endpointOf(model: Model): URL {
  const endpoint = new URL(model.url);
  endpoint.pathname = `${endpoint.pathname.replace(/\/$/, "")}/chat/completions`;
  return endpoint;
}

/** Servers that know none of our options, by their address. */
const plainServers = new Set<string>();
/** What a server answers to a request that it cannot read. */
const REFUSED_OPTIONS = [400, 422];

export interface Asked {
  system: string;
  user: string;
  /** More would be chatter. */
  mostTokens: number;
}

/**
 * Asks with the options first, and once more without them if the server answers 400 or 422. Both
 * tries share one deadline.
 */
async function send(model: Model, { system, user, mostTokens }: Asked, deadline: AbortSignal): Promise<Response> {
  const options = { temperature: 0.2, max_tokens: mostTokens, response_format: { type: "json_object" } };
  const isPlain = plainServers.has(model.url);
  const response = await fetch(endpointOf(model), {
    method: "POST",
    headers: { "content-type": "application/json", ...(model.key && { authorization: `Bearer ${model.key}` }) },
    body: JSON.stringify({
      model: model.name,
      messages: [
        { role: "system", content: system },
        { role: "user", content: user },
      ],
      ...(!isPlain && options),
    }),
    redirect: "error",
    signal: deadline,
  });
  if (isPlain || !REFUSED_OPTIONS.includes(response.status)) return response;
  // The refused reply is not read, so its body is cancelled to let go of the connection.
  await response.body?.cancel();
  // Must come before the second try: that one then finds the server plain and returns whatever it
  // gets, so there is no third. The note lasts as long as the process.
  plainServers.add(model.url);
  return send(model, { system, user, mostTokens }, deadline);
}

/** A server's own error texts are not passed on: some quote the key. */
export async function complete(model: Model, asked: Asked, deadline: AbortSignal): Promise<Completion> {
  let http_status: number | undefined;
  try {
    const response = await send(model, asked, deadline);
    // Kept outside the try block, so that the catch can tell a server that answered badly from one
    // that did not answer.
    http_status = response.status;
    const body = await replyBytes(response, LONGEST_REPLY_BYTES, deadline);
    if (!response.ok) return { http_status, error_message: "The server refused the request." };
    const { id, choices, usage } = completion.parse(JSON.parse(String(body)));
    // An empty list of choices gives an empty text and no error; the caller then finds no record
    // in it.
    return {
      http_status,
      text: choices[0]?.message.content ?? "",
      provider_request_id: id,
      input_tokens: usage?.prompt_tokens,
      cached_tokens: usage?.prompt_tokens_details?.cached_tokens,
      output_tokens: usage?.completion_tokens,
      reasoning_tokens: usage?.completion_tokens_details?.reasoning_tokens,
    };
  } catch {
    // Asked first, because a deadline that passes also arrives here as an exception, with or
    // without a status.
    if (deadline.aborted) return { http_status, error_message: "No answer came in time." };
    return { http_status, error_message: http_status ? "The answer is no completion." : "The server is not there." };
  }
}
