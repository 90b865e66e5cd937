import { ATS_RANGE } from "./dates";
import { toldToPeople } from "./orders";

// The look-behind starts each address at its run's first character; without it a long run is read again and again.
const EMAIL = /(?<![\w.+-])[\w.+-]+@[\w-]+(?:\.[\w-]+)+/;
const EMAIL_DOMAIN = /@[\w-]+\./;

/** Digits with what people put between them, on one line; a bracketed area code belongs to the number. */
const PHONE_LIKE = /(?:\((?=[\d +]{2,6}\)))?(?:\+|00)?\d[\d\t \u00a0\u202f()./-]{7,}\d/g;
const CALENDAR_DATE = /\b\d{1,2}[./-]\d{1,2}[./-](?:19|20)\d\d\b|\b(?:19|20)\d\d-\d\d-\d\d\b/g;
const SHORTEST_PHONE = 8;
/** "Te Awamutu 3800 - 021 555 0139" */
const POSTCODE_BEFORE = /^[1-9]\d{3,4}\s+[-–]\s+(?=[+(0])/;

export function emailIn(text: string): string | null {
  return EMAIL.exec(text)?.[0] ?? null;
}

/** The first address of what an advert says to people: an order to a program may hold another. */
export const addressIn = (advert: string): string => emailIn(toldToPeople(advert)) ?? "";

export const phoneIn = (text: string): string | null => phonesIn(text)[0] ?? null;

export function phonesIn(text: string): string[] {
  return phoneLikeRuns(text).filter((run) => digitsOf(run) >= SHORTEST_PHONE);
}

/** The runs that could be a number. Dates and date ranges are made of the same characters and are none. */
function phoneLikeRuns(text: string): string[] {
  return (text.match(PHONE_LIKE) ?? [])
    .filter((run) => {
      if (/^\(?(?:\+|00)/.test(run)) return true;
      const undated = run.replace(CALENDAR_DATE, " ").replace(ATS_RANGE, " ");
      return undated === run || digitsOf(undated) >= SHORTEST_PHONE;
    })
    .map((run) => run.trim().replace(POSTCODE_BEFORE, ""));
}

function digitsOf(text: string): number {
  return text.match(/\d/g)?.length ?? 0;
}

/** Contact details stand in the header or footer band of the pages and nowhere else. */
export function contactOnlyAtEdges(lines: readonly string[], bands: readonly string[]): boolean {
  return (
    bands.some((line) => line.includes("@") || phoneLikeRuns(line).length > 0) &&
    !lines.some((line) => EMAIL_DOMAIN.test(line) && !bands.includes(line))
  );
}
