import { type Context, Hono } from "hono";
import { MEGABYTE } from "../../core/contract/fields";
import { sentRunId } from "../actions/runs";
import { jsonBody } from "../http/json-body";
import { localOriginOf } from "../http/local-visit";
import { Refusal } from "../http/refusal";
import { bodyBytes, tooLarge } from "../http/request-body";
import { networkOf } from "../http/sender";
import type { Services } from "../services";
import { callerOf } from "../sign-in/caller";
import { modes } from "./modes";

/** More than the largest PDF, so that one which is a little too large is told the limit. */
const MOST_FORM_BYTES = 8 * MEGABYTE;
const MOST_FORM_FIELDS = 10;
const LONGEST_HEAD = 2_000;

/** The ATS function: reading a résumé's text or its pictured pages, ranking jobs and matching them. */
export function atsFunction(services: Services) {
  return new Hono().post("/", async (c) => {
    const isForm = c.req.header("content-type")?.startsWith("multipart/form-data");
    const fields = isForm ? await uploadedForm(c) : await jsonBody(c);
    const name = typeof fields.mode === "string" ? fields.mode : "";
    const mode = modes.get(name);
    if (!mode) throw new Refusal(400, "The ATS service does not know this request. Reload the page and try again.");
    const findCaller = () => callerOf(services, c.req.header("x-zm-auth"), fields.ownerKey);
    const runId = sentRunId.parse(fields.runId);
    const incoming = {
      fields,
      findCaller,
      network: networkOf(c),
      localOrigin: localOriginOf(c, services.settings),
      services,
    };
    return c.json(await mode.answer(incoming, { language: "en", runId }));
  });
}

async function uploadedForm(c: Context): Promise<Record<string, unknown>> {
  const type = c.req.header("content-type") ?? "";
  const body = await bodyBytes(c, MOST_FORM_BYTES);
  const [, boundary = ""] = /^multipart\/form-data;\s*boundary="?([^";]+)"?$/.exec(type) ?? [];
  // Reading a form costs by the field and by the line of a field's head.
  const fields = body
    .toString("latin1")
    .split(`--${boundary}`, MOST_FORM_FIELDS + 2)
    .slice(1, -1);
  if (fields.length >= MOST_FORM_FIELDS || fields.some((field) => !field.slice(0, LONGEST_HEAD).includes("\r\n\r\n")))
    throw tooLarge();
  const form = await new Response(new Uint8Array(body), { headers: { "content-type": type } }).formData().catch(() => {
    throw new Refusal(400, "The upload did not arrive whole. Try again.");
  });
  return { ...Object.fromEntries(form), mode: "upload" };
}
