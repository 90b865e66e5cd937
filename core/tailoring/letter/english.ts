import { listed } from "../../evidence/quoting";
import { asVerbPhrase, conjugatePhrase, hasClearObject, openingForm } from "../../wording/english/verb-phrase";
import { capitalised, uncapitalised } from "../../wording/rule";
import { inThePast, withArticle } from "../../writing/summary/english";
import { words } from "../../writing/summary/voice";
import { inTurn, type LetterVoice } from "./voice";

/** What happened in a year, or went from one figure to another, is over also in a job that lasts. */
const IS_OVER = /\b(?:19|20)\d\d\b|\bfrom \S+ to \S/;

const isDeed = (line: string) => ["past", "base"].includes(openingForm(line) ?? "");

/** "Provides care" as "Provide care". */
const inFirstPerson = (line: string) => capitalised(conjugatePhrase(uncapitalised(line), "third", "base") ?? line);

/** "Fork lift driver" is no name; "Shift Leader" is written like one. */
const titleInSentence = (title: string) =>
  /^\p{Lu}[\p{Ll}-]+(?: \p{Ll}+)+$/u.test(title) ? uncapitalised(title) : title;

export const ENGLISH: LetterVoice = {
  head: ({ title, company, contact, date }) => [
    company,
    date,
    title ? `Application for the position of ${title}` : "Application",
    `Dear ${contact || "Hiring Team"},`,
  ],

  applies: (title, company) =>
    words(
      "I am applying for",
      title ? `the position of ${title}` : "the advertised position",
      company && `at ${company}`,
    ),

  introduces({ title, employer, from, until }) {
    const role = words(withArticle(titleInSentence(title)), employer);
    if (!until) return from ? `I have worked as ${role} since ${from}` : `I work as ${role}`;
    return from && from < until ? `From ${from} to ${until} I worked as ${role}` : `Most recently I worked as ${role}`;
  },

  answers: (names) => `What you ask for and I bring: ${listed(names, "en")}`,
  alsoBrings: (name) => `I also bring: ${name}`,

  tells({ line: written, employer, isCurrent, isSamePlace, neighbours }, turn) {
    const line = inFirstPerson(written);
    // "Fixed assets accounting" begins like a deed. Before an article, or among lines that tell deeds, it is one.
    const others = neighbours.filter((other) => other !== written);
    const isAmongDeeds = 2 * others.filter((other) => isDeed(inFirstPerson(other))).length > others.length;
    if (!isDeed(line) || !(hasClearObject(line) || isAmongDeeds)) return "";
    const isRunning = openingForm(line) === "base" && isCurrent && !IS_OVER.test(line);
    const phrase = isRunning ? asVerbPhrase(line, "base") : inThePast(line);
    if (!phrase) return "";
    return isSamePlace
      ? `${inTurn(turn, "There I", "I also", "In addition, I")} ${phrase}`
      : `${employer}, I ${phrase}`;
  },

  examples: "From my work so far:",
  inList: inFirstPerson,
  closes: "My resume is enclosed. I would be glad to discuss the role with you in an interview.",
  farewell: "Kind regards,",
};
