import { listed } from "../../evidence/quoting";
import { languageNamed } from "../../reading/words/languages";
import { skillOf } from "../../trades/skills/vocabulary";
import { asVerbPhrase } from "../../wording/english/verb-phrase";
import { articleFor } from "../../wording/english/words";
import { uncapitalised } from "../../wording/rule";
import { spelledOut } from "../guard/number-words";
import { withoutStop } from "../sentences";
import { type Voice, words } from "./voice";

/** Behind such a phrase, "at Kestrel" would belong to its last part or stand beside another "at". */
const TAKES_NO_PLACE = /[,;:(]| (?:at|that|which|who|when|while) /;
/** There is only one of them, or many, or the sound of its first letters is not sure. */
const WITHOUT_ARTICLE =
  /^(?:(?:Head|Chief|Director|Vice|President|Owner|Founder|Co-[Ff]ounder)(?: |$))| (?:Staff|Crew|Personnel)$/u;

/** "a Data Analyst", "Head of Science". */
export function withArticle(title: string): string {
  const [first = ""] = title.split(" ");
  // "CNC", "HGV" and "SAP" are spelled out.
  const isSpelled = /^\p{Lu}{2,4}$/u.test(first);
  const article = isSpelled ? (/^[AEFHILMNORSX]/.test(first) ? "an" : "a") : articleFor(first.toLowerCase());
  return words(!WITHOUT_ARTICLE.test(title) && article, title);
}

/** "Route Planning" in a sentence; "English teaching" and "SAP support" keep their names. */
export function inSmallLetters(term: string): string {
  return term.replace(/\b\p{Lu}\p{Ll}+\b/gu, (word) => {
    const skill = skillOf(word);
    const isName = languageNamed(word) || /^(?:Android|Microsoft|Google|Six|Sigma|Scrum|Windows)$/.test(word);
    return isName || skill?.isProduct ? word : word.toLowerCase();
  });
}

/** "Rewired 70 houses": no table has every verb, but only a verb stands so before an object. */
const UNLISTED_VERB = /^\p{Lu}\p{Ll}{2,20}ed (?:\d|an? |the )/u;

export const inThePast = (line: string) =>
  asVerbPhrase(line, "past") ?? (UNLISTED_VERB.test(line) ? uncapitalised(withoutStop(line)) : null);

export const ENGLISH: Voice = {
  opening({ title, years, lately, employers, since }) {
    const [latest = "", earlier] = employers;
    if (!years)
      return title && words(title, since ? words(latest, `since ${since}`) : latest && `with experience ${latest}`);
    const experience = words(title && `${title} with`, spelledOut(years, "en"), "years of experience");
    if (!latest) return experience;
    if (employers.length === 1) return `${experience} ${latest}`;
    if (employers.length === 2 && earlier) return `${experience} ${latest} and ${earlier.replace(/^at /, "")}`;
    if (!since) return `${experience}, most recently ${latest}`;
    return `${experience}, ${lately ? `the last ${spelledOut(lately, "en")}` : "now"} ${latest}`;
  },

  graduate: (degree, title, employer) => words(`${degree}, with practical experience as`, withArticle(title), employer),

  achievement({ lines, role, employer, isLatest }, personal) {
    const deed = lines.map(({ text }) => inThePast(text)).find(Boolean);
    if (!deed) return "";
    if (personal) return words(employer && `${employer},`, "I", deed);
    const isOver = !isLatest && !role.period?.end.present;
    return words(isOver && "Previously", deed, !TAKES_NO_PLACE.test(deed) && employer);
  },

  earlier: (title, employer) => words("Previously worked as", withArticle(title), employer),
  products: (names, personal) => `${personal ? "I work" : "Works"} with ${listed(names, "en")}`,
  practices: (names, personal) =>
    `${personal ? "My skills include" : "Skilled in"} ${listed(names.map(inSmallLetters), "en")}`,
  aim: (role, personal) => `${personal ? "I am now" : "Now"} looking for a position as ${withArticle(role)}`,
};
