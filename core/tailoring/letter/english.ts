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

/** Opens a noun that is surely no name, so that it can follow "includes" with a small letter. */
const WORK_AS_NOUN = /^(?:\d|(?:All|Full|One|Roughly|About|Over|\p{Lu}\p{Ll}+(?:ing|ly|ions?|ment|ance|care|port)) )/u;
const SINCE = /(?<!\w)since (?:\w+ )?(?:19|20)\d\d/i;
const SAYS_MORE = /[;:] | (?:was|were|is|are|has|have|had|rose|fell|grew|went|dropped|came|sank) /;

function tells({ line, employer, isRunning }: Deed, at: number): string | null {
  const [timed = "", when = ""] = TIMED.exec(line) ?? [];
  const deed = line.slice(timed.length);
  const place = employer.startsWith("(") ? "" : employer;
  const behind = employer !== place && employer;
  const form = openingForm(capitalised(deed));
  // What has lasted since a year is told in another tense: "I have been acting as supervisor since 2022".
  const isLasting = isRunning && form !== "past" && SINCE.test(deed);
  const phrase =
    form && asVerbPhrase(capitalised(deed), isLasting ? "gerund" : isRunning && form === "gerund" ? "base" : undefined);
  const isAlso = at === 1 && !place;
  const opening = isLasting ? (isAlso ? "I have also been" : "I have been") : isAlso ? "I also" : "I";
  if (phrase) return words(when || place, when && place, opening, phrase, behind);
  if (timed || !WORK_AS_NOUN.test(line) || SAYS_MORE.test(line)) return null;
  return words("My work", place, at > 0 && "also", isRunning ? "includes" : "included", uncapitalised(line), behind);
}

/** "on 1 March", "in March", "immediately" */
function onDate(date: string): string {
  const day = date.replace(/^first of /i, "1 ");
  if (!/^(?:\d|\p{Lu})/u.test(day)) return day;
  return `${/(?<!\d)\d{1,2}(?!\d)/.test(day) ? "on" : "in"} ${day}`;
}

export const ENGLISH: LetterVoice = {
  head: ({ title, company, contact, reference, country }, today) => [
    company,
    MONTH_FIRST.test(country) ? today.toLocaleDateString("en-US", inFull) : dateIn("en", today, inFull),
    words("Application", title && `for the position of ${title}`, reference && `(ref. ${reference})`),
    `Dear ${contact || "Hiring Team"},`,
  ],

  applies: ({ title, company }) =>
    words(
      "I am applying for",
      title ? `the position of ${title}` : "the advertised position",
      company && `at ${company}`,
    ),

  freelance: "freelance",
  introduces({ title, employer, from, until, leads }) {
    const role = words(title === this.freelance ? title : `as ${withArticle(titleInSentence(title))}`, employer);
    const now = leads && `, ${until ? "most recently" : "now"} as ${leads}`;
    if (!until) return `${from ? `I have worked ${role} since ${from}` : `I work ${role}`}${now}`;
    return from && from < until
      ? `From ${from} to ${until} I worked ${role}${now}`
      : `Most recently I worked ${role}${leads && ` and ${leads}`}`;
  },

  tells,
  // Whatever a line of a resume is, a deed or a name, it can follow these.
  alsoBrings: (enclosed) => `My ${enclosed} also shows:`,
  brings: (enclosed) => `My ${enclosed} shows:`,
  wishes: {
    salary: (sum) => `My salary expectation is ${sum}`,
    pay: (sum) => `My current salary is ${sum}`,
    start: (date) => `I could start ${onDate(date)}`,
    notice: (time) => `My notice period is ${time}`,
    hours: (time) =>
      `I would like to work ${time}${/\d$/.test(time) ? " hours" : ""}${/\d$|hours$/.test(time) ? " a week" : ""}`,
  },
  answers: (asked, word) => `As to your question “${asked}”: ${word}`,
  closes: (asksFor) => `My ${asksFor} is enclosed. I would be glad to discuss the role with you in an interview.`,
  farewell: () => "Kind regards,",
};
