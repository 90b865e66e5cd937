/*
 * Shows one recorded model call as a fold: action, endpoint, status and time in the title, then
 * tokens, settings, prompts and returned tool calls. Missing values are replaced by words before
 * they are printed, so a partial record still reads as a full line.
 */
import type { ModelCallTrace } from "../../../core/contract/ats-runs";
import { sayNow } from "../../common/lang";
import { Disclosure } from "../../kit/disclosure/Disclosure";
import { Facts } from "./Facts";
import { Printed } from "./Printed";

/** One question to the language model, with everything that is known of it. */
export function ModelCall({ call }: { call: ModelCallTrace }) {
  // Counts that the record leaves out read as 0.
  const { input_tokens = 0, cached_tokens = 0, output_tokens = 0, reasoning_tokens = 0 } = call;
  // Translated here because Facts translates its labels but prints values as they come.
  const none = sayNow("none", {});
  // cost_known separates a call that cost nothing from one without a price: a known 0.0012 reads
  // "$0.001200", a known cost without an amount "$0.000000".
  const cost = call.cost_known ? `$${(call.cost_usd ?? 0).toFixed(6)}` : "not priced";
  const status = call.http_status ?? "no response";
  // Texts fall back with ||, so an empty model name also reads "unknown model"; the latency uses
  // ??, so 0 ms stays 0.
  return (
    <Disclosure
      look="row"
      title={
        <span className="run-head">
          <strong translate="no">{call.action}</strong>
          <small translate="no">
            {`${call.model || "unknown model"} · ${call.api_endpoint || "endpoint unknown"} · ${status} · ${call.latency_ms ?? "—"} ms`}
          </small>
        </span>
      }
    >
      <div className="run">
        <p>
          {`Input ${input_tokens} · cached ${cached_tokens} · output ${output_tokens} · reasoning ${reasoning_tokens} · cost ${cost}`}
        </p>
        <Facts
          facts={[
            ["Response format", call.response_format || none],
            ["tools requested", call.tool_names?.join(", ") || none],
            ["tool calls returned", call.tool_call_count ?? 0],
          ]}
        />
        {call.request_parameters && <Printed label="Request settings: " value={call.request_parameters} height={180} />}
        <Facts
          facts={[
            ["Full prompt hash", call.prompt_hash || sayNow("not recorded", {})],
            ["provider request", call.provider_request_id ?? sayNow("not returned", {})],
          ]}
        />
        {call.error_message && <p className="run-error">{`Error: ${call.error_message}`}</p>}
        <Printed label="System prompt: " value={call.system_prompt} height={260} />
        <Disclosure look="inline" title="View user prompt / model input">
          <Printed label="" value={call.user_prompt} height={320} />
        </Disclosure>
        {call.response_tool_calls?.length ? (
          <Printed label="Returned tool calls: " value={call.response_tool_calls} height={220} />
        ) : null}
      </div>
    </Disclosure>
  );
}
