import { type Context, Hono } from "hono";
import { jsonBody } from "../http/json-body";
import { Refusal } from "../http/refusal";
import type { Services } from "../services";
import { callerOf } from "../sign-in/caller";
import { modes } from "./modes";

/** The ATS function: reading a résumé's text or its pictured pages, ranking jobs and matching them. */
export function atsFunction(services: Services) {
  return new Hono().post("/", async (c) => {
    const isForm = c.req.header("content-type")?.startsWith("multipart/form-data");
    const fields = isForm ? await uploadedForm(c) : await jsonBody(c);
    const name = typeof fields.mode === "string" ? fields.mode : "";
    const mode = modes.get(name);
    if (!mode) throw new Refusal(400, "The ATS service does not know this request. Reload the page and try again.");
    const findCaller = () => callerOf(services, c.req.header("x-zm-auth"), fields.ownerKey);
    const runId = typeof fields.runId === "string" ? fields.runId : "";
    return c.json(await mode.answer({ fields, findCaller, services }, { services, language: "en", runId }));
  });
}

async function uploadedForm(c: Context): Promise<Record<string, unknown>> {
  const form = await c.req.formData().catch(() => {
    throw new Refusal(400, "The upload did not arrive whole. Try again.");
  });
  return { ...Object.fromEntries(form), mode: "upload" };
}
