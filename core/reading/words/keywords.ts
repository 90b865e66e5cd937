/** What résumé builders print before the terms of a role, a skill or a language. It says nothing about them. */
export const KEYWORDS_LABEL = /(?<!\p{L})(?:keywords|schlüsselwörter|stichworte|schlagworte): */iu;
