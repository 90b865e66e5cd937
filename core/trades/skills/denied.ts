// "No forklift licence", "Staplerschein: nein": who names a thing to say that they lack it has not got it.
import { isThai } from "../../text/thai";

const ITEM = /[^,;|•·()\n]+/g;
const OPENS = /^[\s*–-]*(?:no|not yet an?|without|kein(?:e|en|er)?|noch kein(?:e|en)?|ohne)\s/iu;
const CLOSES = /[\s:=–-](?:no|none|not yet|nein|nicht vorhanden|noch nicht|ไม่มี|ยังไม่มี)\s*\.?$/iu;
const DENIED_IN_THAI = /(?:ยัง)?ไม่(?:มี|ได้)[^\s,;|•·()]+/gu;
/** "Would like to teach" is what they have not done yet. */
const WISHES =
  /^(?:(?:I )?would like|looking for|seeking|(?:ich )?(?:suche|möchte|wünsche)|อยาก|ต้องการ|สนใจ)(?![\p{Script=Latin}])/iu;
/** A longer one tells of work: "without closing the shop, moved the tills". */
const MOST_WORDS = 5;

export const isDenied = (item: string): boolean =>
  (OPENS.test(item) || CLOSES.test(item)) && item.trim().split(/\s+/).length <= MOST_WORDS;

/** For what a person lists. A posting wishes for what it asks. */
export const isWish = (item: string): boolean => WISHES.test(item.trim());

export function withoutDenied(text: string): string {
  const told = text.replace(ITEM, (item) => (isDenied(item) ? " " : item));
  return isThai(told) ? told.replace(DENIED_IN_THAI, " ") : told;
}
