// The headline and the About text. Each piece is the person's own or passes the guard, or is left out.

import { genericPhrases } from "../../ats/wording";
import { kindOfClaim } from "../../evidence/card-kind";
import { shownByTitles } from "../../evidence/demand";
import { entryNamedIn, nameOf } from "../../evidence/entries";
import { isObjective } from "../../evidence/objective";
import { kindOfHeading } from "../../reading/sections/heading-words";
import { isSetInCapitals } from "../../reading/words/capitals";
import { languagesIn } from "../../reading/words/languages";
import { emailIn, phoneIn } from "../../text/contact";
import { joined } from "../../text/joined";
import type { LanguageCode } from "../../text/language";
import { atsNorm } from "../../text/plain";
import { sentencesIn, stemsOf } from "../../text/words";
import { readTitle } from "../../trades/read-title";
import { isJobTitle, SELF_EMPLOYED } from "../../trades/titles";
import { capitalised } from "../../wording/rule";
import { atEmployer, REMARK } from "../employers";
import { strongestFirst, tellsWhatWasDone } from "../lines";
import { asParagraph } from "../sentences";
import { settingAt } from "../stories/setting";
import { spokenTitle, titleOfLeader } from "../titles";
import { fullest } from "./fullest";
import { ownHeadline } from "./main-job";
import { LONGEST_STORY } from "./note-stories";
import type { ShownLine } from "./shown";
import { isDrivingLicence } from "./skills";
import { type Guard, isCurrentOn, isRecent, type Job, type Subject, says } from "./subject";
import { INTRODUCTION } from "./words/introduction";

/** LinkedIn's own limits. */
const LONGEST_HEADLINE = 220;
const LONGEST_ABOUT = 2_600;

const LONGEST_HIGHLIGHT = 260;
/** More than a line can say for itself: its owner leads with it. */
const LED_WITH = 8;
const MOST = { headlineSkills: 3, skills: 8, ofMainJob: 4, stories: 2, ofOtherJobs: 2, loose: 2, listed: 3 };

export type Highlight = ShownLine & { job: Job };

/** What came of somebody's work leads; duties keep their order, in which the trade itself comes first. */
function tellingFirst(lines: readonly ShownLine[]): ShownLine[] {
  const strong = strongestFirst(lines);
  const leads = strong.filter((line) => line.isAnswer || line.hasResult || line.strength >= LED_WITH);
  return [
    ...leads.sort((one, other) => Number(other.isAnswer) - Number(one.isAnswer)),
    ...lines.filter((line) => strong.includes(line) && !leads.includes(line)),
  ];
}

/** What the main job shows best, and what was achieved in others not long ago. */
export function highlightsOf({ jobs, mainJob, now, facts }: Subject): Highlight[] {
  const linesOf = (job: Job) =>
    tellingFirst(
      fullest([
        ...job.stories.slice(0, MOST.stories),
        ...job.publicLines.filter(
          ({ text, isAnswer }) => text.length <= (isAnswer ? LONGEST_STORY : LONGEST_HIGHLIGHT),
        ),
      ]),
    ).map((line): Highlight => ({ ...line, job }));
  const recent = jobs.filter((job) => isRecent(job, now));
  const isDeed = (line: Highlight) =>
    line.hasResult ||
    line.isAnswer ||
    (line.hasFigure && facts.language !== "th" && tellsWhatWasDone(line.text, facts.language));
  const others = recent.filter((job) => job !== mainJob).flatMap((job) => linesOf(job).filter(isDeed).slice(0, 1));
  const shown = [...(mainJob ? linesOf(mainJob) : []).slice(0, MOST.ofMainJob), ...others.slice(0, MOST.ofOtherJobs)];
  if (shown.length) return shown;
  // Where the job of today has no line yet, the one before it tells what somebody does.
  const before = recent.map(linesOf);
  return before.find((lines) => lines.length)?.slice(0, MOST.ofMainJob) ?? [];
}

/** "I take on the work myself" */
const OWN_ACCOUNT = /^(?:รับ(?:งาน|จ้าง)|ทำงาน)เอง/u;

/** "at Harbour Foods"; what stands in an employer's place beside "self-employed" is a town. */
const atWork = ({ organisation, notes }: Job, language: LanguageCode) =>
  SELF_EMPLOYED.test(notes.join()) || OWN_ACCOUNT.test(organisation)
    ? ""
    : atEmployer(organisation, language) || atEmployer(organisation.replace(REMARK, ""), language);

