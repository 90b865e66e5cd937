// "Add that I trained the new starters": the person's own words go behind the line, in the form that it has.
import { sharedStems, stemsOf } from "../text/words";
import { asVerbPhrase, openingForm } from "./english/verb-phrase";
import { VERB } from "./thai";

const ENGLISH = /^(?:add|mention|include|put)(?: in)?(?: that)? i (?:also )?(\w+ .+?)(?: too| as well)?$/i;
const GERMAN =
  /^.*(?:schreib\p{L}*|rein|dazu|fehlt|noch|erwähn\p{L}*|ergänz\p{L}*),? dass ich (?:auch |noch |da )*(.+ \p{Ll}+(?:t|en)) hab(?:e)?$/iu;
const THAI = new RegExp(`^(?:อยาก)?(?:ให้)?(?:ใส่|เพิ่ม)(?:ว่า|เรื่อง)? ?(${VERB}.+)$`);
const PARTICIPLE = /(?<!\p{L})(?:\p{Ll}*ge\p{Ll}+(?:t|en)|(?:be|ver|er)\p{Ll}+(?:t|en)|\p{Ll}+iert)$/u;
/** "Blumen verkauft" */
export const endsWithDeed = (text: string) => PARTICIPLE.test(text);

/** Null where the two do not go together, or speak of the same work: who helped with it would come to have done it. */
export function withTold(wish: string, text: string): string | null {
  const added = addedTo(text, wish);
  return added && sharedStems(stemsOf(added.told), stemsOf(text)) === 0 ? added.line : null;
}

function addedTo(text: string, wish: string): { line: string; told: string } | null {
  const stop = text.endsWith(".") ? "." : "";
  const line = stop ? text.slice(0, -1) : text;
  const thai = THAI.exec(wish)?.[1];
  if (thai) return { line: `${line} และ${thai}`, told: thai };
  const deed = GERMAN.exec(wish)?.[1];
  if (deed) return endsWithDeed(line) && endsWithDeed(deed) ? { line: `${line} und ${deed}${stop}`, told: deed } : null;
  const told = ENGLISH.exec(wish)?.[1];
  const isTold = told && openingForm(told) === "past" && openingForm(line) === "past";
  const phrase = isTold ? asVerbPhrase(told) : null;
  return phrase ? { line: `${line} and ${phrase}${stop}`, told: phrase } : null;
}
