// German sentences made from lines that open with a noun.
import { isInfinitive } from "../../wording/german/infinitives";
import { uncapitalised } from "../../wording/rule";

/** The nouns that open a line and whose gender their ending tells. */
const ARTICLES: [noun: RegExp, article: string][] = [
  [/^\p{Lu}\p{Ll}{3,30}(?:ung|tion|nahme|analyse|pflege|kontrolle)$/u, "die"],
  [/^(?:Aufbau|Ausbau|Umbau|Abbau|Neuaufbau|Relaunch|Rollout|Einkauf|Verkauf|Vertrieb|Unterricht)$/, "der"],
];

/** "Einführung von Kanban, Senkung der Kosten" tells two things. */
const NEXT_DEED = /, (?=\p{Lu}\p{Ll}{2,30}(?:ung|tion|nahme|bau) (?:de[rs]|eine[rs]|von) )/u;
/** These can be said to have succeeded. */
export const CHANGE = /^die (?:Senkung|Steigerung|Verkürzung|Reduzierung|Erhöhung|Verdopplung|Halbierung) /;

const OPENS_LIKE_VERB =
  /^(\p{Lu}\p{Ll}{2,15})e (?:die|den|das|eine?n?|alle|unsere?n?|neue|täglich|\d+|zwei|drei|vier|fünf|sechs|sieben|acht|neun|zehn) \p{L}/u;
const LACKS_ICH =
  /^(?:(?:Habe?|Hatte|Konnte|Musste|Durfte|Sollte) (?!ich )|(?:War|Bin) (?:zuständig|verantwortlich|beteiligt|dafür|für) )/;

/** "Leite drei Kolonnen" and "Hab vorgeschlagen, …" lack only their subject; "Alle 38 Personen" lacks nothing. "" where it is not sure. */
export function withIch(line: string): string {
  const [, stem = ""] = OPENS_LIKE_VERB.exec(line) ?? [];
  const isVerb = stem !== "" && isInfinitive(`${uncapitalised(stem)}en`);
  return isVerb || LACKS_ICH.test(line) ? `Ich ${uncapitalised(line).replace(/^hab /, "habe ")}` : "";
}

/** Nobody introduces a thing every day. */
export const isDoneOnce = (line: string): boolean =>
  /^(?:Einführung|Aufbau|Ausbau|Umbau|Neuaufbau|Relaunch|Rollout|Umstellung|Eröffnung|Gründung|Umzug) /.test(line);

/** "Einführung der Kasse mitbetreut", "…, die Wartezeit sank": these are no names of a deed. */
const IS_CLAUSE = / \p{Ll}+(?:,|$)|, (?:die|der|das|was|wo\p{Ll}*) /u;

/** "Steigerung des Umsatzes" as "die Steigerung des Umsatzes"; "" where an article or a plural would be a guess. */
export function asGermanSubject(line: string): string {
  const [, noun = ""] = /^(\S+) (?:de[rs]|eine[rs]|von|aller|für|in|zweier|dreier) /.exec(line) ?? [];
  const article = ARTICLES.find(([ending]) => ending.test(noun))?.[1];
  return article && !/[;:]/.test(line) && !NEXT_DEED.test(line) && !IS_CLAUSE.test(line) ? `${article} ${line}` : "";
}

/** What a duty says by itself needs no frame around it. */
export function asGermanDuty(line: string, isOver: boolean): string {
  const [, remit] = /^(?:Verantwortung|Verantwortlich) für (.+)$/.exec(line) ?? [];
  if (remit) return `Ich ${isOver ? "war" : "bin"} verantwortlich für ${remit}`;
  const [, team] = /^(?:Leitung|Führung) eines Teams ((?:von|mit|aus) [^,]+)$/.exec(line) ?? [];
  if (!team || NEXT_DEED.test(team.replaceAll(" und ", ", "))) return "";
  return `Ich ${isOver ? "leitete" : "leite"} ein Team ${team}`;
}
