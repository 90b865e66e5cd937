import type { JobRecord } from "../contract/jobs";

/** Euros for one unit, roughly: only the order of pay depends on them. */
const EUROS: Readonly<Record<string, number>> = {
  EUR: 1,
  USD: 0.9,
  GBP: 1.17,
  CHF: 1.05,
  CAD: 0.65,
  AUD: 0.6,
  SGD: 0.68,
  HKD: 0.115,
  AED: 0.245,
  PLN: 0.23,
  SEK: 0.088,
  DKK: 0.134,
  NOK: 0.086,
  THB: 0.026,
  MYR: 0.2,
  PHP: 0.0157,
  INR: 0.0106,
  JPY: 0.0062,
  IDR: 0.0000565,
  VND: 0.0000355,
  BRL: 0.165,
  MXN: 0.048,
};

/** How often a period's pay comes in a year of full-time work. */
const PERIODS_A_YEAR: Readonly<Record<string, number>> = { yr: 1, mo: 12, day: 220, hr: 1_650 };

/** The least a posting promises, in whole euros a year; 0 when it names no pay or in a way nobody can compare. */
export function yearlyEuros({ salaryMin, cur, per }: Pick<JobRecord, "salaryMin" | "cur" | "per">): number {
  return Math.round((salaryMin ?? 0) * (EUROS[cur ?? ""] ?? 0) * (PERIODS_A_YEAR[per ?? ""] ?? 0));
}
