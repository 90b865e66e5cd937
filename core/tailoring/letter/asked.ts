// What an advert wants to read in the letter in the applicant's own words: the sentences that ask for it, as they stand there.
// "Our guests tell us why they come back" and "เรารักการเล่าเรื่อง" ask nobody.
import { pattern } from "../../text/pattern";
import { sentencesIn } from "../../text/words";

const ASKS_TO_TELL = pattern("iu")`
  (?<!\p{L})(?:(?<!(?:customers|guests|clients|patients|visitors|families|parents|people|staff|students|residents|
  they|who)(?: \p{L}+)? )(?:tell(?:s|ing)?|write to|let|show(?:s|ing)?) (?:us|me)|
  tell (?:him|her|them) (?:why|how you|what you)|address(?:es|ing)? (?:\p{L}+ ){1,3}criteria|
  (?:lines|(?:short |quick )?note) (?:on|about)(?! (?:you(?:rself)?|yourselves)(?!\p{L}))|
  (?:letter|statement|note).{0,60}(?:showing|covering|explaining|describing|
  which (?:shows?|explains?|describes?|says?)|(?:stat|mention|includ|say)\p{Ll}* (?:how|what|why|which))|
  (?:schreib|erzähl|schilder|sag|nenn|verrat|beschreib)(?:e?n Sie|[et]?) (?:uns|mir)|
  zeilen(?:,? (?:warum|weshalb|wieso)| (?:zu|über(?! (?:dich|sich))|darüber))|
  schreiben.{0,40}(?:warum|weshalb|wieso))(?!\p{L})|(?:ช่วย|กรุณา|โปรด|รบกวน|ลอง|เขียน|พร้อม(?:ทั้ง|กับ)?|
  (?:อยาก|ขอ)ให้(?:คุณ|น้อง|ผู้สมัคร)?) ?เล่า(?=.*(?:ประสบการณ์|ผลงาน|ครั้ง|เรื่อง|ทำไม|เรา))|
  เล่าให้(?:พวก)?(?:เรา)?ฟัง|(?:^|\s|ช่วย|กรุณา|โปรด|ลอง)บอก(?:พวก)?เรา|แนะนำตัว.*ว่า`;
/** Not to be said in a word or two, as a salary is. */
const OF_ONES_OWN =
  /(?<!\p{L})(?:why|proudest|how (?:you(?!r)|a|one)|what (?:you|makes|drew|interests)|examples?|(?:a|one) time|criteria|warum|wieso|weshalb|wie (?:du|sie)|was (?:du|sie|dich|ihnen)|beispiele?)(?!\p{L})|ทำไม|ตัวอย่าง|ผลงาน|ประสบการณ์/iu;
const ADDRESS = /\S+@\S+|https?:\S+/g;
/** ", an Mag. Eva Holt", " to Ann in HR, jobs@…": to whom it goes is no part of the question. */
const TO_WHOM = /,? (?:to|an) (?=\p{Lu}|\S+@).*$|(?:มา)?ที่ ?\S+@.*$/u;
/** "If you need an accommodation, please let us know" wants no line of the letter. */
const COURTESY =
  /^(?:if|should) (?:you|your|there|anything)(?!\p{L})|^(?:falls|sollte[nst]*|wenn) (?:du|sie|ihnen|dir|etwas)(?!\p{L})|^(?:please )?let us know what you need|^หาก/iu;
/** "Schreib uns per WhatsApp: 0171 …", "write to us at jobs@…": how to apply is no question. */
const ASKS_BY_ITSELF =
  /(?:write to|tell|let|schreib(?:e?n Sie|[et]?)|sagen? Sie|sag) (?:us|me|uns|mir)(?: know)?(?!\p{L})/iu;
const WAYS = pattern("giu")`
  (?<!\p{L})(?:(?:per|via|by|through|über|auf|on|at|an|unter|in) )?(?:(?:our|the|unser\p{L}*|ein\p{L}*|an?|kurze?|
  short|quick) )*(?:e-?mail|mail|whats ?app|sms|text|telegram|signal|messenger|instagram|facebook|line|post|nachricht|
  message|formular|form|chat)(?!\p{L})|(?<!\p{L})(?:at|an|unter|on|auf|einfach|gerne?|direkt|doch|simply|just|
  directly|today|heute|jetzt|now)(?!\p{L})`;
const namesOnlyWay = (sentence: string) => {
  const [, behind] = sentence.split(ASKS_BY_ITSELF);
  const [told = ""] = (behind ?? "?")
    .replace(ADDRESS, "")
    .replace(WAYS, "")
    .split(/ (?:oder|or) /);
  return behind !== undefined && behind.trim().length > 1 && !/\p{L}/u.test(told);
};
const LONGEST_ASKED = 300;
const MOST_ASKED = 6;

const POINT = /^\s*(?:\d[.)]|[-–•*→])\s+/;
/** "Please answer these questions", "ช่วยตอบ 3 ข้อนี้": all that stands below is to be told. */
const ASKS_ALL =
  /(?:^|[.!,] |please |and )(?:answer|tell us|let us know)(?!\p{L}).*(?:questions?|following|these|:\s*$)|(?:letter|statement) covering .*:\s*$|(?:^|[.!,] |bitte |und )(?:beantworte|verrate?|schreib|sag|teil)\p{Ll}* (?:Sie )?.*(?:fragen|folgende\p{L}*|:\s*$)|(?:ตอบ|บอก|เล่า|แจ้ง).*(?:ข้อ|คำถาม|ต่อไปนี้)/iu;

function withoutAddress(sentence: string): string {
  const asked = sentence.replace(TO_WHOM, "");
  return ASKS_TO_TELL.test(asked) && !OF_ONES_OWN.test(sentence.slice(asked.length).replace(ADDRESS, ""))
    ? asked
    : sentence;
}

function listedBelow(lines: readonly string[], at: number): string[] {
  const line = lines[at] ?? "";
  if (POINT.test(line) || !ASKS_ALL.test(line)) return [];
  const below = lines.slice(at + 1);
  const end = below.findIndex((one) => !POINT.test(one));
  return below.slice(0, end < 0 ? below.length : end);
}

/** `isBrief`: the letter answers it in a sentence that the person completes, like the one on the salary. */
export function askedOfLetter(advert: string, isBrief: (sentence: string) => boolean = () => false): string[] {
  const lines = advert.split("\n");
  const asked = lines.flatMap((line, at) => {
    const points = listedBelow(lines, at);
    return points.length
      ? points
      : sentencesIn(line)
          .filter((sentence) => ASKS_TO_TELL.test(sentence))
          .map(withoutAddress);
  });
  const isOwn = (sentence: string) => !isBrief(sentence) || OF_ONES_OWN.test(sentence.replace(ADDRESS, ""));
  const isFit = (sentence: string) =>
    sentence.length <= LONGEST_ASKED &&
    !/[<>{}`]/.test(sentence) &&
    !COURTESY.test(sentence) &&
    !namesOnlyWay(sentence);
  return [...new Set(asked.map((sentence) => sentence.replace(POINT, "").trim()))]
    .filter((sentence) => isFit(sentence) && isOwn(sentence))
    .slice(0, MOST_ASKED);
}
