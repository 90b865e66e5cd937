/*
 * Turns one reading of a résumé into a fixed row of fields, each with a status, a sentence that
 * explains it and advice. The reading is first widened with what several fields need, such as the
 * timeline, the years and the count of complete jobs. Each entry of a table then judges that one
 * record by itself, without seeing what the others found. Gaps that dates elsewhere in the text
 * account for are taken out of the timeline before a field looks at it. Only fields with the
 * status "read" count in the summary.
 */
import type { AtsParseField, AtsParseMap } from "../contract/ats";
import { datesIn } from "../reading/dates";
import type { Reading as Career, Entry } from "../reading/reading";
import { oneOrMany, s } from "../text/plural";
import { atsHeadingOf } from "./headings";
import { homeIn } from "./home";
import { isNoEmployer, knownCareer, titleAlone } from "./main-job";
import { tellsYears } from "./range-style";
import { type Reading, type ResumeInput, readResume } from "./reading";
import { atsTimeline, type Timeline, type TimelineEntry, type TimelineRole } from "./timeline";
import { certificatesTold, yearsTold } from "./told";

/**
 * The reading and all that is worked out from it once, before the first field is judged. The
 * fields only read from it.
 */
interface Mapped extends Reading {
  /** How many of the jobs have all that a system files. */
  completeJobs: number;
  /** Whether no job may have been missed. */
  isWhole: boolean;
  /**
   * Its gaps are those still open after the dates of the whole text were weighed; roles and
   * overlaps are those of the jobs alone.
   */
  timeline: Timeline;
  /**
   * Where it is null, the timeline is told without a figure.
   */
  years: number | null;
  certificates: string[];
  /**
   * Lines and not languages: two languages noted on one line count once.
   */
  languageLines: string[];
}

type Outcome = Pick<AtsParseField, "status" | "detail">;

/**
 * Both members see the whole record, but the advice is not handed the outcome. It is given for
 * every status, so it must make sense beside a field that was read, too.
 */
interface Field extends Pick<AtsParseField, "id" | "label"> {
  read: (resume: Mapped) => Outcome;
  fix: string | ((resume: Mapped) => string);
}

const outcome = (status: Outcome["status"], detail: string): Outcome => ({ status, detail });

/** "Anna Schmidt, Analyst": what a system files as the name may have the trade in it. */
const GOES_ON = /^\s?[,|–—-]\s*\p{L}/u;

/** The name, where a line or its label has it for itself. */
function nameAlone({ lines, person: { name } }: Career): string {
  // Without a name the index falls to -1, which no array has, and the line becomes empty.
  const line = lines[name?.from[0] ?? -1] ?? "";
  // Case is ignored, as the name may be written otherwise in the line than in the reading. It is
  // -1 as well where the name is not whole on its first line, and then the name is accepted as it
  // is.
  const at = name ? line.toLowerCase().indexOf(name.text.toLowerCase()) : -1;
  // Only what follows the name is tested, so a hyphen within it does no harm. ", Analyst" behind
  // it gives an empty string, while "| 0170" does not, because a letter has to follow the sign.
  return name && !(at >= 0 && GOES_ON.test(line.slice(at + name.text.length))) ? name.text : "";
}

