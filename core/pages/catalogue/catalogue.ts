import type { OfficialTemplates } from "../../contract/app-settings";
import type { TemplateSpec } from "../../contract/design";
import { asText, fieldsOf } from "../../contract/values";
import { designOf } from "../normalize";
import { BASE_DESIGNS } from "./base-designs";
import { DRAFT_DESIGNS } from "./draft-designs";
import { type DesignEntry, designFrom } from "./entry";
import { NEW_DESIGNS } from "./new-designs";

const builtIn = (entries: readonly DesignEntry[]) => entries.map((entry) => designOf(designFrom(entry)));
const idsOf = (designs: readonly TemplateSpec[]) => designs.map(({ id }) => id);

const base = builtIn(BASE_DESIGNS);

/** The latest designs that are offered to everybody. */
export const RT_SET4: readonly TemplateSpec[] = builtIn(NEW_DESIGNS);

/** Offered only once an administrator makes them official. */
export const RT_DRAFTS: readonly TemplateSpec[] = builtIn(DRAFT_DESIGNS);
export const RT_DRAFT_IDS: readonly string[] = idsOf(RT_DRAFTS);

export const RT_BUILTIN_SHIPPED: readonly TemplateSpec[] = [...base, ...RT_SET4];
const SHIPPED_IDS = idsOf(RT_BUILTIN_SHIPPED);

/** Every built-in design. */
export const RT_CATALOG: readonly TemplateSpec[] = [...RT_BUILTIN_SHIPPED, ...RT_DRAFTS];

/** Pickers mark these as new. */
export const RT_NEW_IDS: readonly string[] = [...idsOf(RT_SET4), ...RT_DRAFT_IDS];

/** The offered designs: one list for the life of the page, whose content changes with the administrators' choice. */
export const RT_BUILTIN: TemplateSpec[] = [...RT_BUILTIN_SHIPPED];

function known(ids: unknown, allowed: readonly string[]): string[] {
  const wanted = new Set(Array.isArray(ids) ? ids.map(asText) : []);
  return [...wanted].filter((id) => allowed.includes(id));
}

/** Any value as a choice of designs under which at least one stays offered. */
export function rtOfficialConfig(choice: unknown): OfficialTemplates {
  const { on, off } = fieldsOf(choice);
  const config = { on: known(on, RT_DRAFT_IDS), off: known(off, SHIPPED_IDS) };
  const nothingLeft = !config.on.length && config.off.length === SHIPPED_IDS.length;
  return nothingLeft ? { on: [], off: config.off.filter((id) => id !== SHIPPED_IDS[0]) } : config;
}

function isOffered(id: string, { on, off }: OfficialTemplates): boolean {
  return RT_DRAFT_IDS.includes(id) ? on.includes(id) : !off.includes(id);
}

export function rtIsOfficial(id: string, choice: unknown): boolean {
  return isOffered(id, rtOfficialConfig(choice));
}

export function rtApplyOfficial(choice: unknown): TemplateSpec[] {
  const config = rtOfficialConfig(choice);
  RT_BUILTIN.splice(0, Number.POSITIVE_INFINITY, ...RT_CATALOG.filter(({ id }) => isOffered(id, config)));
  return RT_BUILTIN;
}
