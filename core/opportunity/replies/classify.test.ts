/*
 * Checks the reply classifier in two ways: by measured shares and by fixed mails. The first test
 * learns fresh weights from most of the example mails and counts how often the rest are told
 * rightly. The others run through the shipped weights, mostly by way of one small helper, and pin
 * down single mails in English, German and Thai. Class and confidence are checked together where a
 * refusal's certainty matters, and elsewhere the class alone.
 */
import { expect, test } from "vitest";
import { classOf, suggestClass } from "./classify";
import { exampleMails, learnFrom } from "./examples/lessons";

/**
 * No weights are passed, so these calls use the default ones that classify.ts loads. Neither
 * sender is a mail server's address, so the words decide and not the early BOUNCE return.
 */
const seen = (body: string, isAutomatic = false) =>
  suggestClass({
    sender: isAutomatic ? "no-reply@ats.example" : "jobs@a.example",
    subject: "Re: Job",
    body,
    isAutomatic,
  });

/** Of ten mails one is left out of the learning, and only these are tried. */
const FOLD = 10;
/** Learning takes seconds, and more on a busy machine. */
const LEARNING_MS = 180_000;
/**
 * These are classes, not acts: five silent acts fall into these four, since confirmsReceipt and
 * delays both become AUTO_REPLY.
 */
const SILENCES = ["AUTO_REPLY", "OUT_OF_OFFICE", "UNRELATED", "BOUNCE"];

test(
  "what an answer does is told from mails that were never learned",
  () => {
    // Goes by position, so mails 0, 10, 20 and so on are held back, and the split stays the same
    // as long as the order of the examples does.
    const isLeftOut = (_: unknown, at: number) => at % FOLD === 0;
    const weights = learnFrom(exampleMails.filter((mail, at) => !isLeftOut(mail, at)));
    // The fresh weights must be handed over here. Without them suggestClass would fall back on its
    // default weights, and the held-back mails would no longer test this learning.
    const tried = exampleMails.filter(isLeftOut).map(({ act, subject, body }) => ({
      is: classOf(act),
      found: suggestClass({ sender: "jobs@a.example", subject, body }, weights).classification,
    }));
    // The divisor is every tried mail, whatever is being counted. With nothing tried the result is
    // NaN, which fails each of the bounds below.
    const share = (fits: (one: (typeof tried)[number]) => boolean) => tried.filter(fits).length / tried.length;
    expect(share(({ is, found }) => is === found)).toBeGreaterThan(0.6);
    // An UNKNOWN costs a hit above but is no error here, because it leaves the mail to the person.
    // Of 200 tried mails 23 wrong ones would pass (0.115) and 24 would not (0.12).
    expect(share(({ is, found }) => found !== "UNKNOWN" && is !== found)).toBeLessThan(0.12);
    const isNews = ({ is }: { is: string }) => is === "NEGATIVE" || is === "INTERVIEW";
    // The worst mix-up has the tightest bound: a refusal or invitation taken for silence would
    // leave someone waiting. It is a share of all tried mails, so of 200 one may slip (0.005) but
    // not two (0.01).
    expect(share((one) => isNews(one) && SILENCES.includes(one.found))).toBeLessThan(0.01);
  },
  LEARNING_MS,
);

test("what we wrote ourselves, quoted below, does not count", () => {
  const quoted =
    "Thanks, noted.\n\nOn Mon, 2 Mar 2026 at 09:00, Ada <ada@example.com> wrote:\n> I would welcome an interview.";
  expect(seen(quoted).classification).toBe("UNKNOWN");
  // No line here starts with ">", so the German introduction alone has to show where the quote
  // begins.
  expect(
    seen("Notiert.\n\nAm 02.03.2026 um 09:00 schrieb Ada:\nIch freue mich auf ein Vorstellungsgespräch.")
      .classification,
  ).toBe("UNKNOWN");
});

test("a mail server's word is no person's", () => {
  const body = "We would like to invite you to an interview";
  // The body is a plain invitation, so this holds only because the sender is checked before any
  // text is read. The capitals show that case does not matter.
  expect(suggestClass({ sender: "MAILER-DAEMON@mail.example", subject: "", body }).classification).toBe("BOUNCE");
});

// The mails below are none of the examples.
test.each([
  "Unfortunately, the position has already been filled.",
  "On this occasion you have not been shortlisted. This mailbox is not monitored.",
  "Nach Sichtung aller Unterlagen haben wir uns\nfür eine Mitbewerberin entschieden.",
  "ขอแจ้งให้ทราบว่าคุณไม่ผ่านการคัดเลือกในครั้งนี้ค่ะ",
])("a plain refusal is certain, whoever sends it: %s", (body) => {
  // The flag widens the summed chances only when a silence is the best guess, so a refusal has to
  // come out the same both ways. HIGH needs a chance of at least 0.95 and no question mark in the
  // text.
  for (const isAutomatic of [false, true])
    expect(seen(body, isAutomatic)).toEqual({ classification: "NEGATIVE", confidence: "HIGH" });
});

test.each([
  "It was lovely to meet you, and the children still ask about you. We have nevertheless given the post to a colleague.",
  "ขอบคุณที่สละเวลามาสัมภาษณ์ค่ะ แต่ทางเราได้ตัดสินใจเลือกผู้สมัครท่านอื่น",
])("a refusal is found within praise and thanks: %s", (body) => {
  // Confidence is left open here: a refusal with a chance from 0.8 up to 0.95 comes back as MEDIUM
  // and still passes.
  expect(seen(body).classification).toBe("NEGATIVE");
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
  "Sorry, the 11 am slot is no longer available. Please choose another time.",
  "The slot on Monday has been taken by another candidate. Please pick another one here.",
  "Someone else has taken the Friday appointment. Pick any other time that suits you.",
  "Das Zeitfenster am Montag hat sich eine andere Bewerberin gesichert. Hier finden Sie die übrigen.",
  "Die Absage von gestern war ein Versehen. Ihre Bewerbung ist weiter im Rennen.",
])("no certain refusal: %s", (body) => {
  // Compares the pair, so NEGATIVE with MEDIUM is allowed, as is any other class. The mail that
  // refuses and then asks about another post can't reach HIGH, because its question mark rules
  // that out.
  expect(seen(body)).not.toEqual({ classification: "NEGATIVE", confidence: "HIGH" });
});

test("a machine's mail is a receipt only when it says nothing else", () => {
  const receipt = "Your application has been submitted successfully.";
  // For automatic mail the chances of all silent acts are added up, so 0.5 for a receipt and 0.35
  // for a delay make 0.85 and pass the 0.8 that is needed.
  expect(seen(receipt, true).classification).toBe("AUTO_REPLY");
  // One more sentence has to tip it. News with a summed chance above 0.1 turns a silence into
  // UNKNOWN, and either that or NEGATIVE satisfies the test.
  expect(seen(`${receipt} The trustees went another way in the end.`, true).classification).not.toBe("AUTO_REPLY");
  // The flag doesn't make a silence of an invitation. The best single act must be invites, since
  // asksForTime shares its group but has a class of its own.
  expect(
    seen("You have made it to the next round. Please choose a time for your interview.", true).classification,
  ).toBe("INTERVIEW");
});
