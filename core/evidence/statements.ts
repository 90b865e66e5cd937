// The statements of a person's material, each with the entry that it belongs to.
import { opensWithDeed } from "../ats/deeds";
import type { PlainProfile } from "../contract/linkedin";
import type { CardSource } from "../contract/workspace";
import type { Entry, Reading } from "../reading/reading";
import { sentencesIn } from "../text/words";
import { statesAmount } from "./amounts";
import { isJob } from "./career";
import { isStudyIn, matched } from "./contradictions";
import {
  type EntryMark,
  entryNamedIn,
  headFields,
  headOf,
  isClaim,
  isOwnLine,
  keyOf,
  type MarkedEntry,
  NOT_IN_RESUME,
  nameOf,
  type Outline,
} from "./entries";
import { entriesOfProfile, pointsIn } from "./linkedin/entries";
import { jobNoted, SAME_PLACE } from "./note-place";
import { isObjective } from "./objective";
import { tellsOfOthers } from "./others-data";
import { isPersonal } from "./personal";

/** Null: the statement belongs to no entry that we know of. */
export type Home = EntryMark | "summary" | null;

export const isEntry = (home: Home): home is EntryMark => home !== null && home !== "summary";

export interface Material {
  resume: Reading;
  linkedin?: PlainProfile | undefined;
  notes?: string;
}

/** A statement as it stands in the material. */
export interface Found {
  text: string;
  source: CardSource;
  home: Home;
  isHead?: true;
  isTyped?: true;
}

/** A full résumé of ten pages has fewer statements. */
export const MOST_CARDS = 400;
/** A paragraph stays one, as its owner wrote it; of a longer passage the sentences are true or not one by one. */
const LONGEST_POINT = 600;
/** Such a sentence says nothing without the one before it. */
const REFERS_BACK = /\. (?:It|This|That|These|They|As a result|Das|Dies|Dadurch|Damit|So)\b/;

/** "Team of 5. Brought the cooking back": elsewhere a blank behind a number's dot parts nothing. */
const AFTER_COUNT = /(?<= of \d{1,2}\.) (?=\p{Lu})/gu;

const figuresIn = (text: string) => text.match(/\d(?:[\d.,]*\d)?/g) ?? [];

/** Under its employer a line need not name it again. "At Hotel Rigg the fridge broke. I moved it" tells more than a name. */
const AT_EMPLOYER = /^At (?:the )?\p{Lu}[^\s,]*(?: (?:\p{Lu}[^\s,]*|&|and|of|the|in))*,? (?=I )/u;

export function statementsIn({ resume, linkedin, notes = "" }: Material, outline: Outline, known: KnownRoles): Found[] {
  const named = entryNamedIn(outline.work);
  const loose = (source: CardSource) => (text: string) => {
    const [lead = ""] = AT_EMPLOYER.exec(text) ?? [];
    return { text: named(lead) ? text.slice(lead.length) : text, source, home: named(text)?.mark ?? null };
  };
  const inResume = (home: Home) => (text: string) => ({ text, source: "Resume" as const, home });
  const own: Found[] = [
    ...outline.work.flatMap((entry) => statementsOfEntry(entry, "Resume")),
    ...resume.summary
      .flatMap(({ text }) => sentencesIn(text))
      .filter((text) => !isObjective(text) && !isPersonal(text))
      .map(inResume("summary")),
    ...resume.unplaced
      .map(({ text }) => text)
      .filter((text) => isClaim(text) && !isPersonal(text))
      .map(inResume(null)),
  ];
  // An introduction retells the career. Only an amount that the résumé lacks is news.
  const figures = new Set(figuresIn(resume.lines.join("\n")));
  const isNews = (text: string) => statesAmount(text) && figuresIn(text).some((figure) => !figures.has(figure));
  const about = pointsIn(linkedin?.about ?? "").flatMap(sentencesIn);
  const all = [
    ...(own.length ? own : bareHeads(outline)),
    ...(linkedin ? statementsOfProfile(linkedin, outline, known) : []),
    ...about.slice(0, MOST_CARDS).filter(isNews).map(loose("LinkedIn")),
    ...notesIn(notes, outline).map(({ text, home }) => {
      const found = loose("Notes")(text);
      return { ...found, home: found.home ?? home };
    }),
  ];
  return all.slice(0, MOST_CARDS);
}

