// Whether a line of work says first of all what somebody did, whichever verb it takes.
import { isBullet, tellsDeed } from "../text/deeds";
import { isThai } from "../text/thai";
import { openingForm } from "../wording/english/verb-phrase";
import { verbOf } from "../wording/english/verbs";

const BULLET = /^(?:[\s\-–•▪■●*·◦]+|\. )/;
/** "Skimmed and boarded over 300 houses": no list has every verb, but its ending tells. These describe a person. */
const PAST =
  /^(?!(?:accredited|advanced|certified|dedicated|detailed|educated|experienced|licensed|limited|motivated|qualified|registered|related|skilled|talented|united)(?!\p{L}))\p{L}{2,}ed(?:,| (?=[\p{Ll}\d]))/iu;
/** A German line may close with its verb: "Angehörige beraten", "zwei Azubis betreut". */
const GERMAN_VERB_LAST = /^\S.* (?:\p{Ll}{3,}(?:en|ern|eln)|\p{Ll}{0,5}(?:be|ver|er|ent|zer)\p{Ll}{2,}t)\.?$/u;
/** Or open with a noun that is one: "Fehlersuche mit ODIS". "Betreuung von …" is known already. */
const GERMAN_NOUN_OF_WORK =
  /^(?:\p{L}+- und )?\p{L}*(?:pflege|suche|kauf|bau|gabe|kontrolle|reparatur|inspektion|montage|transport|versand|ungen)(?:en)? \p{Ll}/iu;
/** Thai verbs have no form of their own, so under a bullet only the words for a duty are none. */
const THAI_DUTY = /^(?:รับผิดชอบ|มีหน้าที่|หน้าที่)/;

export function opensWithDeed(line: string): boolean {
  const text = line.replace(BULLET, "");
  if (isThai(text)) return tellsDeed(line) || (isBullet(line) && !THAI_DUTY.test(text));
  return (
    tellsDeed(line) ||
    openingForm(text) !== null ||
    [PAST, GERMAN_VERB_LAST, GERMAN_NOUN_OF_WORK].some((form) => form.test(text))
  );
}

const DUTY = /^(?:responsib|duties|tasks|verantwort|zuständig|aufgaben|tätigkeiten)/i;
const GERMAN_DOING = /^(?:\p{L}+,? ){0,2}\p{L}{2,}(?:ung|en|eln|ern|bau|pflege)(?:$|[ ,.])/u;

/** The line may open so, for all that its form tells: "Mount birds" and "Mount Pleasant" begin alike, and Thai verbs have no form. */
export function mayOpenWithDeed(line: string): boolean {
  if (opensWithDeed(line)) return true;
  const text = line.replace(BULLET, "");
  if (isThai(text)) return !THAI_DUTY.test(text);
  const [word = ""] = /^\p{L}+(?= )/u.exec(text) ?? [];
  const isVerb = verbOf(word, "base") ?? verbOf(word, "past");
  return !DUTY.test(text) && (isVerb !== undefined || /^\p{L}+(?:ed |ing[ ,])/iu.test(text) || GERMAN_DOING.test(text));
}
