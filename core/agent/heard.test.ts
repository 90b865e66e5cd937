/*
 * Holds wasHeard to two tables: answers that count as said, and answers that add, change or turn
 * round something. Each row pairs an answer with what was heard, either one of the shared calls or
 * a short sentence of its own. Both tables lean on the same calls, so a changed word in one of
 * them can alter what rows in either table prove.
 */
import { expect, test } from "vitest";
import type { LanguageCode } from "../text/language";
import { wasHeard } from "./heard";

/**
 * "Twelve people" and "two years" stand close together on purpose: "a team of two people" has to
 * fail although "two" was said.
 */
const CALL = `Hello yes I can hear you. So at Harbour Foods um I was I was leading a team of twelve people for about two years
  and no I never used SAP there we had Excel. We cut the food waste by 18 percent. From March 2019 to June 2021 I think.
  I didn't manage the budget`;
const ANRUF = `Ja hallo also ich habe da äh fünf Leute angeleitet und die Tourenplanung gemacht, mit SAP habe ich nicht gearbeitet`;
/**
 * Without "ไม่" before it, "เคยใช้ SAP" would be there word for word. The second table expects
 * that row to fail.
 */
const SAI = "สวัสดีค่ะฉันดูแลทีมขายห้าคนที่เชียงใหม่และไม่เคยใช้ SAP";

// biome-ignore format: a table to read
test.each<[answer: string, heard: string, LanguageCode?]>([
  ["I was leading a team of twelve people for about two years.", CALL],
  ["Leading a team of 12 people", CALL],
  ["We cut the food waste by 18%. From March 2019 to June 2021.", CALL],
  ["I never used SAP there, we had Excel", CALL],
  ["I did not manage the budget", CALL],
  ["No.", CALL],
  ["Ich habe fünf Leute angeleitet", ANRUF, "de"],
  ["Fünf Leute angeleitet und die Tourenplanung gemacht", ANRUF, "de"],
  ["ดูแลทีมขายห้าคนที่เชียงใหม่", SAI, "th"],
  ["twenty five vans", "we had twenty five vans"],
  ["We were ten people.", "we were nine people no ten people"],
  ["It went up by twenty percent.", "it went up by fifteen percent hold on that was the year before it was twenty"],
  ["A team of 12 people", "we were a team of twelve people"],
  ["Yeah I used git every day since 2021.", "the team doubled yeah I used git every day since 2021 no I've never used svn"],
])("said: %s", (answer, heard, language = "en") => {
  // A row without a third entry is read as English. "Nine people no ten people" passes because
  // "no" stands shortly before the new figure.
  expect(wasHeard(answer, heard, language)).toBe(true);
});

// biome-ignore format: a table to read
test.each<[answer: string, heard: string, LanguageCode?]>([
  ["Leading a team of 20 people", CALL],
  ["Leading a team of two people", CALL],
  ["We cut the food waste by 12 percent", CALL],
  ["I used SAP there", CALL],
  ["We were ten people.", "we were nine people and that was long before the new hall in the old town had its ten gates"],
  ["I managed the budget", CALL],
  ["Used git every day", "I have not really used git every day"],
  ["We cut the food waste by 18 percent and doubled sales", CALL],
  ["Leading a team of twelve people at Google", CALL],
  ["Leading an award-winning team of twelve people across Europe", CALL],
  ["From March 2018 to June 2021", CALL],
  ["Built the company's first data warehouse", CALL],
  ["Yes.", "hello there"],
  ["Leading a team of twelve people", ""],
  ["Ich habe mit SAP gearbeitet", ANRUF, "de"],
  ["Ich nutze SAP", "ja ich nutze SAP nicht so oft", "de"],
  ["เคยใช้ SAP", SAI, "th"],
])("not said: %s", (answer, heard, language = "en") => {
  // Here "ten" comes later as well, but it counts gates and no word of correction leads to it.
  // Where nothing was heard, nothing counts as said.
  expect(wasHeard(answer, heard, language)).toBe(false);
});
