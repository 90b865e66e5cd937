import type { ActionReply } from "../../../core/contract/actions/all";
import { ceApi } from "../../access/ce-api";
import { untilDeletion } from "../../access/until-deletion";
import { ceColorGrid, groundOf } from "./colour-grid";
import { ceImagePage, ceRenderPdfPages, type PageImage } from "./page-images";
import { picturesOn } from "./pictures-on-page";
import { ceCropPhoto } from "./portrait";

const LONGEST_TRANSCRIPT = 30_000;

type LayoutNote = "working" | "done" | "failed";

/** Sends the portrait that the original shows, unless the backend has it or the box is too small to hold one. */
async function sendPortrait(
  { sourceId, photoBox, hasPhoto }: ActionReply<"ce_source_pages">,
  pages: readonly PageImage[],
) {
  if (!photoBox || hasPhoto) return;
  const page = pages[(photoBox.page ?? 1) - 1] ?? pages[0];
  const photo = page && ceCropPhoto(page.canvas, photoBox.box, photoBox.shape);
  if (photo) await ceApi("ce_source_photo", { sourceId, photo });
}

/** Lets the backend read the design of an uploaded résumé from pictures of its pages. Null says that it did not work. */
export async function ceAnalyzeSource(
  file: File,
  isPdf: boolean,
  fileSha256: string,
  transcript: string,
  onLayout?: ((note: LayoutNote) => void) | null,
  expectedResumeId?: string | null,
): Promise<ActionReply<"ce_source_pages"> | null> {
  const tell = (note: LayoutNote) => {
    try {
      onLayout?.(note);
    } catch {
      // What a listener does with a note never changes the reading.
    }
  };
  const failed = () => {
    tell("failed");
    return null;
  };
  tell("working");
  const signal = untilDeletion();
  try {
    const pages = isPdf ? await ceRenderPdfPages(file) : [await ceImagePage(file)];
    const [first] = pages;
    if (!first) return failed();
    const original = {
      fileSha256,
      filename: file.name,
      transcript: transcript.slice(0, LONGEST_TRANSCRIPT),
      expectedResumeId: expectedResumeId || null,
      pages: pages.map(({ jpegBase64, width, height }) => ({ jpegBase64, width, height })),
      colorGrid: ceColorGrid(first.canvas),
      ground: groundOf(first.canvas),
      pictures: picturesOn(first.canvas, first.pictures),
    };
    const reply = await ceApi("ce_source_pages", original, { signal });
    await sendPortrait(reply, pages);
    tell("done");
    return reply;
  } catch {
    return failed();
  }
}
