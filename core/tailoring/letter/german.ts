import { listed } from "../../evidence/quoting";
import { anyOf, uncapitalised } from "../../wording/rule";
import { words } from "../../writing/summary/voice";
import { inTurn, type LetterVoice } from "./voice";

const STEMS =
  anyOf(`analysier arbeit bearbeit begleit berat betreu bau bedien beheb beschaff dokumentier entwickel entwickl
  erarbeit erledig erstell führ gestalt installier kalkulier kassier koch kontrollier koordinier kümmer leit liefer moderier
  montier optimier organisier programmier reinig reparier schreib steuer übernehm überwach unterricht unterstütz verantwort
  verhandel verhandl verkauf versorg verwalt vermittel vermittl`);
/** "Leite den Einkauf", "Habe Türen eingebaut": only the "I" is left out. What may be a noun ("Pflege") is not here. */
const WITHOUT_I = new RegExp(`^(?:ich )?(?:habe|bin|war|übernahm|beriet|schrieb|${STEMS}e?(?:e|te)) `, "iu");

/** Without a title nobody can tell whether it is a "geehrte" or a "geehrter". */
function greeting(contact: string): string {
  if (!contact) return "Sehr geehrte Damen und Herren,";
  const [, title] = /^(Frau|Herrn?) /.exec(contact) ?? [];
  if (!title) return `Guten Tag ${contact},`;
  return title === "Frau" ? `Sehr geehrte ${contact},` : `Sehr geehrter ${contact.replace(/^Herrn/, "Herr")},`;
}

export const GERMAN: LetterVoice = {
  head: ({ title, company, contact, date }) => [
    company,
    date,
    title ? `Bewerbung um die Stelle „${title}“` : "Bewerbung",
    greeting(contact),
  ],

  applies: (title) => `ich bewerbe mich bei Ihnen um die ${title ? `Stelle „${title}“` : "ausgeschriebene Stelle"}`,

  introduces({ title, employer, from, until }) {
    const role = words("als", title, employer);
    if (!until) return `${from ? `Seit ${from}` : "Zurzeit"} arbeite ich ${role}`;
    return from && from < until ? `Von ${from} bis ${until} arbeitete ich ${role}` : `Zuletzt arbeitete ich ${role}`;
  },

  answers: (names) => `Was Sie suchen und ich mitbringe: ${listed(names, "de")}`,
  alsoBrings: (name) => `Außerdem bringe ich mit: ${name}`,

  tells({ line, employer, isSamePlace }, turn) {
    if (!WITHOUT_I.test(line)) return "";
    const [verb = "", ...rest] = line.replace(/^Ich /, "").split(" ");
    const place = isSamePlace ? inTurn(turn, "Dort", "Außerdem", "Zudem") : employer;
    return `${place} ${uncapitalised(verb)} ich ${rest.join(" ")}`;
  },

  examples: "Aus meiner bisherigen Arbeit:",
  inList: String,
  closes: "Meinen Lebenslauf finden Sie anbei. Über eine Einladung zu einem Gespräch freue ich mich.",
  farewell: "Mit freundlichen Grüßen",
};
