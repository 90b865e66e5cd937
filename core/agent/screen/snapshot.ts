import { z } from "zod";

const bounds = z.object({ x: z.number(), y: z.number(), width: z.number(), height: z.number() });

const control = z.object({
  id: z.string(),
  role: z.string(),
  name: z.string(),
  disabled: z.boolean().default(false),
  value: z.string().optional(),
  bounds,
});

/** A control on the person's screen, in pixels of the page. */
export type ScreenControl = z.infer<typeof control>;

const screen = z.object({
  page: z.string().default(""),
  /** One row of a kind that is not known yet must not hide the others. */
  controls: z.array(control.nullable().catch(null)).default([]),
});

export interface ScreenText {
  page: string;
  controls: ScreenControl[];
}

/** The page as a client describes it. The text may have been cut anywhere; what was whole is read. */
export function readScreen(json: string): ScreenText {
  const read = screen.safeParse(parsed(json) ?? parsed(closed(json)));
  if (!read.success) return { page: "", controls: [] };
  return { page: read.data.page, controls: read.data.controls.filter((row) => row !== null) };
}

function parsed(json: string): unknown {
  try {
    return JSON.parse(json);
  } catch {
    return undefined;
  }
}

/** Leaves out what follows the last whole record and closes what is open there. */
function closed(json: string): string {
  const open: string[] = [];
  let whole = { end: 0, closing: "" };
  for (const { 0: mark, index } of json.matchAll(/"(?:[^"\\]|\\.)*"?|[{}[\]]/g)) {
    if (mark === "{") open.unshift("}");
    else if (mark === "[") open.unshift("]");
    else if (mark === open[0]) {
      open.shift();
      whole = { end: index + 1, closing: open.join("") };
    }
  }
  return json.slice(0, whole.end) + whole.closing;
}
