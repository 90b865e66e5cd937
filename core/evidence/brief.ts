// How to present oneself for the target role, from the facts and the target alone.

import { seniorityOf } from "../ats/profile/seniority";
import type { CareerTarget, EvidenceCard, PositioningBrief } from "../contract/workspace";
import { industriesIn } from "../reading/words/industries";
import { guidesOthers } from "../text/guides-others";
import type { LanguageCode } from "../text/language";
import { lettersOf, sharedStems, stemsOf } from "../text/words";
import { KINSHIP, kinship, occupationOf } from "../trades/occupations";
import { skillName, skillOf } from "../trades/skills/vocabulary";
import { BRIEF_WORDS, type BriefWords } from "./brief-words";
import { countsOwnYears, isJob, newestFirst, proofIn, yearsWorked } from "./career";
import { claimsNothing } from "./claims-nothing";
import { firstRole, skillsShownIn, skillsTouchedIn } from "./demand";
import { nameOf } from "./entries";
import { type FactEntry, type Facts, type Statement, statementsOf } from "./facts";
import { listed, quoted } from "./quoting";

/**
 * Limits the best evidence and also the open claims put forward for confirmation.
 */
const MOST_EVIDENCE = 5;
/**
 * Only this many statements, strongest proof first, are searched for the target's terms. One
 * further down cannot reach the evidence, however many terms it shows.
 */
const MOST_WEIGHED = 40;
const MOST_NAMED = 4;
const MOST_TECHNOLOGIES = 12;
const LONGEST_LINE = 160;
/**
 * Counted over the claim and its technologies together. The technologies come last, so they are
 * cut first.
 */
const LONGEST_STATEMENT = 600;
const LONGEST_SEARCHED = 25_000;

/** What the person leads with, as long as they aim for the role that the brief was made for. */
export const leadingIn = (brief: PositioningBrief | null, { roles }: CareerTarget): string[] =>
  brief?.targetRole === firstRole(roles) ? brief.bestEvidence.map(({ cardId }) => cardId) : [];

/**
 * Works in three stages: collect the confirmed material, rank it against the target's terms, then
 * put it into words. The facts and cards are only read; sorting happens on copies. Where there is
 * nothing to say, a field becomes an empty string or list.
 */
