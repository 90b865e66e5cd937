import type { AtsParseField, AtsParseMap } from "../contract/ats";
import { datesIn } from "../reading/dates";
import { DOCUMENT_TITLE } from "../reading/lines/furniture";
import { isPlace, placeIn } from "../reading/place";
import { knownHeading } from "../reading/sections/heading-words";
import { oneOrMany, s } from "../text/plural";
import { titleEvidence } from "../trades/titles";
import { joinBrokenRanges, type RangeStyle, rangeStyle, tellsYears } from "./range-style";
import { type Reading, type ResumeInput, readResume } from "./reading";
import { type RoleInText, rolesFromLines } from "./roles";
import { atsTimeline, type Timeline, type TimelineEntry } from "./timeline";

interface Mapped extends Reading {
  ranges: RangeStyle;
  completeRoles: RoleInText[];
  timeline: Timeline;
}

type Outcome = Pick<AtsParseField, "status" | "detail">;

interface Field extends Pick<AtsParseField, "id" | "label"> {
  read: (resume: Mapped) => Outcome;
  fix: string | ((resume: Mapped) => string);
}

const outcome = (status: Outcome["status"], detail: string): Outcome => ({ status, detail });

/** Two to four words, from a letter on; a wider gap between them is the one between two columns. */
const NAME = /^\p{L}[\p{L}\p{M}'’.-]*(?:[^\S\t]{1,2}[\p{L}\p{M}'’.-]+){1,3}$/u;
const LABELLED_NAME =
  /^(?:(?:full )?name|vor- und nachname|bewerber(?:in)?|ชื่อ(?:-(?:นาม)?สกุล)?)\s*[:\s]\s*(?=\p{L})((?:(?!\s{2})[^,(|])+)/iu;
/** Below the first lines nobody's name stands. */
const MOST_ABOVE_NAME = 4;
const MOST_OF_CONTACT = 6;
const LABELLED_PLACE =
  /^(?:(?:location|based in|residence|wohnort|standort|anschrift|adresse)\s*[:-]|ที่อยู่(?:ปัจจุบัน)?\s*[:\s-])\s*(?=\S)/i;
/** "Leeds, UK". Looked for from the comma: from every capital it would take seconds on a long line. */
const PLACE = /,(?<=[A-Z][\p{L}'’-]+\s*,)\s*[A-Z][\p{L}'’-]/u;

/** "Golf ball diver", but not "Ludwig van Beethoven" */
const IN_SMALL_LETTERS =
  /^\p{Lu}.* (?!(?:van|von|de|del|della|der|den|da|di|dos|du|la|le|bin|binti|al|el|zu|ter|y)[ '’-])\p{Ll}/u;

/** A résumé's title, and the heading of a section that the check does not know, have the shape of a name too. */
const isName = (line: string) =>
  NAME.test(line) &&
  !IN_SMALL_LETTERS.test(line) &&
  !knownHeading(line) &&
  titleEvidence(line) < 1 &&
  !DOCUMENT_TITLE.test(line) &&
  !LABELLED_PLACE.test(line) &&
  !isPlace(line);

const TITLE_BEFORE = new RegExp(`^(?:${DOCUMENT_TITLE.source})\\s*[:–-]\\s*`, "iu");
/** "นายธีร ดี (ครูธีร)", "Resume – Ann "Nan" Lee" */
const withoutNickname = (line: string) =>
  line.replace(/ \([^()]+\)$| ["“][\p{L}\p{M}]+["”](?= )/gu, "").replace(TITLE_BEFORE, "");

const FIELDS: Field[] = [
  {
    id: "text",
    label: "Readable text",
    read: ({ words, layout }) => {
      if (!words) return outcome("missing", "No readable words were extracted from this file.");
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
    read: ({ sections, lines }) => {
      // Beside a column that begins with a heading the name may share its line with one.
      const first = lines.slice(0, MOST_ABOVE_NAME).flatMap((line) => line.split(/\s{3,}/));
      const header = sections.header.length ? sections.header : first.filter(isName);
      const labelled = header.flatMap((line) => LABELLED_NAME.exec(line)?.[1]?.trim() ?? []).find(isName);
      const line = labelled ?? header.slice(0, MOST_ABOVE_NAME).map(withoutNickname).find(isName);
      if (line) return outcome("read", `A name-like line was found: "${line}".`);
      return header.length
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
    read: ({ email, contactOnlyAtEdges }) => {
      if (!email) return outcome("missing", "No email address in the text.");
      return contactOnlyAtEdges
        ? outcome("partial", `Found ${email}, but only in the page header or footer, which many systems drop.`)
        : outcome("read", `Found ${email}.`);
    },
    fix: "Put your email in the first lines of the page itself, not in the header area.",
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
    read: ({ completeRoles: { length }, sections }) => {
      if (length) {
        return outcome(
          "read",
          `${length} ${oneOrMany(length, "role has", "roles have")} a title, employer and date range in the extracted text.`,
        );
      }
      return sections.experience?.length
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
      if (!count) {
        return tellsYears(raw)
          ? outcome("partial", "Dates were found, but no start and end on one line.")
          : outcome("missing", "No date range was found in the extracted text.");
      }
      if (yearOnly > count / 2) {
        return outcome(
          "partial",
          `${count} ${oneOrMany(count, "date range", "date ranges, most")} with years only — a three-month job reads as a year.`,
        );
      }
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
    read: ({ timeline, ranges, raw }) => {
      const { length } = timeline.roles;
      if (!length && (ranges.count || tellsYears(raw))) {
        return outcome("partial", "Dates were found, but this check could not tell which role each belongs to.");
      }
      if (!length) {
        return outcome("missing", "No role has a date range a system can place, so there is no timeline at all.");
      }
      const issues = timelineIssues(timeline);
      return issues.length
        ? outcome(
            "partial",
            `${length} role${s(length)} placed: ${issues.join("; ")}. Confirm whether these dates and transitions are accurate; gaps and overlaps can be intentional.`,
          )
        : outcome(
            "read",
            `${length} role${s(length)} placed end to end, about ${timeline.years} year${s(timeline.years)}, no gaps or overlaps.`,
          );
    },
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
    read: ({ sections }) =>
      sections.education?.length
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
    read: ({ sections, lines }) => {
      // A column of its own may hold the address under "Contact".
      const contact = lines.findIndex((line) => line.split(/\s{3,}/).some((part) => knownHeading(part) === "contact"));
      const beside = contact < 0 ? [] : lines.slice(contact + 1, contact + 1 + MOST_OF_CONTACT);
      const header = [...sections.header, ...beside.flatMap((line) => line.split(/\s{3,}/))];
      const labelled = header.find((line) => LABELLED_PLACE.test(line));
      if (labelled) {
        const place = labelled.replace(LABELLED_PLACE, "");
        return outcome("read", `An explicitly labelled location was found: "${place}".`);
      }
      const line = header.find((line) => PLACE.test(line) || line.split(/[|·•]/).some((part) => placeIn(part.trim())));
      return line
        ? outcome("partial", `This line could be a location, but it is not labelled: "${line}".`)
        : outcome("missing", "No explicit location signal was found in the opening text.");
    },
    fix: "If location matters for the roles you want, add a clear city and country near your contact details.",
  },
  {
    id: "certifications",
    label: "Certifications",
    read: ({ sections: { certifications = [] } }) =>
      certifications.length
        ? outcome(
            "read",
            `${certifications.length} line${s(certifications.length)} found under a recognized certification heading.`,
          )
        : outcome("missing", "No certification text was filed under a recognized heading."),
    fix: "Use a Certifications heading for relevant credentials; do not add credentials you do not hold.",
  },
  {
    id: "languages",
    label: "Languages",
    read: ({ sections: { languages = [] } }) =>
      languages.length
        ? outcome(
            "read",
            `${languages.length} line${s(languages.length)} found under a recognized language heading; proficiency levels are not verified by this check.`,
          )
        : outcome("missing", "No language text was filed under a recognized heading."),
    fix: "List each language and only the proficiency level you can support.",
  },
];

function timelineIssues({ missingMonths, overlaps, gaps }: Timeline): string[] {
  const issues: string[] = [];
  if (missingMonths.length) {
    const names = missingMonths.map(nameOf).filter(Boolean).slice(0, 3).join(", ");
    issues.push(`${missingMonths.length} role${s(missingMonths.length)} without a month (${names})`);
  }
  if (overlaps.length) {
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

/** A bracket that the next part of the line closes says nothing here. */
function nameOf({ title, org }: TimelineEntry): string {
  return (title || org).replace(/^\W*\(|(?<!\s)\s*\([^()]*$/gu, "");
}

/** Nothing is open at a time that the text accounts for, under whatever heading and in whatever words. */
function withoutToldGaps(timeline: Timeline, roles: readonly RoleInText[], text: string): Timeline {
  if (!timeline.gaps.length) return timeline;
  const told = text
    .split("\n")
    .flatMap((line) => datesIn(line).flatMap(({ isRange, period }) => (isRange ? period : [])));
  const { gaps } = atsTimeline([...roles, ...told]);
  const isOpen = ({ after, before }: Timeline["gaps"][number]) =>
    gaps.some((gap) => gap.after.to === after.to && gap.before.from === before.from);
  return { ...timeline, gaps: timeline.gaps.filter(isOpen) };
}

/** What a tracking system would file from this résumé, field by field. */
export function atsParseMap(input: ResumeInput): AtsParseMap {
  return mapReading(readResume(input));
}

export function mapReading(reading: Reading): AtsParseMap {
  const roles = rolesFromLines(reading.sections.experience ?? []);
  const resume: Mapped = {
    ...reading,
    ranges: rangeStyle(joinBrokenRanges(reading.raw)),
    completeRoles: roles.filter(({ title, org, start, end }) => title && org && start && end),
    timeline: withoutToldGaps(atsTimeline(roles), roles, reading.raw),
  };
  const fields = FIELDS.map(({ id, label, read, fix }) => ({
    id,
    label,
    ...read(resume),
    fix: typeof fix === "string" ? fix : fix(resume),
  }));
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
