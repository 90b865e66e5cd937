// The few things that people say in every conversation.
import type { LanguageCode } from "../text/language";

/**
 * Every table of this type needs an entry for each language, so a language added to LanguageCode
 * fails to compile until all of them have its pattern.
 */
export type Patterns = Readonly<Record<LanguageCode, RegExp>>;

/**
 * Takes any number of courtesies off the front in one go. In English and German each must have a
 * blank behind it, so the last word of a sentence is never taken: "okay" alone stays. Thai writes
 * no blanks between words, so there they are matched back to back; the lookahead after "ขอ" keeps
 * the words for "thank you" and "sorry" whole.
 */
const POLITE: Patterns = {
  en: /^(?:(?:okay|ok|oh|wait|sorry|so|well|um+|uh+|er+|hey|hi|hello|odalie|please|right|actually|now|then|and|just|anyway|by the way|before (?:that|we go on|you save (?:it|that))|(?:one|another) (?:more )?(?:thing|question)|do you know|(?:can|could|would|will) you|(?:can|could|shall) (?:we|i)|i (?:want|would like|'d like) (?:you )?to|i'd like (?:you )?to|let's|let us) )+/,
  de: /^(?:(?:okay|ok|also|gut|äh+|ähm+|hey|hallo|odalie|bitte|jetzt|dann|und|mal|übrigens|eigentlich|noch (?:was|etwas|eine frage)|wissen sie|(?:kannst|könntest) du|(?:können|könnten) (?:sie|wir)|(?:kann|könnte) ich|ich (?:möchte|will|würde)|gerne?) )+/,
  th: /^(?:เอ่อ|ว่าแต่|โปรด|กรุณา|ช่วย|ขอ(?!บคุณ|โทษ)|อยาก|คุณ|ฉัน|ผม|โอดาลี|\s)+/,
};

/**
 * The same from the other end. The blank in front of each English or German word means that a
 * sentence made of one such word is left alone. The Thai particles have no such guard and can use
 * up the whole sentence, which plain makes good.
 */
const AFTERTHOUGHT: Patterns = {
  en: /(?: (?:please|now|for me|then|odalie|for today))+$/,
  de: /(?: (?:bitte|jetzt|für mich|dann|odalie|für heute))+$/,
  th: /(?:หน่อย|ด้วย|ค่ะ|คะ|ครับ|นะ|\s)+$/,
};

/** Lower case, without punctuation. */
export const lowered = (text: string) =>
  text
    .toLowerCase()
    .replaceAll("’", "'")
    .replace(/[^\p{L}\p{M}\p{N}'+#%.:-]+/gu, " ")
    .replace(/[.:-]+(?= |$)/g, "")
    .trim();

/** A sentence as the patterns read it: lower case, without punctuation and courtesies. */
export function plain(text: string, language: LanguageCode): string {
  // Kept apart from the shortened form because it is the answer when nothing else is left. Signs
  // inside a word survive lowered, so "C++" and "10:30" stay whole, while a full stop, colon or
  // hyphen at the end of a word goes.
  const words = lowered(text);
  // "Okay, can you skip the question, please?" is lowered to "okay can you skip the question
  // please", loses "okay can you " in front and " please" behind, and reaches the patterns as
  // "skip the question".
  const short = words.replace(POLITE[language], "").replace(AFTERTHOUGHT[language], "");
  // A Thai "ค่ะ" by itself is a particle and would vanish, yet it is a yes. Falling back to the
  // full words lets the pattern for yes see it.
  return short || words;
}

/**
 * The patterns expect what plain returns: lower case, no commas, courtesies gone. Most are tied to
 * both ends, so "yes that's right" is a yes and "yes but not there" is not. A sentence can fit
 * several signs: German "weiter" is under later and under resume, so the order in which a caller
 * asks decides. None has the g flag, because test would then remember its position from one
 * sentence to the next.
 */
const SIGNS = {
  yes: {
    en: /^(?:yes|yeah|yep|yup|mm-?hm+|uh-huh|you can save (?:it|that)|sure|correct|right|exactly|absolutely|perfect|okay|ok|fine|of course|go ahead|that's (?:right|fine|correct|it)|that is (?:right|fine|correct)|sounds (?:good|right)|that'll do|that's what i (?:said|meant)|save(?: (?:it|that))?|do (?:it|that))(?: (?:yes|please|save|it|that|that's|is|right|correct|fine|good|do|go|ahead|and|of|course|now|thanks|thank|you|sure|exactly))*$/,
    de: /^(?:ja|jo|mhm|jawohl|genau|richtig|stimmt|das stimmt|das passt|gern|gerne|sicher|klar|passt|okay|ok|in ordnung|sag ich doch|speicher[en]*)(?: (?:ja|bitte|das|es|so|ist|speichern|speichere|richtig|genau|stimmt|passt|gut|gern|gerne|danke|machen|sie|können|und))*$/,
    th: /^(?:ใช่|ถูกต้อง|ถูก|บันทึก|ได้|โอเค|ตกลง)(?:ใช่|ถูกต้อง|บันทึก|ได้|ค่ะ|คะ|ครับ|จ้า|จ้ะ|นะ|เลย|แล้ว|ไว้|ๆ|\s)*$|^(?:ค่ะ|ครับ)$/,
  },
  /** "No complaints since then" is none. */
  no: {
    en: /^(?:(?:no|nope|nah)(?= (?:no|i|it|it's|that|that's|this|we|they|he|she|you|there|the|my|our|not|actually|sorry|wait|thanks|thank|to|by|about|only|don't|\d+|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|\S+teen|(?:twen|thir|for|fif|six|seven|eigh|nine)ty|half)(?: |$)|$)|not (?:quite|right|really)|wrong|that's (?:wrong|not (?:right|it|what i (?:said|meant)))|don't|scrap (?:that|it)|forget (?:that|it))\b/,
    de: /^(?:nein|nee|nö|nicht ganz|falsch|stimmt nicht|das (?:stimmt|ist) (?:nicht|falsch)|vergessen sie das)(?= |$)/,
    th: /^(?:ไม่ใช่|ไม่ถูก|ผิด)|^ไม่(?:ค่ะ|คะ|ครับ|\s)*$/,
  },
  repeat: {
    en: /^(?:repeat(?: (?:that|it|the question))?|(?:say|ask|read|tell me)(?: (?:that|it|me))? (?:again|back)|pardon(?: me)?|sorry|which question (?:is this|was that)|what(?: did (?:you|i) (?:say|ask)(?: before)?| was (?:that|the question))?|once more|come again|read (?:it|that) (?:back|out|to me).{0,10}|where were we|what was the last thing(?: you (?:asked|said))?|i (?:did not|didn't) (?:hear|get|catch) (?:that|you|it))$/,
    de: /^(?:wiederhol\S*(?: sie)?(?: (?:das|es|die frage))?|noch ?mal|noch einmal|wie bitte|was|was haben sie gesagt|(?:lesen|lies)\S* (?:\S+ ){0,6}vor|wo waren wir(?: stehen ?geblieben)?|(?:was war|wie lautet) die frage|das habe ich nicht (?:gehört|verstanden))$/,
    th: /^(?:พูดอีกครั้ง|อีกครั้ง|ถามอีกครั้ง|ทวนคำถาม|อะไรนะ|ว่าไงนะ|(?:เมื่อกี้)?ถึงไหน)/,
  },
  skip: {
    en: /^(?:skip(?: (?:it|that|this|this one|the question|this question))?|(?:that|this|it) (?:does not|doesn't) (?:apply|fit)(?: to me)?|i (?:have|had) nothing (?:for|on) that|leave (?:it|that|this) out|not applicable|ignore (?:it|that|this)|i (?:don't|do not|won't) (?:want|wish|like)?(?: to)? ?(?:answer|say|tell you|talk about)(?: (?:it|that|this|this one|this question|that question))?|i'd rather not(?: (?:say|answer|talk about)(?: (?:it|that))?)?|(?:that's|that is|it's) (?:none of your business|private|personal)|none of your business|no comment)$/,
    de: /^(?:überspring\S*(?: sie)?(?: (?:das|es|die frage))?|(?:das )?(?:trifft|passt) (?:auf mich )?nicht(?: zu| auf mich)?|lass(?:en sie)? (?:das|es|sie) weg|dazu habe ich nichts|(?:das |dazu |darauf )?(?:möchte|will) ich (?:ihnen |dir )?(?:lieber )?(?:nicht|nichts) (?:sagen|beantworten|antworten)|das geht (?:sie|dich|niemanden) nichts an|das ist (?:privat|persönlich)|lieber nicht)$/,
    th: /^(?:ข้าม|ไม่เกี่ยวกับฉัน|ไม่มีข้อมูล|(?:ฉัน|ผม)?ไม่(?:อยาก|สะดวก|ขอ)ตอบ|เป็นเรื่องส่วนตัว|เรื่องส่วนตัว)/,
  },
  later: {
    en: /^(?:later|not now|pass|(?:ask (?:me )?|do (?:it|that) |come back (?:to (?:it|that) )?)?later|(?:(?:you can )?(?:do|ask(?: me)?|take|go to|move on to|what is|what's) )?(?:the )?next(?: (?:one|question))?|move on|i (?:really |honestly )?(?:don't|do not|can't|cannot) (?:know|remember|recall|say)(?: (?:that|it|yet|any more|anymore|exactly))*|i'm not sure|i have no (?:idea|clue)|no (?:idea|clue)|nothing (?:really|much|comes to mind)|(?:i'd |i would )?have to (?:check|look (?:it|that) up)|let me think about (?:it|that))$/,
    de: /^(?:später|nicht jetzt|(?:frag\S* (?:sie )?(?:mich )?)später(?: noch ?mal)?|(?:die )?nächste(?: frage)?|weiter|(?:(?:das |ich )?weiß (?:ich )?|weiß )(?:es |das )?(?:leider )?(?:nicht|noch nicht)(?: mehr| genau)*|(?:daran )?(?:erinnere ich mich|ich erinnere mich) nicht(?: mehr)?|(?:ich habe )?keine ahnung|da muss ich nach(?:sehen|schauen)|(?:das )?(?:kann ich )?nicht genau sagen|das kann ich nicht sagen)$/,
    th: /^(?:ทีหลัง|ไว้ก่อน|ยังไม่ใช่ตอนนี้|ข้อต่อไป|ถัดไป|(?:ไม่รู้|ไม่ทราบ|ไม่แน่ใจ)\S*$|จำไม่(?:ค่อย)?ได้|นึกไม่ออก)/,
  },
  goodbye: {
    en: /^(?:(?:thanks|thank you)(?: (?:very|so) much| a lot)? )?(?:(?:good ?)?bye(?:[ -]bye)?(?: for now)?|see you(?: later| soon)?|hang up|(?:end|stop) the call|that's (?:all|it|everything|enough)(?: for now)?|that (?:is|was) (?:all|everything)|i'm (?:done|finished)|we're (?:done|finished)|i (?:have|need|'ve got|got) to go|i'm (?:off|leaving|out of here)|(?:let's )?stop here|i can't (?:talk|speak)(?: right)?|have a (?:nice|good) (?:day|one))(?: now| thanks| thank you)*$/,
    de: /^(?:(?:danke|vielen dank) )?(?:tschüss|ciao|auf wieder(?:sehen|hören)|das war(?:'s| es| alles)(?: danke)?|ich bin fertig|ich muss (?:los|weg)|(?:so )?schluss(?: (?:jetzt|damit))?|hören wir auf|schönen (?:tag|abend)(?: noch)?|auflegen|(?:anruf |gespräch )?beenden)$/,
    th: /^(?:ขอบคุณ(?:มาก)?(?:ค่ะ|คะ|ครับ)?\s*)?(?:ลาก่อน|บาย|วางสาย|แค่นี้|พอแล้ว|จบการโทร)/,
  },
  resume: {
    en: /^(?:(?:ask|start|continue|go on|carry on|next)(?: with)?(?: me)?(?: (?:my|the|your))?(?: open)? ?questions?|(?:start|continue|go on|carry on)|i'm (?:back|ready)|do the ones (?:we|i) skipped|back to the questions?|what(?:'s| is) open)$/,
    de: /^(?:(?:stell\S*|weiter mit)(?: sie)?(?: mir)?(?: (?:meine|die|ihre))?(?: offenen?)? ?fragen?|weiter|(?:so )?(?:da )?(?:ich bin |bin ich )?(?:wieder da|wieder|zurück|bereit)|zurück zur frage|was ist offen)$/,
    th: /^(?:ถามต่อ|ถามคำถาม|เริ่ม|ต่อ|กลับมาแล้ว|พร้อม)/,
  },
  /** Back to the question before. */
  before: {
    en: /^(?:(?:can|could) we )?(?:go )?(?:back )?(?:to )?the (?:last|previous) question(?: again)?$|^i (?:want to|have to|need to|would like to)? ?(?:change|correct) my (?:last )?answer$|^change my (?:last )?answer$|^(?:try|do) (?:that|it|the last one) again$/,
    de: /^(?:(?:können|könnten) wir )?(?:noch ?mal )?(?:zurück )?zur (?:letzten|vorigen|vorherigen) frage(?: zurück)?$|^(?:meine )?(?:letzte )?antwort ändern$/,
    th: /^(?:กลับไป)?(?:ที่)?(?:คำถาม|ข้อ)(?:ที่แล้ว|ก่อนหน้า)/,
  },
  thanks: {
    en: /^(?:thanks|thank you|great|good|nice|cool|lovely|looks good|that looks good|got it|i see)(?: (?:very much|so much|a lot|thanks|thank you|great|good|job|odalie|you've been .{1,20}))*$/,
    de: /^(?:danke|vielen dank|super|gut|schön|prima|toll|sieht gut aus|alles klar)(?: (?:danke|sehr|schön|gut))*$/,
    th: /^(?:ขอบคุณ|เยี่ยม|ดีมาก|ดูดี)(?:มาก|ค่ะ|คะ|ครับ|\s)*$/,
  },
} satisfies Record<string, Patterns>;

/**
 * Follows the keys above, so a new sign can be asked for through means as soon as it has its
 * patterns.
 */
type Sign = keyof typeof SIGNS;

/** Whether a plain sentence is one of these and nothing more; a "no" may go on with the right answer. */
export const means = (sign: Sign, plainText: string, language: LanguageCode): boolean =>
  SIGNS[sign][language].test(plainText);

/** "Er" and "um" are German words. */
const FILLERS: Patterns = {
  en: /(?<![\p{L}\p{N}])(?:u+h+m*|u+m+|e+r+m*|h+m+)(?![\p{L}\p{N}])[,.]?\s*/giu,
  de: /(?<![\p{L}\p{N}])(?:u+h+m*|h+m+|ä+h+m*)(?![\p{L}\p{N}])[,.]?\s*/giu,
  th: /(?:เอ่อ|อืม)\s*/g,
};

/** How people take a run-up, and how they say that they have finished. */
const RUN_UPS: Patterns = {
  en: /^(?:(?:well|oh|okay|so|now|let me (?:think|see)|you know|i (?:already )?told you|(?:dunno|i don['’]t know|not sure)(?=,| (?:maybe|perhaps|about|around|probably)))[, ]+)+(?=\S)|[, ]+(?:and )?that['’]s (?:it|all)[.!]?$/gi,
  de: /^(?:(?:na ja|naja|tja|ach|also|wissen sie|hab\S* ich (?:doch |schon )*gesagt|(?:ich )?weiß (?:ich )?nicht(?=,| (?:vielleicht|so|etwa|ungefähr)))[, ]+)+(?=\S)|[, ]+(?:fertig|das war['’]?s)[.!]?$/gi,
  th: /^(?:ก็|บอกแล้วไง|ไม่รู้สิ)\s*(?=\S)/g,
};

/** What somebody said as it is written down: their words without the "um", as a sentence. */
export function tidied(said: string, language: LanguageCode): string {
  const text = said.replace(FILLERS[language], "").replace(/\s+/g, " ").trim().replace(RUN_UPS[language], "");
  // Without a letter or a digit nothing was really said: "Um…" leaves "…" and gives an empty
  // string, rather than a sentence made of punctuation.
  if (!/[\p{L}\p{N}]/u.test(text)) return "";
  // Cutting off the run-up can leave a small letter in front, as "well, we moved" does. Thai
  // letters have no capitals and pass through unchanged.
  const sentence = text.charAt(0).toUpperCase() + text.slice(1);
  // A sentence that ends in a Thai character counts as ended, since Thai uses no full stop. Others
  // get one unless they end in a mark already: "ten years" becomes "Ten years."
  return /[.!?…\u0E00-\u0E7F]$/.test(sentence) ? sentence : `${sentence}.`;
}
