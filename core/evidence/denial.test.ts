import { expect, test } from "vitest";
import { withoutLack } from "./denial";

test.each(["Checked expired stock every week", "ยาหมดอายุลดลงจากเดือนละ 7,000 เหลือไม่ถึง 2,000 บาท", "เช็ควันหมดอายุทุกเช้า"])(
  "what has expired in a store is nothing that its keeper lacks: %s",
  (line) => {
    expect(withoutLack(line)).toBe(line);
  },
);

test.each(["My forklift licence expired in 2022", "Mein Staplerschein ist abgelaufen", "ใบขับขี่หมดอายุแล้ว"])(
  "who had a paper once lacks it: %s",
  (line) => {
    expect(withoutLack(line)).toBe("");
  },
);