export function briefOf(
  facts: Facts,
  cards: readonly EvidenceCard[],
  language: LanguageCode,
  today: Date,
): PositioningBrief {
  const { target } = facts;
  const words = BRIEF_WORDS[language];
  const quote = (text: string) => quoted(text, language, LONGEST_LINE);
  const role = firstRole(target.roles);
  // The first one is the latest job. The opening sentence, the seniority and the question about
  // moving on all rest on this order.
  const jobs = newestFirst(facts.roles.filter(isJob));
  // If the person's own text counts the years, the opening leaves the number out so that it isn't
  // told twice, perhaps with another value. The computed years still feed the seniority.
  const isCounted = countsOwnYears([...facts.summary, ...facts.further].map(({ claim }) => claim));
  const years = yearsWorked(jobs, today);
  // Evidence must point at a card, so statements without one stay out here. The check for a
  // missing figure goes back to the unfiltered statements and does see them.
  const statements = statementsOf(facts).filter(({ cardId, claim }) => cardId && !claimsNothing(claim));
  const terms = termsOf(facts, language);
  // Ranked twice: by proof alone to choose whom to search, then by the full weight, which needs
  // the terms found. The first sort makes a copy because `leading` and `owning` below take the
  // first match in the original order.
  const best = statements
    .toSorted((one, other) => proofIn(other) - proofIn(one))
    .slice(0, MOST_WEIGHED)
    .map((statement) => ({ statement, terms: terms.in(toldIn(statement)) }))
    .sort((one, other) => weightOf(other) - weightOf(one))
    .slice(0, MOST_EVIDENCE);
  // Taken from the best lines only, and zero proof is left out, so this may be empty while there
  // is still evidence to show.
  const proving = best.map(({ statement }) => statement).filter((statement) => proofIn(statement) > 0);
  // Skills and certificates stand before the statements, so that a very long career loses
  // statements, not skills, when the search cuts the text.
  const told = [...facts.skills.map(({ name }) => name), ...facts.certificates, ...statements.map(toldIn)].join("\n");
  const wanted = terms.in(told);
  // A term that the text comes near to without showing it appears in neither list: it is not
  // claimed, but not held against the person either.
  const lacking = terms.farFrom(told).filter((name) => !wanted.includes(name));
  const some = (names: readonly string[]) => listed(names.slice(0, MOST_NAMED), language);
  // A statement comes before a title, even when only its role tells of guiding others; its claim
  // is what gets quoted.
  const leading =
    statements.find(({ claim, role }) => guidesOthers(claim) || guidesOthers(role))?.claim ??
    jobs.find(({ title }) => seniorityOf(title, null) === "Lead")?.title;
  // Used only when nothing tells of leading.
  const owning = statements.find(({ role }) => role);
  // Their names exist in English only.
  const industries = language === "en" ? industriesIn(jobs.map(nameOf).join("\n")) : [];
  const open = cards.filter(({ confidence }) => confidence !== "confirmed");
  // "Buyer, Driver" becomes two names. Those that mean the same work as the main role are dropped,
  // so advice on a separate resume appears only for different work.
  const otherRoles = (target.roles ?? "")
    .split(/[,;|]/)
    .map((name) => name.trim())
    .filter((name) => name && !isSameWork(name, role));

  return {
    language,
    targetRole: role,
    targetSeniority: target.seniority || (jobs.length ? seniorityOf(jobs[0]?.title ?? "", years || null) : ""),
    primaryValueProposition: sentences(
      jobs[0]?.title && words.background(nameOf(jobs[0]).replace(/\.$/, ""), isCounted ? 0 : years),
      wanted.length > 0 && words.brings(some(wanted), quote(role)),
      best[0] && words.strongest(quote(best[0].statement.claim)),
    ),
    mostCredibleStrengths: [
      ...proving.slice(0, 3).map(({ claim }) => claim),
      ...(wanted.length ? [words.wanted(some(wanted))] : []),
      ...facts.certificates.slice(0, 2),
    ],
    bestEvidence: best.flatMap(({ statement, terms }) =>
      statement.cardId ? { cardId: statement.cardId, why: whyOf(statement, some(terms), words) } : [],
    ),
    relevantIndustries: distinct([...(target.industry ?? "").split(","), ...industries]),
    relevantTechnologies: distinct([
      ...statements.flatMap(({ technology }) => technology),
      ...facts.skills.map(({ name }) => name),
    ]).slice(0, MOST_TECHNOLOGIES),
    leadershipOwnershipLevel: leading ? words.leads(quote(leading)) : owning ? words.owns(quote(owning.role)) : "",
    targetMarket: target.targetCountry ?? "",
    targetLanguage: words.languages[target.language ?? ""] ?? "",
    locationExplanation: locationOf(target, words),
    workAuthorizationExplanation: sentences(
      target.workAuthorization && words.authorization(quote(target.workAuthorization)),
      words.sponsorship[target.sponsorship ?? ""],
    ),
    potentialConcerns: [
      jobs.length > 0 &&
        !jobs.some(({ title }) => isSameWork(title, role)) &&
        words.otherWork(quote(role), quote(jobs[0]?.title ?? "")),
      lacking.length > 0 && words.lacking(some(lacking)),
      !statementsOf(facts).some(({ claim, answers }) => /\d/.test(claim) || answers.length) && words.noFigure,
      ...jobs.slice(0, MOST_NAMED).map((job) => concernAbout(job, quote(nameOf(job)), words)),
    ].filter((concern) => typeof concern === "string"),
    claimsNeedingConfirmation: open
      .toSorted((one, other) => proofIn(other) - proofIn(one))
      .slice(0, MOST_EVIDENCE)
      .map(({ claim }) => claim),
    separateVariantsAdvice: otherRoles.length ? words.variants(quote(role), some(otherRoles.map(quote))) : "",
  };
}

