import type { ServerEvent } from "../../../core/contract/voice-channel";
import { parseRecord } from "../../common/storage";
import { runTool } from "../tools/dispatcher";
import type { CallRecord } from "./call-record";

type NestedEvent = Extract<ServerEvent, { type: "response.event" }>["event"];

/** Calls of a response that has no name. */
const UNNAMED = "one";

/** Collects what a response asks for. Once it is complete, all of it is done in order, and she goes on. */
export async function onNested(call: CallRecord, event: NestedEvent): Promise<void> {
  const { pending } = call;
  if (event.type === "response.output_item.done") {
    const response = event.response_id || UNNAMED;
    if (event.item.type === "function_call") pending.set(response, [...(pending.get(response) ?? []), event.item]);
    return;
  }
  if (event.type !== "response.completed") return;
  const response = event.response?.id || event.response_id || UNNAMED;
  const asked = pending.get(response) ?? pending.get(UNNAMED) ?? [];
  if (!asked.length) return;
  pending.delete(response);
  pending.delete(UNNAMED);

  for (const { call_id, name, arguments: args } of asked) {
    const output = await runTool(name, parseRecord(args ?? ""), call_id);
    // The next call on this page must not carry out what this one still wanted.
    if (call.over.aborted) return;
    const item = { type: "function_call_output", call_id, output } as const;
    call.send({ type: "response.item.create", event_id: `tool_${call_id}`, item });
  }
  call.send({ type: "response.create", event_id: `continue_${Date.now()}` });
}
