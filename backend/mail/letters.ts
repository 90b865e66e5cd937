/**
 * Keeps the fixed wording of the account mails in three languages and picks the language for a
 * reader. The texts are set up once, when the module loads: letter takes subject and paragraphs
 * and gives back a function that still waits for the link. A sender picks the kind of mail, then
 * the language from letterLanguage, and calls the result with the link to get subject and body.
 * Nothing is sent or stored here. Meeting mails have their own texts but share the language type
 * and the choice.
 */
export type LetterLanguage = "en" | "de" | "th";

/**
 * A finished letter in plain text: the link is already in the body, and paragraphs are parted by
 * blank lines. The recipient is not part of it, so the sender has to add one.
 */
export interface Letter {
  subject: string;
  body: string;
}

/**
 * One mail in every language, each still waiting for its link. Because letters is checked against
 * this with "satisfies", a kind of mail that lacks a translation does not compile, while the names
 * of the kinds stay known to callers, so a mistyped one is a type error too.
 */
export type InEveryLanguage = Record<LetterLanguage, (link: string) => Letter>;

/**
 * Works in two steps, so that the wording is written once and the link comes with each mail. The
 * paragraphs "Open:", "{link}" and "Once only." become "Open:", the link and "Once only." with a
 * blank line between them. Only the first "{link}" in the body is replaced and the subject is left
 * alone, so a text should hold the mark once, and not in its subject. As a paragraph of its own,
 * the link has no punctuation next to it that a mail program could take for part of it.
 */
export const letter =
  (subject: string, ...paragraphs: string[]) =>
  (link: string): Letter => ({ subject, body: paragraphs.join("\n\n").replace("{link}", link) });

