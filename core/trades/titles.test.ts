/*
 * Holds isJobTitle to short texts that are titles and to others that only contain or resemble one,
 * then checks how titleEvidence ranks them.
 */
import { expect, test } from "vitest";
import { isJobTitle, titleEvidence } from "./titles";

test.each<[text: string, what: string]>([
  ["Roofer", "a trade"],
  ["Senior Care Assistant", "a trade and a rank"],
  ["Krankenpfleger/in (m/w/d)", "whoever it is"],
  ["Pflegedienstleitung", "a German compound"],
  ["Buchhaltungsleiterin", "a woman who leads some work"],
  ["Fork lift driver", "a trade that others write in one word"],
  ["Head of Marketing", "whoever leads it"],
  ["หัวหน้าฝ่ายบัญชี", "Thai, which parts no words"],
  ["Regional Manager", "a general word"],
])("%s is a title: %s", (text) => {
  expect(isJobTitle(text)).toBe(true);
});

// None of these begins with a Thai district or uniform, so each must be refused by evidence below
// 0.5.
test.each<[text: string, what: string]>([
  ["Baker Street Foods Ltd", "a company"],
  ["Cook & Sons", "a family's company"],
  ["Thomas Koch", "a person"],
  ["Lutheran Hospital of Pastor Fliedner", "a hospital"],
  ["โรงพยาบาลกรุงเทพ", "a hospital, whose name holds the Thai word for nurse"],
  ["Managed a team of nurses", "what somebody did"],
  ["Begleitung von Patienten", "a word that ends like a title"],
])("%s is no title but %s", (text) => {
  expect(isJobTitle(text)).toBe(false);
});

// The texts are listed from surest to least sure, so sorting downwards must change nothing. Equal
// values would survive the sort too, hence the count of four different ones.
test("a whole title is surer than one among other words, and that surer than a general word", () => {
  const evidence = ["Joiner", "Joiner Hillside", "Manager", "Hillside"].map(titleEvidence);
  expect(evidence).toEqual(evidence.toSorted((one, other) => other - one));
  expect(new Set(evidence).size).toBe(4);
});
