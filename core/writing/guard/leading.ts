// Whom and what a text lets its writer lead. "Run the shop" and "manage the drivers" say it; who runs tests or manages a
// cupboard leads nobody.
import { wordsIn } from "../../text/words";
import { isJobTitle } from "../../trades/titles";
import { anyOf } from "../../wording/rule";

const words = (table: string, thai: string) => new RegExp(`(?<![\\p{L}-])${anyOf(table)}(?![\\p{L}-])|${thai}`, "giu");

/** Neither "Begleitung" nor "Anleitung" nor a pipe. */
const LEITUNG = "(?<!beg|an|ein|ab|zu|rohr|wasser|strom)leitung";
/** Whoever leads a class or a tour teaches or guides. */
const NO_LESSON = "(?!(?:.\\S+){0,4}.(?:class|course|tour|session|lesson|workshop)(?:es|s)?(?!\\p{L}))";
const LEADS = words(
  `(?:led|leads|leading|lead(?=.(?:an?|the).))${NO_LESSON} headed heads direct(?:ed|s|ing) chair(?:ed|s|ing)? in.charge.of
  leite(?:n|t|te|ten)? geleitet \\p{L}*${LEITUNG} verantwortet?e?`,
  "บริหาร|นำทีม|เป็นผู้นำ",
);
/** What else says as much. */
const IS_HEAD = words(
  `\\p{L}*(?:leader|manager|supervisor|director|foreman|forewoman)(?:in)? head chief \\p{L}*leiter(?:in)? vorarbeiter(?:in)?
  geschäftsführer(?:in)? manag(?:es?|ed|ing) supervis(?:es?|ed|ing) overs\\p{L}* r[au]n responsible accountable charge owned founded
  \\p{L}*führ(?:ung|te|t|e) geführt verantwort\\p{L}* zuständig`,
  "หัวหน้า|ผู้จัดการ|ผู้อำนวยการ|รับผิดชอบ|ดูแล|คุม",
);
const HAS_REPORTS = /(?<!\p{L})report(?:s|ed|ing)?(?!\p{L})/iu;

const AT_THE_HEAD =
  /(?<!\p{L})(?:manag(?:es?|ed|ing)|supervis(?:es?|ed|ing)|overs(?:aw|ee\p{L}*)|r[au]ns?|running)(?: (?!(?:and|with|in|at|of|for) )[\p{L}\d-]+){1,4}/giu;
const PEOPLE = /^(?:people|staff|colleagues|employees|reports|teams?|crews?)$/;
const PLACE =
  /^(?:department|division|branch|shop|store|office|site|ward|kitchen|garage|workshop|warehouse|depot|hospital|clinic|company|business|firm|practice|school|hotel|restaurant|bar|plant|factory|farm|unit)s?$/;
const isPeople = (word: string) => PEOPLE.test(word) || (word.endsWith("s") && isJobTitle(word.slice(0, -1)));

/** The words by which a text makes a leader of somebody whose facts do not. */
export function newlyLeading(text: string, facts: string): string[] {
  if (facts.search(IS_HEAD) >= 0 || facts.search(LEADS) >= 0) return [];
  const led = (text.match(AT_THE_HEAD) ?? []).filter((said) => {
    const [, ...what] = wordsIn(said);
    return what.some((word) => PLACE.test(word)) || (!HAS_REPORTS.test(facts) && what.some(isPeople));
  });
  return [...(text.match(LEADS) ?? []), ...led];
}