/** People sort their notes by employer: each may name its own, or stand below a line that is nothing but a name. */
function notesIn(notes: string, { roles }: Outline): { text: string; home: Home }[] {
  let below: Home = null;
  let last: Home = null;
  return notes.split("\n", MOST_CARDS).flatMap((line) => {
    const named = jobNoted(line, roles)?.mark ?? null;
    if (!line.trim()) return [];
    if (!isClaim(line)) below = named;
    const home = named ?? (SAME_PLACE.test(line.replace(/^[-–•*] ?/, "")) ? last : below);
    last = home;
    return jottedTogether(line).flatMap((text) => (isClaim(text) ? { text, home } : []));
  });
}

/** "Checklists used to take 3 days. Now overnight.": what somebody jots down in one line is one story, and torn it says nothing. */
function jottedTogether(line: string): string[] {
  const sentences = sentencesIn(line).filter((text) => !isPersonal(text) && !tellsOfOthers(text));
  return line.length > LONGEST_POINT ? sentences : [sentences.join(" ")];
}

/** Heads are set right on a page of their own. Only who tells nothing else confirms them, to have a fact at all. */
function bareHeads({ roles, education }: Outline): Found[] {
  const jobs = roles.filter((role) => isJob(role) && nameOf(role));
  return (jobs.length ? jobs : education).map((entry) => headStatement(entry, "Resume"));
}

const markOnProfile = (section: EntryMark["section"], entry: Entry): EntryMark => ({
  section,
  at: NOT_IN_RESUME,
  ...headFields(entry),
});

type KnownRoles = ReadonlyMap<string, EntryMark | null>;

/**
 * Where the roles of a profile stand that the résumé has or may have, by the mark with which they would join it; null where
 * nobody can tell.
 */
export function knownRoles({ linkedin }: Material, outline: Outline): KnownRoles {
  const onProfile = linkedin ? entriesOfProfile(linkedin).roles : [];
  const { twins, posts, unsure } = matched([...outline.roles, ...outline.leftOut], onProfile);
  return new Map(
    onProfile.flatMap((role): [string, EntryMark | null][] => {
      const job = twins.get(role) ?? posts.get(role);
      const mayStandThere = job || unsure.has(role) || isStudyIn(outline.education, role);
      return mayStandThere ? [[keyOf(markOnProfile("experience", role)), job?.mark ?? null]] : [];
    }),
  );
}

/** What a profile says about a role of the résumé belongs to that role. */
function statementsOfProfile(linkedin: PlainProfile, outline: Outline, known: KnownRoles): Found[] {
  const { roles, projects } = entriesOfProfile(linkedin);
  const leftOut = outline.leftOut.map(({ mark }) => mark);
  const of = (section: EntryMark["section"]) => (entry: Entry) => {
    const own = markOnProfile(section, entry);
    const isIt = ({ mark, title }: MarkedEntry) => mark.section === "projects" && title === entry.title;
    const there = known.has(keyOf(own)) ? known.get(keyOf(own)) : outline.work.find(isIt)?.mark;
    if (there === null || (there && (leftOut.includes(there) || !entry.lines.length))) return [];
    return statementsOfEntry({ ...entry, mark: there ?? own }, "LinkedIn");
  };
  return [...roles.flatMap(of("experience")), ...projects.flatMap(of("projects"))];
}

function statementsOfEntry(entry: MarkedEntry, source: CardSource): Found[] {
  // A role that only the profile has comes into the résumé with its first card.
  const isNew = source === "LinkedIn" && entry.mark.section === "experience" && isJob(entry);
  if (!entry.lines.length) return isNew && nameOf(entry) ? [headStatement(entry, source)] : [];
  // A profile is written in running text, of which one sentence may repeat the résumé and the next be new.
  const isParagraph = (text: string) => isTakenApart(text) || (source === "LinkedIn" && !REFERS_BACK.test(text));
  return entry.lines.flatMap((line): Found[] => {
    const { text } = line;
    if (isOwnLine(entry, line)) return [{ text, source, home: entry.mark, isTyped: true }];
    return (
      (isParagraph(text) ? sentencesIn(text.replace(AFTER_COUNT, "\n")) : [text])
        // "Crew lead. Crown reductions": on a profile a note, in a résumé no line.
        .filter((text) => source !== "LinkedIn" || isClaim(text) || opensWithDeed(text))
        .filter((text) => !isPersonal(text))
        .map((text) => ({ text, source, home: entry.mark }))
    );
  });
}

/** A paragraph of a job becomes a line a sentence. */
export const isTakenApart = (text: string) => text.length > LONGEST_POINT && sentencesIn(text).length > 1;

const headStatement = (entry: MarkedEntry, source: CardSource): Found => ({
  text: headOf(entry),
  source,
  home: entry.mark,
  isHead: true,
});
