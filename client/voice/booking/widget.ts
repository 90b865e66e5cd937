// How a page speaks to the booking widget of an outside service.

/** A meeting that was booked in the widget. */
export interface WidgetBooking {
  uid: string;
  startTime: string;
  endTime: string;
}

export type WidgetCommand =
  | ["init", { origin: string }]
  /** Draws the calendar of a link into an element. */
  | ["inline", { element: Element; calLink: string; config: { theme: "light"; name?: string; email?: string } }]
  | ["ui", { hideEventTypeDetails: boolean; layout: "month_view" }]
  | ["on", { action: "bookingSuccessful"; callback(event: { detail: { data: WidgetBooking } }): void }];

/** The widget's one entry. Until its script has come, the commands wait in `q`. */
export interface BookingWidget {
  (...command: WidgetCommand): void;
  loaded?: boolean;
  q?: WidgetCommand[];
}

declare global {
  interface Window {
    ZMBookingWidget?: BookingWidget;
  }
}
