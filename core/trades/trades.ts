// Every trade once. What reads titles, compares work or finds jobs is built from these rows; a new trade is a new row.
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
import { PERSONAL } from "./fields/personal";
import { PRODUCT } from "./fields/product";
import { PROPERTY } from "./fields/property";
import { PUBLIC } from "./fields/public";
import { RELIGION } from "./fields/religion";
import { RETAIL } from "./fields/retail";
import { SALES } from "./fields/sales";
import { SCIENCE } from "./fields/science";
import { SECURITY } from "./fields/security";
import { SERVICE } from "./fields/service";
import { SOCIAL } from "./fields/social";
import { SOFTWARE } from "./fields/software";
import { SPORT } from "./fields/sport";
import { TRAVEL } from "./fields/travel";
import { VEHICLES } from "./fields/vehicles";
import type { TradeField, TradeRow } from "./trade";

/**
 * The key is what each trade below gets as its field, so moving a row to another table changes its
 * field too. The record is partial: a TradeField without an entry still compiles, and its trades
 * are then simply absent from TRADES. The order here is also the order of TRADES.
 */
const FIELDS: Partial<Record<TradeField, Readonly<Record<string, TradeRow>>>> = {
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
  personal: PERSONAL,
  product: PRODUCT,
  property: PROPERTY,
  public: PUBLIC,
  religion: RELIGION,
  retail: RETAIL,
  sales: SALES,
  science: SCIENCE,
  security: SECURITY,
  service: SERVICE,
  social: SOCIAL,
  software: SOFTWARE,
  sport: SPORT,
  travel: TRAVEL,
  vehicles: VEHICLES,
};

/**
 * A row together with the two things it does not say itself: the key it stands under and the field
 * of its table.
 */
export interface Trade extends Readonly<TradeRow> {
  /** English, and its identity. */
  name: string;
  field: TradeField;
}

/**
 * Built once, when the module loads, so a trade is one object that can be compared by identity. A
 * row under the key "nurse" in the nursing table would become its own properties plus name "nurse"
 * and field "nursing"; both stand behind the spread and so win over anything of the same name in
 * the row. The copy is shallow: lists such as close and near are still those of the row. Nothing
 * merges equal keys of two fields, both would stand in the list, so names must differ across all
 * tables. The cast is needed because Object.entries gives plain strings as keys.
 */
export const TRADES: readonly Trade[] = (Object.entries(FIELDS) as [TradeField, Record<string, TradeRow>][]).flatMap(
  ([field, rows]) => Object.entries(rows).map(([name, row]) => ({ ...row, name, field })),
);
