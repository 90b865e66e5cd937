import { expect, test } from "vitest";
import { withoutLeaving } from "./leaving";

test.each([
  ["Laid off in 2020", ""],
  ["Laid off in spring 2020, called back first", "Laid off in spring 2020, called back first"],
  ["Vertrag ausgelaufen", ""],
  ["Betriebsbedingt gekündigt, nach zwei Monaten wieder eingestellt", undefined],
  ["ออกเพราะร้านปิด", ""],
])("why a job ended is no news of the person, but to be wanted again is: %s", (line, kept = line) => {
  expect(withoutLeaving(line)).toBe(kept);
});