/** "Now Shearer" is a shearer. */
const titleOf = (job: Job | undefined) => (job?.title ?? "").replace(/^(?:now|currently|jetzt|aktuell|derzeit) /i, "");

/** "Assistant Manager" and "Kundendienstmonteur" do not say of what. */
const saysTrade = (title: string) =>
  readTitle(title).trade !== undefined && !shownByTitles([title]).has("Preventive maintenance");

/** What a headline calls somebody in front of their employer or a remark. */
const titleIn = (headline: string) => headline.split(/ (?:at|bei|beim|im|@) | ?[|·•] ?| ?ที่/)[0] ?? "";

/** The job's own title, or another that its owner has for it where that one alone says the trade. */
function telling(title: string, { facts, profile, mainJob }: Subject, own: string): string {
  if (!mainJob || !title || saysTrade(title)) return title;
  // A headline without an employer may be of another job.
  const isOfJob = mainJob.organisation !== "" && entryNamedIn([mainJob])(profile.headline) !== undefined;
  return (
    [own, isOfJob ? titleIn(profile.headline) : ""]
      .map((other) => spokenTitle(other, facts.language))
      .find((other) => other && saysTrade(other)) ?? title
  );
}

export function headlineOptions(subject: Subject, skills: readonly string[], passes: Guard): string[] {
  const { facts, jobs, mainJob: job, profile, targetRole } = subject;
  const words = INTRODUCTION[facts.language];
  const own = ownHeadline(
    facts.person.headline,
    jobs.map(({ title }) => title),
  );
  const held = spokenTitle(titleOf(job), facts.language) || titleOf(job) || own || job?.twin?.title || "";
  const title = telling(held, subject, own);
  // "Head Chef, Edinburgh" is the title with a town.
  const headline = own.startsWith(`${title}, `) ? title : own;
  const leader = titleOfLeader(job?.title ?? "", facts.language);
  const withSkills = (opening: string) => {
    const known = stemsOf(opening);
    const isNews = (skill: string) => !says(opening, skill) && [...stemsOf(skill)].some((stem) => !known.has(stem));
    const top = skills.filter((skill) => isNews(skill) && passes(skill, "headline"));
    return [opening, top.slice(0, MOST.headlineSkills).join(" · ")];
  };
  const employer = job?.title && isCurrentOn(subject.now)(job) ? atWork(job, facts.language) : "";
  const options = [
    withSkills(joined([title, employer], " ")),
    // A headline that nobody has touched since a promotion names the former post.
    held !== title && withSkills(joined([held, employer], " ")),
    // How the person heads their own résumé, when that says more than the title of their job.
    isJobTitle(headline) && !says(title, headline) && withSkills(headline),
    leader && ![title, held].some((own) => says(own, leader)) && withSkills(`${title}, ${leader}`),
    // Not everybody wants to name their employer. The bare title says less than any profile.
    employer && withSkills(title)[1] !== "" && withSkills(title),
    targetRole &&
      ![title, headline].some((own) => says(own, targetRole)) && [...withSkills(title), words.openTo(targetRole)],
  ].flatMap((parts) => (parts ? joined(parts, " | ") : []));
  return [...new Set(options)].filter(
    // What the profile says already is no news.
    (text) => text && text.length <= LONGEST_HEADLINE && !says(profile.headline, text) && passes(text, "headline"),
  );
}

/** Without what the person tells one employer about the job that they want. Behind an opening that only praises, the rest hangs in the air. */
function introductionIn({ shown }: Subject): string {
  const sentences = sentencesIn(shown.summary);
  // "Hard-working, with 9 years' experience" is anybody's opening, whatever its figures.
  const isAnybodys = (sentence: string) =>
    genericPhrases(atsNorm(sentence)).length > 0 || kindOfClaim(sentence) === "trait";
  if (isAnybodys(sentences[0] ?? "")) return "";
  return asParagraph(
    sentences.filter(
      // "Mrs Aitken: 03 555 0102" is somebody else's number, or their own, which is nobody's business here.
      (sentence) => !isObjective(sentence) && !isAnybodys(sentence) && !phoneIn(sentence) && !emailIn(sentence),
    ),
  );
}

/** "I have been a buyer at Harbour Foods since 2020", for whoever has not introduced themselves. */
const workTold = ({ facts: { language }, mainJob: job, now }: Subject): string =>
  job ? settingAt({ title: titleOf(job), period: job.period }, atWork(job, language), language, now) : "";

