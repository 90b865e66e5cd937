import type { LanguageCode } from "../text/language";
import { pattern } from "../text/pattern";
import { sentencesIn } from "../text/words";
import { asksHer } from "./asking";
import { numbersIn } from "./numbers";

/** "That thing you saved", "my last answer", "that belongs to the question before": of the talk, and not of their work. */
const SPEAKS_OF_IT: Readonly<Record<LanguageCode, RegExp>> = {
  en: pattern("iu")`
  (?<!\p{L})(?:you(?:['’]ve| have)?(?: just)? (?:saved?|noted|wrote|written|kept|put down|(?:got|have|put)(?= [^.,;!?]{1,40} down))|(?:what|thing)(?: did)? i (?:just )?
  (?:said|say|told you|tell you)|(?:my|that|the|this)(?: very)? (?:(?:last|first|previous|other) (?:one|bit|thing|answer|question)|answer|
  question before|(?:bit|part|thing) (?:about|with|where)))(?!\p{L})`,
  de: pattern("iu")`
  (?<!\p{L})(?:gespeichert|notiert|aufgeschrieben|(?:meine|die|der|zur|deine|ihre)(?: (?:letzten?|vorigen?|ersten?|anderen?))?
  \s(?:antwort|frage (?:davor|vorher))|das (?:letzte|vorige|eben|vorhin)|steht (?:jetzt|da|noch)(?= \d)|(?:du hast|sie haben|hast du|haben sie)(?= [^.,;!?]{1,40} stehen)|das mit (?:de[mnr]|mein\p{L}*)(?= [^.!?]*(?:stimmt|falsch|waren?|sind|ist) )|was ich (?:\p{L}+ ){0,4}gesagt)(?!\p{L})`,
  th: /(?:ที่|ได้|คุณ)(?:คุณ)?(?:บันทึก|จด)(?:ไว้|ไป)?|(?:บันทึก|จด)อะไร|คำตอบ|คำถาม(?:ก่อน|ที่แล้ว)|เมื่อกี้|(?:อัน|ข้อ)(?:ก่อน|ที่แล้ว|เมื่อกี้)|ที่(?:ฉัน|ผม)(?:พูด|บอก|ตอบ)/,
};
export const speaksOfTalk = (text: string, language: LanguageCode): boolean => SPEAKS_OF_IT[language].test(text);

/** "The bit about the shelves is wrong." */
const CALLS_WRONG =
  /(?<!\p{L})(?:is|was|isn['’]?t|wasn['’]?t|['’]s) (?:all |just |quite |not )*(?:wrong|rubbish|nonsense|true|right|correct|me)(?!\p{L})|(?<!\p{L})got [^.,;!?]{1,40} wrong(?!\p{L})|(?<!\p{L})(?:stimmt (?:\p{L}+ )?nicht|(?:ist|war) (?:\p{L}+ )?(?:falsch|quatsch|unsinn)|war (?:\p{L}+ )?nicht ich)(?!\p{L})|ไม่ใช่(?:ผม|ฉัน)|ไม่ถูก|ไม่จริง|ผิด/iu;
export const callsWrong = (text: string): boolean => CALLS_WRONG.test(text);

/** "That last one was wrong, it was ninety": what is said of their work. */
export const withoutTalk = (text: string, language: LanguageCode): string =>
  text.replace(SPEAKS_OF_IT[language], " ").replace(CALLS_WRONG, " ");

/** Told to her: "we took it out", "I delete old files" and "geht am selben Tag raus" are of their work. */
const ORDERS_OUT: Readonly<Record<LanguageCode, RegExp>> = {
  en: pattern("giu")`
  (?<!(?<!\p{L})(?:i|we|they|he|she|who|to)\s)(?<!\p{L})(?:(?:take|leave|get|cut) (?:[^.,;!?]{1,60} )?(?:out|off)|delete|
  remove|erase|scrap|bin|forget|get rid of|(?<=^(?:(?:actually|please|just|ok|no)[, ]+)*)lose (?:the|that))(?!\p{L})`,
  de: pattern("giu")`
  (?<!\p{L})(?:lösch(?:e|en sie)?|streich(?:e|en sie)?|entfernen? sie|vergiss|(?:bitte|wieder) (?:löschen|streichen|entfernen|raus|weg)|
  (?<=^(?:\p{L}+ )?)löschen(?=\P{L}*$)|
  (?:(?:nimm|nehmen sie) [^.,;!?]{0,60}|(?:muss|soll(?:te)?|kann|bitte) (?:\p{L}+ ){0,3})(?:he)?(?:raus|weg)(?:nehmen|machen)?|(?:raus|weg) damit)(?!\p{L})`,
  th: /ลบ(?!เลือน)|(?<!ผม|ฉัน|หนู|เรา|เลย|ก็)(?:เอา|ตัด)[^\s]{0,30}ออก(?!มา|ไป|จาก)/gu,
};
export const ordersOut = (text: string, language: LanguageCode): boolean => text.search(ORDERS_OUT[language]) >= 0;

/** Something that is saved is to go, or to be put right: words alone do neither. */
export const wantsChange = (said: string, language: LanguageCode): boolean =>
  ordersOut(said, language) || (speaksOfTalk(said, language) && numbersIn(said).length > 0 && !asksHer(said, language));

/** What is said to her is no part of an answer. */
export const withoutRemarks = (said: string, language: LanguageCode): string =>
  speaksOfTalk(said, language)
    ? sentencesIn(said)
        .filter((sentence) => !speaksOfTalk(sentence, language))
        .join(" ")
    : said;

/** "Done, I have taken that out." */
const CLAIMS_DEED = pattern("iu")`
  ^\P{L}*(?:all )?(?:done|sorted|saved|noted|deleted|removed|updated|corrected|changed|erledigt|gespeichert|notiert|gelöscht|entfernt|geändert|
  korrigiert)(?!\p{L})|(?:is|are|ist|steht|stehen) (?:now|jetzt|nun|notiert|gespeichert|noted|saved)(?!\p{L})|
  (?<!\p{L})i(?:['’]ve| have)?(?: now| just)? (?:saved|stored|noted|deleted|removed|taken|changed|updated|corrected)(?!\p{L})|
  (?<!\p{L})(?:ich habe|habe ich|hab ich) [^.!?]*(?:gespeichert|notiert|gelöscht|entfernt|herausgenommen|geändert|korrigiert)
  (?!\p{L})|(?<!\p{L})(?:is|are|has been|have been|all|ist|sind|wurden?|alles) (?:\p{L}+ ){0,2}
  (?:deleted|removed|gone|fixed|sorted|corrected|changed|updated|gelöscht|entfernt|korrigiert|berichtigt|geändert|raus|weg)
  (?!\p{L})|(?<!\p{L})now (?:says?|reads?)(?!\p{L})|
  ^เรียบร้อย|(?:บันทึก|ลบ|แก้|เอา)[^\s]*(?:แล้ว|เรียบร้อย)`;
export const claimsDeed = (sentence: string): boolean => CLAIMS_DEED.test(sentence);
