import { shownByTitles, skillsShownIn } from "../../evidence/demand";
import { identityOf } from "../../evidence/diagnosis/profile-gaps";
import { entriesOf, statementsOf } from "../../evidence/facts";
import { languagesIn } from "../../reading/words/languages";
import { sharedStems, stemsOf } from "../../text/words";
import { occupationOf } from "../../trades/occupations";
import { mentionsIn, SKILLS, type Skill, skillName, skillOf, skillsNamedIn } from "../../trades/skills/vocabulary";
import { capitalised } from "../../wording/rule";
import { textsOfFacts } from "../guard/true-texts";
import { isLanguage } from "./languages";
import { inFull, isEveryday, isTrait, listedSkills } from "./listed-skills";
import { publicPartOf } from "./publishable";
import { type Job, type Subject, says } from "./subject";

export interface SkillAdvice {
  /** What the facts show, in the profile's word where it has one; what the target asks for comes first. */
  ranked: string[];
  /** Those of them, in the facts' words, that tell one trade from another. */
  telling: string[];
  add: string[];
  remove: string[];
  /** The profile's skills with those to add, the most important first. */
  ordered: string[];
  /** Asked for by the postings for the target role, and shown by the facts. */
  wanted: { listed: string[]; unlisted: string[] };
}

const MOST_ADDED = 15;
/** Of a name that is looked for in a posting: "CAD" stands in "Arcade". */
const SHORTEST_NAMED = 5;
/** Whoever lists fewer has not tried to list their skills. */
const FEWEST_LISTED = 3;
/** So many skills of one field, in somebody's lines and certificates, are a trade and no chance. */
const FEWEST_OF_TRADE = 3;
/** "Klasse B", and "Driving licence: A, B", which no table has. */
export const isDrivingLicence = (name: string) =>
  skillOf(name)?.field === "driving" ||
  /(?:driv(?:ing|er.?s)|full(?: \w+){0,2}) licen|(?:führer|fahr)(?:schein|ausweis|erlaubnis)|ใบขับขี่|^ขับรถ(?:ยนต์|กระบะ|เก๋ง|มอเตอร์ไซค์|.*ได้$)/i.test(
    name,
  );
/** Everybody has these, so they take the place of one that somebody searches for. */
const COMMONPLACE =
  /^(?:(?:microsoft |ms )?(?:word|outlook|windows|office)|internet|e-?mail|(?:basic )?computer(?: skills)?|hard[ -]working|team ?player|motivated)$/i;

/** "ETC Eos", "grandMA2": only a tool is written so. */
const TOOL = /(?<!\p{L})(?:\p{L}*\p{Ll}\p{Lu}|\p{Lu}{2,}(?!\p{L})|\p{L}+\d)/u;

