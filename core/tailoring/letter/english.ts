import { listed } from "../../evidence/quoting";
import { dateIn } from "../../text/local-dates";
import { ALSO_ADJECTIVES, asVerbPhrase, openingForm } from "../../wording/english/verb-phrase";
import { articleFor } from "../../wording/english/words";
import { capitalised, uncapitalised } from "../../wording/rule";
import { words } from "../../writing/sentences";
import { spokenTitle, withArticle } from "../../writing/titles";
import { spokenLanguages } from "./held";
import { type Deed, inFull, type LetterVoice } from "./voice";

/** "Fork lift driver" is no name; "Shift Leader" is written like one. */
const titleInSentence = (title: string) =>
  /^\p{Lu}[\p{Ll}-]+(?: \p{Ll}+)+$/u.test(title) ? uncapitalised(title) : title;

/** "In 2024, cut waste by half": the time stays in front of the sentence. */
const TIMED = /^((?:In|Since|From|During|Over|Every|Within) [^,]{2,30}), (?=\p{Ll})/u;

const SINCE = /(?<!\w)since (?:\w+ )?(?:19|20)\d\d/i;
/** A line of a résumé does without an article: "Built regression suite of 640 cases". */
const COLLECTION =
  /^(\p{Ll}+ )((?!an? |the |my |our |one )(?:[\p{L}-]+ )?(?:team|crew|group|suite|set|range|fleet|network|budget|portfolio|database|library|list|shift|class|pool) of )/u;
const withItsArticle = (phrase: string) =>
  phrase.replace(COLLECTION, (_, verb: string, things: string) => `${verb}${articleFor(things)} ${things}`);

/** "Reach truck operator" and "Integrated pest management" open with no verb. */
const IS_SOMEBODY = /^\p{L}+(?: [\p{L}\d]+){1,3}(?:er|or|ist|ant|man)$/u;

const OBJECT = /^\S+ (?:\d|(?:the|an?|my|our|all|new|two|three|four|five)(?!\p{L}))/u;
const isThing = (line: string) =>
  (IS_SOMEBODY.test(line.split(",")[0] ?? "") && spokenTitle(line.split(",")[0] ?? "", "en") !== "") ||
  (ALSO_ADJECTIVES.has(line.split(" ", 1)[0]?.toLowerCase() ?? "") && !OBJECT.test(line));

/** "In charge of 12 hectares" says what somebody is. */
const IS_SO = /^(?:In charge of|Responsible for|Accountable for) /;

function tells({ line, employer, isRunning }: Deed, at: number): string | null {
  const [timed = "", when = ""] = TIMED.exec(line) ?? [];
  const deed = line.slice(timed.length);
  const place = employer.startsWith("(") ? "" : employer;
  const behind = employer !== place && employer;
  const form = isThing(deed) ? null : openingForm(capitalised(deed));
  // What has lasted since a year is told in another tense: "I have been acting as supervisor since 2022".
  const isLasting = isRunning && form !== "past" && SINCE.test(deed);
  const phrase =
    form &&
    asVerbPhrase(
      capitalised(deed),
      isLasting ? "gerund" : !isRunning ? "past" : form === "gerund" ? "base" : undefined,
    );
  const isAlso = at === 1 && !place;
  const opening = isLasting ? (isAlso ? "I have also been" : "I have been") : isAlso ? "I also" : "I";
  if (phrase) return words(when || place, when && place, opening, withItsArticle(phrase), behind);
  if (!IS_SO.test(line)) return null;
  return words(place, isLasting ? opening : `${opening} ${isRunning ? "am" : "was"}`, uncapitalised(line), behind);
}

/** "… or be willing to complete it" */
const WILL_DO = /(?:willing(?:ness)?|ready|prepared) (to .*?)(?<!\p{L})(?:it|one|this|that|them)(?!\p{L})([^(]*)/iu;
/** A résumé and an advert leave out its article. */
const PAPER_AS_NAME = /^(?!(?:an?|the|your) ).*(?:certificat(?:e|ion)|licen[cs]e|course|card|ticket|qualification)$/i;

/** "December 28, 2026" */
const MONTH_FIRST = /^(?:United States|USA|Canada|Philippines)$/;

function speaks(languages: readonly string[]): string {
  const spoken = spokenLanguages(languages);
  return spoken.length ? `I speak ${listed(spoken, "en")}` : "";
}

export const ENGLISH: LetterVoice = {
  head: ({ title, company, contact, reference, country }, today) => [
    company,
    MONTH_FIRST.test(country) ? today.toLocaleDateString("en-US", inFull) : dateIn("en", today, inFull),
    words(
      "Application",
      title && `for the position of ${title}`,
      reference && `(${/ /.test(reference) ? "" : "ref. "}${reference})`,
    ),
    `Dear ${contact || "Hiring Team"},`,
  ],

  applies: ({ title, company }) =>
    words(`I am applying for the ${title ? "above" : "advertised"} position`, company && `at ${company}`),

  freelance: "freelance",
  as: (title) => `as ${withArticle(titleInSentence(title))}`,
  introduces({ work, employer, from, until, leads }) {
    const role = words(work, employer);
    const now = leads && `, also as ${leads}`;
    if (!until) return `${from ? `I have worked ${role} since ${from}` : `I work ${role}`}${now}`;
    return from && from < until
      ? `From ${from} to ${until} I worked ${role}${now}`
      : `Most recently I worked ${role}${leads && ` and ${leads}`}`;
  },

  tells,
  speaks,
  brings: "What I bring to the role:",
  alsoBrings: "Also relevant:",
  isWilling(thing, clause) {
    const [, will = "to get ", behind = ""] = WILL_DO.exec(clause) ?? [];
    return `I am willing ${will}${PAPER_AS_NAME.test(thing) ? "the " : ""}${thing}${behind.trimEnd()}.`;
  },
  answers: (asked, word) => `As to your question “${asked}”: ${word}`,
  closes: (asksFor) => `My ${asksFor} is enclosed. I would be glad to discuss the role with you in an interview.`,
  farewell: () => "Kind regards,",
};
