/** How the interface language writes dates; the browser's own way where there is none. */
export const locale = () => window.ZMI18N?.fmt.locale;

const clock = { hour: "2-digit", minute: "2-digit" } as const;

/** The length of a call: "1:05". */
export function zmvClock(seconds: number): string {
  const whole = Math.round(seconds);
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, "0")}`;
}

/** A meeting's time as a sentence says it; an unknown zone gives the device's own. */
export function zmvWhen(iso: string, timeZone?: string): string {
  const time = new Date(iso);
  try {
    const day = { weekday: "long", day: "numeric", month: "long" } as const;
    return time.toLocaleString(locale(), { ...day, ...clock, timeZone: timeZone || undefined });
  } catch {
    return time.toLocaleString(locale());
  }
}

/** The same in two parts, in the device's zone. */
export function zmvClockDay(iso: string): { clock: string; day: string } {
  const time = new Date(iso);
  return {
    clock: time.toLocaleTimeString(locale(), { ...clock, hourCycle: "h23" }),
    day: time.toLocaleDateString(locale(), { weekday: "short", day: "numeric", month: "short" }),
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
