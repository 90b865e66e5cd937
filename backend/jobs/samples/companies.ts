/*
 * Invents the companies behind sample postings. inventCompany deals the country, then the kind of
 * employer, then the language; that order matters, because each later deal is named after the
 * earlier choices and so keeps an even tally of its own. The rest is drawn by chance from the
 * lists those choices open, and the facts gathered on the way fill the gaps in the company's text
 * about itself.
 */
import { type Chance, roundly } from "../../../core/chance";
import { COUNTRIES, type Country, GERMAN_CITIES, THAI_CITIES, THAI_NAMES } from "./countries";
import type { Deal } from "./dealer";
import { EMPLOYERS, type EmployerKind } from "./employers";
import type { SampleLanguage } from "./language";
import { REGIONAL_OFFERS, WORDING } from "./wording";

/** An invented company. It keeps its voice in all its postings, as real ones do. */
export interface Company {
  name: string;
  kind: EmployerKind;
  country: Country;
  city: string;
  language: SampleLanguage;
  /** What it says of itself; empty when it comes straight to the job. */
  about: string;
  /** What the gaps of its texts are filled with. */
  facts: Readonly<Record<"name" | "city" | "people" | "year", string>>;
  contact: string;
  offers: readonly string[];
  headings: readonly [tasks: string, needs: string, offers: string];
  bullet: string;
  layout: "opening first" | "company first" | "prose";
  /** How it writes the area behind a title. */
  areaStyle: number;
}

const KINDS = Object.entries(EMPLOYERS).map(([kind, { share }]) => ({ kind: kind as EmployerKind, share }));
const NUMBER_FORMATS: Record<SampleLanguage, string> = { en: "en", de: "de", th: "en", fr: "fr", es: "es" };
/** Years in Thai texts count from the Buddhist era. */
const BUDDHIST_ERA = 543;

export function inventCompany(chance: Chance, deal: Deal): Company {
  const country = deal("countries", COUNTRIES);
  const { kind } = deal(`kinds in ${country.name}`, KINDS);
  const employer = EMPLOYERS[kind];
  const { own } = country;
  // The country's own language is offered only if this kind of employer has texts in it. For
  // Germany that gives 0.7 German and 0.3 English; without German texts, English stands alone with
  // 0.3, which still wins every time because evenDealer divides by the sum of the shares.
  const languages = [
    ...(own && employer.texts[own.language] ? [own] : []),
    { language: "en" as const, share: 1 - (own?.share ?? 0) },
  ];
  const { language } = deal(`languages of ${kind} in ${country.name}`, languages);
  const texts = employer.texts[language] ?? employer.texts.en;
  const city = chance.one(country.cities);
  const name = chance.one(texts.names).replace("{n}", properName(country, language, chance));
  const people = roundly(chance.whole(...employer.people));
  // A company founded in 2000 gives 2543 in a Thai text.
  const year = chance.whole(1924, 2016) + (language === "th" ? BUDDHIST_ERA : 0);
  const facts = {
    name,
    city: cityName(city, language),
    people: people.toLocaleString(NUMBER_FORMATS[language]),
    year: String(year),
  };
  const about = chance.happens(0.8) ? fill(chance.one([...texts.about, ...WORDING[language].about]), facts) : "";
  const offers = [...WORDING[language].offers, ...(language === "en" ? REGIONAL_OFFERS[country.offers] : [])];
  return {
    name,
    kind,
    country,
    city,
    language,
    about,
    facts,
    contact: chance.one(country.people),
    offers: chance.some(offers, chance.whole(3, 6)),
    headings: chance.one(WORDING[language].headings),
    bullet: chance.one(["•", "•", "*"]),
    layout: chance.one(language === "en" || language === "de" ? LAYOUTS : LAYOUTS.slice(0, 2)),
    areaStyle: chance.whole(0, 2),
  };
}

/**
 * The repeated entry makes "opening first" two of four for English and German. Other languages get
 * the first two entries only, so "prose" has to stay behind them.
 */
const LAYOUTS: readonly Company["layout"][] = ["opening first", "company first", "opening first", "prose"];

function properName(country: Country, language: SampleLanguage, chance: Chance): string {
  if (language === "th") return chance.one(THAI_NAMES.starts) + chance.one(THAI_NAMES.endings);
  return chance.one(country.names) + (country.endings ? chance.one(country.endings) : "");
}

const CITY_NAMES: Partial<Record<SampleLanguage, Readonly<Record<string, string>>>> = {
  de: GERMAN_CITIES,
  th: THAI_CITIES,
};

function cityName(city: string, language: SampleLanguage): string {
  // American places carry their state: "Austin, TX".
  return CITY_NAMES[language]?.[city] ?? city.replace(/, [A-Z]{2}$/, "");
}

export function fill(text: string, values: Readonly<Record<string, string>>): string {
  // A gap without a value stays in the text as written, braces included, while an empty value does
  // replace its gap.
  return text.replace(/\{(\w+)\}/g, (gap, name: string) => values[name] ?? gap);
}
