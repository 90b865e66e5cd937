import type { KeptReading } from "../../../core/reading/tidy-text";
import { atsWords } from "../../../core/text/plain";
import { childProcess } from "../../heavy/child-process";
import { workQueue } from "../../heavy/queue";
import { Refusal } from "../../http/refusal";
import type { Sender } from "../../http/sender";
import { read } from "../read";
import { notJustNow, tooHeavy } from "./refusals";
import type textLayer from "./text-layer.child";
import type textOfPictures from "./text-of-pictures.child";

/** A text layer with fewer words is a letterhead over a scan. */
const FEWEST_WORDS_OF_A_LAYER = 60;
/** Fewer recognised words are specks and lines, not a document. */
const FEWEST_WORDS_OF_PICTURES = 20;

const QUEUE = { atOnce: 3, busy: notJustNow, overdue: notJustNow };

/** A résumé's text layer is read in half a second, so a class that uploads together can wait its turn. */
const reading = workQueue({ ...QUEUE, mostWaiting: 40, deadlineMs: 15_000 });
const readLayer = childProcess<typeof textLayer>(new URL("text-layer.child", import.meta.url), {
  mostMegabytes: 512,
  tooHeavy,
});

/** A page is recognised in two or three seconds, and a photo of 48 million dots is 400 MB while it is drawn. */
const recognising = workQueue({ ...QUEUE, mostWaiting: 12, deadlineMs: 60_000 });
const recognisePages = childProcess<typeof textOfPictures>(new URL("text-of-pictures.child", import.meta.url), {
  mostMegabytes: 1_024,
  tooHeavy,
});

export interface TextOfPdf {
  text: string;
  made: KeptReading;
}

export const layerOf = (pdf: Uint8Array, sender: Sender): Promise<TextOfPdf> =>
  reading(sender, (deadline) => readLayer(pdf, deadline));

/** The text of a PDF and what it says: by its text layer, or by what stands in the pictures of its pages. */
export async function textOfPdf(pdf: Uint8Array, sender: Sender): Promise<TextOfPdf> {
  const layer = await layerOf(pdf, sender);
  if (atsWords(layer.text).length >= FEWEST_WORDS_OF_A_LAYER) return layer;
  const recognised = await recognising(sender, (deadline) => recognisePages(pdf, deadline));
  if (atsWords(recognised).length < FEWEST_WORDS_OF_PICTURES) {
    throw new Refusal(422, "This PDF has no readable text, and the pages could not be read either.");
  }
  return { text: recognised, made: await read(sender, recognised) };
}
