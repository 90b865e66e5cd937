// What only the line's owner knows: the year that was meant, the other department, which of three things comes first.
import { verbOf } from "./english/verbs";
import { inCaseOf, type Rule, uncapitalised } from "./rule";

const YEAR = "(?:19|20|25)\\d\\d";
const SPAN = new RegExp(`(${YEAR})( ?[-–—] ?)(${YEAR})`);
const SAYS_YEAR = new RegExp(`(?<!\\d)(${YEAR}|(?<=ปี ?)\\d\\d)(?!\\d)`);
const LEFT = /\b(?:left|finished|ended|until|till|bis|aufgehört|gegangen)\b|ออก|ถึง/i;
const BEGAN = /\b(?:started|began|joined|since|seit|ab|angefangen|begonnen)\b|เริ่ม|เข้า/i;
export const saysEnd = (text: string) => LEFT.test(text);
export const saysBeginning = (text: string) => BEGAN.test(text);

/** "I left in 2019" changes the end of "2014–2018". */
function yearMeant(wish: string, text: string): string | null {
  const [, start = "", dash = "", end = ""] = SPAN.exec(text) ?? [];
  const said = SAYS_YEAR.exec(wish)?.[1];
  if (!start || !said || saysEnd(wish) === saysBeginning(wish)) return null;
  const year = start.slice(0, 4 - said.length) + said;
  const [from, to] = saysEnd(wish) ? [start, year] : [year, end];
  return from <= to ? text.replace(SPAN, `${from}${dash}${to}`) : null;
}

const IT_WAS = /^(?:(?:ich|es|das|wir) )?(?:war|waren) (?:\p{Ll}+ ){0,3}(\p{Lu}\p{L}+)$/u;
const SHARED_END = 7;

/** "War die Käseabteilung": of two compounds with the same last part, the owner knows the right one. */
function compoundMeant(wish: string, text: string): string | null {
  const meant = IT_WAS.exec(wish)?.[1];
  const end = meant?.slice(-SHARED_END);
  if (!meant || !end || meant.length <= SHARED_END) return null;
  const alike = (text.match(/\p{Lu}\p{L}+/gu) ?? []).filter((word) => word.endsWith(end) && word !== meant);
  const [written = ""] = alike;
  return alike.length === 1 && written.length > SHARED_END ? text.replace(written, meant) : null;
}

const PLACE = "(?<!\\p{L})(in|at|near|bei) (\\p{Lu}[\\p{L}-]+)";
const WAS_AT = new RegExp(`^(?:(?:it|i|we|das|es|ich) )?(?:was|were|war) ${PLACE}$`, "iu");

/** "It was in Kerry", where the line names one place. */
function placeMeant(wish: string, text: string): string | null {
  const [, , meant = ""] = WAS_AT.exec(wish) ?? [];
  const [place, another] = text.matchAll(new RegExp(PLACE, "gu"));
  if (!place || another || !/^\p{Lu}/u.test(meant)) return null;
  return text.replace(place[0], `${place[1]} ${meant}`);
}

const TO_THE_FRONT =
  /^(?:(?:put|name|move|nenn|erst|zuerst) )?(?:the |die |den |das )?(\p{L}+) (?:first|to the front|zuerst|nach vorne?|an den anfang)$/iu;
const LIST = /(\p{L}+(?:, \p{L}+)*),? (and|und) (\p{L}+)/u;

/** "Fed pigs, hens and goats" with the goats first. The list must begin behind the verb, or open the line. */
function inOrderMeant(wish: string, text: string): string | null {
  const first = TO_THE_FRONT.exec(wish)?.[1]?.toLowerCase();
  const [list = "", listed = "", and, last = ""] = LIST.exec(text) ?? [];
  const things = [...listed.split(", "), last];
  const chosen = things.find((thing) => thing.toLowerCase() === first);
  const before = text.slice(0, text.indexOf(list)).trim().split(" ").at(-1) ?? "";
  if (!chosen || things[0] === chosen || (before && !verbOf(before, "past") && !verbOf(before, "base"))) return null;
  const others = things.filter((thing) => thing !== chosen);
  const ordered = [inCaseOf(list, chosen), ...others.map((thing) => (and === "and" ? uncapitalised(thing) : thing))];
  return text.replace(list, `${ordered.slice(0, -1).join(", ")} ${and} ${ordered.at(-1)}`);
}

/** The text as its owner corrects it; null where the words do not tell what is wrong. */
export const correctedBy = (wish: string, text: string): string | null =>
  yearMeant(wish, text) ?? compoundMeant(wish, text) ?? placeMeant(wish, text) ?? inOrderMeant(wish, text);

/** Behind these "ss" is "ß" everywhere but in Switzerland. "Masse", "Hinweisschild" and "Preissenkung" keep theirs. */
const BEFORE_ESZETT = `stra|gr[oöuü]|f[uü]|sü|schwei|drei|flei|gie|flie|schlie|mä(?=ssig)|st[oö]|ma(?=ssnahm|ssgeb|ssstab)|(?<!\\p{L})(?:wei|hei|spa|[aä]u(?=sse[rn]))`;

export const withEszett: Rule = {
  kind: "spelling",
  apply: (sentence) => sentence.replace(new RegExp(`(?<=${BEFORE_ESZETT})ss`, "giu"), "ß"),
};
