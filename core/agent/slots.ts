// When a meeting with Odalie can begin. She is there day and night, so only the clock's grid and other meetings count.

const MINUTE_MS = 60_000;
/** Every time zone is whole quarters of an hour away from every other. */
const TICK_MS = 15 * MINUTE_MS;
/** Free times are listed by the half hour, for longer meetings by the hour. */
const GRID_MINUTES = [30, 60, 120];
/** Whoever asks for one moment can have any such minute. */
const EXACT_MINUTES = 5;

export interface Period {
  starts: Date;
  ends: Date;
}

/** Undefined for a name that no clock knows. */
function clockIn(timeZone: string): ((at: number) => number) | undefined {
  try {
    const clock = new Intl.DateTimeFormat("en-GB", { timeZone, hour: "2-digit", minute: "2-digit", hourCycle: "h23" });
    return (at) => {
      const [hour = 0, minute = 0] = clock.format(at).split(":").map(Number);
      return hour * 60 + minute;
    };
  } catch {
    return undefined;
  }
}

export const isTimeZone = (name: string) => clockIn(name) !== undefined;

/** The starts from one time to another, both included, that stand on the grid of somebody's clock. */
export function startsBetween(
  from: Date,
  to: Date,
  { timeZone, minutes }: { timeZone: string; minutes: number },
): Date[] {
  const minuteOfDay = clockIn(timeZone);
  if (!minuteOfDay) return [];
  const range = to.getTime() - from.getTime();
  if (range >= 0 && range < MINUTE_MS)
    return minuteOfDay(from.getTime()) % EXACT_MINUTES || from.getTime() % MINUTE_MS ? [] : [from];
  const grid = GRID_MINUTES.find((step) => minutes <= step) ?? 120;
  const starts: Date[] = [];
  for (let at = Math.ceil(from.getTime() / TICK_MS) * TICK_MS; at <= to.getTime(); at += TICK_MS)
    if (minuteOfDay(at) % grid === 0) starts.push(new Date(at));
  return starts;
}

export const lasting = (starts: Date, minutes: number): Period => ({
  starts,
  ends: new Date(starts.getTime() + minutes * MINUTE_MS),
});

export const isFree = ({ starts, ends }: Period, taken: readonly Period[]) =>
  taken.every((other) => ends <= other.starts || starts >= other.ends);
