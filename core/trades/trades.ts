// Every trade once. What reads titles, compares work or finds jobs is built from these rows; a new trade is a new row.
import { BUILDING } from "./table/building";
import { EDUCATION } from "./table/education";
import { GUESTS_AND_SHOPS } from "./table/guests-and-shops";
import { HEALTH } from "./table/health";
import { INDUSTRY } from "./table/industry";
import { LAW_AND_STATE } from "./table/law-and-state";
import { MEDIA } from "./table/media";
import { OFFICE } from "./table/office";
import { SCIENCE_AND_PERSONAL } from "./table/science-and-people";
import { SOFTWARE } from "./table/software";
import { TRANSPORT } from "./table/transport";
import type { TradeField, TradeRow, TradesByField } from "./trade";

const TABLES: readonly TradesByField[] = [
  ...[HEALTH, EDUCATION, BUILDING, INDUSTRY, TRANSPORT, GUESTS_AND_SHOPS],
  ...[OFFICE, LAW_AND_STATE, SOFTWARE, MEDIA, SCIENCE_AND_PERSONAL],
];

export interface Trade extends Readonly<TradeRow> {
  /** English, and its identity. */
  name: string;
  field: TradeField;
}

export const TRADES: readonly Trade[] = TABLES.flatMap((table) =>
  (Object.entries(table) as [TradeField, Record<string, TradeRow>][]).flatMap(([field, rows]) =>
    Object.entries(rows).map(([name, row]) => ({ ...row, name, field })),
  ),
);
