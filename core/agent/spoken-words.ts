// What a person said of what a recogniser wrote down. From silence and noise it makes the texts that it has learned under films.

/** "[BLANK_AUDIO]", "(soft music)", "*coughs*", "♪ la la ♪": nobody speaks so. */
const NOTES = /\[[^\]]*\]|\([^)]*\)|\*[^*]*\*|♪[^♪]*♪?|<\|?[^>]*>/g;

/** Each as a whole sentence; "Thank you for watching the children" is one of a person. */
const INVENTED = [
  "thanks?(?: you)?(?: (?:so|very) much)?(?: all| everyone)? for (?:watching|listening|viewing)(?: (?:this|my|the) video)?",
  "(?:please )?(?:(?:don't forget to )?like,?(?: and)? )?subscribe(?: to (?:my|our|the) channel)?",
  "(?:i'll )?see you (?:in the next (?:video|one|episode)|next time)",
  "(?:sub(?:titles|s)|captions?|transcri(?:bed|ption|pts?)|translat(?:ed|ion)) (?:by|provided by) .+",
  "untertitel(?:ung)?(?: im auftrag| der| von| des|:).+|untertitel",
  "(?:vielen dank|danke) (?:für's|fürs|für das|für ihr|für eure?) (?:zuschauen|zuhören|zusehen|aufmerksamkeit|interesse)",
  "(?:copyright|©) .+|www\\..+|\\S+\\.(?:com|org|de|net)",
  "ขอบคุณ(?:ที่|สำหรับการ)?(?:รับชม|ติดตาม|รับฟัง)(?:ค่ะ|ครับ)?|โปรดติดตามตอนต่อไป(?:ค่ะ|ครับ)?|(?:กด)?ติดตาม(?:ช่อง)?.*กดไลค์.*|คำบรรยายโดย.+",
  "you",
].join("|");
const INVENTED_SENTENCE = new RegExp(`^(?:${INVENTED})$`, "iu");

/** "" when there are no words of a person in it. */
export function spokenWords(recognised: string): string {
  const told = recognised.replace(NOTES, " ").replaceAll("’", "'");
  const sentences = told.match(/[^.!?…]+(?:\.(?=\S)[^.!?…]+)*[.!?…]*/g) ?? [];
  const own = sentences.filter((sentence) => !INVENTED_SENTENCE.test(sentence.replace(/[\s.!?…,]+$/, "").trim()));
  const text = own.join("").replace(/\s+/g, " ").trim();
  return /[\p{L}\p{N}]/u.test(text) ? text : "";
}
