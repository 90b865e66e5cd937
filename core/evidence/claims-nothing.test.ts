import { expect, test } from "vitest";
import { claimsNothing } from "./claims-nothing";

test.each([
  ["References available on request.", true],
  ["References and certificates on request", true],
  ["Referenzen gerne auf Anfrage", true],
  ["Zeugnisse und Referenzen reiche ich auf Wunsch nach.", true],
  ["มีบุคคลอ้างอิงเมื่อร้องขอ", true],
  ["Wrote references for 12 apprentices on request of the college", false],
  ["Full clean driving licence. References on request.", false],
  ["Thanked by 40 guests in a year", false],
  ["Zeugnisse für 30 Lernende geschrieben", false],
])("%s claims nothing: %s", (text, isSo) => {
  expect(claimsNothing(text)).toBe(isSo);
});
