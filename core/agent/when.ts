// "Thursday at half past two": the days and the times that somebody can mean. Only one of each is certain.
import { DAY_MS } from "../day";
import { MONTH_NUMBERS } from "../text/calendar";
import type { LanguageCode } from "../text/language";
import { dateIn } from "../text/local-dates";
import { withDigits } from "./numbers";

/** Minutes after midnight; from and to are the same where somebody names a time. */
type Span = readonly [from: number, to: number];

/**
 * Several entries are readings to choose between, not a series: "tomorrow at seven" has one day
 * and two spans. isCertain asks for exactly one of each.
 */
export interface When {
  /** "2026-03-17", on the person's own calendar; none when no day was named. */
  days: readonly string[];
  /** None when no time was named. */
  spans: readonly Span[];
}

/**
 * Times in this module are counted in minutes, so this turns an hour of the clock into the unit of
 * a Span.
 */
const HOUR = 60;
/** Nobody means a meeting at 10:53. */
const FIVE_MINUTES_MS = 300_000;
/** Behind "after three", and before "before three". */
const ABOUT = 60;
/**
 * From 540 to 1020. It stands in where no time was named: fitting keeps to it, and nearest
 * measures from its start.
 */
const WORKING_HOURS: Span = [9 * HOUR, 17 * HOUR];

/**
 * What the words say before morning or afternoon is settled. The hour can lie above 23: Thai
 * counts of the night give 25 and more, so that timesOf does not take them for an afternoon hour.
 */
interface Clock {
  hour: number;
  minute?: number;
}

/**
 * Gets the captured groups of its pattern in order, as numbers; a group that took no part or was
 * empty is undefined. The reader and the groups of its pattern must therefore agree on their
 * order.
 */
type Reader = (groups: readonly (number | undefined)[]) => Clock;

/**
 * A missing minute means the full hour.
 */
const hourFirst: Reader = ([hour = 0, minute = 0]) => ({ hour, minute });
const minuteFirst: Reader = ([minute = 0, hour = 0]) => ({ hour, minute });
/**
 * "Five to three" comes as 5 and 3 and gives 2:55.
 */
const before: Reader = ([minute = 0, hour = 0]) => ({ hour: hour - 1, minute: 60 - minute });
/**
 * For a fixed minute with the hour moved if needed. "Quarter to four" uses at(45, -1) and gives
 * 3:45. "Quarter to one" gives 0:45, which timesOf turns into 12:45.
 */
const at =
  (minute: number, hours = 0): Reader =>
  ([hour = 0]) => ({ hour: hour + hours, minute });

/**
 * The patterns read text that is in lower case, has digits for number words and has been through
 * `means`. In the lists the first match wins, so the longer or more exact phrase has to stand
 * first: "day after" before "tomorrow", "übermorgen" before "morgen".
 */
interface Tongue {
  /** The first that fits; numbers are digits by then. */
  clocks: readonly (readonly [RegExp, Reader])[];
  /**
   * A part of the day does two jobs in spansOf: it settles which half of the day an hour belongs
   * to, and it is the answer itself when no hour is named.
   */
  parts: readonly (readonly [RegExp, Span])[];
  /** "Between nine and twelve". */
  between: RegExp;
  /** "After", "before". "About three" is three: a card asks before anything is booked. */
  vague: RegExp;
  /** In as many days. */
  near: readonly (readonly [RegExp, number])[];
  /**
   * From Sunday to Saturday, since the position in the list is compared with getUTCDay, where
   * Sunday is 0.
   */
  weekdays: readonly RegExp[];
  nextWeek: RegExp;
  /** "Monday week". */
  weekLater: RegExp;
  /** "In three days". */
  daysAhead: RegExp;
  /** "Two weeks from today", "Monday in two weeks". */
  weeksAhead: RegExp;
  /** "Next Tuesday": in the next week, when there is another before it. */
  next: RegExp;
  /** "The last Friday in June". */
  whichOfMonth: RegExp;
  /** Of this month or the next one. */
  dayOfMonth: RegExp;
  /** "Not Thursday, Friday." */
  takenBack: RegExp;
  /** "At four, no wait, at three": what is said after it holds. */
  secondThought: RegExp;
  /** From now: "in two hours". */
  hoursAhead: RegExp;
  /** From the time that stands: "an hour later". */
  later: RegExp;
  /**
   * Has the same groups as `later`, a half and then a count, because hoursIn reads both; readWhen
   * subtracts this one.
   */
  earlier: RegExp;
  /** As the meeting that stands. */
  sameTime: RegExp;
  /** Other words for the same, in order: lengths as minutes, days with a name of their own as dates. */
  means: readonly (readonly [RegExp, string | ((...found: string[]) => string)])[];
  /** From now: "in forty minutes". */
  minutesAhead: RegExp;
  /** "The day before the 24th", "the first Monday after the 1st". */
  beside: RegExp;
  /** "After New Year, the 5th": the 5th that comes then. */
  since: RegExp;
  /** A day that is counted from one that she does not know. She asks for it rather than count wrongly. */
  fromOther: RegExp;
}

/**
 * timesOf compares these spans by identity. An entry in `parts` has to use the constant itself;
 * another array with the same numbers would not be recognised.
 */
const MORNING: Span = [8 * HOUR, 12 * HOUR];
const NOON: Span = [12 * HOUR, 13 * HOUR];
const AFTERNOON: Span = [13 * HOUR, 17 * HOUR];
const EVENING: Span = [17 * HOUR, 21 * HOUR];

/**
 * The patterns with the g flag serve replace and split, the others test and exec. A g flag on one
 * of the latter would make its result depend on the sentence before.
 */