/**
 * Callers pass conditions directly: false, undefined and empty strings fall away without leaving a
 * double space.
 */
const sentences = (...parts: (string | false | undefined)[]) => parts.filter(Boolean).join(" ");

const toldIn = ({ claim, technology }: Statement) => [claim, ...technology].join(", ").slice(0, LONGEST_STATEMENT);

/**
 * Terms add at most 2 and answers at most 1, so proof keeps its say. A proof of 1 with five terms
 * and two answers weighs 1 + 2 + 1 = 4 and passes a bare proof of 3.
 */
const weightOf = ({ statement, terms }: { statement: Statement; terms: string[] }) =>
  proofIn(statement) + Math.min(terms.length, 2) + Math.min(statement.answers.length, 1);

/**
 * Two spellings of one known skill count as the same; other names are compared by `lettersOf`. The
 * first spelling stays, in its original place, so callers put the preferred source first. Blanks
 * vanish, which also covers a missing industry.
 */
function distinct(names: readonly string[]): string[] {
  const byMeaning = new Map<string, string>();
  for (const name of names.map((name) => name.trim()).filter(Boolean)) {
    const meaning = skillOf(name)?.name ?? lettersOf(name);
    if (!byMeaning.has(meaning)) byMeaning.set(meaning, name);
  }
  return [...byMeaning.values()];
}

/** The target's terms in the reader's language: those that a text shows, and those that it names nothing close to. */
function termsOf({ targetTerms }: Facts, language: LanguageCode) {
  // Terms that the vocabulary does not know are dropped here, so they are reported neither as
  // shown nor as lacking.
  const skills = targetTerms.flatMap((term) => skillOf(term) ?? []);
  const named = (some: typeof skills) => some.map((skill) => skillName(skill, language));
  return {
    in: (text: string) => named(skills.filter(skillsShownIn(text.slice(0, LONGEST_SEARCHED)))),
    farFrom: (text: string) => {
      const isTouched = skillsTouchedIn(text.slice(0, LONGEST_SEARCHED));
      return named(skills.filter((skill) => !isTouched(skill)));
    },
  };
}

/**
 * Kinship decides only when both occupations are recognised. If either is unknown, a single shared
 * word stem is enough.
 */
function isSameWork(title: string, role: string): boolean {
  const [one, other] = [occupationOf(title), occupationOf(role)];
  return one && other ? kinship(one, other) >= KINSHIP.near : sharedStems(stemsOf(title), stemsOf(role)) > 0;
}

/**
 * Only the strongest kind of proof is named: a metric hides the result, and a result hides the
 * scale. The wanted terms follow as a second sentence.
 */
function whyOf({ metric, result, scale }: Statement, terms: string, words: BriefWords): string {
  const proof = metric ? words.measured(metric) : result ? words.hasResult : scale && words.sized(scale);
  return sentences(proof, terms && words.showsTerms(terms)) || words.onlyDuty;
}

/**
 * False means no concern, and the caller filters it out.
 */
function concernAbout({ period, statements }: FactEntry, name: string, words: BriefWords): string | false {
  return period ? !statements.length && words.emptyRole(name) : words.undated(name);
}

/**
 * An unset work model becomes an empty key, which finds no words and drops out like the other
 * empty parts. Residence "Leeds" with remote work reads "Lives in: Leeds · Remote".
 */
const locationOf = (
  { residence, preferredLocation, workModel = "", timezoneOverlap, setupOpenness }: CareerTarget,
  words: BriefWords,
) =>
  [
    residence && `${words.place.residence}: ${residence}`,
    preferredLocation && `${words.place.preferred}: ${preferredLocation}`,
    words.workModels[workModel],
    timezoneOverlap && `${words.place.overlap}: ${timezoneOverlap}`,
    setupOpenness && `${words.place.openTo}: ${setupOpenness}`,
  ]
    .filter(Boolean)
    .join(" · ");