/** "อบรมโปรแกรมแพทเทิร์น (Gerber)" names a tool, whether any table has it or not. */
const THAI_PROGRAM = /โปรแกรม[\u0e00-\u0e7f ]{0,30}\(?(\p{Lu}[A-Za-z0-9+#]{2,20}(?: \p{Lu}[A-Za-z0-9+#]{1,20})?)/gu;

/** It can be learnt and shown, unlike what somebody is like. */
const isDoneBeforePeople = (name: string) =>
  /^(?:Public speaking|Presentation skills)$/.test(skillOf(name)?.name ?? "");

/** The first name of each skill. */
const byIdentity = (names: readonly string[]) =>
  [...new Map(names.toReversed().map((name) => [identityOf(name), name])).values()].sort(
    (one, other) => names.indexOf(one) - names.indexOf(other),
  );

/** "Teacher" and "Teaching" */
const bare = (stem: string) => stem.replace(/(?:ing|ers?|erin|in|ung|en)$/, "");

const ALIKE_LETTERS = 4;
const SURELY_ALIKE = 6;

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

export function skillAdvice({ facts, jobs, mainJob, targetRole, profile, posting = "" }: Subject): SkillAdvice {
  const told = statementsOf(publicPartOf(facts)).flatMap(({ claim, technology }) => [claim, ...technology]);
  const used = mentionsIn(told.join("\n"));
  const wantedOrder = facts.targetTerms.map(identityOf);
  const isWanted = (name: string) =>
    wantedOrder.includes(identityOf(name)) || (name.length >= SHORTEST_NAMED && says(posting, name));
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

  const onProfile = byIdentity(profile.skills);
  const papers = mentionsIn(facts.certificates.join("\n")).map(({ skill }) => skill);
  const known = new Set([...used.map(({ skill }) => skill), ...papers]);
  const isOfTrade = ({ field }: Skill) => [...known].filter((other) => other.field === field).length >= FEWEST_OF_TRADE;
  const listed = listedSkills(facts, stemsOf([...told, ...facts.certificates].join("\n")));
  const isListed = listed.length >= FEWEST_LISTED;
  const linesIn = (some: readonly Job[]) =>
    some.flatMap(({ title, lines }) => [title, ...lines.map(({ text }) => text)]);
  const workText = [...linesIn(mainJob ? [mainJob] : jobs), ...facts.certificates].join("\n");
  const work = stemsOf(workText);
  const isOfWork = (name: string) => {
    const stems = stemsOf(name);
    return stems.size > 0 && sharedStems(stems, work) === stems.size;
  };
  const own = [
    ...listed,
    ...onProfile.filter(isOfWork),
    ...[...allTrue.matchAll(THAI_PROGRAM)].flatMap(([, name = ""]) => name.trim()),
    // A line may name a client or a place. What the job or a certificate is about is the person's own.
    ...used
      .filter(({ skill }) =>
        isListed
          ? isWanted(skill.name) && !isEveryday(skill.name)
          : isWanted(skill.name) || byTitle.has(skill.name) || papers.includes(skill) || isOfTrade(skill),
      )
      .map(({ written }) => capitalised(inFull(written, facts.language)))
      // "DATEV" is in "DATEV Lohn und Gehalt".
      .filter((name) => !listed.some((whole) => isSameThing(whole, name))),
  ].filter((name) => !isDrivingLicence(name) && !isLanguage(name));
  const fields = [mainJob?.title ?? "", targetRole].map((title) => occupationOf(title)?.field);
  /** Any posting asks for a leader, and anybody says that they are one. */
  const isAnybodys = (name: string) => {
    const skills = mentionsIn(name).map(({ skill }) => skill);
    return skills.length > 0 && skills.every(({ field }) => field === "people") && !fields.includes("people");
  };
  const isFiller = (name: string) => isTrait(name) || (COMMONPLACE.test(name) && !isWanted(name));
  const rankOf = (name: string) => {
    if (isEveryday(name) || isAnybodys(name)) return wantedOrder.length + 2;
    const wanted = wantedOrder.indexOf(identityOf(name));
    if (wanted >= 0) return wanted;
    if (isWanted(name)) return 0;
    return wantedOrder.length + (isOfWork(name) || used.some(({ skill }) => skill.name === identityOf(name)) ? 0 : 1);
  };
  const titleWords = [...stemsOf(mainJob?.title ?? "")].map(bare);
  // "Negotiated", "Negotiation"
  const openings = new Set([...work].map((stem) => stem.slice(0, SURELY_ALIKE)));
  const isKnownTrade = fields.some(Boolean);
  const atWork = skillsNamedIn(workText);
  /** What is asked for, what the work itself names, or a tool of the trade. Beside the trade anything else looks lost. */
  const isOfTheirWork = (name: string) => {
    const skills = mentionsIn(name).map(({ skill }) => skill);
    if (isAnybodys(name)) return false;
    if (isWanted(name) || [...stemsOf(name)].every((stem) => openings.has(stem.slice(0, SURELY_ALIKE)))) return true;
    return skills.length
      ? skills.some((skill) => !isKnownTrade || fields.includes(skill.field) || atWork.includes(skill))
      : TOOL.test(name) || sharedStems(stemsOf(name), work) > 0;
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
  // A word that nobody knows, and that their work does not name, may be anything: "ten-finger typing".
  const add = ranked
    .filter(
      (name) => !onProfile.includes(name) && !isAnybodys(name) && (mentionsIn(name).length > 0 || isOfTheirWork(name)),
    )
    .slice(0, MOST_ADDED);
  // No words surely tell that somebody lacks a skill which they list.
  const others = onProfile.filter((name) => !isFiller(name) && !ranked.includes(name));
  const ordered = [...ranked.filter((name) => onProfile.includes(name) || add.includes(name)), ...others];
  const isLast = (name: string) => isEveryday(name) || languagesIn(name).length > 0;
  const named = inOrder.filter((name) => own.includes(name));
  const otherWork = linesIn(jobs.filter((job) => job !== mainJob)).join("\n");
  /** A method stays with the trade; customs software of an earlier job says nothing of the one today. */
  const isOfOtherJob = (name: string) => {
    const skill = skillOf(name);
    const isOfTrade = skill !== undefined && !skill.isProduct && fields.includes(skill.field);
    return !isOfTrade && !isWanted(name) && says(otherWork, name) && !says(workText, name);
  };
  const telling = named.filter(
    // A permit for local anesthesia makes no headline.
    (name) =>
      (isListed || !papers.some((paper) => paper === skillOf(name))) &&
      !isEveryday(name) &&
      !isOfOtherJob(name) &&
      isOfTheirWork(name) &&
      // Whoever teaches need not add "Teaching".
      ![...stemsOf(name)].every((stem) => titleWords.includes(bare(stem))) &&
      !shownByTrade.has(identityOf(name)),
  );
  return {
    ranked,
    telling: telling.filter((name, at) => !telling.slice(0, at).some((before) => isSameThing(before, name))),
    add,
    ordered: [...ordered.filter((name) => !isLast(name)), ...ordered.filter(isLast)],
    remove: [...new Set(profile.skills)].filter(
      (name) => !onProfile.includes(name) || (isFiller(name) && !isDoneBeforePeople(name)),
    ),
    wanted: {
      listed: ranked.filter((name) => isWanted(name) && onProfile.includes(name)),
      unlisted: add.filter(isWanted),
    },
  };
}