const TONGUES: Readonly<Record<LanguageCode, Tongue>> = {
  en: {
    clocks: [
      [/\bhalf(?: past)? (\d+)/, at(30)],
      [/\bquarter (?:past|after) (\d+)/, at(15)],
      [/\bquarter (?:to|before|of) (\d+)/, at(45, -1)],
      [/\b(\d+)(?: minutes)? (?:past|after) (\d+)/, minuteFirst],
      [/\b(?<!from )(\d+)(?: minutes)? to (\d+)/, before],
      [/\b(\d{1,2})[:.](\d\d)(?!\d)/, hourFirst],
      [/\b([01]\d|2[0-3])([0-5]\d)(?: hours)?\b/, hourFirst],
      [/\b(\d{1,2}) ([0-5]\d)\b/, hourFirst],
      [/\b(\d{1,2})(?=[ -]?(?:[ap]\.? ?m\b|o'?clock|ish|sharp|in the (?:morning|afternoon|evening)))/, hourFirst],
      [
        /\b(?:at|by|around|about|say|after|before|till|until|do|like|make it) (\d{1,2})\b(?!(?:st|nd|rd|th))/,
        hourFirst,
      ],
      [/\b(?:noon|midday)\b/, () => ({ hour: 12 })],
      [/(?:day|tomorrow|today|morning|afternoon|evening|tonight)s?,? (\d{1,2})$/, hourFirst],
      [/^(\d{1,2})(?= (?:on |tomorrow|today|tonight|then|please|works|is fine)|$)/, hourFirst],
    ],
    parts: [
      [/\bmorning\b|\d ?a\.? ?m\b|first thing/, MORNING],
      [/\blunch ?time\b/, NOON],
      [/\bafternoon\b|\bafter lunch\b|\d ?p\.? ?m\b/, AFTERNOON],
      [/\bevening\b|\btonight\b|\bafter work\b/, EVENING],
    ],
    between: /\b(?:between|from) (\d{1,2}) (?:and|to) (\d{1,2})\b/,
    vague:
      /\b(?:after|before|between|until|till|some ?time|latest|earliest)\b(?! (?:work|noon|tomorrow|lunch|my |the |\d{1,2}(?:st|nd|rd|th)))/,
    near: [
      [/\bday after\b/, 2],
      [/\btomorrow\b/, 1],
      [/\b(?:today|tonight|this (?:morning|afternoon|evening))\b/, 0],
    ],
    weekdays: [
      /\bsun(?:day)?s?\b/,
      /\bmon(?:day)?s?\b/,
      /\btue(?:s(?:day)?)?s?\b/,
      /\bwed(?:nesday)?s?\b/,
      /\bthu(?:rs(?:day)?)?s?\b/,
      /\bfri(?:day)?s?\b/,
      /\bsat(?:urday)?s?\b/,
    ],
    nextWeek: /\bnext week\b|\bweek after this\b/,
    weekLater: /(?:day|tomorrow) week\b|\b(?:a|1) week (?:on|from|today|tomorrow)\b/,
    next: /\bnext (?=\w+day)/,
    daysAhead: /\bin (\d{1,2}) days?\b|\b(\d{1,2}) days? from (?:now|today)\b/,
    weeksAhead: /\b(\d) weeks?(?: (?:from|on)\b|$| at)|\bin (?:a )?(\d) weeks\b/,
    whichOfMonth: /\b(last|first|second|third|fourth) \w+day (?:in|of) (\p{L}+)/u,
    dayOfMonth:
      /\b(\d{1,2})(?:st|nd|rd|th)\b|\b(\d{1,2})(?= (?:of )?(?:jan|feb|mar|apr|may|jun|jul|aug|sep|oct|nov|dec))|(?:january|february|march|april|may|june|july|august|september|october|november|december) (\d{1,2})\b/,
    takenBack:
      /\bnot (?:on )?(?:\w+day|today|tomorrow)\b|\bmy \w+day (?=for )|\b\w+day(?: at)? (?:no|sorry|i mean|wait)\b(?! good)|\b\w+day(?:'s| is)? (?:no good|not good|out|doesn't work)\b/g,
    secondThought:
      /\b(?:no|nope|nah|wait|let's say|hang on|hold on|sorry|actually|i mean|scratch that|or was it|or rather|make it(?= (?:the |on )?\w+day)|yes(?= \w+day)|so(?= (?:at |like |on |about |maybe )?(?:\d|(?:mon|tues|wednes|thurs|fri|satur|sun)day)))\b(?! (?:later|earlier|sooner))/g,
    hoursAhead:
      /\bin (?:about |roughly )?(?:(half) an|an?|(\d+)) hours?(?! (?:later|earlier))|\b(?:(half) an|an?|(\d+)) hours? from now/,
    later: /\b(?:(half) an|an?|(\d+)) hours? (?:later|after)|back (?:by )?(?:(half) an|an?|(\d+)) hours?/,
    earlier: /\b(?:(half) an|an?|(\d+)) hours? (?:earlier|before)|forward (?:by )?(?:(half) an|an?|(\d+)) hours?/,
    sameTime: /\bsame time\b/,
    means: [
      [/\ba couple of\b/g, "2"],
      [/\bnot this (\w+day) (?:but )?(?:the )?(?:one after(?: that)?|next(?: one)?|following(?: one)?)\b/g, "$1 week"],
      [/\b(?:a )?fortnight\b/g, "2 weeks"],
      [/\b(\d) weeks (?:on )?(tomorrow|\w+day)\b/g, "$2 in $1 weeks"],
      [/\ba week (?:on )?(\w+day)\b/g, (found, day) => (day === "today" ? found : `${day} week`)],
      [/\bchristmas eve\b/g, "24th december"],
      [/\bboxing day\b/g, "26th december"],
      [/\bnew year'?s eve\b|\blast day of the year\b/g, "31st december"],
      [/\bof the new year\b/g, "after 31st december"],
      [/\bnew year'?s day\b|(?<=(?:after|before) )(?:the )?new year\b/g, "1st january"],
      [
        /\b(an?|1|\d+)(?: hours?)? and a half(?: hours?)?\b/g,
        (_, hours) => `${(Number(hours) || 1) * 60 + 30} minutes`,
      ],
      [
        /\b(?:3 |three )?quarters? of an hour\b/g,
        (found) => (/^(?:3|three)/.test(found) ? "45 minutes" : "15 minutes"),
      ],
    ],
    minutesAhead: /\b(?:in|give me) (?:about |another |a )?(\d+) min(?:ute)?s?\b|\b(\d+) minutes? from now/,
    beside:
      /\b(?<which>\w*(?<!to)day) (?:after|(?<before>before)) (?:the )?(?<other>\d{1,2}(?:st|nd|rd|th)\b.*|\w+day\b.*)/,
    since:
      /\bafter (?:the )?(?<day>\d{1,2}(?:st|nd|rd|th) \p{L}+|christmas|easter|holidays?|break)(?=[^\d]{1,40}\d{1,2}(?:st|nd|rd|th))/u,
    fromOther:
      /\b(?:day|week|one|\w+day) (?:before|after|following) ?(?!\w*morrow|\d)(?:$|(?:that|next|christmas|easter|the holidays)\b)/,
  },
  de: {
    clocks: [
      [/(\d+) (?:minuten )?nach halb (\d+)/, ([minute = 0, hour = 0]) => ({ hour: hour - 1, minute: 30 + minute })],
      [/(\d+) (?:minuten )?vor halb (\d+)/, ([minute = 0, hour = 0]) => ({ hour: hour - 1, minute: 30 - minute })],
      [/halb (\d+)/, at(30, -1)],
      [/dreiviertel (\d+)/, at(45, -1)],
      [/viertel nach (\d+)/, at(15)],
      [/viertel vor (\d+)/, at(45, -1)],
      [/viertel (\d+)/, at(15, -1)],
      [/(\d+) (?:minuten )?nach (\d+)/, minuteFirst],
      [/(\d+) (?:minuten )?vor (\d+)/, before],
      [/(\d{1,2})[:.](\d\d)(?!\d)/, hourFirst],
      [/(\d{1,2}) uhr(?: (\d{1,2}))?/, hourFirst],
      [/(?:um|gegen|ab|nach|vor|bis|so|lieber|besser|doch|punkt) (?:punkt |um )?(\d{1,2})(?!\.)\b/, hourFirst],
      [/(?:^|[^\p{L}])(?:mittags?|zur mittagszeit)(?!\p{L})/u, () => ({ hour: 12 })],
      [/(?:tag|woch|morgen|heute|früh|mittag|abend)s?,? (\d{1,2})$/, hourFirst],
      [/^(\d{1,2})$/, hourFirst],
    ],
    parts: [
      [/vormittag|früh|morgens|heute morgen|am morgen|(?:tag|woch) ?morgen/, MORNING],
      [/nachmittag|nach dem (?:mittag)?essen/, AFTERNOON],
      [/abend|nach der arbeit/, EVENING],
    ],
    between: /(?:zwischen|von) (\d{1,2}) (?:und|bis) (\d{1,2})(?!\d)/,
    vague:
      /kurz (?:nach|vor)|irgendwann|zwischen(?! den jahren)|spätestens|frühestens|(?:^| )ab (?:halb |viertel )?\d|nicht (?:vor|nach) |bis \d|nach \d+(?! uhr)(?= (?:hätte|habe|geht))/u,
    near: [
      [/übermorgen/, 2],
      [/(?:^|[^\p{L}])morgen(?!\p{L})(?<!(?:heute|am|jeden|guten) morgen)/u, 1],
      [/heute/, 0],
    ],
    weekdays: [/sonntag/, /montag/, /dienstag/, /mittwoch/, /donnerstag/, /freitag/, /samstag|sonnabend/],
    nextWeek: /(?:nächste|kommende)r? woche/,
    weekLater: /(?:tag|woch|heute|morgen) in (?:einer|1) woche|in (?:einer|1) woche (?:am )?\p{L}+(?:tag|woch)/u,
    next: /nächste[nr]? (?=\p{L}+(?:tag|woch))/u,
    daysAhead: /in (\d{1,2}) tagen/,
    weeksAhead: /in ([2-9]) wochen/,
    whichOfMonth: /(letzte|erste|zweite|dritte|vierte)[rn]? \p{L}+(?:tag|woch) im (\p{L}+)/u,
    dayOfMonth: /(?:^|[^\d.:])(\d{1,2})\.(?!\d\d)/,
    takenBack:
      /nicht (?:am )?(?:\p{L}+(?:tag|woch)|morgen|heute)(?!\p{L})|heute (?:geht (?:es )?|klappt (?:es )?)?nicht(?: mehr)?|(?:den|meinen) \p{L}+(?:tag|woch) (?=gegen )|\p{L}+(?:tag|woch) (?:nein|nee|entschuldigung|ich meine|quatsch|ach)(?!\p{L})|\p{L}+(?:tag|woch) (?:klappt|geht|passt|kann ich)(?: \p{L}+)? ?nicht(?: mehr)?/gu,
    secondThought:
      /(?<!\p{L})(?:nee|nein|nö|quatsch|moment|warte|entschuldigung|ich meine|sagen wir|also(?= (?:am |um |dann )?(?:\d|\p{L}+(?:tag|woch)(?!\p{L}))))(?!\p{L})/gu,
    hoursAhead: /in (?:gut |etwa |ungefähr |so )?(?:einer (halben) stunde|einer stunde|(\d+) stunden)/,
    later: /(?:eine (halbe) stunde|eine stunde|(\d+) stunden) (?:später|nach hinten)/,
    earlier: /(?:eine (halbe) stunde|eine stunde|(\d+) stunden) (?:früher|eher|nach vorn)/,
    sameTime: /(?:gleiche|selbe)[nr]? (?:uhr)?zeit/,
    means: [
      [
        /nicht diese[nr]? (\p{L}+(?:tag|woch)) (?:sondern )?(?:den )?(?:danach|da?rauf|nächsten|folgenden)/gu,
        "$1 in einer woche",
      ],
      [/(?:einer )?dreiviertelstunde/g, "45 minuten"],
      [/(?:einer )?viertelstunde/g, "15 minuten"],
      [/(?:anderthalb|eineinhalb) stunden/g, "90 minuten"],
      [/3 viertel (?=\d)/g, "dreiviertel "],
      [/heilig(?:abend|en abend)/g, "24. dezember"],
      [/silvester|letzten tag (?:des jahres|im jahr)/g, "31. dezember"],
      [/(?:an )?neujahr(?:stag)?/g, "1. januar"],
      [/im neuen jahr/g, "nach 31. dezember"],
      [/dreikönig\p{L}*|heilige drei könige/gu, "6. januar"],
    ],
    minutesAhead: /in (\d+) minuten/,
    beside:
      /(?<which>\p{L}*(?<!mit|heute )(?:tag|woch)) (?:nach|(?<before>vor)) (?:dem |den )?(?<other>\d{1,2}\. ?\p{L}.*|\p{L}+(?:tag|woch)(?!\p{L}).*)/u,
    since:
      /(?<!\p{L})nach (?:dem |den )?(?<day>\d{1,2}\. ?\p{L}+|weihnachten|ostern|feiertagen|ferien|urlaub)(?=[^\d]{1,40}\d{1,2}\.)/u,
    fromOther:
      /(?:tag|woch|woche) (?:drauf|darauf|danach|davor)(?!\p{L})|(?:tag|woch)\p{L}* (?:nach|vor) (?:weihnachten|ostern|pfingsten)|(?:nach|vor) den (?:feiertagen|ferien)|übernächst/u,
  },
  th: {
    clocks: [
      [/([1-5])โมงเช้าครึ่ง/, at(30, 6)],
      // By the old count the day begins at six.
      [/([1-5])โมงเช้า/, at(0, 6)],
      [/บ่าย([1-6])([0-5]\d)(?!\d)/, ([hour = 0, minute = 0]) => ({ hour: hour + 12, minute })],
      // "Three fifteen", said without a pause, sounds like 35.
      [/บ่าย([1-6])(\d)(?!\d|โมง)/, ([hour = 0, minute = 0]) => ({ hour: hour + 12, minute: 10 + minute })],
      [/บ่าย(\d*)(?:โมง)?ครึ่ง/, ([hour]) => ({ hour: (hour || 1) + 12, minute: 30 })],
      [/บ่าย(\d+)(?:โมง(\d+)?)?/, ([hour = 1, minute = 0]) => ({ hour: hour + 12, minute })],
      [/บ่ายโมง(\d+)?/, ([minute = 0]) => ({ hour: 13, minute })],
      [/(\d+)ทุ่มครึ่ง/, at(30, 18)],
      [/(\d+)ทุ่ม(\d+)?/, ([hour = 0, minute = 0]) => ({ hour: hour + 18, minute })],
      [/ทุ่มครึ่ง/, () => ({ hour: 19, minute: 30 })],
      [/ทุ่ม/, () => ({ hour: 19 })],
      [/ตี(\d+)ครึ่ง/, ([hour = 0]) => ({ hour: hour + 24, minute: 30 })],
      [/ตี(\d+)/, ([hour = 0]) => ({ hour: hour + 24 })],
      [/(\d{1,2})โมง(?:เช้า|เย็น)?ครึ่ง/, at(30)],
      [/(\d{1,2})โมง(?:เช้า|เย็น)?(\d+)?/, hourFirst],
      [/เที่ยงคืน/, () => ({ hour: 24 })],
      [/เที่ยงครึ่ง/, () => ({ hour: 12, minute: 30 })],
      [/เที่ยง(\d+)?/, ([minute = 0]) => ({ hour: 12, minute })],
      [/(\d{1,2})[:.](\d\d)/, hourFirst],
      [/(\d{1,2})นาฬิกา(\d+)?/, hourFirst],
    ],
    parts: [
      [/เช้า/, MORNING],
      [/บ่าย/, AFTERNOON],
      [/เย็น|ค่ำ|คืนนี้|หลังเลิกงาน/, EVENING],
    ],
    between: /ระหว่าง(\d{1,2})(?:โมง)?(?:ถึง|กับ|และ)(\d{1,2})/,
    vague: /หลัง(?!เลิกงาน|วันที่)|ก่อน(?!วันที่)|ระหว่าง|กว่าๆ/,
    near: [
      [/มะรืน/, 2],
      [/พรุ่งนี้/, 1],
      [/วันนี้|คืนนี้|เย็นนี้|บ่ายนี้/, 0],
    ],
    weekdays: [/วันอาทิตย์/, /จันทร์/, /อังคาร/, /พุธ/, /พฤหัส/, /ศุกร์/, /วันเสาร์|เสาร์นี้|เสาร์หน้า/],
    nextWeek: /(?<!วัน)อาทิตย์หน้า|สัปดาห์หน้า/,
    weekLater: /$^/,
    next: /(?:จันทร์|อังคาร|พุธ|พฤหัส(?:บดี)?|ศุกร์|เสาร์|วันอาทิตย์)หน้า/,
    daysAhead: /อีก(\d{1,2})วัน/,
    weeksAhead: /อีก(\d)(?:อาทิตย์|สัปดาห์)/,
    whichOfMonth: /วันเสาร์ที่(\d)ของ(มกราคม)/,
    dayOfMonth: /ที่(\d{1,2})(?!โมง|ทุ่ม)/,
    takenBack: /ไม่ใช่(?:วัน)?(จันทร์|อังคาร|พุธ|พฤหัส(?:บดี)?|ศุกร์)|(จันทร์|อังคาร|พุธ|พฤหัส(?:บดี)?|ศุกร์)เอ๊ย/g,
    secondThought: /เอ๊ย|เอ้ย|ไม่ใช่|ไม่เอา|เดี๋ยว|เอา(?=วัน)/g,
    hoursAhead: /อีก(?:สัก)?(?:(ครึ่ง)|(\d+))?ชั่วโมง(?!.*นัด)/,
    later: /(?:ออกไป|ช้าลง|หลัง)(?:อีก)?(?:(ครึ่ง)|(\d+))ชั่วโมง/,
    earlier: /(?:เร็วขึ้น|ก่อน)(?:(ครึ่ง)|(\d+))ชั่วโมง/,
    sameTime: /เวลา(?:เดิม|เดียวกัน|นี้)/,
    means: [
      [/(\d*)ชั่วโมงครึ่ง/g, (_, hours) => `${(Number(hours) || 1) * 60 + 30}นาที`],
      // "The eighth, eleven o'clock", said without a pause, sounds like 81.
      [/ที่([4-9])([0-2])โมง/g, "ที่$1 1$2โมง"],
      [/(?:วัน)?สิ้นปี|วันสุดท้ายของปี/g, "วันที่31ธันวาคม"],
      [/(?:วัน)?(?:ขึ้น)?ปีใหม่/g, "วันที่1มกราคม"],
      [/วันครู/g, "วันที่16มกราคม"],
      [/วันเด็ก/g, "วันเสาร์ที่2ของมกราคม"],
    ],
    minutesAhead: /อีก(\d+)นาที/,
    beside: /(?<which>วัน)?(?:หลัง|(?<before>ก่อน))(?<other>วันที่\d+\p{L}.*)/u,
    since: /หลัง(?<day>วันที่\d+[ก-๙]+?(?:คม|ยน|พันธ์)|หยุดยาว|สงกรานต์)(?=[^\d]{0,30}วันที่\d)/u,
    fromOther: /(?:หลัง|ก่อน)(?:วัน)?สงกรานต์|ถัดไป|โน้น|วัน(?:แม่|พ่อ|แรงงาน)|สงกรานต์/,
  },
};

/** "At three" is in the afternoon; at seven it can be either. */
function timesOf({ hour, minute = 0 }: Clock, part: Span | undefined): number[] {
  // Minutes after midnight as the words have it, up to now without regard to the half of the day.
  const time = hour * HOUR + minute;
  const noon = 12 * HOUR;
  // From 13:00 on there is nothing to guess. The remainder folds the late Thai hours back: 26
  // hours are 1560 minutes and become 120, which is 02:00.
  if (time >= 13 * HOUR) return [time % (24 * HOUR)];
  // "3 pm" moves from 180 to 900. Half past twelve in the afternoon is past noon already and stays
  // as it is.
  if (part === AFTERNOON || part === EVENING) return [time < noon ? time + noon : time];
  // Without a part of the day, eight to twelve o'clock are taken as they are. A word for the
  // morning keeps the earlier hours there as well, so "seven in the morning" has one meaning.
  if (part === MORNING || hour >= 8) return [time];
  // Seven gives 07:00 and 19:00, and two entries keep it from being certain. Anything earlier
  // moves to the afternoon: three becomes 15:00.
  return hour >= 7 ? [time, time + noon] : [time + noon];
}

/**
 * Tries a range first, then a clock time, then a part of the day, so the most exact thing that was
 * said decides.
 */
function spansOf(text: string, { clocks, parts, between, vague }: Tongue): Span[] {
  const part = parts.find(([words]) => words.test(text))?.[1];
  // Both ends go through timesOf, so "between two and four" becomes 840 to 960. Where an end has
  // two readings the earlier one is used. Without a match both ends are undefined.
  const [from, to] = (between.exec(text)?.slice(1) ?? []).map((hour) => timesOf({ hour: Number(hour) }, part)[0] ?? 0);
  // A range that does not run forwards is dropped, and the clock patterns below read the text
  // instead.
  if (from !== undefined && to !== undefined && from < to) return [[from, to]];
  // A pattern that fits but yields an impossible clock does not end the search; the next one gets
  // its turn.
  for (const [pattern, read] of clocks) {
    const match = pattern.exec(text);
    if (!match) continue;
    const clock = read(match.slice(1).map((group) => (group ? Number(group) : undefined)));
    // Hours up to 28 are let through for the Thai night count, which adds 24 to the hour. A
    // negative hour can come from the readers that go back by one.
    if (clock.hour > 28 || (clock.minute ?? 0) > 59 || clock.hour < 0) continue;
    // "After three" becomes 14:00 to 16:00. As the ends differ it is not certain, but it still
    // shows where to look for free times.
    const spread = vague.test(text) ? ABOUT : 0;
    return timesOf(clock, part).map((time) => [time - spread, time + spread]);
  }
  // "Donnerstagnachmittag" has no hour and gives 13:00 to 17:00; with no part named either, the
  // list is empty.
  return part ? [part] : [];
}

/**
 * The Swedish format is year, month and day with hyphens. Such strings sort by date, can be
 * compared with ">=", and are what Date.parse takes.
 */
const onCalendar = (time: number, timeZone: string) => new Intl.DateTimeFormat("sv", { timeZone }).format(time);
/**
 * A date without a time is parsed as midnight UTC, where each day has the same length. A change of
 * the clocks in the person's zone therefore cannot push the result onto a neighbouring day.
 */
const daysAfter = (day: string, days: number) => new Date(Date.parse(day) + days * DAY_MS).toISOString().slice(0, 10);
/**
 * In UTC because the string is parsed in UTC; the local weekday could be the one before.
 */
const weekdayOf = (day: string) => new Date(day).getUTCDay();
/** Days until such a weekday; today is none. */
const comingIn = (weekday: number, today: string) => ((weekday - weekdayOf(today) + 6) % 7) + 1;
/** Days until Monday of the next week. */
const toNextWeek = (day: string) => 7 - ((weekdayOf(day) + 6) % 7);

/** The last of a month, and then the first to the fourth. */
const ORDER = [/last|letzt/, /first|erst|1/, /second|zweit|2/, /third|dritt|3/, /fourth|viert|4/];

/** The day before or after another one, or the first such weekday. */
function daysBeside([day, ...others]: string[], which: string, step: 1 | -1, { weekdays }: Tongue): string[] {
  // It can count from one day alone. If the other day is open or unknown, this one stays open too.
  if (!day || others.length) return [];
  // -1 for a plain "day", which then means the very next or the very last one.
  const wanted = weekdays.findIndex((words) => words.test(which));
  const near = [1, 2, 3, 4, 5, 6, 7].map((days) => daysAfter(day, days * step));
  // Seven days in a row hold each weekday once. "The first Monday after New Year's Day" starts at
  // Friday, 1 January 2027, and finds the 4th.
  return near.filter((one) => wanted < 0 || weekdayOf(one) === wanted).slice(0, 1);
}

/**
 * The branches run from the most exact phrase to the loosest, and the first that applies returns.
 * More than one day means that the words fit each of them; an empty list means that none was
 * understood.
 */
function daysOf(text: string, tongue: Tongue, today: string): string[] {
  // Stays undefined when no such word is there. It must not be mixed up with 0, which is today.
  const [, inDays] = tongue.near.find(([words]) => words.test(text)) ?? [];
  // A pattern with alternatives has a group for each of them; this gives the one that took part.
  const countIn = (pattern: RegExp) => pattern.exec(text)?.slice(1).find(Boolean);
  const { which = "", before, other } = tongue.beside.exec(text)?.groups ?? {};
  // Reads the day after "before" or "after" with this same function. That rest is shorter than the
  // text it came from, so the recursion ends.
  if (other) return daysBeside(daysOf(other, tongue, today), which, before ? -1 : 1, tongue);
  const weeks = Number(countIn(tongue.weeksAhead) ?? 0);
  const isOnWeekday = tongue.weekdays.some((words) => words.test(text));
  // Weeks count from today only where no weekday is named: "morgen in zwei Wochen" is 2 × 7 + 1 =
  // 15 days, from 3 to 18 March. With a weekday they are added further down.
  const ahead = countIn(tongue.daysAhead) ?? (weeks && !isOnWeekday ? weeks * 7 + (inDays ?? 0) : inDays);
  // Compared with undefined since 0 is a valid count. "A week today" is 0 + 7.
  if (ahead !== undefined) return [daysAfter(today, Number(ahead) + (tongue.weekLater.test(text) ? 7 : 0))];

  const named = tongue.weekdays.flatMap((words, weekday) => (words.test(text) ? weekday : []));
  const [weekdayInMonth, order = "", month = ""] = tongue.whichOfMonth.exec(text) ?? [];
  if (weekdayInMonth) {
    // The position in ORDER: 0 for the last, 1 to 4 for the first to the fourth.
    const nth = ORDER.findIndex((words) => words.test(order));
    // Looks at a year of days from today on and keeps those with the right weekday in the right
    // month, in order of date.
    const dates = Array.from({ length: 365 }, (_, days) => daysAfter(today, days)).filter(
      (date) => named.includes(weekdayOf(date)) && Number(date.slice(5, 7)) === MONTH_NUMBERS.get(month),
    );
    // For "second Tuesday in April" the list begins with the 7th and the 14th, and slice(1) starts
    // at the 14th. For the last one nth is 0, and slice(-1) takes the end of the list.
    return dates.slice(nth - 1).slice(0, 1);
  }
  const date = tongue.dayOfMonth.exec(text);
  const day = date?.slice(1).find(Boolean);
  // The pattern has several groups for the number, depending on where the month stands; one of
  // them holds it.
  if (date && day) {
    const dates = dateOf(Number(day), monthBeside(text, date), today);
    // "Monday the 17th", which is a Tuesday: either may be meant.
    const isOther = named.length > 0 && !dates.some((one) => named.includes(weekdayOf(one)));
    // On 3 March "Thursday the eleventh" gives 11 March, a Wednesday, and 5 March, the coming
    // Thursday. Two days are not certain, so neither is picked silently.
    return isOther ? [...dates, ...named.map((weekday) => daysAfter(today, comingIn(weekday, today)))] : dates;
  }
  // Days until then, not a date: 6 on a Tuesday.
  const monday = toNextWeek(today);
  const isNextWeek = tongue.nextWeek.test(text);
  if (named.length)
    return named.flatMap((weekday) => {
      // At least 1 and at most 7: on Tuesday, 3 March, Thursday is 2 days off, and "Tuesday" is
      // the 10th.
      const coming = comingIn(weekday, today);
      // Counts from Monday, so Sunday is the end of that week: 6 + 6 = 12 days from 3 March is the
      // 15th.
      if (isNextWeek) return daysAfter(today, monday + ((weekday + 6) % 7));
      if (tongue.weekLater.test(text)) return daysAfter(today, coming + 7);
      // "A fortnight on Thursday" has become "thursday in 2 weeks" by now: 2 + 14 days lead to the
      // 19th.
      if (weeks) return daysAfter(today, coming + weeks * 7);
      // People mean either by "next Friday" while this week still has one.
      const isEither = tongue.next.test(text) && coming < monday;
      // On 3 March "next Friday" gives the 6th and the 13th. "Next Monday" lies 6 days off, which
      // is next week already, so it stays a single day.
      return (isEither ? [coming, coming + 7] : [coming]).map((days) => daysAfter(today, days));
    });

  // A week without a weekday stands for its Monday to Friday, so free times can be sought there
  // while the day stays open.
  return isNextWeek ? [0, 1, 2, 3, 4].map((later) => daysAfter(today, monday + later)) : [];
}

/** "The fifth of April", "5.4.": the month stands beside its day, and "may I" names none. */
function monthBeside(text: string, { 0: date, index }: RegExpExecArray): number | undefined {
  // Looks right behind the day. In "5.4." the match for the day ends after "5.", and the 4 is the
  // month.
  const [, inDigits, behind = ""] =
    /^\s?(?:(\d{1,2})\.|(?:of )?([\p{L}\p{M}.]+))/u.exec(text.slice(index + date.length)) ?? [];
  // For "april the 5th", where the month comes first.
  const before = /([\p{L}]+)(?: the)? ?$/u.exec(text.slice(0, index))?.[1] ?? "";
  // For "april 5", where the pattern of the day has taken in the month. Three letters are needed
  // so that the "th" of "5th" does not count.
  const inside = /\p{L}{3,}/u.exec(date)?.[0] ?? "";
  // Thai text runs on without blanks, so the month is the beginning of what follows and not a word
  // by itself. The endings are cut off because people leave them out: "เมษา" is enough for
  // "เมษายน".
  const thai = [...MONTH_NUMBERS].find(
    ([name]) => name > "ก" && name.length > 4 && behind.startsWith(name.replace(/(?:ยน|คม|พันธ์)$/, "")),
  )?.[1];
  const named = [behind, before, inside].map((word) => MONTH_NUMBERS.get(word)).find(Boolean);
  // Undefined when no month stands there, which dateOf takes as any month.
  return inDigits ? Number(inDigits) : (thai ?? named);
}

/** The next such day; without a month the first that has it still ahead. */
function dateOf(day: number, month: number | undefined, today: string): string[] {
  // `today` is a string on the person's calendar, so no time zone comes into it here.
  const [year = 0, thisMonth = 1] = today.split("-").map(Number);
  for (let ahead = 0; ahead < 12; ahead++) {
    // A month beyond December rolls over into the next year, so the sum needs no care of its own.
    const at = new Date(Date.UTC(year, thisMonth - 1 + ahead, day));
    const date = at.toISOString().slice(0, 10);
    // The first check drops days that the month does not have, as 31 April would turn into 1 May.
    // Today itself still counts. On 3 March "the 30th" is 30 March, and "the 2nd" is 2 April.
    if (at.getUTCDate() === day && date >= today && (!month || at.getUTCMonth() + 1 === month)) return [date];
  }
  // No such day, as with 31 February.
  return [];
}

/**
 * No match is 0 hours, "an hour" without a number is 1, and "half an hour" is 0.5.
 */
const hoursIn = (match: RegExpExecArray | null) => {
  if (!match) return 0;
  // The English patterns have two ways of saying it with two groups each, so the half is in group
  // 1 or 3 and the count in 2 or 4.
  const [half, count] = [match[1] ?? match[3], match[2] ?? match[4]];
  return half ? 0.5 : Number(count ?? 1);
};

/** "The fifth", "am fünften", in the order of a month. */
const ORDINALS: Readonly<
  Partial<Record<LanguageCode, { words: string[]; around(word: string): RegExp; mark: string }>>
> = {
  en: {
    words:
      `first second third fourth fifth sixth seventh eighth ninth tenth eleventh twelfth thirteenth fourteenth fifteenth
      sixteenth seventeenth eighteenth nineteenth twentieth twenty.first twenty.second twenty.third twenty.fourth twenty.fifth
      twenty.sixth twenty.seventh twenty.eighth twenty.ninth thirtieth thirty.first`.split(/\s+/),
    // An ordinal is a date after "the" or a day's name, or before "of"; "the first one" or "the
    // second slot" is not. The dot in words such as "twenty.first" fits a blank as well as a
    // hyphen.
    around: (word) =>
      new RegExp(`(?<=the |day )${word}(?! (?:one|time|slot|thing|option|meeting))\\b|\\b${word}(?= of \\w)`),
    mark: "th",
  },
  de: {
    words:
      `ersten zweiten dritten vierten fünften sechsten siebten achten neunten zehnten elften zwölften dreizehnten vierzehnten
      fünfzehnten sechzehnten siebzehnten achtzehnten neunzehnten zwanzigsten einundzwanzigsten zweiundzwanzigsten
      dreiundzwanzigsten vierundzwanzigsten fünfundzwanzigsten sechsundzwanzigsten siebenundzwanzigsten achtundzwanzigsten
      neunundzwanzigsten dreißigsten einunddreißigsten`.split(/\s+/),
    // The last letter is made free, so "fünfte", "fünfter" and "fünften" all fit. "Am ersten
    // Freitag" is left alone, because a weekday behind it means a count and not the first of the
    // month.
    around: (word) =>
      new RegExp(
        `(?<=(?:am|vom|zum|den|dem|der|tag|woch) )${word.slice(0, -1)}[nrs]?(?=[ ,]|$)(?! (?:termin|vorschlag|\\p{L}+(?:tag|woch)))`,
        "u",
      ),
    mark: ".",
  },
};

/**
 * Thai has no entry and gets its text back unchanged.
 */
function withDates(text: string, language: LanguageCode): string {
  const { words = [], around, mark = "" } = ORDINALS[language] ?? {};
  // From the highest down: if "first" were replaced before "twenty first", "twenty first of April"
  // would be left as "twenty 1th". The odd "1th" is fine, since the pattern for days takes any of
  // the endings.
  return words.reduceRight(
    (dated, word, at) => (around ? dated.replace(around(word), `${at + 1}${mark}`) : dated),
    text,
  );
}

/** A day was named that she does not understand: then it is not the one of before. */
const OTHER_DAY = new RegExp(
  `(?<!\\p{L})(?:weeks?|months?|days?|\\p{L}*wochen?|monat\\p{L}*|tagen?|${[...MONTH_NUMBERS.keys()].filter((name) => name.length > 3 && name < "ก").join("|")})(?!\\p{L})|สัปดาห์|อาทิตย์|เดือน|วันที่`,
  "iu",
);

/**
 * Upwards, so that a time counted from now does not fall before what was asked for. A time already
 * on a five-minute mark stays.
 */
const rounded = (time: number) => Math.ceil(time / FIVE_MINUTES_MS) * FIVE_MINUTES_MS;

/** `standing` is the time of the meeting that is to be moved. */
export function readWhen(said: string, language: LanguageCode, timeZone: string, now: Date, standing?: string): When {
  const tongue = TONGUES[language];
  // "Wednesday, no, Tuesday": with a blank behind it the "no" is said of what came before.
  const lower = said
    .toLowerCase()
    .replaceAll("’", "'")
    .replace(/ไม่ใช่\s+(?=วัน)/g, "เอ๊ย ")
    .replace(/(?<=\p{L})-?ish\b/gu, " ish")
    // "Two, three hours" are not 23.
    .replace(/(?:สองสาม|สามสี่|สี่ห้า)(?=ชั่วโมง|วัน|อาทิตย์)/g, "ไม่กี่");
  // Ordinals come first because they are found as words; with a number word in "twenty first"
  // turned into digits they would no longer match.
  const plain = withDigits(withDates(lower, language));
  // Thai loses its blanks except between two digits, where "5 10" would run together as 510. The
  // other languages lose their commas, but keep a full stop inside the sentence, which "10.30"
  // needs.
  const written =
    language === "th"
      ? plain.replace(/(?<!\d)\s+|\s+(?!\d)/g, "")
      : plain
          .replace(/[,!?]|\.$/g, " ")
          .replace(/\s+/g, " ")
          .trim();
  // Each replacement works on the result of the one before: "a fortnight on thursday" turns into
  // "2 weeks on thursday" and then into "thursday in 2 weeks".
  const named = tongue.means.reduce(
    // One overload takes words, the other a function.
    (rest, [words, same]) => (typeof same === "string" ? rest.replace(words, same) : rest.replace(words, same)),
    written,
  );
  // "After 1st January the 5th" must not be read as the 1st, nor its "after" make the time vague.
  // The phrase is taken out here and serves below as the day to count from.
  const meant = named.replace(tongue.since, "");
  // Tested after that cut, so "nach Ostern, am 9. April" is not refused for the sake of Easter: it
  // has a date of its own.
  const isFromOther = tongue.fromOther.test(meant);
  // Whatever was ruled out disappears before any day is read: "not thursday friday at 10" leaves
  // Friday alone.
  const text = meant.replace(tongue.takenBack, "");

  const minutes = tongue.minutesAhead.exec(text)?.slice(1).find(Boolean);
  // "An hour and a half from now" has become 90 minutes, so 1.5 hours; at 10:00 that is 11:30.
  const ahead = minutes ? Number(minutes) / 60 : hoursIn(tongue.hoursAhead.exec(text));
  // Positive for later, negative for earlier, 0 for neither.
  const shift = hoursIn(tongue.later.exec(text)) - hoursIn(tongue.earlier.exec(text));
  const from = standing && shift ? Date.parse(standing) : now.getTime();
  // A length of time settles both the day and the time, so nothing else in the sentence is read.
  // "An hour later" needs a meeting to start from; without one the shift is ignored.
  if (ahead || (standing && shift)) {
    const time = from + (ahead || shift) * HOUR * 60_000;
    return momentAt(rounded(time), timeZone);
  }
  // The pattern must not have capturing groups, because split would put what they caught among the
  // thoughts.
  const thoughts = text.split(tongue.secondThought).map((thought) => thought.trim());
  const latest = thoughts.findLast((thought) => spansOf(thought, tongue).length) ?? text;
  // The time is kept and the day left open, even when a meeting stands whose day could have filled
  // in.
  if (isFromOther) return { days: [], spans: spansOf(latest, tongue) };
  // The person's own date, which near midnight can differ from the one in UTC.
  const today = onCalendar(now.getTime(), timeZone);
  // With "after New Year, the 5th" this is 1 January, and the 5th is sought from there. Without
  // such a phrase, or with one that gives no date, it stays today.
  const [since = today] = daysOf(tongue.since.exec(named)?.groups?.day ?? "", tongue, today);
  const days = thoughts.map((thought) => daysOf(thought, tongue, since)).findLast(({ length }) => length > 0) ?? [];
  // As that of the meeting, or as now.
  const same = tongue.sameTime.test(text)
    ? momentAt(standing ? Date.parse(standing) : rounded(now.getTime()), timeZone)
    : undefined;
  // "Can we make it eleven" keeps the day.
  if (standing && !days.length && !OTHER_DAY.test(text)) days.push(onCalendar(Date.parse(standing), timeZone));
  // "Same time" wins over a time read from the words.
  return { days, spans: same?.spans ?? spansOf(latest, tongue) };
}

const clockAt = (time: number, timeZone: string): number => {
  // h23 makes midnight 0 and not 24, which keeps the result between 0 and 1439.
  const clock = new Intl.DateTimeFormat("en-GB", { timeZone, hour: "2-digit", minute: "2-digit", hourCycle: "h23" });
  const [hour = 0, minute = 0] = clock.format(time).split(":").map(Number);
  return hour * HOUR + minute;
};

function momentAt(time: number, timeZone: string): When {
  // Day and minute are taken from the same moment in the same zone, so an hour added late in the
  // evening moves the day along.
  const minutes = clockAt(time, timeZone);
  return { days: [onCalendar(time, timeZone)], spans: [[minutes, minutes]] };
}

/** One day and one time, and nothing about it left open. */
export const isCertain = ({ days, spans }: When): boolean =>
  days.length === 1 && spans.length === 1 && spans[0]?.[0] === spans[0]?.[1];

/** The minute that somebody has named, on a day of which any time is known. */
export function exactTime(slots: readonly string[], when: When, timeZone: string): string | undefined {
  const [[wanted] = [0]] = when.spans;
  // Any free time on the wanted day will do, and the closest comes first. It is just a point to
  // measure from; the time returned need not be one of the slots.
  const [near] = isCertain(when) ? nearest(slots, when, timeZone) : [];
  if (!near) return undefined;
  const time = Date.parse(near);
  // Moves the known moment by the difference between two clocks. With a slot at 14:00 and 15:00
  // wanted, 900 - 840 = 60 minutes are added, so the zone's distance from UTC is not needed.
  return new Date(time + (wanted - clockAt(time, timeZone)) * 60_000).toISOString();
}

/** The free times that somebody can have meant; without a time named those within working hours. */
export function fitting(slots: readonly string[], { days, spans }: When, timeZone: string): string[] {
  // An empty list means that nothing was said, which must not be taken as fitting nothing.
  const wanted = spans.length ? spans : [WORKING_HOURS];
  return slots.filter((slot) => {
    const time = Date.parse(slot);
    const minutes = clockAt(time, timeZone);
    // Both ends count, so a slot at 17:00 is within working hours. A time with equal ends keeps
    // just the slots at that very minute.
    return (
      (!days.length || days.includes(onCalendar(time, timeZone))) &&
      wanted.some(([from, to]) => minutes >= from && minutes <= to)
    );
  });
}

/** Free times of the wanted days, or of any, those around the wanted time first. */
export function nearest(slots: readonly string[], { days, spans }: When, timeZone: string): string[] {
  // The start of the first span, or 9:00 when no time was named.
  const [[wanted] = WORKING_HOURS] = spans;
  const distance = (slot: string) => Math.abs(clockAt(Date.parse(slot), timeZone) - wanted);
  // A span over the whole day leaves the day as the one condition. Slots that are equally far away
  // keep the order they came in.
  return fitting(slots, { days, spans: [[0, 24 * HOUR]] }, timeZone).toSorted(
    (one, other) => distance(one) - distance(other),
  );
}

/**
 * Names the weekday along with the date but leaves the year out.
 */
export const spokenTime = (iso: string, language: LanguageCode, timeZone: string): string =>
  dateIn(language, iso, {
    timeZone,
    weekday: "long",
    day: "numeric",
    month: "long",
    hour: "numeric",
    minute: "2-digit",
  });
