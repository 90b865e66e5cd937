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
