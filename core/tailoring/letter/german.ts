import { dateIn } from "../../text/local-dates";
import { words } from "../../writing/sentences";
import { inFull, type LetterVoice } from "./voice";

/** Nobody is greeted with them but behind "Frau" or "Herr". */
const DEGREES = /^(?:(?:Mag|DI|Ing|Dipl\.-Ing|BA|MA|MSc|BSc)\.? )+/;

/** Without a title nobody can tell whether it is a "geehrte" or a "geehrter". */
function greeting(contact: string): string {
  if (!contact) return "Sehr geehrte Damen und Herren,";
  const [, title] = /^(Frau|Herrn?) /.exec(contact) ?? [];
  if (!title) return `Guten Tag ${contact.replace(DEGREES, "")},`;
  return title === "Frau" ? `Sehr geehrte ${contact},` : `Sehr geehrter ${contact.replace(/^Herrn/, "Herr")},`;
}

/** "… oder die Bereitschaft, diese berufsbegleitend zu machen": the pronoun tells the article. */
const WILL_DO =
  /(?:bereit\p{Ll}*),? (?:dazu, )?(\p{Ll}+) ((?:[\p{L}\d]+ )*?(?:zu \p{Ll}+|\p{Ll}+zu\p{Ll}+en))(?!\p{L})/iu;
const ARTICLES: [pronoun: RegExp, article: string][] = [
  [/^(?:ihn|diesen|einen)$/, "den"],
  [/^(?:sie|diese|eine)$/, "die"],
  [/^(?:es|dies(?:es)?|eines)$/, "das"],
];

/** "Ausbildung Zimmerer", "Ausbildung zur Zimmerin" */
const APPRENTICE =
  /^(?:Ausbildung|Lehre)(?: zum| zur| als|:)? (?=\p{Lu}\p{L}+(?:er|or|ist|mann|frau|in|kraft|ent)(?!\p{L}))/u;

export const GERMAN: LetterVoice = {
  head: ({ title, company, house, name, street, town, contact, reference }, today) => [
    [house, name.replace(/^Herr (?=\p{Lu})/u, "Herrn "), street, town].filter(Boolean).join("\n"),
    dateIn("de", today, inFull),
    words(
      "Bewerbung",
      title &&
        (APPRENTICE.test(title)
          ? title.replace(APPRENTICE, "um einen Ausbildungsplatz als ")
          : `um die Stelle „${title}“${company && company !== house ? `, ${company}` : ""}`),
      reference && `(${/ /.test(reference) ? "" : "Kennziffer "}${reference})`,
    ),
    greeting(contact),
  ],

  applies: () => "hiermit bewerbe ich mich um die ausgeschriebene Stelle",

  brings: "Das spricht für mich:",
  isWilling(thing, clause) {
    // "… oder die Bereitschaft, den Lehrgang zu besuchen" names the thing itself.
    const [, named] = /bereit\p{Ll}*,? ((?:de[nr]|die|das|eine?n?) .*\p{Lu}.* zu \p{Ll}+en)$/iu.exec(clause) ?? [];
    if (named) return `Ich bin gern bereit, ${named}.`;
    const [, pronoun = "", will = ""] = WILL_DO.exec(clause) ?? [];
    const article = ARTICLES.find(([word]) => word.test(pronoun))?.[1];
    if (!article) return "";
    const ending = article === "den" ? "en" : "e";
    const name = thing
      .replace(/ (?:abgeschlossen|absolviert|bestanden|vorhanden|erwünscht)$/, "")
      .replace(/^eine?n? |^(?:abgelegt|abgeschlossen|bestanden|vorhanden|gültig|aktuell)e[nrs]? /i, "")
      .replace(/^(\p{Ll}{3,}?)e[nrs]? (?=\p{Lu})/u, `$1${ending} `);
    return `Ich bin gern bereit, ${article} ${name} ${will}.`;
  },
  answers: (asked, word) => `Zur Frage „${asked}“: ${word}`,
  // Neither "Sie" nor "du": the advert may say either.
  closes: () => "Mein Lebenslauf liegt bei. Über eine Einladung zu einem Gespräch freue ich mich.",
  // Switzerland writes no ß.
  farewell: (country) => (country === "Switzerland" ? "Freundliche Grüsse" : "Mit freundlichen Grüßen"),
};
