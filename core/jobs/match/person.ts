import { seniorityOf } from "../../ats/profile/seniority";
import { atsTimeline } from "../../ats/timeline";
import { workedSpan } from "../../ats/years-worked";
import type { AtsProfile } from "../../contract/ats";
import { languageNamed } from "../../reading/words/languages";
import { termFinder, wordsStandingIn } from "../../text/terms";
import { isThai } from "../../text/thai";
import { wordsIn } from "../../text/words";
import { writtenLanguage } from "../../text/written-language";
import { fold } from "../../trades/forms";
import { isLeading, tradeLed } from "../../trades/leading";
import { KINSHIP, kinship, type Occupation, occupationOf, subjectIn } from "../../trades/occupations";
import { wordsOfWork } from "../../trades/read-title";
import { isSameJob, type Naming, namingIn, namingOf } from "../../trades/same-job";
import { isOfSeveralTrades } from "../../trades/shared-titles";
import { withoutDenied } from "../../trades/skills/denied";
import { closeTo, isWithin } from "../../trades/skills/kin";
import type { SkillField } from "../../trades/skills/skill-table";
import {
  hasSharedName,
  isByName,
  type Mention,
  mentionsIn,
  type Skill,
  skillOf,
  skillsNamedIn,
} from "../../trades/skills/vocabulary";
import { APPRENTICE, SELF_EMPLOYED } from "../../trades/titles";
import { searchWords } from "../search-words";
import { hintsIn } from "./hints";
import { saysToMove } from "./moves";
import { levelOf, type Work } from "./posting";
import { languagesAskedIn } from "./posting-conditions";
import { WEAK } from "./tellers";
import { tellingIn } from "./telling";

/** A role somebody had, as far as scoring needs it. */
interface Role {
  title: string;
  /** By its title, and by what the person calls themselves. */
  occupations: readonly Occupation[];
  /** Of its title, and of what the person calls themselves. */
  namings: readonly Naming[];
  /** As in `subjectIn`. */
  subject: readonly string[];
  /** What is said of it. */
  told: string;
  /** Months counted from year 0, the last not included; nothing when the résumé gives no dates. */
  time: { from: number; until: number } | undefined;
  /** 0 while it lasts. */
  monthsAgo: number;
  /** People of several trades are called so, and nothing tells that it was the one that the table knows. */
  isShared: boolean;
  /** They led others, and nothing tells in which trade. */
  isUntold: boolean;
}

/** What a résumé shows, made ready for many postings. */
export interface Person {
  profile: AtsProfile;
  /** What somebody has learnt and finished, whether it stands among their studies, their papers or their jobs. */
  studies: readonly string[];
  /** Occupations somebody trained for, by their degrees and certificates. */
  trainedFor: readonly Occupation[];
  languages: readonly string[];
  /** Those of them that it names, and at no low level. */
  listedLanguages: readonly string[];
  /** As in a posting. */
  level: number | null;
  hasDegree: boolean;
  hasDoctorate: boolean;
  /** They say that they would move for a job. */
  wouldMove: boolean;
  /** The language of the résumé. */
  writtenIn: string;
  /** Whether the résumé names the subject in any of these words, or has one that begins like it. */
  speaksOf(subject: readonly string[]): boolean;
  findSkills(terms: readonly string[]): FoundSkills;
  /** What they have answered with a yes when a posting asked for it, in its words. */
  confirmed: readonly string[];
  /** Those of the demands that its lines tell of in other words; of the `close` ones it names a kin. */
  tellsOf(demands: readonly string[], close: readonly string[]): string[];
  /** Whether its lines have words that may tell of the skill. */
  hintsAt(term: string): boolean;
  recordIn(work: Work): WorkRecord;
}

/** A job's skills in its own wording, by how the résumé shows them. */
export interface FoundSkills {
  matched: string[];
  /** Under another name. */
  related: string[];
  /** Some line has their words in another order or shape: it may tell of them, and names none. */
  told: string[];
  /** Not these, but something close `to` them. */
  close: { skill: string; to: string }[];
  missing: string[];
  /** Those of the missing ones that the person says to have, in these very words. */
  claimed: string[];
  /** How many of them the person has, by the résumé or by their own word. What is only close counts half. */
  had: number;
}

