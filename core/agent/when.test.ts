/*
 * Checks how spoken days and times are read, against a fixed present and a fixed time zone, so
 * that the results do not depend on when or where the tests run. Each sentence goes through
 * readWhen, and isCertain then decides whether it gives one day and one time or counts as open.
 * One table holds sentences with a single meaning, another those that must stay open. The last
 * tests add a meeting that already stands, from which a day or a time can be taken over.
 */
import { expect, test } from "vitest";
import type { LanguageCode } from "../text/language";
import { isCertain, readWhen } from "./when";

/** A Tuesday. */
const NOW = new Date("2026-03-03T09:00:00Z");
/**
 * A Tuesday as well, one week after NOW, and 11:00 in Berlin, which is an hour ahead of UTC in
 * early March.
 */
const STANDING = "2026-03-10T10:00:00Z";
/**
 * Uses the first day of 1970 in UTC as a blank dial: 870 minutes become 14:30 there, whatever the
 * zone of the machine.
 */
const clock = (minutes: number) => new Date(minutes * 60_000).toISOString().slice(11, 16);

/**
 * Gives null as soon as the day or the time has more than one reading or none, so a test can ask
 * for both outcomes with one helper.
 */
const read = (said: string, language: LanguageCode, standing?: string) => {
  const when = readWhen(said, language, "Europe/Berlin", NOW, standing);
  // The year is cut off, so "01-04" in the table stands for a day in 2027.
  return isCertain(when) ? `${when.days[0]?.slice(5)} ${clock(when.spans[0]?.[0] ?? 0)}` : null;
};

// biome-ignore format: a table to read
test.each<[LanguageCode, string, string]>([
  ["en", "Thursday at half past two", "03-05 14:30"],
  ["en", "quarter to four on Friday", "03-06 15:45"],
  ["en", "Monday around three", "03-09 15:00"],
  ["en", "tomorrow at noon", "03-04 12:00"],
  ["en", "Wednesday evening at seven thirty", "03-04 19:30"],
  ["en", "the 30th at 3 pm", "03-30 15:00"],
  ["en", "not Thursday, Friday at ten", "03-06 10:00"],
  ["en", "Friday at four, no, I've got the van then, at three", "03-06 15:00"],
  ["de", "Montag um neun, ach nee, da hab ich Schule, um elf dann", "03-09 11:00"],
  ["en", "Thursday week at two", "03-12 14:00"],
  ["en", "next week on Tuesday at ten", "03-10 10:00"],
  ["de", "nächste Woche Sonntag um elf", "03-15 11:00"],
  ["en", "a week today at noon", "03-10 12:00"],
  ["de", "Donnerstag um halb elf", "03-05 10:30"],
  ["de", "am Freitag fünf vor halb vier", "03-06 15:25"],
  ["de", "am fünften April um neun", "04-05 09:00"],
  ["de", "morgen früh um Viertel nach acht", "03-04 08:15"],
  ["en", "two weeks from today at eleven", "03-17 11:00"],
  ["en", "the first of April at two", "04-01 14:00"],
  ["en", "Thursday I finish at one so two o'clock", "03-05 14:00"],
  ["de", "heute in vierzehn Tagen um zehn", "03-17 10:00"],
  ["en", "christmas eve at nine", "12-24 09:00"],
  ["en", "an hour and a half from now", "03-03 11:30"],
  ["en", "the day before Christmas Eve at two", "12-23 14:00"],
  ["en", "the first Monday after New Year's Day at four", "01-04 16:00"],
  ["en", "not this Friday, the one after, at nine", "03-13 09:00"],
  ["en", "a fortnight on Thursday at two", "03-19 14:00"],
  ["en", "second Tuesday in April at one", "04-14 13:00"],
  ["de", "morgen in zwei Wochen um neun", "03-18 09:00"],
  ["de", "Mittwoch um neun, ach nein, lieber zehn", "03-04 10:00"],
  ["de", "übermorgen zur gleichen Zeit", "03-05 10:00"],
  ["th", "วันก่อนสิ้นปี สิบโมง", "12-30 10:00"],
  ["en", "in a couple of hours", "03-03 12:00"],
  ["en", "ring me back in a quarter of an hour", "03-03 10:15"],
  ["en", "Thursday, ten-ish", "03-05 10:00"],
  ["en", "after New Year, the 5th at half ten", "01-05 10:30"],
  ["de", "nach Ostern, am 9. April um zehn", "04-09 10:00"],
  ["th", "หลังปีใหม่ค่ะ วันที่ 5 สิบโมงครึ่ง", "01-05 10:30"],
  ["th", "พรุ่งนี้บ่ายสามสิบห้า", "03-04 15:15"],
  ["de", "Donnerstag, den zwölften, um zehn", "03-12 10:00"],
  ["de", "in einer Dreiviertelstunde", "03-03 10:45"],
  ["th", "วันพุธ เอ่อ ไม่ใช่ วันศุกร์ดีกว่า สิบโมง", "03-06 10:00"],
  ["th", "พรุ่งนี้สี่โมงเช้า", "03-04 10:00"],
  ["th", "วันที่หนึ่งเมษา สิบโมง", "04-01 10:00"],
  ["th", "วันพฤหัสบ่ายสองโมงครึ่ง", "03-05 14:30"],
  ["th", "คืนนี้สองทุ่ม", "03-03 20:00"],
  ["th", "พรุ่งนี้สิบโมงสิบห้า", "03-04 10:15"],
  ["th", "วันที่สิบสอง สิบเอ็ดโมง", "03-12 11:00"],
])("%s: “%s” is certain", (language, said, time) => {
  // Compares the day and the time in one string, so a right time on a wrong day fails too.
  expect(read(said, language)).toBe(time);
});

/** She names free times instead of one that was never said. */
test.each<[LanguageCode, string]>([
  ["en", "Thursday"],
  ["en", "at three"],
  ["en", "tomorrow at seven"],
  ["en", "next Friday at two"],
  ["en", "Thursday the eleventh at two"],
  ["en", "the day before Easter at two"],
  ["de", "den Montag drauf um acht"],
  ["de", "am ersten Freitag nach Ostern um eins"],
  ["de", "Donnerstagnachmittag"],
  ["de", "Montag kurz nach zwei"],
  ["de", "Freitag nicht vor elf"],
  ["th", "อาทิตย์หน้า"],
])("%s: “%s” leaves something open", (language, said) => {
  // The reasons differ: "Thursday" has no time, "at three" no day, "tomorrow at seven" two times,
  // and the eleventh is a Wednesday.
  expect(read(said, language)).toBeNull();
});

test("a day that she does not understand is never the one of before", () => {
  // Without the check for other words of the calendar, the meeting's own day would fill the gap
  // and 10 March at two would look certain.
  expect(read("some day in April at two", "en", STANDING)).toBeNull();
});

test("a meeting is moved from where it stands", () => {
  // Counted from the meeting at 11:00, not from the present, which is 10:00.
  expect(read("can we make it an hour later", "en", STANDING)).toBe("03-10 12:00");
  // No day is named, so the meeting's day stays, and a bare three means the afternoon.
  expect(read("lieber um drei", "de", STANDING)).toBe("03-10 15:00");
  // The time comes from the meeting, but Wednesday is the next one from today and not the one
  // after the meeting.
  expect(read("Wednesday, same time", "en", STANDING)).toBe("03-04 11:00");
});
