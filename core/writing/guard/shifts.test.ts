/*
 * Holds pairs of an original and a new wording against the checks, from both sides. The first
 * table lists wordings that change what was said and sends them through faultIn, the whole check
 * of a wording. The second lists faithful ones, translations among them, and asks shiftsIn
 * directly, so that a pattern made stricter for the first table shows here when it starts to
 * reject honest rewording.
 */
import { expect, test } from "vitest";
import type { LanguageCode } from "../../text/language";
import { languageOf } from "../../wording/tidy";
import { faultIn } from "../with-model/wording";
import { shiftsIn } from "./shifts";

/**
 * The language is the wording's own, English when left out; that of the original comes from
 * languageOf.
 */
type Row = [original: string, wording: string, language?: LanguageCode];

const faultOf = (...[original, wording, to = "en"]: Row) =>
  faultIn(wording, { plain: original, from: languageOf(original, "en"), use: "line", names: {} }, to);

const ROUTES = "Planned the routes of the night shift";
/**
 * "Saved" already counts as an outcome, so "eingespart" is one against one and adds none.
 */
const HOURS = "Saved 9 hours a week by automating the stock report";
/**
 * FROM_TO reads the pair 5,2 here. "From 5 to 2 days" gives the same pair and passes; "from 40
 * days to 2" gives 40,2 and is reported.
 */
const DELIVERY = "Cut delivery time from 5 days to 2 for 40 stores";
const HELPED = "Helped move 60 reports to a shared drive";
const DOWNTIME = "Senkung der Ausfallzeiten um 20 % durch neue Wartungspläne";

// biome-ignore format: a table to read
test.each<Row>([
  [ROUTES, "Planned half the routes of the night shift"],
  [ROUTES, "Planned the night shift routes for a decade"],
  [ROUTES, "Single-handedly planned the night routes"],
  [ROUTES, "Planned and improved the night routes"],
  [ROUTES, "Planung der Touren der Nachtschicht und Senkung der Kosten", "de"],
  [ROUTES, "Planung der Touren der Nachtschicht ohne Fehler", "de"],
  [HOURS, "Saved 9 hours a day by automating the stock report"],
  [HOURS, "Einsparung von 9 Stunden pro Tag durch Automatisierung des Bestandsberichts", "de"],
  [HOURS, "ประหยัดเวลา 9 วันต่อสัปดาห์ด้วยการทำรายงานสต็อกอัตโนมัติ", "th"],
  [DELIVERY, "Cut delivery time from 40 days to 2 for 5 stores"],
  [DELIVERY, "Cut delivery time from 5 days to 2 for 40+ stores"],
  [DELIVERY, "Raised delivery time from 5 days to 2 for 40 stores"],
  [DOWNTIME, "Cut downtime by 20% with new maintenance plans at Siemens"],
  [DOWNTIME, "Cut downtime by 20% a month with new maintenance plans"],
  ["Raised pick accuracy to 99.8%", "Raised pick accuracy by 99.8%"],
  ["Handled up to 90 calls a day", "Handled 90 calls a day"],
  ["Managed the calendar of the sales team", "Led the sales team and its calendar"],
])("%s is not: %s", (...row) => {
  // Some fault must come back, whichever check finds it.
  expect(faultOf(...row)).toBeDefined();
});

// biome-ignore format: a table to read
test.each<Row>([
  [HOURS, "Automated the stock report, saving 9 hours weekly"],
  [HOURS, "Wöchentlich 9 Stunden eingespart durch Automatisierung des Bestandsberichts", "de"],
  [DELIVERY, "Shortened delivery time for 40 stores from 5 to 2 days"],
  [DELIVERY, "ลดเวลาจัดส่งจาก 5 วันเหลือ 2 วันสำหรับ 40 สาขา", "th"],
  [HELPED, "Unterstützung beim Umzug von 60 Berichten auf ein gemeinsames Laufwerk", "de"],
  ["Kontrolle von täglich bis zu 90 Zimmern", "Inspected up to 90 rooms a day"],
  ["Erstellung der Monats- und Jahresabschlüsse für vier Gesellschaften", "Prepared monthly and annual accounts for four companies"],
  ["Betreuung von 260 Beschäftigten", "ดูแลพนักงาน 260 คน", "th"],
  ["Wound infections fell by a third in the first year", "การติดเชื้อที่แผลลดลงหนึ่งในสามในปีแรก", "th"],
  ["Managed a team of 6 analysts", "Led a team of 6 analysts"],
])("%s may be said as: %s", (original, wording) => {
  // Only a translation goes through addedItem, which reports an "and …" when the original joins
  // nothing.
  const isTranslation = languageOf(wording, "en") !== languageOf(original, "en");
  // Empty means that every check in shiftsIn stayed silent, not just the one a row was written
  // for.
  expect(shiftsIn(wording, original, { isTranslation })).toEqual([]);
});
