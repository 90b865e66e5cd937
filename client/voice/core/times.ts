import { localDate, localMoment } from "../../common/lang";

const clock = { hour: "2-digit", minute: "2-digit" } as const;

/** The length of a call: "1:05". */
export function zmvClock(seconds: number): string {
  const whole = Math.round(seconds);
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, "0")}`;
}

/** A meeting's time as a sentence says it; an unknown zone gives the device's own. */
export function zmvWhen(iso: string, timeZone?: string): string {
  try {
    const day = { weekday: "long", day: "numeric", month: "long" } as const;
    return localDate(iso, { ...day, ...clock, timeZone: timeZone || undefined });
  } catch {
    return localMoment(iso);
  }
}

/** The same in two parts, in the device's zone. */
export function zmvClockDay(iso: string): { clock: string; day: string } {
  return {
    clock: localDate(iso, { ...clock, hourCycle: "h23" }),
    day: localDate(iso, { weekday: "short", day: "numeric", month: "short" }),
  };
}

/** The device's IANA time zone. */
export function zmvTz(): string {
  try {
    return Intl.DateTimeFormat().resolvedOptions().timeZone || "UTC";
  } catch {
    return "UTC";
  }
}

/** Offered beside the device's own when booking. */
export const ZMV_APP_TZ = "Asia/Bangkok";

export const zmvZoneLabel = (timeZone: string) => timeZone.replaceAll("_", " ") || "UTC";
