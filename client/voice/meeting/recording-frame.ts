// One picture of the recording: Odalie, with the person in the corner.

export const FRAME = { width: 1_280, height: 720 };
/**
 * Ends at 650 + 70 = 720, the lower edge of the frame.
 */
const BAND = { top: 650, height: 70 };
const SELF_BOX = [1_014, 24, 238, 158] as const;
/**
 * Lies 4 pixels inside SELF_BOX on each side (1014 + 4 = 1018, 238 - 8 = 230), which leaves a
 * border around the picture. Move both together.
 */
const SELF_PICTURE = { x: 1_018, y: 28, width: 230, height: 150 };
const FONT = "system-ui, sans-serif";

interface Size {
  width: number;
  height: number;
}

type Area = Size & { x: number; y: number };

/** The middle of a picture that covers an area without being stretched. */
export function coveringPart(picture: Size, area: Size): Area {
  // The larger ratio fills both directions, and the excess is cut. A camera of 640 by 480 in the
  // 230 by 150 corner gives 230/640 = 0.359: the full width is used, with about 417 of the 480
  // rows. A picture without a size would divide by zero, which `isThere` rules out beforehand.
  const scale = Math.max(area.width / picture.width, area.height / picture.height);
  const [width, height] = [area.width / scale, area.height / scale];
  return { x: (picture.width - width) / 2, y: (picture.height - height) / 2, width, height };
}

type Picture = HTMLVideoElement | HTMLImageElement;

function sizeOf(picture: Picture): Size {
  // The size of the film itself, not of its element on the page, because `drawImage` cuts its part
  // in these units.
  if (picture instanceof HTMLVideoElement) return { width: picture.videoWidth, height: picture.videoHeight };
  return { width: picture.naturalWidth, height: picture.naturalHeight };
}

/** A film without a picture yet has no size. */
const isThere = (picture: Picture | null): picture is Picture => picture !== null && sizeOf(picture).width > 0;

function cover(canvas: CanvasRenderingContext2D, picture: Picture, area: Area): void {
  const part = coveringPart(sizeOf(picture), area);
  canvas.drawImage(picture, part.x, part.y, part.width, part.height, area.x, area.y, area.width, area.height);
}

interface Scene {
  odalie: Picture | null;
  /** Null while the camera is off. */
  person: HTMLVideoElement | null;
  /** In the person's language. */
  captions: { meeting: string; cameraOff: string };
}

/**
 * Paints from back to front, and later layers cover earlier ones. The first fill wipes the
 * previous picture, so a missing Odalie leaves a plain background, not her last frame.
 */
export function drawFrame(canvas: CanvasRenderingContext2D, { odalie, person, captions }: Scene): void {
  canvas.fillStyle = "#1c1b19";
  canvas.fillRect(0, 0, FRAME.width, FRAME.height);
  if (isThere(odalie)) cover(canvas, odalie, { x: 0, y: 0, ...FRAME });

  canvas.fillStyle = "rgb(28 27 25 / 0.76)";
  canvas.fillRect(0, BAND.top, FRAME.width, BAND.height);
  canvas.fillStyle = "#fff";
  canvas.font = `600 24px ${FONT}`;
  canvas.fillText(captions.meeting, 36, 694);

  canvas.fillStyle = "#2a2825";
  canvas.fillRect(...SELF_BOX);
  if (isThere(person)) {
    cover(canvas, person, SELF_PICTURE);
    return;
  }
  canvas.fillStyle = "#eae6dc";
  canvas.font = `500 18px ${FONT}`;
  canvas.fillText(captions.cameraOff, 1_090, 112);
}
