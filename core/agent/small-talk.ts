// Sentences that tell nothing of somebody's work: all their words are about the talk itself.
import type { LanguageCode } from "../text/language";
import { wordsIn } from "../text/words";
import { figuresIn } from "./figures";
import type { Patterns } from "./understanding";

/**
 * A word in any of these sets lets a sentence pass as mere talk, so a word that could be an answer
 * by itself has to stay out of all three.
 */
interface Vocabulary {
  agreeing: ReadonlySet<string>;
  refusing: ReadonlySet<string>;
  /** Say neither by themselves: "you can", "put it down", "dear". */
  others: ReadonlySet<string>;
}

/**
 * The lists go through the same splitter as the sentences, so both sides are cut into words alike.
 */
const set = (words: string): ReadonlySet<string> => new Set(wordsIn(words));

/**
 * Only the list of the given language counts: "ja" is a yes in German and an unknown word in
 * English.
 */
const VOCABULARY: Readonly<Record<LanguageCode, Vocabulary>> = {
  en: {
    agreeing: set(`yes yeah yep yup aye sure right correct exactly absolutely definitely perfect okay ok fine good great
      lovely alright agreed true guess suppose`),
    refusing: set("no nope nah not don won doesn isn wasn never wrong nothing rather"),
    others:
      set(`i you he it that this s m ll re ve d t is are was be will would can could do does a the to for of about with
      as at on in me my your us our them so well oh um uh hm hmm and but or then now just please thanks thank very much really
      quite bit little go ahead get come say tell think know mean see look looks sound sounds seem seems like way kind sort
      something anything whatever everything save write put keep take down let next question questions answer answers already
      again there here up too yet still maybe perhaps honestly actually basically need want mind matter matters care if whether
      dear love idea what how why even nice better best finish hurry alone leave`),
  },
  de: {
    agreeing:
      set(`ja jo jawohl mhm genau richtig stimmt gut gern gerne passt klar sicher okay ok einverstanden prima super
      schön perfekt natürlich freilich hinkommt hin reicht`),
    refusing: set("nein nee nö nicht nichts falsch ungern"),
    others:
      set(`ich sie du es das dies der die den dem ein eine einen mir mich ihnen mein meine mal schon doch denn halt eben
      so also na ach oh hm und oder aber dann jetzt bitte danke vielen dank sehr ganz auch noch nur hier da dazu ist sind war
      wäre hat haben habe hab kann können könnten kannst darf soll sollen muss müssen will wollen möchte würde werden wird
      machen mach macht tun speichern speicher speichere schreiben schreib schreibe aufschreiben notieren nehmen nimm lassen
      lass sagen sag sagt meinen meint glaube denke weiß wissen frage fragen antwort antworten weiter nächste nächsten irgendwas
      irgendwie etwas was egal alles kommt wie wenn vielleicht wohl eigentlich bestimmt gleich wieder sein wichtig fertig fangen
      anfangen an irgendwann zu auf mit ahnung`),
  },
  th: {
    agreeing: set("ใช่ ใช่ๆ ถูก ถูกต้อง ได้ ก็ได้ ดี โอเค ตกลง นั้น งั้น พอ เออใช่"),
    refusing: set("ไม่ ไม่มี ผิด"),
    others: set(`บันทึก เลย แล้ว ค่ะ คะ ครับ นะ ก็ ๆ มั้ง ไว้ อะไร อะไรก็ได้ เขียน แต่ คุณ ฉัน ผม ประมาณ นี้ น่า จะ น่าจะ ด้วย เห รอ เหรอ
      สําคัญ หน่อย ช่วย ขอบคุณ มาก คิด ว่า ถาม ตอบ ต่อ ต่อไป ข้อ อืม เอ่อ เออ ตาม คง จ้า จ้ะ สิ`),
  },
};

/** A whole answer to "How many of you were there?" */
const ALONE = /^(?:just|only|nur) (?:me|ich)$/;

/** What such a sentence says: yes, no or neither. Undefined when it tells anything else, which may be an answer. */
export function smallTalk(text: string, language: LanguageCode): "yes" | "no" | "neither" | undefined {
  const { agreeing, refusing, others } = VOCABULARY[language];
  const words = wordsIn(text);
  // Has to come before the lists are asked: "just" and "me" both stand in the others, so "just me"
  // would come out as "neither" and the answer would be lost.
  if (ALONE.test(words.join(" "))) return undefined;
  // One unknown word is enough to make it a possible answer, as in "yes, seven". The length is
  // tested too because every() holds for an empty list, which would turn silence into "neither".
  if (!words.length || !words.every((word) => agreeing.has(word) || refusing.has(word) || others.has(word)))
    return undefined;
  // A refusing word outweighs the agreeing ones, so "yes, that is not right" is a no.
  if (words.some((word) => refusing.has(word))) return "no";
  // "Okay, next question" is a yes by its first word; "next question please" has only words of the
  // others and is neither.
  return words.some((word) => agreeing.has(word)) ? "yes" : "neither";
}

/**
 * The lookahead keeps "yes" from matching in "yesterday" and "ja" in "Jahr". Commas and spaces
 * after the yes are taken along, so that what remains starts with a word, as the patterns anchored
 * at the start below need it.
 */
const YES_FIRST: Patterns = {
  en: /^(?:yes|yeah|yep|yup|right|exactly|correct)(?!\p{L})[\s,.!]*/iu,
  de: /^(?:ja|genau|stimmt|richtig)(?!\p{L})[\s,.!]*/iu,
  th: /^(?:ใช่|ถูก)(?:แล้ว|ๆ)?\s*/,
};
/** They go on with more of the answer. */
const GOES_ON: Patterns = {
  en: /^(?:we|i|it|they|he|she)(?!\p{L})|(?<!\p{L})(?:and|but|also|too|plus|except|not|no)(?!\p{L})/iu,
  de: /^(?:wir|ich|es|die|der|er)(?!\p{L})|(?<!\p{L})(?:und|aber|auch|außer|nur|nicht|nein)(?!\p{L})/iu,
  th: /และ|แต่|ด้วย|ไม่/,
};
/**
 * Counted without the opening yes.
 */
const FEW_WORDS = 4;

/** "Yes, for heaven's sake": a yes, and nothing that belongs to an answer. */
export function agreesFirst(text: string, language: LanguageCode): boolean {
  // Stays equal to the text when no yes opens it, which is how the last line tells that there was
  // none.
  const rest = text.replace(YES_FIRST[language], "");
  const isShort = wordsIn(rest).length <= FEW_WORDS && !figuresIn(rest).length;
  // "Yes, and the racks" is short and has no figure, but its "and" marks more of an answer. A bare
  // "yes" leaves nothing behind and passes.
  return rest !== text && isShort && !GOES_ON[language].test(rest);
}
