// Meetings with her: booked, moved, cancelled and named.
import { z } from "zod";
import { DAY_MS } from "../day";
import { type Deed, type Desk, type Job, list, MOST_NAMED } from "./desk";
import { readReply, ToolRefusal } from "./talk";
import type { ToolArguments } from "./tools";
import { exactTime, fitting, isCertain, nearest, readWhen, spokenTime } from "./when";

const SEARCH_MS = 13 * DAY_MS;

const bookings = z.object({
  bookings: z.array(z.object({ id: z.coerce.string(), starts_at: z.string(), time_zone: z.string().optional() })),
});
const freeTimes = z.object({ slots: z.array(z.string()) });

/** The meeting that a change is about: the next one. */
async function nextMeeting({ use }: Desk) {
  const [next] = readReply(await use("list_odalie_meetings", {}), bookings).bookings;
  return next;
}

/** The card waits for the person, and the tool for the card. Declining is no failure and has no reason. */
async function awaitPress(job: Job, change: ToolArguments<"propose_odalie_meeting_action">, time = ""): Promise<void> {
  const { use, say, words, order, said, offer } = job;
  offer({ errand: { order, said }, options: [{ id: change.start ?? "", name: time }], isOnCard: true });
  try {
    const reply = await use("propose_odalie_meeting_action", change);
    // They said no aloud, or another card took its place.
    if ("isWithdrawn" in reply) return;
    offer(null);
    say(words.done);
  } catch (failure) {
    offer(null);
    if (!(failure instanceof ToolRefusal) || failure.message) throw failure;
    say(words.noChange);
  }
}

/** Early, late and between, so that there is a choice. */
const spread = (times: readonly string[]) =>
  times.length <= MOST_NAMED
    ? times
    : Array.from(
        { length: MOST_NAMED },
        (_, at) => times[Math.round((at * (times.length - 1)) / (MOST_NAMED - 1))] ?? "",
      );

/** Who names no day has the next ones to choose from. */
const nextDays = (times: readonly string[]) =>
  times.filter((time, at) => time.slice(0, 10) !== times[at - 1]?.slice(0, 10));

/** The card shows only a time that was named whole and is free; for anything else she names free times. */
async function arrange(job: Job, action: "book" | "reschedule"): Promise<void> {
  const { use, say, words, occasion, said, chosen, near, offer } = job;
  const { language, timeZone } = occasion;
  const meeting = action === "reschedule" ? await nextMeeting(job) : undefined;
  if (action === "reschedule" && !meeting) say(words.noMeetings);
  const suggest = async (start: string) => {
    const time = spokenTime(start, language, timeZone);
    say(words.confirmOnCard(time));
    const change = meeting ? { action: "reschedule" as const, bookingId: meeting.id } : { action: "book" as const };
    await awaitPress({ ...job, order: meeting ? "move" : "book" }, { ...change, start, timeZone }, time);
  };
  if (chosen) return suggest(chosen);

  const now = occasion.now();
  const when = readWhen(said, language, timeZone, now, near ?? meeting?.starts_at);
  const [firstDay] = when.days;
  const from = new Date(Math.max(now.getTime(), firstDay ? Date.parse(firstDay) - DAY_MS : 0));
  const range = { from: from.toISOString(), to: new Date(from.getTime() + SEARCH_MS).toISOString(), timeZone };
  const { slots } = readReply(await use("get_odalie_meeting_times", range), freeTimes);
  const exact = fitting(slots, when, timeZone).length ? undefined : exactTime(slots, when, timeZone);
  // Free times are listed by the half hour, but a quarter past nine can be free too.
  const asked = exact && Date.parse(exact) > now.getTime() ? await freeAt(exact, job) : [];
  const free = asked.length ? asked : fitting(slots, when, timeZone);
  const [only] = free;
  if (only && isCertain(when)) return suggest(only);
  const choice = when.days.length ? spread(free) : nextDays(free).slice(0, MOST_NAMED);
  const times = free.length ? choice : nearest(slots, when, timeZone).slice(0, MOST_NAMED);
  if (!times.length) return say(words.noTimes);
  const options = times.map((id) => ({ id, name: spokenTime(id, language, timeZone) }));
  if (!free.length) say(words.notThen);
  say(words.times(list(options.map(({ name }) => name))));
  offer({ errand: { order: meeting ? "move" : "book", said }, options });
}

async function freeAt(start: string, { use, occasion: { timeZone } }: Job): Promise<string[]> {
  const range = { from: start, to: new Date(Date.parse(start) + 1).toISOString(), timeZone };
  return readReply(await use("get_odalie_meeting_times", range), freeTimes).slots;
}

export const MEETING_DEEDS = {
  book: (job) => arrange(job, "book"),
  move: (job) => arrange(job, "reschedule"),
  async cancel(job) {
    const meeting = await nextMeeting(job);
    if (!meeting) return job.say(job.words.noMeetings);
    job.say(job.words.confirmCancel);
    await awaitPress(job, { action: "cancel", bookingId: meeting.id });
  },
  async meetings({ use, say, words, occasion: { language, timeZone } }) {
    const meetings = readReply(await use("list_odalie_meetings", {}), bookings).bookings;
    const times = meetings.map(({ starts_at, time_zone }) => spokenTime(starts_at, language, time_zone ?? timeZone));
    say(times.length ? words.meetings(list(times)) : words.noMeetings);
  },
} satisfies Record<string, Deed>;
