// The conditions that decide whether an application makes sense at all, whatever else fits.

import type { EligibilityCheck } from "../../contract/opportunity";
import type { CareerTarget } from "../../contract/workspace";
import type { Findings, Place } from "../../jobs/match/findings";
import { lacksEducation, lacksLicence } from "../../jobs/match/obstacles";
import { mayKnowWorkOf } from "../../jobs/match/own-title";
import { DEGREE } from "../../jobs/match/person";
import { educationAsked, languagesAskedIn, yearsAsked } from "../../jobs/match/posting-conditions";
import { sharedWords, tellingWordsOf } from "../../jobs/match/tellers";
import { countryOf } from "../../jobs/places";
import { languagesIn } from "../../reading/words/languages";
import type { Demand } from "../../tailoring/demands";
import type { LanguageCode } from "../../text/language";
import { KINSHIP, occupationOf } from "../../trades/occupations";
import { languageIn } from "../../writing/terms";
import type { CheckName, ReviewWords } from "./words/words";

/**
 * Status and weight must be read together: a check that "stops" holds nothing back while its
 * status is MET.
 */
export interface Check extends EligibilityCheck {
  name: CheckName;
  /**
   * What it means when the condition is not met: it "stops" an application, or "asks" for something to be cleared up.
   * What only the person can weigh, such as a move within their country, is "theirs".
   */
  weight: "stops" | "asks" | "theirs";
}

/**
 * One bundle for all rules, so that each picks what it needs and `eligibilityOf` can call them
 * alike.
 */
interface Sides {
  findings: Findings;
  demands: readonly Demand[];
  /** What the person has said of where and how they want to work. */
  target: CareerTarget;
  words: ReviewWords;
  reader: LanguageCode;
}

/** `about` is added to the field where a rule has several checks. */
type Rule = (sides: Sides) => (Omit<Check, "name" | "field"> & { about?: string })[];

/**
 * Exactly 72 months still counts as recent. At 73 the doubt begins, and the reason speaks of 6
 * full years.
 */
const FORGOTTEN_AFTER_MONTHS = 72;
/**
 * Share of the years asked for. Of 5 years, 3 make 0.6 and leave the check UNKNOWN; 2 make 0.4 and
 * fail it if the closest job is dated.
 */
const CLOSE_ENOUGH = 0.6;
/** Years of the same work that may answer for a missing degree. */
const YEARS_FOR_A_DEGREE = 3;
/**
 * Counted in steps of level, upwards or downwards; a difference of one step yields no check.
 */
const FAR_ABOVE = 2;
/**
 * Needs "degree" or "of" after the English word, so the job title "Scrum Master" does not match.
 */
