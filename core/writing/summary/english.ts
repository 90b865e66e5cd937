import { skillOf } from "../../reading/skills/vocabulary";
import { languageNamed } from "../../reading/words/languages";
import { spelledOut } from "../guard/number-words";
import { listOf } from "../sentences";
import { isProduct } from "../terms";
import { asVerbPhrase, openingForm } from "../wording/english/verb-phrase";
import { articleFor } from "../wording/english/words";
import { type Voice, words } from "./voice";

const LONGEST_JOINED = 170;
/** There is only one of them, or the sound of its first letters is not sure. */
const WITHOUT_ARTICLE = /^(?:head|chief|director|vice|president|owner|founder|co-founder)\b|^\p{Lu}{2}/iu;

/** "a Data Analyst", "Head of Science". */
export function withArticle(title: string): string {
  const [first = ""] = title.split(" ");
  const isUnique = /^\p{Lu}{2}/u.test(first) || (WITHOUT_ARTICLE.exec(first)?.[0].length ?? 0) > 2;
  return words(!isUnique && articleFor(first.toLowerCase()), title);
}

/** "Route Planning" in a sentence; "English teaching" and "SAP support" keep their names. */
export function inSmallLetters(term: string): string {
  return term.replace(/\b\p{Lu}\p{Ll}+\b/gu, (word) => {
    const skill = skillOf(word);
    const isName = languageNamed(word) || /^(?:Android|Microsoft|Google|Six|Sigma|Scrum|Windows)$/.test(word);
    return isName || (skill && isProduct(skill)) ? word : word.toLowerCase();
  });
}

export const ENGLISH: Voice = {
  opening({ title, years, employers, since }) {
    const [latest = "", earlier] = employers;
    if (!years) return title && words(title, latest && !since ? `with experience ${latest}` : latest);
    const experience = words(title && `${title} with`, spelledOut(years, "en"), "years of experience");
    if (!latest) return experience;
    if (employers.length === 1) return `${experience} ${latest}`;
    if (employers.length === 2 && earlier) return `${experience} ${latest} and ${earlier.replace(/^at /, "")}`;
    return since ? `${experience}, ${latest} since ${since}` : `${experience}, most recently ${latest}`;
  },

  graduate: (degree, title, employer) => words(`${degree}, with practical experience as`, withArticle(title), employer),

  achievement({ lines, role, employer, isLatest }, personal) {
    const isRunning = role.period?.end.present === true;
    const phrases = lines.flatMap(({ text }) => {
      const isPresent = isRunning && openingForm(text) === "base";
      const phrase = asVerbPhrase(text, isPresent ? (personal ? "base" : "third") : "past");
      return phrase ? { phrase, isPresent } : [];
    });
    const [first, ...others] = phrases;
    if (!first) return "";
    const second = others.find(
      ({ phrase, isPresent }) =>
        isPresent === first.isPresent &&
        phrase.split(" ")[0] !== first.phrase.split(" ")[0] &&
        !/ and |[,;(]| that | which /.test(first.phrase) &&
        !/ and |;/.test(phrase) &&
        first.phrase.length + phrase.length <= LONGEST_JOINED,
    );
    const deeds = second ? `${first.phrase} and ${second.phrase}` : first.phrase;
    if (personal) return words(employer && `${employer},`, "I", deeds);
    if (!employer) return deeds;
    return isLatest ? `${employer}, ${deeds}` : `Earlier, ${employer}, ${deeds}`;
  },

  earlier: (title, employer) => words("Previously worked as", withArticle(title), employer),
  products: (names, personal) => `${personal ? "I work" : "Works"} with ${listOf(names, "en")}`,
  practices: (names, personal) =>
    `${personal ? "My skills include" : "Skilled in"} ${listOf(names.map(inSmallLetters), "en")}`,
  aim: (role, personal) => `${personal ? "I am now" : "Now"} looking for a position as ${withArticle(role)}`,
};
