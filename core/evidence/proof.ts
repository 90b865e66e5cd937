// What somebody has by their answer to "Do you have …?": skills, and papers such as a licence.

import { isPaper as soundsLikePaper } from "../jobs/match/posting-asks";
import { wordsIn } from "../text/words";
import { skillOf } from "../trades/skills/vocabulary";
import { capitalised } from "../wording/rule";
import { affirms, provenAmong, provenBy } from "./affirms";
import { isNoneOfThese, ownLineIn, placeIn, withYearOf } from "./answer-lines";
import { purposeOf } from "./line-purpose";
import { languageAsked, languageTold, type ToldLanguage } from "./told-language";
import type { Topic } from "./topics";

export type AskedTopic = Topic & { kind: "skill" | "demand" };

export const askedBy = (topic: AskedTopic) => (topic.kind === "skill" ? topic.name : topic.asked);

const isPaper = (name: string) => skillOf(name)?.isPaper === true;
/** "Working at Heights ticket" is a name, "a recognised qualification" is none. */
const NAMES_PAPER =
  /^(?!.*(?: or | oder | \/ |หรือ))(?:\S+ (?:\S+ ){0,5}(?:ticket|licen[cs]e|certificate|card)$|(?:\p{Lu}\S+ ?){1,2}(?:(?:für|nach|im|in|\() ?.{1,40})?$|(?:มี)?(?:ใบ|หนังสือรับรอง)\S+$)/u;

const MOST_WORDS_OF_A_NAME = 5;
/** "Valid G licence (company cars)" */
const nameOfPaper = (asked: string) => asked.replace(/^(?:valid|current|gültige\p{L}?|มี) ?|(?<=\S) ?\([^)]*\)?/giu, "");

/** What the thing asked for is called, where the posting names it; "" where it only describes it. */
export function paperAsked(topic: AskedTopic): string {
  const asked = nameOfPaper(askedBy(topic));
  const named = topic.kind === "demand" ? topic.names.find(isPaper) : undefined;
  return named ?? (soundsLikePaper(asked) && wordsIn(asked).length <= MOST_WORDS_OF_A_NAME ? asked : "");
}

interface Proof {
  skills: string[];
  papers: string[];
  languages: ToldLanguage[];
}

/** "Outlook, Excel": a line that names skills and nothing else belongs to their list, and to no job. */
export function skillsOfLine(answer: string): string[] {
  const names = ownLineIn(answer)?.split(/, | and | und | และ ?/) ?? [];
  return names.every((name) => skillOf(name) && !isPaper(name)) ? names : [];
}

export function proofIn(answer: string, topic: AskedTopic): Proof {
  const asked = askedBy(topic);
  const spoken = languageTold(answer, asked);
  if (spoken || languageAsked(asked)) return { skills: [], papers: [], languages: spoken ? [spoken] : [] };
  const listed = skillsOfLine(answer);
  if (listed.length) return { skills: listed, papers: [], languages: [] };
  const isHeld = purposeOf(topic) === "paper";
  const own = ownLineIn(answer);
  const place = placeIn(answer);
  if (own && isHeld && (!place || isNoneOfThese(place))) return { skills: [], papers: [own], languages: [] };

  const proven = topic.kind === "skill" ? provenBy(answer, asked) : provenAmong(answer, topic.names);
  const named = !own && isHeld && NAMES_PAPER.test(asked) && affirms(answer, asked) ? [nameOfPaper(asked)] : [];
  const papers = proven.some(isPaper) ? proven.filter(isPaper) : named;
  return {
    // Who holds the ticket for working at heights need not list the heights.
    skills: papers.length ? [] : proven,
    papers: papers.map((name) => withYearOf(answer, capitalised(name))),
    languages: [],
  };
}
