const EMAIL = /[\w.+-]+@[\w-]+(?:\.[\w-]+)+/;
const APPLICANTS = /(?:over |über |mehr als )?\d[\d.,]*\+?\s*(?:applicants|applications|Bewerber|Bewerbungen|ผู้สมัคร)/i;

/** What a posting says about the people behind it and the number of applicants, in its own words. */
export function readPosting(text: string): { contacts: { email: string; quote: string }[]; applicants?: string } {
  const contacts = text.split("\n").flatMap((line) => {
    const [email] = EMAIL.exec(line) ?? [];
    return email ? [{ email, quote: line.trim() }] : [];
  });
  return { contacts, applicants: APPLICANTS.exec(text)?.[0] };
}
