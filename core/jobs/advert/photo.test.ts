/*
 * Runs asksForPhoto over short English, German and Thai adverts, each paired with the answer it
 * must give.
 */
import { expect, test } from "vitest";
import { asksForPhoto } from "./photo";

// False rows fail in two ways: "ohne Bewerbungsfoto" matches a request but its own sentence
// refuses it, while "photo ID" and "Fotos bearbeiten" match no request at all.
test.each([
  ["Please send your CV with a recent photo to jobs@example.com.", true],
  ["Apply with your resume and a headshot.", true],
  ["No photo on your CV, please.", false],
  ["Bring photo ID to the interview. Include your application number.", false],
  ["Senden Sie uns Ihren Lebenslauf mit Foto.", true],
  ["Anschreiben, Lebenslauf, Lichtbild und Zeugnisse", true],
  ["Wir freuen uns auf Ihre Bewerbung, gern ohne Bewerbungsfoto.", false],
  ["Sie fotografieren Produkte für unsere Website. Fotos bearbeiten Sie selbst.", false],
  ["ส่งเรซูเม่พร้อมรูปถ่ายมาที่ hr@example.com", true],
  ["หลักฐาน: รูปถ่ายหน้าตรง 1 นิ้ว", true],
  ["ส่งประวัติได้เลย ไม่ต้องแนบรูปถ่าย", false],
  ["ตกแต่งภาพและรูปถ่ายสินค้าสำหรับเว็บไซต์", false],
])("%s: a photo is asked for: %s", (advert, asked) => {
  expect(asksForPhoto(advert)).toBe(asked);
});
