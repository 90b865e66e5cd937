// Numbers as people say them in English, German and Thai: speech recognition writes most of them as words.

export interface SpokenNumber {
  /** As it was said. */
  text: string;
  /**
   * Where the text starts in the searched string; replaced relies on index plus text.length being
   * its end there.
   */
  index: number;
  value: number;
}

const ranked = (words: string, values: readonly number[]) =>
  words.split(" ").map((word, at): [string, number] => [word, values[at] ?? 0]);
/**
 * Both ends count: upTo(20, 90, 10) makes (90 - 20) / 10 + 1 = 8 values.
 */
const upTo = (first: number, last: number, step = 1) =>
  Array.from({ length: (last - first) / step + 1 }, (_, at) => first + at * step);

/**
 * Keys are lower case because numbersIn lowers a word before looking it up. Words and values are
 * paired by position, so their order must agree.
 */
const VALUES = new Map([
  ...ranked("one two three four five six seven eight nine ten eleven twelve", upTo(1, 12)),
  ...ranked("thirteen fourteen fifteen sixteen seventeen eighteen nineteen", upTo(13, 19)),
  ...ranked("twenty thirty forty fifty sixty seventy eighty ninety", upTo(20, 90, 10)),
  ...ranked("eins zwei drei vier fünf sechs sieben acht neun zehn elf zwölf", upTo(1, 12)),
  ...ranked("dreizehn vierzehn fünfzehn sechzehn siebzehn achtzehn neunzehn", upTo(13, 19)),
  ...ranked("zwanzig dreißig vierzig fünfzig sechzig siebzig achtzig neunzig", upTo(20, 90, 10)),
  ...ranked("หนึ่ง สอง สาม สี่ ห้า หก เจ็ด แปด เก้า เอ็ด ยี่ ศูนย์", [...upTo(1, 9), 1, 2, 0]),
  ...ranked("zwo dreissig", [2, 30]),
]);
/**
 * Thai ten is a factor, not a value: ยี่สิบเอ็ด goes 2, then 2 * 10 = 20, then 20 + 1 = 21.
 */
const TIMES = new Map([
  ...ranked("hundred thousand million hundert tausend million millionen", [100, 1_000, 1e6, 100, 1_000, 1e6, 1e6]),
  ...ranked("สิบ ร้อย พัน หมื่น แสน ล้าน", [10, 100, 1_000, 10_000, 100_000, 1e6]),
]);

/** "Zweiundzwanzig", "neunhundert": German writes a number in one piece. */
function inOnePiece(word: string): number | undefined {
  // Thousand is split off before hundred: "zweitausenddreihundert" is 2 * 1000 + 300 = 2300, while
  // hundred first would make it 2003 * 100.
  for (const [name, factor] of [
    ["tausend", 1_000],
    ["hundert", 100],
  ] as const) {
    const at = word.indexOf(name);
    if (at < 0) continue;
    const before = at ? inOnePiece(word.slice(0, at)) : 1;
    // Drops the "und" of "hundertundeins"; a bare "und" at the end stays, has no value and so
    // makes the whole word no number.
    const rest = word.slice(at + name.length).replace(/^und(?=.)/, "");
    const behind = rest ? inOnePiece(rest) : 0;
    return before === undefined || behind === undefined ? undefined : before * factor + behind;
  }
  const [, ones = "", tens = ""] = /^(.+?)und(.+zig|dreißig|dreissig)$/.exec(word) ?? [];
  const [one, ten] = [namedValue(ones), namedValue(tens)];
  return one && ten ? one + ten : namedValue(word);
}
/**
 * "einundzwanzig" and "einhundert" contain "ein", while the map knows only "eins".
 */
const namedValue = (word: string) => (word === "ein" ? 1 : VALUES.get(word));

/**
 * Marks belong to a word as letters do, or Thai vowel and tone signs would cut it apart.
 */
