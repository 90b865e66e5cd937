/*
 * Gathers the rows of all fields of work into one table and derives from it the types for a field
 * and for a skill's English name. The vocabulary walks its entries, and the key under which a row
 * stands becomes the field of its skill. Their order matters if two rows share a Latin spelling,
 * since the later one then takes it. The check against SkillRow leaves the narrower types of the
 * lists as they are, and the names are read from those.
 */
import { ADMINISTRATION } from "./fields/administration";
import { AGRICULTURE } from "./fields/agriculture";
import { ARTS } from "./fields/arts";
import { BEAUTY } from "./fields/beauty";
import { CLEANING } from "./fields/cleaning";
import { CONSTRUCTION } from "./fields/construction";
import { CRAFTS } from "./fields/crafts";
import { DATA } from "./fields/data";
import { DESIGN } from "./fields/design";
import { DRIVING } from "./fields/driving";
import { EDUCATION } from "./fields/education";
import { ENGINEERING } from "./fields/engineering";
import { FINANCE } from "./fields/finance";
import { HEALTH } from "./fields/health";
import { HOSPITALITY } from "./fields/hospitality";
import { IT } from "./fields/it";
import { LEGAL } from "./fields/legal";
import { LOGISTICS } from "./fields/logistics";
import { MANUFACTURING } from "./fields/manufacturing";
import { MARKETING } from "./fields/marketing";
import { MEDIA } from "./fields/media";
import { NURSING } from "./fields/nursing";
import { PEOPLE } from "./fields/people";
import { PRODUCT } from "./fields/product";
import { PROPERTY } from "./fields/property";
import { PUBLIC } from "./fields/public";
import { RETAIL } from "./fields/retail";
import { SALES } from "./fields/sales";
import { SCIENCE } from "./fields/science";
import { SECURITY } from "./fields/security";
import { SERVICE } from "./fields/service";
import { SOCIAL } from "./fields/social";
import { SOFTWARE } from "./fields/software";
import { SPORT } from "./fields/sport";
import { STRENGTHS } from "./fields/strengths";
import { TRAVEL } from "./fields/travel";
import { VEHICLES } from "./fields/vehicles";
import type { SkillRow } from "./skill-row";

/** The skills that people name in résumés and postings, by field of work. */
export const SKILL_TABLE = {
  administration: ADMINISTRATION,
  agriculture: AGRICULTURE,
  arts: ARTS,
  beauty: BEAUTY,
  cleaning: CLEANING,
  construction: CONSTRUCTION,
  crafts: CRAFTS,
  data: DATA,
  design: DESIGN,
  driving: DRIVING,
  education: EDUCATION,
  engineering: ENGINEERING,
  finance: FINANCE,
  health: HEALTH,
  hospitality: HOSPITALITY,
  it: IT,
  legal: LEGAL,
  logistics: LOGISTICS,
  manufacturing: MANUFACTURING,
  marketing: MARKETING,
  media: MEDIA,
  nursing: NURSING,
  people: PEOPLE,
  product: PRODUCT,
  property: PROPERTY,
  public: PUBLIC,
  retail: RETAIL,
  sales: SALES,
  science: SCIENCE,
  security: SECURITY,
  service: SERVICE,
  social: SOCIAL,
  software: SOFTWARE,
  sport: SPORT,
  strengths: STRENGTHS,
  travel: TRAVEL,
  vehicles: VEHICLES,
} as const satisfies Record<string, readonly SkillRow[]>;

/**
 * A new key in the table widens this by itself. The field also has a say in reading text: a
 * product name with other meanings counts as sure if another skill of the same field stands in its
 * line, so moving a row can change what is found.
 */
export type SkillField = keyof typeof SKILL_TABLE;

/**
 * The union of the rows of all fields, which SkillName takes apart one by one. The lists must keep
 * their literal types: a single one declared as plain SkillRow[] would turn SkillName into string,
 * and misspelt names would no longer be caught.
 */
type Row = (typeof SKILL_TABLE)[SkillField][number];

/** The first English name of a skill, by which other tables refer to it. */
export type SkillName = Row extends infer One
  ? One extends { all: readonly [infer Name, ...unknown[]] } | { en: readonly [infer Name, ...unknown[]] }
    ? Name
    : never
  : never;