/** Every mail the sign-in service writes. No text that somebody typed goes into them: they reach strangers too. */
export const letters = {
  confirm: {
    en: letter(
      "Confirm your email address",
      "Welcome to Zelmora. Open this link to confirm your address, and your account is ready:",
      "{link}",
      "Open it in the browser in which you made the account. Anywhere else it works too, but you choose your password again at your next sign-in.",
      "The link works for 24 hours and only once. If you did not make an account, do not open it; nothing else will happen.",
    ),
    de: letter(
      "Bestätigen Sie Ihre E-Mail-Adresse",
      "Willkommen bei Zelmora. Öffnen Sie diesen Link, um Ihre Adresse zu bestätigen. Danach ist Ihr Konto bereit:",
      "{link}",
      "Öffnen Sie ihn in dem Browser, in dem Sie das Konto erstellt haben. Anderswo funktioniert er auch, aber Sie wählen Ihr Passwort bei der nächsten Anmeldung neu.",
      "Der Link gilt 24 Stunden und nur einmal. Wenn Sie kein Konto erstellt haben, öffnen Sie ihn bitte nicht; es passiert dann nichts weiter.",
    ),
    th: letter(
      "ยืนยันที่อยู่อีเมลของคุณ",
      "ยินดีต้อนรับสู่ Zelmora เปิดลิงก์นี้เพื่อยืนยันที่อยู่อีเมล แล้วบัญชีของคุณจะพร้อมใช้งาน:",
      "{link}",
      "โปรดเปิดลิงก์ในเบราว์เซอร์ที่คุณใช้สร้างบัญชี หากเปิดที่อื่นก็ใช้ได้เช่นกัน แต่คุณจะต้องตั้งรหัสผ่านใหม่เมื่อเข้าสู่ระบบครั้งถัดไป",
      "ลิงก์ใช้ได้ 24 ชั่วโมงและใช้ได้ครั้งเดียว หากคุณไม่ได้สร้างบัญชี โปรดอย่าเปิดลิงก์นี้ แล้วจะไม่มีการสร้างบัญชี",
    ),
  },
  alreadyRegistered: {
    en: letter(
      "You already have an account",
      "Somebody just tried to make a Zelmora account with this address, which has one already. If it was you, sign in here:",
      "{link}",
      "If you do not remember the password, the sign-in page sends you a link to choose a new one. If it was not you, there is nothing to do.",
    ),
    de: letter(
      "Sie haben bereits ein Konto",
      "Gerade wollte jemand mit dieser Adresse ein Zelmora-Konto erstellen, es gibt aber schon eines. Wenn Sie das waren, melden Sie sich hier an:",
      "{link}",
      "Falls Sie Ihr Passwort nicht mehr wissen, schickt Ihnen die Anmeldeseite einen Link für ein neues. Wenn Sie es nicht waren, brauchen Sie nichts zu tun.",
    ),
    th: letter(
      "คุณมีบัญชีอยู่แล้ว",
      "เมื่อสักครู่มีผู้พยายามสร้างบัญชี Zelmora ด้วยอีเมลนี้ซึ่งมีบัญชีอยู่แล้ว หากเป็นคุณ โปรดเข้าสู่ระบบที่นี่:",
      "{link}",
      "หากจำรหัสผ่านไม่ได้ หน้าเข้าสู่ระบบจะส่งลิงก์สำหรับตั้งรหัสผ่านใหม่ให้ หากไม่ใช่คุณ ก็ไม่ต้องทำอะไร",
    ),
  },
  reset: {
    en: letter(
      "Choose a new password",
      "Open this link to choose the password of your Zelmora account:",
      "{link}",
      "The link works for one hour and only once. If you did not ask for it, ignore this mail; your password stays as it is.",
    ),
    de: letter(
      "Wählen Sie ein neues Passwort",
      "Öffnen Sie diesen Link, um das Passwort Ihres Zelmora-Kontos zu wählen:",
      "{link}",
      "Der Link gilt eine Stunde und nur einmal. Wenn Sie ihn nicht angefordert haben, ignorieren Sie diese E-Mail; Ihr Passwort bleibt, wie es ist.",
    ),
    th: letter(
      "ตั้งรหัสผ่านใหม่",
      "เปิดลิงก์นี้เพื่อตั้งรหัสผ่านของบัญชี Zelmora ของคุณ:",
      "{link}",
      "ลิงก์ใช้ได้หนึ่งชั่วโมงและใช้ได้ครั้งเดียว หากคุณไม่ได้ขอลิงก์นี้ ไม่ต้องสนใจอีเมลนี้ รหัสผ่านของคุณจะไม่เปลี่ยนแปลง",
    ),
  },
  signInLink: {
    en: letter(
      "Your sign-in link",
      "Open this link to sign in to Zelmora:",
      "{link}",
      "The link works for 15 minutes and only once. If you did not ask for it, ignore this mail and do not pass the link on.",
    ),
    de: letter(
      "Ihr Anmeldelink",
      "Öffnen Sie diesen Link, um sich bei Zelmora anzumelden:",
      "{link}",
      "Der Link gilt 15 Minuten und nur einmal. Wenn Sie ihn nicht angefordert haben, ignorieren Sie diese E-Mail und geben Sie den Link nicht weiter.",
    ),
    th: letter(
      "ลิงก์เข้าสู่ระบบของคุณ",
      "เปิดลิงก์นี้เพื่อเข้าสู่ระบบ Zelmora:",
      "{link}",
      "ลิงก์ใช้ได้ 15 นาทีและใช้ได้ครั้งเดียว หากคุณไม่ได้ขอลิงก์นี้ ไม่ต้องสนใจอีเมลนี้ และโปรดอย่าส่งลิงก์ต่อให้ผู้อื่น",
    ),
  },
  passwordChanged: {
    en: letter(
      "Your password was changed",
      "The password of your Zelmora account was just changed, and other browsers were signed out.",
      "If it was not you, choose a new one at once with “Forgot it?” on the sign-in page:",
      "{link}",
    ),
    de: letter(
      "Ihr Passwort wurde geändert",
      "Das Passwort Ihres Zelmora-Kontos wurde gerade geändert, andere Browser wurden abgemeldet.",
      "Wenn Sie das nicht waren, wählen Sie bitte sofort ein neues, über „Vergessen?“ auf der Anmeldeseite:",
      "{link}",
    ),
    th: letter(
      "รหัสผ่านของคุณถูกเปลี่ยนแล้ว",
      "รหัสผ่านของบัญชี Zelmora ของคุณเพิ่งถูกเปลี่ยน และเบราว์เซอร์อื่นออกจากระบบแล้ว",
      "หากไม่ใช่คุณ โปรดตั้งรหัสผ่านใหม่ทันทีโดยกด “ลืมรหัสผ่าน” ในหน้าเข้าสู่ระบบ:",
      "{link}",
    ),
  },
  accountDeleted: {
    en: letter(
      "Your account was deleted",
      "An administrator deleted your Zelmora account and everything kept in it. It cannot be restored.",
      "You can make a new account at any time:",
      "{link}",
    ),
    de: letter(
      "Ihr Konto wurde gelöscht",
      "Ein Administrator hat Ihr Zelmora-Konto und alles darin gelöscht. Es lässt sich nicht wiederherstellen.",
      "Sie können jederzeit ein neues Konto erstellen:",
      "{link}",
    ),
    th: letter(
      "บัญชีของคุณถูกลบแล้ว",
      "ผู้ดูแลระบบได้ลบบัญชี Zelmora ของคุณและข้อมูลทั้งหมดในบัญชี ไม่สามารถกู้คืนได้",
      "คุณสามารถสร้างบัญชีใหม่ได้ทุกเมื่อ:",
      "{link}",
    ),
  },
  documentsReady: {
    en: letter(
      "Your documents are ready",
      "The documents you asked for are written. Read and download them here:",
      "{link}",
      "You get this mail because “Tell me when something is ready” is on among the preferences of your account page.",
    ),
    de: letter(
      "Ihre Dokumente sind fertig",
      "Die Dokumente, die Sie angefordert haben, sind geschrieben. Hier können Sie sie lesen und herunterladen:",
      "{link}",
      "Sie bekommen diese E-Mail, weil auf Ihrer Kontoseite unter den Einstellungen „Bescheid geben, wenn etwas fertig ist“ eingeschaltet ist.",
    ),
    th: letter(
      "เอกสารของคุณพร้อมแล้ว",
      "เขียนเอกสารที่คุณขอเสร็จแล้ว อ่านและดาวน์โหลดได้ที่นี่:",
      "{link}",
      "คุณได้รับอีเมลนี้เพราะเปิด “แจ้งฉันเมื่อเอกสารพร้อม” ไว้ในการตั้งค่าที่หน้าบัญชีของคุณ",
    ),
  },
} satisfies Record<string, InEveryLanguage>;

/** The language of a letter: what the account prefers, else the first one the browser asks for that we write. */
export function letterLanguage(preferred: unknown, acceptLanguage = ""): LetterLanguage {
  // Cuts each entry down to its first two letters: "de-AT,en;q=0.8" becomes "de" and "en". The
  // weights behind "q=" are dropped, so the order in the header decides. Without a header the list
  // holds one empty string, which matches no language.
  const asked = acceptLanguage.split(",").map((tag) => tag.trim().slice(0, 2).toLowerCase());
  // The preference stands first and so beats the browser. It is compared as it is, so "DE" or a
  // missing value is passed over. With no preference, "fr-CH, th;q=0.8" gives Thai, and "fr" alone
  // ends at English.
  return [preferred, ...asked].find(isLetterLanguage) ?? "en";
}

/**
 * Takes unknown because a stored preference may be of any type. A new language has to be added
 * here by hand: the compiler asks for its texts but not for this check, and without it the
 * language would never be chosen.
 */
function isLetterLanguage(language: unknown): language is LetterLanguage {
  return language === "en" || language === "de" || language === "th";
}