/** Driving licences are none of them: everybody notes theirs somewhere. */
const A_CERTIFICATE =
  /certificat|certified|(?<!driving |driver['’]?s )licen[sc]e|(?<!\p{L})permits?(?!\p{L})|first aid|level \d award|zertifi|sachkunde|erste[- ]hilfe|(?<!führer)schein(?!\p{L})|(?<!ไม่มี)ใบรับรอง|ใบอนุญาต(?!ขับ)|ประกาศนียบัตร(?!วิชาชีพ)/iu;

/**
 * The order here is the order of the result, and the length is the total in the summary: a new
 * entry changes both. Each read must also cope with a text that is empty.
 */
const FIELDS: Field[] = [
  {
    id: "text",
    label: "Readable text",
    read: ({ words, layout }) => {
      if (!words) return outcome("missing", "No readable words were extracted from this file.");
      // Plain text comes without a layout and counts as having no empty page.
      const empty = layout?.emptyPages ?? 0;
      if (empty) {
        const pages = empty === 1 ? "1 page has" : `${empty} pages have`;
        return outcome("partial", `${pages} no readable text; extracted text is shown below.`);
      }
      return outcome(
        "read",
        `${words} ${oneOrMany(words, "word was", "words were")} extracted for this check. This is a text-layer measurement, not a guarantee about every ATS.`,
      );
    },
    fix: "Export a text-based PDF and check that every page can be selected and copied.",
  },
  {
    id: "name",
    label: "Your name",
    read: ({ career, lines }) => {
      const name = nameAlone(career);
      if (name) return outcome("read", `A name-like line was found: "${name}".`);
      // A first line that is no heading may be taken for the name, hence partial. Where the text
      // opens with a heading, or is empty, there is nothing to mistake.
      return lines.length && !atsHeadingOf(lines[0] ?? "")
        ? outcome(
            "partial",
            "The opening text has no unambiguous name-like line; a parser may file the wrong text as the name.",
          )
        : outcome("missing", "No text was extracted before the first section heading.");
    },
    fix: "Put your name alone on the first line, without your job title or contact details beside it.",
  },
  {
    id: "email",
    label: "Email address",
    read: ({ email, raw, contactOnlyAtEdges }) => {
      if (!email) return outcome("missing", "No email address in the text.");
      // The address may have been put together from two lines, and then the raw text does not
      // contain it. This goes before the test for the page edges, so an address that is both is
      // told as broken.
      if (!raw.includes(email))
        return outcome("partial", `Found ${email}, but broken over two lines, which many systems cannot put together.`);
      return contactOnlyAtEdges
        ? outcome("partial", `Found ${email}, but only in the page header or footer, which many systems drop.`)
        : outcome("read", `Found ${email}.`);
    },
    fix: "Put your email whole on one line near the top of the page itself, not in the header area.",
  },
  {
    id: "phone",
    label: "Phone number",
    read: ({ phone, contactOnlyAtEdges }) =>
      phone
        ? outcome(contactOnlyAtEdges ? "partial" : "read", "A phone number was found.")
        : outcome("missing", "No phone number in the text."),
    fix: "Add a phone number with the country code, in the body of the page.",
  },
  {
    id: "roles",
    label: "Your roles",
    read: ({ jobs: { length }, isWhole, completeJobs, sections, career }) => {
      // A number would be wrong as soon as one job was missed, so none is given, and nothing is
      // said of complete roles.
      if (length && !isWhole) return outcome("read", "Roles were found in the extracted text.");
      if (length && length === completeJobs) {
        return outcome(
          "read",
          `${length} ${oneOrMany(length, "role has", "roles have")} a title, employer and date range in the extracted text.`,
        );
      }
      // Some job lacks a title, a usable employer or its dates. The field still counts as read,
      // and the sentence just claims less.
      if (length) return outcome("read", `${length} role${s(length)} found in the extracted text.`);
      // No job is left, but a section with lines or a role that is not counted as a job shows that
      // something was there.
      return sections.experience?.length || career.roles.length
        ? outcome(
            "partial",
            "An experience section was found, but this check could not pair a title, employer and date range reliably.",
          )
        : outcome("missing", "Nothing is filed under a recognized experience heading.");
    },
    fix: "Write each role as one line: job title, employer, then the dates.",
  },
  {
    id: "dates",
    label: "Dates",
    read: ({ ranges: { count, yearOnly, formats }, raw }) => {
      // Years without a range are worth a partial; only a text without either has its dates
      // missing.
      if (!count) {
        return tellsYears(raw)
          ? outcome("partial", "Dates were found, but no start and end on one line.")
          : outcome("missing", "No date range was found in the extracted text.");
      }
      // More than half is needed: 2 of 4 ranges with years only pass, 3 of 4 do not, and a single
      // one does not either.
      if (yearOnly > count / 2) {
        return outcome(
          "partial",
          `${count} ${oneOrMany(count, "date range", "date ranges, most")} with years only — a three-month job reads as a year.`,
        );
      }
      // Two formats are tolerated, but the sentence must not call them consistent as the last one
      // does.
      if (formats === 2) return outcome("read", `${count} date ranges found.`);
      return formats > 2
        ? outcome("partial", `${count} date ranges in ${formats} different formats, so a parser has to guess.`)
        : outcome(
            "read",
            `${count} date range${s(count)} found in a consistent format. One role is enough for this field to be read.`,
          );
    },
    fix: "Month and year for every role, in one format: 03/2021 – Present.",
  },
  {
    id: "timeline",
    label: "Your timeline",
    read: ({ timeline, years, ranges, raw, isWhole }) => {
      // With roles on the timeline, only a job that may have been missed ends the matter here.
      // With none, any range or year in the text does: "1975 - 1993" in a sentence about childhood
      // is a date without a role.
      const { length } = timeline.roles;
      // Where a job may have been missed, its gaps and months are none.
      if (length ? !isWhole : ranges.count || tellsYears(raw)) {
        return outcome("partial", "Dates were found, but this check could not tell which role each belongs to.");
      }
      // Only a text that tells no dates gets this far without a role.
      if (!length) {
        return outcome("missing", "No role has a date range a system can place, so there is no timeline at all.");
      }
      const issues = timelineIssues(timeline);
      if (issues.length) {
        return outcome(
          "partial",
          `${length} role${s(length)} placed: ${issues.join("; ")}. Confirm whether these dates and transitions are accurate; gaps and overlaps can be intentional.`,
        );
      }
      // "End to end" and a sum of years would be untrue of roles that run beside each other, even
      // where no overlap is listed as an issue.
      if (years === null || isSideBySide(timeline))
        return outcome("read", `${length} role${s(length)} placed in time.`);
      return outcome(
        "read",
        `${length} role${s(length)} placed end to end, about ${years} year${s(years)}, no gaps or overlaps.`,
      );
    },
    // One piece of advice is given, and overlaps go before gaps. The last one also serves a
    // timeline with neither.
    fix: ({ timeline: { overlaps, gaps } }) => {
      if (overlaps.length) {
        return "Check the dates of the overlapping roles; if both were real, say so on the later one (for example part-time).";
      }
      return gaps.length
        ? "Close a gap with what you did in it — study, freelance work, care — or check the dates on either side."
        : "Give every role a start and end month.";
    },
  },
  {
    id: "skills",
    label: "Skills",
    read: ({ skillItems: { length }, sections }) => {
      // Terms count wherever the reading got them; the section is asked for only when there are
      // none.
      if (length) {
        return outcome(
          "read",
          `${length} separated term${s(length)} found. This reports extraction; job-specific coverage is measured separately.`,
        );
      }
      return sections.skills
        ? outcome("partial", "A skills section was found, but no separate terms could be identified.")
        : outcome("missing", "No skills section was filed under a recognized heading.");
    },
    fix: "List relevant, evidenced terms separately under a recognized Skills heading. There is no minimum list size for the field to be read.",
  },
  {
    id: "education",
    label: "Education",
    // There is no partial here: an entry or a line under the heading is enough, whatever it says.
    read: ({ sections, career }) =>
      career.education.length || sections.education?.length
        ? outcome(
            "read",
            "Education text was extracted; this check does not verify the qualification, institution or dates.",
          )
        : outcome("missing", "Nothing is filed under an education heading."),
    fix: "Use a clear Education heading and name the qualification and institution as you want them filed.",
  },
  {
    id: "location",
    label: "Location",
    read: ({ career }) => {
      const { person } = career;
      // An address with a label wins over all else, since nothing has to be guessed.
      const address = person.details.find(({ kind, label }) => kind === "address" && label);
      if (address) return outcome("read", `An explicitly labelled location was found: "${address.text}".`);
      const { place, details } = person;
      // The part before the first comma is enough to find the line: for "Berlin, Germany" it is
      // "Berlin", and the whole address that holds it is told.
      const line =
        place && details.find(({ kind, text }) => kind === "address" && text.includes(place.text.split(",")[0] ?? ""));
      if (line) return outcome("read", `A location was found: "${line.text}".`);
      // The weakest sign comes last and is never more than partial.
      const home = homeIn(career);
      return home
        ? outcome("partial", `This line could be a location, but it is not labelled: "${home}".`)
        : outcome("missing", "No explicit location signal was found in the opening text.");
    },
    // Looks for the line again, since the outcome does not carry it.
    fix: ({ career }) =>
      homeIn(career)
        ? 'If location matters for the roles you want, put "Location:" before it.'
        : "If location matters for the roles you want, add a clear city and country near your contact details.",
  },
  {
    id: "certifications",
    label: "Certifications",
    read: ({ certificates: { length }, career }) => {
      // How many they are only their owner knows: one may run over two lines, and two may share one.
      if (length) return outcome("read", "Certificates were found under a heading of their own.");
      // All lines are searched, those under Education too. The pattern has no g flag, and must not
      // get one: test would then go on from its last match and pass over lines.
      return career.lines.some((line) => A_CERTIFICATE.test(line))
        ? outcome("partial", "Your text names certificates, but not under a heading that a system knows.")
        : outcome("missing", "No certification text was filed under a recognized heading.");
    },
    fix: "Use a Certifications heading for relevant credentials; do not add credentials you do not hold.",
  },
  {
    id: "languages",
    label: "Languages",
    read: ({ languageLines: { length }, career, sections }) => {
      // Where lines were cut or columns mixed, their number says nothing.
      if (length && length === sections.languages?.length) {
        // The number is told only where the lines of the languages found are as many as those of
        // the section. "Languages: Hindi, Marathi" is one line on both sides.
        return outcome(
          "read",
          `${length} line${s(length)} found under a recognized language heading; proficiency levels are not verified by this check.`,
        );
      }
      return length || career.languages.length
        ? outcome("read", "Languages were found; proficiency levels are not verified by this check.")
        : outcome("missing", "No language text was filed under a recognized heading.");
    },
    fix: "List each language and only the proficiency level you can support.",
  },
];

/**
 * Gives one phrase for each kind of trouble, with the count of all cases but the names of a few,
 * to keep the sentence short. An empty list tells the caller that the timeline holds.
 */
function timelineIssues({ missingMonths, overlaps, gaps }: Timeline): string[] {
  const issues: string[] = [];
  if (missingMonths.length) {
    // Roles without a name are dropped before the cut, so they take none of the three places.
    const names = missingMonths.map(nameOf).filter(Boolean).slice(0, 3).join(", ");
    issues.push(`${missingMonths.length} role${s(missingMonths.length)} without a month (${names})`);
  }
  if (overlaps.length) {
    // The later role is named first: b begins while a still runs.
    const named = overlaps
      .slice(0, 2)
      .map(({ a, b, months }) => `${nameOf(b)} starts ${months} month${s(months)} before ${nameOf(a)} ends`);
    issues.push(`${overlaps.length} overlap${s(overlaps.length)} (${named.join("; ")})`);
  }
  if (gaps.length) {
    const named = gaps.slice(0, 2).map(({ after, months }) => `${months} months after ${nameOf(after)}`);
    issues.push(`${gaps.length} gap${s(gaps.length)} (${named.join("; ")})`);
  }
  return issues;
}

/**
 * Compares each role with those before it, so the list has to run from the oldest on: the other
 * way round, jobs that follow each other would look simultaneous. One that starts just where
 * another ends is not beside it.
 */
const isSideBySide = ({ roles }: Timeline) =>
  roles.some(({ from }, at) => roles.slice(0, at).some((earlier) => from < earlier.to));

/**
 * In characters. A longer name is cut at its first comma, full stop, semicolon or opening bracket,
 * and stays whole if it has none.
 */
const LONGEST_NAME = 40;

/** A bracket that the next part of the line closes says nothing here, and neither does what was done there. */
function nameOf({ title, org }: TimelineEntry): string {
  // The employer stands in for a missing title. "(Buyer" would be cut to nothing by titleAlone,
  // which then hands it back as it was; here it loses its bracket and becomes "Buyer".
  const name = (titleAlone(title) || org).replace(/^\W*\(|(?<!\s)\s*\([^()]*$/gu, "");
  return name.length > LONGEST_NAME ? (name.split(/[,.;(]/)[0] ?? name) : name;
}

/** Nothing is open at a time that the text accounts for, under whatever heading and in whatever words. */
function withoutToldGaps(timeline: Timeline, roles: readonly TimelineRole[], text: string): Timeline {
  if (!timeline.gaps.length) return timeline;
  // Takes ranges, and single dates that name no month, such as a bare year. A single month is left
  // out, as it marks a point and not a stretch.
  const told = text
    .split("\n")
    .flatMap((line) => datesIn(line).flatMap(({ isRange, period }) => (isRange || !period.start.m ? period : [])));
  // The told periods are laid out together with the jobs, only to see which gaps are left.
  const { gaps } = atsTimeline([...roles, ...told]);
  // A gap stays if it has the same two edges in both timelines. One that a told period merely
  // shortens has another edge there, and so it goes as well.
  const isOpen = ({ after, before }: Timeline["gaps"][number]) =>
    gaps.some((gap) => gap.after.to === after.to && gap.before.from === before.from);
  // Only the gaps are replaced, so a course or a bare year never shows up as a role or an overlap.
  return { ...timeline, gaps: timeline.gaps.filter(isOpen) };
}

/** What a tracking system would file from this résumé, field by field. */
export function atsParseMap(input: ResumeInput): AtsParseMap {
  return mapReading(readResume(input));
}

/**
 * For callers that have a reading already, so that the text is not read twice. The years are told
 * as of today, so the same reading may give another figure later.
 */
export function mapReading(reading: Reading): AtsParseMap {
  const { career, jobs, raw, headed, sections } = reading;
  const roles = jobs.map(({ title, organisation, period }) => ({
    title,
    org: organisation,
    start: period?.start,
    end: period?.end,
  }));
  // An empty employer has to be ruled out by itself, because isNoEmployer answers false to it.
  // "Same company" or a phone number in its place does not make a job complete.
  const isComplete = ({ title, organisation, period }: Entry) =>
    title !== "" && organisation !== "" && !isNoEmployer(organisation) && period !== null;
  const resume: Mapped = {
    ...reading,
    completeJobs: jobs.filter(isComplete).length,
    isWhole: knownCareer(career).isWhole,
    timeline: withoutToldGaps(atsTimeline(roles), roles, raw),
    years: yearsTold(career, new Date()),
    certificates: certificatesTold(career),
    languageLines: headed.has("languages")
      ? [...new Set(career.languages.map(({ from }) => career.lines[from[0] ?? -1] ?? ""))]
      : (sections.languages ?? []),
  };
  // Status and detail come from read, while the advice is either fixed or worked out from the same
  // record.
  const fields = FIELDS.map(({ id, label, read, fix }) => ({
    id,
    label,
    ...read(resume),
    fix: typeof fix === "string" ? fix : fix(resume),
  }));
  // Partial counts as little as missing: 9 read, 2 partial and 1 missing make "9 of 12".
  const readable = fields.filter(({ status }) => status === "read").length;
  return {
    engine: "zm-ats-core/2",
    fields,
    readable,
    total: fields.length,
    words: reading.words,
    summary: `${readable} of ${fields.length} fields ${oneOrMany(readable, "comes", "come")} out of this file the way you meant ${oneOrMany(readable, "it", "them")}.`,
  };
}
