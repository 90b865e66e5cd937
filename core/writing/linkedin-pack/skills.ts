import { shownByTitles, skillsShownIn } from "../../evidence/demand";
import { identityOf } from "../../evidence/diagnosis/profile-gaps";
import { entriesOf, statementsOf } from "../../evidence/facts";
import { languagesIn } from "../../reading/words/languages";
import { guidesOthers } from "../../text/guides-others";
import { sharedStems, stemsOf } from "../../text/words";
import { closeTo } from "../../trades/skills/kin";
import { mentionsIn, SKILLS, type Skill, skillName, skillOf } from "../../trades/skills/vocabulary";
import { capitalised } from "../../wording/rule";
import { textsOfFacts } from "../guard/true-texts";
import { inFull, isEveryday, isTrait, listedSkills } from "./listed-skills";
import { publicPartOf } from "./publishable";
import { type Subject, says } from "./subject";

export interface SkillAdvice {
  /** What the facts show, in the profile's word where it has one; what the target asks for comes first. */
  ranked: string[];
  /** Those of them that the facts name, in the facts' words. */
  named: string[];
  /** Those of them that tell one trade from another. */
  telling: string[];
  add: string[];
  remove: string[];
  /** On the profile, and nowhere in the facts. */
  unproven: string[];
  /** Asked for by the postings for the target role, and shown by the facts. */
  wanted: { listed: string[]; unlisted: string[] };
}

const MOST_ADDED = 15;
/** Whoever lists fewer has not tried to list their skills. */
const FEWEST_LISTED = 3;
/** So many skills of one field, in somebody's lines and certificates, are a trade and no chance. */
const FEWEST_OF_TRADE = 3;
/** "Klasse B", and "Driving licence: A, B", which no table has. */
export const isDrivingLicence = (name: string) =>
  skillOf(name)?.field === "driving" ||
  /(?:driv(?:ing|er.?s)|full(?: \w+){0,2}) licen|(?:führer|fahr)(?:schein|ausweis|erlaubnis)|ใบขับขี่|^ขับรถ.*ได้$/i.test(
    name,
  );
/** Everybody has these, so they take the place of one that somebody searches for. */
const COMMONPLACE =
  /^(?:(?:microsoft |ms )?(?:word|outlook|windows)|internet|e-?mail|computer|hard[ -]working|team ?player|motivated)$/i;

/** It can be learnt and shown, unlike what somebody is like. */
const isDoneBeforePeople = (name: string) =>
  /^(?:Public speaking|Presentation skills)$/.test(skillOf(name)?.name ?? "");

/** "Englisch B1" has its own place on the profile. */
const isLanguage = (name: string) => !skillOf(name) && (languagesIn(name).length > 0 || name.startsWith("ภาษา"));

/** The first name of each skill. */
const byIdentity = (names: readonly string[]) =>
  [...new Map(names.toReversed().map((name) => [identityOf(name), name])).values()].sort(
    (one, other) => names.indexOf(one) - names.indexOf(other),
  );

const ALIKE_LETTERS = 4;
/** Shorter pieces stand in any compound. */
const SHORTEST_PART = 5;

const isAkin = (one: string, other: string) =>
  one.slice(0, ALIKE_LETTERS) === other.slice(0, ALIKE_LETTERS) ||
  (other.length >= SHORTEST_PART && one.includes(other)) ||
  (one.length >= SHORTEST_PART && other.includes(one));

/** "CIP" is "Clean-in-Place". */
const initialsOf = (name: string) =>
  name
    .split(/[ -]/)
    .map((word) => word.charAt(0).toUpperCase())
    .join("");

/** Whoever lists "Legal Aid Billing" need not add "Billing". */
function isSameThing(one: string, other: string): boolean {
  const [stems, others] = [stemsOf(one), stemsOf(other)];
  const shared = sharedStems(stems, others);
  return shared > 0 && shared === Math.min(stems.size, others.size);
}

/** "Notarized documents" does not prove "Notary Public", and gives no cause to doubt it. One word that is akin is enough. */
function nearTo(text: string): (name: string) => boolean {
  const [close, leads] = [closeTo(mentionsIn(text)), text.split("\n").some(guidesOthers)];
  const words = [...stemsOf(text)];
  const letters = new Set(text.match(/(?<!\p{L})\p{Lu}{2,}(?!\p{L})/gu));
  return (name) => {
    const skill = skillOf(name);
    return (
      (skill && (close.has(skill) || (/leadership/i.test(skill.name) && leads))) ||
      letters.has(initialsOf(name)) ||
      [...stemsOf(name)].some((stem) => words.some((word) => isAkin(stem, word)))
    );
  };
}

