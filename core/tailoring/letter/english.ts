import { dateIn } from "../../text/local-dates";
import { uncapitalised } from "../../wording/rule";
import { words } from "../../writing/sentences";
import { withArticle } from "../../writing/titles";
import { inFull, type LetterVoice } from "./voice";

const MONTH_FIRST = /^(?:United States|USA|Canada|Philippines)$/;

/** "Fork lift driver" is no name; "Shift Leader" is written like one. */
const titleInSentence = (title: string) =>
  /^\p{Lu}[\p{Ll}-]+(?: \p{Ll}+)+$/u.test(title) ? uncapitalised(title) : title;

export const ENGLISH: LetterVoice = {
  head: ({ title, company, contact, country }, today) => [
    company,
    MONTH_FIRST.test(country) ? today.toLocaleDateString("en-US", inFull) : dateIn("en", today, inFull),
    title ? `Application for the position of ${title}` : "Application",
    `Dear ${contact || "Hiring Team"},`,
  ],

  applies: ({ title, company }) =>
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

  brings: "What I would bring to the job:",
  closes: "My resume is enclosed. I would be glad to discuss the role with you in an interview.",
  farewell: () => "Kind regards,",
};
