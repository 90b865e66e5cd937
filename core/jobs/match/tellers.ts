// Whether the lines of a résumé tell of a demand in other words.
import { ONLY_STUDIED } from "../../text/only-studied";
import { remembering } from "../../text/remembering";
import { stemsOf } from "../../text/words";

/** So long a word is known again inside a German compound. */
const PART_OF_COMPOUND = 7;

/** Any job and any résumé has them. */
const EVERYDAY = stemsOf(
  `work working team teams year years experience new all more than other others including using use used across within
  day days daily week month months every each one two three four five good strong company per cent help keep make take run
  people them they their up out about after before time first own well can will
  arbeit jahr jahre jahren mehrere mind mindestens erfahrung neue neuen neuer alle aller gute nach über um pro bis unserer unsere unseren
  zwei drei vier prozent rund sich งาน ผู้ ปี คน ทีม ทำ ทำงาน ประสบการณ์ ตาม ทุก ด้าน อย่าง วัน เดือน ราย ละ ใหม่ ร่วม ต่อ กว่า`,
);

export const tellingWordsOf = remembering((text): readonly string[] => {
  const stems = [...stemsOf(text)].filter((stem) => !EVERYDAY.has(stem) && !/^\d/.test(stem));
  // "Handle" and "handling" come down to "handle" and "handl".
  return [...new Set(stems.map((stem) => stem.replace(/e$/, "")))];
});

const isPartOf = (part: string, word: string) => part.length >= PART_OF_COMPOUND && word.includes(part);

export const sharedWords = (asked: readonly string[], told: readonly string[]) =>
  asked.filter((word) => told.some((own) => own === word || isPartOf(own, word) || isPartOf(word, own)));

const SHARE_OF_DEMAND = 0.6;
const FEWEST_SHARED = 2;

/** "Winterdienst inkl. Pikettdienst" is told by "Winterdienst". */
const INCLUDED = /,? (?:inkl\.|einschlie(?:ß|ss)lich|including|incl\.) .*$/iu;
/** "Level 2" is not "Level 3". */
const levelIn = (text: string) => Number(/(?:level|stufe|ระดับ)\s?(\d)/i.exec(text)?.[1] ?? 0);

/** Whether a line tells most of what a demand is about, in whichever words: "Check-in of 60 guests" and "check guests in". */
export function tellerOf(lines: readonly string[]): (demand: string) => boolean {
  const own = lines.map((line) => ({ words: tellingWordsOf(line), level: levelIn(line) }));
  return (text) => {
    const [words, level] = [tellingWordsOf(text.replace(INCLUDED, "")), levelIn(text)];
    const least = Math.min(words.length, Math.max(FEWEST_SHARED, Math.ceil(SHARE_OF_DEMAND * words.length)));
    return (
      words.length > 0 && own.some((line) => line.level >= level && sharedWords(words, line.words).length >= least)
    );
  };
}

const WISH = /^(?:อยาก|หวัง|ต้องการ|I(?: would|['’]d) (?:like|love)|I want|I hope|ich (?:möchte|würde)|würde gern)/i;
export const WEAK =
  /(?<!\p{L})(?:basics?|beginner|(?:a )?little|Grundkenn\p{L}+|Grundlagen|Anfänger|etwas|wenig)(?!\p{L})|พื้นฐาน|พอใช้|เล็กน้อย|นิดหน่อย/iu;

/** A résumé without what its owner only wishes for or hardly knows: neither proves anything. */
export const provingText = (text: string): string =>
  text
    .split("\n")
    .map((line) =>
      line
        .split(/(?<=[,;.]) |(?<=[\u0e00-\u0e7f]) (?=[\u0e00-\u0e7f])/)
        .filter((piece) => !(WISH.test(piece) || WEAK.test(piece) || ONLY_STUDIED.test(piece)))
        .join(" "),
    )
    .join("\n");
