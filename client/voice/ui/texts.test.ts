/*
 * Checks the wording and the small calculations behind the voice screens by calling the model
 * functions directly, with no rendering and no backend. Tables of cases cover the agenda, the card
 * and the meeting badge; single tests cover the grouping of times, the mail address and the
 * booking report. Dates are fixed, so the results do not hang on the day of the run.
 */
import { expect, test } from "vitest";
import type { AgendaItem, Booking, VoiceSchedule } from "../../../core/contract/voice";
import { chipLabel, nearness } from "./badge/badge-model";
import { isReviewOnly, standing, usageLine } from "./card/card-model";
import { headLines, mailAddress, tally } from "./panel/panel-model";
import { byDay } from "./slots/slots-model";
import { readReport } from "./slots/VoiceCalEmbed";

/**
 * Leaves points out unless a case gives them, so the tables also cover items without a worth.
 */
const item = (key: string, more: Partial<AgendaItem> = {}): AgendaItem => ({
  key,
  question: key,
  done: false,
  ...more,
});
/**
 * A decision without any text: the card must still count it as something saved.
 */
const answer = { key: "a", question: "Why?", answer: "", decision: "ignored" } as const;

// In the "some open" row, 2.6 and a missing value make 3 points, while the 9 points of the
// answered item stay out. In the "one open" row, 0 points drop the part about worth.
test.each<[string, AgendaItem[], string, string]>([
  ["nothing asked", [], "Nothing is open right now.", "0 open"],
  ["one open", [item("a", { points: 0 })], "1 thing still needs your answer.", "1 open"],
  [
    "some open",
    [item("a", { points: 2.6 }), item("b"), item("c", { done: true, points: 9 })],
    "2 things still need your answer, worth 3 points on the check.",
    "1 answered, 2 to go",
  ],
  ["all answered", [item("a", { done: true })], "Everything she asked is answered", "1 answered, nothing left open"],
])("before a call with %s", (_, agenda, line, count) => {
  // Only the last sentence is compared, because with open items the first one just says what has
  // been read.
  const lines = headLines({ name: "Odalie", live: false, timeIsUp: false, agenda });
  expect(lines.at(-1)).toContain(line);
  expect(tally(agenda).join("")).toBe(count);
});

test.each<[string, Partial<VoiceSchedule>, string[], boolean]>([
  ["one question", { open: 1 }, ["1 open question"], false],
  [
    "questions and answers",
    { open: 2, points: 4.4, done: 1 },
    ["2 open questions, worth 4 check points", "1 answer saved"],
    false,
  ],
  ["only answers", { done: 2 }, ["2 answers saved for your resumes"], true],
  ["only a decision", { savedAnswers: [answer] }, ["Your answers are saved"], true],
  ["nothing", {}, ["Nothing needs an answer right now"], false],
  ["no minutes left", { open: 1, secondsRemainingToday: 0 }, ["1 open question"], true],
])("the card with %s", (_, given, lines, reviewOnly) => {
  // Used minutes of 1.25 must appear as 1.3 in the usage line. Each case is spread last in the
  // schedule, so its values win over these.
  const none = { open: 0, done: 0, savedAnswers: [], minutesPerDay: 30, minutesUsedToday: 1.25 };
  const schedule: VoiceSchedule = {
    ...none,
    enabled: true,
    agentName: "",
    mode: "api",
    meetingMinutes: 30,
    booking: null,
    ...given,
  };
  expect(standing(schedule)).toEqual(lines);
  expect(isReviewOnly(schedule)).toBe(reviewOnly);
  expect(usageLine(schedule)).toMatch(given.secondsRemainingToday === 0 ? /^Today's minutes are used/ : /^1.3 of 30/);
});

// Pins both sides of each limit: 121 minutes gives a weekday and 120 a count, 16 is still a count
// and 15.4 already an offer to join. Without a known end, the meeting can be joined 34 minutes
// after its start and is gone at 36.
test.each<[minutesAway: number, label: string | RegExp | undefined]>([
  [121, /^Meeting \w{3}/],
  [120, "Meeting in 120 min"],
  [16, "Meeting in 16 min"],
  [15.4, "Join, starts in 15 min"],
  [-3, "Join your meeting"],
  [-34, "Join your meeting"],
  [-36, undefined],
])("a meeting %d minutes away whose end is not known", (minutes, label) => {
  const now = Date.parse("2030-01-07T09:00:00Z");
  const booking: Partial<Booking> = { starts_at: new Date(now + minutes * 60_000).toISOString() };
  const meeting = nearness(booking, now);
  if (label) expect(meeting && chipLabel(meeting)).toMatch(label);
  else expect(meeting).toBeNull();
});

test("free times stand under the day of the chosen zone, seven days at most", () => {
  // Sixteen times, twelve hours apart, from 20:00 UTC on Monday. The first day holds one, the next
  // seven two each and the ninth one, so the cut after seven days leaves one and six pairs.
  const slots = Array.from({ length: 16 }, (_, at) => new Date(Date.UTC(2030, 0, 7, 20 + at * 12)).toISOString());
  expect(byDay(slots, "UTC").map(([, times]) => times.length)).toEqual([1, 2, 2, 2, 2, 2, 2]);
  // 20:00 UTC on Monday is 03:00 on Tuesday in Bangkok, so the same first time falls under another
  // day.
  expect(byDay(slots, "Asia/Bangkok")[0]?.[0]).toContain("Tuesday");
});

test("a mail keeps its signs and lines on the way to the person's mail program", () => {
  // An unescaped "&" would end the subject or the body early, and a "?" or a line break must come
  // through as well.
  const address = mailAddress({ to: "ann@example.org", subject: "Q&A?", body: "One\nTwo & three" });
  const { searchParams, pathname } = new URL(address);
  // searchParams decodes its values by itself, but the path keeps its escapes, so the address is
  // decoded by hand.
  expect([decodeURIComponent(pathname), searchParams.get("subject"), searchParams.get("body")]).toEqual([
    "ann@example.org",
    "Q&A?",
    "One\nTwo & three",
  ]);
});

test("what an outside calendar reports is read in each of its forms", () => {
  const made = { uid: "u", start: "s", end: "e" };
  expect(readReport({ uid: "u", startTime: "s", endTime: "e" })).toEqual(made);
  // The mixed form: the start comes from the outer report, the id and the end from the wrapped
  // booking.
  expect(readReport({ date: "s", booking: { id: "u", endTime: "e" } })).toEqual(made);
  expect(readReport({})).toEqual({ uid: null, start: null, end: null });
});
