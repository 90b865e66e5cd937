import { listed } from "../../evidence/quoting";
import { dateIn } from "../../text/local-dates";
import { anyOf, uncapitalised } from "../../wording/rule";
import { asParagraph, words } from "../../writing/sentences";
import { spokenTitle } from "../../writing/titles";
import { paperIn, spokenLanguages } from "./held";
import { type Deed, type Held, inFull, type LetterVoice } from "./voice";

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
/** "Betreuung von 12 Kindern": a verb that became a noun, and takes "die". */
const DUTY =
  /^(?:\p{Lu}\p{Ll}+- und )?\p{Lu}\p{Ll}*(?:ung|tion|pflege|analyse|annahme|aufnahme|ausgabe) (?:von|der|des|eine[rs]|für|auf|in|im|am|bei|beim) /u;
/** The line goes on in notes. */
const NOTES = /,(?! (?:davon|darunter) )|[;:]|\. |(?<!-) (?:und|sowie|inkl\.) (?=\p{Lu})/u;

function tells({ line, employer, isRunning }: Deed, at: number): string | null {
  const place = employer.startsWith("(") ? "" : employer;
  const behind = employer !== place && employer;
  const [year = ""] = YEAR.exec(line) ?? [];
  const deed = line.slice(year.length).replace(/^(?:Ich )?[Hh]abe /, "");
  const say = (verb: string, rest: string) => {
    const opening = year.trim() || place || (at > 0 && "Außerdem");
    return words(opening ? `${opening} ${verb} ich` : `Ich ${verb}`, year && place, rest, behind);
  };
  if (NOTES.test(deed)) return null;
  if (WHOLE_OBJECT.test(deed) && DONE.test(deed) && !BY_ITSELF.test(deed))
    return say("habe", /^\p{Lu}\p{L}+(?:en|innen) /u.test(deed) ? deed : uncapitalised(deed));
  if (year) return null;
  const [verb = ""] = (isRunning && NOW.exec(deed)) || [];
  if (verb) return say(uncapitalised(verb.trim()), deed.slice(verb.length));
  if (spokenTitle(deed.split(" ")[0] ?? "", "de")) return words("Ich", isRunning ? "bin" : "war", place, deed, behind);
  if (!DUTY.test(deed)) return null;
  const belongs = isRunning ? "gehört" : "gehörte";
  return at > 0 && !employer
    ? `Auch die ${deed} ${belongs} dazu`
    : words("Zu meinen Aufgaben", place, belongs, at > 0 && "auch", "die", deed, behind);
}

/** "… oder die Bereitschaft, diese berufsbegleitend zu machen": the pronoun tells the article. */
const WILL_DO =
  /(?:bereit\p{Ll}*),? (?:dazu, )?(\p{Ll}+) ((?:[\p{L}\d]+ )*?(?:zu \p{Ll}+|\p{Ll}+zu\p{Ll}+en))(?!\p{L})/iu;
const ARTICLES: [pronoun: RegExp, article: string][] = [
  [/^(?:ihn|diesen|einen)$/, "den"],
  [/^(?:sie|diese|eine)$/, "die"],
  [/^(?:es|dies(?:es)?|eines)$/, "das"],
];

/** "den Führerschein": what a paper is called by tells its article. */
const HAD: [article: string, noun: RegExp][] = [
  ["den", /^\p{Lu}\p{L}*(?:schein|nachweis|brief|ausweis|abschluss|bachelor|master|pass)(?!\p{L})/iu],
  ["die", /^\p{Lu}\p{L}*(?:lizenz|karte|urkunde|approbation|matura)(?!\p{L})/iu],
  ["das", /^\p{Lu}\p{L}*(?:diplom|zertifikat|abitur)(?!\p{L})/iu],
];
const DONE_WITH: typeof HAD = [
  ["den", /^\p{Lu}\p{L}*(?:kurs|lehrgang)(?!\p{L})/iu],
  ["die", /^\p{Lu}\p{L}*(?:prüfung|ausbildung|lehre|schulung)(?!\p{L})/iu],
  ["das", /^\p{Lu}\p{L}*(?:studium|examen)(?!\p{L})/iu],
];

function holds(papers: readonly string[]): string {
  const named = (nouns: typeof HAD) =>
    papers.map(paperIn).flatMap((name) => {
      const [article] = nouns.find(([, noun]) => noun.test(name)) ?? [];
      return article ? `${article} ${name}` : [];
    });
  const [had, done] = [named(HAD), named(DONE_WITH)];
  return asParagraph([
    had.length ? `Ich habe ${listed(had, "de")}` : "",
    done.length ? `Ich habe ${listed(done, "de")} abgeschlossen` : "",
  ]);
}

function knows({ skills, languages }: Pick<Held, "skills" | "languages">): string {
  const spoken = spokenLanguages(languages);
  return asParagraph([
    skills.length ? `Zu meinen Kenntnissen gehören ${listed(skills, "de")}` : "",
    spoken.length ? `Ich spreche ${listed(spoken, "de")}` : "",
  ]);
}

export const GERMAN: LetterVoice = {
  head: ({ title, company, contact, reference }, today) => [
    company,
    dateIn("de", today, inFull),
    words(
      "Bewerbung",
      title && `um die Stelle „${title}“`,
      reference && `(${/ /.test(reference) ? "" : "Kennziffer "}${reference})`,
    ),
    greeting(contact),
  ],

  applies: ({ post }) => `ich bewerbe mich um die ${post ? `Stelle „${post}“` : "ausgeschriebene Stelle"}`,

  freelance: "selbstständig",
  as: (title) => `als ${title}`,
  introduces({ work, employer, from, until, leads }) {
    const role = words(work, employer);
    const now = leads && `, ${until ? "zuletzt" : "heute"} als ${leads}`;
    if (!until) return `${from ? `Seit ${from}` : "Zurzeit"} arbeite ich ${role}${now}`;
    return from && from < until
      ? `Von ${from} bis ${until} arbeitete ich ${role}${now}`
      : `Zuletzt arbeitete ich ${role}${leads && ` und als ${leads}`}`;
  },

  tells,
  holds,
  knows,
  brings: () => "Das bringe ich mit:",
  isWilling(thing, clause) {
    const [, pronoun = "", will = ""] = WILL_DO.exec(clause) ?? [];
    const article = ARTICLES.find(([word]) => word.test(pronoun))?.[1];
    if (!article) return "";
    const ending = article === "den" ? "en" : "e";
    const name = thing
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
