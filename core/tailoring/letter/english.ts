import { dateIn } from "../../text/local-dates";
import { asVerbPhrase, openingForm } from "../../wording/english/verb-phrase";
import { capitalised, uncapitalised } from "../../wording/rule";
import { words } from "../../writing/sentences";
import { withArticle } from "../../writing/titles";
import { type Deed, inFull, type LetterVoice } from "./voice";

const MONTH_FIRST = /^(?:United States|USA|Canada|Philippines)$/;

/** "Fork lift driver" is no name; "Shift Leader" is written like one. */
const titleInSentence = (title: string) =>
  /^\p{Lu}[\p{Ll}-]+(?: \p{Ll}+)+$/u.test(title) ? uncapitalised(title) : title;

/** "In 2024, cut waste by half": the time stays in front of the sentence. */
const TIMED = /^((?:In|Since|From|During|Over|Every|Within) [^,]{2,30}), (?=\p{Ll})/u;

function tells({ line, employer, isRunning }: Deed, at: number): string | null {
  const [timed = "", when = ""] = TIMED.exec(line) ?? [];
  const deed = line.slice(timed.length);
  const form = openingForm(capitalised(deed));
  const phrase = form && asVerbPhrase(capitalised(deed), isRunning && form === "gerund" ? "base" : undefined);
  if (!phrase) return null;
  const place = employer.startsWith("(") ? "" : employer;
  return words(
    when || place,
    when && place,
    at === 1 && !place ? "I also" : "I",
    phrase,
    employer !== place && employer,
  );
}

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

  tells,
  alsoBrings: "I also bring:",
  brings: "What I would bring to the job:",
  closes: "My resume is enclosed. I would be glad to discuss the role with you in an interview.",
  farewell: () => "Kind regards,",
};
