// What is a fact without a card: the frame of a résumé, and what the person typed as an answer.

import type { Entry } from "../reading/reading";
import { LANGUAGE_CODES } from "../text/language";
import { fieldsOf } from "./cards";
import { isOwnLine } from "./entries";
import type { FactEntry, Statement } from "./facts";

/**
 * The fixed values come after the spread, so they win over whatever fieldsOf brings. Each call
 * makes its own arrays: placeAnswer pushes into answers, and a shared array would carry one answer
 * to other statements.
 */
export const ownWord = (text: string, source: Statement["source"] = "User answer"): Statement => ({
  ...fieldsOf(text),
  cardId: null,
  source,
  excerpt: text,
  isPublic: false,
  languages: [...LANGUAGE_CODES],
  answers: [],
});

/**
 * A flag that is unset leaves no key behind, and the lines of a given entry are dropped.
 */
export const headOnly = ({
  title,
  organisation,
  place,
  period,
  notes,
  isPlaceLast,
  asSet,
  written,
}: Omit<FactEntry, "statements">): FactEntry => ({
  title,
  organisation,
  place,
  period,
  notes,
  ...(isPlaceLast && { isPlaceLast }),
  ...(asSet && { asSet }),
  ...(written && { written }),
  statements: [],
});

export const withOwnLines = (entry: Entry): FactEntry => ({
  ...headOnly(entry),
  statements: entry.lines.map((line) => ({
    ...ownWord(line.text, "Resume"),
    ...(isOwnLine(entry, line) && { isTyped: true }),
  })),
});

/**
 * The whole text serves both as the title and as the only part of the head.
 */
export const courseNamed = (text: string): FactEntry => ({
  ...{ title: text, organisation: "", place: "", period: null, notes: [], statements: [] },
  asSet: { parts: [{ text, from: [] }], isDatedApart: false },
});
