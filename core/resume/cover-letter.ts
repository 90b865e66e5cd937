import type { ResumeDoc } from "../contract/resume";
import { emailIn, phoneIn } from "../text/contact";
import { isShown } from "./sections";

export const LETTER_ID = "cover-letter";
const MOST_PARAGRAPHS = 14;

/** A letter's paragraphs stand between blank lines; a single line break stays inside its paragraph. */
export function letterParagraphs(letter: string): string[] {
  return letter
    .split(/\n{2,}/)
    .map((paragraph) => paragraph.trim())
    .filter(Boolean);
}

const LONGEST_DATE = 40;

/** A letter that begins with its date has its subject as well, so no page need add them. */
export const hasOwnHead = (letter: string) =>
  letterParagraphs(letter)
    .slice(0, 3)
    .some((paragraph) => paragraph.length <= LONGEST_DATE && /\d{4}$/.test(paragraph));

/** A résumé with its cover letter in front, as a first section on pages of its own. */
export function tlWithCoverLetter(doc: ResumeDoc, letter: string): ResumeDoc {
  const items = letterParagraphs(letter);
  if (!items.length) return doc;
  // A long letter keeps its end, and with it the name.
  if (items.length > MOST_PARAGRAPHS) items.push(items.splice(MOST_PARAGRAPHS - 1).join("\n\n"));
  return {
    ...doc,
    sections: [
      {
        id: LETTER_ID,
        title: "",
        role: "other",
        column: "main",
        type: "text",
        visible: true,
        items,
        breakAfter: true,
      },
      ...doc.sections,
    ],
  };
}

const isContact = ({ role }: ResumeDoc["sections"][number]) => role === "contact";

/** "Lindenweg 4, 04668 Grimma", "Leeds"; of an address that was not read whole there may be the postcode alone, or a name before it. */
const isAddress = (detail: string, name: string) =>
  /\p{L}/u.test(detail) && !/[@:]|\.\p{L}{2,}(?:\/|$)/u.test(detail) && !phoneIn(detail) && !detail.startsWith(name);

/** One of each kind: others may be a referee's. */
function waysToReach(details: readonly string[], name: string): string[] {
  const kinds = [emailIn, phoneIn, (detail: string) => isAddress(detail, name)];
  return kinds.flatMap((isOfKind) => details.find(isOfKind) ?? []);
}

/** "Farida Madlee (Da)" writes with her name; in "Mag. (FH) Eva Holt" and "DI (FH) Jan Holt" the school is part of the degree. */
export const withoutNickname = (name: string) =>
  name.replace(/(?<![.\s]) ?\((?!(?:FH|TH|TU|DH|HF|HTL|VWA|Univ\.?|Hons\.?)\))[^)]*\)/g, "");

/** The letter without the résumé, which says itself what they are: the letter's head only who writes. */
export function letterAlone(doc: ResumeDoc, letter: string): ResumeDoc {
  const name = withoutNickname(doc.identity.name);
  const contact = doc.sections
    .filter(isContact)
    .map((section) => (section.type === "contact" ? { ...section, items: waysToReach(section.items, name) } : section));
  return tlWithCoverLetter({ ...doc, identity: { ...doc.identity, name, headline: "" }, sections: contact }, letter);
}

/**
 * What each begins on a page of its own with the person's name at its top: the letter, if there is one in front, and the
 * résumé. Every section keeps its place in the list, by which a page names it.
 */
export function documentsIn(doc: ResumeDoc): ResumeDoc[] {
  const [first] = doc.sections;
  if (first?.id !== LETTER_ID) return [doc];
  const only = (isPart: (section: ResumeDoc["sections"][number]) => boolean): ResumeDoc => ({
    ...doc,
    sections: doc.sections.map((section) => (isPart(section) ? section : { ...section, visible: false })),
  });
  const letter = only((section) => section === first || isContact(section));
  const resume = only((section) => section !== first);
  return resume.sections.some((section) => isShown(section) && !isContact(section)) ? [letter, resume] : [letter];
}
