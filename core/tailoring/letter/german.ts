import { listed } from "../../evidence/quoting";
import { uncapitalised } from "../../wording/rule";
import { atEmployer } from "../../writing/employers";
import { spelledOut } from "../../writing/guard/number-words";
import { statesResult } from "../../writing/lines";
import { asGermanSubject, CHANGE, PAST_VERB } from "../../writing/summary/german";
import { words } from "../../writing/summary/voice";
import type { Skills } from "../sayable";
import { type Deed, inTurn, type LetterVoice } from "./voice";

const list = (items: readonly string[]) => listed(items, "de");

/** Behind "im Bereich" a name needs no declining. */
const experience = ({ products, fields }: Skills) =>
  [
    fields.length && `${fields.length > 1 ? "in den Bereichen" : "im Bereich"} ${list(fields)}`,
    products.length && `mit ${list(products)}`,
  ]
    .filter(Boolean)
    .join(" sowie ");

/** "Planung und Durchführung von …" is a plural and needs no article. */
const SEVERAL_NOUNS =
  /^(?:\p{Lu}\p{Ll}{3,30}, ){0,3}\p{Lu}\p{Ll}{3,30} und \p{Lu}\p{Ll}{3,30} (?:de[rs]|von|eine[rs]|aller|für) [^;:]+$/u;
/** "Behandlung orthopädischer Patienten". */
const NOUN_WITH_GENITIVE = /^\p{Lu}\p{Ll}{3,30}ung \p{Ll}{2,30}(?:ig|lich|isch|al|iv|end|ell|ern|et)er [^;:,]+$/u;
/** A posting that says "du", "Sie" or "wir" cannot be repeated in the applicant's voice. */
const ADDRESSES = /\b(?:du|dein\w{0,2}|dich|dir|Sie|Ihr\w{0,2}|wir|uns)\b/i;

const ADJECTIVE = /^\p{Lu}\p{Ll}{2,30}(?:ig|lich|isch|al|iv|end|ell|ein)e[rs]? \p{Lu}/u;

function belongs(isCurrent: boolean, isPlural: boolean): string {
  const [one, many] = isCurrent ? ["gehört", "gehören"] : ["gehörte", "gehörten"];
  return isPlural ? many : one;
}

function subjectOf(line: string): { subject: string; isPlural: boolean } | undefined {
  const subject = asGermanSubject(line);
  if (subject) return { subject, isPlural: false };
  if (NOUN_WITH_GENITIVE.test(line)) return { subject: `die ${line}`, isPlural: false };
  return SEVERAL_NOUNS.test(line) ? { subject: line, isPlural: true } : undefined;
}

const quoting = (text: string, turn: number) =>
  `${inTurn(turn, "In Ihrer Anzeige heißt es", "Sie schreiben außerdem", "Zu den Aufgaben lese ich auch")} „${text}“`;

const placeOf = ({ employer, project }: Omit<Deed, "line">) => (project ? `im Projekt „${project}“` : employer);

const surelyTellsDeed = (line: string) =>
  PAST_VERB.test(line) && /^\p{L}+ (?:d[aeiu]\w{1,2}|ein\w{0,2}|\d)/u.test(line);

/** "Leite den Einkauf", "Habe Türen eingebaut": only the "I" is left out. */
const IS_DOING = /^\p{Lu}\p{Ll}{2,30}e (?:den|die|das|eine?n?|\d+) /u;
const HAS_DONE = /^Habe .+(?:t|en)$/u;

