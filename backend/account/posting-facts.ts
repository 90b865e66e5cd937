import { toldToPeople } from "../../core/text/orders";

// Every run has a limit: without one, a long line of letters or digits holds the whole backend for seconds.
const EMAIL = /[\w.+-]{1,64}@[\w-]{1,63}(?:\.[\w-]{1,63}){1,8}/;
const APPLICANTS =
  /(?:over |über |mehr als )?(?<!\d ?)\d{1,3}(?:[.,]?\d{3}){0,3}\+?[^\S\n]{0,4}(?:applicants|applications|Bewerber|Bewerbungen|ผู้สมัคร)/i;

/** What a posting says about the people behind it and the number of applicants, in its own words. */
export function readPosting(text: string): { contacts: { email: string; quote: string }[]; applicants?: string } {
  const contacts = toldToPeople(text)
    .split("\n")
    .flatMap((line) => {
      const [email] = EMAIL.exec(line) ?? [];
      return email ? [{ email, quote: line.trim() }] : [];
    });
  return { contacts, applicants: APPLICANTS.exec(text)?.[0] };
}
