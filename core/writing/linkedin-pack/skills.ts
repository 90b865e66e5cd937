import { shownByTitles, skillsShownIn } from "../../evidence/demand";
import { identityOf } from "../../evidence/diagnosis/profile-gaps";
import { statementsOf } from "../../evidence/facts";
import { languagesIn } from "../../reading/words/languages";
import type { LanguageCode } from "../../text/language";
import { lettersOf, sharedStems, stemsOf } from "../../text/words";
import { mentionsIn, skillOf } from "../../trades/skills/vocabulary";
import { capitalised } from "../../wording/rule";
import { textsOfFacts } from "../guard/true-texts";
import { isPublicIn, type Subject, says } from "./subject";

export interface SkillAdvice {
  /** What the facts show, in the profile's word where it has one; what the target asks for comes first. */
  ranked: string[];
  /** Those of them that the facts name, in the facts' words. */
  named: string[];
  add: string[];
  remove: string[];
  /** On the profile, and nowhere in the facts. */
  unproven: string[];
  /** Asked for by the postings for the target role, and shown by the facts. */
  wanted: { listed: string[]; unlisted: string[] };
}

const MOST_ADDED = 15;
/** Anything longer is a sentence in a list of skills. */
const LONGEST_SKILL = 40;
/** "Klasse B", and "Driving licence: A, B", which no table has. */
export const isDrivingLicence = (name: string) =>
  skillOf(name)?.field === "driving" || /driv(?:ing|er.?s) licen|führerschein|ใบขับขี่/i.test(name);
/** Everybody has these, so they take the place of one that somebody searches for. */
const COMMONPLACE =
  /^(?:(?:microsoft |ms )?(?:word|outlook|windows)|internet|e-?mail|hard[ -]working|team ?player|motivated)$/i;

/** "Englisch B1" has its own place on the profile. */
const isLanguage = (name: string) => !skillOf(name) && (languagesIn(name).length > 0 || name.startsWith("ภาษา"));

/** "Kreditoren" alone is a word of the ledger; the skill is "Kreditorenbuchhaltung". */
function inFull(name: string, language: LanguageCode): string {
  const full = skillOf(name)?.names[language][0] ?? "";
  return !/[ -]/.test(full) && full.toLowerCase().startsWith(name.toLowerCase()) ? full : name;
}

/** The first name of each skill. */
const byIdentity = (names: readonly string[]) =>
  [...new Map(names.toReversed().map((name) => [identityOf(name), name])).values()].sort(
    (one, other) => names.indexOf(one) - names.indexOf(other),
  );

export function skillAdvice({ facts, profile }: Subject): SkillAdvice {
  const told = statementsOf(facts)
    .filter(isPublicIn(facts))
    .flatMap(({ claim, technology }) => [claim, ...technology]);
  const used = mentionsIn(told.join("\n"));
  const wantedOrder = facts.targetTerms.map(identityOf);
  const isWanted = (name: string) => wantedOrder.includes(identityOf(name));
  const allTrue = textsOfFacts(facts).join("\n");
  const shows = skillsShownIn(allTrue);
  const trueLetters = lettersOf(allTrue);
  const byTitle = shownByTitles(facts.roles.map(({ title }) => title));
  const trueStems = stemsOf(allTrue);
  const isShown = (name: string) => {
    const skill = skillOf(name);
    return (
      (skill && byTitle.has(skill.name)) ||
      // "Wrote the autumn menu" backs up "Menu planning" on the person's own profile.
      sharedStems(stemsOf(name), trueStems) > 0 ||
      (skill && shows(skill)) ||
      facts.skills.some((own) => says(own.name, name)) ||
      (name.length > 3 && trueLetters.includes(lettersOf(name)))
    );
  };

  const onProfile = byIdentity(profile.skills);
  const items = new Set(facts.layout.flatMap((section) => section.items.map(({ text }) => lettersOf(text))));
  const papers = mentionsIn(facts.certificates.join("\n")).map(({ skill }) => skill);
  const own = [
    // Half an item may say anything ("clean"), unless everybody knows it as a skill.
    ...facts.skills
      .filter(({ name }) => !items.size || items.has(lettersOf(name)) || skillOf(name))
      .map(({ name }) => inFull(name, facts.language))
      .filter((name) => name.length <= LONGEST_SKILL),
    // A line may name a client or a place. What the job or a certificate is about is the person's own.
    ...used
      .filter(
        ({ skill }) =>
          isWanted(skill.name) || (!facts.skills.length && (byTitle.has(skill.name) || papers.includes(skill))),
      )
      .map(({ written }) => capitalised(written)),
  ].filter((name) => !isDrivingLicence(name) && !isLanguage(name));
  const isFiller = (name: string) => COMMONPLACE.test(name) && !isWanted(name);
  const rankOf = (name: string) => {
    const wanted = wantedOrder.indexOf(identityOf(name));
    if (wanted >= 0) return wanted;
    return wantedOrder.length + (used.some(({ skill }) => skill.name === identityOf(name)) ? 0 : 1);
  };
  const inProfilesWord = (name: string) => onProfile.find((listed) => identityOf(listed) === identityOf(name)) ?? name;
  const inOrder = byIdentity([...own, ...onProfile.filter(isShown)])
    .filter((name) => !isFiller(name))
    .map((name) => ({ name, rank: rankOf(name) }))
    .sort((one, other) => one.rank - other.rank)
    .map(({ name }) => name);
  const ranked = inOrder.map(inProfilesWord);
  const add = ranked.filter((name) => !onProfile.includes(name)).slice(0, MOST_ADDED);
  return {
    ranked,
    named: inOrder.filter((name) => own.includes(name)),
    add,
    remove: [...new Set(profile.skills)].filter((name) => !onProfile.includes(name) || isFiller(name)),
    unproven: onProfile.filter((name) => !isFiller(name) && !ranked.includes(name)),
    wanted: {
      listed: ranked.filter((name) => isWanted(name) && onProfile.includes(name)),
      unlisted: add.filter(isWanted),
    },
  };
}
