import type { z } from "zod";

/** Who may use an action. */
export type Right =
  /** Anybody: neither key nor token is looked at. */
  | "open"
  /** A signed-in person or an anonymous device, for its own work. */
  | "owner"
  /** As "owner", for the résumé in work: refused when the request names one that has left its place meanwhile. */
  | "evidence"
  | "signed-in"
  | "admin";

/**
 * What an action brings or costs beyond the usual; backend/actions/loads.ts has the figures. One that names none takes
 * requests of a megabyte. What any action stores counts against its sender's day without a word.
 */
export type Load =
  /** Its request may be large: pictures, sound, a document with a portrait. */
  | "pictures"
  /** Large too, and limited by the hour. */
  | "recognition"
  | "print";

/** What client and backend agree on about one action. The client reads its types only. */
export interface ActionRow {
  right: Right;
  load?: Load;
  /** The action's own fields. They and the envelope come in one record, so unknown fields are no fault. */
  request?: z.ZodType<object, object>;
  /** Left out when the answer says no more than that it is done. */
  reply?: { type?: object };
}

/** The actions of one area, by name. */
export type ActionTable = Record<string, ActionRow>;

/** Names the type of a reply. The compiler holds the handler to it; nothing checks it at run time. */
export const reply = <Reply extends object>(): { type?: Reply } => ({});

/** What a caller may name beside the fields of any action. */
interface Envelope {
  runId?: string;
  evidenceId?: string;
}

/** The fields as a caller writes them. */
export type SentFields<Row> = Envelope & (Row extends { request: infer Schema } ? z.input<Schema> : unknown);

/** The fields as the handler gets them: checked, and with their defaults. */
export type ReadFields<Row> = Row extends { request: infer Schema } ? z.output<Schema> : object;

export type ReplyOf<Row> = Row extends { reply: { type?: infer Reply } } ? Reply : object;

/** The tables as one. A name in two of them is a fault: one row would silently replace the other. */
export function joinTables<const Tables extends ActionTable[]>(...tables: Tables): Joined<Tables> {
  const names = tables.flatMap(Object.keys);
  const twice = names.find((name, at) => names.indexOf(name) !== at);
  if (twice) throw new Error(`The action ${twice} stands in two tables.`);
  return Object.assign({}, ...tables);
}

type Joined<Tables> = Tables extends [infer First, ...infer Rest] ? First & Joined<Rest> : unknown;
