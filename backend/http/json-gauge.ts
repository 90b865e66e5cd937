import { tooLarge } from "./request-body";

/** Five hundred jobs to rank are half as many. Parsing and checking cost by the value, not by the byte. */
const MOST_VALUES = 25_000;
const DEEPEST = 32;
/** Escapes and letters beyond ASCII are slow to read. Files hold none, so only they can make a request large. */
const MOST_SLOW_BYTES = 2_000_000;

const [QUOTE, BACKSLASH, COMMA, OPEN_LIST, CLOSE_LIST, OPEN_RECORD, CLOSE_RECORD] = Buffer.from('"\\,[]{}');
const LAST_ASCII = 0x7f;

/** Takes the parts of one JSON text as they arrive, and refuses a text that would take long to parse or to check. */
export function jsonGauge(): (part: Uint8Array) => void {
  let values = 0;
  let depth = 0;
  let slowBytes = 0;
  let isInText = false;
  let isEscaped = false;
  return (part) => {
    for (let at = 0; at < part.length; at++) {
      const byte = part[at] ?? 0;
      if (byte > LAST_ASCII || byte === BACKSLASH) slowBytes++;
      if (isEscaped) isEscaped = false;
      else if (byte === QUOTE) isInText = !isInText;
      else if (isInText) isEscaped = byte === BACKSLASH;
      else if (byte === COMMA) values++;
      else if (byte === CLOSE_LIST || byte === CLOSE_RECORD) depth--;
      else if (byte === OPEN_LIST || byte === OPEN_RECORD) {
        values++;
        if (++depth > DEEPEST) throw tooLarge();
      }
    }
    if (values > MOST_VALUES || slowBytes > MOST_SLOW_BYTES) throw tooLarge();
  };
}
