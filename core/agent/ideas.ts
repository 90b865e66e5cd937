// What a sentence speaks of, whichever word or dialect it has for it.
import { pattern } from "../text/pattern";

/**
 * Letters are kept off with \p{L} lookarounds because \b knows only ASCII letters and would see a
 * word's edge beside an "ö". They also keep "trag" in note from being found in "Vertrag", which
 * belongs to law. The Thai words stand outside these lookarounds, since Thai is written without
 * blanks between words. A lookahead makes "text her" a message but not "the text". No pattern may
 * carry a g flag: test would then start where the last match ended, and withoutIdea, which adds
 * its own g to a copy, would throw on the doubled flag.
 */
const IDEAS = {
  resume:
    /(?<!\p{L})(?:cvs?|r[eé]sum[eé]s?|curriculum|l[eäa]b[ea]?nsl\p{L}*|läbeslauf|levensl\p{L}*|entwurf|draft)(?!\p{L})|เรซูเม่|ซีวี|ประวัติ(?:ย่อ|สมัคร|ส่วนตัว)/iu,
  message:
    /(?<!\p{L})(?:e-?mails?|mails?|messages?|texts?(?= (?:him|her|them|my|to|for|the|a))|whatsapp|sms|nachricht\p{L}*|zeilen|lines (?:to|for))(?!\p{L})|อีเมล|ข้อความ|ไลน์|แชต/iu,
  contact:
    /(?<!\p{L})(?:address|phone|mobile|postcode|adr[eä]ss\p{L}*|anschrift|handy\p{L}*|telefon\p{L}*|mailadress\p{L}*)(?!\p{L})|\S@\S|ที่อยู่|เบอร์/iu,
  day: pattern("iu")`
  (?<!\p{L})(?:(?:mon|tues|wednes|thurs|fri|satur|sun)days?|tomorrow|(?:mon|diens|donners|frei|sams|sonn)tags?|
  mittwochs?|morgen um|(?:\d\d?(?:st|nd|rd|th)?\.?|\p{L}+th|\p{L}+ter) (?:of )?(?:january|february|march|april|may|
  june|july|august|september|october|november|december|januar|jänner|februar|märz|mai|juni|juli|oktober|
  dezember))(?!\p{L})|วัน(?:จันทร์|อังคาร|พุธ|พฤหัส|ศุกร์|เสาร์|อาทิตย์)|พรุ่งนี้|มะรืน`,
  clock:
    /\d ?(?:a\.?m|p\.?m|uhr)(?!\p{L})|\d[:.]\d\d(?!\d)|o['’]clock|(?<!\p{L})(?:half past|quarter (?:to|past)|half (?:one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve)|halb|viertel|dreiviertel|um (?:\d+|eins|zwei|zwee|drei|vier|fünf|sechs|sieben|acht|neun|zehn|elf|zwölf))(?!\p{L})|โมง|บ่าย(?:สอง|สาม|สี่|\d)/iu,
  note: /(?<!\p{L})(?:note|diary|calendar|remind|(?:put|write|stick|pop|jot) (?:it|that|this) (?:down|in)|kalender|notier\p{L}*|eintrag\p{L}*|trag|vormerk\p{L}*|merk|auf ?schr[ei]\p{L}*|erinner\p{L}*|vergess)(?!\p{L})|จด|ปฏิทิน|เตือน|กันลืม/iu,
  others:
    /(?<!\p{L})(?:no[t]? (?:wi(?:th)? )?(?:you|ye|u)|(?:nicht|nich|ned|net|nid|nöd|ni) mit (?:dir|ihnen?)|mr|mrs|ms|herrn?|frau|interview|vorstellungsgespräch|schnuppertag|probearbeit\p{L}*|trial)(?!\p{L})|สัมภาษณ์|นัดกับ/iu,
  seeks:
    /(?<!\p{L})(?:looking (?:for|to)|search(?:ing)? for|(?:['’]m|am|really|be) after|i want|i['’]?d (?:like|love)|ideally|such\p{L}*|suech\p{L}*|möcht\p{L}*|(?:ich|i) (?:will|brauch)|am liebsten)(?!\p{L})|หา(?:งาน)?|อยาก/iu,
  removes:
    /(?<!\p{L})(?:(?:take|get|leave|cut) (?:[^.,;!?]+ )?(?:out|off)|remove|delete|get rid|(?:he)?raus(?:nehm\p{L}*|mach\p{L}*)?|naus|lösch\p{L}*|streich\p{L}*|weg)(?!\p{L})|ออก|ลบ|ตัดทิ้ง/iu,
  edits: /(?<!\p{L})(?:editor|edit|bearbeit\p{L}*|(?:ver)?änder\p{L}*|change|correct|fix)(?!\p{L})|แก้/iu,
  looks:
    /(?<!\p{L})(?:show|see (?:it|that|them|my|me|the)|look at|zeig\p{L}*|sehen|seh|anschau\p{L}*|aluege)(?!\p{L})|ดู|แสดง/iu,
  photo: /(?<!\p{L})(?:photos?|pictures?|fotos?|bild(?:er)?)(?!\p{L})|รูป/iu,
  score: /(?<!\p{L})(?:scor\p{L}*|points?|punkte?|wert|check)(?!\p{L})|คะแนน/iu,
  did: /(?<!\p{L})(?:i|we) (?:(?:also|always|just|then|mostly) )?(?:\p{L}{2,}ed|wrote|ran|sent|sold|made|led|did|kept|built|took|taught|drove|dealt|cut|put)(?!\p{L})|(?<!\p{L})(?:ich|wir) (?:hab\p{L}*|hatten?)(?!\p{L}).*(?<!\p{L})\p{L}*(?:ge|be|ver|er)\p{L}{2,}(?:t|en)(?!\p{L})/iu,
  law: /(?<!\p{L})(?:notice period|contract|legal\p{L}*|entitled|allowed|kündigungsfri\p{L}*|vertrag|erlaubt|rechtlich)(?!\p{L})|กฎหมาย|สัญญา|ล่วงหน้า|ลาออก/iu,
};

/**
 * Taken from the keys, so a new pattern above is a new idea without a second list to keep.
 */
export type Idea = keyof typeof IDEAS;

/**
 * One sentence may hold several ideas, and they come in the order of IDEAS, not of the sentence:
 * "Take the photo out of my CV" gives resume, removes, photo. Text that fits nothing, or is empty,
 * gives an empty list. The cast is needed because Object.keys is typed as plain strings.
 */
export const ideasIn = (text: string): Idea[] =>
  (Object.keys(IDEAS) as Idea[]).filter((idea) => IDEAS[idea].test(text));

/** What else is said. */
export const withoutIdea = (text: string, idea: Idea): string =>
  text.replace(new RegExp(IDEAS[idea], `g${IDEAS[idea].flags}`), " ");
