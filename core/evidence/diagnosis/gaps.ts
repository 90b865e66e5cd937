/*
 * Finds breaks in a career and turns each into a finding with one question about what filled the
 * time. It gives up at once if a job is undated or not surely read, or if the résumé itself tells
 * of such a break. Otherwise work, education and the date ranges written in the text share one
 * timeline. A gap left on it is reported only if it follows a job and a recent enough entry comes
 * after it.
 */
import { isSurelyRead } from "../../ats/main-job";
import { datesIn } from "../../reading/dates";
import type { Reading } from "../../reading/reading";
import { atsFormatDate, countsBuddhistYears, inBuddhistYears } from "../../text/dates";
import { timelineOf } from "../career";
import { nameOf } from "../entries";
import type { Finding, Subject } from "./finding";

/** A shorter break needs no word, and nobody asks about one of long ago. */
const GAP_MONTHS = 9;
const GAPS_MATTER_YEARS = 10;

/** Where the résumé tells of such a time, nobody asks what it was. */
const TOLD =
  /career break|return(?:ing|ed)? to work|raising (?:my |our )?\S+ ?(?:children|kids|family)|(?:maternity|parental) leave|car(?:ed|ing) for my|elternzeit|familienphase|kindererziehung|wiedereinstieg|arbeits?suchend|เลี้ยงลูก|ดูแลครอบครัว/i;
const MOST_LINES_READ = 300;

/** Dates that the reader gave to no job fill a gap too. */
export const writtenRanges = ({ lines }: Reading) =>
  lines
    .slice(0, MOST_LINES_READ)
    .flatMap((line) => datesIn(line))
    .flatMap(({ isRange, period }) => (isRange ? { title: "", period } : []));

/** Study, parental leave and volunteering fill a gap. A role without dates may, so then none is claimed. */
export function gaps({ reading, outline, jobs, language, quote, today }: Subject): Finding[] {
  // The lines are joined with line breaks, so a phrase split over two lines is still found where
  // the pattern allows any white space, but not where it asks for a plain space.
  if (jobs.some((job) => !job.period || !isSurelyRead(job)) || TOLD.test(reading.lines.join("\n"))) return [];
  const entries = [...new Set([...outline.work, ...outline.education])];
  // The written ranges must come after the entries. With three entries they start at index 3,
  // where `entries` has nothing, so a gap that borders on such a range finds no entry and is
  // dropped below.
  return timelineOf([...entries, ...writtenRanges(reading)], today, GAP_MONTHS).gaps.flatMap(
    ({ after, before, months }) => {
      const [earlier, later] = [entries[after.i], entries[before.i]];
      const isRecent = today.getFullYear() - (before.start.y ?? 0) <= GAPS_MATTER_YEARS;
      if (!earlier || !later || !isRecent || !jobs.includes(earlier)) return [];
      // One Buddhist date is enough to write both ends that way, so that 2563 never stands beside
      // 2021 in one sentence.
      const areBuddhist = [earlier, later].some(({ period }) => countsBuddhistYears(period?.written ?? ""));
      const [from, to] = [after.end, before.start].map((date) =>
        areBuddhist ? inBuddhistYears(date) : atsFormatDate(date),
      );
      const [one, next] = [quote(nameOf(earlier)), quote(nameOf(later))];
      const { ask, ...words } = {
        en: {
          title: `A gap from ${from} to ${to}`,
          detail: `About ${months} months lie between ${one} and ${next}.`,
          fix: `Say in one line what you did after ${one}: study, family, travel, looking for work.`,
          ask: `What did you do between ${from} and ${to}, after ${one}?`,
        },
        de: {
          title: `Eine Lücke von ${from} bis ${to}`,
          detail: `Zwischen ${one} und ${next} liegen rund ${months} Monate.`,
          fix: `Schreiben Sie in einer Zeile, was nach ${one} kam: Weiterbildung, Familie, Reise, Arbeitssuche.`,
          ask: `Was haben Sie zwischen ${from} und ${to} gemacht, nach ${one}?`,
        },
        th: {
          title: `ช่วงว่างตั้งแต่ ${from} ถึง ${to}`,
          detail: `ระหว่าง ${one} กับ ${next} ห่างกันประมาณ ${months} เดือน`,
          fix: `เขียนหนึ่งบรรทัดว่าคุณทำอะไรหลังจาก ${one} เช่น เรียนต่อ ดูแลครอบครัว เดินทาง หรือหางาน`,
          ask: `คุณทำอะไรระหว่าง ${from} ถึง ${to} หลังจาก ${one}`,
        },
      }[language];
      // Both ends of the gap are named, so two gaps in one résumé get different topics. The
      // finding and its question share the topic, which lets a settled finding silence its
      // question.
      const topic = { kind: "other", about: `gap ${after.endText} ${before.startText}` } as const;
      return { severity: "medium", ...words, topic, questions: [{ kind: "gap", text: ask, topic }] } satisfies Finding;
    },
  );
}
