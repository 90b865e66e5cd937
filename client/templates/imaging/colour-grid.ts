const COLUMNS = 12;
const ROWS = 16;
const CHANNELS = 4;
const EVERY_FOURTH = 4;

const range = (count: number) => Array.from({ length: count }, (_, index) => index);

function meanColour({ data }: ImageData): string {
  const sums = [0, 0, 0];
  let samples = 0;
  for (let at = 0; at < data.length; at += CHANNELS * EVERY_FOURTH) {
    for (const channel of sums.keys()) sums[channel] = (sums[channel] ?? 0) + (data[at + channel] ?? 0);
    samples += 1;
  }
  const digits = sums.map((sum) =>
    Math.round(sum / samples)
      .toString(16)
      .padStart(2, "0"),
  );
  return `#${digits.join("")}`;
}

/** The mean colours of a page: one text a row, its colours from left to right. */
export function ceColorGrid(canvas: HTMLCanvasElement): string[] {
  const { width, height } = canvas;
  const context = canvas.getContext("2d");
  if (!context) throw new Error("This browser cannot draw pictures.");
  const cell = [Math.max(1, Math.floor(width / COLUMNS)), Math.max(1, Math.floor(height / ROWS))] as const;
  return range(ROWS).map((row) =>
    range(COLUMNS)
      .map((column) => {
        const [x, y] = [Math.floor((column * width) / COLUMNS), Math.floor((row * height) / ROWS)];
        return meanColour(context.getImageData(x, y, ...cell));
      })
      .join(" "),
  );
}
