// Which of several texts somebody speaks of, by the words that they share.
import { isThai } from "../text/thai";
import { stemsOf } from "../text/words";

/** By these people speak of an answer or a line, or order it to go, whatever it says. */
const OF_ANY = stemsOf(
  `about bit part thing say said tell told save saved answer line sentence again please wieder bitte hab sache teil satz antwort gesagt gespeichert
   take taken leave get cut off out delete remove erase scrap bin forget lose rid nimm nehmen raus heraus weg damit rausnehmen
   herausnehmen wegnehmen rausmachen lösch löschen streich streichen entfernen vergiss ลบ ออก เอา ตัด ลบออก เอาออก ตัดออก
   เรื่อง อัน ที่ บอก ว่า เป็น คำตอบ บันทึก ไว้ เลย ค่ะ คะ ครับ`,
);
const LEAST_TELLING = 3;
const LEAST_ALIKE = 4;
/** "Planning" and "plan", "Mittagessen" and "Essen". */
const isPartOf = (part: string, whole: string) =>
  part.length >= LEAST_ALIKE && (whole.startsWith(part) || whole.endsWith(part));
export const isAkin = (one: string, other: string) => one === other || isPartOf(one, other) || isPartOf(other, one);

/** The words by which they name something. */
export const tellingIn = (said: string): string[] =>
  [...stemsOf(said)].filter((stem) => stem.length >= LEAST_TELLING && !OF_ANY.has(stem));

/** Those that share some of the words, the most first. What many say tells little. */
export function thoseNamed<One>(said: string, all: readonly One[], textOf: (one: One) => string) {
  const own = all.map((one) => ({ text: textOf(one), stems: [...stemsOf(textOf(one))] }));
  // Where a Thai word ends is found by what stands around it, and comes out otherwise in another sentence.
  const holders = tellingIn(said).map((stem) =>
    own.map(({ text, stems }) => (isThai(stem) ? text.includes(stem) : stems.some((other) => isAkin(stem, other)))),
  );
  return all
    .map((one, at) => ({
      one,
      shared: holders.reduce((sum, holds) => sum + (holds[at] ? 1 / holds.filter(Boolean).length : 0), 0),
    }))
    .filter(({ shared }) => shared)
    .sort((a, b) => b.shared - a.shared);
}
