const THAI = /\p{Script=Thai}/u;

/** There is Thai in it. */
export const isThai = (text: string) => THAI.test(text);

/** "บจก.", "รพ.": nobody would see where such a name begins. */
const ABBREVIATED = /^[\u0e00-\u0e7f]{1,4}\./;

/** Thai sets a space only beside Latin letters, digits and abbreviations. */
export const thaiJoin = (...pieces: string[]) =>
  pieces.reduce((text, piece) => {
    const isClose =
      !text ||
      !piece ||
      /\s$/.test(text) ||
      (isThai(text.slice(-1)) && isThai(piece.charAt(0)) && !ABBREVIATED.test(piece));
    return text + (isClose ? "" : " ") + piece;
  }, "");

/** "5 เจ้า" are five firms, and "บังคับ" is what one must. */
const POLITE_ENDING = /(?:นะ|น่ะ)?(?:ครับผม|ครับ|(?<!บัง)คับ|ค่ะ|คะ|(?<=แล้ว|เลย|นะ|มาก)ค่า|(?<!เ)จ้า|จ้ะ|ฮะ)(?=[\s,.]|$)/g;

/** Thai says to whom it is said by its last syllable. */
export const withoutPoliteEnding = (text: string) => text.replace(POLITE_ENDING, "");

/** "ใช่ค่ะ", "สวัสดีครับ" */
const SHORTEST_PART = 15;
/** "…ค่ะ แล้วก็ทำบัญชี", "…ค่ะ คือทริปทอผ้า" go on with the same. */
const GOES_ON = /^(?:แล้ว|และ|แต่|เพราะ|เนื่องจาก|เลย|ก็|จึง|จน|โดย|ซึ่ง|คือ|เช่น|อย่างเช่น|ได้แก่|ทั้ง|รวม(?:ถึง|ทั้ง)|ทำให้|เพื่อ|หรือ|พวก)/;

/** Where somebody ends politely in mid-text, a sentence ends, and Thai has no other sign for it. */
export function politelyParted(text: string): string[] {
  const parts: string[] = [];
  let begin = 0;
  for (const { 0: ending, index } of text.matchAll(POLITE_ENDING)) {
    const end = index + ending.length;
    const rest = text.slice(end).trim();
    if (index - begin < SHORTEST_PART || rest.length < SHORTEST_PART || GOES_ON.test(rest)) continue;
    parts.push(text.slice(begin, end));
    begin = end;
  }
  return [...parts, text.slice(begin)];
}
