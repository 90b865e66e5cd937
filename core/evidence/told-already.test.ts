import { expect, test } from "vitest";
import { isRetold } from "./told-already";

// biome-ignore format: a table to read
test.each([
  ["Look after the night porters", "Look after 8 night porters", true],
  ["ดูแลพนักงานกะดึก", "ดูแลกะดึก 8 คน", true],
  ["ดูแลพนักงานกะดึกและรถส่งของ", "ดูแลกะดึก 8 คน", false],
])("%s need not stand beside %s: %s", (text, line, isTwice) => expect(isRetold(text, line, [])).toBe(isTwice));
