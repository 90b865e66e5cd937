import { settings } from "../../../common/settings";
import type { BookingWidget, WidgetCommand } from "../../booking/widget";

let widget: Promise<BookingWidget> | null = null;

/** The booking service's widget, set up once for everybody. A failed try is forgotten. */
export function zmvLoadCal(): Promise<BookingWidget> {
  widget ??= setUp().catch((failure) => {
    widget = null;
    throw failure;
  });
  return widget;
}

async function setUp(): Promise<BookingWidget> {
  if (window.ZMBookingWidget?.loaded) return window.ZMBookingWidget;
  const waiting: WidgetCommand[] = [];
  // The service's script replaces this entry and takes what has waited.
  const entry: BookingWidget = (...command) => {
    const arrived = window.ZMBookingWidget;
    if (arrived?.loaded) arrived(...command);
    else waiting.push(command);
  };
  entry.q = waiting;
  window.ZMBookingWidget = entry;
  const script = document.createElement("script");
  script.src = settings.ZMV_CAL_EMBED;
  const arrived = new Promise((resolve, reject) => {
    script.onload = resolve;
    script.onerror = reject;
  });
  document.head.append(script);
  entry("init", { origin: settings.bookingOrigin });
  await arrived;
  return entry;
}
