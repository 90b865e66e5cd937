// Whom and where a translation names: people, schools, employers and places. Each language marks such a name in its own way,
// and one that its source lacks is made up.

import { isCity, isCountry } from "../../reading/words/places";
import { isThai } from "../../text/thai";
import { isSmallWord, lettersOf, wordsIn } from "../../text/words";

const NAME = "\\p{Lu}[\\p{L}\\p{M}'’-]+";
const PERSON = new RegExp(`(?<!\\p{L})(?:Mr|Mrs|Ms|Miss|Dr|Prof|Sr|Herrn?|Frau)\\.? (${NAME}(?: ${NAME})?)`, "gu");
const PLACE = new RegExp(`(?<!\\p{L})(?:in|from|near|to|aus|nach|bei) (${NAME}(?: ${NAME})?)`, "gu");
/** A Thai name stands behind what it names, without a capital. */
const THAI_HEAD = /^(?:มหาวิทยาลัย|วิทยาลัย|สถาบัน|โรงเรียน|โรงพยาบาล|บริษัท|เมือง|จังหวัด|นาย|นาง|นางสาว)$/;
/** "A private school", "every hospital": no name. */
const THAI_KIND =
  /^(?:ประถม|มัธยม|อนุบาล|เอกชน|รัฐ|นานาชาติ|อาชีว|เทคนิค|ขนาด|ทุก|หลาย|ต่าง|แห่ง|ละ|เดียว|เดิม|นี้|ราย|และ|จน|ตั้งแต่|ระหว่าง|ตาม|ตลอด|อย่าง|ซึ่ง|ทั้ง|ใหญ่|เล็ก|ใหม่)/;

function thaiNamesIn(text: string): string[] {
  const words = wordsIn(text);
  return words.flatMap((word, at) => {
    const name = words[at + 1] ?? "";
    const isNamed = THAI_HEAD.test(word) && /^[\u0e00-\u0e7f]{3,}$/.test(name);
    return isNamed && !isSmallWord(name) && !THAI_KIND.test(name) ? name : [];
  });
}

const named = (pattern: RegExp, text: string) => [...text.matchAll(pattern)].map(([all, name = all]) => name);
const isPlace = (name: string) => isCity(name) || isCountry(name);

/** What may hold a name that another script spells anew. */
const MAY_NAME = /\S \p{Lu}\p{L}|เมือง|จังหวัด|จ\.|อำเภอ|ประเทศ|คุณ|นาย|นาง|พี่|โรงเรียน|มหาวิทยาลัย/u;

/** The names in a translation that its sources lack. A place is written otherwise, where they name one. */
export function namesBeyond(text: string, sources: readonly string[]): string[] {
  const source = sources.join("\n");
  if (isThai(source) !== isThai(text) && MAY_NAME.test(source)) return [];
  const letters = lettersOf(source);
  const hasPlace = (source.match(new RegExp(NAME, "gu")) ?? []).some(isPlace);
  return [...named(PERSON, text), ...(hasPlace ? [] : named(PLACE, text).filter(isPlace)), ...thaiNamesIn(text)].filter(
    (name) => !letters.includes(lettersOf(name)),
  );
}
