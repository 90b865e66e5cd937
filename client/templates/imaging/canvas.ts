/**
 * Makes canvases of whole-pixel size and decoded images ready to draw, and throws a readable error
 * where either fails.
 */
export interface DrawingArea {
  canvas: HTMLCanvasElement;
  context: CanvasRenderingContext2D;
}

export function canvasOf(width: number, height: number): DrawingArea {
  const canvas = document.createElement("canvas");
  canvas.width = Math.round(width);
  canvas.height = Math.round(height);
  const context = canvas.getContext("2d");
  if (!context) throw new Error("This browser cannot draw pictures.");
  return { canvas, context };
}

export async function decoded(address: string): Promise<HTMLImageElement> {
  const image = new Image();
  image.src = address;
  // Once this settles, callers can read the natural size and draw at once.
  await image.decode().catch((cause) => {
    throw new Error("The photo couldn't be read.", { cause });
  });
  return image;
}
