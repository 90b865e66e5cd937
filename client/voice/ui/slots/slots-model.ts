import { localDate } from "../../../common/lang";
import { ZMV_APP_TZ, zmvTz, zmvZoneLabel } from "../../core/times";

const MOST_DAYS = 7;

/** The device's zone and the app's own, once if they are the same. */
export function zoneChoices(): { value: string; label: string }[] {
  const own = { value: zmvTz(), label: `Your browser time (${zmvZoneLabel(zmvTz())})` };
  const app = { value: ZMV_APP_TZ, label: `Bangkok time (${zmvZoneLabel(ZMV_APP_TZ)})` };
  return own.value === app.value ? [own] : [own, app];
}

/** Free times under the day that they fall on in a zone: the first seven days, in the order given. */
export function byDay(slots: readonly string[], timeZone: string): [day: string, slots: string[]][] {
  const days = new Map<string, string[]>();
  for (const slot of slots) {
    const name = localDate(slot, { weekday: "long", day: "numeric", month: "long", timeZone });
    days.set(name, [...(days.get(name) ?? []), slot]);
  }
  return [...days].slice(0, MOST_DAYS);
}

export const clockIn = (slot: string, timeZone: string) =>
  localDate(slot, { hour: "2-digit", minute: "2-digit", timeZone });
