import { spelledOut } from "../guard/number-words";
import { listOf } from "../sentences";
import { type Voice, words } from "./voice";

const LONGEST_JOINED = 150;
/** The nouns that open a line and whose gender their ending tells. */
const ARTICLES: [noun: RegExp, article: string][] = [
  [/^\p{Lu}\p{Ll}{3,30}(?:ung|tion|nahme|analyse|pflege|kontrolle)$/u, "die"],
  [/^(?:Aufbau|Ausbau|Umbau|Abbau|Neuaufbau|Relaunch|Rollout|Einkauf|Verkauf|Vertrieb)$/, "der"],
];
export const PAST_VERB = /^(?:\p{Lu}\p{Ll}{3,30}te|Gewann|Übernahm|Schuf|Beriet) /u;

/** "Steigerung des Umsatzes" as "die Steigerung des Umsatzes"; "" where an article or a plural would be a guess. */
export function asGermanSubject(line: string): string {
  const [, noun = ""] = /^(\S+) (?:de[rs]|eine[rs]|von|aller|für|zweier|dreier) /.exec(line) ?? [];
  const article = ARTICLES.find(([ending]) => ending.test(noun))?.[1];
  return article && !/[;:]/.test(line) ? `${article} ${line}` : "";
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
    const [first, ...others] = lines;
    if (!first) return "";
    const subject = asGermanSubject(first.text);
    if (!subject) return isLatest && !personal && PAST_VERB.test(first.text) ? first.text : "";
    const second = others
      .filter(({ text, hasResult }) => hasResult === first.hasResult && !/ und |,/.test(subject + text))
      .map(({ text }) => asGermanSubject(text))
      .find((other) => other && subject.length + other.length <= LONGEST_JOINED);
    const among = words("Zu", personal ? "meinen" : "den", first.hasResult ? "Erfolgen" : "Aufgaben", employer);
    const isOver = !first.hasResult && !role.period?.end.present;
    const [one, many] = isOver
      ? ["gehörte", "gehörten"]
      : first.hasResult
        ? ["zählt", "zählen"]
        : ["gehört", "gehören"];
    return second ? `${among} ${many} ${subject} und ${second}` : `${among} ${one} ${subject}`;
  },

  earlier: (title, employer) => words(`Zuvor als ${title}`, employer, "tätig"),
  products: (names, personal) => `${personal ? "Ich arbeite" : "Vertraut"} mit ${listOf(names, "de")}`,
  practices(names, personal) {
    // An adjective would have to be declined.
    const nouns = names.filter((name) => !name.includes(" "));
    if (nouns.length < 2) return "";
    return personal ? `Ich bringe Kenntnisse in ${listOf(nouns, "de")} mit` : `Kenntnisse in ${listOf(nouns, "de")}`;
  },
  aim: (role, personal) => `${personal ? "Ich suche" : "Angestrebt wird"} eine Position als ${role}`,
};
