interface Run {
  text: string;
  font: string;
}

const THAI_FONT = "NotoSansThai";
/** A Thai stretch takes the white space after it along. */
const THAI_STRETCH = /([\u0e00-\u0e7f][\u0e00-\u0e7f\s]*)/;
export const THAI = /[\u0e00-\u0e7f]/;

/** A text in runs of one font each: Thai letters need a Thai font. */
export function docRuns(value: unknown, font: string): Run[] {
  const text = String(value ?? "");
  if (!THAI.test(text)) return [{ text, font }];
  return text
    .split(THAI_STRETCH)
    .filter(Boolean)
    .map((part) => ({ text: part, font: THAI.test(part) ? THAI_FONT : font }));
}

/** Takes no room and is not written into the file. */
export const BREAK_HERE = "\u200b";

let thaiWords: Intl.Segmenter | undefined;

/** Thai writes no spaces between words: the generator learns from marks where a line may end. */
function withBreaks(text: string): string {
  // Some browsers of the last years do not know words; their lines end anywhere.
  if (!("Segmenter" in Intl)) return text;
  thaiWords ??= new Intl.Segmenter("th", { granularity: "word" });
  return [...thaiWords.segment(text)].map(({ segment }) => segment).join(BREAK_HERE);
}

/** As `docRuns`, with lines that end between Thai words, and without the arrows that no font of ours has. */
export function printedRuns(text: string, font: string): Run[] {
  return docRuns(text.replaceAll("→", "->").replaceAll("←", "<-"), font).map((run) =>
    run.font === THAI_FONT ? { ...run, text: withBreaks(run.text) } : run,
  );
}