/** A paragraph for each employer with a highlight. Where the opening has just named the main job, its points follow. */
function workShown(subject: Subject, opening: string): string[] {
  const { facts, mainJob } = subject;
  const employerOf = (job: Job) => capitalised(atWork(job, facts.language)) || nameOf(job);
  /** What a head cook did there as a cook is not told below "I have been Head Cook since 2019". */
  const isOtherPost = (job: Job) =>
    opening !== "" && mainJob !== undefined && job !== mainJob && employerOf(job) === employerOf(mainJob);
  const placeOf = (job: Job) => (isOtherPost(job) ? nameOf(job) : employerOf(job));
  const highlights = highlightsOf(subject);
  if (!highlights.length) return [];
  const shown = [...new Set(highlights.map(({ job }) => placeOf(job)))].map((place) => {
    const own = highlights.filter(({ job }) => placeOf(job) === place);
    const points = own.map(({ text }) => `• ${text}`);
    const isTold = opening !== "" && own.some(({ job }) => job === mainJob);
    return { isTold, text: [isTold ? opening : `${place}:`, ...points].join("\n") };
  });
  const texts = shown.map(({ text }) => text);
  return shown.some(({ isTold }) => isTold) || !opening ? texts : [opening, ...texts];
}

/** "Sprachen: Deutsch, Türkisch" among the certificates is no certificate; it is listed as what it is. */
const isOfOtherList = (text: string) => {
  const [label = "", items] = text.split(": ");
  return items !== undefined && kindOfHeading(label) !== null;
};

/** A certificate has a name; a habit, a signature's line and what has run out are none to show. */
const isPaper = (text: string) => /^[^\p{Ll}]/u.test(text) && !/_{3}/.test(text) && !RUN_OUT.test(text);
const RUN_OUT = /(?<!\p{L})(?:r[au]n out|expired|lapsed|abgelaufen|ungültig)(?!\p{L})|หมดอายุแล้ว/iu;

const OWN_LANGUAGE: Record<LanguageCode, string> = { en: "English", de: "Deutsch", th: "ไทย" };

/** Duties alone say less about somebody than their own words do. */
const tellsMore = (subject: Subject) =>
  highlightsOf(subject).some(
    ({ text, isAnswer, hasResult, hasFigure }) => (isAnswer || hasResult || hasFigure) && !isSetInCapitals(text),
  );

/** "" where there is nothing to write, or nothing that would be better than what stands on the profile. */
export function aboutText(subject: Subject, skills: readonly string[]): string {
  const { facts, jobs, profile, shown, stories, targetRole } = subject;
  if (profile.about && !stories.size && !tellsMore(subject)) return "";
  const words = INTRODUCTION[facts.language];
  const labelled = (label: string, items: readonly string[], separator: string) =>
    items.length ? `${label} ${items.join(separator)}` : "";
  const languages = shown.languages.filter((text) => !isDrivingLicence(text) && languagesIn(text).length > 0);
  // "English" says nothing in an English text.
  const hasOther = languages.some((text) => !text.includes(OWN_LANGUAGE[facts.language]));
  const hasCommas = languages.some((text) => /[,:]/.test(text.replace(/\(.*?\)/g, "")));
  const certificates = shown.certificates
    .filter((name) => !isDrivingLicence(name) && !isOfOtherList(name) && isPaper(name))
    .slice(0, MOST.listed);
  const introduction = introductionIn(subject);
  // Their owner knows where it was, and a reader need not.
  const placed = new Set(jobs.flatMap((job) => job.stories));
  const loose = [...stories.values()]
    .flatMap((story) => (placed.has(story) ? [] : `• ${story.text}`))
    .slice(0, MOST.loose);
  const told = [
    introduction,
    ...workShown(subject, introduction ? "" : workTold(subject)),
    loose.length ? [words.fromWork, ...loose].join("\n") : "",
  ].filter(Boolean);
  if (!told.length) return "";
  const paragraphs = [
    ...told,
    joined(
      [
        labelled(words.skills, skills.length > 1 ? skills.slice(0, MOST.skills) : [], ", "),
        labelled(words.certificates, certificates, "; "),
        labelled(words.languages, hasOther ? languages : [], hasCommas ? "; " : ", "),
      ],
      "\n",
    ),
    // Somebody in work may not want their employer to read this.
    targetRole && !jobs.some(isCurrentOn(subject.now)) ? words.seeks(targetRole) : "",
  ];
  return paragraphs.reduce((about, paragraph) => {
    const longer = joined([about, paragraph], "\n\n");
    return longer.length <= LONGEST_ABOUT ? longer : about;
  }, "");
}
