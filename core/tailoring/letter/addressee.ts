// Whom the letter greets: who gets the application, else whoever the advert names for questions.
import { contactIn } from "../../jobs/advert/contact";

const ASKS =
  /(?<!\p{L})(?:questions?|enquir\p{L}+|inquir\p{L}+|queries|(?:more|further) (?:information|details)|find out more|tell you more|informal|chat|\p{L}*fragen|auskunft|auskünfte|\p{L}*informationen|erzählt (?:dir|ihnen))(?!\p{L})|สอบถาม/iu;
/** "Applications and questions to …" */
const BOTH = /(?:applications?|cvs?|bewerbung\p{L}*) (?:and|or|und|oder) (?:\p{L}+ )?(?:questions?|enquiries|fragen)/iu;
/** "Send your CV to Denise Ackroyd, or ring the office for a chat." */
const CHOICE = /,? (?:or|oder) |หรือ/u;
/** It ends behind "(mornings).", "041 555 01 27." and "2027." too, but not in "31. Januar". Thai begins a new one with its verb. */
const SENTENCE =
  /(?<=\p{Ll}{3}[.!]|\)[.!]|\d{3}\.|\d[ /-]\d\d\.|@[\w.-]{1,40}\.\p{Ll}{2,8}\.)(?<!(?:med|dent|vet|rer|nat|phil|jur|iur|pharm|art|tech)\.) (?=\p{Lu})| (?=(?:สอบถาม|ส่ง(?:ประวัติ|เรซูเม่|ใบสมัคร)))/u;

/** "Fragen zur Stelle beantwortet Jan Holt, Fragen zur Bewerbung Ida Holt" */
const ON_APPLICATION =
  /(?<!\p{L})(?:fragen (?:zur|zum) bewerbung\p{L}*|(?:questions|enquiries) (?:about|on|regarding) (?:the |your )?applications?)(?!\p{L})/iu;

function withoutQuestions(line: string): string {
  const parts = line.split(SENTENCE).flatMap((one) => {
    const [, onApplication] = one.split(ON_APPLICATION);
    if (onApplication) return onApplication;
    return ASKS.test(one) && !BOTH.test(one) ? one.split(CHOICE).filter((part) => !ASKS.test(part)) : one;
  });
  return parts.join(" ");
}

/** "Ihre Bewerbung richten Sie an das Stadtamt, Personalabteilung": there nobody's name stands, whoever answers questions. */
const TO_OFFICE =
  /(?:bewerbung|unterlagen|applications?|apply|resume|cv)(?!\p{L})[^\n]{0,200}(?:an|to) [^\n]{0,60}(?:(?:fachdienst|abteilung|bereich) personal|personal\p{L}{3,}|human resources|hr department)(?!\p{L})/iu;

/** "ida.holt@" is somebody's, "jobs.north@" is not: whoever answers questions does not read what goes there. */
const TO_SOMEBODY_ELSE =
  /(?<![\w.+-])(?!(?:info|mail|jobs?|hr|careers?|karriere|bewerbung\p{Ll}*|personal\p{Ll}*|office|human|people|recruit\p{Ll}*|talent|team|kontakt|contact|apply|applications?|work|vacanc\p{Ll}*)\.)\p{Ll}{3,}\.\p{Ll}{3,}@/u;

/** Who shows people round, helps with access to the building or asks after somebody's data reads no letter. */
const FOR_OTHER_THINGS =
  /(?<=^|[.!?] )[^.!?\n]*(?<!\p{L})(?:(?:need|require|request)\p{L}* (?:an? |any )?(?:\p{L}+ ){0,2}(?:accommodations?|adjustments?)|(?:accommodations?|adjustments?) (?:is|are|can be) (?:available|provided|made)|(?:arrange|book) (?:an? |your )?(?:time|visit|tour|viewing)|data protection|datenschutz\p{L}*|schwerbehind\p{L}*|gleichstellung\p{L}*)(?!\p{L})[^!?\n]*?(?=[.!?](?: |$)|$)/gimu;

/** As the advert has it; "" where it names nobody. */
export function addresseeIn(written: string): string {
  const advert = written.replace(FOR_OTHER_THINGS, "");
  const forApplications = advert.split("\n").map(withoutQuestions);
  const name =
    contactIn(forApplications.join("\n"), advert) ||
    // "mit Gehaltsvorstellung und Eintrittstermin an Herrn Ulf Wenderoth, Personalabteilung": a part of an address by itself.
    contactIn(forApplications.flatMap((one) => one.split(/, | (?:an|to):? /)).join("\n")) ||
    (TO_OFFICE.test(advert) || TO_SOMEBODY_ELSE.test(forApplications.join("\n")) ? "" : contactIn(advert));
  if (!name || TITLED.test(name)) return name;
  if (/^\p{Lu}\p{Ll}+$/u.test(name)) return inFull(name, advert);
  return isCalledAsWoman(name, advert) ? `Frau ${name}` : isCalledAsMan(name, advert) ? `Herr ${name}` : name;
}

/** "Call Priya" is said of the manager whom the advert has named before: "Priya Nandakumar". */
function inFull(name: string, advert: string): string {
  const full = new RegExp(
    `(?<!\\p{L})${name} (?!\\p{L}+(?:day|tag)(?!\\p{L}))\\p{Lu}\\p{Ll}+(?:-\\p{Lu}\\p{Ll}+)?(?=[,.;]| \\p{Ll})`,
    "u",
  );
  return full.exec(advert)?.[0] ?? name;
}

const TITLED = /^(?:Frau|Herrn?) /;
const HER_PART = "(?:partner|leiter|führer|chef|referent|berater|manager|inhaber|direktor|recruiter)in";

/** "Ansprechpartnerin ist Ida Holt", "Ida Holt, Leiterin Personal" */
function isCalledAsWoman(name: string, advert: string): boolean {
  const [before = "", ...behind] = advert.split(name);
  return (
    new RegExp(`${HER_PART}(?: ist)?:? $`, "iu").test(before) ||
    behind.some((text) => new RegExp(`^, \\p{L}*${HER_PART}(?!\\p{L})`, "iu").test(text))
  );
}

/** "… beantwortet der Präsident der Kommission, Jan Holt" */
const HIS_PART =
  /(?<!\p{L})(?:der|unser) \p{L}*(?:leiter|präsident|chef|direktor|inhaber|meister|referent|manager|rektor|wart)(?: (?:der|des|vom) [^,.\n]{3,40})?,? $/iu;
const isCalledAsMan = (name: string, advert: string) => HIS_PART.test(advert.slice(0, advert.indexOf(name)));
