/*
 * Answers posted actions through one route: the body is read under a size limit, the action is
 * looked up by name in a map, and its `answer` gets the fields with the circumstances of the
 * request. The name is sought twice, first in the beginning of the body to choose the limit, then
 * in the parsed fields, and the two must not lead to different actions.
 */
import { Hono } from "hono";
import { z } from "zod";
import { LANGUAGE_CODES } from "../../core/text/language";
import { jsonBody } from "../http/json-body";
import { localOriginOf } from "../http/local-visit";
import { Refusal } from "../http/refusal";
import { tooLarge, USUAL_BODY_BYTES } from "../http/request-body";
import { networkOf } from "../http/sender";
import type { Services } from "../services";
import type { Action, Caller } from "./action";
import { sentRunId } from "./runs";

/** The fields that come with every action. Odd values do not stop a request: they only lose their meaning. */
const envelope = z.object({ uiLang: z.enum(LANGUAGE_CODES).catch("en"), runId: sentRunId });

/** The clients name the action before its fields, so a large request is judged by its beginning. */
const ACTION_NAME = /"action":\s?"(\w{1,60})"/;

type CallerOf = (services: Services, token: string | undefined, ownerKey: unknown) => Promise<Caller>;

export function workspaceFunction(services: Services, actions: ReadonlyMap<string, Action>, callerOf: CallerOf) {
  return new Hono().post("/", async (c) => {
    const incoming = (fields: Record<string, unknown>) => ({
      fields,
      findCaller: () => callerOf(services, c.req.header("x-zm-auth"), fields.ownerKey),
      network: networkOf(c),
      localOrigin: localOriginOf(c, services.settings),
      services,
    });
    let announced: Action | undefined;
    const fields = await jsonBody(c, async (beginning) => {
      announced = actions.get(ACTION_NAME.exec(beginning)?.[1] ?? "");
      // The fields are not parsed yet, so the action states its room from an empty set. An unknown
      // name, or an action that states none, gets the usual limit.
      return announced?.roomFor(incoming({})) ?? USUAL_BODY_BYTES;
    });
    const action = actions.get(typeof fields.action === "string" ? fields.action : "");
    if (!action) throw new Refusal(400, "This is an unknown career action.");
    // Without this, a body could begin with the name of an action that has much room and then be
    // answered by one that has little. When the beginning named no known action, the usual limit
    // held and there is nothing to compare.
    if (announced && announced !== action) throw tooLarge();
    c.set("action", action.name);
    const { uiLang, runId } = envelope.parse(fields);
    return c.json(await action.answer(incoming(fields), { language: uiLang, runId }));
  });
}
