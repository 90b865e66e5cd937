import { z } from "zod";
import { ACTIONS, type ActionName, type Actions } from "../../core/contract/actions/all";
import { ATS_MODES } from "../../core/contract/actions/ats-modes";
import type { ActionRow, ReadFields, ReplyOf, Right } from "../../core/contract/actions/table";
import type { LanguageCode } from "../../core/text/language";
import { storing } from "../heavy/storing";
import { takeTurnsOf } from "../http/give-way";
import { fieldsOf } from "../http/json-body";
import { Refusal } from "../http/refusal";
import { type Sender, turnTakerOf } from "../http/sender";
import type { Services } from "../services";
import type { AccountRow } from "../store/accounts";
import { writeAudit } from "../store/audit";
import type { Database } from "../store/engine/database";
import { onWorkAsItIs } from "../store/owner-keys";
import { isInWork, markUsed, resumeInWork } from "../store/resumes";
import { bodyBytesOf, takeLoad } from "./loads";

/** Who asks a function: an account by its access token, or a device by its anonymous key. */
export type Caller =
  { ownerKey: string; account: AccountRow } | { ownerKey: string; account: null } | { ownerKey: null; account: null };

/** The caller that each right has made sure of. */
interface Callers {
  open: object;
  owner: { ownerKey: string; account: AccountRow | null };
  /** `namedEvidence` is the one that the page shows; "" when it names none. */
  evidence: { ownerKey: string; account: AccountRow | null; namedEvidence: string };
  "signed-in": { ownerKey: string; account: AccountRow };
  admin: { ownerKey: string; account: AccountRow };
}

/** A request as it came in: all its fields, and the way to find out who sent it. */
interface Incoming {
  fields: Record<string, unknown>;
  findCaller(): Promise<Caller>;
  network: string;
  localOrigin: string | null;
  services: Services;
}

const ADMISSIONS: { [Name in Right]: (incoming: Incoming) => Promise<Callers[Name]> } = {
  open: async () => ({}),
  owner,
  evidence: async (incoming) => {
    const caller = await owner(incoming);
    const { database } = incoming.services;
    const { evidenceId } = incoming.fields;
    const namedEvidence = typeof evidenceId === "string" ? evidenceId : "";
    await refuseOtherEvidence(database, caller.ownerKey, namedEvidence);
    await markUsed(database, caller.ownerKey);
    return { ...caller, namedEvidence };
  },
  "signed-in": signedIn,
  admin: async (incoming) => {
    const caller = await signedIn(incoming);
    if (caller.account.role !== "admin") throw new Refusal(403, "Only administrators can do that.");
    return caller;
  },
};

const admit = <Name extends Right>(right: Name, incoming: Incoming) => ADMISSIONS[right](incoming);

export async function refuseOtherEvidence(database: Database, ownerKey: string, named: string): Promise<void> {
  if (named && !(await isInWork(database, ownerKey, named)))
    throw new Refusal(409, "Another resume is in work now. Reload the page to go on with it.", {
      code: "evidence_mismatch",
      activeEvidenceId: await resumeInWork(database, ownerKey),
    });
}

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

function senderOf({ network }: Incoming, { ownerKey, account }: Partial<Callers["owner"]>): Sender {
  return { network, ownerKey: ownerKey ?? null, isSignedIn: Boolean(account) };
}

/** What an action knows besides its own fields and the caller. */
export interface Circumstances {
  services: Services;
  /** The interface language of the person. */
  language: LanguageCode;
  /** The analysis run this request belongs to; "" outside one. */
  runId: string;
  /** The action's name, for the trace of a model call. */
  action: string;
  /** For a `workQueue`. */
  sender: Sender;
  /** Where somebody at this machine finds what stands in for outside services; null for everybody else. */
  localOrigin: string | null;
}

type Handler<Row extends ActionRow> = (
  fields: ReadFields<Row>,
  context: Circumstances & Callers[Row["right"]],
) => Promise<Answer<Row>> | Answer<Row>;

// biome-ignore lint/suspicious/noConfusingVoidType: it is what a handler without a reply returns
type Answer<Row> = Row extends { reply: object } ? ReplyOf<Row> : void;

export interface Action<Name extends string = string> {
  name: Name;
  /** How large its request may be. Asked before a large one is read, so a missing sign-in is refused unread. */
  roomFor(unread: Incoming): Promise<number>;
  answer(incoming: Incoming, circumstances: Pick<Circumstances, "language" | "runId">): Promise<object>;
}

const NO_FIELDS = z.object({});

/** The frame around the handlers of a table: right, schema, limits, work, reply. */
function frameOf<Table extends Record<keyof Table, ActionRow>>(table: Table) {
  return <Name extends keyof Table & string>(name: Name, handler: Handler<Table[Name]>): Action<Name> => {
    const row = table[name];
    return {
      name,
      async roomFor(unread) {
        if (row.right === "signed-in" || row.right === "admin") await admit(row.right, unread);
        return bodyBytesOf(row.load);
      },
      async answer(incoming, circumstances) {
        const caller = await admit<Table[Name]["right"]>(row.right, incoming);
        // The compiler cannot follow a schema through a name that is not known yet.
        const fields = fieldsOf(incoming.fields, row.request ?? NO_FIELDS) as ReadFields<Table[Name]>;
        const { services, localOrigin } = incoming;
        const sender = senderOf(incoming, caller);
        takeTurnsOf(turnTakerOf(sender));
        await takeLoad(services, row.load, sender);
        const context = { ...circumstances, action: name, services, sender, localOrigin, ...caller };
        const work = () => storing(services, sender, () => handler(fields, context));
        const { ownerKey } = sender;
        return (await (ownerKey ? onWorkAsItIs(services.database, ownerKey, work) : work())) ?? {};
      },
    };
  };
}

/** The handler of an action of the workspace function. Its right, fields and reply are those of its row in the table. */
export const action = frameOf(ACTIONS);

/** The same for a mode of the ATS function. */
export const atsMode = frameOf(ATS_MODES);

type AdminActionName = { [Name in ActionName]: Actions[Name]["right"] extends "admin" ? Name : never }[ActionName];

/**
 * An administrator's act that changes something. `audit` is its line in the audit log: both are written, or neither.
 */
export function adminAct<Name extends AdminActionName>(
  name: Name,
  audit: string | ((fields: ReadFields<Actions[Name]>) => string),
  handler: Handler<Actions[Name]>,
) {
  return action(name, (fields, context) =>
    context.services.database.transaction(async () => {
      const reply = await handler(fields, context);
      const { database, now } = context.services;
      const line = typeof audit === "string" ? audit : audit(fields);
      await writeAudit(database, now(), { action: line, actor: context.account, target: null });
      return reply;
    }),
  );
}
