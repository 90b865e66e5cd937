/** The text on one line, with one blank between its words and none around them. */
export const singleSpaced = (text: string) => text.replace(/\s+/g, " ").trim();
