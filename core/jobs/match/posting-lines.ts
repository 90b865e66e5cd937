// The lines of a posting as their writer set them, whatever a window or a mail has made of them.
import { toldToPeople } from "../../text/orders";
import { isThai } from "../../text/thai";
import { isSmallWord } from "../../text/words";

const LONGEST_POSTING = 20_000;
const BULLET = /^(?:[•▪■●·◦★✓✔✅☑➤►→➔⇒»]\ufe0f?\s*|[-–*>]\s+|[-–](?=\p{L}|\d+ )|\d{1,2}[.)]\s+)/u;
/** "2.1 Degree in …" below "2. Qualifications": in such an outline a single figure heads a part. */
const OUTLINED = /^\d{1,2}\.\d{1,2}[.)]?\s+/;
const HEADS_PART = /^\d{1,2}\.\s+/;
/** Bullets that lost their lines. */
const BULLET_INSIDE = /\s+[•▪■●◦✓✔➤►]\s*(?=\S)/g;
/** Signs that people set before a heading, or that markup left around it. */
const ORNAMENT =
  /^(?:(?:\p{Extended_Pictographic}|\p{Emoji_Modifier}|\ufe0f|\u200d)+\s*)+|^#+ |^(\*\*|__|[*_=~])(?=.*\1:?$)|(?:\*\*|__|[*_=~#])(?=:?$)/gu;
const PICTURE = /^\p{Extended_Pictographic}/u;

export interface Line {
  text: string;
  /** The first of a paragraph. */
  isFirst: boolean;
  hasBullet: boolean;
  hasOrnament: boolean;
}

/** `isNamed`: whether a line has the words of a heading. */
export function linesOf(description: string, isNamed: (line: string) => boolean): Line[] {
  const written = rejoined(
    toldToPeople(description.slice(0, LONGEST_POSTING))
      .replace(BULLET_INSIDE, "\n• ")
      .split("\n")
      .map((line) => line.trim()),
    isNamed,
  );
  const pictureOf = (line = "") => PICTURE.exec(line)?.[0];
  const isOutline = written.some((line) => OUTLINED.test(line));
  return written.flatMap((line, at) => {
    if (isOutline && (OUTLINED.test(line) || HEADS_PART.test(line))) {
      const hasBullet = OUTLINED.test(line);
      const text = line.replace(hasBullet ? OUTLINED : HEADS_PART, "").trim();
      return text ? { text, isFirst: !written[at - 1], hasBullet, hasOrnament: !hasBullet } : [];
    }
    // The same picture line after line is a bullet.
    const picture = pictureOf(line);
    const isPictured = picture !== undefined && [written[at - 1], written[at + 1]].map(pictureOf).includes(picture);
    const hasBullet = isPictured || (BULLET.test(line) && !/^\*\*?[^*]+\*\*?:?$/.test(line));
    const bare = hasBullet ? line.replace(BULLET, "") : line;
    const text = bare.replace(ORNAMENT, "").trim();
    return text ? { text, isFirst: !written[at - 1], hasBullet, hasOrnament: !hasBullet && text !== bare } : [];
  });
}

/** Wider texts keep a paragraph in one line. */
const WIDEST_WINDOW = 80;
const NARROWEST_WINDOW = 28;
const PHONE = 45;
const FEWEST_LINES = 8;
const isBulleted = (line = "") => BULLET.test(line);

/** A line ends where the window did if the next one's first word would not have fitted in. */
function rejoined(lines: readonly string[], isNamed: (line: string) => boolean): string[] {
  const width = Math.max(...lines.map((line) => line.length));
  if (width < NARROWEST_WINDOW || width > WIDEST_WINDOW || lines.length < FEWEST_LINES) return [...lines];
  const joined: string[] = [];
  let last = "";
  for (const line of lines) {
    const before = joined.at(-1);
    const [word = ""] = line.split(" ");
    const isFull = last.length + 1 + word.length > width;
    // Thai has neither spaces nor small letters that would tell, but no short line of it was cut.
    const isThaiCut = isThai(line) && width <= PHONE && last.length > width / 2 && !isNamed(line);
    const isOpen = isSmallWord(last.split(" ").at(-1) ?? "") && last.includes(" ");
    const isWithinList = isBulleted(before) && (isThaiCut || /^\p{Ll}/u.test(line));
    const goesOn =
      last &&
      line &&
      !isBulleted(line) &&
      !PICTURE.test(line) &&
      !/[.!?:]$/.test(last) &&
      !/^\S*(?:@|:\/\/)/.test(line) &&
      !line.endsWith(":");
    const isCut = /\p{L}-$/u.test(last) && /^\p{Ll}/u.test(line) && !/^(?:und|oder|and|or) /.test(line);
    last = line;
    if (before !== undefined && goesOn && (isFull || isCut || isOpen || isWithinList))
      joined[joined.length - 1] = isCut ? before.slice(0, -1) + line : `${before} ${line}`;
    else joined.push(line);
  }
  return joined;
}
