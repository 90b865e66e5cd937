/*
 * Works out which designs are official from the shipped catalogue and a stored choice that holds
 * only the exceptions: drafts switched on and shipped designs switched off.
 */
import type { OfficialTemplates } from "../../../core/contract/app-settings";
import type { TemplateSpec } from "../../../core/contract/design";
import { RT_CATALOG, RT_DRAFT_IDS, RT_NEW_IDS, rtIsOfficial } from "../../../core/pages/catalogue/catalogue";

export const isDraft = (id: string) => RT_DRAFT_IDS.includes(id);
export const isNew = (id: string) => RT_NEW_IDS.includes(id);

/** The choice with one design taken in or out. Drafts are switched on, shipped designs off. */
export function withOfficial({ on, off }: OfficialTemplates, id: string, isWanted: boolean): OfficialTemplates {
  // The id is removed before it is added, so repeating a step does not list it twice; a draft
  // already in on just moves to the end. The given lists are not changed.
  const without = (ids: readonly string[]) => ids.filter((other) => other !== id);
  if (isDraft(id)) return { on: isWanted ? [...without(on), id] : without(on), off };
  return { on, off: isWanted ? without(off) : [...without(off), id] };
}

/**
 * Built once when the module loads; both parts keep the catalogue's order.
 */
const DESIGNS = [...RT_CATALOG.filter(({ id }) => isNew(id)), ...RT_CATALOG.filter(({ id }) => !isNew(id))];

export const FILTERS = ["all", "new", "on", "off"] as const;
export type Filter = (typeof FILTERS)[number];

/** The designs of every filter, new ones first. */
export function designsBy(choice: OfficialTemplates): Record<Filter, TemplateSpec[]> {
  return {
    all: DESIGNS,
    new: DESIGNS.filter(({ id }) => isNew(id)),
    on: DESIGNS.filter(({ id }) => rtIsOfficial(id, choice)),
    off: DESIGNS.filter(({ id }) => !rtIsOfficial(id, choice)),
  };
}
