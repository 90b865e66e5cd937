import { expect, test } from "vitest";
import type { ReplyClass } from "../../contract/case-mail";
import { suggestClass } from "./classify";

const classOf = (body: string, subject = "Re: Application: Engineer", sender = "jobs@employer.example") =>
  suggestClass({ sender, subject, body }).classification;

test.each<[ReplyClass, string[]]>([
  [
    "INTERVIEW",
    [
      "Thank you for your application. We would like to invite you to a first conversation next week.",
      "We have received your application and would like to invite you to an interview.",
      "If you are still interested, we would like to invite you to an interview.",
      "Vielen Dank für Ihre Unterlagen. Gern laden wir Sie zum Vorstellungsgespräch ein.",
      "ขอเชิญคุณมาสัมภาษณ์ในวันอังคารหน้า",
      "สะดวกคุยโทรศัพท์วันพุธบ่ายไหมคะ",
      "Would next Tuesday at 10:00 suit you for a first talk with our sales lead?",
      "Hallo Herr Weber, kommen Sie doch am Donnerstag um 14 Uhr zum Probearbeiten in unsere Werkstatt.",
      "Leider hat es mit dem Termin am Montag nicht geklappt. Können wir das Gespräch auf Mittwoch, 10 Uhr verschieben?",
    ],
  ],
  [
    "NEGATIVE",
    [
      "We were impressed by your profile. Unfortunately, we have decided to continue with other candidates.",
      "Thanks for applying. After careful consideration we've decided not to move forward with your application.",
      "Wir haben uns für einen anderen Bewerber entschieden und wünschen Ihnen für die Zukunft alles Gute.",
      "ขอบคุณที่สนใจร่วมงานกับเรา แต่คุณสมบัติของท่านยังไม่ตรงกับที่บริษัทต้องการ",
      "Leider müssen wir Ihnen mitteilen, dass wir Sie nicht berücksichtigen können. Wir wünschen Ihnen alles Gute.",
      "ขออภัย เราได้คัดเลือกผู้สมัครท่านอื่นแล้ว",
    ],
  ],
  [
    "REQUEST_FOR_AVAILABILITY",
    ["Which days would suit you for a chat?", "Wann haben Sie Zeit für ein Telefonat?", "คุณสะดวกคุยวันไหน"],
  ],
  [
    "REQUEST_FOR_DOCUMENTS",
    [
      "Could you send us your certificates and two references?",
      "Bitte schicken Sie uns noch Ihre Zeugnisse.",
      "กรุณาส่งสำเนาใบรับรองการทำงาน",
    ],
  ],
  [
    "CLARIFICATION",
    [
      "What are your salary expectations?",
      "Könnten Sie uns bitte Ihre Kündigungsfrist mitteilen?",
      "กรุณาแจ้งเงินเดือนที่คาดหวัง",
    ],
  ],
  [
    "AUTO_REPLY",
    [
      "We have received your application and will get back to you. Please do not reply to this email.",
      "Ihre Bewerbung ist eingegangen. Wir freuen uns über Ihr Interesse.",
      "We've received your application. If your profile matches, we will invite you to an interview.",
      "Ihre Bewerbung ist bei uns eingegangen. Sollten wir Sie zum Vorstellungsgespräch einladen, melden wir uns.",
      "นี่คือข้อความอัตโนมัติ",
    ],
  ],
  [
    "OUT_OF_OFFICE",
    ["I am out of the office until Monday.", "Ich bin im Urlaub und ab Montag wieder erreichbar.", "ขณะนี้ฉันลาพักร้อน"],
  ],
  ["OPT_OUT", ["Please do not contact us again.", "Bitte senden Sie uns keine weiteren E-Mails.", "กรุณาอย่าติดต่อเราอีก"]],
  ["POSITIVE", ["Your profile is a strong match.", "Ihr Profil gefällt uns sehr.", "เราสนใจประวัติของคุณ"]],
  ["UNKNOWN", ["Ok.", "Danke.", "รับทราบ"]],
])("%s in English, German and Thai", (expected, replies) => {
  expect(replies.map((reply) => classOf(reply))).toEqual(replies.map(() => expected));
});

test("what we wrote ourselves, quoted below, does not count", () => {
  const quoted =
    "Thanks, noted.\n\nOn Mon, 2 Mar 2026 at 09:00, Ada <ada@example.com> wrote:\n> I would welcome an interview.";
  expect(classOf(quoted)).toBe("UNKNOWN");
  expect(classOf("Notiert.\n\nAm 02.03.2026 um 09:00 schrieb Ada:\nIch freue mich auf ein Vorstellungsgespräch.")).toBe(
    "UNKNOWN",
  );
});

test("a mail server's word is no person's", () => {
  expect(classOf("We would like to invite you to an interview", "", "MAILER-DAEMON@mail.example")).toBe("BOUNCE");
});

const seen = (body: string, isAutomatic = false) =>
  suggestClass({
    sender: isAutomatic ? "no-reply@ats.example" : "jobs@a.example",
    subject: "Re: Job",
    body,
    isAutomatic,
  });

test.each([
  "Unfortunately, the position has already been filled.",
  "On this occasion you have not been shortlisted. This mailbox is not monitored.",
  "Wir müssen Ihnen jedoch absagen.",
  "Nach Sichtung aller Unterlagen haben wir uns\nfür eine Mitbewerberin entschieden.",
  "ขอบคุณที่สละเวลามาสัมภาษณ์ค่ะ แต่ทางเราได้ตัดสินใจเลือกผู้สมัครท่านอื่น",
])("a plain refusal is certain, whoever sends it: %s", (body) => {
  for (const isAutomatic of [false, true])
    expect(seen(body, isAutomatic)).toEqual({ classification: "NEGATIVE", confidence: "HIGH" });
});

// Each speaks of what refusals speak of, and none may end a case.
test.each([
  "The role you applied for has been filled, but we have a similar opening and would love to talk to you about it.",
  "We have not yet selected anyone for interview. You will hear from us next week.",
  "If you do not hear from us within four weeks, you have not been selected.",
  "We have chosen you over the other candidates! The contract will follow by post.",
  "We can't progress your application until you send us your certificate.",
  "Die Stelle ist noch nicht vergeben, wir führen noch Gespräche mit anderen Bewerbern.",
  "Wir haben uns für Sie entschieden! Von allen anderen Bewerbern hat uns niemand so überzeugt.",
  "Wir müssen Ihnen leider absagen. Hätten Sie Interesse an einem Gespräch über eine andere Stelle?",
  "ขออภัยที่ไม่สามารถรับสายได้ ขอนัดสัมภาษณ์วันจันทร์แทนนะคะ",
])("no certain refusal: %s", (body) => {
  expect(seen(body)).not.toEqual({ classification: "NEGATIVE", confidence: "HIGH" });
});

test("a machine's mail is a receipt only when it says nothing else", () => {
  const receipt = "Your application has been submitted successfully.";
  expect(seen(receipt, true).classification).toBe("AUTO_REPLY");
  expect(seen(`${receipt} The trustees went another way in the end.`, true).classification).not.toBe("AUTO_REPLY");
  expect(
    seen("You have made it to the next round. Please choose a time for your interview.", true).classification,
  ).toBe("INTERVIEW");
});
