/*
 * Generates invented job postings, one at a time, from a seed. Companies are drawn first; for each
 * company, openings are picked from the roles its kind of employer hires for in its language, and
 * each opening is then turned into a job with place, board, pay, skills, text and age. One seeded
 * chance object and one dealer built on it run through all these steps, so the order of the draws
 * is part of the result: adding, removing or moving a draw changes what comes after it for the
 * same seed. Sets kept for the run stop company names and area stories from being used twice.
 */
import { type Chance, chance as chanceOf, roundly } from "../../../core/chance";
import type { Seniority } from "../../../core/contract/seniority";
import { SENIORITY_LEVELS } from "../../../core/contract/seniority";
import type { NewJob } from "../../store/jobs";
import { type Company, inventCompany } from "./companies";
import { GENERAL_BOARDS, REMOTE_BOARDS } from "./countries";
import { type Deal, evenDealer } from "./dealer";
import type { EmployerKind } from "./employers";
import type { SampleLanguage } from "./language";
import { type Opening, skillTags, titleOf, writePosting } from "./posting";
import type { AreaText, Role } from "./role";
import { BUILDING } from "./roles/building";
import { CARE } from "./roles/care";
import { CLEANING } from "./roles/cleaning";
import { CRAFTS } from "./roles/crafts";
import { CUSTOMERS } from "./roles/customers";
import { IDEAS } from "./roles/ideas";
import { INDUSTRY } from "./roles/industry";
import { LOGISTICS } from "./roles/logistics";
import { MONEY_AND_LAW } from "./roles/money-and-law";
import { NATURE } from "./roles/nature";
import { OFFICE } from "./roles/office";
import { PERSONAL } from "./roles/personal";
import { SECURITY } from "./roles/security";
import { SOFTWARE } from "./roles/software";
import { TEACHING } from "./roles/teaching";

/**
 * Every trade that can appear, flattened into one list. Its order carries over into the lists
 * choicesFor builds and deal draws from, so moving a trade can change the jobs a seed gives.
 */
const ROLES: readonly Role[] = [
  ...CARE,
  ...TEACHING,
  ...CRAFTS,
  ...LOGISTICS,
  ...INDUSTRY,
  ...BUILDING,
  ...MONEY_AND_LAW,
  ...SOFTWARE,
  ...IDEAS,
  ...CUSTOMERS,
  ...OFFICE,
  ...CLEANING,
  ...SECURITY,
  ...PERSONAL,
  ...NATURE,
];

/** Pay of a level for each euro of the middle one. */
const LEVEL_PAY: Record<Seniority, number> = { Junior: 0.8, Mid: 1, Senior: 1.25, Staff: 1.55, Lead: 1.45 };
/**
 * Weights, not percentages: together they make 110, and a role takes part only with the levels it
 * has titles for. A role with titles for Junior, Mid and Lead alone brings 22, 42 and 12 to the
 * deal.
 */
const LEVEL_SHARE: Record<Seniority, number> = { Junior: 22, Mid: 42, Senior: 20, Staff: 14, Lead: 12 };
/** Where nobody needs training, whoever begins stands for all that do the work. */
const UNTRAINED_LEVEL_SHARE: Record<Seniority, number> = { ...LEVEL_SHARE, Junior: 90 };
/**
 * Stands in when a role has no partTime of its own. A role's partTime of 0 counts as set and is
 * not replaced.
 */
const PART_TIME_SHARE = 0.14;

const HOUR_MS = 3_600_000;
/**
 * 960 hours, the upper end of the age jobOf draws for an ordinary posting.
 */
const OLDEST_HOURS = 40 * 24;
/** Special postings are answered within days, so none is old. */
const OLDEST_SPECIAL_HOURS = 60;
/**
 * Turns yearly pay into an hourly rate for freelancers: 66,000 a year gives 40 an hour, and 60
 * once the surcharge below is applied.
 */
const HOURS_A_YEAR = 1_650;
/** Freelancers pay for their own holidays, insurance and quiet months. */
const FREELANCE_SURCHARGE = 1.5;

/**
 * Invented jobs that read like real ones, the same for the same seed. They are made one by one, so that a hundred
 * thousand need no more memory than a few.
 */
export function* sampleJobs(count: number, now: Date, seed = 1): Generator<NewJob> {
  // Everything random in this run comes from here, while the current time only shifts postedAt.
  // The same seed with a later date therefore gives the same jobs, moved in time.
  const chance = chanceOf(seed);
  const deal = evenDealer(chance);
  const companies = new Set<string>();
  // Holds the area text objects themselves, not their wording. It lives as long as the run, so a
  // story used by one company is gone for all later ones.
  const told = new Set<AreaText>();
  // There is no step in the loop head because made grows only when a job is really handed out. A
  // company that is skipped or yields nothing leaves the count as it was, and a count of 0 ends
  // the generator at once.
  for (let made = 0; made < count; ) {
    const company = inventCompany(chance, deal);
    // A name that has come up before is thrown away together with its company, so all jobs under
    // one name share the same country, language and layout.
    if (companies.has(company.name)) continue;
    companies.add(company.name);
    const titles = new Set<string>();
    // One to five tries for each company. The check on made stops in the middle of a company once
    // the wanted number is reached.
    for (let wanted = chance.whole(1, 5); wanted > 0 && made < count; wanted--) {
      const opening = openingAt(company, told, chance, deal);
      // An empty result depends only on the company's kind and language, so further tries for this
      // company would end the same way; the next company is drawn instead.
      if (!opening) break;
      // A repeated title still uses up one try, because continue runs the decrement. A company may
      // thus end with fewer jobs than were drawn for it, but the loop cannot get stuck on an
      // employer with a single title.
      if (titles.has(opening.title)) continue;
      titles.add(opening.title);
      // Counted before the yield, so ids start at 1: with seed 1 the first job is sample-1-1. Runs
      // with different seeds do not share ids.
      made++;
      yield jobOf(opening, `sample-${seed}-${made}`, now, chance);
    }
  }
}

