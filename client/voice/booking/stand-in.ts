// The script of the stand-in for an outside booking service. It runs in two places: in the app's page it draws the
// service's page in a frame, and in that frame it tells the app what was booked.
import { parseRecord } from "../../common/storage";
import type { BookingWidget, WidgetCommand } from "./widget";

const MESSAGE = "zm-booking-made";

type Heard = Extract<WidgetCommand, ["on", object]>[1]["callback"];

function drawWidget(waiting: readonly WidgetCommand[]): BookingWidget {
  let origin = "";
  const listeners = new Set<Heard>();
  const frames = new Set<Window | null>();

  addEventListener("message", ({ data, source }) => {
    if (data?.type !== MESSAGE || !frames.has(source as Window)) return;
    for (const listener of listeners) listener({ detail: { data: data.booking } });
  });

  function run(...[name, options]: WidgetCommand): void {
    if (name === "init") origin = options.origin;
    if (name === "on") listeners.add(options.callback);
    if (name !== "inline") return;
    const frame = document.createElement("iframe");
    const zone = Intl.DateTimeFormat().resolvedOptions().timeZone;
    frame.src = `${origin}/${options.calLink}?${new URLSearchParams({ zone })}`;
    frame.title = "Book a time";
    frame.style.cssText = "width: 100%; height: 520px; border: 0";
    options.element.replaceChildren(frame);
    frames.add(frame.contentWindow);
  }

  for (const command of waiting) run(...command);
  return Object.assign(run, { loaded: true });
}

const booked = document.currentScript?.dataset.booked;
if (booked) parent.postMessage({ type: MESSAGE, booking: parseRecord(booked) }, location.origin);
else window.ZMBookingWidget = drawWidget(window.ZMBookingWidget?.q ?? []);
