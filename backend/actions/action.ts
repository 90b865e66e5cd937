import type { z } from "zod";
import { fieldsOf } from "../http/json-body";
import { Refusal } from "../http/refusal";
import type { Services } from "../services";
import type { AccountRow } from "../store/accounts";
import { writeAudit } from "../store/audit";
import { isInWork, markUsed, resumeInWork } from "../store/resumes";

/** Who asks a function: an account by its access token, or a device by its anonymous key. */
export type Caller =
  { ownerKey: string; account: AccountRow } | { ownerKey: string; account: null } | { ownerKey: null; account: null };

/** Who may use an action; each right hands the action the caller it has made sure of. */
interface Callers {
  /** Anybody: neither key nor token is looked at. */
  open: object;
  /** A signed-in person or an anonymous device, for its own work. */
  owner: { ownerKey: string; account: AccountRow | null };
  /** As "owner", for the résumé in work: refused when the request names one that has left its place meanwhile. */
  evidence: { ownerKey: string; account: AccountRow | null };
  "signed-in": { ownerKey: string; account: AccountRow };
  admin: { ownerKey: string; account: AccountRow };
}

/** A request as it came in: all its fields, and the way to find out who sent it. */
interface Incoming {
  fields: Record<string, unknown>;
  findCaller(): Promise<Caller>;
  services: Services;
}

const admit: { [Right in keyof Callers]: (incoming: Incoming) => Promise<Callers[Right]> } = {
  open: async () => ({}),
  owner,
  evidence: async (incoming) => {
    const caller = await owner(incoming);
    const { database } = incoming.services;
    const named = incoming.fields.evidenceId;
    if (typeof named === "string" && named && !(await isInWork(database, caller.ownerKey, named)))
      throw new Refusal(409, "Another resume is in work now. Reload the page to go on with it.", {
        code: "evidence_mismatch",
        activeEvidenceId: await resumeInWork(database, caller.ownerKey),
      });
    await markUsed(database, caller.ownerKey);
    return caller;
  },
  "signed-in": signedIn,
  admin: async (incoming) => {
    const caller = await signedIn(incoming);
    if (caller.account.role !== "admin") throw new Refusal(403, "Only administrators can do that.");
    return caller;
  },
};

async function owner({ findCaller }: Incoming): Promise<Callers["owner"]> {
  const caller = await findCaller();
  if (caller.ownerKey === null) throw new Refusal(400, "This device is not known yet. Reload the page and try again.");
  return caller;
}

async function signedIn({ findCaller }: Incoming): Promise<Callers["signed-in"]> {
  const caller = await findCaller();
  if (!caller.account) throw new Refusal(401, "Sign in first.", { code: "signin_required" });
  return caller;
}

/** What an action knows besides its own fields and the caller. */
export interface Circumstances {
  services: Services;
  /** The interface language of the person. */
  language: "en" | "de" | "th";
  /** The analysis run this request belongs to; "" outside one. */
  runId: string;
}

interface Definition<Right extends keyof Callers, Body extends z.ZodType> {
  right: Right;
  /** The action's own fields. They and the envelope come in one record, so unknown fields are no fault. */
  body: Body;
  run(body: z.output<Body>, context: Circumstances & Callers[Right]): Promise<object> | object;
}

export interface Action {
  answer(incoming: Incoming, circumstances: Circumstances): Promise<object>;
}

export function action<Right extends keyof Callers, Body extends z.ZodType>(
  definition: Definition<Right, Body>,
): Action {
  return {
    async answer(incoming, circumstances) {
      const caller = await admit[definition.right](incoming);
      return definition.run(fieldsOf(incoming.fields, definition.body), { ...circumstances, ...caller });
    },
  };
}

/**
 * An administrator's act that changes something. `audit` is its line in the audit log: both are written, or neither.
 */
export function adminAct<Body extends z.ZodType>(
  audit: string,
  { body, run }: Omit<Definition<"admin", Body>, "right">,
): Action {
  return action({
    right: "admin",
    body,
    run: (fields, context) =>
      context.services.database.transaction(async () => {
        const reply = await run(fields, context);
        const { database, now } = context.services;
        await writeAudit(database, now(), { action: audit, actor: context.account, target: null });
        return reply;
      }),
  });
}
