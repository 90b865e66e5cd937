import type { ResumeDoc } from "../contract/resume";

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

/** A résumé with its cover letter as a first section, on a page of its own. */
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
