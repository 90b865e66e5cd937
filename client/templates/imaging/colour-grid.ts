const COLUMNS = 12;
const ROWS = 16;
const CHANNELS = 4;
const EVERY_FOURTH = 4;

/** Narrow enough to tell where a margin ends and a sidebar begins. */
const GROUND_COLUMNS = 48;
/** Of each channel: painted areas of a photographed page vary by less. */
const LEVELS = 16;

type Dot = readonly [red: number, green: number, blue: number];

const range = (count: number) => Array.from({ length: count }, (_, index) => index);

function dotsOf({ data }: ImageData): Dot[] {
  const dots: Dot[] = [];
  for (let at = 0; at < data.length; at += CHANNELS * EVERY_FOURTH)
    dots.push([data[at] ?? 0, data[at + 1] ?? 0, data[at + 2] ?? 0]);
  return dots;
}

function meanColour(dots: readonly Dot[]): string {
  const sums: [number, number, number] = [0, 0, 0];
  for (const [red, green, blue] of dots) {
    sums[0] += red;
    sums[1] += green;
    sums[2] += blue;
  }
  const digits = sums.map((sum) =>
    Math.round(sum / dots.length)
      .toString(16)
      .padStart(2, "0"),
  );
  return `#${digits.join("")}`;
}

/** The colour that most of the dots have: what lies beneath a text. */
function groundColour(dots: readonly Dot[]): string {
  const alike = new Map<number, Dot[]>();
  for (const dot of dots) {
    const level = dot.reduce((all, channel) => all * LEVELS + Math.floor((channel * LEVELS) / 256), 0);
    const known = alike.get(level);
    if (known) known.push(dot);
    else alike.set(level, [dot]);
  }
  return meanColour([...alike.values()].reduce((most, other) => (other.length > most.length ? other : most)));
}

function gridOf(canvas: HTMLCanvasElement, columns: number, colourOf: (dots: readonly Dot[]) => string): string[] {
  const { width, height } = canvas;
  const context = canvas.getContext("2d");
  if (!context) throw new Error("This browser cannot draw pictures.");
  const cell = [Math.max(1, Math.floor(width / columns)), Math.max(1, Math.floor(height / ROWS))] as const;
  return range(ROWS).map((row) =>
    range(columns)
      .map((column) => {
        const [x, y] = [Math.floor((column * width) / columns), Math.floor((row * height) / ROWS)];
        return colourOf(dotsOf(context.getImageData(x, y, ...cell)));
      })
      .join(" "),
  );
}

/** The mean colours of a page: one text a row, its colours from left to right. */
export const ceColorGrid = (canvas: HTMLCanvasElement) => gridOf(canvas, COLUMNS, meanColour);

/** What a page is painted with beneath its texts, in the same form and narrower columns. */
export const groundOf = (canvas: HTMLCanvasElement) => gridOf(canvas, GROUND_COLUMNS, groundColour);
