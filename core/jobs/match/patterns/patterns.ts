import { isThai } from "../../../text/thai";

/**
 * What is recognised in a posting of one language. A hyphen stands where a word may go on: "-kenntnisse" also ends
 * "Englischkenntnisse", "qualifi-" begins "qualifications". "…" stands for a few more words, and "=" before what has to be the
 * whole text.
 */
export interface PostingPatterns {
  /** Headings, by what stands below them. Those that can head anything are told by their lines. */
  headings: Record<"tasks" | "needs" | "welcome" | "other", readonly string[]>;
  /** A line without a stop that begins so is a heading, whatever it goes on to say: "What we'd love to see". */
  opensQuestion: readonly string[];
  /** So is a short one with these: "Your week". */
  opensHeading: readonly string[];
  /** And a very short one with these that names what stands below: "You bring". */
  opensShortHeading: readonly string[];
  /** The employer speaks. A few words of it without a stop are a heading too: "We'd love to see". */
  we: readonly string[];
  /** They add nothing to a heading: "Key skills and knowledge". */
  fillsHeading: readonly string[];
  /** By these a sentence tells what the person must have or be. */
  needs: readonly string[];
  /** What is good to have, not needed. */
  welcome: readonly string[];
  /** Outside a list a sentence demands only by these: "you must", "is required". */
  obliges: readonly string[];
  /** What no résumé shows: character, health, being free on a day. */
  unprovable: readonly string[];
  /** How a demand may begin that says no more by it: "you must have". */
  leadsIn: readonly string[];
  /** What the person gets. */
  offers: readonly string[];
  /** How they apply. */
  applying: readonly string[];
  /** A sentence that begins so speaks of the employer, or of the vacancy as such. */
  employer: readonly string[];
  /** Unless it goes on so: "We would like to hear from people who". */
  asks: readonly string[];
  /** The person does something: "you will run the bar". */
  does: readonly string[];
  /** Before the people somebody works with, whose trade is not asked of them. */
  colleagues: readonly string[];
  /** Work at hours that not everybody can do. */
  hours: readonly string[];
}

const ESCAPED = /[.*+?^${}()|[\]\\]/g;

function sourceOf(phrase: string): string {
  const words = phrase
    .replace(/^[-=]|-$/g, "")
    .replace(ESCAPED, "\\$&")
    .replaceAll(" ", "\\s+")
    .replaceAll("…", ".{0,60}");
  if (phrase.startsWith("=")) return `^${words}$`;
  return isThai(phrase) || phrase.endsWith("-") ? words : `${words}(?!\\p{L})`;
}

const standsFree = (phrase: string) => !phrase.startsWith("-") && !isThai(phrase);

/** Where a word begins is looked for once, not for every phrase: whole postings are read by these. */
export function anyOf(phrases: readonly string[]): RegExp {
  const [free, inside] = [phrases.filter(standsFree), phrases.filter((phrase) => !standsFree(phrase))];
  const sources = [
    ...(free.length ? [`(?<![\\p{L}\\d])(?:${free.map(sourceOf).join("|")})`] : []),
    ...inside.map(sourceOf),
  ];
  return new RegExp(sources.join("|"), "iu");
}

export const beginsWith = (phrases: readonly string[]): RegExp =>
  new RegExp(`^(?:${phrases.map(sourceOf).join("|")})`, "iu");