/** How much a skill counts by how a text shows it. */
const SHARE = { these: 1, other: 0.5, told: 0.5, close: 0.5, none: 0 };

/** Of every work. */
const EVERYBODYS: ReadonlySet<string> = new Set([
  "strengths",
  "service",
  "people",
  "administration",
] satisfies SkillField[]);

interface Found {
  words: keyof typeof SHARE;
  /** In the words of the text, what the skill is close to. */
  to: string;
}

export const DEGREE =
  /(?<!\p{L})(?:b\.?\s?sc|m\.?\s?sc|b\.?\s?a|m\.?\s?a|b\.?\s?eng|m\.?\s?eng|b\.?\s?ed|b\.?s|mba|ll\.?\s?[bm]|ph\.?\s?d|bachelor|master|diplom|magister|degree)(?!\p{L})|studium|staatsexam|promotion|ปริญญา|บัณฑิต|(?<![\u0e00-\u0e7f])[\u0e00-\u0e7f]{1,4}\. ?[บมด]\.(?![\u0e00-\u0e7f])/iu;
const DOCTORATE = /(?<!\p{L})(?:ph\.?\s?d|d\.?\s?phil|dr|doctorate|doctor of)(?!\p{L})|promotion|ปริญญาเอก|ดุษฎีบัณฑิต/iu;
export const UNFINISHED =
  /nicht (?:beendet|abgeschlossen)|abgebrochen|ohne abschluss|(?:not|never) (?:completed|finished)|unfinished|incomplete|dropped out|ไม่จบ/iu;

/**
 * Reads a profile for scoring. Without the résumé's text the profile's own words have to do. `ownSkills` are those that
 * the person counts as theirs, whether or not the résumé names them; `confirmed` is as in a person.
 */
export function readPerson(
  wholeProfile: AtsProfile,
  rawText: string,
  today: Date,
  ownSkills: readonly string[] = [],
  confirmed: readonly string[] = [],
): Person {
  const profile = scoredPartOf(wholeProfile);
  const text = withoutDenied((rawText || wordsOf(profile)).slice(0, LONGEST_TEXT));
  const roles = rolesOf(profile, text, today);
  const inResume = skillFinder(
    text,
    profile.skills,
    roles.flatMap(({ title, isShared }) => (isShared ? [] : title)),
    new Set(roles.flatMap(({ occupations }) => occupations.map(({ field }) => field))),
  );
  const inOwnList = skillFinder(ownSkills.join(" | ").slice(0, LONGEST_TEXT), ownSkills);
  const hasDoctorate = [profile.name, ...profile.education.map(({ degree }) => degree)].some((words) =>
    DOCTORATE.test(words),
  );
  const records = new Map<string, WorkRecord>();
  const writtenIn = writtenLanguage(text);
  const namedLanguages = [...profile.languages, ...languagesAmong(profile.skills)];
  const hardlyKnown = languagesHardlyKnown(text);
  const words = ` ${searchWords(text).join(" ")} `;
  const subjects = new Set(roles.flatMap((role) => role.subject));
  let named: readonly Skill[] | undefined;
  let telling: ReturnType<typeof tellingIn> | undefined;
  /** Of a trade whose title says nothing alone, the résumé must show more than the title. */
  const practises = ({ occupation }: Work) => {
    if (occupation?.bySubject !== "wholly") return true;
    named ??= skillsNamedIn(text);
    return named.some(({ name, field }) => field === occupation.field && !occupation.shows?.includes(name));
  };
  const learnt = profile.workHistory.flatMap(({ title }) => (APPRENTICE.test(title) ? title : []));
  const studies = [...profile.education.map(({ degree }) => degree), ...learnt, ...profile.certifications].filter(
    (study) => study && !UNFINISHED.test(study),
  );
  return {
    profile,
    confirmed,
    studies,
    trainedFor: studies.flatMap((study) => occupationOf(study) ?? []),
    languages: [...new Set([writtenIn, ...namedLanguages])],
    listedLanguages: namedLanguages.filter((language) => language === writtenIn || !hardlyKnown.has(language)),
    writtenIn,
    // "Environment" and "environmental" share their beginning.
    speaksOf: (subject) =>
      subject.some((word) => {
        if (subjects.has(word)) return true;
        if (isThai(word)) return words.includes(word);
        return words.includes(word.length < LETTERS_OF_A_STEM ? ` ${word} ` : ` ${word.slice(0, LETTERS_OF_A_STEM)}`);
      }),
    level: levelOf(profile.seniority || seniorityOf("", profile.years)),
    hasDegree: hasDoctorate || profile.education.some(({ degree }) => DEGREE.test(degree)),
    hasDoctorate,
    wouldMove: saysToMove(text),
    findSkills: (terms) => {
      const foundIn = (words: Found["words"]) => terms.filter((term) => inResume(term).words === words);
      const missing = foundIn("none");
      const shareOf = (term: string) => Math.max(SHARE[inResume(term).words], SHARE[inOwnList(term).words]);
      return {
        matched: foundIn("these"),
        related: foundIn("other"),
        told: foundIn("told"),
        close: foundIn("close").map((skill) => ({ skill, to: inResume(skill).to })),
        missing,
        claimed: missing.filter((term) => inOwnList(term).words === "these"),
        had: terms.reduce((sum, term) => sum + shareOf(term), 0),
      };
    },
    tellsOf: (demands, close) => {
      telling ??= tellingIn(text, profile.certifications);
      return telling(demands, close);
    },
    hintsAt: hintsIn(text),
    recordIn: (work) => {
      const name = `${work.title}\n${work.occupation?.name}`;
      const record = records.get(name) ?? recordOf(practises(work) ? roles : [], work);
      records.set(name, record);
      return record;
    },
  };
}

