import { rtEsc } from "../../text/html";

/** Shorter phrases would tint words that are the person's own. */
const SHORTEST_PHRASE = 12;

/** Tints the lines that were reworded. In each run of text only one phrase counts, the longest that is there. */
export function rtMarkChanged(html: string, changed: unknown): string {
  const phrases = (Array.isArray(changed) ? changed : [])
    .map((phrase) =>
      String(phrase ?? "")
        .replace(/\s+/g, " ")
        .trim(),
    )
    .filter((phrase) => phrase.length >= SHORTEST_PHRASE)
    .sort((a, b) => b.length - a.length)
    .map(rtEsc);
  if (!phrases.length) return html;
  return html.replace(/>([^<>]+)(?=<)/g, (run, text: string) => {
    const phrase = phrases.find((candidate) => text.includes(candidate));
    return phrase ? `>${text.replaceAll(phrase, () => `<mark class="rt-chg">${phrase}</mark>`)}` : run;
  });
}
