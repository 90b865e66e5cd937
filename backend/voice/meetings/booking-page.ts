// not translated: it plays the page of an outside booking service, which speaks its own language

import { randomUUID } from "node:crypto";
import { Hono } from "hono";
import { html } from "hono/html";
import { z } from "zod";
import { isTimeZone, lasting } from "../../../core/agent/slots";
import { DAY_MS } from "../../../core/day";
import { type Markup, serverPage } from "../../http/server-page";
import type { Services } from "../../services";
import { readVoiceSettings } from "../../store/voice-settings";
import { startsWithin } from "./calendar";

const DAYS_SHOWN = 7;

/**
 * Bad values raise no error: an unknown zone becomes UTC, and a malformed start counts as none,
 * which shows the list of times again.
 */
const query = z.object({
  zone: z.string().max(60).refine(isTimeZone).catch("UTC"),
  start: z.iso.datetime().optional().catch(undefined),
});

/** The calendar that the booking widget shows. It keeps nothing: the app writes down what was chosen. */
export function bookingPages(services: Services) {
  return new Hono().get("/*", async (c) => {
    const { zone, start } = query.parse(c.req.query());
    const { agent_name: agent, meeting_minutes: minutes } = await readVoiceSettings(services.database);
    const [title, now] = [`Meet ${agent}`, services.now()];
    const clock = new Intl.DateTimeFormat("en-GB", { timeZone: zone, timeStyle: "short" });
    const day = new Intl.DateTimeFormat("en-GB", { timeZone: zone, weekday: "long", day: "numeric", month: "long" });

    // A browser sends this when the page is opened by itself rather than in a frame. The visitor
    // then gets an explanation instead of a calendar.
    if (c.req.header("sec-fetch-dest") === "document")
      return c.html(
        serverPage(title, html`<p>This calendar stands in for an outside one and books only inside Zelmora.</p>`),
      );

    // The form below comes back to this same address with the chosen time. The end follows from
    // the minutes in the settings, not from the request.
    if (start) {
      const { starts, ends } = lasting(new Date(start), minutes);
      // The uid is new with each request, so loading this page twice gives two.
      const booked = { uid: randomUUID(), startTime: starts.toISOString(), endTime: ends.toISOString() };
      return c.html(
        serverPage(
          title,
          html`<p>${day.format(starts)}, ${clock.format(starts)} is passed on to Zelmora.</p>
            <script src="/zelmora/booking-widget.js" data-booked="${JSON.stringify(booked)}"></script>`,
        ),
      );
    }

    const range = { from: now, to: new Date(now.getTime() + DAYS_SHOWN * DAY_MS), timeZone: zone };
    const days = new Map<string, Date[]>();
    // Grouped by the day in the visitor's zone: 23:30 UTC on a Monday is under Tuesday in Berlin.
    // A `Map` keeps the order in which days were added. Meetings that the visitor has already are
    // not left out here, unlike in `freeStarts`.
    for (const at of startsWithin(now, minutes, range))
      days.set(day.format(at), [...(days.get(day.format(at)) ?? []), at]);
    // Shows the local time but sends the exact moment in UTC.
    const time = (at: Date): Markup =>
      html`<button name="start" value="${at.toISOString()}">${clock.format(at)}</button> `;
    return c.html(
      serverPage(
        title,
        html`<p>${minutes} minutes. Times are those of ${zone}.</p>
          <form>
            <input type="hidden" name="zone" value="${zone}" />
            ${[...days].map(([name, times]) => html`<details><summary>${name}</summary><p style="line-height: 3.2">${times.map(time)}</p></details>`)}
          </form>`,
      ),
    );
  });
}
