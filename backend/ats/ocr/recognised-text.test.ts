import { expect, test } from "vitest";
import { cleaned, isLegible } from "./recognised-text";

test.each([
  ["e Led the night shift\n« Cut waiting times", "• Led the night shift\n• Cut waiting times"],
  ["e\nพิมพ์ชนก\n๑ จัดท\u0e4d\u0e32เนื้อหา", "พิมพ์ชนก\n• จัดทำเนื้อหา"],
  ["วางแผนและ\n\nวัดผล", "วางแผนและวัดผล"],
  ["+ 44 20 7946 0000\n\nemail me", "+ 44 20 7946 0000\n\nemail me"],
])("recognised %j reads %j", (printed, text) => {
  expect(cleaned(printed)).toBe(text);
});

test("a few doubtful words are borne, a page of them is not", () => {
  const page = (...confidences: number[]) => ({ text: "", confidences });
  expect(isLegible([page(95, 92, 30), page(96)])).toBe(true);
  expect(isLegible([page(95, 20, 30), page(41)])).toBe(false);
});
