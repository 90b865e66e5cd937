/** Which résumé designs are offered: drafts switched on, shipped ones switched off. */
export interface OfficialTemplates {
  on: string[];
  off: string[];
}
