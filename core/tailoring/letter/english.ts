import { listed } from "../../evidence/quoting";
import { asVerbPhrase, hasClearObject, openingForm } from "../../wording/english/verb-phrase";
import { inThePast, withArticle } from "../../writing/summary/english";
import { words } from "../../writing/summary/voice";
import { inTurn, type LetterVoice } from "./voice";

/** What happened in a year, or went from one figure to another, is over also in a job that lasts. */
const IS_OVER = /\b(?:19|20)\d\d\b|\bfrom \S+ to \S/;

export const ENGLISH: LetterVoice = {
  head: ({ title, company, date }) => [
    company,
    date,
    title ? `Application for the position of ${title}` : "Application",
    "Dear Hiring Team,",
  ],

  applies: (title, company) =>
    words(
      "I am applying for",
      title ? `the position of ${title}` : "the advertised position",
      company && `at ${company}`,
    ),

  introduces({ title, employer, from, until }) {
    const role = words(withArticle(title), employer);
    if (!until) return from ? `I have worked as ${role} since ${from}` : `I work as ${role}`;
    return from && from < until ? `From ${from} to ${until} I worked as ${role}` : `Most recently I worked as ${role}`;
  },

  answers: (names) => `What you ask for and I bring: ${listed(names, "en")}`,
  alsoBrings: (name) => `I also bring: ${name}`,

  tells({ line, employer, isCurrent, isSamePlace, neighbours }, turn) {
    const form = openingForm(line);
    // "Fixed assets accounting" begins like a deed. Beside lines that all tell one, or before an article, it is one.
    const isDeed = (text: string) => ["past", "base"].includes(openingForm(text) ?? "");
    if (!isDeed(line) || !(hasClearObject(line) || neighbours.every(isDeed))) return "";
    const phrase = form === "base" && isCurrent && !IS_OVER.test(line) ? asVerbPhrase(line, "base") : inThePast(line);
    if (!phrase) return "";
    return isSamePlace
      ? `${inTurn(turn, "There I", "I also", "In addition, I")} ${phrase}`
      : `${employer}, I ${phrase}`;
  },

  examples: "From my work so far:",
  closes: "My resume is enclosed. I would be glad to discuss the role with you in an interview.",
  farewell: "Kind regards,",
};
