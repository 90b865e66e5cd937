import type { ToolName } from "../../../core/agent/tools";
import { messageOf } from "../../common/texts";

export type Arguments = Record<string, unknown>;

/** `callId` names the request of a call, and is empty when a screen runs the tool for the person. */
export type Tool = (args: Arguments, callId: string) => object | Promise<object>;

/** Tools by the names that Odalie knows. */
export type Tools = { readonly [Name in ToolName]?: Tool };

/** An argument as text; models also send numbers as ids. */
export const textIn = (args: Arguments, name: string) => String(args[name] ?? "");

const forOdalie = new Set<unknown>();

/** What a result says to Odalie beside its facts. No person reads it, so it has no phrase. */
export function toldOdalie(note: string): { note: string } {
  forOdalie.add(note);
  return { note };
}

/** The same for both: in a meeting the person reads it too. */
export const toldBoth = (note: string) => ({ note });

export const isForPeople = (note: unknown) => !forOdalie.has(note);

/** The sentence is for Odalie to pass on: what went wrong and what to do next. */
export const refusal = (error: string) => ({ ok: false, error });

export const refusalOf = (failure: unknown, otherwise: string) => refusal(messageOf(failure, otherwise));
