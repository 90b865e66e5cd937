/*
 * Checks the way from a short typed answer to a printed sentence, in English, German and Thai.
 * Each row names the wish, the language, the country, the advert's text, the answer and the
 * expected line. The sentence comes from the word lists with its gap still open, a salary first
 * gets its currency, and `completed` then fills the gap. An answer that says nothing prints
 * nothing, and one that is already a sentence of its own replaces ours.
 */
import { expect, test } from "vitest";
import { WORDS } from "../words/all";
import { completed, withMoney } from "./gap";

// biome-ignore format: a table to read
test.each([
  ["salary", "en", "Kenya", "", "75,000", "My salary expectation is KES 75,000."],
  ["salary", "en", "Kenya", "", "75,000 shillings gross", "My salary expectation is 75,000 shillings gross."],
  ["salary", "en", "", "$36–$42 an hour", "40 an hour", "My salary expectation is $40 an hour."],
  ["salary", "en", "", "EUR.1 and ATR forms", "My salary is 48,000. I want 75,000", "My salary is 48,000. I want 75,000."],
  ["salary", "en", "Ireland", "", "Negotiable", "My salary expectation is negotiable."],
  ["salary", "de", "Austria", "", "3.700 brutto", "Meine Gehaltsvorstellung liegt bei 3.700 € brutto."],
  ["salary", "de", "Switzerland", "", "6'400 bis 6'800", "Meine Gehaltsvorstellung liegt bei CHF 6'400 bis 6'800 brutto im Monat."],
  ["salary", "de", "Germany", "", "2.700", "Meine Gehaltsvorstellung liegt bei 2.700 € brutto im Monat."],
  ["salary", "de", "Germany", "", "46000 bis 48000 €", "Meine Gehaltsvorstellung liegt bei 46000 bis 48000 € brutto im Jahr."],
  ["salary", "de", "Germany", "", "17,50 € die Stunde", "Meine Gehaltsvorstellung liegt bei 17,50 € brutto die Stunde."],
  ["salary", "de", "Germany", "", "24 Euro die Stunde", "Meine Gehaltsvorstellung liegt bei 24 Euro brutto die Stunde."],
  ["salary", "de", "Germany", "", "2.900 € bei 30 Stunden", "Meine Gehaltsvorstellung beträgt 2.900 € brutto bei 30 Stunden."],
  ["salary", "de", "Germany", "", "2.900 bis 3.100 bei 30 Stunden", "Meine Gehaltsvorstellung beträgt 2.900 bis 3.100 € brutto bei 30 Stunden."],
  ["salary", "de", "Switzerland", "", "5'200.– bei 80 %", "Meine Gehaltsvorstellung beträgt CHF 5'200.– brutto bei 80 %."],
  ["salary", "de", "Germany", "", "EG 8 TVöD", "Meine Gehaltsvorstellung liegt bei EG 8 TVöD."],
  ["salary", "de", "Germany", "", "nach Tarif", "Meine Gehaltsvorstellung: nach Tarif."],
  ["salary", "th", "Thailand", "", "33,000 บาทค่ะ", "เงินเดือนที่ต้องการ 33,000 บาท"],
  ["salary", "th", "Thailand", "", "33,000 ค่ะ", "เงินเดือนที่ต้องการ 33,000 บาท"],
  ["start", "en", "", "", "Mid feb. i promised to finish a school", "I could start from mid Feb. I promised to finish a school."],
  ["start", "en", "", "", "Not before may", "I could start not before May."],
  ["start", "en", "", "", "no", ""],
  ["start", "en", "", "", "I was ill again may be later", "I was ill again may be later."],
  ["start", "en", "", "", "Immediately", "I could start immediately."],
  ["start", "en", "", "", "Four weeks", "I could start in four weeks."],
  ["start", "de", "", "", "2 Monate", "Anfangen kann ich in 2 Monaten."],
  ["start", "th", "", "", "15 วันค่ะ", "ข้าพเจ้าพร้อมเริ่มงานภายใน 15 วัน"],
  ["start", "th", "", "", "30 วันหลังแจ้งลาออก", "ข้าพเจ้าพร้อมเริ่มงานภายใน 30 วันหลังแจ้งลาออก"],
  ["start", "th", "", "", "แจ้งลาออกล่วงหน้า 30 วัน", "ข้าพเจ้าพร้อมเริ่มงานหลังแจ้งลาออกล่วงหน้า 30 วัน"],
  ["start", "de", "", "", "Zum 1. April", "Anfangen kann ich zum 1. April."],
  ["start", "de", "", "", "1. April", "Anfangen kann ich ab dem 1. April."],
  ["start", "th", "", "", "16 มีนาคมค่ะ", "ข้าพเจ้าพร้อมเริ่มงานตั้งแต่ 16 มีนาคม"],
  ["hours", "de", "Austria", "", "30", "Ich möchte 30 Stunden pro Woche arbeiten."],
  ["hours", "de", "Germany", "", "25 bis 30 Stunden pro Woche", "Ich möchte 25 bis 30 Stunden pro Woche arbeiten."],
  ["hours", "de", "Germany", "", "Vollzeit", "Ich möchte Vollzeit arbeiten."],
  ["notice", "de", "", "", "Vier Wochen", "Meine Kündigungsfrist beträgt vier Wochen."],
] as const)("a letter prints the sentence with what was typed: %s in %s, %s %s: %s", (wish, language, country, advert, answer, printed) => {
  // `completed` is not told the language. It goes by the opening of this sentence: Thai script,
  // "I" or "My" for English, and German for the rest.
  const sentence = WORDS[language].letter[wish];
  // The currency has to stand beside the gap before the answer is filled in. A known country
  // decides it; otherwise the advert must name exactly one beside a sum. "$36–$42 an hour" gives
  // "$", while "EUR.1" gives none because no digit follows directly.
  const asked = wish === "salary" ? withMoney(sentence, { country, advert }, language) : sentence;
  // For "2.700" in Germany the gap brings "€ brutto", and 2700 lies between 1000 and 9999, so "im
  // Monat" is added; 46000 falls in the yearly range. "Four weeks" is a length of time, so "in"
  // takes the place of "from". An answer with a currency of its own, such as "75,000 shillings
  // gross", drops the one put beside the gap.
  expect(completed(asked, answer)).toBe(printed);
});
