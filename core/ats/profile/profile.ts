import type { AtsProfile } from "../../contract/ats";
import type { Print } from "../../contract/print";
import type { Detail, Entry, Passage, Reading } from "../../reading/reading";
import { readToKeep } from "../../reading/tidy-text";
import { industriesIn } from "../../reading/words/industries";
import { emailIn, phoneIn } from "../../text/contact";
import { atsFormatDate } from "../../text/dates";
import { isThai } from "../../text/thai";
import { sharedStems, stemsOf } from "../../text/words";
import { isJobTitle, titleEvidence } from "../../trades/titles";
import { atsCompleteness } from "../completeness";
import { homeIn } from "../home";
import {
  isNoEmployer,
  isOnlyTerms,
  isSameTrade,
  isSurelyRead,
  knownCareer,
  mainJobOf,
  mayBeEmployer,
  newestFirst,
  titleAlone,
} from "../main-job";
import { certificatesTold, skillsTold, yearsTold } from "../told";
import { isWork } from "../years-worked";
import { levelNamedIn } from "./seniority";

/** When somebody likes to be called is no part of the number. */
const HOURS = / \([^()]*\p{L}[^()]*\)$/u;

const textsOf = (passages: readonly Passage[]) => passages.map(({ text }) => text);

interface About {
  fileName?: string | null | undefined;
  today: Date;
  /** Of a PDF, for people to see. */
  tidyText?: string | null;
}

/** The profile of a résumé, given as text or as the print of a PDF. */
export function atsProfileFromText(resume: string | Print, { today = new Date(), ...about }: Partial<About> = {}) {
  const { reading, tidyText } = readToKeep(resume);
  return atsProfileOf(reading, { ...about, today, tidyText });
}

/** What a résumé says about a person, in the form that jobs are searched and compared by. What it leaves out is empty. */
export function atsProfileOf(read: Reading, { fileName, today, tidyText }: About): AtsProfile {
  const reading = { ...read, roles: read.roles.map((role) => ({ ...role, title: titleAlone(role.title) })) };
  const { person, summary, roles } = reading;
  const detail = (wanted: Detail["kind"]) => person.details.find(({ kind }) => kind === wanted)?.text;
  const workHistory = roles.map((role) => ({
    title: role.title,
    company: isNoEmployer(role.organisation) ? "" : role.organisation,
    ...datesOf(role),
    details: textsOf(role.lines),
  }));
  const jobTitles = [
    ...new Set(
      roles
        .filter((role) => isWork(role) && !mayBeEmployer(role))
        .map(jobOf)
        .filter((title) => title && !isOnlyTerms(title)),
    ),
  ];
  const job = mainJobOf(newestFirst(roles));
  const { isWhole, isToday } = knownCareer(read);
  const title = job && isToday && isSurelyRead(job) && !isOnlyTerms(job.title) && !mayBeEmployer(job) ? jobOf(job) : "";
  const ownWords = person.headline?.text ?? "";
  // No list knows the trade of every "Bell founder and tuner", but their job does.
  const called =
    jobIn(ownWords) ??
    namesIn(ownWords).find((name) => title && speaksOf(title, name)) ??
    (job && !title ? tradeOpening(summary, roles) : undefined);
  // "Butcher by training" is not what a rope splicer works as. Where jobs were missed, the person's own word counts more.
  const isOfJob =
    !title ||
    (!isWhole && person.headline !== null) ||
    (called !== undefined && (isSameTrade(title, called) || speaksOf(title, called)));
  const headline = isOfJob ? (called ?? person.headline?.text ?? "") : title;
  const years = yearsTold(read, today);
  const work = workHistory.flatMap(({ title, company, details }) => [title, company, ...details]);
  const ownLines = withoutReferees(reading).join("\n");
  const profile = {
    name: person.name?.text ?? "",
    email: detail("email") ?? emailIn(ownLines) ?? "",
    phone: detail("phone")?.replace(HOURS, "") ?? phoneIn(ownLines) ?? "",
    headline,
    summary: textsOf(summary).join(" "),
    jobTitles,
    skills: skillsTold(reading),
    industries: industriesIn([...work, ...textsOf(summary)].join("\n")),
    location: homeIn(reading),
    locations: [],
    remotePreference: workModesIn([person.headline?.text, ...textsOf([...person.details, ...summary])].join("\n")),
    years,
    seniority: levelNamedIn(title && job ? `${title} ${restBeside(read, job)}` : headline),
    workHistory,
    education: reading.education.map((study) => {
      const { startDate, endDate } = datesOf(study);
      // A single date says when a course of study was finished.
      return {
        degree: study.title,
        school: isNoEmployer(study.organisation) ? "" : study.organisation,
        startDate: startDate === endDate ? "" : startDate,
        endDate,
      };
    }),
    certifications: certificatesTold(reading),
    languages: [...new Set(reading.languages.map(({ name }) => name))],
    file: { name: fileName ?? "" },
    ...(tidyText && { tidyText }),
  };
  return { ...profile, completeness: atsCompleteness(profile) };
}

