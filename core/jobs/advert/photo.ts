// Whether an employer wants a photo with the application.

const ASKED: readonly RegExp[] = [
  // Not a photo identity card, and no pictures of one's work.
  /(?:cv|r[ée]sum[ée]|application|apply|attach|enclos|includ|recent|passport)[^.!?\n]{0,60}(?<!\p{L})(?:photo(?:graph)?|headshot)(?! ?(?:id|identi|edit|shoot|studio))(?!\p{L})/iu,
  /(?<!\p{L})(?:photo(?:graph)?|headshot)(?! ?(?:id|identi|edit|shoot|studio))(?!\p{L})[^.!?\n]{0,30}(?:with|on|in) your (?:cv|r[ée]sum[ée]|application)/iu,
  /lichtbild(?!ausweis)|bewerbungs(?:foto|bild)|pass(?:foto|bild)/iu,
  /(?:lebenslauf|bewerbung|unterlagen)[^.!?\n]{0,60}(?<!\p{L})foto(?!\p{L})/iu,
  /(?:พร้อม|แนบ|ส่ง|ติด)[^\n]{0,40}รูปถ่าย|รูปถ่าย ?(?:ปัจจุบัน|หน้าตรง|\d|ขนาด)/u,
];

const NOT_WANTED =
  /(?<!\p{L})(?:no|not|without|don['’]?t|never|ohne|kein\p{L}*|nicht|verzicht\p{L}*)(?!\p{L})|optional|freiwillig|ไม่ต้อง|ไม่จำเป็น/iu;

/** A sentence that asks for one, and does not say that it may be left away. */
export const asksForPhoto = (advert: string): boolean =>
  advert.split(/[.!?\n]/).some((sentence) => ASKED.some((asked) => asked.test(sentence)) && !NOT_WANTED.test(sentence));
