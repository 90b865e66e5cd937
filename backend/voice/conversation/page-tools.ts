// How she asks the page to do something, and gets its answer.
import { z } from "zod";
import { type Talk, ToolRefusal } from "../../../core/agent/talk";
import type { MeetingActionRequest, ServerEvent } from "../../../core/contract/voice-channel";
import type { LanguageCode } from "../../../core/text/language";
import { parsedJson } from "../../http/json-body";

const LONGEST_ACTION_BYTES = 18_000;

const sentence = z.string().max(2_000).optional();
/** `errorAsShown` is the error in the language of the page. */
const outcome = z
  .object({
    ok: z.boolean().optional(),
    error: sentence,
    errorAsShown: sentence,
    needsAnswer: z.boolean().optional(),
    testOnly: z.boolean().optional(),
    note: sentence,
  })
  .loose();

export function pageTools(inMeeting: boolean, language: LanguageCode, send: (event: ServerEvent) => void) {
  const waiting = new Map<string, (output: string) => void>();
  let count = 0;

  function request(id: string, name: string, args: object): void {
    if (inMeeting) {
      const text = JSON.stringify({ requestId: id, action: name, args } satisfies MeetingActionRequest);
      if (Buffer.byteLength(text) > LONGEST_ACTION_BYTES) throw new ToolRefusal("");
      send({ type: "room.message", topic: "zm.odalie.action", from: "odalie", text });
      return;
    }
    const response = `response_${id}`;
    const item = { type: "function_call", call_id: id, name, arguments: JSON.stringify(args) } as const;
    send({ type: "response.event", event: { type: "response.output_item.done", response_id: response, item } });
    send({ type: "response.event", event: { type: "response.completed", response: { id: response } } });
  }

  /** Some wait for the person, so there is no deadline; what is still waiting when the call ends is forgotten. */
  const use: Talk["use"] = async (name, args) => {
    const id = `call_${++count}`;
    const output = await new Promise<string>((resolve) => {
      waiting.set(id, resolve);
      request(id, name, args);
    });
    const result = outcome.safeParse(parsedJson(output)).data ?? {};
    const reason = language === "en" ? result.error : (result.errorAsShown ?? result.error);
    if (result.ok === false) throw new ToolRefusal(reason ?? "", result.needsAnswer);
    // In an administrator's test meeting nothing is done, so nothing may be called done.
    if (result.testOnly) throw new ToolRefusal(result.note ?? "");
    return result;
  };

  return {
    use,
    settle(id: string, output: string): void {
      waiting.get(id)?.(output);
      waiting.delete(id);
    },
  };
}