/** "Technician (Senior since 2020" */
const restBeside = ({ roles }: Reading, { title, from }: Entry) =>
  roles.find((role) => role.from === from)?.title.replace(title, "") ?? "";

/** Under a referee's name stand that person's number and address. */
function withoutReferees({ lines, sections }: Reading): string[] {
  const referees = sections.filter(({ heading }) => heading.kind === "references").flatMap((section) => section.lines);
  const taken = new Set(referees.flatMap(({ from }) => from));
  return lines.filter((_, at) => !taken.has(at));
}

/** A "Civil Engineer" may be employed as "Project Engineer". */
const speaksOf = (title: string, called: string) => sharedStems(stemsOf(title), stemsOf(called)) > 0;

/** "Imkermeisterin mit 130 Völkern": what somebody calls themselves, known as a trade or from the titles of their jobs. */
function tradeOpening([first]: readonly Passage[], roles: readonly Entry[]): string | undefined {
  const opening = first?.text.split(/ (?:mit|with|und|and|seit|since|who|in) |[.,;:–]/)[0] ?? "";
  const trade = opening.replace(/^(?:I am|I'm|Ich bin) (?:an? |eine? )?/i, "");
  const isTitle =
    trade.length > 3 &&
    roles.some(({ title }) =>
      title
        .toLowerCase()
        .split(/[\s,]+/)
        .includes(trade.toLowerCase()),
    );
  return isTitle || isJobTitle(trade) ? trade : undefined;
}

/** A head that stands as it was written opens with the job, "Packer, Lind & Sons, Leeds", or names none for sure. */
function jobOf({ title, organisation }: Entry): string {
  // A Thai head may stand as it was written, its job behind the employer's name: "ร้านครูสมาน จ.ลำปาง ช่างตัดผม".
  const named = organisation ? undefined : title.split(" ").find((part) => isThai(part) && titleEvidence(part) === 1);
  if (named) return named;
  if (organisation || (isJobTitle(title) && !title.includes(", "))) return title;
  const [first = ""] = title.split(/, | \(/);
  return first !== title && mayBeEmployer({ title: first, organisation }) ? "" : first;
}

/** Jobs are searched by this, so of "Buyer at Harbour Foods" only the job is wanted, of "Chef / Koch" one name, and of a motto nothing. */
function jobIn(headline: string): string | undefined {
  return namesIn(headline).find(isJobTitle);
}
/** The number of a licence to practise is no part of the job before it. */
const LICENCE = / (?=(?:ใบอนุญาต|licen[cs]e|registration)\D{0,12}\d{4})/i;
const namesIn = (headline: string) => headline.split(LICENCE).flatMap((part) => part.split(/, | \/ | (?:at|bei|@) /));

function datesOf({ period }: Entry): { startDate: string; endDate: string } {
  return { startDate: atsFormatDate(period?.start), endDate: atsFormatDate(period?.end) };
}

const WORK_MODES: { mode: string; words: RegExp }[] = [
  { mode: "remote", words: /\bremote\b|home-?office|work from home|ทำงานจากที่บ้าน/i },
  { mode: "hybrid", words: /\bhybrid\b|ไฮบริด/i },
  { mode: "on-site", words: /\bon-?site\b|vor ort/i },
];

function workModesIn(text: string): string {
  return WORK_MODES.filter(({ words }) => words.test(text))
    .map(({ mode }) => mode)
    .join(", ");
}
