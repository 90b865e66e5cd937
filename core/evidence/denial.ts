// How somebody says in an answer that they have or do something, or that they do not.
import { pattern } from "../text/pattern";
import { anyWord, jottedSentencesIn, sentencesIn, wordsIn } from "../text/words";
import { capitalised } from "../wording/rule";

/** A "yes" in whichever words, at the beginning of an answer. */
export const YES =
  /^(?:(?:yes|yeah|yep|yup|sure|of course|absolutely|definitely|I (?:do|have|can)(?=[.,!]|$)|jawohl|ja|klar|natürlich|genau|(?:hab|habe|kann|mach|mache) ich(?: schon)?(?=[.,!]|$))(?!\p{L})[\s,.:;!–—-]*)+|^(?:ใช่|(?:มี|เคย|ได้)(?=ครับ|ค่ะ|คะ|[\s,.:]|$))(?:ครับ|ค่ะ|คะ)?[\s,.:]*/iu;

const NO =
  /^(?:no|nope|none|never|not|nothing|n\/a|nein|nee|nö|nie|nichts?|noch nicht|keine?[nr]?)(?![\p{L}/-])|^(?:ไม่|ยังไม่)/iu;
const BARE_NO =
  /^(?:no|nope|none|never|not yet|not really|nothing|n\/a|nein|nee|nö|nie|nichts|noch nicht|keine?|ไม่|ไม่มี|ไม่เคย|ไม่ใช่)?[\s.!?–-]*$/i;
const NOT_KNOWN =
  /^(?:i )?(?:do not|don['’]?t|cannot|can['’]?t) (?:know|remember|say)|^(?:no idea|not sure|keine ahnung|(?:ich |das )?wei(?:ß|ss) (?:ich )?(?:es )?nicht|ไม่ทราบ|ไม่รู้|จำไม่ได้)/i;