const MASTER = /\bmaster(?:['’]s)? (?:degree|of)|\bmasterabschluss|\bm\.?sc\b|ปริญญาโท/i;
const BACHELOR = /bachelor|\bb\.? ?(?:sc|a|s|eng)\b|ปริญญาตรี/i;
/** It opens the way to a trade and is none. */
const SCHOOL =
  /mittlere reife|realschul|hauptschul|abitur|hochschulreife|gcse|a.levels?\b|high school|secondary school|มัธยม/i;
/** Service stands in many lists of schools. */
const NO_STUDY = new RegExp(`${SCHOOL.source}|grundschule|zivildienst|wehrdienst|grundwehr|เกณฑ์ทหาร`, "i");
/** "Mithilfe bei der Ausbildung unserer Lernenden" asks for no training of one's own. */
const TRAINS_OTHERS =
  /(?:ausbildung|training) (?:of )?(?:our|unsere[rn]?|der|von) (?:\w+ )?(?:lernenden|auszubildenden|azubis|apprentices|trainees)/i;

/**
 * Finds the line of the posting that speaks of permits; NO_VISA is then tried on that line alone.
 */
const VISA =
  /\bvisas?\b|sponsor|work permit|right to work|authori[sz](?:ed|ation) to work|visum|arbeitserlaubnis|aufenthalts|วีซ่า|ใบอนุญาตทำงาน/i;
/**
 * Covers refusals, "We cannot offer visa sponsorship", as well as demands to hold the right
 * already, "You must already have the right to work".
 */
const NO_VISA =
  /\b(?:no|not|unable|cannot|can['’]t|without|kein\w*|nicht|ohne)\b.{0,60}(?:visa|sponsor|visum)|\bmust (?:already )?(?:have|hold|be)\b.{0,40}(?:right to work|work permit|authori)|ไม่(?:สนับสนุน|รองรับ).{0,10}วีซ่า/i;

/**
 * Returns the demand's text unaltered. `requirementsOf` finds the check for a line by comparing
 * `employerQuote` with that text, so trimming or shortening it here would break the link.
 */
const quoteOf = (demands: readonly Demand[], says: (text: string) => boolean) =>
  demands.find(({ text }) => says(text))?.text;

/**
 * Leaves the key out when a quote is missing or empty, which is why rules may pass "" for nothing
 * to quote.
 */
const quotes = (employerQuote: string | undefined, candidateQuote: string | undefined) => ({
  ...(employerQuote && { employerQuote }),
  ...(candidateQuote && { candidateQuote }),
});

/** The title names a subject that the résumé never does, and most of what the work takes is not in it either. */
function isOtherSubject({ posting, person, skills }: Findings): boolean {
  const { subject } = posting;
  // Strictly more than half: of 4 asks, 3 missing are enough (6 > 4), and 2 are not (4 > 4 fails).
  return subject.length > 0 && !person.speaksOf(subject) && skills.missing.length * 2 > posting.asks.length;
}

/**
 * With a closest job the result is MET or UNKNOWN, never NOT_MET. Without one, it stops the
 * application unless one of the `isOpen` conditions leaves the question open.
 */
const work: Rule = (sides) => {
  const { record, posting, person } = sides.findings;
  const { words } = sides;
  const { closest, years, kinship, monthsAway, isUntold } = record;
  const { title } = posting.job;
  if (closest) {
    const isLongAgo = monthsAway > FORGOTTEN_AFTER_MONTHS;
    // Either the sentence that explains the doubt or false, so it serves below as the reason and
    // as the test for UNKNOWN. Long ago wins over another subject.
    const doubt = isLongAgo
      ? words.workLongAgo(Math.floor(monthsAway / 12))
      : isOtherSubject(sides.findings) && words.otherSubject;
    const reason = doubt || words.workDone(closest.time ? years : 0);
    // What has kept somebody current is for them to tell in their letter.
    const weight = isLongAgo ? "theirs" : "asks";
    return [{ status: doubt ? "UNKNOWN" : "MET", weight, reason, ...quotes(title, closest.title) }];
  }
  // For a first job nobody has done the work before, and a trade that we do not know cannot be compared.
  const isOpen =
    posting.level === 0 ||
    !posting.occupation ||
    kinship >= KINSHIP.field ||
    isUntold ||
    (!posting.occupation.licensed && mayKnowWorkOf(person, posting));
  const reason = isOpen ? words.workUnclear : words.workNever;
  return [{ status: isOpen ? "UNKNOWN" : "NOT_MET", weight: isOpen ? "asks" : "stops", reason, ...quotes(title, "") }];
};

/**
 * `lacksLicence` alone decides the status; the search through certificates and degrees only finds
 * something to quote. The closest job's title stands in as proof when the condition is met without
 * such a paper.
 */
const licence: Rule = ({ findings, words }) => {
  const { posting, person, record } = findings;
  if (!posting.occupation?.licensed) return [];
  const { education, certifications } = person.profile;
  const study = [...certifications, ...education.map(({ degree }) => degree)].find(
    (one) => occupationOf(one) === posting.occupation,
  );
  const isMet = !lacksLicence(findings);
  const proof = study ?? (isMet ? record.closest?.title : undefined);
  const status = isMet ? "MET" : "NOT_MET";
  return [{ status, weight: "stops", reason: words.licence(isMet), ...quotes(posting.job.title, proof) }];
};

const education: Rule = ({ findings, demands, words }) => {
  const { posting, person, record } = findings;
  const asked = posting.education;
  if (asked === "none") return [];
  const { profile, hasDoctorate } = person;
  // May stay undefined although the posting asks for education, for instance when no demand says
  // so by itself. The check is then made without the employer's words.
  const quote = quoteOf(demands, (text) => educationAsked([text]) !== "none" && !TRAINS_OTHERS.test(text));
  const wanted = tellingWordsOf(quote ?? "");
  const nearest = (text: string) => sharedWords(wanted, tellingWordsOf(text)).length;
  // Puts the study that shares most words with the demand first; ties keep the résumé's order.
  // `filter` has made a new array, so sorting does not disturb the profile.
  const studies = profile.education
    .filter(({ degree, school }) => !NO_STUDY.test([degree, school].join("\n")))
    .sort((one, other) => nearest(other.degree) - nearest(one.degree));
  // Where more than training is asked, the nearest study with a degree goes before a nearer one
  // without.
  const study = (asked !== "training" && studies.find(({ degree }) => DEGREE.test(degree))) || studies[0];
  const learnt = person.studies.find((one) => !NO_STUDY.test(one));
  const isMet = !lacksEducation(findings);
  const mayCount = !isMet && asked !== "doctorate" && record.weighedYears >= YEARS_FOR_A_DEGREE;
  const own = study ? [study.degree, study.school].filter(Boolean).join(", ") : learnt;
  const isHigher = quote !== undefined && MASTER.test(quote) && !BACHELOR.test(quote);
  // A master's is asked, and the résumé shows nothing above a bachelor's. `every` also holds for
  // an empty list, so a condition met without any listed study ends here too.
  if (isMet && isHigher && !hasDoctorate && studies.every(({ degree }) => BACHELOR.test(degree)))
    return [{ status: "UNKNOWN", weight: "asks", reason: words.masterAsked, ...quotes(quote, own) }];
  // For a missing degree, 4 weighed years give UNKNOWN and "theirs", while 2 give NOT_MET and
  // "asks". A missing doctorate stops the application whatever the years.
  return [
    {
      status: isMet ? "MET" : mayCount ? "UNKNOWN" : "NOT_MET",
      weight: asked === "doctorate" ? "stops" : mayCount ? "theirs" : "asks",
      reason: words.education(asked, isMet, mayCount),
      ...quotes(quote, own),
    },
  ];
};

const experience: Rule = ({ findings: { posting, record }, demands, words }) => {
  // Without a closest job the `work` rule has already said what there is to say. Zero years asked
  // must also leave here, before the division.
  if (!posting.years || !record.closest) return [];
  const share = record.years / posting.years;
  const isDated = record.closest.time !== undefined;
  return [
    {
      status: share >= 1 ? "MET" : !isDated || share >= CLOSE_ENOUGH ? "UNKNOWN" : "NOT_MET",
      weight: share >= CLOSE_ENOUGH ? "theirs" : "asks",
      reason: isDated ? words.years(posting.years, record.years) : words.noDates,
      ...quotes(
        quoteOf(demands, (text) => yearsAsked([text]) !== undefined),
        record.closest.title,
      ),
    },
  ];
};

/**
 * A job far above the person stops the application, one far below only raises a question. Level 0
 * is a real level, so the test is against null.
 */
const level: Rule = ({ findings: { posting, stepsUp, record }, words }) => {
  if (posting.level === null || !record.closest || Math.abs(stepsUp) < FAR_ABOVE) return [];
  const isAbove = stepsUp > 0;
  return [
    {
      status: isAbove ? "NOT_MET" : "UNKNOWN",
      weight: isAbove ? "stops" : "asks",
      reason: words.level(isAbove),
      ...quotes(posting.job.seniority, record.closest.title),
    },
  ];
};

const language: Rule = ({ findings: { posting, person }, demands, target, words, reader }) => {
  const listed = person.profile.languages;
  // Languages named for this search count as much as those in the résumé.
  const spoken = [...person.languages, ...languagesIn(target.languages ?? "")];
  const called = (name: string) => languageIn(name, reader) ?? name;
  // One check per language. Lacking the one that the posting is written in stops the application;
  // lacking another asks for clearing up.
  return [posting.writtenIn, ...posting.alsoAsks].map((name) => {
    const isMet = spoken.includes(name);
    const about = called(name);
    return {
      about,
      // Who lists no languages may still speak it.
      status: isMet ? "MET" : listed.length ? "NOT_MET" : "UNKNOWN",
      weight: name === posting.writtenIn ? "stops" : "asks",
      reason: words.language(about, name === posting.writtenIn, isMet),
      ...quotes(
        quoteOf(demands, (text) => languagesAskedIn(text).includes(name)),
        listed.map(called).join(", "),
      ),
    };
  });
};

/**
 * The residence stated for the search comes before the résumé's location, and `place` relies on
 * that order when it takes the first.
 */
const homesOf = ({ findings: { person }, target }: Sides) =>
  [target.residence ?? "", person.profile.location].filter(Boolean);

const IN_REACH: readonly Place[] = ["anywhere", "same town", "nearby"];

/**
 * Distance never fails the check: out of reach is UNKNOWN, and it is the person's own matter
 * unless the job is abroad.
 */
const place: Rule = (sides) => {
  const { findings, target, words } = sides;
  const { job } = findings.posting;
  const wanted = target.preferredLocation || homesOf(sides)[0];
  return [
    {
      status: IN_REACH.includes(findings.place) ? "MET" : "UNKNOWN",
      weight: findings.place === "abroad" ? "asks" : "theirs",
      reason: words.place[findings.place],
      ...quotes(job.location, wanted),
    },
  ];
};

const permit: Rule = (sides) => {
  const { findings, target, words } = sides;
  const { job } = findings.posting;
  const countries = homesOf(sides).map(countryOf).filter(Boolean);
  // No check where a country is unknown or one of the homes lies in the job's country.
  if (!job.country || !countries.length || countries.includes(job.country)) return [];
  // Cuts at line breaks and after a full stop or exclamation mark, which stays with its sentence
  // through the lookbehind.
  const said = job.desc
    .split(/\n|(?<=[.!])\s/)
    .find((line) => VISA.test(line))
    ?.trim();
  const isRefused = said !== undefined && NO_VISA.test(said);
  const { sponsorship, workAuthorization } = target;
  // For somebody who needs sponsorship, a posting that is silent about it leaves the check
  // UNKNOWN; only a line that speaks of it without refusing meets it.
  const isMet = sponsorship === "not_needed" || (sponsorship === "needs" && said !== undefined && !isRefused);
  const isStopped = sponsorship === "needs" && isRefused;
  return [
    {
      status: isMet ? "MET" : isStopped ? "NOT_MET" : "UNKNOWN",
      weight: isStopped ? "stops" : "asks",
      reason: isMet ? words.permit.met : isStopped ? words.permit.refused : words.permit.open,
      ...quotes(said, workAuthorization),
    },
  ];
};

const workMode: Rule = ({ findings: { posting, person }, target, words }) => {
  // A work model chosen for this search overrides the résumé: any choice but "remote" ends the
  // rule, even if the résumé prefers remote work.
  const wantsRemote = target.workModel ? target.workModel === "remote" : person.profile.remotePreference === "remote";
  if (!wantsRemote) return [];
  const { remote, location } = posting.job;
  // What stands in a résumé may be old; what was said about this search is not.
  const weight = target.workModel ? "stops" : "asks";
  return [{ status: remote ? "MET" : "NOT_MET", weight, reason: words.workMode(remote), ...quotes(location, "") }];
};

/**
 * The order here is the order of the checks in the result.
 */
const RULES: readonly { name: CheckName; rule: Rule }[] = [
  { name: "work", rule: work },
  { name: "licence", rule: licence },
  { name: "education", rule: education },
  { name: "experience", rule: experience },
  { name: "level", rule: level },
  { name: "language", rule: language },
  { name: "place", rule: place },
  { name: "permit", rule: permit },
  { name: "workMode", rule: workMode },
];

/**
 * Runs all rules and gives their results a name and a label. A field "Language" with `about`
 * "German" becomes "Language: German", which tells several checks of one rule apart.
 */
export function eligibilityOf(sides: Sides): Check[] {
  return RULES.flatMap(({ name, rule }) =>
    rule(sides).map(({ about, ...check }) => {
      const field = sides.words.fields[name];
      return { name, field: about ? `${field}: ${about}` : field, ...check };
    }),
  );
}
