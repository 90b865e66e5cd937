// Names of skills that are words of everyday language too.

const wordSet = (words: string): ReadonlySet<string> => new Set(words.trim().split(/\s+/));

/** They name a skill only where they stand alone between commas: "Python, Go, SQL", but not "go to market". */
export const ORDINARY_WORDS = wordSet(`
  ablage accuracy acting alterations animation anleitung backen baking bookings brakes c checkout cleaning cocktails
  collections coloration communication consolidation container containers cooking creativity dance dancing
  demolition differentiation drawing editing empfang exhibitions experimentation facilitation filing flexibility
  flexibilität genauigkeit go grading hiring hr illustration kochen kommunikation kreativität layout lean letting
  marketing marking networking newsletter newsletters organisation outlook packing painting paving peak planting
  presentation presentations presenting pricing printing prototypes quotes r recherche regression reinigung
  reliability renewals rest sales sequencing shipping singing sorgfalt surgery tailoring texten triage turning
  typing valuation verkauf versand vertrieb wiring
`);

/** They name a skill only with a capital letter: "in React", but not "react quickly". So does German "Drehen". */
export const PROPER_WORDS = wordSet(`
  airflow angular asana atlas azure bash blender bootstrap cypress drehen excel flask flutter fräsen helm hibernate
  illustrator intercom inventor java jest looker miro node notion opera perl playwright rails react ruby rust sage
  scala schleifen selenium sketch snowflake spark spring subversion swift tailwind unity word workday
`);

/** These abbreviations are no word of any language, so they may be written in small letters. */
export const ONLY_ABBREVIATIONS = wordSet(`
  abap aws cnc crm css etl gdpr html hvac ifrs itil php plc sap seo sql
`);

/**
 * Programs that share their name with something that other trades work with, or with a house or a season. They count only
 * where something else of their field stands beside them: "Spring splits" are made by beekeepers.
 */
export const SHARED_NAMES = wordSet(`
  airflow angular asana atlas azure bash blender bootstrap c canva confluence cypress delphi docker flask flutter
  go helm hibernate jest kafka looker miro node notion opera pandas perl playwright python r rails react ruby rust
  java sage scala selenium sketch snowflake spark spring subversion swift tableau tailwind unity workday
`);

/** "Excel in customer care", "word of mouth", "illustrator of children's books" */
export const NO_PROGRAMS =
  /^(?:[Ee]xcel (?:at|under|when|in(?! \p{Lu}| de[rmn] ))|[Ww]ord (?:of|by|for)|[Ii]llustrator of|[Aa]fter effects of)(?!\p{L})/u;
