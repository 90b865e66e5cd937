import type { Patterns } from "./language";

/** French, Spanish and Italian, as far as they stand in résumés that are otherwise English or German. */
export const romance: Patterns = {
  since: ["depuis", "desde"],
  from: [],
  until: ["à", "a"],
  expected: [],
  onwards: [],
  era: [],
  deeds: [],
  opensOrganisation: [],
  towns: [],
  regions: [],
  partsOfAddress: [],
};
