// One question to every wording before it is offered or printed: is it as sound as the line that it stands for?
import type { LanguageCode } from "../text/language";
import { hasOneForm, openingForm } from "./english/verb-phrase";
import { hasLooseInfinitive } from "./german/infinitives";
import { sentencesOf } from "./rule";

function isWhole(text: string, language: LanguageCode): boolean {
  if (language === "th") return true;
  const isSound = language === "en" ? hasOneForm : (sentence: string) => !hasLooseInfinitive(sentence);
  return sentencesOf(text).every(isSound);
}

export const WORD = /[\p{L}\p{M}]{2,}/gu;
export const wordsIn = (text: string) => new Set(text.toLowerCase().match(WORD));

/** What somebody does since long, now or still, and what others do beside it, is not told as over. */
const GOES_ON =
  /\bsince (?:\d|[A-Z]|an?\b|the\b|many\b|several\b|some\b|over\b|more\b|my\b|last\b)|\b(?:now|nowadays|currently|still|today|at the moment)\b|\b(?:and|but|so|because) (?:the |my |our |most |many )?\w+s (?:come|go|are|have|like|love|trust|want|say|ask|need|keep|know|get)\b/;

/** "The sweeping of chimneys" without its "of" names no thing any more. */
function hasLostOf(before: string, after: string): boolean {
  return [...before.matchAll(/\b(?:the|an?|my|our|this|their) (\w+(?:ing|ion|ment|ance)) of /gi)].some(
    ([, noun = ""]) => new RegExp(`\\b(?:the|an?|my|our|this|their) ${noun} (?!of )\\w`, "i").test(after),
  );
}

/** "Put it away afterwards" */
const PRONOUN_BEHIND = /\b\w+ (?:away|up|off|out|down|back) (?:it|them)\b/i;

function isBrokenInEnglish(before: string, after: string): boolean {
  const isTurned = openingForm(after) === "past" && !wordsIn(before).has(/^\w*/.exec(after.toLowerCase())?.[0] ?? "");
  return (
    (isTurned && (GOES_ON.test(after) || /^(?:\w+ (?:up|off|in|down|away) of|used to) /i.test(after))) ||
    hasLostOf(before, after) ||
    (PRONOUN_BEHIND.test(after) && !PRONOUN_BEHIND.test(before))
  );
}

const LAST_OF_PHRASE = /(?<!\p{L})(?:gehabt|gewesen|worden)(?!\p{L})/u;
const HELPER = /(?<!\p{L})(?:habe?|hat|haben|hatten?|bin|ist|sind|war|waren|wurden?|wird|werden)(?!\p{L})/iu;

/** "Zuständig für das Belegen und für die Kasse": the second half hangs on the first. */
const [TAKES_FOR, FOR_AGAIN] = [/(?:zuständig|verantwortlich) für /i, /,? (?:und|sowie|oder)(?: auch)? für /i];
const hasLooseFor = (text: string) => FOR_AGAIN.test(text) && !TAKES_FOR.test(text);

/** "Habe … gehabt" and "ist … gewesen" go together or stay together. */
const isBrokenInGerman = (before: string, after: string) =>
  (hasLooseFor(after) && TAKES_FOR.test(before)) ||
  (LAST_OF_PHRASE.test(before) && HELPER.test(before) && LAST_OF_PHRASE.test(after) !== HELPER.test(after));

/** A slip that the text had before is no fault of its new wording. */
export function staysWhole(before: string, after: string, language: LanguageCode): boolean {
  if (before === after || language === "th") return true;
  const isBroken = language === "en" ? isBrokenInEnglish : isBrokenInGerman;
  return !isBroken(before, after) && (isWhole(after, language) || !isWhole(before, language));
}