export function skillAdvice({ facts, jobs, mainJob, profile }: Subject): SkillAdvice {
  const told = statementsOf(publicPartOf(facts)).flatMap(({ claim, technology }) => [claim, ...technology]);
  const used = mentionsIn(told.join("\n"));
  const wantedOrder = facts.targetTerms.map(identityOf);
  const isWanted = (name: string) => wantedOrder.includes(identityOf(name));
  // What an employer is called shows nothing: at "Feldmann Maschinenbau" somebody may buy the paper.
  const employers = entriesOf(facts).map(({ organisation }) => organisation);
  const allTrue = textsOfFacts(facts)
    .filter((text) => !employers.includes(text))
    .join("\n");
  const shows = skillsShownIn(allTrue);
  const byTitle = shownByTitles(jobs.map(({ title }) => title));
  const isShown = (name: string) => {
    const skill = skillOf(name);
    return (skill && (byTitle.has(skill.name) || shows(skill))) || facts.skills.some((own) => says(own.name, name));
  };
  const isNear = nearTo([allTrue, ...employers].join("\n"));

  const onProfile = byIdentity(profile.skills);
  const papers = mentionsIn(facts.certificates.join("\n")).map(({ skill }) => skill);
  const known = new Set([...used.map(({ skill }) => skill), ...papers]);
  const isOfTrade = ({ field }: Skill) => [...known].filter((other) => other.field === field).length >= FEWEST_OF_TRADE;
  const listed = listedSkills(facts, stemsOf([...told, ...facts.certificates].join("\n")));
  const isListed = listed.length >= FEWEST_LISTED;
  const own = [
    ...listed,
    // A line may name a client or a place. What the job or a certificate is about is the person's own.
    ...used
      .filter(({ skill }) =>
        isListed
          ? isWanted(skill.name) && !isEveryday(skill.name)
          : isWanted(skill.name) || byTitle.has(skill.name) || papers.includes(skill) || isOfTrade(skill),
      )
      .map(({ written }) => capitalised(inFull(written, facts.language))),
  ].filter((name) => !isDrivingLicence(name) && !isLanguage(name));
  const isFiller = (name: string) => isTrait(name) || (COMMONPLACE.test(name) && !isWanted(name));
  const rankOf = (name: string) => {
    if (isEveryday(name)) return wantedOrder.length + 2;
    const wanted = wantedOrder.indexOf(identityOf(name));
    if (wanted >= 0) return wanted;
    return wantedOrder.length + (used.some(({ skill }) => skill.name === identityOf(name)) ? 0 : 1);
  };
  const inProfilesWord = (name: string) =>
    onProfile.find((listed) => identityOf(listed) === identityOf(name) || initialsOf(listed) === name) ?? name;
  // Who lists nothing has at least the skill of their trade: a tiler tiles.
  const shownByTrade = shownByTitles(mainJob ? [mainJob.title] : []);
  // A workshop may mend bicycles: nobody is given a thing that they never name.
  const words = [...stemsOf(allTrue)];
  const isNamed = (stem: string) => words.some((word) => word.startsWith(stem.slice(0, ALIKE_LETTERS)));
  const ofTrade = SKILLS.filter(
    (skill) =>
      !isListed && shownByTrade.has(skill.name) && [...stemsOf(skillName(skill, facts.language))].every(isNamed),
  );
  const inOrder = byIdentity([
    ...own,
    ...onProfile.filter(isShown),
    ...ofTrade.map((skill) => skillName(skill, facts.language)),
  ])
    .filter((name) => !isFiller(name))
    .map((name) => ({ name, rank: rankOf(name) }))
    .sort((one, other) => one.rank - other.rank)
    .map(({ name }) => name);
  const ranked = inOrder
    .map(inProfilesWord)
    .filter((name) => onProfile.includes(name) || !onProfile.some((listed) => isSameThing(name, listed)));
  const add = ranked.filter((name) => !onProfile.includes(name)).slice(0, MOST_ADDED);
  const named = inOrder.filter((name) => own.includes(name));
  return {
    ranked,
    named,
    telling: named.filter(
      // A permit for local anesthesia makes no headline.
      (name) =>
        (isListed || (skillOf(name) && !papers.some((paper) => paper === skillOf(name)))) &&
        !isEveryday(name) &&
        !shownByTrade.has(identityOf(name)),
    ),
    add,
    remove: [...new Set(profile.skills)].filter(
      (name) => !onProfile.includes(name) || (isFiller(name) && !isDoneBeforePeople(name)),
    ),
    unproven: onProfile.filter(
      (name) => !isFiller(name) && !ranked.includes(name) && !isNear(name) && !languagesIn(name).length,
    ),
    wanted: {
      listed: ranked.filter((name) => isWanted(name) && onProfile.includes(name)),
      unlisted: add.filter(isWanted),
    },
  };
}