const WORD = /\d+(?:[.,'’]\d+)*|[\p{L}\p{M}]+/gu;
const thai = new Intl.Segmenter("th", { granularity: "word" });
/**
 * In a longer unbroken Thai run, what lies beyond this many characters yields no pieces, so
 * numbers there stay as written.
 */
const LONGEST_RUN = 400;
/** Thai numbers that the segmenter leaves together: "สิบห้า". */
const THAI_PARTS = new RegExp([...VALUES.keys(), ...TIMES.keys()].filter((word) => word > "ก").join("|"), "g");

/** Several of them in a row are a number, whatever the segmenter makes of what follows: "สามสิบออเดอร์". */
const THAI_RUN = new RegExp(`(?:${THAI_PARTS.source}){2,}`, "g");

const COUNTED = /(?:คน|ปี|วัน|เดือน|ครั้ง|บาท)$/;

interface Piece {
  text: string;
  index: number;
}

function piecesOf(text: string): Piece[] {
  return [...text.matchAll(WORD)].flatMap(({ 0: run, index }) => {
    if (run < "ก" || run > "๛") return { text: run, index };
    const ends = [...run.slice(0, LONGEST_RUN).matchAll(THAI_RUN)].flatMap((one) => [
      one.index,
      one.index + one[0].length,
    ]);
    // Number runs are cut out before segmenting, so that their end cannot fuse with the next word.
    // "สิบห้าคน" has the ends 0 and 6 and gives an empty stretch, "สิบห้า" and "คน"; the empty one
    // yields no segment.
    const stretches = [0, ...ends].map((from, nth) => ({ from, stretch: run.slice(from, ends[nth] ?? LONGEST_RUN) }));
    const segments = stretches.flatMap(({ from, stretch }) =>
      Array.from(thai.segment(stretch), ({ segment, index: at }) => ({ segment, at: from + at })),
    );
    return segments.flatMap(({ segment, at }) => {
      // "Six people" may come as one word.
      const said = segment.replace(COUNTED, "");
      const parts = [...said.matchAll(THAI_PARTS)];
      // Number words must fill the segment: "สาม" covers 3 of the 6 characters of "สามารถ", which
      // therefore stays one ordinary word.
      const isNumber = parts.reduce((length, [part]) => length + part.length, 0) === said.length;
      const rest = {
        text: segment.slice(isNumber ? said.length : 0),
        index: index + at + (isNumber ? said.length : 0),
      };
      return [
        ...(isNumber ? parts.map((part) => ({ text: part[0], index: index + at + part.index })) : []),
        ...(rest.text ? [rest] : []),
      ];
    });
  });
}

/** "The first one", "that one": no number. */
const POINTS_AT =
  /(?:^|\s)(?:the|that|this|which|no|any|some|every|first|second|third|last|next|other|another|right|wrong|new|old) $/i;

/**
 * A mark before exactly three digits groups thousands, and a comma left over is a decimal one:
 * "1.200,50" becomes 1200.5, "4,5" becomes 4.5.
 */
const amountOf = (digits: string) => Number(digits.replace(/[.,'’](?=\d{3}(?!\d))/g, "").replace(",", "."));

/** A number that is being said, with the "hundred" and "thousand" in it. */
interface Begun extends SpokenNumber {
  factors: number[];
}

/** "Twenty" takes a "two" and no "twelve"; "nineteen eighty" is a year. Undefined when another number begins. */
function joined({ value, factors }: Begun, next: number): number | undefined {
  // The next number must fit into the trailing zeros: 20 takes 2 but not 12. A plain "ten" takes
  // nothing, while Thai ten has a factor and takes 5 to make 15.
  const place = 10 ** String(next).length;
  const hasRoom = value % place === 0 && (value >= 20 || factors.length > 0);
  if (hasRoom) return value + next;
  // 19 and 80 make 1980, whose last zero then takes the 5 of 1985.
  return [18, 19, 20].includes(value) && next >= 10 && next < 100 ? value * 100 + next : undefined;
}

/** "Thousand" counts all that was said since a larger one. */
function multiplied({ value, factors }: Begun, factor: number): number {
  // "One million two hundred thousand" stands at 1000200 when "thousand" comes. The larger factor
  // is 1000000, so 200 is counted and becomes 200000, which gives 1200000. With no larger factor
  // the whole value is counted.
  const larger = Math.min(...factors.filter((one) => one > factor), Number.MAX_SAFE_INTEGER);
  const counted = value % larger;
  return value - counted + (counted || 1) * factor;
}

/** Thai sets a blank only between two numbers. */
const beside = (word: string) => (word >= "ก" && word <= "๛" ? /^$/ : /^[\s-]*(?:and\s)?$/);

/**
 * Walks the pieces once and lets the open number grow as long as the next word is close and fits.
 * The open number is the same object as the last one found, so changing it changes the result.
 */
export function numbersIn(text: string): SpokenNumber[] {
  const found: Begun[] = [];
  let open: Begun | undefined;
  for (const { text: written, index } of piecesOf(text)) {
    const word = written.toLowerCase();
    const isDigits = /^\d/.test(word);
    const factor = TIMES.get(word);
    const isPronoun = word === "one" && POINTS_AT.test(text.slice(0, index));
    const value = isDigits ? amountOf(word) : factor || isPronoun ? undefined : inOnePiece(word);
    const isClose = open && beside(word).test(text.slice(open.index + open.text.length, index));
    const before = isClose ? open : undefined;
    const whole =
      factor !== undefined
        ? before && multiplied(before, factor)
        : value !== undefined && before && !isDigits
          ? joined(before, value)
          : undefined;
    if (before && whole !== undefined) {
      before.value = whole;
      // Cut anew from the source, so that blanks and "and" between the words are part of the
      // number and get replaced with it.
      before.text = text.slice(before.index, index + written.length);
      if (factor) before.factors.push(factor);
    } else if (value !== undefined || factor !== undefined) {
      open = { text: written, index, value: value ?? factor ?? 0, factors: factor ? [factor] : [] };
      found.push(open);
    } else if (word !== "and") open = undefined;
  }
  return found.map(({ text: said, index, value }) => ({ text: said, index, value }));
}

/**
 * Needs the numbers in text order and without overlap, as numbersIn finds them; all between and
 * after them is copied unchanged.
 */
function replaced(text: string, by: (number: SpokenNumber) => string): string {
  let [end, changed] = [0, ""];
  for (const number of numbersIn(text)) {
    changed += text.slice(end, number.index) + by(number);
    end = number.index + number.text.length;
  }
  return changed + text.slice(end);
}

/** The same text with every number in digits. */
export const withDigits = (text: string) =>
  replaced(text, ({ text: said, value }) => (/^\d/.test(said) ? said : `${value}`));

/**
 * A blank and not nothing, or the words on both sides could run together.
 */
export const withoutNumbers = (text: string) => replaced(text, () => " ");
