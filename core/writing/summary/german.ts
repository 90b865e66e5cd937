import { listed } from "../../evidence/quoting";
import { atEmployer } from "../employers";
import { spelledOut } from "../guard/number-words";
import { statesResult } from "../lines";
import { type Voice, words } from "./voice";

/** The nouns that open a line and whose gender their ending tells. */
const ARTICLES: [noun: RegExp, article: string][] = [
  [/^\p{Lu}\p{Ll}{3,30}(?:ung|tion|nahme|analyse|pflege|kontrolle)$/u, "die"],
  [/^(?:Aufbau|Ausbau|Umbau|Abbau|Neuaufbau|Relaunch|Rollout|Einkauf|Verkauf|Vertrieb|Unterricht)$/, "der"],
];
const PAST_VERB = /^(?:\p{Lu}\p{Ll}{3,30}te|Gewann|Übernahm|Schuf|Beriet) /u;

/** "Umsatz um 11 % gesteigert" stands in a profile as it does among the lines. */
const ENDS_IN_DEED = /^\p{Lu}.* (?:ge|ver|er|be|hal|redu)\p{Ll}+t$/u;

/** "Einführung von Kanban, Senkung der Kosten" tells two things. */
const NEXT_DEED = /, (?=\p{Lu}\p{Ll}{2,30}(?:ung|tion|nahme|bau) (?:de[rs]|eine[rs]|von) )/u;
/** These can be said to have succeeded. */
export const CHANGE = /^die (?:Senkung|Steigerung|Verkürzung|Reduzierung|Erhöhung|Verdopplung|Halbierung) /;

/** "Einführung der Kasse mitbetreut", "…, die Wartezeit sank": these are no names of a deed. */
const IS_CLAUSE = / \p{Ll}+(?:,|$)|, (?:die|der|das|was|wo\p{Ll}*) /u;

/** "Steigerung des Umsatzes" as "die Steigerung des Umsatzes"; "" where an article or a plural would be a guess. */
export function asGermanSubject(line: string): string {
  const [, noun = ""] = /^(\S+) (?:de[rs]|eine[rs]|von|aller|für|in|zweier|dreier) /.exec(line) ?? [];
  const article = ARTICLES.find(([ending]) => ending.test(noun))?.[1];
  return article && !/[;:]/.test(line) && !NEXT_DEED.test(line) && !IS_CLAUSE.test(line) ? `${article} ${line}` : "";
}

/** What a duty says by itself needs no frame around it. */
export function asGermanDuty(line: string, personal: boolean, isOver: boolean): string {
  const [, remit] = /^(?:Verantwortung|Verantwortlich) für (.+)$/.exec(line) ?? [];
  if (remit)
    return `${personal ? `Ich ${isOver ? "war" : "bin"} v` : isOver ? "War v" : "V"}erantwortlich für ${remit}`;
  const [, team] = /^(?:Leitung|Führung) eines Teams ((?:von|mit|aus) [^,]+)$/.exec(line) ?? [];
  if (!team || NEXT_DEED.test(team.replaceAll(" und ", ", "))) return "";
  return `${personal ? (isOver ? "Ich leitete" : "Ich leite") : isOver ? "Leitete" : "Leitet"} ein Team ${team}`;
}

export const GERMAN: Voice = {
  opening({ title, years, employers, since }) {
    const [latest = ""] = employers;
    if (!years && since) return title && words(`Seit ${since} ${title}`, latest);
    if (!years) return title && words(title, latest && `mit Berufserfahrung ${latest}`);
    const count = spelledOut(years, "de");
    const experience = title ? `${title} mit ${count} Jahren Berufserfahrung` : `${count} Jahre Berufserfahrung`;
    if (!latest) return experience;
    if (employers.length === 1) return `${experience} ${latest}`;
    return since ? `${experience}, seit ${since} ${latest}` : `${experience}, zuletzt ${latest}`;
  },

  graduate: (degree, title, employer) => words(`${degree}, dazu Praxiserfahrung als ${title}`, employer),

  achievement({ lines, role, employer, isLatest }, personal) {
    const parts = lines.flatMap(({ text }) => text.split(NEXT_DEED)).filter(statesResult);
    for (const text of parts) {
      const subject = asGermanSubject(text);
      const isNote = isLatest && !personal && (PAST_VERB.test(text) || ENDS_IN_DEED.test(text));
      if (!subject && isNote) return text;
      const place = employer || (isLatest && atEmployer(role.organisation, "de") && "Dort");
      if (place && CHANGE.test(subject)) return words(place, "gelang", personal && "mir", subject);
      if (subject) return words("Zu", personal ? "meinen" : "den", "Erfolgen", employer, "zählt", subject);
    }
    return "";
  },

  earlier: (title, employer) => words(`Zuvor als ${title}`, employer, "tätig"),
  products: (names, personal) => `${personal ? "Ich arbeite" : "Vertraut"} mit ${listed(names, "de")}`,
  practices(names, personal) {
    // An adjective would have to be declined.
    const nouns = names.filter((name) => !name.includes(" "));
    if (nouns.length < 2) return "";
    return personal ? `Ich bringe Kenntnisse in ${listed(nouns, "de")} mit` : `Kenntnisse in ${listed(nouns, "de")}`;
  },
  aim: (role, personal) => `${personal ? "Ich suche" : "Angestrebt wird"} eine Position als ${role}`,
};
