const THAI = /\p{Script=Thai}/u;

/** There is Thai in it. */
export const isThai = (text: string) => THAI.test(text);

/** Thai sets a space only beside Latin letters and digits. */
export const thaiJoin = (...pieces: string[]) =>
  pieces.reduce((text, piece) => {
    const isClose = !text || !piece || /\s$/.test(text) || (isThai(text.slice(-1)) && isThai(piece.charAt(0)));
    return text + (isClose ? "" : " ") + piece;
  }, "");
