import { listed } from "../../evidence/quoting";
import { asVerbPhrase, openingForm } from "../../wording/english/verb-phrase";
import { verbOf } from "../../wording/english/verbs";
import { capitalised, uncapitalised } from "../../wording/rule";
import { spelledOut } from "../../writing/guard/number-words";
import { inSmallLetters, inThePast, withArticle } from "../../writing/summary/english";
import { words } from "../../writing/summary/voice";
import type { Skills } from "../sayable";
import { type Deed, inTurn, type LetterVoice } from "./voice";

const list = (items: readonly string[]) => listed(items, "en");

function experience({ products, fields }: Skills): string {
  const names = [...fields.map(inSmallLetters), ...products];
  return `${products.length || /[^s]s$/.test(names[0] ?? "") ? "with" : "in"} ${list(names)}`;
}

const placeOf = ({ employer, project }: Omit<Deed, "line">) => (project ? `in the project “${project}”` : employer);

/** "Schedule releases" may be a thing as well. Among tasks, or among lines that open with verbs, it is none. */
function asOrder(line: string): string {
  const [first = "", second = "of"] = line.split(" ");
  const hasObject = /^(?!of$|for$|and$)\p{Ll}/u.test(second) || /^Care for /.test(line);
  return verbOf(first, "base") && hasObject ? uncapitalised(line) : "";
}

/** "Reviews data and writes reports" as "Review data and write reports". */
function withoutThirdPerson(line: string): string {
  const baseOf = (word: string) =>
    [word.slice(0, -1), word.slice(0, -2), word.replace(/ies$/, "y")].find((base) => verbOf(base, "base"));
  const first = /^\w+[^s]s(?= (?!of |for |and ))/.exec(line)?.[0];
  if (!first || !baseOf(first)) return line;
  return line.replace(/(?<=^|, | and )\w+s(?= (?!of |for ))/g, (word) => baseOf(word) ?? word);
}

const DEGREE_IN = /^((?:[BM]\.?(?:A|S|Sc|Eng|BA|Ed)|Ph\.?D|LL\.?[BM])\.?|(?:Bachelor|Master) of \w+)(?:,| in) (.+)$/;

function educated(degree: string, school: string): string {
  const [, name, subject] = DEGREE_IN.exec(degree) ?? [];
  const held = name
    ? `${/^(?:M[.A-Z]|LL)/.test(name) ? "an" : "a"} ${name} in ${subject}`
    : `the qualification “${degree}”`;
  return words(`I hold ${held}`, school && `(${school})`);
}

export const ENGLISH: LetterVoice = {
  greeting: () => "Dear Hiring Team,",
  applies: (title, company) =>
    words(
      "I am applying for",
      title ? `the position of ${title}` : "the advertised position",
      company && `at ${company}`,
    ),

  introduces({ title, employer, isCurrent, years }) {
    const role = title && words(withArticle(title), employer);
    const time = years ? `${spelledOut(years, "en")} years of experience` : "";
    if (!role) return time && `I have ${time}`;
    if (!isCurrent) return `Most recently I worked as ${role}${time && `, and I have ${time} in such roles`}`;
    return time ? `I work as ${role} and have ${time} in such roles` : `I currently work as ${role}`;
  },

  task(text, turn) {
    const line = withoutThirdPerson(capitalised(text));
    const form = openingForm(line);
    const phrase = form ? form !== "past" && asVerbPhrase(line, "base") : asOrder(line);
    // "Our" turns into "your"; no other word for either side can be turned round safely.
    if (!phrase || /\b(?:you|your|yours|yourself|we|us|ours|I|me|my)\b/i.test(line)) return "";
    const work = phrase.replace(/\bour\b/g, "your");
    return inTurn(
      turn,
      `You are looking for someone to ${work}`,
      `You also need someone who can ${work}`,
      `Another part of the job is to ${work}`,
    );
  },

  asksFor: (skills, turn) =>
    `${inTurn(turn, "You ask for", "The role also calls for", "Your posting mentions")} experience ${experience(skills)}`,

  tells(deed) {
    const { line, isCurrent, isSamePlace, neighbours } = deed;
    const isPresent = isCurrent && ["base", "gerund"].includes(openingForm(line) ?? "");
    const sure = line.startsWith("I ") ? line.slice(2) : isPresent ? asVerbPhrase(line, "base") : inThePast(line);
    const phrase = sure || (isCurrent && neighbours.some(openingForm) && asOrder(line));
    if (!phrase) return "";
    const place = isSamePlace ? `in the same ${deed.project ? "project" : "role"}` : placeOf(deed);
    return words(place && `${place},`, "I", phrase);
  },

  cites: (deed, turn) =>
    `${words(inTurn(turn, "One example from my work", "An example from my time", "From my work"), placeOf(deed) || "so far")}: ${deed.line}`,

  lists: (duties, deed) =>
    words("My work", placeOf(deed), deed.isCurrent ? "includes" : "included", list(duties.map(inSmallLetters))),

  brings: (skills, isMore) => `I ${isMore ? "also " : ""}have experience ${experience(skills)}, which you ask for`,
  educated,
  speaks: (languages) => `I speak ${list(languages)}`,
  closes: "My resume is enclosed. I would be glad to discuss the role with you in an interview.",
  farewell: "Kind regards,",
};
