import { dateIn } from "../../text/local-dates";
import { words } from "../../writing/sentences";
import { inFull, type LetterVoice } from "./voice";

/** Without a title nobody can tell whether it is a "geehrte" or a "geehrter". */
function greeting(contact: string): string {
  if (!contact) return "Sehr geehrte Damen und Herren,";
  const [, title] = /^(Frau|Herrn?) /.exec(contact) ?? [];
  if (!title) return `Guten Tag ${contact},`;
  return title === "Frau" ? `Sehr geehrte ${contact},` : `Sehr geehrter ${contact.replace(/^Herrn/, "Herr")},`;
}

export const GERMAN: LetterVoice = {
  head: ({ title, company, contact }, today) => [
    company,
    dateIn("de", today, inFull),
    title ? `Bewerbung um die Stelle „${title}“` : "Bewerbung",
    greeting(contact),
  ],

  applies: ({ title }) => `ich bewerbe mich bei Ihnen um die ${title ? `Stelle „${title}“` : "ausgeschriebene Stelle"}`,

  introduces({ title, employer, from, until }) {
    const role = words("als", title, employer);
    if (!until) return `${from ? `Seit ${from}` : "Zurzeit"} arbeite ich ${role}`;
    return from && from < until ? `Von ${from} bis ${until} arbeitete ich ${role}` : `Zuletzt arbeitete ich ${role}`;
  },

  brings: "Das bringe ich mit:",
  closes: "Meinen Lebenslauf finden Sie anbei. Über eine Einladung zu einem Gespräch freue ich mich.",
  // Switzerland writes no ß.
  farewell: (country) => (country === "Switzerland" ? "Freundliche Grüsse" : "Mit freundlichen Grüßen"),
};
