/*
 * Turns the page pictures of a PDF into one cleaned text, or throws a Refusal that tells the
 * person what to do instead. Pages are recognised one after another, and only when the last is
 * done are they judged together.
 */
import { childTask } from "../../heavy/child-task";
import { Refusal } from "../../http/refusal";
import { pagePictures } from "./page-pictures";
import { cleaned, isCrooked, isLegible, type Recognised } from "./recognised-text";
import { ofBearableLength } from "./refusals";
import { installedLanguages, recognise, scriptOf } from "./tesseract";

/** The text that stands in the pictures of a PDF's pages. */
export default childTask(async (pdf: Uint8Array) => {
  const installed = await installedLanguages();
  if (!installed.length) {
    throw new Refusal(
      501,
      "This server has no text recognition, so it cannot read photos and scans. Use a PDF with selectable text, or paste the text.",
    );
  }
  const pages: Recognised[] = [];
  let languages: string[] | undefined;
  for await (const picture of pagePictures(pdf)) {
    // Asked of the first picture only: its answer serves every later page, so script detection
    // runs at most once per PDF.
    languages ??= await languagesOf(picture, installed);
    pages.push(await recognise(picture, languages));
  }
  // Doubtful words are counted over all pages together: of 100 words, 40 below the mark still pass
  // and 41 do not. Pages without a single word pass too, and give an empty text.
  if (!isLegible(pages))
    throw new Refusal(
      422,
      "This picture is too blurred or too small to read. Take a sharper photo, or paste the text.",
    );
  if (isCrooked(pages))
    throw new Refusal(
      422,
      "This picture was taken at an angle, and its lines would get mixed up. Lay the page flat and take the photo straight from above, or paste the text.",
    );
  return ofBearableLength(
    pages
      .map(({ text }) => cleaned(text))
      .join("\n")
      .trim(),
  );
});

/** Thai letters need their own language; looking for them in other texts only adds mistakes. */
async function languagesOf(picture: Uint8Array, installed: readonly string[]): Promise<string[]> {
  const isThai = installed.includes("tha") && installed.includes("osd") && (await scriptOf(picture)) === "Thai";
  const wanted = (isThai ? ["tha", "eng"] : ["eng", "deu"]).filter((language) => installed.includes(language));
  // Never empty, because the caller has already refused an empty list of installed languages.
  return wanted.length ? wanted : installed.slice(0, 1);
}
