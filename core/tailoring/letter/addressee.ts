// Whom the letter greets: who gets the application, else whoever the advert names for questions.
import { contactIn, isContactLabel } from "../../jobs/advert/contact";

const APPLIES =
  /(?<!\p{L})(?:send|appl(?:y|ications?)|cvs?|r[eé]sum[eé]s?|letters?|address(?:ed)?|attn|attention|e-?mail|write to|bewerbung\p{L}*|bewirb|bewerben|\p{L}*unterlagen|lebenslauf|anschreiben|schick\p{L}*|send\p{L}*|z\. ?hd|zu händen|ansprechp\p{L}+|contact(?: person)?|kontakt(?:person)?|hiring manager|recruiter)(?!\p{L})|ส่ง|สมัคร|เรซูเม่|ถึง|ติดต่อ/iu;
const ASKS =
  /(?<!\p{L})(?:questions?|enquir\p{L}+|inquir\p{L}+|queries|more information|informal|chat|fragen|\p{L}*fragen|auskunft|auskünfte|informationen)(?!\p{L})|สอบถาม/iu;
/** "Applications and questions to …" */
const BOTH = /(?:applications?|cvs?|bewerbung\p{L}*) (?:and|or|und|oder) (?:\p{L}+ )?(?:questions?|enquiries|fragen)/iu;
const GOES_ON = /(?::|(?<!\p{L})(?:to|an|at))\s*$/iu;
/** "or call 076 555 0128 (Mali)" below where to send it */
const REACHES = /\S@\S|\d[\d ()/-]{6,}\d/;
/** "Send your CV to Denise Ackroyd, or ring the office for a chat." */
const CHOICE = /,? (?:or|oder) |หรือ/u;
const SENTENCE = /(?<=\p{Ll}{3}[.!])(?<!(?:med|dent|vet|rer|nat|phil|jur)\.) (?=\p{Lu})/u;

const LONGEST_OF_ADDRESS = 60;

/** "A short application will do. To: Ida Holt, jobs@…" */
const HAS_ADDRESS = /\S@\S/;

/** As the advert has it; "" where it names nobody. */
export function addresseeIn(advert: string): string {
  let isBelow = false;
  let isAbove = false;
  let isInAddress = false;
  const told = advert.split("\n").flatMap((line) => {
    if (!line.trim()) {
      isInAddress = false;
      return [];
    }
    isBelow ||= isInAddress || (isAbove && REACHES.test(line));
    const kept = line
      .split(SENTENCE)
      .flatMap((one) =>
        ASKS.test(one) && !BOTH.test(one) ? one.split(CHOICE).filter((part) => !ASKS.test(part)) : one,
      )
      .filter((one) => isBelow || APPLIES.test(one) || (APPLIES.test(line) && HAS_ADDRESS.test(one)));
    isAbove = kept.length > 0;
    // "… an:", the firm, "Herrn Ulf Wender", the street
    isInAddress = isBelow && isAbove && line.length <= LONGEST_OF_ADDRESS;
    isBelow = isAbove && (GOES_ON.test(line) || isContactLabel(line));
    return kept;
  });
  // "mit Gehaltsvorstellung und Eintrittstermin an Herrn Ulf Wenderoth, Personalabteilung": a part of an address by itself.
  const name =
    contactIn(told.join("\n")) ||
    contactIn(told.flatMap((one) => one.split(/, | (?:an|to):? /)).join("\n")) ||
    contactIn(advert);
  return name && isCalledAsWoman(name, advert) ? `Frau ${name}` : name;
}

const HER_PART = "(?:partner|leiter|chef|referent|berater|manager|inhaber|direktor|recruiter)in";

/** "Ansprechpartnerin ist Ida Holt", "Ida Holt, Leiterin Personal" */
function isCalledAsWoman(name: string, advert: string): boolean {
  const [before = "", ...behind] = advert.split(name);
  return (
    !/^(?:Frau|Herrn?) /.test(name) &&
    (new RegExp(`${HER_PART}(?: ist)?:? $`, "iu").test(before) ||
      behind.some((text) => new RegExp(`^, \\p{L}*${HER_PART}(?!\\p{L})`, "iu").test(text)))
  );
}
