import { Hono } from "hono";
import { z } from "zod";
import { jsonBody } from "../http/json-body";
import { Refusal } from "../http/refusal";
import type { Services } from "../services";
import type { Action, Caller } from "./action";

/** The fields that come with every action. Odd values do not stop a request: they only lose their meaning. */
const envelope = z.object({
  uiLang: z.enum(["en", "de", "th"]).catch("en"),
  runId: z.string().max(100).catch(""),
});

type CallerOf = (services: Services, token: string | undefined, ownerKey: unknown) => Promise<Caller>;

export function workspaceFunction(services: Services, actions: ReadonlyMap<string, Action>, callerOf: CallerOf) {
  return new Hono().post("/", async (c) => {
    const fields = await jsonBody(c);
    const name = typeof fields.action === "string" ? fields.action : "";
    const action = actions.get(name);
    if (!action) throw new Refusal(400, "This is an unknown career action.");
    c.set("action", name);
    const findCaller = () => callerOf(services, c.req.header("x-zm-auth"), fields.ownerKey);
    const { uiLang, runId } = envelope.parse(fields);
    return c.json(await action.answer({ fields, findCaller, services }, { services, language: uiLang, runId }));
  });
}
