/*
 * Holds the English sentences for the plan, the questions, the letter and the report in one Words
 * object. Entries that need particulars are functions returning finished sentences, and the rest
 * are fixed strings. The step titles are more than display text: tailor.ts looks for them inside a
 * priority to learn which step it means, so a priority worded with an older title would no longer
 * match after a change.
 */
import { listed, quoted } from "../../evidence/quoting";
import { oneOrMany } from "../../text/plural";
import { LONGEST_ASKED, LONGEST_TALE, type Particulars, type Words } from "./words";

/**
 * The default lets callers pass `quotes[0]` from an empty list without a check.
 */
const quote = (text = "", longest?: number) => quoted(text, "en", longest);
const list = (items: readonly string[]) => listed(items, "en");
/**
 * `terms` and `quotes` run in parallel: the quote at a position is the person's own word for the
 * term at the same position. "PostgreSQL" with "Postgres" reads as PostgreSQL (you wrote
 * Postgres), each in quotation marks.
 */
const renamings = ({ terms, quotes }: Particulars) =>
  list(terms.map((term, at) => `${quote(term)} (you wrote ${quote(quotes[at])})`));
/** "" where a line rose for what came of it. */
const asked = ({ demand, terms }: Particulars) =>
  demand ? `The posting says ${quote(demand, 140)}.` : terms.length ? `The posting asks for ${list(terms)}.` : "";

export const ENGLISH: Words = {
  steps: {
    words: {
      title: "Use the posting's own words",
      area: "Skills",
      change: (step) => `Add ${renamings(step)} to your skills.`,
      why: () => "You show this under another name, and a search for the posting's word would miss you.",
      done: (step) => `Added the posting's own words: ${renamings(step)}.`,
    },
    order: {
      title: "Lead with the work this job asks for",
      area: "Experience",
      // Only the first quote serves as the example, however many lines move up.
      change: ({ quotes }) => `In each role, move up the lines that answer this job, such as ${quote(quotes[0])}.`,
      // `asked` may give "", and trim then removes the blank that would open the sentence.
      why: (step) => `${asked(step)} The first lines of a role are the ones that get read.`.trim(),
      done: ({ quotes }) => `Moved up the lines that answer this job, such as ${quote(quotes[0])}.`,
    },
    skills: {
      title: "Put the skills it asks for first",
      area: "Skills",
      change: ({ terms }) => `Begin your skills with ${list(terms)}.`,
      why: () => "Whoever checks your list against the posting finds them at once.",
      done: ({ terms }) => `Your skills now begin with ${list(terms)}.`,
    },
  },
  // Builds all three wordings and picks one by `form`, with "used" as the default. The same keys
  // stand in `choices` below, so a new form needs its answers there as well.
  question: (asked, form = "used") =>
    ({
      used: `The posting asks for ${quote(asked, LONGEST_ASKED)}. Have you worked with it?`,
      held: `The posting asks for ${quote(asked, LONGEST_ASKED)}. Do you have it?`,
      willing: `The posting asks for ${quote(asked, LONGEST_ASKED)}. Would you do it? If you have it already, say so.`,
    })[form],
  choices: { used: ["Yes", "No"], held: ["Yes", "No"], willing: ["I have it", "I would do it", "No"] },
  ownChoice: {
    before: "The posting asks for",
    behind:
      "What else counts in your favour that isn't in your resume yet? Write it as an employer should read it, or leave it empty.",
  },
  example: {
    leads: "Led a team of eight for two years",
    teaches: "Trained two apprentices up to their exam",
    sells: "Raised weekly sales from 9,000 to 14,000",
    saves: "Cut the cost of goods from 33% to 29%",
    improves: "Cut waste from 6% to 3% in a year",
    serves: "Advised about 30 customers a day",
    mends: "Serviced 12 machines every month",
    checks: "Checked 200 parts a shift",
    records: "Wrote the weekly report for three sites",
    plans: "Planned the shifts of 20 people",
  },
  letter: {
    salary: "My salary expectation is ___.",
    pay: "My current salary is ___.",
    start: "I could start from ___.",
    notice: "My notice period is ___.",
    hours: "I would like to work ___.",
  },
  enclosed: {
    references: {
      question: "The posting asks for references. Who are they, and how can each be reached? The letter lists them.",
      heading: "References",
    },
    documents: {
      question: "The posting asks for certificates or samples. Which will you enclose? The letter lists them.",
      heading: "Enclosed",
    },
  },
  tale: (asked) =>
    `The posting says ${quote(asked, LONGEST_TALE)}. Write your answer in whole sentences: it goes into the letter exactly as you write it.`,
  why: "Why do you want this job? Write one or two whole sentences: they go into the letter exactly as you write them.",
  points: "Which lines of your resume should the letter name? They stand in it word for word.",
  toConfirm: {
    line: "Write your own line about it. It is added exactly as you write it.",
    choice: "Answer the question about it. Nothing is added unless you say yes.",
  },
  // The brackets matter, because + binds tighter than the question mark: without them the ending
  // would belong to one branch only. Either ending brings the full stop, so the sentence closes
  // properly with or without something close.
  confirm: (skill, demand, closeTo) => ({
    title: `Confirm ${quote(skill)}`,
    why:
      (demand ? `The posting says ${quote(demand, 140)}` : "The posting asks for it") +
      (closeTo ? `, and your resume names something close: ${quote(closeTo)}.` : "."),
  }),
  // `skills` arrives as finished text, and "" means that the posting names none. Without a title
  // the sentence begins "The posting asks for".
  asks: (title, skills) =>
    skills
      ? `${title ? `The posting for ${title}` : "The posting"} asks for ${skills}.`
      : "The posting names no specific skills, so its tasks decide.",
  // With `isAll` set, `skills` is not used.
  shown: (skills, isAll) => (isAll ? "You have all of that." : `Of these, you have ${skills}.`),
  noFooting: "Your resume shows nothing of this work yet.",
  onlyIfConfirmed: "Anything else is added only if you confirm it.",
  youConfirmed: "You confirmed this.",
  // Takes text that tailor.ts has already listed and quoted, so quoting it here would double the
  // marks.
  added: (skills) => `Added ${skills}, which you confirmed.`,
  // `lines` likewise comes with its quotation marks.
  replaced: (lines) => `What you wrote takes the place of ${lines}.`,
  // `lines` is a count here, not text: 1 gives "1 line" and 3 gives "3 lines". tailor.ts leaves
  // the sentence out for 0.
  tidied: (lines) => `Improved the wording of ${lines} ${oneOrMany(lines, "line", "lines")}.`,
  nothingChanged: "We changed no line: your material allows nothing closer to this job.",
  editsKept: "Started from the version you edited, so your own wording stays.",
  notInOriginal: (text) => `${quote(text)} is not in your original resume.`,
  suggest: {
    // `skills` names at most three terms, already quoted by the caller; the two suggestions below
    // get bare text and quote it themselves.
    confirm: (skills) => `Still open: ${skills}. If you have that, say so in the questions and tailor again.`,
    task: (demand) =>
      `The posting also asks for ${quote(demand, 140)}. If you have done this kind of work, make sure a line says so.`,
    // Meant for a fitting line without a digit. It asks for a true figure and proposes none, so
    // the number has to come from the person.
    figure: (line) => `${quote(line)} fits this job. A true figure or result would make it stronger.`,
  },
};
