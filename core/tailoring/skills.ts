// Each skill that a job asks for, by what the person has shown or said of it.

import { affirms } from "../evidence/affirms";
import { shownByTitles } from "../evidence/demand";
import { LANGUAGE_CODES, type LanguageCode } from "../text/language";
import { atsNorm } from "../text/plain";
import { termFinder } from "../text/terms";
import { closeTo } from "../trades/skills/kin";
import { mentionsIn, skillOf } from "../trades/skills/vocabulary";
import { skillIn } from "../writing/terms";
import type { Material } from "./material";
import { WORDS } from "./words/all";

export type Asked = { term: string } & (
  | { state: "shown" }
  /** The résumé has the same thing as `ownWord`. */
  | { state: "renamed"; ownWord: string }
  /** `answer` is "" for a skill of the person's own list. `question` is "" when it was not asked here. */
  | { state: "confirmed"; question: string; answer: string }
  /** Answered, and not with a yes. */
  | { state: "declined"; question: string }
  /** `closeTo`: what the résumé has instead, near enough to be worth the question; "" for nothing. */
  | { state: "open"; question: string; closeTo: string }
);

export const inState = <State extends Asked["state"]>(skills: readonly Asked[], state: State) =>
  skills.filter((skill): skill is Extract<Asked, { state: State }> => skill.state === state);

export const termsOf = (skills: readonly Asked[]) => skills.map(({ term }) => term);

export function askedSkills(
  terms: readonly string[],
  resume: { text: string; language: LanguageCode },
  { job, facts, improvements, ownSkills, reader }: Material,
): Asked[] {
  const [presenceIn, mentions] = [termFinder(resume.text), mentionsIn(resume.text)];
  const close = closeTo(mentions);
  const goesWithoutSaying = shownByTitles(facts.roles.map(({ title }) => title));
  const inPosting = termFinder([...job.skills, job.desc].join("\n"));
  const own = new Set(ownSkills.map((name) => skillOf(name) ?? atsNorm(name)));
  return terms.map((term): Asked => {
    // A question stays in the language in which it was answered, for its text is the answer's key.
    const forms = LANGUAGE_CODES.map((language) => WORDS[language].question(term));
    const saved = improvements.find(({ suggestion_text }) => forms.includes(suggestion_text));
    const answer = saved?.selected ? saved.answer.trim() : "";
    const question = answer && saved ? saved.suggestion_text : WORDS[reader].question(term);
    if (presenceIn(term) === "matched") return { term, state: "shown" };

    const skill = skillOf(term);
    const ownWord = mentions.find((mention) => mention.skill === skill)?.written;
    if (ownWord) {
      const isOfResume = skillIn(term, resume.language) === term && inPosting(term) === "matched";
      // "Illustrator" says "Adobe Illustrator" already.
      const isNews = !atsNorm(term).includes(atsNorm(ownWord));
      return isOfResume && isNews ? { term, state: "renamed", ownWord } : { term, state: "shown" };
    }
    if (skill && goesWithoutSaying.has(skill.name)) return { term, state: "shown" };

    if (answer)
      return affirms(answer, term)
        ? { term, state: "confirmed", question, answer }
        : { term, state: "declined", question };
    const isOwn = own.has(skill ?? atsNorm(term));
    if (isOwn) return { term, state: "confirmed", question: "", answer };
    return { term, state: "open", question, closeTo: (skill && close.get(skill)) ?? "" };
  });
}
