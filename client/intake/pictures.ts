import { zmLib } from "../common/libraries";

const JPEG_QUALITY = 0.85;
const LONGEST_SIDE_SENT = 2_000;

/** A picture as JPEG data, made smaller when its longer side is over the limit. */
export async function resizeImageFile(file: Blob, max = 360): Promise<string> {
  const address = URL.createObjectURL(file);
  try {
    const image = new Image();
    image.src = address;
    await image.decode().catch((cause) => {
      throw new Error("Could not read image", { cause });
    });
    const scale = Math.min(1, max / Math.max(image.naturalWidth, image.naturalHeight));
    const canvas = document.createElement("canvas");
    canvas.width = Math.max(1, Math.round(image.naturalWidth * scale));
    canvas.height = Math.max(1, Math.round(image.naturalHeight * scale));
    canvas.getContext("2d")?.drawImage(image, 0, 0, canvas.width, canvas.height);
    return canvas.toDataURL("image/jpeg", JPEG_QUALITY);
  } finally {
    URL.revokeObjectURL(address);
  }
}

/** A photographed page as a PDF of one A4 page, the form in which the backend recognises text. */
export async function ceImageToPdfBase64(file: Blob): Promise<string> {
  const image = await resizeImageFile(file, LONGEST_SIDE_SENT);
  const writer = await zmLib.pdfWriter();
  const page = {
    pageSize: "A4" as const,
    pageMargins: 18,
    content: [{ image, fit: [559, 806] as [number, number], alignment: "center" as const }],
  };
  try {
    return await writer.createPdf(page).getBase64();
  } catch (cause) {
    throw new Error("The photo couldn't be prepared. Try a PDF instead.", { cause });
  }
}