/**
 * One role in one of its areas, with both texts already picked for a language. Since the texts are
 * required here, later steps need not ask again whether the language exists.
 */
type Choice = Pick<Opening, "role" | "area" | "areaText" | "text">;
/**
 * Kept for the life of the module and shared by all runs. That works because the lists depend only
 * on ROLES, the kind and the language, never on a seed.
 */
const choicesKnown = new Map<string, readonly Choice[]>();

/** What an employer of this kind hires for and can say in this language. */
function choicesFor(kind: EmployerKind, language: SampleLanguage): readonly Choice[] {
  // Language codes all have two letters, so the joined key stays unambiguous without a separator.
  const known = choicesKnown.get(kind + language);
  if (known) return known;
  // The role's own employers are checked first, so an area's list can only narrow them and never
  // add a kind the role does not name.
  const choices = ROLES.filter((role) => role.employers.includes(kind)).flatMap((role) => {
    const text = role.texts[language];
    return role.areas.flatMap((area) => {
      const areaText = area[language];
      // The language must be there twice, in the role and in the area. Take the civil engineering
      // role for a council: in English only "Water and Drainage" is left, as "Structures" is
      // limited to engineering firms; in German nothing is left, because the drainage area has no
      // German text. Returning an empty list lets flatMap drop the pair.
      return text && areaText && (area.at ?? role.employers).includes(kind) ? [{ role, area, areaText, text }] : [];
    });
  });
  choicesKnown.set(kind + language, choices);
  return choices;
}

/**
 * Decides what the job is before anything is written: role and area first, then a level, then
 * title, story and terms. The told set is changed here, so the order in which openings are made
 * decides which of them gets an area's own story.
 */
function openingAt(company: Company, told: Set<AreaText>, chance: Chance, deal: Deal): Opening | undefined {
  const { language, kind, country } = company;
  const choices = choicesFor(kind, language);
  if (!choices.length) return undefined;
  // The string names the list being dealt from. With the country in it, employers of one kind in
  // two countries are dealt to separately even when their language, and so their choices, are the
  // same.
  const { role, area, areaText, text } = deal(`jobs at ${kind} in ${country.name}, ${language}`, choices);
  // Only levels with a title pass, which is why titleOf and firstSentence can count on finding one
  // for the chosen level.
  const levels = SENIORITY_LEVELS.filter((level) => text.titles[level]);
  const shares = role.untrained ? UNTRAINED_LEVEL_SHARE : LEVEL_SHARE;
  // The joined titles identify the work, so all areas of a role share one deal of levels within a
  // language, and each language has its own.
  const work = Object.values(text.titles).join();
  const { level } = deal(
    `levels of ${work}`,
    levels.map((level) => ({ level, share: shares[level] })),
  );
  const title = titleOf({ company, text, areaText, level });
  // Two companies never tell the same story.
  const story = told.has(areaText) ? "" : areaText.opening;
  told.add(areaText);
  // A Lead is neither freelance nor part-time: both conditions below exclude it, so it always ends
  // up as "Full-time".
  const leads = level === "Lead";
  // A role without a remote share is never offered to freelancers. The draw stands last, so it is
  // taken only when the other conditions hold. Freelance is also settled before part-time, and a
  // job cannot be both.
  const freelance = !leads && level !== "Junior" && role.remote !== undefined && chance.happens(0.2);
  return {
    company,
    role,
    area,
    areaText,
    text,
    level,
    title,
    story,
    remote: chance.happens(role.remote ?? 0),
    type: freelance
      ? "Freelance"
      : !leads && chance.happens(role.partTime ?? PART_TIME_SHARE)
        ? "Part-time"
        : "Full-time",
    special: chance.happens(0.07),
  };
}

/**
 * Combines the opening with what only the finished record needs: board, pay, tags, text, link and
 * date.
 */
