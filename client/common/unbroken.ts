/**
 * Browsers do not know the Thai word for a résumé and end lines inside it. A word joiner keeps it whole. The sign that
 * repeats a word never begins a line.
 */
export const unbroken = (text: string) => text.replaceAll("เรซูเม่", "เร\u2060ซู\u2060เม่").replaceAll(" ๆ", "\u00a0ๆ");
