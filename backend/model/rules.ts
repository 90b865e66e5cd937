/*
 * Joins the active screening rules into one part of a prompt, with a trace of the slugs and
 * revisions it was made of. The version is looked up first, so the rules are loaded for v2 alone.
 */
import { createHash } from "node:crypto";
import type { ModelCallTrace } from "../../core/contract/ats-runs";
import type { Database } from "../store/engine/database";
import { currentRules } from "../store/screening-rules/rules";
import { screeningVersions } from "../store/screening-versions";

const INTRODUCTION =
  "These are the rules of this service, the most important first. They hold as far as they concern the task that " +
  "follows them, and none allows a statement that the material does not make.";

interface RulesInForce {
  /** A part of the prompt. */
  text: string;
  trace: Pick<ModelCallTrace, "rules" | "rules_hash">;
}

/** The administrators' rules; none for somebody whose screening is version 1. */
export async function rulesFor(database: Database, ownerKey: string): Promise<RulesInForce | undefined> {
  if ((await screeningVersions(database, ownerKey)).version !== "v2") return undefined;
  const active = (await currentRules(database)).filter((rule) => rule.active);
  if (!active.length) return undefined;
  const text = [INTRODUCTION, ...active.map(({ body_md }) => body_md)].join("\n\n");
  const rules = active.map(({ slug, revision }) => ({ slug, revision }));
  // The hash covers the introduction, the bodies and their order. Wordings are kept under it, so a
  // change to any of these has them asked for again, while a new revision with the same body does
  // not.
  return { text, trace: { rules, rules_hash: createHash("sha256").update(text).digest("hex") } };
}
