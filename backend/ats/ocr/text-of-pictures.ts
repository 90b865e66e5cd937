import { Refusal } from "../../http/refusal";
import { pagePictures } from "./page-pictures";
import { installedLanguages, notJustNow, recognise, scriptOf } from "./tesseract";

/** Recognition is hard work: one file waits for the other, so that everybody else is still answered. */
let queue: Promise<unknown> = Promise.resolve();
let waiting = 0;
/** Whoever comes later would give up before their turn, and every file takes its memory. */
const MOST_WAITING = 10;

/** The text that stands in the pictures of a PDF's pages. */
export async function textOfPictures(pdf: Uint8Array): Promise<string> {
  if (waiting === MOST_WAITING) throw notJustNow();
  waiting += 1;
  const result = queue.then(() => recognisePages(pdf));
  queue = result.catch(() => {});
  return result.finally(() => {
    waiting -= 1;
  });
}

async function recognisePages(pdf: Uint8Array): Promise<string> {
  const installed = await installedLanguages();
  if (!installed.length) {
    throw new Refusal(
      501,
      "This PDF holds pictures of text, and this server has no text recognition. Use a PDF with selectable text.",
    );
  }
  const texts: string[] = [];
  let languages: string[] | undefined;
  for await (const picture of pagePictures(pdf)) {
    languages ??= await languagesOf(picture, installed);
    texts.push(await recognise(picture, languages));
  }
  return texts.join("\n").trim();
}

/** Thai letters need their own language; looking for them in other texts only adds mistakes. */
async function languagesOf(picture: Uint8Array, installed: readonly string[]): Promise<string[]> {
  const isThai = installed.includes("tha") && installed.includes("osd") && (await scriptOf(picture)) === "Thai";
  const wanted = (isThai ? ["tha", "eng"] : ["eng", "deu"]).filter((language) => installed.includes(language));
  return wanted.length ? wanted : installed.slice(0, 1);
}
