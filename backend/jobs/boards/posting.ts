import { seniorityOf } from "../../../core/ats/profile/seniority";
import { readPosting } from "../../../core/jobs/match/posting";
import { countryOf } from "../../../core/jobs/places";
import { plainLine, plainText } from "../../http/plain-text";
import type { NewJob } from "../../store/jobs";

/** What a board says of one job. All of it is a stranger's word. */
export interface Posting {
  /** The board's own name for it. */
  id: string;
  title: string;
  company: string;
  /** Markup or plain text. */
  text: string;
  /** Where people read it, and apply. */
  url: string;
  /** As the board writes it; empty for a job that can be done from anywhere. */
  place: string;
  /** Its English name or its code, where the board names it apart from the place. */
  country?: string | undefined;
  remote: boolean;
  /** The kind of employment in the board's own words. */
  type?: string | undefined;
  level?: string | undefined;
  pay?: Pay | undefined;
  postedAt: Date;
  /** When it ends, for boards that keep no closed job beyond that. */
  endsAt?: Date | undefined;
}

interface Pay {
  min?: number | null | undefined;
  max?: number | null | undefined;
  currency?: string | null | undefined;
  period?: string | null | undefined;
}

const MOST_TITLE = 160;
const MOST_NAME = 120;
const MOST_LINK = 1_000;

/** The board's own names are part of addresses, so they hold nothing that has a meaning there. */
const ID = /^[\w~-][\w.~-]{0,199}(?::[\w~-][\w.~-]{0,199})?$/;

/** A posting without these is none. */
export const isReadable = ({ id, title, url, postedAt }: Posting): boolean =>
  ID.test(id) && plainLine(title, MOST_TITLE) !== "" && webLink(url) !== "" && !Number.isNaN(postedAt.getTime());

const TYPES: [type: string, words: RegExp][] = [
  ["Freelance", /freelanc|freiberuf|contractor/i],
  ["Internship", /intern(?:ship)?\b|praktik/i],
  ["Part-time", /part[-_ ]?time|teilzeit/i],
  ["Full-time", /full[-_ ]?time|vollzeit/i],
];
const LEVELS: [level: string, words: RegExp][] = [
  ["Junior", /^(?:entry|junior|intern)/i],
  ["Mid", /^mid/i],
  ["Senior", /^senior/i],
  ["Lead", /^(?:lead|manager|director|head|executive)/i],
];
const PERIODS: [period: string, words: RegExp][] = [
  ["yr", /year|annual/i],
  ["mo", /month/i],
  ["day", /da(?:y|ily)/i],
  ["hr", /hour/i],
];
const named = (table: readonly (readonly [string, RegExp])[], words = "") =>
  table.find(([, pattern]) => pattern.test(words))?.[0] ?? "";

/** The posting as a job of the feed. */
export function jobOfPosting(posting: Posting, source: string, id: string, now: Date): NewJob {
  const title = plainLine(posting.title, MOST_TITLE);
  const place = plainLine(posting.place, MOST_NAME);
  const description = plainText(posting.text);
  const type = named(TYPES, posting.type);
  const job = {
    id,
    title,
    company: plainLine(posting.company, MOST_NAME),
    location: place || (posting.remote ? "Anywhere" : ""),
    country: posting.country ? countryNamed(posting.country) : countryOf(place),
    remote: posting.remote,
  };
  // Read as a pasted posting is, of which nothing but its text is known.
  const { skills, years } = readPosting({ ...job, seniority: "", skills: [], desc: description });
  return {
    ...job,
    source,
    type,
    freelance: type === "Freelance",
    special: false,
    seniority: seniorityOf(title, null) || named(LEVELS, posting.level) || seniorityOf("", years || null),
    ...payOf(posting.pay),
    skills: [...skills],
    description,
    url: webLink(posting.url),
    postedAt: posting.postedAt < now ? posting.postedAt : now,
  };
}

function countryNamed(written: string): string {
  const regions = new Intl.DisplayNames(["en"], { type: "region", fallback: "none" });
  const ofCode = /^[a-z]{2}$/i.test(written) ? regions.of(written.toUpperCase()) : undefined;
  return ofCode ?? countryOf(plainLine(written, MOST_NAME));
}

function payOf(pay: Pay | undefined): Pick<NewJob, "salaryMin" | "salaryMax" | "cur" | "per"> {
  const { min, max, currency, period } = pay ?? {};
  const per = named(PERIODS, period ?? "");
  if (!min || min < 0 || !per || !/^[A-Z]{3}$/.test(currency ?? "")) return {};
  return { salaryMin: min, salaryMax: Math.max(min, max ?? min), cur: currency ?? "", per };
}

/** The address of a page on the web, else nothing. */
function webLink(written: string): string {
  const address = URL.canParse(written) && written.length <= MOST_LINK ? new URL(written) : undefined;
  return address && /^https?:$/.test(address.protocol) && !address.username ? address.href : "";
}