function jobOf(opening: Opening, id: string, now: Date, chance: Chance): NewJob {
  const { company, title, level, remote, type, special } = opening;
  // Only remote jobs written in English can lose their country. Pay and currency still come from
  // the company's own country.
  const anywhere = remote && company.language === "en" && chance.happens(0.35);
  // Raising a draw between 0 and 1 to the power of 1.7 pulls it towards 0, that is, towards now. A
  // draw of 0.5 becomes about 0.31: some 295 hours, or 12 days, for an ordinary posting and about
  // 18 hours for a special one.
  const oldest = special ? OLDEST_SPECIAL_HOURS : OLDEST_HOURS;
  // Most postings on a board are young: the older ones have been filled.
  const hours = oldest * chance.next() ** 1.7;
  // Properties are evaluated from top to bottom, and boardOf, payOf, skillTags and writePosting
  // all draw from the same chance. Reordering these lines changes the jobs of a given seed.
  return {
    id,
    source: boardOf(opening, chance),
    title,
    company: company.name,
    location: anywhere ? "Anywhere" : placeOf(company, remote),
    country: anywhere ? "" : company.country.name,
    remote,
    freelance: type === "Freelance",
    special,
    sample: true,
    type,
    seniority: level,
    ...payOf(opening, chance),
    skills: skillTags(opening, chance),
    description: writePosting(opening, chance),
    url: `https://example.com/${slug(company.name)}/jobs/${id}`,
    postedAt: new Date(now.getTime() - hours * HOUR_MS),
  };
}

/**
 * Fills the country's pattern: "{city}, UK" becomes the city followed by ", UK", or just "UK" for
 * a remote job. A pattern without a comma has nothing to fall back on, so its city stays even when
 * the job is remote.
 */
function placeOf({ country, city }: Company, remote: boolean): string {
  // Without a city the country stays, as boards write it: "UK".
  if (remote && country.place.includes(",")) return country.place.replace("{city}, ", "");
  return country.place.replace("{city}", city);
}

function boardOf({ company, remote }: Opening, chance: Chance): string {
  // Decided before any draw, and also for remote jobs of such a council.
  if (company.kind === "council" && company.country.name === "United States") return "usajobs";
  if (remote && chance.happens(0.75)) return chance.one(REMOTE_BOARDS);
  // Reached by jobs on site and by the quarter of remote ones that missed the line above. For
  // remote jobs that comes to 75% remote boards, 3% general boards and 22% boards of the country.
  return chance.one(chance.happens(0.12) ? GENERAL_BOARDS : company.country.boards);
}

/**
 * Gives either all four pay fields or none. The empty object, spread into the job, leaves the
 * fields out altogether instead of setting them to zero.
 */
function payOf({ company, role, level, type }: Opening, chance: Chance): Partial<NewJob> {
  const { country } = company;
  // Pay is shown in 85% of the postings in countries with "us" or "uk" offers and in 60%
  // elsewhere.
  if (!chance.happens(country.offers === "us" || country.offers === "uk" ? 0.85 : 0.6)) return {};
  // Beginners in work without training get the factor 1 in place of 0.8, the same as the middle
  // level.
  const ofLevel = role.untrained && level === "Junior" ? LEVEL_PAY.Mid : LEVEL_PAY[level];
  // No other factor depends on the country and the result is labelled with its currency, so this
  // number has to cover both the local pay level and the exchange rate.
  const local = role.untrained ? (country.untrainedPay ?? country.pay) : country.pay;
  // The last factor runs from 0.9 to 1.1. A role with pay 65 at Senior level, a local factor of 1
  // and a draw of 0.5 gives 65 × 1,000 × 1.25 × 1 × 1 = 81,250 a year.
  const yearly = role.pay * 1_000 * ofLevel * local * (0.9 + chance.next() * 0.2);
  const hourly = type === "Freelance";
  // Freelancers are paid by the hour in every country; the others by month or year, as the country
  // has it. 81,250 a year becomes about 6,771 where pay is monthly.
  const amount = hourly ? (yearly / HOURS_A_YEAR) * FREELANCE_SURCHARGE : country.per === "mo" ? yearly / 12 : yearly;
  // The least pay is compared after the division above, so leastPay must be given in the country's
  // own period, by month where per is "mo". Hourly rates have no such floor, and a country without
  // one uses 0.
  const atLeast = (pay: number) => Math.max(roundly(pay), hourly ? 0 : (country.leastPay ?? 0));
  const salaryMin = atLeast(amount * 0.93);
  // The upper end lies 2% to 17% above the amount and the lower end 7% below it. For 60,000 that
  // is 55,800 up to between 61,200 and 70,200, before rounding.
  const salaryMax = atLeast(amount * (1.02 + chance.next() * 0.15));
  // Rounding or the least pay can bring both ends to the same number. Taking the larger one keeps
  // the range from ever running backwards.
  return { salaryMin, salaryMax: Math.max(salaryMin, salaryMax), cur: country.cur, per: hourly ? "hr" : country.per };
}

/**
 * Letters, combining marks and digits of every script survive, and each run of other characters
 * becomes one hyphen: "North & Sons" gives "north-sons". Marks have to be kept because Thai writes
 * many vowels and tones with them. Encoding comes last, so that non-ASCII letters are valid in a
 * URL. Different names may share a slug; the id behind it keeps the links apart.
 */
function slug(name: string): string {
  return encodeURIComponent(name.toLowerCase().replace(/[^\p{L}\p{M}\p{N}]+/gu, "-"));
}