/** Many list "Thai (native)" among their skills. Thai cooking is no language. */
const languagesAmong = (skills: readonly string[]) =>
  skills.flatMap((skill) => {
    // "อังกฤษพอใช้": no space parts a language from its level.
    const [first = ""] = isThai(skill) ? wordsIn(skill) : [];
    return languageNamed(skill.replace(/\s*[(:–-].*$/, "")) ?? languageNamed(first) ?? [];
  });

/** "Some French", "German (reading)", "อังกฤษ อ่านคู่มือได้" */
const ONLY_SOME =
  /(?<!\p{L})(?:some|school|fair|A[12]|reading|lesen)(?!\p{L})|(?<!\p{L})schul(?=\p{L})|อ่าน\S*ได้|พอ(?:คุย|พูด|สื่อสาร|ได้)/iu;

const languagesHardlyKnown = (text: string): ReadonlySet<string> =>
  new Set(
    text
      .split(/[\n,;|•·]| (?:and|und) /)
      .filter((piece) => piece.length <= LONGEST_PIECE && (WEAK.test(piece) || ONLY_SOME.test(piece)))
      .flatMap((piece) => [...languagesAskedIn(piece), ...wordsIn(piece).flatMap((word) => languageNamed(word) ?? [])]),
  );
const LONGEST_PIECE = 60;

/** Every posting is held against all of these, so the work grows with their product. No career has more. */
const MOST_ENTRIES = 40;
const MOST_PLACES = 10;
const LONGEST_TEXT = 40_000;
/** To bring accents into order takes the square of a text that has nothing else. */
const LONGEST_TOLD = 2_000;
const LETTERS_OF_A_STEM = 6;

const scoredPartOf = (profile: AtsProfile): AtsProfile => ({
  ...profile,
  workHistory: profile.workHistory.slice(0, MOST_ENTRIES),
  education: profile.education.slice(0, MOST_ENTRIES),
  certifications: profile.certifications.slice(0, MOST_ENTRIES),
  locations: profile.locations.slice(0, MOST_PLACES),
});

/**
 * Tells how a text has a skill, and remembers it: postings name the same skills again and again. `listed` are the text's
 * own skills as they were read, `titles` those of the person's work, which come with skills that nobody writes down. What only a
 * sentence names is a skill in the `fields` of that work: a carpenter who once drove an aged care home's guests has not cared.
 */
function skillFinder(
  text: string,
  listed: readonly string[],
  titles: readonly string[] = [],
  fields?: ReadonlySet<string>,
): (term: string) => Found {
  const holds = textHolding(text);
  const own = listed.flatMap((written): Mention | [] => {
    const skill = skillOf(written);
    return skill ? { skill, written } : [];
  });
  const counts = (mention: Mention) =>
    !fields ||
    fields.has(mention.skill.field) ||
    (!mention.isDoubtful && (EVERYBODYS.has(mention.skill.field) || isByName(mention)));
  const told = mentionsIn(text);
  // A child came "from Reception to Year 4": one word of everybody's work in a sentence may mean anything.
  const isOfOthers = ({ skill, written }: Mention) =>
    EVERYBODYS.has(skill.field) && fields?.has(skill.field) === false && !written.includes(" ") && !isThai(written);
  const mayBe = new Set(told.flatMap((mention) => (isOfOthers(mention) ? mention.skill : [])));
  const mentions = [...own, ...told.filter((mention) => counts(mention) && !isOfOthers(mention))];
  const onlyNamed = new Set(told.map(({ skill }) => skill));
  for (const { skill } of mentions) onlyNamed.delete(skill);
  // Who grades stones has assessed no students.
  const close = closeTo(mentions.filter((mention) => !fields?.size || counts(mention)));
  const named = new Set(mentions.map(({ skill }) => skill));
  const byTitle = new Map(
    titles.toReversed().flatMap((title) => (occupationOf(title)?.shows ?? []).map((name) => [skillOf(name), title])),
  );
  const known = new Map<string, Found>();
  const find = (term: string): Found => {
    const skill = skillOf(term);
    // "In spring" the word stands there, and not the program.
    const isOnlyWord = skill && hasSharedName(term) && !named.has(skill);
    if (skill && onlyNamed.has(skill) && mayBe.has(skill)) return { words: "told", to: "" };
    if (skill && (onlyNamed.has(skill) || isOnlyWord)) return { words: "none", to: "" };
    const words = holds(term);
    if (words === "these") return { words, to: "" };
    if (skill && named.has(skill)) return { words: "other", to: "" };
    if (words === "other") return { words: skill ? "told" : "other", to: "" };
    const to = skill && (close.get(skill) ?? byTitle.get(skill));
    // Doing the work is not close to having its certificate, and the narrower one is one.
    const kin = to && skill?.isPaper ? skillOf(to) : undefined;
    if (skill && kin?.isPaper && isWithin(kin, skill)) return { words: "other", to: "" };
    const isKin = to && (!skill?.isPaper || kin?.isPaper);
    return isKin ? { words: "close", to } : { words: "none", to: "" };
  };
  return (term) => {
    const found = known.get(term) ?? find(term);
    known.set(term, found);
    return found;
  };
}

/**
 * Whether a text has a term as it stands, or all its telling words in one statement: whoever sells food and stands for
 * safety has not learnt food safety.
 */
function textHolding(text: string): (term: string) => Found["words"] {
  const stands = wordsStandingIn(text);
  const presenceIn = termFinder(text);
  const statements = text.split(/[\n.;•]/).filter((statement) => statement.includes(" "));
  let finders: ReturnType<typeof termFinder>[] | undefined;
  return (term) => {
    if (stands(term)) return "these";
    if (!term.includes(" ") || presenceIn(term) === "missing") return "none";
    finders ??= statements.map(termFinder);
    return finders.some((presence) => presence(term) !== "missing") ? "other" : "none";
  };
}

function wordsOf({ headline, summary, skills, workHistory, education, certifications }: AtsProfile): string {
  const roles = workHistory.flatMap(({ title, company, details }) => [`${title}, ${company}`, ...details]);
  const studies = education.map(({ degree, school }) => `${degree}, ${school}`);
  return [headline, summary, skills.join(", "), ...roles, ...studies, ...certifications].join("\n");
}

function rolesOf({ workHistory: written, headline, summary }: AtsProfile, text: string, today: Date): Role[] {
  const now = today.getFullYear() * 12 + today.getMonth();
  const jobs = written.filter(({ title }) => !IS_TRAINING.test(title));
  const workHistory = isOldestFirst(jobs, today) ? jobs.toReversed() : jobs;
  const placed = atsTimeline(
    workHistory.map(({ startDate, endDate }) => ({ start: startDate, end: endDate })),
    { today },
  ).roles;
  const roles: Role[] = [];
  // The earliest first: who is promoted leads the trade that they come from.
  for (const [i, { title, company, details }] of [...workHistory.entries()].toReversed()) {
    const dates = placed.find((entry) => entry.i === i);
    // Whoever rises in a house mostly leads those that they worked with. From another one they bring no trade to lead.
    const hasRisen = company !== "" && workHistory[i + 1]?.company === company;
    const cameFrom = hasRisen ? (roles[0]?.occupations ?? []) : [];
    const aboutNow = i ? [] : [headline, summary];
    const isShared = isOfSeveralTrades(title, details.length ? [company, ...details].join("\n") : text);
    const trade = isShared ? undefined : occupationOf(title);
    // Whoever works on their own account does what they have done before.
    const isUntold = !trade && !isShared && (isLeading(title) || SELF_EMPLOYED.test(title));
    // "Head of Wigs" says what is led, though no list knows it: another trade in the lines is not theirs.
    const told = wordsOfWork(title).length ? [] : [company, ...details, ...aboutNow];
    const led = isUntold ? tradeLed(told.join("\n"), [...cameFrom, ...cameFrom]) : undefined;
    roles.unshift({
      title,
      occupations: [trade ?? led ?? []].flat(),
      namings: [namingIn(led, title)],
      subject: subjectIn(title),
      told: [title, ...details].join("\n").slice(0, LONGEST_TOLD),
      time: dates && workedSpan(dates, today),
      monthsAgo: dates ? Math.max(0, now - dates.to) : 0,
      isShared,
      isUntold: isUntold && !led,
    });
  }
  const [latest] = roles;
  const called = latest && !latest.occupations.length ? calledIn(summary) : "";
  return withHeadline(occupationOf(headline) || !called ? headline : called, roles);
}

/** "Electrical technician with 11 years on lighthouses": the trade of a title that no list knows. */
const calledIn = (summary: string) => {
  const [opening = ""] = summary.split(/ (?:mit|with|und|and|seit|since|who|der|die) |[.,;:–]/);
  return NO_LONGER.test(opening) ? "" : opening;
};

const NO_LONGER = /(?<!\p{L})(?:former|ex-|retired|trained|by tra|once|gelernt|ehemalig|früher|einst)|อดีต|เคย/iu;

/** It stands among the jobs and was none. */
const IS_TRAINING = /^(?:lehre|ausbildung|umschulung)(?!\p{L}| (?:und|&) )/iu;

function isOldestFirst(jobs: AtsProfile["workHistory"], today: Date): boolean {
  const dates = jobs.map(({ startDate, endDate }) => ({ start: startDate, end: endDate }));
  const order = atsTimeline(dates, { today }).roles.map(({ i }) => i);
  return order.length > 1 && order.every((i, at) => at === 0 || i > (order[at - 1] ?? 0));
}

/** What people call themselves can say more than their latest title; it counts where their work bears it out. */
function withHeadline(headline: string, [latest, ...earlier]: readonly Role[]): Role[] {
  const own = occupationOf(headline);
  if (!latest) {
    const role = {
      title: headline,
      namings: [namingOf(headline)],
      subject: subjectIn(headline),
      told: headline.slice(0, LONGEST_TOLD),
      time: undefined,
      monthsAgo: 0,
      isShared: false,
      isUntold: false,
    };
    return own ? [{ ...role, occupations: [own] }] : [];
  }
  const borneOut = own && [latest, ...earlier].some((role) => kinshipOf(role, own) >= KINSHIP.near);
  return [
    borneOut
      ? { ...latest, occupations: [...latest.occupations, own], namings: [...latest.namings, namingOf(headline)] }
      : latest,
    ...earlier,
  ];
}

const kinshipOf = ({ occupations }: Role, to: Occupation) =>
  Math.max(KINSHIP.none, ...occupations.map((occupation) => kinship(occupation, to)));

/** What somebody has done of one kind of work. */
export interface WorkRecord {
  /** As in `KINSHIP`, less for work of long ago. */
  kinship: number;
  /** The role that speaks for it; nothing when none is the same or near. */
  closest: Role | undefined;
  /** That role is the same work, not only near it. */
  isSame: boolean;
  /** How long they have been away from it for certain: whoever has led others since may have led these. */
  monthsAway: number;
  /** Of a later role nobody knows the trade, so it may have been this one. */
  isOpenSince: boolean;
  /** A role of theirs led others, and nothing tells in which trade: it may have been this one. */
  isUntold: boolean;
  /** Any role was, however long ago, or one whose people can do this as they are. */
  everDone: boolean;
  /** A title among them is that of somebody who leads others. */
  hasLed: boolean;
  /** Years in work as close as that role's: the number that the person is told. */
  years: number;
  /** All years in the same or near work, the near ones counting less: the number that earns points. */
  weighedYears: number;
}

const MONTHS_A_YEAR = 12;

/** After six years away from a trade, having done it counts less than a neighbouring trade of recent years. */
export const FORGOTTEN_AFTER_MONTHS = 72;

function freshness(monthsAway: number): number {
  if (monthsAway <= MONTHS_A_YEAR) return 1;
  return monthsAway <= FORGOTTEN_AFTER_MONTHS ? 0.75 : 0.4;
}

function recordOf(roles: readonly Role[], work: Work): WorkRecord {
  const asked = namingIn(work.occupation, work.title);
  const untold = Math.min(...roles.filter(({ isUntold }) => isUntold).map(({ monthsAgo }) => monthsAgo));
  const kin = roles.map((role) => {
    const close = closenessTo(role, work, asked);
    const monthsAway = Math.min(role.monthsAgo, untold);
    return { role, close, monthsAway, now: close * freshness(monthsAway) };
  });
  const near = kin.filter(({ close }) => close >= KINSHIP.near);
  const [best] = near.toSorted((one, other) => other.now - one.now || one.role.monthsAgo - other.role.monthsAgo);
  // A month with two jobs is one month of experience.
  const months = new Map<number, number>();
  for (const { role, close } of near) {
    if (!role.time) continue;
    for (let month = role.time.from; month < role.time.until; month++) {
      months.set(month, Math.max(close, months.get(month) ?? 0));
    }
  }
  const worked = [...months.values()];
  return {
    kinship: Math.max(KINSHIP.none, ...kin.map(({ now }) => now)),
    closest: best?.role,
    isSame: best?.close === KINSHIP.same,
    monthsAway: best?.monthsAway ?? 0,
    isOpenSince: roles.some((role) => !role.occupations.length && role.monthsAgo < (best?.role.monthsAgo ?? 0)),
    isUntold: untold !== Number.POSITIVE_INFINITY,
    everDone: near.some(({ close }) => close >= KINSHIP.close),
    hasLed: near.some(({ role }) => isLeading(role.title)),
    years: worked.filter((close) => best && close >= best.close).length / MONTHS_A_YEAR,
    weighedYears: worked.reduce((sum, close) => sum + close, 0) / MONTHS_A_YEAR,
  };
}

function closenessTo(role: Role, { title, occupation, alsoOf, subject }: Work, naming: Naming): number {
  if (occupation && role.occupations.length) {
    // Who has kept a plant running is not yet the electrician whom it wants for that.
    const isOfWork = occupation.bySubject || kinshipOf(role, occupation) >= KINSHIP.close;
    if (alsoOf.some((trade) => role.occupations.includes(trade))) return isOfWork ? KINSHIP.same : KINSHIP.close;
    const kin = kinshipOf(role, occupation);
    // Who teaches at a secondary school has not taught at a primary school.
    const isOther =
      (occupation.bySubject && alsoOf.length > 0) || !role.namings.some((own) => isSameJob(own, naming, occupation));
    const close = isOther ? Math.min(kin, KINSHIP.close) : kin;
    if (occupation.bySubject === "wholly" && subject.length) {
      const told = fold(role.told);
      if (!subject.some((name) => told.includes(name))) return KINSHIP.none;
    }
    // Whoever leads packers can lead the production: what they bring is the leading.
    const isLeadersTurn = close === KINSHIP.near && !occupation.licensed && isLeading(role.title) && isLeading(title);
    if (isLeadersTurn) return KINSHIP.close;
    const isOtherSubject = subject.length > 0 && role.subject.length > 0 && !isSameSubject(role.subject, subject);
    return isOtherSubject ? Math.min(close, KINSHIP.close) : close;
  }
  // Titles of no known trade are compared by their words: a kite maker is a kite maker.
  const [own, asked] = [wordsOfWork(role.title), wordsOfWork(title)];
  // A "machinist" may sew awnings; a "card cutter" cuts cards.
  const least = role.isShared ? 2 : 1;
  return own.length >= least && own.every((word) => asked.includes(word)) ? KINSHIP.same : KINSHIP.none;
}

const isSameSubject = (one: readonly string[], other: readonly string[]) => one.some((name) => other.includes(name));