export const GERMAN: LetterVoice = {
  greeting: () => "Sehr geehrte Damen und Herren,",
  applies: (title, company) =>
    words(
      "ich bewerbe mich",
      company && (atEmployer(company, "de") || `bei Ihnen (${company})`),
      title ? `um die Stelle „${title}“` : "um die ausgeschriebene Stelle",
    ),

  introduces({ title, employer, isCurrent, years }) {
    const time = years ? `${spelledOut(years, "de")} Jahre Erfahrung` : "";
    if (!title) return time && `Ich bringe ${time} im Beruf mit`;
    const role = words(isCurrent ? "Zurzeit arbeite ich als" : "Zuletzt arbeitete ich als", title, employer);
    return time ? `${role}; insgesamt bringe ich ${time} in diesem Beruf mit` : role;
  },

  task(text, turn) {
    const found = ADDRESSES.test(text) ? undefined : subjectOf(text.replace(/\bunser(?=e?[mnrs]?\b)/g, "Ihr"));
    if (!found) return /^(?:Du|Sie) \p{Ll}/u.test(text) ? quoting(text, turn) : "";
    const { subject, isPlural } = found;
    return inTurn(
      turn,
      `Zu der Stelle ${belongs(true, isPlural)} ${subject}`,
      `Hinzu ${isPlural ? "kommen" : "kommt"} ${subject}`,
      `Ebenfalls gefragt ${isPlural ? "sind" : "ist"} ${subject}`,
    );
  },

  asksFor: (skills, turn) =>
    `${inTurn(turn, "Sie suchen jemanden mit", "Wichtig ist Ihnen außerdem", "Ihre Anzeige nennt auch")} Erfahrung ${experience(skills)}`,

  tells(deed, turn) {
    const { line, isCurrent, isSamePlace } = deed;
    const place = isSamePlace ? "dort" : placeOf(deed);
    const [, verb, rest] = /^(?:Ich (?=\p{Ll}))?(\p{L}+) (.+)$/u.exec(line) ?? [];
    // "Erstellte Abrechnungen" tells of a deed where the lines around it do.
    const hasVerb =
      line.startsWith("Ich ") ||
      HAS_DONE.test(line) ||
      (isCurrent && IS_DOING.test(line)) ||
      (PAST_VERB.test(line) && [line, ...deed.neighbours].some(surelyTellsDeed));
    if (hasVerb && verb && rest && !/^(?:und|oder) /.test(rest))
      return place ? `${place} ${uncapitalised(verb)} ich ${rest}` : `Ich ${uncapitalised(verb)} ${rest}`;

    const [, remit] = /^Verantwort(?:ung|lich) (für .+)$/.exec(line) ?? [];
    if (remit && place) return `${place} ${isCurrent ? "bin" : "war"} ich verantwortlich ${remit}`;

    const found = subjectOf(line);
    if (!found) return "";
    const { subject, isPlural } = found;
    if (CHANGE.test(subject) && place && turn % 2) return `${place} gelang mir ${subject}`;
    if (CHANGE.test(subject) || (statesResult(line) && turn % 2 === 0))
      return words("Zu meinen Erfolgen", place, isPlural ? "zählen" : "zählt", subject);
    return place && turn % 2
      ? `${place} ${belongs(isCurrent, isPlural)} zu meinen Aufgaben ${isSamePlace ? "auch " : ""}${subject}`
      : words("Zu meinen Aufgaben", place, belongs(isCurrent, isPlural), subject);
  },

  cites: (deed, turn) =>
    `${words(inTurn(turn, "Ein Beispiel aus meiner Arbeit", "Dazu aus meiner Praxis", "Aus meiner Tätigkeit"), deed.isSamePlace ? "dort" : placeOf(deed))}: ${deed.line}`,

  lists(duties, deed) {
    const subjects = duties.flatMap((duty) => subjectOf(duty)?.subject ?? []);
    const bare = duties.map((duty) => (ADJECTIVE.test(duty) ? uncapitalised(duty) : duty));
    // An article before one and none before the next would limp.
    const [last, ...before] = (subjects.length === duties.length ? subjects : bare).reverse();
    const all = before.length ? `${before.reverse().join(", ")} sowie ${last}` : `${last}`;
    return `${words("Zu meinen Aufgaben", placeOf(deed), belongs(deed.isCurrent, / (?:und|sowie) /.test(all)))} ${all}`;
  },

  brings: (skills, isMore) =>
    `${isMore ? "Auch die" : "Die"} gewünschte Erfahrung ${experience(skills)} bringe ich mit`,
  educated: (degree, school) =>
    /^Ausbildung (?:zu[mr]|als) /.test(degree)
      ? words(`Meine ${degree}`, school && `(${school})`, "habe ich abgeschlossen")
      : words(`Ich habe den Abschluss „${degree}“`, school && `(${school})`),
  speaks: (languages) => `Ich spreche ${list(languages)}`,
  closes: "Meinen Lebenslauf finden Sie anbei. Über die Einladung zu einem Gespräch freue ich mich.",
  farewell: "Mit freundlichen Grüßen",
};
