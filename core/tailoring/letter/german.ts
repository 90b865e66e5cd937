import { dateIn } from "../../text/local-dates";
import { anyOf, uncapitalised } from "../../wording/rule";
import { words } from "../../writing/sentences";
import { type Deed, inFull, type LetterVoice } from "./voice";

/** Without a title nobody can tell whether it is a "geehrte" or a "geehrter". */
function greeting(contact: string): string {
  if (!contact) return "Sehr geehrte Damen und Herren,";
  const [, title] = /^(Frau|Herrn?) /.exec(contact) ?? [];
  if (!title) return `Guten Tag ${contact},`;
  return title === "Frau" ? `Sehr geehrte ${contact},` : `Sehr geehrter ${contact.replace(/^Herrn/, "Herr")},`;
}

const YEAR = /^(?:(?:Im Jahr )?(?:19|20)\d\d) /;
/** "4 Azubis", "den Posten", "Schulungen": a résumé leaves out most articles, and a sentence cannot do without. */
const WHOLE_OBJECT = new RegExp(
  `^(?:\\d|(?:${anyOf(`den die das einen eine ein alle mehrere viele neue rund etwa über ca\\. zwei drei vier fünf sechs`)})(?= )|\\p{Lu}\\p{L}+(?:ungen|heiten|keiten|tionen|innen) )`,
  "iu",
);
const DONE = / (?:\p{Ll}{0,9}ge\p{Ll}{2,}(?:t|en)|\p{Ll}{3,}iert|(?:be|ver|er|ent|über|unter)\p{Ll}{3,}t)$/u;
/** What rose or sank did so by itself. */
const BY_ITSELF = / (?:ge(?:sunken|stiegen|wachsen|fallen|blieben|worden)|zurückgegangen)$/;
/** "Betreue 12 Kinder": the first person without its "ich". */
const NOW = /^\p{Lu}\p{Ll}+e (?=\d|(?:den|die|das|einen?|meine?n?|unsere?n?) )/u;
/** Nouns that take "die", alone and in the plural. */
const DUTY = /^\p{Lu}\p{L}*(?:ung|ungen|tion|pflege|analyse|annahme|aufnahme|ausgabe)(?= |$)/u;
/** The line goes on in notes. */
const NOTES = /[,;:]|\. | (?:und|sowie|inkl\.) (?=\p{Lu})/u;

/** "Betreuung von 12 Kindern, Elterngespräche" is a list; each member has to take the same article. */
function asDuties(line: string): string | null {
  const duties = line.split(/, | und (?=\p{Lu})/u);
  if (!duties.every((duty) => DUTY.test(duty)) || /[;:]/.test(line)) return null;
  const named = duties.map((duty) => `die ${duty}`);
  return [named.slice(0, -1).join(", "), named.at(-1)].filter(Boolean).join(" und ");
}

function tells({ line, employer, isRunning }: Deed, at: number): string | null {
  const place = employer.startsWith("(") ? "" : employer;
  const behind = employer !== place && employer;
  const [year = ""] = YEAR.exec(line) ?? [];
  const deed = line.slice(year.length).replace(/^(?:Ich )?[Hh]abe /, "");
  const say = (verb: string, rest: string) => {
    const opening = year.trim() || place || (at > 0 && "Außerdem");
    return words(opening ? `${opening} ${verb} ich` : `Ich ${verb}`, year && place, rest, behind);
  };
  if (!NOTES.test(deed) && WHOLE_OBJECT.test(deed) && DONE.test(deed) && !BY_ITSELF.test(deed))
    return say("habe", /^\p{Lu}\p{L}+(?:en|innen) /u.test(deed) ? deed : uncapitalised(deed));
  const [verb = ""] = (!NOTES.test(deed) && isRunning && !year && NOW.exec(deed)) || [];
  if (verb) return say(uncapitalised(verb.trim()), deed.slice(verb.length));
  const duties = year ? null : asDuties(deed);
  if (!duties) return null;
  const belong = `gehör${isRunning ? "" : "t"}${/ und die |, die /.test(duties) || /ungen\b/.test(duties) ? "en" : isRunning ? "t" : "e"}`;
  return words("Zu meinen Aufgaben", place, belong, at > 0 && "auch", duties, behind);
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

  tells,
  alsoBrings: "Außerdem bringe ich mit:",
  brings: "Das bringe ich mit:",
  closes: "Meinen Lebenslauf finden Sie anbei. Über eine Einladung zu einem Gespräch freue ich mich.",
  // Switzerland writes no ß.
  farewell: (country) => (country === "Switzerland" ? "Freundliche Grüsse" : "Mit freundlichen Grüßen"),
};