const NEGATION = /(?<!\p{L})(?:no|nope|not|never|nein|nicht|nie|kein\p{L}{0,2})(?!\p{L})|n['’]t\b|ไม่/iu;

/** "No", "n/a", "I don't remember": an answer, but nothing that a document could say. */
export const saysNothing = (answer: string) => BARE_NO.test(answer.trim()) || NOT_KNOWN.test(answer.trim());

export const saysNo = (answer: string) => NO.test(answer.trim());

/** "No, …", "Not yet", and not "No accidents since 2012". */
const PLAIN_NO =
  /^(?:no|nope|not yet|never|nein|nee|nö|noch nicht|nie)(?=[.,;!]|$| (?:but|aber)(?!\p{L}))|^(?:ยัง)?ไม่(?!เพียง)/iu;
export const saysPlainNo = (answer: string) => PLAIN_NO.test(answer) && !NOTHING_WRONG.test(answer);

export const negates = (clause: string) => NEGATION.test(clause);

/** When in doubt it does: a skill that is left out harms less than one that is made up. */
export const denies = (answer: string) => saysNothing(answer) || negates(answer);

/**
 * What goes on to say more of the same may deny something of its own: "Yes, with no downtime." The "no" of "Cranes, no." is
 * about what stands before it.
 */
const CLAUSE =
  /(?<=[;.!?]) |(?<=,) (?!(?:no|nope|nein|not really|eher nicht)(?:[.,;!]|$))| (?=(?:but|aber)(?!\p{L}))|(?<=[\u0e00-\u0e7f]) (?=[\u0e00-\u0e7f])/iu;
export const BUT = /^(?:but|aber|แต่)/i;
export const clausesOf = (answer: string) => answer.trim().split(CLAUSE);

const NO_AND_MORE = /^(?:no|nope|nein|nee|nö|not yet|noch nicht)[,.;!]/i;
/** "I have never", "hab ich nicht", "Excel no". A "not" far behind the "I" is about something else. */
const OWN_NO = new RegExp(
  [
    "(?<!\\p{L})I(?: \\p{L}+|['’]\\p{L}+){0,2}(?: (?:not|never)(?!\\p{L})| (?:have|had) no(?!\\p{L})|n['’]t(?!\\p{L}))",
    "(?<!\\p{L})ich(?: [^ ,]+){0,5} (?:nicht(?! nur)|nie|kein\\p{L}{0,2})(?!\\p{L})",
    "(?<!\\p{L})(?:no (?:idea|experience|clue)|keine (?:Ahnung|Erfahrung))(?!\\p{L})",
    "\\S (?:no|nope|nein|not really|(?:eher|leider|noch|gar) nicht)$",
    "^\\S*(?:ไม่เคย(?:ใช้|ทำ|มี)?|ไม่ได้(?:ใช้|ทำ)|ไม่มี|ไม่เป็น)(?:ครับ|ค่ะ|คะ)?$",
  ].join("|"),
  "iu",
);
const OPENS_WITH_NO =
  /^(?:no|not(?! only)|never|none|nicht(?! nur)|noch (?:nie|nicht)|nie|kein\p{L}{0,2})(?![\p{L}-])|^(?:ยัง)?ไม่(?!เพียง)/iu;

/** What somebody would do some day, or could do once. */
const NOT_NOW = pattern("iu")`
  (?:would|['’]d) (?:like|love) to|(?<!\p{L})(?:want|hope|happy|willing|keen) to (?:learn|try|get|do)(?!\p{L})|
  (?<!\p{L})(?:ran out|expired|lapsed|abgelaufen)(?=[.!]?$| (?:in|last|since|seit|im)(?!\p{L}))|
  (?<!\p{L})(?:würde|möchte)(?!\p{L}).*(?:lernen|machen|aneignen|nachholen)|อยาก(?:เรียน|ทำ|ได้)|พร้อม(?:ที่จะ)?เรียน|
  กำลังเรียน|(?<!วัน|ที่|ของ|ยา|สินค้า)หมดอายุ(?:ไป)?(?:แล้ว|เมื่อ|$)`;

/** "I am learning it", "Lerne es gerade". Who names what they learn may have written a line. */
const LEARNS_IT =
  /^(?:(?:I|ich)(?: |['’]))?(?:a?m )?(?:(?:currently|just|still|now) )*(?:learning|studying)(?: (?:it|that|this)(?!\p{L})|[.!]?$)|^(?:ich )?lerne (?:es|das)(?!\p{L})/iu;

/** Behind what somebody does they say what they lack: "Sage every day, I have not used SAP". */
const LACK = new RegExp(
  `${anyWord(`(?:not|never|haven['’]t|hasn['’]t|didn['’]t|don['’]t)_(?:yet_|really_|actually_)?(?:used?|worked?_with|done?|had|have|tried?|touched|learn(?:ed|t)?|know)
    no_(?:\\p{L}+_)?experience (?:nie|nicht)_(?:selbst_|direkt_|wirklich_)?(?:benutzt|genutzt|verwendet|gearbeitet|gemacht|bedient|gelernt)
    keine?_(?:\\p{L}+_)?(?:erfahrung|kenntnisse|ahnung) kenne_ich_(?:noch_|leider_)?nicht`)}|ไม่(?:เคย|ได้)(?:ใช้|ทำ|เรียน|ลอง)|ไม่มีประสบการณ์`,
  "iu",
);

/** Whether an answer about one thing says that it is lacking. No line of a résumé does. */
export const tellsOfLack = (answer: string) => LACK.test(answer);

/** What never went wrong is no lack: "Never had an accident", "kein Arbeitsunfall". */
const NOTHING_WRONG = pattern("iu")`
  (?<!\p{L})(?:accidents?|incidents?|injur(?:y|ies)|complaints?|findings?|fail(?:ed|ures?)?|claims|missed|late|
  over (?:my |the |its )?budget|overrun|downtime|loss(?:es)?|sick days?|errors?|defects?|violations?|points|
  \p{L}*unf[aä]ll\p{L}*|beschwerden?|reklamation(?:en)?|beanstandung(?:en)?|fehlzeit(?:en)?|fehltage?|verspätet|
  zu spät|krank|überzogen|ausf[aä]lle?|fehler|verst(?:oß|öße)|mängel)(?!\p{L})|อุบัติเหตุ|ร้องเรียน|ขาดงาน|มาสาย|
  ผิดพลาด`;

/** "No critical violations in the last three inspections": how long something has gone well, or how often. */
const RECORD =
  /^(?:no|keine?[nrs]?) .*(?<!\p{L})(?:since|(?:the|my) (?:last|past)|(?:at|in) any|seit|(?:den|meinen) letzten|bei (?:keiner|jeder))(?!\p{L})/iu;

/** "No non-conformances on the supplier files last year": who has nothing to say is brief. */
const FEWEST_WORDS_OF_RECORD = 7;

/** "Word, not really spreadsheets" */
const NOT_REALLY = /,? (?:but |aber )?(?:not (?:really|so much|much)|nicht (?:so|wirklich|viel)) .*$/iu;
/** "Excel little bit", "etwas SAP", "tried Playwright at weekends": too little for a list of skills. */
export const HARDLY =
  /(?<!\p{L})(?:(?:a )?(?:little|bit)|basics?|barely|hardly|rarely|seldom|tried|played (?:around )?with|ausprobiert|etwas|(?:ein )?(?:wenig|bisschen)|kaum|selten|Grundkenntnisse)(?!\p{L})|นิดหน่อย|เล็กน้อย|พื้นฐาน|(?<!ทด)ลอง(?:ใช้|ทำ|เล่น)/iu;
/** "A bit of Word" */
const A_BIT =
  /(?<!\p{L})(?:a (?:little )?bit of|(?:only|just) (?:the )?basics?|ein (?:bisschen|wenig)|nur (?:die )?grundkenntnisse)(?!\p{L})|นิดหน่อย|เล็กน้อย/iu;
const MOST_WORDS_OF_A_BIT = 8;

const saysHardly = (text: string) =>
  !YES.test(text) && A_BIT.test(text) && wordsIn(text.replace(NOT_REALLY, "")).length <= MOST_WORDS_OF_A_BIT;

/** The whole of it is a "no", a wish, or nothing at all. */
export function saysNoMore(text: string): boolean {
  const [first = ""] = text.split(/[.,;!?](?: |$)| (?:but|aber) /);
  return (
    saysNothing(text) ||
    saysHardly(text) ||
    NO_AND_MORE.test(text) ||
    // Behind what somebody does they may say what they want next.
    sentencesIn(text).every((sentence) => NOT_NOW.test(sentence) || LEARNS_IT.test(sentence)) ||
    (!NOTHING_WRONG.test(text) &&
      (OWN_NO.test(first) ||
        (OPENS_WITH_NO.test(text) &&
          !/\d/.test(text) &&
          (tellsOfLack(text) || !(RECORD.test(text) || wordsIn(text).length >= FEWEST_WORDS_OF_RECORD)))))
  );
}

/** "No degree, but a diploma", "ไม่เคยใช้ SAP แต่ใช้ Express ทุกวัน" */
const TURNS = /,? (?:but|though|aber|dafür|sondern)(?!\p{L}),? | ?(?<!ตั้ง)แต่(?!ง|ละ|เดิม) ?/iu;
/** What somebody could or would do is no work of theirs either. */
const ONLY_WOULD =
  /^(?:(?:I|ich)(?: |['’]))?(?:would|will|could|can learn|willing|happy|keen|know (?:what|how)|d|ll|würde?|werde|könnte|lerne|gerne?|lass\p{L}*|bereit|interess\p{L}*)(?!\p{L})|^(?:ผม|ดิฉัน)?(?:อยาก|ยินดี|พร้อม|สนใจ|เรียนรู้)/iu;
/** Behind a "no" a course is none either, whatever it is about. */
const ONLY_LEARNS = pattern("iu")`
  ^(?:(?:I|ich)(?: |['’]))?(?:(?:a?m|have|ve|bin) )?(?:(?:currently|just|still|now|already|gerade) )*(?:learn(?:ing)?|
  studying|(?:taking|doing|started|booked|on|in) (?:an?|the|my) (?:\p{L}+ )?(?:course|class)|arbeite mich|
  (?:mache|besuche) .*kurs)(?!\p{L})|(?<!\p{L})(?:zu lernen|einzuarbeiten)[.!]?$|
  ^(?:ผม|ดิฉัน)?กำลัง(?:เรียน|ศึกษา|ฝึก|หัด)`;
/** "ja" is no second half, and Thai sets no blanks between words. */
const SAYS_SOMETHING = /\S \S|[\u0e00-\u0e7f]{8}/;

const lacks = (part: string) => !NOTHING_WRONG.test(part) && (saysNoMore(part) || tellsOfLack(part));

/** As far as a résumé may print it: what its owner lacks recommends nobody. "" where nothing is left. */
export function withoutLack(written: string): string {
  // Who types in a hurry sets no capitals.
  const sentences = jottedSentencesIn(written);
  // Behind a "no" they only say why.
  const isNo = sentences.length < 2 || saysNoMore(sentences[0] ?? "");
  return (isNo ? [written] : sentences).flatMap((text) => sentenceWithoutLack(text) || []).join(" ");
}

function sentenceWithoutLack(written: string): string {
  if (saysHardly(written)) return "";
  const line = written.replace(NOT_REALLY, "");
  const parts = line.split(TURNS);
  if (!parts.some(lacks)) return line;
  const tells = (part: string) =>
    !lacks(part) && !ONLY_WOULD.test(part) && !ONLY_LEARNS.test(part) && SAYS_SOMETHING.test(part);
  return capitalised(parts.find(tells) ?? "");
}

/** Nothing in it says what somebody has, or that they would get it. */
export const tellsOnlyOfLack = (line: string) =>
  !NOT_NOW.test(line) && clausesOf(line).every((clause) => withoutLack(clause.replace(/[,;]$/, "")) === "");

/** "Degree or equivalent experience" */
const ALSO_ACCEPTED =
  /(?<!\p{L})(?:equivalent|or similar|comparable|vergleichbar\p{L}*|gleichwertig\p{L}*|ähnlich\p{L}*)(?!\p{L})|เทียบเท่า/iu;

/** "No degree, but a diploma and twenty years": an answer to "degree or an equivalent combination", and no "no". */
export const hasInstead = (answer: string, asked: string): boolean =>
  ALSO_ACCEPTED.test(asked) && TURNS.test(answer) && withoutLack(answer) !== "";
